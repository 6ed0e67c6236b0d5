/*
 * Cleans up the scans: faces marked by a contour or a brush are cut off, and further tools remove
 * loose parts, fill small holes, align edges and reduce the triangles. The marks are handled by
 * the document's Selection, which is taken up when the step is shown and put away when it is
 * hidden. The mode buttons decide its brush type, while the brush size is read back from it.
 * RunAutomatically and AutoTrash keep one order: loose parts, holes, the check of the teeth, and
 * the edges last.
 */
#include "velmora/tabs/print/cutbycontourtoolstab.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometryjob/gj_fillsmallholles.h"
#include "kiru/geometryjob/gj_smoothedges.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/workflow.h"

#include <QButtonGroup>
#include <QDoubleSpinBox>
#include <QGridLayout>
#include <QLabel>
#include <QPushButton>

#include <algorithm>

namespace Kiru::Tabs
{

using namespace Controller;

namespace
{

// The values are also the ids of the buttons in pModes_, which follow the order in which the
// constructor creates them. Change both together.
enum Mode { ContourMode = 0, BrushMode = 1 };

/// A loose part with fewer triangles is trash.
constexpr uint32_t SmallestPart = 10000;

} // namespace

CutByContourToolsTab::CutByContourToolsTab(QStackedWidget*, std::wstring title, int tabId)
    : PrintTab(std::move(title), tabId), pModes_(new QButtonGroup(this))
{
    using Tab = CutByContourToolsTab;
    AddJawChooser();

    auto* pMarking = new QHBoxLayout;
    for (QPushButton* pMode :
         {CreateButton(tr("Contour"), tr("Right-click points on the scan around what is to stay, and close "
                                         "the line by a double right click")),
          CreateButton(tr("Brush"), tr("Mark area by Brush"))}) {
        pMode->setCheckable(true);
        // The size is read before the button is added, so Contour gets the id 0 and Brush the id
        // 1, as in Mode.
        pModes_->addButton(pMode, pModes_->buttons().size());
        pMarking->addWidget(pMode, 1);
    }
    pModes_->button(ContourMode)->setChecked(true);
    pBrushSize_ = CreateSpinBox(0.1, 99.99, 1, 0.1, tr("Set brush Width"));
    pBrushSize_->setEnabled(false);
    pMarking->addWidget(new QLabel(tr("Brush size:"), this));
    pMarking->addWidget(pBrushSize_);
    GetColumn()->addLayout(pMarking);
    // idClicked comes from clicks and not from setChecked, so ShowModeOfMarks can switch the mode
    // without onTabChanged dropping the marks.
    connect(pModes_, &QButtonGroup::idClicked, this, &Tab::onTabChanged);
    connect(pBrushSize_, qOverload<double>(&QDoubleSpinBox::valueChanged), this, &Tab::SizeChanged);

    constexpr int Columns = 4;
    constexpr int PictureSize = 90;
    auto* pTools = new QGridLayout;
    const auto add = [&](const QString& text, const QString& hint, const QString& picture, auto slot) {
        // Translations have empty lines around the text, for which larger letters leave no room.
        QPushButton* pButton = CreateButton(text.trimmed(), hint, picture, PictureSize);
        pButton->setFixedHeight(100);
        // The count is the index of the next free cell. The sixth button finds a count of 5 and
        // lands in row 5 / 4 = 1, column 5 % 4 = 1.
        pTools->setColumnStretch(pTools->count() % Columns, 1);
        pTools->addWidget(pButton, pTools->count() / Columns, pTools->count() % Columns);
        connect(pButton, &QPushButton::clicked, this, slot);
    };
    add({}, tr("Cancel Selection"), "unselect", &Tab::ClearClicked);
    add({}, tr("Reverse Selection"), "invertselection", &Tab::InvertClicked);
    add({}, tr("Cut off Selected"), "removeselectedfaces", &Tab::RemoveClicked);
    add(tr("3D mesh\noptimization"), tr("Reduce the number of triangles"), {}, &Tab::OptimizeMesh);
    add({}, tr("Remove small not connected Objects"), "removesmallobject", &Tab::RemoveSmallObjects);
    add({}, tr("Align Edges"), "smoothedges", &Tab::SmoothEdges);
    // The teeth are checked only if the filling succeeded, and nothing further depends on the
    // answer here.
    add({}, tr("Fill small Holes"), "fillsmallholes", [this] {
        if (FillSmallHoles())
            AreTeethWhole();
    });
    add(tr(" \n \nAuto\nremove\ntrash\n \n "), tr("Remove small objects, fill small holes and align edges"),
        {}, &Tab::AutoTrash);
    GetColumn()->addLayout(pTools);
}

void CutByContourToolsTab::RunAfterShow()
{
    if (Geometry::Geometry* pDocument = GetDocument()) {
        // Has its counterpart in RunBeforeHide. The mode is chosen afterwards, by the marks that
        // the models have then.
        pDocument->GetSelection()->TakeUp();
        ShowModeOfMarks(*pDocument);
    }
    PrintTab::RunAfterShow();
}

void CutByContourToolsTab::ShowModeOfMarks(const Geometry::Geometry& document)
{
    const auto isAny = [&](const auto& has) { return std::ranges::any_of(document.vObjects, has); };
    const bool bContour =
        isAny([](const auto& pObject) { return !pObject->parameters.contourPoints.empty(); });
    // Contour points win over marked faces. With neither, the mode stays as the user left it.
    if (!bContour && !isAny([](const auto& pObject) { return !pObject->GetMarkedFaces().empty(); }))
        return;
    pModes_->button(bContour ? ContourMode : BrushMode)->setChecked(true);
    pBrushSize_->setEnabled(!bContour);
}

Geometry::StepLook CutByContourToolsTab::GetLook() const
{
    Geometry::StepLook look = PrintTab::GetLook();
    look.nStepTool = Geometry::FaceBrushTool;
    look.bMarkedFacesShown = true;
    return look;
}

void CutByContourToolsTab::FollowModels(Geometry::Geometry& document)
{
    Geometry::Selection& selection = *document.GetSelection();
    // The checked button decides the brush type, so a change of mode must check its button before
    // this runs.
    selection.SetBrushType(pModes_->checkedId() == BrushMode ? Geometry::SphereBrush
                                                             : Geometry::ContourBrush);
    // Without the blocker, setValue would call SizeChanged, which would write the radius back as
    // the box rounds and limits it.
    const QSignalBlocker silence(pBrushSize_);
    pBrushSize_->setValue(selection.GetBrushRadius());
}

void CutByContourToolsTab::RunBeforeHide()
{
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->GetSelection()->PutAway();
    PrintTab::RunBeforeHide();
}

QString CutByContourToolsTab::DescribeUnused()
{
    // While they are shown, they are at hand.
    return isVisible() ? QString() : DescribeMarksLeft();
}

bool CutByContourToolsTab::RunAutomatically()
{
    // Asked before anything is changed, so a refusal leaves the scans as they are.
    if (!MayDropMarks())
        return false;
    const ApplicationSettings& settings = *ApplicationSettings::GetInstance();
    // On a border that was smoothed before, a tooth that is whole may seem to be cut.
    if (settings.PrintingsAutoMode_AddForms && !AreScansLevel())
        return false;
    // The settings combine in the return below. With all three off the result is false and no
    // tooth is checked. With only bAlign on, the filling is skipped, the teeth are checked and
    // then the edges are smoothed. With bRemove alone, the check of the teeth decides. A failed
    // filling ends the run before the check.
    const bool bRemove = settings.PrintingsAutoMode_RemoveSmallObjects;
    const bool bFill = settings.PrintingsAutoMode_FillSmallHoles;
    const bool bAlign = settings.PrintingsAutoMode_AlignEdges;
    if (bRemove)
        RemoveSmallObjects();
    // A border that was smoothed hides where it ran.
    return (bRemove || bFill || bAlign) && (!bFill || FillSmallHoles()) && AreTeethWhole() &&
           (!bAlign || SmoothEdges());
}

// Also runs on a click on the mode that is already chosen, which drops the marks too.
void CutByContourToolsTab::onTabChanged(int nTabIndex)
{
    pBrushSize_->setEnabled(nTabIndex == BrushMode);
    if (nTabIndex == BrushMode)
        Utils::Log("Set cut by brush");
    if (Geometry::Geometry* pDocument = GetDocument()) {
        // With the marks goes a contour that was begun, which keeps the other jaw hidden.
        pDocument->GetSelection()->TakeMarkedFaces(true, true);
        // Hands the new brush type to the selection, after the marks of the old mode are gone.
        FollowModels(*pDocument);
    }
    UpdateViews();
}

void CutByContourToolsTab::SizeChanged(double value)
{
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->GetSelection()->SetBrushRadius(static_cast<float>(value));
}

void CutByContourToolsTab::ClearClicked()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    const ApplyToController* pJaws = ApplyToController::GetInstance();
    // Only the chosen jaws lose their marks here, whereas a change of mode clears both.
    pDocument->GetSelection()->TakeMarkedFaces(pJaws->IsMaxillaApplied(), pJaws->IsMandibleApplied());
    pDocument->UnselectObject();
    UpdateViews();
}

