/*
 * Lists the objects of a case so that they can be shown, hidden or looked through one by one. A
 * choice in the list sets the slider to that object's transparency, and moving the slider writes
 * it back to the object. Objects that were visible when the step began are kept in found_ and made
 * visible again when it ends. Slots without a control of their own switch jaws, bases and wafers
 * or run trials on the mesh.
 */
#include "velmora/tabs/checkjigsipatab.h"

#include "kiru/components/controls/slider.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/settings/applicationsettings.h"
#include "velmora/components/objectlist.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/bonding/bondingtab.h"

#include <QBoxLayout>
#include <QLabel>
#include <QToolBar>

#include <algorithm>
#include <cmath>
#include <iterator>
#include <utility>

namespace Kiru::Tabs
{

using Geometry::GeometryObject;

namespace
{

/// Of the trials: a threshold of concavity, and the rings around a vertex.
constexpr float Threshold = 0.3f;
constexpr float Rings = 2;

} // namespace

CheckJigsIpaTab::CheckJigsIpaTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId), pObjects_(new Components::ObjectList(this)),
      pTransparency_(new Components::Slider(Qt::Horizontal, this))
{
    const ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    auto* pBar = new QToolBar(this);
    pBar->setIconSize({32, 32});
    pTransparentJigs_ = pBar->addAction(
        QIcon(QString::fromStdWString(pSettings->GetLayoutResourcePath(L"motion.png"))), tr("JIGS"));
    // The action stays out of sight, but ShowTransparentJigsClicked reads its tick, so it has to
    // exist.
    pTransparentJigs_->setCheckable(true);
    pTransparentJigs_->setVisible(false);
    connect(pTransparentJigs_, &QAction::triggered, this, &CheckJigsIpaTab::ShowTransparentJigsClicked);
    pBar->hide();

    AddHint(pObjects_, tr("The objects of the case; those with a tick are shown"));
    pObjects_->setMinimumHeight(340);
    AddHint(pTransparency_, tr("Lets you look through the chosen object"));
    // What can't be seen at all isn't found again.
    pTransparency_->setRange(0, 90);
    auto* pRow = new QHBoxLayout;
    pRow->addWidget(new QLabel(tr("Transparency"), this));
    pRow->addWidget(pTransparency_, 1);
    GetColumn()->addWidget(pBar);
    GetColumn()->addWidget(pObjects_);
    GetColumn()->addLayout(pRow);
    connect(pObjects_, &Components::ObjectList::ChoiceChanged, this, &CheckJigsIpaTab::ShowTransparency);
    connect(pTransparency_, &Components::Slider::valueChanged, this, &CheckJigsIpaTab::SetTransparency);
}

void CheckJigsIpaTab::RunAfterShow()
{
    ToolTab::RunAfterShow();
    // Only what is visible now is noted, so RunBeforeHide leaves alone what was hidden from the
    // start. It also empties found_, so that the next showing begins a new list.
    if (const Geometry::Geometry* pDocument = GetDocument())
        std::ranges::copy_if(pDocument->vObjects, std::back_inserter(found_),
                             [](const auto& pObject) { return pObject->parameters.visible; });
    // What was chosen in it before there were wafers doesn't count.
    pObjects_->clear();
    pObjects_->UpdateObjectsList();
}

void CheckJigsIpaTab::RunBeforeHide()
{
    // What was hidden to look behind it is exported all the same.
    for (const Geometry::GeometryObjectRef& pObject : std::exchange(found_, {}))
        pObject->parameters.visible = true;
    ToolTab::RunBeforeHide();
}

void CheckJigsIpaTab::AfterUndoRedo()
{
    ToolTab::AfterUndoRedo();
    // Undo and redo can change which objects there are and which are shown, so the list is filled
    // again.
    pObjects_->UpdateObjectsList();
}

