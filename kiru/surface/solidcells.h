#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/surface/cubeset.h"

#include <array>
#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// A solid in coarse cubes. Made once, they tell of most places whether they lie in it, and nobody has to
/// look at its faces.
class SolidCells
{
public:
    /// In millimetres. What is certain lies at least so far from the surface.
    static constexpr float Size = 0.3f;
    /// Beside 0, outside, and 1, within.
    static constexpr uint8_t Uncertain = 0xFF;

    SolidCells(std::span<const Vertex> vertices, std::span<const Face> faces);

    uint8_t Find(const Math::Point& place) const
    {
        const Math::Vector from = (place - low_) * (1 / Size);
        if (!(from.x >= 0 && from.y >= 0 && from.z >= 0 && from.x < static_cast<float>(counts_[0]) &&
              from.y < static_cast<float>(counts_[1]) && from.z < static_cast<float>(counts_[2])))
            return 0;
        const size_t nCell =
            (static_cast<size_t>(from.x) * counts_[1] + static_cast<size_t>(from.y)) * counts_[2] +
            static_cast<size_t>(from.z);
        return uncertain_.Has(nCell) ? Uncertain : within_.Has(nCell);
    }

    /// Which vertices have a face so large that it may reach what its corners are certain to stay clear of.
    const std::vector<uint8_t>& GetLargeCorners() const { return largeCorners_; }

private:
    /// Adds the cells that a face goes through.
    void Touch(std::span<const Vertex> vertices, const Face& face);

    Math::Point low_;
    /// Columns, rows and layers.
    std::array<size_t, 3> counts_{};
    CubeSet within_;
    CubeSet uncertain_;
    std::vector<uint8_t> largeCorners_;
};

} // namespace Kiru::Geometry
