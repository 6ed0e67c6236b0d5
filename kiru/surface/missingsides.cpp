#include "kiru/surface/missingsides.h"

#include "kiru/surface/crowns.h"

#include <algorithm>
#include <cfloat>

namespace Kiru::Geometry
{

std::vector<RoundHole> FindMissingSides(std::span<const Vertex> vertices,
                                        std::span<const Mesh::BorderLoop> loops, std::span<const Cusp> cusps,
                                        const Math::Vector& toRoots)
{
    // In millimetres. A row may end in its last tooth, and a quadrant across a front tooth.
    constexpr float LastTooth = 10, BelowCusp = 3, BesideCusp = 3;
    constexpr double AroundTooth = 40, AcrossTooth = 13, LeastUpwards = 0.5;
    float ends[2] = {-FLT_MAX, -FLT_MAX};
    for (const Cusp& cusp : cusps)
        ends[cusp.place.x > 0] = std::max(ends[cusp.place.x > 0], cusp.place.y - LastTooth);
    const auto isOnCrown = [&](const Math::Point& p) {
        constexpr float Around = 2 * BesideCusp;
        float fNearest = FLT_MAX;
        double fBelow = 0;
        for (const Cusp& cusp : cusps) {
            const Math::Vector way = p - cusp.place;
            const float fAside = way.x * way.x + way.y * way.y;
            if (fAside > Around * Around)
                continue;
            fNearest = std::min(fNearest, fAside);
            fBelow = std::max<double>(fBelow, toRoots.Dot(way));
        }
        return fNearest < BesideCusp * BesideCusp && fBelow < BelowCusp;
    };
    std::vector<RoundHole> sides;
    for (const Mesh::BorderLoop& loop : loops) {
        Math::Point middle;
        double fAll = 0, fOnCrowns = 0;
        for (const Mesh::BorderEdge& edge : loop) {
            const Math::Point& p = vertices[edge.nFrom].ptPosition;
            const Math::Vector along = vertices[edge.nTo].ptPosition - p;
            const Math::Vector inwards = along.Cross(vertices[edge.nOpposite].ptPosition - p);
            fAll += along.Length();
            // The side of a tooth, down to its gum line, doesn't look up.
            if (p.y > ends[p.x > 0] || toRoots.Dot(inwards) < LeastUpwards * inwards.Length() ||
                !isOnCrown(p))
                continue;
            middle += p * static_cast<float>(along.Length());
            fOnCrowns += along.Length();
        }
        if (fAll > AroundTooth && fOnCrowns > AcrossTooth)
            sides.emplace_back().middle = middle / static_cast<float>(fOnCrowns);
    }
    return sides;
}

} // namespace Kiru::Geometry
