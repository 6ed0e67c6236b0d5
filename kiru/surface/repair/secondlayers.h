#pragma once

#include "kiru/math/meshrecords.h"

#include <vector>

namespace Kiru::Geometry
{

/// In millimetres.
inline constexpr float ScannerErrs = 0.15f;

/// Makes one layer of what was scanned twice: parts of the surface that lie on the largest one nearly
/// everywhere, without hanging together with it. The outer one counts. False when there are none. Also lists
/// places all over those that lay farther off than a scanner errs, so that one of the two is wrong.
bool DropSecondLayers(std::vector<Vertex>& vertices, std::vector<Face>& faces,
                      std::vector<Math::Point>* pWrong = nullptr);

} // namespace Kiru::Geometry
