/*
 * Checks that FillCavity makes a full block of a hollow model, and that HasRaggedWalls tells
 * short, deep waves around a floor from long or absent ones. The first test measures success by
 * the volume of a block that never had a cavity. The direction to the base is an argument of both
 * functions: down in the first test, up in the second.
 */
#include "kiru/surface/modelfloor.h"
#include "kiru/surface/repair/mendsurface.h"
#include "tests/support/fixtures/outlines.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <numbers>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

TEST(FillCavity, LeavesTheSolidWithAWholeFlatFloor)
{
    // The list is taken by value because the outer rings are appended to it. If it is empty, the
    // rings begin with {20, 0}, which gives the plain block.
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
        // The tolerance has to be positive whatever the sign of the volume.
        EXPECT_NEAR(GetVolume(model.vertices, model.faces), fVolume, 0.001 * std::abs(fVolume));
    }
}

TEST(HasRaggedWalls, TellsFinsFromTheWavesOfPlaster)
{
    const struct {
        const char* szName;
        /// In millimetres.
        float fDeep, fLong;
        bool bRagged;
    } cases[] = {{"straight", 0, 1, false}, {"trimmed by hand", 0.7f, 12, false}, {"fins", 1, 4, true}};
    for (const auto& [szName, fDeep, fLong, bRagged] : cases) {
        SCOPED_TRACE(szName);
        Fixtures::Surface model = Fixtures::JawModel(60000, true);
        const float zFloor = std::ranges::max(model.points, {}, &Math::Point::z).z;
        // It divides by fLong, which is therefore 1 even where there is no wave. fDeep counts from
        // the middle: 0.7 makes 1.4 from crest to trough.
        const auto getWave = [&](float f) {
            return fDeep * std::sin(2 * std::numbers::pi_v<float> * f / fLong);
        };
        for (Math::Point& p : model.points) {
            // Comparing exactly works because zFloor was taken from one of these points. The shift
            // leaves z alone, so the floor stays flat and only its outline changes.
            if (p.z == zFloor)
                p += {getWave(p.y), getWave(p.x), 0};
        }
        const MeshArrays arrays = Fixtures::ToArrays(model);
        EXPECT_EQ(HasRaggedWalls(arrays.vertices, arrays.faces, {0, 0, 1}), bRagged);
    }
}

} // namespace

} // namespace Kiru::Geometry
