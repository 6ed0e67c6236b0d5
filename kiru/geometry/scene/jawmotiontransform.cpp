/*
 * Works out what stands in front of the document matrix for an object: a jaw movement, times a
 * placement, times a correction that sets teeth in their brackets. The constructor computes the
 * first two once, as the flags ask, and leaves identity for what is not asked; GetObjectMatrix
 * then combines them for one object. A changed movement or placement matrix needs a new instance,
 * while switches such as bPlacement are read again at each call.
 */
#include "kiru/geometry/scene/jawmotiontransform.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/math/planes.h"
#include "kiru/zebris/casejawmotion.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// Which objects the placement of one jaw against the other moves.
bool IsPlaced(const Geometry& document, const GeometryObject& object)
{
    const auto inRange = [&object](int first, int last) {
        return first <= object.typeCode && object.typeCode <= last;
    };
    if (document.bComparisonMode)
        return inRange(GeometryObjectTypes::GetFirstComparisonBegin(),
                       GeometryObjectTypes::GetFirstComparisonEnd());
    const GeometryParameters& parameters = document.parameters;
    if (!parameters.bModelPointPlacement || parameters.vModelPoints.empty())
        return inRange(0, GeometryObjectTypes::GetLowerJawEnd());

    // The first picked point names a type code. If the object found for it is in a group,
    // everything under the same outermost group is placed. Otherwise it is the range of that jaw,
    // or for a code of neither jaw just the objects of that type.
    const uint32_t nCode = parameters.vModelPoints.front().nObjectId;
    GeometryObject* pPicked = document.GetGeometryObjectOfType(nCode);
    if (pPicked && pPicked->IsInGroup())
        return document.GetRootGroup(&object) == document.GetRootGroup(pPicked);
    if (GeometryObjectTypes::IsLower(static_cast<int>(nCode)))
        return inRange(GeometryObjectTypes::GetLowerJawModelType(), GeometryObjectTypes::GetLowerJawEnd());
    if (GeometryObjectTypes::IsUpper(static_cast<int>(nCode)))
        return inRange(0, GeometryObjectTypes::GetUpperJawEnd());
    return static_cast<uint32_t>(object.typeCode) == nCode;
}

/// So that in the tooth's world matrix its own transform and that of the document cancel.
void PutOnWire(const Geometry& document, const GeometryObject& object, Math::Matrix& out)
{
    // An attachment goes with its tooth.
    const GeometryObject* pTooth = object.IsAttachment() ? object.GetAttachmentOwner() : &object;
    const uint32_t nSlot = pTooth ? document.GetToothSlot(static_cast<uint32_t>(pTooth->typeCode))
                                  : GeometryObjectTypes::NoTooth;
    // IsOnWire has to answer no for NoTooth, since pTooth can be null then and is used below.
    if (!document.GetBrackets().IsOnWire(nSlot))
        return;
    Math::Matrix transform;
    const auto jaw =
        std::find_if(document.vObjects.begin(), document.vObjects.end(), [](const auto& pObject) {
            return GeometryObjectTypes::IsLowerJawModel(pObject->typeCode) ||
                   GeometryObjectTypes::IsLowerGingiva(pObject->typeCode);
        });
    // Slots from 16 on also take the transform of the first lower jaw model or lower gingiva in
    // the document.
    if (nSlot >= 16 && jaw != document.vObjects.end())
        out.Multiply((*jaw)->GetTransform(transform));
    out.Multiply(document.GetBrackets().GetBracketMatrix(nSlot));
    // The caller appends document × transform, so inverse(tooth) × inverse(document) × document ×
    // tooth is identity and the bracket's place remains. An attachment keeps its offset from the
    // tooth.
    out.Multiply(Inverse(pTooth->GetTransform(transform)));
    out.Multiply(Inverse(document.parameters.documentMatrix));
}

} // namespace

JawMotionTransform::JawMotionTransform(const Geometry* pDocument, unsigned int nFlags) : document(pDocument)
{
    if (!document)
        return;
    if (nFlags & WithMotion)
        ComputeMotionMatrix();
    if (nFlags & WithPlacement && document->parameters.bPlacement)
        placement = document->parameters.placementMatrix;
}

