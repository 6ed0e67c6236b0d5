#pragma once

#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

class OpposingJaw;

/// Makes a closed model of a clean scan with Mesh::IntraoralExtrude, which gets only the faces at the border.
/// The points lie at both ends of the arch and on the front teeth. False, and all as it was, without a border
/// that leads from one end to the other. Normals are left to the caller. What is added keeps clear of the
/// other jaw, where there is one.
bool AddForm(std::vector<Vertex>& vertices, std::vector<Face>& faces, bool bUpper,
             std::span<const Math::Point, 3> points, const OpposingJaw* pOther = nullptr, bool bPart = false);

} // namespace Kiru::Geometry
