/*
 * Drives the editor's panel with synthesized mouse and key events, as a user would. While a test
 * clicks or waits, a timer looks for modal dialogs and answers them from one queue, in the order
 * the answers were given to the constructor. Buttons are found by their tool tips, and visible
 * texts are compared through LanguageScope. A work is started first, then files are chosen in the
 * visible panels; pictures are taken once painting has come to rest.
 */
#include "tests/velmora/editor.h"

#include "kiru/components/glwidget.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/keeppicture.h"
#include "tests/support/system.h"
#include "tests/velmora/language.h"
#include "velmora/components/files/jawfilepanel.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/shell/startup.h"
#include "velmora/tabs/tabprototype.h"

#include <QAbstractButton>
#include <QApplication>
#include <QDir>
#include <QFileInfo>
#include <QKeyEvent>
#include <QLabel>
#include <QLineEdit>
#include <QMessageBox>
#include <QTest>
#include <QTreeView>
#include <QWindow>

#include <algorithm>
#include <stdexcept>

namespace Kiru::Fixtures
{

QWidget& GetShownTab()
{
    // The cast gives null both when there is no current tab and when the tab is no widget; either
    // one throws.
    auto* pTab = dynamic_cast<QWidget*>(Controller::TabsController::GetInstance()->GetCurrentTab());
    if (!pTab)
        throw std::runtime_error("no tab is shown");
    return *pTab;
}

void Settle(int nMilliseconds)
{
    // What one round sets off may only arrive in the next, hence several after the wait.
    constexpr int Rounds = 10;
    QTest::qWait(nMilliseconds);
    for (int i = 0; i < Rounds; ++i)
        QGuiApplication::sync();
}

bool WaitFor(const std::function<bool()>& isSo)
{
    // Events are handled during the wait, so the dialog timer goes on answering. False means that
    // 30 seconds went by.
    return QTest::qWaitFor(isSo, 30000);
}

Editor::Editor(QList<Answer> answers) : answers_(std::move(answers))
{
    Shell::InstallStyle(":/zaridu.qss");
    // A click that opens a modal dialog doesn't return until the dialog is closed. The timer still
    // fires in the dialog's own event loop and can answer it from there.
    QObject::connect(&dialogTimer_, &QTimer::timeout, &panel, [this] { AnswerDialog(); });
    dialogTimer_.start(20);
    panel.setGeometry(0, 0, 1366, 768);
    panel.show();
    EXPECT_TRUE(QTest::qWaitForWindowExposed(&panel));
}

Editor::~Editor()
{
    // A panel still visible here stands for an editor that ended without being closed. Only the
    // path is noted now; the lock is written when process_ is destroyed, after this body.
    if (panel.isVisible())
        process_.lockLeftBehind =
            QString::fromStdWString(Studies::Study::GetAutoSavePath()).replace(".qz7", ".lock");
}

// The parameters are shared and outlive the editor, so they are reset here or the next case would
// start with this one's values.
Editor::Process::~Process()
{
    *Tabs::GetHollowParameters() = {};
    *Tabs::GetWaferParameters() = {};
    if (!lockLeftBehind.isEmpty())
        LeaveLock(lockLeftBehind);
}

void LeaveLock(const QString& path, qint64 nProcess)
{
    const QString program = QFileInfo(QCoreApplication::applicationFilePath()).fileName();
    WriteFile(path, QString("%1\n%2\n").arg(nProcess).arg(program).toUtf8());
}

// Serves modal dialogs that are no QMessageBox. One whose labels don't contain the expected text
// is left alone without a failure, and the next tick of the timer looks again.
void Editor::AnswerOwnDialog()
{
    const QWidget* pDialog = QApplication::activeModalWidget();
    const auto asks = [this](const QLabel* pLabel) { return pLabel->text().contains(answers_.first().text); };
    if (!pDialog || answers_.isEmpty() || std::ranges::none_of(pDialog->findChildren<QLabel*>(), asks))
        return;
    for (QAbstractButton* pButton : pDialog->findChildren<QAbstractButton*>()) {
        if (LanguageScope::Says(pButton->text(), answers_.first().button)) {
            // Removed before the click, since the click can run a nested event loop, and by then
            // the queue must begin with the next answer.
            answers_.removeFirst();
            return QTest::mouseClick(pButton, Qt::LeftButton);
        }
    }
}

void Editor::AnswerDialog()
{
    auto* pBox = qobject_cast<QMessageBox*>(QApplication::activeModalWidget());
    if (!pBox) {
        AnswerOwnDialog();
        return;
    }
    // Answers are matched strictly in order. An unexpected box is a failure, but it is also
    // rejected, or the code that opened it would wait on.
    if (answers_.isEmpty() || !pBox->text().contains(answers_.first().text)) {
        ADD_FAILURE() << "unexpected: " << pBox->text().toStdString();
        pBox->reject();
        return;
    }
    const Answer answer = answers_.takeFirst();
    TakePicture("dialog");
    if (answer.button == "Esc") {
        QTest::keyClick(pBox, Qt::Key_Escape);
        return;
    }
    for (QAbstractButton* pButton : pBox->buttons())
        if (LanguageScope::Says(pButton->text(), answer.button))
            return QTest::mouseClick(pButton, Qt::LeftButton);
    ADD_FAILURE() << "no button " << answer.button.toStdString();
    pBox->reject();
}

QAbstractButton* Editor::FindButton(const QString& hint)
{
    // A tab that has just been shown gets its room from the inside out, one layout in each round.
    for (int i = 0; i < 4; ++i)
        QCoreApplication::sendPostedEvents(nullptr, QEvent::LayoutRequest);
    const auto hasHint = [&](const QWidget& widget) { return LanguageScope::Says(widget.toolTip(), hint); };
    if (auto* pButton = FindShown<QAbstractButton>(hasHint))
        return pButton;
    ADD_FAILURE() << "no button: " << hint.toStdString();
    return nullptr;
}

void Editor::Click(const QString& hint)
{
    if (QAbstractButton* pButton = FindButton(hint))
        QTest::mouseClick(pButton, Qt::LeftButton);
}

void Editor::Press(Qt::Key key, Qt::KeyboardModifiers modifiers)
{
    // Without an active window there is no focus widget, and the key would go to the panel instead
    // of the field meant.
    if (!QApplication::activeWindow())
        Activate();
    QWidget* pFocus = QApplication::focusWidget();
    QTest::keyClick(pFocus ? pFocus : &panel, key, modifiers);
}

void Editor::Activate()
{
    panel.activateWindow();
    EXPECT_TRUE(QTest::qWaitForWindowActive(&panel));
}

void Editor::Scan(const QString& code, const QString& end, unsigned long nGap, bool bByHand)
{
    QWidget* pDialog = QApplication::activeModalWidget();
    if (!pDialog)
        Activate();
    // No hand is quicker than a new window.
    QTest::qWait(100);
    constexpr unsigned long Pause = 1000;
    static unsigned long nTime = 0;
    // Time is counted, not measured, so the gaps hold on a slow machine. It runs on over all
    // calls: with a gap of 5, three signs come at 1005, 1010 and 1015, and the next scan begins at
    // 2020.
    nTime += Pause;
    QWindow* pWindow = (pDialog ? pDialog : &panel)->windowHandle();
    // Qt's codes for letters are those of the capitals, so a and A share a key; the event's text
    // keeps the case.
    const auto findKey = [](QChar sign) {
        return sign == '\r'   ? int(Qt::Key_Return)
               : sign == '\t' ? int(Qt::Key_Tab)
               : sign == '\b' ? int(Qt::Key_Backspace)
                              : sign.toUpper().unicode();
    };
    const auto send = [&](QEvent::Type type, QChar sign) {
        QKeyEvent key(type, findKey(sign), Qt::NoModifier, QString(sign));
        key.setTimestamp(nTime);
        QCoreApplication::sendEvent(pWindow, &key);
    };
    for (const QChar sign : code + end) {
        nTime += nGap;
        // A shortcut gets the key first, and if it takes it, no KeyPress follows.
        if (!qt_sendShortcutOverrideEvent(pWindow, nTime, findKey(sign), Qt::NoModifier, QString(sign)))
            send(QEvent::KeyPress, sign);
        if (!bByHand)
            send(QEvent::KeyRelease, sign);
    }
    // By hand, the keys overlap: they are released only after the last one is pressed.
    for (const QChar sign : bByHand ? code + end : QString())
        send(QEvent::KeyRelease, sign);
    // What is no code comes a little later.
    QTest::qWait(100);
}

void Editor::Drag(QWidget* pWidget, const QPoint& from, const QPoint& to)
{
    constexpr int Steps = 10;
    QTest::mousePress(pWidget, Qt::LeftButton, {}, from);
    for (int step = 1; step <= Steps; ++step) {
        // The move itself has no button but lists the left one as held, which tells a drag from
        // hovering. The tenth step lands exactly on the end point.
        QMouseEvent move(QEvent::MouseMove, from + (to - from) * step / Steps, Qt::NoButton, Qt::LeftButton,
                         {});
        QCoreApplication::sendEvent(pWidget, &move);
    }
    QTest::mouseRelease(pWidget, Qt::LeftButton, {}, to);
}

void Editor::ChooseFile(const QString& title, const QString& name)
{
    const auto panels = panel.findChildren<Components::JawFilePanel*>();
    const auto shown = std::find_if(panels.begin(), panels.end(), [&](const QWidget* pPanel) {
        return pPanel->isVisible() &&
               LanguageScope::Says(pPanel->findChild<QLabel*>("panelTitle")->text(), title);
    });
    ASSERT_NE(shown, panels.end()) << title.toStdString();
    ChooseFile(**shown, name);
}

void Editor::ChooseFile(const QWidget& browser, const QString& name)
{
    auto* pList = browser.findChild<QTreeView*>("treeView");
    QModelIndex file;
    // The rows may come in late, so the list is searched again until the name, compared with its
    // case, turns up.
    const bool bListed = WaitFor([&] {
        const auto* pModel = pList->model();
        for (int row = 0; row < pModel->rowCount(pList->rootIndex()); ++row) {
            file = pModel->index(row, 0, pList->rootIndex());
            if (file.data().toString() == name)
                return true;
        }
        return false;
    });
    ASSERT_TRUE(bListed) << name.toStdString();
    // Only a row scrolled into view has a place in the viewport that can be clicked.
    pList->scrollTo(file);
    const QPoint place = pList->visualRect(file).center();
    QTest::mouseClick(pList->viewport(), Qt::LeftButton, {}, place);
    QTest::mouseDClick(pList->viewport(), Qt::LeftButton, {}, place);
}

void Editor::Start(const QString& workflow)
{
    if (!workflow.isEmpty()) {
        const auto isMeant = [&](const QWidget& widget) {
            return widget.accessibleName().contains(workflow);
        };
        auto* pButton = FindShown<QAbstractButton>(isMeant);
        ASSERT_TRUE(pButton) << workflow.toStdString();
        QTest::mouseClick(pButton, Qt::LeftButton);
    }
    Click("Start the chosen work");
    TypeBarcode();
}

// The folder name is appended as it is, so the models path has to end with a separator.
void Editor::TypeBarcode()
{
    // Nothing of an earlier case is there, or the editor would ask.
    QDir(QString::fromStdWString(ApplicationSettings::GetModelsPath()) + "4711").removeRecursively();
    auto* pField = panel.findChild<QLineEdit*>("barcode");
    // A field that isn't shown may still have that of the case before.
    pField->clear();
    // Setting the text a field already has emits no textChanged; after the clearing, this is a
    // change in any case.
    pField->setText("4711");
}

void Editor::StartWithScans()
{
    Start();
    ChooseFile("Maxilla", "upper.stl");
    ChooseFile("Mandible", "lower.STL");
    Click("Go to next step");
}

Components::GLWidget* Editor::GetView()
{
    for (auto* pView : panel.findChildren<Components::GLWidget*>())
        if (pView->isVisible())
            return pView;
    ADD_FAILURE() << "no view";
    return nullptr;
}

std::pair<double, double> Editor::GetLitHalves()
{
    const QImage picture = TakePicture("view");
    const QRect place(GetView()->mapTo(&panel, {}), GetView()->size());
    // Gives the lit share of one half of the view: at 800 by 600 a half has 240000 pixels, so
    // 60000 lit ones give 0.25.
    const auto count = [&](int from, int to) {
        int nLit = 0;
        for (int y = from; y < to; ++y)
            for (int x = place.left(); x < place.right(); ++x)
                // Not the dark insides, nor the coloured scale and axes.
                nLit += qBlue(picture.pixel(x, y)) > 90 && qGreen(picture.pixel(x, y)) > 90;
        return nLit / (0.5 * place.width() * place.height());
    };
    return {count(place.top(), place.center().y()), count(place.center().y(), place.bottom())};
}

QImage Editor::TakePicture(const QString& name)
{
    const auto grab = [this] {
        Settle(50);
        return GrabScreen(panel);
    };
    // A busy machine is still painting.
    QImage picture = grab();
    // Ends when two grabs in a row are equal. There is no time limit, so the panel must come to
    // rest.
    for (QImage next = grab(); next != picture; next = grab())
        picture = next;
    KeepPicture(picture, name);
    return picture;
}

} // namespace Kiru::Fixtures
