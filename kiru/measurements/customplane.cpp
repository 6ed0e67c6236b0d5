#include "kiru/measurements/customplane.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/measurementcommands.h"
#include "kiru/history/historyset.h"
#include "kiru/mesh/clipplane.h"
#include "kiru/opengl/drawvertex.h"

#include <GL/gl.h>

#include <algorithm>

namespace Kiru::Measurements
{

namespace
{

using Geometry::GeometryObjectTypes;

/// On the screen, whose height is 2.
constexpr double PickRadius = 0.01;
constexpr float Translucent = 0.5f;

/// Around all that is shown, with some room.
std::array<Math::Point, 8> GetCaseCorners(const Geometry::Geometry* pDocument)
{
    constexpr float Room = 1.2f;
    Math::BoundingBox box({-80, -80, -80}, {80, 80, 80}, 0);
    Math::Matrix frame;
    if (pDocument) {
        pDocument->GetBoundingBox(box);
        frame = pDocument->parameters.documentMatrix;
    }
    const Math::Point centre = box.GetCenter();
    const Math::Point a = centre + (box.ptMin - centre) * Room;
    const Math::Point b = centre + (box.ptMax - centre) * Room;
    std::array<Math::Point, 8> corners{{{a.x, a.y, a.z},
                                        {b.x, a.y, a.z},
                                        {b.x, b.y, a.z},
                                        {a.x, b.y, a.z},
                                        {a.x, a.y, b.z},
                                        {b.x, a.y, b.z},
                                        {b.x, b.y, b.z},
                                        {a.x, b.y, b.z}}};
    for (Math::Point& corner : corners)
        corner = corner * frame;
    return corners;
}

} // namespace

CustomPlane::CustomPlane(Geometry::Geometry* pDocument, const std::wstring& name,
                         const Math::GeometryObjectPoint& first, uint32_t nPlaneKind)
    : pOwner(pDocument), nKind(nPlaneKind)
{
    data.name = name;
    data.points[0] = first;
    data.pointSet[0] = true;
}

CustomPlane::CustomPlane(Geometry::Geometry* pDocument, const std::array<Math::Point, 3>& places)
    : pOwner(pDocument), nKind(Horizontal)
{
    for (size_t i = 0; i < places.size(); ++i)
        data.points[i] = {places[i], GeometryObjectTypes::NoObject, 0};
    data.pointSet.fill(true);
}

void CustomPlane::Record(History::HistorySet* pSet)
{
    History::Record(pSet,
                    std::make_unique<History::Measurements::HistoryCommandCustomPlane>(pSet, pOwner, this));
}

void CustomPlane::NotifyChanged() const
{
    if (!pOwner)
        return;
    pOwner->ObjectRedraw();
    pOwner->ObjectChanged();
    pOwner->ObjectAppearanceChanged();
}

void CustomPlane::SetName(const std::wstring& name)
{
    if (name == data.name)
        return;
    Record(nullptr);
    data.name = name;
    if (pOwner) {
        pOwner->ObjectRedraw();
        pOwner->ObjectChanged();
    }
}

void CustomPlane::SetVisible(bool bVisible)
{
    if (bVisible == data.visible)
        return;
    Record(nullptr);
    data.visible = bVisible;
    NotifyChanged();
}

bool CustomPlane::AddPoint(const Math::GeometryObjectPoint& point, History::HistorySet* pSet)
{
    const size_t nNeeded = nKind == Horizontal ? 3 : 1;
    const auto last = data.pointSet.begin() + static_cast<std::ptrdiff_t>(nNeeded);
    const auto missing = std::find(data.pointSet.begin(), last, false);
    if (missing == last)
        return false;
    Record(pSet);
    SetPointNoHistory(static_cast<uint32_t>(missing - data.pointSet.begin()), point);
    return true;
}

void CustomPlane::SetPoint(uint32_t nIndex, const Math::GeometryObjectPoint& point, bool bWithHistory)
{
    if (nIndex >= data.points.size())
        return;
    if (bWithHistory)
        Record(nullptr);
    SetPointNoHistory(nIndex, point);
}

void CustomPlane::SetPointNoHistory(uint32_t nIndex, const Math::GeometryObjectPoint& point)
{
    if (nIndex >= data.points.size())
        return;
    data.points[nIndex] = point;
    data.pointSet[nIndex] = true;
    data.visible = true;
    NotifyChanged();
}

uint32_t CustomPlane::Pick(float x, float y, const Math::Matrix& view, bool bWithHistory)
{
    if (!data.visible)
        return NoPoint;
    for (uint32_t i = 0; i < data.points.size(); ++i) {
        Math::Matrix world;
        bool bObjectVisible = true;
        if (pOwner)
            pOwner->GetObjectMatrixAndVisibility(world, data.points[i].nObjectId, bObjectVisible);
        if (!data.pointSet[i] || !bObjectVisible)
            continue;
        const Math::Point onScreen = data.points[i].ptPosition * world * view;
        if ((Math::Point(x, y, 0) - Math::Point(onScreen.x, onScreen.y, 0)).Length() >= PickRadius)
            continue;
        if (bWithHistory)
            Record(nullptr);
        return i;
    }
    return NoPoint;
}

void CustomPlane::RemapObjectIds(uint32_t nLowerJawCode, uint32_t nUpperJawCode, History::HistorySet* pSet)
{
    if (pSet)
        Record(pSet);
    for (Math::GeometryObjectPoint& point : data.points) {
        const int nCode = static_cast<int>(point.nObjectId);
        if (GeometryObjectTypes::IsUpper(nCode))
            point.nObjectId = nUpperJawCode;
        else if (GeometryObjectTypes::IsLower(nCode))
            point.nObjectId = nLowerJawCode;
        point.nFaceIndex = 0;
    }
}

Math::Point CustomPlane::GetWorldPoint(size_t nIndex) const
{
    Math::Matrix world;
    if (pOwner)
        pOwner->GetObjectMatrix(world, data.points[nIndex].nObjectId);
    return data.points[nIndex].ptPosition * world;
}

std::optional<std::array<Math::Point, 3>> CustomPlane::GetDefiningPoints() const
{
    if (nKind == Horizontal) {
        if (std::find(data.pointSet.begin(), data.pointSet.end(), false) != data.pointSet.end())
            return {};
        const std::array<Math::Point, 3> points{GetWorldPoint(0), GetWorldPoint(1), GetWorldPoint(2)};
        // Seen from the first, the others have to lie in different directions.
        Math::VectorD a(Math::PointD(points[1]) - Math::PointD(points[0]));
        Math::VectorD b(Math::PointD(points[2]) - Math::PointD(points[0]));
        a.Normalize();
        b.Normalize();
        if (!(a.Cross(b).Length() > 1e-6))
            return {};
        return points;
    }
    if (nKind > Horizontal || !data.pointSet[0] || !pOwner)
        return {};
    float angles[3];
    pOwner->parameters.documentMatrix.GetEulerAngles(angles);
    Math::Matrix frame;
    frame.RotateZ(angles[2]);
    frame.RotateY(angles[1]);
    frame.RotateX(angles[0]);
    const Math::Point first = GetWorldPoint(0);
    const Math::Vector along = nKind == Sagittal ? Math::Vector(0, 1, 0) : Math::Vector(1, 0, 0);
    return std::array<Math::Point, 3>{first, first + along * frame, first + Math::Vector(0, 0, 1) * frame};
}

Math::Plane& CustomPlane::GetPlane(Math::Plane& out) const
{
    if (const auto points = GetDefiningPoints())
        out.SetFromPoints((*points)[0], (*points)[1], (*points)[2]);
    return out;
}

Math::ClipPlane& CustomPlane::GetClipPlane(Math::ClipPlane& out) const
{
    if (const auto points = GetDefiningPoints())
        out.SetPoints((*points)[0], (*points)[1], (*points)[2]);
    return out;
}

bool CustomPlane::GetPlanePoint(int nIndex, Math::Point& out) const
{
    if (nIndex < 0 || nIndex > 2)
        return false;
    const auto nPoint = static_cast<size_t>(nIndex);
    // The points of a horizontal plane are there before the plane is.
    if (nKind == Horizontal) {
        if (data.pointSet[nPoint])
            out = GetWorldPoint(nPoint);
        return data.pointSet[nPoint];
    }
    const auto points = GetDefiningPoints();
    if (points)
        out = (*points)[nPoint];
    return points.has_value();
}

void CustomPlane::DrawPoints() const
{
    std::array<Math::Point, 3> places;
    for (size_t i = 0; i < places.size(); ++i)
        places[i] = GetWorldPoint(i);
    glBegin(GL_LINES);
    for (const auto& [a, b] : {std::pair<size_t, size_t>(0, 1), {1, 2}, {0, 2}}) {
        if (!data.pointSet[a] || !data.pointSet[b])
            continue;
        OpenGL::DrawVertex(places[a]);
        OpenGL::DrawVertex(places[b]);
    }
    glEnd();
    glPointSize(4);
    glBegin(GL_POINTS);
    for (size_t i = 0; i < places.size(); ++i) {
        if (data.pointSet[i])
            OpenGL::DrawVertex(places[i]);
    }
    glEnd();
}

void CustomPlane::DrawArea() const
{
    const auto points = GetDefiningPoints();
    if (!points)
        return;
    Math::Plane plane;
    plane.SetFromPoints((*points)[0], (*points)[1], (*points)[2]);

    // The side of the case that looks most the way of the plane is moved onto it.
    constexpr struct {
        int plane[3];
        int corners[4];
    } Sides[] = {{{0, 1, 2}, {0, 1, 2, 3}}, {{6, 5, 4}, {6, 5, 4, 7}}, {{4, 1, 0}, {0, 1, 5, 4}},
                 {{6, 3, 2}, {2, 3, 7, 6}}, {{3, 4, 0}, {0, 3, 7, 4}}, {{5, 2, 1}, {1, 2, 6, 5}}};
    const std::array<Math::Point, 8> corners = GetCaseCorners(pOwner);
    float fBest = -1;
    std::array<Math::Point, 4> area;
    for (const auto& side : Sides) {
        Math::Plane face;
        face.SetFromPoints(corners[side.plane[0]], corners[side.plane[1]], corners[side.plane[2]]);
        const float fAlike = face.vNormal.Dot(plane.vNormal);
        if (!(fAlike > fBest))
            continue;
        fBest = fAlike;
        for (size_t i = 0; i < area.size(); ++i) {
            const Math::Point& corner = corners[side.corners[i]];
            plane.IntersectLine(area[i], corner + face.vNormal, corner);
        }
    }
    // Seen from both sides.
    glBegin(GL_TRIANGLES);
    for (const int i : {0, 1, 2, 2, 3, 0, 2, 1, 0, 0, 3, 2})
        OpenGL::DrawVertex(area[i]);
    glEnd();
}

void CustomPlane::Draw() const
{
    if (!data.visible)
        return;
    glLineWidth(1);
    glDisable(GL_DEPTH_TEST);
    drawColour.ApplyToGLDirect(Translucent);
    DrawPoints();
    glEnable(GL_DEPTH_TEST);
    drawColour.ApplyToGLDirect(1);
    glLineWidth(2);
    DrawPoints();
    drawColour.ApplyToGLDirect(Translucent);
    DrawArea();
}

} // namespace Kiru::Measurements
