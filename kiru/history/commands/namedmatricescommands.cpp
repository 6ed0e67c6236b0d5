/*
 * Restores the named positions of a case by exchanging the saved names and ids with the manager's,
 * so a second Apply reverses the first.
 */
#include "kiru/history/commands/namedmatricescommands.h"

#include "kiru/history/historyset.h"

#include <utility>

namespace Kiru::History::NamedMatrices
{

HistoryCommandNamedMatricesManager::HistoryCommandNamedMatricesManager(
    HistorySet* pOwner, Kiru::NamedMatrices::NamedMatricesManager* pTarget)
    : HistoryCommand(pOwner), pTarget_(pTarget), names_(pTarget->names),
      initialPositionId_(pTarget->initialPositionId), currentPositionId_(pTarget->currentPositionId)
{
}

void HistoryCommandNamedMatricesManager::Apply()
{
    const uint32_t nCurrent = pTarget_->currentPositionId;
    if (nCurrent != currentPositionId_) {
        // Whatever SelectPosition records goes into a set that is dropped with this block, since
        // this command already stands for the change.
        HistorySet dropped;
        pTarget_->SelectPosition(currentPositionId_, &dropped);
        currentPositionId_ = nCurrent;
    }
    std::swap(pTarget_->names, names_);
    std::swap(pTarget_->initialPositionId, initialPositionId_);
}

void HistoryCommandNamedMatricesManager::EndUpdate()
{
    pTarget_->NotifyAppearanceChanged();
    pTarget_->NotifyChanged();
}

} // namespace Kiru::History::NamedMatrices
