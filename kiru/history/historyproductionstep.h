#pragma once

#include "kiru/history/historycommand.h"

namespace Kiru::History
{

/// A move between two steps of the workflow.
class HistoryProductionStep : public HistoryCommand
{
public:
    HistoryProductionStep(HistorySet* pOwner, uint32_t nCurrentStep, uint32_t nNewStep)
        : HistoryCommand(pOwner), nTargetStep_(nCurrentStep), nOtherStep_(nNewStep)
    {
    }

    void Apply() override;
    bool IsEdit() const override { return false; }

private:
    uint32_t nTargetStep_;
    uint32_t nOtherStep_;
};

} // namespace Kiru::History
