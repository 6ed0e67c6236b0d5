/*
 * Gives the workflow tabs their common ground: a column of controls, the look that a step lends to
 * the models of the case, the running of a job and the report when it fails. Showing a tab begins
 * the step and applies its look; hiding it puts the tool away and brings back the plain look. A
 * job, a change of jaws or an undo sends the tab back to the models for its numbers, and a notice
 * then says whether the fields still agree with them. The numbers shown and the failures noted are
 * kept with the case, under the address of the field or the tab, so another case starts without
 * them. The history's count of edits decides whether the snapshots must be written once more when
 * the step is left.
 */
#include "velmora/tabs/tooltab.h"

#include "kiru/components/controls/createicon.h"
#include "kiru/components/controls/numberbox.h"
#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/geometryjob.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/modelwords.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/history/historystack.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/surface/crowns.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/paths.h"
#include "velmora/components/applytowidget.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/hintscontroller.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"

#include <QGroupBox>
#include <QLabel>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QScopedValueRollback>
#include <QVBoxLayout>

#include <algorithm>
#include <cmath>
#include <iterator>
#include <new>
#include <utility>

namespace Kiru::Tabs
{

using namespace Controller;

namespace
{

/// The property of a field that has what the user has last typed.
constexpr const char* Habit = "habit";

/// Whoever clicks on the label of a field means to type there. Elsewhere the keys are shortcuts.
void PassClicks(QWidget* pLabel, QWidget* pField)
{
    // The policy comes before the proxy: Qt passes a policy that is set later on to the proxy, and
    // the field would then take the keyboard by clicks alone, no longer by Tab.
    pLabel->setFocusPolicy(Qt::ClickFocus);
    pLabel->setFocusProxy(pField);
}

/// Of the chosen jaws.
std::vector<Geometry::GeometryObjectRef> GetScans()
{
    std::vector<Geometry::GeometryObjectRef> scans;
    const Geometry::Geometry* pDocument = FileControler::GetInstance()->GetGeometry();
    // Without a document the loop doesn't start, and the callers get an empty list.
    for (size_t i = 0; pDocument && i < pDocument->vObjects.size(); ++i) {
        const Geometry::GeometryObjectRef& pModel = pDocument->vObjects[i];
        if (!Geometry::IsJawModel(*pModel) || !Geometry::GeometryJob::IsApplied(*pModel))
            continue;
        const Geometry::GeometryObjectRef pScan = Geometry::FindScan(*pModel).pScan;
        // A model for which no scan is found stands in for it, so each applied jaw model gives
        // exactly one entry.
        scans.push_back(pScan ? pScan : pModel);
    }
    return scans;
}

} // namespace

ToolTab::ToolTab(std::wstring title, int tabId)
    : TabPrototype(std::move(title), tabId), pColumn_(new QVBoxLayout)
{
    auto* pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    // The column is item 0 of this layout and the stretch item 1. ShowUnused relies on that when
    // it inserts its notice at 1, right under the controls and above the empty room.
    pLayout->addLayout(pColumn_);
    pLayout->addStretch();
}

void ToolTab::RunAfterShow()
{
    // This may make another model of the case the current one, so the jaw chooser and the numbers
    // are brought up to date after it.
    BeginStep();
    if (pJaws_)
        pJaws_->UpdateFromController();
    SetNextEnabled(true);
    FollowNumbers();
}

void ToolTab::RunBeforeHide()
{
    // The step would be laid out with the room for them when it is shown again.
    for (QLabel* pNotice : findChildren<QLabel*>("notice"))
        pNotice->hide();
    EndStep();
    UpdateViews();
}

void ToolTab::Leave()
{
    const Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    for (uint32_t i = 0; pStudy && i < pStudy->GetGeometryCount(); ++i)
        pStudy->GetGeometry(i)->DisableBrushMode();
    const History::HistoryStack& history = *History::HistoryStack::Instance();
    // The exchange comes first in the condition, so the count is forgotten even when nothing is
    // written, and the next BeginStep takes a new one. If FinishStep noted 12 and the history
    // still says 12, the files hold and are left alone; at 13 they are written again. An empty
    // count differs from any number and leads to writing too.
    if (std::exchange(nKept_, std::nullopt) != history.GetEditCount() && !history.IsBusy())
        WriteSnapshots(GetSnapshotStage());
}

bool ToolTab::FinishStep()
{
    WriteSnapshots(GetSnapshotStage());
    // Taken after the writing, because WriteSnapshot first applies the jaw drags that are pending.
    // Should that count as an edit, it is in the files already and must not make Leave write them
    // again.
    nKept_ = History::HistoryStack::Instance()->GetEditCount();
    return true;
}

void ToolTab::AfterUndoRedo()
{
    ApplyLook();
    FollowNumbers();
    ShowUnused();
}

void ToolTab::FollowNumber(QDoubleSpinBox* pField, std::optional<float> ofModel,
                           std::optional<float> proposal)
{
    // A field joins the list with its first call. GetSetting and HasUnusedNumber look at this
    // list, so a spin box that never comes through here has no part in the notice about unused
    // changes.
    if (std::ranges::find(numbers_, pField) == numbers_.end())
        numbers_.push_back(pField);
    std::optional<OpenCase::ShownNumber> now;
    // Rounded to two decimals as a double: the float nearest to 0.3 would otherwise arrive as
    // 0.30000001. The second member remembers whether the number is that of a model or merely a
    // proposal.
    if (const std::optional<float> number = ofModel ? ofModel : proposal)
        now = {std::round(*number * 100.0) / 100, ofModel.has_value()};
    // A field that the case doesn't know yet gets an empty entry here, and bFirst makes sure that
    // it is filled below even when there is neither a model nor a proposal.
    const auto [place, bFirst] =
        FileControler::GetInstance()->GetCase().work.shownNumbers.try_emplace(pField);
    // Nothing new from the model, so what the user has typed stays. Made with 2.5 and changed to
    // 3, the field keeps the 3 through later calls, until the model or the proposal brings
    // something other than 2.5.
    if (!bFirst && place->second == now)
        return;
    place->second = now;
    // The handler in CreateSpinBox returns at once while this is set. Without it a number of the
    // model would be taken for the user's habit, and ShowUnused would call FollowNumbers again
    // from within.
    const QScopedValueRollback following(bFollowing_, true);
    pField->setValue(now ? now->fNumber : pField->property(Habit).toDouble());
}

QString ToolTab::GetWorkName() const
{
    return pMain_ ? pMain_->text() : QString();
}

bool ToolTab::HasUnusedNumber() const
{
    const auto& shown = FileControler::GetInstance()->GetCase().work.shownNumbers;
    return std::ranges::any_of(numbers_, [&](const QDoubleSpinBox* pField) {
        const auto found = shown.find(pField);
        // A proposal that was overtyped doesn't count, as no model was made with it. The tolerance
        // swallows the noise of floating point, while a change in the second decimal, 2.50 to
        // 2.51, is well above it.
        return found != shown.end() && found->second && found->second->bUsed &&
               std::abs(found->second->fNumber - pField->value()) > 0.001;
    });
}

// The numbers stand in the order in which their fields joined the list, so two settings of the
// same tab can be compared. With the count of edits in it, a failure noted at 7 is held against 8
// after a further edit, even if the fields are untouched.
StepSetting ToolTab::GetSetting() const
{
    const ApplyToController* pJaws = ApplyToController::GetInstance();
    StepSetting setting{{},
                        pJaws->IsMaxillaApplied(),
                        pJaws->IsMandibleApplied(),
                        History::HistoryStack::Instance()->GetEditCount()};
    std::ranges::transform(numbers_, std::back_inserter(setting.numbers), &QDoubleSpinBox::value);
    return setting;
}

void ToolTab::NoteFailure()
{
    // One entry for each tab: a later failure takes the place of the earlier one.
    FileControler::GetInstance()->GetCase().work.failures[this] = GetSetting();
}

QString ToolTab::DescribeUnused()
{
    if (!GetDocument())
        return {};
    // ListUnused also asks tabs that aren't shown, and the models may have changed since their
    // fields were last filled. The comparison below needs the numbers of the models as they are
    // now.
    FollowNumbers();
    if (!HasUnusedNumber() && !HasUnusedChange())
        return {};
    const auto& failures = FileControler::GetInstance()->GetCase().work.failures;
    const auto failure = failures.find(this);
    // A noted failure counts as long as the step is set as it was then. Once something is changed,
    // the other text asks the user to press the button again.
    const bool bFailed = failure != failures.end() && failure->second == GetSetting();
    return (bFailed ? tr("\"%2\" has failed as step %1 is set now, so the models are as they were before. "
                         "Change the step and press it once more, or go on with them.")
                    : tr("Step %1 was changed after \"%2\" was pressed. Press it once more, or the models "
                         "stay as they are."))
        .arg(Workflow::GetInstance()->FindStep(GetTabId()) + 1)
        .arg(GetWorkName());
}

void ToolTab::ShowUnused()
{
    const QString unused = DescribeUnused();
    // The notice is made with the first text that needs it. The cast holds because the constructor
    // has given this widget a QVBoxLayout.
    if (!pUnused_ && !unused.isEmpty())
        static_cast<QVBoxLayout*>(layout())->insertWidget(1, pUnused_ = CreateNotice());
    if (pUnused_)
        ShowNotices(pUnused_, unused.isEmpty() ? QStringList() : QStringList(unused));
}

QStringList ToolTab::ListUnused()
{
    QStringList lines;
    for (const WorkflowStep& step : Workflow::GetInstance()->GetSteps()) {
        if (TabPrototype* pTab = TabsController::GetInstance()->GetTab(step.tabId))
            lines << pTab->DescribeUnused();
    }
    // Tabs with nothing to say have answered with an empty string, which would be an empty line in
    // the list.
    lines.removeAll({});
    return lines;
}

QString ToolTab::DescribeWholeBases(const QString& model) const
{
    const Workflow& workflow = *Workflow::GetInstance();
    const size_t nStep = workflow.FindStep(GetTabId());
    // Silent until the step lies behind the user. With this step at index 2, nothing is said while
    // the current index is 2 or less; from 3 on the text speaks of step 3. Whether a base really
    // is whole is for the caller to find out, as only the place in the workflow is looked at here.
    if (nStep >= workflow.GetCurrentStepIndex())
        return {};
    return model.isEmpty() ? tr("Step %1 hasn't cut the bases, so the models keep them whole.").arg(nStep + 1)
                           : tr("Step %1 hasn't cut the base of \"%2\", so this model keeps it whole.")
                                 .arg(nStep + 1)
                                 .arg(model);
}

Geometry::Geometry* ToolTab::FindModel() const
{
    const Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    if (!pStudy || Workflow::GetInstance()->GetType() == WorkflowAligners)
        return GetDocument();
    return pStudy->GetGeometry(0);
}

bool ToolTab::MayChooseModel() const
{
    return Workflow::GetInstance()->GetType() != WorkflowAligners;
}

Geometry::Geometry* ToolTab::FindSetupModel()
{
    Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    if (!pStudy)
        return nullptr;
    Geometry::Geometry* pSetup = pStudy->GetSetupGeometry(false);
    // Without a setup model the second model of the study is taken if there is one, else the
    // first: index 1 of three models, index 0 of a single one.
    return pSetup ? pSetup : pStudy->GetGeometry(pStudy->GetGeometryCount() > 1 ? 1 : 0);
}

Geometry::StepLook ToolTab::GetLook() const
{
    Geometry::StepLook look;
    look.bGridShown = ApplicationSettings::GetInstance()->ShowGridAtStartup;
    return look;
}

void ToolTab::ApplyLook()
{
    Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    if (!pStudy)
        return;
    // The user may look at the other models of the case meanwhile.
    const Geometry::StepLook look = GetLook();
    for (uint32_t i = 0; i < pStudy->GetGeometryCount(); ++i)
        pStudy->GetGeometry(i)->SetLook(look);
    if (Geometry::Geometry* pDocument = GetDocument()) {
        // A look that names no tool leaves the current one alone, so applying it again after a job
        // or an undo doesn't take the tool out of the user's hand.
        if (look.nStepTool)
            pDocument->SetTool(*look.nStepTool);
        FollowModels(*pDocument);
    }
}

void ToolTab::BeginStep()
{
    History::HistoryStack::Instance()->SetModelsCBEnabled(MayChooseModel());
    // It is shown anew also when other jaws are chosen.
    if (!nKept_)
        nKept_ = History::HistoryStack::Instance()->GetEditCount();
    if (Studies::Study* pStudy = FileControler::GetInstance()->GetStudy()) {
        const Geometry::Geometry* pModel = FindModel();
        for (uint32_t i = 0; i < pStudy->GetGeometryCount(); ++i) {
            // The current model isn't set once more. For aligners FindModel answers with the
            // current document itself, so nothing is switched there.
            if (pStudy->GetGeometry(i) == pModel && i != pStudy->GetCurrentGeometryIndex())
                pStudy->SetCurrentGeometry(i);
        }
    }
    // After the switch, since the tool and FollowModels go to the model that is current by then.
    ApplyLook();
}

void ToolTab::EndStep()
{
    History::HistoryStack::Instance()->SetModelsCBEnabled(true);
    PutToolAway();
    Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    for (uint32_t i = 0; pStudy && i < pStudy->GetGeometryCount(); ++i) {
        // Named with its class to get past the override of the tab: the models shall lose what
        // this step has shown. This goes to every model of the case, as ApplyLook did.
        pStudy->GetGeometry(i)->SetLook(ToolTab::GetLook());
    }
}

Geometry::Geometry* ToolTab::GetDocument()
{
    return FileControler::GetInstance()->GetGeometry();
}

void ToolTab::UpdateViews()
{
    ViewsController::GetInstance()->UpdateViews();
}

void ToolTab::SetNextEnabled(bool bEnabled)
{
    Workflow::GetInstance()->SetNextEnabled(bEnabled);
}

void ToolTab::PutToolAway()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    for (const auto& pPart : pDocument->GetParts())
        pPart->EndTool(nullptr);
    pDocument->parameters.nTool = Geometry::NoTool;
}

