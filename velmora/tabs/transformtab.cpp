/*
 * Lets the user turn and shift the chosen jaws by six numbers, three angles and three ways, typed
 * or nudged with a jog bar. A change of a field builds one matrix from the six and hands it to the
 * document as a pending position, which the views show while the models stay as they are. Applying
 * writes that matrix into the models and sets the fields back to zero, so a field holds what is
 * still pending and not where the jaw stands. The jaws are judged when the fields have been quiet
 * for a moment, or at once after an apply, a centring or an undo. Leaving the step or choosing
 * other jaws applies what is pending first.
 */
#include "velmora/tabs/transformtab.h"

#include "kiru/components/controls/doublespinbox.h"
#include "kiru/components/controls/scrollbar.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/occlusionjob.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"
#include "velmora/components/applytowidget.h"
#include "velmora/components/positionwidget.h"
#include "velmora/components/verticalbutton.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"

#include <QButtonGroup>
#include <QGroupBox>
#include <QHBoxLayout>
#include <QKeyEvent>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>
#include <QRadioButton>
#include <QVBoxLayout>
#include <QWheelEvent>

#include <algorithm>

namespace Kiru::Tabs
{

using namespace Controller;

namespace
{

/// No direction of its own: it depends on the chosen jaws.
constexpr uint32_t OntoTheTeeth = 0;

/// The names of the axes are those of the laboratory, not those of the model.
constexpr struct {
    // The entries are found by the number of the axis, so they must stand in the order of the
    // enum: three rotations, then three translations. The text serves both as the hint of the row
    // and as the accessible name of its radio button.
    const char* hint;
    // OntoTheTeeth hands the choice to LookOntoTheTeeth, so a view listed here by its own
    // direction must differ from that value.
    uint32_t view;
} Axes[] = {
    {QT_TRANSLATE_NOOP("Kiru::Tabs::TransformTab", "Left/Right Inclination"), Components::FrontView},
    {QT_TRANSLATE_NOOP("Kiru::Tabs::TransformTab", "Anterior/Posterior Rotation"), Components::RightView},
    {QT_TRANSLATE_NOOP("Kiru::Tabs::TransformTab", "Left/Right Rotation"), OntoTheTeeth},
    {QT_TRANSLATE_NOOP("Kiru::Tabs::TransformTab", "Sagittal Movement"), OntoTheTeeth},
    {QT_TRANSLATE_NOOP("Kiru::Tabs::TransformTab", "Transversal Movement"), OntoTheTeeth},
    {QT_TRANSLATE_NOOP("Kiru::Tabs::TransformTab", "Up/Down Movement"), Components::FrontView},
};

constexpr struct {
    // Found by axis % 3, so the rotation and the translation with the same letter share their
    // label and colour.
    const char* label;
    const char* style;
} Rows[] = {
    {"X : ", "background-color: rgb(66,176,244); "},
    {"Y : ", "background-color: rgb(255,61,61); "},
    {"Z : ", "background-color: rgb(244,223,66); "},
};

/// From the middle to an end: one degree or one millimetre.
constexpr int JogRange = 100;

/// In milliseconds.
constexpr int Rest = 150;

/// Shows the teeth of the first chosen jaw that there is; the view stays without one.
void LookOntoTheTeeth(const Geometry::Geometry* pDocument)
{
    const auto has = [&](bool (Geometry::GeometryObject::*isOfJaw)() const) {
        return pDocument && std::ranges::any_of(pDocument->vObjects, [&](const auto& pObject) {
                   return (pObject.get()->*isOfJaw)();
               });
    };
    const ApplyToController* pJaws = ApplyToController::GetInstance();
    // With both jaws chosen and there, the upper teeth are shown. If the upper one is chosen but
    // isn't in the document, the lower one gets its turn, provided that it is chosen too.
    if (pJaws->IsMaxillaApplied() && has(&Geometry::GeometryObject::IsUpperJawObject))
        ViewsController::GetInstance()->SetViewDirection(Components::UpperTeethView);
    else if (pJaws->IsMandibleApplied() && has(&Geometry::GeometryObject::IsLowerJawObject))
        ViewsController::GetInstance()->SetViewDirection(Components::LowerTeethView);
}

/// Halfway between the middles of the two jaws; the origin without any.
Math::Point FindCentre(const Geometry::Geometry& document)
{
    const Geometry::GeometryObject *pUpper = nullptr, *pLower = nullptr;
    for (const Geometry::GeometryObject* pObject : document.vObjects) {
        // If a jaw has several objects, the last one in the list counts.
        if (pObject->IsUpperJawObject())
            pUpper = pObject;
        else if (pObject->IsLowerJawObject())
            pLower = pObject;
    }
    if (!pUpper && !pLower)
        return {};
    // A jaw that is alone is counted twice, so its own middle comes out. With middles at z 10 and
    // z -4 the result is 3; with the upper one alone it is (10 + 10) / 2 = 10.
    return ((pUpper ? pUpper : pLower)->boundBox.GetCenter() +
            (pLower ? pLower : pUpper)->boundBox.GetCenter()) /
           2;
}

} // namespace

TransformTab::TransformTab(std::wstring title, int tabId, double fLargestAngle, double fStep)
    : ToolTab(std::move(title), tabId), pChooser_(AddJawChooser()),
      pAutoView_(CreateButton(tr("Auto view"), tr("Auto View On/Off during Rotation/Transformation")))
{
    constexpr double LongestWay = 1000;
    constexpr int IconSize = 30;

    connect(pChooser_, &Components::ApplyToWidget::Changed, this, &TransformTab::ApplyToChanged);
    pAutoView_->setCheckable(true);
    pAutoView_->setChecked(ApplicationSettings::GetInstance()->PositioningAutoView);
    pAutoView_->setFixedHeight(80);
    // This signal isn't sent by setChecked, so restoring the setting above doesn't save it again.
    connect(pAutoView_, &QPushButton::clicked, this, &TransformTab::AutoViewClicked);
    auto* pTop = new QHBoxLayout;
    // AddJawChooser has put it at the end of the column. It is taken out again to share a row with
    // the button; a widget belongs to one layout at a time.
    GetColumn()->removeWidget(pChooser_);
    pTop->addWidget(pChooser_, 1);
    pTop->addWidget(pAutoView_);
    GetColumn()->addLayout(pTop);

    auto* pGroups = new QHBoxLayout;
    pGroups->setSpacing(2);
    GetColumn()->addLayout(pGroups);
    AddGroup(pGroups, tr("Rotation"), RotationX, fLargestAngle, fStep);

    QPushButton* pClear = CreateButton({}, tr("Cancel Rotation/Translation"), "cancel", IconSize);
    QPushButton* pApply = CreateButton({}, tr("Apply Rotation/Translation"), "accept", IconSize);
    connect(pClear, &QPushButton::clicked, this, &TransformTab::onClearTransformButtonTriggered);
    connect(pApply, &QPushButton::clicked, this, &TransformTab::onApplyTransformButtonTriggered);
    auto* pDecision = new QVBoxLayout;
    for (QPushButton* pButton : {pClear, pApply}) {
        pButton->setFixedWidth(IconSize + 4);
        pButton->setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Preferred);
        pDecision->addWidget(pButton);
    }
    pGroups->addLayout(pDecision);

