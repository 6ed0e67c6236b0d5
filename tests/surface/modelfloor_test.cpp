#include "kiru/surface/modelfloor.h"
#include "kiru/surface/repair/mendsurface.h"
#include "tests/support/fixtures/outlines.h"

#include <gtest/gtest.h>

#include <vector>

namespace Kiru::Geometry
{

namespace
{

TEST(FillCavity, LeavesTheSolidWithAWholeFlatFloor)
{
    const auto getSolid = [](std::vector<Fixtures::Ring> inside) {
        // Gum has folds.
        inside.insert(inside.end(), {{20, 0}, {20, 8}, {22, 8}, {20, 8.01f}, {20, 14}});
        return Fixtures::ToArrays(Fixtures::StackRings(inside));
    };
    const double fVolume = [&] {
        const MeshArrays block = getSolid({});
        return GetVolume(block.vertices, block.faces);
    }();
    struct Case {
        const char* szName;
        /// From the middle of the cavity to the floor.
        std::vector<Fixtures::Ring> cavity;
        bool bFilled = true;
    };
    const Case cases[] = {{"no floor", {{17, 11}, {17, 0}}},
                          {"with a rounded edge", {{17, 11}, {17, 0.1f}, {17.4f, 0}}},
                          {"drained", {{17, 11}, {17, 3}, {2, 3}, {2, 0}}},
                          {"solid", {}, false}};
    for (const auto& [szName, cavity, bFilled] : cases) {
        SCOPED_TRACE(szName);
        MeshArrays model = getSolid(cavity);
        EXPECT_EQ(FillCavity(model, {0, 0, -1}), bFilled);
        EXPECT_TRUE(IsSolid(model.vertices, model.faces));
        EXPECT_NEAR(GetVolume(model.vertices, model.faces), fVolume, 0.001 * std::abs(fVolume));
    }
}

} // namespace

} // namespace Kiru::Geometry