void ToolTab::FollowCase()
{
    // UpdateGUI then finds the fields with the numbers of the new models already in them.
    FollowNumbers();
    UpdateGUI();
    ShowUnused();
    UpdateViews();
}

void ToolTab::ReleaseKeyboard()
{
    // A keyboard that is elsewhere in the window stays there. Without a widget in focus the
    // question is answered with no, and nothing happens.
    if (isAncestorOf(window()->focusWidget()))
        setFocus();
}

bool ToolTab::RunJob(Geometry::GeometryJob& job, const QString& label)
{
    // A button that is switched off afterwards would pass the keyboard to a field, and Ctrl+Z with it.
    ReleaseKeyboard();
    // What the user has dragged so far goes into the models before the job reads them, so it works
    // on the jaws as they are seen.
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->ApplyJawDrags();
    // Running out of memory becomes an ordinary failure with words of its own. Other exceptions
    // aren't caught here.
    try {
        job.Run(ProgressFactory::GetModalProgress(), label.toStdWString());
    } catch (const std::bad_alloc&) {
        Utils::Log("ToolTab::RunJob Memory error");
        job.SetFailure(tr("There is not enough memory.").toStdWString());
    }
    // Before FollowCase, which leads to ShowUnused: the notice looks up this failure to choose
    // between its two texts.
    if (!job.IsSucceeded())
        NoteFailure();
    // Before the message too, which stays open until the user answers; the controls and the views
    // behind it are then up to date.
    FollowCase();
    if (job.IsSucceeded())
        return true;

    QString work = label;
    // The label of a progress dialog may end in dots: "Cutting..." becomes "Cutting has failed."
    if (work.endsWith("..."))
        work.chop(3);
    const QString reason = QString::fromStdWString(job.GetFailure());
    // The trimming takes away the line break when the job gives no reason.
    ReportFailure((tr("%1 has failed.").arg(work) + "\n" + reason).trimmed());
    return false;
}

