#pragma once

#include <cstdint>

namespace Kiru::History
{

class HistorySet;

/// What most commands do with their target. Applying a removal turns it into an addition and the reverse.
enum CommandKind : uint32_t {
    StateSwap = 0,
    Removed = 1, ///< the target is out of the case
    Added = 2,
};

/// Restores one thing that an edit changed. Applying twice gives the situation before the first time, so undo
/// and redo are one operation. Targets that can leave the case are held by counted references.
class HistoryCommand
{
public:
    explicit HistoryCommand(HistorySet* pOwner);
    virtual ~HistoryCommand() = default;
    HistoryCommand(const HistoryCommand&) = delete;
    HistoryCommand& operator=(const HistoryCommand&) = delete;

    /// Raises the update counter of what Apply will change.
    virtual void BeginUpdate() {}
    virtual void Apply() = 0;
    /// Lowers the counter and sends the notifications, once for the whole step.
    virtual void EndUpdate() {}

    /// False for what changes nothing in the case.
    virtual bool IsEdit() const { return true; }

    /// Unique in a run; the first is 1.
    uint32_t GetId() const { return nId_; }

protected:
    HistorySet* pOwner_;

private:
    uint32_t nId_;
};

} // namespace Kiru::History
