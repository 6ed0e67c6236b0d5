#pragma once

#include "kiru/math/matrix.h"

#include <cstdint>
#include <map>
#include <string>
#include <vector>

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::NamedMatrices
{

class NamedMatricesManager;

inline constexpr uint32_t NoPosition = 0xFFFFFFFF;

/// The matrices that one object keeps for the named positions of its case.
class NamedMatricesOwner
{
public:
    explicit NamedMatricesOwner(NamedMatricesManager* pManager) : manager(pManager) {}
    virtual ~NamedMatricesOwner() = default;

    /// Exchanges the live matrix, without undo and notification.
    virtual void SetMatrix(Math::Matrix& old, const Math::Matrix& value) = 0;
    virtual Math::Matrix& GetMatrix(Math::Matrix& out) const = 0;

    /// Identity when there is none.
    Math::Matrix& GetStoredMatrix(Math::Matrix& out, uint32_t id) const;
    bool StoreMatrix(uint32_t id, const Math::Matrix& m, History::HistorySet* pSet);
    /// False when there is none yet.
    bool UpdateMatrix(uint32_t id, const Math::Matrix& m, History::HistorySet* pSet);
    bool RemoveMatrix(uint32_t id, History::HistorySet* pSet);
    bool ApplyStoredMatrix(uint32_t id, History::HistorySet* pSet);
    Math::Matrix& GetInitialPositionMatrix(Math::Matrix& out) const;
    Math::Matrix& GetCurrentPositionMatrix(Math::Matrix& out) const;
    uint32_t GetInitialPositionId() const;

    NamedMatricesManager* manager;
    std::map<uint32_t, Math::Matrix> matrices;
};

/// The named positions of a case, by default "Initial position" and "Manual setup". The live matrices belong
/// to the current position.
class NamedMatricesManager
{
public:
    virtual ~NamedMatricesManager() = default;

    virtual void GetOwners(std::vector<NamedMatricesOwner*>& out) = 0;
    virtual void NotifyChanged() = 0;
    virtual void NotifyAppearanceChanged() = 0;
    virtual void NotifyRedraw() = 0;
    virtual void SetInitialPositionId(uint32_t id, History::HistorySet* pSet);
    /// Shows a position without selecting it: no undo, no notification.
    virtual void ApplyPosition(uint32_t id) = 0;
    virtual void SelectPosition(uint32_t id, History::HistorySet* pSet);
    virtual void StoreCurrentMatrices();
    virtual bool HasChangedPositions();
    virtual uint32_t GetInitialPositionId() const { return initialPositionId; }
    virtual uint32_t GetCurrentPositionId() const { return currentPositionId; }

    uint32_t AddPosition(const std::wstring& name, History::HistorySet* pSet);
    void CreateDefaultPositions();
    bool ClearPositions();

    std::map<uint32_t, std::wstring> names;
    uint32_t initialPositionId = NoPosition;
    uint32_t currentPositionId = NoPosition;
};

} // namespace Kiru::NamedMatrices
