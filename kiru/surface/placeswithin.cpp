/*
 * Tells which places lie inside a solid by looking from each one straight up along z and counting
 * the faces met there. A face where a solid begins adds one, a face where it ends takes one off,
 * and any sum but 0 means inside. The places are sorted once; then blocks of faces run in
 * parallel, look up the places within their own extent in x and y, and add to shared counters. The
 * second function picks the faces that can matter and leaves the counting to the first.
 */
#include "kiru/surface/placeswithin.h"

#include "kiru/surface/columngrid.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <atomic>
#include <cfloat>
#include <cmath>
#include <compare>

namespace Kiru::Geometry
{

using Math::Point;

std::vector<uint8_t> FindPlacesWithin(std::span<const Point> places, std::span<const Vertex> vertices,
                                      std::span<const Face> faces)
{
    // In strips of so many millimetres along y: a face meets few of them, and few places in each.
    constexpr float Width = 0.25f;
    struct Entry {
        float fStrip, y;
        uint32_t nPlace;
        auto operator<=>(const Entry&) const = default;
    };
    // Rounds down below 0 as well, so that all strips are equally wide: -0.1 falls in strip -1,
    // not in 0.
    const auto getStrip = [](float x) { return std::floor(x / Width); };
    std::vector<Entry> order;
    order.reserve(places.size());
    // Most faces of a jaw are far from the places in one tooth.
    float xFirst = FLT_MAX, xLast = -FLT_MAX, yFirst = FLT_MAX, yLast = -FLT_MAX;
    for (const Point& p : places) {
        order.push_back({getStrip(p.x), p.y, static_cast<uint32_t>(order.size())});
        xFirst = std::min(xFirst, p.x);
        xLast = std::max(xLast, p.x);
        yFirst = std::min(yFirst, p.y);
        yLast = std::max(yLast, p.y);
    }
    std::ranges::sort(order);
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
            if (xHigh < xFirst || xLow > xLast || yHigh < yFirst || yLow > yLast)
                continue;
            // Entries compare by strip, then y, then number, so this finds the first place of the
            // face's first strip that isn't before yLow, or else one in a later strip.
            auto i = std::ranges::lower_bound(order, Entry{getStrip(xLow), yLow, 0});
            while (i != order.end() && i->fStrip <= getStrip(xHigh)) {
                if (i->y < yLow || i->y > yHigh) {
                    // A face from x = 0.1 to 0.6 meets strips 0 to 2. In each the search jumps
                    // ahead to yLow and, once past yHigh, beyond the last entry of the strip. Both
                    // targets come after i, so the loop moves on every time.
                    const Entry next =
                        i->y < yLow ? Entry{i->fStrip, yLow, 0} : Entry{i->fStrip, FLT_MAX, UINT32_MAX};
                    i = std::lower_bound(i, order.end(), next);
                    continue;
                }
                const uint32_t nPlace = i++->nPlace;
                const Point& p = places[nPlace];
                const auto crossing = FindCrossing(a, b, c, p.x, p.y);
                // Seen from inside, a solid only ends above, which gives -1; one that lies wholly
                // above gives 1 - 1 = 0. Faces of several blocks may be above the same place,
                // hence the atomic sum.
                if (crossing && crossing->z > p.z)
                    std::atomic_ref(depths[nPlace]) += crossing->bBegins ? 1 : -1;
            }
        }
    });
    std::vector<uint8_t> within(places.size());
    std::ranges::transform(depths, within.begin(), [](int nDepth) { return nDepth != 0; });
    return within;
}

std::vector<uint8_t> FindPlacesWithin(std::span<const Point> places, const Mesh::BoxHierarchy& hierarchy,
                                      std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // The box below starts from the first place, so there has to be one.
    if (places.empty())
        return {};
    Math::BoundingBox above(places.front(), places.front(), 0);
    for (const Point& p : places)
        above.Extend(p);
    // Faces count at any height above a place. Those that miss this box are beside or below all
    // the places and would add nothing.
    above.ptMax.z = FLT_MAX;
    std::vector<Face> facesAbove;
    hierarchy.Visit([&above](const Math::BoundingBox& box) { return above.Overlaps(box); },
                    [&](uint32_t f) { facesAbove.push_back(faces[f]); });
    return FindPlacesWithin(places, vertices, facesAbove);
}

} // namespace Kiru::Geometry
