/*
 * Shows the dental arches as small fields, one for each tooth and, where widths are shown, one for
 * each arch measurement, and lets the user choose, mark, contour or accept by them. The mode given
 * to the constructor decides which controls exist and where the current choice is kept. A click
 * leads through ChooseField to MeasurementFocusInSlot, which changes the document within a history
 * set and then redraws. UpdateComponents reads everything back from the document: texts, colours,
 * hints and the prompt. The diagram keeps no measurements of its own, so it has to be called after
 * each change.
 */
#include "velmora/components/chart/measurementsdiagram.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/components/controls/measurementedit.h"
#include "kiru/contours/casecontours.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/stringutils.h"
#include "velmora/components/chart/doubttexts.h"
#include "velmora/components/chart/toothchart.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/hintscontroller.h"
#include "velmora/controller/viewscontroller.h"

#include <QLabel>
#include <QPushButton>
#include <QSpinBox>
#include <QStyle>
#include <QVBoxLayout>

namespace Kiru::Components
{

using namespace Controller;
using Measurements::ToothCount;

namespace
{

// A field takes two cells by two, less one pixel: 2 * 18 - 1 = 35 and 2 * 9 - 1 = 17. Fields that
// are two cells apart thus have a gap of one pixel.
constexpr QSize Cell(18, 9);
constexpr QSize Field(35, 17);
/// The numbers of the teeth stand around the arches.
constexpr QSize Number(18, 13);

// Null while there is no document, so callers test it first.
Geometry::Geometry* GetDocument()
{
    return FileControler::GetInstance()->GetGeometry();
}

/// The current one, if it is placed.
Brackets::ToothBracket* GetBracketToAccept()
{
    const Geometry::Geometry* pDocument = GetDocument();
    Brackets::ToothBracket* pBracket =
        pDocument ? pDocument->GetBrackets().GetToothBracket(pDocument->parameters.nBracketTooth) : nullptr;
    return pBracket && pBracket->IsBracketPlaced() ? pBracket : nullptr;
}

// Leaves a margin as large as one number at the left and the top. Cell (2, 3) begins at 18 + 2 *
// 18 = 54 and 13 + 3 * 9 = 40.
QPoint GetPlace(const QPoint& cell)
{
    return {Number.width() + cell.x() * Cell.width(), Number.height() + cell.y() * Cell.height()};
}

/// True when it has changed.
bool SetLook(QWidget* pWidget, const char* property, int nValue)
{
    // Each update asks this for every field, so those that stay the same are spared the restyling.
    if (pWidget->property(property) == nValue)
        return false;
    pWidget->setProperty(property, nValue);
    // A style sheet looks at properties only when a widget is polished; without these two calls
    // the new value would not show.
    pWidget->style()->unpolish(pWidget);
    pWidget->style()->polish(pWidget);
    pWidget->update();
    return true;
}

/// Of the arches: the width between the first premolars and between the first molars, and the length in front
/// of the former.
struct ArchField {
    uint32_t id;
    int nRow;
    const char* name;
};
// GetHint relies on these ids: from 52 on they are lengths, below that widths. The names are only
// marked for translation here and are translated where they are used.
constexpr ArchField ArchFields[] = {
    {53, 7, QT_TRANSLATE_NOOP("Kiru::Components::MeasurementsDiagram", "Length")},
    {49, 9, "14 - 24"},
    {48, 11, "16 - 26"},
    {51, 16, "46 - 36"},
    {50, 18, "44 - 34"},
    {52, 20, QT_TRANSLATE_NOOP("Kiru::Components::MeasurementsDiagram", "Length")}};

QString GetAnatomicalPrompt(const Brackets::ToothBracket& bracket)
{
    // Points are marked from 0 on, and the count returns to 0 after the last, so 0 means either
    // the beginning or the end. The last point is always the gum on the tongue side and has to be
    // tested before the cusps. With four points on a back tooth the prompts are outer gum, outer
    // cusp, inner cusp, inner gum.
    const uint32_t nNext = bracket.data.nextBracketPoint;
    if (nNext == 0 && bracket.AreBracketPointsSet())
        return MeasurementsDiagram::tr("all points are marked; Tab goes on");
    if (nNext == 0)
        return MeasurementsDiagram::tr("mark the outer gum line");
    if (nNext + 1 == bracket.CountBracketPoints())
        return MeasurementsDiagram::tr("mark the gum line on the tongue side");
    if (bracket.IsFrontTooth())
        return MeasurementsDiagram::tr("mark the incisal edge");
    return nNext == 1 ? MeasurementsDiagram::tr("mark the outer cusp")
                      : MeasurementsDiagram::tr("mark the inner cusp");
}

/// As its field is called; those without one have a number.
QString GetNameOfMeasurement(uint32_t id)
{
    const auto field = std::ranges::find(ArchFields, id, &ArchField::id);
    return field == std::end(ArchFields) ? QString::number(id) : MeasurementsDiagram::tr(field->name);
}

// Begins with the task for the two ends of a width and lets each later test replace it: a
// measurement of one point, then the anatomical points, then a doubt. The order of the tests is
// thus their rank.
QString GetPrompt(const Geometry::Geometry& document, const std::vector<Measurements::MarkDoubt>& doubts)
{
    Measurements::CaseMeasurements& measurements = document.GetMeasurements();
    const uint32_t id = measurements.state.nToothMeasurement;
    // Has to come first, as the measurement fetched below is used without a test for null.
    if (id > Measurements::LastStandardId)
        return {};
    const Measurements::Measurement* pMeasurement = measurements.GetToothMeasurement(id);
    const Brackets::ToothBracket* pBracket = document.GetBrackets().GetToothBracket(id);
    QString task = MeasurementsDiagram::tr("mark the first end");
    if (pMeasurement->IsPointSet(0) && !pMeasurement->IsPointSet(1))
        task = MeasurementsDiagram::tr("mark the second end");
    else if (pMeasurement->IsPointSet(0) && (!pBracket || pBracket->AreBracketPointsSet()))
        task = MeasurementsDiagram::tr("all points are marked; Tab goes on");
    if (pMeasurement->GetPointCount() == 1)
        task = MeasurementsDiagram::tr("mark the point between the central incisors");
    else if (pBracket && !document.parameters.bBracketEditingSecond)
        task = GetAnatomicalPrompt(*pBracket);
    const QStringList against = GetDoubtTexts(doubts, id);
    // A doubt may take the place of the task only when the tooth is fully marked and no point is
    // under way. Before that the user still needs to know what to mark next.
    const bool bMarked = id >= ToothCount || (pBracket && pBracket->AreBracketPointsSet() &&
                                              pBracket->data.nextBracketPoint == 0);
    if (!against.isEmpty() && bMarked)
        task = against.front();
    return MeasurementsDiagram::SayOf(id, task);
}

} // namespace

MeasurementsDiagram::MeasurementsDiagram(int nMode, QWidget* pParent)
    : QWidget(pParent), nMode_(nMode), pChart_(new QWidget(this)), pPrompt_(new QLabel(this))
{
    const QPoint corner = GetPlace({ChartColumns, ChartRows});
    // The corner is where the cell past the last column and row would begin; one more number is
    // the margin at the right and the bottom.
    pChart_->setFixedSize(QSize(corner.x(), corner.y()) + Number);
    AddTeeth();
    if (HasWidths())
        AddArchMeasurements();
    pPrompt_->setObjectName("chartPrompt");
    pPrompt_->setAlignment(Qt::AlignCenter);
    // The width of the text is ignored, so a long prompt can't widen the whole panel.
    pPrompt_->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Fixed);
    pPrompt_->setVisible(IsMarking());

