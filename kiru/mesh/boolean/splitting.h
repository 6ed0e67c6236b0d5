#pragma once

#include "kiru/mesh/boolean/selection.h"

namespace Kiru::Mesh::Boolean
{

/// Fourth stage, for the faces that are crossed: fills what is kept of each with new faces.
std::vector<ResultFace> SplitCrossedFaces(const WorkingMesh& mesh, const Crossings& crossings,
                                          const Depths& depths, const Selection& selection);

} // namespace Kiru::Mesh::Boolean
