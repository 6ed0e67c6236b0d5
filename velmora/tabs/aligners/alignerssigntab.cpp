/*
 * Edits the patient's number and the size of the labels, and keeps the 3D label of each jaw in
 * line with them. Typing a number rebuilds both labels through Update3DText, which sets bChanged_;
 * when the editing ends, PlaceChangedLabels makes room for them once. Undo and placing by hand
 * clear that flag, so the labels stay where they are. FinishStep places what is still pending and
 * then checks that each label fits its base. A notice warns while the number is only guessed from
 * the name of the case.
 */
#include "velmora/tabs/aligners/alignerssigntab.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/stagelabels.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/text/casetexts.h"
#include "kiru/text/geometryjobaddtexttoobject.h"
#include "velmora/components/codefield.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabid.h"

#include <QDoubleSpinBox>
#include <QFormLayout>
#include <QLineEdit>

#include <utility>

namespace Kiru::Tabs
{

AlignersSignTab::AlignersSignTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId), pNumber_(new Components::CodeField(this, "00000")),
      pSize_(CreateSpinBox(0.4, 5, Aligners::LabelSize().fSize, 0.1, tr("Size of the letters"))),
      pDepth_(CreateSpinBox(0.5, 5, Aligners::LabelSize().fDepth, 0.1, tr("Depth of the letters")))
{
    AddHint(pNumber_, tr("Each label begins with it"));
    auto* pForm = new QFormLayout;
    pForm->addRow(tr("Patient's number"), pNumber_);
    pForm->addRow(tr("Size"), pSize_);
    pForm->addRow(tr("Depth"), pDepth_);
    GetColumn()->addLayout(pForm);
    pNotice_ = AddNotice();

    // The text follows each keystroke, but the labels are placed only when editing ends, so they
    // don't jump about during typing.
    connect(pNumber_, &QLineEdit::textChanged, this, &AlignersSignTab::TextToCreateChanged);
    connect(pNumber_, &QLineEdit::returnPressed, this, &AlignersSignTab::AgreeToNumber);
    connect(pNumber_, &QLineEdit::editingFinished, this, &AlignersSignTab::PlaceChangedLabels);
    for (const QDoubleSpinBox* pBox : {pSize_, pDepth_})
        connect(pBox, &QDoubleSpinBox::editingFinished, this, &AlignersSignTab::PlaceChangedLabels);
    // The overload is chosen explicitly, because in Qt 5 valueChanged also exists with a string
    // argument.
    connect(pSize_, qOverload<double>(&QDoubleSpinBox::valueChanged), this, &AlignersSignTab::SizeChanged);
    connect(pDepth_, qOverload<double>(&QDoubleSpinBox::valueChanged), this, &AlignersSignTab::DepthChanged);
}

bool AlignersSignTab::FinishStep()
{
    // A change still waiting for its place is settled first, so the checks below judge the final
    // position.
    PlaceChangedLabels();
    Geometry::Geometry* pDocument = GetDocument();
    bool bSound = true;
    for (const bool bUpper : {true, false}) {
        if (!pDocument)
            break;
        const Geometry::Text3D& text = pDocument->GetTexts().GetText(bUpper);
        const Geometry::GeometryObject* pTarget =
            pDocument->GetGeometryObjectOfType(static_cast<uint32_t>(text.GetSettings().nTarget));
        // A jaw without a target or without letters has no label to check, and this doesn't hold
        // up the step.
        if (!pTarget || !text.HasSolid())
            continue;
        if (text.LeavesFloorOf(*pTarget))
            continue;
        // The loop goes on after a fault, so problems with both labels are reported in one pass.
        bSound = false;
        const QString fault =
            text.LiesOn(*pTarget)
                ? tr("The letters of \"%1\" come through the base. Make them less deep, or place the "
                     "label elsewhere by a right click.")
                : tr("The label \"%1\" doesn't lie on the base. Place it by a right click, shorten it, "
                     "or make its letters smaller.");
        ReportFailure(fault.arg(text.GetSettings().text));
    }
    // Only here it can be mended.
    return bSound;
}

// An empty string means that there is nothing to warn of. The export tab puts the same text into
// its question, which is why the wording depends on the current step.
QString AlignersSignTab::DescribeGuessedNumber(const Geometry::Geometry& document)
{
    if (!Aligners::IsNumberGuessed(document))
        return {};
    const QString number = document.GetAligners().sPatientNumber,
                  name = QString::fromStdWString(document.sCaseName);
    const Controller::Workflow& workflow = *Controller::Workflow::GetInstance();
    const size_t nStep = workflow.FindStep(TabId::AlignersSign);
    // On this step the field is in view, so no step is named. Elsewhere the index is turned into a
    // number counted from one: index 4 becomes "step 5".
    return nStep == workflow.GetCurrentStepIndex()
               ? tr("The labels begin with \"%1\", from the name \"%2\". Other patients may have the same: "
                    "type the patient's number.")
                     .arg(number, name)
               : tr("The labels begin with \"%1\", from the name \"%2\". Other patients may have the same: "
                    "type the patient's number in step %3.")
                     .arg(number, name, QString::number(nStep + 1));
}

