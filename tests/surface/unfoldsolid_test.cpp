#include "kiru/surface/repair/unfoldsolid.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <cmath>
#include <numbers>

namespace Kiru::Geometry
{
namespace
{

/// A round pillar whose wall lies in a loop along one of its sides.
Fixtures::Surface MakePillarWithALoop()
{
    constexpr int Corners = 200, Levels = 20;
    Fixtures::Surface pillar;
    for (int level = 0; level <= Levels; ++level) {
        for (int i = 0; i < Corners; ++i) {
            const double turn = 2 * std::numbers::pi * i / Corners;
            // It fades towards both ends.
            const double size = 2.5 * std::exp(-std::pow((turn - 3) / 0.4, 2)) *
                                std::pow(std::sin(std::numbers::pi * level / Levels), 2);
            const double along = turn + size / 10 * std::cos(10 * turn),
                         radius = 10 + size * std::sin(10 * turn);
            pillar.points.emplace_back(static_cast<float>(radius * std::cos(along)),
                                       static_cast<float>(radius * std::sin(along)),
                                       static_cast<float>(level));
        }
    }
    const int middle = static_cast<int>(pillar.points.size());
    pillar.points.emplace_back(0, 0, 0);
    pillar.points.emplace_back(0, 0, Levels);
    for (int i = 0; i < Corners; ++i) {
        const int next = (i + 1) % Corners, top = Levels * Corners;
        pillar.faces.push_back({middle, i, next});
        pillar.faces.push_back({middle + 1, top + next, top + i});
        for (int at = 0; at < top; at += Corners) {
            pillar.faces.push_back({at + i, at + Corners + i, at + next});
            pillar.faces.push_back({at + next, at + Corners + i, at + Corners + next});
        }
    }
    return pillar;
}

TEST(UnfoldSolid, CutsOffWhatLiesInTheSolidTwice)
{
    const Fixtures::Surface pillar = MakePillarWithALoop();
    ASSERT_TRUE(Examine(pillar).IsSolid()) << Examine(pillar);
    const GeometryObjectRef pObject = MakeObject(pillar);
    ASSERT_FALSE(FindFolds(pObject->vecVertices, pObject->vecFaces).empty());
    ASSERT_TRUE(UnfoldSolid(pObject->vecVertices, pObject->vecFaces));
    EXPECT_TRUE(FindFolds(pObject->vecVertices, pObject->vecFaces).empty());
    const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pObject));
    EXPECT_TRUE(facts.IsSolid()) << facts;
    EXPECT_EQ(facts.nParts, 1);
    EXPECT_NEAR(facts.fVolume, Examine(pillar).fVolume, 60);
}

TEST(UnfoldSolid, LeavesAloneWhatDoesNotCross)
{
    const GeometryObjectRef pObject = MakeObject(Fixtures::JawModel(20000, true));
    EXPECT_FALSE(UnfoldSolid(pObject->vecVertices, pObject->vecFaces));
    // Two bodies that pass through each other are no fold: both can be seen.
    const GeometryObjectRef pBodies =
        MakeObject(Join(Fixtures::Sphere({0, 0, 0}, 10, 2000), Fixtures::Sphere({12, 0, 0}, 10, 2000)));
    const size_t nFaces = pBodies->vecFaces.size();
    EXPECT_FALSE(UnfoldSolid(pBodies->vecVertices, pBodies->vecFaces));
    EXPECT_EQ(pBodies->vecFaces.size(), nFaces);
}

} // namespace
} // namespace Kiru::Geometry
