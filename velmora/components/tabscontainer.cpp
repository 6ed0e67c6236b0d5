/*
 * Builds the work tabs once, keeps them as pages in one layout and leaves a single page visible,
 * picked by tab id. ShowTab is the way in: it calls RunBeforeHide on the tab that goes, has
 * ShowPage call Leave and swap the pages, then calls RunAfterShow on the tab that comes. pShown_
 * is the record of what is visible, and GetCurrentTab reads it, so the calls to the old tab have
 * to come before it changes. The container announces itself to TabsController once its tabs exist
 * and withdraws in the destructor.
 */
#include "velmora/components/tabscontainer.h"

#include "velmora/controller/tabscontroller.h"
#include "velmora/tabs/aligners/alignerscheckmodeltab.h"
#include "velmora/tabs/aligners/alignersexporttab.h"
#include "velmora/tabs/aligners/alignersgeneratortab.h"
#include "velmora/tabs/aligners/alignersmergetab.h"
#include "velmora/tabs/aligners/alignerssigntab.h"
#include "velmora/tabs/aligners/alignerstabwidget.h"
#include "velmora/tabs/bonding/bracketacceptingipatab.h"
#include "velmora/tabs/bonding/brackettabs.h"
#include "velmora/tabs/bonding/exportjigsipatab.h"
#include "velmora/tabs/bonding/modelgenerationthermaltab.h"
#include "velmora/tabs/bonding/wafergenerationipatab.h"
#include "velmora/tabs/checkjigsipatab.h"
#include "velmora/tabs/diagnostics/addbasetoolstab.h"
#include "velmora/tabs/diagnostics/exportzevtab.h"
#include "velmora/tabs/diagnostics/measurementstabs.h"
#include "velmora/tabs/diagnostics/occlusiontab.h"
#include "velmora/tabs/diagnostics/toothsegmentationtab.h"
#include "velmora/tabs/import/importstltab.h"
#include "velmora/tabs/positioningtool.h"
#include "velmora/tabs/print/add3dtext.h"
#include "velmora/tabs/print/addholestoolstab.h"
#include "velmora/tabs/print/addhollowtoolstab.h"
#include "velmora/tabs/print/addspoontoolstab.h"
#include "velmora/tabs/print/cutbycontourtoolstab.h"
#include "velmora/tabs/print/cutbyplanetoolstab.h"
#include "velmora/tabs/print/cuttingtooltab.h"
#include "velmora/tabs/print/exportprintingstab.h"
#include "velmora/tabs/print/planesectionstoolstab.h"
#include "velmora/tabs/tabid.h"

#include <QHBoxLayout>
#include <QTimer>

