/*
 * Checks the path search between two vertices and its chained form through several, first on a
 * small strip whose paths can be worked out by hand, then on a generated jaw. There the expected
 * length comes from a slow search over the whole edge list, and the returned path must match that
 * length, run along edges of faces and have the right ends. The random vertices come from a fixed
 * seed, so a failure repeats.
 */
#include "kiru/mesh/findshortestpath.h"
#include "tests/support/fixtures/surfaces.h"

#include <gtest/gtest.h>

#include <limits>
#include <random>

namespace Kiru::Mesh
{
namespace
{

using Path = std::vector<int>;

/// Vertex i lies at x = i / 2, joined to i + 1 and i + 2; vertices 10 to 12 are a triangle apart.
Mesh MakeStrip()
{
    Fixtures::Surface strip;
    for (int i = 0; i < 10; ++i)
        strip.points.emplace_back(0.5f * i, i % 2, 0);
    for (int i = 0; i < 8; ++i)
        strip.faces.push_back({i, i + 1, i + 2});
    return Fixtures::ToMesh(Fixtures::Join(strip, {{{0, 0, 9}, {1, 0, 9}, {0, 1, 9}}, {{0, 1, 2}}}));
}

double GetLength(const Mesh& mesh, const Path& path)
{
    double length = 0;
    for (size_t i = 1; i < path.size(); ++i)
        length += mesh.GetVertexDistance(path[i - 1], path[i]);
    return length;
}

TEST(FindShortestPath, FollowsTheEdges)
{
    Mesh mesh = MakeStrip();
    // Steps of two cost 1 and steps of one about 1.118, so 0 to 6 takes three steps of two. Start
    // and end are both written even if they are equal, hence {5, 5}.
    EXPECT_EQ(FindShortestPath(mesh, 0, 6), (Path{0, 2, 4, 6}));
    EXPECT_EQ(FindShortestPath(mesh, 3, 2), (Path{3, 2}));
    EXPECT_EQ(FindShortestPath(mesh, 5, 5), (Path{5, 5}));
    EXPECT_EQ(FindShortestPath(mesh, 0, 11), Path());
    EXPECT_EQ(FindShortestPath(mesh, 0, 99), Path());
    EXPECT_EQ(FindShortestPath(mesh, -1, 0), Path());
    mesh.RemoveVertex(4);
    EXPECT_EQ(FindShortestPath(mesh, 0, 4), Path());
    EXPECT_EQ(FindShortestPath(mesh, 0, 6), Path()) << "3 and 5 are joined through the faces of 4 only";
}

TEST(FindShortestPath, ThroughSeveralVertices)
{
    const Mesh mesh = MakeStrip();
    // Legs are joined without repeating the vertex they share, and a closed path leaves out the
    // return to its start: from 6 it goes back over 4 and 2, and 0 isn't written again. One leg
    // without a path empties the whole result.
    const struct {
        Path vertices;
        bool closed;
        Path path;
    } cases[] = {
        {{0, 4, 6}, false, {0, 2, 4, 6}},
        {{0, 4, 6}, true, {0, 2, 4, 6, 4, 2}},
        {{3}, false, {3}},
        {{3}, true, {3}},
        {{2, 2, 4}, false, {2, 2, 4}},
        {{0, 11, 2}, false, {}},
        {{99}, false, {}},
        {{}, true, {}},
    };
    for (const auto& [vertices, closed, path] : cases)
        EXPECT_EQ(FindPathThroughVertices(mesh, vertices, closed), path);
}

TEST(FindShortestPath, IsTheShortestOnAJaw)
{
    const Mesh mesh = Fixtures::ToMesh(Fixtures::JawScan(4000, false));
    const std::vector<BorderEdge> edges = mesh.GetEdges();
    std::mt19937 random(4);
    std::uniform_int_distribution<int> anyVertex(0, mesh.GetVertexCount() - 1);
    for (int round = 0; round < 5; ++round) {
        const int from = anyVertex(random), to = anyVertex(random);
        // Lengths from the start, improved along all edges until nothing changes.
        std::vector<double> lengths(mesh.GetVertexCount(), std::numeric_limits<double>::infinity());
        lengths[from] = 0;
        for (bool changed = true; changed;) {
            changed = false;
            for (const BorderEdge& edge : edges) {
                // A border edge is listed in one direction but can be walked in both.
                for (const auto& [a, b] :
                     {std::pair(edge.nFrom, edge.nTo), std::pair(edge.nTo, edge.nFrom)}) {
                    // From a vertex not reached yet the sum is infinite and not less than
                    // infinity, so lengths spread outwards from the start.
                    const double length = lengths[a] + mesh.GetVertexDistance(a, b);
                    changed |= length < lengths[b];
                    lengths[b] = std::min(lengths[b], length);
                }
            }
        }
        const Path path = FindShortestPath(mesh, from, to);
        ASSERT_FALSE(path.empty());
        EXPECT_EQ(path.front(), from);
        EXPECT_EQ(path.back(), to);
        for (size_t i = 1; i < path.size(); ++i)
            EXPECT_TRUE(mesh.FindFaceByEdge(path[i - 1], path[i]) >= 0 ||
                        mesh.FindFaceByEdge(path[i], path[i - 1]) >= 0);
        EXPECT_NEAR(GetLength(mesh, path), lengths[to], 1e-3);
    }
}

} // namespace
} // namespace Kiru::Mesh
