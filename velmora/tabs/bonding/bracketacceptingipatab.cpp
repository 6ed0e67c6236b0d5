/*
 * Embeds a measurements diagram in a bonding step and keeps the document, the views and the
 * diagram in line with what is chosen there. A choice in the diagram sets the bracket display mode
 * and then runs UpdateGUI, which refreshes the diagram as well. GetLook asks for that same mode,
 * with the brackets shown. Both accepting slots leave the work to the diagram.
 */
#include "velmora/tabs/bonding/bracketacceptingipatab.h"

#include "kiru/geometry/document/geometry.h"
#include "velmora/components/chart/measurementsdiagram.h"

#include <QVBoxLayout>

namespace Kiru::Tabs
{

using Components::MeasurementsDiagram;

BracketAcceptingIpaTab::BracketAcceptingIpaTab(QStackedWidget*, std::wstring title, int tabId)
    : BondingTab(std::move(title), tabId),
      pDiagram_(new MeasurementsDiagram(MeasurementsDiagram::Accepting, this))
{
    GetColumn()->addWidget(pDiagram_);
    // As after a click on the bracket itself, the keys are the bracket's.
    connect(pDiagram_, &MeasurementsDiagram::FieldChosen, this, [this] {
        if (GetDocument())
            GetDocument()->SetDisplayMode(Geometry::BracketDisplayMode);
        UpdateGUI();
    });
}

void BracketAcceptingIpaTab::RunAfterShow()
{
    BondingTab::RunAfterShow();
    SelectAllJaws();
    UpdateViews();
}

Geometry::StepLook BracketAcceptingIpaTab::GetLook() const
{
    Geometry::StepLook look = BondingTab::GetLook();
    look.bBracketsShown = true;
    look.nDisplayMode = Geometry::BracketDisplayMode;
    return look;
}

void BracketAcceptingIpaTab::RunBeforeHide()
{
    // Put back to no tooth before the base class hides the step, so that the tooth noted in the
    // document's parameters doesn't outlast it.
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->parameters.nBracketTooth = Geometry::GeometryObjectTypes::NoTooth;
    BondingTab::RunBeforeHide();
}

void BracketAcceptingIpaTab::UpdateGUI()
{
    BondingTab::UpdateGUI();
    pDiagram_->UpdateComponents();
}

void BracketAcceptingIpaTab::AcceptSelectedBracket()
{
    pDiagram_->AcceptBracket();
}

void BracketAcceptingIpaTab::AcceptAllBrackets()
{
    pDiagram_->AcceptAllBrackets();
}

} // namespace Kiru::Tabs
