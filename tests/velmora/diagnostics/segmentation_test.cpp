/*
 * Walks through marking teeth, tracing and correcting their contours, cutting them out, and going
 * on to the upload, mostly by clicks in the real window. A study holds the scans as geometry 0 and
 * the set-up model, on which contours and cut teeth live, as geometry 1; steps switch between
 * them. The fixture keeps pointers to the current document and view, which have to be renewed with
 * Follow after such a switch or a reload. Expected questions are registered before the click that
 * raises them. Later tests load finished studies to check cases that came without contours or
 * scans.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/components/controls/measurementedit.h"
#include "kiru/components/glwidget.h"
#include "kiru/contours/casecontours.h"
#include "kiru/contours/markedteeth.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/contours/tracing/jawsurface.h"
#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/objects.h"
#include "tests/velmora/diagnostics/diagnosticstest.h"
#include "velmora/components/chart/measurementsdiagram.h"
#include "velmora/components/objectlist.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"

#include <QAbstractButton>
#include <QComboBox>
#include <QFile>
#include <QLabel>
#include <QTabBar>
#include <QTest>
#include <gmock/gmock.h>

namespace Kiru::Fixtures
{
namespace
{

using Components::MeasurementsDiagram;
using Contours::ToothContour;
using Controller::FileControler;
using History::HistoryStack;
using Math::Point;

// The buttons are found by these texts, so a changed wording has to be changed here as well.
constexpr char SegmentHint[] = "Cut every tooth out along its contour";
constexpr char CreateHint[] = "Lead the contour of the chosen tooth through the points that were clicked";
constexpr char RemoveHint[] = "Remove the contour of the chosen tooth, to click a new one";

class SegmentationStepTest : public DiagnosticsTest
{
protected:
    static constexpr size_t SegmentationStep = MarkingStep + 1;
    /// Tilts of the view.
    static constexpr float FromBelow = 0;
    static constexpr float FromFront = 90;
    static constexpr float FromAbove = 180;

    // A jaw without a surface is passed on as an empty name, so the case starts with one jaw.
    void Load(const Dentition& teeth)
    {
        WriteStl(teeth.upper.surface, Path(L"marked_upper.stl"));
        WriteStl(teeth.lower.surface, Path(L"marked_lower.stl"));
        Start(MarkingStep, teeth.upper.IsEmpty() ? "" : "marked_upper.stl", "marked_lower.stl");
    }

    /// The ends of its width, then its anatomical points.
    void Mark(const ToothPoints& tooth)
    {
        // The clicks go to the chosen tooth, so it has to be chosen before them. Numbers below 30
        // are taken as upper teeth: 16 is clicked on the upper jaw, 46 on the lower one.
        Choose(tooth.nNumber);
        for (const Math::GeometryObjectPoint& point : tooth.widthPoints)
            TurnAndRightClick(point.ptPosition, tooth.nNumber < 30);
        for (const Math::GeometryObjectPoint& point : tooth.bracketPoints)
            TurnAndRightClick(point.ptPosition, tooth.nNumber < 30);
        // Or in doubt, while the crown beside it has no marks.
        EXPECT_GE(GetChart().GetProgress(GetToothIndex(tooth.nNumber)), MeasurementsDiagram::Complete)
            << tooth.nNumber;
    }

    void GoOnToContours()
    {
        // The question comes up inside Next, so its answer has to be ready before. A failed ASSERT
        // in a helper like this leaves the helper only, not the test that called it.
        editor.WillAnswer("Please check", "Yes - go next");
        Next();
        ASSERT_EQ(GetStep(), SegmentationStep);
        Follow();
    }

    /// Gives the teeth the points of the marking without a click.
    void StartWith(const Dentition& teeth)
    {
        // The points have to be in the document before the widths are made from them, and both
        // before the next step traces the contours.
        Load(teeth);
        AddToothRecords(*pDocument, teeth);
        AddToothWidths(*pDocument);
        GoOnToContours();
    }

    // Call this whenever a step, an undo or a loaded file may have exchanged the model; otherwise
    // the helpers go on reading the former one.
    void Follow()
    {
        pDocument = FileControler::GetInstance()->GetGeometry();
        pView = editor.GetView();
    }
    void Reopen(bool bAutoSaved)
    {
        const size_t nStep = GetStep();
        Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
        // The study gets a path of its own first, so that saving needs no dialog and writes into
        // the test's folder.
        pStudy->SetModelFilePath(Path(L"copy.qz7"), nullptr, true);
        ASSERT_TRUE(bAutoSaved ? pStudy->AutoSave() : pStudy->Save());
        const std::wstring path = bAutoSaved ? Studies::Study::GetAutoSavePath() : Path(L"copy.qz7");
        ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(path));
        ASSERT_EQ(GetStep(), nStep);
        // Loading has replaced the geometry, so the old pointers must not be used after this.
        Follow();
    }

    static QTabBar& GetPages() { return *Fixtures::GetShownTab().findChild<QTabBar*>(); }
    static void TurnToPage(int nPage)
    {
        QTest::mouseClick(&GetPages(), Qt::LeftButton, {}, GetPages().tabRect(nPage).center());
    }
    static MeasurementsDiagram& GetChart()
    {
        // The tab has two charts, of which one is shown at a time. If the first is hidden, the
        // second is taken without a look.
        const auto charts = Fixtures::GetShownTab().findChildren<MeasurementsDiagram*>();
        return *(charts[0]->isVisible() ? charts[0] : charts[1]);
    }
    void Choose(int nNumber)
    {
        // Here is no window manager that gives the focus back when a dialog ends.
        editor.Press(Qt::Key_Shift);
        QTest::mouseClick(GetChart().GetEdit(GetToothIndex(nNumber)), Qt::LeftButton);
    }
    static bool IsNextEnabled() { return Controller::Workflow::GetInstance()->IsNextEnabled(); }

    ToothContour& GetContour(int nNumber) const
    {
        return *pDocument->GetContours().GetToothContour(GetToothIndex(nNumber));
    }
    // Returns copies, so that a state can be compared with a later one, even after the model was
    // reloaded.
    std::vector<Point> GetPoints(int nNumber) const
    {
        std::vector<Point> points;
        for (const Math::GeometryObjectPoint& point : GetContour(nNumber).aPoints)
            points.push_back(point.ptPosition);
        return points;
    }
    void Look(const Point& at, float fTilt, float fZoom, float fTurn = 0)
    {
        // The three turns are combined as the view does it, and the pan is the negative of the
        // turned point, so the point comes to lie in the middle of the view.
        const float angles[] = {fTilt, fTurn, 180};
        Math::Matrix rotation;
        rotation.RotateZ(angles[2]);
        rotation.RotateY(angles[1]);
        rotation.RotateX(angles[0]);
        // The camera change is recorded in a set of its own that ends with this call, so it
        // doesn't become a step that Undo would meet.
        History::HistorySet dropped;
        pDocument->SetCurrentViewCamera(-(at * rotation), angles, fZoom, &dropped);
    }
    /// Turns the jaw until the place is in sight, or as nearly as it can be.
    void TurnAndRightClick(const Point& p, bool bUpper = false)
    {
        // Tries one of 48 views, 24 turns of 15 degrees for each of two tilts: view 30 looks from
        // the front, turned by 450, which is 90. The result is how far the surface hit there lies
        // from the wanted place, or FLT_MAX if nothing is hit.
        const auto look = [&](int nView) {
            constexpr int Turns = 24;
            const float tilts[] = {bUpper ? FromBelow : FromAbove, FromFront};
            Look(p, tilts[nView / Turns], 2, static_cast<float>(nView * 360 / Turns));
            const Math::Matrix view = pView->GetViewMatrix();
            // The other jaw is hidden, since it could lie in front of the place.
            pDocument->SetVisibleJaws(bUpper, !bUpper);
            Math::GeometryObjectPoint hit;
            return pDocument->PickSurface((p * view).x, (p * view).y, view, hit) ? hit.ptPosition.Distance(p)
                                                                                 : FLT_MAX;
        };
        // Pairs are compared by distance first, so the nearest hit wins, and among equals the
        // earlier view. The search ends at the first view that is within 0.1.
        std::pair best(FLT_MAX, 0);
        for (int nView = 0; nView < 48 && best.first > 0.1f; ++nView)
            best = std::min(best, {look(nView), nView});
        // No view was good enough, and the camera still stands at the last one tried, so it goes
        // back to the best.
        if (best.first > 0.1f)
            look(best.second);
        RightClick(p);
    }

    int CountTeeth() const
    {
        return static_cast<int>(
            std::ranges::count_if(pDocument->vObjects, [](const auto& p) { return p->IsTooth(); }));
    }

    // The whole way for one set of teeth. The flag chooses which of the two reopenings uses the
    // automatic save; the other uses the ordinary one, so both kinds are tried before and after
    // the cut.
    void CorrectAndSegment(const Dentition& teeth, const QString& name, bool bFirstAutoSaved)
    {
        Load(teeth);
        for (const LabelledJaw* pJaw : {&teeth.lower, &teeth.upper}) {
            for (const ToothPoints& tooth : GetToothPoints(*pJaw))
                Mark(tooth);
        }
        GoOnToContours();
        ASSERT_TRUE(pDocument->bSetupModel);
        // The way on stays shut until teeth are cut out.
        EXPECT_FALSE(IsNextEnabled());
        const auto nTeeth =
            std::ssize(teeth.upper.GetToothNumbers()) + std::ssize(teeth.lower.GetToothNumbers());
        EXPECT_EQ(std::ssize(pDocument->GetContours().PrepareToothContourOrder()), nTeeth);
        EXPECT_EQ(GetChart().GetProgress(GetToothIndex(36)), MeasurementsDiagram::Complete);
        editor.TakePicture(name + "_start");

        // The gum line in front of an incisor goes a millimetre higher.
        Choose(11);
        editor.TakePicture(name + "_chosen");
        // Tab goes on from 11 to 21, and choosing a tooth is an undoable step too.
        editor.Press(Qt::Key_Tab);
        EXPECT_EQ(pDocument->parameters.nContourTooth, GetToothIndex(21));
        Undo();
        EXPECT_EQ(pDocument->parameters.nContourTooth, GetToothIndex(11));
        const std::vector<Point> traced = GetPoints(11);
        // The smallest y - z is the point farthest to the front and up: (-20, 5) gives -25 and
        // beats (-20, 3) with -23.
        const Point gumLine = std::ranges::min(traced, {}, [](const Point& p) { return p.y - p.z; });
        const uint32_t nFaces = GetContour(11).nColoredFaces;
        Look(gumLine, FromFront, 3);
        editor.Drag(pView, See(gumLine), See(gumLine + Point(0, 0, 1)));
        const std::vector<Point> dragged = GetPoints(11);
        EXPECT_NE(dragged, traced);
        // The crown of an upper tooth reaches down from its gum line, so a line that is higher
        // encloses more faces.
        EXPECT_GT(GetContour(11).nColoredFaces, nFaces);
        editor.TakePicture(name + "_dragged");
        Undo();
        EXPECT_EQ(GetContour(11).nColoredFaces, nFaces);
        // The dragged contour is wanted again, because the reopened file is compared with it.
        HistoryStack::Instance()->Redo();

        // A molar is clicked anew, the other way round.
        Choose(36);
        const std::vector<Point> old = GetPoints(36);
        const uint32_t nMolar = GetContour(36).nColoredFaces;
        editor.Click(RemoveHint);
        // Eight points an eighth of the contour apart, from the back to the front: of 80 points
        // these are 70, 60 and so on down to 0.
        for (size_t i = 0; i < 8; ++i)
            TurnAndRightClick(old[(7 - i) * old.size() / 8]);
        EXPECT_EQ(GetChart().GetProgress(GetToothIndex(36)), MeasurementsDiagram::Begun);
        editor.TakePicture(name + "_clicked");
        editor.Click(CreateHint);
        // The direction of the clicks must not matter, and eight points are enough to come within
        // 5% of the former area.
        EXPECT_NEAR(GetContour(36).nColoredFaces, nMolar, 0.05 * nMolar);
        const std::vector<Point> redrawn = GetPoints(36);
        editor.TakePicture(name + "_redrawn");

        // The root end of its axis is moved.
        TurnToPage(2);
        Choose(36);
        // Asks the document at the time of the call, so it can be used again after the reopening.
        const auto getRoot = [this] {
            return pDocument->GetBrackets().GetToothBracket(GetToothIndex(36))->data.GetAxisPoint(0);
        };
        const Point root = getRoot();
        Look(root, FromFront, 1.5f);
        // The axis is taken hold of 5 beside the root and let go 6 beside it, so the root follows
        // by about 1.
        editor.Drag(pView, See(root - Point(5, 0, 0)), See(root - Point(6, 0, 0)));
        const Point movedRoot = getRoot();
        EXPECT_NEAR(movedRoot.x, root.x - 1, 0.3);
        editor.TakePicture(name + "_cones");

        Reopen(bFirstAutoSaved);
        EXPECT_EQ(GetPoints(11), dragged);
        EXPECT_EQ(GetPoints(36), redrawn);
        EXPECT_EQ(getRoot(), movedRoot);
        EXPECT_EQ(GetPages().currentIndex(), 0);

        // The lower jaw is out of its place when it is cut.
        GetJaw(false).parameters.matrix.Translate(0, 0, -8);
        Math::Matrix place, world;
        // Noted before the cut, to be compared with the places of the cut parts below.
        GetJaw(false).GetWorldMatrix(place);
        editor.Click(SegmentHint);
        ASSERT_EQ(CountTeeth(), nTeeth);
        EXPECT_TRUE(IsNextEnabled());
        editor.TakePicture(name + "_segmented");
        Undo();
        // Undoing the cut also shows the contour colours again and shuts the way on.
        EXPECT_TRUE(CountTeeth() == 0 && !IsNextEnabled() && pDocument->bVertexColoursShown);
        EXPECT_EQ(GetPoints(36), redrawn);
        HistoryStack::Instance()->Redo();
        EXPECT_TRUE(IsNextEnabled());

        Reopen(!bFirstAutoSaved);
        ASSERT_EQ(CountTeeth(), nTeeth);
        EXPECT_TRUE(IsNextEnabled());
        for (const Geometry::GeometryObjectRef& pObject : pDocument->vObjects) {
            const auto code = static_cast<uint32_t>(pObject->typeCode);
            if ((code & 0xFFFF) == 0x600)
                continue;
            EXPECT_TRUE(Examine(GetSurface(*pObject)).IsSolid()) << code;
            // Codes from 0x10000 on belong to the lower jaw. Its parts must have kept the shifted
            // place, while those of the upper jaw lie at the identity.
            EXPECT_EQ(pDocument->GetObjectMatrix(world, code), code < 0x10000 ? Math::Matrix() : place);
        }
        Next();
        const Components::ObjectList& list = *Fixtures::GetShownTab().findChild<Components::ObjectList*>();
        // Besides the teeth the list has four more entries. Those named "cliped" start unchecked,
        // the others checked.
        EXPECT_EQ(list.count(), nTeeth + 4);
        for (int i = 0; i < list.count(); ++i)
            EXPECT_EQ(list.item(i)->checkState() == Qt::Checked, !list.item(i)->text().contains("cliped"))
                << i;
        editor.TakePicture(name + "_listed");
        Next();
        Follow();
        ASSERT_EQ(CountTeeth(), nTeeth);
        editor.TakePicture(name + "_marking");
    }
};

TEST_F(SegmentationStepTest, GeneratedTeethAreMarkedCorrectedCutOutAndKept)
{
    CorrectAndSegment(GeneratedTeeth(), "segment_generated", true);
}

TEST_F(SegmentationStepTest, RealTeethAreMarkedCorrectedCutOutAndKept)
{
    const Dentition teeth = RealTeeth();
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample data";
    CorrectAndSegment(teeth, "segment_real", false);
}

// The jaw is loaded but no tooth is marked, so there is no contour to cut along. The button then
// explains itself and changes nothing.
TEST_F(SegmentationStepTest, WithoutAMarkedToothItSaysWhyNothingIsCutOut)
{
    Load({{}, GeneratedTeeth().lower});
    GoOnToContours();
    EXPECT_TRUE(Fixtures::GetShownTab().findChild<QLabel*>("notice")->isVisible());
    editor.TakePicture("segment_unmarked");
    editor.WillAnswer("No tooth has a contour", "OK");
    editor.Click(SegmentHint);
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_FALSE(IsNextEnabled());
}

TEST_F(SegmentationStepTest, TheScansStayWholeWhateverIsShown)
{
    StartWith({{}, GeneratedTeeth().lower});
    Studies::Study& study = *FileControler::GetInstance()->GetStudy();
    // A copy of the scan before the cut, as the measure for afterwards.
    const Surface scan = GetSurface(*study.GetGeometry(0)->GetGeometryObjectOfType(0x10000));
    // The scans are put in view on purpose: the cut still has to go to geometry 1, and to show it.
    study.SetCurrentGeometry(0);
    editor.Click(SegmentHint);
    EXPECT_EQ(GetSurface(*study.GetGeometry(0)->GetGeometryObjectOfType(0x10000)).points, scan.points);
    EXPECT_TRUE(study.GetGeometry(1)->GetToothObjectByNumber(36));
    EXPECT_EQ(study.GetCurrentGeometryIndex(), 1u);
}

TEST_F(SegmentationStepTest, UndoShowsAllPartsAgainThatTheMarkingHasHidden)
{
    // The coarser teeth keep this test short; their shape plays no part in it.
    StartWith(GeneratedTeeth(4000));
    editor.Click(SegmentHint);
    Next();
    const size_t nCheck = GetStep();
    Next();
    ASSERT_EQ(GetStep(), nCheck + 1);
    // By then the first tooth is in sight, and the other jaw isn't.
    QTest::qWait(900);
    // Showing and hiding parts may have made entries of their own, so it is undone until the step
    // is reached instead of a fixed number of times.
    while (GetStep() > nCheck)
        Undo();
    const auto* pList = Fixtures::GetShownTab().findChild<Components::ObjectList*>();
    ASSERT_GT(pList->count(), 2);
    for (int i = 0; i < pList->count(); ++i) {
        const QString name = pList->item(i)->text();
        EXPECT_EQ(pList->item(i)->checkState() == Qt::Checked, !name.contains("cliped"))
            << name.toStdString();
    }
}

TEST_F(SegmentationStepTest, OnTheWayBackTheTeethStayAndThoseMarkedAnewAreTracedAnew)
{
    const Dentition teeth{{}, GeneratedTeeth().lower};
    const std::vector<ToothPoints> all = GetToothPoints(teeth.lower);
    StartWith(teeth);
    // Makes contour 35 differ from a freshly traced one, so it can be seen later whether the
    // correction was kept.
    GetContour(35).RemovePoint(0);
    const std::vector<Point> corrected = GetPoints(35), traced = GetPoints(36);
    editor.Click("Go to previous step");
    GoOnToContours();
    EXPECT_EQ(GetPoints(35), corrected);
    editor.Click(SegmentHint);
    const int nTeeth = CountTeeth();
    const auto getTooth = [this](int nNumber) {
        return GetSurface(*pDocument->GetToothObjectByNumber(nNumber)).points;
    };
    const std::vector<Point> cut = getTooth(35);
    // The marking step works on the scans, so the document is renewed and must not be the set-up
    // model.
    const auto goBack = [this] {
        editor.Click("Go to previous step");
        ASSERT_EQ(GetStep(), MarkingStep);
        Follow();
        ASSERT_FALSE(pDocument->bSetupModel);
    };
    const auto markAnew = [&](float fSmaller) {
        // Starts from the original points each time, so the shares don't add up. With 0.1 an end
        // that is 4 from the centre comes to 3.6.
        ToothPoints tooth = *std::ranges::find(all, 36, &ToothPoints::nNumber);
        for (Math::GeometryObjectPoint& point : tooth.widthPoints)
            point.ptPosition += (tooth.centre - point.ptPosition) * fSmaller;
        Mark(tooth);
    };

    goBack();
    // Nothing was marked anew, so there is no further question and the cut teeth stay as they are.
    GoOnToContours();
    EXPECT_EQ(getTooth(35), cut);

    goBack();
    markAnew(0.1f);
    // That tooth 36 has changed must survive saving and loading, since the upload asks about it
    // next.
    Reopen(true);
    editor.Click("Go to last step - Upload");
    editor.WillAnswer(
        "have changed since they were cut out: 36.\nTo cut the teeth out anew, go on from step 6", "No");
    editor.Click("Upload the case for production");
    EXPECT_TRUE(editor.HasAnsweredAll());
    while (GetStep() > MarkingStep)
        editor.Click("Go to previous step");
    editor.WillAnswer("Please check", "Yes - go next");
    // Cancel stays in the marking step. The No below goes on and keeps the teeth that were cut
    // from the old marks.
    editor.WillAnswer("have changed since", "Cancel");
    Next();
    ASSERT_EQ(GetStep(), MarkingStep);
    editor.WillAnswer("Please check", "Yes - go next");
    editor.WillAnswer("have changed since", "No");
    Next();
    Follow();
    EXPECT_EQ(CountTeeth(), nTeeth);
    goBack();
    GoOnToContours();
    EXPECT_EQ(CountTeeth(), nTeeth) << "asked once only";

    // An older file doesn't tell what the set-up model was made from: what is done from now on counts.
    pDocument->GetContours().origin.reset();
    Reopen(false);
    goBack();
    // Another share than before, so that the marks really differ from those already declined.
    markAnew(0.15f);
    editor.WillAnswer("Please check", "Yes - go next");
    editor.WillAnswer("have changed since", "Yes");
    Next();
    Follow();
    EXPECT_TRUE(CountTeeth() == 0 && !IsNextEnabled());
    // Yes throws the cut teeth away and traces 36 anew, while the corrected contour 35 is left
    // alone.
    EXPECT_EQ(GetPoints(35), corrected);
    EXPECT_NE(GetPoints(36), traced);
    editor.TakePicture("marked_anew");
    editor.Click(SegmentHint);
    EXPECT_EQ(CountTeeth(), nTeeth);
    // The same contour on the same scan cuts out the same tooth.
    EXPECT_EQ(getTooth(35), cut);

    // First the segmentation, then the step, and with it the exchange that it had brought.
    Undo();
    EXPECT_TRUE(CountTeeth() == 0 && GetStep() == SegmentationStep);
    Undo();
    EXPECT_EQ(GetStep(), MarkingStep);
    // The marking step shows the scans, so the set-up model is fetched directly to see that its
    // former teeth are back.
    pDocument = FileControler::GetInstance()->GetStudy()->GetSetupGeometry(false);
    EXPECT_EQ(CountTeeth(), nTeeth);
    HistoryStack::Instance()->Redo();
    Follow();
    EXPECT_TRUE(CountTeeth() == 0 && !IsNextEnabled());
    editor.TakePicture("exchanged_again");
    HistoryStack::Instance()->Redo();
    EXPECT_EQ(CountTeeth(), nTeeth);
}

TEST_F(SegmentationStepTest, AJawOfWhichNothingIsCutOutTakesItsBaseAlongAndTheTeethOfTheOtherStay)
{
    const Dentition teeth = GeneratedTeeth(12000);
    Load(teeth);
    // Marks go to the lower jaw alone, so the upper one is left uncut and can take a new base
    // later.
    AddToothRecords(*pDocument, {{}, teeth.lower});
    AddToothWidths(*pDocument);
    GoOnToContours();
    editor.Click(SegmentHint);
    const int nTeeth = CountTeeth();
    ASSERT_GT(nTeeth, 10);

    editor.Click("Go to first step - Load Model(s)");
    editor.WillAnswer("another patient", "No");
    // The upper scan is loaded again into the case that already has cut teeth; answering No keeps
    // that case.
    ASSERT_TRUE(Controller::PickJawFile(Path(L"marked_upper.stl"), true) && editor.HasAnsweredAll());
    Follow();
    // Goes to the base step from either side, at most ten clicks so that a blocked button can't
    // hang the test, then makes the base for the named jaw and goes one step on.
    const auto addBase = [this](const QString& jaw) {
        for (int i = 0; i < 10 && GetStep() != BaseStep; ++i)
            editor.Click(GetStep() < BaseStep ? "Go to next step" : "Go to previous step");
        editor.FindShown<QAbstractButton>([&](const auto& button) { return button.text() == jaw; })->click();
        editor.Click("Process full base creation");
        Next();
    };
    // False as well when the model has no object of that code.
    const auto hasBase = [this](uint32_t code) {
        const Geometry::GeometryObject* pModel = pDocument->GetGeometryObjectOfType(code);
        return pModel && Geometry::FindWork<Geometry::BaseWork>(*pModel);
    };
    addBase("Apply to maxilla");
    GoOnToContours();
    // No tooth was cut from the upper jaw, so its part of the set-up model is exchanged with the
    // base and the lower teeth stay.
    EXPECT_TRUE(pDocument->bSetupModel && hasBase(Contours::GetJawCode(true)));
    EXPECT_EQ(CountTeeth(), nTeeth);
    editor.TakePicture("based_later");

    // Their own jaw can't have one without a new cut.
    addBase("Apply to mandible");
    editor.WillAnswer("Please check", "Yes - go next");
    editor.WillAnswer("The jaws have changed", "No");
    Next();
    Follow();
    EXPECT_EQ(CountTeeth(), nTeeth);
    // Reads the notice at the upload and walks back to the segmentation, where the next checks go
    // on. Five clicks back are the limit.
    const auto getNotice = [this] {
        editor.Click("Go to last step - Upload");
        const QString text = GetShownTab().findChild<QLabel*>("notice")->text();
        for (int i = 0; i < 5 && GetStep() > SegmentationStep; ++i)
            editor.Click("Go to previous step");
        return text.toStdString();
    };
    EXPECT_THAT(getNotice(), testing::HasSubstr("\"marked_lower\" doesn't have its new base"));
    editor.WillAnswer("cut out already", "Yes");
    // With teeth already cut out this first click just brings the contours back, hence no teeth.
    // The second click cuts, and now the base comes along.
    editor.Click(SegmentHint);
    Follow();
    EXPECT_EQ(CountTeeth(), 0);
    editor.Click(SegmentHint);
    EXPECT_EQ(CountTeeth(), nTeeth);
    EXPECT_TRUE(hasBase(Contours::GetGingivaCode(false)));
    EXPECT_EQ(getNotice(), "");
    EXPECT_TRUE(editor.HasAnsweredAll());
}

TEST_F(SegmentationStepTest, TeethThatCameCutOutStayWhenTheirJawsGetABase)
{
    {
        // The study lives in a block of its own, so it is gone before its file is opened as a
        // case.
        Studies::Study study(false);
        MakeTeethStudy(study, GeneratedTeeth(12000),
                       {.nStages = 0, .bAttachments = false, .bBrackets = true});
        ASSERT_TRUE(SaveStudy(study, Path(L"case.zev")));
    }
    Start(BaseStep, "case.zev", "");
    editor.Click("Process full base creation");
    Next();
    // Cancel has to leave the marking step as it was, which the check at the start of the second
    // pass shows; OK then goes on.
    for (const char* answer : {"Cancel", "OK"}) {
        ASSERT_EQ(GetStep(), MarkingStep);
        editor.WillAnswer("Please check", "Yes - go next");
        editor.WillAnswer("came cut out, without contours", answer);
        Next();
        ASSERT_TRUE(editor.HasAnsweredAll());
    }
    Follow();
    EXPECT_GT(CountTeeth(), 20);
    EXPECT_TRUE(IsNextEnabled());
    editor.TakePicture("came_cut");
    // There are no contours to cut along, so the button explains this and the teeth that came with
    // the file stay.
    editor.WillAnswer("came cut out, without contours", "OK");
    editor.Click(SegmentHint);
    EXPECT_GT(CountTeeth(), 20);
}

TEST_F(SegmentationStepTest, TheUploadTellsThatAToothWasCutOutThatWasScannedByHalf)
{
    {
        const Dentition teeth = GeneratedTeeth(12000);
        Studies::Study study(false);
        MakeTeethStudy(study, teeth, {.nStages = 0, .bAttachments = false});
        // The scan is made to end halfway through 27, an upper tooth on the patient's left, which
        // is the side the message has to name.
        EndScanAt(study, teeth, 27, 0.5f);
        ASSERT_TRUE(SaveStudy(study, Path(L"case.zev")));
    }
    Start(BaseStep, "case.zev", "");
    // Jumps straight to the upload, so the warning can't depend on the steps between.
    Controller::Workflow::GetInstance()->GoToStep(ExportStep);
    EXPECT_TRUE(editor.FindShown<QLabel>([](const QLabel& label) {
        return label.text().contains("ends in the middle of a tooth, on the patient's left");
    }));
}

TEST_F(SegmentationStepTest, TheUploadTellsWhatBasesOfScansLackWhicheverModelIsShown)
{
    {
        Studies::Study study(false);
        MakeTeethStudy(study, GeneratedTeeth(12000), {.nStages = 0, .bAttachments = false});
        ASSERT_TRUE(SaveStudy(study, Path(L"case.zev")));
    }
    Start(BaseStep, "case.zev", "");
    Geometry::CaseHolder& holder = FileControler::GetInstance()->GetStudy()->GetGeometry(0)->GetHolder();
    // Sets the back of the base 15 towards smaller y from the proposed plane, far enough to run
    // into the teeth: a plane at 20 goes to 5.
    holder.PickBack({0, holder.GetBackCutPlane().ptOrigin.y - 15, 0});
    editor.WillAnswer("is cut or covered", "OK");
    editor.Click("Process full base creation");
    Controller::Workflow::GetInstance()->GoToStep(ExportStep);
    auto* pModels = editor.FindShown<QComboBox>(
        [](const QComboBox& box) { return box.currentText().startsWith("Model"); });
    ASSERT_TRUE(pModels);
    for (const int nModel : {1, 0}) {
        // Qt emits activated when a user picks an entry, not when the index is set by code, so the
        // signal is sent here by hand. The notice must be the same for both models.
        emit pModels->activated(nModel);
        EXPECT_TRUE(GetShownTab().findChild<QLabel*>("notice")->text().contains("is cut or covered"))
            << nModel;
    }
}

TEST_F(SegmentationStepTest, TeethThatCameWithoutTheirScansNeedNoBase)
{
    {
        Studies::Study study(false);
        MakeTeethStudy(study, GeneratedTeeth(12000), {.nStages = 0, .bAttachments = false});
        // Leaves the set-up model without the scans it was made from.
        study.RemoveGeometry(0);
        ASSERT_TRUE(SaveStudy(study, Path(L"case.zev")));
    }
    Start(BaseStep, "case.zev", "");
    editor.WillAnswer("can't get a new base", "OK");
    editor.Click("Process full base creation");
    EXPECT_TRUE(editor.HasAnsweredAll());
    Controller::Workflow::GetInstance()->GoToStep(ExportStep);
    // A base that can't be made is no fault of the case, so the upload doesn't complain of it.
    EXPECT_EQ(GetShownTab().findChild<QLabel*>("notice")->text(), "");
}

TEST_F(SegmentationStepTest, ContoursDontBringAJawBackThatCameCutOut)
{
    {
        Studies::Study study(false);
        MakeTeethStudy(study, GeneratedTeeth(12000), {.nStages = 0, .bAttachments = false});
        Geometry::Geometry* pModel = study.GetGeometry(0);
        // Gives each tooth a contour to which no points are added, so contours exist in the file
        // but offer nothing to cut along.
        for (uint32_t nTooth = 0; nTooth < Contours::ToothSet().size(); ++nTooth)
            pModel->GetContours().cutContours[nTooth] =
                std::make_shared<Contours::ToothContour>(pModel, nTooth);
        ASSERT_TRUE(SaveStudy(study, Path(L"case.zev")));
    }
    Start(MarkingStep, "case.zev", "");
    editor.WillAnswer("Please check", "Yes - go next");
    Next();
    Follow();
    const int nTeeth = CountTeeth();
    editor.WillAnswer("came cut out, without contours", "OK");
    editor.Click(SegmentHint);
    EXPECT_TRUE(editor.HasAnsweredAll());
    // Having contour objects is not enough to take the teeth apart again; they stay.
    EXPECT_EQ(CountTeeth(), nTeeth);
}

TEST_F(SegmentationStepTest, AContourCanBeCorrectedAfterTheCut)
{
    StartWith({{}, GeneratedTeeth().lower});
    // A correction made by hand, which has to survive the cut, the reopening and the way back.
    GetContour(35).RemovePoint(0);
    const std::vector<Point> corrected = GetPoints(35);
    editor.Click(SegmentHint);
    const int nTeeth = CountTeeth();
    Reopen(false);
    // After No the teeth must still be there, which the second pass checks before it answers Yes.
    // The pages are locked as long as the teeth are cut out.
    for (const char* answer : {"No", "Yes"}) {
        EXPECT_EQ(CountTeeth(), nTeeth);
        EXPECT_FALSE(GetPages().isEnabled());
        editor.WillAnswer("cut out already", answer);
        editor.Click(SegmentHint);
        Follow();
    }
    EXPECT_TRUE(CountTeeth() == 0 && !IsNextEnabled() && GetPages().isEnabled());
    EXPECT_EQ(GetPoints(35), corrected);
    editor.TakePicture("contours_back");
    // Taking the contours back is one step, so a single undo returns the model with its teeth.
    Undo();
    Follow();
    EXPECT_TRUE(CountTeeth() == nTeeth && IsNextEnabled());

    editor.WillAnswer("cut out already", "Yes");
    editor.Click(SegmentHint);
    // Going on to the upload with the contours back means that no teeth are there, which the
    // notice has to tell.
    editor.Click("Go to last step - Upload");
    EXPECT_THAT(GetShownTab().findChild<QLabel*>("notice")->text().toStdString(),
                testing::HasSubstr("aren't cut out any more"));
}

TEST_F(SegmentationStepTest, ACrownThatWasCutThroughIsToldAtTheUploadAsWell)
{
    StartWith({{}, GeneratedTeeth().lower});
    const std::vector<Point> marks = Contours::GetToothPoints(*pDocument, GetToothIndex(36)).bracket;
    ToothContour& contour = GetContour(36);
    const auto jaw = pDocument->GetContours().GetJawSurface(false);
    const uint32_t nFace = jaw->FindNearestFace(marks[1], 4);
    // Picks the contour point nearest to the first bracket mark and drags it to the face beside
    // the second one, so the line leaves the gum and crosses the crown.
    const auto nearest = std::ranges::min_element(
        contour.aPoints, {}, [&](const auto& point) { return point.ptPosition.Distance(marks[0]); });
    contour.DragPoint(*jaw, static_cast<int>(nearest - contour.aPoints.begin()), 3,
                      {Point(jaw->GetTriangle(nFace)[0]), nearest->nObjectId, nFace});
    editor.WillAnswer("run across a crown", "OK");
    editor.Click(SegmentHint);
    EXPECT_TRUE(editor.HasAnsweredAll());
    const auto getNotice = [] { return GetShownTab().findChild<QLabel*>("notice")->text().toStdString(); };
    // The message at the cut is easily forgotten, so the same words have to appear at the upload.
    editor.Click("Go to last step - Upload");
    EXPECT_THAT(getNotice(), testing::HasSubstr("run across a crown"));
}

TEST_F(SegmentationStepTest, TheSetUpModelGoesWithJawsThatAreMovedLater)
{
    StartWith(GeneratedTeeth());
    editor.Click(SegmentHint);
    // Kept apart from the document pointer, because the steps below show the scans while the
    // places are read from the set-up model.
    const Geometry::Geometry* pSetup = pDocument;
    // The centre is taken through the world matrix, so a move counts whether it changed the
    // vertices or the matrix.
    const auto getPlace = [&](int nNumber) {
        Math::Matrix world;
        const Geometry::GeometryObject& tooth = *pSetup->GetToothObjectByNumber(nNumber);
        return tooth.boundBox.GetCenter() * tooth.GetWorldMatrix(world);
    };
    const Point upper = getPlace(16), lower = getPlace(46);
    while (GetStep() > OcclusionStep)
        editor.Click("Go to previous step");
    // Here the lower jaw is chosen.
    Type(Tabs::TransformTab::TranslationZ, "3");
    editor.Click("Apply Rotation/Translation");
    // The lower teeth go along with their jaw by 3, and the upper ones keep their place.
    EXPECT_TRUE(getPlace(46).IsNear(lower + Point(0, 0, 3), 1e-3));
    EXPECT_TRUE(getPlace(16).IsNear(upper, 1e-3));
    Undo();
    EXPECT_TRUE(getPlace(46).IsNear(lower, 1e-3));
    HistoryStack::Instance()->Redo();

    while (GetStep() < MarkingStep)
        Next();
    GoOnToContours();
    // The same object as before, so the teeth were moved and not made anew.
    EXPECT_EQ(pDocument, pSetup) << "a move is no reason to cut anew";
    editor.TakePicture("moved_later");

    // Dragged in a view, and sent at once.
    Geometry::Geometry* pScans = FileControler::GetInstance()->GetStudy()->GetGeometry(0);
    pScans->GetGeometryObjectOfType(0x10000)->parameters.matrix.Translate(0, 0, -1);
    editor.Click("Go to last step - Upload");
    editor.Click("Upload the case for production");
    // The applied 3 and the dragged -1 add up to 2. The drag was never applied in a step, so the
    // upload itself has to pass it on.
    EXPECT_TRUE(getPlace(46).IsNear(lower + Point(0, 0, 2), 1e-3));
}

TEST_F(SegmentationStepTest, BothJawsAreInSightAfterTheCutWhereverTheyLie)
{
    StartWith(TeethOffTheMidline());
    editor.Click(SegmentHint);
    Math::BoundingBox box;
    const Components::GLWidgetCamera& camera = editor.GetView()->GetCamera();
    // Puts the middle of the model through the camera: x and y are how far it lies from the middle
    // of the view, while the depth in z doesn't matter.
    const Point seen = pDocument->GetBoundingBoxOfObjects(box).GetCenter() * camera.rotation + camera.pan;
    EXPECT_LT(std::hypot(seen.x, seen.y), 5);
    editor.TakePicture("cut_off_the_midline");

    // The next step has no buttons for the jaws.
    editor.FindShown<QAbstractButton>([&](const auto& b) { return b.text() == "Apply to maxilla"; })->click();
    Next();
    bool bMaxilla = false, bMandible = false;
    editor.GetView()->GetShownJaws(bMaxilla, bMandible);
    EXPECT_TRUE(bMaxilla && bMandible);
}

TEST_F(SegmentationStepTest, AToothThatIsMarkedLateGetsItsContour)
{
    Dentition teeth{{}, GeneratedTeeth().lower};
    // Taken before the labels are erased, so the points of 45, 46 and 47 are still at hand for
    // marking them later.
    const std::vector<ToothPoints> all = GetToothPoints(teeth.lower);
    // Label 0 belongs to no tooth, so these three get no points from StartWith and no contours.
    std::ranges::replace(teeth.lower.labels, 47, 0);
    std::ranges::replace(teeth.lower.labels, 46, 0);
    std::ranges::replace(teeth.lower.labels, 45, 0);
    StartWith(teeth);
    Reopen(false);
    editor.Click("Go to previous step");
    Follow();
    // The list starts with 47 and 46; its third entry, used below, is 45.
    Mark(all[0]);
    Mark(all[1]);
    GoOnToContours();
    EXPECT_GT(GetContour(47).nColoredFaces, 0u);
    const auto* pMolars = pDocument->GetMeasurements().GetDistance(51);
    EXPECT_TRUE(pMolars && pMolars->AreBothPointsSet()) << "the width from 36 to 46";

    // On the set-up model, whose other contours stay as they were corrected.
    GetContour(35).RemovePoint(0);
    const std::vector<Point> corrected = GetPoints(35);
    // Contour 36 is removed on purpose. Marking another tooth later must not bring it back.
    Choose(36);
    editor.Click(RemoveHint);
    Reopen(true);
    // This marking step works on the set-up model itself, where a new mark adds a contour instead
    // of starting the model over.
    Controller::Workflow::GetInstance()->GoToStep(SetUpMarkingStep);
    Follow();
    Mark(all[2]);
    Controller::Workflow::GetInstance()->GoToStep(SegmentationStep);
    EXPECT_EQ(GetChart().GetProgress(GetToothIndex(45)), MeasurementsDiagram::Complete);
    EXPECT_EQ(GetChart().GetProgress(GetToothIndex(36)), MeasurementsDiagram::Untouched);
    EXPECT_EQ(GetPoints(35), corrected);
}

TEST_F(SegmentationStepTest, AScanWithDefectsIsCutOut)
{
    const QString scan = QString::fromStdWString(FindSample("jaws/p26_jaw_lower_defects.stl"));
    if (scan.isEmpty())
        GTEST_SKIP() << "no sample data";
    // The scan is copied into the test's folder, from which Start loads it by name.
    ASSERT_TRUE(QFile::copy(scan, folder.filePath("defects.stl")));
    Start(MarkingStep, "", "defects.stl");
    // The marks come from the real teeth without clicks, so the test is about the cut through a
    // faulty mesh and not about picking on it.
    AddToothRecords(*pDocument, {{}, RealTeeth(true).lower});
    AddToothWidths(*pDocument);
    GoOnToContours();
    editor.Click(SegmentHint);
    EXPECT_EQ(CountTeeth(), 16);
}

TEST_F(SegmentationStepTest, AFileWithADamagedContourLeavesTheOpenCase)
{
    StartWith({{}, GeneratedTeeth().lower});
    Reopen(false);
    const std::vector<Point> points = GetPoints(36);
    QFile file(folder.filePath("copy.qz7"));
    ASSERT_TRUE(file.open(QIODevice::ReadWrite));
    // Their number stands before the points.
    const int nAt =
        file.readAll().indexOf(QByteArray(reinterpret_cast<const char*>(&points[0]), sizeof(Point)));
    // Reading has moved to the end of the file, so it seeks back. One byte of the count is
    // overwritten, which makes it wrong without changing the length of the file.
    ASSERT_TRUE(nAt > 0 && file.seek(nAt - 2) && file.putChar(1));
    // Writes the change out before the file is loaded.
    file.close();

    editor.WillAnswer("Error during loading file", "OK");
    EXPECT_FALSE(FileControler::GetInstance()->LoadFile(Path(L"copy.qz7")));
    EXPECT_TRUE(editor.HasAnsweredAll());
    // The failed file must not have replaced anything: it is still the same document with the same
    // points.
    ASSERT_EQ(FileControler::GetInstance()->GetGeometry(), pDocument);
    EXPECT_EQ(GetPoints(36), points);
}

TEST_F(SegmentationStepTest, OneJawIsCutApartAndAnOpenContourIsNamed)
{
    Dentition teeth{{}, GeneratedTeeth().lower};
    // Tooth 45 gets no marks, so its crown is free to be cut off by hand below.
    std::ranges::replace(teeth.lower.labels, 45, 0);
    StartWith(teeth);
    EXPECT_EQ(pDocument->parameters.nContourTooth, GetToothIndex(31));

    // Each page is a step, and undo turns back to it.
    TurnToPage(1);
    TurnToPage(2);
    Undo();
    ASSERT_EQ(GetPages().currentIndex(), 1);

    // The tip of the tooth that nobody has marked is cut off, and thrown away.
    Point tip;
    // The teeth are generated afresh because the label of 45 was erased above. The other teeth
    // leave the tip as it is.
    for (const ToothPoints& tooth : GetToothPoints(GeneratedTeeth().lower))
        tip = tooth.nNumber == 45 ? tooth.centre : tip;
    Look(tip, FromAbove, 3);
    editor.WillAnswer("There is no yellow contour", "OK");
    editor.Click("Cut through the model along the yellow contour");
    EXPECT_TRUE(editor.HasAnsweredAll());
    // Three clicks about 2.4 from the tip and a third of a circle apart close a ring around it.
    for (const Point& way : {Point(2.4f, 0, 0), Point(-1.2f, 2.1f, 0), Point(-1.2f, -2.1f, 0)})
        RightClick(tip + way);
    editor.TakePicture("segment_cut");
    ASSERT_FALSE(GetJaw(false).contourPreview.empty());
    editor.Click("Cut through the model along the yellow contour");
    // Cutting through separates the tip but keeps it; removing the loose parts is a step of its
    // own.
    EXPECT_GT(Examine(GetSurface(GetJaw(false))).nParts, 1);
    editor.Click("Remove the parts that were cut off");
    EXPECT_EQ(Examine(GetSurface(GetJaw(false))).nParts, 1);

    TurnToPage(0);
    Choose(36);
    const Point onGumLine = GetPoints(36).front();
    editor.Click(RemoveHint);
    // A single point makes an open contour, which can't be cut along, so the message has to name
    // the tooth.
    TurnAndRightClick(onGumLine);
    editor.WillAnswer("Tooth: 36", "OK");
    editor.Click(SegmentHint);
    EXPECT_TRUE(editor.HasAnsweredAll());
    // Tooth 36 is left out, and the others are cut out all the same.
    EXPECT_EQ(CountTeeth(), 12);
    EXPECT_TRUE(IsNextEnabled());
    Undo();
    EXPECT_FALSE(IsNextEnabled());
    // After the cut itself was undone, these two take back the click and the removal, so 36 has
    // its whole contour again and the next cut gives 13 instead of 12.
    Undo();
    Undo();
    editor.Click(SegmentHint);
    EXPECT_EQ(CountTeeth(), 13);
    EXPECT_TRUE(IsNextEnabled());
}

} // namespace
} // namespace Kiru::Fixtures
