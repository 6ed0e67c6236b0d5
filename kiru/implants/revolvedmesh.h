#pragma once

#include "kiru/math/meshrecords.h"

namespace Kiru::Implants
{

struct LayerProfile;

/// How far the top of a tilted profile stands from the axis.
double GetTiltOffset(const LayerProfile& profile);

/// The mesh of a sound profile, without normals. A solid has a ring about every millimetre, a tube one at
/// each end of a section.
Geometry::MeshArrays Revolve(const LayerProfile& profile, uint32_t nSegments, double dAngleOffset);

} // namespace Kiru::Implants
