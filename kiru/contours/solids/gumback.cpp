#include "kiru/contours/solids/gumback.h"

#include "kiru/contours/spatial.h"
#include "kiru/math/smoothring.h"
#include "kiru/mesh/boxhierarchy.h"
#include "kiru/mesh/shaping/splitfill.h"

#include <algorithm>
#include <numeric>

namespace Kiru::Contours
{

namespace
{

/// Between the points of a skin or floor, in millimetres.
constexpr float PointDistance = 5;

Triangle GetTriangle(const Mesh::Mesh& mesh, int f)
{
    const auto& [a, b, c] = mesh.GetFace(f).nVertices;
    return {mesh.GetVertexPosition(a), mesh.GetVertexPosition(b), mesh.GetVertexPosition(c)};
}

/// By a sample of the scan's faces, which are those before the skin's.
bool IsScanBehindSkin(const Mesh::Mesh& mesh, const std::vector<int>& skin, const VectorD& up)
{
    constexpr double Tolerated = 0.01;
    if (skin.empty())
        return false;
    std::vector<Math::BoundingBox> boxes;
    for (int f : skin)
        boxes.push_back(GetBox(GetTriangle(mesh, f)));
    const Mesh::BoxHierarchy hierarchy(boxes);
    double fAll = 0, fBehind = 0;
    for (int f = 0; f < skin.front(); f += 1 + skin.front() / 2000) {
        const Triangle t = GetTriangle(mesh, f);
        // A skin that lies on the scan encloses nothing either.
        const PointD from = (t[0] + t[1] + t[2]) / 3 - up * 0.01, to = from + up * 30;
        const Math::BoundingBox way = GetBox({from, to, to});
        bool bBehind = false;
        hierarchy.Visit([&way](const Math::BoundingBox& box) { return way.Overlaps(box); },
                        [&](uint32_t i) { bBehind |= IsPierced(GetTriangle(mesh, skin[i]), from, to); });
        fAll += GetArea(t);
        fBehind += bBehind ? GetArea(t) : 0;
    }
    return fBehind > Tolerated * fAll;
}

/// Where a loop in a plane crosses itself, the shorter way from there and back again becomes straight.
void Uncross(std::vector<PointD>& places, const VectorD& normal)
{
    const size_t n = places.size();
    const auto isLeft = [&](const PointD& a, const PointD& b, const PointD& p) {
        return (b - a).Cross(p - a).Dot(normal) > 0;
    };
    const auto cross = [&](size_t i, size_t j) {
        const PointD &a = places[i], &b = places[(i + 1) % n], &c = places[j], &d = places[(j + 1) % n];
        return isLeft(a, b, c) != isLeft(a, b, d) && isLeft(c, d, a) != isLeft(c, d, b);
    };
    for (size_t i = 0; i < n; ++i) {
        for (size_t nWay = n / 4; nWay >= 2; --nWay) {
            const size_t j = (i + nWay) % n;
            if (!cross(i, j))
                continue;
            const PointD from = places[i], to = places[(j + 1) % n];
            for (size_t k = 1; k <= nWay; ++k)
                places[(i + k) % n] =
                    from + (to - from) * static_cast<double>(k) / static_cast<double>(nWay + 1);
            break;
        }
    }
}

/// Where the wall meets the floor below each of these points of the border. It is smoothed: seen from above,
/// a ragged border runs in curls that can't be filled. And it leans outwards, to pass behind the flaps of
/// cheek that rise from a scan.
std::vector<PointD> FindFoot(const std::vector<PointD>& tops, const VectorD& up, const PlaneD& floor)
{
    constexpr double Lean = 0.3;
    const size_t n = tops.size();
    std::vector<PointD> below;
    for (const PointD& p : tops)
        below.push_back(GetCrossing(floor, p, p - up));
    const std::vector<PointD> ragged = below;
    Math::SmoothRing(below, 12);
    std::vector<PointD> foot = below;
    for (size_t j = 0; j < n; ++j) {
        const VectorD out = GetUnit((below[(j + 1) % n] - below[(j + n - 1) % n]).Cross(floor.vNormal));
        foot[j] += out * (std::max(0.0, out.Dot(ragged[j] - below[j])) + Lean * floor.Distance(tops[j]));
    }
    Math::SmoothRing(foot, 6);
    Uncross(foot, floor.vNormal);
    return foot;
}

/// Returns its foot. It has several rows, so that what has to be mended at the border stays there, and stands
/// on a plinth, which stays whole.
std::vector<int> AddWall(Mesh::Mesh& mesh, const std::vector<int>& ring, const VectorD& up,
                         const VectorD& upright)
{
    constexpr double FloorThickness = 1, FootSpacing = 1;
    // A label that is engraved has to find room, after the floor has been cut level.
    constexpr double Plinth[] = {0.5, 1.5, 3};
    constexpr double Rows[] = {0.1, 0.25, 0.45, 0.7, 1};
    double fLowest = DBL_MAX;
    for (int v : mesh.GetValidVertices())
        fLowest = std::min(fLowest, upright.Dot(mesh.GetVertexPosition(v)));
    const PlaneD floor = MakePlane(upright * (fLowest - FloorThickness), upright);

    std::vector<size_t> starts;
    std::vector<PointD> tops;
    for (size_t i = 0; i < ring.size(); ++i) {
        const PointD p = mesh.GetVertexPosition(ring[i]);
        if (i == 0 || !GetFoot(floor, p).IsNear(GetFoot(floor, tops.back()), FootSpacing)) {
            starts.push_back(i);
            tops.push_back(p);
        }
    }
    const size_t n = tops.size();
    if (n < 3)
        return ring;
    const std::vector<PointD> foot = FindFoot(tops, up, floor);

    starts.push_back(ring.size());
    std::vector<int> above = ring;
    for (const double fShare : Rows) {
        std::vector<int> row;
        for (size_t j = 0; j < n; ++j)
            row.push_back(mesh.AddVertex(Mesh::Point(tops[j] + (foot[j] - tops[j]) * fShare)));
        for (size_t j = 0; j < n; ++j) {
            for (size_t i = starts[j]; i < starts[j + 1]; ++i)
                mesh.AddFace(above[i], above[(i + 1) % above.size()], row[j], true);
            mesh.AddFace(row[(j + 1) % n], row[j], above[starts[j + 1] % above.size()], true);
        }
        above = std::move(row);
        std::iota(starts.begin(), starts.end(), 0);
    }
    for (const double fDepth : Plinth) {
        std::vector<int> row;
        for (const PointD& p : foot)
            row.push_back(mesh.AddVertex(Mesh::Point(p - upright * fDepth)));
        for (size_t j = 0; j < n; ++j) {
            const size_t next = (j + 1) % n;
            mesh.AddFace(above[j], above[next], row[j], true);
            mesh.AddFace(row[next], row[j], above[next], true);
        }
        above = std::move(row);
    }
    return above;
}

} // namespace

void CloseGumBack(Mesh::Mesh& mesh, const std::vector<int>& ring, VectorD up, const VectorD& upright,
                  bool bWithWall)
{
    const int nScanned = mesh.GetFaceCount();
    if (up.LengthSquared() == 0) {
        for (int f = 0; f < nScanned; ++f)
            up += GetAreaNormal(GetTriangle(mesh, f));
    }
    up.Normalize();
    // A wall that runs almost along the floor would end far away.
    constexpr double LeastSteep = 0.5;
    if (!bWithWall) {
        Mesh::SplitFill(mesh, ring, PointDistance);
        std::vector<int> skin(mesh.GetFaceCount() - nScanned);
        std::iota(skin.begin(), skin.end(), nScanned);
        if (!IsScanBehindSkin(mesh, skin, up))
            return;
        mesh.RemoveFaces(skin);
    }
    Mesh::SplitFill(mesh, AddWall(mesh, ring, up, upright.Dot(up) > LeastSteep ? upright : up),
                    PointDistance);
}

} // namespace Kiru::Contours
