#include "kiru/mesh/borderloops.h"

#include "kiru/mesh/edgesbyend.h"

#include <algorithm>
#include <cstdint>
#include <deque>
#include <numeric>

namespace Kiru::Mesh
{

std::vector<BorderLoop> GetBorderLoops(const std::vector<BorderEdge>& edges)
{
    // A loop grows at both ends by the next fitting edge of the list, again and again from its beginning; an
    // edge that fits both ends goes to the front. Which edges form a loop where borders touch depends on it.
    std::vector<BorderLoop> loops;
    EdgesByEnd byStart(edges, &BorderEdge::nFrom);
    EdgesByEnd byEnd(edges, &BorderEdge::nTo);
    std::vector<bool> taken(edges.size());
    const auto take = [&](size_t edge) {
        taken[edge] = true;
        byStart.Take(edge);
        byEnd.Take(edge);
    };

    for (size_t first = 0; first < edges.size(); ++first) {
        if (taken[first])
            continue;
        std::deque<BorderEdge> chain{edges[first]};
        take(first);
        for (size_t place = 0;;) {
            const size_t before = byEnd.Find(chain.front().nFrom, place);
            const size_t after = byStart.Find(chain.back().nTo, place);
            const size_t next = std::min(before, after);
            if (next == edges.size()) {
                if (place == 0)
                    break;
                place = 0;
                continue;
            }
            if (next == before)
                chain.push_front(edges[next]);
            else
                chain.push_back(edges[next]);
            take(next);
            place = next + 1;
        }
        loops.emplace_back(chain.begin(), chain.end());
    }
    return loops;
}

BorderLoop GetLongestLoop(const std::vector<BorderLoop>& loops)
{
    const auto longest = std::max_element(loops.begin(), loops.end(),
                                          [](const auto& a, const auto& b) { return a.size() < b.size(); });
    return longest == loops.end() ? BorderLoop() : *longest;
}

} // namespace Kiru::Mesh
