/*
 * Tests the table of the fifth step together with the view beside it, mainly on the column of
 * tooth 21. Edits come from the table by TableHand and from the view by DragInView(), and both
 * have to end up in the same stage matrices, undo history and notices. Further tests cover the
 * layout of the views, the marks for stripping and the printed report. Where a test writes to the
 * document directly, it calls UpdateViews() or changes the step afterwards, so that the interface
 * takes notice.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/ring.h"
#include "kiru/history/historystack.h"
#include "tests/support/objects.h"
#include "tests/support/stagemodels.h"
#include "tests/support/tablehand.h"
#include "tests/velmora/aligners/sixsteps.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"

#include <QApplication>
#include <QLabel>
#include <QSlider>
#include <QTest>
#include <gmock/gmock.h>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Geometry::GeometryObject;

namespace
{

/// The column of 21, which makes five full steps and a short one.
class StageTable : public SixStepsTest
{
protected:
    StageTable()
    {
        WriteCase({.nStages = 0});
        Begin();
        Open("case.zev");
        pDocument->GetAligners().CreateSteps(0.5f, 2, 0.2f);
        // Where the slider of the step before was left has no say here.
        pDocument->GetAligners().SetStage(300, false);
        Controller::Workflow::GetInstance()->GoToStep(4);
        LookAt(true);
        // Opening the case and creating its steps must not count, so that the history holds the
        // edits of the test and nothing else.
        history.Clear();
    }

    GeometryObject& Select(int nNumber, int nStage)
    {
        // The slider has to be set first: the click is aimed at the place where the tooth stands
        // in this stage, and it would miss a tooth that is shown in another one.
        Find<QSlider>("Step of both jaws").setValue(nStage);
        QTest::mouseClick(pView, Qt::LeftButton, {}, See(GetPlace(nNumber, nStage)));
        EXPECT_EQ(pDocument->GetSelectedObject(), pDocument->GetToothObjectByNumber(nNumber));
        return *pDocument->GetToothObjectByNumber(nNumber);
    }

    History::HistoryStack& history = *History::HistoryStack::Instance();
    TableHand hand{editor.panel, 21};
};

TEST_F(StageTable, EachEditIsOneUndoStepAndOutdatesTheModels)
{
    GeometryObject& tooth = Select(21, 3);
    const Math::Point middle = GetPlace(21, 3);
    const auto onRing = [&](float fAngle) {
        // The one that lies flattest in the view.
        tooth.CalculateAxes();
        // The axes are calculated anew before each use, since the edits move the tooth and the
        // handles with it. The angle is turned into a point of the ring and that into a pixel.
        return See(Geometry::Ring{tooth.GetPivot(), tooth.axisC, tooth.axisB}.GetPoint(fAngle));
    };
    const auto onShaft = [&](float fShare) { return See(tooth.GetPivot() + tooth.axisB * fShare); };
    // Two edits in the table and three in the view, all kept as functions, so that the places of
    // the handles are worked out only when their turn comes.
    const std::pair<const char*, std::function<void()>> edits[] = {
        {"drop", [&] { hand.Drag(3, 5); }},
        {"stretch", [&] { hand.Stretch(4, 4, 6); }},
        {"ring", [&] { DragInView(onRing(220), onRing(230)); }},
        {"shaft", [&] { DragInView(onShaft(0.4f), onShaft(0.48f)); }},
        {"tooth", [&] { DragInView(See(middle), See(middle) + QPoint(16, 0), Qt::ControlModifier); }},
    };
    editor.TakePicture("aligners_5_handles");
    const auto first = tooth.parameters.stageMatrices;
    const auto shown = ReadStageTables(editor.panel);
    for (const auto& [name, edit] : edits) {
        SCOPED_TRACE(name);
        // With an empty history, one Undo() that leaves nothing more to undo proves that the edit
        // was a single step.
        history.Clear();
        // The flag has to be set again for each edit, because the edit before has cleared it.
        pDocument->GetAligners().bModelsBuilt = true;
        Controller::ViewsController::GetInstance()->UpdateViews();
        ASSERT_TRUE(CanFinish());
        edit();
        const auto& now = tooth.parameters.stageMatrices;
        // An edit may change the steps around the third, but neither the second step nor the end
        // of the plan, where the tooth has to arrive in any case.
        EXPECT_TRUE(now.at(2) == first.at(2) && now.rbegin()->second == first.rbegin()->second);
        EXPECT_FALSE(now.at(4) == first.at(4));
        // The ring is dragged from 220 to 230. More than 5 of these 10 degrees must arrive as
        // rotation, and the other edits must not turn the tooth by so much.
        EXPECT_EQ(std::string(name) == "ring", tooth.parameters.stageRotations.at(3) > 5);
        EXPECT_NE(ReadStageTables(editor.panel), shown);
        EXPECT_FALSE(CanFinish());
        Undo();
        EXPECT_EQ(ReadStageTables(editor.panel), shown);
        EXPECT_FALSE(history.CanUndo());
    }
}

TEST_F(StageTable, StepsWithoutAnyMoveAreTold)
{
    const auto getNotice = [this] {
        const auto* pNotice = editor.FindShown<QLabel>(
            [](const QLabel& label) { return label.text().startsWith("No tooth of the upper jaw moves"); });
        return pNotice ? pNotice->text() : QString();
    };
    EXPECT_EQ(getNotice(), "");
    // The mark of step 3 goes to 6 and from there to 8, so tooth 21 rests until step 7. Steps 3
    // and 4 aren't named, because a step is idle only when no tooth of the jaw moves in it.
    hand.Drag(3, 6);
    hand.Drag(6, 8);
    editor.TakePicture("aligners_5_idle");
    EXPECT_TRUE(getNotice().endsWith(QString("steps: 5") + QChar(0x2013) + "7."))
        << getNotice().toStdString();
    Undo();
    Undo();
    EXPECT_EQ(getNotice(), "");
}

TEST_F(StageTable, AStepFarBeyondTheLimitsIsToldUntilItIsSent)
{
    const auto getNotice = [this] {
        const auto* pNotice = editor.FindShown<QLabel>(
            [](const QLabel& label) { return label.text().contains("more than the limits of a step"); });
        return pNotice ? pNotice->text().toStdString() : "";
    };
    EXPECT_EQ(getNotice(), "");
    Select(21, 3);
    const QPoint middle = See(GetPlace(21, 3));
    // Five times as far as the drag of 16 pixels that the other tests use for an ordinary edit.
    DragInView(middle, middle + QPoint(80, 0), Qt::ControlModifier);
    editor.TakePicture("aligners_5_jump");
    EXPECT_THAT(getNotice(), testing::EndsWith(": 21 in step 3."));

    // Set by hand, so that the upload step can be tried without building models. The warning must
    // be there as well, and once more in the question before the upload.
    pDocument->GetAligners().bModelsBuilt = true;
    Controller::Workflow::GetInstance()->GoToStep(5);
    editor.TakePicture("aligners_6_jump");
    EXPECT_THAT(getNotice(), testing::EndsWith(": 21 in step 3."));
    editor.WillAnswer("21 in step 3.", "Cancel");
    editor.Click("Upload the models of all steps");
    EXPECT_TRUE(editor.HasAnsweredAll());
}

TEST_F(StageTable, EachVisitShowsBothJawsAgain)
{
    const auto leave = [this] {
        Back();
        Next();
    };
    const int nWidth = pView->width();
    // A right click on a tooth widens the view, and a right click in the table of 18 hides it.
    // Neither may last when the step is left and entered again.
    RightClick(pDocument->GetToothObjectByNumber(16)->boundBox.GetCenter());
    ASSERT_TRUE(WaitFor([&] { return pView->width() > 1.5 * nWidth; }));
    leave();
    EXPECT_TRUE(WaitFor([&] { return pView->width() == nWidth; }));
    TableHand(editor.panel, 18).Click(1, Qt::RightButton);
    ASSERT_FALSE(pView->isVisible());
    leave();
    EXPECT_TRUE(pView->isVisible());
}

TEST_F(StageTable, NeitherTheSetUpNorTheEndsOfThePlanCanBeMoved)
{
    GeometryObject& tooth = Select(21, 3);
    // A copy, since the reference to the tooth would show the changed values on both sides of the
    // comparison.
    const auto before = tooth.parameters;
    const auto drag = [&](int nStage, Qt::KeyboardModifier key) {
        Find<QSlider>("Step of both jaws").setValue(nStage);
        DragInView(See(GetPlace(21, nStage)), See(GetPlace(21, nStage)) + QPoint(16, 0), key);
    };
    // Tries the set-up first, by the keys and by a drag with Shift. The drags with Control then
    // try steps 0 and 6, the two ends of the plan; in step 3 such a drag does move the tooth.
    QTest::keyClick(pView, Qt::Key_Up, Qt::ShiftModifier | Qt::ControlModifier);
    drag(3, Qt::ShiftModifier);
    drag(0, Qt::ControlModifier);
    drag(6, Qt::ControlModifier);
    EXPECT_TRUE(tooth.parameters.matrix == before.matrix);
    EXPECT_TRUE(tooth.parameters.stageMatrices == before.stageMatrices);
}

TEST_F(StageTable, AnotherStageUploadsNoToothAgain)
{
    const QRect view(pView->mapTo(&editor.panel, {}), pView->size());
    const auto look = [&] { return editor.TakePicture("aligners_5_stage").copy(view); };
    const QImage first = look();
    // Nobody is told: only a new upload would show that the teeth have gone.
    for (GeometryObject* pTooth : pDocument->GetAligners().GetTeeth()) {
        // Every vertex falls onto one point in memory, while the graphics card still has the real
        // teeth. If a change of stage uploaded them again, they would vanish and the last picture
        // couldn't equal the first.
        for (Geometry::Vertex& vertex : pTooth->vecVertices)
            vertex.ptPosition = {};
    }
    editor.Click("Next step of both jaws");
    // Shows that the stage really changed, without which the comparison after it would prove
    // nothing.
    EXPECT_FALSE(look() == first);
    editor.Click("Previous step of both jaws");
    EXPECT_TRUE(look() == first);
}

TEST_F(StageTable, StrippingIsMarkedAndClicksChooseWhatIsShown)
{
    auto& rows = pDocument->parameters.stripping.vStageDistances;
    // A negative distance is an overlap, which the tool tip gives without its sign. An overlap of
    // 0.2 and one of 0.3 must be marked in different colours.
    rows[2].mapDistances[{GetToothCode(11), GetToothCode(21)}] = -0.2f;
    rows[3].mapDistances[{GetToothCode(11), GetToothCode(21)}] = -0.3f;
    // The distances were written past the interface, so the flag and the update are needed to
    // bring them into the table.
    pDocument->GetAligners().bStagesChanged = true;
    Controller::ViewsController::GetInstance()->UpdateViews();
    EXPECT_EQ(hand.GetCell(1)->text(), "");
    EXPECT_EQ(hand.GetCell(2)->foreground().color(), QColor(255, 255, 0));
    EXPECT_EQ(hand.GetCell(3)->foreground().color(), QColor(240, 94, 0));
    EXPECT_TRUE(hand.GetCell(3)->toolTip().contains("IPR 11: 0.3 mm"));

    QTest::mouseClick(hand.table.verticalHeader()->viewport(), Qt::LeftButton, {}, {5, hand.At(2).y()});
    // A click beside a row of the upper table moves the upper jaw alone, so the slider for both
    // jaws stays at 0.
    EXPECT_EQ(pDocument->GetAligners().GetShownStage(true), 2);
    EXPECT_EQ(hand.table.property("row"), 2);
    EXPECT_EQ(Find<QSlider>("Step of the upper jaw").value(), 2);
    EXPECT_EQ(Find<QSlider>("Step of both jaws").value(), 0);
    hand.Drag(3, 4, Qt::RightButton);
    // The middle button is held while the picture is taken, to catch the table in the midst of a
    // stretch.
    hand.Press(4, Qt::MiddleButton);
    hand.Move(6);
    editor.TakePicture("aligners_5_stretch");
    hand.Release();

    const int nWidth = pView->width();
    RightClick(pDocument->GetToothObjectByNumber(16)->boundBox.GetCenter());
    EXPECT_TRUE(WaitFor([&] { return pView->width() > 1.5 * nWidth; }));
    // A click away from the teeth makes the wide view narrow again.
    RightClick({});
    EXPECT_TRUE(WaitFor([&] { return pView->width() == nWidth; }));
    // The same click hides the view the first time and brings it back the second.
    for (const bool bShown : {false, true}) {
        TableHand(editor.panel, 18).Click(1, Qt::RightButton);
        EXPECT_EQ(pView->isVisible(), bShown);
    }
}

TEST_F(StageTable, LeftAndRightAreThePatientsInEachLanguage)
{
    // The direction belongs to the whole application, so left to right comes last and is what
    // stays set afterwards.
    for (const Qt::LayoutDirection direction : {Qt::RightToLeft, Qt::LeftToRight}) {
        QApplication::setLayoutDirection(direction);
        // The patient's right is on the viewer's left, so 11 and 41 come before 21 and 31
        // whichever way the language is written.
        for (const auto& [nRight, nLeft] : {std::pair(11, 21), {41, 31}})
            EXPECT_LT(TableHand(editor.panel, nRight).At(1).x(), TableHand(editor.panel, nLeft).At(1).x());
        editor.TakePicture(direction == Qt::RightToLeft ? "aligners_5_rtl" : "aligners_5_ltr");
    }
}

/// The central incisors are balls of radius 4 in front of the jaws, and nothing moves but the left ones.
class Balls : public SixStepsTest, public testing::WithParamInterface<bool>
{
protected:
    static void Make(Geometry::Geometry& document, bool bUpper, float fApart)
    {
        // Balls of radius 4 touch when their centres are 8 apart, so 9.2 leaves a gap of 1.2 at
        // the start.
        constexpr float Start = 9.2f;
        for (const bool bLeft : {true, false}) {
            GeometryObject& tooth =
                *document.GetToothObjectByNumber(bUpper ? (bLeft ? 21 : 11) : (bLeft ? 31 : 41));
            const auto pBall =
                MakeObject(Sphere({bLeft ? -Start / 2 : Start / 2, -40, bUpper ? 5.0f : -5.0f}, 4, 3000));
            tooth.vecVertices = pBall->vecVertices;
            tooth.vecFaces = pBall->vecFaces;
            // Has to follow the exchange of vertices and faces, as what was derived from the old
            // shape no longer fits.
            tooth.GeometryChanged();
            // Only the left ball moves towards the other. With fApart 7.7 it goes 1.5, from -4.6
            // to -3.1, and the balls overlap by 0.3; with 8.3 it goes 0.9 and a gap of 0.3
            // remains.
            if (bLeft)
                tooth.parameters.matrix.Translate(Start - fApart, 0, 0);
        }
    }
};

TEST_P(Balls, AnOverlapIsADotAndALineOfTheReportButAGapIsNothing)
{
    const bool bUpper = GetParam();
    WriteCase({.nStages = 0, .bAttachments = false}, [bUpper](Geometry::Geometry& document) {
        // Comes before Make(), which adds its shift to this matrix; afterwards it would wipe out
        // the way of the left balls.
        for (GeometryObject* pTooth : document.GetAligners().GetTeeth())
            pTooth->parameters.matrix.SetIdentity();
        Make(document, bUpper, 7.7f);
        Make(document, !bUpper, 8.3f);
        document.StoreCurrentMatrices();
    });
    Begin();
    Open("case.zev");
    for (int i = 0; i < 4; ++i)
        Next();
    ASSERT_EQ(GetStep(), 5u);

    // The first round looks at the stripping as it came with the new steps, the second after the
    // click at the end of the loop has calculated it again. Both must give the same marks and the
    // same report.
    for (const char* report : {"created.pdf", "calculated.pdf"}) {
        SCOPED_TRACE(report);
        const QTableWidgetItem& last = *TableHand(editor.panel, bUpper ? 21 : 31).GetCell(6);
        EXPECT_EQ(last.text(), QChar(0x2B24));
        EXPECT_EQ(last.foreground().color(), QColor(240, 94, 0));
        EXPECT_TRUE(last.toolTip().endsWith(bUpper ? "IPR 11: 0.3 mm" : "IPR 41: 0.3 mm"));
        const std::string other = bUpper ? "31 " : "21 ";
        const auto steps = ReadStageTables(editor.panel);
        // The jaw with the gap must have its line in the table. Without this check the next one,
        // that the line has no dot, would also pass if the line were missing.
        EXPECT_THAT(steps, testing::Contains(testing::StartsWith(other)));
        EXPECT_THAT(steps, testing::Not(testing::Contains(
                               testing::AllOf(testing::StartsWith(other), testing::HasSubstr("dot")))));

        editor.WillAnswer("Case name:", "Ok");
        SaveWith("Save and generate PDF", report);
        // The page is read in two halves, as the upper jaw is reported in the top one and the
        // lower below it.
        for (const bool bTop : {true, false}) {
            const QString half = RunProgram("pdftotext", {"-raw", "-y", bTop ? "0" : "421", "-W", "600", "-H",
                                                          "421", folder.filePath(report), "-"});
            // Finding "mm" just once means that there is a single line of stripping in this half.
            // The overlap of 0.3 is shared equally by the two neighbours, 0.15 each.
            for (const char* text : {"mm", "0.3 mm", "(0.15+0.15)"})
                EXPECT_EQ(half.count(text), bTop == bUpper ? 1 : 0) << text;
        }
        ClickText("Calculate stripping");
    }
    Find<QSlider>("Step of both jaws").setValue(6);
    editor.TakePicture("aligners_5_balls");
}

// Runs the test once with the overlap in the upper jaw and once in the lower, with the gap in the
// other.
INSTANTIATE_TEST_SUITE_P(InEitherJaw, Balls, testing::Bool());

} // namespace
