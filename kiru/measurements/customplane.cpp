/*
 * Keeps a plane as up to three picked points and derives its geometry whenever it is asked for, so
 * nothing has to be brought up to date after a point moves. An edit with history records the data
 * first, then changes them, then notifies the owner; the methods without history leave the
 * recording to their caller. GetDefiningPoints turns the points into three places in the world, or
 * into nothing while the plane isn't determined, and GetPlane, GetClipPlane and Draw rest on that.
 */
#include "kiru/measurements/customplane.h"

#include "kiru/history/commands/measurementcommands.h"
#include "kiru/history/historyset.h"
#include "kiru/math/boxcorners.h"
#include "kiru/math/transforms.h"
#include "kiru/measurements/figure.h"
#include "kiru/measurements/pickeditem.h"
#include "kiru/mesh/clipplane.h"

#include <algorithm>

namespace Kiru::Measurements
{

namespace
{

using Geometry::GeometryObjectTypes;

/// Around all that is shown, with some room.
std::array<Math::Point, 8> GetCaseCorners(const Geometry::Geometry* pDocument)
{
    // Scales the distance of the corners from the centre. The box used without a document, from
    // -80 to 80, grows to -96 to 96.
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
    std::array<Math::Point, 8> corners = Math::GetCorners({a, b, 0});
    // The box is widened in the frame of the document and only then taken through its matrix, so
    // it keeps its fit when the case is turned.
    for (Math::Point& corner : corners)
        corner = corner * frame;
    return corners;
}

} // namespace

// This point is enough for a sagittal or frontal plane. A horizontal one waits for two more, which
// AddPoint takes.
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
    // NoObject marks the places as free in the world, tied to no model.
    for (size_t i = 0; i < places.size(); ++i)
        data.points[i] = {places[i], GeometryObjectTypes::NoObject, 0};
    data.pointSet.fill(true);
}

void CustomPlane::Record(History::HistorySet* pSet)
{
    // With a null set this becomes an undo step of its own.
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
    Rename(*this, pOwner, name);
}

void CustomPlane::SetVisible(bool bVisible)
{
    if (Show(*this, bVisible))
        NotifyChanged();
}

bool CustomPlane::AddPoint(const Math::GeometryObjectPoint& point, History::HistorySet* pSet)
{
    // An upright plane uses only the first slot, so a second point is refused. A horizontal one
    // fills the first gap: with points 0 and 2 set, the next goes to slot 1.
    const size_t nNeeded = nKind == Horizontal ? 3 : 1;
    const auto last = data.pointSet.begin() + static_cast<std::ptrdiff_t>(nNeeded);
    const auto missing = std::find(data.pointSet.begin(), last, false);
    if (missing == last)
        return false;
    // Reached only when there is a free slot, so a refused point leaves no undo step behind.
    Record(pSet);
    SetPointNoHistory(static_cast<uint32_t>(missing - data.pointSet.begin()), point);
    return true;
}

void CustomPlane::SetPoint(uint32_t nIndex, const Math::GeometryObjectPoint& point, bool bWithHistory)
{
    // Checked before recording too, so that a wrong index makes no undo step.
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
    // A point that is set also brings a hidden plane back. The flag is part of the data, so a
    // record made before the call covers it.
    data.visible = true;
    NotifyChanged();
}

uint32_t CustomPlane::Pick(float x, float y, const Math::Matrix& view, bool bWithHistory)
{
    if (!data.visible)
        return NoPoint;
    // Goes by index, so of two points close together on the screen the lower one wins, whichever
    // is nearer to the eye.
    for (uint32_t i = 0; i < data.points.size(); ++i) {
        if (!data.pointSet[i] || !IsShown(pOwner, data.points[i]) ||
            !IsUnderMouse(GetWorldPoint(i), x, y, view))
            continue;
        // Recorded before the drag moves anything, so undo goes back to the place from before it.
        if (bWithHistory)
            Record(nullptr);
        return i;
    }
    return NoPoint;
}

void CustomPlane::RemapObjectIds(uint32_t nLowerJawCode, uint32_t nUpperJawCode, History::HistorySet* pSet)
{
    // Null means no recording at all here, unlike in AddPoint, where it makes a step of its own.
    if (pSet)
        Record(pSet);
    for (Math::GeometryObjectPoint& point : data.points)
        RemapObjectId(point, nLowerJawCode, nUpperJawCode);
}

Math::Point CustomPlane::GetWorldPoint(size_t nIndex) const
{
    return GetWorldPosition(pOwner, data.points[nIndex]);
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
        // Both vectors have length 1, so the length of their cross product is the sine of the
        // angle between them, however far apart the points are. Points at 0, 10 and 20 along one
        // axis give 0 and no plane. The negated comparison also refuses a result that isn't a
        // number.
        if (!(a.Cross(b).Length() > 1e-6))
            return {};
        return points;
    }
    // An upright plane takes its directions from the owner's matrix, so without an owner it isn't
    // determined.
    if (nKind > Horizontal || !data.pointSet[0] || !pOwner)
        return {};
    const Math::Matrix frame = Math::GetRotation(pOwner->parameters.documentMatrix);
    const Math::Point first = GetWorldPoint(0);
    // Only the rotation is applied to the directions, as the point is in the world already. In an
    // unturned frame a sagittal plane through (5, 0, 0) gets (5, 0, 0), (5, 1, 0) and (5, 0, 1).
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

// For an upright plane, 0 is the picked point, and 1 and 2 are places derived from it.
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

void CustomPlane::Draw() const
{
    if (!data.visible)
        return;
    Figure figure;
    for (size_t i = 0; i < data.points.size(); ++i) {
        // Wraps around, so three points give a closed triangle, two give one line and a single one
        // gives none.
        const size_t nNext = (i + 1) % data.points.size();
        if (data.pointSet[i])
            figure.AddPoint(GetWorldPoint(i));
        if (data.pointSet[i] && data.pointSet[nNext])
            figure.AddLine(GetWorldPoint(i), GetWorldPoint(nNext));
    }
    const Pen pen{drawColour, 2};
    figure.DrawTwice(pen);
    // GetPlane leaves this untouched while the plane isn't determined, and IsPlane tells that
    // apart; the points and lines are drawn by then.
    Math::Plane plane;
    if (!IsPlane(GetPlane(plane)))
        return;
    // DrawTwice ends with the full colour, so the pen has to be set again for the tint.
    pen.Use(Translucent);
    DrawQuad(GetPlaneQuad(plane, GetCaseCorners(pOwner)));
}

} // namespace Kiru::Measurements
