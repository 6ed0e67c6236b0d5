/*
 * Takes the points that the user picks and turns them into input for the current tool. A point on
 * a surface goes to the view outline if that tool is active; otherwise the parts of the case are
 * asked first, and then the tool decides. Return values say whether the point was taken, which is
 * not the same as whether it changed anything. Methods that change the case record the old state
 * first and notify afterwards, and the tab is told once for each point taken.
 */
#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/mouse/viewoutline.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"

#include <algorithm>
#include <limits>

namespace Kiru::Geometry
{

namespace
{

using Types = GeometryObjectTypes;

/// How far the view outline stands in front of the case, and reaches beyond it.
constexpr float OutlineMargin = 5;

// Further points are taken without effect.
constexpr size_t MostOrientationPoints = 4;
// Measured after the object matrices are applied, not in mesh coordinates.
constexpr float LeastOrientationDistance = 2;

// Passes the result through, so callers can return it directly.
bool TellTab(bool bTaken)
{
    if (bTaken)
        ApplicationHooks::Get()->GeometryPointAdded();
    return bTaken;
}

/// From where to where the objects reach along a ray of length 1.
std::pair<float, float> GetReach(const Geometry& document, const Math::Point& origin, const Math::Vector& ray)
{
    // Starts turned inside out, so that the first vertex sets both ends.
    float fNear = std::numeric_limits<float>::max();
    float fFar = -fNear;
    for (const GeometryObjectRef& pObject : document.vObjects) {
        Math::Matrix world;
        pObject->GetWorldMatrix(world);
        // The ray goes to the mesh, which is less work than the other way round.
        const auto& m = world.m;
        const auto along = [&](size_t i) {
            return static_cast<float>(m[i] * ray.x + m[i + 1] * ray.y + m[i + 2] * ray.z);
        };
        // The rotation part turned onto the ray, with the shift gathered in the offset. For a ray
        // along z from the origin and an object shifted by 10 along z, a vertex at z = 2 gives 2 +
        // 10 = 12.
        const Math::Vector gradient(along(0), along(4), along(8));
        const float fOffset = along(12) - origin.Dot(ray);
        for (const Vertex& vertex : pObject->vecVertices) {
            const float fDistance = vertex.ptPosition.Dot(gradient) + fOffset;
            fNear = std::min(fNear, fDistance);
            fFar = std::max(fFar, fDistance);
        }
    }
    // Without a single vertex the ends are still crossed, and the reach counts as 0.
    return fNear <= fFar ? std::pair(fNear, fFar) : std::pair(0.0f, 0.0f);
}

} // namespace

bool Geometry::AddGeometryPoint(const Math::GeometryObjectPoint& point, const Math::Matrix& view)
{
    if (!IsInteractionAllowed())
        return false;
    Math::Point position;
    // AddViewPoint tells the tab itself, so TellTab is not used here.
    if (IsViewPointTool())
        return GetPointPosition(point, position) && AddViewPoint(position, parameters.viewDepth);
    return TellTab(UsePoint(point, view));
}

bool Geometry::AddVolumePoint(const Math::VolumePoint& point)
{
    // The point lies on no object, so UsePoint takes its position as it stands.
    return IsPointTool() && AddGeometryPoint({point.ptPosition, Types::NoObject, 0});
}

bool Geometry::UsePoint(const Math::GeometryObjectPoint& point, const Math::Matrix& view)
{
    // The first part that takes the point ends the matter, and the current tool does not see it.
    if (std::ranges::any_of(vParts_, [&](const auto& pPart) { return pPart->AddPickedPoint(point, view); }))
        return true;
    Math::Point position = point.ptPosition;
    const bool bOnObject = point.nObjectId != Types::NoObject;
    if (bOnObject ? !GetPointPosition(point, position) : !IsPointTool())
        return false;
    GeometryObject* pObject = GetGeometryObjectOfType(point.nObjectId);
    // Cases that break share the notifications at the end; those that return leave them out or
    // have them done elsewhere.
    switch (parameters.nTool) {
    case OrientationPointsTool:
        return AddOrientationPoint(point);
    case FirstCondyleTool:
    case SecondCondyleTool:
        return AddCondylePoint(position);
    case SelectObjectTool:
        SelectGeometryObject(point.nObjectId);
        return true;
    case SplitObjectTool:
        SplitGeometryObject(point);
        return true;
    case ThreePointPlaneTool:
        // A fourth point is swallowed without a change or an undo step.
        if (parameters.planePoints.vPoints.size() >= 3)
            return true;
        RecordParameters(nullptr);
        parameters.planePoints.vPoints.push_back(position);
        break;
    case FaceBrushTool:
        return pSelection->BrushAt(point);
    case ObjectPointTool:
        pObject->AddObjectPoint(point, true);
        return true;
    case JawModelPointTool:
        if (Types::IsUpperJawModel(pObject->typeCode) || Types::IsLowerJawModel(pObject->typeCode))
            pObject->AddJawModelPoint(point, parameters.nJawPointList);
        return true;
    case HolePointTool:
        // Recorded before the drains are copied in, so one undo takes back both them and the new
        // point. On a model with two drains and no points yet, the first pick leaves three points.
        pObject->RecordState(nullptr);
        // The drains that the model has are drilled anew with it.
        if (pObject->parameters.secondPoints.empty()) {
            if (const auto drains = FindWork<DrainWork>(*pObject)) {
                for (const Math::Point& place : drains->places)
                    pObject->parameters.secondPoints.push_back({place, point.nObjectId, 0});
            }
        }
        pObject->parameters.secondPoints.push_back(point);
        ApplicationHooks::Get()->UpdateCurrentTab();
        break;
    // Taken, so the click counts as handled although nothing happens.
    case IdleTool:
        return true;
    default:
        return false;
    }
    ObjectAppearanceChanged();
    ObjectChanged();
    return true;
}

bool Geometry::AddOrientationPoint(const Math::GeometryObjectPoint& point)
{
    // Points are stored in the coordinates of their own object, so two of them can be compared
    // only after both matrices are applied.
    const auto getPlace = [this](const Math::GeometryObjectPoint& p) {
        Math::Matrix world;
        return p.ptPosition * GetObjectMatrix(world, p.nObjectId);
    };
    std::vector<Math::GeometryObjectPoint>& points = parameters.vOrientationPoints;
    // Points 1.5 apart are refused, and exactly 2 is enough. This test comes before the count, so
    // a pick too near is refused even when all four points are set.
    if (std::ranges::any_of(points, [&](const auto& other) {
            return getPlace(other).Distance(getPlace(point)) < LeastOrientationDistance;
        }))
        return false;
    if (points.size() >= MostOrientationPoints)
        return true;
    RecordParameters(nullptr);
    points.push_back(point);
    ObjectAppearanceChanged();
    ObjectChanged();
    return true;
}

bool Geometry::AddCondylePoint(const Math::Point& position)
{
    const bool bFirst = parameters.nTool == FirstCondyleTool;
    if (!bFirst && parameters.nTool != SecondCondyleTool)
        return false;
    // The lower jaw opens about other points from here on, so the contacts that are shown hold no longer.
    auto pSet = std::make_unique<History::HistorySet>();
    // Ending the pending change goes into the same set as the new point, so one undo step covers
    // both.
    EndPendingChange(pSet.get());
    RecordParameters(pSet.get());
    DisableBrushMode();
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    (bFirst ? parameters.ptFirstCondyle : parameters.ptSecondCondyle) = position;
    // The tools take turns, so two picks in a row set both points and a third replaces the first.
    parameters.nTool = bFirst ? SecondCondyleTool : FirstCondyleTool;
    bCondylePointsShown = true;
    ObjectRedraw();
    ObjectAppearanceChanged();
    ObjectChanged();
    return true;
}

bool Geometry::AddViewPoint(const Math::Point& origin, const Math::Vector& direction)
{
    if (!IsViewPointTool() || HasWaferPoints() || direction.LengthSquared() == 0)
        return false;
    const MouseRay ray(origin, direction);
    // Works on copies, so a refused corner leaves neither a changed outline nor an undo step.
    std::vector<Math::Point> corners = parameters.vViewPoints;
    Math::Vector depth = parameters.viewDepth;
    Math::Point corner;
    if (corners.empty()) {
        // Uses the ray's own direction, because GetReach needs length 1. If the objects reach from
        // 40 to 90, the corner lies at 35 and the depth is 60 long, ending at 95. Hidden objects
        // count as well.
        const auto [fNear, fFar] = GetReach(*this, origin, ray.direction);
        corner = origin + ray.direction * (fNear - OutlineMargin);
        depth = ray.direction * (fFar - fNear + 2 * OutlineMargin);
    } else if (!ray.Cut(corners.front(), depth, corner)) {
        return false;
    }
    corners.push_back(corner);
    if (CrossesAtCorner(corners, corners.size() - 1, depth))
        return false;
    RecordParameters(nullptr);
    parameters.vViewPoints = std::move(corners);
    parameters.viewDepth = depth;
    ObjectTransformChanged();
    ObjectChanged();
    return TellTab(true);
}

bool Geometry::AddAdditionalPoint(const Math::Point& point)
{
    // AddOutlinePoint changes this copy; the document gets it only once the point is accepted and
    // the old state is recorded.
    PlanePointSet points = parameters.planePoints;
    if (!IsPickingEnabled() || !bPlanePointsShown || parameters.nTool != ThreePointPlaneTool ||
        !points.AddOutlinePoint(point))
        return false;
    RecordParameters(nullptr);
    parameters.planePoints = std::move(points);
    ObjectChanged();
    ObjectTransformChanged();
    return TellTab(true);
}

} // namespace Kiru::Geometry
