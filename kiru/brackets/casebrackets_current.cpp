/*
 * Chooses which tooth's bracket is being worked on, and moves that bracket from the keyboard.
 * Mouse clicks, the Tab key and other callers meet in SetCurrentBracket, which records the old
 * state, switches the current slot, puts the bracket on its tooth if need be and turns the cameras
 * to it. The current slot lives in the document's parameters, so the key handling asks for the
 * bracket anew at each key press and keeps no pointer between them.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"

#include <Qt>

#include <algorithm>

namespace Kiru::Brackets
{

namespace
{

/// View 0 looks at the side that carries the bracket, view 1 slants down on the biting edge.
void TurnViews(Geometry::Geometry& document, uint32_t nSlot, bool bLingual, History::HistorySet* pSet)
{
    // Slots 0 to 15 are the upper jaw, 16 to 31 the lower. Within each group of eight the
    // remainder sets how far the camera goes to the side: slot 2 gives 2, so x is 6 and the last
    // angle 150, while slot 10 gives -2, so x is -6 and the angle 210.
    const bool bUpper = nSlot < 16;
    const bool bRight = nSlot < 8 || nSlot >= 24;
    const float fPlace = static_cast<float>(nSlot % 8) * (bRight ? 1.0f : -1.0f);
    for (const uint32_t nView : {1u, 0u}) {
        const float fTilt = nView == 0 ? -90.0f : bUpper ? -30.0f : 210.0f;
        const float angles[] = {bLingual ? -fTilt : fTilt, 0, 180 - 15 * fPlace};
        const bool bKeepsZoom = nView == 0 && nSlot < 8 && !bLingual;
        document.SetBracketViewCameras({3 * fPlace, 0, 0}, angles, bKeepsZoom ? 0 : 1.7f, nView, pSet);
        document.SetJawsVisibleInLayout(bUpper, !bUpper, nView, pSet);
    }
}

} // namespace

void CaseBrackets::SetCurrentBracket(uint32_t nSlot, History::HistorySet* pSet)
{
    ToothBracket* pBracket = GetToothBracket(nSlot);
    // Choosing the current slot again must not leave an empty undo step, so it ends here before
    // anything is recorded.
    if (!pBracket || nSlot == document_.parameters.nBracketTooth)
        return;
    // With a caller's set, the changes become part of the caller's undo step. Otherwise they are
    // gathered in a set of their own, which is added to the history at the end.
    auto pOwnSet = pSet ? nullptr : std::make_unique<History::HistorySet>();
    if (pOwnSet)
        pSet = pOwnSet.get();
    document_.ResetSection(pSet, true);
    // Has to come before the assignments below, or undo would bring back the new slot instead of
    // the old one.
    document_.RecordParameters(pSet);
    const bool bNewLibrary = pBracket->EnsureLibrary(pSet);
    Geometry::GeometryParameters& state = document_.parameters;
    state.bAttachmentPlacing = false;
    state.nCurrentAttachment = -1;
    state.nBracketTooth = nSlot;
    document_.SetJawsVisibleInCurrentView(nSlot < 16, nSlot >= 16, pSet);

    // The views show the jaw with their next picture only.
    Geometry::GeometryObject* pTooth = document_.GetToothObjectByIndex(nSlot);
    if (pTooth && pTooth->parameters.visible && pBracket->IsInCatalogue() &&
        pBracket->HasToothMeasurementPoints()) {
        // A placed bracket keeps its position and only has its section renewed. A new library, or
        // an arc length of 0 outside editing, puts it at the library's distance from the edge. Any
        // other bracket that isn't placed goes back by its stored values, but not during editing.
        if (pBracket->data.placed) {
            pBracket->UpdateSection(pTooth);
        } else if (bNewLibrary || (!document_.bBracketEditing && pBracket->data.edgeArcLength == 0)) {
            pBracket->ReplaceOnTooth(pTooth, pBracket->GetLibraryDistanceToEdge(), true, pSet);
        } else if (!document_.bBracketEditing) {
            // PlaceOnTooth is given no history set, so the state is recorded by hand first.
            pBracket->RecordState(pSet);
            pBracket->PlaceOnTooth(pTooth, false);
        }
    }
    if (ApplicationSettings::GetInstance()->AutoRotateModelBracket)
        TurnViews(document_, nSlot, pBracket->IsLingual(), pSet);
    if (pOwnSet)
        History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    document_.ObjectAppearanceChanged();
    document_.ObjectChanged();
}

void CaseBrackets::ToggleCurrentBracket(uint32_t nSlot)
{
    if (nSlot == document_.parameters.nBracketTooth) {
        document_.RecordParameters(nullptr);
        document_.parameters.nBracketTooth = Geometry::GeometryObjectTypes::NoTooth;
        document_.ObjectAppearanceChanged();
        document_.ObjectChanged();
    } else {
        SetCurrentBracket(nSlot);
    }
    ApplicationHooks::Get()->UpdateCurrentTab();
}

std::vector<uint32_t> CaseBrackets::PrepareBracketOrder() const
{
    std::vector<uint32_t> order;
    // The next-tooth call moves nSlot on and ends the loop when it returns false. The test comes
    // last so that slots 7 and 23 themselves are considered too.
    for (uint32_t nSlot : {7u, 23u}) {
        do {
            const ToothBracket* pBracket = GetToothBracket(nSlot);
            if (pBracket && pBracket->HasToothMeasurementPoints())
                order.push_back(nSlot);
        } while (document_.GetNextToothIndexAlongArch(nSlot));
    }
    return order;
}

ToothBracket* CaseBrackets::GetBracketOfKeys() const
{
    ToothBracket* pBracket = GetToothBracket(document_.parameters.nBracketTooth);
    return document_.nDisplayMode == Geometry::BracketDisplayMode && pBracket && pBracket->IsBracketSet() &&
                   pBracket->IsInCatalogue() && !pBracket->IsAccepted()
               ? pBracket
               : nullptr;
}

void CaseBrackets::Nudge(float fSideways, float fUpwards)
{
    // Null outside the bracket display mode and for an accepted bracket, so the keys can't move
    // either of them.
    ToothBracket* pBracket = GetBracketOfKeys();
    if (!pBracket)
        return;
    Geometry::GeometryObject* pTooth = document_.GetToothObjectByIndex(document_.parameters.nBracketTooth);
    if (!pBracket->IsAfterMode()) {
        // On the wire it is the tooth that is seen to turn.
        const float fTurn = document_.parameters.bBracketFrame ? -fSideways : fSideways;
        if (fTurn != 0)
            pBracket->SetAngulation(pTooth, pBracket->data.GetAngulation() + fTurn, true);
    } else if (fSideways != 0) {
        // Sideways goes first: if both amounts are given, the upward one is dropped. Outside the
        // after mode the upward amount has no effect at all.
        pBracket->SetValueAroundSagittal(pBracket->GetValueAroundSagittal() + fSideways, pTooth, false, true);
    } else {
        pBracket->SetValueAroundAxial(pBracket->GetValueAroundAxial() + fUpwards, pTooth, false, true);
    }
}

bool CaseBrackets::PressKey(int nKey, bool)
{
    if (nKey == Qt::Key_Tab && document_.nDisplayMode == Geometry::BracketDisplayMode) {
        const std::vector<uint32_t> order = PrepareBracketOrder();
        // A current slot that isn't in the order, such as NoTooth, leaves the choice as it is, but
        // the key still counts as used. After the last bracket Tab goes on with the first.
        const auto current = std::find(order.begin(), order.end(), document_.parameters.nBracketTooth);
        if (current != order.end()) {
            SetCurrentBracket(current + 1 == order.end() ? order.front() : current[1]);
            ApplicationHooks::Get()->UpdateCurrentTab();
        }
        return true;
    }
    if (!TakesArrowKeys())
        return false;
    switch (nKey) {
    case Qt::Key_Left:
        NudgeBracketLeft();
        return true;
    case Qt::Key_Right:
        RotateCurrentBracketRight();
        return true;
    case Qt::Key_Down:
        NudgeBracketDown();
        return true;
    case Qt::Key_Up:
        NudgeBracketUp();
        return true;
    default:
        return false;
    }
}

} // namespace Kiru::Brackets
