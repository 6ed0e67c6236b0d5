/*
 * Sets a box into a block, one at a time, and compares the volume that FindThinPart reports with a
 * rough expectation. The same sheet is tried with and without scanned points on its side, and with
 * them it must not count.
 */
#include "kiru/surface/thinparts.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

namespace Kiru::Geometry
{
namespace
{

TEST(ThinParts, AreFoundWhereTheyStandFree)
{
    struct Case {
        const char* title;
        Math::Point from;
        Math::Point to;
        bool bScanned;
        double volume;
    };
    // On a block of 10 mm. What is close to it doesn't count.
    for (const auto& [title, from, to, bScanned, volume] :
         {Case{"a sheet", {0, 5, 5}, {10, 5.7f, 20}, false, 60},
          Case{"a flat one", {5, 0, 5}, {20, 10, 5.7f}, false, 60},
          Case{"a rod", {5, 5, 5}, {5.8f, 5.8f, 30}, false, 12},
          Case{"a wall", {0, 5, 5}, {10, 7, 20}, false, 0},
          Case{"an incisor's edge", {0, 5, 5}, {10, 5.7f, 20}, true, 0}}) {
        const GeometryObjectRef pPart = MakeObject(Fixtures::Box(from, to)),
                                pModel = MakeObject(
                                    Join(Fixtures::Box({0, 0, 0}, {10, 10, 10}), Fixtures::Box(from, to)));
        std::vector<Math::Point> scanned;
        // Without bScanned the loop ends at once and the list stays empty.
        for (float x = 0; bScanned && x <= 10; x += 0.5f) {
            for (float z = 5; z <= 20; z += 0.5f)
                scanned.emplace_back(x, from.y, z);
        }
        const ThinPart thin = FindThinPart(pModel->vecVertices, pModel->vecFaces, pModel->boundBox, scanned);
        // The sheet has 10 * 0.7 * 10 = 70 mm³ above the block, and 39 to 81 pass for the expected
        // 60. Where 0 is expected the tolerance is 0 as well.
        EXPECT_NEAR(thin.fVolume, volume, 0.35 * volume) << title;
        EXPECT_TRUE(volume == 0 || pPart->boundBox.Contains(thin.place)) << title;
    }
}

} // namespace
} // namespace Kiru::Geometry
