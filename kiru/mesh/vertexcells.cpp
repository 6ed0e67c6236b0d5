/*
 * Sorts points into a grid of cubes and finds the nearest one by searching a growing
 * neighbourhood. The constructor settles the cube size first, since the cell numbers depend on it,
 * then fills starts_, order_ and points_. Cell i holds the places from starts_[i] up to, but not
 * including, starts_[i + 1]. Without a finite point these stay empty, which the searches test for.
 */
#include "kiru/mesh/vertexcells.h"

#include "kiru/math/boundingbox.h"

#include <cmath>
#include <numeric>

namespace Kiru::Mesh
{

VertexCells::VertexCells(std::span<const Math::Point> points, double fCellSize)
{
    constexpr double MostCells = 1 << 22;
    Math::BoundingBox box;
    std::vector<uint32_t> finite;
    finite.reserve(points.size());
    for (uint32_t i = 0; i < points.size(); ++i) {
        if (!IsFinite(points[i]))
            continue;
        if (finite.empty())
            box.Set(points[i]);
        box.Extend(points[i]);
        finite.push_back(i);
    }
    if (finite.empty())
        return;

    low_ = {box.ptMin.x, box.ptMin.y, box.ptMin.z};
    const std::array<double, 3> size{box.ptMax.x - low_[0], box.ptMax.y - low_[1], box.ptMax.z - low_[2]};
    if (fCellSize == 0) {
        // Points in a plane still get cubes.
        const double thinnest = std::max({size[0], size[1], size[2], 1e-6}) / 100;
        // The side of a cube with the volume that falls to one point: 1000 points in 10 x 10 x 10
        // give 1.
        fCellSize = std::cbrt(std::max(size[0], thinnest) * std::max(size[1], thinnest) *
                              std::max(size[2], thinnest) / static_cast<double>(finite.size()));
    }
    // The extra cell takes the points at the upper end: a length of 10 in cubes of 2.5 has its
    // last point in cell 4, the fifth.
    const auto countCells = [&](int axis) { return std::floor(size[axis] / fCellSize) + 1; };
    while (countCells(0) * countCells(1) * countCells(2) > MostCells)
        fCellSize *= 2;
    fCellsPerUnit_ = 1 / fCellSize;
    for (int axis = 0; axis < 3; ++axis)
        counts_[axis] = static_cast<int>(countCells(axis));

    // Counted, then sorted by cell.
    std::vector<uint32_t> cells;
    cells.reserve(finite.size());
    // One entry more than cells, so that the last cell has an end too.
    starts_.resize(GetRow(0, counts_[2]) + 1);
    const auto getCell = [this](float value, int axis) { return GetCell(GetPlace(value, axis), axis); };
    for (const uint32_t i : finite) {
        const Math::Point& p = points[i];
        cells.push_back(static_cast<uint32_t>(GetRow(getCell(p.y, 1), getCell(p.z, 2))) + getCell(p.x, 0));
        ++starts_[cells.back()];
    }
    // Turns counts into ends, which the loop below counts down to beginnings: 2, 0, 3, 0 becomes
    // 2, 2, 5, 5 and finally 0, 2, 2, 5. Going backwards keeps the points of a cell in their given
    // order.
    std::partial_sum(starts_.begin(), starts_.end(), starts_.begin());
    order_.resize(finite.size());
    points_.resize(finite.size());
    for (size_t i = finite.size(); i-- > 0;) {
        const uint32_t nPlace = --starts_[cells[i]];
        order_[nPlace] = finite[i];
        points_[nPlace] = points[finite[i]];
    }
}

int VertexCells::FindNearest(const Math::Point& p) const
{
    // Covers the rounding of the distances.
    constexpr double Margin = 1.001;
    int nearest = -1;
    float best = 1e12f;
    if (order_.empty() || !IsFinite(p))
        return nearest;
    for (double reach = 0.5 / fCellsPerUnit_;;) {
        VisitNear(p, reach, [&](uint32_t begin, uint32_t end) {
            for (uint32_t i = begin; i < end; ++i) {
                const Math::Vector offset = points_[i] - p;
                const float distance = offset.Dot(offset);
                if (distance < best || (distance == best && static_cast<int>(order_[i]) < nearest)) {
                    best = distance;
                    nearest = static_cast<int>(order_[i]);
                }
            }
        });
        // A point outside the reach may still be nearer than the best so far. With reach 0.5 and
        // best 9, needed is 3.003, and the next rounds take 1, 2 and 3.003 unless something nearer
        // turns up.
        const double needed = std::sqrt(best) * Margin;
        if (reach >= needed)
            return nearest;
        reach = std::min(2 * reach, needed);
    }
}

} // namespace Kiru::Mesh
