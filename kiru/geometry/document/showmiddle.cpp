/*
 * Aims the views at the centre of the box around the document's objects.
 */
#include "kiru/geometry/document/showmiddle.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/math/transforms.h"

namespace Kiru::Geometry
{

void ShowMiddle(Geometry& document, const float angles[3], float fZoom, History::HistorySet* pSet)
{
    Math::BoundingBox box;
    const Math::Point middle = document.GetBoundingBoxOfObjects(box).GetCenter();
    const Math::Matrix rotation = Math::RotateZFirst({angles[0], angles[1], angles[2]});
    // The centre is turned before it is negated: one that the rotation takes to (0, 0, 5) gives
    // (0, 0, -5).
    document.SetViewCameras(-(middle * rotation), angles, fZoom, pSet);
}

} // namespace Kiru::Geometry
