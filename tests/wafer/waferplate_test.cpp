/*
 * Builds a plate from a synthetic height grid with a flat border, then checks that the mesh is one
 * solid piece whose points lie on the sampled surface or the flat side.
 */
#include "kiru/wafer/waferplate.h"
#include "tests/support/fixtures/outlines.h"

#include <gtest/gtest.h>

#include <cmath>

namespace Kiru::Wafer
{
namespace
{

TEST(WaferPlateTest, LiesOnItsHeightsWithoutSteps)
{
    constexpr int Size = 120;
    constexpr float Cell = 0.05f, FlatSide = 3.02f, Rim = 1;
    const auto getHeight = [](float x, float y) { return 0.1f * x - 0.7f * y + 0.2f * std::sin(2 * x); };
    const auto isInside = [](float f, float fRim) { return f > fRim && f < Size * Cell - fRim; };
    Geometry::ZBuffer heights;
    ASSERT_TRUE(heights.Create(Size, Size, false));
    for (int i = 0; i < Size * Size; ++i) {
        // Samples sit at cell centres: i = 121 is column 1, row 1, giving x = y = 0.075.
        const float x = (static_cast<float>(i % Size) + 0.5f) * Cell,
                    y = (static_cast<float>(i / Size) + 0.5f) * Cell;
        heights.vDepths[i] = isInside(x, Rim) && isInside(y, Rim) ? getHeight(x, y) : FlatSide;
    }

    const Geometry::BareMesh plate = MakePlate(heights, Cell, FlatSide);
    const Fixtures::SurfaceFacts facts = Fixtures::Examine(Fixtures::ToSurface(plate.ToArrays()));
    EXPECT_TRUE(facts.IsSolid()) << facts;
    EXPECT_EQ(facts.nParts, 1);
    float fFarthest = 0;
    // Points within 0.4 of the border are skipped, as side walls may lie on neither face.
    for (const Math::Point& p : plate.points)
        if (isInside(p.x, Rim + 0.4f) && isInside(p.y, Rim + 0.4f))
            fFarthest =
                std::max(fFarthest, std::min(std::abs(p.z - getHeight(p.x, p.y)), std::abs(p.z - FlatSide)));
    // One cell along y changes the height by 0.7 * 0.05 = 0.035, so this limit is tighter than a
    // one-cell step.
    EXPECT_LT(fFarthest, 0.02f);
}

} // namespace
} // namespace Kiru::Wafer
