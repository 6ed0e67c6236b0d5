#pragma once

#include "velmora/tabs/print/printtab.h"

class QCheckBox;
class QGridLayout;
class QScrollBar;

namespace Kiru::Components
{
class MyScrollBar;
}

namespace Kiru::Tabs
{

/// Trims the models with three planes: a red one at the back, and a blue and a green one at the two bases.
class CutByPlaneToolsTab : public PrintTab
{
    Q_OBJECT

public:
    CutByPlaneToolsTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;
    bool RunAutomatically() override;
    void GeometryPointAdded() override { RefreshCutPlanes(); }
    void UpdateGUI() override;
    QString DescribeUnused() override;

public slots:
    bool CutByRedPlane();
    bool CutByBluePlane();
    bool CutByGreenPlane();
    /// At once, and one undo step.
    bool CutByAllPlanes();
    void MoveBluePlaneUp();
    void MoveBluePlaneDown();
    void MoveGreenPlaneUp();
    void MoveGreenPlaneDown();
    /// A plane without a point starts outside the models.
    void SetupCutPlanesFromPoints();
    void PlanesMoved();
    /// Hands the controls to the planes and marks what these would cut away.
    void RefreshCutPlanes(bool bUpdateView = true);

private:
    struct PlaneControls {
        QScrollBar* pPosition;
        QCheckBox* pReversed;
        QPushButton* pCut;
    };

    Components::MyScrollBar* CreateSlider(int nMinimum, int nMaximum, int nValue, const QString& hint);
    /// A slider of degrees at the end of the column, with the angle beside it. Its middle is no turn at all.
    QScrollBar* AddAngle(int nMinimum, int nMaximum, const QString& hint);
    PlaneControls AddPlane(QGridLayout* pGrid, int nRow, const QString& positionHint, const QString& cutHint);
    Geometry::StepLook GetLook() const override;
    void FollowModels(Geometry::Geometry&) override;
    static bool AreModelsCut();
    bool HasUnusedChange() override;
    QString GetWorkName() const override { return red_.pCut->text(); }
    void UpdateNotice();
    void StoreParameters() const;
    void ShowParameters();
    /// Models that were cut before can be left alone.
    bool Cut(bool bRed, bool bBlue, bool bGreen, const QString& label, bool bSpareCut = false);

    PlaneControls red_;
    PlaneControls blue_;
    PlaneControls green_;
    QScrollBar* pRotation_;
    QScrollBar* pInclination_;
    /// What speaks against the models that were cut, and the teeth that the red plane comes too near.
    QLabel* pNotice_;
    /// Since the last cut.
    QStringList faults_;
    bool bUpdatingSliders_ = false;
};

} // namespace Kiru::Tabs
