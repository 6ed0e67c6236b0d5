#pragma once

#include "velmora/tabs/tooltab.h"

class QTabWidget;

namespace Kiru::Components
{
class MeasurementsDiagram;
}

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Tabs
{

/// On the set-up model of the case: the contours of the teeth are corrected, and the teeth cut out along
/// them.
class ToothSegmentationTab : public ToolTab
{
    Q_OBJECT

public:
    enum Page : int { ContourPage, CutPage, ConesPage };

    ToothSegmentationTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;
    void AfterUndoRedo() override;
    void GeometryPointAdded() override { UpdateGUI(); }
    void UpdateGUI() override;

private:
    Geometry::Geometry* FindModel() const override { return FindSetupModel(); }
    /// The contours, the brush and the cut are all for the set-up model.
    bool MayChooseModel() const override { return false; }
    Geometry::StepLook GetLook() const override;
    QWidget* CreateCutPage();
    /// Why no tooth can be cut out; empty when one can.
    static QString DescribeObstacle();
    void DoSegmentation();
    /// Of teeth that are cut out already, if the user wants to correct them.
    void BringContoursBack();
    void DoCut();
    void DoClearContour();
    void DoRemoveSmall();
    /// The colours follow the contours.
    void DoRecalculate();
    void currentTabChanged(int nPage);
    void BeginPage(int nPage, History::HistorySet& set);
    /// The page, and whether the step is complete, are as the case says.
    void FollowDocument();

    QTabWidget* pPages_;
    Components::MeasurementsDiagram* pContourDiagram_;
    Components::MeasurementsDiagram* pConeDiagram_;
    QLabel* pNotice_ = nullptr;
};

} // namespace Kiru::Tabs
