/*
 * Puts the working page together and switches its left side between the 3D views and the file
 * pages. The constructor builds both sides, then registers with ViewsController. SetView picks the
 * page in pViews_, hands 3D layouts on to ViewContainer and tells the history bar whether the 3D
 * views are in front. Independently of this, an event filter on the application decides which keys
 * stay with the focused widget instead of setting off a shortcut.
 */
#include "velmora/components/workspacewidget.h"

#include "velmora/components/files/agilefiledialog.h"
#include "velmora/components/files/kirufiledialog.h"
#include "velmora/components/files/singlekirufiledialog.h"
#include "velmora/components/historywidget.h"
#include "velmora/components/stepdescriptionwidget.h"
#include "velmora/components/stepwidget.h"
#include "velmora/components/tabscontainer.h"
#include "velmora/components/viewcontainer.h"
#include "velmora/controller/viewscontroller.h"

#include <QAbstractItemView>
#include <QAbstractSlider>
#include <QApplication>
#include <QComboBox>
#include <QHBoxLayout>
#include <QKeyEvent>
#include <QMessageBox>
#include <QStackedWidget>

namespace Kiru::Components
{

namespace
{

QSizePolicy GetPolicy(int nHorizontalStretch)
{
    QSizePolicy policy(QSizePolicy::Preferred, QSizePolicy::Preferred);
    policy.setHorizontalStretch(nHorizontalStretch);
    return policy;
}

} // namespace

WorkspaceWidget::WorkspaceWidget() : pViews_(new QStackedWidget(this))
{
    pViewContainer_ = new ViewContainer(pViews_);
    pFileDialog_ = new KiruFileDialog(pViews_);
    pSingleFileDialog_ = new SingleKiruFileDialog(pViews_);
    pViews_->addWidget(pViewContainer_);
    pViews_->addWidget(pFileDialog_);
    pViews_->addWidget(pSingleFileDialog_);
    // 12 parts to the panel's 4: the views get three quarters of the width, as far as minimum
    // sizes allow.
    pViews_->setSizePolicy(GetPolicy(12));
    pViews_->setContentsMargins(0, 0, 0, 0);

    auto* pPanel = new QWidget(this);
    pPanel->setSizePolicy(GetPolicy(4));
    pPanel->setContentsMargins(0, 0, 0, 0);
    auto* pStepHeader = new StepDescriptionWidget;
    auto* pPanelLayout = new QVBoxLayout(pPanel);
    pPanelLayout->setContentsMargins(0, 0, 0, 0);
    pPanelLayout->addWidget(pHistory_ = new HistoryWidget(pPanel), 0);
    pPanelLayout->addWidget(pStepHeader, 0);
    pPanelLayout->addWidget(new TabsContainer(this), 0);
    // The widgets above have no stretch, so the step bar takes the height they leave.
    pPanelLayout->addWidget(new StepWidget(this), 5000);
    pStepHeader->hide();

    auto* pLayout = new QHBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(pViews_);
    pLayout->addWidget(pPanel);

    qApp->installEventFilter(this);
    // SetView uses the pages and pHistory_, so the workspace is announced only when these exist.
    Controller::ViewsController::GetInstance()->SetWorkspace(this);
    Controller::ViewsController::GetInstance()->SetView(Enums::ModelFileDialog);
}

WorkspaceWidget::~WorkspaceWidget()
{
    Controller::ViewsController::GetInstance()->SetWorkspace(nullptr);
}

bool WorkspaceWidget::eventFilter(QObject* pWatched, QEvent* pEvent)
{
    if (pEvent->type() != QEvent::ShortcutOverride && pEvent->type() != QEvent::KeyPress)
        return false;
    const auto* pKey = static_cast<QKeyEvent*>(pEvent);
    if (pEvent->type() == QEvent::KeyPress) {
        // Letters that are typed while a question comes are no answer to it. Those with Alt are.
        const QString text = pKey->text();
        // In a message box "n" is swallowed, while Alt+N and Enter go through, Enter because its
        // text isn't printable.
        return qobject_cast<QMessageBox*>(pWatched) && !(pKey->modifiers() & Qt::AltModifier) &&
               !text.isEmpty() && text.front().isPrint();
    }
    // Accepting a ShortcutOverride makes Qt deliver the key to the widget as a key press instead
    // of firing a shortcut. Combinations with Ctrl or Alt are left to the shortcuts.
    if (pKey->modifiers() & (Qt::ControlModifier | Qt::AltModifier))
        return false;
    const bool bArrow = pKey->key() == Qt::Key_Left || pKey->key() == Qt::Key_Right;
    // Letters look for an entry.
    if (qobject_cast<QAbstractItemView*>(pWatched) || qobject_cast<QComboBox*>(pWatched) ||
        (bArrow && qobject_cast<QAbstractSlider*>(pWatched)))
        pEvent->accept();
    return false;
}

void WorkspaceWidget::SetView(Enums::ViewEnum view)
{
    switch (view) {
    case Enums::FileBrowser:
    case Enums::FileBrowserSecondMode:
        // A browser of its own for each visit; the old one may still be handling the click that led here.
        if (pFileBrowser_)
            pFileBrowser_->deleteLater();
        pFileBrowser_ = new AgileFileDialog(pViews_, view);
        pViews_->addWidget(pFileBrowser_);
        pViews_->setCurrentWidget(pFileBrowser_);
        break;
    case Enums::ModelFileDialog:
        pViews_->setCurrentWidget(pFileDialog_);
        break;
    case Enums::SingleFileDialog:
        pViews_->setCurrentWidget(pSingleFileDialog_);
        break;
    default:
        // Values from One up are taken for 3D layouts; a lower one without a case of its own
        // leaves the page as it is.
        if (view >= Enums::One) {
            pViews_->setCurrentWidget(pViewContainer_);
            pViewContainer_->SetView(view);
        }
    }
    // Asked of the stack rather than of the view, since some values change no page.
    pHistory_->SetViewsShown(pViews_->currentWidget() == pViewContainer_);
}

} // namespace Kiru::Components
