/*
 * Keeps for each owner one matrix per numbered position and lets the manager switch all owners
 * from one position to another. An owner's live matrix is separate from its stored ones:
 * SelectPosition stores the live ones under the position it leaves before it applies those of the
 * new one. Changes are recorded into a history set ahead of the edit; an owner given no set
 * records nothing, whereas the manager then makes an undo step of its own.
 */
#include "kiru/geometry/scene/namedmatrices.h"

#include "kiru/history/commands/namedmatricescommands.h"
#include "kiru/history/historystack.h"

#include <QCoreApplication>

namespace Kiru::NamedMatrices
{

using History::NamedMatrices::HistoryCommandNamedMatrices;
using History::NamedMatrices::HistoryCommandNamedMatricesManager;

// An unknown id gives a default matrix and adds no entry.
Math::Matrix& NamedMatricesOwner::GetStoredMatrix(Math::Matrix& out, uint32_t id) const
{
    const auto found = matrices.find(id);
    return out = found == matrices.end() ? Math::Matrix() : found->second;
}

bool NamedMatricesOwner::StoreMatrix(uint32_t id, const Math::Matrix& m, History::HistorySet* pSet)
{
    // Added before the write, so that the command can still see the state that undo has to bring
    // back.
    if (pSet)
        pSet->Add(std::make_unique<HistoryCommandNamedMatrices>(pSet, nullptr, this));
    matrices[id] = m;
    return true;
}

bool NamedMatricesOwner::UpdateMatrix(uint32_t id, const Math::Matrix& m, History::HistorySet* pSet)
{
    // Only replaces. Without an entry for the id nothing is stored and no command is recorded.
    return matrices.contains(id) && StoreMatrix(id, m, pSet);
}

bool NamedMatricesOwner::RemoveMatrix(uint32_t id, History::HistorySet* pSet)
{
    const auto found = matrices.find(id);
    if (found == matrices.end())
        return false;
    if (pSet)
        pSet->Add(std::make_unique<HistoryCommandNamedMatrices>(pSet, nullptr, this));
    matrices.erase(found);
    return true;
}

bool NamedMatricesOwner::ApplyStoredMatrix(uint32_t id, History::HistorySet* pSet)
{
    // The manager must be set. The entry updated at the end is that of the position current during
    // the call, not that of id, and the result is false if the owner has no such entry.
    const uint32_t nCurrent = manager->currentPositionId;
    Math::Matrix stored;
    Math::Matrix live;
    SetMatrix(live, GetStoredMatrix(stored, id));
    return UpdateMatrix(nCurrent, live, pSet);
}

Math::Matrix& NamedMatricesOwner::GetInitialPositionMatrix(Math::Matrix& out) const
{
    if (!manager)
        return out = Math::Matrix();
    // While the initial position is the current one, or neither is set, the live matrix is what
    // counts.
    if (manager->initialPositionId == manager->currentPositionId)
        return GetMatrix(out);
    return GetStoredMatrix(out, manager->initialPositionId);
}

Math::Matrix& NamedMatricesOwner::GetCurrentPositionMatrix(Math::Matrix& out) const
{
    // Without a manager this gives the live matrix, whereas GetInitialPositionMatrix gives a
    // default one.
    if (!manager || manager->initialPositionId == manager->currentPositionId)
        return GetMatrix(out);
    return GetStoredMatrix(out, manager->currentPositionId);
}

uint32_t NamedMatricesOwner::GetInitialPositionId() const
{
    return manager ? manager->initialPositionId : NoPosition;
}

namespace
{

/// Records the manager into the caller's set, or into one of its own that becomes an undo step at the end.
class ManagerEdit
{
public:
    // Has to be a named local that lives until the edit is done: the constructor records the old
    // state, and the destructor closes the undo step.
    ManagerEdit(NamedMatricesManager& manager, History::HistorySet* pSet) : manager_(manager), pSet_(pSet)
    {
        if (!pSet_) {
            pOwnSet_ = std::make_unique<History::HistorySet>();
            pSet_ = pOwnSet_.get();
        }
        pSet_->Add(std::make_unique<HistoryCommandNamedMatricesManager>(pSet_, &manager_));
    }
    ~ManagerEdit()
    {
        // With the caller's set, adding it to the stack and notifying are left to the caller.
        if (!pOwnSet_)
            return;
        History::HistoryStack::Instance()->AddSet(std::move(pOwnSet_));
        manager_.NotifyRedraw();
        manager_.NotifyAppearanceChanged();
        manager_.NotifyChanged();
    }
    ManagerEdit(const ManagerEdit&) = delete;
    ManagerEdit& operator=(const ManagerEdit&) = delete;

private:
    NamedMatricesManager& manager_;
    History::HistorySet* pSet_;
    std::unique_ptr<History::HistorySet> pOwnSet_;
};

std::vector<NamedMatricesOwner*> OwnersOf(NamedMatricesManager& manager)
{
    std::vector<NamedMatricesOwner*> owners;
    manager.GetOwners(owners);
    return owners;
}

} // namespace

uint32_t NamedMatricesManager::AddPosition(const std::wstring& name, History::HistorySet* pSet)
{
    const ManagerEdit edit(*this, pSet);
    // The map is sorted, so this is one more than the greatest id: 1, 2 and 5 are followed by 6,
    // and gaps are not filled.
    const uint32_t id = names.empty() ? 1 : names.rbegin()->first + 1;
    names[id] = name;
    return id;
}

void NamedMatricesManager::SetInitialPositionId(uint32_t id, History::HistorySet* pSet)
{
    const ManagerEdit edit(*this, pSet);
    initialPositionId = id;
}

void NamedMatricesManager::SelectPosition(uint32_t id, History::HistorySet* pSet)
{
    const ManagerEdit edit(*this, pSet);
    // The live placement belongs to the position that is left. Nothing of this is recorded: undo selects that
    // position again and finds it there.
    if (currentPositionId != NoPosition)
        StoreCurrentMatrices();
    for (NamedMatricesOwner* pOwner : OwnersOf(*this))
        pOwner->ApplyStoredMatrix(id, nullptr);
    // Set only after the loop, because ApplyStoredMatrix writes to the entry of currentPositionId,
    // which must still be the position that is left.
    currentPositionId = id;
}

void NamedMatricesManager::StoreCurrentMatrices()
{
    // The entry is created if it is missing, and GetMatrix writes straight into it.
    for (NamedMatricesOwner* pOwner : OwnersOf(*this))
        pOwner->GetMatrix(pOwner->matrices[currentPositionId]);
}

// Compares stored matrices only; live ones count once StoreCurrentMatrices has run. A missing
// entry is created as a default matrix and compared as such.
bool NamedMatricesManager::HasChangedPositions()
{
    if (names.size() < 2)
        return false;
    for (const auto& [id, name] : names) {
        if (id == initialPositionId)
            continue;
        for (NamedMatricesOwner* pOwner : OwnersOf(*this))
            if (pOwner->matrices[initialPositionId] != pOwner->matrices[id])
                return true;
    }
    return false;
}

void NamedMatricesManager::CreateDefaultPositions()
{
    const bool bNew = initialPositionId == NoPosition && currentPositionId == NoPosition;
    if (bNew) {
        // Positions that come with the case are no edit: what is recorded here is dropped.
        History::HistorySet dropped;
        // Passing a set keeps AddPosition from making an undo step and from notifying.
        initialPositionId =
            AddPosition(QCoreApplication::translate("QLabel", "Initial position").toStdWString(), &dropped);
        currentPositionId =
            AddPosition(QCoreApplication::translate("QLabel", "Manual setup").toStdWString(), &dropped);
    }
    for (NamedMatricesOwner* pOwner : OwnersOf(*this)) {
        // With positions already there, only owners without any matrices are filled in, and what
        // the others have stored is kept.
        if (!bNew && !pOwner->matrices.empty())
            continue;
        Math::Matrix live;
        pOwner->StoreMatrix(initialPositionId, Math::Matrix(), nullptr);
        pOwner->StoreMatrix(currentPositionId, pOwner->GetMatrix(live), nullptr);
    }
}

bool NamedMatricesManager::ClearPositions()
{
    // Must run before names is cleared, since the names supply the ids to remove. Live matrices
    // stay as they are, and nothing is recorded.
    for (NamedMatricesOwner* pOwner : OwnersOf(*this))
        for (const auto& [id, name] : names)
            pOwner->RemoveMatrix(id, nullptr);
    names.clear();
    initialPositionId = NoPosition;
    currentPositionId = NoPosition;
    return true;
}

} // namespace Kiru::NamedMatrices
