/*
 * Finds the faces of flaps on a scan, samples where they are, removes them and mends the surface.
 * Without any, the mesh stays untouched and the result is empty.
 */
#include "kiru/geometryjob/cutoffflaps.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/repair/mendsurface.h"

namespace Kiru::Geometry
{

std::vector<Math::Point> CutOffFlaps(GeometryObject& object)
{
    const std::vector<uint32_t> faces =
        FindFacesOfFlaps(object.vecVertices, object.vecFaces, object.GetRelief(), object.IsUpperJawObject());
    if (faces.empty())
        return {};
    // Copied and sampled before the removal, as the indices hold only for the face list as it is
    // now.
    std::vector<Face> flaps;
    for (const uint32_t f : faces)
        flaps.push_back(object.vecFaces[f]);
    std::vector<Math::Point> places = TakeSurfaceSamples(object.vecVertices, flaps).places;
    object.RemoveFaces(faces);
    MendSurface(object.vecVertices, object.vecFaces, &object.vecTexCoords);
    return places;
}

} // namespace Kiru::Geometry
