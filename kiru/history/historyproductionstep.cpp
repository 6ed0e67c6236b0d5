/*
 * Goes to the stored step and swaps the two, so the next Apply leads back.
 */
#include "kiru/history/historyproductionstep.h"

#include "kiru/history/applicationhooks.h"

#include <utility>

namespace Kiru::History
{

void HistoryProductionStep::Apply()
{
    ApplicationHooks::Get()->GoToStep(static_cast<int>(nTargetStep_));
    std::swap(nTargetStep_, nOtherStep_);
}

} // namespace Kiru::History
