#pragma once

#include "kiru/mesh/boolean/workingmesh.h"

namespace Kiru::Mesh::Boolean
{

/// Collapses the edges of an operand that are shorter than the limit, until none is left. Returns how many
/// faces disappeared.
size_t CollapseShortEdges(WorkingMesh& mesh, const BooleanOperandData& operand, double dLimit);

/// Makes an open surface closed, as the last operand of the mesh: points at one place on its borders become
/// one, and each border that is still left gets a fan of faces to its centre.
void BridgeOpenBorders(WorkingMesh& mesh, BooleanOperandData& operand);

} // namespace Kiru::Mesh::Boolean
