#pragma once

#include "kiru/history/historycommand.h"

#include <list>
#include <memory>

namespace Kiru::History
{

/// One undo step: its commands, newest first.
class HistorySet
{
public:
    HistorySet() = default;
    virtual ~HistorySet() = default;
    HistorySet(const HistorySet&) = delete;
    HistorySet& operator=(const HistorySet&) = delete;

    virtual void Add(std::unique_ptr<HistoryCommand> pCommand);

    /// Applies every command and reverses their order, so that the next execution takes it back.
    void Execute();
    /// A silent set is executed without counters and notifications.
    void SetSilent(bool bSilent) { bSilent_ = bSilent; }

    bool IsEmpty() const { return lstCommands_.empty(); }
    const std::list<std::unique_ptr<HistoryCommand>>& GetCommands() const { return lstCommands_; }

    /// No other step of the history has it.
    uint64_t nNumber = 0;

private:
    std::list<std::unique_ptr<HistoryCommand>> lstCommands_;
    bool bSilent_ = false;
};

/// Puts the command into the set or, without one, makes an undo step of it.
void Record(HistorySet* pSet, std::unique_ptr<HistoryCommand> pCommand);

/// Collects the commands of a long operation and of all that it calls. The outermost scope makes one undo
/// step of them.
class CommandsSet : public HistorySet
{
public:
    /// Without recording, commands are dropped.
    explicit CommandsSet(bool bRecord);
    ~CommandsSet() override;

    void Add(std::unique_ptr<HistoryCommand> pCommand) override;

protected:
    static bool IsOutermost();

private:
    bool bRecord_;
    /// What isn't recorded may still be in use by the operation: it lives as long as the scope.
    std::list<std::unique_ptr<HistoryCommand>> lstDropped_;
};

/// Throws away what was collected, where it is the outermost scope.
class DumbCommandsSet : public CommandsSet
{
public:
    DumbCommandsSet() : CommandsSet(true) {}
    ~DumbCommandsSet() override;
};

} // namespace Kiru::History
