/*
 * Tests how the history stack groups, applies and frees steps, using a command that swaps a value
 * and leaves a trace in its target. Edit records a command and then changes the value, either
 * straight onto the stack or into a set or scope. The tests then undo and redo, and compare the
 * value, the trace and the number of living commands. Further commands cover recording during undo
 * and the calls made to the application's shell.
 */
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historyproductionstep.h"
#include "kiru/history/historystack.h"

#include <gtest/gtest.h>

#include <string>

using namespace Kiru::History;

namespace
{

/// Something to edit; the trace holds what the commands did to it: b(egin), a(pply), e(nd).
struct Target {
    int nValue = 0;
    std::string sTrace;
    int nCommandsAlive = 0;
};

class SwapValue : public HistoryCommand
{
public:
    // Keeps the value from before the edit, so the command must be created before the target
    // changes.
    SwapValue(HistorySet* pOwner, Target& target)
        : HistoryCommand(pOwner), target_(target), nStored_(target.nValue)
    {
        ++target_.nCommandsAlive;
    }
    ~SwapValue() override { --target_.nCommandsAlive; }
    void BeginUpdate() override { target_.sTrace += 'b'; }
    // Swapping makes the command its own reverse: after an undo it holds the newer value, ready
    // for redo.
    void Apply() override
    {
        std::swap(target_.nValue, nStored_);
        target_.sTrace += 'a';
    }
    void EndUpdate() override { target_.sTrace += 'e'; }

private:
    Target& target_;
    int nStored_;
};

class HistoryStackTest : public testing::Test
{
protected:
    HistoryStackTest() { pStack->Clear(); }
    // Commands count themselves down in the target when they are destroyed, so they must go before
    // it does.
    ~HistoryStackTest() override { pStack->Clear(); }

    // Without a set, the command becomes a step of its own on the stack.
    void Edit(HistorySet* pSet, int nValue)
    {
        Record(pSet, std::make_unique<SwapValue>(pSet, target));
        target.nValue = nValue;
    }

    HistoryStack* pStack = HistoryStack::Instance();
    Target target;
};

TEST_F(HistoryStackTest, StepWithTwoChangesOfOneTargetGoesBackAndForth)
{
    auto pSet = std::make_unique<HistorySet>();
    Edit(pSet.get(), 1);
    Edit(pSet.get(), 2);
    pStack->AddSet(std::move(pSet));

    // The commands hold 0 and 1. Undo must apply the later one first, taking the value from 2 to 1
    // to 0, and redo must run in the order of recording.
    for (int i = 0; i < 2; ++i) {
        pStack->Undo();
        EXPECT_EQ(target.nValue, 0);
        pStack->Redo();
        EXPECT_EQ(target.nValue, 2);
    }
    EXPECT_EQ(target.sTrace.substr(0, 6), "bbaaee") << "notifications wait for the whole step";
}

TEST_F(HistoryStackTest, NewStepEmptiesRedoAndFreesIt)
{
    Edit(nullptr, 1);
    pStack->Undo();
    Edit(nullptr, 5);
    EXPECT_FALSE(pStack->CanRedo());
    // The undone command has been destroyed, which leaves the one for 5.
    EXPECT_EQ(target.nCommandsAlive, 1);
    pStack->Undo();
    // Nothing is left to undo here, and the call must change nothing.
    pStack->Undo();
    EXPECT_EQ(target.nValue, 0);
}

TEST_F(HistoryStackTest, NestedScopesMakeOneStep)
{
    {
        CommandsSet outer(true);
        Edit(&outer, 1);
        {
            CommandsSet inner(true);
            Edit(&inner, 2);
        }
        // The end of the inner scope hands its command to the outer one and not to the stack.
        EXPECT_FALSE(pStack->CanUndo());
        // Discarding takes effect for an outermost scope. This one ends before outer does, so its
        // edit joins the same step, and one undo goes from 3 back to 0.
        DumbCommandsSet discardingButNotOutermost;
        Edit(&discardingButNotOutermost, 3);
    }
    pStack->Undo();
    EXPECT_EQ(target.nValue, 0);
    EXPECT_FALSE(pStack->CanUndo());
}

TEST_F(HistoryStackTest, DiscardingScopeAndScopeWithoutRecordLeaveNothing)
{
    {
        // The outermost scope decides: inner asks for a record, but its command is dropped with
        // outer.
        DumbCommandsSet outer;
        CommandsSet inner(true);
        Edit(&inner, 1);
    }
    {
        CommandsSet scope(false);
        Edit(&scope, 2);
        EXPECT_EQ(target.nCommandsAlive, 1) << "what it holds may still be in use";
    }
    EXPECT_FALSE(pStack->CanUndo());
    EXPECT_EQ(target.nCommandsAlive, 0);
}

TEST_F(HistoryStackTest, SilentSetChangesWithoutNotifications)
{
    HistorySet set;
    Edit(&set, 1);
    set.SetSilent(true);
    // The set holds 0 and the target 1, so the swap gives 0. The trace lacks the b and e of a set
    // that isn't silent.
    set.Execute();
    EXPECT_EQ(target.nValue, 0);
    EXPECT_EQ(target.sTrace, "a");
}

TEST_F(HistoryStackTest, TopCommandEndsWithUndo)
{
    EXPECT_EQ(pStack->GetTopCommandId(), 0u);
    Edit(nullptr, 1);
    const uint32_t nId = pStack->GetTopCommandId();
    EXPECT_TRUE(pStack->TopSetContainsCommand(nId));
    Edit(nullptr, 2);
    EXPECT_FALSE(pStack->TopSetContainsCommand(nId));
    pStack->Undo();
    // The step of the first edit is still on the stack, yet after an undo there is no top command,
    // and the id is 0 as on an empty stack.
    EXPECT_EQ(pStack->GetTopCommandId(), 0u);
    EXPECT_FALSE(pStack->TopSetContainsCommand(nId));
}

/// Records while it is applied, as a careless notification would.
class Intruder : public HistoryCommand
{
public:
    using HistoryCommand::HistoryCommand;
    void Apply() override { HistoryStack::Instance()->AddCommand(std::make_unique<Intruder>(nullptr)); }
};

TEST_F(HistoryStackTest, RecordingDuringUndoIsRefused)
{
    pStack->AddCommand(std::make_unique<Intruder>(nullptr));
    pStack->Undo();
    // Had the new command been taken, there would be a step to undo.
    EXPECT_FALSE(pStack->CanUndo());
    EXPECT_TRUE(pStack->CanRedo());
}

TEST_F(HistoryStackTest, StepMoveAsksTheShell)
{
    struct Shell : Kiru::ApplicationHooks {
        std::string sTrace;
        void UpdateCurrentTab() override { sTrace += " tab"; }
        void AfterUndoRedo() override { sTrace += " after"; }
        void UpdateViews() override { sTrace += " views"; }
        void GoToStep(int nIndex) override { sTrace += std::to_string(nIndex); }
    } shell;
    Kiru::ApplicationHooks::Install(&shell);
    // Undo goes to step 2 and redo to step 3. Recording alone doesn't call the shell, as the trace
    // starts with the undo.
    pStack->AddCommand(std::make_unique<HistoryProductionStep>(nullptr, 2, 3));
    pStack->Undo();
    pStack->Redo();
    // The shell is a local object, so it is taken out before it goes out of scope.
    Kiru::ApplicationHooks::Install(nullptr);
    EXPECT_EQ(shell.sTrace, "2 tab after views3 tab after views");
}

} // namespace
