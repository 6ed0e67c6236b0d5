#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// The smallest size, in steps of 0.1, at which the base outline that GenerateBase puts around the jaw stays
/// 1 mm clear of every vertex, and 0.5 more. The search ends above 50. 0 for a mesh without border.
float EstimateBaseScale(const Mesh& mesh, bool bUpper);

} // namespace Kiru::Mesh
