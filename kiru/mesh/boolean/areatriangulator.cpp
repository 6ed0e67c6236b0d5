#include "kiru/mesh/boolean/areatriangulator.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace Kiru::Mesh::Boolean
{

void AreaTriangulator::Triangulate2D(std::vector<PolygonLoop>& loops)
{
    triangles.clear();
    for (PolygonLoop& loop : loops)
        CleanPolygon(loop);
    std::erase_if(loops, [](const PolygonLoop& loop) { return loop.size() < 3; });
    if (loops.size() == 1 && loops[0].size() == 3) {
        triangles.push_back({loops[0][0], loops[0][1], loops[0][2]});
        return;
    }
    std::vector<Area> areas = SortHolesIntoAreas(loops);
    for (Area& area : areas)
        Fill(area);
}

/// Takes out corners that lie where their neighbour does, and spikes without width, which flush surfaces
/// leave. Flat triangles fill the place, so that the sides stay.
void AreaTriangulator::CleanPolygon(PolygonLoop& loop)
{
    const auto isWorthless = [&](uint32_t before, uint32_t at, uint32_t after) {
        constexpr double Width = 1e-5;
        const Point2D &a = points[before], &b = points[at], &c = points[after];
        const double first = std::hypot(a.x - b.x, a.y - b.y), second = std::hypot(c.x - b.x, c.y - b.y);
        return std::abs(GetArea(a, b, c)) <= Width * std::max(first, second) &&
               (a.x - b.x) * (c.x - b.x) + (a.y - b.y) * (c.y - b.y) >= 0;
    };
    for (size_t unchanged = 0, i = 0; loop.size() > 3 && unchanged < loop.size();) {
        i %= loop.size();
        const uint32_t a = loop[(i + loop.size() - 1) % loop.size()], b = loop[i],
                       c = loop[(i + 1) % loop.size()];
        if (!isWorthless(a, b, c)) {
            ++i;
            ++unchanged;
            continue;
        }
        triangles.push_back({a, b, c});
        loop.erase(loop.begin() + static_cast<std::ptrdiff_t>(i));
        unchanged = 0;
        i += loop.size() - 1;
    }
}

AreaTriangulator::Area AreaTriangulator::Measure(PolygonLoop& loop) const
{
    Area area;
    area.loop.swap(loop);
    const Point2D& origin = points[area.loop[0]];
    area.lower = area.upper = origin;
    for (size_t i = 1; i < area.loop.size(); ++i) {
        const Point2D& p = points[area.loop[i]];
        area.dSize += GetArea(origin, points[area.loop[i - 1]], p);
        area.lower = {std::min(area.lower.x, p.x), std::min(area.lower.y, p.y)};
        area.upper = {std::max(area.upper.x, p.x), std::max(area.upper.y, p.y)};
    }
    return area;
}

bool AreaTriangulator::IsInside(const Point2D& p, const Area& area) const
{
    if (p.x < area.lower.x || p.x > area.upper.x || p.y < area.lower.y || p.y > area.upper.y)
        return false;
    bool bInside = false;
    const Point2D* pFrom = &points[area.loop.back()];
    for (const uint32_t corner : area.loop) {
        const Point2D* pTo = &points[corner];
        if ((pFrom->y > p.y) != (pTo->y > p.y) &&
            p.x < pFrom->x + (pTo->x - pFrom->x) * (p.y - pFrom->y) / (pTo->y - pFrom->y))
            bInside = !bInside;
        pFrom = pTo;
    }
    return bInside;
}

/// A loop that runs against what encloses it is a hole, of the smallest area around it.
std::vector<AreaTriangulator::Area>
AreaTriangulator::SortHolesIntoAreas(std::vector<PolygonLoop>& loops) const
{
    std::vector<Area> areas;
    for (PolygonLoop& loop : loops)
        areas.push_back(Measure(loop));
    std::sort(areas.begin(), areas.end(),
              [](const Area& a, const Area& b) { return std::abs(a.dSize) > std::abs(b.dSize); });

    for (size_t i = 1; i < areas.size(); ++i) {
        const bool bForward = areas[i].dSize >= 0;
        int enclosedBy = 0;
        Area* pArea = nullptr;
        for (size_t j = 0; j < i; ++j) {
            if (!IsInside(points[areas[i].loop[0]], areas[j]))
                continue;
            const bool bSameWay = (areas[j].dSize >= 0) == bForward;
            enclosedBy += bSameWay ? 1 : -1;
            if (!bSameWay && !areas[j].bHole)
                pArea = &areas[j];
        }
        if (enclosedBy < 0 && pArea) {
            areas[i].bHole = true;
            pArea->holes.push_back(areas[i].loop);
        }
    }
    std::erase_if(areas, [](const Area& area) { return area.bHole; });
    return areas;
}

void AreaTriangulator::Fill(Area& area)
{
    const bool bReversed = area.dSize < 0;
    if (bReversed) {
        std::reverse(area.loop.begin(), area.loop.end());
        for (PolygonLoop& hole : area.holes)
            std::reverse(hole.begin(), hole.end());
    }

    // Each hole starts at its rightmost corner. The holes farther right are part of the area by then, so the
    // way to the right ends at the area in any case.
    const auto isLeft = [&](uint32_t a, uint32_t b) { return points[a].x < points[b].x; };
    for (PolygonLoop& hole : area.holes)
        std::rotate(hole.begin(), std::max_element(hole.begin(), hole.end(), isLeft), hole.end());
    std::sort(area.holes.begin(), area.holes.end(),
              [&](const PolygonLoop& a, const PolygonLoop& b) { return isLeft(b[0], a[0]); });
    for (const PolygonLoop& hole : area.holes)
        MergeLoopIntoArea(hole, area.loop);

    const size_t first = triangles.size();
    clipper_.Clip(points, area.loop, triangles);
    for (size_t i = first; bReversed && i < triangles.size(); ++i)
        std::swap(triangles[i][0], triangles[i][2]);
}

/// Joins a hole to the area by a bridge, which both sides of the joined loop run along.
void AreaTriangulator::MergeLoopIntoArea(const PolygonLoop& hole, PolygonLoop& area) const
{
    const size_t end = FindBridgeEnd(points[hole[0]], area);
    PolygonLoop inserted(hole);
    inserted.push_back(hole[0]);
    inserted.push_back(area[end]);
    area.insert(area.begin() + static_cast<std::ptrdiff_t>(end) + 1, inserted.begin(), inserted.end());
}

/// A corner of the area that can be seen from a point within.
size_t AreaTriangulator::FindBridgeEnd(const Point2D& p, const PolygonLoop& area) const
{
    // The first side to the right; the area lies left of its sides, so it runs upwards.
    const auto at = [&](size_t i) -> const Point2D& { return points[area[i % area.size()]]; };
    size_t end = area.size();
    Point2D hit{std::numeric_limits<double>::infinity(), p.y};
    for (size_t i = 0; i < area.size(); ++i) {
        const Point2D &a = at(i), &b = at(i + 1);
        if (!(a.y <= p.y && b.y > p.y))
            continue;
        const double x = a.x + (b.x - a.x) * (p.y - a.y) / (b.y - a.y);
        if (x >= p.x && x < hit.x) {
            hit.x = x;
            end = a.x > b.x ? i : (i + 1) % area.size();
        }
    }
    if (end == area.size()) {
        // Only for a loop that rounding has pushed out of its area.
        const auto getDistance = [&](uint32_t corner) {
            return std::hypot(points[corner].x - p.x, points[corner].y - p.y);
        };
        return static_cast<size_t>(
            std::min_element(area.begin(), area.end(),
                             [&](uint32_t a, uint32_t b) { return getDistance(a) < getDistance(b); }) -
            area.begin());
    }

    // That side's farther end is in sight unless other corners stand before it; then the one nearest to the
    // way is. A corner that occurs twice counts where the area opens towards the point.
    const Point2D farEnd = at(end);
    double smallestSlope = std::numeric_limits<double>::infinity();
    for (size_t i = 0; i < area.size(); ++i) {
        const Point2D& q = at(i);
        if (q.x < p.x || std::abs(q.y - p.y) > std::abs(farEnd.y - p.y))
            continue;
        const double first = GetArea(p, hit, q), second = GetArea(hit, farEnd, q),
                     third = GetArea(farEnd, p, q);
        if (!(first >= 0 && second >= 0 && third >= 0) && !(first <= 0 && second <= 0 && third <= 0))
            continue;
        const Point2D &before = at(i + area.size() - 1), &after = at(i + 1);
        const double atFirst = GetArea(before, q, p), atSecond = GetArea(q, after, p);
        const bool bConvex = GetArea(before, q, after) > 0;
        if (bConvex ? !(atFirst > 0 && atSecond > 0) : atFirst < 0 && atSecond < 0)
            continue;
        const double slope = std::abs(q.y - p.y) / std::max(q.x - p.x, std::numeric_limits<double>::min());
        if (slope < smallestSlope || (slope == smallestSlope && q.x < at(end).x)) {
            smallestSlope = slope;
            end = i;
        }
    }
    return end;
}

} // namespace Kiru::Mesh::Boolean