void ToolTab::ReportFailure(const QString& text)
{
    Tell(QMessageBox::Critical, tr("Error"), text);
}

void ToolTab::ReportRemark(const QString& text)
{
    Tell(QMessageBox::Warning, QString::fromStdWString(GetTitle()), text);
}

void ToolTab::Tell(int nIcon, const QString& title, const QString& text)
{
    QMessageBox box(static_cast<QMessageBox::Icon>(nIcon), title, text, QMessageBox::Ok, window());
    // It may hold names that were typed.
    box.setTextFormat(Qt::PlainText);
    box.exec();
}

bool ToolTab::MayPass(const QStringList& faults)
{
    if (faults.isEmpty())
        return true;
    const QStringList rest = FindRestOfTeeth();
    // Its remedy may have gone to another line.
    const auto isOfRest = [&rest](const QString& fault) {
        // The beginning is compared and not the whole: a fault "Tooth 17 is cut off." also matches
        // a line in which the remedy follows after these words.
        return std::ranges::any_of(rest, [&](const QString& line) { return line.startsWith(fault); });
    };
    // One fault of another kind is enough to refuse without a question, and the user then reads
    // the whole list, those he could have passed included.
    if (!std::ranges::all_of(faults, isOfRest)) {
        QStringList lines = faults;
        Geometry::SayRemediesOnce(lines);
        ReportFailure(lines.join('\n'));
        return false;
    }
    QMessageBox box(QMessageBox::Question, QString::fromStdWString(GetTitle()),
                    faults.join('\n') + "\n\n" +
                        tr("The program can close the teeth where their scan ends. Do you want to go on "
                           "without the missing parts?"),
                    QMessageBox::Yes | QMessageBox::No, window());
    box.setTextFormat(Qt::PlainText);
    // Return thus refuses; going on without the missing parts takes a deliberate choice.
    box.setDefaultButton(QMessageBox::No);
    if (box.exec() != QMessageBox::Yes)
        return false;
    // FindRestOfTeeth skips these scans from now on, which is why the question isn't put again for
    // them. The answer goes to the scans of all the chosen jaws, also to one that had no such
    // fault.
    for (const Geometry::GeometryObjectRef& pScan : GetScans())
        pScan->GetRelief().ForgoRestOfTeeth();
    return true;
}

