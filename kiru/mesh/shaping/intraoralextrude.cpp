/*
 * Adds walls to a jaw scan by growing strips of quads from its border, passing each new ring on as
 * a path of vertex indices. IntraoralExtrude works out the direction to the back and keeps a copy
 * to restore on failure, and AddWalls does the growing. It closes the notch inside the arch first,
 * then pulls the front down to the base, then draws the rest backwards. The order matters: each
 * stage reads the longest border anew from OuterBorder, and it runs along the strips added before.
 * Filling and cutting follow, using the outline and height returned in Walls.
 */
#include "kiru/mesh/shaping/intraoralextrude.h"

#include "kiru/math/planes.h"
#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/cutbyplane.h"
#include "kiru/mesh/shaping/fillallholes.h"
#include "kiru/mesh/shaping/flatfill.h"
#include "kiru/mesh/shaping/loopnormal.h"
#include "kiru/mesh/shaping/smoothvertexpath.h"
#include "kiru/mesh/shaping/updateborderedges.h"
#include "kiru/utils/log.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <optional>
#include <utility>

namespace Kiru::Mesh
{

namespace
{

/// The part of the border inside the arch.
struct BorderNotch {
    std::vector<int> vecPath;
    bool bFound = false;
};

/// The longest border of a mesh that only grows.
class OuterBorder
{
public:
    explicit OuterBorder(const Mesh& mesh)
        : mesh_(mesh), vecEdges_(mesh.GetBorderEdges()), nKnownFaces_(mesh.GetFaceCount())
    {
    }

