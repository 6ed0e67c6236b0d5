#pragma once

#include "kiru/math/meshrecords.h"

#include <vector>

namespace Kiru::Geometry
{

/// Smooths the ragged borders of a scan along its surface, as Mesh::SmoothBorderEdges does, and looks only at
/// the faces that lie there. The rim of a drawn base stays. False when there is no other border. Normals are
/// left to the caller.
bool SmoothScanBorder(std::vector<Vertex>& vertices, std::vector<Face>& faces, int nIterations);

} // namespace Kiru::Geometry
