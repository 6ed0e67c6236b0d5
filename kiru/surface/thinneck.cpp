#include "kiru/surface/thinneck.h"

#include "kiru/surface/columngrid.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <vector>

namespace Kiru::Geometry
{

LooseEnd FindLooseEnd(std::span<const Vertex> vertices, std::span<const Face> faces,
                      const Math::BoundingBox& box, float fNeck)
{
    // In cubes, at least so many along a neck, and not more than a jaw needs.
    constexpr float InNeck = 5.5f, MostCubes = 400;
    const Math::Vector size = box.ptMax - box.ptMin;
    const float fEdge = std::max(fNeck / InNeck, std::max({size.x, size.y, size.z}) / MostCubes);
    // Not along flat sides.
    const ColumnGrid grid{box.ptMin.x + 0.437f * fEdge, box.ptMin.y + 0.441f * fEdge, fEdge,
                          static_cast<int>(size.x / fEdge) + 1, static_cast<int>(size.y / fEdge) + 1};
    const int nx = grid.nColumns, ny = grid.nRows, nz = static_cast<int>(size.z / fEdge) + 1;
    // From a crossing on, a column is so much more or less often within the solid.
    std::vector<int8_t> depths(static_cast<size_t>(nx) * ny * nz);
    const auto getCube = [&](int x, int y, int z) { return (static_cast<size_t>(x) * ny + y) * nz + z; };
    grid.VisitCrossings(vertices, faces, [&](int x, int y, float z, bool bBeginsAbove) {
        const int nFirst = std::max(0, static_cast<int>(std::ceil((z - box.ptMin.z) / fEdge - 0.5f)));
        if (nFirst < nz)
            depths[getCube(x, y, nFirst)] += bBeginsAbove ? 1 : -1;
    });
    for (size_t i = 0; i < depths.size(); ++i) {
        if (i % nz > 0)
            depths[i] = static_cast<int8_t>(depths[i] + depths[i - 1]);
    }

    const int nReach = static_cast<int>(fNeck / 2 / fEdge);
    std::vector<std::array<int, 3>> ball;
    for (int x = -nReach; x <= nReach; ++x) {
        for (int y = -nReach; y <= nReach; ++y) {
            for (int z = -nReach; z <= nReach; ++z) {
                if (fEdge * std::hypot(x, y, z) <= fNeck / 2)
                    ball.push_back({x, y, z});
            }
        }
    }
    std::vector<uint8_t> core(depths.size());
    Utils::ForBlocks(nx, 8, [&](size_t begin, size_t end) {
        for (int x = std::max(static_cast<int>(begin), nReach);
             x < std::min(static_cast<int>(end), nx - nReach); ++x) {
            for (int y = nReach; y < ny - nReach; ++y) {
                for (int z = nReach; z < nz - nReach; ++z) {
                    core[getCube(x, y, z)] =
                        depths[getCube(x, y, z)] != 0 && std::ranges::all_of(ball, [&](const auto& way) {
                            return depths[getCube(x + way[0], y + way[1], z + way[2])] != 0;
                        });
                }
            }
        }
    });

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
            const size_t i = part[k], nRow = nz, nLayer = static_cast<size_t>(ny) * nz;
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
    for (const size_t i : largest[1]) {
        const int nColumn = static_cast<int>(i / nz);
        end.places.emplace_back(grid.GetX(nColumn / ny), grid.GetY(nColumn % ny),
                                box.ptMin.z + (static_cast<float>(i % nz) + 0.5f) * fEdge);
    }
    return end;
}

} // namespace Kiru::Geometry