void CutByContourToolsTab::InvertClicked()
{
    const ApplyToController* pJaws = ApplyToController::GetInstance();
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->GetSelection()->InvertMarkedFaces(pJaws->IsMaxillaApplied(), pJaws->IsMandibleApplied());
}

void CutByContourToolsTab::RemoveClicked()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    // Stops before anything is touched, so the marks and the shown objects stay as they are.
    if (!pDocument->GetSelection()->HasFacesToRemove())
        return ReportFailure(tr("Nothing is selected on the chosen jaws that could be cut off. Close a "
                                "contour by a double right click."));
    pDocument->GetSelection()->RemoveSelectedFaces();
    // A contour keeps the other jaw hidden, so once the cut is made both are shown again.
    pDocument->ShowAllObjects();
    pDocument->UnselectObject();
    UpdateViews();
}

void CutByContourToolsTab::RemoveSmallObjects()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    pDocument->RemoveSmallObjects(SmallestPart);
    pDocument->UnselectObject();
    UpdateViews();
}

// Job must be constructible from the document and have a pHistorySet. As the template is defined
// here, it can be instantiated only in this .cpp.
template <typename Job>
bool CutByContourToolsTab::RunCleanUp(const QString& label)
{
    Job job(GetDocument());
    const bool bDone = ChangeModels(job, label);
    // Does not depend on bDone: what a failed job recorded can still be undone. A job without a
    // set adds no undo step.
    if (job.pHistorySet)
        History::HistoryStack::Instance()->AddSet(std::move(job.pHistorySet));
    return bDone;
}

