/*
 * Lets the user place three cutting planes with sliders and check boxes, previews what they would
 * take away, and cuts the models by them. Control values and the shared CutPlanesParameters mirror
 * each other: ShowParameters fills the controls, StoreParameters writes them back, and
 * bUpdatingSliders_ keeps the first from setting off the second. A moved control ends in
 * RefreshCutPlanes, which stores the values, marks the faces beyond the planes and renews the
 * notice. The cut buttons and the automatic run go through Cut, which hands one
 * GeometryJobPlaneCut to ChangeModels.
 */
#include "velmora/tabs/print/cutbyplanetoolstab.h"

#include "kiru/components/controls/myscrollbar.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "kiru/settings/applicationsettings.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/filecontroler.h"

#include <QCheckBox>
#include <QGridLayout>
#include <QLabel>
#include <QLocale>
#include <QPushButton>
#include <QScopedValueRollback>

#include <algorithm>
#include <cmath>
#include <utility>

namespace Kiru::Tabs
{

using namespace Controller;

namespace
{

// Slider positions are whole steps, this many to a millimetre.
constexpr int Millimetre = CutPlanesParameters::StepsPerMillimetre;
// In steps, to either side of zero. It is the usual end of a slider; SetPosition goes beyond it
// when a plane lies farther out.
constexpr int Farthest = 10000;

// How one plane looks: the style of its cut button, and the gradient stops that SetGradient puts
// into the style of its slider.
struct Paint {
    const char* button;
    const char* gradient;
};

constexpr Paint Red{"background-color: #FF0000;", "stop : 0.0 #550000, stop: 0.2 #990000, stop: 1 #FF0000"};
constexpr Paint Blue{"background-color: #0000FF;", "stop : 0.0 #000055, stop: 0.2 #000099, stop: 1 #0000FF"};
constexpr Paint Green{"background-color: #00FF00;", "stop : 0.0 #005500, stop: 0.2 #009900, stop: 1 #00FF00"};
// For the plane of a jaw that isn't applied.
constexpr Paint Off{"background-color: #323232;", "stop : 0.0 #222222, stop: 0.2 #323232, stop: 1 #323232"};
constexpr const char* GreenToBlue = "stop : 0.0 #00FF00, stop: 1 #0000FF";

void SetGradient(QScrollBar* pSlider, const char* stops)
{
    pSlider->setStyleSheet(
        QString("QScrollBar:horizontal{ background: QLinearGradient(x1 : 0, y1 : 0, x2 : 0, y2 : 1, %1);}")
            .arg(stops));
}

/// The slider grows if it has to: a plane that stopped short would cut what it is meant to leave.
void SetPosition(QScrollBar* pSlider, int nValue)
{
    // The range is symmetric and has to be set before the value, because setValue clamps to the
    // range in force. A value of -12500 gives -12500 to 12500, while 300 leaves it at -10000 to
    // 10000.
    const int nEnd = std::max(Farthest, std::abs(nValue));
    pSlider->setRange(-nEnd, nEnd);
    pSlider->setValue(nValue);
}

} // namespace

CutByPlaneToolsTab::CutByPlaneToolsTab(QStackedWidget*, std::wstring title, int tabId)
    : PrintTab(std::move(title), tabId)
{
    using Tab = CutByPlaneToolsTab;
    AddJawChooser();

    auto* pGrid = new QGridLayout;
    pGrid->setColumnStretch(0, 1);
    red_ = AddPlane(pGrid, 0, tr("Models Backplane Position"), tr("Cut by Backplane"));
    blue_ = AddPlane(pGrid, 1, tr("Upper model Base plane Position"), tr("Cut by upper model Base plane"));
    green_ = AddPlane(pGrid, 2, tr("Lower model Base plane Position"), tr("Cut by lower model Base plane"));
    // Red gets its colours once, here. Blue and green get theirs from UpdateGUI, which repaints
    // them by the jaws that are applied.
    red_.pCut->setStyleSheet(Red.button);
    red_.pCut->setObjectName("brightButton");
    green_.pCut->setObjectName("brightButton");
    SetGradient(red_.pPosition, Red.gradient);
    QPushButton* pAll = CreateButton({}, tr("Cut by All planes"), "planes", 75);
    pAll->setObjectName("mainButton");
    pAll->setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Preferred);
    pGrid->addWidget(pAll, 0, 3, 3, 1);
    GetColumn()->addLayout(pGrid);
    connect(red_.pCut, &QPushButton::clicked, this, &Tab::CutByRedPlane);
    connect(blue_.pCut, &QPushButton::clicked, this, &Tab::CutByBluePlane);
    connect(green_.pCut, &QPushButton::clicked, this, &Tab::CutByGreenPlane);
    connect(pAll, &QPushButton::clicked, this, &Tab::CutByAllPlanes);

