/*
 * Tests how the solids of one stage are merged, how gum is cut to a model around its teeth, and
 * how cells tell inside from outside. Most tests build a recipe of balls for teeth, a block of gum
 * from a height function and a plane at z = -8, where the model ends. They pass it to CutGumAround
 * with the direction (0, 0, -1), which points from the crowns to that plane, and ask whether
 * chosen points lie inside the result. Those points lie inside the uncut gum unless a hole is
 * meant, so the answer shows what the cut kept, removed or filled.
 */
#include "kiru/aligners/models/gumaround.h"
#include "kiru/aligners/models/stagemerge.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/surface/solidcells.h"
#include "tests/support/fixtures/solidprobes.h"
#include "tests/support/objects.h"

#include <gmock/gmock.h>

#include <algorithm>
#include <cmath>
#include <functional>
#include <tuple>

using namespace Kiru;
using namespace Kiru::Aligners;
using Geometry::SolidCells;

namespace
{

// The count given to Sphere grows with the square of the radius, as the surface does: 12800 for
// radius 4 and 800 for radius 1. The shift goes into the part's place only, and the mesh stays at
// its centre.
StagePart Ball(const Math::Point& centre, float fRadius, const Math::Point& moved = {})
{
    StagePart part;
    part.pMesh = MakeObject(Fixtures::Sphere(centre, fRadius, static_cast<int>(fRadius * fRadius * 800)));
    part.place.Translate(moved.x, moved.y, moved.z);
    return part;
}

/// With what is known of its parts, only those faces are joined that come near another part: the same model
/// comes of it.
TEST(StageMerge, WhatPartsHaveApartStaysAsItIs)
{
    StageRecipe recipe;
    // Centres 7 apart with radii of 4 make neighbours overlap, and the recess bites into the side
    // of the middle tooth. Two teeth also have a shift in their place, while the cells are built
    // from the unshifted mesh, so the merge has to take the place into account.
    recipe.teeth = {Ball({0, 0, 0}, 4, {0, 0, -1}), Ball({7, 0, 0}, 4), Ball({14, 0, 0}, 4, {0.5f, 1, 0})};
    recipe.recesses = {Ball({7, -4, -1}, 1)};
    recipe.gingiva = {Ball({7, 0, 9}, 9)};
    // Takes the ends of the teeth.
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, 2.5f}, {0, 0, 1});
    const auto merge = [&recipe](bool bKnown) {
        for (auto* pParts : {&recipe.teeth, &recipe.recesses, &recipe.gingiva}) {
            for (StagePart& part : *pParts) {
                const Geometry::GeometryObject& mesh = *part.pMesh;
                // Cells are set or cleared in each run, so the run without them does not see those
                // of an earlier one.
                part.pCells =
                    bKnown ? std::make_shared<SolidCells>(mesh.vecVertices, mesh.vecFaces) : nullptr;
            }
        }
        QString failure;
        const Geometry::GeometryObjectRef pModel = MergeStage(recipe, failure);
        EXPECT_EQ(failure, "");
        // A failed merge gives empty facts, so the test fails in its comparisons instead of
        // following a null pointer.
        return pModel ? Examine(GetSurface(*pModel)) : Fixtures::SurfaceFacts();
    };
    for (const bool bHiddenTooth : {false, true}) {
        // A ball of radius 1 in the middle of the gum's ball of radius 9 comes near no other
        // surface. It must still vanish in the union, though none of its faces is close enough to
        // be joined.
        if (bHiddenTooth)
            recipe.teeth.push_back(Ball({7, 0, 9}, 1));
        const Fixtures::SurfaceFacts expected = merge(false), facts = merge(true);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        EXPECT_EQ(facts.nFaces, expected.nFaces);
        EXPECT_EQ(facts.nParts, expected.nParts);
        EXPECT_NEAR(facts.fVolume, expected.fVolume, 0.001);
    }
}

