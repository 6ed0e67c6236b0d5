#include "kiru/surface/occlusiondistances.h"

#include "kiru/math/boundingbox.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdint>

namespace Kiru::Geometry
{

namespace
{

/// Farther away nothing counts.
constexpr float Reach = 1.5f;
/// How far a normal has to turn towards the other vertex: that is then on the wrong side.
constexpr float FacingCosine = 0.7f;
/// A model with a vertex far away gets larger cells.
constexpr double MostCells = 1 << 22;

/// The vertices of a model by the cells in which they lie, a row along x after the other, so that those near
/// a place stand together.
class VertexGrid
{
public:
    explicit VertexGrid(const OcclusionModel& model);

    /// The numbers in the model, as the vertices stand here. What isn't finite isn't here.
    const std::vector<uint32_t>& GetOrder() const { return order_; }
    /// The smallest distance that counts from a vertex of another model, or NoOcclusion.
    float Measure(const Math::Point& p, const Math::Vector& normal) const;

private:
    struct Axis {
        float fMin = 0;
        int nCells = 0;
        float fCellsPerUnit = 0;

        float GetPlace(float value) const { return (value - fMin) * fCellsPerUnit; }
        int GetCell(float value) const
        {
            return static_cast<int>(std::clamp(GetPlace(value), 0.0f, static_cast<float>(nCells - 1)));
        }
        /// The cells within reach; none when the first is above the last.
        std::array<int, 2> GetNear(float value) const
        {
            const float low = GetPlace(value - Reach), high = GetPlace(value + Reach);
            if (!(high >= 0 && low <= static_cast<float>(nCells)))
                return {0, -1};
            return {GetCell(value - Reach), GetCell(value + Reach)};
        }
    };

    size_t GetRow(int y, int z) const
    {
        return (static_cast<size_t>(z) * axes_[1].nCells + y) * axes_[0].nCells;
    }
    float MeasureRange(uint32_t begin, uint32_t end, const Math::Point& p, const Math::Vector& normal) const;

