/*
 * Tests the marking of tooth widths and bracket points on jaw scans, from the first click to the
 * exported case. StartWith writes the jaws, opens the marking step and keeps the fixture's points
 * in aims. MarkWidth and MarkPoints turn those points into visible vertices through Aim and click
 * them in the view, and the tests then read the results from the document, the chart or the
 * summary. The accessors read through pDocument, so a test fetches it again after loading a case
 * or changing to another model if it wants the new one.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/components/controls/measurementedit.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/surface/facesearch.h"
#include "kiru/utils/paths.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/keeppicture.h"
#include "tests/support/objects.h"
#include "tests/velmora/diagnostics/diagnosticstest.h"
#include "velmora/components/chart/measurementsdiagram.h"
#include "velmora/components/chart/productionsummarydialog.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabid.h"

#include <QDesktopServices>
#include <QDir>
#include <QLabel>
#include <QPushButton>
#include <QScopeGuard>
#include <QTest>
#include <QTextBrowser>

#include <random>
#include <set>

namespace Kiru::Fixtures
{
namespace
{

using Components::MeasurementsDiagram;
using Controller::FileControler;
using History::HistoryStack;
using Math::Point;

// Holds the generated or sampled teeth beside the running editor, so that what the program
// measured can be compared with what was aimed at.
class MarkingTest : public DiagnosticsTest
{
protected:
    MarkingTest() { QDesktopServices::setUrlHandler("file", &desktop, "anchorClicked"); }
    ~MarkingTest() override
    {
        // The handler is registered for the whole process, while the browser lives only as long as
        // one test.
        QDesktopServices::unsetUrlHandler("file");
        // An export under the proposed name lands in the models folder, outside the test's own
        // folder. Left there, it would make the next export ask about an existing file.
        Utils::RemoveFile(ApplicationSettings::GetModelsPath() + L"4711_real_upper.qz7");
    }

    /// The names of the cases in the upload folder, which is left without them.
    static QStringList TakeUploads()
    {
        QDir uploads(QString::fromStdWString(ApplicationSettings::GetUploadPath()));
        const QStringList names = uploads.entryList({"*.qz7"});
        // Emptying the folder lets the next call count just the uploads made since this one.
        for (const QString& name : names)
            uploads.remove(name);
        return names;
    }

    // With bWritten the two files must already be in the test's folder, and the dentition has to
    // describe those same jaws, as its face numbers and labels are looked up in the loaded ones.
    void StartWith(Dentition dentition, bool bWritten = false)
    {
        teeth = std::move(dentition);
        if (!bWritten) {
            WriteStl(teeth.upper.surface, Path(L"real_upper.stl"));
            WriteStl(teeth.lower.surface, Path(L"real_lower.stl"));
        }
        Start(MarkingStep, "real_upper.stl", "real_lower.stl");
        // Only teeth that the dentition has get an entry, so a missing tooth is recognised by its
        // absence from aims.
        for (const LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            for (const ToothPoints& points : GetToothPoints(*pJaw))
                aims[GetToothIndex(points.nNumber)] = points;
        }
        // Until the tab has turned the view to the first tooth for good.
        QTest::qWait(900);
    }

    // These accessors follow pDocument and not the model that is on show, which may be another one
    // after a change of step.
    Measurements::CaseMeasurements& GetMeasurements() const { return pDocument->GetMeasurements(); }
    uint32_t GetCurrent() const { return GetMeasurements().state.nToothMeasurement; }
    // Indices below 32 are single teeth, upper ones below 16. The tests use 48 and above for
    // widths across an arch.
    Measurements::Measurement& GetWidth(uint32_t nTooth) const
    {
        return *GetMeasurements().GetToothMeasurement(nTooth);
    }
    Brackets::ToothBracket& GetRecord(uint32_t nTooth) const
    {
        return *pDocument->GetBrackets().GetToothBracket(nTooth);
    }
    static MeasurementsDiagram& GetChart() { return *GetShownTab().findChild<MeasurementsDiagram*>(); }
    void Redo() { HistoryStack::Instance()->Redo(); }

    /// Where a face of the scan is now.
    Point GetPlace(uint32_t nTooth, uint32_t nFace) const
    {
        // A face number stays valid when the jaw is moved, while a stored position wouldn't. The
        // place is therefore worked out at the time of the call.
        const Geometry::GeometryObject& jaw = GetJaw(nTooth < 16);
        Math::Matrix world;
        return Geometry::GetCentroid(jaw.vecVertices, jaw.vecFaces[nFace]) * jaw.GetWorldMatrix(world);
    }

    /// Of the tooth's vertices that are in plain view, the one nearest to a point of the fixture.
    Point Aim(uint32_t nTooth, const Math::GeometryObjectPoint& wanted)
    {
        Geometry::GeometryObject& jaw = GetJaw(nTooth < 16);
        const std::vector<uint8_t>& labels = (nTooth < 16 ? teeth.upper : teeth.lower).labels;
        const Point place = GetPlace(nTooth, wanted.nFaceIndex);
        const Math::Matrix view = pView->GetViewMatrix();
        const Math::Matrix rotation = pView->GetCamera().rotation;
        std::vector<std::pair<float, uint32_t>> candidates;
        // One corner stands for each nearby face. The face has to carry the tooth's label, so that
        // no neighbour is marked, and for a normal of length 1 the limit of 0.5 means turned at
        // most 60 degrees from the viewer.
        for (const uint32_t nFace : jaw.FindFacesAround(place, 4)) {
            const uint32_t nVertex = jaw.vecFaces[nFace].nVertices[0];
            const Geometry::Vertex& vertex = jaw.vecVertices[nVertex];
            if (labels[nFace] == aims[nTooth].nNumber && (vertex.vNormal * rotation).z > 0.5f)
                candidates.emplace_back(vertex.ptPosition.Distance(place), nVertex);
        }
        // Pairs compare by distance first, so the nearest vertex is tried first.
        std::ranges::sort(candidates);
        // The opposite jaw is hidden, or it could lie in front of the tooth and take the click.
        pDocument->SetVisibleJaws(nTooth < 16, nTooth >= 16);
        for (const auto& [fDistance, nVertex] : candidates) {
            const Point p = jaw.vecVertices[nVertex].ptPosition;
            Math::GeometryObjectPoint hit;
            // A vertex counts as visible if picking at its place on the screen comes back to it. A
            // hit farther off than 0.01 means that another part of the surface covers it.
            if (pDocument->PickSurface((p * view).x, (p * view).y, view, hit) &&
                hit.ptPosition.Distance(p) < 0.01f)
                return p;
        }
        // This marks the test as failed without ending it, and the clicks go on at the unchecked
        // place.
        ADD_FAILURE() << "A point of tooth " << aims[nTooth].nNumber << " is out of sight";
        return place;
    }

    /// Returns the distance between the ends that were aimed at.
    float MarkWidth(uint32_t nTooth)
    {
        // Every other tooth the other way round.
        const Point first = Aim(nTooth, aims[nTooth].widthPoints[nTooth % 2]);
        // The index picks the end not taken above: tooth index 3 begins with point 1 and goes on
        // with point 0. Both ends are looked up before the first click, so they belong to the same
        // view.
        const Point second = Aim(nTooth, aims[nTooth].widthPoints[1 - nTooth % 2]);
        RightClick(first);
        RightClick(second);
        return first.Distance(second);
    }

    void MarkPoints(uint32_t nTooth)
    {
        // Each point is aimed at just before its click, under the view that the previous click has
        // left.
        for (const Math::GeometryObjectPoint& point : aims[nTooth].bracketPoints)
            RightClick(Aim(nTooth, point));
    }

    void Choose(uint32_t id)
    {
        // Here is no window manager that gives the keyboard back after a progress dialog.
        editor.panel.activateWindow();
        // Activation is asynchronous, so the click has to wait until the panel really has the
        // keyboard.
        EXPECT_TRUE(QTest::qWaitForWindowActive(&editor.panel));
        QTest::mouseClick(GetChart().GetEdit(id), Qt::LeftButton);
    }

    /// Missing teeth have -1.
    std::vector<float> GetWidths() const
    {
        std::vector<float> widths;
        // Widths across an arch are left out, so comparisons of these lists cover single teeth
        // only.
        for (uint32_t nTooth = 0; nTooth < 32; ++nTooth)
            widths.push_back(GetWidth(nTooth).IsDisabled() ? -1 : GetWidth(nTooth).GetValue());
        return widths;
    }

    // The expected list needs 32 entries. A missing tooth matches as -1 against -1, and every
    // tooth that differs is reported, not just the first.
    void ExpectWidths(const std::vector<float>& expected, const char* when) const
    {
        const std::vector<float> widths = GetWidths();
        for (size_t i = 0; i < widths.size(); ++i)
            EXPECT_NEAR(widths[i], expected[i], 0.001) << "tooth index " << i << " " << when;
    }

    /// Stands in for the file manager.
    QTextBrowser desktop;
    Dentition teeth;
    std::map<uint32_t, ToothPoints> aims;
};

// Follows one case through the whole program: marking, undo and redo, moving the jaws, saving,
// cutting, the set-up model and the export. The widths taken after marking are the yardstick for
// the stages after it.
TEST_F(MarkingTest, AllTeethOfRealJawsAreMarkedAndKept)
{
    if (!FetchRealJaws())
        GTEST_SKIP() << "no sample data";
    StartWith(RealTeeth(), true);
    ASSERT_EQ(aims.size(), 30u);
    editor.TakePicture("marking_start");

    // The order in which Tab has to lead through the teeth: the lower jaw from 48 round to 38,
    // then the upper one back from 28 to 18. Teeth that the jaws lack have their turn as well.
    constexpr int Order[] = {48, 47, 46, 45, 44, 43, 42, 41, 31, 32, 33, 34, 35, 36, 37, 38,
                             28, 27, 26, 25, 24, 23, 22, 21, 11, 12, 13, 14, 15, 16, 17, 18};
    // Counts the undo steps that the loop makes. A tooth with three bracket points adds 2 + 3 + 1
    // = 6, namely the ends of its width, the points and the Tab, whereas a missing tooth adds only
    // the Tab.
    int nSteps = 0;
    for (const int nNumber : Order) {
        SCOPED_TRACE(nNumber);
        const uint32_t nTooth = GetToothIndex(nNumber);
        ASSERT_EQ(GetCurrent(), nTooth);
        EXPECT_EQ(GetChart().GetProgress(nTooth), MeasurementsDiagram::Missing);
        if (aims.contains(nTooth)) {
            const ToothPoints& points = aims[nTooth];
            const Point middle = (GetPlace(nTooth, points.widthPoints[0].nFaceIndex) +
                                  GetPlace(nTooth, points.widthPoints[1].nFaceIndex)) /
                                 2;
            // Turned and panned as the camera does it, the middle of the tooth has to come near
            // the centre of the view before anything is marked on it.
            const Point seen = middle * pView->GetCamera().rotation + pView->GetCamera().pan;
            EXPECT_LT(std::hypot(seen.x, seen.y), 12);

            const float fAimedAt = MarkWidth(nTooth);
            EXPECT_NEAR(GetWidth(nTooth).GetValue(), fAimedAt, 0.15);
            // The text gets 0.005 more than the value above, which is the most that rounding to
            // two decimals can add.
            EXPECT_NEAR(QLocale().toFloat(GetChart().GetEdit(nTooth)->text()), fAimedAt, 0.155);
            // A width alone is only half the work on this tab: the tooth isn't complete before its
            // bracket points are set.
            EXPECT_EQ(GetChart().GetProgress(nTooth), MeasurementsDiagram::Begun);
            // The outer side faces the viewer.
            EXPECT_LT((points.outward * pView->GetCamera().rotation).z, -0.7f);
            MarkPoints(nTooth);
            EXPECT_EQ(GetChart().GetProgress(nTooth), MeasurementsDiagram::Complete);
            // Completing a tooth doesn't move on to the next one. That is left to Tab.
            EXPECT_EQ(GetCurrent(), nTooth);
            EXPECT_TRUE(GetRecord(nTooth).HasToothMeasurementPoints());
            nSteps += 2 + static_cast<int>(points.bracketPoints.size());
            if (nNumber == 11 || nNumber == 36)
                editor.TakePicture("marking_" + QString::number(nNumber));
        }
        editor.Press(Qt::Key_Tab);
        ++nSteps;
    }
    const std::vector<float> widths = GetWidths();
    // The two teeth without an entry in aims are the ones that report -1.
    EXPECT_EQ(std::ranges::count(widths, -1), 2);
    // Nobody clicked these arch widths. They come from the marks on the teeth, and have to be gone
    // again once those are undone.
    EXPECT_GT(GetWidth(48).GetValue(), GetWidth(49).GetValue());
    EXPECT_GT(GetWidth(49).GetValue(), 30);
    EXPECT_GT(GetWidth(50).GetValue(), 25);

    for (int i = 0; i < nSteps; ++i)
        HistoryStack::Instance()->Undo();
    ExpectWidths(std::vector<float>(32, -1), "after undo");
    EXPECT_FALSE(GetRecord(0).HasReferencePoints());
    EXPECT_TRUE(GetWidth(49).AreNoPointsSet());
    // Showing the tab has left no step of its own.
    EXPECT_EQ(GetStep(), MarkingStep);
    // The change of step is an undo step too, and it lies directly below the marks. One more undo
    // therefore leads back to BaseStep, and one redo has to come before the marks can return.
    HistoryStack::Instance()->Undo();
    EXPECT_EQ(GetStep(), BaseStep);
    Redo();
    for (int i = 0; i < nSteps; ++i)
        Redo();
    ExpectWidths(widths, "after redo");

    editor.Click("Go to previous step");
    editor.Click("Go to previous step");
    ASSERT_EQ(GetStep(), PositioningStep);
    // Kept to show that the stored points travel with the jaw when it is turned and shifted. The
    // widths must stay as they were, since such a move changes no distance.
    const Point before = GetRecord(0).GetBracketPoint(1);
    Type(Tabs::TransformTab::RotationX, "12");
    Type(Tabs::TransformTab::TranslationY, "7");
    Next();
    Next();
    ASSERT_EQ(GetStep(), MarkingStep);
    EXPECT_GT(GetRecord(0).GetBracketPoint(1).Distance(before), 3);
    // The bracket record and the measurement both hold the end of a width, so a move has to reach
    // both.
    EXPECT_LT(GetRecord(0).GetToothMeasurementPoint(0).Distance(GetWidth(0).data.points[0].point.ptPosition),
              0.001f);
    ExpectWidths(widths, "after positioning");

    const Point edge = GetRecord(0).GetBracketPoint(1);
    Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    pStudy->SetModelFilePath(Path(L"copy.qz7"), nullptr, true);
    ASSERT_TRUE(pStudy->Save());
    ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(Path(L"copy.qz7")));
    // Loading replaces the document, so the pointer from before must not be read any longer.
    pDocument = FileControler::GetInstance()->GetGeometry();
    ExpectWidths(widths, "after reopening");
    EXPECT_EQ(GetRecord(0).GetBracketPoint(1), edge);
    EXPECT_TRUE(GetRecord(0).HasReferencePoints());

    // These clicks, less exact than the fixture's points, are good enough to cut the teeth out by.
    editor.WillAnswer("Please check", "Yes - go next");
    // The answer is prepared beforehand because the question comes up while this click is still
    // being handled.
    Next();
    editor.TakePicture("marking_contours");
    editor.Click("Cut every tooth out along its contour");
    pDocument = FileControler::GetInstance()->GetGeometry();
    for (const auto& [nTooth, points] : aims) {
        const Geometry::GeometryObject* pTooth = pDocument->GetToothObjectByNumber(points.nNumber);
        ASSERT_TRUE(pTooth) << points.nNumber;
        // Each tooth has to be a closed body of plausible size. Volumes are negative here, so -350
        // passes, while -50 is too little and -900 too much.
        const SurfaceFacts facts = Examine(GetSurface(*pTooth));
        EXPECT_TRUE(facts.IsSolid() && facts.fVolume < -100 && facts.fVolume > -800)
            << points.nNumber << facts;
    }

    // The teeth have kept their points, and so does the file that is sent off.
    Controller::Workflow::GetInstance()->GoToStep(SetUpMarkingStep);
    // The set-up step shows a different model, and the widths are to be read from that one.
    pDocument = FileControler::GetInstance()->GetGeometry();
    ExpectWidths(widths, "on the set-up model");
    Choose(GetToothIndex(36));
    EXPECT_EQ(GetCurrent(), GetToothIndex(36));
    editor.TakePicture("marking_setup");
    Next();
    editor.Click("Upload the case for production");
    editor.TakePicture("marking_export");
    // An export writes two files, one into the upload folder and one into the models folder. The
    // first is counted here and the second is opened below.
    ASSERT_EQ(TakeUploads().size(), 1);
    ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(ApplicationSettings::GetModelsPath() +
                                                           L"4711_real_upper.qz7"));
    pDocument = FileControler::GetInstance()->GetGeometry();
    ExpectWidths(widths, "after the export");
}

// Covers the chart as a means of choosing and clearing teeth, then the summary and the question
// asked on leaving the tab with marks missing.
TEST_F(MarkingTest, TheChartChoosesTeethAndTheSummaryShowsWhatIsMissing)
{
    StartWith(GeneratedTeeth());
    const uint32_t nTooth = GetToothIndex(21);
    Choose(nTooth);
    EXPECT_EQ(pDocument->parameters.nBracketTooth, nTooth);
    // Choosing in the chart hands the keyboard to the view, so that Tab leads on to the next tooth
    // instead of walking through the edits.
    EXPECT_TRUE(pView->hasFocus());
    MarkWidth(nTooth);
    MarkPoints(nTooth);
    const float fWidth = GetWidth(nTooth).GetValue();

    // An end is dragged towards the other.
    Choose(nTooth);
    EXPECT_TRUE(GetChart().findChild<QLabel*>("chartPrompt")->text().contains("all points are marked"));
    const Point first = GetWidth(nTooth).data.points[0].point.ptPosition;
    const Point second = GetWidth(nTooth).data.points[1].point.ptPosition;
    // Dragging one end to the middle leaves about half the width, well below the 0.7 allowed. A
    // single undo then has to take the whole drag back.
    editor.Drag(pView, See(first), See((first + second) / 2));
    EXPECT_LT(QLocale().toFloat(GetChart().GetEdit(nTooth)->text()), fWidth * 0.7f);
    Undo();
    EXPECT_NEAR(QLocale().toFloat(GetChart().GetEdit(nTooth)->text()), fWidth, 0.006);

    // The first double click clears the marks and the second takes the tooth out of the missing
    // ones. Each is an undo step of its own, hence the two undos below.
    QTest::mouseDClick(GetChart().GetEdit(nTooth), Qt::LeftButton);
    EXPECT_EQ(GetChart().GetProgress(nTooth), MeasurementsDiagram::Missing);
    QTest::mouseDClick(GetChart().GetEdit(nTooth), Qt::LeftButton);
    EXPECT_EQ(GetChart().GetProgress(nTooth), MeasurementsDiagram::Untouched);
    Undo();
    Undo();
    EXPECT_EQ(GetChart().GetProgress(nTooth), MeasurementsDiagram::Complete);

    // The width of an arch has no anatomical points.
    Choose(51);
    // The 16 only selects the lower jaw in GetPlace. The face number alone decides where on the
    // jaw the click goes.
    for (const int nNumber : {36, 46})
        RightClick(GetPlace(16, aims[GetToothIndex(nNumber)].bracketPoints[1].nFaceIndex));
    EXPECT_EQ(GetChart().GetProgress(51), MeasurementsDiagram::Complete);
    EXPECT_GT(GetWidth(51).GetValue(), 35);
    editor.TakePicture("marking_arch");
    // Index 0 is tooth 11. It gets a width but no bracket points, which makes it the unfinished
    // tooth that the summary has to name.
    Choose(0);
    MarkWidth(0);

    Components::ProductionSummaryDialog summary(nullptr, *pDocument);
    summary.setModal(true);
    summary.show();
    summary.activateWindow();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&summary));
    // Reads the colour from a picture of the dialog, at the centre of the named field.
    const auto isGreen = [&](const char* name) {
        return summary.grab()
                   .toImage()
                   .pixelColor(summary.findChild<QWidget*>(name)->geometry().center())
                   .green() > 150;
    };
    EXPECT_TRUE(isGreen("measurement21") && isGreen("bracket21") && isGreen("measurement11"));
    EXPECT_FALSE(isGreen("bracket11") || isGreen("measurement48"));
    KeepPicture(summary, "summary");
    // The colon before and the full stop after the number make sure that 11 is the only tooth in
    // the list: 21 is complete and 48 was never begun.
    EXPECT_TRUE(summary.findChild<QLabel*>("doubts")->text().contains("marked: 11."));
    // Escape would close an ordinary dialog, but this one has to ignore it and give way to the
    // backquote key.
    QTest::keyClick(&summary, Qt::Key_Escape);
    EXPECT_TRUE(summary.isVisible());
    QTest::keyClick(&summary, Qt::Key_QuoteLeft);
    EXPECT_FALSE(summary.isVisible());

    Studies::Study& study = *FileControler::GetInstance()->GetStudy();
    // Gives the study its second model. Neither answer to the question may throw it away, so the
    // count is checked after both.
    study.GetSetupGeometry(true);
    editor.WillAnswer("Please check", "No - fix");
    Next();
    EXPECT_EQ(GetStep(), MarkingStep);
    EXPECT_EQ(study.GetGeometryCount(), 2u);
    EXPECT_EQ(editor.panel.focusWidget(), editor.GetView()) << "where Tab leads to the next tooth";
    editor.WillAnswer("Please check", "Yes - go next");
    ASSERT_TRUE(Controller::TabsController::GetInstance()->FinishCurrentTab());
    EXPECT_EQ(study.GetGeometryCount(), 2u);
}

// With one jaw loaded, the other one's teeth must not be asked for, nor be offered in the chart or
// the summary.
TEST_F(MarkingTest, AnUpperJawAloneIsAskedForItsOwnTeethOnly)
{
    WriteStl(GeneratedTeeth(4000).upper.surface, Path(L"upper.stl"));
    Start(MarkingStep, "upper.stl", {});
    EXPECT_EQ(GetCurrent(), GetToothIndex(28));
    std::set<uint32_t> asked;
    // Thirty presses are more than one round of 16 teeth, so the order has to wrap round. Sixteen
    // different indices with 15 as the highest are exactly the upper jaw.
    for (int i = 0; i < 30; ++i) {
        editor.Press(Qt::Key_Tab);
        asked.insert(GetCurrent());
    }
    EXPECT_EQ(asked.size(), 16u);
    EXPECT_EQ(*asked.rbegin(), 15u);
    EXPECT_TRUE(GetChart().GetEdit(0)->isEnabled() && !GetChart().GetEdit(GetToothIndex(46))->isEnabled());
    const Components::ProductionSummaryDialog summary(nullptr, *pDocument);
    EXPECT_TRUE(summary.findChild<QWidget*>("bracket11") && !summary.findChild<QWidget*>("bracket46"));
}

TEST_F(MarkingTest, APartOfAnArchIsInSightThoughItLacksTheFirstTooth)
{
    Surface quadrant = GeneratedTeeth(4000).lower.surface;
    // A face goes as soon as one corner lies beyond the limit: corners at x = -12, -9 and -7 lose
    // it because of the -7. What remains is one side of the arch.
    std::erase_if(quadrant.faces, [&](const auto& corners) {
        return std::ranges::any_of(corners, [&](int v) { return quadrant.points[v].x > -8; });
    });
    WriteStl(quadrant, Path(L"lower.STL"));
    Start(MarkingStep, {}, "lower.STL");
    // Start is called directly here, without the wait that StartWith ends with.
    QTest::qWait(900);
    editor.TakePicture("marking_quadrant");
    const auto [fUpper, fLower] = editor.GetLitHalves();
    // The halves are added up because it doesn't matter in which of them the scan appears, as long
    // as enough of the view is lit.
    EXPECT_GT(fUpper + fLower, 0.2);
}

TEST_F(MarkingTest, AMarkedToothIsInSightWhereverTheScanLies)
{
    StartWith(TeethOffTheMidline());
    const uint32_t nTooth = GetToothIndex(47);
    Choose(nTooth);
    MarkWidth(nTooth);
    // Going to another tooth and back makes the view turn to tooth 47 anew, this time with its
    // marks in place.
    Choose(GetToothIndex(46));
    Choose(nTooth);
    editor.TakePicture("marked_off_the_midline");
    const Point middle = (GetWidth(nTooth).data.points[0].point.ptPosition +
                          GetWidth(nTooth).data.points[1].point.ptPosition) /
                         2;
    const Point seen = middle * pView->GetCamera().rotation + pView->GetCamera().pan;
    // The limit is tighter than for unmarked teeth. The jaws are shifted by 45 to the side alone,
    // so a view that assumed centred ones would miss it.
    EXPECT_LT(std::hypot(seen.x, seen.y), 5);
}

// Marks on the set-up model must leave the scanned one alone, and a tab that has been left must
// not act any more.
TEST_F(MarkingTest, TheSetUpModelIsMarkedOnItsOwnAndNothingIsLeftOn)
{
    StartWith(GeneratedTeeth());
    Choose(0);
    MarkWidth(0);
    const float fScanned = GetWidth(0).GetValue();
    Studies::Study& study = *FileControler::GetInstance()->GetStudy();
    Geometry::Geometry* pSetup = study.GetSetupGeometry(true);
    Controller::Workflow::GetInstance()->GoToStep(SetUpMarkingStep);
    ASSERT_EQ(study.GetCurrentGeometry(), pSetup);
    Choose(0);
    // The second click goes to a bracket point instead of the far end, so the set-up width comes
    // out clearly shorter than the scanned one and the two can't be mistaken for each other.
    RightClick(Aim(0, aims[0].widthPoints[0]));
    RightClick(Aim(0, aims[0].bracketPoints[1]));
    EXPECT_LT(pSetup->GetMeasurements().GetToothMeasurement(0)->GetValue(), fScanned * 0.8f);
    // pDocument hasn't been fetched again since the start, so this still reads the scanned model.
    EXPECT_EQ(GetWidth(0).GetValue(), fScanned);

    // Left before its timer has fired.
    Controller::Workflow::GetInstance()->GoToStep(MarkingStep);
    Controller::Workflow::GetInstance()->GoToStep(ExportStep);
    // Long enough for a timer that was left running to fire. If it did its work now, the marking
    // tool or the edit mode would be on again.
    QTest::qWait(900);
    editor.GetView()->setFocus();
    editor.Press(Qt::Key_Tab);
    EXPECT_EQ(pDocument->parameters.nTool, Geometry::NoTool);
    EXPECT_FALSE(pDocument->IsEditModeOn());
}

TEST_F(MarkingTest, WidthsAndPointsHaveTabsOfTheirOwnAndAViewCanBeStored)
{
    StartWith(GeneratedTeeth());
    ApplicationSettings& settings = *ApplicationSettings::GetInstance();
    // The stored views outlive the test, so the old ones are put back and saved. The guard also
    // does so when an ASSERT leaves the test early.
    const auto restore = qScopeGuard([&settings, views = settings.Views] {
        settings.Views = views;
        settings.Save();
    });
    const auto show = [](int nTab) { Controller::TabsController::GetInstance()->SetCurrentTab(nTab); };
    const uint32_t nTooth = GetToothIndex(47);
    show(Tabs::TabId::MeasurementMD);
    ASSERT_EQ(GetCurrent(), nTooth);
    Choose(nTooth);
    const float fAimed = MarkWidth(nTooth);
    EXPECT_NEAR(GetWidth(nTooth).GetValue(), fAimed, 0.15);
    // On this tab two width points are enough. The tab for bracket points, opened further down,
    // doesn't call the same tooth complete yet.
    EXPECT_EQ(GetChart().GetProgress(nTooth), MeasurementsDiagram::Complete);
    editor.TakePicture("widths_only");

    Editor::Drag(pView, {30, 30}, {120, 70});
    const Math::Matrix turned = pView->GetViewMatrix();
    for (QPushButton* pButton : GetChart().parentWidget()->findChildren<QPushButton*>()) {
        if (pButton->text() == "Save view")
            pButton->click();
    }
    // Leaving the tooth and coming back makes the program apply the view that was saved.
    Choose(0);
    Choose(nTooth);
    // Subtracting the image of the origin removes the shift from the matrix, so two views count as
    // equal if they turn and scale alike. Three axes are enough to settle that.
    const auto getWay = [](const Point& p, const Math::Matrix& view) { return p * view - Point() * view; };
    for (const Point& p : {Point(20, 0, 0), Point(0, 20, 0), Point(0, 0, 20)})
        EXPECT_LT((getWay(p, pView->GetViewMatrix()) - getWay(p, turned)).Length(), 1e-3);

    show(Tabs::TabId::MeasurementFB);
    EXPECT_NE(GetChart().GetProgress(nTooth), MeasurementsDiagram::Complete);
    MarkPoints(nTooth);
    EXPECT_TRUE(GetRecord(nTooth).HasReferencePoints());
    EXPECT_NEAR(GetWidth(nTooth).GetValue(), fAimed, 0.15);
    editor.TakePicture("points_only");
    editor.Press(Qt::Key_Tab);
    EXPECT_EQ(GetCurrent(), GetToothIndex(46));
    EXPECT_FALSE(pDocument->parameters.bBracketEditingSecond) << "the next tooth begins with its points too";
}

// The automatic run has to stop at the export whether or not it uploads, so both settings expect
// false from it. Only the number of uploads differs, and TakeUploads empties the folder between
// the two.
TEST_F(MarkingTest, AnAutomaticRunExportsWhenAskedAndEndsThere)
{
    StartWith(GeneratedTeeth(4000));
    Controller::Workflow::GetInstance()->GoToStep(ExportStep);
    bool& bUpload = ApplicationSettings::GetInstance()->PrintingsAutoMode_UploadModel;
    for (const bool bAsked : {true, false}) {
        bUpload = bAsked;
        EXPECT_FALSE(Controller::TabsController::GetInstance()->GetCurrentTab()->RunAutomatically());
        EXPECT_EQ(TakeUploads().size(), bAsked ? 1 : 0);
    }
}

// Plays through an export that is refused, one that fails halfway and one that succeeds, and
// checks after each what is on the disk and whether the case counts as uploaded.
TEST_F(MarkingTest, AnExportCountsOnlyWhenBothFilesAreWritten)
{
    StartWith(GeneratedTeeth(4000));
    Controller::Workflow::GetInstance()->GoToStep(ExportStep);
    FileControler& files = *FileControler::GetInstance();
    auto* pName = GetShownTab().findChild<QLineEdit*>();
    EXPECT_EQ(pName->text(), "4711_real_upper");
    pName->setText("../smith");
    // The typed "../smith" has to become "_._smith": the first dot and the slash are replaced, so
    // the name can't lead out of the models folder.
    std::wstring copy = ApplicationSettings::GetModelsPath() + L"_._smith.qz7";
    // Also checks that the expected question really came up, not just that the click did no harm.
    const auto upload = [&](const QString& text, const QString& button) {
        editor.WillAnswer(text, button);
        editor.Click("Upload the case for production");
        EXPECT_TRUE(editor.HasAnsweredAll());
    };

    ASSERT_TRUE(WriteFile(copy, "another case"));
    upload("already exists", "No");
    // The text "another case" is 12 bytes long, so an unchanged size shows that the refusal kept
    // the old file.
    EXPECT_EQ(QFileInfo(QString::fromStdWString(copy)).size(), 12);
    EXPECT_TRUE(TakeUploads().isEmpty());

    // A file stands where the folder should be.
    const QString uploads = QDir::cleanPath(QString::fromStdWString(ApplicationSettings::GetUploadPath()));
    // The folder is moved aside and a plain file takes its name, which makes writing into it fail
    // while the models folder still works.
    ASSERT_TRUE(QDir().rename(uploads, uploads + "_away") && QFile(uploads).open(QIODevice::WriteOnly));
    // Two questions follow from the one click. This answers the first, and upload adds the answer
    // to the second.
    editor.WillAnswer("already exists", "Yes");
    upload("Error during file export", "OK");
    EXPECT_FALSE(files.IsUploaded());
    // The plain file has to go first, as the folder can't get its name back while that is taken.
    ASSERT_TRUE(QFile::remove(uploads) && QDir().rename(uploads + "_away", uploads));
    // Nothing counts as uploaded after the failure, so a new case must not begin without a
    // question.
    editor.WillAnswer("Do You really want close this case?", "No");
    editor.Click("Begin a new case");

    // The copy has been written, and mustn't stay under a wrong name.
    EXPECT_GT(QFileInfo(QString::fromStdWString(copy)).size(), 12);
    pName->setText("../smythe");
    upload("are outdated", "Yes");
    EXPECT_FALSE(Utils::FileExists(copy));
    copy = ApplicationSettings::GetModelsPath() + L"_._smythe.qz7";
    EXPECT_TRUE(files.IsUploaded() && pDocument->IsModelOriginal());
    upload("already uploaded", "OK");
    const QStringList names = TakeUploads();
    // Uploading again is announced but not prevented, so both uploads stand in the folder.
    ASSERT_EQ(names.size(), 2);
    EXPECT_TRUE(names[0].contains("_._smythe"));
    // No answer is prepared this time: an uploaded case closes without a question.
    editor.Click("Begin a new case");
    EXPECT_EQ(GetStep(), 0u);
    EXPECT_FALSE(files.HasObjects());

    // Who prints it later gets the patient's barcode on models and files.
    ASSERT_TRUE(files.LoadCaseFile(copy));
    EXPECT_EQ(files.GetCase().GetProposedName(true), "4711_real_upper");
    // Its own file needs no question.
    Controller::Workflow::GetInstance()->GoToStep(ExportStep);
    pName->setText("../smythe");
    editor.Click("Upload the case for production");
    EXPECT_EQ(TakeUploads().size(), 1);
    // The fixture clears away only the file with the proposed name.
    Utils::RemoveFile(copy);
}

// Throws 400 random actions at the editor and checks after each that brackets and measurements
// agree on every finished width.
TEST_F(MarkingTest, AnyOrderOfWorkLeavesBracketsAndWidthsInStep)
{
    StartWith(GeneratedTeeth(4000));
    // A fixed seed repeats the same run each time. The generator's numbers are laid down by the
    // standard, and the plain remainder in roll keeps them so, which a library distribution
    // wouldn't.
    std::mt19937 random(13);
    const auto roll = [&](int nCount) { return static_cast<int>(random() % static_cast<unsigned>(nCount)); };
    Controller::Workflow& workflow = *Controller::Workflow::GetInstance();
    int nMarked = 0;
    for (int i = 0; i < 400; ++i) {
        // Only the two marking steps have the chart, and undo or redo may have changed the step
        // since the last round.
        const bool bChart = GetStep() == MarkingStep || GetStep() == SetUpMarkingStep;
        const QPoint place = pView->rect().center() + QPoint(roll(120) - 60, roll(120) - 60);
        const int nAction = roll(20);
        // Out of 20 rolls, 9 click, 2 press Tab, 3 undo and 2 redo. The other four use the chart
        // or change the step. Without a chart they all change the step, so the run can't get stuck
        // on the export.
        if (nAction < 9)
            QTest::mouseClick(pView, Qt::RightButton, {}, place);
        else if (nAction < 11)
            QTest::keyClick(pView, Qt::Key_Tab);
        else if (nAction < 14)
            HistoryStack::Instance()->Undo();
        else if (nAction < 16)
            Redo();
        else if (nAction == 16 && bChart)
            Choose(static_cast<uint32_t>(roll(4) ? roll(32) : 48 + roll(6)));
        else if (nAction == 17 && bChart)
            QTest::mouseDClick(GetChart().GetEdit(static_cast<uint32_t>(roll(32))), Qt::LeftButton);
        else if (!bChart || roll(4) == 0)
            workflow.GoToStep(std::array{MarkingStep, SetUpMarkingStep, MarkingStep, ExportStep}[roll(4)]);
        // From halfway on there is a set-up model, so the later actions run on a study with two
        // models.
        if (i == 200)
            FileControler::GetInstance()->GetStudy()->GetSetupGeometry(true);
        // Any action may have changed the current model, so the comparison starts from a fresh
        // pointer.
        pDocument = FileControler::GetInstance()->GetGeometry();
        for (uint32_t nTooth = 0; nTooth < 32; ++nTooth) {
            if (!GetWidth(nTooth).AreAllPointsSet())
                continue;
            ++nMarked;
            ASSERT_EQ(GetRecord(nTooth).GetToothMeasurementPoint(1),
                      GetWidth(nTooth).data.points[1].point.ptPosition);
        }
    }
    // The comparison above skips unfinished widths and would pass with none at all. This sum over
    // all rounds shows that it had enough to compare.
    EXPECT_GT(nMarked, 400);

    // A new case while the tab's timer runs.
    workflow.GoToStep(MarkingStep);
    // The timer, the click and the key now meet a study without jaws. No values are compared after
    // this, as getting through it is the test.
    FileControler::GetInstance()->NewStudy();
    QTest::qWait(900);
    QTest::mouseClick(pView, Qt::RightButton);
    QTest::keyClick(pView, Qt::Key_Tab);
    Choose(3);
}

} // namespace
} // namespace Kiru::Fixtures
