#include "kiru/surface/placeswithin.h"

#include "kiru/surface/columngrid.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <atomic>
#include <numeric>

namespace Kiru::Geometry
{

using Math::Point;

std::vector<uint8_t> FindPlacesWithin(std::span<const Point> places, std::span<const Vertex> vertices,
                                      std::span<const Face> faces)
{
    std::vector<uint32_t> order(places.size());
    std::iota(order.begin(), order.end(), 0);
    const auto getX = [&places](uint32_t i) { return places[i].x; };
    std::ranges::sort(order, {}, getX);
    // How many solids begin above each place, less those that end there.
    std::vector<int> depths(places.size());
    constexpr size_t BlockSize = 20'000;
    Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
        for (const Face& face : faces.subspan(begin, end - begin)) {
            const Point &a = vertices[face.nVertices[0]].ptPosition,
                        &b = vertices[face.nVertices[1]].ptPosition,
                        &c = vertices[face.nVertices[2]].ptPosition;
            const auto [xLow, xHigh] = std::minmax({a.x, b.x, c.x});
            const auto [yLow, yHigh] = std::minmax({a.y, b.y, c.y});
            for (auto i = std::ranges::lower_bound(order, xLow, {}, getX); i != order.end(); ++i) {
                const Point& p = places[*i];
                if (p.x > xHigh)
                    break;
                if (p.y < yLow || p.y > yHigh)
                    continue;
                if (const auto crossing = FindCrossing(a, b, c, p.x, p.y); crossing && crossing->z > p.z)
                    std::atomic_ref(depths[*i]) += crossing->bBegins ? 1 : -1;
            }
        }
    });
    std::vector<uint8_t> within(places.size());
    std::ranges::transform(depths, within.begin(), [](int nDepth) { return nDepth != 0; });
    return within;
}

} // namespace Kiru::Geometry
