#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"

namespace Kiru::Brackets
{

namespace
{

/// View 0 looks at the side that carries the bracket, view 1 slants down on the biting edge.
void TurnViews(Geometry::Geometry& document, uint32_t nSlot, bool bLingual, History::HistorySet* pSet)
{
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
    if (!pBracket || nSlot == document_.parameters.nBracketTooth)
        return;
    auto pOwnSet = pSet ? nullptr : std::make_unique<History::HistorySet>();
    if (pOwnSet)
        pSet = pOwnSet.get();
    document_.RecordParameters(pSet);
    document_.parameters.nBracketTooth = nSlot;
    document_.SetJawsVisibleInCurrentView(nSlot < 16, nSlot >= 16, pSet);
    if (ApplicationSettings::GetInstance()->AutoRotateModelBracket)
        TurnViews(document_, nSlot, false, pSet);
    if (pOwnSet)
        History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    document_.ObjectAppearanceChanged();
    document_.ObjectChanged();
}

} // namespace Kiru::Brackets
