/*
 * Checks CutByPlane, which cuts a mesh in place and keeps the side its plane's normal points to. A
 * unit square of two faces gives counts that can be worked out by hand, a sphere gives known areas
 * and a single round border, and jaws show that the two halves of a cut add up to the whole.
 * Corners within a small tolerance below the plane still count as kept, which several cases probe.
 */
#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/cutbyplane.h"
#include "tests/support/fixtures/surfaces.h"

#include <gtest/gtest.h>

#include <numbers>

namespace Kiru::Mesh
{
namespace
{

using Plane = Math::GenericPlane<float>;

Fixtures::Surface MakeSquare()
{
    return {{{0, 0, 0}, {1, 0, 0}, {1, 1, 0}, {0, 1, 0}}, {{0, 1, 2}, {0, 2, 3}}};
}

TEST(CutByPlane, SplitsTheFacesItCrosses)
{
    Mesh mesh = Fixtures::ToMesh(MakeSquare());
    CutByPlane(mesh, Plane({0, 0.5f, 0}, {0, 1, 0}));
    const Fixtures::SurfaceFacts facts = Fixtures::Examine(mesh);
    // The plane y = 0.5 leaves a triangle of the first face and a quad of the second, so 1 + 2
    // faces. The five vertices are two old corners and three cuts; the cut on the shared diagonal
    // must be one vertex, or there would be six.
    EXPECT_EQ(facts.nFaces, 3) << facts;
    EXPECT_EQ(facts.nBorderEdges, 5) << facts;
    EXPECT_NEAR(facts.fArea, 0.5, 1e-6);
    EXPECT_EQ(mesh.GetLiveVertexCount(), 5);
    // The normals have to be worked out before they are compared.
    mesh.CalculateNormals();
    for (int f : mesh.GetValidFaces()) {
        EXPECT_EQ(mesh.GetFace(f).vNormal, Vector(0, 0, 1));
        EXPECT_EQ(mesh.GetFace(f).bSurface, 1);
    }
}

TEST(CutByPlane, KeepsOrRemovesWhatItDoesNotCross)
{
    const struct {
        Plane plane;
        int faces, vertices;
    } cases[] = {
        {Plane({0, -1, 0}, {0, 1, 0}), 2, 4},
        {Plane({0, 2, 0}, {0, 1, 0}), 0, 0},
        // Within the tolerance below the plane: nothing is cut.
        {Plane({0, 5e-5f, 0}, {0, 1, 0}), 2, 4},
        // Only an edge is left on the plane, then only a corner.
        {Plane({0, 1, 0}, {0, 1, 0}), 0, 0},
        {Plane({1, 1, 0}, {1, 1, 0}), 0, 0},
    };
    for (const auto& [plane, faces, vertices] : cases) {
        Mesh mesh = Fixtures::ToMesh(MakeSquare());
        // No face uses this one.
        mesh.AddVertex(9, 9, 9);
        CutByPlane(mesh, plane);
        EXPECT_EQ(mesh.GetLiveFaceCount(), faces) << plane.d;
        EXPECT_EQ(mesh.GetLiveVertexCount(), vertices) << plane.d;
    }
}

/// A nearly flat face whose kept corner lies just below the plane: its edges meet the plane far outside.
TEST(CutByPlane, CutsNoEdgeOutsideItsEnds)
{
    Mesh mesh = Fixtures::ToMesh(
        {{{0, 0, -0.9e-4f}, {1, 0, -1.1e-4f}, {0, 1, -1.1e-4f}, {0, -1, 1}}, {{0, 1, 2}, {0, 3, 1}}});
    CutByPlane(mesh, Plane({0, 0, 0}, {0, 0, 1}));
    EXPECT_GT(mesh.GetLiveFaceCount(), 0);
    const auto [low, high] = GetMeshBounds(mesh);
    // Between the first two corners z goes from -0.9e-4 to -1.1e-4, so the line through them meets
    // z = 0 at -0.9 / 0.2 = -4.5 edge lengths, at x = -4.5. A cut placed there would break these
    // bounds.
    EXPECT_TRUE(low.x >= 0 && high.x <= 1 && low.y >= -1 && high.y <= 1) << low.x << ' ' << high.x;
}

TEST(CutByPlane, LeavesAFlatBorderOnASolid)
{
    // A cap of height h on a sphere of radius 10 has the area 2 * pi * 10 * h. The heights kept
    // are 10, 15 and 10 - sqrt(14), as the last plane lies sqrt(14) from the centre.
    const struct {
        Plane plane;
        double area;
        int loops;
    } cases[] = {
        {Plane({0, 0, 0}, {0, 0, 1}), 2 * std::numbers::pi * 100, 1},
        {Plane({0, 0, 5}, {0, 0, -1}), 2 * std::numbers::pi * 150, 1},
        {Plane({1, 2, 3}, {1, 2, 3}), 2 * std::numbers::pi * 10 * (10 - std::sqrt(14.0)), 1},
    };
    for (const auto& [plane, area, loops] : cases) {
        Mesh mesh = Fixtures::ToMesh(Fixtures::Sphere({0, 0, 0}, 10, 30000));
        CutByPlane(mesh, plane);
        const Fixtures::SurfaceFacts facts = Fixtures::Examine(mesh);
        EXPECT_TRUE(facts.IsManifold() && facts.nParts == 1) << facts;
        // The flat faces only come near the area of the round sphere, hence the margin of 0.2
        // percent.
        EXPECT_NEAR(facts.fArea, area, 0.002 * area);
        const std::vector<BorderEdge> border = mesh.GetBorderEdges();
        EXPECT_EQ(GetBorderLoops(border).size(), static_cast<size_t>(loops));
        for (const BorderEdge& edge : border)
            EXPECT_NEAR(plane.Evaluate(mesh.GetVertexPosition(edge.nFrom)), 0, 1.1e-4);
    }
}

TEST(CutByPlane, WorksOnJaws)
{
    std::vector<Fixtures::Surface> jaws{Fixtures::JawScan(20000, false), Fixtures::JawScan(20000, true)};
    for (const char* name : {"jaws/p26_jaw_lower_small.stl", "jaws/p26_jaw_upper.stl"})
        jaws.push_back(Fixtures::ReadStl(Fixtures::FindSample(name)));
    for (const Fixtures::Surface& jaw : jaws) {
        if (jaw.faces.empty())
            continue;
        // The copy is taken before either mesh is cut.
        Mesh above = Fixtures::ToMesh(jaw), below = above;
        const auto [low, high] = GetMeshBounds(above);
        const Plane plane((low + high) / 2, {0.1f, -0.2f, 1});
        CutByPlane(above, plane);
        // The same plane with its normal turned round keeps the other half, so the two areas must
        // add up to that of the whole jaw.
        CutByPlane(below, Plane(plane.ptOrigin, -plane.vNormal));
        const Fixtures::SurfaceFacts upper = Fixtures::Examine(above), lower = Fixtures::Examine(below);
        EXPECT_EQ(upper.nFlippedEdges + lower.nFlippedEdges + upper.nCrowdedEdges + lower.nCrowdedEdges, 0)
            << upper << '\n'
            << lower;
        const double area = Fixtures::Examine(jaw).fArea;
        EXPECT_NEAR(upper.fArea + lower.fArea, area, 1e-4 * area);
    }
    // Stands last so that the generated jaws are checked in any case.
    SKIP_WITHOUT_SAMPLES();
}

} // namespace
} // namespace Kiru::Mesh
