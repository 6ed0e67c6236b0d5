/*
 * Turns limits for movement, rotation and stripping into the steps of the plan, and lets a slider
 * move the teeth between the initial and final position. The step counts follow the boxes while
 * the user types; the plan itself changes only in CreateSteps. CompareLimits marks an existing
 * plan as outdated while the boxes differ from its limits, and as valid again once they agree.
 * Typed stripping goes into the document at once, unlike the other two limits, so strippingOfPlan_
 * remembers the planned value until steps are created or the boxes are reloaded.
 */
#include "velmora/tabs/aligners/alignersgeneratortab.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/components/controls/doublespinbox.h"
#include "kiru/components/controls/slider.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/progressfactory/progressfactory.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"

#include <QGridLayout>
#include <QGroupBox>
#include <QLabel>
#include <QMessageBox>
#include <QPushButton>

#include <algorithm>
#include <cmath>
#include <utility>

namespace Kiru::Tabs
{

using Components::DoubleSpinBox;

AlignersGeneratorTab::AlignersGeneratorTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId), pUpperSteps_(new QLabel(this)), pLowerSteps_(new QLabel(this))
{
    auto* pSetUp = new QGroupBox(tr("Setup"), this);
    auto* pWay = new Components::Slider(Qt::Horizontal, this);
    // The member is a plain QSlider, but the connection below needs the derived type, whose
    // valueChanged also delivers the bool that the slot takes.
    pWay_ = pWay;
    pWay->setObjectName("thiccslider");
    // The value goes to SetStage unscaled and is read back from nDocumentBlend, so this range has
    // to match the one that the document uses.
    pWay->setRange(0, 1000);
    pWay->setPageStep(100);
    AddHint(pWay, tr("Move the teeth from their initial to their final position"));
    auto* pEnds = new QGridLayout(pSetUp);
    pEnds->addWidget(new QLabel(tr("Initial position")), 0, 0);
    pEnds->addWidget(new QLabel(tr("Final position")), 0, 2, Qt::AlignRight);
    pEnds->addWidget(pWay, 1, 0, 1, 3);
    GetColumn()->addWidget(pSetUp);
    connect(pWay, &Components::Slider::valueChanged, this,
            &AlignersGeneratorTab::SetupStepSliderValueChangedSlot);

    auto* pLimits = new QGroupBox(tr("Aligners parameters"), this);
    auto* pGrid = new QGridLayout(pLimits);
    int nRow = 0;
    // Adds one row with label and box. The default is set before the signal is connected, so it
    // can't reach a slot that compares all three boxes while some of them don't exist yet.
    const auto addLimit = [&](const QString& label, double fValue, double fStep, auto pSlot) {
        auto* pBox = new DoubleSpinBox(this);
        pBox->setSingleStep(fStep);
        pBox->SetValue(fValue);
        AddHint(pBox, label);
        pGrid->addWidget(CreateLabel(label, pBox), nRow, 0);
        pGrid->addWidget(pBox, nRow++, 1);
        connect(pBox, &DoubleSpinBox::valueChanged, this, pSlot);
        return pBox;
    };
    pMove_ = addLimit(tr("Maximal move per step [mm]"), 0.25, 0.05,
                      &AlignersGeneratorTab::valueChangedSetupSpinBox);
    pRotation_ = addLimit(tr("Maximal rotation per step [") + QChar(0xB0) + "]", 2, 0.05,
                          &AlignersGeneratorTab::valueChangedSetupSpinBox);
    pStripping_ =
        addLimit(tr("Maximal stripping [mm]"), 0.2, 0.1, &AlignersGeneratorTab::strippingValueChanged);
    for (QLabel* pLabel : {new QLabel(tr("Aligners steps:")), pUpperSteps_, pLowerSteps_})
        pGrid->addWidget(pLabel, nRow++, 0, 1, 2);

    // Side by side they would be wider than the panel.
    QPushButton* pCreate = CreateMainButton(tr("Create steps"), tr("Create steps"), "generate_aligners", 100);
    GetColumn()->addWidget(pLimits);
    pNotice_ = AddNotice();
    GetColumn()->addWidget(pCreate);
    connect(pCreate, &QPushButton::clicked, this, &AlignersGeneratorTab::CreateAligners);
}

