/*
 * Goes once over the vertices and keeps for each search its best score and place so far, so one
 * vertex may win several searches.
 */
#include "kiru/surface/landmarks.h"

#include <algorithm>
#include <limits>

namespace Kiru::Geometry
{

std::vector<std::optional<Math::Point>> FindLandmarks(std::span<const Vertex> vertices,
                                                      std::span<const LandmarkSearch> searches)
{
    std::vector<std::optional<Math::Point>> found(searches.size());
    // Not zero, since scores by nearness are never above it.
    std::vector<float> bestScores(searches.size(), std::numeric_limits<float>::lowest());
    for (const Vertex& vertex : vertices) {
        const Math::Point& p = vertex.ptPosition;
        for (size_t i = 0; i < searches.size(); ++i) {
            const LandmarkSearch& search = searches[i];
            float fScore = search.level.GetHeight(p);
            if (fScore < 0)
                continue;
            if (search.bNearestToAxis) {
                const Math::Vector off = search.level.normal.Cross(p - search.level.origin);
                // Negated, so that nearer scores higher: with a unit normal, 2 away gives -4 and
                // beats -9 at 3.
                fScore = -off.Dot(off);
            }
            // A vertex out of bounds must leave the score alone, or it would shut out later ones
            // that fit.
            if (fScore > bestScores[i] && std::ranges::all_of(search.bounds, [&p](const HalfSpace& b) {
                    return b.GetHeight(p) >= 0;
                })) {
                bestScores[i] = fScore;
                found[i] = p;
            }
        }
    }
    return found;
}

} // namespace Kiru::Geometry