    // onTransformChanged reads the rows of both groups, so both must be there before a value
    // changes.
    QBoxLayout* pTranslation = AddGroup(pGroups, tr("Transform"), TranslationX, LongestWay, fStep);
    auto* pCentreAll = new Components::VerticalButton(tr("C\ne\nn\nt\ne\nr\n\na\nl\nl"), this);
    auto* pCentre = new Components::VerticalButton(tr("C\ne\nn\nt\ne\nr"), this);
    AddHint(pCentreAll, tr("Move both jaws to the center"));
    AddHint(pCentre, tr("Center both jaws along the chosen axis"));
    connect(pCentreAll, &QPushButton::clicked, this, &TransformTab::onCenterAllTransformButtonTriggered);
    connect(pCentre, &QPushButton::clicked, this, &TransformTab::onCenterTransformButtonTriggered);
    auto* pCentring = new QVBoxLayout;
    for (QPushButton* pButton : {pCentreAll, pCentre})
        pCentring->addWidget(pButton);
    pTranslation->addLayout(pCentring);
    pCentre->hide();

    // A start during the wait begins it anew, so a run of quick changes is judged once, 150 ms
    // after the last of them.
    rest_.setSingleShot(true);
    rest_.setInterval(Rest);
    connect(&rest_, &QTimer::timeout, this, [this] {
        // A job may have begun to work on the jaws.
        MaySpeakUp() ? JudgeJaws() : rest_.start();
    });
}

