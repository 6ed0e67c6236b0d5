/*
 * Builds bases under the models, all at once with the main button or step by step with hidden
 * ones, and lets the user move the back plane on a scroll bar. All these ways end in Build, which
 * runs the chosen steps on the document's holder, brings the step up to date and reports the
 * outcome. The position of the plane belongs to the holder: the bar writes it through
 * RefreshCutPlanes and is set from it in UpdateGUI with its signals blocked, so that the two don't
 * drive each other.
 */
#include "velmora/tabs/diagnostics/addbasetoolstab.h"

#include "kiru/components/controls/myscrollbar.h"
#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/settings/applicationsettings.h"
#include "velmora/controller/viewscontroller.h"

#include <QButtonGroup>
#include <QPushButton>
#include <QVBoxLayout>

#include <cmath>
#include <cstdlib>
#include <utility>
#include <vector>

namespace Kiru::Tabs
{

namespace
{

// A scroll bar knows only whole numbers, so positions are scaled: 2500 on the bar is 2.5 mm, and
// ends of 10000 to each side are 10 mm.
constexpr int StepsPerMillimetre = 1000;
/// Of the back plane, to each side.
constexpr int FarthestBack = 10 * StepsPerMillimetre;

} // namespace

AddBaseToolsTab::AddBaseToolsTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId), pBack_(new Components::MyScrollBar(this))
{
    AddJawChooser();
    QPushButton* pAddBase =
        CreateMainButton(tr("Add base ( 1- 5 )"), tr("Process full base creation"), "form");
    connect(pAddBase, &QPushButton::clicked, this, &AddBaseToolsTab::AddBase);
    GetColumn()->addWidget(pAddBase);

    pBack_->setOrientation(Qt::Horizontal);
    pBack_->setRange(-FarthestBack, FarthestBack);
    pBack_->setSingleStep(StepsPerMillimetre / 10);
    pBack_->setPageStep(StepsPerMillimetre);
    pBack_->setFocusPolicy(Qt::TabFocus);
    pBack_->setStyleSheet(
        "QScrollBar:horizontal{ background: QLinearGradient(x1 : 0, y1 : 0, x2 : 0, y2 : 1, "
        "stop : 0.0 #8B008B, stop: 0.2 #8B008B, stop: 1 #8B008B);}");
    AddHint(pBack_, tr("Position of the back plane"));
    connect(pBack_, &QScrollBar::valueChanged, this, &AddBaseToolsTab::RefreshCutPlanes);
    connect(pBack_, &QScrollBar::sliderPressed, this, [this] { bBackGoesOn_ = false; });
    GetColumn()->addWidget(pBack_);
    CreateHiddenControls();
}

void AddBaseToolsTab::CreateHiddenControls()
{
    auto* pTools = new QButtonGroup(this);
    pTools->addButton(CreateButton({}, tr("New base cut off line by the plane"), "base_by_plane"), PlaneTool);
    pTools->addButton(CreateButton({}, tr("New base cut off line editable by points"), "base_by_contour"),
                      ContourTool);
    for (QAbstractButton* pTool : pTools->buttons()) {
        pTool->setCheckable(true);
        pTool->hide();
    }
    // setChecked doesn't emit idClicked, so the step starts with the plane tool without running
    // onToolChanged.
    pTools->button(PlaneTool)->setChecked(true);
    connect(pTools, &QButtonGroup::idClicked, this, &AddBaseToolsTab::onToolChanged);

    const auto addStep = [this](const QString& text, const QString& hint, void (AddBaseToolsTab::*slot)()) {
        QPushButton* pButton = CreateButton(text, hint);
        connect(pButton, &QPushButton::clicked, this, slot);
        pButton->hide();
        return pButton;
    };
    // The only step button that is kept, because onToolChanged changes its text with the tool.
    pCutUp_ = addStep(tr("1 - Cut by yellow"), tr("Cut the model by created contour only"),
                      &AddBaseToolsTab::CutUp);
    addStep(tr("2 - Extrude"), tr("Extrude the models only"), &AddBaseToolsTab::Extrude);
    addStep(tr("3 - Cut back"), tr("Cut by back plane only"), &AddBaseToolsTab::CutBack);
    addStep(tr("4 - Add base"), tr("Add bases only"), &AddBaseToolsTab::Base);
    addStep(tr("5 - Close bases"), tr("Close bases only"), &AddBaseToolsTab::CloseHoles);
}

void AddBaseToolsTab::RunAfterShow()
{
    ToolTab::RunAfterShow();
    if (Geometry::Geometry* pDocument = GetDocument()) {
        Geometry::CaseHolder& holder = pDocument->GetHolder();
        holder.GetJaw(true).fWidth = holder.GetJaw(false).fWidth = 1;
        holder.FollowModels();
        holder.UpdateHolderClipPlanes();
        const int nBack = static_cast<int>(holder.GetJaw(true).fBackPosition * StepsPerMillimetre);
        // The bar is centred on zero unless the plane lies beyond its ends. At 4 mm it runs from
        // -10 to 10 mm; at 12 mm it runs from 2 to 22 mm, so that the plane stays within reach on
        // both sides.
        const int nMiddle = std::abs(nBack) > FarthestBack ? nBack : 0;
        // A new range can force the value to change, and the signal would then move the plane.
        // UpdateGUI below sets the bar to the true position.
        const QSignalBlocker silence(pBack_);
        pBack_->setRange(nMiddle - FarthestBack, nMiddle + FarthestBack);
    }
    UpdateGUI();
}

