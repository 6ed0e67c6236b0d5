#pragma once

#include <cstdint>
#include <set>

namespace Kiru::Controller
{

class HistoryUpdateObserver
{
public:
    /// The kinds of update are 0 to 6.
    virtual void Update(uint32_t nKind) = 0;

protected:
    ~HistoryUpdateObserver() = default;
};

/// Where the undo framework reports changes: at once, or once for each kind when the outermost scope of a
/// long operation has ended.
class HistoryUpdateDispatcher
{
public:
    static HistoryUpdateDispatcher* GetInstance();

    /// Null for none.
    void SetObserver(HistoryUpdateObserver* pObserver) { pObserver_ = pObserver; }

    void Notify(uint32_t nKind);
    void Queue(uint32_t nKind) { pending_.insert(nKind); }
    /// Tells of what is queued, in ascending order.
    void Flush();
    void Discard() { pending_.clear(); }

private:
    HistoryUpdateDispatcher() = default;

    HistoryUpdateObserver* pObserver_ = nullptr;
    std::set<uint32_t> pending_;
};

} // namespace Kiru::Controller