QStringList ToolTab::FindRestOfTeeth()
{
    const std::vector<Geometry::GeometryObjectRef> scans = GetScans();
    std::vector<QStringList> found(scans.size());
    // With blocks of one, each call handles the scan at i and writes to its own place in the
    // prepared vector. So the calls need no lock, and the lines come out in the order of the
    // scans, whichever is done first.
    Utils::ForBlocks(scans.size(), 1, [&](size_t i, size_t) {
        if (!scans[i]->GetRelief().IsRestForgone())
            found[i] = Geometry::DescribeRestOfTeeth(*scans[i]);
    });
    QStringList lines;
    for (const QStringList& ofScan : found)
        lines << ofScan;
    return lines;
}

void ToolTab::WriteSnapshots(const std::wstring& stage)
{
    if (stage.empty())
        return;
    WriteSnapshot(stage, true);
    WriteSnapshot(stage, false);
}

void ToolTab::WriteSnapshot(const std::wstring& stage, bool bUpper, bool bOfScan)
{
    using Types = Geometry::GeometryObjectTypes;
    Geometry::Geometry* pDocument = GetDocument();
    // Without a folder of its own, the case would mix with others.
    if (!pDocument || ApplicationSettings::GetInstance()->wsCaseBarcode.empty())
        return;
    // The file shall hold the jaw where the user has dragged it to.
    pDocument->ApplyJawDrags();
    Geometry::GeometryObject* pModel =
        pDocument->GetGeometryObjectOfType(bUpper ? Types::UpperJawModel : Types::GetLowerJawModelType());
    // A jaw that isn't in the case gives neither a file nor a message.
    if (!pModel)
        return;
    if (bOfScan)
        pModel = &Geometry::FindFirst(*pModel);
    const std::wstring folder = ApplicationSettings::GetInstance()->GetBarcodeModelsPath();
    Utils::MakePath(folder);
    // The parts are joined as they are, so the folder must end with its separator. A stage "cut"
    // gives "cut_maxilla.stl" for the upper jaw.
    if (!pModel->ExportToSTL(folder + stage + (bUpper ? L"_maxilla.stl" : L"_mandible.stl")))
        TellOfLostFile();
}

