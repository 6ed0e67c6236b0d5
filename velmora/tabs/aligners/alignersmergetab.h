#pragma once

#include "velmora/tabs/tooltab.h"

class QLabel;

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Tabs
{

/// Cuts each jaw at its plane, which a right click places. The models of the stages end there too.
class AlignersMergeTab : public ToolTab
{
    Q_OBJECT

public:
    AlignersMergeTab(QStackedWidget* pParent, std::wstring title, int tabId);

    bool FinishStep() override;
    void RunAfterShow() override;
    void AfterUndoRedo() override;
    void UpdateGUI() override;
    QString DescribeUnused() override;

public slots:
    /// False, and nothing cut, when a plane has to be placed elsewhere first.
    bool CutWithPlanesSlot();
    /// Without a set it is an undo step.
    void ResetSectionSlot(Kiru::History::HistorySet* pSet = nullptr);
    /// Off takes the cut and the planes away.
    void CutWithPlanesGroupBoxClicked(bool bOn);

private:
    Geometry::StepLook GetLook() const override;
    /// The planes are shown until the models are cut by them.
    static bool IsCutDone();

    QLabel* pNotice_;
    QLabel* pGaps_;
};

} // namespace Kiru::Tabs
