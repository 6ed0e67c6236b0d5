#include "kiru/mesh/shaping/generatebase.h"

#include "kiru/math/convexhull.h"
#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/shaping/baseoutline.h"
#include "kiru/mesh/shaping/smoothvertexpath.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Mesh
{

namespace
{

constexpr float WallHeight = 10;
constexpr float BaseDistance = 7;
constexpr float LeastFloor = 2;
constexpr float RimSlope = 1 / 15.0f;
constexpr float SampleDistance = 2.5f;
constexpr int CurveSteps = 10;

/// The border from one end of the model's back edge around the front to the other end.
std::vector<int> GetFrontPath(const Mesh& mesh, const std::vector<int>& border, float yMax)
{
    const size_t n = border.size();
    const auto getY = [&](size_t i) { return mesh.GetVertex(border[i]).ptPosition.y; };
    const auto isAtBack = [&](size_t i) { return std::abs(getY(i) - yMax) <= 0.001f; };
    // The border of a horseshoe has a stretch inside the arch, too: the outer one holds the foremost vertex.
    size_t i = 0;
    for (size_t k = 1; k < n; ++k) {
        if (getY(k) < getY(i))
            i = k;
    }
    for (size_t steps = 0; steps < n && !isAtBack(i); ++steps)
        i = (i + n - 1) % n;
    std::vector<int> path;
    do {
        path.push_back(border[i]);
        i = (i + 1) % n;
    } while (path.size() < n && !isAtBack(i));
    path.push_back(border[i]);
    return path;
}

struct Rings {
    /// The upper edge of the wall, rising to the back where it meets the jaw.
    std::vector<int> vecInner;
    std::vector<int> vecOuter;
    /// How many of the inner vertices the skirt hangs on: all but the back edge, whose first one is the last
    /// here.
    size_t nRim = 0;
};

Rings AddRings(Mesh& mesh, bool bUpper, float fScale, float fDepth, const Point& origin)
{
    const float side = bUpper ? 1.0f : -1.0f;
    const auto [lowest, highest] = GetMeshBounds(mesh);
    const float front = lowest.y;
    // A high palate may reach beyond the usual floor.
    const float floor = bUpper ? std::max(origin.z + WallHeight, highest.z + LeastFloor)
                               : std::min(origin.z - WallHeight, lowest.z - LeastFloor);
    std::vector<Point> corners = GetBaseOutline(bUpper, fDepth);
    for (Point& p : corners)
        p = p * fScale + origin;
    corners.push_back(corners.front());

    Rings rings;
    for (size_t k = 0; k + 1 < corners.size(); ++k) {
        const bool isBack = k + 2 == corners.size();
        if (isBack)
            rings.nRim = rings.vecInner.size() + 1;
        const Vector d = corners[k + 1] - corners[k];
        const int samples = static_cast<int>(std::ceil(static_cast<float>(d.Length()) / SampleDistance));
        for (int j = 0; j < samples; ++j) {
            const Point p = corners[k] + d * (static_cast<float>(j) / samples);
            const float top = isBack && j > 0 ? 0.8f * WallHeight : -RimSlope * (p.y - front);
            rings.vecInner.push_back(mesh.AddVertex(p.x, p.y, p.z + top * side));
            rings.vecOuter.push_back(mesh.AddVertex(p.x, p.y, floor));
        }
    }
    return rings;
}

/// Where the skirt meets the rim.
struct Target {
    Point place;
    /// The number of the rim's vertex before it, and the share of the way to the next one.
    float fAlong = 0;
};

/// Where the upright plane through the middle of the back edge and p meets the rim, nearest to p.
Target GetTarget(const Mesh& mesh, const std::vector<int>& rim, const Point& middle, const Point& p)
{
    const Vector normal = (p - middle).Cross(p + Vector(0, 0, 5) - middle);
    Target target;
    float nearest = 1e6f;
    for (size_t s = 0; s + 1 < rim.size(); ++s) {
        const Point from = mesh.GetVertexPosition(rim[s]);
        const Vector d = mesh.GetVertexPosition(rim[s + 1]) - from;
        const float t = (middle - from).Dot(normal) / d.Dot(normal);
        if (!(t >= 0 && t <= 1))
            continue;
        const Point crossing = from + d * t;
        if (p.Distance(crossing) < nearest) {
            nearest = p.Distance(crossing);
            target = {crossing, static_cast<float>(s) + t};
        }
    }
    if (nearest < 1e6f)
        return target;
    const int nNearest = FindNearestVertexInList(mesh, p, rim);
    return {mesh.GetVertexPosition(nNearest),
            static_cast<float>(std::ranges::find(rim, nNearest) - rim.begin())};
}

/// In steps of the rim.
constexpr float SmallestFold = 1;
/// In millimetres, between the ends of what the skirt can leave out.
constexpr float WidestFold = 5;

/// Seen from the middle, the border may run back and forth, as one side of an arch does that bends. From such
/// a bay the skirt goes out as if its border ran straight across.
void StraightenBays(const Mesh& mesh, const std::vector<int>& path, const std::vector<int>& rim,
                    const Point& middle, std::vector<Target>& targets)
{
    std::vector<Math::FlatPlace> places;
    for (const int v : path)
        places.push_back({mesh.GetVertexPosition(v).x, mesh.GetVertexPosition(v).y});
    std::vector<uint32_t> hull = Math::FindConvexHull(places);
    std::ranges::sort(hull);
    for (size_t k = 0; k + 1 < hull.size(); ++k) {
        const uint32_t from = hull[k], to = hull[k + 1];
        float fFarthest = 0, fBack = 0, fLength = 0;
        for (uint32_t i = from; i <= to; ++i) {
            fFarthest = std::max(fFarthest, targets[i].fAlong);
            fBack = std::max(fBack, fFarthest - targets[i].fAlong);
            fLength += i > from ? mesh.GetVertexDistance(path[i - 1], path[i]) : 0;
        }
        if (fBack <= SmallestFold || mesh.GetVertexDistance(path[from], path[to]) < WidestFold)
            continue;
        const Point begin = mesh.GetVertexPosition(path[from]);
        const Vector across = mesh.GetVertexPosition(path[to]) - begin;
        float fWay = 0;
        for (uint32_t i = from + 1; i < to; ++i) {
            fWay += mesh.GetVertexDistance(path[i - 1], path[i]);
            targets[i] = GetTarget(mesh, rim, middle, begin + across * (fWay / fLength));
        }
    }
}

/// From where the skirt spreads out: x = 0, unless the back of the jaw lies beside it, as in one side of an
/// arch.
float GetMiddleOfBack(const Mesh& mesh, const std::vector<int>& path)
{
    const auto [low, high] =
        std::minmax({mesh.GetVertexPosition(path.front()).x, mesh.GetVertexPosition(path.back()).x});
    const float fQuarter = (high - low) / 4;
    return std::clamp(0.0f, low + fQuarter, high - fQuarter);
}

/// A curve from v nearly to the target, first upright, then across. It ends one step before the target.
std::vector<int> AddCurve(Mesh& mesh, int v, const Point& target)
{
    const Point p = mesh.GetVertexPosition(v);
    const Point control(p.x, p.y, target.z);
    std::vector<int> curve{v};
    for (int k = 1; k < CurveSteps; ++k) {
        const float t = static_cast<float>(k) / CurveSteps;
        curve.push_back(
            mesh.AddVertex(p * ((1 - t) * (1 - t)) + control * (2 * t * (1 - t)) + target * (t * t)));
    }
    SmoothVertexPath(mesh, curve, 15, 0.5f);
    return curve;
}

/// Closes the gap between the ends of the curves and the rim, by the shorter diagonal at each step.
void JoinToRim(Mesh& mesh, const std::vector<int>& ends, const std::vector<int>& rim)
{
    size_t c = 0;
    size_t r = 0;
    while (c + 1 < ends.size() || r + 1 < rim.size()) {
        const bool alongRim =
            c + 1 == ends.size() || (r + 1 < rim.size() && mesh.GetVertexDistance(rim[r], ends[c + 1]) >
                                                               mesh.GetVertexDistance(ends[c], rim[r + 1]));
        if (alongRim) {
            mesh.AddFace(ends[c], rim[r], rim[r + 1], false);
            ++r;
        } else {
            mesh.AddFace(ends[c], rim[r], ends[c + 1], false);
            ++c;
        }
    }
}

} // namespace

void GenerateBase(Mesh& mesh, bool bUpper, float fScale, const Math::GenericPlane<float>& plane, float fDepth)
{
    const std::vector<BorderEdge> edges = mesh.GetBorderEdges();
    qCDebug(Utils::Trace).nospace() << "Upper: " << bUpper << " Base edge size: " << edges.size();
    std::vector<int> border;
    for (const BorderEdge& edge : GetLongestLoop(GetBorderLoops(edges)))
        border.push_back(edge.nFrom);
    qCDebug(Utils::Trace).nospace() << "Upper: " << bUpper << " Base point size: " << border.size();
    if (border.empty())
        return;

    const float yMax = GetVerticesBounds(mesh, border).second.y;
    const std::vector<int> path = GetFrontPath(mesh, border, yMax);

    Point origin(0, yMax - 0.3f * fScale, 0);
    origin.z = -plane.vNormal.z * (origin - plane.ptOrigin).Dot(plane.vNormal);
    origin.z += bUpper ? BaseDistance : -BaseDistance;
    const Rings rings = AddRings(mesh, bUpper, fScale, fDepth, origin);
    const size_t n = rings.vecInner.size();
    for (size_t i = 0; i < n; ++i) {
        const size_t next = (i + 1) % n;
        mesh.AddQuad(rings.vecInner[i], rings.vecOuter[i], rings.vecOuter[next], rings.vecInner[next], true);
    }

    const std::vector<int> rim(rings.vecInner.begin(), rings.vecInner.begin() + rings.nRim);
    const Point middle(GetMiddleOfBack(mesh, path), yMax, 0);
    std::vector<Target> targets;
    for (const int v : path)
        targets.push_back(GetTarget(mesh, rim, middle, mesh.GetVertexPosition(v)));
    targets.back() = {mesh.GetVertexPosition(rim.back()), static_cast<float>(rim.size() - 1)};
    targets.front() = {mesh.GetVertexPosition(rim.front()), 0};
    StraightenBays(mesh, path, rim, middle, targets);
    std::vector<int> ends;
    std::vector<int> previous;
    for (size_t i = 0; i < path.size(); ++i) {
        const std::vector<int> curve = AddCurve(mesh, path[i], targets[i].place);
        for (size_t k = 0; i > 0 && k + 1 < curve.size(); ++k)
            mesh.AddQuad(previous[k], previous[k + 1], curve[k + 1], curve[k], false);
        ends.push_back(curve.back());
        previous = curve;
    }
    JoinToRim(mesh, ends, rim);
}

} // namespace Kiru::Mesh
