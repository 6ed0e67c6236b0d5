#include "kiru/mesh/borderloops.h"

#include <algorithm>
#include <cstdint>
#include <deque>
#include <numeric>

namespace Kiru::Mesh
{

namespace
{

/// The edges that are left, ordered by one of their ends and then by their place in the list.
class EdgesByEnd
{
public:
    EdgesByEnd(const std::vector<BorderEdge>& edges, int BorderEdge::*end)
        : vecKeys(edges.size()), vecNext(edges.size() + 1), vecRank(edges.size())
    {
        for (size_t i = 0; i < edges.size(); ++i)
            vecKeys[i] = MakeKey(edges[i].*end, i);
        std::sort(vecKeys.begin(), vecKeys.end());
        std::iota(vecNext.begin(), vecNext.end(), 0);
        for (size_t i = 0; i < vecKeys.size(); ++i)
            vecRank[static_cast<uint32_t>(vecKeys[i])] = i;
    }

    /// The first edge at this vertex that stands at nPlace or later, or the number of edges.
    size_t Find(int vertex, size_t nPlace)
    {
        const uint64_t key = MakeKey(vertex, nPlace);
        const size_t found =
            SkipTaken(std::lower_bound(vecKeys.begin(), vecKeys.end(), key) - vecKeys.begin());
        if (found == vecKeys.size() || vecKeys[found] >> 32 != key >> 32)
            return vecKeys.size();
        return static_cast<uint32_t>(vecKeys[found]);
    }
    void Take(size_t edge) { vecNext[vecRank[edge]] = vecRank[edge] + 1; }

private:
    static uint64_t MakeKey(int vertex, size_t nPlace)
    {
        return static_cast<uint64_t>(static_cast<uint32_t>(vertex)) << 32 | nPlace;
    }
    size_t SkipTaken(size_t i)
    {
        while (vecNext[i] != i)
            i = vecNext[i] = vecNext[vecNext[i]];
        return i;
    }

    std::vector<uint64_t> vecKeys;
    std::vector<size_t> vecNext;
    std::vector<size_t> vecRank;
};

} // namespace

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