    auto* pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(2);
    pLayout->addWidget(pChart_, 0, Qt::AlignHCenter);
    pLayout->addWidget(pPrompt_);
    if (nMode_ == Contours)
        AddContourControls();
    // The row of buttons is added to the layout of this widget, so the layout has to be set by
    // now.
    if (nMode_ == Accepting)
        AddAcceptingControls();
}

QString MeasurementsDiagram::SayOf(uint32_t id, const QString& text)
{
    // Both parts go in with a single call of arg, so a percent sign within text isn't taken for a
    // place to fill.
    return id < ToothCount ? tr("Tooth %1: %2").arg(GetToothNumber(id), text)
                           : tr("Measurement %1: %2").arg(GetNameOfMeasurement(id), text);
}

void MeasurementsDiagram::AddAcceptingControls()
{
    pAccept_ = new QPushButton(tr("Accept bracket"), this);
    auto* pAll = new QPushButton(tr("Accept all bracket"), this);
    pAll->setObjectName("mainButton");
    HintsController* pHints = HintsController::GetInstance();
    pHints->AddHint(pChart_, tr("Accepted bracket should be all green. If not accept them manualy."));
    pHints->AddHint(pAccept_, tr("Accept the chosen bracket, or free it to be corrected"));
    pHints->AddHint(pAll, tr("Accept all brackets where they stand"));
    connect(pAccept_, &QPushButton::clicked, this, &MeasurementsDiagram::AcceptBracket);
    connect(pAll, &QPushButton::clicked, this, &MeasurementsDiagram::AcceptAllBrackets);

    auto* pRow = new QHBoxLayout;
    pRow->setSpacing(6);
    pRow->addWidget(pAccept_);
    pRow->addWidget(pAll);
    static_cast<QVBoxLayout*>(layout())->addLayout(pRow);
}

