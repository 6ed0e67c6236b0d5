#pragma once

#include "kiru/surface/baremesh.h"
#include "kiru/surface/zbuffer.h"

namespace Kiru::Geometry
{

/// The closed solid above the depths of the bottom buffer and below those of the top buffer, as small boxes
/// whose surface is smoothed. Where only one of the buffers holds a depth, and where the two are closer than
/// 0.1, there is none; what hangs on by too little is left out.
///
/// The top buffer holds the smallest depths and is clear at the upper end, the bottom buffer the reverse.
/// Both have the same size. The spacing is that of the columns, the rows and the levels.
BareMesh MakeDepthSolid(const ZBuffer& top, const ZBuffer& bottom, const Math::Vector& spacing);

} // namespace Kiru::Geometry
