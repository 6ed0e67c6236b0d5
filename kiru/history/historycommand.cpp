/*
 * Hands out command ids from one atomic counter, in order of construction.
 */
#include "kiru/history/historycommand.h"

#include <atomic>

namespace Kiru::History
{

namespace
{
std::atomic<uint32_t> nNextId{1};
}

HistoryCommand::HistoryCommand(HistorySet* pOwner) : pOwner_(pOwner), nId_(nNextId++) {}

} // namespace Kiru::History