Geometry::StepLook AddBaseToolsTab::GetLook() const
{
    Geometry::StepLook look = ToolTab::GetLook();
    look.bContourEditing = true;
    return look;
}

void AddBaseToolsTab::FollowModels(Geometry::Geometry& document)
{
    // The quads are as large as the models.
    document.GetHolder().CalculaterHolderClipPlanes();
}

bool AddBaseToolsTab::HasUnusedChange()
{
    return GetDocument()->GetHolder().AreMovedSinceBuilt();
}

bool AddBaseToolsTab::RunAutomatically()
{
    // With the setting off, AddBase isn't even called. True means that the bases were built and
    // there was nothing to remark.
    return ApplicationSettings::GetInstance()->PrintingsAutoMode_AddForms && AddBase();
}

void AddBaseToolsTab::UpdateGUI()
{
    const Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    // A click can put the plane beyond the ends of the bar.
    const QSignalBlocker silence(pBack_);
    // Rounded rather than cut off, so that 2.4996 mm gives 2500 and not 2499. If the position is
    // beyond the range, the bar stops at its end while the holder keeps its own value.
    pBack_->setValue(static_cast<int>(
        std::lround(pDocument->GetHolder().GetJaw(true).fBackPosition * StepsPerMillimetre)));
}

bool AddBaseToolsTab::Build(const Geometry::HolderSteps& steps)
{
    Geometry::Geometry* pDocument = GetDocument();
    std::wstring message;
    // Having no document counts as built, so nothing is reported as a failure then.
    const bool bBuilt = !pDocument || pDocument->GetHolder().BuildHolder(steps, message);
    // A base is wider than the views were.
    if (bBuilt && steps.bAddBase)
        Controller::ViewsController::GetInstance()->ResetCurrentView();
    if (!bBuilt)
        NoteFailure();
    FollowCase();
    const QString reason = QString::fromStdWString(message);
    if (!bBuilt)
        ReportFailure((tr("The bases could not be added.") + "\n" + reason).trimmed());
    else if (!reason.isEmpty())
        ReportRemark(tr("Look at the new models before you go on.") + "\n" + reason);
    // Stricter than bBuilt: models that came with a message are to be looked at first, so neither
    // the automatic run nor the change to the contour tool goes on from them.
    return bBuilt && message.empty();
}

bool AddBaseToolsTab::AddBase()
{
    const QStringList rest = FindRestOfTeeth();
    if (!rest.isEmpty()) {
        // Of wrong scans, the job tells.
        const Geometry::Geometry& document = *GetDocument();
        const std::vector<const Geometry::GeometryObject*> jaws(document.vObjects.begin(),
                                                                document.vObjects.end());
        // Teeth that are left over stop the build only if the scans are in order and MayPass
        // refuses. With wrong scans MayPass isn't called at all, so the user gets the job's own
        // message instead of a question about teeth.
        if (Geometry::DescribeWrongScans(jaws).isEmpty() && !MayPass(rest))
            return false;
    }
    return Build(Geometry::HolderSteps::All());
}

void AddBaseToolsTab::CutUp()
{
    // The single steps go straight to Build, without the check for teeth left over that AddBase
    // makes.
    Build({.bCutUp = true});
}

void AddBaseToolsTab::Extrude()
{
    Build({.bExtrude = true});
}

void AddBaseToolsTab::CutBack()
{
    Build({.bCutBack = true});
}

void AddBaseToolsTab::Base()
{
    Build({.bAddBase = true});
}

void AddBaseToolsTab::CloseHoles()
{
    Build({.bCloseHoles = true});
}

void AddBaseToolsTab::RefreshCutPlanes(int nPosition)
{
    // Pressing the slider sets bBackGoesOn_ to false, and the first move after that sets it to
    // true again. Three moves in one drag thus pass false, true, true, which marks the later ones
    // as parts of the same movement.
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->GetHolder().SetBackPosition(static_cast<float>(nPosition) / StepsPerMillimetre,
                                               std::exchange(bBackGoesOn_, true));
    ShowUnused();
}

void AddBaseToolsTab::onToolChanged(int nTool)
{
    pCutUp_->setText(nTool == PlaneTool ? tr("Cut by yellow") : tr("Cut by contour"));
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    Geometry::Selection& brush = *pDocument->GetSelection();
    // The plane tool needs no build: it puts the brush away and turns contour editing on. For the
    // contour tool, Build runs first with no step named, and the brush is enabled only if that
    // succeeds without a message.
    if (nTool == PlaneTool) {
        brush.DisableBrush();
        pDocument->SetContourEditing(true);
    } else if (Build({})) {
        brush.EnableBrush();
        brush.SetBrushType(Geometry::ContourBrush);
    }
}

} // namespace Kiru::Tabs
