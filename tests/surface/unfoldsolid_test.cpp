/*
 * Builds closed surfaces that pass through themselves, and bodies that pass through each other,
 * and checks that UnfoldSolid makes one plain solid of them. It works in place on the vertices and
 * faces of an object and returns whether it changed them; FindFolds has to find nothing
 * afterwards. Several tests also compare the volume with a known one, so that a repair that cuts
 * away too much fails. The surfaces that are put together here wind clockwise seen from outside,
 * which makes their volumes negative.
 */
#include "kiru/surface/repair/unfoldsolid.h"
#include "tests/support/fixtures/solidprobes.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <functional>
#include <numbers>
#include <random>
#include <set>

namespace Kiru::Geometry
{
namespace
{

constexpr int PillarCorners = 200, PillarLevels = 20;

/// Of the places of its wall, by the turn around it and the level.
Fixtures::Surface MakePillar(const std::function<Math::PointD(double, int)>& getPlace)
{
    // Point i of a level has the number level * PillarCorners + i. The middles of the two floors
    // follow after the 21 * 200 wall points, as 4200 and 4201.
    Fixtures::Surface pillar;
    for (int level = 0; level <= PillarLevels; ++level) {
        for (int i = 0; i < PillarCorners; ++i)
            pillar.points.emplace_back(getPlace(2 * std::numbers::pi * i / PillarCorners, level));
    }
    const int middle = static_cast<int>(pillar.points.size());
    // Both floors are fans around the axis, at the heights 0 and PillarLevels, so getPlace has to
    // return the level as the height or they would not be flat.
    pillar.points.emplace_back(0, 0, 0);
    pillar.points.emplace_back(0, 0, PillarLevels);
    for (int i = 0; i < PillarCorners; ++i) {
        const int next = (i + 1) % PillarCorners, top = PillarLevels * PillarCorners;
        pillar.faces.push_back({middle, i, next});
        pillar.faces.push_back({middle + 1, top + next, top + i});
        for (int at = 0; at < top; at += PillarCorners) {
            pillar.faces.push_back({at + i, at + PillarCorners + i, at + next});
            pillar.faces.push_back({at + next, at + PillarCorners + i, at + PillarCorners + next});
        }
    }
    return pillar;
}

/// Its wall lies in a loop along one of its sides.
Fixtures::Surface MakePillarWithALoop()
{
    // The angle grows by about 1 - size * sin(10 * turn) for each unit of turn. Where size is
    // above 1 the wall therefore runs backwards for a while and crosses itself; it reaches 2.5 at
    // turn 3 and level 10. At levels 0 and 20 it is 0, so the floors stay round.
    return MakePillar([](double turn, int level) {
        // It fades towards both ends.
        const double size = 2.5 * std::exp(-std::pow((turn - 3) / 0.4, 2)) *
                            std::pow(std::sin(std::numbers::pi * level / PillarLevels), 2);
        const double along = turn + size / 10 * std::cos(10 * turn), radius = 10 + size * std::sin(10 * turn);
        return Math::PointD(radius * std::cos(along), radius * std::sin(along), level);
    });
}

TEST(UnfoldSolid, CutsOffWhatLiesInTheSolidTwice)
{
    const Fixtures::Surface pillar = MakePillarWithALoop();
    ASSERT_TRUE(Examine(pillar).IsSolid()) << Examine(pillar);
    const GeometryObjectRef pObject = MakeObject(pillar);
    ASSERT_FALSE(FindFolds(pObject->vecVertices, pObject->vecFaces).empty());
    EXPECT_TRUE(UnfoldSolid(pObject->vecVertices, pObject->vecFaces));
    EXPECT_TRUE(FindFolds(pObject->vecVertices, pObject->vecFaces).empty());
    const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pObject));
    EXPECT_TRUE(facts.IsSolid()) << facts;
    EXPECT_EQ(facts.nParts, 1);
    // The pillar has about 6280 mm³, so 60 allows a change of 1 percent.
    EXPECT_NEAR(facts.fVolume, Examine(pillar).fVolume, 60);
}

