#pragma once

#include "kiru/math/meshrecords.h"

namespace Kiru::Geometry
{

/// Positions and corners alone, which take a fifth of the memory of the full records.
struct BareMesh {
    BareMesh() = default;
    explicit BareMesh(const MeshArrays& mesh);

    /// Every face counts for the normals of its vertices.
    MeshArrays ToArrays() const;

    std::vector<Math::Point> points;
    std::vector<std::array<uint32_t, 3>> faces;
};

} // namespace Kiru::Geometry
