#pragma once

#include "velmora/tabs/tooltab.h"

class QScrollBar;

namespace Kiru::Geometry
{
struct HolderSteps;
}

namespace Kiru::Tabs
{

/// Puts the jaws of a diagnostic model on their bases.
class AddBaseToolsTab : public ToolTab
{
    Q_OBJECT

public:
    AddBaseToolsTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    bool RunAutomatically() override;
    void UpdateGUI() override;

private slots:
    bool AddBase();
    void CutUp();
    void Extrude();
    void CutBack();
    void Base();
    void CloseHoles();
    /// Moves the back plane, in thousandths of a millimetre.
    void RefreshCutPlanes(int nPosition);
    void onToolChanged(int nTool);

private:
    std::wstring GetSnapshotStage() const override { return L"after_base"; }
    Geometry::StepLook GetLook() const override;
    void FollowModels(Geometry::Geometry& document) override;
    bool HasUnusedChange() override;

    enum Tool : int { PlaneTool, ContourTool };

    void CreateHiddenControls();
    bool Build(const Geometry::HolderSteps& steps);

    QScrollBar* pBack_;
    /// One drag, or a series of keys, is one undo step.
    bool bBackGoesOn_ = false;
    QPushButton* pCutUp_ = nullptr;
};

} // namespace Kiru::Tabs
