/*
 * Draws the case in passes whose order matters under blending. Opaque objects go out as they are
 * met, then the grid, then the transparent objects from far to near, and last the overlays. One
 * jaw motion transform, made at the start of the frame, gives the matrices for surfaces, overlays,
 * parts and manipulator alike, so they move together. The whole frame runs inside one pushed
 * attribute state, and narrower pushes keep the changes of a single pass from reaching the next.
 */
#include "kiru/aligners/models/stagemodels.h"
#include "kiru/aligners/strippinglabels.h"
#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/pickedpoints.h"
#include "kiru/geometry/scene/grid.h"
#include "kiru/geometry/scene/jawmotiontransform.h"
#include "kiru/history/applicationhooks.h"

#include <GL/gl.h>

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// An object with the part of its place that the case gives it.
struct DrawnObject {
    // Borrowed: vObjects holds the reference while the frame is drawn.
    GeometryObject* pObject;
    Math::Matrix motion;
    // Set for transparent objects only; opaque ones are drawn at once and keep 0.
    float fDepth;
};

} // namespace

void Geometry::OGLDraw(bool bMaxilla, bool bMandible)
{
    // Comes before the object loop, which asks IsSwitchedOff for each object.
    SetVisibleJaws(bMaxilla, bMandible);
    const double* pDocumentMatrix = parameters.documentMatrix.m.data();
    const JawMotionTransform transform(this, JawMotionTransform::All);
    const auto draw = [&](const DrawnObject& drawn) {
        if (!PrepareObjectClipping(static_cast<uint32_t>(drawn.pObject->typeCode)))
            return;
        drawn.pObject->OGLRender(pDocumentMatrix, drawn.motion.m.data(), bVertexColoursShown, false, false,
                                 1.0f, false, false, false, false);
        // The planes of one object must not cut the next one, the grid or the overlays.
        glDisable(GL_CLIP_PLANE0);
        glDisable(GL_CLIP_PLANE1);
    };

    // The material follows the current colour, but for a colour that glPopAttrib brings back: both together.
    glPushAttrib(GL_ENABLE_BIT | GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT | GL_POLYGON_BIT | GL_LINE_BIT |
                 GL_CURRENT_BIT | GL_LIGHTING_BIT);
    glEnable(GL_DEPTH_TEST);
    glPolygonMode(GL_FRONT_AND_BACK, bWireframe ? GL_LINE : GL_FILL);
    SetupClipPlanes();

    std::vector<DrawnObject> transparent;
    for (const GeometryObjectRef& pObject : vObjects) {
        if (IsSwitchedOff(*pObject))
            continue;
        DrawnObject drawn{pObject, {}, 0};
        transform.GetObjectMatrix(drawn.motion, pObject);
        // An alpha of 1 is drawn here, 0.5 waits for the sorted pass, and 0 is left out of both.
        const float alpha = pObject->GetShownColour().a;
        if (alpha >= 1.0f) {
            draw(drawn);
        } else if (alpha > 0.0f) {
            drawn.fDepth = pObject->GetMaxViewDepth(pDocumentMatrix, drawn.motion.m.data());
            transparent.push_back(drawn);
        }
    }

    // The grid shows through what is transparent.
    glEnable(GL_BLEND);
    glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
    // The grid stays filled in wireframe mode too; the inner pop brings the line mode back for the
    // transparent objects.
    if (bGridShown) {
        glPushAttrib(GL_ENABLE_BIT | GL_POLYGON_BIT);
        glPolygonMode(GL_FRONT_AND_BACK, GL_FILL);
        pGrid->OGLDraw();
        glPopAttrib();
    }

    // Far to near; depth grows away from the viewer.
    std::stable_sort(transparent.begin(), transparent.end(),
                     [](const DrawnObject& a, const DrawnObject& b) { return a.fDepth > b.fDepth; });
    // The last pass over an object meets the very depths that its first pass wrote, and a strict
    // GL_LESS would reject them.
    glDepthFunc(GL_LEQUAL);
    for (const DrawnObject& drawn : transparent) {
        // Of each object only the nearest surface tints the picture, in whatever order its faces come.
        // Stereo drawing has a mask of its own.
        glPushAttrib(GL_COLOR_BUFFER_BIT);
        // Lays down depth only. The pop brings back the mask that was set before, rather than
        // turning all four channels on.
        glColorMask(GL_FALSE, GL_FALSE, GL_FALSE, GL_FALSE);
        draw(drawn);
        glPopAttrib();
        if (bMarkedFacesShown && !bCutPlanesShown) {
            // But drains are placed by the cavity within, which comes first.
            glPushAttrib(GL_DEPTH_BUFFER_BIT | GL_ENABLE_BIT);
            glEnable(GL_CULL_FACE);
            // Leaves the nearest depth in place for the last pass. With faces of one object at 0.3
            // and 0.5 and nothing else there, the first pass stores 0.3, this one draws the face
            // at 0.5, and the last one the face at 0.3.
            glDepthMask(GL_FALSE);
            glDepthFunc(GL_GREATER);
            draw(drawn);
            glPopAttrib();
        }
        draw(drawn);
    }
    DrawOverlays(transform);
    glPopAttrib();
}

