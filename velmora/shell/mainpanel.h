#pragma once

#include "velmora/controller/enums.h"
#include "velmora/controller/shellhooks.h"

#include <QMainWindow>
#include <QPointer>

class QStackedWidget;

namespace Kiru::Components
{
class EditorToolsWidget;
}

/// The main window: the start screen, or the workspace with a case.
class MainPanel : public QMainWindow
{
    Q_OBJECT

public:
    MainPanel();
    /// Closes the case.
    ~MainPanel() override;

    void SetScreen(Kiru::Enums::ScreenEnum screen);

protected:
    bool eventFilter(QObject* pWatched, QEvent* pEvent) override;
    void showEvent(QShowEvent* pEvent) override;
    void closeEvent(QCloseEvent* pEvent) override;

private:
    Kiru::Controller::ShellHooks hooks_;
    QStackedWidget* pScreens_;
    Kiru::Components::EditorToolsWidget* pStartScreen_;
    bool bAskedForAutosave_ = false;
    /// By the last click that wasn't the second one of a double click.
    QPointer<QWidget> pPressed_;
};
