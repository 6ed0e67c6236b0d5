#include "kiru/surface/thinneck.h"

#include "kiru/surface/columngrid.h"
#include "kiru/surface/cubeset.h"
#include "kiru/surface/meshbox.h"
#include "kiru/utils/disjointsets.h"

#include <algorithm>
#include <initializer_list>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

/// A stretch of cubes in a column.
struct Stretch {
    size_t nBegin;
    size_t nEnd;
};

/// For each stretch the first one that it hangs together with.
std::vector<uint32_t> NumberParts(std::span<const Stretch> stretches, std::initializer_list<size_t> steps)
{
    Utils::DisjointSets parts(stretches.size());
    for (const size_t nStep : steps) {
        // Both are in order.
        uint32_t nBefore = 0;
        for (uint32_t i = 0; i < stretches.size(); ++i) {
            const auto& [nBegin, nEnd] = stretches[i];
            while (stretches[nBefore].nEnd + nStep <= nBegin)
                ++nBefore;
            for (uint32_t k = nBefore; stretches[k].nBegin + nStep < nEnd; ++k)
                parts.Join(k, i);
        }
    }
    std::vector<uint32_t> numbers;
    for (uint32_t i = 0; i < stretches.size(); ++i)
        numbers.push_back(parts.Find(i));
    return numbers;
}

} // namespace

LooseEnd FindLooseEnd(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // In millimetres. A narrow tooth may be as thin as this itself.
    constexpr float ThinNeck = 2.8f;
    // In cubes: so many fit into a neck, and not more into a jaw than it needs.
    constexpr float InNeck = 5.5f, MostCubes = 400;
    const Math::BoundingBox box = GetBox(vertices);
    const Math::Vector size = box.ptMax - box.ptMin;
    const float fEdge = std::max(ThinNeck / InNeck, std::max({size.x, size.y, size.z}) / MostCubes);
    // With an empty cube on each side. Not along flat sides.
    const ColumnGrid grid{box.ptMin.x - 0.563f * fEdge, box.ptMin.y - 0.559f * fEdge, fEdge,
                          static_cast<int>(size.x / fEdge) + 3, static_cast<int>(size.y / fEdge) + 3};
    const float fBelow = box.ptMin.z - fEdge;
    const size_t nRow = static_cast<size_t>(size.z / fEdge) + 3, nLayer = nRow * grid.nRows;
    CubeSet core(nLayer * grid.nColumns);
    grid.VisitStretches(vertices, faces, [&](int x, int y, float from, float to, int) {
        const auto getCube = [&](float z) {
            return x * nLayer + y * nRow + static_cast<size_t>((z - fBelow) / fEdge + 0.5f);
        };
        core.AddRow(getCube(from), getCube(to));
    });

    // The middles of all balls as thick as the neck, five cubes across, that fit in.
    const auto keepAmongOthers = [&core](std::initializer_list<size_t> steps) {
        const CubeSet before = core;
        for (const size_t nStep : steps)
            core.KeepAmong(before, nStep);
    };
    keepAmongOthers({1});
    keepAmongOthers({nRow});
    keepAmongOthers({nLayer});
    keepAmongOthers({1, nRow, nLayer});

    std::vector<Stretch> stretches;
    core.VisitRows([&stretches](size_t begin, size_t end) { stretches.push_back({begin, end}); });
    const std::vector<uint32_t> parts = NumberParts(stretches, {nRow, nLayer});
    std::vector<size_t> sizes(stretches.size());
    size_t nAll = 0;
    for (size_t i = 0; i < stretches.size(); ++i) {
        sizes[parts[i]] += stretches[i].nEnd - stretches[i].nBegin;
        nAll += stretches[i].nEnd - stretches[i].nBegin;
    }
    if (sizes.empty())
        return {};
    const auto largest = std::ranges::max_element(sizes);
    LooseEnd end{static_cast<double>(nAll - std::exchange(*largest, 0)) * fEdge * fEdge * fEdge, {}};
    const auto nSecond = static_cast<uint32_t>(std::ranges::max_element(sizes) - sizes.begin());
    if (sizes[nSecond] == 0)
        return end;
    for (size_t k = 0; k < stretches.size(); ++k) {
        for (size_t i = stretches[k].nBegin; parts[k] == nSecond && i < stretches[k].nEnd; ++i)
            end.places.emplace_back(grid.GetX(static_cast<int>(i / nLayer)),
                                    grid.GetY(static_cast<int>(i % nLayer / nRow)),
                                    fBelow + (static_cast<float>(i % nRow) + 0.5f) * fEdge);
    }
    return end;
}

} // namespace Kiru::Geometry