namespace Kiru::Components
{

using namespace Tabs;

// The plain widget made here is the empty page and is shown first. pShown_ has to stay declared
// before pEmpty_, which copies it.
TabsContainer::TabsContainer(QWidget*) : pShown_(new QWidget(this)), pEmpty_(pShown_)
{
    // Keyed by the id that the tab itself reports. Two tabs with one id would leave the first out
    // of the map, and so out of the layout that gives it its parent.
    const auto add = [this](auto* pTab) { tabs_[pTab->GetTabId()] = pTab; };
    add(new ImportSTLTab(nullptr, L"Import STL", TabId::ImportSTL));
    add(new PositioningTool(nullptr, L"Positioning model", TabId::Positioning));
    add(new CutByContourToolsTab(nullptr, L"Cut by contour", TabId::CutByContour));
    add(new AddSpoonToolsTab(nullptr, L"Add spoon", TabId::AddSpoon));
    add(new CutByPlaneToolsTab(nullptr, L"Cut by plane", TabId::CutByPlane));
    add(new AddHollowToolsTab(nullptr, L"Add hollow", TabId::AddHollow));
    add(new AddHolesToolsTab(nullptr, L"Add holes", TabId::AddHoles));
    add(new Add3DText(nullptr, L"Text 3D", TabId::Add3DText));
    add(new ExportPrintingsTab(nullptr, L"Export printings", TabId::ExportPrintings));
    add(new AddBaseToolsTab(nullptr, L"Add bases", TabId::AddBase));
    add(new MeasurementFBTab(nullptr, L"Measurement front back", TabId::MeasurementFB));
    add(new MeasurementMDTab(nullptr, L"Measurements mesial distal", TabId::MeasurementMD));
    add(new MeasurementsTab(nullptr, L"Measurements", TabId::Measurements));
    add(new MeasurementsTabSetup(nullptr, L"Measurements", TabId::MeasurementsSetup));
    add(new OcclusionTab(nullptr, L"Occlusion", TabId::Occlusion));
    add(new CuttingToolTab(nullptr, L"Cutting tool", TabId::CuttingTool));
    add(new ToothSegmentationTab(nullptr, L"Segmentation", TabId::ToothSegmentation));
    add(new ExportZEVTab(nullptr, L"Export ZEV", TabId::ExportZEV));
    add(new LoadBracketIpaTab(nullptr, L"Load brackets", TabId::LoadBracketIpa));
    add(new BracketPositioningIpaTab(nullptr, L"Position brackets", TabId::BracketPositioningIpa));
    add(new BracketAcceptingIpaTab(nullptr, L"Accepting brackets", TabId::BracketAcceptingIpa));
    add(new WaferGenerationIpaTab(nullptr, L"Generating JIGS", TabId::WaferGenerationIpa));
    add(new PlaneSectionsToolsTab(nullptr, L"Plane section", TabId::PlaneSections));
    add(new CheckJigsIpaTab(nullptr, L"Generating JIGS", TabId::CheckJigsIpa));
    add(new ExportJigsIpaTab(nullptr, L"Generating JIGS", TabId::ExportJigsIpa));
    add(new ModelGenerationThermalTab(nullptr, L"Thermal model", TabId::ModelGenerationThermal));
    add(new AlignersGeneratorTab(nullptr, L"Aligners", TabId::AlignersGenerator));
    add(new AlignersTabWidget(nullptr, L"Aligners", TabId::AlignersPlanning));
    add(new AlignersMergeTab(nullptr, L"Aligners", TabId::AlignersMerge));
    add(new AlignersSignTab(nullptr, L"Aligners", TabId::AlignersSign));
    add(new AlignersExportTab(nullptr, L"Aligners", TabId::AlignersExport));
    add(new AlignersCheckModelTab(nullptr, L"Aligners", TabId::AlignersCheckModel));

    auto* pLayout = new QHBoxLayout(this);
    // A low screen has no room to give away.
    const QMargins margins = pLayout->contentsMargins();
    pLayout->setContentsMargins(margins.left(), 0, margins.right(), 0);
    pLayout->addWidget(pShown_);
    for (const auto& [tabId, pTab] : tabs_) {
        auto* pPage = dynamic_cast<QWidget*>(pTab);
        // Pages that aren't hidden by hand would appear together with the container, all side by
        // side.
        pPage->hide();
        // The tabs were made without a parent; being added here makes them children of the
        // container, which deletes them.
        pLayout->addWidget(pPage);
    }
    // Last, so that whoever gets the container from the controller finds the map filled.
    Controller::TabsController::GetInstance()->SetTabsContainer(this);
}

TabsContainer::~TabsContainer()
{
    // The tabs are children and die later, in the base destructor, so the controller is told while
    // they still exist.
    Controller::TabsController::GetInstance()->SetTabsContainer(nullptr);
}

// For the id that is already shown, RunBeforeHide and RunAfterShow still run, but Leave doesn't,
// as ShowPage returns early.
void TabsContainer::ShowTab(int tabId)
{
    if (TabPrototype* pTab = GetCurrentTab()) {
        // Or the keyboard would go to a field of the next tab, which keeps the keys of undo and of the steps.
        if (pTab->GetTabId() != tabId && pShown_->isAncestorOf(window()->focusWidget()))
            setFocus();
        pTab->RunBeforeHide();
    }
    if (tabId == TabId::Empty) {
        ShowPage(pEmpty_);
    } else if (TabPrototype* pTab = GetTab(tabId)) {
        ShowPage(dynamic_cast<QWidget*>(pTab));
        pTab->RunAfterShow();
    }
    // What a page first needs, its style and its texts change: by then it has them.
    QTimer::singleShot(0, this, [this] { updateGeometry(); });
}

void TabsContainer::ShowPage(QWidget* pPage)
{
    if (pPage == pShown_)
        return;
    if (TabPrototype* pTab = GetCurrentTab())
        pTab->Leave();
    // Hidden before the other is shown, so that the layout never has to find room for both.
    pShown_->hide();
    pShown_ = pPage;
    pShown_->show();
}

Tabs::TabPrototype* TabsContainer::GetTab(int tabId) const
{
    const auto found = tabs_.find(tabId);
    return found == tabs_.end() ? nullptr : found->second;
}

Tabs::TabPrototype* TabsContainer::GetCurrentTab() const
{
    // The empty page is a plain QWidget, so the cast yields null for it without a comparison with
    // pEmpty_.
    return dynamic_cast<Tabs::TabPrototype*>(pShown_);
}

} // namespace Kiru::Components