Components::ApplyToWidget* ToolTab::AddJawChooser()
{
    pJaws_ = new Components::ApplyToWidget(this);
    pColumn_->addWidget(pJaws_);
    connect(pJaws_, &Components::ApplyToWidget::Chosen, this, &ToolTab::FollowCase);
    return pJaws_;
}

QLineEdit* ToolTab::AddNameField(const QString& title, const QString& hint)
{
    auto* pGroup = new QGroupBox(title, this);
    auto* pName = new QLineEdit(pGroup);
    AddHint(pName, hint);
    PassClicks(pGroup, pName);
    (new QVBoxLayout(pGroup))->addWidget(pName);
    pColumn_->addWidget(pGroup);
    // The typed text is kept with the case under this name: the second item in the column of tab 4
    // is "name4.2". A control put in above it changes the name, and a text kept under the old one
    // is no longer found.
    pName->setObjectName(QString("name%1.%2").arg(GetTabId()).arg(pColumn_->count()));
    // This signal comes from typing and not from setText, so a name that ProposeName puts in isn't
    // kept as if the user had typed it.
    connect(pName, &QLineEdit::textEdited, this, [pName](const QString& text) {
        FileControler::GetInstance()->GetCase().SetTypedText(pName->objectName(), text);
    });
    return pName;
}

void ToolTab::ProposeName(QLineEdit* pField, const QString& name)
{
    // An empty name clears the field but not the text kept with the case, which comes back with
    // the next name that is proposed.
    pField->setText(name.isEmpty()
                        ? name
                        : FileControler::GetInstance()->GetCase().GetTypedText(pField->objectName(), name));
}

