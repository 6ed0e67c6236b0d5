/*
 * Divides the space around a solid into cubes and notes in one set which lie within, by columns
 * through their middles, and in another which lie too near the surface to tell. The two sets are
 * filled side by side, and what both need is fixed before. Uncertain cubes take precedence when a
 * place is looked up, so the columns needn't be exact at the surface.
 */
#include "kiru/surface/solidcells.h"

#include "kiru/surface/columngrid.h"
#include "kiru/surface/meshbox.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <atomic>

namespace Kiru::Geometry
{

SolidCells::SolidCells(std::span<const Vertex> vertices, std::span<const Face> faces)
    : largeCorners_(vertices.size())
{
    // In cells, around the solid.
    constexpr float Margin = 2;
    const Math::BoundingBox box = GetBox(vertices, faces);
    low_ = box.ptMin - Math::Vector(1, 1, 1) * (Margin * Size);
    // Two cells are free on either side: 3.15 mm are 10.5 cells, which makes 14.5 with the margins
    // and so 15 columns.
    const Math::Vector extent = (box.ptMax - low_) * (1 / Size) + Math::Vector(1, 1, 1) * Margin;
    counts_ = {static_cast<size_t>(extent.x) + 1, static_cast<size_t>(extent.y) + 1,
               static_cast<size_t>(extent.z) + 1};
    const size_t nLayers = counts_[2], nRow = counts_[1] * nLayers;
    within_ = uncertain_ = CubeSet(counts_[0] * nRow);

    // Where the surface folds over itself.
    std::vector<std::array<size_t, 2>> folds;
    Utils::ForBlocks(2, 1, [&](size_t nTask, size_t) {
        if (nTask == 0) {
            // By the middle of each column.
            const ColumnGrid grid{low_.x + Size / 2, low_.y + Size / 2, Size, static_cast<int>(counts_[0]),
                                  static_cast<int>(counts_[1])};
            grid.VisitStretches(vertices, faces, [&](int i, int j, float from, float to, int nDepth) {
                const auto getCell = [&](float z) {
                    // Rounds to the first cell whose middle isn't below z, as the column is judged
                    // by middles: 2.3 cells up gives cell 2, and 2.7 gives cell 3.
                    return i * nRow + j * nLayers + static_cast<size_t>((z - low_.z) / Size + 0.5f);
                };
                if (nDepth == 1)
                    within_.AddRow(getCell(from), getCell(to));
                else
                    folds.push_back({getCell(from), getCell(to)});
            });
            return;
        }
        constexpr size_t BlockSize = 8192;
        Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
            for (const Face& face : faces.subspan(begin, end - begin))
                Touch(vertices, face);
        });
        // And the cells around them. None at the sides of the grid is touched.
        for (const size_t nStep : {size_t{1}, nLayers, nRow})
            uncertain_.Spread(nStep);
    });
    for (const auto& [nBegin, nEnd] : folds)
        uncertain_.AddRow(nBegin, nEnd);
}

// Covers the face with rows of points parallel to its longest edge, which shrink towards the
// opposite corner, and adds the cell of each point.
void SolidCells::Touch(std::span<const Vertex> vertices, const Face& face)
{
    constexpr float LargestFace = 1.5f * Size, RowSpacing = 0.8f * Size;
    std::array<Math::Point, 3> corners;
    std::ranges::transform(face.nVertices, corners.begin(),
                           [&](uint32_t v) { return vertices[v].ptPosition; });
    std::array<float, 3> lengths;
    for (size_t i = 0; i < 3; ++i)
        lengths[i] = static_cast<float>((corners[(i + 1) % 3] - corners[i]).Length());
    const auto [shortest, longest] = std::ranges::minmax_element(lengths);
    if (*longest > LargestFace) {
        for (const uint32_t v : face.nVertices)
            std::atomic_ref(largeCorners_[v]).store(true, std::memory_order_relaxed);
    }
    // Along the longest edge, as a floor has many long and narrow faces.
    const size_t nFirst = longest - lengths.begin();
    const Math::Point& a = corners[nFirst];
    const Math::Vector toB = corners[(nFirst + 1) % 3] - a, toC = corners[(nFirst + 2) % 3] - a;
    // The height over the longest edge is at most the shortest edge, so rows are never farther
    // apart than RowSpacing. With edges of 1 and 0.5 as longest and shortest there are 3 intervals
    // between rows, and the first row takes 4 steps of 0.25.
    const int nRows = 1 + static_cast<int>(*shortest / RowSpacing);
    for (int i = 0; i <= nRows; ++i) {
        const float fToC = static_cast<float>(i) / static_cast<float>(nRows);
        const int nSteps = 1 + static_cast<int>(*longest * (1 - fToC) / Size);
        const Math::Vector step = toB * ((1 - fToC) / static_cast<float>(nSteps));
        for (int j = 0; j <= nSteps; ++j) {
            // Never negative, as low_ lies two cells before the box; the casts rely on it.
            const Math::Vector from = (a + toC * fToC + step * static_cast<float>(j) - low_) * (1 / Size);
            uncertain_.Add((static_cast<size_t>(from.x) * counts_[1] + static_cast<size_t>(from.y)) *
                               counts_[2] +
                           static_cast<size_t>(from.z));
        }
    }
}

} // namespace Kiru::Geometry
