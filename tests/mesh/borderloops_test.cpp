/*
 * Checks how GetBorderLoops chains directed border edges into loops, and which loop GetLongestLoop
 * picks. Borders are written as plain pairs of vertex numbers; MakeEdges and GetLoops translate to
 * and from the real edge type. Small cases fix the exact order of the output, and random ones
 * compare it with a slow search that follows the same rules.
 */
#include "kiru/mesh/borderloops.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <deque>
#include <random>

namespace Kiru::Mesh
{
namespace
{

using Edges = std::vector<std::pair<int, int>>;

std::vector<BorderEdge> MakeEdges(const Edges& ends)
{
    std::vector<BorderEdge> edges;
    // The third value numbers the edges 0, 1, 2 in the order of the list. GetLoops drops it again
    // and compares only the ends.
    for (const auto& [from, to] : ends)
        edges.push_back({from, to, static_cast<int>(edges.size()), -1});
    return edges;
}

std::vector<Edges> GetLoops(const Edges& ends)
{
    std::vector<Edges> loops;
    for (const BorderLoop& loop : GetBorderLoops(MakeEdges(ends))) {
        loops.emplace_back();
        for (const BorderEdge& edge : loop)
            loops.back().emplace_back(edge.nFrom, edge.nTo);
    }
    return loops;
}

TEST(BorderLoops, ChainEdgesInTheirOrder)
{
    const std::pair<Edges, std::vector<Edges>> cases[] = {
        {{}, {}},
        // The edge that closes a ring fits both ends and goes to the front.
        {{{0, 1}, {1, 2}, {2, 0}}, {{{2, 0}, {0, 1}, {1, 2}}}},
        {{{1, 2}, {0, 1}, {2, 0}}, {{{2, 0}, {0, 1}, {1, 2}}}},
        {{{0, 1}, {5, 6}, {6, 5}, {1, 0}}, {{{1, 0}, {0, 1}}, {{6, 5}, {5, 6}}}},
        {{{0, 1}, {1, 2}}, {{{0, 1}, {1, 2}}}},
        {{{4, 5}, {3, 4}, {2, 3}}, {{{2, 3}, {3, 4}, {4, 5}}}},
        // Two rings that touch in vertex 0 can come out as one loop.
        {{{1, 2}, {2, 0}, {0, 3}, {3, 4}, {4, 0}, {0, 1}},
         {{{0, 1}, {1, 2}, {2, 0}, {0, 3}, {3, 4}, {4, 0}}}},
    };
    for (const auto& [edges, loops] : cases)
        EXPECT_EQ(GetLoops(edges), loops);
}

/// Walks the list again and again, as slow as it is plain.
std::vector<Edges> GetLoopsBySearching(Edges left)
{
    std::vector<Edges> loops;
    while (!left.empty()) {
        // The first edge left starts a loop. From (0, 1), (1, 2), (2, 0) the chain takes (1, 2) at
        // its back, then (2, 0) at its front, which gives (2, 0), (0, 1), (1, 2).
        std::deque<std::pair<int, int>> chain{left.front()};
        left.erase(left.begin());
        for (bool moved = true; moved;) {
            moved = false;
            for (size_t i = 0; i < left.size();) {
                // The front is tried before the back. An edge that fits both must go to the front,
                // or the order would differ from the one expected above.
                if (left[i].second == chain.front().first)
                    chain.push_front(left[i]);
                else if (left[i].first == chain.back().second)
                    chain.push_back(left[i]);
                else {
                    ++i;
                    continue;
                }
                // The next edge slides into place i, so i stays. Edges passed over earlier may fit
                // the longer chain, hence another pass after any move.
                left.erase(left.begin() + static_cast<std::ptrdiff_t>(i));
                moved = true;
            }
        }
        loops.emplace_back(chain.begin(), chain.end());
    }
    return loops;
}

TEST(BorderLoops, AgreeWithAPlainSearchOnTangledBorders)
{
    std::mt19937 random(11);
    for (int round = 0; round < 300; ++round) {
        // From 4 to 23 vertices with 1 to 50 edges, so that vertices with several ways on,
        // repeated edges and edges from a vertex to itself can turn up.
        std::uniform_int_distribution<int> vertex(0, 3 + round % 20);
        Edges edges(1 + round % 50);
        for (auto& [from, to] : edges) {
            from = vertex(random);
            to = vertex(random);
        }
        EXPECT_EQ(GetLoops(edges), GetLoopsBySearching(edges));
    }
}

TEST(BorderLoops, TheLongestIsTheFirstOfEqualOnes)
{
    const auto loops =
        GetBorderLoops(MakeEdges({{0, 1}, {1, 0}, {2, 3}, {3, 4}, {4, 2}, {5, 6}, {6, 7}, {7, 5}}));
    // The loops have 2, 3 and 3 edges, so the second one wins over the equally long third.
    EXPECT_EQ(GetLongestLoop(loops), loops[1]);
    EXPECT_TRUE(GetLongestLoop({}).empty());
}

} // namespace
} // namespace Kiru::Mesh
