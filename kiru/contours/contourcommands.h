#pragma once

#include "kiru/contours/casecontours.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/history/commands/itemcommands.h"

namespace Kiru::History::Contours
{

/// All points of a contour with its flag: whatever became of the list since, no index can go wrong.
class HistoryCommandToothContourPoint : public ItemCommand
{
public:
    /// Before the change.
    HistoryCommandToothContourPoint(HistorySet* pOwner, Kiru::Contours::ToothContour& contour)
        : ItemCommand(pOwner, contour.pGeometry, {}), pContour_(contour.shared_from_this()),
          aPoints_(contour.aPoints), bBuilt_(contour.bBuilt)
    {
    }

    void Apply() override
    {
        std::swap(pContour_->aPoints, aPoints_);
        std::swap(pContour_->bBuilt, bBuilt_);
    }

private:
    std::shared_ptr<Kiru::Contours::ToothContour> pContour_;
    Kiru::Contours::Chain aPoints_;
    bool bBuilt_;
};

/// Which contours the case has.
using HistoryCommandToothContour = StateCommand<&Kiru::Contours::CaseContours::mToothContours>;

} // namespace Kiru::History::Contours
