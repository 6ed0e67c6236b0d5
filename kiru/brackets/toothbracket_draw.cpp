/*
 * Draws a bracket in the frame of its tooth and tests whether the mouse hits it. While bracket
 * points are being edited only those points appear; otherwise the body comes first and then, for
 * the current bracket, the handles and a dimension line. The dimension line reads the section, so
 * the section is brought up to date before it.
 */
#include "kiru/brackets/bracketdrawing.h"
#include "kiru/brackets/directions.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/opengl/axislabel.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/markers.h"
#include "platform/sorvel/sorvel.h"

namespace Kiru::Brackets
{

using Math::Point;
using Math::Vector;

void ToothBracket::Draw(Geometry::GeometryObject* pTooth, const Math::Matrix& toothMatrix, bool bCurrent,
                        int nMeasurementMode)
{
    if (!pOwner)
        return;
    // Has to be a named object: it lives until Draw returns, by whichever way.
    const ToothFrameScope scope(toothMatrix.m.data());
    if (pOwner->bBracketEditing) {
        DrawPickedPoints(bCurrent);
        return;
    }
    if (!pTooth || !data.bracketSet || !HasToothMeasurementPoints())
        return;
    if (data.placed) {
        SetBodyColour();
        // The catalogue draws in its own coordinates. Its frame is popped again because the
        // handles are drawn in that of the tooth.
        glPushMatrix();
        glMultMatrixd(GetCatalogPointFrame().m.data());
        glEnable(GL_LIGHTING);
        Sorvel::OGLR(data.libraryId, data.bracketNumber, data.tork);
        glDisable(GL_LIGHTING);
        glPopMatrix();
    }
    if (!bCurrent || !IsInCatalogue())
        return;
    // It takes microseconds, and is right whatever has happened to the tooth or the record.
    UpdateSection(pTooth);
    const Geometry::Colour& sagittal = Components::GetSagittalAxis().colour;
    DrawOverlay(
        {Components::GetAxialAxis().colour, sagittal, Components::GetCoronalAxis().colour, {}, sagittal});
    DrawDimension(nMeasurementMode);
}

void ToothBracket::DrawPickedPoints(bool bCurrent) const
{
    if (bCurrent)
        DrawReferenceLine();
    glEnable(GL_LIGHTING);
    for (uint32_t i = 0; i < CountBracketPoints(); ++i) {
        if (!data.bracketPointsSet[i])
            continue;
        // The first and the last point are green. Of those between, point 1 is blue and point 2,
        // which only a tooth with four points has there, is magenta.
        const bool bAtGum = i == 0 || i + 1 == CountBracketPoints();
        SetDrawingColour(bAtGum ? Geometry::Colour{0, 1, 0, 1}
                                : Geometry::Colour{i == 1 ? 0.0f : 1.0f, 0, 1, 1});
        OpenGL::DrawSphere(GetBracketPoint(i), bCurrent ? 0.25f : 0.2f);
    }
}

void ToothBracket::DrawDimension(int nMode) const
{
    if (nMode < 1 || nMode > 7 || !data.placed || section.walk.empty())
        return;
    const Pose pose = GetPose(data.cataloguePoints);
    const Point edge = section.GetEdgePoint(), slot = data.torquedPoints[1].ptPosition;
    const Vector axis = GetReferencePoint(1) - GetReferencePoint(0);
    const Math::Plane slotPlane = GetPlane(pose[0], pose[1], pose[1] + GetBaseNormal(pose));
    const Math::Plane edgePlane = GetPlane(edge, -axis);
    // Where the slot plane cuts the long axis, as a fraction of the way between the reference
    // points: for an axis of length 10 along z and a level plane 4 above its start it is 0.4.
    const float fOnAxis =
        (pose[1] - GetReferencePoint(0)).Dot(slotPlane.vNormal) / axis.Dot(slotPlane.vNormal);
    // Only mode 4 starts on the axis. Outside the reference points there is nothing to start from,
    // and the negation also catches an axis parallel to the plane with no usable fraction.
    if (nMode == 4 && !(fOnAxis >= 0 && fOnAxis <= 1))
        return;
    // One start for each mode. Modes 1 and 5, 2 and 6, and 3 and 7 share theirs and differ in
    // where they end: 1 and 2 run straight to the edge point, the others at right angles to a
    // plane.
    const Point starts[] = {slot, section.anchor, edge, GetReferencePoint(0) + axis * fOnAxis,
                            slot, section.anchor, edge};
    const Point from = starts[nMode - 1];
    const Math::Plane plane = nMode == 3 ? slotPlane : nMode == 7 ? GetPlane(pose[1], {0, 0, 1}) : edgePlane;
    const Point to = nMode < 3 ? edge : GetFoot(plane, from);

    // A small square marks the level that is measured to.
    const Vector u = GetUnit(pose[0] - pose[1]) * 0.5f, v = GetUnit(to - from).Cross(u);
    // Keeps the tooth and the bracket from hiding the line.
    glDisable(GL_DEPTH_TEST);
    glLineWidth(2);
    SetDrawingColour({0, 1, 1, 1});
    OpenGL::DrawLine(from, to);
    // The same four corners, taken in turn around the square, serve first for its outline and then
    // for its filling.
    for (const GLenum shape : {GL_LINE_LOOP, GL_TRIANGLE_FAN}) {
        glBegin(shape);
        for (const Vector& corner : {u, v, -u, -v})
            OpenGL::DrawVertex(to + corner);
        glEnd();
    }
}

bool ToothBracket::Pick(float x, float y, float* pDepth, const Math::Matrix& toScreen) const
{
    if (!IsBracketPlaced() || !HasToothMeasurementPoints())
        return false;
    // Built under the same frame that Draw uses for the body, so that the mouse hits what is seen.
    const Geometry::GeometryObjectRef pBody = BuildBaseMesh(GetCatalogPointFrame());
    Math::GeometryObjectPoint hit;
    return pBody && pBody->Pick(x, y, pDepth, toScreen, &hit);
}

} // namespace Kiru::Brackets
