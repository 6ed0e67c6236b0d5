/*
 * Sends random input to a window and answers whatever dialogs come of it. Act throws the dice for
 * a kind of action, carries it out through the helpers below, and then lets the event loop run
 * until no modal dialog or popup is left. The dialogs are found by a timer chain begun in the
 * constructor, which also runs inside nested event loops and answers them with dice of their own.
 * Apart from the keys sent at a progress dialog, an action is noted in the diary before its events
 * go out, so the last line tells what was under way when something broke.
 */
#include "tests/velmora/whole/monkey.h"

#include "kiru/components/glwidget.h"
#include "kiru/progressfactory/progressdialog.h"

#include <QAbstractButton>
#include <QApplication>
#include <QFileDialog>
#include <QLineEdit>
#include <QTest>
#include <QTimer>
#include <QWindow>

#include <cstdio>

namespace Kiru::Fixtures
{

namespace
{

constexpr Qt::Key Keys[] = {
    Qt::Key_Left,     Qt::Key_Right,  Qt::Key_Up,     Qt::Key_Down,      Qt::Key_Tab,   Qt::Key_Escape,
    Qt::Key_Space,    Qt::Key_Return, Qt::Key_Delete, Qt::Key_Backspace, Qt::Key_Home,  Qt::Key_End,
    Qt::Key_PageDown, Qt::Key_PageUp, Qt::Key_Plus,   Qt::Key_Minus,     Qt::Key_Insert};
// Repeats are weights: four of the seven entries leave the key or click plain.
constexpr Qt::KeyboardModifier Modifiers[] = {Qt::NoModifier, Qt::NoModifier,    Qt::NoModifier,
                                              Qt::NoModifier, Qt::ShiftModifier, Qt::ControlModifier,
                                              Qt::AltModifier};
// Type sends these as Latin-1, one character at a time, so an entry must not need a character
// outside it.
constexpr const char* Texts[] = {"",    "0",       "1",          "2",     "3",    "-3",
                                 "0.5", "0,01",    "7.25",       "-90",   "9999", "1e9",
                                 "nan", "Jan R 7", "../a/b.c%s", "<b>%1", " "};

// Climbs from the widget itself through its parents. Null ends the climb with false, so a missing
// focus widget may be passed. The kind is compared with meta-object class names, so a class in a
// namespace has to be spelled in full.
bool IsIn(const QWidget* pWidget, const char* kind)
{
    return pWidget && (pWidget->inherits(kind) || IsIn(pWidget->parentWidget(), kind));
}

/// A file dialog could delete anything on this machine, and the end of the program is the end of the test.
bool IsTaboo(const QWidget* pWidget)
{
    return IsIn(pWidget, "QFileDialog") || (pWidget && pWidget->accessibleName() == "End the program");
}

/// How often it is used. The work is done in the tabs, and the way home would end most cases early.
int GetAppeal(const QWidget& widget)
{
    // Asked first, because the buttons and fields of a file dialog would get a weight further
    // down.
    if (IsTaboo(&widget))
        return 0;
    if (widget.inherits("QAbstractItemView"))
        return widget.inherits("QTableView") ? 120 : 20;
    if (widget.inherits("QAbstractButton") && IsIn(&widget, "Kiru::Components::TabsContainer"))
        return IsIn(&widget, "Kiru::Tabs::ImportSTLTab") ? 2 : 20;
    // The whole tooltip is compared before its beginning: "Go to next step" gets 12, another "Go
    // to" button 1, and the remaining buttons 2.
    if (widget.inherits("QAbstractButton"))
        return widget.toolTip() == "Go to next step" ? 12 : widget.toolTip().startsWith("Go to") ? 1 : 2;
    // Stands before the loop, so the low weight wins even if the edit descends from one of the
    // kinds listed there.
    if (widget.inherits("Kiru::Components::MeasurementEdit"))
        return 2;
    for (const char* kind : {"QLineEdit", "QAbstractSlider", "QAbstractSpinBox", "QComboBox", "QTabBar"}) {
        if (widget.inherits(kind))
            return 8;
    }
    return 0;
}

// The root has to be a top-level window, since a widget counts only if its window() is that root.
template <typename Widget>
QList<Widget*> FindUsable(const QWidget& root)
{
    QList<Widget*> found;
    for (Widget* pWidget : root.findChildren<Widget*>()) {
        // Dialogs can be children too, but they are windows of their own and drop out here. A
        // widget that is hidden or scrolled out of sight has an empty visible region.
        if (pWidget->window() == &root && pWidget->isEnabled() && !pWidget->visibleRegion().isEmpty())
            found << pWidget;
    }
    return found;
}

QString Describe(const QWidget& widget)
{
    const auto* pButton = qobject_cast<const QAbstractButton*>(&widget);
    // Both values go in with one call, so a "%1" inside a tooltip is not taken for a place to
    // fill. Line breaks become spaces, which keeps the entry on one line.
    return QString("%1 \"%2\"")
        .arg(widget.metaObject()->className(),
             (widget.toolTip().isEmpty() && pButton ? pButton->text() : widget.toolTip())
                 .simplified()
                 .left(60));
}

} // namespace

// The list of files must not be empty once the window shows a file browser, because Pick takes a
// remainder by the list's size.
Monkey::Monkey(QWidget& window, unsigned nSeed, QStringList files, QString folder)
    : window_(window), files_(std::move(files)), folder_(std::move(folder)), dice_(nSeed), dialogDice_(~nSeed)
{
    WatchDialogs();
}

void Monkey::Note(const QString& line)
{
    diary_ << line;
    // A crash would take the diary with it.
    if (qEnvironmentVariableIsSet("VELMORA_MONKEY"))
        std::fprintf(stderr, "%d %s\n", diary_.size(), qPrintable(line));
}

void Monkey::Act()
{
    // In percent: 38 a control, 34 a view, 7 undo, 5 redo, 7 a file or an arrow key, 9 some other
    // key.
    const int nChoice = dice_.Throw(100);
    if (nChoice < 38) {
        UseControl(window_, dice_);
    } else if (nChoice < 72) {
        UseView();
    } else if (nChoice < 79) {
        Press(window_, Qt::Key_Z, Qt::ControlModifier);
    } else if (nChoice < 84) {
        Press(window_, Qt::Key_Y, Qt::ControlModifier);
    } else if (nChoice < 91) {
        if (!OpenFile()) {
            // A field would keep the key.
            if (QWidget* pFocus = window_.focusWidget())
                pFocus->clearFocus();
            Press(window_, dice_.Throw(2) ? Qt::Key_Right : Qt::Key_Left);
        }
    } else {
        // Of the last nine numbers, 91 to 95 take a listed key and 96 to 99 a letter. The letter
        // keys follow each other in Qt, so a throw of 25 gives Key_Z.
        const Qt::Key key =
            nChoice < 96 ? dice_.Pick(Keys) : static_cast<Qt::Key>(Qt::Key_A + dice_.Throw(26));
        Press(window_, key, dice_.Pick(Modifiers));
    }
    // Waits at least once, and one wait in twenty is long enough for slower timers to fire.
    // WatchDialogs gets its turn in here, so the loop ends when it has closed what was open.
    do
        QTest::qWait(dice_.Throw(20) ? 1 : 200);
    while (QApplication::activeModalWidget() || QApplication::activePopupWidget());
}

// Each control enters the list as often as its appeal says. With one table (120) and two plain
// buttons (2 each), the table is taken in 120 of 124 throws.
void Monkey::UseControl(QWidget& root, Dice& dice)
{
    QList<QWidget*> controls;
    for (QWidget* pWidget : FindUsable<QWidget>(root)) {
        for (int i = GetAppeal(*pWidget); i > 0; --i)
            controls << pWidget;
    }
    if (controls.isEmpty())
        return;
    // Guarded, because a click can delete the control it lands on.
    const QPointer<QWidget> pControl = dice.Pick(controls);
    // A visible region that is not empty means width and height are at least 1, so both throws
    // have sides.
    const QPoint place{dice.Throw(pControl->width()), dice.Throw(pControl->height())};
    if (qobject_cast<QAbstractButton*>(pControl)) {
        // A wide check box reacts near its left end, not in its empty middle: 200 by 20 is clicked
        // at 10, 10, while 30 by 40 is clicked at 15, 20.
        Click(*pControl, {std::min(pControl->width() / 2, pControl->height() / 2), pControl->height() / 2});
    } else if (qobject_cast<QLineEdit*>(pControl)) {
        Click(*pControl, place);
        const bool bReturn = dice.Throw(2);
        if (pControl)
            Type(*pControl, dice.Pick(Texts));
        if (pControl && bReturn)
            Press(root, Qt::Key_Return);
    } else {
        UseMouse(*pControl, dice, place);
    }
}

void Monkey::UseView()
{
    const QList<Components::GLWidget*> views = FindUsable<Components::GLWidget>(window_);
    if (views.isEmpty())
        return;
    QWidget& view = *dice_.Pick(views);
    // Mostly near the middle, where the model is, or where it may have left a point to take hold of.
    const auto closeTo = [this](int nSize) { return (dice_.Throw(nSize) + dice_.Throw(nSize)) / 2; };
    // The mean of two throws gathers around the middle: 100 and 300 in a width of 400 give 200.
    const QPoint place = !clicked_.isEmpty() && dice_.Throw(3) == 0
                             ? dice_.Pick(clicked_)
                             : QPoint{closeTo(view.width()), closeTo(view.height())};
    // A remembered point may come from another view, or lie up to 30 pixels beyond the edge of its
    // own.
    if (!view.rect().contains(place))
        return;
    if (dice_.Throw(4) != 0)
        return UseMouse(view, dice_, place);
    // A tool needs several points close together.
    clicked_.clear();
    // Counts down to zero inclusive, so a throw of 0 to 6 makes one to seven clicks, each within
    // 30 pixels of the place.
    for (int i = dice_.Throw(7); i >= 0; --i) {
        clicked_ << place + QPoint{dice_.Throw(61) - 30, dice_.Throw(61) - 30};
        Click(view, clicked_.last(), Qt::RightButton);
    }
}

void Monkey::UseMouse(QWidget& widget, Dice& dice, QPoint from)
{
    constexpr Qt::MouseButton Buttons[] = {Qt::LeftButton,  Qt::LeftButton,  Qt::LeftButton,
                                           Qt::RightButton, Qt::RightButton, Qt::MiddleButton};
    enum Kind { Clicks, Drags, DragsAndTypes, ClicksTwice, Rolls };
    // Clicks and drags have three entries of nine each, the other kinds one. The diary shows the
    // kind by its number, from 0 for Clicks to 4 for Rolls.
    constexpr Kind Kinds[] = {Clicks, Clicks, Clicks, Drags, Drags, Drags, DragsAndTypes, ClicksTwice, Rolls};
    const Qt::MouseButton button = dice.Pick(Buttons);
    const Qt::KeyboardModifiers keys = dice.Pick(Modifiers);
    const Kind kind = dice.Pick(Kinds);
    const QPoint way{dice.Throw(201) - 100, dice.Throw(201) - 100};
    Note(QString::asprintf("mouse %d, button %d, keys %x at %d %d by %d %d: ", kind, button, int(keys),
                           from.x(), from.y(), way.x(), way.y()) +
         Describe(widget));

    // The events below may close the window, so both pointers are asked again before later use.
    const QPointer<QWidget> pRoot = widget.window();
    const QPointer<QWindow> pWindow = pRoot->windowHandle();
    if (kind == Rolls) {
        // Dividing first gives whole notches of 120: 75 becomes 240, and less than 30 either way
        // becomes 0. The event goes straight to the widget, so the place is still in its
        // coordinates.
        QWheelEvent roll(from, widget.mapToGlobal(from), {}, {0, way.y() / 30 * 120}, Qt::NoButton, keys,
                         Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(&widget, &roll);
        return;
    }
    // From here on the place is in window coordinates, as the calls on a QWindow expect.
    from = widget.mapTo(pRoot, from);
    QTest::mouseMove(pWindow, from);
    if (kind == ClicksTwice)
        return QTest::mouseDClick(pWindow, button, keys, from);
    // From 100, 100 by 80, -40 the second quarter is 140, 80. The clamp keeps a drag inside the
    // window, and the window must still exist when this is called.
    const auto at = [&](int nQuarters) {
        const QPoint p = from + way * nQuarters / 4;
        return QPoint(std::clamp(p.x(), 1, pWindow->width() - 1),
                      std::clamp(p.y(), 1, pWindow->height() - 1));
    };
    QTest::mousePress(pWindow, button, keys, from);
    for (int i = 1; i <= 4 && kind != Clicks && pWindow; ++i) {
        QTest::mouseMove(pWindow, at(i));
        // Half way, with the button still down, a key or an undo comes in between.
        if (kind == DragsAndTypes && i == 2 && pRoot)
            dice.Throw(2) ? Press(*pRoot, Qt::Key_Z, Qt::ControlModifier) : Press(*pRoot, dice.Pick(Keys));
    }
    if (pWindow)
        QTest::mouseRelease(pWindow, button, keys, at(kind == Clicks ? 0 : 4));
}

void Monkey::Click(QWidget& widget, const QPoint& place, Qt::MouseButton button)
{
    Note(QString::asprintf("button %d at %d %d: ", button, place.x(), place.y()) + Describe(widget));
    // Sent to the window and not to the widget, so whatever lies on top at that place receives it.
    QTest::mouseClick(widget.window()->windowHandle(), button, {}, widget.mapTo(widget.window(), place));
}

void Monkey::Press(QWidget& root, Qt::Key key, Qt::KeyboardModifiers modifiers)
{
    Note("key: " + QKeySequence(static_cast<int>(modifiers) | key).toString());
    // Here is no window manager that gives the keyboard back when a dialog ends.
    if (!root.isActiveWindow())
        QApplication::setActiveWindow(&root);
    // Space or Return would push a focused button, so a taboo one loses the focus before the key
    // is sent.
    if (IsTaboo(root.focusWidget()))
        root.focusWidget()->clearFocus();
    QTest::keyClick(root.windowHandle(), key, modifiers);
}

void Monkey::Type(QWidget& field, const QString& text)
{
    Note("type: " + text);
    const QPointer<QWidget> pField = &field;
    // Select all and delete, so the text replaces the old value. Any later key may end the field,
    // hence the test in the loop.
    QTest::keyClick(pField.data(), Qt::Key_A, Qt::ControlModifier);
    QTest::keyClick(pField.data(), Qt::Key_Backspace);
    for (int i = 0; i < text.size() && pField; ++i)
        QTest::keyClick(pField.data(), text[i].toLatin1());
}

bool Monkey::OpenFile()
{
    const QList<QFileDialog*> browsers = FindUsable<QFileDialog>(window_);
    if (browsers.isEmpty())
        return false;
    // This object name belongs to Qt's own file dialog; a native one has no such child.
    auto* pName = dice_.Pick(browsers)->findChild<QLineEdit*>("fileNameEdit");
    pName->setText(dice_.Pick(files_));
    Note("open: " + pName->text());
    QTest::keyClick(pName, Qt::Key_Return);
    return true;
}

void Monkey::WatchDialogs()
{
    // A timer that repeats would stand still while an answer opens the next dialog.
    QTimer::singleShot(10, this, &Monkey::WatchDialogs);
    // A popup lies over a modal dialog and takes the input, so it is answered first.
    QWidget* pPopup = QApplication::activePopupWidget();
    const QPointer<QWidget> pDialog = pPopup ? pPopup : QApplication::activeModalWidget();
    // While an answer is under way, nested calls pass over its dialog and take up just what has
    // opened on top of it.
    if (!pDialog || answered_.contains(pDialog))
        return;
    answered_ << pDialog;
    Answer(*pDialog);
    // Nested calls have removed their entries by now, so the last one is ours, even if its dialog
    // is gone.
    answered_.removeLast();
}

void Monkey::Answer(QWidget& dialog)
{
    if (qobject_cast<Components::ProgressDialog*>(&dialog)) {
        // Impatience gets nowhere while a job has the case.
        QTest::keyClick(dialog.windowHandle(), Qt::Key_Escape);
        QTest::keyClick(window_.windowHandle(), Qt::Key_Z, Qt::ControlModifier);
        QTest::keyClick(window_.windowHandle(), Qt::Key_Left);
        return;
    }
    Note(QString("dialog: %1 \"%2\"").arg(dialog.metaObject()->className(), dialog.windowTitle()));
    // One dialog in five is dismissed, whatever its kind.
    if (dialogDice_.Throw(5) == 0) {
        QTest::keyClick(&dialog, Qt::Key_Escape);
    } else if (qobject_cast<QFileDialog*>(&dialog)) {
        auto* pName = dialog.findChild<QLineEdit*>("fileNameEdit");
        // With three names, a later save soon meets a file that exists.
        pName->setText(folder_ + "/saved" + QString::number(dialogDice_.Throw(3)));
        QTest::keyClick(pName, Qt::Key_Return);
    } else if (dialog.windowType() == Qt::Popup) {
        // Not the window: it may be gone between the press and the release.
        QWidget* pFocus = dialog.focusWidget();
        QTest::keyClick(pFocus ? pFocus : &dialog, dialogDice_.Throw(2) ? Qt::Key_Down : Qt::Key_Return);
    } else {
        // One control for each visit; a dialog that stays open gets the next one when the timer
        // comes round.
        UseControl(dialog, dialogDice_);
    }
}

} // namespace Kiru::Fixtures
