/*
 * Compares the test surfaces with values known from geometry, and so checks Examine along with
 * them. Whole jaws, boxes and spheres come first; then a good box is damaged in one way at a time
 * to see that the matching count answers.
 */
#include "kiru/mesh/borderloops.h"
#include "tests/support/fixtures/surfaces.h"

#include <gtest/gtest.h>

namespace Kiru::Fixtures
{
namespace
{

TEST(Surfaces, JawsHaveOneBorderAndTheirModelsNone)
{
    for (const int triangles : {3000, 50000}) {
        for (const bool upper : {false, true}) {
            const Mesh::Mesh scan = ToMesh(JawScan(triangles, upper));
            const SurfaceFacts open = Examine(scan);
            EXPECT_TRUE(open.IsManifold() && open.nParts == 1) << open;
            EXPECT_NEAR(open.nFaces, triangles, 0.03 * triangles);
            EXPECT_EQ(Mesh::GetBorderLoops(scan.GetBorderEdges()).size(), 1u);
            EXPECT_TRUE(Examine(JawModel(triangles, upper)).IsSolid());
        }
    }
}

TEST(Surfaces, SolidsRunClockwise)
{
    // The box measures 2 x 3 x 4, and clockwise winding makes its volume negative. The sphere has
    // 4/3 * pi * 1000 = 4188.8, less a little for its flat faces.
    EXPECT_NEAR(Examine(Box({-1, 0, 0}, {1, 3, 4})).fVolume, -24, 1e-6);
    const SurfaceFacts sphere = Examine(Sphere({5, 5, 5}, 10, 20000));
    EXPECT_TRUE(sphere.IsSolid()) << sphere;
    EXPECT_NEAR(sphere.fVolume, -4188.8, 5);
    EXPECT_EQ(Examine(OpenCone()).nBorderEdges, 24);
}

TEST(Surfaces, FaultsAreFound)
{
    const Surface box = Box({0, 0, 0}, {1, 1, 1});
    Surface faulty = box;
    faulty.faces.pop_back();
    EXPECT_EQ(Examine(faulty).nBorderEdges, 3);
    faulty = box;
    // Swapping two corners turns the face over, so it runs along its three edges in the same
    // direction as its neighbours.
    std::swap(faulty.faces[0][0], faulty.faces[0][1]);
    EXPECT_EQ(Examine(faulty).nFlippedEdges, 3);
    faulty = box;
    // In a closed box an edge has two faces already. Two edges of this face are edges of the box
    // and get a third.
    faulty.faces.push_back({0, 7, 1});
    EXPECT_EQ(Examine(faulty).nCrowdedEdges, 2);

    // Two boxes that share a corner are two parts, pinched there.
    const SurfaceFacts pair = Examine(ToMesh(Join(box, Box({1, 1, 1}, {2, 2, 2}))));
    EXPECT_EQ(pair.nParts, 2);
    EXPECT_EQ(pair.nPinchedVertices, 1);
    EXPECT_FALSE(pair.IsClosed());
}

} // namespace
} // namespace Kiru::Fixtures
