#include "kiru/surface/thinneck.h"

#include "kiru/surface/columngrid.h"
#include "kiru/surface/meshbox.h"

#include <algorithm>
#include <array>
#include <initializer_list>
#include <numeric>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

/// Simple enough for the processor to take many at a time.
void DropBeside(std::span<const uint8_t> free, std::span<uint8_t> cubes, size_t nStep)
{
    for (size_t i = nStep; i + nStep < cubes.size(); ++i)
        cubes[i] &= free[i - nStep] & free[i + nStep];
}

} // namespace

LooseEnd FindLooseEnd(std::span<const Vertex> vertices, std::span<const Face> faces, float fNeck)
{
    // In cubes: so many fit into a neck, and not more into a jaw than it needs.
    constexpr float InNeck = 5.5f, MostCubes = 400;
    const Math::BoundingBox box = GetBox(vertices);
    const Math::Vector size = box.ptMax - box.ptMin;
    const float fEdge = std::max(fNeck / InNeck, std::max({size.x, size.y, size.z}) / MostCubes);
    // With an empty cube on each side. Not along flat sides.
    const ColumnGrid grid{box.ptMin.x - 0.563f * fEdge, box.ptMin.y - 0.559f * fEdge, fEdge,
                          static_cast<int>(size.x / fEdge) + 3, static_cast<int>(size.y / fEdge) + 3};
    const float fBelow = box.ptMin.z - fEdge;
    const size_t nRow = static_cast<size_t>(size.z / fEdge) + 3, nLayer = nRow * grid.nRows;
    // From a crossing on, a column is so much more or less often within the solid.
    std::vector<int8_t> depths(nLayer * grid.nColumns);
    grid.VisitCrossings(vertices, faces, [&](int x, int y, float z, bool bBeginsAbove) {
        depths[x * nLayer + y * nRow + static_cast<size_t>((z - fBelow) / fEdge + 0.5f)] +=
            bBeginsAbove ? 1 : -1;
    });
    for (auto column = depths.begin(); column != depths.end(); column += nRow)
        std::partial_sum(column, column + nRow, column);

    // The middles of all balls as thick as the neck, five cubes across, that fit in.
    std::vector<uint8_t> core(depths.size());
    std::ranges::transform(depths, core.begin(), [](int8_t nDepth) { return nDepth != 0; });
    const auto keepAmongOthers = [&core](std::initializer_list<size_t> steps) {
        const std::vector<uint8_t> before = core;
        for (const size_t nStep : steps)
            DropBeside(before, core, nStep);
    };
    keepAmongOthers({1});
    keepAmongOthers({nRow});
    keepAmongOthers({nLayer});
    keepAmongOthers({1, nRow, nLayer});

    // Nothing of the core lies at the edge of the grid.
    std::array<std::vector<size_t>, 2> largest;
    size_t nAll = 0;
    std::vector<size_t> part;
    for (size_t first = 0; first < core.size(); ++first) {
        part.clear();
        const auto take = [&](size_t i) {
            if (core[i] != 0) {
                core[i] = 0;
                part.push_back(i);
            }
        };
        take(first);
        for (size_t k = 0; k < part.size(); ++k) {
            const size_t i = part[k];
            for (const size_t nStep : {size_t{1}, nRow, nLayer}) {
                take(i - nStep);
                take(i + nStep);
            }
        }
        nAll += part.size();
        for (std::vector<size_t>& other : largest) {
            if (part.size() > other.size())
                std::swap(part, other);
        }
    }
    LooseEnd end{static_cast<double>(nAll - largest[0].size()) * fEdge * fEdge * fEdge, {}};
    for (const size_t i : largest[1])
        end.places.emplace_back(grid.GetX(static_cast<int>(i / nLayer)),
                                grid.GetY(static_cast<int>(i % nLayer / nRow)),
                                fBelow + (static_cast<float>(i % nRow) + 0.5f) * fEdge);
    return end;
}

} // namespace Kiru::Geometry
