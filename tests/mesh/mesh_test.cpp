/*
 * Covers the mesh container from the lookup of points by position up to the queries built on it.
 * Adding a vertex goes through that lookup, which returns an existing index for a point within the
 * tolerance, so most tests read the state of the lookup from the index that AddVertex gives back.
 * Removal leaves gaps in the numbering until Compact closes them. Topology rests on directed
 * edges: two faces are neighbours if they run along their common edge in opposite directions. The
 * bulk functions are compared with their one-by-one counterparts.
 */
#include "kiru/mesh/findnearestvertices.h"
#include "kiru/mesh/mesh.h"
#include "tests/support/fixtures/surfaces.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <cmath>
#include <random>

namespace Kiru::Mesh
{
namespace
{

using testing::ElementsAre;
using testing::IsEmpty;
using testing::UnorderedElementsAre;

// Vertex indices equal the places in the list only if no two points lie within the merge
// tolerance; a merged point would shift the indices that the faces refer to. The results of
// AddFace aren't checked here.
Mesh MakeMesh(const std::vector<Point>& points, const std::vector<std::array<int, 3>>& faces)
{
    Mesh mesh;
    for (const Point& p : points)
        mesh.AddVertex(p);
    for (const auto& [a, b, c] : faces)
        mesh.AddFace(a, b, c, true);
    return mesh;
}

// The four faces run along each of the six edges once in either direction, for example 0 to 1 in
// face 0 and 1 to 0 in face 1, so the mesh is closed.
Mesh MakeTetrahedron()
{
    return MakeMesh({{0, 0, 0}, {1, 0, 0}, {0, 1, 0}, {0, 0, 1}},
                    {{0, 1, 2}, {0, 3, 1}, {1, 3, 2}, {2, 3, 0}});
}

TEST(PointGrid, FindsWithinTheToleranceAcrossCells)
{
    // Steps around every kind of cell border, near the origin where floats are fine enough to show it.
    std::mt19937 random(5);
    std::uniform_int_distribution<int> cell(-40, 40);
    std::uniform_real_distribution<float> offset(-0.9e-6f, 0.9e-6f);
    for (int i = 0; i < 2000; ++i) {
        PointGrid grid;
        const Point p(cell(random) / 4096.0f, cell(random) / 4096.0f, cell(random) / 4096.0f);
        // Stored and searched point each lie up to 0.45e-6 from p along an axis, so they differ by
        // at most 0.9e-6, just within the tolerance, even if a cell border runs between them. The
        // second search is at least 2.5e-6 away and must fail.
        grid.Insert(p + Point(offset(random), offset(random), offset(random)) * 0.5f, 7);
        EXPECT_EQ(grid.Find(p + Point(offset(random), offset(random), offset(random)) * 0.5f), 7);
        EXPECT_EQ(grid.Find(p + Point(0, 3e-6f, 0)), -1);
    }
}

TEST(PointGrid, PrefersTheLowestIndexAndForgetsWhatIsErased)
{
    PointGrid grid;
    // The two points are 1.7e-6 apart, too far to be one, yet both lie within the tolerance of 1:
    // 0.8e-6 below and 0.9e-6 above.
    grid.Insert({0.9999992f, 0, 0}, 2);
    grid.Insert({1.0000009f, 0, 0}, 4);
    EXPECT_EQ(grid.Find({1, 0, 0}), 2);
    // Erase takes out one entry at a time, the one that Find would have returned, which uncovers
    // the entry with index 4.
    grid.Erase({1, 0, 0});
    EXPECT_EQ(grid.Find({1, 0, 0}), 4);
    grid.Erase({1, 0, 0});
    EXPECT_EQ(grid.Find({1, 0, 0}), -1);
}

TEST(Mesh, MergesPointsWithinTheTolerance)
{
    // Floats near 20 are about 1.9e-6 apart. One such step still merges, two don't, and neither
    // does the single step of 3.8e-6 near -50. The tolerance counts per axis: 9e-7 along all three
    // merges, though that is 1.56e-6 in a straight line. NAN and infinity match nothing, not even
    // themselves, so such points get a new index.
    const float step = std::nextafter(20.0f, 30.0f);
    struct {
        Point first, second;
        bool merged;
    } const cases[] = {
        {{1, 1, 1}, {1, 1, 1}, true},
        {{0, 0, 0}, {9e-7f, -9e-7f, 9e-7f}, true},
        {{0, 0, 0}, {0, 0, 1.2e-6f}, false},
        {{20, 0, 0}, {step, 0, 0}, true},
        {{20, 0, 0}, {std::nextafter(step, 30.0f), 0, 0}, false},
        {{-50, 0, 0}, {std::nextafter(-50.0f, 0.0f), 0, 0}, false},
        {{1e20f, 1, 1}, {1e20f, 1, 1}, true},
        {{-0.0f, 0, 0}, {0, 0, 0}, true},
        {{NAN, 0, 0}, {NAN, 0, 0}, false},
        {{NAN, 0, 0}, {0, 0, 0}, false},
        {{INFINITY, 0, 0}, {INFINITY, 0, 0}, false},
    };
    for (const auto& [first, second, merged] : cases) {
        Mesh mesh;
        EXPECT_EQ(mesh.AddVertex(first), 0);
        EXPECT_EQ(mesh.AddVertex(second), merged ? 0 : 1) << first.x << ' ' << second.x;
    }
}

TEST(Mesh, AddsManyPointsAsOneByOne)
{
    std::mt19937 random(8);
    std::uniform_int_distribution<int> place(-12, 12);
    std::uniform_real_distribution<float> noise(-7e-7f, 7e-7f);
    std::vector<Point> points;
    // 5000 points fall on 625 places, and two at the same place can differ by 1.4e-6, more than
    // the tolerance. Which of them merge then depends on the order of adding, so the bulk call has
    // to keep that order to give the same indices.
    for (int i = 0; i < 5000; ++i)
        points.emplace_back(place(random) + noise(random), place(random) + noise(random),
                            i % 99 ? 1.0f : NAN);
    Mesh mesh, expected;
    std::vector<int> indices;
    for (const Point& p : points)
        indices.push_back(expected.AddVertex(p));
    EXPECT_EQ(mesh.AddVertices(points), indices);
    EXPECT_EQ(mesh.GetVertexCount(), expected.GetVertexCount());
}

/// Corners of a flat face that was turned in space differ in the last digits: no order by coordinates finds
/// all the pairs.
TEST(Mesh, MergesARotatedFlatFaceCompletely)
{
    constexpr int Side = 60;
    std::mt19937 random(3);
    std::uniform_real_distribution<float> noise(-4e-7f, 4e-7f);
    Mesh mesh;
    for (int pass = 0; pass < 2; ++pass) {
        for (int i = 0; i < Side * Side; ++i) {
            const float u = 0.01f * (i % Side), v = 0.01f * (i / Side);
            // The factors of u and v are perpendicular unit vectors, so neighbours stay 0.01 apart
            // and can't merge. The two copies of a point differ by about 8e-7 per axis at most, so
            // the second pass must add nothing.
            mesh.AddVertex(0.6f * u - 0.48f * v + noise(random), 0.8f * u + 0.36f * v + noise(random),
                           0.8f * v + noise(random));
        }
    }
    EXPECT_EQ(mesh.GetVertexCount(), Side * Side);
}

TEST(Mesh, RefusesInvalidFaces)
{
    Mesh mesh = MakeMesh({{0, 0, 0}, {1, 0, 0}, {0, 1, 0}, {0, 0, 1}}, {});
    mesh.RemoveVertex(3);
    EXPECT_EQ(mesh.AddFace(3, 1, 2, true), -1);
    // The code tells which corner is bad, and the first bad one counts: here the third is removed
    // as well, but the answer is -2. Two equal corners give -4.
    EXPECT_EQ(mesh.AddFace(0, -1, 3, true), -2);
    EXPECT_EQ(mesh.AddFace(0, 1, 4, true), -3);
    EXPECT_EQ(mesh.AddFace(0, 1, 0, true), -4);
    // The half 0, 1, 2 would be a valid face. A quad is refused as a whole, and no vertex may keep
    // an entry for a face that wasn't made.
    EXPECT_FALSE(mesh.AddQuad(0, 1, 2, 3, true));
    EXPECT_EQ(mesh.GetFaceCount(), 0);
    EXPECT_TRUE(mesh.GetVertex(0).setFaces.empty());
}

TEST(Mesh, SplitsQuadsAlongTheShorterDiagonal)
{
    const auto split = [](const Point& c) {
        Mesh mesh = MakeMesh({{0, 0, 0}, {1, 0, 0}, c, {0, 1, 0}}, {});
        EXPECT_TRUE(mesh.AddQuad(0, 1, 2, 3, false));
        return std::pair(mesh.GetFace(0).nVertices, mesh.GetFace(1).nVertices);
    };
    using Corners = std::array<int, 3>;
    // Here both diagonals measure 1.414, and the tie goes to the one between 1 and 3. With the
    // third corner at 0.8 the diagonal from 0 to 2 is 1.131 and wins.
    EXPECT_EQ(split({1, 1, 0}), std::pair(Corners{1, 2, 3}, Corners{3, 0, 1}));
    EXPECT_EQ(split({0.8f, 0.8f, 0}), std::pair(Corners{0, 1, 2}, Corners{2, 3, 0}));
}

TEST(Mesh, RemovalLeavesNothingBehind)
{
    Mesh mesh = MakeTetrahedron();
    EXPECT_TRUE(mesh.RemoveFace(0));
    EXPECT_FALSE(mesh.RemoveFace(0));
    EXPECT_TRUE(mesh.RemoveVertex(3));
    EXPECT_FALSE(mesh.RemoveVertex(3));
    EXPECT_EQ(mesh.GetLiveFaceCount(), 0);
    EXPECT_EQ(mesh.GetLiveVertexCount(), 3);
    // The place of the removed vertex 3 counts as free, but its index isn't given out again.
    EXPECT_EQ(mesh.AddVertex(0, 0, 1), 4);
    mesh.AddFace(0, 1, 4, true);
    mesh.RemoveUnusedVertices();
    EXPECT_THAT(mesh.GetValidVertices(), ElementsAre(0, 1, 4));

    mesh.GetVertex(4).fWeight = 5;
    // Compact closes the gaps: vertex 4 becomes 2 and the one live face becomes 0. The corners,
    // the face sets of the vertices, the lookup by position and data such as the weight must all
    // follow the new numbers.
    mesh.Compact();
    EXPECT_EQ(mesh.GetVertexCount(), 3);
    EXPECT_EQ(mesh.GetFace(0).nVertices, (std::array<int, 3>{0, 1, 2}));
    EXPECT_EQ(mesh.GetVertex(2).fWeight, 5);
    EXPECT_EQ(mesh.AddVertex(0, 0, 1), 2);
    for (int v = 0; v < 3; ++v) {
        EXPECT_EQ(mesh.GetVertex(v).setFaces.size(), 1u);
        EXPECT_TRUE(mesh.GetVertex(v).setFaces.contains(0));
    }
}

TEST(Mesh, FindsMovedVerticesWhereTheyWere)
{
    Mesh mesh = MakeTetrahedron();
    // Writing the position directly doesn't tell the lookup, which still knows vertex 1 at (1, 0,
    // 0).
    mesh.GetVertex(1).ptPosition = {5, 5, 5};
    EXPECT_EQ(mesh.AddVertex(1, 0, 0), 1);
    // Gone, it is found neither at its new place nor at its old one.
    mesh.RemoveVertex(1);
    EXPECT_EQ(mesh.AddVertex(1, 0, 0), 4);
    EXPECT_EQ(mesh.AddVertex(5, 5, 5), 5);
}

TEST(Mesh, StaysAsItIsWhenOneIsRemovedOverAnother)
{
    Mesh mesh = MakeTetrahedron();
    // Vertex 1 now has the position of vertex 2. Removing it must not take the entry of 2 out of
    // the lookup, or the next point there would get a new index.
    mesh.GetVertex(1).ptPosition = mesh.GetVertexPosition(2);
    mesh.RemoveVertex(1);
    EXPECT_EQ(mesh.AddVertex(0, 1, 0), 2);
    // Again and again at one place, which must not fill the table.
    for (int i = 0; i < 1000; ++i)
        EXPECT_TRUE(mesh.RemoveVertex(mesh.AddVertex(7, 7, 7)));
    EXPECT_EQ(mesh.AddVertex(0, 0, 1), 3);
}

TEST(Mesh, LeavesFacesWithoutAreaOutOfTheNormals)
{
    // The corners of the second face lie on one line, so its cross product is zero and has no
    // direction. A normal of NAN would fail the comparisons, and it would spoil vertex 0, which
    // belongs to both faces.
    Mesh mesh = MakeMesh({{0, 0, 0}, {1, 0, 0}, {0, 1, 0}, {2, 0, 0}, {9, 9, 9}}, {{0, 1, 2}, {0, 3, 1}});
    mesh.CalculateNormals();
    EXPECT_EQ(mesh.GetFace(1).vNormal, Vector());
    EXPECT_EQ(mesh.GetVertex(0).vNormal, Vector(0, 0, 1));
    EXPECT_EQ(mesh.GetVertex(4).vNormal, Vector());
}

TEST(Mesh, TransformsByColumns)
{
    Mesh mesh = MakeMesh({{1, 2, 3}}, {});
    // Four numbers make a column, and the last column is the shift: x = -2 + 10 = 8, y = 1 + 20 =
    // 21, z = 3 + 30 = 33.
    const float move[16] = {0, 1, 0, 0, -1, 0, 0, 0, 0, 0, 1, 0, 10, 20, 30, 1};
    mesh.Transform(move);
    EXPECT_EQ(mesh.GetVertexPosition(0), Point(8, 21, 33));
    // The last number makes w = 2, and the result is divided by it.
    const float halve[16] = {1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 2};
    mesh.Transform(halve);
    EXPECT_EQ(mesh.GetVertexPosition(0), Point(4, 10.5f, 16.5f));
}

TEST(MeshTopology, OfOneTriangle)
{
    const Mesh mesh = MakeMesh({{0, 0, 0}, {1, 0, 0}, {0, 1, 0}}, {{0, 1, 2}});
    EXPECT_THAT(mesh.GetBorderEdges(),
                ElementsAre(BorderEdge{0, 1, 0, -1}, BorderEdge{1, 2, 0, -1}, BorderEdge{2, 0, 0, -1}));
    EXPECT_EQ(mesh.FindFaceByEdge(0, 1), 0);
    EXPECT_EQ(mesh.FindFaceByEdge(1, 0), -1);
    EXPECT_THAT(mesh.GetFaceNeighbours(0), IsEmpty());
    EXPECT_TRUE(mesh.IsBorderVertex(2));
    EXPECT_FALSE(mesh.IsBorderEdge(1, 0));
    EXPECT_FALSE(mesh.IsBorderEdge(0, 3));
}

TEST(MeshTopology, OfAClosedMesh)
{
    const Mesh mesh = MakeTetrahedron();
    EXPECT_THAT(mesh.GetBorderEdges(), IsEmpty());
    EXPECT_FALSE(mesh.IsBorderVertex(0));
    // The neighbours come in the order of the face's edges: 0 to 1, 1 to 2, 2 to 0.
    EXPECT_THAT(mesh.GetFaceNeighbours(0), ElementsAre(1, 2, 3));
    EXPECT_THAT(mesh.GetVertexNeighbours(0), UnorderedElementsAre(1, 2, 3));
    const std::vector<BorderEdge> edges = mesh.GetEdges();
    // An edge between two faces is listed once for either direction, so four faces give twelve.
    ASSERT_EQ(edges.size(), 12u);
    for (const BorderEdge& edge : edges)
        EXPECT_EQ(edge.nOpposite, mesh.FindFaceByEdge(edge.nTo, edge.nFrom));
}

TEST(MeshTopology, AFlippedNeighbourIsNoNeighbour)
{
    // Both faces run from 1 to 2. With no face running from 2 to 1, that edge counts as a border
    // twice and makes six with the four outer ones.
    const Mesh mesh = MakeMesh({{0, 0, 0}, {1, 0, 0}, {0, 1, 0}, {1, 1, 0}}, {{0, 1, 2}, {1, 2, 3}});
    EXPECT_EQ(mesh.GetBorderEdges().size(), 6u);
    EXPECT_THAT(mesh.GetFaceNeighbours(0), IsEmpty());
}

TEST(MeshQueries, NearestVertex)
{
    Mesh mesh = MakeMesh({{0, 0, 0}, {2, 0, 0}, {0, 0, 4}, {2e6f, 0, 0}}, {});
    // The point is 1 away from both vertex 0 and vertex 1. The mesh prefers the lowest index, the
    // list whichever comes first in it, which is 1.
    EXPECT_EQ(mesh.FindNearestVertex(1, 0, 0), 0);
    EXPECT_EQ(FindNearestVertexInList(mesh, {1, 0, 0}, std::array{2, 1, 0}), 1);
    mesh.RemoveVertex(0);
    EXPECT_EQ(mesh.FindNearestVertex(0, 0, 0), 1);
    mesh.RemoveVertex(1);
    mesh.RemoveVertex(2);
    // Vertex 3 is still there, but at a distance of 2e6 it is out of reach and counts as none.
    EXPECT_EQ(mesh.FindNearestVertex(0, 0, 0), -1);
    EXPECT_EQ(FindNearestVertexInList(mesh, {}, {}), -1);
}

TEST(MeshQueries, NearestVerticesOfManyPoints)
{
    Mesh jaw = Fixtures::ToMesh(Fixtures::JawScan(5000, true));
    for (int v = 0; v < jaw.GetVertexCount(); v += 7)
        jaw.RemoveVertex(v);
    // Flat, and with many equal distances.
    Mesh board;
    for (int i = 0; i < 400; ++i)
        board.AddVertex(i % 20, i / 20, 3);
    const Mesh single = MakeMesh({{1, 2, 3}}, {});
    std::vector<Point> points{{1e5f, 0, 0}, {0, -1e7f, 0}, {NAN, 0, 0}, {INFINITY, 0, 0}};
    std::mt19937 random(2);
    std::uniform_int_distribution<int> place(-80, 80);
    for (int i = 0; i < 300; ++i)
        points.emplace_back(0.5f * place(random), 0.5f * place(random), 0.5f * place(random));
    // Ties, removed vertices, points out of reach, NAN and a mesh without vertices must all end as
    // they do in the single search, which serves as the reference.
    for (const Mesh& mesh : {jaw, board, single, Mesh()}) {
        const std::vector<int> nearest = FindNearestVertices(mesh, points);
        for (size_t i = 0; i < points.size(); ++i)
            EXPECT_EQ(nearest[i], mesh.FindNearestVertex(points[i])) << i;
    }
}

TEST(MeshQueries, Bounds)
{
    const Mesh mesh = MakeMesh({{0, 5, -1}, {2, 0, 3}}, {});
    EXPECT_EQ(GetMeshBounds(mesh), Bounds({0, 0, -1}, {2, 5, 3}));
    // Without vertices the box is inside out, its minimum above its maximum; callers can tell it
    // by that.
    EXPECT_EQ(GetVerticesBounds(mesh, {}), Bounds({1e6f, 1e6f, 1e6f}, {-1e6f, -1e6f, -1e6f}));
}

TEST(MeshQueries, RingsAndConnectedParts)
{
    // A strip: vertex i is joined to i + 1 and i + 2. One triangle lies apart.
    std::vector<Point> points;
    std::vector<std::array<int, 3>> faces;
    for (int i = 0; i < 10; ++i)
        points.emplace_back(0.5f * i, i % 2, 0);
    // Every other face swaps two corners, so that faces next to each other run along their common
    // edge in opposite directions.
    for (int i = 0; i < 8; ++i)
        faces.push_back(i % 2 ? std::array{i + 1, i, i + 2} : std::array{i, i + 1, i + 2});
    points.insert(points.end(), {{0, 0, 9}, {1, 0, 9}, {0, 1, 9}});
    faces.push_back({10, 11, 12});
    const Mesh mesh = MakeMesh(points, faces);

    std::unordered_set<int> ring;
    CollectVertexRing(mesh, 0, 1, ring);
    EXPECT_THAT(ring, UnorderedElementsAre(0, 1, 2));
    // Around a vertex of the first ring: what is there already doesn't block the way.
    CollectVertexRing(mesh, 1, 3, ring);
    // One step leads at most two vertices on, so three steps from 1 end at 7.
    EXPECT_THAT(ring, UnorderedElementsAre(0, 1, 2, 3, 4, 5, 6, 7));

    EXPECT_EQ(GetConnectedVertices(mesh, std::array{4}).size(), 10u);
    EXPECT_THAT(GetConnectedVertices(mesh, std::array{11}), UnorderedElementsAre(10, 11, 12));
    EXPECT_THAT(GetConnectedVertices(mesh, {}), IsEmpty());
}

TEST(MeshChanges, AreReportedForEachVertex)
{
    EXPECT_EQ(Mesh().GetChangesCsv(), "index,state,origin,position\n");
    Mesh mesh = MakeMesh({{1, 2.5f, -3}, {0, 0, 0}, {4, 0, 0}, {5, 0, 0}, {6, 0, 0}}, {});
    // Vertices 0 and 4 get no origin. That makes 0 an added one, while 4, added and removed again,
    // is left out of the report.
    for (int v : {1, 2, 3})
        mesh.GetVertex(v).ptOrigin = mesh.GetVertexPosition(v);
    // A move counts from about 0.001 on: 0.0009 is still unchanged, 0.0011 is moved.
    mesh.GetVertex(1).ptPosition.y = 0.0009f;
    mesh.GetVertex(2).ptPosition.y = 0.0011f;
    mesh.RemoveVertex(3);
    mesh.RemoveVertex(4);
    EXPECT_EQ(mesh.GetChangesCsv(), "index,state,origin,position\n"
                                    "0,added,,1.000000 2.500000 -3.000000\n"
                                    "1,unchanged,0.000000 0.000000 0.000000,0.000000 0.000900 0.000000\n"
                                    "2,moved,4.000000 0.000000 0.000000,4.000000 0.001100 0.000000\n"
                                    "3,deleted,5.000000 0.000000 0.000000,\n");
    // Written out without an exponent, this number has 39 digits before the point, so the text of
    // a point can be far longer than usual.
    EXPECT_EQ(PointToString({-3.4e38f, 0, NAN}).substr(0, 5), "-3399");
}

} // namespace
} // namespace Kiru::Mesh
