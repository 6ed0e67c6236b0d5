#pragma once

#include "kiru/mesh/boolean/selection.h"

namespace Kiru::Mesh::Boolean
{

/// Makes the faces along the curve fit for further work without opening the surface: points at one place
/// become one, faces back to back vanish, very short edges are collapsed and very flat faces turned.
/// Returns a mark for each vertex to which others were moved: there the surface may touch itself.
std::vector<uint8_t> TidyCurve(const WorkingMesh& mesh, const Crossings& crossings, double dTolerance,
                               CurveFaces& curve);

} // namespace Kiru::Mesh::Boolean
