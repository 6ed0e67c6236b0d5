#pragma once

#include "velmora/tabs/print/printtab.h"

namespace Kiru::Tabs
{

/// Closes the scans with walls and a base. The step ends only when all are closed.
class AddSpoonToolsTab : public PrintTab
{
    Q_OBJECT

public:
    AddSpoonToolsTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;
    bool RunAutomatically() override;
    void UpdateGUI() override;

public slots:
    void InverseIntraoralPoints();
    /// What came closed only loses its base where it asks for a new one, and nobody else decides.
    bool AddSpoon(bool bClosedToo = false);

private:
    std::wstring GetSnapshotStage() const override { return bOpen_ ? L"" : L"after_close"; }
    Geometry::StepLook GetLook() const override;
    void FollowModels(Geometry::Geometry& document) override;
    bool HasUnusedChange() override;

    QPushButton* pAdd_;
    QPushButton* pInverse_;
    /// Which jaw still waits when the other one has its form.
    QLabel* pNotice_;
    /// A scan still waits for its form.
    bool bOpen_ = true;
};

} // namespace Kiru::Tabs
