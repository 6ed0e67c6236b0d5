#pragma once

#include <algorithm>
#include <cstdint>
#include <numeric>
#include <vector>

namespace Kiru::Mesh
{

/// The places of the edges in a list, by the vertex at one of their ends, until they are taken.
class EdgesByEnd
{
public:
    template <typename Edge, typename Index>
    EdgesByEnd(const std::vector<Edge>& edges, Index Edge::*end)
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
    size_t Find(uint32_t vertex, size_t nPlace = 0)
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
    static uint64_t MakeKey(uint32_t vertex, size_t nPlace) { return uint64_t{vertex} << 32 | nPlace; }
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

} // namespace Kiru::Mesh