void Geometry::DrawOverlays(const JawMotionTransform& transform)
{
    // May be null: the objects and parts still get their overlays then, and only the readout and
    // manipulator at the end are left out.
    Moveable* pSelected = GetSelectedMoveable();
    const bool bBoxes = pSelected && IsSelecting() && !GetManipulatedItem();
    for (const GeometryObjectRef& pObject : vObjects) {
        if (!pObject->IsVisible() || Aligners::IsHiddenByPreview(*this, pObject->typeCode))
            continue;
        Math::Matrix matrix;
        glPushMatrix();
        // OpenGL multiplies on the right, so a vertex meets the document matrix first and the jaw
        // motion after it.
        glMultMatrixd(transform.GetObjectMatrix(matrix, pObject).m.data());
        glMultMatrixd(parameters.documentMatrix.m.data());
        // Drawn before the object's own transform is multiplied in, so the sector does not turn
        // with the object.
        if (pObject->ownSector)
            pObject->OGLDrawRotationSector();
        glMultMatrixd(pObject->GetTransform(matrix).m.data());
        // Without handles, this shows what is selected.
        if (bBoxes && (pObject.get() == pSelected || GetRootGroup(pObject) == pSelected))
            pObject->OGLDrawBoundingBox();
        if (parameters.nTool == FaceBrushTool)
            pObject->OGLDrawContour();
        pObject->OGLDrawCurrentHole();
        if (ApplicationHooks::Get()->IsVisible(HolePointsOverlay))
            pObject->OGLDrawSecondPoints();
        pObject->OGLDrawSections(bPlaneSectionsShown || bCutPlanesShown, bPlaneSectionsShown,
                                 bPlaneSectionsShown);
        glPopMatrix();
    }
    OGLDrawPickedPoints(*this);
    Aligners::DrawStrippingLabels(*this);

    for (const auto& pPart : vParts_)
        pPart->OGLDraw(transform);

    if (!pSelected)
        return;
    const GeometryObject* pObject = GetSelectedObject();
    Math::Matrix motion;
    // A selection that is not an object, such as a group, takes its motion from the item matrix.
    pObject ? transform.GetObjectMatrix(motion, pObject) : transform.GetItemMatrix(motion, pSelected);
    if (!parameters.bPlainManipulator)
        pSelected->DrawTransformReadout(parameters.documentMatrix, motion, parameters.nReadoutMode);
    else if (GetManipulatedItem())
        pSelected->DrawManipulator(parameters.documentMatrix, motion, true, true,
                                   !pObject || !pObject->ownSector);
}

} // namespace Kiru::Geometry