/// A solid of this height at each place, whose walls and floor nobody has scanned.
template <int Half = 40>
StagePart MakeGum(const std::function<float(float, float)>& getHeight)
{
    // The block reaches from -20 to 20 in x and y whatever Half is, which only sets how fine the
    // grid is: steps of 0.5 with 81 points a side for 40, steps of 0.2 with 201 points for 100.
    // Features narrower than a step can be missed.
    constexpr float Step = 20.0f / Half, Floor = -12;
    constexpr int Points = 2 * Half + 1;
    Fixtures::Surface surface;
    // All points of the top come first and then those of the floor in the same order, so adding
    // Below to an index gives the point straight underneath.
    for (const bool bTop : {true, false}) {
        for (int i = -Half; i <= Half; ++i) {
            for (int j = -Half; j <= Half; ++j) {
                const float x = Step * static_cast<float>(i), y = Step * static_cast<float>(j);
                surface.points.emplace_back(x, y, bTop ? getHeight(x, y) : Floor);
            }
        }
    }
    // Splits a four-cornered patch along the line from a to c. The order of corners decides which
    // way it faces: clockwise as seen from outside, for the top, the floor and the walls alike.
    const auto add = [&surface](int a, int b, int c, int d) {
        surface.faces.insert(surface.faces.end(), {{a, b, c}, {a, c, d}});
    };
    constexpr int Below = Points * Points, Last = Points - 1;
    for (int i = 0; i < Last; ++i) {
        for (int j = 0; j < Last; ++j) {
            const int v = i * Points + j;
            add(v, v + 1, v + Points + 1, v + Points);
        }
    }
    // The faces so far are the top. Those added from here on, floor and walls, count as not
    // scanned, which is told by the index alone, so the top has to be built first.
    const size_t nScanned = surface.faces.size();
    for (int i = 0; i < Last; ++i) {
        for (int j = 0; j < Last; ++j) {
            const int v = i * Points + j + Below;
            add(v, v + Points, v + Points + 1, v + 1);
        }
        // Takes an edge in the direction in which the top patch runs along it and goes back the
        // other way, so that both faces agree on what is outside and the solid closes.
        const auto addWall = [&](int a, int b) { add(b, a, a + Below, b + Below); };
        addWall(i, i + 1);
        addWall(Last * Points + i + 1, Last * Points + i);
        addWall((i + 1) * Points, i * Points);
        addWall(i * Points + Last, (i + 1) * Points + Last);
    }
    StagePart gum;
    gum.pMesh = MakeObject(surface);
    for (size_t f = 0; f < surface.faces.size(); ++f)
        gum.pMesh->vecFaces[f].nFlags = f < nScanned ? Geometry::FaceInVertexNormals : 0;
    return gum;
}

/// Where its two teeth are these.
Fixtures::Surface CutGumAroundTeeth(StageRecipe recipe, uint32_t nFirst, uint32_t nSecond)
{
    // The recipe is a copy, so the caller's numbers stay as they are. The meshes are still shared
    // through their pointers. The recipe must have at least two teeth.
    recipe.teeth[0].nFdiNumber = nFirst;
    recipe.teeth[1].nFdiNumber = nSecond;
    return GetSurface(*CutGumAround(recipe, {0, 0, -1}));
}

TEST(GumAround, StaysAtTheTeethAndBetweenThemWithoutWhatRisesBesideThem)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({-14, 0, 2}, 4), Ball({10, 0, 2}, 4)};
    recipe.gingiva = {MakeGum([](float x, float y) {
        // A crater-like mound around (-2, -12) that stands for an uncut tooth: its rim is 5 high
        // at a distance of 3, and it falls to 0 at 5.5. At the point tested, 2.8 from the middle,
        // it is 4.8 high, so z = 4 lies inside it.
        const float fFromTooth = std::hypot(x + 2, y + 12);
        if (fFromTooth < 5.5f)
            return std::min(2 + fFromTooth, 11 - 2 * fFromTooth);
        // An island at -5 amid gum that lies at -11, below the plane. After the cut nothing would
        // join it to the rest.
        if (y > 6 && y < 8 && std::abs(x + 14) < 3)
            return -5.0f;
        // A ridge 1.6 wide, with ground below the plane on both sides, that sticks out from the
        // second tooth.
        if (y > 4.5f)
            return std::abs(x - 10) < 0.8f ? -1.0f : -11.0f;
        // Gum rises behind the second tooth, and becomes cheek.
        return std::max(0.0f, 3 * (x - 14.5f));
    })};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    // The block itself must be solid, or a failure below could come from MakeGum and not from the
    // cut.
    ASSERT_TRUE(Examine(GetSurface(*recipe.gingiva[0].pMesh)).IsSolid());

    const Geometry::GeometryObjectRef pCut = CutGumAround(recipe, {0, 0, -1});
    const Fixtures::Surface gum = GetSurface(*pCut);
    EXPECT_TRUE(Examine(gum).IsSolid());
    // Behind the second tooth the gum is 3 high at x = 15.5 and 7.5 at x = 17. Points under the
    // same spot are asked at several heights, to show that steep gum is lowered there and not
    // removed down to the plane.
    for (const auto& [title, place, bStays] : {std::tuple("at a tooth", Math::Point(10, -5, -0.2f), true),
                                               {"half-way to the next tooth", {-2, 0, -0.2f}, true},
                                               {"a tooth that nobody has cut out", {-2, -9.2f, 4}, true},
                                               {"close behind the last tooth", {15.5f, 0, 0.8f}, true},
                                               {"steep gum behind it", {15.5f, 0, 2.7f}, false},
                                               {"cheek", {17, 0, 4}, false},
                                               {"below the cheek", {17, 0, -5}, true},
                                               {"far from the teeth", {17, -9, -2}, false},
                                               {"a thread", {10, 6.5f, -2}, false},
                                               {"a scrap beyond a gap", {-14, 7, -6}, false}})
        EXPECT_EQ(IsInside(gum, place), bStays) << title;
}

