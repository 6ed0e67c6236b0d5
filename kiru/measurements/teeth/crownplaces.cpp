#include "kiru/measurements/teeth/crownplaces.h"

#include "kiru/surface/crowns.h"

#include <algorithm>

namespace Kiru::Measurements
{

CrownPlaces FindCrowns(const Geometry::Relief& relief, bool bUpper, const Math::Matrix& world)
{
    // A base reaches further than the teeth.
    const std::vector<Geometry::Cusp> cusps = FindBitingCusps(relief.cusps, FindWayToRoots(relief, bUpper));
    CrownPlaces crowns;
    // These are enough to tell the arch, and are gone through for each picture.
    constexpr size_t Most = 500;
    for (size_t i = 0; i < cusps.size(); ++i) {
        const Math::Point p = cusps[i].place * world;
        i > 0 ? crowns.extent.Extend(p) : crowns.extent.Set(p);
        if (i % (cusps.size() / Most + 1) == 0)
            crowns.places.push_back(p);
    }
    // Shallower ones are everywhere, and what is deeper says no more.
    constexpr float Shallowest = 0.05f, Deepest = 0.5f;
    std::vector<GroovePlace> grooves;
    for (size_t i = 0; i < relief.bends.size(); ++i) {
        const auto& [fSharpness, bAtBorder, bInWall] = relief.bends[i];
        if (!bAtBorder && !bInWall && fSharpness < -Shallowest)
            grooves.push_back(
                {relief.samples.places[i] * world, relief.samples.areas[i] * std::min(Deepest, -fSharpness)});
    }
    FindTeeth(bUpper, grooves, crowns);
    return crowns;
}

} // namespace Kiru::Measurements
