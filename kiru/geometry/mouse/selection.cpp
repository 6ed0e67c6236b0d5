/*
 * Marks faces of the jaw models with a sphere or a contour and cuts the marked ones away as one
 * undo step. The models themselves carry the marks that are shown; otherMarks_ keeps the sets that
 * wait, and shown_ tells which set has changed places with the models' own. BrushAt puts marks on,
 * and RemoveSelectedFaces replaces the models that may be cut by copies without the marked faces.
 * PutAway and TakeUp take the brush's marks off the models and bring them back.
 */
#include "kiru/geometry/mouse/selection.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/gj_contourselect.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"
#include "kiru/utils/keyboardmodifiers.h"
#include "kiru/utils/tickcount.h"
#include "kiru/utils/trace.h"

#include <QCoreApplication>

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// Calls operation(object) for those of the chosen jaws; what belongs to neither goes with the lower one.
template <typename Operation>
void ForObjectsOf(const Geometry& document, bool bUpper, bool bLower, const Operation& operation)
{
    for (const GeometryObjectRef& pObject : document.vObjects) {
        if (pObject->IsUpperJawObject() ? bUpper : bLower)
            operation(*pObject);
    }
}

/// What takes the place of an object whose marked faces are cut away; null when memory is short.
GeometryObjectRef CopyWithoutMarkedFaces(const GeometryObject& source, bool bSmooth)
{
    const std::vector<uint32_t> faces = source.GetMarkedFaces();
    qCDebug(Utils::Trace) << "Ilosc facow zaznaczonych brushem :" << faces.size();
    // One entry for each face of the source, so the marked numbers must lie below its face count.
    std::vector<bool> marked(source.GetFaceCount());
    for (uint32_t f : faces)
        marked[f] = true;
    GeometryObjectRef pCopy = source.CreateObjectFromFaceMask(marked, false);
    if (!pCopy)
        return {};
    if (bSmooth)
        pCopy->SmoothBorder();
    pCopy->matrices = source.matrices;
    pCopy->typeCode = source.typeCode;
    pCopy->sourceTypeCode = source.sourceTypeCode;
    pCopy->parameters.name = GetNameOfRest(source.parameters.name);
    // Where nothing was marked, nothing was changed by hand.
    if (const auto& pOrigin = source.parameters.origin; pOrigin && faces.empty())
        pCopy->parameters.origin = std::make_shared<ModelOrigin>(*pOrigin);
    return pCopy;
}

void TellOfChange(Geometry& document)
{
    document.ObjectAppearanceChanged();
    document.ObjectChanged();
}

} // namespace

void Selection::EnableBrush()
{
    pOwner_->SetTool(FaceBrushTool);
    TellOfChange(*pOwner_);
}

void Selection::DisableBrush()
{
    pOwner_->SetTool(NoTool);
    TakeMarkedFaces(true, true);
}

bool Selection::IsBrushActive() const
{
    return pOwner_->parameters.nTool == FaceBrushTool;
}

void Selection::SetBrushType(uint32_t nType)
{
    nType_ = nType;
    TellOfChange(*pOwner_);
}

void Selection::UpdateBrushModeFromKeyboard()
{
    const Utils::KeyboardModifiers& keys = Utils::KeyboardModifiers::Instance();
    // Alt wins when both keys are held.
    nMode_ = keys.IsPressed(Qt::Key_Alt) ? EraseMode : keys.IsPressed(Qt::Key_Control) ? AddMode : PaintMode;
}

bool Selection::BrushAt(const Math::GeometryObjectPoint& point)
{
    GeometryObject* pObject = pOwner_->GetGeometryObjectOfType(point.nObjectId);
    if (!pObject || !IsBrushActive() || !pObject->IsVisible())
        return false;
    if (nType_ == ContourBrush) {
        pObject->AddContourPoint(point, bCloseRequest_);
    } else {
        // Only EraseMode makes a difference here; the other two both add marks.
        pObject->SetFacesMarked(pObject->FindFacesAround(point.ptPosition, fRadius_), nMode_ != EraseMode);
        pObject->NotifyRedraw();
    }
    return true;
}