TEST(GumAround, FillsAFreshSocketThatReachesThroughTheModelButNoPalate)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({-14, 0, 2}, 4), Ball({10, 0, 2}, 4)};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    for (const bool bWallIsLost : {false, true}) {
        recipe.gingiva = {MakeGum([bWallIsLost](float x, float y) {
            // The bottom at -10 lies below the plane at -8, so the socket goes right through the
            // model. With the lost wall, negative y counts as 0, which turns the round hole into a
            // channel that runs out to the edge of the block.
            const bool bInSocket = std::hypot(x + 2, bWallIsLost ? std::max(y, 0.0f) : y) < 3;
            // Just as deep but far larger, 36 by 14, and it has to stay open. Between it and the
            // socket a wall remains from y = 3 to y = 5, where the third point is asked.
            const bool bInPalate = std::abs(y - 12) < 7 && std::abs(x) < 18;
            return bInSocket || bInPalate ? -10.0f : std::sin(0.3f * x) * std::sin(0.3f * y);
        })};
        const Fixtures::Surface gum = GetSurface(*CutGumAround(recipe, {0, 0, -1}));
        EXPECT_TRUE(Examine(gum).IsSolid());
        // The filling has to cover z = -5.5 and end below -4, so the socket is closed at the
        // bottom but can still be seen as one.
        for (const auto& [title, place, bStays] :
             {std::tuple("above the plane", Math::Point(-2, 0, -5.5f), true),
              {"the mouth of the socket", {-2, 0, -4}, false},
              {"its inner wall", {-2, 3.7f, -1}, true},
              {"the palate", {10, 6, -7}, false}})
            EXPECT_EQ(IsInside(gum, place), bStays) << title << ' ' << bWallIsLost;
    }
}

TEST(GumAround, KeepsAMolarBehindTheLastToothThatWasCutOutHoweverFineTheScanIs)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({-10, -6, 2}, 4), Ball({10, -6, 3.8f}, 4.5f)};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    const auto getHeight = [](float x, float y) {
        const float dx = std::abs(x - 10), dy = std::abs(y - 5), fFromMiddle = std::hypot(dx, dy);
        // Two grooves cross in the middle of the molar, four cusps rise between them, and the
        // sides fall steeply towards the radius of 5.5. At the point asked both distances are 2.6,
        // so the cusp is 1.4 + 1.1 * 2.6 = 4.26 high and z = 3.8 lies just inside.
        const float fMolar = std::min(1.4f + 1.1f * std::min(dx, dy), 5 * (5.5f - fFromMiddle));
        return std::max(std::sin(0.3f * x) * std::sin(0.3f * y), fMolar);
    };
    // The same shape on 81 and on 201 points a side: finer faces must not change whether it is
    // taken for a tooth.
    for (const StagePart& gum : {MakeGum(getHeight), MakeGum<100>(getHeight)}) {
        recipe.gingiva = {gum};
        const Fixtures::Surface cut = GetSurface(*CutGumAround(recipe, {0, 0, -1}));
        EXPECT_TRUE(IsInside(cut, {12.6f, 2.4f, 3.8f}));
    }
}