void AlignersGeneratorTab::RunAfterShow()
{
    ToolTab::RunAfterShow();
    if (Geometry::Geometry* pDocument = GetDocument()) {
        pDocument->ShowTeethAndGingiva();
        pDocument->GetAligners().CalculateTeethPlacement(true, true, nullptr, false);
        pDocument->ObjectAppearanceChanged();
    }
    ShowLimitsOfCase();
    UpdateViews();
}

Geometry::StepLook AlignersGeneratorTab::GetLook() const
{
    Geometry::StepLook look = ToolTab::GetLook();
    look.bStageLock = true;
    return look;
}

void AlignersGeneratorTab::AfterUndoRedo()
{
    ToolTab::AfterUndoRedo();
    // The plan may have gained or lost stages through the undo, so the names are renewed before
    // the boxes and counts are read from the case again.
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->GetAligners().RecalculateStageNames();
    ShowLimitsOfCase();
}

void AlignersGeneratorTab::ShowLimitsOfCase()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    const Geometry::GeometryParameters& limits = pDocument->parameters;
    // Limits that have been typed wait for their steps, wherever the user goes meanwhile.
    if (pDocument->GetAligners().IsPlanned())
        SetTabParameters(limits.fMaxMovePerStep, limits.fMaxRotationPerStep, limits.fMaxStripping);
    // The slider only displays the document's position here. Without the blocker it would send the
    // value back through SetStage.
    const QSignalBlocker blocker(pWay_);
    pWay_->setValue(static_cast<int>(pDocument->idTriple.nDocumentBlend));
    UpdateGUI();
}

void AlignersGeneratorTab::SetTabParameters(float fMove, float fRotation, float fStripping)
{
    pMove_->SetValue(fMove);
    pRotation_->SetValue(fRotation);
    pStripping_->SetValue(fStripping);
    // The boxes now show the limits of the case, so there is no typed stripping left to tell apart
    // from the planned one. Clearing comes last, so a value stored by strippingValueChanged while
    // the boxes were being set doesn't remain.
    strippingOfPlan_.reset();
}

void AlignersGeneratorTab::UpdateGUI()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    const Aligners::CaseAligners& aligners = pDocument->GetAligners();
    const auto fMove = static_cast<float>(pMove_->value()),
               fRotation = static_cast<float>(pRotation_->value());
    // Counted with the typed limits, not with those of the plan, so the user sees the effect
    // before creating any steps.
    const int nUpper = aligners.CountSteps(true, fMove, fRotation),
              nLower = aligners.CountSteps(false, fMove, fRotation);
    pUpperSteps_->setText(tr("Maxilla : ") + QString::number(nUpper) + tr(" steps"));
    pLowerSteps_->setText(tr("Mandible : ") + QString::number(nLower) + tr(" steps"));
    // Zero steps alone doesn't prove that nothing moves: a limit of 0 or teeth without reference
    // points can be the cause as well. With limits of 0.25 and 2, no such teeth and 0 + 0 steps
    // the notice appears; with a move limit of 0 it doesn't.
    const bool bNothingMoves =
        nUpper + nLower == 0 && fMove > 0 && fRotation > 0 && aligners.GetUnmeasurableTeeth().empty();
    ShowNotices(pNotice_, bNothingMoves ? QStringList(DescribeNoMove()) : QStringList());
}

void AlignersGeneratorTab::SetupStepSliderValueChangedSlot(int nValue, bool)
{
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->GetAligners().SetStage(static_cast<uint32_t>(nValue), false);
}

// Needs a document, which both callers check. With a planned move of 0.25, typing 0.30 clears
// bStagesCalculated and sets bOtherLimitsTyped; typing 0.25 again reverses both, and the old steps
// count once more without being recreated.
void AlignersGeneratorTab::CompareLimits()
{
    const Geometry::GeometryParameters& plan = GetDocument()->parameters;
    const auto isPlanned = [](const DoubleSpinBox* pBox, float fPlanned) {
        // The box holds a double and the plan a float: 0.2 stored as float isn't equal to 0.2 as
        // double. The tolerance absorbs that and is far below the smallest arrow step of 0.05.
        return std::abs(pBox->value() - fPlanned) < 0.001;
    };
    const bool bPlanned = isPlanned(pMove_, plan.fMaxMovePerStep) &&
                          isPlanned(pRotation_, plan.fMaxRotationPerStep) &&
                          isPlanned(pStripping_, strippingOfPlan_.value_or(plan.fMaxStripping));
    Aligners::CaseAligners& aligners = GetDocument()->GetAligners();
    // With neither flag set there are no steps to outdate or to bring back, and typing only
    // changes the counts.
    if (aligners.bStagesCalculated || aligners.bOtherLimitsTyped) {
        aligners.bStagesCalculated = bPlanned;
        aligners.bOtherLimitsTyped = !bPlanned;
        Controller::Workflow::GetInstance()->UpdateFinish();
    }
    UpdateGUI();
}