QBoxLayout* TransformTab::AddGroup(QBoxLayout* pParent, const QString& title, Axis first, double fLimit,
                                   double fStep)
{
    auto* pGroup = new QGroupBox(title, this);
    pParent->addWidget(pGroup);
    // Radio buttons exclude one another by themselves only under the same parent, and here each
    // has its own row. The group does it for the three, while the other three axes keep a choice
    // of their own.
    auto* pButtons = new QButtonGroup(this);
    auto* pRows = new QVBoxLayout;
    for (int i = 0; i < 3; ++i) {
        const auto axis = static_cast<Axis>(first + i);
        pRows->addWidget(CreateRow(axis, fLimit, fStep));
        pButtons->addButton(rows_[axis].pChosen);
    }
    rows_[first].pChosen->setChecked(true);

    auto* pLayout = new QHBoxLayout(pGroup);
    pLayout->setContentsMargins(3, 3, 3, 3);
    pLayout->setSpacing(2);
    pLayout->addLayout(pRows, 1);
    pLayout->addWidget(CreateJogBar(first));
    return pLayout;
}

QWidget* TransformTab::CreateRow(Axis axis, double fLimit, double fStep)
{
    auto* pRow = new Components::PositionWidget(this);
    auto* pValue = new Components::DoubleSpinBox(pRow);
    auto* pChosen = new QRadioButton(pRow);
    // Entered before the connections below, because their handlers reach the box and the button
    // through this table.
    rows_[axis] = {pValue, pChosen};
    pValue->installEventFilter(this);
    // Before the range, as a QDoubleSpinBox rounds its limits to the decimals it has at that
    // moment.
    pValue->setDecimals(4);
    pValue->setRange(-fLimit, fLimit);
    pValue->setSingleStep(fStep);
    pValue->setStyleSheet(QString("QDoubleSpinBox { %1 color: black; }").arg(Rows[axis % 3].style));
    // It gets the room that there is; nobody moves a jaw by a metre.
    pValue->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Fixed);
    // The policy above ignores the size that the box asks for, so without a minimum the row could
    // squeeze it until the digits are cut off.
    pValue->setMinimumWidth(pValue->fontMetrics().horizontalAdvance("-00.0000") + 26);
    AddHint(pRow, tr(Axes[axis].hint));
    pChosen->setAccessibleName(tr(Axes[axis].hint));

    auto* pLayout = new QHBoxLayout(pRow);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(2);
    pLayout->addWidget(new QLabel(Rows[axis % 3].label, pRow));
    pLayout->addWidget(pValue, 1);
    pLayout->addWidget(pChosen);

    // Not sent by setChecked: ShowAxis can mark the button without coming back here.
    connect(pChosen, &QRadioButton::clicked, this, [this, axis] { SelectAxis(axis); });
    connect(pValue, &Components::DoubleSpinBox::FocusIn, this, [this, axis] { SelectAxis(axis); });
    connect(pValue, qOverload<double>(&QDoubleSpinBox::valueChanged), this, [this, axis] {
        // Not SelectAxis: that would select the text while the user is still typing, and his next
        // digit would replace what he has.
        ShowAxis(axis);
        onTransformChanged();
    });
    // Not sent: what the box leaves unused would come back to the row.
    connect(pRow, &Components::PositionWidget::wheel, pValue,
            [pValue](QWheelEvent* pEvent) { pValue->event(pEvent); });
    return pRow;
}

