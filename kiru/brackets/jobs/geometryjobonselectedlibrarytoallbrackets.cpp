/*
 * Gives the teeth of the chosen jaws the bracket of one library, in two phases. DoThreadJob works
 * out the new data of each slot on a copy of its bracket and keeps it in results_; Finish then
 * writes these into the document and records the old states for undo. SetParameters has to come
 * first, as both phases read what it sets.
 */
#include "kiru/brackets/jobs/geometryjobonselectedlibrarytoallbrackets.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/utils/parallel.h"
#include "kiru/wafer/casewafer.h"
#include "platform/sorvel/sorvel.h"

namespace Kiru::Geometry
{

void GeometryJobOnSelectedLibraryToAllBrackets::SetParameters(uint32_t nLibrary, bool bUpper, bool bLower,
                                                              bool bReplaceAll, History::HistorySet* pSet)
{
    nLibrary_ = nLibrary;
    bUpper_ = bUpper;
    bLower_ = bLower;
    bReplaceAll_ = bReplaceAll;
    pSet_ = pSet;
}

void GeometryJobOnSelectedLibraryToAllBrackets::DoThreadJob()
{
    SetProgressRange(0, 32);
    Utils::ForBlocks(results_.size(), 1, [this](size_t i, size_t) {
        // The jaws take turns, so that both are prepared for searches at once.
        const auto nSlot = static_cast<uint32_t>(i % 2 * 16 + i / 2);
        // For i = 5 this is slot 1 * 16 + 2 = 18. No two i give the same slot, so the blocks write
        // to different results and need no lock.
        results_[nSlot] = MakeBracket(nSlot);
        StepProgress();
    });
}

std::optional<Brackets::BracketData>
GeometryJobOnSelectedLibraryToAllBrackets::MakeBracket(uint32_t nSlot) const
{
    const Brackets::ToothBracket* pBracket = pGeometry->GetBrackets().GetToothBracket(nSlot);
    // Slots 7, 15, 23 and 31 are the wisdom teeth. An empty result makes Finish leave the slot
    // untouched.
    if (!(nSlot < 16 ? bUpper_ : bLower_) || nSlot % 8 == 7 || !pBracket ||
        !pBracket->HasToothMeasurementPoints())
        return {};
    Brackets::ToothBracket copy = *pBracket;
    copy.data.bracketSet = Sorvel::IsBracketAvalible(nLibrary_, nSlot, 0);
    // Unlike an empty result, this data does reach the document and takes the old bracket away.
    if (!copy.data.bracketSet) {
        copy.data.placed = false;
        return copy.data;
    }

    // A tooth that is cut through gets its bracket as the whole tooth that it is again afterwards.
    GeometryObject* pTooth = pGeometry->GetToothObjectByIndex(nSlot);
    if (pTooth && pTooth->sectionOrigin)
        pTooth = pTooth->sectionOrigin;
    // Asked before SetLibrary gives the copy its new library.
    const bool bAfresh = bReplaceAll_ || copy.GetLibraryId() == Brackets::NoLibrary;
    // Takes what SetLibrary records about the copy and is dropped; Finish records the real
    // bracket.
    History::HistorySet unused;
    copy.data.bracketNumber = nSlot;
    copy.SetLibrary(nLibrary_, pTooth, false, &unused);
    if (bAfresh) {
        copy.data.afterMode = copy.data.placed = false;
        copy.ResetAngulation();
        copy.CenterMesialDistal();
        copy.ReplaceOnTooth(pTooth, copy.GetLibraryDistanceToEdge(), false, nullptr);
    }
    return copy.data;
}

void GeometryJobOnSelectedLibraryToAllBrackets::Finish()
{
    auto pOwnSet = std::make_unique<History::HistorySet>();
    History::HistorySet* pSet = pSet_ ? pSet_ : pOwnSet.get();
    pGeometry->ResetSection(pSet, true);
    for (uint32_t nSlot = 0; nSlot < results_.size(); ++nSlot) {
        if (!results_[nSlot])
            continue;
        Brackets::ToothBracket& bracket = *pGeometry->GetBrackets().GetToothBracket(nSlot);
        bracket.RecordState(pSet);
        pGeometry->GetWafer().RemoveWafer(nSlot < 16, *pSet);
        bracket.data = *results_[nSlot];
    }
    // With a set from the caller the own one stays empty, and the step is the caller's to finish.
    if (!pOwnSet->IsEmpty())
        FinishStep(std::move(pOwnSet));
}

} // namespace Kiru::Geometry
