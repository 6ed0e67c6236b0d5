#include "kiru/mesh/boolean/facefiller.h"

#include "kiru/mesh/boolean/lists.h"

#include <limits>
#include <numbers>

namespace Kiru::Mesh::Boolean
{

void FaceFiller::NumberVertices()
{
    std::sort(sides.begin(), sides.end());
    vertices_.clear();
    for (const Side& side : sides)
        vertices_.insert(vertices_.end(), {side.first, side.second});
    SortUnique(vertices_);
    const auto getNumber = [&](uint32_t v) {
        return static_cast<uint32_t>(std::lower_bound(vertices_.begin(), vertices_.end(), v) -
                                     vertices_.begin());
    };
    for (Side& side : sides)
        side = {getNumber(side.first), getNumber(side.second)};
}

/// Into a plane in which the face runs counter-clockwise.
Point2D FaceFiller::Flatten(const Math::PointD& p, const Math::VectorD& normal)
{
    const double x = std::abs(normal.x), y = std::abs(normal.y), z = std::abs(normal.z);
    Point2D flat{p.x, p.y};
    double direction = normal.z;
    if (x >= y && x >= z) {
        flat = {p.y, p.z};
        direction = normal.x;
    } else if (y >= z) {
        flat = {p.z, p.x};
        direction = normal.y;
    }
    if (direction < 0)
        std::swap(flat.x, flat.y);
    return flat;
}

/// Into closed loops. As many sides end at a vertex as begin there, so none stays over.
void FaceFiller::FollowSides()
{
    areas_.clear();
    used_.assign(sides.size(), 0);
    for (size_t first = 0; first < sides.size(); ++first) {
        if (used_[first])
            continue;
        PolygonLoop& loop = areas_.emplace_back();
        size_t side = first;
        do {
            used_[side] = 1;
            loop.push_back(sides[side].first);
            side = GetNextSide(sides[side], first);
        } while (side != first);
    }
}

/// Of several ways on the sharpest turn into the area, so that areas that touch at a vertex stay apart.
size_t FaceFiller::GetNextSide(const Side& side, size_t nFirst) const
{
    size_t next = nFirst;
    double smallest = std::numeric_limits<double>::infinity();
    auto i = static_cast<size_t>(std::lower_bound(sides.begin(), sides.end(), Side(side.second, 0)) -
                                 sides.begin());
    const bool bOneWay = i + 1 == sides.size() || sides[i + 1].first != side.second;
    for (; i < sides.size() && sides[i].first == side.second; ++i) {
        if (used_[i] && i != nFirst)
            continue;
        const double angle = bOneWay ? 0 : GetTurnValue(side.first, side.second, sides[i].second);
        if (angle < smallest) {
            next = i;
            smallest = angle;
        }
    }
    return next;
}

/// The angle between two sides at their common vertex, on the left of the way through.
double FaceFiller::GetTurnValue(uint32_t from, uint32_t at, uint32_t to) const
{
    const Point2D &a = triangulator_.points[from], &b = triangulator_.points[at],
                  &c = triangulator_.points[to];
    const double angle = std::atan2(a.y - b.y, a.x - b.x) - std::atan2(c.y - b.y, c.x - b.x);
    return angle > 0 ? angle : angle + 2 * std::numbers::pi;
}

} // namespace Kiru::Mesh::Boolean