TEST(GumAround, LowersAPadThatIsSharpOnlyWhereAToothWasCutOut)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({-10, -6, 2}, 4), Ball({10, -6, 2}, 4.5f)};
    recipe.teeth[0].nFdiNumber = 37;
    recipe.teeth[1].nFdiNumber = 47;
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    recipe.gingiva = {MakeGum([](float x, float y) {
        const float fFromMiddle = std::hypot(x - 10, y - 4);
        // A smooth mound, 9 high at its middle, with a sudden step down to 2 around the tooth that
        // was cut out. That edge comes from the cutting and must not make the mound pass for a
        // molar: 8.5 at its top has to go, while 5 on its slope stays.
        return std::hypot(x - 10, y + 6) < 4 ? 2 : std::max(0.0f, 9 - 0.05f * fFromMiddle * fFromMiddle);
    })};
    const Fixtures::Surface cut = GetSurface(*CutGumAround(recipe, {0, 0, -1}));
    EXPECT_TRUE(IsInside(cut, {10, 1, 5}));
    EXPECT_FALSE(IsInside(cut, {10, 4, 8.5f}));
}

TEST(GumAround, TakesTheEdgeOfPlasterForNoMolar)
{
    // In millimetres.
    constexpr float Radius = 5.5f;
    StageRecipe recipe;
    recipe.teeth = {Ball({-10, -6, 2}, 4), Ball({10, -6, 3.8f}, 4.5f)};
    recipe.teeth[0].nFdiNumber = 38;
    recipe.teeth[1].nFdiNumber = 48;
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    recipe.gingiva = {MakeGum([](float x, float y) {
        const float dx = std::abs(x - 10), dy = std::abs(y - 5);
        const float fSharp = std::min(1.4f + 1.1f * std::min(dx, dy), 5 * (Radius - std::hypot(dx, dy)));
        return std::max(std::sin(0.3f * x) * std::sin(0.3f * y), fSharp);
    })};
    const auto isWhole = [&recipe] {
        return IsInside(GetSurface(*CutGumAround(recipe, {0, 0, -1})), {12.6f, 7.6f, 3.8f});
    };
    // Asked first without an origin, to show that the shape alone would be kept as a molar. Only
    // then can the second answer be put down to the edge of the plaster.
    EXPECT_TRUE(isWhole());
    Geometry::BaseWork base;
    // Steps of 0.1 up to 6.3 lead once round the circle, just where the steep sides of the shape
    // end.
    for (float fTurn = 0; fTurn < 6.3f; fTurn += 0.1f)
        base.plasterEdge.emplace_back(10 + Radius * std::cos(fTurn), 5 + Radius * std::sin(fTurn), 0.0f);
    // Changes the mesh that the recipe shares, so the next call of isWhole sees the origin.
    Geometry::SetOrigin(*recipe.gingiva[0].pMesh, base, {});
    EXPECT_FALSE(isWhole());
}

TEST(GumAround, TakesNothingForAToothWhereAllNumbersAreCutOut)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({-10, -6, 2}, 4), Ball({4, -14, 1}, 4), Ball({4, -4, 1}, 4)};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    // Beside the row.
    recipe.gingiva = {MakeGum([](float x, float y) {
        const float dx = std::abs(x - 14), dy = std::abs(y + 7);
        // Cusps as on a molar, 3.4 + 1.1 * 2.6 = 6.26 high at the point asked, but beside the row
        // of teeth and not behind it.
        const float fSharp = std::min(3.4f + 1.1f * std::min(dx, dy), 5 * (5.5f - std::hypot(dx, dy)));
        return std::max(std::sin(0.3f * x) * std::sin(0.3f * y), fSharp);
    })};
    recipe.teeth[0].nFdiNumber = 37;
    recipe.teeth[2].nFdiNumber = 47;
    // Only the number of the middle tooth changes, not its place. Between 45 and 47 the number 46
    // is free, so the shape may be that tooth; between 46 and 47 none is free and it has to go.
    for (const auto& [nBefore, bHasPlace] : {std::pair(45u, true), {46u, false}}) {
        recipe.teeth[1].nFdiNumber = nBefore;
        EXPECT_EQ(IsInside(GetSurface(*CutGumAround(recipe, {0, 0, -1})), {16.6f, -9.6f, 5.8f}), bHasPlace)
            << nBefore;
    }
}

TEST(GumAround, KeepsAMolarThatHalfLiesInTheGum)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({-10, -6, 2}, 4), Ball({10, -6, 3.8f}, 4.5f)};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    const auto getHeight = [](float x, float y) {
        const float dx = std::abs(x - 10), dy = std::abs(y - 4), fFromMiddle = std::hypot(dx, dy);
        // Lower and narrower than the other molars here: at the point asked, 2 from both grooves,
        // it is 1 + 1.1 * 2 = 3.2 high, so only its cusps stand clear of the waves of the gum.
        const float fMolar = std::min(1 + 1.1f * std::min(dx, dy), 5 * (4 - fFromMiddle));
        return std::max(std::sin(0.3f * x) * std::sin(0.3f * y), fMolar);
    };
    recipe.gingiva = {MakeGum(getHeight)};
    EXPECT_TRUE(IsInside(GetSurface(*CutGumAround(recipe, {0, 0, -1})), {12, 6, 2.8f}));
}

