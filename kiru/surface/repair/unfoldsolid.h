#pragma once

#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Cuts off what of a solid lies within itself because its surface folds over, as where the ragged border of
/// a scan was pulled out into walls, and closes the gaps. Faces are taken from the folds only, and those of
/// the teeth of a marked scan only where nothing else helps. False when there was nothing to do, or when no
/// solid would be left; then all is as it was.
bool UnfoldSolid(std::vector<Vertex>& vertices, std::vector<Face>& faces,
                 std::vector<FaceTexCoords>* pTexCoords = nullptr);

/// Before walls are added to it. The mark is the nSpare of its faces, which follows them into a mesh and
/// back.
void MarkScan(std::span<Face> faces);

/// The faces that pass through others, but for single edges.
std::vector<uint32_t> FindFolds(const std::vector<Vertex>& vertices, const std::vector<Face>& faces);

} // namespace Kiru::Geometry
