#pragma once

#include "velmora/controller/enums.h"
#include "velmora/controller/shellhooks.h"

#include <QMainWindow>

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
    void showEvent(QShowEvent* pEvent) override;
    void closeEvent(QCloseEvent* pEvent) override;

private:
    Kiru::Controller::ShellHooks hooks_;
    QStackedWidget* pScreens_;
    Kiru::Components::EditorToolsWidget* pStartScreen_;
    bool bAskedForAutosave_ = false;
};
