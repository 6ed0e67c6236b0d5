/*
 * Shows the tooth chart in one of three modes and sets the document's editing flags to match.
 * MeasurementTab does the work, and the tabs derived from it choose a mode and a first tooth. That
 * tooth gets the focus when the tab is shown and once more from a timer, which stops as soon as a
 * field is chosen or a point added. Leaving MeasurementsTab also leads through a summary and,
 * where cut-out teeth would be lost, a question about them.
 */
#include "velmora/tabs/diagnostics/measurementstabs.h"

#include "kiru/contours/casecontours.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historyset.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/studies/study.h"
#include "velmora/components/chart/measurementsdiagram.h"
#include "velmora/components/chart/productionsummarydialog.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/tabs/diagnostics/setupupdate.h"

#include <QMessageBox>
#include <QPushButton>
#include <QVBoxLayout>

namespace Kiru::Tabs
{

using Components::MeasurementsDiagram;
using Controller::FileControler;

namespace
{

// Both are indexes in the lower half of the chart. GetFirstTooth relies on that when it subtracts
// half the teeth.
constexpr uint32_t Tooth47 = 30;
constexpr uint32_t Tooth48 = 31;

} // namespace

MeasurementTab::MeasurementTab(std::wstring title, int tabId, int nMode, uint32_t nFirstTooth)
    : ToolTab(std::move(title), tabId), nMode_(nMode), nFirstTooth_(nFirstTooth),
      pDiagram_(new MeasurementsDiagram(nMode, this)), firstFocus_(this)
{
    // For those who prepare the views that come with the program.
    auto* pSaveView = new QPushButton("Save view", this);
    pSaveView->hide();
    connect(pSaveView, &QPushButton::clicked, this, &MeasurementTab::SaveViewForCurrentMeasurement);
    GetColumn()->addWidget(pSaveView);
    GetColumn()->addWidget(pDiagram_);

    // The workflow sets the views up after it has shown the tab.
    firstFocus_.setSingleShot(true);
    firstFocus_.setInterval(750);
    // The tooth is compared again because the user may have moved on while the timer ran. Taking
    // the focus back then would interrupt the work.
    connect(&firstFocus_, &QTimer::timeout, this, [this] {
        if (GetDocument() && GetDocument()->GetMeasurements().state.nToothMeasurement == GetFirstTooth())
            FocusFirstTooth();
    });
    connect(pDiagram_, &MeasurementsDiagram::FieldChosen, &firstFocus_, &QTimer::stop);
}

void MeasurementTab::RunAfterShow()
{
    ToolTab::RunAfterShow();
    if (Geometry::Geometry* pDocument = GetDocument()) {
        // Exactly one of the two editing flags is set. With Widths the first is false and the
        // second true, and bSequence is false as well, since only the combined mode turns it on.
        pDocument->parameters.bBracketEditingFirst = nMode_ == MeasurementsDiagram::AnatomicalPoints;
        pDocument->parameters.bBracketEditingSecond = nMode_ != MeasurementsDiagram::AnatomicalPoints;
        pDocument->GetMeasurements().bSequence = nMode_ == MeasurementsDiagram::WidthsAndPoints;
        FocusFirstTooth();
        firstFocus_.start();
    }
    UpdateGUI();
}

Geometry::StepLook MeasurementTab::GetLook() const
{
    // The combined mode counts as points here: it shows brackets and hides the tooth measurements,
    // just like the anatomical points. Only Widths does the reverse.
    const bool bPoints = nMode_ != MeasurementsDiagram::Widths;
    Geometry::StepLook look = ToolTab::GetLook();
    look.bMeasurementsShown = true;
    look.bToothMeasurementsShown = !bPoints;
    look.bBracketsShown = look.bBracketEditing = bPoints;
    look.nDisplayMode = Geometry::MeasurementDisplayMode;
    return look;
}

// If ToothCount is 32, index 30 becomes 14 for an upper jaw alone. The index is unsigned, so a
// first tooth below half the count would wrap round to a huge number.
uint32_t MeasurementTab::GetFirstTooth() const
{
    // Above it stands that of an upper jaw alone.
    return FileControler::GetInstance()->HasMandible() ? nFirstTooth_
                                                       : nFirstTooth_ - Measurements::ToothCount / 2;
}

void MeasurementTab::FocusFirstTooth()
{
    pDiagram_->MeasurementFocusInSlot(pDiagram_->GetEdit(GetFirstTooth()), false);
}

void MeasurementTab::RunBeforeHide()
{
    // A timer that is still running would otherwise pull the focus to this chart after the next
    // step has opened.
    firstFocus_.stop();
    if (Geometry::Geometry* pDocument = GetDocument()) {
        // The next step sees both jaws again.
        History::HistorySet dropped;
        // The history goes into a local set that ends with this block, so showing both jaws isn't
        // recorded as an undo step.
        pDocument->SetJawsVisibleInCurrentView(true, true, &dropped);
    }
    ToolTab::RunBeforeHide();
}

void MeasurementTab::UpdateGUI()
{
    pDiagram_->UpdateComponents();
}

void MeasurementTab::SaveViewForCurrentMeasurement()
{
    pDiagram_->SetViewSnapshot();
}

MeasurementFBTab::MeasurementFBTab(QStackedWidget*, std::wstring title, int tabId)
    : MeasurementTab(std::move(title), tabId, MeasurementsDiagram::AnatomicalPoints, Tooth47)
{
}

MeasurementMDTab::MeasurementMDTab(QStackedWidget*, std::wstring title, int tabId)
    : MeasurementTab(std::move(title), tabId, MeasurementsDiagram::Widths, Tooth47)
{
}

MeasurementsTab::MeasurementsTab(QStackedWidget*, std::wstring title, int tabId)
    : MeasurementTab(std::move(title), tabId, MeasurementsDiagram::WidthsAndPoints, Tooth48)
{
}

void MeasurementsTab::RunAfterShow()
{
    // Comes before the base class runs, because that already puts the focus on the first tooth.
    if (Geometry::Geometry* pModel = FindModel())
        pModel->GetMeasurements().PrepareToothMarking();
    MeasurementTab::RunAfterShow();
}

bool MeasurementsTab::FinishStep()
{
    if (!GetDocument())
        return true;
    // The summary comes first, and the question about the teeth follows only if it was accepted.
    // Declining either one keeps the user in this step.
    if (Components::ProductionSummaryDialog(window(), *GetDocument()).exec() == QDialog::Accepted &&
        MayUpdateSetup())
        return true;
    // Tab leads from tooth to tooth there, but from the button of the next step to the other buttons.
    Controller::ViewsController::GetInstance()->FocusOneView();
    return false;
}

bool MeasurementsTab::MayUpdateSetup()
{
    const QString changes = DescribeSetupLoss();
    if (changes.isEmpty())
        return true;
    Studies::Study& study = *FileControler::GetInstance()->GetStudy();
    // With the way back barred, the only choice is to go on with the teeth as they are or to stay.
    // "Yes" isn't offered, as it couldn't be carried out.
    if (const QString obstacle = DescribeNoWayBack(); !obstacle.isEmpty()) {
        if (QMessageBox::information(window(), tr("Segmentation"), changes + "\n\n" + obstacle,
                                     QMessageBox::Ok | QMessageBox::Cancel) != QMessageBox::Ok)
            return false;
        study.KeepSetupGeometry();
        return true;
    }
    switch (QMessageBox::question(window(), tr("Segmentation"),
                                  changes + "\n\n" +
                                      tr("\"Yes\" brings the contours back, to cut the teeth out anew.\n"
                                         "\"No\" keeps the teeth as they are."),
                                  QMessageBox::Yes | QMessageBox::No | QMessageBox::Cancel,
                                  QMessageBox::Cancel)) {
    // This only sets a mark, and the teeth remain untouched here. The set-up and its origin are
    // used without a test, so both must exist when this question is asked.
    case QMessageBox::Yes:
        // By the next step, so that who goes back from there by an undo has the teeth again.
        study.GetSetupGeometry(false)->GetContours().origin->bMayCutAgain = true;
        return true;
    case QMessageBox::No:
        study.KeepSetupGeometry();
        return true;
    // Cancel and a closed box both end here, with nothing changed.
    default:
        return false;
    }
}

// Same mode and first tooth as MeasurementsTab, but it works on the set-up model and asks nothing
// when it is left.
MeasurementsTabSetup::MeasurementsTabSetup(QStackedWidget*, std::wstring title, int tabId)
    : MeasurementTab(std::move(title), tabId, MeasurementsDiagram::WidthsAndPoints, Tooth48)
{
}

} // namespace Kiru::Tabs
