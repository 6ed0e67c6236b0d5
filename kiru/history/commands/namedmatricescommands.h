#pragma once

#include "kiru/geometry/namedmatrices.h"
#include "kiru/history/historycommand.h"

namespace Kiru::History::NamedMatrices
{

/// The matrices that one object keeps for the named positions.
class HistoryCommandNamedMatrices : public HistoryCommand
{
public:
    HistoryCommandNamedMatrices(HistorySet* pOwner, Kiru::NamedMatrices::NamedMatricesOwner* pTarget);

    void Apply() override;

private:
    Kiru::NamedMatrices::NamedMatricesOwner* pTarget_;
    std::map<uint32_t, Math::Matrix> matrices_;
};

/// The positions of a case, which of them is current and where the plan starts.
class HistoryCommandNamedMatricesManager : public HistoryCommand
{
public:
    HistoryCommandNamedMatricesManager(HistorySet* pOwner,
                                       Kiru::NamedMatrices::NamedMatricesManager* pTarget);

    void Apply() override;
    void EndUpdate() override;

private:
    Kiru::NamedMatrices::NamedMatricesManager* pTarget_;
    std::map<uint32_t, std::wstring> names_;
    uint32_t initialPositionId_;
    uint32_t currentPositionId_;
};

} // namespace Kiru::History::NamedMatrices
