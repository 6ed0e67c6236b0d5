/*
 * Finds the handle under the mouse and draws the handles with their labels and readouts. Picking
 * projects shafts and rings into device coordinates and compares them there with the mouse;
 * StartManipulation keeps the result in activeHandle, which the drags, the highlighting and the
 * texts read until StopManipulation clears it. Picking and drawing share the axes and GetRing, so
 * a change to the shape of a handle has to be made for both. DrawManipulator calls CalculateAxes
 * before it draws, while picking uses the axes as they stand.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/ring.h"
#include "kiru/opengl/axislabel.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/utils/keyboardmodifiers.h"

#include <GL/gl.h>
#include <QCoreApplication>
#include <QLocale>

#include <cmath>

namespace Kiru::Geometry
{

namespace
{

using Components::AxisLabel;

/// How far from a handle the mouse may be, in device coordinates.
constexpr float Slack = 0.03f;

// With Control and Shift held, a small ring about the long axis is all there is.
constexpr float SmallRadius = 3;
// Larger than Slack, because it is measured to single points of the ring and not to the chords
// between them.
constexpr float SmallSlack = 0.1f;

constexpr float ConeRadius = 0.8f;
constexpr float ConeLength = 2;

/// Rings are made of chords of this many degrees.
constexpr int Chord = 10;

constexpr uint32_t Blue = 0xFF0000;

// A shaft and the ring about it share one label and colour. What is neither B nor C gets the axial
// one.
const AxisLabel& GetLabel(uint32_t nHandle)
{
    if (nHandle & (ShaftB | RingB))
        return Components::GetSagittalAxis();
    return nHandle & (ShaftC | RingC) ? Components::GetCoronalAxis() : Components::GetAxialAxis();
}

/// The mouse and the handles as the view shows them.
class Picker
{
public:
    // The matrix is kept by reference, so it must outlive the picker.
    Picker(const Math::Matrix& toDevice, const float mouse[2])
        : toDevice_(toDevice), mouse_(mouse[0], mouse[1], 0)
    {
    }

    // The two comparisons with the length keep the mouse beside the segment, as GetDistance
    // measures to the endless line. From 0 to 0.5 on x, a mouse at 0.6 is on the line but too far
    // from the first end. A segment seen end-on has length 0 and cannot be hit: even with the
    // mouse exactly on it, the distance is 0 / 0, which is not below Slack.
    bool IsOver(const Math::Point& from, const Math::Point& to) const
    {
        const Math::Point a = Project(from);
        const Math::Point b = Project(to);
        const float length = a.Distance(b);
        return mouse_.Distance(a) <= length && mouse_.Distance(b) <= length && GetDistance(a, b) < Slack;
    }
    /// With the arrow head, which is what people reach for.
    bool IsOverShaft(const Math::Point& centre, const Math::Vector& axis) const
    {
        // The axis is as long as the ring's radius, so this fraction of it is the length of the
        // cone, and the segment ends at the apex that DrawCone draws.
        return IsOver(centre, centre + axis * (1 + ConeLength / Ring::Radius));
    }
    /// The angle at which the mouse is over the ring, or -1.
    int FindOnRing(const Ring& ring) const
    {
        // Tries chords in steps of one degree and returns the start of the first one that fits,
        // not the angle of the mouse itself. On a ring seen face-on, a mouse at 85.5 gives 76, as
        // the chord from 75 ends at 85. Since 0 is a valid result, callers must compare with 0 and
        // not test for truth.
        for (int angle = 0; angle < 360; ++angle) {
            if (IsOver(ring.GetPoint(static_cast<float>(angle)),
                       ring.GetPoint(static_cast<float>(angle + Chord))))
                return angle;
        }
        return -1;
    }
    bool IsNearSmallRing(const Ring& ring) const
    {
        for (int angle = 0; angle < 360; angle += Chord) {
            if (mouse_.Distance(Project(ring.GetPoint(static_cast<float>(angle), SmallRadius))) < SmallSlack)
                return true;
        }
        return false;
    }

private:
    Math::Point Project(const Math::Point& p) const
    {
        Math::Point device = p * toDevice_;
        // Depth is dropped, so that distances are those seen on the screen.
        device.z = 0;
        return device;
    }
    float GetDistance(const Math::Point& a, const Math::Point& b) const
    {
        return std::abs((b - a).Cross(mouse_ - a).z) / a.Distance(b);
    }

    const Math::Matrix& toDevice_;
    Math::Point mouse_;
};

/// At the tip of the axis.
void DrawCone(const Math::Point& centre, const Math::Vector& axis, const Math::Vector& across)
{
    const Math::Point tip = centre + axis;
    const Math::Point apex = tip + axis * (ConeLength / Ring::Radius);
    const Ring base{tip, across, axis.Cross(across)};
    constexpr float Segment = 36;
    glBegin(GL_TRIANGLES);
    for (float angle = 0; angle < 360; angle += Segment) {
        // With tip as the top the triangles form the flat base, with apex the side.
        for (const Math::Point& top : {tip, apex}) {
            OpenGL::DrawVertex(top);
            OpenGL::DrawVertex(base.GetPoint(angle, ConeRadius));
            OpenGL::DrawVertex(base.GetPoint(angle + Segment, ConeRadius));
        }
    }
    glEnd();
}

// The replacement runs over the whole text, so a format may contain no full stop other than those
// of its numbers. Values that the format does not use are ignored.
std::wstring Format(const char* format, double a, double b = 0, double c = 0)
{
    // Those of printf are always points.
    return QString::asprintf(format, a, b, c).replace('.', QLocale().decimalPoint()).toStdWString();
}

/// The shorter way from one angle to another.
double GetChange(float from, float to)
{
    // The result lies between -180 and 180: from 350 to 10 it is 20, from 10 to 350 it is -20.
    return std::remainder(to - from, 360.0f);
}

} // namespace

// Angle 0 lies on the first axis and 90 on the second. GetGrabbedRing has to use the same pairs,
// because the angles taken there are drawn over these rings.
Ring Moveable::GetRing(uint32_t nHandle) const
{
    switch (nHandle) {
    case RingB:
        return {GetPivot(), axisC, axisA};
    case RingC:
        return {GetPivot(), axisA, -axisB};
    default:
        return {GetPivot(), axisC, axisB};
    }
}

bool Moveable::AreHandlesActive() const
{
    return !owner || owner->IsManipulatorActive();
}

uint32_t Moveable::PickManipulatorHandle(const Math::Matrix& toDevice, const float mouse[2],
                                         bool bAllowRotation)
{
    if (!AreHandlesActive())
        return NoHandle;
    const Picker picker(toDevice, mouse);
    const auto& keys = Utils::KeyboardModifiers::Instance();
    // This comes before bAllowRotation is looked at, so with both keys held RingA can be returned
    // even to a caller that allows no rotation.
    if (keys.IsPressed(Qt::Key_Control) && keys.IsPressed(Qt::Key_Shift))
        return picker.IsNearSmallRing(GetRing(RingA)) ? RingA : NoHandle;

    // The rings run through the arrow heads, so these come first.
    for (const uint32_t nShaft : {ShaftB, ShaftC, ShaftA}) {
        if (picker.IsOverShaft(GetPivot(), GetHandleAxis(nShaft)))
            return nShaft;
    }
    if (!bAllowRotation)
        return NoHandle;
    for (const uint32_t nRing : {RingB, RingC, RingA}) {
        const int angle = picker.FindOnRing(GetRing(nRing));
        if (angle < 0)
            continue;
        // Only RingB leaves its angle behind; for the other rings grabAngle keeps its old value.
        if (nRing == RingB)
            GetParameters()->grabAngle = static_cast<uint32_t>(angle);
        return nRing;
    }
    return NoHandle;
}

// Offers the handles that DrawManipulator shows without bFull: shafts A and B, and the ring about
// C. The two sets should stay the same, or a handle could be seen but not taken.
uint32_t Moveable::PickPlanarManipulatorHandle(const Math::Matrix& toDevice, const float mouse[2],
                                               bool bAllowRotation)
{
    if (!AreHandlesActive())
        return NoHandle;
    const Picker picker(toDevice, mouse);
    for (const uint32_t nShaft : {ShaftB, ShaftA}) {
        if (picker.IsOverShaft(GetPivot(), GetHandleAxis(nShaft)))
            return nShaft;
    }
    return bAllowRotation && picker.FindOnRing(GetRing(RingC)) >= 0 ? RingC : NoHandle;
}

uint32_t Moveable::StartManipulation(const Math::Matrix& toDevice, const float mouse[2], bool bAllowRotation)
{
    // A miss stores NoHandle and so drops the handle held before. The flags moving and rotating
    // are left to the drags, which set them on their first event.
    return activeHandle = PickManipulatorHandle(toDevice, mouse, bAllowRotation);
}

void Moveable::StopManipulation()
{
    moving = false;
    rotating = false;
    activeHandle = NoHandle;
}

Math::Vector Moveable::GetHandleAxis(uint32_t nHandle) const
{
    switch (nHandle) {
    case ShaftA:
        return axisA;
    case ShaftB:
        return axisB;
    case ShaftC:
        return axisC;
    default:
        return {};
    }
}

void Moveable::DrawManipulator(const Math::Matrix& documentMatrix, const Math::Matrix& motionMatrix,
                               bool bShowRings, bool bRequireShown, bool bFull)
{
    // Returning here, ahead of the pushes below, keeps the stacks of attributes and matrices
    // balanced.
    if (!IsVisible() || IsLocked() || (bRequireShown && !IsManipulatorShown()))
        return;
    CalculateAxes();
    glPushAttrib(GL_ENABLE_BIT | GL_DEPTH_BUFFER_BIT | GL_LINE_BIT | GL_CURRENT_BIT | GL_COLOR_BUFFER_BIT);
    glDisable(GL_LIGHTING);
    glEnable(GL_DEPTH_TEST);
    glEnable(GL_BLEND);
    glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
    // The handles hide each other in the order in which they are drawn: a ring that is seen as a line would
    // cover a shaft.
    glDepthMask(GL_FALSE);
    glPushMatrix();
    // The matrix multiplied last acts first: points go through the document's matrix and then
    // through the motion.
    glMultMatrixd(motionMatrix.m.data());
    glMultMatrixd(documentMatrix.m.data());

    // What surfaces hide is still there, but fainter.
    for (const auto& [nDepthTest, alpha] : {std::pair(GL_GEQUAL, 0.5f), std::pair(GL_LESS, 1.0f)}) {
        // With depth writes off, a fragment passes just one of the two tests, so nothing is
        // blended twice. GL_GEQUAL gives the hidden parts, GL_LESS those in front.
        glDepthFunc(nDepthTest);
        if (bShowRings)
            DrawRings(alpha, bFull);
        DrawShafts(alpha, bFull);
    }
    DrawManipulatorTexts(bShowRings, bFull);
    glPopMatrix();
    glPopAttrib();
}

void Moveable::SetHandleColour(uint32_t nHandle, float alpha) const
{
    const Colour& colour = GetLabel(nHandle).colour;
    OpenGL::GLContext::Instance()->SetColor(colour.r, colour.g, colour.b, alpha);
    const bool bLit = nHandle == activeHandle || (owner && nHandle == owner->nHoveredHandle);
    glLineWidth(bLit ? 4 : 2);
}

void Moveable::DrawRings(float alpha, bool bFull) const
{
    for (const uint32_t nRing : {RingC, RingB, RingA}) {
        // RingC has to stay first in the list: stopping at the next one leaves it as the only
        // ring.
        if (!bFull && nRing != RingC)
            break;
        SetHandleColour(nRing, alpha);
        GetRing(nRing).OGLDraw();
    }
    if (!rotating || !bFull || !(activeHandle & AnyRing))
        return;
    // The shorter way round.
    const bool bBack = currentAngle - startAngle > 180;
    glLineWidth(1);
    // The sector lies on the ring as it was grabbed, where its angles were measured. From 30 to
    // 320 is 290 upwards, so it is drawn from -40 to 30 instead.
    GetGrabbedRing().OGLDrawSector(bBack ? currentAngle - 360 : startAngle, bBack ? startAngle : currentAngle,
                                   GetLabel(activeHandle).colour, alpha);
}

void Moveable::DrawShafts(float alpha, bool bFull) const
{
    const Math::Point centre = GetPivot();
    for (const uint32_t nShaft : {ShaftA, ShaftB, ShaftC}) {
        // ShaftC has to stay last in the list, as the loop ends here.
        if (!bFull && nShaft == ShaftC)
            break;
        SetHandleColour(nShaft, alpha);
        const Math::Vector axis = GetHandleAxis(nShaft);
        OpenGL::DrawLine(centre, centre + axis);
        // The cone needs a direction across its axis, so A cannot serve for itself and takes C.
        DrawCone(centre, axis, nShaft == ShaftA ? axisC : axisA);
    }
}

void Moveable::DrawManipulatorTexts(bool bShowRings, bool bFull) const
{
    const Math::Point centre = GetPivot();
    for (const uint32_t nShaft : {ShaftA, ShaftB, ShaftC}) {
        const AxisLabel& label = GetLabel(nShaft);
        if (bFull || nShaft != ShaftC)
            OpenGL::DrawTextLabel(centre + GetHandleAxis(nShaft), label.wsShortName, label.colour.GetRGB(),
                                  owner);
    }
    if (moving && (activeHandle & AnyShaft)) {
        const MoveableParameters& own = *GetParameters();
        const float travel = activeHandle == ShaftA   ? own.axisTravelA
                             : activeHandle == ShaftB ? own.axisTravelB
                                                      : own.axisTravelC;
        // The first number is this drag alone. The one in brackets is the travel kept in the
        // parameters, which a new drag does not reset.
        OpenGL::DrawTextLabel(centre, Format("%.02f mm ( %.02f mm )", dragDistance, travel), Blue, owner);
    } else if (bShowRings && rotating) {
        const std::wstring unit = QCoreApplication::translate("Manipulator", "degrees").toStdWString();
        // Shows the shorter way without its sign: from 30 to 320 reads 70.
        OpenGL::DrawTextLabel(centre, Format("%.02f ", std::abs(GetChange(startAngle, currentAngle))) + unit,
                              Blue, owner);
    }
}

void Moveable::DrawTransformReadout(const Math::Matrix& documentMatrix, const Math::Matrix& motionMatrix,
                                    uint32_t nMode) const
{
    if (!IsVisible() || !IsManipulating())
        return;
    Math::Matrix place;
    GetTransform(place);
    place.Multiply(documentMatrix);
    QString word;
    std::wstring numbers;
    if (nMode == TurnReadout) {
        word = QCoreApplication::translate("Manipulator", "Rotation");
        // The start values must come from the same product of matrices as place, or the
        // differences mean nothing. Angles go through GetChange, so 170 to -170 counts as 20 and
        // not as -340.
        float angles[3];
        place.GetEulerAngles(angles);
        numbers = Format(" X: %.02f Y: %.02f Z: %.02f", GetChange(startEulerAngles.x, angles[0]),
                         GetChange(startEulerAngles.y, angles[1]), -GetChange(startEulerAngles.z, angles[2]));
    } else if (nMode == MoveReadout) {
        word = QCoreApplication::translate("Manipulator", "Translation");
        float offset[3];
        place.GetTranslation(offset);
        // X and Y are start minus now, Z is now minus start. Going from 2 to 5 reads -3 in X but 3
        // in Z.
        numbers = Format(" X: %.02f Y: %.02f Z: %.02f", startTranslation.x - offset[0],
                         startTranslation.y - offset[1], offset[2] - startTranslation.z);
    } else {
        return;
    }
    glPushMatrix();
    glMultMatrixd(motionMatrix.m.data());
    glMultMatrixd(documentMatrix.m.data());
    OpenGL::DrawTextLabel(GetPivot(), word.toStdWString() + numbers, Blue, owner);
    glPopMatrix();
}

} // namespace Kiru::Geometry
