#include "kiru/geometryjob/cutoffflaps.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/repair/mendsurface.h"

namespace Kiru::Geometry
{

bool CutOffFlaps(GeometryObject& object)
{
    const std::vector<uint32_t> faces =
        FindFacesOfFlaps(object.vecVertices, object.vecFaces, object.GetRelief(), object.IsUpperJawObject());
    if (faces.empty())
        return false;
    object.RemoveFaces(faces);
    MendSurface(object.vecVertices, object.vecFaces, &object.vecTexCoords);
    return true;
}

} // namespace Kiru::Geometry
