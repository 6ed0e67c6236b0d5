/*
 * Asks for a login and password, sends them to the service and keeps the conversions it returns.
 * exec() is the way in: it fills the fields from the settings and tries a remembered account
 * before any window shows. The answer arrives through receivedConversions(), which sets bFinished_
 * and bSuccess_, and logingButtonClicked() reads both as soon as the request returns. The members
 * stay valid after exec(), so the caller can fetch the list then.
 */
#include "kiru/components/dialogs/accountdialog.h"

#include "kiru/service/activationserver.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/log.h"

#include <QCheckBox>
#include <QLabel>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QVBoxLayout>

namespace Kiru::Components
{

AccountDialog::AccountDialog(QWidget* pParent)
    : QDialog(pParent), pLogin_(new QLineEdit(this)), pPassword_(new QLineEdit(this)),
      pRemember_(new QCheckBox(tr("Remember me"), this)), pError_(new QLabel(this)),
      pServer_(std::make_unique<ActivationServer>())
{
    setWindowTitle(tr("Log in"));
    setWindowFlag(Qt::WindowContextHelpButtonHint, false);
    setMinimumWidth(320);
    pLogin_->setPlaceholderText(tr("Login"));
    pLogin_->setToolTip(tr("The e-mail address of your account"));
    pPassword_->setPlaceholderText(tr("Password"));
    pPassword_->setToolTip(tr("Password"));
    pPassword_->setEchoMode(QLineEdit::Password);
    pRemember_->setToolTip(tr("Until the program ends"));
    pError_->setStyleSheet(pError_->styleSheet() + "QLabel { color: red; }");
    pError_->setWordWrap(true);
    pError_->hide();
    auto* pButton = new QPushButton(tr("Log in"), this);
    pButton->setToolTip(tr("Shows what the service has made for this account"));
    pButton->setDefault(true);

    auto* pLayout = new QVBoxLayout(this);
    for (QWidget* pWidget :
         std::initializer_list<QWidget*>{pLogin_, pPassword_, pRemember_, pError_, pButton})
        pLayout->addWidget(pWidget);

    connect(pServer_.get(), &ActivationServer::ReceivedConversions, this,
            &AccountDialog::receivedConversions);
    connect(pButton, &QPushButton::clicked, this, &AccountDialog::logingButtonClicked);
}

AccountDialog::~AccountDialog() = default;

int AccountDialog::exec()
{
    // This comes before the fields and flags are touched. The result is the same -1 as for a
    // window closed without a login.
    if (!ActivationServer::IsSetUp()) {
        QMessageBox::information(parentWidget(), windowTitle(), tr("No production service is set up."));
        return -1;
    }
    const ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    pLogin_->setText(QString::fromStdWString(pSettings->wsAccountLogin));
    // A success left from an earlier run would keep the window from opening.
    bSuccess_ = false;
    if (pSettings->bRememberPassword) {
        pRemember_->setChecked(true);
        pPassword_->setText(QString::fromStdWString(pSettings->GetRememberedPassword()));
        // This runs while the window is hidden. After a success it never opens; after a failure it
        // opens with the error already in place.
        logingButtonClicked();
    }
    if (!bSuccess_)
        QDialog::exec();
    return bSuccess_ ? 0 : -1;
}

void AccountDialog::logingButtonClicked()
{
    if (pLogin_->text().isEmpty() || pPassword_->text().isEmpty())
        return;
    // Cleared for each request, so that below it tells whether this one was answered.
    bFinished_ = false;
    // The owner waits too: it would delete this dialog for a second click.
    QWidget* pWaiting = !isVisible() && parentWidget() ? parentWidget()->window() : this;
    pWaiting->setEnabled(false);
    pServer_->RequestConversionList(pLogin_->text(), pPassword_->text());
    pWaiting->setEnabled(true);
    if (bSuccess_) {
        accept();
        return;
    }
    // Tested first, so this text wins over the time-out and over whatever receivedConversions()
    // has shown.
    if (pServer_->GetStatus() == ActivationServer::Untrusted) {
        ShowError(ActivationServer::GetUntrustedText());
    } else if (!bFinished_) {
        ShowError(tr("Server connection timed out."));
        Utils::Log("AccountDialog: Server connection timeout reached");
    }
    pPassword_->setFocus();
}

void AccountDialog::receivedConversions(const std::vector<ModelConversionInfo>& conversions)
{
    vConversions_ = conversions;
    bFinished_ = true;
    // The list is stored whatever the status, but only Answered counts as a login.
    bSuccess_ = pServer_->GetStatus() == ActivationServer::Answered;
    switch (pServer_->GetStatus()) {
    case ActivationServer::Answered:
        RememberAccount();
        // An empty text hides the label, which removes the error of an earlier attempt.
        ShowError({});
        break;
    case ActivationServer::WrongPassword:
        ShowError(tr("Provided password is incorrect."));
        break;
    case ActivationServer::UnknownUser:
        ShowError(tr("Provided username is incorrect."));
        break;
    default:
        ShowError(tr("An unknown error occured while processing request."));
    }
}

void AccountDialog::ShowError(const QString& text)
{
    pError_->setText(text);
    pError_->setVisible(!text.isEmpty());
    // The label wraps and comes and goes, so the height the dialog needs changes with the text.
    adjustSize();
}

void AccountDialog::RememberAccount() const
{
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    pSettings->bRememberPassword = pRemember_->isChecked();
    pSettings->SetRememberedPassword(pRemember_->isChecked() ? pPassword_->text().toStdWString() : L"");
    // The login is stored even when the box is clear, so that exec() can fill it in next time.
    pSettings->wsAccountLogin = pLogin_->text().toStdWString();
    pSettings->Save();
}

} // namespace Kiru::Components
