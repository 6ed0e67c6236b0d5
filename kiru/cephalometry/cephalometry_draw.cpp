/*
 * Draws a tracing in immediate-mode OpenGL: landmarks as lit balls with labels, then lines,
 * contours and help lines, and last the highlighted measurement. Draw sets the matrix and the
 * attributes, then walks the lists. Positions are worked out anew at each call through
 * FindPosition and GetLineEnds, so moved landmarks need no notice here. Lighting stays off except
 * inside DrawBall, and lines and arcs go through DrawLifted, which shifts them along x.
 */
#include "kiru/cephalometry/cephalometry.h"
#include "kiru/cephalometry/highlightfigure.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/images/casepictures.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/opengl/markers.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/trace.h"

#include <span>

namespace Kiru::Cephalometry
{

using Math::Point;

namespace
{

constexpr TracingColour Red{255, 0, 0}, Green{0, 255, 0}, Blue{0, 0, 255}, Cyan{0, 255, 255},
    DarkCyan{0, 153, 153}, Magenta{255, 0, 255}, Yellow{255, 255, 0};
/// Lines lie so far in front of the picture, which is seen from the patient's right.
constexpr Math::Vector Lift{1, 0, 0};
constexpr int SphereSlices = 16;
// Every other bit is set, so a stipple factor of 1 gives dots of one pixel and a factor of 3 gives
// dashes of three.
constexpr GLushort Dots = 0xAAAA;

void SetColour(const TracingColour& colour, float alpha = 1)
{
    // Maps 0..255 to 0..1, so that 153 becomes 0.6.
    const auto part = [&](size_t i) { return static_cast<float>(colour[i]) / 255; };
    OpenGL::GLContext::Instance()->SetColor(part(0), part(1), part(2), alpha);
}

// Red goes into the lowest byte and blue into the third: Yellow becomes 0x00FFFF. The masks keep a
// component from spilling into its neighbour.
uint32_t Pack(const TracingColour& colour)
{
    return (colour[0] & 0xFF) | (colour[1] & 0xFF) << 8 | (colour[2] & 0xFF) << 16;
}

void DrawLifted(GLenum mode, std::span<const Point> points)
{
    glBegin(mode);
    for (const Point& point : points)
        OpenGL::DrawVertex(point + Lift);
    glEnd();
}

// Leaves lighting off whatever it was before, which suits callers that draw unlit lines next.
void DrawBall(const Point& centre, float fRadius = Cephalometry::PointRadius)
{
    glEnable(GL_LIGHTING);
    OpenGL::DrawSphere(centre, fRadius, SphereSlices);
    glDisable(GL_LIGHTING);
}

// A landmark is shown when it is visible itself and the things it refers to directly are too. A
// midpoint thus disappears when one of its two landmarks is hidden or not yet placed. References
// of references are not followed, except from a line to its landmarks.
bool IsShown(const Cephalometry& tracing, const CephalometryPoint& point)
{
    const auto hasPoint = [&](int32_t nId) {
        const CephalometryPoint* pPoint = tracing.GetPoint(nId);
        return pPoint && pPoint->bVisible &&
               (pPoint->bPlaced || pPoint->nConstruction != CephalometryPoint::ByUser);
    };
    const auto hasLine = [&](int32_t nId) {
        const CephalometryLine* pLine = tracing.GetLine(nId);
        // Kinds from AlongZ on take their direction from an axis and need just one landmark. The
        // comparison rests on the order of the enumerators, so a kind with two landmarks must come
        // before AlongZ.
        return pLine && pLine->bVisible && hasPoint(pLine->nFirstPoint) &&
               (pLine->nKind >= CephalometryLine::AlongZ || hasPoint(pLine->nSecondPoint));
    };
    if (!point.bVisible)
        return false;
    switch (point.nConstruction) {
    case CephalometryPoint::ByUser:
        return point.bPlaced;
    case CephalometryPoint::Projection:
        return hasLine(point.nFirstRef) && hasPoint(point.nSecondRef);
    case CephalometryPoint::Intersection:
        return hasLine(point.nFirstRef) && hasLine(point.nSecondRef);
    default:
        return hasPoint(point.nFirstRef) && hasPoint(point.nSecondRef);
    }
}

void DrawContour(const SoftTissueContour& contour, bool bCurrent)
{
    std::vector<Point> points;
    for (size_t i = 0; i < contour.points.size(); ++i)
        points.push_back(contour.GetPoint(i));
    SetColour(Green);
    DrawLifted(GL_LINE_STRIP, points);
    DrawLifted(GL_POINTS, points);
    if (!bCurrent)
        return;
    // The contour has been drawn green by now, so yellow affects just the ring and its centre.
    if (contour.nState != SoftTissueContour::Resting)
        SetColour(Yellow);
    // With all three points equal the start angle and the sweep are 0, and the long way makes the
    // sweep a full turn, which closes the ring.
    DrawLifted(GL_LINE_STRIP,
               GetArc(contour.centre, contour.centre, contour.centre, SoftTissueContour::RingRadius, true));
    DrawLifted(GL_POINTS, {&contour.centre, 1});
}

// A line with one end set shows a single ball and no line yet.
void DrawHelpLine(const HelpLine& line, bool bHighlighted)
{
    SetColour(bHighlighted ? Green : Blue);
    if (line.bSet[0] && line.bSet[1])
        DrawLifted(GL_LINES, line.ends);
    for (size_t i : {0, 1})
        if (line.bSet[i])
            DrawBall(line.ends[i]);
}

} // namespace

void Cephalometry::Draw(const Math::Matrix& matrix, bool bInScene, bool bPoints, bool bLines,
                        bool bSoftTissue) const
{
    // The lift is added after this mapping, so it keeps its direction however the picture is
    // turned.
    const auto place = [&](const Point& point) {
        return bInScene ? point * pictureMatrix + pictureOffset : point;
    };
    // These bits bring back lighting, line width and point size at the end. The current colour is
    // not among them.
    glPushAttrib(GL_ENABLE_BIT | GL_LINE_BIT | GL_POINT_BIT);
    glPushMatrix();
    glMultMatrixd(matrix.m.data());
    glDisable(GL_LIGHTING);
    glLineWidth(2);
    glPointSize(4);

    for (int32_t i = 0; bPoints && i < std::ssize(points); ++i) {
        const CephalometryPoint& point = points[i];
        // Hidden landmarks are not even computed. A visible one can still lack a position, for
        // instance when its two lines are parallel.
        const std::optional<Point> position = IsShown(*this, point) ? FindPosition(point) : std::nullopt;
        if (!position)
            continue;
        SetColour(bInScene || i == nCurrentPoint ? Red : point.colour);
        DrawBall(place(*position));
        if (ApplicationSettings::GetInstance()->ShowNameCephalometryPoint)
            OpenGL::DrawTextLabel(place(*position), point.label, Pack(bInScene ? Red : point.colour),
                                  pGeometry);
    }
    // GetLineEnds doesn't look at bPlaced, so lines wait until no landmark would lend them a
    // position the user hasn't set.
    if (bLines && AreAllPointsPlaced()) {
        std::array<Point, 4> corners;
        const bool bBordered = pGeometry && pGeometry->GetPictures().GetXRayCorners(corners);
        for (const CephalometryLine& line : lines) {
            if (!line.bVisible)
                continue;
            const Segment ends = bBordered ? GetExtendedEnds(line, corners) : GetLineEnds(line);
            SetColour(bInScene ? Cyan : line.colour);
            DrawLifted(GL_LINES, Segment{place(ends[0]), place(ends[1])});
        }
    }
    for (int32_t i = 0; bSoftTissue && i < std::ssize(softTissues); ++i)
        DrawContour(softTissues[i], i == flags.nCurrentSoftTissue);
    for (int32_t i = 0; i < std::ssize(helpLines); ++i)
        DrawHelpLine(helpLines[i], i == flags.nHighlightedHelpLine);
    if (highlight.nKind != Highlight::None)
        DrawHighlighting();

    glPopMatrix();
    glPopAttrib();
}

void Cephalometry::DrawHighlighting() const
{
    HighlightFigure figure = GetHighlightFigure(*this);
    // Traces the drawn length beside the stored value. The list is empty when a line of the
    // measurement is missing, hence the test.
    if (!figure.measured.empty())
        qCDebug(Utils::Trace) << figure.measured[0][0].Distance(figure.measured[0][1]) << " - "
                              << highlight.fValue;

    // The colour buffer bit covers the blend function that the fan sets below.
    glPushAttrib(GL_ENABLE_BIT | GL_LINE_BIT | GL_COLOR_BUFFER_BIT);
    glDisable(GL_LIGHTING);
    // An arc may sweep either way, so the winding of the fan varies and culling could hide it.
    glDisable(GL_CULL_FACE);
    glEnable(GL_LINE_STIPPLE);
    // In front of the lines that it follows.
    glPushMatrix();
    glTranslatef(0.1f, 0, 0);
    const auto drawDotted = [](const std::vector<Segment>& segments, const TracingColour& colour,
                               int nFactor) {
        SetColour(colour);
        glLineStipple(nFactor, Dots);
        for (const Segment& segment : segments)
            DrawLifted(GL_LINES, segment);
    };
    drawDotted(figure.compared, Magenta, 1);
    drawDotted(figure.measured, Cyan, 1);
    // Takes its colour and dots from the call above, so it has to stay between the cyan and the
    // dark cyan segments.
    DrawLifted(GL_LINE_STRIP, figure.arc);
    drawDotted(figure.construction, DarkCyan, 3);
    if (figure.fanCentre) {
        glEnable(GL_BLEND);
        glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
        SetColour(Cyan, 0.5f);
        // A triangle fan turns around its first vertex. The centre goes in after the arc was drawn
        // as a strip, which would otherwise begin with a line from the centre.
        figure.arc.insert(figure.arc.begin(), *figure.fanCentre);
        DrawLifted(GL_TRIANGLE_FAN, figure.arc);
    }
    glPopMatrix();
    glPopAttrib();
}

} // namespace Kiru::Cephalometry