// Works as a switch: an accepted bracket is freed, another one accepted. Without a placed bracket
// only the display is refreshed.
void MeasurementsDiagram::AcceptBracket()
{
    if (Brackets::ToothBracket* pBracket = GetBracketToAccept())
        pBracket->SetAccepted(!pBracket->IsAccepted());
    UpdateComponents();
    ViewsController::GetInstance()->UpdateViews();
    ViewsController::GetInstance()->FocusOneView();
}

void MeasurementsDiagram::AcceptAllBrackets()
{
    if (!GetDocument())
        return;
    // All brackets go into one set, so a single undo takes the whole acceptance back. Those that
    // are accepted already or not placed are left alone.
    auto pSet = std::make_unique<History::HistorySet>();
    for (const auto& [nSlot, pBracket] : GetDocument()->GetBrackets().mapBrackets) {
        if (pBracket && pBracket->IsBracketPlaced() && !pBracket->IsAccepted())
            pBracket->SetAccepted(true, pSet.get());
    }
    // An empty set would be an undo step that does nothing. The stack takes over the ownership.
    if (!pSet->IsEmpty())
        History::HistoryStack::Instance()->AddSet(std::move(pSet));
    GetDocument()->ObjectChanged();
    UpdateComponents();
    ViewsController::GetInstance()->UpdateViews();
}

void MeasurementsDiagram::AddContourControls()
{
    // They stand in the room that the arches enclose.
    auto* pControls = new QWidget(pChart_);
    auto* pCreate = new QPushButton(tr("Create"), pControls);
    auto* pRemove = new QPushButton(tr("Remove"), pControls);
    auto* pLabel = new QLabel(tr("Points to move"), pControls);
    pPointsToMove_ = new QSpinBox(pControls);
    pPointsToMove_->setRange(0, 10);
    pLabel->setBuddy(pPointsToMove_);
    HintsController* pHints = HintsController::GetInstance();
    pHints->AddHint(pCreate, tr("Lead the contour of the chosen tooth through the points that were clicked"));
    pHints->AddHint(pRemove, tr("Remove the contour of the chosen tooth, to click a new one"));
    pHints->AddHint(pPointsToMove_, tr("How many points on either side follow one that is dragged"));
    // Calls the given method of the contours, if there is a document, and refreshes the display
    // either way.
    const auto run = [this](auto operation) {
        if (GetDocument())
            (GetDocument()->GetContours().*operation)();
        UpdateComponents();
        ViewsController::GetInstance()->FocusOneView();
    };
    // run is copied into the connection, because the local one is gone by the time of a click.
    connect(pCreate, &QPushButton::clicked, this,
            [run] { run(&Contours::CaseContours::CreateToothContour); });
    connect(pRemove, &QPushButton::clicked, this,
            [run] { run(&Contours::CaseContours::RemoveToothContour); });
    connect(pPointsToMove_, qOverload<int>(&QSpinBox::valueChanged), this,
            &MeasurementsDiagram::PointsToMoveChanged);

    auto* pLayout = new QVBoxLayout(pControls);
    pLayout->setContentsMargins(0, 0, 0, 0);
    for (QWidget* pControl : std::initializer_list<QWidget*>{pCreate, pRemove, pLabel, pPointsToMove_})
        pLayout->addWidget(pControl);
    // Only the controls are in this layout. The fields are children of the chart too, but keep the
    // places that AddEdit gave them.
    auto* pCentred = new QGridLayout(pChart_);
    pCentred->addWidget(pControls, 0, 0, Qt::AlignCenter);
}

