#pragma once

#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// The border of a scan can run through a tooth and leave a bit of it that hangs by a vertex, which counts as
/// a crumb. Where such a bit lies as the surface beside it does, one new face between them makes it part of
/// the surface. Rags of gum stay as they are. False when there was nothing to do.
bool SewRags(std::span<const Vertex> vertices, std::vector<Face>& faces,
             std::vector<FaceTexCoords>* pTexCoords = nullptr);

} // namespace Kiru::Geometry
