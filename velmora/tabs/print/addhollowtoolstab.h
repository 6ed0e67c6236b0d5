/*
 * A print step with one number, the wall thickness, and one main button.
 */
#pragma once

#include "velmora/tabs/print/printtab.h"

namespace Kiru::Tabs
{

/// Hollows the models, to save material.
class AddHollowToolsTab : public PrintTab
{
    Q_OBJECT

public:
    AddHollowToolsTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void AfterUndoRedo() override { FollowUndoInCavity(); }
    bool RunAutomatically() override;

public slots:
    // The button uses the default, while RunAutomatically passes true, which is handed on to the
    // job.
    bool CreateHollow(bool bUnattended = false);
    void ThicknessChanged(double value);

private:
    Geometry::StepLook GetLook() const override;
    void FollowNumbers() override;

    QDoubleSpinBox* pThickness_;
};

} // namespace Kiru::Tabs