    std::array<Axis, 3> axes_;
    /// Where each cell begins in the lists below, and the end of the last.
    std::vector<uint32_t> starts_;
    std::vector<uint32_t> order_;
    /// Positions and normals, each coordinate by itself.
    std::array<std::vector<float>, 6> values_;
};

VertexGrid::VertexGrid(const OcclusionModel& model)
{
    Math::BoundingBox box;
    order_.reserve(model.points.size());
    for (size_t v = 0; v < model.points.size(); ++v) {
        if (!IsFinite(model.points[v]))
            continue;
        if (order_.empty())
            box.Set(model.points[v]);
        box.Extend(model.points[v]);
        order_.push_back(static_cast<uint32_t>(v));
    }
    if (order_.empty())
        return;

    const std::array<double, 3> size{double(box.ptMax.x) - box.ptMin.x, double(box.ptMax.y) - box.ptMin.y,
                                     double(box.ptMax.z) - box.ptMin.z};
    // Finer ones would cost more than they save.
    double cell = Reach / 2;
    const auto countCells = [&](int axis) { return std::floor(size[axis] / cell) + 1; };
    while (countCells(0) * countCells(1) * countCells(2) > MostCells)
        cell *= 2;
    const std::array<float, 3> low{box.ptMin.x, box.ptMin.y, box.ptMin.z};
    for (int axis = 0; axis < 3; ++axis)
        axes_[axis] = {low[axis], static_cast<int>(countCells(axis)), static_cast<float>(1 / cell)};

    // Counted, then sorted by cell.
    std::vector<uint32_t> cells;
    cells.reserve(order_.size());
    starts_.resize(GetRow(0, axes_[2].nCells) + 1);
    for (const uint32_t v : order_) {
        const Math::Point& p = model.points[v];
        cells.push_back(static_cast<uint32_t>(GetRow(axes_[1].GetCell(p.y), axes_[2].GetCell(p.z))) +
                        axes_[0].GetCell(p.x));
        ++starts_[cells.back()];
    }
    uint32_t end = 0;
    for (uint32_t& start : starts_)
        start = end += start;
    std::vector<uint32_t> sorted(order_.size());
    for (size_t i = order_.size(); i-- > 0;)
        sorted[--starts_[cells[i]]] = order_[i];
    order_.swap(sorted);

    for (auto& values : values_)
        values.reserve(order_.size());
    for (const uint32_t v : order_) {
        const Math::Point& p = model.points[v];
        const Math::Vector& normal = model.normals[v];
        const std::array<float, 6> record{p.x, p.y, p.z, normal.x, normal.y, normal.z};
        for (size_t i = 0; i < record.size(); ++i)
            values_[i].push_back(record[i]);
    }
}

float VertexGrid::Measure(const Math::Point& p, const Math::Vector& normal) const
{
    float smallest = NoOcclusion;
    if (order_.empty())
        return smallest;
    const auto [xFirst, xLast] = axes_[0].GetNear(p.x);
    const auto [yFirst, yLast] = axes_[1].GetNear(p.y);
    const auto [zFirst, zLast] = axes_[2].GetNear(p.z);
    if (xFirst > xLast)
        return smallest;
    for (int z = zFirst; z <= zLast; ++z) {
        for (int y = yFirst; y <= yLast; ++y) {
            const size_t row = GetRow(y, z);
            smallest =
                std::min(smallest, MeasureRange(starts_[row + xFirst], starts_[row + xLast + 1], p, normal));
        }
    }
    return smallest;
}

float VertexGrid::MeasureRange(uint32_t begin, uint32_t end, const Math::Point& p,
                               const Math::Vector& normal) const
{
    const float *xs = values_[0].data(), *ys = values_[1].data(), *zs = values_[2].data();
    const float *nxs = values_[3].data(), *nys = values_[4].data(), *nzs = values_[5].data();
    float smallest = NoOcclusion;
#pragma omp simd reduction(min : smallest)
    for (uint32_t i = begin; i < end; ++i) {
        const float x = xs[i] - p.x, y = ys[i] - p.y, z = zs[i] - p.z;
        const float distance = std::sqrt(x * x + y * y + z * z);
        const float limit = FacingCosine * distance;
        // Between two surfaces that face each other, both normals point away from the other vertex.
        const float own = x * normal.x + y * normal.y + z * normal.z;
        const float other = -(x * nxs[i] + y * nys[i] + z * nzs[i]);
        const float apart = std::max(own, other) <= limit ? distance : NoOcclusion;
        const float value = std::min(own, other) > limit ? -distance : apart;
        smallest = std::min(smallest, distance < Reach ? value : NoOcclusion);
    }
    return smallest;
}

} // namespace

std::vector<std::vector<float>> FindOcclusionDistances(std::span<const OcclusionModel> models)
{
    std::vector<VertexGrid> grids;
    grids.reserve(models.size());
    for (const OcclusionModel& model : models)
        grids.emplace_back(model);

    std::vector<std::vector<float>> distances;
    for (size_t m = 0; m < models.size(); ++m) {
        const OcclusionModel& model = models[m];
        std::vector<float>& result = distances.emplace_back(model.points.size(), NoOcclusion);
        // Neighbours look at the same cells.
        const std::vector<uint32_t>& order = grids[m].GetOrder();
        constexpr size_t BlockSize = 512;
        Utils::ForBlocks(order.size(), BlockSize, [&](size_t begin, size_t end) {
            for (size_t i = begin; i < end; ++i) {
                const uint32_t v = order[i];
                for (size_t other = 0; other < grids.size(); ++other) {
                    if (other != m)
                        result[v] =
                            std::min(result[v], grids[other].Measure(model.points[v], model.normals[v]));
                }
            }
        });
    }
    return distances;
}

} // namespace Kiru::Geometry
