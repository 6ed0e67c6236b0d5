/*
 * Passes a page change on to the registered panel, and drops it without notice while none is
 * registered.
 */
#include "velmora/controller/mainpanelcontroller.h"

#include "velmora/shell/mainpanel.h"

namespace Kiru::Controller
{

MainPanelController* MainPanelController::GetInstance()
{
    static MainPanelController controller;
    return &controller;
}

void MainPanelController::SetScreen(Enums::ScreenEnum screen)
{
    if (pPanel_)
        pPanel_->SetScreen(screen);
}

} // namespace Kiru::Controller
