/*
 * Gives the surface that a scan bites on, taken from the first model of the other jaw in its
 * document that has faces. The scan kept for that model goes before the model itself, and is
 * brought to its place first. Only when the reliefs of both jaws fit are its faces sifted and
 * handed on.
 */
#include "kiru/geometryjob/findopposingjaw.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/jawbite.h"

#include <algorithm>

namespace Kiru::Geometry
{

std::optional<OpposingJaw> FindOpposingJaw(const GeometryObject& scan)
{
    const bool bUpper = !scan.IsUpperJawObject();
    if (!scan.owner)
        return {};
    const auto& models = scan.owner->vObjects;
    const auto model = std::ranges::find_if(models, [bUpper](const auto& pObject) {
        return pObject->IsJawObject() && pObject->IsUpperJawObject() == bUpper && pObject->GetFaceCount() > 0;
    });
    if (model == models.end())
        return {};
    const ModelScan found = FindKeptScan(**model);
    GeometryObjectRef pOther = found.pScan ? found.pScan : *model;
    // The move goes into a copy, so the kept scan stays where it is.
    if (found.pScan && !found.way.IsIdentity()) {
        pOther = Utils::MakeRef<GeometryObject>(found.pScan->owner);
        if (!pOther->CopyGeometry(found.pScan, 0))
            return {};
        pOther->TransformMesh(found.way);
    }
    const Relief &relief = pOther->GetRelief(), &own = scan.GetRelief();
    // The upper jaw goes first, whichever of the two was asked for.
    if (!CanBeBite(bUpper ? relief : own, bUpper ? own : relief))
        return {};
    // Neither what hangs beside a jaw nor what lies loose there is on its model.
    std::vector<uint8_t> isLeftOut(pOther->vecFaces.size());
    for (const uint32_t f : FindFacesOfFlaps(pOther->vecVertices, pOther->vecFaces, relief, bUpper))
        isLeftOut[f] = true;
    std::vector<Face> faces;
    for (size_t f = 0; f < isLeftOut.size(); ++f) {
        const Face& face = pOther->vecFaces[f];
        // The first corner decides for the whole face, also where it crosses the side of the box.
        if (!isLeftOut[f] && relief.box.Contains(pOther->vecVertices[face.nVertices[0]].ptPosition))
            faces.push_back(face);
    }
    return OpposingJaw(pOther->vecVertices, faces, bUpper);
}

} // namespace Kiru::Geometry