TEST(UnfoldSolid, KeepsAnEdgeWhoseSidesHaveChangedPlaces)
{
    constexpr double Crossed = 0.1;
    constexpr float Height = PillarLevels;
    // Half the thickness falls from 3.07 by 0.2 a level to 0.07 at level 15, and is -0.1 from
    // level 16 on. There the two sides have changed places, and the wall runs around the other
    // way.
    const Fixtures::Surface tooth = MakePillar([](double turn, int level) {
        const double thick = std::max(3.07 - 0.2 * level, -Crossed);
        return Math::PointD(5 * std::cos(turn), thick * std::sin(turn), level);
    });
    const GeometryObjectRef pTooth = MakeObject(tooth);
    MarkScan(pTooth->vecFaces);
    ASSERT_FALSE(FindFolds(pTooth->vecVertices, pTooth->vecFaces).empty());
    EXPECT_TRUE(UnfoldSolid(pTooth->vecVertices, pTooth->vecFaces));
    EXPECT_TRUE(FindFolds(pTooth->vecVertices, pTooth->vecFaces).empty());
    const Fixtures::Surface unfolded = GetSurface(*pTooth);
    const Fixtures::SurfaceFacts facts = Examine(unfolded);
    EXPECT_TRUE(facts.IsSolid()) << facts;
    EXPECT_EQ(facts.nParts, 1);
    // Nine probes close below the tip. The crossed part is only 0.2 mm thick, and a repair that
    // cut it off could still pass the checks above.
    for (float x = -4; x <= 4; ++x)
        EXPECT_TRUE(Fixtures::IsInside(unfolded, {x, 0.01f, Height - 0.3f})) << x;
}

/// A plate on a floor of two faces. Near a corner a dent of its top goes through that.
Fixtures::Surface MakeDentedPlate()
{
    constexpr int Size = 80;
    constexpr float Spacing = 0.5f, Height = 4, Depth = 5;
    // The dent is deeper than the plate is high, so it comes out about 1 mm below the floor. It
    // lies on the diagonal between the two floor faces and goes through both: a repair that
    // dropped crossed faces whole would lose the entire floor.
    const Math::Point dent(37.2f, 37.2f, Height);
    Fixtures::Surface plate;
    const auto getNumber = [](int i, int j) { return i * (Size + 1) + j; };
    for (int i = 0; i <= Size; ++i) {
        for (int j = 0; j <= Size; ++j) {
            Math::Point p(Spacing * i, Spacing * j, Height);
            p.z -= Depth * std::exp(-std::pow(p.Distance(dent), 4.0f));
            plate.points.push_back(p);
        }
    }
    for (int i = 0; i < Size; ++i) {
        for (int j = 0; j < Size; ++j) {
            plate.faces.push_back({getNumber(i, j), getNumber(i + 1, j + 1), getNumber(i + 1, j)});
            plate.faces.push_back({getNumber(i, j), getNumber(i, j + 1), getNumber(i + 1, j + 1)});
        }
    }
    const int floor = static_cast<int>(plate.points.size());
    constexpr float End = Size * Spacing;
    plate.points.insert(plate.points.end(), {{0, 0, 0}, {End, 0, 0}, {End, End, 0}, {0, End, 0}});
    plate.faces.push_back({floor, floor + 1, floor + 2});
    plate.faces.push_back({floor, floor + 2, floor + 3});
    // Each side is a fan from one floor corner over the 80 edges of the top, and a last face to
    // the next corner. It shares the points of the top, so the plate is closed.
    for (int side = 0; side < 4; ++side) {
        const auto getTop = [&](int k) {
            return side == 0   ? getNumber(k, 0)
                   : side == 1 ? getNumber(Size, k)
                   : side == 2 ? getNumber(Size - k, Size)
                               : getNumber(0, Size - k);
        };
        const int from = floor + side, to = floor + (side + 1) % 4;
        for (int k = 0; k < Size; ++k)
            plate.faces.push_back({from, getTop(k), getTop(k + 1)});
        plate.faces.push_back({from, getTop(Size), to});
    }
    return plate;
}

TEST(UnfoldSolid, NoCornerOfABaseGoesWithASmallFold)
{
    const Fixtures::Surface plate = MakeDentedPlate();
    ASSERT_TRUE(Examine(plate).IsSolid()) << Examine(plate);
    const GeometryObjectRef pPlate = MakeObject(plate);
    ASSERT_FALSE(FindFolds(pPlate->vecVertices, pPlate->vecFaces).empty());
    EXPECT_TRUE(UnfoldSolid(pPlate->vecVertices, pPlate->vecFaces));
    EXPECT_TRUE(FindFolds(pPlate->vecVertices, pPlate->vecFaces).empty());
    const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pPlate));
    EXPECT_TRUE(facts.IsSolid()) << facts;
    EXPECT_NEAR(facts.fVolume, Examine(plate).fVolume, 20);
}

