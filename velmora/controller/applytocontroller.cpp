/*
 * Keeps one shared record of the jaws at hand and the jaws selected; new availability resets the
 * selection to match.
 */
#include "velmora/controller/applytocontroller.h"

#include "velmora/controller/workflow.h"

namespace Kiru::Controller
{

ApplyToController* ApplyToController::GetInstance()
{
    static ApplyToController controller;
    return &controller;
}

void ApplyToController::SelectJaws(ApplyToJaws jaws, bool bActivate)
{
    // A value outside the enum, say 7, counts as ApplyToNone.
    const bool bKnown = jaws == ApplyToBothJaws || jaws == ApplyToMaxilla || jaws == ApplyToMandible;
    selected_ = bKnown ? jaws : ApplyToNone;
    if (bActivate)
        Workflow::GetInstance()->ActivateCurrentStep();
}

ApplyToJaws ApplyToController::GetAvailableJaws() const
{
    if (bMaxilla_)
        return bMandible_ ? ApplyToBothJaws : ApplyToMaxilla;
    return bMandible_ ? ApplyToMandible : ApplyToNone;
}

void ApplyToController::SetAvailableJaws(bool bMaxilla, bool bMandible)
{
    bMaxilla_ = bMaxilla;
    bMandible_ = bMandible;
    // A case with only a mandible ends up with ApplyToMandible selected. The step isn't activated
    // here.
    SelectJaws(GetAvailableJaws(), false);
}

void ApplyToController::ClearAvailableJaws()
{
    bMaxilla_ = false;
    bMandible_ = false;
}

} // namespace Kiru::Controller
