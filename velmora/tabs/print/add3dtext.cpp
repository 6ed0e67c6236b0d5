/*
 * Puts a label on each jaw's model, shows it as a preview while the user types, and cuts it in on
 * demand or in auto mode. The label belongs to the open case; the fields show it, and Update3DText
 * makes the preview settings from the fields. PlaceLabels then puts the texts on the bases and may
 * shorten the label to what was placed. CreateText3D runs the cutting job and reports faults of
 * the letters.
 */
#include "velmora/tabs/print/add3dtext.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/text/casetexts.h"
#include "kiru/text/geometryjobaddtexttoobject.h"
#include "kiru/text/labels.h"
#include "kiru/text/textsolid.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"

#include <QBoxLayout>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QPushButton>

namespace Kiru::Tabs
{

using namespace Controller;

namespace
{

// Turns the size field into the font size and back: 0.5 in the field gives 2.5 for the font, and
// FollowNumbers divides by it again.
constexpr float PointsOfSize = 5;

} // namespace

Add3DText::Add3DText(QStackedWidget*, std::wstring title, int tabId) : PrintTab(std::move(title), tabId)
{
    AddJawChooser();
    pUpperText_ = new QLineEdit(this);
    pLowerText_ = new QLineEdit(this);
    AddHint(pUpperText_, tr("Text on Upper model"));
    AddHint(pLowerText_, tr("Text on Lower model"));
    GetColumn()->addLayout(
        CreateFields({{tr("Upper model text:"), pUpperText_}, {tr("Lower model text:"), pLowerText_}}));
    pCut_ = CreateMainButton(tr("Cut text 3D"), tr("Cut 3D Text"), "3dtext", 100);
    pSize_ = CreateSpinBox(0.1, 5, 0.5, 0.1, tr("Set text High"));
    pDepth_ = CreateSpinBox(0.5, 5, 1.5, 0.1, tr("Set text Depth"));
    AddMainRow(pCut_, CreateFields({{tr("Size"), pSize_}, {tr("Depth"), pDepth_}}));

    // The lambda drops the bool that clicked carries, which would otherwise arrive as bUnattended.
    connect(pCut_, &QPushButton::clicked, this, [this] { CreateText3D(); });
    connect(pUpperText_, &QLineEdit::textChanged, this, [this] { TextToCreateChanged(true); });
    connect(pLowerText_, &QLineEdit::textChanged, this, [this] { TextToCreateChanged(false); });
    // Placing waits until the typing ends, because it can shorten the label and write it back into
    // the field.
    for (const QLineEdit* pText : {pUpperText_, pLowerText_})
        connect(pText, &QLineEdit::editingFinished, this, &Add3DText::PlaceLabels);
    for (const QDoubleSpinBox* pNumber : {pSize_, pDepth_}) {
        connect(pNumber, qOverload<double>(&QDoubleSpinBox::valueChanged), this, &Add3DText::Update3DText);
        connect(pNumber, &QDoubleSpinBox::editingFinished, this, &Add3DText::PlaceLabels);
    }
}

// The order counts: the fields are filled first, since Update3DText reads them, and the labels are
// placed once the texts have their size and depth.
void Add3DText::RunAfterShow()
{
    ShowLabels();
    FollowNumbers();
    Update3DText();
    PlaceLabels();
    PrintTab::RunAfterShow();
}

void Add3DText::ShowLabels()
{
    // setText emits textChanged. Without the flag, filling the upper field would run Update3DText
    // while the lower one still holds its old text.
    bUpdatingTexts_ = true;
    pUpperText_->setText(FileControler::GetInstance()->GetCase().GetLabel(true));
    pLowerText_->setText(FileControler::GetInstance()->GetCase().GetLabel(false));
    bUpdatingTexts_ = false;
}

void Add3DText::PlaceLabels()
{
    const Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    OpenCase& open = FileControler::GetInstance()->GetCase();
    // The lower jaw comes first here.
    pDocument->GetTexts().PlaceOnBases({open.GetShorterLabel(false), open.GetShorterLabel(true)});
    for (const bool bUpper : {true, false}) {
        // If the text that was placed isn't the whole label, the case takes the shorter one, and
        // ShowLabels below brings it into the field.
        if (pDocument->GetTexts().GetText(bUpper).GetSettings().text != open.GetLabel(bUpper))
            open.ShortenLabel(bUpper);
    }
    ShowLabels();
    UpdateViews();
}

// Size and depth follow the last label work, if there was any. For the depth a value worked out
// from the wall of the hollow model is handed over as well.
void Add3DText::FollowNumbers()
{
    const auto label = FindWorkDone<Geometry::LabelWork>();
    const auto hollow = FindWorkDone<Geometry::HollowWork>();
    FollowNumber(pSize_, label ? std::optional(label->fSize / PointsOfSize) : std::nullopt);
    FollowNumber(pDepth_, label ? std::optional(label->fDepth) : std::nullopt,
                 hollow ? std::optional(GetTextDepth(hollow->fWall)) : std::nullopt);
}

bool Add3DText::HasUnusedChange()
{
    return GetDocument()->GetTexts().IsMovedSinceCut();
}

// The previews belong to this step alone, so they are switched off before the next one shows the
// models.
void Add3DText::RunBeforeHide()
{
    if (const Geometry::Geometry* pDocument = GetDocument())
        pDocument->GetTexts().SetPreviewState(false);
    PrintTab::RunBeforeHide();
}

void Add3DText::AfterUndoRedo()
{
    ToolTab::AfterUndoRedo();
    // Typing is no undo step, and the previews show what the fields say.
    Update3DText();
}

Geometry::StepLook Add3DText::GetLook() const
{
    Geometry::StepLook look = PrintTab::GetLook();
    look.nStepTool = Geometry::PlaceTextTool;
    return look;
}

bool Add3DText::RunAutomatically()
{
    // Without the tick no cut is tried, and the result is false.
    return ApplicationSettings::GetInstance()->PrintingsAutoMode_Cut3DText && CreateText3D(true);
}

void Add3DText::UpdateGUI()
{
    // Each call switches the button on again, also by way of Update3DText. CreateText3D therefore
    // has to switch it off after that call, not before.
    pCut_->setEnabled(true);
}

std::unique_ptr<Geometry::Text3DSettings> Add3DText::GetParameters(bool bUpper) const
{
    auto pSettings = std::make_unique<Geometry::Text3DSettings>();
    pSettings->text = (bUpper ? pUpperText_ : pLowerText_)->text();
    pSettings->font = Text::GetLetterFont(pSize_->value() * PointsOfSize);
    pSettings->fDepth = static_cast<float>(pDepth_->value());
    // SetSettings gets a whole new object, so the target that the text has now must be carried
    // over, or each change of a field would lose it.
    if (const Geometry::Geometry* pDocument = GetDocument())
        pSettings->nTarget = pDocument->GetTexts().GetText(bUpper).GetSettings().nTarget;
    return pSettings;
}

std::unique_ptr<Geometry::Text3DSettings> Add3DText::GetMaxillaParameters() const
{
    return GetParameters(true);
}

std::unique_ptr<Geometry::Text3DSettings> Add3DText::GetMandibleParameters() const
{
    return GetParameters(false);
}

// Both texts get new settings, whichever field has changed. Without a document only the button and
// the views are refreshed.
void Add3DText::Update3DText()
{
    if (const Geometry::Geometry* pDocument = GetDocument()) {
        Text::CaseTexts& texts = pDocument->GetTexts();
        texts.GetText(true).SetSettings(GetMaxillaParameters());
        texts.GetText(false).SetSettings(GetMandibleParameters());
    }
    UpdateGUI();
    UpdateViews();
}

void Add3DText::TextToCreateChanged(bool bUpper)
{
    if (bUpdatingTexts_)
        return;
    // The case is told first: PlaceLabels and ShowLabels take the text from there, and would
    // otherwise bring back the old one.
    FileControler::GetInstance()->GetCase().SetLabel(bUpper, (bUpper ? pUpperText_ : pLowerText_)->text());
    Update3DText();
}

// True only if the cut was made and no fault was found. A cut with faults also gives false, which
// RunAutomatically passes on.
bool Add3DText::CreateText3D(bool bUnattended)
{
    Geometry::GJ_Cut3DText job(GetDocument());
    job.bUnattended = bUnattended;
    const bool bDone = ChangeModels(job, tr("Cutting text..."));
    if (bDone && GetDocument())
        GetDocument()->GetTexts().PlaceOnBases();
    // Seen from straight above, the previews are all that shows where the letters are.
    Update3DText();
    // Until another text is typed.
    pCut_->setEnabled(!bDone);
    QStringList faults;
    const Geometry::Geometry* pDocument = GetDocument();
    // After a failed cut nothing is collected, so no faults are reported for it here. Models that
    // the job doesn't apply to are left out.
    for (size_t i = 0; bDone && pDocument && i < pDocument->vObjects.size(); ++i) {
        const Geometry::GeometryObject& model = *pDocument->vObjects[i];
        if (Geometry::GeometryJob::IsApplied(model))
            faults << Text::DescribeLabelFaults(model);
    }
    // Both jaws may have the same text.
    faults.removeDuplicates();
    if (!faults.isEmpty())
        ReportFailure(faults.join('\n'));
    return bDone && faults.isEmpty();
}

} // namespace Kiru::Tabs
