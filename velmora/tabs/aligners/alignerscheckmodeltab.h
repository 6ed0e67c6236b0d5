#pragma once

#include "velmora/tabs/tooltab.h"

class QLabel;
class QStackedLayout;

namespace Kiru::Components
{
class AccountConversionsWidget;
class AccountDialog;
} // namespace Kiru::Components

namespace Kiru::Tabs
{

/// The first step of the aligners: a case is fetched from the service account, opened and looked at.
class AlignersCheckModelTab : public ToolTab
{
    Q_OBJECT

public:
    AlignersCheckModelTab(QStackedWidget* pParent, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;
    void UpdateGUI() override;

private slots:
    void LoginButton();
    void VideoButton();
    void Logout();

private:
    /// The others follow the choice that is made here.
    bool MayChooseModel() const override { return true; }
    Geometry::StepLook GetLook() const override;

    QStackedLayout* pPages_;
    Components::AccountDialog* pAccountDialog_ = nullptr;
    Components::AccountConversionsWidget* pConversions_;
    QLabel* pObstacle_;
};

} // namespace Kiru::Tabs
