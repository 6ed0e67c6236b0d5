#pragma once

#include "kiru/math/meshrecords.h"

#include <vector>

namespace Kiru::Geometry
{

/// Other programs close the scan of a mouth by spanning its open border, with large triangles or a smooth
/// film. Takes that lid off, so that it is the scan that it was. The floor of a model stays. False when there
/// is no lid.
bool TakeOffLid(std::vector<Vertex>& vertices, std::vector<Face>& faces);

} // namespace Kiru::Geometry
