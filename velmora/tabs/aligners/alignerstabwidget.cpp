/*
 * Shows the stages of an aligner plan and lets the user extend, measure, save and build it. A list
 * or slider writes the wanted stages into the document, ShowPlacement places the teeth for them,
 * and UpdateGUI reads the document back into the lists and sliders with their signals blocked.
 * nCurrentStage ties the jaws together: it holds their common stage, or -1 while each jaw goes by
 * its own number. The jaw controls are filled before the common slider and the arrows, which are
 * worked out from them. ShowPlacement and Build need a document, which their callers check first.
 */
#include "velmora/tabs/aligners/alignerstabwidget.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/geometryjobmerger.h"
#include "kiru/aligners/report/alignerspdfgenerator.h"
#include "kiru/components/controls/listwidget.h"
#include "kiru/components/dialogs/filedialog.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "velmora/components/files/completepath.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/aligners/alignersgeneratortab.h"
#include "velmora/tabs/export/writtenfiles.h"

#include <QCalendarWidget>
#include <QGridLayout>
#include <QGroupBox>
#include <QLabel>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QSlider>

#include <algorithm>

namespace Kiru::Tabs
{

using Controller::FileControler;

namespace
{

/// False when the user cancels.
bool AskForNameAndDate(QWidget* pParent, QString& name, QDate& date)
{
    // The name comes in as a proposal to edit. Name and date are written only after Ok, so a
    // cancelled dialog leaves the caller's values as they were.
    QDialog dialog(pParent);
    dialog.setWindowTitle(AlignersTabWidget::tr("Name and date"));
    auto* pName = new QLineEdit(name);
    auto* pLine = new QFrame;
    pLine->setObjectName("line");
    pLine->setFrameStyle(static_cast<int>(QFrame::HLine) | static_cast<int>(QFrame::Sunken));
    auto* pCalendar = new QCalendarWidget;
    // Its own hint leaves out what the style puts around the days, and the last week would be cut.
    pCalendar->setMinimumSize(pCalendar->sizeHint() * 1.25);
    auto* pCancel = new QPushButton(AlignersTabWidget::tr("Cancel"));
    auto* pOk = new QPushButton(AlignersTabWidget::tr("Ok"));
    // The layout makes each added widget a child of the dialog, so those created without a parent
    // are deleted when the dialog goes out of scope.
    auto* pGrid = new QGridLayout(&dialog);
    pGrid->addWidget(new QLabel(AlignersTabWidget::tr("Case name:")), 0, 0);
    pGrid->addWidget(pName, 0, 1, 1, 2);
    pGrid->addWidget(pLine, 1, 0, 1, 3);
    pGrid->addWidget(pCalendar, 2, 0, 1, 3);
    pGrid->addWidget(pCancel, 3, 0);
    pGrid->addWidget(pOk, 3, 2);
    pOk->setDefault(true);
    QObject::connect(pOk, &QPushButton::clicked, &dialog, &QDialog::accept);
    QObject::connect(pCancel, &QPushButton::clicked, &dialog, &QDialog::reject);
    if (dialog.exec() != QDialog::Accepted)
        return false;
    name = pName->text();
    date = pCalendar->selectedDate();
    return true;
}

/// As "3, 5\u201310".
QString ListRuns(const std::vector<int>& numbers)
{
    QStringList runs;
    for (size_t i = 0; i < numbers.size(); ++i) {
        const int nFirst = numbers[i];
        // Runs on to the end of an unbroken row, and the outer loop continues behind it. With 3,
        // 5, 6, 7 the first pass finds no 4 and writes 3 alone; the second starts at 5, stops at 7
        // and writes one range. Only ascending neighbours join, so 7, 6 would stay two entries.
        // The size is tested first, so nothing is read past the end.
        while (i + 1 < numbers.size() && numbers[i + 1] == numbers[i] + 1)
            ++i;
        runs << QString::number(nFirst);
        if (numbers[i] != nFirst)
            runs.back() += QChar(0x2013) + QString::number(numbers[i]);
    }
    return runs.join(", ");
}

} // namespace

QStringList AlignersTabWidget::DescribePlan(const Aligners::CaseAligners& aligners)
{
    QStringList lines;
    // The longer jaw decides: 1 stage above and 4 below give 4, and the line is left out. It
    // appears when both jaws have 0 or 1.
    if (std::max(aligners.CountStages(true), aligners.CountStages(false)) <= 1)
        lines << AlignersGeneratorTab::DescribeNoMove();
    // Semicolons part the teeth because the steps of one tooth already have commas between them:
    // "11 in step 2, 6; 12 in step 4". An empty map adds no line.
    const auto add = [&lines](const std::map<int, std::vector<int>>& teeth, const QString& text) {
        QStringList places;
        for (const auto& [nNumber, stages] : teeth)
            places << tr("%1 in step %2").arg(nNumber).arg(ListRuns(stages));
        if (!places.isEmpty())
            lines << text.arg(places.join("; "));
    };
    add(aligners.GetTooLargeSteps(), tr("These teeth move or turn by more than the limits of a step: %1."));
    add(aligners.GetCoveredTeeth(),
        tr("These teeth move into a tooth that wasn't cut out, or into gum, and their models lack that part: "
           "%1. "
           "Move them less far, or make the set-up anew and cut out that tooth too."));
    // They may be meant as pauses, but each would give the patient the same aligner once more.
    if (const std::vector<int> idle = aligners.GetIdleStages(true); !idle.empty())
        lines << tr("No tooth of the upper jaw moves in these steps: %1.").arg(ListRuns(idle));
    if (const std::vector<int> idle = aligners.GetIdleStages(false); !idle.empty())
        lines << tr("No tooth of the lower jaw moves in these steps: %1.").arg(ListRuns(idle));
    return lines;
}

AlignersTabWidget::AlignersTabWidget(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId)
{
    // The order of these calls is the order of the groups in the column, from top to bottom.
    AddJawSteppers();
    AddBothStepper();
    AddButtons();
}

// stepper.pList chooses the layout, so it must be set before the call. With a list, slider and
// number share the row below it; without one, the number stands between the names of the ends,
// above the slider.
QWidget* AlignersTabWidget::CreateStepper(Stepper& stepper, const QString& title, const QString& hint)
{
    auto* pGroup = new QGroupBox(title, this);
    stepper.pSlider = new QSlider(Qt::Horizontal);
    stepper.pSlider->setRange(0, 0);
    stepper.pSlider->setPageStep(1);
    // UpdateStageSlider hides the slider when there are fewer than two stages. Its place is kept,
    // so the controls around it don't jump.
    QSizePolicy room = stepper.pSlider->sizePolicy();
    room.setRetainSizeWhenHidden(true);
    stepper.pSlider->setSizePolicy(room);
    AddHint(stepper.pSlider, hint);
    stepper.pStep = new QLabel("0");
    auto* pColumn = new QVBoxLayout(pGroup);
    auto* pEnds = new QHBoxLayout;
    if (stepper.pList) {
        // Half the panel has no room for the names of the ends, which the list has.
        pColumn->addWidget(stepper.pList);
        pEnds->addWidget(stepper.pSlider, 1);
        pEnds->addWidget(stepper.pStep);
        pColumn->addLayout(pEnds);
        return pGroup;
    }
    pEnds->addWidget(new QLabel(tr("Initial position")), 1);
    pEnds->addWidget(stepper.pStep);
    pEnds->addWidget(new QLabel(tr("Final position")), 1, Qt::AlignRight);
    pColumn->addLayout(pEnds);
    pColumn->addWidget(stepper.pSlider);
    return pGroup;
}

void AlignersTabWidget::AddJawSteppers()
{
    auto* pRow = new QHBoxLayout;
    for (const bool bUpper : {true, false}) {
        Stepper& stepper = bUpper ? upper_ : lower_;
        stepper.pList = new Components::ListWidget(this);
        stepper.pList->setFixedHeight(70);
        stepper.pList->setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
        AddHint(stepper.pList, bUpper ? tr("Steps of the upper jaw") : tr("Steps of the lower jaw"));
        pRow->addWidget(CreateStepper(stepper, bUpper ? tr("Upper jaw") : tr("Lower jaw"),
                                      bUpper ? tr("Step of the upper jaw") : tr("Step of the lower jaw")),
                        1);
        // Rows and slider values both count from 0, so one handler serves the list and the slider.
        // bUpper is captured by value because it ends with this pass of the loop, while the
        // handler lives on.
        const auto show = [this, bUpper](int nStage) { ShowStage(bUpper, nStage); };
        connect(stepper.pList, &QListWidget::currentRowChanged, this, show);
        connect(stepper.pSlider, &QSlider::valueChanged, this, show);
    }
    upper_.pList->setObjectName("AlignerList");
    GetColumn()->addLayout(pRow);
}

void AlignersTabWidget::AddBothStepper()
{
    QWidget* pGroup = CreateStepper(both_, tr("Both"), tr("Step of both jaws"));
    both_.pSlider->setObjectName("thiccslider");
    connect(both_.pSlider, &QSlider::valueChanged, this, &AlignersTabWidget::BothSliderValueChanged);
    pPrevious_ = CreateButton(tr("<"), tr("Previous step of both jaws"));
    pNext_ = CreateButton(tr(">"), tr("Next step of both jaws"));
    pSelected_ = new QLabel;
    pSelected_->setTextFormat(Qt::PlainText);
    pSelected_->setAlignment(Qt::AlignCenter);
    // A long name mustn't widen the panel, so the label's own width is ignored and the stretch in
    // the row below decides.
    pSelected_->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Preferred);
    auto* pRow = new QHBoxLayout;
    for (QWidget* pWidget : std::initializer_list<QWidget*>{pPrevious_, pSelected_, pNext_}) {
        pWidget->setMinimumHeight(30);
        pRow->addWidget(pWidget, 1);
    }
    // The cast relies on CreateStepper giving the group a QVBoxLayout. With another kind of layout
    // there it would be invalid.
    static_cast<QVBoxLayout*>(pGroup->layout())->addLayout(pRow);
    connect(pPrevious_, &QPushButton::clicked, this, &AlignersTabWidget::PreviousStageClicked);
    connect(pNext_, &QPushButton::clicked, this, &AlignersTabWidget::NextStageClicked);
    GetColumn()->addWidget(pGroup);
}

