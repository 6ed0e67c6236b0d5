#include "kiru/history/historyupdatedispatcher.h"

#include <utility>

namespace Kiru::Controller
{

HistoryUpdateDispatcher* HistoryUpdateDispatcher::GetInstance()
{
    static HistoryUpdateDispatcher dispatcher;
    return &dispatcher;
}

void HistoryUpdateDispatcher::Notify(uint32_t nKind)
{
    constexpr uint32_t LastKind = 6;
    if (pObserver_ && nKind <= LastKind)
        pObserver_->Update(nKind);
}

void HistoryUpdateDispatcher::Flush()
{
    // The observer may open a scope of its own.
    for (const uint32_t nKind : std::exchange(pending_, {}))
        Notify(nKind);
}

} // namespace Kiru::Controller
