/*
 * Builds the main window, switches between its two screens and guards double clicks and closing.
 * The window registers with MainPanelController while it lives and filters the events of the whole
 * application. Closing first settles unsaved work; the case itself is closed in the destructor.
 */
#include "velmora/shell/mainpanel.h"

#include "kiru/utils/version.h"
#include "velmora/components/barcodereader.h"
#include "velmora/components/editortoolswidget.h"
#include "velmora/components/stepwidget.h"
#include "velmora/components/workspacewidget.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/mainpanelcontroller.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/shell/startup.h"

#include <QApplication>
#include <QCloseEvent>
#include <QMessageBox>
#include <QShortcut>
#include <QStackedWidget>
#include <QTimer>

#include <chrono>

using namespace Kiru;
using namespace std::chrono_literals;

MainPanel::MainPanel()
    : pScreens_(new QStackedWidget(this)),
      pStartScreen_(new Components::EditorToolsWidget(":/resources/bg.png", pScreens_))
{
    const auto& v = Utils::Version;
    setWindowTitle(QString("%1 - v%2.%3.%4.%5")
                       .arg(QString::fromWCharArray(Utils::ProductName))
                       .arg(v[0])
                       .arg(v[1])
                       .arg(v[2])
                       .arg(v[3]));
    // The order matters: SetScreen uses the value of ScreenEnum as the page index, so the start
    // screen is 0 and the workspace 1.
    pScreens_->addWidget(pStartScreen_);
    pScreens_->addWidget(new Components::WorkspaceWidget);
    setCentralWidget(pScreens_);
    // To try a style without building.
    connect(new QShortcut(Qt::Key_F5, this), &QShortcut::activated, this,
            [] { Shell::InstallStyle("default.qss"); });
    Controller::MainPanelController::GetInstance()->SetMainPanel(this);
    qApp->installEventFilter(this);
    new Components::BarcodeReader(this);
}

MainPanel::~MainPanel()
{
    // While there are views, whose context holds the buffers of the case.
    Controller::FileControler::GetInstance()->CloseStudy();
    Controller::MainPanelController::GetInstance()->SetMainPanel(nullptr);
}

void MainPanel::SetScreen(Enums::ScreenEnum screen)
{
    pScreens_->setCurrentIndex(screen);
}

// Swallows the second click of a double click when it meets another widget than the first did. A
// press on widget A stores A; if B lies there by the time of the second click, the double click is
// dropped, otherwise it passes.
bool MainPanel::eventFilter(QObject* pWatched, QEvent* pEvent)
{
    // A window gets them first, and only then does the widget take the keyboard.
    const bool bSecond = pEvent->type() == QEvent::MouseButtonDblClick;
    if (!pWatched->isWindowType() || (!bSecond && pEvent->type() != QEvent::MouseButtonPress))
        return QMainWindow::eventFilter(pWatched, pEvent);
    const auto* pMouse = static_cast<QMouseEvent*>(pEvent);
    QWidget* pMet = QApplication::widgetAt(pMouse->globalPos());
    // The first click may have opened another step, whose button nobody has aimed at.
    if (bSecond)
        return pMet != pPressed_;
    // Qt sends a press with this flag just before the double click event. Storing its widget would
    // make the comparison above succeed every time.
    if (!(pMouse->flags() & Qt::MouseEventCreatedDoubleClick))
        pPressed_ = pMet;
    return false;
}

void MainPanel::showEvent(QShowEvent* pEvent)
{
    QMainWindow::showEvent(pEvent);
    // A window can be shown repeatedly, but the question comes once. The timer delays it until
    // control is back in the event loop, after this event is handled.
    if (!std::exchange(bAskedForAutosave_, true))
        QTimer::singleShot(0ms, pStartScreen_, &Components::EditorToolsWidget::CheckIfAutoSave);
}

void MainPanel::closeEvent(QCloseEvent* pEvent)
{
    // Has to come first, so that the checks and the automatic save below see the pending changes.
    Controller::TabsController::GetInstance()->ApplyPending();
    // The edits since the last step would be lost; the next start offers them.
    const Controller::FileControler* pFiles = Controller::FileControler::GetInstance();
    // An uploaded case, or one whose next patient has begun, needs no automatic save. Otherwise
    // the order of the conditions counts: without objects nothing is saved or asked, and the
    // question comes only if saving fails. Anything but Yes, including the default, keeps the
    // window open.
    if (pFiles->IsUploaded() || Controller::HasNextPatientBegun())
        Controller::DiscardAutoSave();
    else if (pFiles->HasObjects() && !Controller::AutoSaveNow() &&
             QMessageBox::question(this, Components::StepWidget::tr("Close case?"),
                                   Components::StepWidget::tr("Do You really want close this case?"),
                                   QMessageBox::Yes | QMessageBox::No, QMessageBox::No) != QMessageBox::Yes) {
        pEvent->ignore();
        return;
    }
    QMainWindow::closeEvent(pEvent);
}