void JawMotionTransform::ComputeMotionMatrix()
{
    const GeometryParameters& p = document->parameters;
    if (p.nMovementMode == RecordedMovement)
        motion = document->GetJawMotion().GetRecordedMovement();
    if (p.nMovementMode < HingeMovement || p.nMovementMode > ShiftedMovement)
        return;
    // A jaw at rest stays where it is to the last bit.
    const float amounts[] = {p.fHingeAngle, p.fAngleAboutSecondCondyle, p.fAngleAboutFirstCondyle,
                             p.fShiftDistance};
    // The mode itself is the index, so the modes must count from 0 to 3 in the table's order:
    // hinge, second condyle, first condyle, shift.
    if (amounts[p.nMovementMode] == 0)
        return;

    // Subtracting the transformed origin drops the translation and leaves the document's z
    // direction.
    Math::Vector up = Math::Point(0, 0, 1) * p.documentMatrix - Math::Point() * p.documentMatrix;
    up.Normalize();
    const Math::Point& c1 = p.ptFirstCondyle;
    const Math::Point& c2 = p.ptSecondCondyle;
    Math::Plane plane;
    plane.SetFromPoints(c1, c2, c2 + up);
    Math::Matrix frame;
    frame.SetRotationFromAxes(c1 - c2, plane.vNormal);
    Math::Matrix back = frame;
    // Without picked condyles there is no axis to turn about.
    if (!back.Invert())
        return;

    const Math::Point& pivot = p.nMovementMode == TurnAboutFirstCondyle ? c1 : c2;
    // Read from the last factor back: a point is shifted so that the pivot is the origin, brought
    // into the condyle frame, turned there and taken back. In the turning modes the pivot
    // therefore keeps its place.
    motion.Translate(pivot.x, pivot.y, pivot.z);
    motion.Multiply(back);
    switch (p.nMovementMode) {
    case HingeMovement:
        motion.RotateY(p.fHingeAngle);
        break;
    case TurnAboutSecondCondyle:
        // The tilt and its reverse enclose the turn, so they tilt the axis and leave no tilt in
        // the jaw.
        motion.RotateY(p.fTiltOfSecondCondyle);
        motion.RotateX(p.fAngleAboutSecondCondyle);
        motion.RotateY(-p.fTiltOfSecondCondyle);
        break;
    case TurnAboutFirstCondyle:
        motion.RotateY(p.fTiltOfFirstCondyle);
        // Opposite in sign to the second condyle: an angle of 5 turns by -5 here.
        motion.RotateX(-p.fAngleAboutFirstCondyle);
        motion.RotateY(-p.fTiltOfFirstCondyle);
        break;
    case ShiftedMovement: {
        // Tilts of 30 and 40 give the direction 35. The two turns cancel, so the result is a pure
        // shift, for which the pivot makes no difference.
        const auto tilt = static_cast<float>((p.fTiltOfFirstCondyle + p.fTiltOfSecondCondyle) * 0.5);
        motion.RotateY(tilt);
        motion.Translate(0, 0, p.fShiftDistance);
        motion.RotateY(-tilt);
        break;
    }
    }
    motion.Multiply(frame);
    motion.Translate(-pivot.x, -pivot.y, -pivot.z);
}

Math::Matrix& JawMotionTransform::GetItemMatrix(Math::Matrix& out, const Item3D* pItem) const
{
    const auto* pMoveable = static_cast<const Moveable*>(pItem);
    return out = pMoveable && pMoveable->GetParameters()->useMotionMatrix ? motion : Math::Matrix();
}

Math::Matrix& JawMotionTransform::GetObjectMatrix(Math::Matrix& out, const GeometryObject* pObject) const
{
    out = Math::Matrix();
    if (!pObject || !document)
        return out;
    // The outermost group decides for all below it.
    const Item3D* pRoot = document->GetRootGroup(pObject);
    // Groups start with useMotionMatrix off, so objects in a new group do not follow the movement
    // even if their own flag is on.
    GetItemMatrix(out, pRoot ? pRoot : pObject);
    if (document->parameters.bPlacement && IsPlaced(*document, *pObject))
        out.Multiply(placement);
    // Comes last, because the inverses must stand directly before the document matrix to cancel
    // it.
    if (document->parameters.bBracketFrame && pObject->IsTooth())
        PutOnWire(*document, *pObject, out);
    return out;
}

} // namespace Kiru::Geometry
