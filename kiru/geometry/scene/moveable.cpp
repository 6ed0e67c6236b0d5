/*
 * Moves, turns, hides and locks an item together with its members. Translate and Rotate check the
 * lock, record the old state if asked, change the matrices and then notify; Move does the work for
 * whole items, MoveOnTooth for an attachment. A caller that passes its own history set has to send
 * the change notifications itself. The matrix and point getters near the end include plain
 * defaults, identity and origin.
 */
#include "kiru/geometry/scene/moveable.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/math/transforms.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// A turn about the document's axes, z first, with the centre kept in place.
Math::Matrix TurnAbout(const Math::Point& centre, const float angles[3])
{
    Math::Matrix m = Translation(centre);
    m.RotateX(angles[0]);
    m.RotateY(angles[1]);
    m.RotateZ(angles[2]);
    m.Translate(-centre.x, -centre.y, -centre.z);
    return m;
}

/// Every item of a case scene is a Moveable.
Moveable* AsMoveable(Item3D* pItem)
{
    return static_cast<Moveable*>(pItem);
}

} // namespace

Moveable::Moveable(Geometry* pDocument) : owner(pDocument) {}

Math::Matrix& Moveable::GetEditableMatrix()
{
    MoveableParameters& own = *GetParameters();
    if (!owner || !owner->bStageMode || own.stageMatrices.empty())
        return own.matrix;
    int nStage = owner->nCurrentStage;
    // A negative current stage leaves the choice to the jaw: at -1 with nUpperStage 2, an item not
    // of the lower jaw uses stage 2.
    if (nStage < 0)
        nStage = IsLowerJawObject() ? owner->nLowerStage : owner->nUpperStage;
    const auto found = own.stageMatrices.find(nStage);
    if (found != own.stageMatrices.end())
        return found->second;
    // Without a matrix for the stage, -1 means the item's own and another number the last stage
    // stored. With stages 0 to 5, an edit at stage 9 changes the matrix of stage 5.
    return nStage == -1 ? own.matrix : own.stageMatrices.rbegin()->second;
}

void Moveable::RecordAll(History::HistorySet* pSet, bool bAttachment)
{
    // Must cover what the move changes: an attachment alters its own parameters, other moves those
    // of each member too.
    if (bAttachment)
        RecordState(pSet);
    else
        ForEach([pSet](Item3D* pItem) { pItem->RecordState(pSet); });
}

void Moveable::Move(const Math::Matrix& move, Target target)
{
    struct Visited {
        Moveable* pItem;
        Math::Matrix carrier;
        bool bCarried;
    };
    std::vector<Visited> items;
    // The carriers are all read before the first item moves, because moving one item can change
    // the carrier of another.
    ForEach([&](Item3D* pItem) {
        Visited& visited = items.emplace_back(AsMoveable(pItem));
        visited.bCarried = visited.pItem->GetCarrierMatrix(visited.carrier);
    });
    // A lower jaw that is moved takes along what it carries, so it goes first.
    std::ranges::stable_partition(items, std::logical_not(), &Visited::bCarried);
    for (const auto& [pItem, carrier, bCarried] : items) {
        Math::Matrix change;
        // change is inverse(new carrier) × move × old carrier, so new carrier × change × matrix
        // equals move × old carrier × matrix. If the carrier has just gone through the same move,
        // change is identity and the item is not moved twice.
        pItem->GetCarrierMatrix(change);
        change.Invert();
        change.Multiply(move);
        change.Multiply(carrier);
        pItem->MovePivots(change);
        Math::Matrix& matrix =
            target == Target::ShownMatrix ? pItem->GetEditableMatrix() : pItem->GetParameters()->matrix;
        matrix = Product(change, matrix);
    }
}

void Moveable::MovePivots(const Math::Matrix& move)
{
    for (int i = 0; i < 2; ++i) {
        Math::Point& pivot = GetParameters()->pivotPoints[i];
        pivot = pivot * move;
    }
}

void Moveable::MoveOnTooth(const Math::Matrix& move)
{
    MovePivots(move);
    MoveableParameters& own = *GetParameters();
    Math::Matrix place;
    GetParentMatrix(place);
    place.Multiply(own.secondMatrix);
    // Brings the move into the frame of localMatrix, so that place × change × local equals move ×
    // place × local.
    Math::Matrix change = place;
    change.Invert();
    change.Multiply(move);
    change.Multiply(place);
    own.localMatrix = Product(change, own.localMatrix);
}

