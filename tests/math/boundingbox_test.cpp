/*
 * Checks the geometry of axis-aligned boxes, from their corner order to contact between placed
 * boxes, and the octree built on them. Coordinates are chosen so that each result can be verified
 * by hand, with borders and flat boxes as the delicate cases. The tree is used in a fixed order:
 * Subdivide makes the octants, Insert hands vertices down to them, and Prune removes the octants
 * left without any.
 */
#include "kiru/math/boundingbox.h"
#include "kiru/math/matrix.h"

#include <gtest/gtest.h>

#include <numeric>

using namespace Kiru::Math;

namespace
{

const BoundingBox UnitBox({0, 0, 0}, {1, 1, 1}, 3);

TEST(BoundingBoxTest, CornersGoAroundLowerThenUpperFace)
{
    const BoundingBox box({1, 2, 3}, {5, 8, 13}, 0);
    float corners[24];
    box.GetCorners(corners);
    const float expected[24] = {1, 2, 3,  5, 2, 3,  5, 8, 3,  1, 8, 3, //
                                1, 2, 13, 5, 2, 13, 5, 8, 13, 1, 8, 13};
    EXPECT_TRUE(std::equal(corners, corners + 24, expected));

    // The points checked fit rings of eight around the lower, middle and upper level, followed by
    // the three centres. Index 20 is thus the fifth point of the upper ring, the corner (5, 8,
    // 13).
    Point grid[27];
    box.GetGridPoints(grid);
    EXPECT_TRUE(grid[3] == Point(5, 5, 3));
    EXPECT_TRUE(grid[15] == Point(1, 5, 8));
    EXPECT_TRUE(grid[20] == Point(5, 8, 13));
    EXPECT_TRUE(grid[25] == box.GetCenter());
    EXPECT_TRUE(grid[26] == Point(3, 5, 13));
}

TEST(BoundingBoxTest, ContainsItsBorder)
{
    EXPECT_TRUE(UnitBox.Contains({0, 1, 0.5f}));
    // The border has a tolerance of about FLT_EPSILON, 1.2e-7, so -1e-6 is already outside.
    EXPECT_TRUE(UnitBox.Contains({-FLT_EPSILON, 0, 0}));
    EXPECT_FALSE(UnitBox.Contains({-1e-6f, 0, 0}));
    EXPECT_FALSE(UnitBox.Contains({0.5f, 0.5f, 1.001f}));

    // Only the triangle's bounds are compared with the box, and touching counts, even for a
    // triangle that has shrunk to a line.
    EXPECT_TRUE(UnitBox.IntersectsTriangleBounds({-9, -9, -9}, {9, 9, 9}, {9, -9, 1}));
    EXPECT_TRUE(UnitBox.IntersectsTriangleBounds({1, 0, 0}, {2, 0, 0}, {3, 0, 0}));
    EXPECT_FALSE(UnitBox.IntersectsTriangleBounds({1.1f, 0, 0}, {2, 0, 0}, {3, 0, 0}));
    EXPECT_FALSE(UnitBox.IntersectsTriangleBounds({0, 0, -1}, {0, 1, -2}, {1, 0, -3}));
}

TEST(BoundingBoxTest, PlacedBoxesIntersect)
{
    const BoundingBox flat({0, 0, 0.5f}, {1, 1, 0.5f}, 0);
    // The box is turned about its own corner at the origin and then moved. Turned by 45 degrees at
    // (1.6, 0), it reaches back to x = 1.6 - 0.707 = 0.893, inside the unit box. At (1.6, 0.9) the
    // bounds still overlap, but along the diagonal it starts at 2.5 / 1.414 = 1.77, past the unit
    // box's 1.41.
    const auto at = [](float x, float y, float z, float turn = 0) {
        Matrix m;
        m.Translate(x, y, z);
        m.RotateZ(turn);
        return m;
    };
    const struct {
        const char* what;
        BoundingBox a, b;
        Matrix placed;
        bool expected;
    } cases[] = {
        {"the same place", UnitBox, UnitBox, at(0, 0, 0), true},
        {"one within the other", UnitBox, {{0.4f, 0.4f, 0.4f}, {0.6f, 0.6f, 0.6f}, 0}, at(0, 0, 0), true},
        {"touching in a face", UnitBox, UnitBox, at(1, 0.5f, 0), true},
        {"touching far from the origin",
         {{50.1f, 0, 0}, {70.3f, 1, 1}, 0},
         {{70.3f, 0, 0}, {80, 1, 1}, 0},
         at(0, 0, 0),
         true},
        {"a gap", UnitBox, UnitBox, at(1.001f, 0, 0), false},
        {"only the turned box sees the gap", UnitBox, UnitBox, at(1.6f, 0.9f, 0, 45), false},
        {"a turned corner reaches in", UnitBox, UnitBox, at(1.6f, 0, 0, 45), true},
        {"a flat box inside", UnitBox, flat, at(0, 0, 0), true},
        {"two flat boxes at one place", flat, flat, at(0, 0, 0), true},
        {"a flat box above", UnitBox, flat, at(0, 0, 0.6f), false},
        {"two flat boxes side by side", flat, flat, at(1.5f, 0, 0), false},
    };
    for (const auto& c : cases) {
        // Contact is mutual, so exchanging the boxes together with their placements must not
        // change the answer.
        EXPECT_EQ(c.a.Intersects(Matrix(), c.b, c.placed), c.expected) << c.what;
        EXPECT_EQ(c.b.Intersects(c.placed, c.a, Matrix()), c.expected) << c.what << ", swapped";
    }
}

TEST(BoxTreeTest, VerticesFindTheirOctants)
{
    BoxTree root(UnitBox);
    root.Subdivide(2);
    ASSERT_EQ(root.children.size(), 8u);
    // A child's number is its parent's times ten plus its index plus one: 3 * 10 + 6 = 36. Index 5
    // is binary 101, the upper half in x and z and the lower in y.
    EXPECT_EQ(root.children[5].nId, 36u);
    EXPECT_TRUE(root.children[5].ptMin == Point(0.5f, 0, 0.5f));
    EXPECT_TRUE(root.children[5].ptMax == Point(1, 0.5f, 1));
    EXPECT_EQ(root.children[5].children[7].nId, 368u);

    EXPECT_TRUE(root.Insert(10, {0.9f, 0.1f, 0.9f}));
    // A vertex on a shared face goes to one octant only, the lower one, so it is not counted
    // twice.
    EXPECT_TRUE(root.Insert(11, {0.5f, 0.1f, 0.1f})); // on the face between two octants
    EXPECT_FALSE(root.Insert(12, {2, 0, 0}));
    EXPECT_EQ(root.vertices, (std::vector<uint32_t>{10, 11}));

    root.Prune();
    // Pruning closes the gaps, so positions no longer tell the octant; from here on only nId does.
    ASSERT_EQ(root.children.size(), 2u);
    EXPECT_EQ(root.children[0].nId, 31u);
    EXPECT_EQ(root.children[0].vertices, std::vector<uint32_t>{11});
    EXPECT_EQ(root.children[1].vertices, std::vector<uint32_t>{10});
    ASSERT_EQ(root.children[1].children.size(), 1u);
    EXPECT_EQ(root.children[1].children[0].nId, 366u);
}

} // namespace
