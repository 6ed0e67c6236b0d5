#pragma once

#include "velmora/tabs/bonding/bondingtab.h"

namespace Kiru::Components
{
class MeasurementsDiagram;
}

namespace Kiru::Tabs
{

/// The chart in which brackets are chosen, to be corrected in the view, and accepted.
class BracketAcceptingIpaTab : public BondingTab
{
    Q_OBJECT

public:
    BracketAcceptingIpaTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;
    void UpdateGUI() override;

private slots:
    void AcceptSelectedBracket();
    void AcceptAllBrackets();

private:
    Geometry::StepLook GetLook() const override;

    Components::MeasurementsDiagram* pDiagram_;
};

} // namespace Kiru::Tabs
