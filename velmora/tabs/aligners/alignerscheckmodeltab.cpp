/*
 * Runs the step that checks whether the open case has the separate teeth that aligners need, and
 * offers the account's cases for download. Login, logout and showing the tab all end in UpdateGUI,
 * which derives the visible page, the available jaws, the message and Next from the account dialog
 * and the document. The dialog outlives its closing, because it holds the login and the list of
 * conversions.
 */
#include "velmora/tabs/aligners/alignerscheckmodeltab.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/components/dialogs/accountconversionswidget.h"
#include "kiru/components/dialogs/accountdialog.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/settings/applicationsettings.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tutorial.h"

#include <QBoxLayout>
#include <QLabel>
#include <QPushButton>
#include <QStackedLayout>

#include <utility>

namespace Kiru::Tabs
{

using namespace Controller;

AlignersCheckModelTab::AlignersCheckModelTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId), pPages_(new QStackedLayout),
      pConversions_(new Components::AccountConversionsWidget(this)), pObstacle_(new QLabel(this))
{
    QPushButton* pDownload = CreateButton({}, tr("Download the cases of your account"), "download");
    pDownload->setIconSize({400, 250});
    // The picture gives way in a narrow panel.
    pDownload->setMinimumWidth(250);
    QPushButton* pVideo = CreateButton(tr("Video"), tr("Show the tutorial video"), "video");
    auto* pRow = new QHBoxLayout;
    GetColumn()->addLayout(pRow);
    pRow->addLayout(pPages_, 1);
    pRow->addWidget(pVideo);
    // UpdateGUI picks the pages by index: 0 is the download button, 1 the list of conversions.
    pPages_->addWidget(pDownload);
    pPages_->addWidget(pConversions_);
    pObstacle_->setWordWrap(true);
    GetColumn()->addWidget(pObstacle_);

    connect(pDownload, &QPushButton::clicked, this, &AlignersCheckModelTab::LoginButton);
    connect(pVideo, &QPushButton::clicked, this, &AlignersCheckModelTab::VideoButton);
    connect(pConversions_, &Components::AccountConversionsWidget::Logout, this,
            &AlignersCheckModelTab::Logout);
}

void AlignersCheckModelTab::RunAfterShow()
{
    // The step begins before the controls are brought up to date, and RunBeforeHide ends it again.
    BeginStep();
    UpdateGUI();
    UpdateViews();
}

void AlignersCheckModelTab::RunBeforeHide()
{
    EndStep();
}

Geometry::StepLook AlignersCheckModelTab::GetLook() const
{
    // Takes the common look and changes just the stage lock, so other changes to the base class's
    // look reach this step too.
    Geometry::StepLook look = ToolTab::GetLook();
    look.bStageLock = true;
    return look;
}

// Can be called at any time: without a dialog it shows the download page, and without a document
// it treats both jaws as having no teeth.
void AlignersCheckModelTab::UpdateGUI()
{
    const bool bLoggedIn = pAccountDialog_ && pAccountDialog_->IsLoggedIn();
    if (bLoggedIn)
        pConversions_->setConversions(pAccountDialog_->GetConversions());
    pPages_->setCurrentIndex(bLoggedIn ? 1 : 0);

    const Geometry::Geometry* pDocument = GetDocument();
    const auto hasTeeth = [pDocument](Aligners::JawChoice jaw) {
        return pDocument && !pDocument->GetAligners().GetTeeth(jaw).empty();
    };
    ApplyToController::GetInstance()->SetAvailableJaws(hasTeeth(Aligners::UpperJawOnly),
                                                       hasTeeth(Aligners::LowerJawOnly));
    const bool bTeeth = hasTeeth(Aligners::BothJaws);
    // The text is set even when the label stays hidden. A document with objects but no teeth gets
    // the first message; an empty or absent one gets the second.
    pObstacle_->setText(pDocument && !pDocument->vObjects.empty()
                            ? tr("This model has no separate teeth. Aligners need a case with a set-up.")
                            : tr("Open a case with a set-up to go on."));
    pObstacle_->setVisible(!bTeeth);
    SetNextEnabled(bTeeth);
}

void AlignersCheckModelTab::LoginButton()
{
    // Each login starts with a fresh dialog. exec returns once it is closed, and UpdateGUI then
    // asks it whether the login succeeded, so a cancelled one leads back to the download page.
    delete pAccountDialog_;
    pAccountDialog_ = new Components::AccountDialog(this);
    pAccountDialog_->setModal(true);
    pAccountDialog_->exec();
    UpdateGUI();
}

void AlignersCheckModelTab::VideoButton()
{
    if (Workflow::GetInstance()->GetType() == WorkflowAligners)
        ShowTutorial(this, "Aligners");
}

void AlignersCheckModelTab::Logout()
{
    // The member is null before the dialog is destroyed, so UpdateGUI finds nobody logged in and
    // returns to the download button.
    delete std::exchange(pAccountDialog_, nullptr);
    UpdateGUI();
}

} // namespace Kiru::Tabs
