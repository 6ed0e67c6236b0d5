#include "kiru/mesh/shaping/fillallholes.h"

#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/shaping/splitfill.h"
#include "kiru/mesh/simpleloops.h"
#include "kiru/utils/trace.h"

#include <algorithm>

namespace Kiru::Mesh
{

namespace
{

/// Far enough apart for the triangles of a large hole, in millimetres.
constexpr float PointDistance = 5.0f;

/// The rings of vertices that make up a loop. Where holes touch at a vertex their borders come as one loop,
/// but no ring may meet itself.
std::vector<std::vector<int>> GetSimpleRings(const BorderLoop& loop)
{
    std::vector<int> path;
    for (const BorderEdge& edge : loop)
        path.push_back(edge.nFrom);
    std::vector<std::vector<int>> rings;
    std::vector<int> rest =
        CutOffLoops(path, [&](std::span<const int> ring) { rings.emplace_back(ring.begin(), ring.end()); });
    rings.push_back(std::move(rest));
    return rings;
}

} // namespace

bool FillAllHoles(Mesh& mesh)
{
    const std::vector<BorderEdge> edges = mesh.GetBorderEdges();
    const std::vector<BorderLoop> loops = GetBorderLoops(edges);
    qCDebug(Utils::Trace) << "Side edges count " << edges.size();
    qCDebug(Utils::Trace) << "Holes to fill " << loops.size();

    bool bFilled = true;
    for (const BorderLoop& loop : loops) {
        for (std::vector<int>& ring : GetSimpleRings(loop)) {
            if (ring.size() < 3)
                continue;
            std::reverse(ring.begin(), ring.end());
            bFilled = SplitFill(mesh, ring, PointDistance) && bFilled;
            qCDebug(Utils::Trace) << "SplitFill resoult " << bFilled;
        }
    }
    return bFilled;
}

} // namespace Kiru::Mesh