/// Beside a lower tooth a wall that was added to the scan folds up, and into the crown.
Fixtures::Surface MakeJawWithAFoldedWall(std::vector<uint8_t>& onWall)
{
    constexpr double Width = 1.5;
    const Math::Point foot(27.6f, -24.4f, -13.5f);
    const Math::Vector outwards(0.9f, -0.4f, 0), intoCrown = outwards * -5 + Math::Vector(0, 0, 9);
    Fixtures::Surface jaw = Fixtures::JawModel(20000, false);
    for (Math::Point& p : jaw.points) {
        // part is 1 at the foot and 0.37 at a distance of 1.5. The bulge outwards is largest where
        // part is 0.5, with a factor of 6 * 0.25 = 1.5, and fades to 0 both at the foot and far
        // from it. Points up to about 3.2 from the foot count as wall.
        const double part = std::exp(-std::pow(p.Distance(foot) / Width, 2));
        p += intoCrown * static_cast<float>(part) + outwards * static_cast<float>(6 * part * (1 - part));
        onWall.push_back(part > 0.01);
    }
    return jaw;
}

TEST(UnfoldSolid, TakesTheWallNotTheTooth)
{
    constexpr float LowestOfCrown = -8;
    std::vector<uint8_t> onWall;
    const Fixtures::Surface jaw = MakeJawWithAFoldedWall(onWall);
    const GeometryObjectRef pJaw = MakeObject(jaw);
    MarkScan(pJaw->vecFaces);
    // The wall loses its mark after MarkScan has run, and one corner on the wall is enough for
    // that. onWall is indexed by vertex number, so MakeObject has to keep the order of the points.
    for (Face& face : pJaw->vecFaces) {
        if (std::ranges::any_of(face.nVertices, [&](uint32_t v) { return onWall[v] != 0; }))
            face.nSpare = 0;
    }
    ASSERT_FALSE(FindFolds(pJaw->vecVertices, pJaw->vecFaces).empty());
    ASSERT_TRUE(UnfoldSolid(pJaw->vecVertices, pJaw->vecFaces));
    EXPECT_TRUE(FindFolds(pJaw->vecVertices, pJaw->vecFaces).empty());
    std::set<std::array<float, 3>> left;
    for (const Vertex& vertex : pJaw->vecVertices)
        left.insert({vertex.ptPosition.x, vertex.ptPosition.y, vertex.ptPosition.z});
    const Fixtures::Surface unfolded = GetSurface(*pJaw);
    int nLost = 0;
    for (size_t v = 0; v < jaw.points.size(); ++v) {
        const Math::Point& p = jaw.points[v];
        // Coordinates are compared exactly. A crown point that is gone from the vertices isn't
        // lost yet: it may have been replaced and still be covered by the new solid.
        nLost += p.z > LowestOfCrown && !onWall[v] && !left.contains({p.x, p.y, p.z}) &&
                 !Fixtures::IsInside(unfolded, p);
    }
    EXPECT_EQ(nLost, 0);
}

TEST(UnfoldSolid, BodiesThatPassThroughEachOtherBecomeOne)
{
    using Fixtures::Box;
    using Fixtures::Sphere;
    constexpr double Pi = std::numbers::pi;
    // What bodies share may count once only. The bars have 3 * 40 less twice the common cube of 8,
    // which is 104, and the balls lose their common lens once. The two cubes share 3 * 3 * 3 = 27,
    // and the bar of 35 has 8 + 12 - 6 = 14 inside them, which makes 122.
    const struct {
        const char* what;
        Fixtures::Surface bodies;
        double fVolume;
    } cases[] = {
        {"three bars with flush sides",
         Join(Join(Box({-5, -1, -1}, {5, 1, 1}), Box({-1, -5, -1}, {1, 5, 1})), Box({-1, -1, -5}, {1, 1, 5})),
         3 * 40 - 2 * 8},
        {"balls", Join(Sphere({0, 0, 0}, 10, 20000), Sphere({12, 0, 0}, 10, 20000)),
         2 * 4000 * Pi / 3 - Pi * 8 * 8 * (12 * 12 + 4 * 12 * 10) / (12 * 12)},
        {"three of them through one place",
         Join(Join(Box({0, 0, 0}, {4, 4, 4}), Box({1, 1, 1}, {5, 5, 5})), Box({2, -1, 2}, {3, 6, 7})),
         64 + 64 - 27 + 35 - 14},
    };
    for (const auto& [what, bodies, fVolume] : cases) {
        const GeometryObjectRef pBodies = MakeObject(bodies);
        EXPECT_TRUE(UnfoldSolid(pBodies->vecVertices, pBodies->vecFaces)) << what;
        EXPECT_TRUE(FindFolds(pBodies->vecVertices, pBodies->vecFaces).empty()) << what;
        const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pBodies));
        EXPECT_TRUE(facts.IsSolid()) << what << facts;
        EXPECT_EQ(facts.nParts, 1) << what;
        EXPECT_NEAR(-facts.fVolume, fVolume, 0.002 * fVolume) << what;
    }
}

