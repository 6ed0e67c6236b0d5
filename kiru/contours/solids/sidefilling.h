#pragma once

#include "kiru/contours/solids/contactzones.h"

namespace Kiru::Contours
{

/// A scan doesn't see between two teeth. Grows the missing surface from the arch that the border makes there,
/// along the plane between the two. Side 0 is the right one, 1 the left. A side that is hardly open is left
/// alone; false when an open one has no plane or its front is lost, with the faces made so far kept.
bool FillToothSide(WorkMesh& mesh, const ToothSide& side, const PointD& toothCentre, uint32_t nSide);

} // namespace Kiru::Contours