void MeasurementsDiagram::PointsToMoveChanged(int nPoints)
{
    // UpdateComponents fills the spin box from this same number, which then comes back here
    // unchanged as long as it lies within 0 and 10.
    if (GetDocument())
        GetDocument()->GetContours().nPointsToMove = static_cast<uint32_t>(nPoints);
}

// The lengths are asked for first, since their ids also lie above the teeth. A width takes its
// name from its field, which therefore has to be in edits_ already.
QString MeasurementsDiagram::GetHint(uint32_t id) const
{
    if (id >= 52)
        return tr("Length of the arch, from the line between the first premolars");
    if (id >= ToothCount)
        return tr("Width of the arch between the teeth %1").arg(GetEdit(id)->GetName());
    return (IsMarking() ? tr("Tooth %1. A double click marks it as missing, or as present again.")
                        : tr("Tooth %1"))
        .arg(GetToothNumber(id));
}

void MeasurementsDiagram::AddEdit(uint32_t id, const QString& name, const QPoint& place)
{
    auto* pEdit = new MeasurementEdit(name, id, pChart_);
    pEdit->setGeometry({place, Field});
    // The fields only show values and serve as buttons: a click gives the focus and so chooses,
    // while the Tab key passes them by.
    pEdit->setReadOnly(true);
    pEdit->setAlignment(Qt::AlignCenter);
    pEdit->setFocusPolicy(Qt::ClickFocus);
    pEdit->setContextMenuPolicy(Qt::NoContextMenu);
    pEdit->setCursor(Qt::PointingHandCursor);
    pEdit->setAccessibleName(name);
    connect(pEdit, &MeasurementEdit::FocusIn, this, &MeasurementsDiagram::ChooseField);
    connect(pEdit, &MeasurementEdit::DoubleClick, this, &MeasurementsDiagram::ToggleMissing);
    // Before the hint is added, because GetHint looks the field up here.
    edits_[id] = pEdit;
    HintsController::GetInstance()->AddHint(pEdit, GetHint(id));
}

void MeasurementsDiagram::AddCaption(const QString& text, const QRect& place, Qt::Alignment alignment)
{
    auto* pCaption = new QLabel(text, pChart_);
    pCaption->setObjectName("chartCaption");
    pCaption->setGeometry(place);
    pCaption->setAlignment(alignment);
    // Below its siblings, so that a caption never covers a field or takes its clicks.
    pCaption->lower();
}

void MeasurementsDiagram::AddTeeth()
{
    for (uint32_t nTooth = 0; nTooth < ToothCount; ++nTooth) {
        const QString number = GetToothNumber(nTooth);
        const QRect field(GetPlace(GetChartCell(nTooth)), Field);
        AddEdit(nTooth, number, field.topLeft());
        QRect place({}, Number);
        place.moveCenter(field.center());
        // The first three teeth of each group of eight have their number above the field in the
        // upper jaw and below it in the lower; the others have it on the outer side. Tooth 18
        // gives 18 % 8 = 2 and isn't below 16, so its number stands underneath.
        const bool bFront = nTooth % 8 < 3;
        if (bFront && nTooth < 16)
            place.moveBottom(field.top() - 1);
        else if (bFront)
            place.moveTop(field.bottom() + 1);
        else if (field.center().x() < pChart_->width() / 2)
            place.moveRight(field.left() - 1);
        else
            place.moveLeft(field.right() + 1);
        AddCaption(number, place, Qt::AlignCenter);
    }
}

void MeasurementsDiagram::AddArchMeasurements()
{
    constexpr int CaptionWidth = 70;
    for (const ArchField& field : ArchFields) {
        const QPoint place = GetPlace({ChartColumns / 2, field.nRow});
        const QString name = tr(field.name);
        AddEdit(field.id, name, place);
        // The caption ends five pixels left of its field: it begins at x - 75 and is 70 wide.
        AddCaption(name, {place.x() - CaptionWidth - 5, place.y(), CaptionWidth, Field.height()},
                   Qt::AlignRight | Qt::AlignVCenter);
    }
}

MeasurementEdit* MeasurementsDiagram::GetEdit(uint32_t id) const
{
    const auto found = edits_.find(id);
    return found == edits_.end() ? nullptr : found->second;
}

// Reads the property that UpdateComponents has set for the style, so the answer is as old as the
// last update. An id without a field gives 0.
MeasurementsDiagram::Progress MeasurementsDiagram::GetProgress(uint32_t id) const
{
    return static_cast<Progress>(GetEdit(id) ? GetEdit(id)->property("progress").toInt() : 0);
}

