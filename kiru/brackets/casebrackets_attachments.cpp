/*
 * Lets the mouse drag the current attachment on its tooth. FindAttachmentDrag makes an
 * AttachmentDrag when a handle is under the mouse, and that passes the press, the moves and the
 * release on to the methods of CaseBrackets. They look the attachment up afresh, so a drag does
 * nothing more once the attachment or its tooth has gone. The record kept under the attachment's
 * type code does the turning and fitting, and the angles are copied from it to the attachment. A
 * press has to come before the moves, since it chooses the handle and begins the turn.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/utils/trace.h"

#include <utility>

namespace Kiru::Brackets
{

namespace
{

using Geometry::GeometryObject;

/// Null when none is being placed, or its tooth has gone.
GeometryObject* GetCurrentAttachment(const Geometry::Geometry& document)
{
    const Geometry::GeometryParameters& state = document.parameters;
    GeometryObject* pAttachment =
        document.GetGeometryObjectOfType(static_cast<uint32_t>(state.nCurrentAttachment));
    if (!state.bAttachmentPlacing || !pAttachment || !pAttachment->IsAttachment())
        return nullptr;
    // The owner is looked for among the document's objects by its address, without following the
    // pointer, since the tooth may no longer exist.
    for (const Geometry::GeometryObjectRef& pObject : document.vObjects) {
        if (pObject == pAttachment->GetAttachmentOwner())
            return pAttachment;
    }
    return nullptr;
}

// Goes by the place of the owner tooth, not of the attachment. Call it only with what
// GetCurrentAttachment gave, which has an owner in the document.
Math::Matrix GetToScreen(const Math::Matrix& view, const GeometryObject& attachment)
{
    Math::Matrix place;
    return Product(view, attachment.GetAttachmentOwner()->GetWorldMatrix(place));
}

/// Attachments come with their study, already in their places.
void GlueAttachment(const GeometryObject& attachment)
{
    qCDebug(Utils::Trace) << "Gluing attachments is not available:" << attachment.typeCode;
}

class AttachmentDrag : public Geometry::MouseDrag
{
public:
    explicit AttachmentDrag(CaseBrackets& brackets) : brackets_(brackets) {}

    void Press(const Geometry::MousePlace& mouse) override
    {
        brackets_.GetDocument().SetAttachmentDragged(true);
        brackets_.AttachmentPickHandle(mouse.view, mouse.position);
    }
    /// The press has left the undo step.
    void Move(const Geometry::MousePlace& mouse, const Math::Point& from, bool) override
    {
        brackets_.AttachmentFollowMouse(mouse.view, from, mouse.position);
    }
    void Release() override
    {
        // In the reverse order of Press, so that the document still counts as dragging while the
        // release is handled.
        brackets_.AttachmentMouseRelease();
        brackets_.GetDocument().SetAttachmentDragged(false);
    }

private:
    CaseBrackets& brackets_;
};

} // namespace

std::unique_ptr<Geometry::MouseDrag> CaseBrackets::FindAttachmentDrag(const Geometry::MousePlace& mouse)
{
    GeometryObject* pAttachment = GetCurrentAttachment(document_);
    // The same pick as in AttachmentPickHandle, so a drag begins only where the press will find a
    // handle too.
    if (!pAttachment || !pAttachment->IsVisible() ||
        pAttachment->PickPlanarManipulatorHandle(document_.GetPickMatrix(mouse.view, *pAttachment),
                                                 &mouse.position.x, true) == NoHandle)
        return nullptr;
    return std::make_unique<AttachmentDrag>(*this);
}

void CaseBrackets::AttachmentPickHandle(const Math::Matrix& view, const Math::Point& picked)
{
    GeometryObject* pAttachment = GetCurrentAttachment(document_);
    if (!pAttachment)
        return;
    ToothBracket& record = GetAttachmentRecord(pAttachment->typeCode);
    const uint32_t nHandle = pAttachment->PickPlanarManipulatorHandle(
        document_.GetPickMatrix(view, *pAttachment), &picked.x, true);
    record.dragHandle = static_cast<Handle>(nHandle);
    pAttachment->SetActiveHandle(nHandle);
    // The state is recorded at the press, before anything moves, so undo goes back to where the
    // drag began. Other handles record nothing.
    if (nHandle == AngulationHandle || nHandle == MesialDistalHandle || nHandle == VerticalHandle) {
        (nHandle == AngulationHandle ? pAttachment->rotating : pAttachment->moving) = false;
        pAttachment->RecordState(nullptr);
    }
    // Both angles begin equal, so the swept angle is zero until the first move.
    pAttachment->startAngle = pAttachment->currentAngle =
        record.BeginTurn(pAttachment->GetAttachmentOwner(), GetToScreen(view, *pAttachment), picked);
}

void CaseBrackets::AttachmentFollowMouse(const Math::Matrix& view, const Math::Point& previous,
                                         const Math::Point& current)
{
    GeometryObject* pAttachment = GetCurrentAttachment(document_);
    if (!pAttachment)
        return;
    ToothBracket& record = GetAttachmentRecord(pAttachment->typeCode);
    GeometryObject* pTooth = pAttachment->GetAttachmentOwner();
    // The record is fitted from its own points first, then takes the step from the previous mouse
    // position to the current one; the steps add up over the drag.
    record.FitFromBracketPoints(pTooth, false);
    record.GlueToTooth(pTooth, GetToScreen(view, *pAttachment), previous, current, false, true);
    pAttachment->currentAngle = record.GetTurnAngle();
    GlueAttachment(*pAttachment);
}

void CaseBrackets::AttachmentMouseRelease()
{
    GeometryObject* pAttachment = GetCurrentAttachment(document_);
    if (!pAttachment)
        return;
    // Reads and clears the handle in one go, so a release without a grabbed handle ends the drag
    // state but glues nothing.
    const Handle dragged = std::exchange(GetAttachmentRecord(pAttachment->typeCode).dragHandle, NoHandle);
    pAttachment->SetActiveHandle(0);
    pAttachment->moving = pAttachment->rotating = false;
    if (dragged != NoHandle)
        GlueAttachment(*pAttachment);
}

} // namespace Kiru::Brackets
