#pragma once

#include "kiru/history/historycommand.h"

#include <algorithm>
#include <functional>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::History
{

/// A change of something in the case document, which announces its undo and redo. Either may be missing, the
/// document or the listener.
class ItemCommand : public HistoryCommand
{
public:
    using Listener = std::function<void()>;

    ItemCommand(HistorySet* pOwner, Kiru::Geometry::Geometry* pDocument, Listener listener)
        : HistoryCommand(pOwner), pDocument_(pDocument), listener_(std::move(listener))
    {
    }

    void BeginUpdate() override;
    void EndUpdate() override;

private:
    Kiru::Geometry::Geometry* pDocument_;
    Listener listener_;
};

template <typename Member>
struct MemberOf;

template <typename Value, typename Item>
struct MemberOf<Value Item::*> {
    using ValueType = Value;
    using ItemType = Item;
};

/// The state of an item that keeps in one member all that editing changes, as most do:
///     using HistoryCommandGuideLine = StateCommand<&GuideLine::data, std::shared_ptr<GuideLine>>;
/// Items that can leave the case are held by counted references.
template <auto State, typename Pointer = typename MemberOf<decltype(State)>::ItemType*>
class StateCommand : public ItemCommand
{
public:
    /// Before the change.
    StateCommand(HistorySet* pOwner, Kiru::Geometry::Geometry* pDocument, Pointer pItem,
                 Listener listener = {})
        : ItemCommand(pOwner, pDocument, std::move(listener)), pItem_(std::move(pItem)),
          state_((*pItem_).*State)
    {
    }

    void Apply() override { std::swap((*pItem_).*State, state_); }

protected:
    Pointer pItem_;

private:
    typename MemberOf<decltype(State)>::ValueType state_;
};

/// An item that was put into a list of the case or taken out of it. The pointers own the items.
template <typename Pointer>
class ListCommand : public ItemCommand
{
public:
    /// An item that was removed goes back to its index; without one, and after an addition, to the end.
    ListCommand(HistorySet* pOwner, CommandKind kind, Kiru::Geometry::Geometry* pDocument,
                std::vector<Pointer>* pList, Pointer pItem, int nIndex = -1)
        : ItemCommand(pOwner, pDocument, {}), pList_(pList), pItem_(std::move(pItem)), kind_(kind),
          nIndex_(nIndex)
    {
    }

    void Apply() override
    {
        if (kind_ == Removed) {
            const bool bInside = nIndex_ >= 0 && static_cast<size_t>(nIndex_) < pList_->size();
            pList_->insert(bInside ? pList_->begin() + nIndex_ : pList_->end(), pItem_);
            kind_ = Added;
        } else {
            const auto found = std::find(pList_->begin(), pList_->end(), pItem_);
            if (found != pList_->end())
                pList_->erase(found);
            kind_ = Removed;
        }
    }

private:
    std::vector<Pointer>* pList_;
    Pointer pItem_;
    CommandKind kind_;
    int nIndex_;
};

} // namespace Kiru::History
