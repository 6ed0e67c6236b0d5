#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/mesh.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// The faces at the border of a scan, in a mesh of their own: what is done there needs no neighbours of a
/// million others.
struct BorderPatch {
    /// With all its faces, each vertex of the border is there as in the whole scan.
    BorderPatch(std::span<const Vertex> vertices, std::span<const Face> faces,
                const std::vector<bool>& onBorder);

    Mesh::Mesh mesh;
    /// The numbers in the scan of the mesh's vertices and faces, which keep their order.
    std::vector<uint32_t> vertices;
    std::vector<uint32_t> faces;
    /// For each vertex of the scan its number in the mesh, or -1. Those at one place share theirs.
    std::vector<int> numbers;
};

} // namespace Kiru::Geometry
