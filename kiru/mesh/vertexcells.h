#pragma once

#include "kiru/math/points.h"

#include <algorithm>
#include <array>
#include <span>
#include <vector>

namespace Kiru::Mesh
{

/// Points sorted into cubes, one row along x after the other, so that those near a place stand together. What
/// isn't finite is left out.
class VertexCells
{
public:
    /// With a size of 0, about as many cubes as points. Points far apart get larger cubes than were asked
    /// for.
    explicit VertexCells(std::span<const Math::Point> points, double fCellSize = 0);

    /// The numbers of the points, as they stand here.
    const std::vector<uint32_t>& GetOrder() const { return order_; }
    /// In that order.
    const std::vector<Math::Point>& GetPoints() const { return points_; }

    /// Calls visit(begin, end) for stretches of the order that hold all points within reach, and some more.
    template <typename Visitor>
    void VisitNear(const Math::Point& p, double fReach, const Visitor& visit) const
    {
        const std::array<double, 3> centre{p.x, p.y, p.z};
        std::array<int, 3> first, last;
        for (int axis = 0; axis < 3; ++axis) {
            const double low = GetPlace(centre[axis] - fReach, axis),
                         high = GetPlace(centre[axis] + fReach, axis);
            if (order_.empty() || !(high >= 0 && low <= counts_[axis]))
                return;
            first[axis] = GetCell(low, axis);
            last[axis] = GetCell(high, axis);
        }
        for (int z = first[2]; z <= last[2]; ++z) {
            for (int y = first[1]; y <= last[1]; ++y)
                visit(starts_[GetRow(y, z) + first[0]], starts_[GetRow(y, z) + last[0] + 1]);
        }
    }
    /// Calls visit(number, way) for each point within reach, with the way there.
    template <typename Visitor>
    void VisitWithin(const Math::Point& p, float fReach, const Visitor& visit) const
    {
        VisitNear(p, fReach, [&](uint32_t begin, uint32_t end) {
            for (; begin < end; ++begin) {
                const Math::Vector way = points_[begin] - p;
                if (way.Dot(way) <= fReach * fReach)
                    visit(order_[begin], way);
            }
        });
    }
    /// The number of the nearest point, the lowest of equally near ones; -1 when none is within a kilometre.
    int FindNearest(const Math::Point& p) const;

private:
    double GetPlace(double value, int axis) const { return (value - low_[axis]) * fCellsPerUnit_; }
    int GetCell(double place, int axis) const
    {
        return static_cast<int>(std::clamp(place, 0.0, counts_[axis] - 1.0));
    }
    size_t GetRow(int y, int z) const { return (static_cast<size_t>(z) * counts_[1] + y) * counts_[0]; }

    std::array<double, 3> low_{};
    std::array<int, 3> counts_{};
    double fCellsPerUnit_ = 1;
    /// Where each cell begins in the order, and the end of the last.
    std::vector<uint32_t> starts_;
    std::vector<uint32_t> order_;
    std::vector<Math::Point> points_;
};

} // namespace Kiru::Mesh