TEST(GumAround, TellsOfWhatMayBeAMolarBehindTheLastToothAndKeepsItALittleHigher)
{
    // In millimetres.
    constexpr float Radius = 6.5f;
    StageRecipe recipe;
    recipe.teeth = {Ball({-10, -8, 2}, 4), Ball({10, -8, -0.5f}, 4.5f)};
    recipe.teeth[0].nFdiNumber = 37;
    recipe.teeth[1].nFdiNumber = 47;
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    for (const bool bMolar : {false, true}) {
        recipe.gingiva = {MakeGum([bMolar](float x, float y) {
            const float dx = std::abs(x - 10), dy = std::abs(y - 4), fToSide = Radius - std::hypot(dx, dy);
            // Either cusps, 2.4 + 1.1 * 2.8 = 5.48 high at the points asked, or a flat top at 6.
            // Uncut, both shapes hold 4.8 as well as 5.2, so the answers below depend on the cut
            // alone.
            const float fTop = bMolar ? 2.4f + 1.1f * std::min(dx, dy) : 6;
            return std::max(std::sin(0.3f * x) * std::sin(0.3f * y), std::min(fTop, 5 * fToSide));
        })};
        // Holes that were filled keep it from being known for certain.
        Geometry::GeometryObject& gum = *recipe.gingiva[0].pMesh;
        for (Geometry::Face& face : gum.vecFaces) {
            // Takes the mark of scanned faces away in narrow strips, one at every multiple of 4
            // along x.
            if (std::abs(std::remainder(gum.vecVertices[face.nVertices[0]].ptPosition.x, 4.0f)) < 0.3f)
                face.nFlags = 0;
        }
        const TeethAtGum teeth = FindTeethAtGum(recipe, {0, 0, -1});
        EXPECT_THAT(teeth.below, testing::IsEmpty());
        // The number is that of the cut-out tooth in front of the doubtful shape, not of the shape
        // itself. The flat top raises no doubt and is simply lowered.
        EXPECT_EQ(teeth.beforeDoubt, bMolar ? std::vector{47u} : std::vector<uint32_t>());
        // The tooth ends at 4.
        const Fixtures::Surface cut = GetSurface(*CutGumAround(recipe, {0, 0, -1}));
        EXPECT_EQ(IsInside(cut, {12.8f, 6.8f, 4.8f}), bMolar);
        EXPECT_FALSE(IsInside(cut, {12.8f, 6.8f, 5.2f}));
    }
    // Next in the row, it is one to its end.
    recipe.teeth[1] = Ball({10, -7, -0.5f}, 4.5f);
    recipe.teeth[1].nFdiNumber = 46;
    EXPECT_TRUE(IsInside(GetSurface(*CutGumAround(recipe, {0, 0, -1})), {12.8f, 6.8f, 5.2f}));
}

TEST(GumAround, KeepsTheSidesOfAToothThatNobodyHasCutOutOnANarrowRidge)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({-10, -6, 2}, 4), Ball({10, -6, 3.8f}, 4.5f)};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    recipe.gingiva = {MakeGum([](float x, float y) {
        const float dx = std::abs(x - 10), dy = std::abs(y - 5), fToSide = 4 - std::hypot(dx, dy);
        // Past the front tooth the gum is a ridge only 5 wide, with ground at -7 beside it. The
        // uncut tooth has a radius of 4 and so stands out 1.5 on both sides; the point asked lies
        // in that part, 3.4 from the middle.
        const float fGum = y > -2 && dx > 2.5f ? -7 : std::sin(0.3f * x) * std::sin(0.3f * y);
        return fToSide < 0 ? fGum : std::max(fGum, std::min(1.4f + 1.1f * std::min(dx, dy), 15 * fToSide));
    })};
    EXPECT_TRUE(IsInside(GetSurface(*CutGumAround(recipe, {0, 0, -1})), {13.4f, 5.1f, -0.5f}));
}

