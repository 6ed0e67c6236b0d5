/*
 * Finds edges that don't join exactly two faces, and closes holes in the surface. CloseHoles with
 * bFix takes away faces at such edges, gathers the borders with SearchHoles and has FillAllHoles
 * fill them. The member holes passes the loops from the search to the filling, and
 * currentShownHole is an index into it, with -1 for none. A closed loop has its first vertex again
 * at the end, an open one doesn't.
 */
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/simpleloops.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/repair/holefilling.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/log.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <array>
#include <set>

namespace Kiru::Geometry
{

namespace
{

/// Longer borders aren't holes.
constexpr double LongestHole = 600;

struct BadEdge {
    uint32_t nFrom;
    uint32_t nTo;
    uint32_t nFaces;
};

/// Those that don't join two faces, in both directions, by their first vertex.
std::vector<BadEdge> GetBadEdges(const EdgeTable& edges)
{
    // An edge with one face is a border; with three or more, several sheets meet in it. A lone
    // triangle has three edges of one face and so gives six entries, two for each edge.
    std::vector<BadEdge> bad;
    edges.VisitEdges([&bad](uint32_t low, uint32_t high, std::span<const FaceSide> sides) {
        if (sides.size() == 2)
            return;
        const auto nFaces = static_cast<uint32_t>(sides.size());
        bad.push_back({low, high, nFaces});
        bad.push_back({high, low, nFaces});
    });
    std::sort(bad.begin(), bad.end(), [](const BadEdge& a, const BadEdge& b) {
        return a.nFrom != b.nFrom ? a.nFrom < b.nFrom : a.nTo < b.nTo;
    });
    return bad;
}

/// Cuts a loop into such as pass each vertex once. What isn't closed stays at the end.
void SplitLoop(const std::list<uint32_t>& loop, std::vector<std::list<uint32_t>>& simpleLoops)
{
    const std::vector<uint32_t> path = Mesh::CutOffLoops(loop, [&](std::span<const uint32_t> ring) {
        // The ring comes without its closing vertex, which is added here: 4, 5, 6 becomes 4, 5, 6,
        // 4.
        simpleLoops.emplace_back(ring.begin(), ring.end()).push_back(ring.front());
    });
    if (path.size() > 1)
        simpleLoops.emplace_back(path.begin(), path.end());
}

/// A loop around a face that is there isn't a hole: the face is there twice, or alone.
void EraseOutlinesOfFaces(std::vector<std::list<uint32_t>>& loops, const std::vector<Face>& faces)
{
    using Triangle = std::array<uint32_t, 3>;
    // Sorted corners make loops and faces comparable whatever their start or direction: loop 7, 2,
    // 5, 7 and face (5, 7, 2) both give 2, 5, 7.
    const auto sort = [](Triangle corners) {
        std::sort(corners.begin(), corners.end());
        return corners;
    };
    const auto getTriangle = [&sort](const std::list<uint32_t>& loop) {
        const auto first = loop.begin();
        return sort({*first, *std::next(first), *std::next(first, 2)});
    };
    const auto isTriangle = [](const std::list<uint32_t>& loop) {
        return loop.size() == 4 && loop.front() == loop.back();
    };
    std::set<Triangle> triangles;
    for (const std::list<uint32_t>& loop : loops) {
        if (isTriangle(loop))
            triangles.insert(getTriangle(loop));
    }
    if (triangles.empty())
        return;
    std::set<Triangle> outlines;
    for (const Face& face : faces) {
        if (const Triangle corners = sort(face.nVertices); triangles.contains(corners))
            outlines.insert(corners);
    }
    std::erase_if(loops, [&](const std::list<uint32_t>& loop) {
        return isTriangle(loop) && outlines.contains(getTriangle(loop));
    });
}

} // namespace

bool GeometryObject::CheckMeshEdges(bool bVerbose)
{
    const std::vector<BadEdge> bad = GetBadEdges(EdgeTable(vecFaces, GetVertexCount()));
    for (const auto& [nFrom, nTo, nFaces] : bad) {
        if (bVerbose)
            Utils::Log("edge %d - %d counter: %d", nFrom, nTo, nFaces);
        badEdges.emplace_back(nFrom, nTo);
    }
    if (!bad.empty()) {
        qCDebug(Utils::Trace) << "Bad edges in:" << QString::fromStdWString(parameters.name)
                              << "count:" << bad.size();
        Utils::Log("Bad edges %d", static_cast<int>(bad.size()));
    }
    return bad.empty();
}

// The result tells the state on entry: it is false after a repair as well, so a caller who wants
// to know whether that worked has to ask again. Two type codes return true without a look at their
// edges, and openEdges isn't touched for them.
bool GeometryObject::CloseHoles(bool bFix)
{
    if (typeCode == 0x600 || typeCode == 0x10600)
        return true;
    openEdges.clear();
    const EdgeTable edges(vecFaces, GetVertexCount());
    const std::vector<BadEdge> bad = GetBadEdges(edges);
    for (const auto& [nFrom, nTo, nFaces] : bad)
        openEdges.emplace_back(nFrom, nTo);
    if (!bFix || bad.empty())
        return bad.empty();

    // Front and back are the same face at a border edge, and each edge comes in both directions,
    // so the list holds faces more than once. Where more than two faces meet, those between front
    // and back aren't added for that edge.
    std::vector<uint32_t> faces;
    for (const auto& [nFrom, nTo, nFaces] : bad) {
        const std::span<const FaceSide> sides = edges.GetSides(nFrom, nTo);
        faces.push_back(sides.front().GetFace());
        faces.push_back(sides.back().GetFace());
    }
    RemoveFaces(faces);
    // Has to follow the removal, since it searches the borders that the removal leaves.
    SearchHoles(false);
    FillAllHoles();
    return false;
}

void GeometryObject::SearchHoles(bool bSkipLongest)
{
    std::list<std::list<uint32_t>> loops;
    FindHoles(loops);
    std::vector<std::list<uint32_t>> simpleLoops;
    for (const std::list<uint32_t>& loop : loops)
        SplitLoop(loop, simpleLoops);
    EraseOutlinesOfFaces(simpleLoops, vecFaces);

    holes.clear();
    double longest = 0;
    size_t nLongest = 0;
    for (std::list<uint32_t>& loop : simpleLoops) {
        // A closed one has its first vertex twice.
        if (loop.size() < (loop.front() == loop.back() ? 4u : 3u))
            continue;
        double length = 0;
        for (auto next = std::next(loop.begin()); next != loop.end(); ++next)
            length += vecVertices[*std::prev(next)].ptPosition.Distance(vecVertices[*next].ptPosition);
        if (length >= LongestHole)
            continue;
        if (length > longest) {
            longest = length;
            // This is the index the loop is about to get. Lengths of 40, 120 and 15 end with 1,
            // and of equal lengths the first stays.
            nLongest = holes.size();
        }
        holes.push_back(std::move(loop));
    }
    if (bSkipLongest && !holes.empty() && HasRim(MeasureExtent(vecVertices, vecFaces)))
        holes.erase(holes.begin() + static_cast<int64_t>(nLongest));
    currentShownHole = holes.empty() ? -1 : 0;
}

void GeometryObject::FillCurrentShownHole()
{
    if (currentShownHole < 0 || static_cast<size_t>(currentShownHole) >= holes.size())
        return;
    std::vector<std::list<uint32_t>> others = std::move(holes);
    const auto current = others.begin() + currentShownHole;
    // FillAllHoles fills whatever is in holes, so the current one stands there alone. Its place in
    // the others is left as an empty list, so after a success the rest keep their positions; if no
    // face was added, the entry is erased.
    holes = {std::exchange(*current, {})};
    const uint32_t nFaces = GetFaceCount();
    FillAllHoles();
    if (GetFaceCount() == nFaces) {
        qCDebug(Utils::Trace, "Cannot fill a hole that has less than 3 vertices");
        others.erase(current);
    }
    holes = std::move(others);
}

// The loops are taken out before the filling, so they are gone even where no face could be added.
// A changed face count is the sign of success; the pending colour refresh then makes DrawFaces
// fill its buffer anew.
void GeometryObject::FillAllHoles()
{
    const std::lock_guard lock(meshLock);
    const std::vector<std::list<uint32_t>> filled = std::exchange(holes, {});
    currentShownHole = -1;
    const uint32_t nFaces = GetFaceCount();
    FillHoles(vecVertices, vecFaces, filled);
    if (GetFaceCount() == nFaces)
        return;
    GeometryChanged();
    colourRefreshPending = true;
}

} // namespace Kiru::Geometry