QScrollBar* TransformTab::CreateJogBar(Axis first)
{
    auto* pBar = new Components::ScrollBar(this);
    // One jog for the rotations, at 0, and one for the translations, at 1. The handlers below hold
    // a reference to it, which is good as long as the tab lives.
    Jog& jog = jogs_[first / 3];
    jog.pBar = pBar;
    pBar->setOrientation(Qt::Vertical);
    pBar->setRange(-JogRange, JogRange);
    AddHint(pBar, tr("Fine steps along the chosen axis"));
    connect(pBar, &QScrollBar::valueChanged, this, [this, first, &jog](int nValue) {
        QDoubleSpinBox* pValue = rows_[GetCheckedAxis(first)].pValue;
        // What is added is the way since the last position, not the position itself. A vertical
        // bar counts downwards: pushed up from 0 to -25 it adds 0.25, and on to -40 another 0.15.
        // The axis is looked up with each move, so the bar serves whichever one is chosen.
        pValue->setValue(pValue->value() + (std::exchange(jog.nLast, nValue) - nValue) / double(JogRange));
    });
    connect(pBar, &QScrollBar::sliderReleased, this, [&jog] { ReleaseJogBar(jog); });
    connect(pBar, &Components::ScrollBar::whellChanged, this, [&jog] { ReleaseJogBar(jog); });
    return pBar;
}

void TransformTab::ReleaseJogBar(Jog& jog)
{
    // Before the bar goes back: its signal then finds 0 - 0 and adds nothing. The other way round,
    // a bar returning from -25 would take the 0.25 away again that the user has just added.
    jog.nLast = 0;
    jog.pBar->setValue(0);
}

TransformTab::Axis TransformTab::GetCheckedAxis(Axis first) const
{
    // The first axis is the answer when neither of the other two is marked, so there is a valid
    // one in any case.
    return static_cast<Axis>(first + (rows_[first + 1].pChosen->isChecked()   ? 1
                                      : rows_[first + 2].pChosen->isChecked() ? 2
                                                                              : 0));
}

bool TransformTab::FinishStep()
{
    // What is still pending in the fields goes into the models, so that the user goes on with the
    // position that he sees.
    onApplyTransformButtonTriggered();
    return true;
}

void TransformTab::RunAfterShow()
{
    ToolTab::RunAfterShow();
    // The case may have been closed with something pending.
    ResetTransformGUI();
    JudgeAtOnce();
}

void TransformTab::RunBeforeHide()
{
    // Nothing pending is left behind either way. While the history is busy the move is dropped
    // instead of being applied.
    if (History::HistoryStack::Instance()->IsBusy())
        ResetTransformGUI();
    else
        onApplyTransformButtonTriggered();
    // After the lines above, since emptying the fields starts the timer again. It would otherwise
    // run out and judge the jaws for a tab that is hidden.
    rest_.stop();
    ToolTab::RunBeforeHide();
}

Geometry::StepLook TransformTab::GetLook() const
{
    Geometry::StepLook look = ToolTab::GetLook();
    // Whatever the setting for the start says. EndStep goes back to the look of the base class, so
    // this lasts as long as the step.
    look.bGridShown = true;
    return look;
}

void TransformTab::AfterUndoRedo()
{
    ToolTab::AfterUndoRedo();
    // The models may have gone back to where they were.
    FileControler::GetInstance()->SetCutPlanesSetUp(false);
    // A move that was still pending was meant for the models before the undo, so it isn't carried
    // over to those that are there now.
    ResetTransformGUI();
    ViewsController::GetInstance()->FitCurrentView(true);
    JudgeAtOnce();
}

bool TransformTab::DropPending()
{
    const Geometry::Geometry* pDocument = GetDocument();
    // The answer tells whether there was a move to drop. The models themselves aren't touched, as
    // the pending matrix hasn't been written into them.
    if (!pDocument || pDocument->positioningMatrix.IsIdentity())
        return false;
    ResetTransformGUI();
    return true;
}