void AlignersTabWidget::AddButtons()
{
    auto* pRow = new QHBoxLayout;
    // pRow is captured by reference: once it points to the second row further down, the same
    // helper fills that one.
    const auto add = [&](QPushButton* pButton, int nHeight, int nStretch,
                         void (AlignersTabWidget::*pSlot)()) {
        pButton->setFixedHeight(nHeight);
        pRow->addWidget(pButton, nStretch);
        connect(pButton, &QPushButton::clicked, this, pSlot);
    };
    planButtons_ = {CreateButton(tr("Add row"), tr("Add a step in which no tooth moves")),
                    CreateButton(tr("Remove empty"), tr("Remove the last steps, in which no tooth moves")),
                    CreateButton(tr("Calculate stripping"), tr("Measure all contacts in all steps"))};
    add(planButtons_[0], 30, 1, &AlignersTabWidget::AddRowClicked);
    add(planButtons_[1], 30, 1, &AlignersTabWidget::RemoveEmptyClicked);
    add(planButtons_[2], 30, 1, &AlignersTabWidget::CalculateToothDistances);
    GetColumn()->addLayout(pRow);

    pNotice_ = AddNotice();
    constexpr int Height = 70;
    pRow = new QHBoxLayout;
    add(CreateMainButton(tr("Build"), tr("Build Aligners"), "build_aligners", Height), Height, 2,
        &AlignersTabWidget::NextStep);
    add(CreateButton({}, tr("Save and generate PDF"), "save_and_generate_pdf", 60), Height, 1,
        &AlignersTabWidget::SaveAndGeneratePDF);
    add(CreateButton({}, tr("Save as ZEV"), "save_as_zev", 60), Height, 1, &AlignersTabWidget::SaveAsZEV);
    GetColumn()->addLayout(pRow);
    GetColumn()->addWidget(pWritten_ = new WrittenFiles(this));
}