/// Behind the last teeth, much higher than they are.
StageRecipe MakeSmoothMounds()
{
    // The mounds are mirrored in x, with their middles at x = -11 and 11 and y = 4, and 9 high
    // there, while the balls end at 6. The numbers are left to the caller, as the cut depends on
    // them.
    StageRecipe recipe;
    recipe.teeth = {Ball({-10, -6, 2}, 4), Ball({10, -6, 2}, 4)};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    recipe.gingiva = {MakeGum([](float x, float y) {
        const float fFromMiddle = std::hypot(std::abs(x) - 11, y - 4);
        return std::max(0.0f, 9 - 0.1f * fFromMiddle * fFromMiddle);
    })};
    return recipe;
}

TEST(GumAround, KeepsASmoothMolarThatIsNextInTheRowHoweverHigh)
{
    StageRecipe recipe = MakeSmoothMounds();
    // Behind a second molar it is rather a pad.
    EXPECT_TRUE(IsInside(CutGumAroundTeeth(recipe, 36, 46), {11, 4, 8.5f}));
    EXPECT_FALSE(IsInside(CutGumAroundTeeth(recipe, 37, 47), {11, 4, 8.5f}));
}

TEST(GumAround, SinksToTheCuspsOfAToothWithAThinPieceOfCheekWhichIsTold)
{
    StageRecipe recipe = MakeSmoothMounds();
    recipe.teeth[0].nFdiNumber = 37;
    recipe.teeth[1].nFdiNumber = 47;
    // Without the thin piece nothing is told, so the number found below is due to that piece
    // alone.
    EXPECT_THAT(FindTeethAtGum(recipe, {0, 0, -1}).below, testing::IsEmpty());
    // The box, 1 by 1 wide, makes the mesh reach 12, higher than the mound, although the ball
    // still ends at 6. The gum must sink to the height of the ball: if the highest point of the
    // mesh counted, 8.5 would stay.
    recipe.teeth[1].pMesh = MakeObject(
        Join(GetSurface(*recipe.teeth[1].pMesh), Fixtures::Box({9.5f, -6.5f, 4}, {10.5f, -5.5f, 12})));
    EXPECT_THAT(FindTeethAtGum(recipe, {0, 0, -1}).below, testing::ElementsAre(47));
    EXPECT_FALSE(IsInside(GetSurface(*CutGumAround(recipe, {0, 0, -1})), {11, 4, 8.5f}));
}

TEST(GumAround, IsToldWhereItRisesAboveAToothAlsoIfAPartOfItWasCutOutWithThat)
{
    StageRecipe recipe = MakeSmoothMounds();
    recipe.teeth[0].nFdiNumber = 37;
    recipe.teeth[1].nFdiNumber = 47;
    StagePart& tooth = recipe.teeth[1];
    // The box stands apart from the ball, on the front slope of the mound, and ends at 7.6. It is
    // higher than the ball but lower than the mound's top at 9, so the tooth must still be named.
    tooth.pMesh = MakeObject(Join(GetSurface(*tooth.pMesh), Fixtures::Box({9, -1, 4}, {12, 0.2f, 7.6f})));
    EXPECT_THAT(FindTeethAtGum(recipe, {0, 0, -1}).below, testing::ElementsAre(47));
}

TEST(GumAround, KeepsWhatMayBeAMolarBehindTheLastTeethButNoCheek)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({-10, -6, 2}, 4), Ball({10, -6, 3.8f}, 4.5f)};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    // Too blunt to tell.
    recipe.gingiva = {MakeGum([](float x, float y) {
        const float fFromMiddle = std::hypot(std::abs(x) - 11, y - 5);
        // On the left a wall 12 high begins behind y = 3, which is the cheek. Elsewhere a low
        // mound without grooves rises to 4.
        return x < 0 && y > 3 ? 12.0f : std::max(0.0f, 4 - 0.1f * fFromMiddle * fFromMiddle);
    })};
    // Behind a wisdom tooth there is none.
    for (const auto& [nLeft, nRight, bHasRoom] :
         {std::tuple(17u, 27u, true), {37u, 47u, true}, {18u, 28u, false}, {38u, 48u, false}}) {
        const Fixtures::Surface cut = CutGumAroundTeeth(recipe, nLeft, nRight);
        EXPECT_EQ(IsInside(cut, {11, 5, 3.7f}), bHasRoom) << nRight;
        EXPECT_FALSE(IsInside(cut, {-11, 8, 8}));
    }
}