void AlignersSignTab::ShowGuessedNumber()
{
    const QString guess = GetDocument() ? DescribeGuessedNumber(*GetDocument()) : QString();
    ShowNotices(pNotice_, guess.isEmpty() ? QStringList() : QStringList(guess));
}

void AlignersSignTab::PlaceChangedLabels()
{
    Geometry::Geometry* pDocument = GetDocument();
    // The exchange tests and clears the flag at once. Enter and the later loss of focus both emit
    // editingFinished, and the second call finds nothing left to do.
    if (!std::exchange(bChanged_, false) || !pDocument)
        return;
    Aligners::MakeRoomForLabels(*pDocument);
    UpdateViews();
}

void AlignersSignTab::RunAfterShow()
{
    bChanged_ = false;
    ToolTab::RunAfterShow();
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    const Aligners::LabelSize size = pDocument->GetAligners().labelSize;
    // Filling the fields must not look like typing: TextToCreateChanged would clear
    // bNumberProposed and outdate the models just because the tab was opened.
    const QSignalBlocker blockers[]{QSignalBlocker(pNumber_), QSignalBlocker(pSize_),
                                    QSignalBlocker(pDepth_)};
    pSize_->setValue(size.fSize);
    pDepth_->setValue(size.fDepth);
    Aligners::PrepareLabels(*pDocument, size);
    // Read only after PrepareLabels, so the field shows the number that the case has once its
    // labels are prepared.
    pNumber_->setText(pDocument->GetAligners().sPatientNumber);
    ShowGuessedNumber();
    UpdateViews();
}

Geometry::StepLook AlignersSignTab::GetLook() const
{
    Geometry::StepLook look = ToolTab::GetLook();
    look.nStepTool = Geometry::PlaceTextTool;
    look.bStageLock = true;
    look.bTeethAsScanned = true;
    return look;
}

void AlignersSignTab::AfterUndoRedo()
{
    ToolTab::AfterUndoRedo();
    // A label that goes back to its old place brings its old text along.
    Update3DText();
    // Update3DText has just set the flag. Left on, it would let the next editingFinished move the
    // labels away from the place that undo restored.
    bChanged_ = false;
}

void AlignersSignTab::GeometryPointAdded()
{
    // Stage models built earlier carry the label at its old place.
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->GetAligners().OutdateModels();
    // Where the user puts them, they stay.
    bChanged_ = false;
    UpdateViews();
}

Aligners::LabelSize AlignersSignTab::GetSize() const
{
    return {pSize_->value(), pDepth_->value()};
}

std::unique_ptr<Geometry::Text3DSettings> AlignersSignTab::GetParameters(bool bUpper) const
{
    auto pSettings = std::make_unique<Geometry::Text3DSettings>(
        Aligners::GetLabelSettings(pNumber_->text(), bUpper, GetSize()));
    if (Geometry::Geometry* pDocument = GetDocument())
        pSettings->nTarget = pDocument->GetTexts().GetText(bUpper).GetSettings().nTarget;
    return pSettings;
}

std::unique_ptr<Geometry::Text3DSettings> AlignersSignTab::GetMaxillaParameters() const
{
    return GetParameters(true);
}

std::unique_ptr<Geometry::Text3DSettings> AlignersSignTab::GetMandibleParameters() const
{
    return GetParameters(false);
}

void AlignersSignTab::Update3DText()
{
    if (Geometry::Geometry* pDocument = GetDocument()) {
        for (const bool bUpper : {true, false}) {
            Geometry::Text3D& text = pDocument->GetTexts().GetText(bUpper);
            text.SetSettings(bUpper ? GetMaxillaParameters() : GetMandibleParameters());
            // A label without a target has nothing to lie on, so it gets no preview.
            text.SetPreviewState(text.GetSettings().nTarget != Geometry::GeometryObjectTypes::NoType);
        }
        // The size is kept with the case, from where RunAfterShow fills the boxes again.
        pDocument->GetAligners().labelSize = GetSize();
        pDocument->GetAligners().OutdateModels();
        bChanged_ = true;
    }
    UpdateViews();
}

void AlignersSignTab::TextToCreateChanged(const QString& text)
{
    if (Geometry::Geometry* pDocument = GetDocument()) {
        // Both values are stored before the notice is renewed, since it is worked out from the
        // document and not from the field.
        pDocument->GetAligners().sPatientNumber = text;
        pDocument->GetAligners().bNumberProposed = false;
    }
    ShowGuessedNumber();
    TakeTyped();
}

void AlignersSignTab::TakeTyped()
{
    Update3DText();
    Controller::FileControler::GetInstance()->GetCase().CountWork();
}

void AlignersSignTab::AgreeToNumber()
{
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->GetAligners().agreedNumber = pNumber_->text();
    ShowGuessedNumber();
}

void AlignersSignTab::CreateText3D()
{
    Geometry::GJ_Cut3DText job(GetDocument());
    RunJob(job, tr("Cutting text..."));
    Controller::ViewsController::GetInstance()->SetDisplayMode(0);
}

} // namespace Kiru::Tabs