bool TransformTab::eventFilter(QObject* pWatched, QEvent* pEvent)
{
    // A field keeps this key, also when it has nothing to take back.
    if (pEvent->type() != QEvent::ShortcutOverride ||
        !static_cast<QKeyEvent*>(pEvent)->matches(QKeySequence::Undo) ||
        pWatched->findChild<QLineEdit*>()->isUndoAvailable())
        return ToolTab::eventFilter(pWatched, pEvent);
    // An override that isn't accepted leaves the key to the shortcut, here the undo of the
    // program. Answering true keeps the event from the box, which would accept it after all.
    pEvent->ignore();
    return true;
}

void TransformTab::SelectAxis(Axis axis)
{
    // After the click that has brought the keyboard here, which would place the cursor.
    constexpr int SelectionDelay = 100;
    ShowAxis(axis);
    QDoubleSpinBox* pValue = rows_[axis].pValue;
    // The text is remembered now and compared when the time is up: whoever has typed within the
    // 100 ms isn't interrupted by a selection. With the box as its context the call lapses if the
    // box is gone by then.
    QTimer::singleShot(SelectionDelay, pValue, [pValue, text = pValue->text()] {
        if (pValue->text() == text)
            pValue->selectAll();
    });
}

void TransformTab::ShowAxis(Axis axis)
{
    // Noted also while the automatic view is off, so that AutoViewClicked knows where to look when
    // it is switched on.
    lastAxis_ = axis;
    rows_[axis].pChosen->setChecked(true);
    if (!pAutoView_->isChecked())
        return;
    if (Axes[axis].view == OntoTheTeeth)
        LookOntoTheTeeth(GetDocument());
    else
        ViewsController::GetInstance()->SetViewDirection(Axes[axis].view);
}

void TransformTab::AutoViewClicked()
{
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    pSettings->PositioningAutoView = pAutoView_->isChecked();
    pSettings->Save();
    // Switched on, the view turns to the last axis at once and not just with the next change.
    // Switched off, ShowAxis returns before it touches the view.
    ShowAxis(lastAxis_);
}

void TransformTab::onTransformChanged()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    const auto get = [this](Axis axis) { return static_cast<float>(rows_[axis].pValue->value()); };
    Math::Matrix m;
    // The axes of the fields lie across those of the model: X moves along the model's y, and Y
    // against its x. With 2 in X and 1 in Y the shift is (-1, 2, 0). The centring keeps to the
    // same exchange.
    m.Translate(-get(TranslationY), get(TranslationX), get(TranslationZ));
    // The order of shift and turn matters, as matrices can't be swapped: the other way round the
    // same numbers would bring the jaw to another place.
    m.Multiply(Geometry::MakeTurn({get(RotationX), get(RotationY), get(RotationZ)}));
    const ApplyToController* pJaws = ApplyToController::GetInstance();
    // The jaws that are chosen at this moment go with the matrix. Applying later relies on what
    // the document remembers of them.
    pDocument->SetPositioningMatrix(m, pJaws->IsMaxillaApplied(), pJaws->IsMandibleApplied());
    UpdateViews();
    rest_.start();
}

TransformTab::SeenJaws TransformTab::GetSeenJaws() const
{
    SeenJaws seen;
    const Geometry::Geometry* pDocument = GetDocument();
    // Once the segmentation is finished the list stays empty, so there are no jaws to judge.
    if (!pDocument || pDocument->IsSegmentationFinished())
        return seen;
    for (const Geometry::GeometryObject* pObject : pDocument->vObjects) {
        if (!pObject->IsJawObject())
            continue;
        seen.jaws.push_back(pObject);
        // One way for each jaw, at the same index. A jaw that isn't being positioned keeps the
        // matrix it starts with. The reference is used up before the next entry, which may move
        // the vector's contents.
        Math::Matrix& way = seen.ways.emplace_back();
        if (pObject->IsUpperJawObject() ? pDocument->parameters.bPositioningUpper
                                        : pDocument->parameters.bPositioningLower)
            pDocument->GetPositioningMatrix(way);
    }
    return seen;
}