void Moveable::Translate(const Math::Vector& offset, bool bRecord, History::HistorySet* pSet,
                         bool bAttachment)
{
    // A locked item is not recorded either, so no empty undo step arises.
    if (IsLocked())
        return;
    if (bRecord)
        RecordAll(pSet, bAttachment);
    if (bAttachment)
        MoveOnTooth(Translation(offset));
    else
        Move(Translation(offset), Target::ShownMatrix);
    if (!pSet) {
        NotifyChanged();
        NotifyAppearanceChanged();
    }
    NotifyRedraw();
}

void Moveable::Rotate(const float angles[3], bool bRecord, History::HistorySet* pSet, bool bAttachment)
{
    if (IsLocked())
        return;
    if (bRecord)
        RecordAll(pSet, bAttachment);
    if (bAttachment) {
        MoveableParameters& own = *GetParameters();
        Math::Point centre;
        GetCenter(centre);
        centre = centre * Product(own.localMatrix, own.secondMatrix);
        own.localMatrix = Product(TurnAbout(centre, angles), own.localMatrix);
    } else {
        // Writes the item's own matrix even in stage mode, where Translate writes the one
        // GetEditableMatrix picks.
        Move(TurnAbout(GetPivot(), angles), Target::OwnMatrix);
    }
    if (!pSet) {
        NotifyAppearanceChanged();
        NotifyChanged();
    }
    NotifyRedraw();
}

void Moveable::SetVisible(bool bVisible, History::HistorySet* pSet, bool bCommit)
{
    // Only the item itself is compared, so a group already in this state leaves its members as
    // they are.
    if (IsVisible() == bVisible)
        return;
    // The old states are recorded in any case. Without a caller's set they go into a temporary
    // one, which is dropped unless bCommit hands it to the history stack.
    auto pOwnSet = pSet ? nullptr : std::make_unique<History::HistorySet>();
    History::HistorySet* pRecord = pSet ? pSet : pOwnSet.get();
    ForEach([&](Item3D* pItem) {
        pItem->RecordState(pRecord);
        AsMoveable(pItem)->GetParameters()->visible = bVisible;
    });
    if (!pOwnSet)
        return;
    if (bCommit)
        History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    NotifyRedraw();
    NotifyAppearanceChanged();
    NotifyChanged();
}

void Moveable::SetLocked(bool bLocked)
{
    // One scope takes the states of the item and its members, so they are recorded together.
    History::CommandsSet scope(true);
    ForEach([&](Item3D* pItem) {
        pItem->RecordState(&scope);
        AsMoveable(pItem)->GetParameters()->locked = bLocked;
    });
}

Math::Matrix& Moveable::GetTransform(Math::Matrix& out) const
{
    // secondMatrix acts on a point first, then matrix; localMatrix has no part in it.
    return out = Product(GetParameters()->matrix, GetParameters()->secondMatrix);
}

Math::Matrix& Moveable::GetParentMatrix(Math::Matrix& out) const
{
    return out = Math::Matrix();
}

bool Moveable::GetCarrierMatrix(Math::Matrix& out) const
{
    // False puts the item in the first part of Move's order, and with an identity carrier its
    // change is simply the move.
    out = Math::Matrix();
    return false;
}

Math::Point Moveable::GetPivot() const
{
    const MoveableParameters& own = *GetParameters();
    Math::Matrix carrier;
    GetCarrierMatrix(carrier);
    // Pivots are stored in the carrier's frame and come out here in the frame that Move works in.
    return own.pivotPoints[own.pivotIndex] * carrier;
}

Math::Point& Moveable::GetCenter(Math::Point& out) const
{
    return out = Math::Point();
}

Math::Point& Moveable::GetReferencePoint(Math::Point& out) const
{
    return out = Math::Point();
}

Item3D* Moveable::Duplicate(DuplicateContext&)
{
    // Null makes GeometryGroup::Duplicate give up the whole copy, so an item that can be copied
    // must override this.
    return nullptr;
}

} // namespace Kiru::Geometry