    // Hidden: the sliders make the same steps by their page keys.
    for (const auto& [text, move] : {std::pair("+", &Tab::MoveBluePlaneUp),
                                     {"-", &Tab::MoveBluePlaneDown},
                                     {"+", &Tab::MoveGreenPlaneUp},
                                     {"-", &Tab::MoveGreenPlaneDown}}) {
        auto* pButton = new QPushButton(text, this);
        pButton->hide();
        connect(pButton, &QPushButton::clicked, this, move);
    }

    GetColumn()->addWidget(new QLabel(tr("Rotations"), this));
    // The middle, 45, stands for no turn, so the slider covers -45 to 45 degrees although its raw
    // values begin at 0.
    pRotation_ = AddAngle(0, 90, tr("Models Backplane Rotation"));
    pInclination_ = AddAngle(-45, 45, tr("Upper / Lower models Base planes Inclination"));
    SetGradient(pRotation_, Red.gradient);
    SetGradient(pInclination_, GreenToBlue);
    pNotice_ = AddNotice();
}

QScrollBar* CutByPlaneToolsTab::AddAngle(int nMinimum, int nMaximum, const QString& hint)
{
    // The value that counts as straight. For 0 to 90 it is 45, so a raw 60 is shown as 15 degrees
    // and a raw 30 as -15. For -45 to 45 it is 0, and the raw value is the angle.
    const int nStraight = (nMinimum + nMaximum) / 2;
    auto* pSlider = CreateSlider(nMinimum, nMaximum, nStraight,
                                 hint + '\n' + tr("A double click puts the plane straight again"));
    pSlider->ResetByDoubleClick();
    auto* pAngle = new QLabel(this);
    // Wide enough for two digits with a sign, so that the slider beside it keeps its length while
    // the number changes.
    pAngle->setFixedWidth(pAngle->fontMetrics().horizontalAdvance("-00\u00B0 "));
    pAngle->setAlignment(Qt::AlignRight | Qt::AlignVCenter);
    // Captures by value, since it is called long after this method has returned.
    const auto show = [=](int nValue) {
        pAngle->setText(QLocale().toString(nValue - nStraight) + QChar(0xB0));
    };
    // The slider got its value before the connection below exists, so the first text has to be set
    // by hand.
    show(nStraight);
    connect(pSlider, &QScrollBar::valueChanged, pAngle, show);
    auto* pRow = new QHBoxLayout;
    pRow->addWidget(pSlider, 1);
    pRow->addWidget(pAngle);
    GetColumn()->addLayout(pRow);
    return pSlider;
}

Components::MyScrollBar* CutByPlaneToolsTab::CreateSlider(int nMinimum, int nMaximum, int nValue,
                                                          const QString& hint)
{
    auto* pSlider = new Components::MyScrollBar(this);
    pSlider->setOrientation(Qt::Horizontal);
    pSlider->setFocusPolicy(Qt::StrongFocus);
    pSlider->setRange(nMinimum, nMaximum);
    pSlider->setValue(nValue);
    AddHint(pSlider, hint);
    // Connected after the range and the value are set. Otherwise building the first slider would
    // already call PlanesMoved, which reads controls that don't exist yet.
    connect(pSlider, &QScrollBar::valueChanged, this, &CutByPlaneToolsTab::PlanesMoved);
    return pSlider;
}

