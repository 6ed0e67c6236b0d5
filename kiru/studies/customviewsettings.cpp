/*
 * Sets what a cell of the custom layout shows, translating cell numbers into the entry order of
 * the study file, and lets the study make such a change with undo.
 */
#include "kiru/studies/customviewsettings.h"

#include "kiru/history/commands/itemcommands.h"
#include "kiru/history/historyset.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/study.h"

namespace Kiru::Components
{

CustomViewSettings::CustomViewSettings()
{
    // In entry order the default kinds become {3, 2, 0, 5, 4, 1}: cell 1 with kind 0, for
    // instance, lands in entry 2.
    constexpr int Kinds[CellCount] = {3, 0, 2, 4, 1, 5};
    for (int nCell = 0; nCell < CellCount; ++nCell)
        SetCellContent(nCell, Kinds[nCell], 0);
}

int CustomViewSettings::GetEntry(int nCell)
{
    constexpr int Entries[CellCount] = {0, 2, 1, 4, 5, 3};
    return nCell >= 0 && nCell < CellCount ? Entries[nCell] : -1;
}

void CustomViewSettings::SetCellContent(int nCell, int nKind, int nId)
{
    if (GetEntry(nCell) < 0)
        return;
    const auto nEntry = static_cast<size_t>(GetEntry(nCell));
    nValues[nEntry] = 0;
    nKinds[nEntry] = nKind;
    nIds[nEntry] = nId;
}

} // namespace Kiru::Components

namespace Kiru::Studies
{

void Study::SetCustomViewCell(int nCell, int nKind, int nId, History::HistorySet* pSet)
{
    using HistoryCommandCustomViewWidget = History::StateCommand<&Study::customViewSettings>;
    const auto tell = [this] {
        AppearanceChanged();
        Changed();
    };
    // Recorded before the change, while customViewSettings still has the state to return to.
    History::Record(pSet, std::make_unique<HistoryCommandCustomViewWidget>(pSet, nullptr, this, tell));
    customViewSettings.SetCellContent(nCell, nKind, nId);
    tell();
}

} // namespace Kiru::Studies
