/*
 * Runs one undo step and gathers commands into it. Record sends a command to a given set or
 * straight to the history, while recording CommandsSet scopes, however deeply nested, feed the one
 * open set that the history keeps. The last scope to close commits that set and then flushes the
 * queued updates.
 */
#include "kiru/history/historyset.h"

#include "kiru/history/historystack.h"
#include "kiru/history/historyupdatedispatcher.h"

namespace Kiru::History
{

void HistorySet::Add(std::unique_ptr<HistoryCommand> pCommand)
{
    if (pCommand)
        lstCommands_.push_front(std::move(pCommand));
}

void HistorySet::Execute()
{
    // All counters rise before the first change, so no observer sees a step half done.
    if (!bSilent_)
        for (const auto& pCommand : lstCommands_)
            pCommand->BeginUpdate();
    for (const auto& pCommand : lstCommands_)
        pCommand->Apply();
    if (!bSilent_)
        for (const auto& pCommand : lstCommands_)
            pCommand->EndUpdate();
    // Commands held as C, B, A were undone in that order; the redo then runs them as A, B, C.
    lstCommands_.reverse();
}

void Record(HistorySet* pSet, std::unique_ptr<HistoryCommand> pCommand)
{
    if (pSet)
        pSet->Add(std::move(pCommand));
    else
        HistoryStack::Instance()->AddCommand(std::move(pCommand));
}

namespace
{
/// How many scopes are open; they share the open set of the history.
int nOpenScopes = 0;
} // namespace

CommandsSet::CommandsSet(bool bRecord) : bRecord_(bRecord)
{
    ++nOpenScopes;
}

CommandsSet::~CommandsSet()
{
    if (--nOpenScopes > 0)
        return;
    HistoryStack::Instance()->CommitOpenSet();
    Controller::HistoryUpdateDispatcher::GetInstance()->Flush();
}

void CommandsSet::Add(std::unique_ptr<HistoryCommand> pCommand)
{
    if (bRecord_)
        HistoryStack::Instance()->AddToOpenSet(std::move(pCommand));
    else
        lstDropped_.push_back(std::move(pCommand));
}

bool CommandsSet::IsOutermost()
{
    return nOpenScopes == 1;
}

DumbCommandsSet::~DumbCommandsSet()
{
    if (!IsOutermost())
        return;
    // This runs before the base destructor, which then finds an empty open set and an empty queue.
    HistoryStack::Instance()->DiscardOpenSet();
    Controller::HistoryUpdateDispatcher::GetInstance()->Discard();
}

} // namespace Kiru::History