CutByPlaneToolsTab::PlaneControls CutByPlaneToolsTab::AddPlane(QGridLayout* pGrid, int nRow,
                                                               const QString& positionHint,
                                                               const QString& cutHint)
{
    const PlaneControls controls{CreateSlider(-Farthest, Farthest, 0, positionHint), new QCheckBox("R", this),
                                 CreateButton(tr("Cut"), cutHint)};
    // An arrow key moves the plane by a tenth of a millimetre, a page key by a whole one. The
    // slots that move the blue and green planes rely on this page step too.
    controls.pPosition->setSingleStep(Millimetre / 10);
    controls.pPosition->setPageStep(Millimetre);
    controls.pCut->setMinimumSize(48, 30);
    AddHint(controls.pReversed, tr("Cut away the other side"));
    // Turning a plane round counts as moving it: it changes what is cut away.
    connect(controls.pReversed, &QCheckBox::stateChanged, this, &CutByPlaneToolsTab::PlanesMoved);
    pGrid->addWidget(controls.pPosition, nRow, 0);
    pGrid->addWidget(controls.pReversed, nRow, 1);
    pGrid->addWidget(controls.pCut, nRow, 2);
    return controls;
}

void CutByPlaneToolsTab::ShowParameters()
{
    const CutPlanesParameters& parameters = *GetCutPlanesParameters();
    // Each setter below may emit a change signal. Without this guard the first of them would store
    // all controls at once and overwrite the parameters that haven't been shown yet. It falls back
    // to its former value on leaving the method.
    const QScopedValueRollback updating(bUpdatingSliders_, true);
    red_.pReversed->setChecked(parameters.bRedReversed);
    blue_.pReversed->setChecked(parameters.bBlueReversed);
    green_.pReversed->setChecked(parameters.bGreenReversed);
    for (const auto& [pSlider, nPosition] : {std::pair(red_.pPosition, parameters.nRedPosition),
                                             {blue_.pPosition, parameters.nBluePosition},
                                             {green_.pPosition, parameters.nGreenPosition}})
        SetPosition(pSlider, nPosition);
    pRotation_->setValue(parameters.nRotation);
    pInclination_->setValue(parameters.nInclination);
}

void CutByPlaneToolsTab::RunAfterShow()
{
    // Perhaps they are those of another case by now.
    ShowParameters();
    FileControler* pFiles = FileControler::GetInstance();
    if (const Geometry::Geometry* pDocument = GetDocument()) {
        pDocument->GetSelection()->ShowMarks(Geometry::PlaneMarks);
        Geometry::CalculatePlaneCutPoints(*pDocument);
        // A proposal is made just once until that flag is taken back, so planes that the user has
        // placed survive leaving the step and coming back.
        if (!pFiles->AreCutPlanesSetUp())
            SetupCutPlanesFromPoints();
        pFiles->SetCutPlanesSetUp(true);
    }
    PrintTab::RunAfterShow();
}

Geometry::StepLook CutByPlaneToolsTab::GetLook() const
{
    Geometry::StepLook look = PrintTab::GetLook();
    look.fModelAlpha = SeeThrough;
    look.bMarkedFacesShown = look.bCutPlanesShown = true;
    return look;
}

void CutByPlaneToolsTab::RunBeforeHide()
{
    if (Geometry::Geometry* pDocument = GetDocument()) {
        // Takes back the plane marks that RunAfterShow has switched on.
        pDocument->GetSelection()->ShowMarks({});
        pDocument->ShowAllObjects();
    }
    PrintTab::RunBeforeHide();
}

// One model with a plane cut is enough. Without a document the answer is no.
bool CutByPlaneToolsTab::AreModelsCut()
{
    const Geometry::Geometry* pDocument = GetDocument();
    return pDocument && std::ranges::any_of(pDocument->vObjects, [](const auto& pModel) {
               return Geometry::FindWork<Geometry::PlaneWork>(*pModel).has_value();
           });
}

