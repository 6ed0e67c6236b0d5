#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Closes the holes of the chosen jaws, but for the longest of each object, which is the border of a scan.
/// Then the marks of the brush go.
class GJ_FillSmallHolles final : public GeometryJob
{
public:
    explicit GJ_FillSmallHolles(Geometry* pDocument);
    ~GJ_FillSmallHolles() override;

    void DoThreadJob() override;

    /// The undo step, for the caller to hand to the history; null when nothing had to be closed.
    std::unique_ptr<History::HistorySet> pHistorySet;

private:
    void Finish() override;
    void FinishStep(std::unique_ptr<History::HistorySet> pSet) override;
};

} // namespace Kiru::Geometry