TEST(GumAround, KeepsABluntMolarBehindTheGapOfALostOne)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({-9, -14, 3}, 4), Ball({9, -14, 3}, 4)};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    recipe.gingiva = {MakeGum([](float x, float y) {
        // The mounds lie 20 behind the middles of the balls, which leaves the place of a lost
        // tooth between them. At the points asked, 3 behind the top, they are 4 - 0.1 * 9 = 3.1
        // high.
        const float fFromMiddle = std::hypot(std::abs(x) - 12, y - 6);
        return std::max(0.0f, 4 - 0.1f * fFromMiddle * fFromMiddle);
    })};
    // Behind a second molar the model ends sooner.
    const Fixtures::Surface ofPremolars = CutGumAroundTeeth(recipe, 35, 45),
                            ofMolars = CutGumAroundTeeth(recipe, 37, 47);
    for (const float x : {-12.0f, 12.0f}) {
        EXPECT_TRUE(IsInside(ofPremolars, {x, 9, 2.8f})) << x;
        EXPECT_FALSE(IsInside(ofMolars, {x, 9, 2.8f})) << x;
    }
}

TEST(GumAround, KeepsWholeRowsWhereOnlyFrontTeethWereCutOut)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({-3, -13, 3}, 3), Ball({3, -13, 3}, 3)};
    recipe.teeth[0].nFdiNumber = 31;
    recipe.teeth[1].nFdiNumber = 41;
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    // They stand lower than the front teeth.
    constexpr std::array Uncut{std::pair(10.0f, -8.0f), std::pair(12.0f, 0.0f), std::pair(12.0f, 9.0f)};
    recipe.gingiva = {MakeGum([&](float x, float y) {
        float z = std::sin(0.3f * x) * std::sin(0.3f * y) - 1;
        // Three teeth on each side, mirrored in x, raised out of gum that waves around -1. The
        // points asked lie 2 from both grooves, where a cusp is 2.2 high.
        for (const auto& [fBeside, fBehind] : Uncut) {
            const float dx = std::abs(std::abs(x) - fBeside), dy = std::abs(y - fBehind);
            z = std::max(z, std::min(1.1f * std::min(dx, dy), 5 * (3.8f - std::hypot(dx, dy))));
        }
        return z;
    })};
    const Fixtures::Surface cut = GetSurface(*CutGumAround(recipe, {0, 0, -1}));
    // The last ones are more than 20 away from the front teeth, so it is not enough to keep what
    // lies close to a tooth that was cut out.
    for (const auto& [fBeside, fBehind] : Uncut) {
        for (const float fSide : {-1.0f, 1.0f})
            EXPECT_TRUE(IsInside(cut, {fSide * (fBeside + 2), fBehind + 2, 1.8f})) << fSide << ' ' << fBehind;
    }
}

TEST(GumAround, KeepsRoomForALabelButNothingThatHangsThereByAThread)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({0, -12, 2}, 4), Ball({-15, 8, 2}, 4), Ball({15, 8, 2}, 4)};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    for (const bool bThread : {false, true}) {
        recipe.gingiva = {MakeGum([bThread](float x, float y) {
            // With the gap, the plate in the middle is joined to the front only by a strip 1.6
            // wide.
            const bool bGap = bThread && y > -6.5f && y < -4 && std::abs(x) > 0.8f;
            // A plate 6.4 wide at -1, a front part at 0 and, for the rest, ground at -11, which is
            // below the plane and leaves nothing there. The point asked lies in the plate, away
            // from all three teeth, and must be kept only while the plate is joined over its full
            // width.
            return std::abs(x) < 3.2f && y < 3 && !bGap ? -1.0f : y < -6.5f ? 0.0f : -11.0f;
        })};
        const Fixtures::Surface gum = GetSurface(*CutGumAround(recipe, {0, 0, -1}));
        EXPECT_EQ(IsInside(gum, {0, -1.5f, -3}), !bThread);
    }
}

TEST(GumAround, LeavesNoSkinOfABaseAboveTheFloor)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({0, 0, 2}, 4)};
    // Beyond 5.6 from the tooth the block ends at -7.2, only 0.8 above the plane. Such a thin
    // layer must go, while the full gum at the tooth stays.
    recipe.gingiva = {MakeGum([](float x, float y) { return std::hypot(x, y) < 5.6f ? 0.0f : -7.2f; })};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    const Fixtures::Surface gum = GetSurface(*CutGumAround(recipe, {0, 0, -1}));
    EXPECT_TRUE(IsInside(gum, {4.8f, 0, -1}));
    EXPECT_FALSE(IsInside(gum, {7.2f, 0, -7.6f}));
}

