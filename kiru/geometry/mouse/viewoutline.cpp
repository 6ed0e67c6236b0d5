/*
 * Tests, changes and draws the outline of a view: a closed row of corners, carried along a depth
 * vector. ViewPointHitTest names the part under the mouse, and CreateOutlineDrag makes a drag that
 * changes the corners and depth in the document's parameters. Drawing and hit test share the same
 * middle and rings, so what is seen is what can be taken.
 */
#include "kiru/geometry/mouse/viewoutline.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/geometry/scene/ring.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"

#include <numeric>

namespace Kiru::Geometry
{

using Math::Point;
using Math::Vector;

namespace
{

constexpr float RingRadius = 5;
// A ring is made of 36 straight pieces, each about 0.87 long at a radius of 5.
constexpr int RingStep = 10;
// These values name the rings both in a hit and for the lit ring. None is 0, so 0 can stand for no
// ring.
constexpr uint32_t RingMasks[] = {8, 16, 32};
/// In millimetres.
constexpr double LeastDepth = 1;

// The mean of the corners, not of the area: extra corners on one side pull it there. There must be
// at least one corner, since the sum is divided by their number.
Point GetMiddle(const std::vector<Point>& corners)
{
    return std::accumulate(corners.begin(), corners.end(), Point()) / static_cast<float>(corners.size());
}

// The axes are fixed directions, so the rings keep their position in space while the outline
// turns.
Ring GetRing(const Point& middle, uint32_t nMask)
{
    if (nMask == RingMasks[0])
        return {middle, {0, 0, 1}, {0, 1, 0}};
    if (nMask == RingMasks[1])
        return {middle, {0, 0, 1}, {1, 0, 0}};
    return {middle, {0, 1, 0}, {1, 0, 0}};
}

Point GetRingPoint(const Ring& ring, int nDegrees)
{
    return ring.GetPoint(static_cast<float>(nDegrees), RingRadius);
}

class OutlineDrag : public MouseDrag
{
public:
    OutlineDrag(Geometry& document, const OutlineHit& hit) : document_(document), hit_(hit) {}

    // Works on copies and stores them only when Change accepts the result. A refused move thus
    // leaves the document and the history as they were.
    void Move(const MousePlace& mouse, const Point& from, bool bNewStep) override
    {
        std::vector<Point> corners = document_.parameters.vViewPoints;
        Vector depth = document_.parameters.viewDepth;
        // An undo may have taken the outline.
        if (corners.empty() || !Change(mouse, from, corners, depth))
            return;
        // Recorded before the new values are stored, so that an undo finds the old ones.
        if (bNewStep)
            document_.RecordParameters(nullptr);
        document_.parameters.vViewPoints = std::move(corners);
        document_.parameters.viewDepth = depth;
    }

private:
    bool Change(const MousePlace& mouse, const Point& from, std::vector<Point>& corners, Vector& depth) const
    {
        const MouseWay way(mouse.view, from, mouse.position);
        switch (hit_.part) {
        case OutlineHit::OnCorner:
            // The corner moves in the plane through the first corner that has the depth as its
            // normal, which keeps the outline flat. The first corner is copied because it may be
            // the one that is written. The crossing test comes last, as it needs the corner's new
            // place.
            return hit_.nIndex < corners.size() &&
                   MouseRay(mouse).Cut(Point(corners.front()), depth, corners[hit_.nIndex]) &&
                   !CrossesAtCorner(corners, hit_.nIndex, depth);
        case OutlineHit::OnMiddle:
            // The depth is relative to the corners, so it needs no change here.
            for (Point& corner : corners)
                corner += way.way;
            return true;
        case OutlineHit::OnDepth: {
            const Vector along = GetUnit(depth);
            depth += way.GetAlong(along);
            // Measured along the old direction, so a depth that flips over is refused too. A depth
            // of 3 pulled back by 2.5 leaves 0.5, less than 1, and is turned down.
            return depth.Dot(along) >= LeastDepth;
        }
        default:
            Turn(mouse, from, corners, depth);
            return true;
        }
    }

    void Turn(const MousePlace& mouse, const Point& from, std::vector<Point>& corners, Vector& depth) const
    {
        const Ring ring = GetRing(GetMiddle(corners), hit_.nIndex);
        const Math::Matrix turn =
            ring.GetTurn(ring.GetAngle(mouse.view, &mouse.position.x) - ring.GetAngle(mouse.view, &from.x));
        // Subtracting the turned origin takes out any shift in the matrix, which leaves a pure
        // turn for directions.
        const auto turned = [&](const Vector& v) { return v * turn - Point() * turn; };
        for (Point& corner : corners)
            corner = ring.centre + turned(corner - ring.centre);
        depth = turned(depth);
    }

