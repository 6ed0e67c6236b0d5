#pragma once

#include "kiru/history/historyset.h"

#include <functional>
#include <list>
#include <memory>

namespace Kiru::History
{

/// Told when undo and redo may have become possible or impossible.
class HistoryListener
{
public:
    virtual void Update() = 0;
    virtual void SetModelsCBEnabled(bool bEnabled) = 0;

protected:
    ~HistoryListener() = default;
};

/// The undo history of the program. A new step empties the redo list.
class HistoryStack
{
public:
    static HistoryStack* Instance();

    void AddCommand(std::unique_ptr<HistoryCommand> pCommand);
    /// An empty set is dropped.
    void AddSet(std::unique_ptr<HistorySet> pSet);

    /// What follows by itself from a move to another step of the workflow: it goes back with the move. After
    /// anything else it is an undo step of its own.
    void AddToMove(const std::function<void(HistorySet&)>& change);

    void AddToOpenSet(std::unique_ptr<HistoryCommand> pCommand);
    void CommitOpenSet();
    void DiscardOpenSet();

    void Undo();
    void Redo();
    bool CanUndo() const { return !lstUndo_.empty(); }
    bool CanRedo() const { return !lstRedo_.empty(); }
    /// An undo or a redo is under way: nothing can be recorded.
    bool IsBusy() const { return bBusy_; }
    /// Always before the documents are deleted that the commands speak of.
    void Clear();
    void ClearRedo();

    /// How often the case was changed in this run, also by undo and redo: who remembers it can tell later
    /// whether the case is still as it was. It never goes back, whatever becomes of the undo steps.
    uint64_t GetChangeCount() const { return nEdits_ + nOtherChanges_; }
    /// For what undo can't take back.
    void CountChange() { ++nOtherChanges_; }
    /// The same for the models alone, without what was typed or sent.
    uint64_t GetEditCount() const { return nEdits_; }

    /// The number of the last edit that stands. After undo and redo it is the same again, as the models are.
    uint64_t GetLastEdit() const;

    /// For merging a series of small moves: 0 when the last thing done was an undo.
    uint32_t GetTopCommandId() const;
    bool TopSetContainsCommand(uint32_t nId) const;

    void SetListener(HistoryListener* pListener) { pListener_ = pListener; }
    void RemoveListener() { pListener_ = nullptr; }
    void SetModelsCBEnabled(bool bEnabled);
    /// It also shows which case model is current.
    void TellListener();

private:
    HistoryStack();
    ~HistoryStack();

    using Steps = std::list<std::unique_ptr<HistorySet>>;
    void Move(Steps& from, Steps& to);

    Steps lstUndo_;
    Steps lstRedo_;
    uint64_t nEdits_ = 0;
    uint64_t nOtherChanges_ = 0;
    uint64_t nSteps_ = 0;
    /// Before the first of them that is left.
    uint64_t nBegin_ = 0;
    bool bBusy_ = false;
    std::unique_ptr<HistorySet> pOpenSet_;
    HistoryListener* pListener_ = nullptr;
};

} // namespace Kiru::History