// Each group of modes keeps its choice elsewhere in the document: marking in the state of the
// measurements, accepting in nBracketTooth, contours and cones in nCurrentTooth.
uint32_t MeasurementsDiagram::GetCurrentId(const Geometry::Geometry& document) const
{
    if (IsMarking())
        return document.GetMeasurements().state.nToothMeasurement;
    return nMode_ == Accepting ? document.parameters.nBracketTooth : document.parameters.nCurrentTooth;
}

// The same colours mean something else in each mode, so the modes are told apart first. Doubts are
// not looked at here; UpdateComponents puts them above this result.
MeasurementsDiagram::Progress MeasurementsDiagram::FindProgress(const Geometry::Geometry& document,
                                                                uint32_t id) const
{
    const Brackets::ToothBracket* pBracket = document.GetBrackets().GetToothBracket(id);
    // There, red is what still has to be accepted.
    if (nMode_ == Accepting)
        return !pBracket || !pBracket->IsBracketPlaced() ? Untouched
               : pBracket->IsAccepted()                  ? Complete
                                                         : Missing;

    const Measurements::Measurement* pMeasurement = document.GetMeasurements().GetToothMeasurement(id);
    if (nMode_ == Contours || nMode_ == Cones) {
        // Red: it has no tooth in it, and would keep the segmentation from starting.
        const Contours::ToothContour* pContour = document.GetContours().GetToothContour(id);
        // Without a contour the tooth counts as done if it already exists as an object of its own.
        if (!pContour || pContour->aPoints.empty())
            return document.GetGeometryObjectOfType(document.GetToothTypeFromIndex(id)) ? Complete
                                                                                        : Untouched;
        return !pContour->bBuilt ? Begun : pContour->nColoredFaces > 0 ? Complete : Missing;
    }
    if (pMeasurement->IsDisabled())
        return Missing;
    // Each mode asks only for its own part: the width is taken as given in AnatomicalPoints, the
    // bracket points in Widths and for the arch measurements. In WidthsAndPoints a tooth with both
    // ends of its width but no reference points is Begun.
    const bool bWidth = nMode_ == AnatomicalPoints || pMeasurement->AreAllPointsSet();
    const bool bPoints = nMode_ == Widths || id >= ToothCount || (pBracket && pBracket->HasReferencePoints());
    if (bWidth && bPoints)
        return Complete;
    return pMeasurement->AreNoPointsSet() ? Untouched : Begun;
}

void MeasurementsDiagram::UpdateComponents()
{
    const Geometry::Geometry* pDocument = GetDocument();
    // Found once for all fields, as a doubt may concern two teeth at a time. Modes without marking
    // have none.
    const std::vector<Measurements::MarkDoubt> doubts = pDocument && IsMarking()
                                                            ? pDocument->GetMeasurements().FindMarkDoubts()
                                                            : std::vector<Measurements::MarkDoubt>();
    for (const auto& [id, pEdit] : edits_) {
        const Measurements::Measurement* pShown =
            pDocument && IsMarking() ? pDocument->GetMeasurements().GetToothMeasurement(id) : nullptr;
        // A measurement with only some of its points has no value to show yet.
        const bool bValue = pShown && pShown->AreAllPointsSet();
        const std::wstring text = bValue ? StringUtils::NumberToWString(pShown->GetValue(), 2) : L"";
        pEdit->setText(QString::fromStdWString(text));
        const QStringList against = GetDoubtTexts(doubts, id);
        const bool bThere = pDocument && pDocument->GetMeasurements().HasJawOf(id);
        // Without a document all fields stay enabled; with one, only those whose jaw is there.
        pEdit->setEnabled(!pDocument || bThere);
        const Progress progress = !against.isEmpty() ? Doubtful
                                  : bThere           ? FindProgress(*pDocument, id)
                                                     : Untouched;
        // SetLook has to stand on the left, so that it runs for every field. A doubtful one gets
        // its hint anew each time, since its doubts may change while the colour stays.
        if (SetLook(pEdit, "progress", progress) || progress == Doubtful)
            HintsController::GetInstance()->AddHint(pEdit, (QStringList(GetHint(id)) + against).join('\n'));
        SetLook(pEdit, "current", pDocument && GetCurrentId(*pDocument) == id);
    }
    if (pAccept_)
        pAccept_->setEnabled(GetBracketToAccept());
    if (pDocument && pPointsToMove_)
        pPointsToMove_->setValue(static_cast<int>(pDocument->GetContours().nPointsToMove));
    pPrompt_->setText(pDocument && IsMarking() ? GetPrompt(*pDocument, doubts) : QString());
}