QLabel* ToolTab::AddNotice()
{
    QLabel* pNotice = CreateNotice();
    pColumn_->addWidget(pNotice);
    return pNotice;
}

QLabel* ToolTab::AddRemark()
{
    QLabel* pRemark = AddNotice();
    // The look of a fault goes by that.
    pRemark->setObjectName({});
    return pRemark;
}

QLabel* ToolTab::CreateNotice()
{
    auto* pNotice = new QLabel(this);
    // RunBeforeHide finds the labels by this name, so one that is given another name isn't hidden
    // there.
    pNotice->setObjectName("notice");
    pNotice->setTextFormat(Qt::PlainText);
    pNotice->setWordWrap(true);
    pNotice->hide();
    return pNotice;
}

void ToolTab::ShowNotices(QLabel* pNotice, const QStringList& lines)
{
    // An empty list clears the text and hides the label, so the same call also takes a notice
    // back.
    pNotice->setText(lines.join('\n'));
    pNotice->setVisible(!lines.isEmpty());
    // Each layout would wait for the one within it, and the help would jump.
    for (QWidget* pWidget = pNotice->parentWidget(); pWidget && pWidget->layout();
         pWidget = pWidget->parentWidget())
        pWidget->layout()->activate();
}

void ToolTab::AddHint(QWidget* pWidget, const QString& hint)
{
    HintsController::GetInstance()->AddHint(pWidget, hint);
}

QPushButton* ToolTab::CreateButton(const QString& text, const QString& hint, const QString& picture,
                                   int nPictureSize)
{
    auto* pButton = new QPushButton(text, this);
    if (!picture.isEmpty()) {
        pButton->setIcon(Components::CreateIcon(":/resources/" + picture + ".png"));
        pButton->setIconSize({nPictureSize, nPictureSize});
    }
    AddHint(pButton, hint);
    return pButton;
}

QPushButton* ToolTab::CreateMainButton(const QString& text, const QString& hint, const QString& picture,
                                       int nHeight)
{
    constexpr int Frame = 10;
    QPushButton* pButton = CreateButton(text, hint, picture, nHeight - Frame);
    pButton->setObjectName("mainButton");
    pButton->setFixedHeight(nHeight);
    // Remembered because GetWorkName reads its text, and the notice about unused changes quotes
    // it. With a second main button the later one counts.
    return pMain_ = pButton;
}

QDoubleSpinBox* ToolTab::CreateSpinBox(double fMinimum, double fMaximum, double fValue, double fStep,
                                       const QString& hint)
{
    auto* pBox = new Components::NumberBox(this);
    // The range comes before the value, which would otherwise be cut to the range that the box has
    // by default.
    pBox->setRange(fMinimum, fMaximum);
    pBox->setSingleStep(fStep);
    pBox->setValue(fValue);
    // The handler isn't connected yet when the first value is set, so the habit is started by
    // hand. It lives in the field and not in the case: a new case without model or proposal begins
    // with what was last typed.
    pBox->setProperty(Habit, fValue);
    connect(pBox, qOverload<double>(&QDoubleSpinBox::valueChanged), this, [this, pBox](double fNumber) {
        if (bFollowing_)
            return;
        pBox->setProperty(Habit, fNumber);
        ShowUnused();
    });
    AddHint(pBox, hint);
    return pBox;
}

QLabel* ToolTab::CreateLabel(const QString& text, QWidget* pField)
{
    auto* pLabel = new QLabel(text, this);
    pLabel->setBuddy(pField);
    PassClicks(pLabel, pField);
    return pLabel;
}

QVBoxLayout* ToolTab::CreateFields(std::initializer_list<std::pair<QString, QWidget*>> fields)
{
    auto* pFields = new QVBoxLayout;
    pFields->setSpacing(3);
    pFields->addStretch();
    for (const auto& [label, pControl] : fields) {
        if (!label.isEmpty())
            pFields->addWidget(CreateLabel(label, pControl));
        pFields->addWidget(pControl);
    }
    pFields->addStretch();
    return pFields;
}

void ToolTab::AddMainRow(QPushButton* pButton, QLayout* pFields)
{
    auto* pRow = new QHBoxLayout;
    // The button takes the width that is left, and the fields keep their own.
    pRow->addWidget(pButton, 1);
    pRow->addLayout(pFields);
    pColumn_->addLayout(pRow);
}

} // namespace Kiru::Tabs
