/*
 * Orders loose sets of vertices into paths along the edges of a small mesh whose neighbours are
 * known by hand.
 */
#include "kiru/mesh/vertexloop.h"
#include "tests/support/fixtures/surfaces.h"

#include <gtest/gtest.h>

namespace Kiru::Mesh
{
namespace
{

TEST(VertexLoop, APathFollowsTheEdgesAndARingEndsWhereItBegan)
{
    // A fan about vertex 5, whose rim runs 0, 3, 1, 4, 2.
    const Mesh mesh =
        Fixtures::ToMesh({{{2, 0, 0}, {-2, 1, 0}, {1, -2, 0}, {1, 2, 0}, {-2, -1, 0}, {0, 0, 1}},
                          {{0, 3, 5}, {3, 1, 5}, {1, 4, 5}, {4, 2, 5}, {2, 0, 5}}});
    using Path = std::vector<int>;
    EXPECT_EQ(OrderVertexLoop(mesh, {}), Path());
    // 0 and 1 share no edge, so the path stops at its first vertex.
    EXPECT_EQ(OrderVertexLoop(mesh, {0, 1}), Path{0});
    EXPECT_EQ(OrderVertexLoop(mesh, {0, 1, 3, 4}), (Path{0, 3, 1, 4}));
    // 0 lies between 3 and 2, so the path must run through the first vertex given instead of
    // starting there.
    const Path through = OrderVertexLoop(mesh, {0, 1, 2, 3});
    EXPECT_TRUE(through == (Path{1, 3, 0, 2}) || through == (Path{2, 0, 3, 1}));
    // A ring repeats its first vertex at the end, hence six entries for five vertices.
    const Path ring = OrderVertexLoop(mesh, {0, 1, 2, 3, 4});
    EXPECT_TRUE(ring == (Path{2, 4, 1, 3, 0, 2}) || ring == (Path{3, 1, 4, 2, 0, 3}));
}

} // namespace
} // namespace Kiru::Mesh