// Makes the tooth or measurement of the field the current one, in the way of the mode. With
// bHistory false the change is made all the same, but its set is dropped and there is no undo
// step.
void MeasurementsDiagram::MeasurementFocusInSlot(MeasurementEdit* pEdit, bool bHistory)
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument || !pEdit)
        return;
    const uint32_t id = pEdit->GetId();
    Measurements::CaseMeasurements& measurements = pDocument->GetMeasurements();
    auto pSet = std::make_unique<History::HistorySet>();
    if (IsMarking()) {
        measurements.BeginToothMeasurement(id, *pSet);
    } else if (nMode_ == Accepting) {
        pDocument->GetBrackets().SetCurrentBracket(id, pSet.get());
    } else {
        Contours::CaseContours& contours = pDocument->GetContours();
        nMode_ == Contours ? contours.TurnToTooth(id, *pSet) : contours.ChooseTooth(id, pSet.get());
        // The choice of the bracket follows the tooth, but outside the set, so this line leaves no
        // trace in the history.
        pDocument->parameters.nBracketTooth = id;
    }
    if (bHistory)
        History::HistoryStack::Instance()->AddSet(std::move(pSet));
    UpdateComponents();
    ViewsController::GetInstance()->UpdateViews();
    ViewsController::GetInstance()->FocusOneView();
}

void MeasurementsDiagram::ChooseField(MeasurementEdit* pEdit)
{
    // The second click of a double click finds nothing left to do.
    const Geometry::Geometry* pDocument = GetDocument();
    // In WidthsAndPoints the current tooth also has to be at its width. While its anatomical
    // points are being marked, a click on it counts as a new choice and gets its undo step.
    const bool bThere = pDocument && GetCurrentId(*pDocument) == pEdit->GetId() &&
                        (nMode_ != WidthsAndPoints || pDocument->parameters.bBracketEditingSecond);
    MeasurementFocusInSlot(pEdit, !bThere);
    emit FieldChosen();
}

void MeasurementsDiagram::ToggleMissing(MeasurementEdit* pEdit)
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument || !IsMarking())
        return;
    Measurements::CaseMeasurements& measurements = pDocument->GetMeasurements();
    // Passes the opposite of the present state, so a second double click takes the first one back.
    // Outside the marking modes nothing happens.
    measurements.SetToothMissing(pEdit->GetId(),
                                 !measurements.GetToothMeasurement(pEdit->GetId())->IsDisabled());
    UpdateComponents();
}

// Stores the present camera as the view for the current tooth and the step it is at, and saves the
// settings at once.
void MeasurementsDiagram::SetViewSnapshot()
{
    const Geometry::Geometry* pDocument = GetDocument();
    const uint32_t id = pDocument ? GetCurrentId(*pDocument) : Geometry::GeometryObjectTypes::NoTooth;
    // NoTooth has no field, so this also returns when there is no document, and pDocument can be
    // used below.
    if (!GetEdit(id))
        return;
    Math::Matrix rotation;
    Math::Point pan;
    float fZoom = 1;
    ViewsController::GetInstance()->GetCamera(rotation, pan, fZoom);
    float angles[3];
    rotation.GetEulerAngles(angles);
    const Brackets::ToothBracket* pBracket = pDocument->GetBrackets().GetToothBracket(id);
    const bool bAnatomical = pBracket && !pDocument->parameters.bBracketEditingSecond;
    const bool bUpper = Measurements::IsUpperJawToothMeasurement(id);
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    // The second number tells the step: 0 for the width, otherwise the next anatomical point plus
    // one, so that point 0 differs from the width. Point 2 is stored as 3. The last two flags are
    // opposites and depend on the jaw of the id.
    pSettings->SetView({static_cast<int32_t>(id),
                        bAnatomical ? static_cast<int32_t>(pBracket->data.nextBracketPoint) + 1 : 0, pan.x,
                        pan.y, pan.z, angles[0], angles[1], angles[2], fZoom, !bUpper, bUpper});
    pSettings->Save();
}

} // namespace Kiru::Components
