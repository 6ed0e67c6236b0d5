/*
 * Seen along toRoots, the cusps are put in order around the arch, and wherever two successive
 * places of that row lie far enough apart, the straight line between them is searched for the spot
 * farthest from any sample of the surface. A spot with enough emptiness around it becomes a hole,
 * and the border nearest to it becomes its rim. Distances are measured on flattened points, so
 * height plays no part until the middle of a hole gets it back.
 */
#include "kiru/surface/skippedteeth.h"

#include "kiru/math/boundingbox.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/jawstance.h"
#include "kiru/utils/disjointsets.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>
#include <optional>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// Seen from above.
Point Flatten(const Point& place, const Vector& toRoots)
{
    // Takes away the part along toRoots, which has to be of unit length for this.
    return place - toRoots * static_cast<float>(toRoots.Dot(place));
}

/// The middle of what bites in each direction from within the arch, from one end of it to the other.
std::vector<Point> FindRow(std::span<const Cusp> cusps, const Vector& toRoots, const JawStance& stance)
{
    constexpr size_t Sectors = 120;
    Math::BoundingBox arch;
    for (const Cusp& cusp : cusps)
        &cusp == cusps.data() ? arch.Set(cusp.place) : arch.Extend(cusp.place);
    const Point middle = Flatten(arch.GetCenter(), toRoots);
    const Vector toFront = stance.GetWayToFront(), toSide = toRoots.Cross(toFront);
    std::array<std::vector<Point>, Sectors> sectors;
    for (const Cusp& cusp : cusps) {
        const Point place = Flatten(cusp.place, toRoots);
        const Vector way = place - middle;
        // The front is at 0.5 and the cut between 0 and 1 at the back, so the sectors run through
        // the arch from end to end. A quarter turn towards toSide gives 0.25 + 0.5 = 0.75, sector
        // 90 of 120.
        const double fTurn = std::atan2(way.Dot(toSide), way.Dot(toFront)) / (2 * std::numbers::pi) + 0.5;
        // Straight to the back the turn may be exactly 1, which would be sector 120.
        sectors[std::min(static_cast<size_t>(fTurn * Sectors), Sectors - 1)].push_back(place);
    }
    std::vector<Point> row;
    for (std::vector<Point>& places : sectors) {
        if (places.empty())
            continue;
        // The median by distance from the middle, so that a single stray cusp doesn't pull the row
        // aside.
        const auto half = places.begin() + std::ssize(places) / 2;
        std::ranges::nth_element(places, half, {},
                                 [&](const Point& place) { return place.Distance(middle); });
        row.push_back(*half);
    }
    return row;
}

/// The vertices of the border that comes nearest to a place, seen from above.
std::vector<uint32_t> FindRim(std::span<const Vertex> vertices, std::span<const Face> faces,
                              const Point& place, const Vector& toRoots)
{
    const auto nVertices = static_cast<uint32_t>(vertices.size());
    Utils::DisjointSets borders(nVertices);
    std::vector<uint32_t> onBorder;
    EdgeTable(faces, nVertices).VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide>) {
        borders.Join(a, b);
        onBorder.insert(onBorder.end(), {a, b});
    });
    const auto getDistance = [&](uint32_t v) {
        return Flatten(vertices[v].ptPosition, toRoots).Distance(place);
    };
    const auto nearest = std::ranges::min_element(onBorder, {}, getDistance);
    if (nearest == onBorder.end())
        return {};
    // Read before the sort, which moves other vertices to where the iterator points.
    const uint32_t nBorder = borders.Find(*nearest);
    // A vertex comes once with each of its border edges, so it is there at least twice.
    std::ranges::sort(onBorder);
    onBorder.erase(std::ranges::unique(onBorder).begin(), onBorder.end());
    std::erase_if(onBorder, [&](uint32_t v) { return borders.Find(v) != nBorder; });
    return onBorder;
}

} // namespace

std::vector<RoundHole> FindSkippedTeeth(std::span<const Vertex> vertices, std::span<const Face> faces,
                                        std::span<const Point> samples, std::span<const Cusp> cusps,
                                        const Vector& toRoots, const JawStance& stance)
{
    // In millimetres: from one neighbour to the other, and around the place that is farthest from anything.
    // The sides of the neighbours and gum before the row make that less than half a tooth.
    constexpr float LeastGap = 4, WidestGap = 26, LeastAround = 1.6f, Farthest = 8, Step = 0.5f;
    if (cusps.empty())
        return {};
    const std::vector<Point> row = FindRow(cusps, toRoots, stance);
    // Made at the first gap of a fitting width and kept for the others; many rows need none.
    std::optional<Mesh::VertexCells> cells;
    std::vector<RoundHole> found;
    for (size_t i = 1; i < row.size(); ++i) {
        const Vector way = row[i] - row[i - 1];
        const auto fGap = static_cast<float>(way.Length());
        if (fGap < LeastGap || fGap > WidestGap)
            continue;
        if (!cells) {
            std::vector<Point> places;
            for (const Point& place : samples)
                places.push_back(Flatten(place, toRoots));
            cells.emplace(places);
        }
        float fAround = 0;
        Point middle;
        for (float fAt = Step; fAt < fGap; fAt += Step) {
            const Point place = row[i - 1] + way * (fAt / fGap);
            // With nothing in reach the distance counts as Farthest, and the first of several such
            // places is kept.
            float fNearest = Farthest;
            cells->VisitWithin(place, Farthest, [&](uint32_t, const Vector& toSample) {
                fNearest = std::min(fNearest, static_cast<float>(toSample.Length()));
            });
            if (fNearest > fAround) {
                fAround = fNearest;
                middle = place;
            }
        }
        if (fAround < LeastAround)
            continue;
        // As high as the teeth beside it.
        RoundHole& hole = found.emplace_back();
        // The flattened middle has no part along toRoots, so that of the first cusp is added, the
        // same for each hole.
        hole.middle = middle + toRoots * toRoots.Dot(cusps.front().place);
        hole.rim = FindRim(vertices, faces, middle, toRoots);
    }
    return found;
}

} // namespace Kiru::Geometry
