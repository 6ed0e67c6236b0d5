/*
 * Picks contour points with the mouse and draws the contour, the tooth's axis and a preview of its
 * cone. All of it works in the coordinates of the jaw's mesh: picking puts the jaw's world matrix
 * into the view instead of moving the points. Once they have drawn, the drawing functions leave
 * lighting off and depth testing on.
 */
#include "kiru/contours/casecontours.h"
#include "kiru/contours/markedteeth.h"
#include "kiru/contours/solids/cone.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/contours/tracing/refinement.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/markers.h"
#include "kiru/settings/applicationsettings.h"

#include <cmath>
#include <numbers>

namespace Kiru::Contours
{

namespace
{

/// Places in the settings' tables of colours and of line widths.
enum Style : int32_t { PointStyle = 19, ClickedStyle = 20, BuiltStyle = 21, AxisStyle = 22 };

void SetColour(Style style, float fAlpha = 1)
{
    const Geometry::Colour colour = ApplicationSettings::GetInstance()->GetColor(style);
    glColor4f(colour.r, colour.g, colour.b, fAlpha);
}

} // namespace

int ToothContour::PickPoint(const Geometry::MousePlace& mouse) const
{
    CaseContours& contours = pGeometry->GetContours();
    const Geometry::GeometryObject* pJaw = contours.FindJaw(bUpperJaw);
    if (!pJaw || !pJaw->IsVisible())
        return -1;
    Math::Matrix world;
    const Math::Matrix toDevice = Product(mouse.view, pJaw->GetWorldMatrix(world));
    const Geometry::MousePlace onJaw{mouse.position, toDevice};
    const VectorD sight = Geometry::MouseRay(onJaw).direction;
    std::shared_ptr<const JawSurface> pSurface;
    int nPicked = -1;
    float fNearest = FLT_MAX;
    for (int i = 0; i < std::ssize(aPoints); ++i) {
        Math::GeometryObjectPoint point = aPoints[i];
        const float fDistance = Geometry::Project(point.ptPosition, toDevice).Distance(mouse.position);
        // Equal distances keep the earlier point. fNearest shrinks only for a point that passes
        // the test of its face too, so one on the far side can't hide one in front.
        if (fDistance >= fNearest || !Geometry::IsOverPoint(onJaw, point.ptPosition))
            continue;
        // Fetched for the first point under the mouse and kept for the others.
        if (!pSurface)
            pSurface = contours.GetJawSurface(bUpperJaw);
        // A point whose surface was cut away can still be taken somewhere else.
        if (!FindFaceAgain(*pSurface, point) || pSurface->GetNormal(point.nFaceIndex).Dot(sight) > 0) {
            // The jaw's normals count as pointing inwards, as in FindToothAxis, so a positive
            // product with the line of sight means that the face looks at the viewer.
            fNearest = fDistance;
            nPicked = i;
        }
    }
    return nPicked;
}

void ToothContour::Draw() const
{
    constexpr int Slices = 5;
    const bool bCurrent = pGeometry->parameters.nCurrentTooth == nToothIndex_;
    const Style line = bBuilt ? BuiltStyle : ClickedStyle;
    bCurrent ? SetColour(PointStyle) : glColor4f(0, 0, 1, 1);
    glEnable(GL_LIGHTING);
    for (const Math::GeometryObjectPoint& point : aPoints)
        OpenGL::DrawSphere(point.ptPosition, 0.15f, Slices);
    glDisable(GL_LIGHTING);
    // For another tooth the blue from above stays in force for the line.
    if (bCurrent)
        SetColour(line);
    glLineWidth(static_cast<float>(ApplicationSettings::GetInstance()->GetThickness(line)));
    // Between points that were only clicked the line runs through the tooth.
    if (!bBuilt)
        glDisable(GL_DEPTH_TEST);
    glBegin(GL_LINE_LOOP);
    for (const Math::GeometryObjectPoint& point : aPoints)
        OpenGL::DrawVertex(point.ptPosition);
    glEnd();
    glEnable(GL_DEPTH_TEST);
}

void ToothContour::DrawToothAxis() const
{
    if (aPoints.empty())
        return;
    const ToothPoints tooth = GetToothPoints(*pGeometry, nToothIndex_);
    glDisable(GL_LIGHTING);
    glLineWidth(3);
    // Pale where the jaw hides it.
    for (const bool bInFront : {false, true}) {
        // The pass with the depth test has to come last: it draws the full colour over the pale
        // line and leaves the test switched on.
        bInFront ? glEnable(GL_DEPTH_TEST) : glDisable(GL_DEPTH_TEST);
        SetColour(AxisStyle, bInFront ? 1 : 0.5f);
        OpenGL::DrawLine(tooth.axis[0], tooth.axis[1]);
    }
}

void ToothContour::DrawConePreview() const
{
    constexpr int Sides = 36;
    constexpr double LengthShares[] = {0.115, 0.115, 0.115, 0.1625, 0.175, 0.175, 0.175, 0.115};
    constexpr double AxisAngle = std::numbers::pi / 180;
    const OutlinedTooth tooth{nToothIndex_, aPoints, GetToothPoints(*pGeometry, nToothIndex_)};
    const VectorD axis = tooth.points.GetAxisDirection();
    if (aPoints.empty() || axis.LengthSquared() == 0)
        return;
    // The plane stands across the axis, so the foot of the axis point is where the axis goes
    // through the height of the contour's centroid.
    const PointD centre = GetFoot(MakePlane(GetCentroid(aPoints), axis), tooth.points.axis[0]);
    const auto [fWidth, fAcross] = MeasureToothWidths(tooth, centre);
    if (fWidth < 0.2 || fAcross < 0.2)
        return;
    // Indices 0 and 8 have a share of their own; the others repeat every 8. Widths of 8 and 6 give
    // tooth 3 the half axes 14 * 0.1625 = 2.275 both ways, and tooth 1 gets 1.61 and, by the lower
    // limit of 0.15, 2.1.
    const double fShare = nToothIndex_ == 0 || nToothIndex_ == 8 ? 0.13 : LengthShares[nToothIndex_ % 8];
    const double fFirst = (fWidth + fAcross) * fShare, fSecond = (fWidth + fAcross) * std::max(fShare, 0.15);
    double fDepth = 0;
    // How far the contour reaches below the centre towards the root. The rim then lies a whole
    // cone size below its deepest point.
    for (const Math::GeometryObjectPoint& point : aPoints)
        fDepth = std::max(fDepth, axis.Dot(centre - point.ptPosition));
    const PointD rim = centre - axis * (pGeometry->GetConeSize() + fDepth), apex = rim - axis;
    // Points from the rim's centre to the first contour point, across the axis. With u.Cross(axis)
    // it spans the plane of the ellipse.
    const VectorD u = Math::GetUnit(GetFoot(MakePlane(rim, axis), aPoints.front().ptPosition) - rim);

    glDisable(GL_LIGHTING);
    glDisable(GL_DEPTH_TEST);
    glDisable(GL_CULL_FACE);
    SetColour(AxisStyle, 0.5f);
    glBegin(GL_TRIANGLE_FAN);
    OpenGL::DrawVertex(Math::Point(apex));
    // The last step repeats the first direction and closes the fan.
    for (int i = 0; i <= Sides; ++i) {
        const double fAngle = 2 * std::numbers::pi * i / Sides;
        const VectorD out = u * (fFirst * std::cos(fAngle)) + u.Cross(axis) * (fSecond * std::sin(fAngle));
        // The added vector has length 1 and leans outwards, by about 2 degrees where out is 2
        // long, so the ring ends up close to the height of rim.
        OpenGL::DrawVertex(
            Math::Point(apex + out + Math::GetUnit(axis * std::cos(AxisAngle) + out * std::sin(AxisAngle))));
    }
    glEnd();
    glEnable(GL_DEPTH_TEST);
}

} // namespace Kiru::Contours