    std::vector<int> GetVertices()
    {
        // Faces from nKnownFaces_ on are those vecEdges_ doesn't know yet. The count moves on at
        // once, so that the next call takes up only newer ones.
        UpdateBorderEdges(mesh_, vecEdges_, nKnownFaces_);
        nKnownFaces_ = mesh_.GetFaceCount();
        std::vector<int> vertices;
        for (const BorderEdge& edge : GetLongestLoop(GetBorderLoops(vecEdges_)))
            vertices.push_back(edge.nFrom);
        return vertices;
    }

private:
    const Mesh& mesh_;
    std::vector<BorderEdge> vecEdges_;
    int nKnownFaces_;
};

/// Both ends included; the whole loop and its first vertex again when they are the same. Empty when one is
/// missing.
std::vector<int> GetLoopStretch(const std::vector<int>& loop, int from, int to)
{
    // With reverse iterators the greater one lies nearer the start of the loop. In {4, 7, 9, 2}, 7
    // to 2 is one piece, while 9 to 7 wraps around and gives {9, 2, 4, 7}.
    const auto begin = std::find(loop.rbegin(), loop.rend(), from);
    const auto end = std::find(loop.rbegin(), loop.rend(), to);
    if (begin == loop.rend() || end == loop.rend())
        return {};
    if (begin > end)
        return {begin.base() - 1, end.base()};
    std::vector<int> stretch(begin.base() - 1, loop.end());
    stretch.insert(stretch.end(), loop.begin(), end.base());
    return stretch;
}

/// Looks for a part of the border that runs back to the front between the two rearmost vertices, left and
/// right.
BorderNotch FindBorderNotch(const Mesh& mesh, const std::vector<int>& border)
{
    const size_t n = border.size();
    if (n == 0)
        return {};
    const auto getPosition = [&](size_t i) { return mesh.GetVertexPosition(border[i]); };
    size_t nForemost = 0, nLeft = 0, nRight = 0;
    for (size_t i = 0; i < n; ++i) {
        const Point p = getPosition(i);
        if (p.y < getPosition(nForemost).y)
            nForemost = i;
        size_t& nRearmost = p.x <= 0 ? nLeft : nRight;
        // Both start at vertex 0, which may lie on the wrong side; the first vertex of the right
        // side then replaces it whatever its y.
        const bool bOtherSide = (getPosition(nRearmost).x <= 0) != (p.x <= 0);
        if (bOtherSide || p.y > getPosition(nRearmost).y)
            nRearmost = i;
    }
    // Of the two stretches between them, the one that doesn't run around the front.
    size_t i = nRight;
    while (i != nLeft && i != nForemost)
        i = (i + 1) % n;
    size_t begin = i == nLeft ? nRight : nLeft;
    size_t end = i == nLeft ? nLeft : nRight;

    // Only what lies more than 5 in front of both ends counts: ends at y 30 and 28 give a limit of
    // 23. Shallower vertices are trimmed from either end, and a stretch without deep ones is no
    // notch.
    const float limit = std::min(getPosition(begin).y, getPosition(end).y) - 5.0f;
    const auto isDeep = [&](size_t k) { return getPosition(k).y < limit; };
    while (begin != end && !isDeep(begin))
        begin = (begin + 1) % n;
    if (begin == end)
        return {};
    while (!isDeep(end))
        end = (end + n - 1) % n;
    BorderNotch notch{{}, true};
    for (i = begin; i != end; i = (i + 1) % n)
        notch.vecPath.push_back(border[i]);
    notch.vecPath.push_back(border[end]);
    return notch;
}

/// Adds a ring beside the path, vertex by vertex, with a wall between them.
template <typename Move>
std::vector<int> AddRing(Mesh& mesh, const std::vector<int>& path, Move move)
{
    std::vector<int> ring;
    ring.reserve(path.size());
    for (const int v : path)
        ring.push_back(mesh.AddVertex(move(mesh.GetVertexPosition(v))));
    // The quad runs along the path's edge backwards and along the ring's edge forwards. So the
    // path must follow the direction of the border, and the ring can serve as the next path with
    // the same winding.
    for (size_t i = 0; i + 1 < path.size(); ++i)
        mesh.AddQuad(path[i], ring[i], ring[i + 1], path[i + 1], false);
    return ring;
}

void CloseBorderNotch(Mesh& mesh, bool bUpper, const BorderNotch& notch)
{
    if (!notch.bFound)
        return;
    std::vector<int> path = notch.vecPath;
    const auto [low, high] = GetVerticesBounds(mesh, path);
    const Point target((low.x + high.x) / 2, high.y, bUpper ? high.z + 0.5f : low.z - 0.5f);
    // Going 1/k of the remaining way for k from 16 down to 2 takes 15 equal steps in x and y and,
    // smoothing aside, leaves a sixteenth for the fan below. Height closes a third of its gap each
    // time, so the rings level out early.
    for (int k = 16; k > 1; --k) {
        const float part = 1.0f / static_cast<float>(k);
        path = AddRing(mesh, path, [&](const Point& p) {
            const Vector way = target - p;
            return p + Vector(way.x * part, way.y * part, way.z * 0.3333f);
        });
        SmoothVertexPath(mesh, path, 25, 0.8f);
    }
    const auto [lowest, highest] = GetVerticesBounds(mesh, path);
    const int middle = mesh.AddVertex((lowest + highest) * 0.5f);
    // The modulo also joins the last vertex to the first, closing the gap between the ends of the
    // path.
    for (size_t i = 0; i < path.size(); ++i)
        mesh.AddFace(middle, path[(i + 1) % path.size()], path[i], true);
}

struct Walls {
    float fBase = 0;
    /// The outline of the back.
    std::vector<int> vecBack;
};

/// Nothing when the border doesn't hold what it should; the mesh is left half done.
std::optional<Walls> AddWalls(Mesh& mesh, bool bUpper, const Point& ptA, const Point& ptB,
                              const Vector& sideways, int nSteps, float fOffset, int nSmooth,
                              float yLeastBack)
{
    OuterBorder outerBorder(mesh);
    CloseBorderNotch(mesh, bUpper, FindBorderNotch(mesh, outerBorder.GetVertices()));

    Walls walls;
    std::vector<int> border = outerBorder.GetVertices();
    std::vector<int> path = GetLoopStretch(border, FindNearestVertexInList(mesh, ptB, border),
                                           FindNearestVertexInList(mesh, ptA, border));
    if (path.empty())
        return {};
    const auto [low, high] = GetVerticesBounds(mesh, path);
    walls.fBase = bUpper ? high.z + fOffset : low.z - fOffset;
    // What lies within the arch may be far deeper than the outer border, and needs a floor.
    constexpr float LeastFloor = 5;
    if (fOffset > LeastFloor) {
        const auto [lowest, highest] = GetMeshBounds(mesh);
        // For an upper jaw whose stretch reaches z 10, an offset of 6 gives 16; if the mesh
        // reaches 14, the base moves on to 19.
        walls.fBase = bUpper ? std::max(walls.fBase, highest.z + LeastFloor)
                             : std::min(walls.fBase, lowest.z - LeastFloor);
    }
    for (int k = nSteps; k > 0; --k) {
        path = AddRing(mesh, path, [&](const Point& p) {
            // Dividing by the steps left spaces the rings evenly and puts the last one on the base
            // before it is smoothed.
            return Point(p.x, p.y, p.z + (walls.fBase - p.z) / static_cast<float>(k));
        });
        SmoothVertexPath(mesh, path, nSmooth, 0.9f);
    }

    border = outerBorder.GetVertices();
    // The ends of the last ring are swapped to get the other way round the border. This stretch
    // includes the open side edges of the front wall, so the back joins it without a gap.
    path = GetLoopStretch(border, path.back(), path.front());
    if (path.empty())
        return {};
    constexpr int Passes = 25, RagRings = 3;
    for (int k = 0; k < nSteps; ++k) {
        path = AddRing(mesh, path, [&](const Point& p) { return p + sideways; });
        // The rags of a border with many vertices take more passes. Farther on, these would round the
        // corners.
        SmoothVertexPath(mesh, path, k < RagRings ? std::max(Passes, nSmooth) : Passes, 0.9f);
    }
    // The extra 0.25 keeps the plane behind even the rearmost vertex, so the last strip has depth
    // everywhere.
    const float yBack = std::max(GetVerticesBounds(mesh, path).second.y, yLeastBack) + 0.25f;
    walls.vecBack = AddRing(mesh, path, [&](const Point& p) { return Point(p.x, yBack, p.z); });

    const Point first = mesh.GetVertexPosition(walls.vecBack.front());
    // Splits the missing edge from the last vertex to the first into nSteps equal parts: 4 steps
    // add vertices at a quarter, a half and three quarters.
    for (int k = nSteps; k > 1; --k) {
        const Point last = mesh.GetVertexPosition(walls.vecBack.back());
        walls.vecBack.push_back(mesh.AddVertex(last + (first - last) / static_cast<float>(k)));
    }
    return walls;
}

} // namespace

bool IntraoralExtrude(Mesh& mesh, bool bUpper, const Point& ptA, const Point& ptB, const Point& ptC,
                      int nSteps, bool bFlatFill, float fOffset, bool bCut, bool bFillHoles, int nSmooth,
                      float yLeastBack, float fStepBack)
{
    for (int face = 0; face < mesh.GetFaceCount(); ++face)
        mesh.GetFace(face).bSurface = 0;

    const Vector away = (ptA + ptB) * 0.5f - ptC;
    const float length = static_cast<float>(away.Length());
    // Checked before the division below; written this way, it turns away NaN too.
    if (!(length > 0)) {
        Utils::Log("IntraoralExtrude: the points give no direction");
        return false;
    }
    // The length includes z, so points at different heights give a shorter step in x and y. With A
    // and B at (-20, 30, 0) and (20, 30, 0), C at the origin and fStepBack 1, an upper jaw gets
    // (0, 1, 0.1).
    const Vector sideways = Vector(away.x / length, away.y / length, bUpper ? 0.1f : -0.1f) * fStepBack;

    Mesh original = mesh;
    const std::optional<Walls> walls =
        AddWalls(mesh, bUpper, ptA, ptB, sideways, nSteps, fOffset, nSmooth, yLeastBack);
    if (!walls) {
        Utils::Log("IntraoralExtrude: no border to extrude");
        mesh = std::move(original);
        return false;
    }
    if (bFlatFill) {
        const std::vector<int>& back = walls->vecBack;
        // Reversing the ring flips the normal: the outline as FlatFill gets it turns
        // counterclockwise about it. A failed fill is only traced and doesn't fail the call.
        const Vector normal = CalculateLoopNormal(mesh, {back.rbegin(), back.rend()});
        const bool bFilled = FlatFill(mesh, back, normal);
        qCDebug(Utils::Trace) << "Flat fill : " << bFilled;
    }
    if (bCut) {
        // A little inside the base, so that it gets flat whatever the smoothing did.
        const float inside = bUpper ? -0.2f : 0.2f;
        CutByPlane(mesh, Math::GenericPlane<float>(Point(0, 0, walls->fBase + inside), Vector(0, 0, inside)));
    }
    // Comes last, to see what the cut has left open as well.
    if (bFillHoles)
        FillAllHoles(mesh);
    return true;
}

} // namespace Kiru::Mesh
