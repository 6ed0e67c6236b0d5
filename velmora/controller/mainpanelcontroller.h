#pragma once

#include "velmora/controller/enums.h"

class MainPanel;

namespace Kiru::Controller
{

/// Switches the main window's page, where there is a main window.
class MainPanelController
{
public:
    static MainPanelController* GetInstance();

    /// The main window registers itself, and null when it ends.
    void SetMainPanel(MainPanel* pPanel) { pPanel_ = pPanel; }
    void SetScreen(Enums::ScreenEnum screen);

private:
    MainPanelController() = default;

    MainPanel* pPanel_ = nullptr;
};

} // namespace Kiru::Controller
