/*
 * Measures once, at the corners of a grid, how far the nearest of some places is, and answers from
 * these corners alone. The constructor starts each corner at the farthest way and lets every place
 * lower those around it; GetWay blends the eight corners about a place. Outside the grid the
 * answer is the farthest way.
 */
#include "kiru/surface/bodyfield.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry
{

BodyField::BodyField(std::span<const Math::Point> places, float fFarthest) : fFarthest_(fFarthest)
{
    if (places.empty() || !(fFarthest > 0))
        return;
    Math::BoundingBox box;
    box.Set(places.front());
    for (const Math::Point& p : places)
        box.Extend(p);
    box.Inflate(fFarthest);
    first_ = box.ptMin;
    const Math::Vector size = box.ptMax - box.ptMin;
    // One corner more than whole cells closes the last of these, and another the part left over:
    // 3.2 mm make 4 whole cells and 6 corners, the last at 3.75 mm.
    nCorners_ = {static_cast<int>(size.x / Cell) + 2, static_cast<int>(size.y / Cell) + 2,
                 static_cast<int>(size.z / Cell) + 2};
    // Find one step past the last x is the number of all corners, which needs nCorners_ to be set.
    ways_.assign(Find(nCorners_[0], 0, 0), fFarthest);
    const int nReach = static_cast<int>(fFarthest / Cell) + 1;
    for (const Math::Point& place : places) {
        const Math::Vector at = (place - first_) / Cell;
        const auto visit = [nReach](float f, int nCount, const auto& work) {
            const int nMiddle = static_cast<int>(f);
            for (int i = std::max(nMiddle - nReach, 0); i <= std::min(nMiddle + nReach + 1, nCount - 1); ++i)
                work(i, (static_cast<float>(i) - f) * Cell);
        };
        visit(at.x, nCorners_[0], [&](int x, float fX) {
            visit(at.y, nCorners_[1], [&](int y, float fY) {
                visit(at.z, nCorners_[2], [&](int z, float fZ) {
                    float& fWay = ways_[Find(x, y, z)];
                    fWay = std::min(fWay, std::sqrt(fX * fX + fY * fY + fZ * fZ));
                });
            });
        });
    }
}

float BodyField::GetWay(const Math::Point& place) const
{
    const Math::Vector at = (place - first_) * (1 / Cell);
    const auto isWithin = [](float f, int nCount) { return f >= 0 && f < static_cast<float>(nCount - 1); };
    // The next corner is read as well, so the last one is already outside. An empty field has no
    // corners and ends here too.
    if (!isWithin(at.x, nCorners_[0]) || !isWithin(at.y, nCorners_[1]) || !isWithin(at.z, nCorners_[2]))
        return fFarthest_;
    const auto x = static_cast<int>(at.x), y = static_cast<int>(at.y), z = static_cast<int>(at.z);
    const float fX = at.x - static_cast<float>(x), fY = at.y - static_cast<float>(y),
                fZ = at.z - static_cast<float>(z);
    // std::lerp takes care of what can't be here, and is slow.
    const auto mix = [](float a, float b, float f) { return a + (b - a) * f; };
    const auto alongZ = [&](int i, int j) {
        const float* pWay = &ways_[Find(i, j, z)];
        return mix(pWay[0], pWay[1], fZ);
    };
    const auto alongY = [&](int i) { return mix(alongZ(i, y), alongZ(i, y + 1), fY); };
    return mix(alongY(x), alongY(x + 1), fX);
}

} // namespace Kiru::Geometry
