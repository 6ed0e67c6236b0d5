/*
 * Walks through the workflows step by step and checks that what the user has done is still there
 * when he leaves a step and comes back. DescribeCase and DescribeControls write the state as lines
 * of text, and FindMissing compares two such lists. At each step before the last, the test begins
 * some work, leaves in the directions open to it and returns, then does the real work and repeats
 * the trips. At the end it undoes the whole history, compares with the state after loading, and
 * redoes it.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/components/controls/measurementedit.h"
#include "kiru/contours/casecontours.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/studychunk.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/studies/study.h"
#include "kiru/text/casetexts.h"
#include "tests/support/objects.h"
#include "tests/velmora/whole/roadtest.h"
#include "velmora/components/chart/measurementsdiagram.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabprototype.h"

#include <QAbstractSpinBox>
#include <QFileDialog>
#include <QLineEdit>
#include <QScrollBar>
#include <QTabBar>
#include <QTest>

#include <cmath>

namespace Kiru::Fixtures
{
namespace
{

using Controller::FileControler;

// Go compares pointers to these arrays, not their text, so it has to be given the constants
// themselves. An equal string from elsewhere would click the right button but miss the question
// handled there.
constexpr char PreviousStep[] = "Go to previous step";
constexpr char NextStep[] = "Go to next step";
constexpr char FirstStep[] = "Go to first step - Load Model(s)";
constexpr char LastStep[] = "Go to last step - Upload";

// The added 0.3 moves the border between two tenths away from the halves: 1.25 and 1.2499 both
// become 1.3, where plain rounding would give 1.3 and 1.2. For -0.04 the sum of -0.1 rounds to
// minus zero, and adding 0.0 turns that into 0.
QString ToText(const Math::Point& p)
{
    // To a tenth, and never "-0": undo rounds a little.
    const auto round = [](float f) { return std::round(f * 10 + 0.3) / 10 + 0.0; };
    return QString("(%1 %2 %3)").arg(round(p.x)).arg(round(p.y)).arg(round(p.z));
}

/// All that the user has made of the case, a line for each thing. A set-up model begins with the
/// segmentation, whenever that is first shown.
QStringList DescribeCase()
{
    // Without a study the list stays empty. The order of the lines carries no meaning, as
    // FindMissing matches them wherever they stand.
    QStringList lines;
    const Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    for (uint32_t i = 0; pStudy && i < pStudy->GetGeometryCount(); ++i) {
        const Geometry::Geometry& model = *pStudy->GetGeometry(i);
        if (i != pStudy->GetCurrentGeometryIndex() && model.bSetupModel && !model.IsSegmentationFinished())
            continue;
        const QString name = QString("model %1, ").arg(i);
        for (const Geometry::GeometryObjectRef& pObject : model.vObjects) {
            // These are made anew from their stages.
            if (Geometry::IsMergedStageModel(pObject->typeCode))
                continue;
            // Filled by GetWorldMatrix. The box centre is multiplied by it, so moving an object
            // changes its line even when its mesh stays the same.
            Math::Matrix world;
            lines << name + QString("object %1 of %2 faces at %3, %4 stages, %5 drains")
                                .arg(pObject->typeCode)
                                .arg(pObject->GetFaceCount())
                                .arg(ToText(pObject->boundBox.GetCenter() * pObject->GetWorldMatrix(world)))
                                .arg(pObject->parameters.stageMatrices.size())
                                .arg(pObject->parameters.secondPoints.size());
            for (const Math::GeometryObjectPoint& point : pObject->parameters.objectPoints)
                lines << name + QString("form of %1 at ").arg(pObject->typeCode) + ToText(point.ptPosition);
        }
        // Counts stand for the marks themselves, so another choice of equally many faces looks the
        // same here.
        if (model.AreMarkedFacesShown()) {
            for (const Geometry::GeometryObjectRef& pObject : model.vObjects)
                lines << name + QString("object %1 has %2 marked faces and a contour of %3 points")
                                    .arg(pObject->typeCode)
                                    .arg(pObject->GetMarkedFaces().size())
                                    .arg(pObject->parameters.contourPoints.size());
        }
        for (uint32_t nTooth = 0; nTooth < 32; ++nTooth) {
            if (const auto* pWidth = model.GetMeasurements().FindDistance(nTooth);
                pWidth && pWidth->GetValue() > 0)
                lines << name +
                             QString("tooth %1 is %2 mm wide").arg(nTooth).arg(pWidth->GetValue(), 0, 'f', 1);
            // A bracket begun but not finished shows as the point it waits for. A tooth can give
            // this line, the one about its marks, both, or none when it has no record.
            const Brackets::ToothBracket* pRecord = model.GetBrackets().GetToothBracket(nTooth);
            if (pRecord && pRecord->data.nextBracketPoint > 0)
                lines << name + QString("tooth %1 waits for point %2")
                                    .arg(nTooth)
                                    .arg(pRecord->data.nextBracketPoint);
            if (pRecord && pRecord->HasReferencePoints())
                lines << name + QString("tooth %1 is marked%2")
                                    .arg(nTooth)
                                    .arg(pRecord->data.accepted ? ", its bracket accepted" : "");
            const Contours::ToothContour* pContour = model.GetContours().GetToothContour(nTooth);
            if (pContour && !pContour->aPoints.empty())
                lines << name + QString("tooth %1 has a contour of %2 points")
                                    .arg(nTooth)
                                    .arg(pContour->aPoints.size());
        }
    }
    return lines;
}

/// What stands in the controls of the step, and where its labels and planes are.
QStringList DescribeControls()
{
    QStringList lines;
    const Geometry::Geometry& model = *FileControler::GetInstance()->GetGeometry();
    for (const bool bUpper : {true, false}) {
        const Geometry::Text3D& label = model.GetTexts().GetText(bUpper);
        Math::Point place;
        if (ApplicationHooks::Get()->IsVisible(TextsOverlay) && label.GetPreview() &&
            label.GetPreview()->IsVisible())
            lines << "label at " + ToText(label.GetPlacementPoint(place));
        const Geometry::CaseSections& sections = model.GetSections();
        if (const auto& plane = bUpper ? sections.upperMergePlane : sections.lowerMergePlane)
            lines << "cut at " + ToText(plane->centre);
    }
    // Not every step has some.
    const auto* pTab = dynamic_cast<QWidget*>(Controller::TabsController::GetInstance()->GetCurrentTab());
    // A tab that is no widget makes the cast null and the list empty. What findChildren returns
    // lies below the tab, so parentWidget() is never null in this loop.
    for (const QWidget* pWidget : pTab ? pTab->findChildren<QWidget*>() : QList<QWidget*>()) {
        // It may say "2" or "2.0".
        if (pWidget->parentWidget()->inherits("QAbstractSpinBox"))
            continue;
        // Picks the property that holds what the user has entered. Other kinds of widget get an
        // invalid QVariant, which the next check leaves out.
        const QVariant value = pWidget->inherits("QAbstractButton") ? pWidget->property("checked")
                               : pWidget->inherits("QLineEdit")     ? pWidget->property("text")
                               : pWidget->inherits("QAbstractSlider") || pWidget->inherits("QDoubleSpinBox")
                                   ? pWidget->property("value")
                               : pWidget->inherits("QComboBox") ? pWidget->property("currentText")
                                                                : QVariant();
        if (pWidget->isVisible() && value.isValid() &&
            !pWidget->parentWidget()->inherits("QAbstractScrollArea"))
            lines << QString("%1 \"%2\": %3")
                         .arg(pWidget->metaObject()->className(), pWidget->toolTip(), value.toString());
    }
    return lines;
}

/// The lines of the first list that the second one lacks.
std::string FindMissing(const QStringList& lines, const QStringList& found)
{
    // Each line found strikes out one equal line and no more, so duplicates count: a, a, b against
    // a, b leaves one a. Lines that only the second list has are ignored, so a full comparison
    // takes two calls with the lists swapped.
    QStringList missing = lines;
    for (const QString& line : found)
        missing.removeOne(line);
    return missing.join('\n').toStdString();
}

class BackAndForth : public RoadTest
{
protected:
    void Go(const char* way)
    {
        // The way forward from here can raise a question. An answer is queued only when none is
        // waiting, or repeated trips could pile up answers that no message takes.
        if (GetParam() == Controller::WorkflowDiagnostics && GetStep() == 6 && way == NextStep &&
            editor.HasAnsweredAll())
            editor.WillAnswer("Please check", "Yes - go next");
        editor.Click(way);
    }

    void ReturnTo(size_t nStep)
    {
        // Goes one step at a time from either side: from step 1 to step 4 it clicks forward three
        // times. The ASSERT ends the helper when a click leads nowhere, as the loop would
        // otherwise never stop.
        while (GetStep() != nStep) {
            const size_t nFrom = GetStep();
            Go(nFrom < nStep ? NextStep : PreviousStep);
            ASSERT_NE(GetStep(), nFrom) << "no way back";
        }
    }

    void TypeNames()
    {
        // Typed key by key, because a line edit reports textEdited for typing but not for setText.
        for (QLineEdit* pName : GetShownTab().findChildren<QLineEdit*>()) {
            if (pName->isVisible() && !pName->parentWidget()->inherits("QAbstractSpinBox"))
                QTest::keyClicks(pName, "2");
        }
    }

    /// The next thing that a user may begin before he does the work of the step. False when there is none.
    bool Begin(int nThing)
    {
        // The things of a step have to be numbered from 0 without gaps, as the caller stops at the
        // first number that isn't known here.
        const auto is = [&](int nMeant, Controller::WorkflowType type, size_t nStep) {
            return nThing == nMeant && GetParam() == type && GetStep() == nStep;
        };
        pDocument = FileControler::GetInstance()->GetGeometry();
        if (is(0, Controller::WorkflowPrintModels, Contour)) {
            LookAt(true);
            editor.Click("Mark area by Brush");
            Type("Set brush Width", "2");
            RightClick(GetJaw(true).boundBox.GetCenter());
        } else if (is(1, Controller::WorkflowPrintModels, Contour)) {
            editor.Click(
                "Right-click points on the scan around what is to stay, and close the line by a double "
                "right click");
            // Without the closing double click the line stays open, and that unfinished state is
            // what has to be found again.
            for (const float x : {-8, 8})
                RightClick({x, 0, 14});
        } else if (is(0, Controller::WorkflowPrintModels, Form)) {
            LookAt(false);
            // A copy, since the clicks may change the points being read. Each point moves a tenth
            // of the way towards the third: one that is 20 away is clicked 2 nearer, while the
            // third stays in place.
            const std::vector proposed = GetJaw(false).parameters.objectPoints;
            for (const Math::GeometryObjectPoint& point : proposed)
                RightClick(point.ptPosition + (proposed[2].ptPosition - point.ptPosition) * 0.1f);
        } else if (is(0, Controller::WorkflowPrintModels, Planes)) {
            QTest::keyClick(&Find<QWidget>("Models Backplane Position"), Qt::Key_PageUp);
        } else if (is(0, Controller::WorkflowPrintModels, Holes)) {
            editor.Click("Arrange holes automatically");
        } else if (is(0, Controller::WorkflowPrintModels, Text)) {
            SetLimit("Set text Depth", 1.2);
            LookAt(true);
            Math::Point label;
            pDocument->GetTexts().GetText(true).GetPlacementPoint(label);
            RightClick(label + Math::Vector(8, 0, 0));
        } else if (is(0, Controller::WorkflowDiagnostics, 5)) {
            QTest::keyClick(&Find<QWidget>("Position of the back plane"), Qt::Key_PageUp);
        } else if (is(0, Controller::WorkflowDiagnostics, 6)) {
            QTest::qWait(900);
            pView = editor.GetView();
            MarkTooth(13, 2);
        } else if (is(0, Controller::WorkflowDiagnostics, 7)) {
            pView = editor.GetView();
            const uint32_t nTooth = GetToothIndex(11);
            editor.Press(Qt::Key_Shift);
            QTest::mouseClick(GetShownTab().findChild<Components::MeasurementsDiagram*>()->GetEdit(nTooth),
                              Qt::LeftButton);
            // Copied before the contour is removed. Only three points are clicked again, and the
            // next thing relies on that: it undoes until the contour has more than three.
            const auto traced = pDocument->GetContours().GetToothContour(nTooth)->aPoints;
            editor.Click("Remove the contour of the chosen tooth, to click a new one");
            for (size_t i = 0; i < 3; ++i)
                RightClick(traced[i].ptPosition);
        } else if (is(1, Controller::WorkflowDiagnostics, 7)) {
            // The traced contour is needed after all.
            while (pDocument->GetContours().GetToothContour(GetToothIndex(11))->aPoints.size() <= 3)
                Undo();
            auto& pages = *GetShownTab().findChild<QTabBar*>();
            QTest::mouseClick(&pages, Qt::LeftButton, {}, pages.tabRect(1).center());
            const Math::Point tooth = GetToothPoints(teeth.upper).front().centre;
            pView = editor.GetView();
            RightClick(tooth);
            RightClick(tooth + Math::Vector(2, 0, 0));
        } else if (is(0, Controller::WorkflowDiagnostics, 9)) {
            QTest::qWait(900);
            pView = editor.GetView();
            MarkTooth(13, 2);
        } else if (is(0, Controller::WorkflowAligners, 2)) {
            PlacePlanes(2);
        } else if (is(0, Controller::WorkflowAligners, 3)) {
            SetLimit("Size of the letters", 0.6);
            LookAt(true);
            Math::Point label;
            pDocument->GetTexts().GetText(true).GetPlacementPoint(label);
            RightClick(label + Math::Vector(3, 0, 0));
        } else if (is(0, Controller::WorkflowAligners, 5)) {
            editor.Click("Add a step in which no tooth moves");
        } else if (is(0, Controller::WorkflowIpa, 3)) {
            SetLimit("The thickness of the wafer over the highest cusp, in millimetres", 3.5);
        } else if (nThing == 0 && GetStep() == GetStepCount() && GetParam() != Controller::WorkflowAligners) {
            // Bound to thing 0, or the loop that calls Begin would type names without end.
            TypeNames();
        } else {
            return false;
        }
        return true;
    }

    /// Away from the step in every way that there is, and back.
    void ExpectAllIsFound()
    {
        const size_t nStep = GetStep();
        // Taken once, before the first trip, and compared after each, so a loss can't become the
        // new standard for the trips that follow.
        const QStringList made = DescribeCase(), fields = DescribeControls();
        for (const char* way : {PreviousStep, NextStep, FirstStep, LastStep}) {
            SCOPED_TRACE("step " + std::to_string(nStep) + ", " + way);
            if (!editor.FindButton(way)->isEnabled())
                continue;
            Go(way);
            EXPECT_NE(GetStep(), nStep);
            ReturnTo(nStep);
            // Only losses fail; lines that are new after the trip are let through.
            EXPECT_EQ(FindMissing(made, DescribeCase()), "");
            EXPECT_EQ(FindMissing(fields, DescribeControls()), "");
        }
    }

    void ExpectBegunIsFound()
    {
        const auto describe = [] { return DescribeCase() + DescribeControls(); };
        // Begin stands in the loop condition, so before still holds the state without the new
        // thing when the body compares. It is refreshed after the trips, or the next thing could
        // pass on account of the last one.
        QStringList before = describe();
        for (int nThing = 0; Begin(nThing); ++nThing, before = describe()) {
            SCOPED_TRACE("thing " + std::to_string(nThing));
            // The lists are turned round here: lines that are there now and weren't before prove
            // that something was begun.
            EXPECT_NE(FindMissing(describe(), before), "") << "nothing was begun";
            ExpectAllIsFound();
        }
    }
};

TEST_P(BackAndForth, TheWorkOfEachStepIsFoundAgainUndoneAndDoneAgain)
{
    WriteSmallSamples();
    ChooseWork();
    Advance();
    // Undoing everything must lead back to this state, so it has to be taken before any work is
    // begun.
    const QStringList loaded = DescribeCase();
    while (GetStep() < GetStepCount()) {
        const size_t nStep = GetStep();
        // What was begun isn't taken back afterwards, so Work has to cope with finding it there.
        ExpectBegunIsFound();
        Work();
        // Some steps go on by themselves.
        if (GetStep() > nStep)
            Back();
        // The trips below are measured from the current step, so the work has to end on its own.
        ASSERT_EQ(GetStep(), nStep);
        ExpectAllIsFound();
        // An ASSERT in a helper ends only that helper, so the test has to ask here whether to go
        // on.
        if (HasFatalFailure())
            return;
        Go(NextStep);
        ASSERT_EQ(GetStep(), nStep + 1);
    }

    // The last step stands outside the loop, as there is no next one to go to.
    ExpectBegunIsFound();
    const QStringList made = DescribeCase();
    History::HistoryStack* pHistory = History::HistoryStack::Instance();
    while (pHistory->CanUndo())
        pHistory->Undo();
    // Compared both ways: nothing that was loaded may be gone, and nothing made since may be left.
    EXPECT_EQ(FindMissing(loaded, DescribeCase()), "");
    EXPECT_EQ(FindMissing(DescribeCase(), loaded), "") << "what undo has left";
    while (pHistory->CanRedo())
        pHistory->Redo();
    EXPECT_EQ(FindMissing(made, DescribeCase()), "");
    // Wherever undo and redo have led in between, redoing everything has to end on the last step.
    EXPECT_EQ(GetStep(), GetStepCount());
}

// The empty prefix leaves the fixture, the test and what GetName gives for the workflow as the
// name of each run.
INSTANTIATE_TEST_SUITE_P(, BackAndForth, testing::ValuesIn(AllWorkflows), RoadTest::GetName);

} // namespace
} // namespace Kiru::Fixtures
