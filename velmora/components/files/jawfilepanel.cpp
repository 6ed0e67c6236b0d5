/*
 * Puts two pages in one place: a file browser, and the view of a model. ShowBrowser and ShowModel
 * switch between them and adapt the header, and the button for a CT brings the browser back while
 * there is a model. The panel loads nothing itself. It passes a picked path or a click on Remove
 * on as a signal, and changes to the other state when its owner calls one of the two methods.
 */
#include "velmora/components/files/jawfilepanel.h"

#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/oneviewwidget.h"
#include "velmora/components/files/filebrowser.h"
#include "velmora/controller/hintscontroller.h"
#include "velmora/controller/viewscontroller.h"

#include <QHBoxLayout>
#include <QLabel>
#include <QShowEvent>
#include <QStackedWidget>
#include <QToolButton>

namespace Kiru::Components
{

// Members are set up in the order of their declaration, so pPages_ has to stay declared before the
// browser and the view, which get it as their parent.
JawFilePanel::JawFilePanel(const QString& title, bool bMaxilla, bool bMandible, QWidget* pParent)
    : QWidget(pParent), bMaxilla_(bMaxilla), bMandible_(bMandible), pFile_(new QLabel(this)),
      pVolume_(new QToolButton(this)), pRemove_(new QToolButton(this)), pPages_(new QStackedWidget(this)),
      pBrowser_(new FileBrowser(pPages_)), pView_(new OneViewWidget(pPages_))
{
    auto* pTitle = new QLabel(title, this);
    pTitle->setObjectName("panelTitle");
    pRemove_->setText(tr("Remove"));
    Controller::HintsController::GetInstance()->AddHint(pRemove_, tr("Take this model out of the case"));
    connect(pRemove_, &QToolButton::clicked, this, &JawFilePanel::RemoveClicked);
    // The model has the place of the browser, in which a CT is yet to be picked.
    pVolume_->setText(tr("Add CT"));
    pVolume_->setCheckable(true);
    Controller::HintsController::GetInstance()->AddHint(pVolume_, tr("Pick one file of a CT for this case"));
    connect(pVolume_, &QToolButton::toggled, this, [this](bool bBrowse) {
        pBrowser_->LookForVolume(bBrowse);
        if (bBrowse) {
            Controller::ViewsController::GetInstance()->PutPictureAway();
            pBrowser_->GoToLastFolder();
        }
        pPages_->setCurrentWidget(bBrowse ? static_cast<QWidget*>(pBrowser_) : pView_);
        // A file's name would be taken for shortcuts.
        if (bBrowse)
            FocusBrowser();
    });
    connect(pBrowser_, &FileBrowser::FilePicked, this, &JawFilePanel::FilePicked);

    pPages_->addWidget(pBrowser_);
    pPages_->addWidget(pView_);
    Controller::ViewsController::GetInstance()->RegisterView(pView_);
    // A new page gives the keyboard to its first control: that may not be the one that takes the jaw out.
    setTabOrder(pView_->m_pFocusedGLWidget, pVolume_);
    setTabOrder(pVolume_, pRemove_);

    auto* pHeader = new QHBoxLayout;
    pHeader->addWidget(pTitle);
    pHeader->addWidget(pFile_, 1);
    pHeader->addWidget(pVolume_);
    pHeader->addWidget(pRemove_);
    auto* pLayout = new QVBoxLayout(this);
    pLayout->addLayout(pHeader);
    pLayout->addWidget(pPages_, 1);
    ShowBrowser();
}

void JawFilePanel::ShowBrowser()
{
    pFile_->setText(tr("File: "));
    // If the button was checked, this runs the toggled handler, which turns to the view. The
    // browser page must therefore be set after it.
    pVolume_->setChecked(false);
    pVolume_->hide();
    pRemove_->hide();
    pBrowser_->GoToLastFolder();
    pPages_->setCurrentWidget(pBrowser_);
}

void JawFilePanel::ShowModel(const QString& name)
{
    pFile_->setText(tr("File: ") + name);
    // Ends the picking of a CT, if there was one: the handler then gives the browser its filter
    // for models back.
    pVolume_->setChecked(false);
    pVolume_->show();
    pRemove_->show();
    pBrowser_->ForgetFile();
    pPages_->setCurrentWidget(pView_);
    pView_->SetJawsVisible(bMaxilla_, bMandible_, nullptr);
}

// A spontaneous event comes from the window system, for example when a minimised window returns.
// The view then stays as the user left it.
void JawFilePanel::showEvent(QShowEvent* pEvent)
{
    QWidget::showEvent(pEvent);
    // In later steps the jaw may have moved, and got its base.
    if (!pEvent->spontaneous())
        pView_->Fit(false);
}

void JawFilePanel::ForgetFile()
{
    pBrowser_->ForgetFile();
}

void JawFilePanel::FocusBrowser()
{
    // This is also false while the whole page is hidden.
    if (pBrowser_->isVisible())
        pBrowser_->FocusList();
}

} // namespace Kiru::Components
