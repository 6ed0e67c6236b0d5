#include "kiru/surface/solidcells.h"

#include "kiru/surface/columngrid.h"
#include "kiru/surface/meshbox.h"

namespace Kiru::Geometry
{

SolidCells::SolidCells(std::span<const Vertex> vertices, std::span<const Face> faces)
    : largeCorners_(vertices.size())
{
    // In cells, around the solid.
    constexpr float Margin = 2;
    constexpr float LargestFace = 1.5f * Size;
    const Math::BoundingBox box = GetBox(vertices, faces);
    low_ = box.ptMin - Math::Vector(1, 1, 1) * (Margin * Size);
    const Math::Vector extent = (box.ptMax - low_) * (1 / Size) + Math::Vector(1, 1, 1) * Margin;
    counts_ = {static_cast<size_t>(extent.x) + 1, static_cast<size_t>(extent.y) + 1,
               static_cast<size_t>(extent.z) + 1};
    const size_t nLayers = counts_[2], nRow = counts_[1] * nLayers;
    cells_.resize(counts_[0] * nRow);

    // Steps into the solid and out of it along the middle of each column, then their sums.
    const ColumnGrid grid{low_.x + Size / 2, low_.y + Size / 2, Size, static_cast<int>(counts_[0]),
                          static_cast<int>(counts_[1])};
    grid.VisitCrossings(vertices, faces, [&](int i, int j, float z, bool bBegins) {
        cells_[i * nRow + j * nLayers + static_cast<size_t>((z - low_.z) / Size + 0.5f)] += bBegins ? 1 : -1;
    });
    for (size_t i = 1; i < cells_.size(); ++i) {
        if (i % nLayers > 0)
            cells_[i] += cells_[i - 1];
    }

    std::vector<uint8_t> touched(cells_.size());
    for (const Face& face : faces) {
        const Math::Point& a = vertices[face.nVertices[0]].ptPosition;
        const Math::Vector toB = vertices[face.nVertices[1]].ptPosition - a,
                           toC = vertices[face.nVertices[2]].ptPosition - a;
        const float fLongest = std::max({toB.Length(), toC.Length(), (toB - toC).Length()});
        if (fLongest > LargestFace) {
            for (const uint32_t v : face.nVertices)
                largeCorners_[v] = true;
        }
        const int nSteps = 1 + static_cast<int>(fLongest / Size);
        const float fStep = 1 / static_cast<float>(nSteps);
        for (int i = 0; i <= nSteps; ++i) {
            for (int j = 0; i + j <= nSteps; ++j) {
                const Math::Vector from = (a + toB * (static_cast<float>(i) * fStep) +
                                           toC * (static_cast<float>(j) * fStep) - low_) *
                                          (1 / Size);
                touched[static_cast<size_t>(from.x) * nRow + static_cast<size_t>(from.y) * nLayers +
                        static_cast<size_t>(from.z)] = true;
            }
        }
    }
    // And the cells around them. None at the sides of the grid is touched.
    for (const size_t nStep : {size_t{1}, nLayers, nRow}) {
        const std::vector<uint8_t> before = touched;
        for (size_t i = nStep; i + nStep < touched.size(); ++i)
            touched[i] = before[i] | before[i - nStep] | before[i + nStep];
    }
    for (size_t i = 0; i < cells_.size(); ++i) {
        if (touched[i] || cells_[i] > 1)
            cells_[i] = Uncertain;
    }
}

} // namespace Kiru::Geometry
