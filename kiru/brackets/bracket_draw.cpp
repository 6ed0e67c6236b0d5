/*
 * Draws the handles, section and markers of a bracket in the frame of its tooth. ToothFrameScope
 * saves the OpenGL state and matrix and sets up blending, depth test and the tooth's matrix; its
 * destructor takes them back. The drawing methods change line widths, culling and the depth
 * function without restoring them, so they count on such a scope around them. DrawOverlay goes
 * from the lines to the handles, then the swept sector and last the marker spheres, each step
 * relying on the depth state that the one before has left.
 */
#include "kiru/brackets/bracket.h"
#include "kiru/brackets/bracketdrawing.h"
#include "kiru/brackets/directions.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/opengl/markers.h"
#include "kiru/settings/applicationsettings.h"

#include <algorithm>

namespace Kiru::Brackets
{

namespace
{

using Geometry::Colour;
using Math::Point;
using Math::Vector;

// Indices of thickness settings, not widths.
constexpr int VerticalThickness = 28;
constexpr int MesialDistalThickness = 29;
constexpr int RingThickness = 30;

// OpenGL refuses a line width of 0, so the setting counts as at least 1.
void SetThickness(int nIndex)
{
    glLineWidth(static_cast<float>(std::max(ApplicationSettings::GetInstance()->GetThickness(nIndex), 1u)));
}

/// Through the anchor to the tip, and a cone beyond it.
void DrawArrow(const Point& anchor, const Point& tip, const Vector& across)
{
    // The line begins at the tip's mirror image: with the anchor at 0 and the tip at 5 it runs
    // from -5 to 5.
    OpenGL::DrawShape(GL_LINES, std::array{anchor * 2.0f - tip, tip});
    const Vector along = GetUnit(tip - anchor);
    // Two vectors of length 0.3 square to the arrow and to each other, which span the rim of the
    // cone. The vector across must not be parallel to the arrow.
    const Vector u = GetUnit(along.Cross(across)) * 0.3f, v = along.Cross(u);
    // Both fans share the rim around the tip. The hub at the tip closes the base, and the one
    // further out makes the mantle. The rim's last point, at 360 degrees, repeats the first to
    // close it.
    for (const Point& hub : {tip, tip + along * ArrowHead}) {
        std::vector fan{hub};
        for (int nAngle = 0; nAngle <= 360; nAngle += 36)
            fan.push_back(tip + Turn(u, v, nAngle));
        OpenGL::DrawShape(GL_TRIANGLE_FAN, fan);
    }
}

} // namespace

ToothFrameScope::ToothFrameScope(const double* pToothMatrix)
{
    glPushAttrib(GL_ENABLE_BIT | GL_CURRENT_BIT | GL_LIGHTING_BIT | GL_LINE_BIT | GL_POINT_BIT |
                 GL_DEPTH_BUFFER_BIT | GL_COLOR_BUFFER_BIT);
    // The attributes don't include the matrix, so it needs a push of its own.
    glPushMatrix();
    glMultMatrixd(pToothMatrix);
    glDisable(GL_LIGHTING);
    glEnable(GL_DEPTH_TEST);
    glEnable(GL_BLEND);
    glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
    glPointSize(7);
}

ToothFrameScope::~ToothFrameScope()
{
    glPopMatrix();
    glPopAttrib();
}

void SetDrawingColour(const Colour& colour, float fAlpha)
{
    OpenGL::GLContext::Instance()->SetColor(colour.r, colour.g, colour.b, fAlpha);
}

void Bracket::SetBodyColour() const
{
    // Turned by more than 90 degrees either way, such as 120 or -120. An accepted bracket is green
    // even then.
    const bool bUpsideDown = std::abs(data.GetAngulation()) > 90;
    SetDrawingColour(data.accepted ? Colour{0, 1, 0, 1}
                     : bUpsideDown ? Colour{0, 0.4f, 0.6f, 1}
                                   : Colour{1, 0, 0, 1});
}

void Bracket::DrawReferenceLine() const
{
    if (!HasReferencePoints())
        return;
    const Vector along = data.GetReferencePoint(1) - data.GetReferencePoint(0);
    // The line is lengthened by its own length at both ends: points at 0 and 2 give ends at -2 and
    // 4.
    const std::array ends{data.GetReferencePoint(0) - along, data.GetReferencePoint(1) + along};
    SetDrawingColour({1, 0.55f, 0, 1});
    glLineWidth(3);
    OpenGL::DrawShape(GL_POINTS, ends);
    OpenGL::DrawShape(GL_LINES, ends);
}

void Bracket::DrawOverlay(const OverlayColours& colours) const
{
    DrawReferenceLine();
    // Without a section there are no guide points to trust for the handles, so only the reference
    // line shows.
    if (section.walk.empty())
        return;
    // The fans of the cones and of the sector have to show from both sides.
    glDisable(GL_CULL_FACE);
    glLineWidth(2);
    SetDrawingColour({0, 1, 0, 1});
    OpenGL::DrawShape(GL_LINE_STRIP, section.line);
    if (data.placed)
        OpenGL::DrawShape(GL_LINES,
                          std::array{data.cataloguePoints[0].ptPosition, data.cataloguePoints[2].ptPosition});

    // What the teeth hide of a handle shines through, but can't be taken there.
    const auto& [anchor, side, edge] = data.guidePoints;
    for (const float fAlpha : {0.3f, 1.0f}) {
        // The faint pass ignores depth and comes first; the opaque one then covers it wherever
        // nothing lies in front. The test is on again after the loop.
        fAlpha < 1 ? glDisable(GL_DEPTH_TEST) : glEnable(GL_DEPTH_TEST);
        if (data.IsHandleShown(VerticalHandle)) {
            SetThickness(VerticalThickness);
            SetDrawingColour(colours.vertical, fAlpha);
            DrawArrow(anchor, edge, side - anchor);
        }
        if (data.IsHandleShown(MesialDistalHandle)) {
            SetThickness(MesialDistalThickness);
            SetDrawingColour(colours.mesialDistal, fAlpha);
            DrawArrow(anchor, side, edge - anchor);
        }
        SetThickness(RingThickness);
        for (const auto& [handle, colour] : {std::pair(SagittalHandle, colours.mesialDistal),
                                             {AxialHandle, colours.vertical},
                                             {AngulationHandle, colours.angulation},
                                             {ArmHandle, colours.arm}}) {
            // A hidden ring is null and leaves the points empty, so nothing is drawn for it. The
            // loop closes itself, which is why 360 degrees isn't added.
            const std::optional<Ring> ring = GetRing(handle);
            std::vector<Point> points;
            for (float fAngle = 0; ring && fAngle < 360; fAngle += 10)
                points.push_back(ring->GetPoint(fAngle));
            SetDrawingColour(colour, fAlpha);
            OpenGL::DrawShape(GL_LINE_LOOP, points);
        }
    }

    if (drag_.bRotating && !(pOwner && pOwner->parameters.bBracketFrame)) {
        // The axes are those from when the ring was taken, since both drag angles are measured in
        // them; the current ones could have turned with the bracket.
        const Ring rim{anchor, GetUnit(drag_.ring.u) * 7.5f, GetUnit(drag_.ring.v) * 7.5f};
        // Whole turns drop out and the sign stays: 400 degrees become 40, and -400 become -40.
        const float fSwept = std::fmod(drag_.fCurrentAngle - drag_.fStartAngle, 360.0f);
        std::vector fan{anchor};
        // Steps of 5 degrees in the direction of the sweep, then the exact end. From 10 to -2 the
        // rim gets 10, 5, 0 and -2.
        for (float fAngle = 0; fAngle < std::abs(fSwept); fAngle += 5)
            fan.push_back(rim.GetPoint(drag_.fStartAngle + std::copysign(fAngle, fSwept)));
        fan.push_back(rim.GetPoint(drag_.fCurrentAngle));
        glDisable(GL_DEPTH_TEST);
        glLineWidth(2);
        SetDrawingColour(colours.angulation, 0.25f);
        OpenGL::DrawShape(GL_TRIANGLE_FAN, fan);
        SetDrawingColour(colours.angulation, 0.5f);
        // Without the centre, which is the fan's first point, only the arc is left.
        OpenGL::DrawShape(GL_LINE_STRIP, std::span(fan).subspan(1));
        SetDrawingColour(colours.radii, 0.5f);
        // The two radii that bound the sector. The end was added in any case, so fan[1] exists
        // even when nothing has been swept.
        OpenGL::DrawShape(GL_LINE_STRIP, std::array{fan[1], anchor, fan.back()});
        glEnable(GL_DEPTH_TEST);
    }

    // On a front tooth the two edge points are one, and the selected one shows.
    glDepthFunc(GL_LEQUAL);
    glEnable(GL_LIGHTING);
    // nEdgePoint has to be 0 or 1 for the subtraction to give the other point. The selected one
    // comes later, so at equal depth it covers the other.
    for (const auto& [centre, colour] :
         {std::pair(section.edgePoints[1 - section.nEdgePoint], Colour{0, 1, 1, 1}),
          {section.GetEdgePoint(), Colour{0, 1, 0, 1}},
          {section.anchor, Colour{1, 0, 0, 1}}}) {
        SetDrawingColour(colour);
        OpenGL::DrawSphere(centre, 0.25f);
    }
    glDisable(GL_LIGHTING);
}

} // namespace Kiru::Brackets
