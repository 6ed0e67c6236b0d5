/*
 * Checks the smoothing of vertex paths, chains and mesh borders, and the removal of fringes. The
 * path and chain tests work out single iterations by hand, with the ends held in place. The border
 * tests use rings and a tube whose ideal shape is known, so that both leftover roughness and
 * unwanted shrinking can be measured. Where SmoothBorderEdges closes notches it adds faces, and
 * these must match the surface around them.
 */
#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/shaping/removedanglingvertices.h"
#include "kiru/mesh/shaping/smoothborderedges.h"
#include "kiru/mesh/shaping/smoothvertexchain.h"
#include "kiru/mesh/shaping/smoothvertexpath.h"
#include "tests/support/fixtures/surfaces.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <cmath>
#include <numbers>

namespace Kiru::Mesh
{

using namespace Kiru::Fixtures;

namespace
{

/// A flat band of nEdges quads around the origin, with its inner border at 20 mm and the outer at 30. Every
/// nTooth-th vertex of the outer one lies fDepth further in.
Mesh Ring(int nEdges, int nTooth, float fDepth)
{
    Mesh mesh;
    const auto add = [&](int i, float radius) {
        // The index wraps round before the angle is computed, so the last quad gets exactly the
        // coordinates of the first and the band closes without a seam.
        const float angle =
            2 * std::numbers::pi_v<float> * static_cast<float>(i % nEdges) / static_cast<float>(nEdges);
        return mesh.AddVertex(radius * std::cos(angle), radius * std::sin(angle), 0);
    };
    const auto getOuter = [&](int i) { return i % nEdges % nTooth == 0 ? 30 - fDepth : 30; };
    // The corners run counterclockwise seen from above, so the faces look towards +z; the notch
    // test relies on this for the faces that are added.
    for (int i = 0; i < nEdges; ++i)
        mesh.AddQuad(add(i, 20), add(i, getOuter(i)), add(i + 1, getOuter(i + 1)), add(i + 1, 20), true);
    return mesh;
}

/// Between the nearest and the farthest outer border vertex.
float GetRoughness(const Mesh& mesh)
{
    float low = 100, high = 0;
    for (const BorderEdge& edge : mesh.GetBorderEdges()) {
        const float radius = static_cast<float>(mesh.GetVertexPosition(edge.nFrom).Length());
        // Leaves out the inner border at 20. The deepest notches used here, 4, start at 26 and are
        // still counted.
        if (radius > 23) {
            low = std::min(low, radius);
            high = std::max(high, radius);
        }
    }
    return high - low;
}

} // namespace

TEST(SmoothVertexPath, KeepsTheEnds)
{
    Mesh mesh;
    const std::vector<int> path{mesh.AddVertex(0, 0, 0), mesh.AddVertex(1, 3, 0), mesh.AddVertex(2, 0, 0)};
    // Neither no iterations nor a path without inner vertices may move anything.
    SmoothVertexPath(mesh, path, 0, 0.5f);
    SmoothVertexPath(mesh, {path[0], path[1]}, 5, 0.5f);
    EXPECT_EQ(mesh.GetVertexPosition(path[1]), Point(1, 3, 0));
    SmoothVertexPath(mesh, path, 1, 0.5f);
    EXPECT_EQ(mesh.GetVertexPosition(path[0]), Point(0, 0, 0));
    // The mean of 0, 3 and 0 is 1, the vertex itself included, and a weight of 0.5 goes half way
    // there from 3, to 2.
    EXPECT_EQ(mesh.GetVertexPosition(path[1]), Point(1, 2, 0));
    EXPECT_EQ(mesh.GetVertexPosition(path[2]), Point(2, 0, 0));
}

// A vertex sees where its neighbours were before the iteration, not where they have just gone.
TEST(SmoothVertexPath, MovesAllVerticesAtOnce)
{
    Mesh mesh;
    const std::vector<int> path{mesh.AddVertex(0, 0, 0), mesh.AddVertex(1, 9, 0), mesh.AddVertex(2, 0, 0),
                                mesh.AddVertex(3, 0, 0)};
    // Both inner vertices see 9, 0 and 0 and go to 3. Were the first one's new place used already,
    // the second would end at 1.
    SmoothVertexPath(mesh, path, 1, 1);
    EXPECT_EQ(mesh.GetVertexPosition(path[1]), Point(1, 3, 0));
    EXPECT_EQ(mesh.GetVertexPosition(path[2]), Point(2, 3, 0));
}

TEST(SmoothVertexChain, GoesToTheMeanOfAllNeighbours)
{
    Mesh mesh = ToMesh(OpenCone());
    const int apex = mesh.FindNearestVertex(0, 0, 10);
    const std::vector<int> around = mesh.GetVertexNeighbours(apex);
    const Point before = mesh.GetVertexPosition(around[0]);
    // Names only two neighbours of the apex, while the expected height takes in all of them: the
    // chain says which vertices move, not what they are averaged with.
    SmoothVertexChain(mesh, {around[0], apex, around[1]}, 0, 0.5f);
    EXPECT_EQ(mesh.GetVertexPosition(apex), Point(0, 0, 10));
    SmoothVertexChain(mesh, {around[0], apex, around[1]}, 1, 0.5f);
    // Half way to the mean of itself and its neighbours.
    float sum = 10;
    // The neighbours can be read after the smoothing, because the ends of the chain stay and the
    // others aren't part of it.
    for (const int v : around)
        sum += mesh.GetVertexPosition(v).z;
    EXPECT_NEAR(mesh.GetVertexPosition(apex).z, (10 + sum / static_cast<float>(around.size() + 1)) / 2, 1e-5);
    EXPECT_EQ(mesh.GetVertexPosition(around[0]), before);
}

TEST(SmoothBorderEdges, ClosesNotchesAndRelaxesTheRest)
{
    const struct {
        float fDepth;
        bool bCloses;
    } cases[] = {{0.5f, false}, {4, true}};
    // Shallow notches of 0.5 are evened out by moving vertices alone, so no face is added. Those
    // of 4 are filled with new faces. Roughness may be at most 0.15 and 1.2 afterwards.
    for (const auto& c : cases) {
        Mesh mesh = Ring(100, 4, c.fDepth);
        const int faces = mesh.GetFaceCount();
        SmoothBorderEdges(mesh, 5);
        EXPECT_LT(GetRoughness(mesh), 0.3f * c.fDepth);
        EXPECT_EQ(mesh.GetFaceCount() > faces, c.bCloses) << c.fDepth;
        const SurfaceFacts facts = Examine(mesh);
        EXPECT_TRUE(facts.IsManifold()) << facts;
        EXPECT_EQ(GetBorderLoops(mesh.GetBorderEdges()).size(), 2u);
        for (int f = 0; f < mesh.GetFaceCount(); ++f) {
            ASSERT_GT(mesh.GetFace(f).vNormal.z, 0.99) << f;
            ASSERT_EQ(mesh.GetFace(f).bSurface, 1);
        }
    }
}

// As where the border of a scan runs around a tooth.
TEST(SmoothBorderEdges, KeepsTheRoundShapeOfASurface)
{
    // Has to be even: the height alternates with i, and vertex 60 must fall on vertex 0 for the
    // tube to close.
    constexpr int Sides = 60;
    Mesh mesh;
    const auto add = [&](int i, bool bTop) {
        const float angle = 2 * std::numbers::pi_v<float> * static_cast<float>(i % Sides) / Sides;
        return mesh.AddVertex(30 * std::cos(angle), 30 * std::sin(angle),
                              bTop ? static_cast<float>(10 + i % 2) : 0.0f);
    };
    for (int i = 0; i < Sides; ++i)
        mesh.AddQuad(add(i, false), add(i, true), add(i + 1, true), add(i + 1, false), true);
    // Plain averaging would pull the rim inwards, by about 0.11 for one full step at this radius
    // and spacing. The limit of 0.02 below rules that out, while the zigzag between 10 and 11 must
    // still shrink towards 10.5.
    SmoothBorderEdges(mesh, 5, true);
    for (int v = 0; v < mesh.GetVertexCount(); ++v) {
        const Point& p = mesh.GetVertexPosition(v);
        ASSERT_NEAR(std::hypot(p.x, p.y), 30, 0.02) << v;
        ASSERT_TRUE(p.z < 5 || std::abs(p.z - 10.5) < 0.45) << v << " " << p.z;
    }
}

// As where a rag hangs on the border of a scan.
TEST(SmoothBorderEdges, DrawsTheEndsOfAChainNotTogether)
{
    Mesh mesh = Ring(200, 1, 0);
    const Surface before = ToSurface(mesh);
    std::vector<BorderEdge> half = mesh.GetBorderEdges();
    // Keeps the outer border from angle 0 to 180 degrees, an open chain of 100 edges. The slack of
    // 0.1 is for the end at 180 degrees, where the sine isn't exactly 0. Smoothed as a closed
    // loop, the ends at x = 30 and -30 would be drawn to each other.
    std::erase_if(half, [&](const BorderEdge& edge) {
        const Point &from = mesh.GetVertexPosition(edge.nFrom), &to = mesh.GetVertexPosition(edge.nTo);
        return from.Length() < 25 || from.y < -0.1 || to.y < -0.1;
    });
    ASSERT_EQ(half.size(), 100u);
    SmoothBorderEdges(mesh, half, 5, true);
    const Surface after = ToSurface(mesh);
    for (size_t v = 0; v < before.points.size(); ++v)
        EXPECT_LT(after.points[v].Distance(before.points[v]), 0.1) << v;
}

TEST(SmoothBorderEdges, LeavesSmallHolesAlone)
{
    // Both borders have 50 edges and count as small, whereas the tube's rim of 60 is smoothed.
    Mesh mesh = Ring(50, 2, 4);
    const Surface before = ToSurface(mesh);
    SmoothBorderEdges(mesh, 0);
    // With 0 the call doesn't even compute the normals; with 5 it does, though no vertex moves.
    EXPECT_EQ(mesh.GetFace(0).vNormal, Vector(0, 0, 0));
    SmoothBorderEdges(mesh, 5);
    EXPECT_EQ(ToSurface(mesh).points, before.points);
    EXPECT_EQ(ToSurface(mesh).faces, before.faces);
    EXPECT_NE(mesh.GetFace(0).vNormal, Vector(0, 0, 0));
}

TEST(RemoveDanglingVertices, EatsFringesAndKeepsWhatIsClosed)
{
    Mesh mesh = ToMesh(Box({0, 0, 0}, {1, 1, 1}));
    // A strip one triangle wide that hangs on an edge.
    int a = mesh.AddVertex(0, 0, 0), b = mesh.AddVertex(1, 0, 0);
    const int faces = mesh.GetFaceCount();
    // Each triangle shares an edge with the one before, the first with the box. Only the last
    // hangs free, so the strip has to be taken off from its end, one triangle exposing the next.
    for (int i = 1; i < 6; ++i) {
        const int c = mesh.AddVertex(static_cast<float>(i % 2), static_cast<float>(-i), 0);
        mesh.AddFace(a, b, c, true);
        a = b;
        b = c;
    }
    RemoveDanglingVertices(mesh);
    EXPECT_EQ(mesh.GetLiveFaceCount(), faces);
    EXPECT_EQ(mesh.GetLiveVertexCount(), 8);

    Mesh sheet;
    for (int i = 0; i < 25; ++i) {
        const float x = static_cast<float>(i % 5), y = static_cast<float>(i / 5);
        sheet.AddQuad(sheet.AddVertex(x, y, 0), sheet.AddVertex(x + 1, y, 0),
                      sheet.AddVertex(x + 1, y + 1, 0), sheet.AddVertex(x, y + 1, 0), true);
    }
    // An open sheet has a border all round and is eaten from there until nothing is left, so only
    // closed surfaces survive the call.
    RemoveDanglingVertices(sheet);
    EXPECT_EQ(sheet.GetLiveVertexCount(), 0);
}

} // namespace Kiru::Mesh
