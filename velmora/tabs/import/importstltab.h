#pragma once

#include "velmora/tabs/tooltab.h"

class QLineEdit;
class QStackedLayout;

namespace Kiru::Components
{
class AccountConversionsWidget;
class AccountDialog;
} // namespace Kiru::Components

namespace Kiru::Tabs
{

/// The first step of most workflows: the user may go on once there are a jaw and a barcode. It also has the
/// buttons that belong to no case.
class ImportSTLTab : public ToolTab
{
    Q_OBJECT

public:
    ImportSTLTab(QStackedWidget* pStack, std::wstring title, int tabId);

    /// Asked for before anything is sent, whatever way has led there. Without one the user is told, and
    /// brought to its field. So is who doesn't want to replace another case that has it. That of the next
    /// patient begins his case.
    static bool HasBarcode(QWidget* pParent);
    /// Other workflows have no field for a barcode.
    static bool IsInWorkflow();
    /// A reader of barcodes has typed it, in whatever step. An empty one wasn't read whole.
    static void TakeScannedCode(const QString& code);

    bool FinishStep() override;
    void RunAfterShow() override;
    void RunBeforeHide() override;
    void UpdateGUI() override;

public slots:
    void AboutClicked();
    void HintClicked();
    void AutoClicked();
    void ConfigClicked();
    void VideoClicked();
    void CloudClicked();
    void Logout();

private:
    /// Whoever presses such a key means the models, unless he ends it with Return.
    bool IsShortcut(const QString& text) const;
    /// The field shows that of the case.
    void ShowBarcode();
    /// From then on the files of the steps go into the folder that the barcode names. False while it holds
    /// files of another case, unless the user gives these up; without bAsk nobody is asked.
    bool ClaimFolder(bool bAsk);

    QLineEdit* pBarcode_;
    QPushButton* pHints_;
    QPushButton* pAuto_;
    QPushButton* pConfig_;
    /// The button that logs in, or the conversions of the account.
    QStackedLayout* pAccount_;
    Components::AccountConversionsWidget* pConversions_;
    Components::AccountDialog* pAccountDialog_ = nullptr;
};

} // namespace Kiru::Tabs