void CutByPlaneToolsTab::FollowModels(Geometry::Geometry&)
{
    // Whoever comes back to a cut finds what there is to say about it.
    faults_ = AreModelsCut() ? FindModelFaults() : QStringList();
    // Marks and notice are renewed, but the views aren't updated from here.
    RefreshCutPlanes(false);
}

bool CutByPlaneToolsTab::HasUnusedChange()
{
    // The flag is asked first, so the job is built only after a move since the last successful
    // cut. It then has to find that all three planes together ask for something else than was
    // done.
    return GetCutPlanesParameters()->bMovedSinceCut &&
           Geometry::GeometryJobPlaneCut(GetDocument(), true, true, true).IsAskedOtherwise();
}

// Looks at the applied models that have a base, and collects those whose base isn't finished. If
// two of two are unfinished no names are passed on; if one of two is, its name is. When all bases
// are finished, the general description is used instead.
QString CutByPlaneToolsTab::DescribeUnused()
{
    QStringList uncut;
    int nBases = 0;
    const Geometry::Geometry* pDocument = GetDocument();
    for (size_t i = 0; pDocument && i < pDocument->vObjects.size(); ++i) {
        Geometry::GeometryObject& model = *pDocument->vObjects[i];
        if (!Geometry::GeometryJob::IsApplied(model) || !Geometry::FindWork<Geometry::BaseWork>(model))
            continue;
        ++nBases;
        if (!Geometry::HasFinishedBase(model))
            uncut << Geometry::GetShownName(model);
    }
    if (uncut.isEmpty())
        return PrintTab::DescribeUnused();
    // The separator brings the inner quotation marks along, so the names A and B become A", "B.
    return DescribeWholeBases(uncut.size() == nBases ? QString() : uncut.join("\", \""));
}

// std::exchange reads bMoved and clears it in one go. After a move bSpareCut is false and models
// that were cut are cut anew; on the next run, with no move in between, it is true and they are
// left alone.
bool CutByPlaneToolsTab::RunAutomatically()
{
    if (!ApplicationSettings::GetInstance()->PrintingsAutoMode_CutByPlanes)
        return false;
    // What was cut stays so, unless the user has moved a plane since: another jaw may have come later, and
    // the planes were placed by that.
    if (!Cut(true, true, true, tr("Cutting by all planes..."),
             !std::exchange(GetCutPlanesParameters()->bMoved, false)))
        return false;
    return MayPass(faults_);
}

void CutByPlaneToolsTab::UpdateGUI()
{
    // Switches and paints the button and the slider together, so a grey pair is one that can't be
    // used.
    const auto offer = [](const PlaneControls& controls, bool bEnabled, const Paint& paint) {
        controls.pCut->setEnabled(bEnabled);
        controls.pPosition->setEnabled(bEnabled);
        controls.pCut->setStyleSheet((bEnabled ? paint : Off).button);
        SetGradient(controls.pPosition, (bEnabled ? paint : Off).gradient);
    };
    const ApplyToController* pJaws = ApplyToController::GetInstance();
    // Blue belongs to the upper jaw and green to the lower one.
    offer(blue_, pJaws->IsMaxillaApplied(), Blue);
    offer(green_, pJaws->IsMandibleApplied(), Green);
}

// ProposeCutPlanes works on the shared parameters, so these have to be shown before
// RefreshCutPlanes runs: that one stores whatever the sliders say, and would put the old positions
// back. Without a document the box stays as it was constructed.
void CutByPlaneToolsTab::SetupCutPlanesFromPoints()
{
    Math::BoundingBox box;
    if (const Geometry::Geometry* pDocument = GetDocument())
        pDocument->GetBoundingBoxOfObjects(box);
    Geometry::ProposeCutPlanes(box);
    ShowParameters();
    RefreshCutPlanes();
}

// Const although it writes, because the parameters are shared and not members. The rotation is
// stored raw, with 45 as its straight position.
void CutByPlaneToolsTab::StoreParameters() const
{
    CutPlanesParameters& parameters = *GetCutPlanesParameters();
    parameters.bRedReversed = red_.pReversed->isChecked();
    parameters.bBlueReversed = blue_.pReversed->isChecked();
    parameters.bGreenReversed = green_.pReversed->isChecked();
    parameters.nRedPosition = red_.pPosition->value();
    parameters.nBluePosition = blue_.pPosition->value();
    parameters.nGreenPosition = green_.pPosition->value();
    parameters.nRotation = pRotation_->value();
    parameters.nInclination = pInclination_->value();
}

