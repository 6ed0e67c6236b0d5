/*
 * Keeps tooltip texts for widgets and actions and applies them all whenever an entry or the
 * visibility changes. Switching off only blanks the tooltips, since the texts stay in the maps for
 * the next switch-on.
 */
#include "velmora/controller/hintscontroller.h"

#include "kiru/settings/applicationsettings.h"

#include <QAction>
#include <QWidget>

namespace Kiru::Controller
{

HintsController* HintsController::GetInstance()
{
    static HintsController controller;
    return &controller;
}

HintsController::HintsController() : bShown_(ApplicationSettings::GetInstance()->ShowToolTips) {}

void HintsController::AddHint(QWidget* pWidget, const QString& text)
{
    if (!pWidget)
        return;
    // The map stores a bare pointer, so it must lose its entry before Apply could touch a dead
    // widget. Only a new key connects, as a repeated call would otherwise add a second handler.
    if (widgetHints_.insert_or_assign(pWidget, text).second)
        QObject::connect(pWidget, &QObject::destroyed, [this, pWidget] { widgetHints_.erase(pWidget); });
    Apply();
}

void HintsController::AddActionHint(QAction* pAction, const QString& text)
{
    if (!pAction)
        return;
    if (actionHints_.insert_or_assign(pAction, text).second)
        QObject::connect(pAction, &QObject::destroyed, [this, pAction] { actionHints_.erase(pAction); });
    Apply();
}

void HintsController::ShowHints()
{
    bShown_ = true;
    Apply();
}

void HintsController::HideHints()
{
    bShown_ = false;
    Apply();
}

void HintsController::Apply() const
{
    for (const auto& [pWidget, text] : widgetHints_)
        pWidget->setToolTip(bShown_ ? text : QString());
    for (const auto& [pAction, text] : actionHints_)
        pAction->setToolTip(bShown_ ? text : QString());
}

} // namespace Kiru::Controller