void CheckJigsIpaTab::ShowTransparency()
{
    const GeometryObject* pObject = pObjects_->GetChosenObject();
    pTransparency_->setEnabled(pObject);
    // Without this, setting the slider would come back through SetTransparency and write the
    // rounded value into an object that was merely chosen. An alpha of 0.25 puts the slider at 75;
    // with no object it goes to 0 and is disabled.
    const QSignalBlocker silence(pTransparency_);
    pTransparency_->setValue(pObject ? static_cast<int>(std::lround(100 * (1 - pObject->parameters.colour.a)))
                                     : 0);
}

void CheckJigsIpaTab::SetTransparency(int nPercent, bool bAddHistory)
{
    // The reverse of ShowTransparency: 75 gives an alpha of 0.25. As the slider ends at 90, it
    // can't bring the alpha below 0.1.
    if (GeometryObject* pObject = pObjects_->GetChosenObject())
        pObject->SetAlpha(1 - static_cast<float>(nPercent) / 100, bAddHistory);
    UpdateViews();
}

// The type of the running workflow decides: the diagnostics get the setup model, any other
// workflow the one that the bonding steps find.
Geometry::Geometry* CheckJigsIpaTab::FindModel() const
{
    // In the diagnostics it shows the teeth that were cut out.
    return Controller::Workflow::GetInstance()->GetType() == Controller::WorkflowDiagnostics
               ? FindSetupModel()
               : BondingTab::FindBracketModel();
}

void CheckJigsIpaTab::ShowJaws(bool bMaxilla, bool bMandible)
{
    Components::GLWidget* pView = Controller::ViewsController::GetInstance()->GetFirstGLWidget();
    if (!GetDocument() || !pView)
        return;
    // This changes what is visible without going through the list, so its ticks have to be brought
    // up to date afterwards.
    pView->SetJawsVisible(bMaxilla, bMandible);
    pView->update();
    pObjects_->UpdateObjectsList();
}

void CheckJigsIpaTab::ShowBasesClicked()
{
    if (GetDocument())
        GetDocument()->SetBaseClipping(!GetDocument()->parameters.bBaseClipping);
}

void CheckJigsIpaTab::ShowTransparentJigsClicked()
{
    if (!GetDocument())
        return;
    for (GeometryObject* pObject : GetDocument()->vObjects) {
        // Every wafer gets the same alpha, 0.5 or 1, in place of what the slider may have given
        // it, and nothing goes into the history.
        if (GeometryObject::IsWafer(pObject->typeCode))
            pObject->SetAlpha(pTransparentJigs_->isChecked() ? 0.5f : 1.0f, false);
    }
}

void CheckJigsIpaTab::Test()
{
    if (GeometryObject* pObject = GetDocument() ? GetDocument()->GetSelectedObject() : nullptr)
        pObject->SingleToothSegmentationTest(Threshold);
}

void CheckJigsIpaTab::TestAux()
{
    Geometry::Geometry* pDocument = GetDocument();
    const GeometryObject* pObject = pDocument ? pDocument->GetSelectedObject() : nullptr;
    if (!pObject)
        return;
    // Both settings stay as they are after the trial; nothing in this step takes them back.
    pDocument->bVertexColoursShown = true;
    pDocument->nColourMode = Geometry::Geometry::AnyColours;
    pObject->SendAuxTestValues(Threshold);
}

// The loop runs over a copy of the list, because an object added to vObjects on the way could
// invalidate the iterators. Objects that are added meanwhile aren't visited.
void CheckJigsIpaTab::SegmentTest()
{
    if (!GetDocument())
        return;
    // It adds to the objects.
    for (GeometryObject* pObject : std::vector(GetDocument()->vObjects))
        pObject->ExtractBracketNeighbourhoods();
}

void CheckJigsIpaTab::Color()
{
    if (GeometryObject* pObject = GetDocument() ? GetDocument()->GetSelectedObject() : nullptr)
        pObject->ColorCurvedVertices(Threshold, Rings);
}

} // namespace Kiru::Tabs
