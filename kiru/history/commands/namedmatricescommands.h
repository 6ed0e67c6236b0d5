#pragma once

#include "kiru/geometry/scene/namedmatrices.h"
#include "kiru/history/commands/itemcommands.h"

namespace Kiru::History::NamedMatrices
{

/// The matrices that one object keeps for the named positions.
using HistoryCommandNamedMatrices = StateCommand<&Kiru::NamedMatrices::NamedMatricesOwner::matrices>;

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