void AlignersTabWidget::RunAfterShow()
{
    ToolTab::RunAfterShow();
    UpdateGUI();
    UpdateViews();
}

Geometry::StepLook AlignersTabWidget::GetLook() const
{
    Geometry::StepLook look = ToolTab::GetLook();
    look.bStageMode = true;
    look.bTeethMoveable.fill(true);
    return look;
}

void AlignersTabWidget::FollowModels(Geometry::Geometry& document)
{
    // Ends in the same placement call as ShowPlacement, but marks the stages as changed and renews
    // their names first. Controls and views aren't touched here.
    document.GetAligners().bStagesChanged = true;
    document.GetAligners().RecalculateStageNames();
    document.GetAligners().CalculateTeethPlacement(true, true, nullptr, false);
}

void AlignersTabWidget::AfterUndoRedo()
{
    ToolTab::AfterUndoRedo();
    UpdateGUI();
    UpdateViews();
}

void AlignersTabWidget::FillStageList(bool bUpper)
{
    const Aligners::CaseAligners& aligners = GetDocument()->GetAligners();
    const auto& names = bUpper ? aligners.mapUpperStageNames : aligners.mapLowerStageNames;
    const Stepper& stepper = bUpper ? upper_ : lower_;
    // Otherwise clear, the new items and setCurrentRow could emit currentRowChanged, and ShowStage
    // would part the jaws and come back here through UpdateGUI.
    const QSignalBlocker blocker(stepper.pList);
    if (stepper.pList->count() != std::ssize(names)) {
        stepper.pList->clear();
        // The map is sorted by stage, so the rows come out in that order. ShowStage takes the row
        // number as the stage.
        for (const auto& [nStage, name] : names)
            (new QListWidgetItem(QString::fromStdWString(name), stepper.pList))
                ->setData(Qt::UserRole, nStage);
    }
    // The slider goes first because it brings the stage into range, and the list then takes its
    // value. With 3 names and stage 5, the range is 0 to 2, the slider stops at 2, and row 2
    // becomes the current one.
    UpdateStageSlider(stepper, aligners.GetShownStage(bUpper), stepper.pList->count());
    stepper.pList->setCurrentRow(stepper.pSlider->value());
}

