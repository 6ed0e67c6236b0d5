/*
 * Hollows closed surfaces in place and measures the wall that remains: on spheres from the radius,
 * on a jaw against the untouched original. GenerateHollow puts the cavity behind the vertices and
 * faces it was given, so the sizes from before the call tell outer surface and cavity apart. The
 * last two tests cover holes of different size and input that is refused.
 */
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/generatehollow.h"
#include "tests/support/fixtures/outlines.h"

#include <gtest/gtest.h>

#include <limits>

namespace Kiru::Geometry
{

using namespace Kiru::Fixtures;

// The spheres lie where floats change their precision, and off the grid.
TEST(GenerateHollow, LeavesAWallOfTheThickness)
{
    const float radius = 20;
    for (const float thickness : {1.0f, 2.0f, 3.0f, 5.0f}) {
        for (const Math::Point& centre :
             {Math::Point(0, 0, 0), Math::Point(30.31f, 63.77f, -0.37f), Math::Point(-127.9f, 5.5f, 31.1f)}) {
            MeshArrays model = ToArrays(Sphere(centre, radius, 5000));
            const size_t outerVertices = model.vertices.size();
            const size_t outerFaces = model.faces.size();
            ASSERT_TRUE(GenerateHollow(model.vertices, model.faces, thickness));

            const SurfaceFacts facts = Examine(ToSurface(model));
            EXPECT_TRUE(facts.IsSolid()) << facts;
            EXPECT_EQ(facts.nParts, 2);
            // The outer vertices lie at the radius, so what a cavity vertex lacks to it is the
            // wall: with a thickness of 3, distances from the centre may run from 16 to 17.
            for (size_t v = outerVertices; v < model.vertices.size(); ++v) {
                const float wall = radius - model.vertices[v].ptPosition.Distance(centre);
                ASSERT_GE(wall, thickness);
                ASSERT_LE(wall, thickness + 1);
            }
            for (size_t f = 0; f < model.faces.size(); ++f)
                ASSERT_EQ((model.faces[f].nFlags & FaceSelected) != 0, f >= outerFaces);
        }
    }
}

/// Below teeth the cavity has edges and narrow ends.
TEST(GenerateHollow, KeepsTheThicknessInAJaw)
{
    const MeshArrays model = ToArrays(JawModel(20000, false));
    const Mesh::SurfaceDistance outside(model.vertices, model.faces);
    for (const float thickness : {1.0f, 1.5f, 2.0f, 3.0f}) {
        MeshArrays hollow = model;
        ASSERT_TRUE(GenerateHollow(hollow.vertices, hollow.faces, thickness));
        EXPECT_TRUE(Examine(ToSurface(hollow)).IsSolid());
        for (size_t f = model.faces.size(); f < hollow.faces.size(); ++f) {
            const auto at = [&](int i) { return hollow.vertices[hollow.faces[f].nVertices[i]].ptPosition; };
            // The middle of a face is tried besides a corner, since a face can come nearer to the
            // outside than its corners do.
            for (const Math::Point& p : {(at(0) + at(1) + at(2)) / 3, at(0)}) {
                const float wall = outside.Find(p, 10).fDistance;
                ASSERT_GE(wall, thickness);
                ASSERT_LE(wall, thickness + 1);
            }
        }
    }
}

TEST(GenerateHollow, ClosesHolesOfThreeEdgesOnly)
{
    Mesh::Mesh sphere = ToMesh(Sphere({0, 0, 0}, 10, 2000));
    const int face = 1000;
    // Asked for while the face still exists. Two triangles with a common edge leave a hole of 2 *
    // 3 - 2 = 4 edges, which stays open; the one at far leaves three, which get closed.
    const int neighbour = sphere.GetFaceNeighbours(face).front();
    const int far = 100;
    sphere.RemoveFace(face);
    sphere.RemoveFace(neighbour);
    sphere.RemoveFace(far);
    MeshArrays model = ToArrays(ToSurface(sphere));
    ASSERT_TRUE(GenerateHollow(model.vertices, model.faces, 3));
    EXPECT_FALSE(model.faces.back().nFlags & FaceSelected);
    const SurfaceFacts facts = Examine(ToSurface(model));
    EXPECT_TRUE(facts.IsManifold()) << facts;
    EXPECT_EQ(facts.nBorderEdges, 4);
    EXPECT_EQ(facts.nParts, 2);
}

TEST(GenerateHollow, RefusesWhatHasNoSoundResult)
{
    // Comparisons with it are false, so a check for thickness <= 0 alone would let it through.
    const float nan = std::numeric_limits<float>::quiet_NaN();
    // In the box that is 10 high, two walls of 5 leave 10 - 2 * 5 = 0 for a cavity.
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
        MeshArrays model = ToArrays(c.surface);
        EXPECT_FALSE(GenerateHollow(model.vertices, model.faces, c.fThickness)) << c.name;
        EXPECT_EQ(model.faces.size(), c.surface.faces.size()) << c.name;
    }
}

} // namespace Kiru::Geometry