void Selection::TakeMarkedFaces(bool bUpper, bool bLower)
{
    bCloseRequest_ = false;
    ForObjectsOf(*pOwner_, bUpper, bLower, [](GeometryObject& object) {
        object.ClearMarkedFaces();
        object.ClearContour();
    });
    // Not limited to the chosen jaws, unlike the clearing above.
    pOwner_->ShowAllObjects();
    TellOfChange(*pOwner_);
}

// The marks on the models go into the list and those of the list onto the models, so a second call
// undoes the first while the models stay the same. Marks are face numbers: an entry whose model
// now has another face count is dropped, as its numbers may mean other faces.
void Selection::ExchangeMarks(MarkPurpose purpose)
{
    // Collected apart, since the old list is still searched in the loop.
    std::vector<Marks> present;
    for (const GeometryObjectRef& pObject : pOwner_->vObjects) {
        if (std::vector<uint32_t> marked = pObject->GetMarkedFaces(); !marked.empty())
            present.push_back({pObject, pObject->GetFaceCount(), std::move(marked)});
        pObject->ClearMarkedFaces();
        const auto own = std::ranges::find(otherMarks_[purpose], pObject, &Marks::pObject);
        if (own != otherMarks_[purpose].end() && own->nFaces == pObject->GetFaceCount())
            pObject->SetFacesMarked(own->marked, true);
    }
    otherMarks_[purpose] = std::move(present);
}

void Selection::ShowMarks(std::optional<MarkPurpose> purpose)
{
    if (purpose == shown_)
        return;
    // The models' own marks have to be back before another set is shown. From BrushMarks to
    // PlaneMarks, the first exchange stores the brush's marks and the second brings those of the
    // planes; without the first, the brush's marks would end up in the list of PlaneMarks.
    if (shown_)
        ExchangeMarks(*shown_);
    if (purpose)
        ExchangeMarks(*purpose);
    shown_ = purpose;
}

std::vector<uint32_t> Selection::GetMarks(const GeometryObject& object,
                                          std::optional<MarkPurpose> purpose) const
{
    if (purpose == shown_)
        return object.GetMarkedFaces();
    // Without a purpose, shown_ has a value here, or the test above would have returned; its list
    // then holds the models' own marks.
    for (const Marks& marks : otherMarks_[purpose ? *purpose : *shown_]) {
        if (marks.pObject == &object && marks.nFaces == object.GetFaceCount())
            return marks.marked;
    }
    return {};
}

bool Selection::HasBrushMarks(const GeometryObject& object) const
{
    // What a contour marks may have to be found anew.
    return object.parameters.contourClosed || !GetMarks(object, BrushMarks).empty();
}

void Selection::DropBrushMarks(bool bUpper, bool bLower)
{
    // TakeMarkedFaces clears what is on the models, so the brush's marks are brought there first
    // and the former set returns afterwards.
    const std::optional<MarkPurpose> shown = shown_;
    ShowMarks(BrushMarks);
    TakeMarkedFaces(bUpper, bLower);
    ShowMarks(shown);
}

void Selection::SetWaitingMarks(GeometryObject& object, MarkPurpose purpose, std::vector<uint32_t> marked)
{
    // The purpose must not be the one shown, whose list holds the models' own marks. ExchangeMarks
    // takes the first entry it finds for a model, so there should be one for each.
    otherMarks_[purpose].push_back({GeometryObjectRef(&object), object.GetFaceCount(), std::move(marked)});
}

void Selection::PutAway()
{
    bCloseRequest_ = false;
    // Whichever set was shown now waits in otherMarks_; the contour points stay with the objects.
    ShowMarks({});
    pOwner_->ShowAllObjects();
    TellOfChange(*pOwner_);
}

void Selection::TakeUp()
{
    // Comes first, because the search below for closed contours without marks looks at what is on
    // the models.
    ShowMarks(BrushMarks);
    for (const GeometryObjectRef& pObject : pOwner_->vObjects) {
        // A jaw that has moved has lost the way through them.
        const GeometryObjectParameters& state = pObject->parameters;
        if (!state.contourPoints.empty() && state.contourPath.empty() && pObject->contourPreview.empty())
            pObject->SetContourPoint(0, state.contourPoints.front());
    }
    // Nor does a file have what a contour marks.
    if (std::ranges::any_of(pOwner_->vObjects, [](const GeometryObjectRef& pObject) {
            return pObject->parameters.contourClosed && pObject->GetMarkedFaces().empty();
        }))
        SelectFacesByContour();
    TellOfChange(*pOwner_);
}