void AlignersTabWidget::UpdateStageSlider(const Stepper& stepper, int nStage, int nStages)
{
    // A signal from here would be taken for a move by the user and would write stages into the
    // document.
    const QSignalBlocker blocker(stepper.pSlider);
    // The range must come before the value, which the slider clamps to the range it has: going
    // from 3 stages to 5 and on to stage 4, the value would otherwise stop at 2. Without stages
    // the end would be -1, so it is held at 0.
    stepper.pSlider->setRange(0, std::max(nStages - 1, 0));
    stepper.pSlider->setValue(nStage);
    stepper.pSlider->setVisible(nStages > 1);
    stepper.pStep->setText(QString("%1 / %2").arg(stepper.pSlider->value()).arg(stepper.pSlider->maximum()));
}

void AlignersTabWidget::UpdateGUI()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    // Both jaws come first, since the common slider takes its value and length from their sliders
    // and lists.
    FillStageList(true);
    FillStageList(false);
    // Undo can take the whole plan away.
    const Aligners::CaseAligners& aligners = pDocument->GetAligners();
    for (QPushButton* pButton : planButtons_)
        pButton->setEnabled(aligners.CountStages(true) + aligners.CountStages(false) > 0);
    // While the jaws are at different stages, it stays where they have parted.
    const int nUpper = upper_.pSlider->value(), nLower = lower_.pSlider->value();
    // The jaws count as together when a common stage is set or their sliders agree. With 5 upper
    // and 3 lower stages, common stage 4 puts the sliders at 4 and 2. The larger value is the
    // common one, as the shorter jaw waits at its end.
    const bool bTogether = pDocument->nCurrentStage >= 0 || nUpper == nLower;
    UpdateStageSlider(both_, bTogether ? std::max(nUpper, nLower) : both_.pSlider->value(),
                      std::max(upper_.pList->count(), lower_.pList->count()));
    // The arrows are set only after the slider has its new value and range, so they go off exactly
    // at its ends.
    pPrevious_->setEnabled(both_.pSlider->value() > 0);
    pNext_->setEnabled(both_.pSlider->value() < both_.pSlider->maximum());
    const Geometry::GeometryObject* pSelected = pDocument->GetSelectedObject();
    // After "Build" it can be a model.
    pSelected_->setText(
        pSelected && pSelected->IsTooth() ? QString::fromStdWString(pSelected->parameters.name) : QString());
    pDocument->SetSelectTool();
    ShowNotices(pNotice_, DescribePlan(aligners));
}

