#pragma once

#include <functional>

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Geometry
{

/// Everything that is placed in the scene of a case: mesh objects, groups, implants.
class Item3D
{
public:
    virtual ~Item3D() = default;

    virtual void NotifyTransformChanged() = 0;
    /// A flag: visible, locked, manipulator shown.
    virtual void NotifyStateChanged() = 0;
    virtual void NotifyAppearanceChanged() = 0;
    virtual void NotifyChanged() = 0;
    /// Never held back.
    virtual void NotifyRedraw() = 0;

    /// Records a copy of the item's parameters; without a set, as an undo step of its own. Called before
    /// every change.
    virtual void RecordState(History::HistorySet* pSet) = 0;

    virtual int& GetGroupIdRef() = 0;
    virtual const int& GetGroupIdConstRef() const = 0;

    /// The item, and for a group then its members, depth first.
    virtual void ForEach(const std::function<void(Item3D*)>& function) { function(this); }

    int GetGroupId() const { return GetGroupIdConstRef(); }
    bool IsInGroup() const { return GetGroupId() != NoGroupId(); }
    bool IsInSelectionGroup() const { return GetGroupId() == SelectionGroupId(); }
    void RemoveFromGroup() { GetGroupIdRef() = NoGroupId(); }

    static constexpr int NoGroupId() { return -1; }
    /// The temporary group of the items picked together in a view.
    static constexpr int SelectionGroupId() { return -6; }
};

} // namespace Kiru::Geometry