TEST(GumAround, HasNoFinOfAFoldThatRisesSlowlyBesideATooth)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({0, 0, 2}, 4)};
    recipe.gingiva = {MakeGum([](float x, float y) {
        // On a grid of 0.5 only the points at x = 6 fall into this strip, which gives a fin one
        // step wide to each side. It climbs along y from 0 to 3 and has its full height at the
        // point asked, so no sudden rise gives it away.
        return std::abs(x - 6) < 0.3f ? std::clamp(0.5f * (y + 6), 0.0f, 3.0f) : 0;
    })};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    const Fixtures::Surface gum = GetSurface(*CutGumAround(recipe, {0, 0, -1}));
    EXPECT_TRUE(IsInside(gum, {6, 0, -0.2f}));
    EXPECT_FALSE(IsInside(gum, {6, 0, 1}));
}

TEST(GumAround, HasNoStepsWhereItRisesBehindATooth)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({0, 0, 2}, 4)};
    recipe.gingiva = {
        MakeGum([](float x, float y) { return std::max(0.0f, 1.1f * (x - 3.5f)) + 0.3f * std::sin(3 * y); })};
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, -8}, {0, 0, -1});
    const Fixtures::Surface gum = GetSurface(*CutGumAround(recipe, {0, 0, -1}));
    // Halves the span from -8 to 8 until it is at most 0.05, which takes nine rounds, and returns
    // its lower end. This needs gum without hollows, solid from the plane up to a single height.
    const auto getHeight = [&gum](float x, float y) {
        float fInside = -8, fOutside = 8;
        while (fOutside - fInside > 0.05f) {
            const float fMiddle = (fInside + fOutside) / 2;
            (IsInside(gum, {x, y, fMiddle}) ? fInside : fOutside) = fMiddle;
        }
        return fInside;
    };
    for (const float x : {5.1f, 5.9f, 6.5f}) {
        for (float y = -2; y < 2; y += 0.25f)
            EXPECT_NEAR(getHeight(x, y), getHeight(x, y + 0.25f), 0.7) << x << ' ' << y;
    }
}

TEST(SolidCells, TellOfPlacesBesideTheSurface)
{
    const Geometry::GeometryObjectRef pBall = Ball({1, 2, 3}, 4).pMesh;
    const SolidCells cells(pBall->vecVertices, pBall->vecFaces);
    // Goes from the middle of the ball outwards through its surface at 4. Within one cell of the
    // surface the answer must be uncertain, and beyond three cells it must be certain, 1 inside
    // and 0 outside. In between either is accepted.
    for (float f = 0; f < 8; f += 0.05f) {
        const uint8_t nFound = cells.Find({1 + f, 2, 3});
        if (std::abs(f - 4) < SolidCells::Size) {
            EXPECT_EQ(nFound, SolidCells::Uncertain) << f;
        } else if (std::abs(f - 4) > 3 * SolidCells::Size) {
            EXPECT_EQ(nFound, f < 4) << f;
        }
    }
}

TEST(SolidCells, AreUncertainAllOverLongAndNarrowFaces)
{
    constexpr int Steps = 200;
    // Two of the four corners are less than 0.4 apart and more than 20 from the first, so the face
    // between these three is a long sliver.
    const std::vector<Geometry::Vertex> vertices{Geometry::Vertex({0, 0, 0}), Geometry::Vertex({20, 9, 5}),
                                                 Geometry::Vertex({20.3f, 9.2f, 4.9f}),
                                                 Geometry::Vertex({3, 8, 1})};
    std::vector<Geometry::Face> faces(4);
    // The four faces close a solid: each edge is used by two of them, in opposite directions.
    faces[0].nVertices = {0, 1, 2};
    faces[1].nVertices = {1, 0, 3};
    faces[2].nVertices = {2, 1, 3};
    faces[3].nVertices = {0, 2, 3};
    const SolidCells cells(vertices, faces);
    int nCertain = 0;
    for (const Geometry::Face& face : faces) {
        const auto& [a, b, c] = face.nVertices;
        const Math::Point& p = vertices[a].ptPosition;
        const Math::Vector toB = vertices[b].ptPosition - p, toC = vertices[c].ptPosition - p;
        // Covers the face with a triangular grid of 20301 points, its edges and corners included.
        // All of them lie on the surface, so a certain answer at any point means that the face was
        // missed in that cell.
        for (int i = 0; i <= Steps; ++i) {
            for (int j = 0; i + j <= Steps; ++j)
                nCertain += cells.Find(p + toB * (float(i) / Steps) + toC * (float(j) / Steps)) !=
                            SolidCells::Uncertain;
        }
    }
    EXPECT_EQ(nCertain, 0);
}

} // namespace
