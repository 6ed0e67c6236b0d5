/*
 * Keeps finished steps in two lists, the newest undo step at the back of one and the next redo
 * step at the back of the other. Undo and Redo move the last step across and execute it there. The
 * open set gathers commands until it is committed as one step or discarded. Step numbers tell
 * which edit stands last, while the edit count grows with undo and redo as well.
 */
#include "kiru/history/historystack.h"

#include "kiru/history/applicationhooks.h"
#include "kiru/history/historyproductionstep.h"
#include "kiru/utils/log.h"

#include <algorithm>

namespace Kiru::History
{

namespace
{

bool IsEdit(const HistorySet& set)
{
    return std::ranges::any_of(set.GetCommands(), [](const auto& pCommand) { return pCommand->IsEdit(); });
}

} // namespace

HistoryStack* HistoryStack::Instance()
{
    static HistoryStack stack;
    return &stack;
}

HistoryStack::HistoryStack() : pOpenSet_(std::make_unique<HistorySet>()) {}

HistoryStack::~HistoryStack() = default;

void HistoryStack::AddCommand(std::unique_ptr<HistoryCommand> pCommand)
{
    if (!pCommand)
        return;
    auto pSet = std::make_unique<HistorySet>();
    pSet->Add(std::move(pCommand));
    AddSet(std::move(pSet));
}

void HistoryStack::AddSet(std::unique_ptr<HistorySet> pSet)
{
    if (!pSet || pSet->IsEmpty())
        return;
    // During an undo the running set already stands in the redo list, so ClearRedo below would
    // delete it while it executes.
    if (bBusy_) {
        Utils::Log("ERROR: Adding history during undo/redo");
        return;
    }
    // Adds 1 or 0: a step without edits, such as a move in the workflow, takes a number but isn't
    // counted.
    nEdits_ += IsEdit(*pSet);
    pSet->nNumber = ++nSteps_;
    lstUndo_.push_back(std::move(pSet));
    ClearRedo();
}

void HistoryStack::AddToMove(const std::function<void(HistorySet&)>& change)
{
    const auto isMove = [](const auto& pCommand) {
        return dynamic_cast<const HistoryProductionStep*>(pCommand.get()) != nullptr;
    };
    if (lstUndo_.empty() || std::ranges::none_of(lstUndo_.back()->GetCommands(), isMove)) {
        auto pSet = std::make_unique<HistorySet>();
        change(*pSet);
        AddSet(std::move(pSet));
        return;
    }
    // The change writes straight into the last step, so only a grown command count shows that it
    // recorded something.
    const size_t nBefore = lstUndo_.back()->GetCommands().size();
    change(*lstUndo_.back());
    if (lstUndo_.back()->GetCommands().size() == nBefore)
        return;
    ++nEdits_;
    // The step has new content and so needs a new number: a move numbered 7 becomes 8 if no step
    // came between.
    lstUndo_.back()->nNumber = ++nSteps_;
    ClearRedo();
}

void HistoryStack::AddToOpenSet(std::unique_ptr<HistoryCommand> pCommand)
{
    pOpenSet_->Add(std::move(pCommand));
}

void HistoryStack::CommitOpenSet()
{
    // The fresh open set is in place before AddSet can reach the listener.
    AddSet(std::exchange(pOpenSet_, std::make_unique<HistorySet>()));
}

void HistoryStack::DiscardOpenSet()
{
    pOpenSet_ = std::make_unique<HistorySet>();
}

void HistoryStack::Undo()
{
    Move(lstUndo_, lstRedo_);
}

void HistoryStack::Redo()
{
    Move(lstRedo_, lstUndo_);
}

void HistoryStack::Move(Steps& from, Steps& to)
{
    if (from.empty() || bBusy_)
        return;
    bBusy_ = true;
    to.splice(to.end(), from, std::prev(from.end()));
    nEdits_ += IsEdit(*to.back());
    to.back()->Execute();
    // The flag falls before the listener and the hooks are called, so steps that they add are not
    // refused.
    bBusy_ = false;
    TellListener();

    ApplicationHooks* pHooks = ApplicationHooks::Get();
    pHooks->UpdateCurrentTab();
    pHooks->AfterUndoRedo();
    pHooks->UpdateViews();
}

void HistoryStack::Clear()
{
    lstUndo_.clear();
    // GetLastEdit returns this when no edit is left. After five steps it is 6, a number that no
    // step has.
    nBegin_ = ++nSteps_;
    ClearRedo();
}

void HistoryStack::ClearRedo()
{
    lstRedo_.clear();
    TellListener();
}

uint64_t HistoryStack::GetLastEdit() const
{
    const auto last =
        std::find_if(lstUndo_.rbegin(), lstUndo_.rend(), [](const auto& pSet) { return IsEdit(*pSet); });
    return last == lstUndo_.rend() ? nBegin_ : (*last)->nNumber;
}

uint32_t HistoryStack::GetTopCommandId() const
{
    if (lstUndo_.empty() || !lstRedo_.empty())
        return 0;
    // 0 above can't be mistaken for a command, as ids start at 1. The front is the newest command
    // of the step.
    return lstUndo_.back()->GetCommands().front()->GetId();
}

bool HistoryStack::TopSetContainsCommand(uint32_t nId) const
{
    if (lstUndo_.empty() || !lstRedo_.empty())
        return false;
    const auto& commands = lstUndo_.back()->GetCommands();
    return std::any_of(commands.begin(), commands.end(),
                       [nId](const auto& pCommand) { return pCommand->GetId() == nId; });
}

void HistoryStack::SetModelsCBEnabled(bool bEnabled)
{
    if (pListener_)
        pListener_->SetModelsCBEnabled(bEnabled);
}

void HistoryStack::TellListener()
{
    if (pListener_)
        pListener_->Update();
}

} // namespace Kiru::History
