#pragma once

#include "velmora/tabs/print/printtab.h"

class QButtonGroup;

namespace Kiru::Tabs
{

/// Cuts off what is ragged of the scans, by a contour or a brush, and tidies them.
class CutByContourToolsTab : public PrintTab
{
    Q_OBJECT

public:
    CutByContourToolsTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;
    bool RunAutomatically() override;
    QString DescribeUnused() override;

public slots:
    void ClearClicked();
    void InvertClicked();
    void RemoveClicked();
    void RemoveSmallObjects();
    bool SmoothEdges();
    void SizeChanged(double value);
    void onTabChanged(int nTabIndex);
    bool FillSmallHoles();
    void OptimizeMesh();
    void AutoTrash();

private:
    /// Else the user has read which one isn't: its hole is left to him.
    bool AreTeethWhole();
    std::wstring GetSnapshotStage() const override { return L"after_cut"; }
    Geometry::StepLook GetLook() const override;
    void FollowModels(Geometry::Geometry& document) override;
    /// What was marked with the brush isn't cut off as a contour. The marks may have come with another case.
    void ShowModeOfMarks(const Geometry::Geometry& document);
    /// For the jobs that leave their undo step to their caller.
    template <typename Job>
    bool RunCleanUp(const QString& label);

    QButtonGroup* pModes_;
    QDoubleSpinBox* pBrushSize_;
};

} // namespace Kiru::Tabs
