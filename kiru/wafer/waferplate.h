#pragma once

#include "kiru/surface/baremesh.h"
#include "kiru/surface/zbuffer.h"

namespace Kiru::Wafer
{

/// The closed solid between these heights, on cells of this width, and a flat side above them. There is none
/// where a cell is as high as the flat side.
Geometry::BareMesh MakePlate(Geometry::ZBuffer heights, float fCell, float fFlatSide);

} // namespace Kiru::Wafer
