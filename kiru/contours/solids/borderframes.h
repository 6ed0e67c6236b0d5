#pragma once

#include "kiru/contours/workmesh.h"

namespace Kiru::Contours
{

/// How the surface lies at an edge of its border.
struct BorderFrame {
    /// Out of the solid.
    VectorD vNormal;
    /// Along the surface, from the border into it.
    VectorD vInwards;
};

/// One for each edge between points that follow each other, smoothed along them. None when an edge has no
/// face.
std::vector<BorderFrame> ComputeBorderFrames(const WorkMesh& mesh, std::span<const uint32_t> chain);

} // namespace Kiru::Contours
