/*
 * Marks in each object of the chosen jaws what lies outside its contour, in a fixed order: old
 * marks go, the contour path is computed anew, then the faces are marked.
 */
#include "kiru/geometryjob/gj_contourselect.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/surface/cutting/contourselection.h"

namespace Kiru::Geometry
{

GJ_ContourSelect::GJ_ContourSelect(Geometry* pDocument, bool bUpperJaw, bool bLowerJaw)
    : GeometryJob(pDocument), bUpper(bUpperJaw), bLower(bLowerJaw)
{
}

void GJ_ContourSelect::DoThreadJob()
{
    SetProgressRange(0, 2);
    StepProgress();
    if (pGeometry) {
        for (GeometryObject* pObject : pGeometry->vObjects) {
            // An object that is of neither jaw passes, whatever was chosen.
            if ((pObject->IsUpperJawObject() && !bUpper) || (pObject->IsLowerJawObject() && !bLower))
                continue;
            pObject->ClearMarkedFaces();
            // A reference, not a copy, so that the path read below is the one after
            // ComputeContourPath.
            const GeometryObjectParameters& state = pObject->parameters;
            if (!state.contourClosed || state.contourPoints.size() < 3)
                continue;
            // The mesh may have changed since the points were picked.
            pObject->ComputeContourPath(true);
            const std::vector<uint32_t> outside =
                FindFacesOutsideContour(pObject->vecFaces, pObject->GetVertexCount(), state.contourPath);
            pObject->SetFacesMarked(outside, true);
        }
    }
    StepProgress();
}

} // namespace Kiru::Geometry