    Geometry& document_;
    OutlineHit hit_;
};

} // namespace

// Tests just the two sides that meet at the corner, because moving it changes no others. The
// corners must not be empty.
bool CrossesAtCorner(std::span<const Point> corners, size_t nCorner, const Vector& depth)
{
    const size_t n = corners.size();
    const auto areApart = [&](const Point& a, const Point& b, const Point& p, const Point& q) {
        // This vector lies across the side within the plane. The signs tell on which side of the
        // line p and q are: for a = (0, 0), b = (2, 0) and depth along z, (1, 1) gives -2 and (1,
        // -1) gives 2, so they are apart.
        const Vector across = (b - a).Cross(depth);
        return ((p - a).Dot(across) < 0) != ((q - a).Dot(across) < 0);
    };
    for (const size_t nSide : {nCorner, (nCorner + n - 1) % n}) {
        const Point& a = corners[nSide];
        const Point& b = corners[(nSide + 1) % n];
        // All sides but this one and its two neighbours.
        for (size_t i = 2; i + 1 < n; ++i) {
            // With 4 corners, side 0 is tested against side 2 alone. A triangle has no such side,
            // so it never crosses.
            const Point& p = corners[(nSide + i) % n];
            const Point& q = corners[(nSide + i + 1) % n];
            // Both tests are needed: one alone would also be true where a side meets just the
            // extended line of the other.
            if (areApart(a, b, p, q) && areApart(p, q, a, b))
                return true;
        }
    }
    return false;
}

// Small targets come before the rings: corners first, then the middle. With a single corner the
// middle would fall on it, so nothing more is tested.
OutlineHit ViewPointHitTest(const GeometryParameters& state, const MousePlace& mouse)
{
    const std::vector<Point>& corners = state.vViewPoints;
    for (uint32_t i = 0; i < corners.size(); ++i) {
        if (IsOverPoint(mouse, corners[i]))
            return {OutlineHit::OnCorner, i};
    }
    if (corners.size() < 2)
        return {};
    const Point middle = GetMiddle(corners);
    if (IsOverPoint(mouse, middle))
        return {OutlineHit::OnMiddle};
    for (const uint32_t nMask : RingMasks) {
        const Ring ring = GetRing(middle, nMask);
        for (int nAngle = 0; nAngle < 360; nAngle += RingStep) {
            if (IsOverSegment(mouse, GetRingPoint(ring, nAngle), GetRingPoint(ring, nAngle + RingStep)))
                return {OutlineHit::OnRing, nMask};
        }
    }
    return {IsOverPoint(mouse, corners.front() + state.viewDepth) ? OutlineHit::OnDepth
                                                                  : OutlineHit::Nothing};
}

std::unique_ptr<MouseDrag> CreateOutlineDrag(Geometry& document, const OutlineHit& hit)
{
    return std::make_unique<OutlineDrag>(document, hit);
}

void OGLDrawOutline(const GeometryParameters& state, uint32_t nLitRing)
{
    const std::vector<Point>& corners = state.vViewPoints;
    if (corners.empty())
        return;
    OpenGL::GLContext* pContext = OpenGL::GLContext::Instance();
    // These bits cover lighting, depth test, line width and point size, which glPopAttrib restores
    // at the end.
    glPushAttrib(GL_ENABLE_BIT | GL_LINE_BIT | GL_POINT_BIT);
    glDisable(GL_LIGHTING);
    glLineWidth(2);
    pContext->SetColor(1.0f, 0.59f, 0.31f, 1.0f);
    // Draws the outline twice, at the corners and shifted by the depth; the lines after it join
    // the two.
    for (const Vector& shift : {Vector(), state.viewDepth}) {
        glBegin(GL_LINE_LOOP);
        for (const Point& corner : corners)
            OpenGL::DrawVertex(corner + shift);
        glEnd();
    }
    glBegin(GL_LINES);
    for (const Point& corner : corners) {
        OpenGL::DrawVertex(corner);
        OpenGL::DrawVertex(corner + state.viewDepth);
    }
    glEnd();

    // What can be taken is never hidden.
    glDisable(GL_DEPTH_TEST);
    const Point middle = GetMiddle(corners);
    glPointSize(7);
    glBegin(GL_POINTS);
    for (const Point& corner : corners)
        OpenGL::DrawVertex(corner);
    OpenGL::DrawVertex(middle);
    OpenGL::DrawVertex(corners.front() + state.viewDepth);
    glEnd();
    for (const uint32_t nMask : RingMasks) {
        if (corners.size() < 2)
            break;
        // A lit ring becomes yellow (1, 1, 0), the others stay blue (0.21, 0.4, 0.69).
        const float fLight = nMask == nLitRing ? 1.0f : 0.0f;
        pContext->SetColor(0.21f + 0.79f * fLight, 0.4f + 0.6f * fLight, 0.69f * (1 - fLight), 1.0f);
        glBegin(GL_LINE_LOOP);
        for (int nAngle = 0; nAngle < 360; nAngle += RingStep)
            OpenGL::DrawVertex(GetRingPoint(GetRing(middle, nMask), nAngle));
        glEnd();
    }
    glPopAttrib();
}

} // namespace Kiru::Geometry