/// Plaster that was closed in a hurry: its walls cross each other, and where they do, both floors lie folded
/// on themselves.
Fixtures::Surface MakeRaggedPlate(unsigned nSeed)
{
    constexpr int Corners = 60;
    std::mt19937 random(nSeed);
    // This gives -3 to 3.66. std::mt19937 yields the same numbers on every platform, which the
    // distributions of the standard library don't promise, so a seed stands for one plate.
    const auto getRag = [&random] { return static_cast<float>(random() % 1000) / 150 - 3; };
    Fixtures::Surface plate;
    for (int i = 0; i < Corners; ++i) {
        const double turn = 2 * std::numbers::pi * i / Corners;
        // Corners on the circle are about 2.1 mm apart, less than the rag can shift them, so
        // neighbours can change places and walls cross.
        const float x = 20 * static_cast<float>(std::cos(turn)) + getRag(),
                    y = 20 * static_cast<float>(std::sin(turn)) + getRag();
        plate.points.insert(plate.points.end(), {{x, y, 0}, {x, y, 5}});
    }
    for (int i = 0; i < 2 * Corners; i += 2) {
        const int next = (i + 2) % (2 * Corners);
        plate.faces.insert(plate.faces.end(), {{i, i + 1, next}, {next, i + 1, next + 1}});
        // Both floors are fans from the first corner, point 0 below and point 1 above. The two
        // edges at that corner itself would give faces without area.
        if (i > 0 && next > 0)
            plate.faces.insert(plate.faces.end(), {{0, i, next}, {1, next + 1, i + 1}});
    }
    return plate;
}

TEST(UnfoldSolid, AFloorThatIsFoldedOnItselfBecomesOne)
{
    for (unsigned seed = 0; seed < 20; ++seed) {
        SCOPED_TRACE(seed);
        const Fixtures::Surface plate = MakeRaggedPlate(seed);
        ASSERT_TRUE(Examine(plate).IsSolid()) << Examine(plate);
        const GeometryObjectRef pPlate = MakeObject(plate);
        ASSERT_TRUE(UnfoldSolid(pPlate->vecVertices, pPlate->vecFaces));
        EXPECT_TRUE(FindFolds(pPlate->vecVertices, pPlate->vecFaces).empty());
        const Fixtures::Surface unfolded = GetSurface(*pPlate);
        const Fixtures::SurfaceFacts facts = Examine(unfolded);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        // With nothing thin on the floor, it is as large as the plate is.
        double fFloor = 0;
        // Areas are summed without a sign, so a floor that still lay folded would count twice
        // there and exceed the volume divided by the height of 5. The circle of radius 20 has 1257
        // mm², so more than 1100 shows that no large piece is gone.
        for (const auto& [a, b, c] : unfolded.faces) {
            const Math::Point &p = unfolded.points[a], &q = unfolded.points[b], &r = unfolded.points[c];
            if (p.z + q.z + r.z < 0.01f)
                fFloor += (q - p).Cross(r - p).Length() / 2;
        }
        EXPECT_NEAR(fFloor, -facts.fVolume / 5, 0.1);
        EXPECT_GT(fFloor, 1100);
    }
}

TEST(UnfoldSolid, LeavesAloneWhatDoesNotCross)
{
    const GeometryObjectRef pObject = MakeObject(Fixtures::JawModel(20000, true));
    EXPECT_FALSE(UnfoldSolid(pObject->vecVertices, pObject->vecFaces));
}

} // namespace
} // namespace Kiru::Geometry
