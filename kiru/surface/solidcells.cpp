#include "kiru/surface/solidcells.h"

#include "kiru/surface/columngrid.h"
#include "kiru/surface/meshbox.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <atomic>
#include <cmath>

namespace Kiru::Geometry
{

SolidCells::SolidCells(std::span<const Vertex> vertices, std::span<const Face> faces)
    : largeCorners_(vertices.size())
{
    // In cells, around the solid.
    constexpr float Margin = 2;
    const Math::BoundingBox box = GetBox(vertices, faces);
    low_ = box.ptMin - Math::Vector(1, 1, 1) * (Margin * Size);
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

void SolidCells::Touch(std::span<const Vertex> vertices, const Face& face)
{
    constexpr float LargestFace = 1.5f * Size;
    const Math::Point& a = vertices[face.nVertices[0]].ptPosition;
    const Math::Vector toB = vertices[face.nVertices[1]].ptPosition - a,
                       toC = vertices[face.nVertices[2]].ptPosition - a;
    const float fLongest = std::sqrt(std::max({toB.Dot(toB), toC.Dot(toC), (toB - toC).Dot(toB - toC)}));
    if (fLongest > LargestFace) {
        for (const uint32_t v : face.nVertices)
            std::atomic_ref(largeCorners_[v]).store(true, std::memory_order_relaxed);
    }
    const int nSteps = 1 + static_cast<int>(fLongest / Size);
    const float fStep = 1 / static_cast<float>(nSteps);
    for (int i = 0; i <= nSteps; ++i) {
        for (int j = 0; i + j <= nSteps; ++j) {
            const Math::Vector from =
                (a + toB * (static_cast<float>(i) * fStep) + toC * (static_cast<float>(j) * fStep) - low_) *
                (1 / Size);
            uncertain_.Add((static_cast<size_t>(from.x) * counts_[1] + static_cast<size_t>(from.y)) *
                               counts_[2] +
                           static_cast<size_t>(from.z));
        }
    }
}

} // namespace Kiru::Geometry
