/*
 * Moves, turns, hides and locks items of a case scene, with undo. Translate and Rotate build one
 * matrix in the document's frame and put it in front of the matrix of each item that ForEach
 * visits, or of the local matrix alone for an attachment. States are recorded before anything
 * changes. With a history set from the caller, the change notices are left to the caller.
 */
#include "kiru/geometry/moveable.h"

#include "kiru/geometry/geometry.h"
#include "kiru/history/historystack.h"

namespace Kiru::Geometry
{

namespace
{

Math::Matrix Translation(const Math::Vector& offset)
{
    Math::Matrix m;
    m.Translate(offset.x, offset.y, offset.z);
    return m;
}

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

// The result applies b first and then a. The first factor is taken by value, so the caller's
// matrix stays as it is.
Math::Matrix Product(Math::Matrix a, const Math::Matrix& b)
{
    a.Multiply(b);
    return a;
}

void MovePivots(MoveableParameters& parameters, const Math::Matrix& m)
{
    for (int i = 0; i < 2; ++i)
        parameters.pivotPoints[i] = parameters.pivotPoints[i] * m;
}

/// Every item of a case scene is a Moveable.
Moveable* AsMoveable(Item3D* pItem)
{
    return static_cast<Moveable*>(pItem);
}

} // namespace

Moveable::Moveable(Geometry* pDocument) : owner(pDocument) {}

// Gives a reference to the matrix that an edit has to write to: the plain one outside stage mode,
// without a document or without stage matrices.
Math::Matrix& Moveable::GetEditableMatrix(const Moveable& decidingItem)
{
    MoveableParameters& own = *GetParameters();
    if (!owner || !owner->bStageMode || own.stageMatrices.empty())
        return own.matrix;
    int nStage = owner->nCurrentStage;
    if (nStage < 0)
        nStage = decidingItem.IsLowerJawObject() ? owner->nLowerStage : owner->nUpperStage;
    const auto found = own.stageMatrices.find(nStage);
    if (found != own.stageMatrices.end())
        return found->second;
    // A stage without an entry takes the entry with the highest number: with 0 to 5 present, stage
    // 9 edits that of 5. Only -1 falls back to the plain matrix.
    return nStage == -1 ? own.matrix : own.stageMatrices.rbegin()->second;
}

void Moveable::Translate(const Math::Vector& offset, bool bRecord, History::HistorySet* pSet,
                         bool bAttachment)
{
    if (IsLocked())
        return;
    const Math::Matrix move = Translation(offset);
    if (bAttachment) {
        if (bRecord)
            RecordState(pSet);
        MoveableParameters& own = *GetParameters();
        MovePivots(own, move);
        // The offset is given in the document's frame, the attachment's place in that of its tooth.
        Math::Matrix parent;
        GetParentMatrix(parent);
        // With this in front of the local matrix, parent times local comes out as the move times
        // the old product. If the tooth's x points along the document's y, an offset of (0, 1, 0)
        // becomes (1, 0, 0) here.
        Math::Matrix change = parent;
        change.Invert();
        change.Multiply(move);
        change.Multiply(parent);
        own.localMatrix = Product(change, own.localMatrix);
    } else {
        ForEach([&](Item3D* pItem) {
            Moveable* pVisited = AsMoveable(pItem);
            if (bRecord)
                pVisited->RecordState(pSet);
            MovePivots(*pVisited->GetParameters(), move);
            // Each visited item decides by its own jaw, so one move can write to different stages.
            Math::Matrix& matrix = pVisited->GetEditableMatrix(*pVisited);
            matrix = Product(move, matrix);
        });
    }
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
    MoveableParameters& own = *GetParameters();
    if (bAttachment) {
        if (bRecord)
            RecordState(pSet);
        Math::Point centre;
        GetCenter(centre);
        // The turn goes in front of the local matrix, so its centre has to be taken through the
        // second and the local matrix first.
        centre = centre * Product(own.localMatrix, own.secondMatrix);
        own.localMatrix = Product(TurnAbout(centre, angles), own.localMatrix);
    } else {
        // Made once from this item's active pivot, so that all visited items turn as one body
        // about it.
        const Math::Matrix turn = TurnAbout(own.pivotPoints[own.pivotIndex], angles);
        ForEach([&](Item3D* pItem) {
            Moveable* pVisited = AsMoveable(pItem);
            if (bRecord)
                pVisited->RecordState(pSet);
            MoveableParameters& visited = *pVisited->GetParameters();
            MovePivots(visited, turn);
            visited.matrix = Product(turn, visited.matrix);
        });
    }
    if (!pSet) {
        NotifyAppearanceChanged();
        NotifyChanged();
    }
    NotifyRedraw();
}

void Moveable::SetVisible(bool bVisible, History::HistorySet* pSet, bool bCommit)
{
    if (IsVisible() == bVisible)
        return;
    // Without a set from the caller a local one takes the records. It becomes an undo step with
    // bCommit and is dropped at the end otherwise.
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
    // No test for the lock here, unlike in Translate and Rotate, or this couldn't unlock an item.
    History::CommandsSet scope(true);
    ForEach([&](Item3D* pItem) {
        pItem->RecordState(&scope);
        AsMoveable(pItem)->GetParameters()->locked = bLocked;
    });
}

Math::Matrix& Moveable::GetTransform(Math::Matrix& out) const
{
    return out = Product(GetParameters()->matrix, GetParameters()->secondMatrix);
}

Math::Matrix& Moveable::GetParentMatrix(Math::Matrix& out) const
{
    return out = Math::Matrix();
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
    return nullptr;
}

Math::Vector Moveable::GetHandleAxis(uint32_t nHandle) const
{
    switch (nHandle) {
    case ShaftA:
        return axisA;
    case ShaftB:
        return axisB;
    case ShaftC:
        return axisC;
    default:
        return {};
    }
}

void Moveable::StopManipulation()
{
    moving = false;
    rotating = false;
    activeHandle = NoHandle;
}

} // namespace Kiru::Geometry
