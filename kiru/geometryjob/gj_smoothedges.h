#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Smooths the open borders of the chosen jaws.
class GJ_SmoothEdges final : public GeometryJob
{
public:
    explicit GJ_SmoothEdges(Geometry* pDocument);
    ~GJ_SmoothEdges() override;

    void DoThreadJob() override;

    /// The undo step, for the caller to hand to the history; null when nothing is open.
    std::unique_ptr<History::HistorySet> pHistorySet;

private:
    void FinishStep(std::unique_ptr<History::HistorySet> pSet) override;
};

} // namespace Kiru::Geometry