void TransformTab::JudgeAtOnce()
{
    // Emptying the fields may just have started the timer, and the same jaws would be judged a
    // second time.
    rest_.stop();
    JudgeJaws();
}

void TransformTab::onApplyTransformButtonTriggered()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    pDocument->ApplyJawDrags();
    Math::Matrix m;
    // Copied before the reset below, which rebuilds the pending matrix from empty fields.
    pDocument->GetPositioningMatrix(m);
    if (m.IsIdentity())
        return;
    // The jaws that are seen to move, whichever are chosen by now.
    const bool bUpper = pDocument->parameters.bPositioningUpper;
    const bool bLower = pDocument->parameters.bPositioningLower;
    // Before the models take the matrix in. As long as it is pending it is shown on top of them,
    // and they would seem to have moved twice as far.
    ResetTransformGUI();
    pDocument->ApplyTransform(bUpper, bLower, m);
    FileControler::GetInstance()->SetCutPlanesSetUp(false);
    pDocument->bPreventInterference = true;
    JudgeAtOnce();
    UpdateViews();
}

void TransformTab::onClearTransformButtonTriggered()
{
    ResetTransformGUI();
}

void TransformTab::ResetTransformGUI()
{
    // The bars go first: returning to the middle adds nothing to the fields, which are set to zero
    // right after.
    for (Jog& jog : jogs_)
        ReleaseJogBar(jog);
    for (const Row& row : rows_)
        row.pValue->SetValue(0);
    // Called outright, so the pending matrix follows the empty fields even if none of them had to
    // change.
    onTransformChanged();
}

void TransformTab::Test()
{
    if (Geometry::Geometry* pDocument = GetDocument())
        Geometry::OcclusionJob(pDocument).Run(nullptr, L"Nowa okluzja");
}

void TransformTab::ApplyToChanged()
{
    // The other jaws are chosen already, but the pending move still belongs to the former ones. If
    // the upper jaw was turned and the lower one is chosen now, the upper one gets the turn, and
    // the fields start from zero for the lower one.
    onApplyTransformButtonTriggered();
}

void TransformTab::onCenterAllTransformButtonTriggered()
{
    centerModelWithMeasurements(CentreAll);
}

void TransformTab::onCenterTransformButtonTriggered()
{
    const Axis axis = GetCheckedAxis(TranslationX);
    // X and Y change places, as in onTransformChanged: the field X moves the jaws along the
    // model's y, so that is the direction to be centred.
    centerModelWithMeasurements(axis == TranslationX ? CentreY : axis == TranslationY ? CentreX : CentreZ);
}

void TransformTab::centerModelWithMeasurements(Centring eWhichAxis)
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    // Before the middle is measured, or a drag that is applied later would bring the jaws off the
    // centre again.
    pDocument->ApplyJawDrags();
    const Math::Point centre = FindCentre(*pDocument);
    const auto way = [&](Centring axis, float value) {
        // The way back to the origin, along the wanted axes alone. A centre at (4, -2, 7) gives
        // (-4, 2, -7) for all three and (0, 2, 0) for the model's y.
        return eWhichAxis == CentreAll || eWhichAxis == axis ? -value : 0;
    };
    Math::Matrix m;
    m.Translate(way(CentreX, centre.x), way(CentreY, centre.y), way(CentreZ, centre.z));
    // Jaws that are in the middle already, or a case without jaws, leave the models untouched.
    if (m.IsIdentity())
        return;
    // Both, seen or not: the bite stays.
    pDocument->ApplyTransform(true, true, m);
    FileControler::GetInstance()->SetCutPlanesSetUp(false);
    JudgeAtOnce();
    // The scan may have been far away, and the view looks there.
    ViewsController::GetInstance()->FitCurrentView(false);
}

} // namespace Kiru::Tabs