void Selection::InvertMarkedFaces(bool bUpper, bool bLower)
{
    ForObjectsOf(*pOwner_, bUpper, bLower, [](GeometryObject& object) {
        // Turned round together with the marks: points 1, 2, 3 become 3, 2, 1, so the contour runs
        // the other way.
        std::vector<Math::GeometryObjectPoint>& contour = object.parameters.contourPoints;
        std::reverse(contour.begin(), contour.end());
        object.InvertMarkedFaces();
    });
    pOwner_->ObjectRedraw();
}

bool Selection::MayCut(const GeometryObject& object) const
{
    const ApplicationHooks& hooks = *ApplicationHooks::Get();
    if (object.IsAttachment() ||
        !(object.IsLowerJawObject() ? hooks.IsMandibleApplied() : hooks.IsMaxillaApplied()))
        return false;
    // The contour brush needs three points and some marks. Other brushes let unmarked models pass
    // too, which is why HasFacesToRemove asks for the marks itself.
    return nType_ != ContourBrush ||
           (object.parameters.contourPoints.size() >= 3 && !object.GetMarkedFaces().empty());
}

bool Selection::HasFacesToRemove() const
{
    return std::ranges::any_of(pOwner_->vObjects, [this](const GeometryObjectRef& pObject) {
        return MayCut(*pObject) && !pObject->GetMarkedFaces().empty();
    });
}

void Selection::RemoveSelectedFaces()
{
    const bool bContour = nType_ == ContourBrush;
    std::vector<Geometry::Replacement> replacements;
    for (const GeometryObjectRef& pSource : pOwner_->vObjects) {
        if (!MayCut(*pSource))
            continue;
        GeometryObjectRef pCopy = CopyWithoutMarkedFaces(*pSource, bContour);
        // All copies are made before anything is replaced, so one that fails leaves the document
        // as it was.
        if (!pCopy)
            return;
        replacements.emplace_back(pSource, std::move(pCopy));
    }

    // Nothing can fail any more.
    auto pSet = std::make_unique<History::HistorySet>();
    pOwner_->ReplaceObjects(replacements, *pSet);
    TakeMarkedFaces(true, true);
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
}

void Selection::SelectFacesByContour()
{
    const uint32_t nStart = Utils::GetTickCount();
    GJ_ContourSelect(pOwner_, true, true)
        .Run(nullptr, QCoreApplication::translate("QLabel", "Select by contour...").toStdWString());
    qCDebug(Utils::Trace) << "Contours in :" << Utils::GetTickCount() - nStart;
    pOwner_->ObjectRedraw();
}

void Selection::RecordState(History::HistorySet* pSet)
{
    History::Record(pSet, std::make_unique<History::Geometry::HistoryCommandSelection>(pSet, this));
}

SelectionState Selection::GetState() const
{
    // Takes the marks that are on the models now, whichever purpose is shown; waiting sets and
    // contour points aren't included.
    SelectionState state{fRadius_, nType_, {}, {}};
    for (const GeometryObjectRef& pObject : pOwner_->vObjects) {
        if (!pObject->parameters.visible)
            state.hidden.push_back(pObject);
        std::vector<uint32_t> marked = pObject->GetMarkedFaces();
        if (!marked.empty())
            state.marks.emplace_back(pObject, std::move(marked));
    }
    return state;
}

void Selection::SetState(const SelectionState& state)
{
    fRadius_ = state.fRadius;
    nType_ = state.nType;
    // Everything is cleared and made visible first, since the state names only marked and hidden
    // objects; the others would keep what they had.
    for (const GeometryObjectRef& pObject : pOwner_->vObjects) {
        pObject->ClearMarkedFaces();
        pObject->parameters.visible = true;
    }
    for (const auto& [pObject, marked] : state.marks)
        pObject->SetFacesMarked(marked, true);
    for (const GeometryObjectRef& pObject : state.hidden)
        pObject->parameters.visible = false;
}

} // namespace Kiru::Geometry
