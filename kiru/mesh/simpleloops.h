#pragma once

#include <ranges>
#include <span>
#include <unordered_map>
#include <vector>

namespace Kiru::Mesh
{

/// Walks along a path of vertices. Each time it comes back to one, the loop since then is cut off and visited
/// as a span, which has no vertex twice. Returns what is left of the path.
template <typename Path, typename Visit>
auto CutOffLoops(const Path& path, const Visit& visit)
{
    using Index = std::ranges::range_value_t<Path>;
    std::vector<Index> open;
    std::unordered_map<Index, size_t> places;
    for (const Index v : path) {
        const auto [place, bNew] = places.try_emplace(v, open.size());
        if (bNew) {
            open.push_back(v);
            continue;
        }
        const size_t nFirst = place->second;
        visit(std::span<const Index>(open).subspan(nFirst));
        for (; open.size() > nFirst + 1; open.pop_back())
            places.erase(open.back());
    }
    return open;
}

} // namespace Kiru::Mesh
