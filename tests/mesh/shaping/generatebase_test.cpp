/*
 * Checks how GenerateBase continues the open border of a jaw scan into a wall. Each fixture
 * surface becomes a Mesh, which GenerateBase changes in place; the result is then judged by its
 * bounds, its border loops and what Examine measures. The jaw cases settle the wall's size, its
 * depth and which border it starts from. The closed box and the flat triangle stand for input
 * without a border or without depth.
 */
#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/shaping/generatebase.h"
#include "tests/support/fixtures/surfaces.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <algorithm>

namespace Kiru::Mesh
{

using namespace Kiru::Fixtures;

namespace
{

const Math::GenericPlane<float> Level(Point(0, 0, 0), Vector(0, 0, 1));

} // namespace

TEST(GenerateBase, PutsAWallBehindTheJaw)
{
    // At scale 40 the lower wall reaches 40 to each side and the upper one 41.832. fEdge lies 17
    // beyond the plane: with the lower plane at -16 the wall ends at -33.
    const struct {
        bool bUpper;
        float fWidth;
        float fEdge;
    } cases[] = {{false, 40, -17 - 16}, {true, 41.832f, 17 + 16}};
    for (const auto& c : cases) {
        Mesh mesh = ToMesh(JawScan(5000, c.bUpper));
        const int faces = mesh.GetFaceCount();
        const Math::GenericPlane<float> plane(Point(3, 5, c.bUpper ? 16 : -16), Vector(0, 0, 1));
        GenerateBase(mesh, c.bUpper, 40, plane);

        const SurfaceFacts facts = Examine(mesh);
        EXPECT_TRUE(facts.IsManifold()) << facts;
        EXPECT_EQ(facts.nParts, 1);
        // Indices below the old count are the jaw's own faces; the base may add to them but not
        // remove them.
        for (int f = 0; f < faces; ++f)
            ASSERT_TRUE(mesh.IsFaceValid(f));
        const auto [low, high] = GetMeshBounds(mesh);
        EXPECT_NEAR(low.x, -c.fWidth, 0.001);
        EXPECT_NEAR(high.x, c.fWidth, 0.001);
        // The back of the wall is in line with that of the jaw.
        EXPECT_NEAR(high.y, 0, 0.001);
        EXPECT_NEAR(c.bUpper ? high.z : low.z, c.fEdge, 0.001);

        // What is left open is the underside, which is flat, and the back.
        const std::vector<BorderLoop> loops = GetBorderLoops(mesh.GetBorderEdges());
        ASSERT_EQ(loops.size(), 2u);
        EXPECT_TRUE(std::any_of(loops.begin(), loops.end(), [&](const BorderLoop& loop) {
            // Looking at nFrom is enough, since in a closed loop each vertex begins an edge.
            return std::all_of(loop.begin(), loop.end(), [&](const BorderEdge& edge) {
                return std::abs(mesh.GetVertexPosition(edge.nFrom).z - c.fEdge) < 0.001;
            });
        }));
    }
}

TEST(GenerateBase, LiesBeyondAHighPalate)
{
    // With the plane at 0, a wall of the usual 17 would end far below this island at 45.
    constexpr float Highest = 45;
    Mesh mesh = ToMesh(
        Join(JawScan(5000, true), {{{-9, -15, Highest}, {9, -15, Highest}, {0, -30, Highest}}, {{0, 1, 2}}}));
    GenerateBase(mesh, true, 40, Level);
    EXPECT_GT(GetMeshBounds(mesh).second.z, Highest + 1);
}

// The border of a horseshoe runs inside the arch, too, and can begin anywhere.
TEST(GenerateBase, TakesTheOuterBorderWhereverItBegins)
{
    Surface jaw = JawScan(5000, false);
    std::vector<double> areas;
    for (int turn = 0; turn < 4; ++turn) {
        // Moves a quarter of the face list to the end, so the same shape is built from another
        // starting face each turn. An equal area then means that the same border was taken.
        std::rotate(jaw.faces.begin(), jaw.faces.begin() + jaw.faces.size() / 4, jaw.faces.end());
        Mesh mesh = ToMesh(jaw);
        GenerateBase(mesh, false, 40, Level);
        areas.push_back(Examine(mesh).fArea);
    }
    EXPECT_THAT(areas, testing::Each(testing::DoubleNear(areas.front(), 0.01)));
}

TEST(GenerateBase, LeavesAClosedModelAlone)
{
    Mesh mesh = ToMesh(Box({0, 0, 0}, {1, 1, 1}));
    GenerateBase(mesh, true, 40, Level);
    EXPECT_EQ(mesh.GetVertexCount(), 8);
    EXPECT_EQ(mesh.GetFaceCount(), 12);
}

TEST(GenerateBase, StaysFiniteOnAFlatScan)
{
    // The triangle lies in the plane y = 0, so it has no extent from front to back. A NaN
    // coordinate would fail the comparison below as well.
    Mesh mesh = ToMesh({{{0, 0, 0}, {1, 0, 0}, {0, 0, 1}}, {{0, 1, 2}}});
    GenerateBase(mesh, true, 40, Level);
    for (int v = 0; v < mesh.GetVertexCount(); ++v)
        ASSERT_LT(mesh.GetVertexPosition(v).Length(), 100);
}

} // namespace Kiru::Mesh
