/*
 * Draws with OpenGL the points that the tools of a case document have picked, choosing the groups
 * by the current tool and the document's flags. Points bound to an object are brought from its
 * frame to the world; the others are taken as world points. Those with handles get a bigger sphere
 * and three axis lines.
 */
#include "kiru/geometry/mouse/pickedpoints.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/geometry/mouse/viewoutline.h"
#include "kiru/opengl/axislabel.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/opengl/markers.h"
#include "kiru/zebris/casejawmotion.h"

namespace Kiru::Geometry
{

namespace
{

constexpr float PointRadius = 0.6f;
constexpr float HandlePointRadius = 1.2f;

constexpr Colour Blue(0.15f, 0.4f, 1, 1);
constexpr Colour Green(0.1f, 0.75f, 0.25f, 1);
constexpr Colour Orange(1, 0.5f, 0.1f, 1);

void SetColour(const Colour& colour)
{
    OpenGL::GLContext::Instance()->SetColor(colour.r, colour.g, colour.b, colour.a);
}

void DrawOnObjects(const Geometry& document, const std::vector<Math::GeometryObjectPoint>& points,
                   const Colour& colour)
{
    for (const Math::GeometryObjectPoint& point : points) {
        const GeometryObject* pObject = document.GetGeometryObjectOfType(point.nObjectId);
        // A point whose object isn't found is left out, but one with NoObject is drawn; an object
        // that can't be picked hides its points.
        if (pObject ? !Geometry::IsPickable(*pObject) : point.nObjectId != GeometryObjectTypes::NoObject)
            continue;
        // Asked for at each drawing, so the points follow an object that is moved.
        Math::Matrix world;
        SetColour(colour);
        OpenGL::DrawSphere(point.ptPosition * document.GetObjectMatrix(world, point.nObjectId), PointRadius);
    }
}

void DrawWithHandles(const Math::Point& point, const Colour& colour)
{
    SetColour(colour);
    OpenGL::DrawSphere(point, HandlePointRadius);
    OGLDrawPointHandles(point, PointHandleLength);
}

} // namespace

void OGLDrawPointHandles(const Math::Point& point, float fLength)
{
    // In the order of PointHandleAxes, as the loop takes both by the same index.
    const Colour axisColours[] = {Components::GetSagittalAxis().colour, Components::GetCoronalAxis().colour,
                                  Components::GetAxialAxis().colour};
    // The lines are given no normals, so they are drawn in their plain colour; the spheres that
    // follow need the light again.
    glDisable(GL_LIGHTING);
    glBegin(GL_LINES);
    for (size_t i = 0; i < PointHandleAxes.size(); ++i) {
        SetColour(axisColours[i]);
        OpenGL::DrawVertex(point);
        OpenGL::DrawVertex(point + PointHandleAxes[i] * fLength);
    }
    glEnd();
    glEnable(GL_LIGHTING);
}

void OGLDrawPickedPoints(const Geometry& document)
{
    const GeometryParameters& state = document.parameters;
    // Covers the lighting switch, line width and polygon mode set below. glPopAttrib has to be
    // reached on every way out, or the attribute stack fills up.
    glPushAttrib(GL_ENABLE_BIT | GL_LINE_BIT | GL_POINT_BIT | GL_POLYGON_BIT);
    glEnable(GL_LIGHTING);
    glPolygonMode(GL_FRONT_AND_BACK, GL_FILL);
    glLineWidth(2);

    // These lists lie with the objects, yet each point names by its own id the object that places
    // it.
    for (const GeometryObjectRef& pObject : document.vObjects) {
        if (state.nTool == ObjectPointTool)
            DrawOnObjects(document, pObject->parameters.objectPoints, Blue);
        if (state.nTool == JawModelPointTool) {
            for (const auto& points : pObject->parameters.jawModelPoints)
                DrawOnObjects(document, points, Blue);
        }
    }
    DrawOnObjects(document, state.vOrientationPoints, Green);
    DrawOnObjects(document, state.vModelPoints, Blue);
    for (const Math::Point& point : state.vTargetPoints) {
        SetColour(Orange);
        OpenGL::DrawSphere(point, PointRadius);
    }
    if (document.bCondylePointsShown) {
        DrawWithHandles(state.ptFirstCondyle, Green);
        DrawWithHandles(state.ptSecondCondyle, Green);
        // Only a recorded motion is placed by it.
        if (document.GetJawMotion().GetJawMotionRecording())
            DrawWithHandles(state.ptIncisal, Green);
    }
    if (document.HasWaferPoints()) {
        for (size_t i = 0; i < 3; ++i)
            DrawWithHandles(state.vWaferPoints[i], Orange);
    }
    if (document.IsViewPointTool())
        OGLDrawOutline(state, document.GetRingMask());
    if (document.bPlanePointsShown && !state.planePoints.vPoints.empty()) {
        Math::BoundingBox scene;
        state.planePoints.OGLDraw(document.GetBoundingBox(scene), {});
    }
    glPopAttrib();
}

} // namespace Kiru::Geometry
