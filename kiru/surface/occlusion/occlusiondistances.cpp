/*
 * Measures how near the vertices of several models come to each other, with a sign for
 * penetration. FindOcclusionDistances builds a grid for each model, then asks the grids of all
 * others about each vertex. Measure gets ranges of vertices from the cells, and MeasureRange goes
 * through them without branches, so that several can be handled at once.
 */
#include "kiru/surface/occlusion/occlusiondistances.h"

#include "kiru/utils/parallel.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdint>

namespace Kiru::Geometry
{

// Finer cells would cost more than they save.
OcclusionGrid::OcclusionGrid(const OcclusionModel& model, const OcclusionRule& rule)
    : rule_(rule), cells_(model.points, rule.fReach / 2)
{
    for (auto& values : values_)
        values.reserve(GetOrder().size());
    // The values stand in the order of the cells, because VisitNear gives ranges of places in that
    // order, not numbers in the model. A model needs a normal for each point.
    for (const uint32_t v : GetOrder()) {
        const Math::Point& p = model.points[v];
        const Math::Vector& normal = model.normals[v];
        const std::array<float, 6> record{p.x, p.y, p.z, normal.x, normal.y, normal.z};
        for (size_t i = 0; i < record.size(); ++i)
            values_[i].push_back(record[i]);
    }
}

float OcclusionGrid::Measure(const Math::Point& p, const Math::Vector& normal) const
{
    float smallest = NoOcclusion;
    cells_.VisitNear(p, rule_.fReach, [&](uint32_t begin, uint32_t end) {
        if (begin != end)
            smallest = std::min(smallest, MeasureRange(begin, end, p, normal));
    });
    return smallest;
}

bool OcclusionGrid::MayHaveVertexWithin(const Math::Point& p, float fDistance) const
{
    bool bFound = false;
    cells_.VisitNear(p, fDistance, [&](uint32_t begin, uint32_t end) { bFound |= begin != end; });
    return bFound;
}

float OcclusionGrid::MeasureRange(uint32_t begin, uint32_t end, const Math::Point& p,
                                  const Math::Vector& normal) const
{
    const float *xs = values_[0].data(), *ys = values_[1].data(), *zs = values_[2].data();
    const float *nxs = values_[3].data(), *nys = values_[4].data(), *nzs = values_[5].data();
    const float fReach = rule_.fReach, fFacingCosine = rule_.fFacingCosine;
    float smallest = NoOcclusion;
#pragma omp simd reduction(min : smallest)
    for (uint32_t i = begin; i < end; ++i) {
        const float x = xs[i] - p.x, y = ys[i] - p.y, z = zs[i] - p.z;
        const float distance = std::sqrt(x * x + y * y + z * z);
        const float limit = fFacingCosine * distance;
        // Between two surfaces that face each other, both normals point away from the other vertex.
        const float own = x * normal.x + y * normal.y + z * normal.z;
        const float other = -(x * nxs[i] + y * nys[i] + z * nzs[i]);
        const float apart = std::max(own, other) <= limit ? distance : NoOcclusion;
        // If both normals turn towards the other vertex, the surfaces have passed through each
        // other; if only one does, the pair doesn't count. With p at 0 and its normal along +z, a
        // vertex at z = 0.5 whose normal is -z gives 0.5 for both, above the limit of 0.35, and so
        // -0.5. At z = -1 both are -1, and the result is 1.
        const float value = std::min(own, other) > limit ? -distance : apart;
        // Cells also hold vertices beyond the reach. The minimum prefers any penetration to the
        // nearest gap.
        smallest = std::min(smallest, distance < fReach ? value : NoOcclusion);
    }
    return smallest;
}

std::vector<std::vector<float>> FindOcclusionDistances(std::span<const OcclusionModel> models)
{
    std::vector<OcclusionGrid> grids;
    grids.reserve(models.size());
    for (const OcclusionModel& model : models)
        grids.emplace_back(model, OcclusionRule());

    std::vector<std::vector<float>> distances;
    for (size_t m = 0; m < models.size(); ++m) {
        const OcclusionModel& model = models[m];
        std::vector<float>& result = distances.emplace_back(model.points.size(), NoOcclusion);
        // Neighbours look at the same cells.
        const std::vector<uint32_t>& order = grids[m].GetOrder();
        constexpr size_t BlockSize = 512;
        // Each vertex stands in the order at most once, so no two blocks write to the same result.
        // Those that aren't finite keep NoOcclusion.
        Utils::ForBlocks(order.size(), BlockSize, [&](size_t begin, size_t end) {
            for (size_t i = begin; i < end; ++i) {
                const uint32_t v = order[i];
                for (size_t other = 0; other < grids.size(); ++other) {
                    // In its own grid a vertex would find itself at distance 0.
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