void AlignersTabWidget::ShowStage(bool bUpper, int nStage)
{
    Geometry::Geometry* pDocument = GetDocument();
    // A list without a current row reports -1, which is no stage.
    if (!pDocument || nStage < 0)
        return;
    // This gives up the common stage, so both jaws need numbers of their own, and the other jaw's
    // is read from its slider. If the jaws stood at 4 and 2 and the upper one is moved to 1, the
    // document gets 1 and 2.
    pDocument->nCurrentStage = -1;
    pDocument->nUpperStage = bUpper ? nStage : upper_.pSlider->value();
    pDocument->nLowerStage = bUpper ? lower_.pSlider->value() : nStage;
    ShowPlacement();
}

void AlignersTabWidget::BothSliderValueChanged(int nStage)
{
    Geometry::Geometry* pDocument = GetDocument();
    // The arrow handlers pass the slider's value plus or minus one unchecked, so both ends are
    // tested here.
    if (!pDocument || nStage < 0 || nStage > both_.pSlider->maximum())
        return;
    pDocument->nCurrentStage = nStage;
    // A jaw with fewer stages stays at its last one: for common stage 4, a jaw whose slider ends
    // at 2 gets 2.
    pDocument->nUpperStage = std::min(nStage, upper_.pSlider->maximum());
    pDocument->nLowerStage = std::min(nStage, lower_.pSlider->maximum());
    ShowPlacement();
}

void AlignersTabWidget::PreviousStageClicked()
{
    // The slider isn't moved here. The new stage goes into the document, and UpdateGUI then brings
    // the slider to it with signals blocked, so the change is handled once.
    BothSliderValueChanged(both_.pSlider->value() - 1);
}

void AlignersTabWidget::NextStageClicked()
{
    BothSliderValueChanged(both_.pSlider->value() + 1);
}

void AlignersTabWidget::ShowPlacement()
{
    Geometry::Geometry& document = *GetDocument();
    // The placement comes first, because the axes of the selected object have to follow where it
    // stands afterwards.
    document.GetAligners().CalculateTeethPlacement(true, true, nullptr, false);
    // The handles go with their tooth.
    if (Geometry::GeometryObject* pSelected = document.GetSelectedObject())
        pSelected->CalculateAxes();
    UpdateGUI();
    UpdateViews();
}

void AlignersTabWidget::AddRowClicked()
{
    if (GetDocument() && GetDocument()->GetAligners().AddStageRow())
        ShowPlacement();
}

void AlignersTabWidget::RemoveEmptyClicked()
{
    // Should the shown stage lie beyond the new end, UpdateStageSlider brings the control back to
    // the last stage left.
    if (GetDocument() && GetDocument()->GetAligners().RemoveEmptyStages())
        ShowPlacement();
}

void AlignersTabWidget::CalculateToothDistances()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    const QString failure =
        pDocument->GetAligners().CalculateToothDistances(ProgressFactory::GetModalProgress());
    // This comes before the test for failure, so the views are renewed whether or not the
    // measuring succeeded.
    UpdateViews();
    if (!failure.isEmpty())
        ReportFailure(failure);
}

