/*
 * Keeps a plane picked by three points and the corners of an outline in one list, whose first
 * three entries are the plane points. A line is cut with the plane moved by the offset and the
 * result is cast back onto the unmoved one, ready to be stored as a corner. Picking and drawing
 * cast the corners onto the moved plane again, so a new offset needs no change to them. Before a
 * corner is added or moved, its new segments are tested against the others.
 */
#include "kiru/geometry/scene/planepointset.h"

#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/math/boxcorners.h"
#include "kiru/math/matrix.h"
#include "kiru/math/transforms.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/opengl/markers.h"

#include <GL/gl.h>

#include <algorithm>
#include <cfloat>

namespace Kiru::Geometry
{

using namespace Math;

namespace
{

constexpr size_t PlanePoints = 3;
constexpr float Orange[3] = {1.0f, 0.59f, 0.31f};
constexpr float Brown[3] = {0.5f, 0.29f, 0.15f};

using Quad = std::array<Point, 4>;

Point Project(const Plane& plane, const Point& p)
{
    Point foot;
    plane.ProjectPoint(foot, p);
    return foot;
}

/// A pane of glass with a frame, seen from both sides.
void DrawPane(const Quad& corners, const float rgb[3], float lineAlpha, float fillAlpha)
{
    OpenGL::GLContext* context = OpenGL::GLContext::Instance();
    context->SetColor(rgb[0], rgb[1], rgb[2], lineAlpha);
    OpenGL::DrawShape(GL_LINE_LOOP, corners);
    context->SetColor(rgb[0], rgb[1], rgb[2], fillAlpha);
    glBegin(GL_QUADS);
    std::for_each(corners.begin(), corners.end(), OpenGL::DrawVertex);
    // The reversed order gives a second face with the opposite winding, so that one of the two is
    // left from either side when back faces are culled.
    std::for_each(corners.rbegin(), corners.rend(), OpenGL::DrawVertex);
    glEnd();
}

/// That side of the box around the scene which lies flattest to the plane, cast onto the plane. The box turns
/// with the view.
Quad CastBoxSide(const Plane& plane, BoundingBox scene, const Matrix& view)
{
    scene.Scale(1.2f);
    return GetPlaneQuad(plane, GetCorners(scene, GetRotation(view)));
}

} // namespace

Plane PlanePointSet::GetPlane() const
{
    Plane plane;
    plane.SetFromPoints(vPoints[0], vPoints[1], vPoints[2]);
    return plane;
}

Plane PlanePointSet::GetShiftedPlane() const
{
    // All three points move by the same vector, so the normal keeps its direction and the walls
    // rise the same way.
    const Vector shift = GetPlane().vNormal * -fOffset;
    Plane plane;
    plane.SetFromPoints(vPoints[0] + shift, vPoints[1] + shift, vPoints[2] + shift);
    return plane;
}

/// Whether the way between two points on the plane crosses the outline between the point nSegment and
/// the next.
bool PlanePointSet::IsCrossed(const Point& from, const Point& to, size_t nSegment) const
{
    const Point& a = vPoints[nSegment];
    const Point& b = vPoints[nSegment + 1];
    Plane along;
    // This plane stands upright on that of the outline, along the way. With a and b on the same
    // side of it there is no crossing, and no intersection to compute.
    along.SetFromPoints(from, to, to + GetPlane().vNormal);
    if (along.IsNotBelow(a, DBL_EPSILON) == along.IsNotBelow(b, DBL_EPSILON))
        return false;
    Point crossing;
    along.IntersectLine(crossing, a, b);
    Plane start;
    start.SetFromPointAndNormal(from, to - from);
    Plane end;
    end.SetFromPointAndNormal(to, from - to);
    // The crossing lies between the two points when it is in front of both end planes. On a way
    // from 0 to 10, a crossing at 4 is in front of both; one at 12 is in front of the start but
    // behind the end.
    return start.IsNotBelow(crossing, DBL_EPSILON) == end.IsNotBelow(crossing, DBL_EPSILON);
}

bool PlanePointSet::AddOutlinePoint(const Point& p)
{
    if (vPoints.size() < PlanePoints)
        return false;
    // The last segment meets the new one in their common point.
    for (size_t segment = PlanePoints; segment + 2 < vPoints.size(); ++segment) {
        // With seven points the corners are 3 to 6, and the segments 3 and 4 are tested.
        if (IsCrossed(vPoints.back(), p, segment))
            return false;
    }
    vPoints.push_back(p);
    return true;
}

void PlanePointSet::MovePlanePoint(int nIndex, const Point& p)
{
    vPoints[nIndex] = p;
    // With three points there is no outline to carry along, and with fewer there is no plane to
    // compute.
    if (vPoints.size() <= PlanePoints)
        return;
    const Plane plane = GetPlane();
    for (size_t i = PlanePoints; i < vPoints.size(); ++i)
        vPoints[i] = Project(plane, vPoints[i]);
}

void PlanePointSet::MoveOutlinePoint(int nIndex, const Point& p)
{
    const size_t moved = nIndex;
    // Tests the new segment from a neighbour to p, leaving out those that move themselves or share
    // the neighbour's corner. When corner 5 of the corners 3 to 7 moves, the segment from 4 is
    // tested against segment 6 only, and the one from 6 against segment 3 only.
    const auto isBlocked = [&](size_t neighbour) {
        for (size_t segment = PlanePoints; segment + 1 < vPoints.size(); ++segment) {
            const bool meets =
                segment == moved || segment + 1 == moved || segment == neighbour || segment + 1 == neighbour;
            if (!meets && IsCrossed(vPoints[neighbour], p, segment))
                return true;
        }
        return false;
    };
    // The first corner has no neighbour before it, since index 2 is a plane point, and the last
    // has none after it.
    if ((moved > PlanePoints && isBlocked(moved - 1)) || (moved + 1 < vPoints.size() && isBlocked(moved + 1)))
        return;
    vPoints[moved] = p;
}

Point PlanePointSet::Cut(const Point& from, const Point& to) const
{
    Point cut;
    GetShiftedPlane().IntersectLine(cut, from, to);
    return Project(GetPlane(), cut);
}

int PlanePointSet::HitTestPlanePoint(float x, float y, const Matrix& view) const
{
    for (size_t i = 0; i < std::min(vPoints.size(), PlanePoints); ++i) {
        if (IsOverPoint({Point(x, y, 0), view}, vPoints[i]))
            return static_cast<int>(i);
    }
    return -1;
}

int PlanePointSet::HitTestOutlinePoint(float x, float y, const Matrix& view) const
{
    if (vPoints.size() <= PlanePoints)
        return -1;
    const Plane plane = GetShiftedPlane();
    for (size_t i = PlanePoints; i < vPoints.size(); ++i) {
        // Tested where the corner is drawn. The index counts from the start of the whole list, so
        // the first corner gives 3, as MoveOutlinePoint takes it.
        if (IsOverPoint({Point(x, y, 0), view}, Project(plane, vPoints[i])))
            return static_cast<int>(i);
    }
    return -1;
}

void PlanePointSet::OGLDraw(const BoundingBox& scene, const Matrix& view) const
{
    OpenGL::GLContext* context = OpenGL::GLContext::Instance();
    glEnable(GL_LIGHTING);
    context->SetColor(Orange[0], Orange[1], Orange[2], 1.0f);
    for (size_t i = 0; i < std::min(vPoints.size(), PlanePoints); ++i)
        OpenGL::DrawSphere(vPoints[i], 0.5f, 16);
    if (vPoints.size() < PlanePoints)
        return;

    glDisable(GL_LIGHTING);
    const Plane plane = GetShiftedPlane();
    std::vector<Point> outline;
    for (size_t i = PlanePoints; i < vPoints.size(); ++i)
        outline.push_back(Project(plane, vPoints[i]));
    glPointSize(4);
    OpenGL::DrawShape(GL_POINTS, outline);

    DrawPane(CastBoxSide(plane, scene, view), Orange, 0.4f, 0.2f);

    glLineWidth(3);
    const Vector up = plane.vNormal * fWallHeight;
    const auto drawWall = [&up](const Point& a, const Point& b, const float rgb[3], float lineAlpha,
                                float fillAlpha) {
        DrawPane({a, b, b + up, a + up}, rgb, lineAlpha, fillAlpha);
    };
    for (size_t i = 0; i + 1 < outline.size(); ++i)
        drawWall(outline[i], outline[i + 1], Orange, 1.0f, 0.6f);
    // The closing wall is fainter because the way back to the first corner is not tested for
    // crossings. With two corners it would only cover the wall that is there already.
    if (outline.size() > 2)
        drawWall(outline.back(), outline.front(), Brown, 0.5f, 0.2f);
    glLineWidth(1);
}

} // namespace Kiru::Geometry
