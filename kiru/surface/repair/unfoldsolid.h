#pragma once

#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Makes a solid whose surface passes through itself, as where the ragged border of a scan was pulled out
/// into walls, one that doesn't: what can be seen of it stays where it is, and what lies within it goes.
/// False when there was nothing to do, or when no solid would be left; then all is as it was.
bool UnfoldSolid(std::vector<Vertex>& vertices, std::vector<Face>& faces,
                 std::vector<FaceTexCoords>* pTexCoords = nullptr);

/// Before walls are added to it: where one comes out through the scan, it is cut off, and no hole is left in
/// a tooth. The mark is the nSpare of its faces, which follows them into a mesh and back.
void MarkScan(std::span<Face> faces);

/// The faces that pass through others.
std::vector<uint32_t> FindFolds(const std::vector<Vertex>& vertices, const std::vector<Face>& faces);

} // namespace Kiru::Geometry
