#pragma once

#include "velmora/shell/mainpanel.h"

#include <QTimer>
#include <gtest/gtest.h>

#include <functional>
#include <utility>

class QAbstractButton;

namespace Kiru::Components
{
class GLWidget;
}

namespace Kiru::Fixtures
{

/// The real main window on the test's display, used as a person does: by mouse and keys.
///
/// Unless its window was closed, it ends by force: the next one finds what a crash leaves behind.
class Editor
{
    class Process
    {
    public:
        /// The next one knows nothing of this user's habits.
        ~Process();
        QString lockLeftBehind;
    };
    /// Made first, it ends when the program has let all go.
    Process process_;

public:
    /// The user presses this button, or "Esc", in the dialog that says this.
    struct Answer {
        QString text;
        QString button;
    };

    /// With the answers to what it asks at its start. The barcode "4711" is typed already.
    explicit Editor(QList<Answer> answers);
    Editor() : Editor(QList<Answer>()) {}
    ~Editor();

    /// For the next dialog. One that nobody expects is a failure.
    void WillAnswer(const QString& text, const QString& button) { answers_.append({text, button}); }
    bool HasAnsweredAll() const { return answers_.isEmpty(); }
    /// From now on somebody else sees to the dialogs.
    void StopAnswering() { dialogTimer_.stop(); }
    void AnswerAgain() { dialogTimer_.start(); }

    /// The first visible widget of this kind that is meant; null without one.
    template <typename Widget, typename IsMeant>
    Widget* FindShown(const IsMeant& isMeant)
    {
        for (Widget* pWidget : panel.findChildren<Widget*>()) {
            if (pWidget->isVisible() && isMeant(*pWidget))
                return pWidget;
        }
        return nullptr;
    }
    /// The visible button with this hint.
    QAbstractButton* FindButton(const QString& hint);
    void Click(const QString& hint);
    void Press(Qt::Key key, Qt::KeyboardModifiers modifiers = Qt::NoModifier);
    /// What a reader of barcodes types, to whatever has the keyboard. The gap between two keys is in
    /// milliseconds. Quick fingers hold a key until the next is down.
    void Scan(const QString& code, const QString& end = "\r", unsigned long nGap = 10, bool bByHand = false);
    /// Here is no window manager that gives the keyboard back when a dialog ends.
    void Activate();
    /// With the left mouse button.
    static void Drag(QWidget* pWidget, const QPoint& from, const QPoint& to);
    /// In the list under this title.
    void ChooseFile(const QString& title, const QString& name);
    static void ChooseFile(const QWidget& browser, const QString& name);

    /// On the start screen: the workflow whose name has these words, or the one that is chosen already.
    void Start(const QString& workflow = {});
    /// At the first step.
    void TypeBarcode();
    /// Starts the chosen workflow, loads "upper.stl" and "lower.STL" and goes to the next step.
    void StartWithScans();
    /// The 3D view that is shown.
    Components::GLWidget* GetView();
    /// How much of the upper and of the lower half of the view is covered by the lit model, from 0 to 1.
    std::pair<double, double> GetLitHalves();

    /// What is on the screen. With VELMORA_PICTURES set, it is also in that folder.
    QImage TakePicture(const QString& name);

    MainPanel panel;

private:
    void AnswerDialog();
    /// One that is no message box; those that nobody expects are left to the test.
    void AnswerOwnDialog();

    QList<Answer> answers_;
    QTimer dialogTimer_;
};

/// That of an editor which has crashed. By default no process has its number.
void LeaveLock(const QString& path, qint64 nProcess = 2147483647);
/// The tab of the current step.
QWidget& GetShownTab();
/// For so many milliseconds, and until all is in its place. A step that has just been shown gets its room
/// from the inside out, one layout in each round, and a busy display still tells of the sizes that its views
/// had before.
void Settle(int nMilliseconds);
/// Lets the editor work until it is so; false after half a minute.
bool WaitFor(const std::function<bool()>& isSo);

} // namespace Kiru::Fixtures
