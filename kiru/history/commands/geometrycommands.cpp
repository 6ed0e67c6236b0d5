/*
 * Commands by which the history takes changes back and makes them again. A command holds the side
 * of a change that the document doesn't show, and Apply exchanges the two, so the same command
 * serves for undo and redo in turn. Some exchange values, some flip their kind between Added and
 * Removed, and the one for transforms inverts its matrix. Apply belongs between BeginUpdate and
 * EndUpdate, which bracket the change and then tell the observers.
 */
#include "kiru/history/commands/geometrycommands.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"

#include <algorithm>
#include <utility>

namespace Kiru::History::Geometry
{

using Kiru::Geometry::GeometryGroup;
using Kiru::Geometry::GeometryObject;
using Kiru::Geometry::GeometryObjectRef;
using Document = Kiru::Geometry::Geometry;

// Parameters are copied only for the kinds that exchange them, and as they are now, so the command
// has to be made before the change.
HistoryCommandGeometryObject::HistoryCommandGeometryObject(HistorySet* pOwner, uint32_t nKind,
                                                           Document* pDocument, GeometryObject* pTarget)
    : HistoryCommand(pOwner), pDocument_(pDocument), pTarget_(pTarget), nKind_(nKind)
{
    if (pTarget_ && (nKind_ == StateSwap || nKind_ == HandlesMoved))
        parameters_ = pTarget_->parameters;
}

// To be called before the flags change, and once for a face. If flags 1 become 2 and the face was
// added twice, undo leaves one entry with 2 and one with 1, and redo would set 2 and then 1 again.
void HistoryCommandGeometryObject::AddFace(uint32_t nFace)
{
    if (!pTarget_ || nFace >= pTarget_->GetFaceCount())
        return;
    const Kiru::Geometry::Face& face = pTarget_->vecFaces[nFace];
    vFaces_.push_back({nFace, face.nFlags, face.nRegion});
}

void HistoryCommandGeometryObject::BeginUpdate()
{
    if (pDocument_)
        pDocument_->BeginUpdate();
    else if (pTarget_)
        pTarget_->BeginUpdate();
}

void HistoryCommandGeometryObject::Apply()
{
    if (!pTarget_)
        return;
    switch (nKind_) {
    case StateSwap:
        std::swap(pTarget_->parameters, parameters_);
        pTarget_->ParametersChanged();
        break;
    case Removed:
    case UncutRemoved:
        if (pDocument_) {
            pDocument_->AddObject(pTarget_);
            pDocument_->SortGeometryObjects();
        }
        // The kind now names what the next Apply has to take back: UncutRemoved becomes
        // UncutAdded, and so keeps to its own pair.
        nKind_ = nKind_ == Removed ? uint32_t{Added} : uint32_t{UncutAdded};
        break;
    case Added:
    case UncutAdded:
        if (pDocument_)
            pDocument_->RemoveObject(pTarget_);
        nKind_ = nKind_ == Added ? uint32_t{Removed} : uint32_t{UncutRemoved};
        break;
    case ReplacedByPartner:
        ReplaceByPartner();
        break;
    case FaceFlagsChanged:
        SwapFaceFlags();
        break;
    case HandlesMoved:
        std::swap(pTarget_->parameters, parameters_);
        pTarget_->SetHandleDisplacements(pTarget_->parameters.handleDisplacements, nullptr, false);
        break;
    }
}

// The link sectionPartner runs only from the object in the document to the one outside. With A
// inside and B as its partner, B comes in with A as its partner and becomes the target, so the
// next call brings A back.
void HistoryCommandGeometryObject::ReplaceByPartner()
{
    // Held here because the link is cut before the partner is added.
    Kiru::Geometry::GeometryObjectRef pPartner = pTarget_->sectionPartner;
    // RemoveObject stands last, so that a missing document or partner leaves everything as it was.
    if (!pDocument_ || !pPartner || !pDocument_->RemoveObject(pTarget_))
        return;
    pTarget_->sectionPartner = nullptr;
    pPartner->sectionPartner = pTarget_;
    pDocument_->AddObject(pPartner);
    pDocument_->SortGeometryObjects();
    pTarget_ = std::move(pPartner);
}

void HistoryCommandGeometryObject::SwapFaceFlags()
{
    for (FaceFlags& stored : vFaces_) {
        // An edit of the mesh between may have left fewer faces; its own command brings them back first.
        if (stored.nFace >= pTarget_->GetFaceCount())
            continue;
        Kiru::Geometry::Face& face = pTarget_->vecFaces[stored.nFace];
        std::swap(face.nFlags, stored.nFlags);
        std::swap(face.nRegion, stored.nRegion);
    }
    // The swap writes to the faces directly, so the object has to be marked here to be drawn anew.
    pTarget_->renderDirty = true;
}

void HistoryCommandGeometryObject::EndUpdate()
{
    if (pDocument_) {
        pDocument_->EndUpdate();
        pDocument_->ObjectChanged();
        pDocument_->ObjectAppearanceChanged();
        if (nKind_ == StateSwap)
            pDocument_->ObjectTransformChanged();
    } else if (pTarget_) {
        pTarget_->EndUpdate();
        pTarget_->NotifyChanged();
        pTarget_->NotifyAppearanceChanged();
    }
}

HistoryCommandReplacement::HistoryCommandReplacement(HistorySet* pOwner, Document* pDocument,
                                                     GeometryObjectRef pOld, GeometryObjectRef pNew)
    : ItemCommand(pOwner, pDocument, {}), pDocument_(pDocument), pOut_(std::move(pOld)), pIn_(std::move(pNew))
{
}

// pOut_ is the object outside the document and pIn_ the one in it; the exchange at the end keeps
// that true for the next call.
void HistoryCommandReplacement::Apply()
{
    // Without memory for the other one, this one stays.
    if (!pOut_->UnpackMesh())
        return;
    if (pDocument_->RemoveObject(pIn_))
        PackFormer(*pIn_, *pOut_);
    pDocument_->AddObject(pOut_);
    pDocument_->SortGeometryObjects();
    std::swap(pOut_, pIn_);
}

HistoryCommandTransform::HistoryCommandTransform(HistorySet* pOwner, Document* pDocument, bool bUpper,
                                                 bool bLower, const Math::Matrix& inverse)
    : HistoryCommand(pOwner), pDocument_(pDocument), bUpper_(bUpper), bLower_(bLower), matrix_(inverse)
{
}

// For jaws that were moved by 5 along X the command starts with -5; applied once it holds 5 for
// the redo, then -5 again. This needs a matrix that has an inverse.
void HistoryCommandTransform::Apply()
{
    pDocument_->TransformMeshes(matrix_, bUpper_, bLower_, nullptr);
    matrix_.Invert();
}

HistoryCommandGeometryGroup::HistoryCommandGeometryGroup(HistorySet* pOwner, uint32_t nKind,
                                                         Document* pDocument, GeometryGroup* pTarget)
    : HistoryCommand(pOwner), pDocument_(pDocument), pTarget_(pTarget), nKind_(nKind),
      parameters_(pTarget->parameters)
{
}

void HistoryCommandGeometryGroup::BeginUpdate()
{
    if (pDocument_)
        pDocument_->BeginUpdate();
    else
        pTarget_->BeginUpdate();
}

void HistoryCommandGeometryGroup::Apply()
{
    switch (nKind_) {
    case StateSwap:
        std::swap(pTarget_->parameters, parameters_);
        break;
    case Removed:
        PutBack();
        nKind_ = Added;
        break;
    case Added:
        TakeOut();
        nKind_ = Removed;
        break;
    }
}

void HistoryCommandGeometryGroup::TakeOut()
{
    if (!pDocument_)
        return;
    // Left from an earlier round, members would be listed twice.
    vMemberObjects_.clear();
    vMemberGroups_.clear();
    const int nId = static_cast<int>(pTarget_->parameters.id);
    // Members are found by the id of the group, so all are gathered before any is released;
    // afterwards nothing would tell where they belonged.
    for (const auto& pObject : pDocument_->vObjects)
        if (pObject->GetGroupId() == nId)
            vMemberObjects_.push_back(pObject);
    for (const auto& pGroup : pDocument_->vGroups)
        if (pGroup->GetGroupId() == nId)
            vMemberGroups_.push_back(pGroup);
    for (const auto& pObject : vMemberObjects_)
        pObject->RemoveFromGroup();
    for (const auto& pGroup : vMemberGroups_)
        pGroup->RemoveFromGroup();

    // The command's own reference keeps the group alive from here until PutBack.
    std::erase_if(pDocument_->vGroups, [this](const auto& pGroup) { return pGroup.get() == pTarget_.get(); });
    pTarget_->ClearObservers();
}

void HistoryCommandGeometryGroup::PutBack()
{
    if (!pDocument_)
        return;
    // Cleared first, so that the document is entered as an observer once and not twice.
    pTarget_->ClearObservers();
    pTarget_->AddObserver(pDocument_);
    pDocument_->vGroups.push_back(pTarget_);
    const int nId = static_cast<int>(pTarget_->parameters.id);
    for (const auto& pObject : vMemberObjects_)
        pObject->GetGroupIdRef() = nId;
    for (const auto& pGroup : vMemberGroups_)
        pGroup->GetGroupIdRef() = nId;
}

void HistoryCommandGeometryGroup::EndUpdate()
{
    if (!pDocument_) {
        pTarget_->EndUpdate();
        pTarget_->NotifyChanged();
        pTarget_->NotifyAppearanceChanged();
        return;
    }
    pDocument_->EndUpdate();
    pDocument_->ObjectChanged();
    pDocument_->ObjectAppearanceChanged();
    if (nKind_ != StateSwap)
        pDocument_->ObjectTransformChanged();
}

HistoryCommandGeometry::HistoryCommandGeometry(HistorySet* pOwner, uint32_t nKind, Document* pTarget)
    : HistoryCommand(pOwner), pTarget_(pTarget), nKind_(nKind), parameters_(pTarget->parameters),
      idTriple_(pTarget->idTriple)
{
}

// A StageSelector opens no update, and EndUpdate closes none for it; the two conditions have to
// agree.
void HistoryCommandGeometry::BeginUpdate()
{
    if (nKind_ != StageSelector)
        pTarget_->BeginUpdate();
}

void HistoryCommandGeometry::Apply()
{
    if (nKind_ == StageSelector)
        std::swap(pTarget_->idTriple, idTriple_);
    // Other kinds change nothing here; EndUpdate only reports them.
    if (nKind_ != Parameters)
        return;
    // These follow the keys that are held now, not those of the time when the step was recorded.
    Kiru::Geometry::GeometryParameters& live = pTarget_->parameters;
    // Copied into the stored side first, so that the swap hands them back unchanged: with a live
    // readout mode of 2 and a stored one of 0, both sides hold 2 afterwards.
    parameters_.bPlainManipulator = live.bPlainManipulator;
    parameters_.bAltManipulator = live.bAltManipulator;
    parameters_.nReadoutMode = live.nReadoutMode;
    std::swap(live, parameters_);
}

void HistoryCommandGeometry::EndUpdate()
{
    if (nKind_ == StageSelector)
        return;
    pTarget_->EndUpdate();
    if (nKind_ != Parameters) {
        pTarget_->ObjectTransformChanged();
        return;
    }
    // Done before the observers are told, so that they find the new colours, and skipped while no
    // such colours are shown.
    if (pTarget_->bVertexColoursShown && pTarget_->nColourMode == Document::CollisionColours)
        pTarget_->UpdateCollisions();
    pTarget_->ObjectChanged();
    pTarget_->ObjectAppearanceChanged();
    pTarget_->ImagesChanged();
}

HistoryCommandSelection::HistoryCommandSelection(HistorySet* pOwner, Kiru::Geometry::Selection* pTarget)
    : HistoryCommand(pOwner), pTarget_(pTarget), state_(pTarget->GetState())
{
}

void HistoryCommandSelection::BeginUpdate()
{
    pTarget_->GetOwner().BeginUpdate();
}

void HistoryCommandSelection::Apply()
{
    // The present state is copied out before SetState overwrites it.
    Kiru::Geometry::SelectionState current = pTarget_->GetState();
    pTarget_->SetState(state_);
    state_ = std::move(current);
}

void HistoryCommandSelection::EndUpdate()
{
    Document& document = pTarget_->GetOwner();
    document.EndUpdate();
    document.ObjectChanged();
    document.ObjectAppearanceChanged();
}

} // namespace Kiru::History::Geometry
