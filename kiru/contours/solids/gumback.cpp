#include "kiru/contours/solids/gumback.h"

#include "kiru/contours/spatial.h"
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

/// Returns its foot, which is smoothed: seen from above, a ragged border runs in curls that can't be filled.
std::vector<int> AddWall(Mesh::Mesh& mesh, const std::vector<int>& ring, const VectorD& up)
{
    constexpr double FloorThickness = 1, FootSpacing = 1;
    double fLowest = DBL_MAX;
    for (int v : mesh.GetValidVertices())
        fLowest = std::min(fLowest, up.Dot(mesh.GetVertexPosition(v)));
    const PlaneD floor = MakePlane(up * (fLowest - FloorThickness), up);
    std::vector<size_t> starts;
    std::vector<PointD> places;
    for (size_t i = 0; i < ring.size(); ++i) {
        const PointD p = GetFoot(floor, mesh.GetVertexPosition(ring[i]));
        if (i == 0 || !p.IsNear(places.back(), FootSpacing)) {
            starts.push_back(i);
            places.push_back(p);
        }
    }
    const size_t n = places.size();
    if (n < 3)
        return ring;
    for (int nPass = 0; nPass < 12; ++nPass) {
        const std::vector<PointD> before = places;
        for (size_t j = 0; j < n; ++j)
            places[j] = (before[(j + n - 1) % n] + before[j] + before[(j + 1) % n]) / 3;
    }
    std::vector<int> foot;
    for (const PointD& p : places)
        foot.push_back(mesh.AddVertex(Mesh::Point(p)));
    starts.push_back(ring.size());
    for (size_t j = 0; j < n; ++j) {
        for (size_t i = starts[j]; i < starts[j + 1]; ++i)
            mesh.AddFace(ring[i], ring[(i + 1) % ring.size()], foot[j], true);
        mesh.AddFace(foot[(j + 1) % n], foot[j], ring[starts[j + 1] % ring.size()], true);
    }
    return foot;
}

} // namespace

void CloseGumBack(Mesh::Mesh& mesh, const std::vector<int>& ring, VectorD up)
{
    const int nScanned = mesh.GetFaceCount();
    if (up.LengthSquared() == 0) {
        for (int f = 0; f < nScanned; ++f)
            up += GetAreaNormal(GetTriangle(mesh, f));
    }
    up.Normalize();
    Mesh::SplitFill(mesh, ring, PointDistance);
    std::vector<int> skin(mesh.GetFaceCount() - nScanned);
    std::iota(skin.begin(), skin.end(), nScanned);
    if (!IsScanBehindSkin(mesh, skin, up))
        return;
    mesh.RemoveFaces(skin);
    Mesh::SplitFill(mesh, AddWall(mesh, ring, up), PointDistance);
}

} // namespace Kiru::Contours
