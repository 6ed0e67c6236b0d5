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
#include <QStackedWidget>

namespace Kiru::Components
{

using namespace Tabs;

TabsContainer::TabsContainer(QWidget*) : pStack_(new QStackedWidget(this))
{
    pStack_->addWidget(new QWidget(pStack_));

    const auto add = [this](auto* pTab) { tabs_[pTab->GetTabId()] = pTab; };
    add(new ImportSTLTab(pStack_, L"Import STL", TabId::ImportSTL));
    add(new PositioningTool(pStack_, L"Positioning model", TabId::Positioning));
    add(new CutByContourToolsTab(pStack_, L"Cut by contour", TabId::CutByContour));
    add(new AddSpoonToolsTab(pStack_, L"Add spoon", TabId::AddSpoon));
    add(new CutByPlaneToolsTab(pStack_, L"Cut by plane", TabId::CutByPlane));
    add(new AddHollowToolsTab(pStack_, L"Add hollow", TabId::AddHollow));
    add(new AddHolesToolsTab(pStack_, L"Add holes", TabId::AddHoles));
    add(new Add3DText(pStack_, L"Text 3D", TabId::Add3DText));
    add(new ExportPrintingsTab(pStack_, L"Export printings", TabId::ExportPrintings));
    add(new AddBaseToolsTab(pStack_, L"Add bases", TabId::AddBase));
    add(new MeasurementFBTab(pStack_, L"Measurement front back", TabId::MeasurementFB));
    add(new MeasurementMDTab(pStack_, L"Measurements mesial distal", TabId::MeasurementMD));
    add(new MeasurementsTab(pStack_, L"Measurements", TabId::Measurements));
    add(new MeasurementsTabSetup(pStack_, L"Measurements", TabId::MeasurementsSetup));
    add(new OcclusionTab(pStack_, L"Occlusion", TabId::Occlusion));
    add(new CuttingToolTab(pStack_, L"Cutting tool", TabId::CuttingTool));
    add(new ToothSegmentationTab(pStack_, L"Segmentation", TabId::ToothSegmentation));
    add(new ExportZEVTab(pStack_, L"Export ZEV", TabId::ExportZEV));
    add(new LoadBracketIpaTab(pStack_, L"Load brackets", TabId::LoadBracketIpa));
    add(new BracketPositioningIpaTab(pStack_, L"Position brackets", TabId::BracketPositioningIpa));
    add(new BracketAcceptingIpaTab(pStack_, L"Accepting brackets", TabId::BracketAcceptingIpa));
    add(new WaferGenerationIpaTab(pStack_, L"Generating JIGS", TabId::WaferGenerationIpa));
    add(new PlaneSectionsToolsTab(pStack_, L"Plane section", TabId::PlaneSections));
    add(new CheckJigsIpaTab(pStack_, L"Generating JIGS", TabId::CheckJigsIpa));
    add(new ExportJigsIpaTab(pStack_, L"Generating JIGS", TabId::ExportJigsIpa));
    add(new ModelGenerationThermalTab(pStack_, L"Thermal model", TabId::ModelGenerationThermal));
    add(new AlignersGeneratorTab(pStack_, L"Aligners", TabId::AlignersGenerator));
    add(new AlignersTabWidget(pStack_, L"Aligners", TabId::AlignersPlanning));
    add(new AlignersMergeTab(pStack_, L"Aligners", TabId::AlignersMerge));
    add(new AlignersSignTab(pStack_, L"Aligners", TabId::AlignersSign));
    add(new AlignersExportTab(pStack_, L"Aligners", TabId::AlignersExport));
    add(new AlignersCheckModelTab(pStack_, L"Aligners", TabId::AlignersCheckModel));

    for (const auto& [tabId, pTab] : tabs_)
        pStack_->addWidget(dynamic_cast<QWidget*>(pTab));
    pStack_->setCurrentIndex(0);
    // A stack is as high as its highest page, unless it is told to ignore that.
    const auto fitHeight = [this] {
        for (int i = 0; i < pStack_->count(); ++i)
            pStack_->widget(i)->setSizePolicy(QSizePolicy::Preferred, i == pStack_->currentIndex()
                                                                          ? QSizePolicy::Preferred
                                                                          : QSizePolicy::Ignored);
    };
    fitHeight();
    connect(pStack_, &QStackedWidget::currentChanged, this, fitHeight);

    auto* pLayout = new QHBoxLayout(this);
    pLayout->addWidget(pStack_);
    Controller::TabsController::GetInstance()->SetTabsContainer(this);
}

TabsContainer::~TabsContainer()
{
    Controller::TabsController::GetInstance()->SetTabsContainer(nullptr);
}

void TabsContainer::ShowTab(int tabId)
{
    if (TabPrototype* pTab = GetCurrentTab()) {
        // Or the keyboard would go to a field of the next tab, which keeps the keys of undo and of the steps.
        if (pTab->GetTabId() != tabId && pStack_->isAncestorOf(window()->focusWidget()))
            setFocus();
        pTab->RunBeforeHide();
    }
    if (tabId == TabId::Empty) {
        pStack_->setCurrentIndex(0);
    } else if (TabPrototype* pTab = GetTab(tabId)) {
        pStack_->setCurrentWidget(dynamic_cast<QWidget*>(pTab));
        pTab->RunAfterShow();
    }
}

Tabs::TabPrototype* TabsContainer::GetTab(int tabId) const
{
    const auto found = tabs_.find(tabId);
    return found == tabs_.end() ? nullptr : found->second;
}

Tabs::TabPrototype* TabsContainer::GetCurrentTab() const
{
    return dynamic_cast<Tabs::TabPrototype*>(pStack_->currentWidget());
}

} // namespace Kiru::Components
