/*
 * Shows one of two pages under a header: a file browser while no model is loaded, or a view of the
 * model. ShowBrowser and ShowModel switch between them and keep the file name and the Remove
 * button in line with the page. A picked file and a click on Remove are only passed on; neither
 * turns the page here.
 */
#include "velmora/components/jawfilepanel.h"

#include "kiru/components/createicon.h"
#include "kiru/components/glwidget.h"
#include "kiru/components/oneviewwidget.h"
#include "velmora/components/filebrowser.h"
#include "velmora/controller/hintscontroller.h"
#include "velmora/controller/viewscontroller.h"

#include <QHBoxLayout>
#include <QLabel>
#include <QStackedWidget>
#include <QToolButton>

namespace Kiru::Components
{

JawFilePanel::JawFilePanel(const QString& title, bool bMaxilla, bool bMandible, QWidget* pParent)
    : QWidget(pParent), bMaxilla_(bMaxilla), bMandible_(bMandible), pFile_(new QLabel(this)),
      pRemove_(new QToolButton(this)), pPages_(new QStackedWidget(this)), pBrowser_(new FileBrowser(pPages_)),
      pView_(new OneViewWidget(pPages_))
{
    auto* pTitle = new QLabel(title, this);
    pTitle->setObjectName("panelTitle");
    pRemove_->setText(tr("Remove"));
    Controller::HintsController::GetInstance()->AddHint(pRemove_, tr("Take this model out of the case"));
    connect(pRemove_, &QToolButton::clicked, this, &JawFilePanel::RemoveClicked);
    connect(pBrowser_, &FileBrowser::FilePicked, this, &JawFilePanel::FilePicked);

    pPages_->addWidget(pBrowser_);
    pPages_->addWidget(pView_);
    Controller::ViewsController::GetInstance()->RegisterView(pView_);
    // A new page gives the keyboard to its first control: that may not be the one that takes the jaw out.
    setTabOrder(pView_->m_pFocusedGLWidget, pRemove_);

    auto* pHeader = new QHBoxLayout;
    pHeader->addWidget(pTitle);
    pHeader->addWidget(pFile_, 1);
    pHeader->addWidget(pRemove_);
    auto* pLayout = new QVBoxLayout(this);
    pLayout->addLayout(pHeader);
    pLayout->addWidget(pPages_, 1);
    // Sets the header and the button for the empty state, so it needs all the widgets above.
    ShowBrowser();
}

void JawFilePanel::ShowBrowser()
{
    pFile_->setText(tr("File: "));
    pRemove_->hide();
    pBrowser_->GoToLastFolder();
    pPages_->setCurrentWidget(pBrowser_);
}

void JawFilePanel::ShowModel(const QString& name)
{
    pFile_->setText(tr("File: ") + name);
    pRemove_->show();
    // The choice has served its purpose, and the browser should not offer it again when it comes
    // back.
    pBrowser_->ForgetFile();
    pPages_->setCurrentWidget(pView_);
    // The two flags from the constructor limit this view to the panel's own jaw, or show both
    // where both are true.
    pView_->SetJawsVisible(bMaxilla_, bMandible_, nullptr);
}

} // namespace Kiru::Components