bool CutByContourToolsTab::FillSmallHoles()
{
    return RunCleanUp<Geometry::GJ_FillSmallHolles>(tr("Filling small holes..."));
}

bool CutByContourToolsTab::AreTeethWhole()
{
    // Without a document or a chosen jaw the list stays empty, no fault is found and the result is
    // true.
    std::vector<const Geometry::GeometryObject*> scans;
    const Geometry::Geometry* pDocument = GetDocument();
    for (size_t i = 0; pDocument && i < pDocument->vObjects.size(); ++i) {
        if (Geometry::GeometryJob::IsApplied(*pDocument->vObjects[i]))
            scans.push_back(pDocument->vObjects[i].get());
    }
    // Sized beforehand, so each call writes only its own element and needs no lock. The faults
    // then come in the order of the scans, whichever is finished first.
    std::vector<QStringList> found(scans.size());
    Utils::ForBlocks(found.size(), 1,
                     [&](size_t i, size_t) { found[i] = Geometry::DescribeHolesInTeeth(*scans[i]); });
    QStringList faults;
    for (const QStringList& lines : found)
        faults << lines;
    if (faults.isEmpty())
        return true;
    // Where the whole scan is wrong, its holes are no more than a sign of that.
    const QString wrong = Geometry::DescribeWrongScans(scans);
    // Faults do not fail the check by themselves: the answer of MayPass is the result.
    return MayPass(wrong.isEmpty() ? faults : QStringList(wrong));
}

bool CutByContourToolsTab::SmoothEdges()
{
    return RunCleanUp<Geometry::GJ_SmoothEdges>(tr("Align edges..."));
}

void CutByContourToolsTab::AutoTrash()
{
    // Takes the same steps as RunAutomatically, but without asking the settings which of them are
    // wanted.
    if (!MayDropMarks())
        return;
    // The early return stands above this line. One placed between here and the last line would
    // leave the workflow switched off.
    Workflow::GetInstance()->SetEnabled(false);
    RemoveSmallObjects();
    // If the filling fails or the teeth don't pass, the edges stay as they are, but the workflow
    // is switched on again.
    if (FillSmallHoles() && AreTeethWhole())
        SmoothEdges();
    Workflow::GetInstance()->SetEnabled(true);
}

void CutByContourToolsTab::OptimizeMesh()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (pDocument && !pDocument->OptimizeAllMeshes())
        ReportFailure(ToolTab::tr("There is not enough memory."));
    // Also reached after a failure, so the views show whatever state the meshes are in.
    UpdateViews();
}

} // namespace Kiru::Tabs
