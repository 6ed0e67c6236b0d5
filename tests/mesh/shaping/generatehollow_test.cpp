/*
 * Checks that GenerateHollow adds a cavity to a closed mesh and keeps the wall between the
 * thickness asked for and 1 more. The cavity is appended to the same mesh, so the counts taken
 * before the call separate the outer surface from the new one. Spheres allow the wall to be
 * computed exactly, while the jaw needs a distance search against its outer surface. The last two
 * tests settle which holes are closed and which input is refused.
 */
#include "kiru/mesh/shaping/generatehollow.h"
#include "kiru/mesh/surfacedistance.h"
#include "tests/support/fixtures/surfaces.h"

#include <gtest/gtest.h>

namespace Kiru::Mesh
{

using namespace Kiru::Fixtures;

// The spheres lie where floats change their precision, and off the grid.
TEST(GenerateHollow, LeavesAWallOfTheThickness)
{
    // For a thickness of 3, the cavity's vertices must lie between 16 and 17 from the centre.
    const float radius = 20;
    for (float thickness : {1.0f, 2.0f, 3.0f, 5.0f}) {
        for (const Point& centre :
             {Point(0, 0, 0), Point(30.31f, 63.77f, -0.37f), Point(-127.9f, 5.5f, 31.1f)}) {
            Mesh mesh = ToMesh(Sphere(centre, radius, 5000));
            const int outerVertices = mesh.GetVertexCount();
            const int outerFaces = mesh.GetFaceCount();
            ASSERT_TRUE(GenerateHollow(mesh, thickness));

            const SurfaceFacts facts = Examine(mesh);
            EXPECT_TRUE(facts.IsSolid()) << facts;
            EXPECT_EQ(facts.nParts, 2);
            for (int v = outerVertices; v < mesh.GetVertexCount(); ++v) {
                const float wall = radius - mesh.GetVertexPosition(v).Distance(centre);
                ASSERT_GE(wall, thickness);
                ASSERT_LE(wall, thickness + 1);
            }
            // The selection afterwards marks exactly the cavity, which lets a caller tell it from
            // the outside.
            for (int f = 0; f < mesh.GetFaceCount(); ++f)
                ASSERT_EQ(mesh.GetFace(f).bSelected, f >= outerFaces);
        }
    }
}

/// Below teeth the cavity has edges and narrow ends.
TEST(GenerateHollow, KeepsTheThicknessInAJaw)
{
    for (const float thickness : {1.0f, 1.5f, 2.0f, 3.0f}) {
        Mesh mesh = ToMesh(JawModel(20000, false));
        // Is set up while the mesh is still the outer surface alone, because the distances below
        // are meant to that surface; measured to the cavity they would be 0.
        const SurfaceDistance outside(mesh);
        const int outerFaces = mesh.GetFaceCount();
        ASSERT_TRUE(GenerateHollow(mesh, thickness));
        EXPECT_TRUE(Examine(mesh).IsSolid());
        ASSERT_GT(mesh.GetFaceCount(), outerFaces);
        for (int f = outerFaces; f < mesh.GetFaceCount(); ++f) {
            const auto& [a, b, c] = mesh.GetFace(f).nVertices;
            const Point middle =
                (mesh.GetVertexPosition(a) + mesh.GetVertexPosition(b) + mesh.GetVertexPosition(c)) / 3;
            // A face can cut across a bend although its corners keep their distance, so its middle
            // is measured too.
            for (const Point& p : {middle, mesh.GetVertexPosition(a)}) {
                const float wall = outside.Find(p, 10).fDistance;
                ASSERT_GE(wall, thickness);
                ASSERT_LE(wall, thickness + 1);
            }
        }
    }
}

TEST(GenerateHollow, ClosesHolesOfThreeEdgesOnly)
{
    // The border of a lone triangle is itself a hole of three edges. It gets a second face back to
    // back with the first and stays that way although the call returns false.
    Mesh triangle = ToMesh({{{0, 0, 0}, {1, 0, 0}, {0, 1, 0}}, {{0, 1, 2}}});
    EXPECT_FALSE(GenerateHollow(triangle, 3));
    ASSERT_EQ(triangle.GetFaceCount(), 2);
    EXPECT_EQ(Examine(triangle).nBorderEdges, 0);
    EXPECT_EQ(triangle.GetFace(1).bSelected, 0);

    Mesh sphere = ToMesh(Sphere({0, 0, 0}, 10, 2000));
    const int face = 1000;
    // Two faces that share an edge leave a hole of four edges, which stays open, while the single
    // face leaves one of three, which is closed. The open hole doesn't stop the hollowing.
    const int neighbour = sphere.GetFaceNeighbours(face).front();
    const int far = 100;
    sphere.RemoveFace(face);
    sphere.RemoveFace(neighbour);
    sphere.RemoveFace(far);
    ASSERT_TRUE(GenerateHollow(sphere, 3));
    const SurfaceFacts facts = Examine(sphere);
    EXPECT_TRUE(facts.IsManifold()) << facts;
    EXPECT_EQ(facts.nBorderEdges, 4);
    EXPECT_EQ(facts.nParts, 2);
}

TEST(GenerateHollow, RefusesWhatHasNoSoundResult)
{
    const float nan = std::numeric_limits<float>::quiet_NaN();
    const struct {
        const char* name;
        Surface surface;
        float fThickness;
    } cases[] = {
        {"no thickness", Box({0, 0, 0}, {20, 20, 20}), 0},
        {"negative thickness", Box({0, 0, 0}, {20, 20, 20}), -1},
        {"thickness not a number", Box({0, 0, 0}, {20, 20, 20}), nan},
        {"no room for the wall", Box({0, 0, 0}, {20, 20, 20}), 1e9f},
        {"no room behind it", Box({0, 0, 0}, {40, 40, 10}), 5},
        {"an open surface", JawScan(5000, false), 2},
        {"no faces", {}, 3},
        {"in micrometres", Box({0, 0, 0}, {20000, 20000, 20000}), 3},
    };
    for (const auto& c : cases) {
        Mesh mesh = ToMesh(c.surface);
        const int faces = mesh.GetFaceCount();
        EXPECT_FALSE(GenerateHollow(mesh, c.fThickness)) << c.name;
        EXPECT_EQ(mesh.GetFaceCount(), faces) << c.name;
    }
}

} // namespace Kiru::Mesh