void AlignersGeneratorTab::valueChangedSetupSpinBox(double, bool)
{
    if (GetDocument())
        CompareLimits();
}

void AlignersGeneratorTab::strippingValueChanged(double fValue, bool)
{
    if (Geometry::Geometry* pDocument = GetDocument()) {
        // Only the first change stores a value: with 0.2 planned, typing 0.3 and then 0.4 leaves
        // 0.2 here while the document goes on to 0.4. It has to be read before the next line
        // overwrites it.
        strippingOfPlan_ = strippingOfPlan_.value_or(pDocument->parameters.fMaxStripping);
        pDocument->parameters.fMaxStripping = static_cast<float>(fValue);
        CompareLimits();
    }
}

bool AlignersGeneratorTab::CreateSteps()
{
    Aligners::CaseAligners& aligners = GetDocument()->GetAligners();
    // The planned stripping returns to the document before the steps are created; the typed one is
    // passed in from its box. The exchange also empties the member, so later comparisons use the
    // limits of the new plan.
    if (const auto old = std::exchange(strippingOfPlan_, {}))
        GetDocument()->parameters.fMaxStripping = *old;
    const auto read = [](const DoubleSpinBox* pBox) { return static_cast<float>(pBox->value()); };
    const QString failure = aligners.CreateSteps(read(pMove_), read(pRotation_), read(pStripping_),
                                                 ProgressFactory::GetModalProgress());
    UpdateViews();
    if (!failure.isEmpty()) {
        ReportFailure(failure);
        return false;
    }
    QStringList numbers;
    // Such teeth don't make the creation fail. The user is warned, and the step still counts as
    // done.
    for (const int nNumber : aligners.GetUnmeasurableTeeth())
        numbers << QString::number(nNumber);
    if (!numbers.isEmpty())
        QMessageBox::warning(
            this, tr("Create steps"),
            tr("These teeth have no reference points, so their movement can't be divided into "
               "steps: %1")
                .arg(numbers.join(", ")));
    return true;
}

// The button creates steps even when a plan exists, unlike FinishStep. Edits by hand are only
// given up after a Yes, with No as the default, and after a failure the workflow stays on this
// step.
void AlignersGeneratorTab::CreateAligners()
{
    if (!GetDocument())
        return;
    const Aligners::CaseAligners& aligners = GetDocument()->GetAligners();
    // Whoever has typed other limits wants other steps.
    if (aligners.IsPlanned() && aligners.IsPlanEdited() &&
        QMessageBox::question(
            window(), tr("Create steps"),
            tr("The steps were changed by hand. These changes would be lost.\nDo you want to go on?"),
            QMessageBox::Yes | QMessageBox::No, QMessageBox::No) != QMessageBox::Yes)
        return;
    if (!CreateSteps())
        return;
    Controller::ViewsController::GetInstance()->ResetCurrentView();
    Controller::Workflow::GetInstance()->Next();
}

QString AlignersGeneratorTab::DescribeNoMove()
{
    return tr(
        "No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.");
}

bool AlignersGeneratorTab::FinishStep()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return false;
    Aligners::CaseAligners& aligners = pDocument->GetAligners();
    // The plan of a working copy has been edited by hand: passing through here must not replace it.
    if (!aligners.IsPlanned())
        return CreateSteps();
    for (Geometry::GeometryObject* pTooth : aligners.GetTeeth()) {
        // The two lists have to run in parallel, one entry for each stage. A tooth with, say, 12
        // translations but no matrices gets its positions recalculated; teeth with equal counts
        // are left as they are.
        if (pTooth->parameters.stageMatrices.size() != pTooth->parameters.stageTranslations.size())
            aligners.RecalculateStagePositions(pTooth);
    }
    return true;
}

} // namespace Kiru::Tabs
