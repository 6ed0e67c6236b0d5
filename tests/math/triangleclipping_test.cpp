/*
 * Cuts triangles at the plane z = 0 and checks the part above it: its area, its winding and the
 * indices of its corners. The EdgeVertexMap is handed from one call to the next, so that triangles
 * with a common edge get the same new vertex there.
 */
#include "kiru/math/triangleclipping.h"

#include <gtest/gtest.h>

using namespace Kiru::Math;

namespace
{

Plane Ground()
{
    Plane plane;
    plane.SetFromPointAndNormal({0, 0, 0}, {0, 0, 1});
    return plane;
}

/// Twice the area as seen from above, negative when turned over.
float AreaFromAbove(const Triangle& t)
{
    return (t.ptCorners[1] - t.ptCorners[0]).Cross(t.ptCorners[2] - t.ptCorners[0]).z;
}

TEST(TriangleClippingTest, KeepsThePartAboveWithItsWinding)
{
    // The whole triangle has twice the area 4 * 4 = 16. Heights of 1 and -1 cut the edges in half,
    // so a lone corner keeps a quarter, 4, and two corners keep 12 in two triangles. Height 0
    // counts as above, so {0, -1, -1} yields one triangle without area.
    const struct {
        float z[3];
        size_t triangles;
        float area;
    } cases[] = {
        {{1, -1, -1}, 1, 4},  {{-1, 1, -1}, 1, 4}, {{-1, -1, 1}, 1, 4}, // one corner above
        {{-1, 1, 1}, 2, 12},  {{1, -1, 1}, 2, 12}, {{1, 1, -1}, 2, 12}, // two
        {{1, 2, 3}, 1, 16},   {{0, 0, 0}, 1, 16},  {{1, 0, 0}, 1, 16},  //
        {{-1, -2, -3}, 0, 0}, {{0, -1, -1}, 1, 0},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(testing::PrintToString(c.z));
        const Triangle t{{{0, 0, c.z[0]}, {4, 0, c.z[1]}, {0, 4, c.z[2]}}, {7, 8, 9}};
        EdgeVertexMap map(100);
        const std::vector<Triangle> kept = SplitTriangleByPlane(t, Ground(), map);
        EXPECT_EQ(kept.size(), c.triangles);
        float area = 0;
        for (const Triangle& part : kept) {
            EXPECT_GE(AreaFromAbove(part), 0);
            area += AreaFromAbove(part);
            for (int k = 0; k < 3; ++k) {
                EXPECT_GE(part.ptCorners[k].z, 0);
                // New vertices are numbered from 100. A lower index is an original corner, and
                // less 7 it gives the corner's place.
                if (part.nVertices[k] < 100) {
                    EXPECT_TRUE(part.ptCorners[k] == t.ptCorners[part.nVertices[k] - 7]);
                }
            }
        }
        EXPECT_FLOAT_EQ(area, c.area);
    }
}

TEST(TriangleClippingTest, NeighboursShareTheVertexOnTheirEdge)
{
    const Point below(0, 0, -1);
    const Point above(0, 4, 1);
    const Triangle left{{below, above, {-4, 0, -1}}, {0, 1, 2}};
    const Triangle right{{above, below, {4, 0, -1}}, {1, 0, 3}};
    EdgeVertexMap map(100);
    const std::vector<Triangle> keptLeft = SplitTriangleByPlane(left, Ground(), map);
    const std::vector<Triangle> keptRight = SplitTriangleByPlane(right, Ground(), map);
    // The common edge is met as 0-1 and as 1-0 but yields the single vertex 100. With one more cut
    // in each triangle, three indices are used up.
    EXPECT_EQ(map.nNextIndex, 103u);
    ASSERT_EQ(keptLeft.size(), 1u);
    ASSERT_EQ(keptRight.size(), 1u);
    // From the cut on the edge into the corner, over the corner, to the cut on the edge out of it.
    EXPECT_EQ(std::vector(keptLeft[0].nVertices, keptLeft[0].nVertices + 3),
              (std::vector<uint32_t>{100, 1, 101}));
    EXPECT_EQ(std::vector(keptRight[0].nVertices, keptRight[0].nVertices + 3),
              (std::vector<uint32_t>{102, 1, 100}));
}

} // namespace