bool AlignersTabWidget::Build()
{
    // The merger keeps its error as text, and an empty text means success. The views are renewed
    // in both cases.
    Geometry::GeometryJobMerger merger(GetDocument(), ProgressFactory::GetModalProgress());
    merger.mergeAllObjects();
    UpdateViews();
    if (!merger.GetError().isEmpty())
        ReportFailure(merger.GetError());
    return merger.GetError().isEmpty();
}

bool AlignersTabWidget::FinishStep()
{
    // A plan whose models are built passes without another build. Without a document, or after a
    // failed build, the step isn't finished.
    return GetDocument() && (GetDocument()->GetAligners().bModelsBuilt || Build());
}

void AlignersTabWidget::NextStep()
{
    // Unlike FinishStep, this builds even when bModelsBuilt is set. After a failure the user stays
    // on this step.
    if (GetDocument() && Build())
        Controller::Workflow::GetInstance()->Next();
}

QString AlignersTabWidget::AskForFile(const QString& title, const QString& filter, const QString& suffix,
                                      const QString& ending)
{
    Components::FileDialog dialog(
        this, title, QString::fromStdWString(ApplicationSettings::GetInstance()->GetModelsPath()), filter);
    dialog.setAcceptMode(QFileDialog::AcceptSave);
    dialog.setDefaultSuffix(suffix);
    dialog.selectFile(Components::ProposeFileName(ending));
    // The list of written files is emptied before the dialog runs, so an earlier file isn't taken
    // for the result of a save that is cancelled or fails.
    pWritten_->ShowFiles({});
    // value(0) gives an empty string for an empty selection instead of reading past the end. The
    // suffix comes without its dot, so "pdf" is passed on as ".pdf".
    return dialog.exec() == QDialog::Accepted
               ? Components::CompletePath(this, title, dialog.selectedFiles().value(0), "." + suffix)
               : QString();
}

void AlignersTabWidget::SaveAndGeneratePDF()
{
    if (!GetDocument())
        return;
    Geometry::AlignersPdfGenerator generator(GetDocument());
    generator.wsPath =
        AskForFile(tr("Save PDF file as"), tr("PDF file (*.pdf)"), "pdf", tr("_diagram.pdf")).toStdWString();
    generator.sCaseName = FileControler::GetInstance()->GetCase().GetProposedName();
    generator.pHost = ProgressFactory::GetModalProgress();
    // An empty path ends the test at once, so a user who has cancelled the file dialog isn't asked
    // for name and date too. The proposed case name is edited in place, as the dialog takes it by
    // reference.
    if (generator.wsPath.empty() || !AskForNameAndDate(this, generator.sCaseName, generator.date))
        return;
    generator.GeneratePDF();
    if (generator.GetError().isEmpty())
        pWritten_->ShowFiles({generator.wsPath});
    else
        ReportFailure(generator.GetError());
}

void AlignersTabWidget::SaveAsZEV()
{
    Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    if (!pStudy)
        return;
    const QString title = tr("Save model file as");
    const QString path = AskForFile(title, tr("Model file (*.zev)"), "zev", tr("_working_copy.zev"));
    if (path.isEmpty())
        return;
    // The obstacle is a warning and no bar: the user may save all the same. Whether there was one
    // decides at the end what the case is told.
    const QString loss = QString::fromStdWString(pStudy->GetSaveObstacle(Studies::FileFormat::StudyFile));
    if (!loss.isEmpty() &&
        QMessageBox::warning(this, title, loss, QMessageBox::Save | QMessageBox::Cancel) != QMessageBox::Save)
        return;
    pStudy->SetZEVFilePath(path.toStdWString(), ProgressFactory::GetModalProgress(), true);
    if (!pStudy->SaveAsZEV()) {
        QMessageBox::critical(this, tr("Saving error"), tr("Error during saving model file"));
        return;
    }
    pWritten_->ShowFiles({pStudy->GetZEVFilePath()});
    // A file written in spite of the warning doesn't mark the case as saved, and RenewAutoSave is
    // given the same answer.
    if (loss.isEmpty())
        FileControler::GetInstance()->GetCase().SetSaved();
    Controller::RenewAutoSave(loss.isEmpty());
}

} // namespace Kiru::Tabs
