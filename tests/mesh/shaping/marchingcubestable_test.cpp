/*
 * Checks the marching cubes table, first by the exact triangles of single cases and then by the
 * surface it wraps around random grids. A case number has one bit for each corner of a cell, and
 * GetCellTriangles turns it into triangles between the cell's low and high coordinates. The noise
 * test joins these into one mesh, which must come out solid.
 */
#include "kiru/mesh/shaping/marchingcubestable.h"
#include "tests/support/fixtures/surfaces.h"

#include <gtest/gtest.h>

#include <random>

namespace Kiru::Mesh
{

TEST(MarchingCubesTable, PlacesTheTrianglesOfACase)
{
    const auto table = CreateMarchingCubesTable();
    ASSERT_EQ(table->vecCaseTriangles.size(), 256u);
    // Case 2 sets only the corner at high x, here (11, 20, 30). Its triangle joins the midpoints
    // of the three edges that meet there: x 10.5, z 31.5 and y 21.
    const std::vector<CellTriangle> triangles = GetCellTriangles(*table, 2, 10, 20, 30, 11, 22, 33);
    EXPECT_EQ(triangles, (std::vector<CellTriangle>{{10.5, 20, 30, 11, 20, 31.5, 11, 21, 30}}));
    EXPECT_TRUE(GetCellTriangles(*table, 0, 0, 0, 0, 1, 1, 1).empty());
    EXPECT_TRUE(GetCellTriangles(*table, 255, 0, 0, 0, 1, 1, 1).empty());
}

// Noise holds every case beside every other, so a table that leaves cracks or turns a triangle round shows
// here.
TEST(MarchingCubesTable, WrapsNoiseInClosedSurfaces)
{
    constexpr int n = 24;
    const auto table = CreateMarchingCubesTable();
    for (double share : {0.1, 0.5, 0.9}) {
        std::mt19937 random(1);
        std::bernoulli_distribution isOn(share);
        std::vector<char> grid(n * n * n);
        const auto at = [&](int x, int y, int z) -> char& { return grid[(x * n + y) * n + z]; };
        // The outermost layer stays empty, so that the surface closes before the grid ends.
        for (int x = 1; x < n - 1; ++x) {
            for (int y = 1; y < n - 1; ++y) {
                for (int z = 1; z < n - 1; ++z)
                    at(x, y, z) = isOn(random);
            }
        }
        Mesh mesh;
        for (int x = 0; x < n - 1; ++x) {
            for (int y = 0; y < n - 1; ++y) {
                for (int z = 0; z < n - 1; ++z) {
                    int cell = 0;
                    for (int k = 0; k < 8; ++k)
                        cell |= at(x + (k & 1), y + (k >> 1 & 1), z + (k >> 2)) << k;
                    for (const CellTriangle& t :
                         GetCellTriangles(*table, cell, x, y, z, x + 1, y + 1, z + 1)) {
                        // The last two corners trade places, which reverses the winding: in case 2
                        // above, the right-hand normal points away from the set corner.
                        // Neighbouring cells compute equal midpoints, which have to become one
                        // vertex for the surface to close.
                        mesh.AddFace(mesh.AddVertex(t[0], t[1], t[2]), mesh.AddVertex(t[6], t[7], t[8]),
                                     mesh.AddVertex(t[3], t[4], t[5]), true);
                    }
                }
            }
        }
        const Fixtures::SurfaceFacts facts = Fixtures::Examine(mesh);
        EXPECT_TRUE(facts.IsSolid()) << share << ": " << facts;
    }
}

} // namespace Kiru::Mesh
