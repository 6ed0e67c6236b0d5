/*
 * Seats a two-part bracket on its tooth: a head, and an arm whose swing and tilt are kept in the
 * record. GlueBracket rests the head through the base class and then searches for the arm's swing
 * with rays against the jaw. A drag changes the record in GlueToTooth with a quick fit per move,
 * and FinishDrag makes the full fit once. Arm points go through GetArmMatrix into the head's frame
 * and on into the tooth's, for rays and drawing alike.
 */
#include "kiru/brackets/motion.h"

#include "kiru/brackets/bracketdrawing.h"
#include "kiru/brackets/placing/contactsearch.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/utils/trace.h"
#include "platform/ambrix/ambrix.h"

#include <algorithm>
#include <cfloat>
#include <utility>

namespace Kiru::Brackets
{

namespace
{

using Geometry::GeometryObject;
using Math::Point;

constexpr float WidestSwing = 30;
// The hinge tilts so far to either side; GlueToTooth turns the head by the rest.
constexpr float WidestTilt = 7;

Ambrix::Keys GetKeys(const BracketData& data)
{
    return {data.libraryId, data.bracketNumber, data.motionType, data.firstMotionFlag, data.secondMotionFlag};
}

// Calls the getter with a running index, so the points keep the library's order; the faces of
// BuildHeadMesh number their corners by it.
template <typename Count, typename Get>
std::vector<Point> ReadPoints(const BracketData& data, Count count, Get get)
{
    std::vector<Point> points(static_cast<size_t>(count(GetKeys(data))));
    for (int i = 0; Point & p : points)
        get(GetKeys(data), i++, &p.x, &p.y, &p.z);
    return points;
}

std::vector<Point> GetHeadPoints(const BracketData& data)
{
    return ReadPoints(data, Ambrix::GetNumberOfCriticalPointsForHead,
                      Ambrix::GetCriticalPointsForHeadAtIndex);
}

std::vector<Point> GetArmPoints(const BracketData& data)
{
    return ReadPoints(data, Ambrix::GetNumberOfCriticalPointsForArm, Ambrix::GetCriticalPointsForArmAtIndex);
}

} // namespace

Motion::Motion(Geometry::Geometry* pDocument, uint32_t nToothIndex, uint32_t nTork)
    : Bracket(pDocument, nToothIndex, nTork)
{
    data.libraryId = 0;
    data.bracketNumber = 0;
    data.firstMotionFlag = data.secondMotionFlag = true;
    data.swingAngle = WidestSwing;
}

// Rays and drawing both take the arm's place from here, so it is tested where it is seen. The two
// turns don't commute: their order is part of the result.
Math::Matrix Motion::GetArmMatrix() const
{
    Math::Matrix m;
    m.RotateZ(data.swingAngle);
    m.RotateX(data.tiltAngle);
    return m;
}

void Motion::GlueBracket(GeometryObject* pTooth, bool bTranslateOnly)
{
    RestOnTooth(pTooth, GetHeadPoints(data), bTranslateOnly);
    if (!data.placed)
        return;
    // The search can try 91 angles with a ray for each arm point, so a drag does without it: the
    // arm goes to the widest angle, or keeps its own when secondMotionFlag is off.
    if (!bTranslateOnly)
        SwingArm(pTooth);
    else if (data.secondMotionFlag)
        data.swingAngle = data.firstMotionFlag ? WidestSwing : -WidestSwing;
}

void Motion::SwingArm(GeometryObject* pTooth)
{
    const std::vector<Point> points = GetArmPoints(data);
    if (points.empty())
        return;
    const Math::Matrix frame = GetCatalogPointFrame();
    const Math::Vector inward = GetBaseNormal(GetPose(data.cataloguePoints));
    const auto restsOnJaw = [&] {
        bool bOverJaw = false;
        for (const Point& p : points) {
            const auto hit = CastRayOnJaw(pTooth, p * GetArmMatrix() * frame, inward);
            // A negative distance puts the surface behind the point, which is then inside the jaw:
            // one such point rules the angle out.
            if (hit && hit->fDistance < 0)
                return false;
            bOverJaw |= hit.has_value();
        }
        // An arm that misses the jaw altogether touches nothing, so that angle doesn't count as a
        // rest.
        return bOverJaw;
    };
    // From inside the teeth outwards.
    for (float fAngle = -15; fAngle <= WidestSwing; fAngle += 0.5f) {
        // Written to the record first, since restsOnJaw reads it through GetArmMatrix. With
        // firstMotionFlag off the search is mirrored, from 15 to -30. If no angle fits, the last
        // one tried stays.
        data.swingAngle = data.firstMotionFlag ? fAngle : -fAngle;
        if (restsOnJaw())
            break;
    }
    qCDebug(Utils::Trace) << "Swing angle" << data.swingAngle;
}

std::optional<RayHit> Motion::CastRayOnJaw(GeometryObject* pTooth, const Point& origin,
                                           const Math::Vector& direction) const
{
    using Types = Geometry::GeometryObjectTypes;
    std::optional<RayHit> nearest;
    if (!pTooth || !pOwner)
        return nearest;
    Math::Matrix toothPlace, place;
    pTooth->GetTransform(toothPlace);
    for (const Geometry::GeometryObjectRef& pObject : pOwner->vObjects) {
        const int code = pObject->typeCode;
        const bool bOfJaw = IsLowerJaw() ? Types::IsLowerJawModel(code) || Types::IsLowerGingiva(code) ||
                                               (pObject->IsLowerJawObject() && pObject->IsTooth())
                                         : Types::IsUpperJawModel(code) || Types::IsUpperGingiva(code) ||
                                               (pObject->IsUpperJawObject() && pObject->IsTooth());
        if (!bOfJaw)
            continue;
        const Math::Matrix toObject = Product(Inverse(pObject->GetTransform(place)), toothPlace);
        const Point from = origin * toObject;
        ToothSurface surface = GetSurface(*pObject);
        // Opened to the whole object, without a floor: gum and neighbouring teeth count here too.
        surface.region = {from, FLT_MAX, {}};
        // The difference of two moved points turns the direction without shifting it. The distance
        // is used in the tooth's frame below, so the transforms have to keep lengths.
        const auto hit = surface.CastRay(from, GetUnit((origin + direction) * toObject - from));
        // The nearer one on either side wins: -0.2 beats 1.5, so a point just under the surface is
        // found out.
        if (hit && (!nearest || std::abs(hit->fDistance) < std::abs(nearest->fDistance)))
            nearest = {origin + GetUnit(direction) * hit->fDistance, hit->fDistance};
    }
    return nearest;
}

void Motion::GlueToTooth(GeometryObject* pTooth, const Math::Matrix& toScreen, const Point& previous,
                         const Point& current, bool bFirstMove)
{
    if (!IsDraggable() || dragHandle == NoHandle)
        return;
    if (dragHandle == VerticalHandle || dragHandle == MesialDistalHandle) {
        MoveAlongArrow(GetArrowWay(toScreen, previous, current));
    } else {
        const float fSwept = TrackRing(pTooth, toScreen, current, bFirstMove);
        drag_.bRotating = dragHandle == AngulationHandle || dragHandle == ArmHandle;
        if (dragHandle == AxialHandle) {
            data.SetValueAroundAxial(data.valueAroundAxial - fSwept);
        } else if (dragHandle == SagittalHandle) {
            data.SetValueAroundSagittal(data.valueAroundSagittal + fSwept);
        } else {
            // What the hinge can't take turns the head.
            const float fTilt = data.tiltAngle + fSwept;
            // With 5 of tilt and a sweep of 4, the hinge stops at 7 and the other 2 turn the head.
            // On the angulation ring the tilt stays and the whole sweep goes to the head.
            if (dragHandle == ArmHandle)
                data.tiltAngle = std::clamp(fTilt, -WidestTilt, WidestTilt);
            data.SetAngulation(data.GetAngulation() - (fTilt - data.tiltAngle));
        }
    }
    GlueBracket(pTooth, true);
    drag_.bPlacementPending = true;
    if (pOwner)
        pOwner->ObjectChanged();
}

void Motion::FinishDrag(GeometryObject* pTooth)
{
    // The exchange clears the drag state in every case, so a second call, or a click without a
    // move, fits nothing.
    if (std::exchange(drag_, {}).bPlacementPending && IsDraggable())
        GlueBracket(pTooth, false);
}

void Motion::Draw(GeometryObject* pTooth, const Math::Matrix& toothMatrix, bool bCurrent)
{
    if (!pOwner || !pTooth || !data.bracketSet || !HasToothMeasurementPoints())
        return;
    const ToothFrameScope scope(toothMatrix.m.data());
    const Math::Matrix frame = GetCatalogPointFrame();
    if (data.placed) {
        SetBodyColour();
        glPushMatrix();
        glMultMatrixd(frame.m.data());
        glEnable(GL_LIGHTING);
        Ambrix::OGLRenderHead(GetKeys(data));
        glMultMatrixd(GetArmMatrix().m.data());
        Ambrix::OGLRenderArm(GetKeys(data));
        glDisable(GL_LIGHTING);
        // The overlay and the points below are given in the tooth's frame, so the bracket's has to
        // be off the stack.
        glPopMatrix();
    }
    if (!bCurrent)
        return;
    UpdateSection(pTooth);
    const Geometry::Colour red{1, 0, 0, 1};
    DrawOverlay({{1, 1, 0, 1}, {0, 0, 1, 1}, red, {0, 1, 1, 1}, red});

    SetDrawingColour(red);
    glBegin(GL_POINTS);
    for (const Math::GeometryObjectPoint& point : data.bracketPoints)
        OpenGL::DrawVertex(point.ptPosition);
    SetDrawingColour({1, 0, 1, 1});
    for (const Point& p : GetHeadPoints(data))
        OpenGL::DrawVertex(p * frame);
    for (const Point& p : GetArmPoints(data))
        OpenGL::DrawVertex(p * GetArmMatrix() * frame);
    glEnd();
}

Geometry::GeometryObjectRef Motion::BuildHeadMesh(const Math::Matrix& frame) const
{
    std::vector<std::array<uint32_t, 3>> faces(
        static_cast<size_t>(Ambrix::GetNumberOfFaceForHead(GetKeys(data))));
    for (int i = 0; auto& face : faces)
        Ambrix::GetFaceForHeadAtIndex(GetKeys(data), i++, &face[0], &face[1], &face[2]);
    return BuildMesh(ReadPoints(data, Ambrix::GetNumberOfVerticesForHead, Ambrix::GetVerticeForHeadAtIndex),
                     faces, frame);
}

// Only the head can be hit, not the arm. Its mesh is built anew for each call, so it follows the
// record.
bool Motion::Pick(float x, float y, float* pDepth, const Math::Matrix& toScreen) const
{
    if (!IsBracketPlaced() || !HasToothMeasurementPoints())
        return false;
    const Geometry::GeometryObjectRef pHead = BuildHeadMesh(GetCatalogPointFrame());
    Math::GeometryObjectPoint hit;
    return pHead && pHead->Pick(x, y, pDepth, toScreen, &hit);
}

} // namespace Kiru::Brackets