void CutByPlaneToolsTab::PlanesMoved()
{
    // The two flags end at different times: bMoved lasts until the next automatic cut,
    // bMovedSinceCut until any cut succeeds. Sliders that are merely being filled set neither.
    if (!bUpdatingSliders_)
        GetCutPlanesParameters()->bMoved = GetCutPlanesParameters()->bMovedSinceCut = true;
    RefreshCutPlanes();
}

void CutByPlaneToolsTab::RefreshCutPlanes(bool bUpdateView)
{
    // The controls are half filled now. Whoever fills them calls this again when it is needed.
    if (bUpdatingSliders_)
        return;
    StoreParameters();
    const Geometry::Geometry* pDocument = GetDocument();
    for (size_t i = 0; pDocument && i < pDocument->vObjects.size(); ++i)
        Geometry::MarkFacesBeyondCutPlanes(*pDocument->vObjects[i]);
    UpdateNotice();
    if (bUpdateView)
        UpdateViews();
}

void CutByPlaneToolsTab::UpdateNotice()
{
    // The faults are only copied, as they change with the models. The teeth at the back are looked
    // for anew, since they depend on where the planes stand at this moment.
    QStringList notices = faults_;
    const Geometry::Geometry* pDocument = GetDocument();
    for (size_t i = 0; pDocument && i < pDocument->vObjects.size(); ++i)
        notices << DescribeTeethAtBack(*pDocument->vObjects[i]);
    ShowNotices(pNotice_, notices);
    ShowUnused();
}

bool CutByPlaneToolsTab::Cut(bool bRed, bool bBlue, bool bGreen, const QString& label, bool bSpareCut)
{
    // The job has to find what the controls show now.
    StoreParameters();
    // They would stay on the models that the history keeps.
    if (Geometry::Geometry* pDocument = GetDocument())
        ClearMarks(*pDocument);
    Geometry::GeometryJobPlaneCut job(GetDocument(), bRed, bBlue, bGreen);
    job.bSpareCut = bSpareCut;
    const bool bDone = ChangeModels(job, label);
    // After a failed cut the flag stays, so HasUnusedChange can still report the move.
    if (bDone)
        GetCutPlanesParameters()->bMovedSinceCut = false;
    if (!AreModelsCut())
        faults_ = FindModelFaults();
    UpdateNotice();
    return bDone;
}

bool CutByPlaneToolsTab::CutByRedPlane()
{
    return Cut(true, false, false, tr("Cutting by red plane..."));
}

bool CutByPlaneToolsTab::CutByBluePlane()
{
    return Cut(false, true, false, tr("Cutting by blue plane..."));
}

bool CutByPlaneToolsTab::CutByGreenPlane()
{
    return Cut(false, false, true, tr("Cutting by green plane..."));
}

bool CutByPlaneToolsTab::CutByAllPlanes()
{
    return Cut(true, true, true, tr("Cutting by all planes..."));
}

void CutByPlaneToolsTab::MoveBluePlaneUp()
{
    // Goes through the slider, so the step is its page step, it stops at the end of the range, and
    // the change reaches PlanesMoved as a drag would.
    blue_.pPosition->triggerAction(QScrollBar::SliderPageStepAdd);
}

void CutByPlaneToolsTab::MoveBluePlaneDown()
{
    blue_.pPosition->triggerAction(QScrollBar::SliderPageStepSub);
}

void CutByPlaneToolsTab::MoveGreenPlaneUp()
{
    green_.pPosition->triggerAction(QScrollBar::SliderPageStepAdd);
}

void CutByPlaneToolsTab::MoveGreenPlaneDown()
{
    green_.pPosition->triggerAction(QScrollBar::SliderPageStepSub);
}

} // namespace Kiru::Tabs
