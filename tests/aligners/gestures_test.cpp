/*
 * Drives a table of planned tooth steps by mouse, wheel and keys, then compares its text, which
 * has one character for each stage and a dot for a pause. The fixture plans the steps and empties
 * the undo history, so that CountEdits can count the entries a gesture made and bring the table
 * back for the next case. The last test needs no table and stretches a block directly.
 */
#include "tests/aligners/plantest.h"

#include <QMenu>
#include <QScrollBar>
#include <QTest>

using namespace Kiru;
using namespace Kiru::Fixtures;

namespace
{

/// The column of 21, which makes five full steps and a short one.
class Gestures : public PlanTest
{
protected:
    Gestures()
    {
        CreateSteps(0.5f);
        history.Clear();
    }

    /// Undoes them.
    int CountEdits()
    {
        int nEdits = 0;
        for (; history.CanUndo(); ++nEdits)
            history.Undo();
        EXPECT_EQ(hand.Read(), first);
        return nEdits;
    }

    const std::string first = "444441";
    TableHand hand{tables, 21};
};

TEST_F(Gestures, AStepPushesThoseInItsWayOrIsRefused)
{
    const QPoint outside = hand.At(5) + QPoint(tables.width(), 0);
    // The valid move to 5 comes first, so a refusal also has to take back the two stages which
    // that move added: eight characters become six again.
    for (const QPoint& refused : {hand.At(1), hand.At(5, 1), outside, hand.At(3) + QPoint(0, 5)}) {
        hand.Press(3);
        hand.Move(5);
        EXPECT_EQ(hand.Read(), "44..4441");
        hand.Move(refused);
        hand.Release();
        EXPECT_EQ(hand.Read(), first);
        EXPECT_EQ(hand.table.rowCount(), 7);
    }
    hand.Drag(3, 5);
    // Only the step itself goes back. Those it pushed stay, so the pause of two now lies behind
    // it.
    hand.Drag(5, 3);
    EXPECT_EQ(hand.Read(), "444..441");
    EXPECT_EQ(CountEdits(), 2);
}

TEST_F(Gestures, ARangeFollowsTheMouseOverStepsOfItsColumn)
{
    hand.Drag(5, 6);
    ASSERT_EQ(hand.Read(), "4444.41");
    for (const auto& [button, keys] :
         {std::pair(Qt::LeftButton, Qt::ShiftModifier), {Qt::RightButton, Qt::NoModifier}}) {
        hand.Press(2, button, keys);
        // Over a pause, a step again, no cell at all, and another tooth's step.
        const std::pair<QPoint, const char*> ways[] = {{hand.At(4), "234"},   {hand.At(5), ""},
                                                       {hand.At(6), "23456"}, {hand.At(3, 1), "23456"},
                                                       {hand.At(1, -2), ""},  {hand.At(1), "12"}};
        // A place without a cell keeps the last range, whereas a pause or another tooth's step
        // empties it until the mouse is on a step of this column again.
        for (const auto& [place, rows] : ways) {
            hand.Move(place);
            EXPECT_EQ(hand.ReadSelection(), rows);
        }
        hand.Release();
        EXPECT_EQ(hand.ReadSelection(), "12");
        hand.Click(2);
        EXPECT_EQ(hand.ReadSelection(), "2");
        hand.Click(5);
        EXPECT_EQ(hand.ReadSelection(), "");
    }
    EXPECT_EQ(CountEdits(), 1);
}

TEST_F(Gestures, TheWheelScrollsARangeOnAndTheShownStageIsCentred)
{
    CreateSteps(0.1f);
    tables.resize(1000, 220);
    const QScrollBar& bar = *hand.table.verticalScrollBar();
    ASSERT_TRUE(QTest::qWaitFor([&] { return bar.maximum() > 10; }));
    hand.Press(2, Qt::LeftButton, Qt::ShiftModifier);
    // The mouse rests while three more rows pass under it, so the range has to grow from 2 to 5
    // without a move.
    hand.Wheel(-1);
    hand.Release();
    EXPECT_EQ(hand.ReadSelection(), "2345");

    document.nCurrentStage = 15;
    tables.UpdateTables();
    EXPECT_NEAR(hand.At(15).y(), hand.table.viewport()->height() / 2, 1.5 * hand.table.rowHeight(15));
}

TEST_F(Gestures, ABlockIsStretchedByItsEnds)
{
    // The sum of a block is kept and shared evenly: 4 + 4 + 4 over two stages is 6 each, and 4 + 4
    // + 1 over three is 3 each.
    const std::tuple<const char*, const char*, std::function<void()>> cases[] = {
        {"shrunk from below", "66.441", [&] { hand.Stretch(1, 3, 2); }},
        {"shrunk from above", "4.6641", [&] { hand.Stretch(4, 2, 3); }},
        {"over the next steps", "444333", [&] { hand.Stretch(4, 4, 6); }},
        {"with the middle button", "444333",
         [&] {
             hand.Click(6);
             hand.Drag(6, 4, Qt::MiddleButton);
         }},
        {"what it has taken in stays", "44445",
         [&] {
             hand.Click(5);
             hand.Press(5, Qt::LeftButton, Qt::ControlModifier);
             hand.Move(6);
             // The block holds 4 + 1, so 2.5 in each of two stages, which is 62.5% of a full 4.
             // Back at 5, both lie in one stage.
             EXPECT_EQ(hand.GetCell(6)->text(), "60%");
             hand.Move(5);
             hand.Release();
         }},
        {"evened by the wheel", "444333",
         [&] {
             hand.Drag(4, 6, Qt::RightButton);
             hand.Press(5, Qt::LeftButton, Qt::ControlModifier);
             hand.Wheel(1);
             hand.Move(1);
             hand.Release();
         }},
        {"ended by the key", "444333",
         [&] {
             hand.Click(4);
             hand.Press(4, Qt::LeftButton, Qt::ControlModifier);
             hand.Move(6);
             QTest::keyRelease(&hand.table, Qt::Key_Control);
             hand.Move(5);
             hand.Release();
         }},
    };
    for (const auto& [name, loads, edit] : cases) {
        SCOPED_TRACE(name);
        edit();
        EXPECT_EQ(hand.Read(), loads);
        EXPECT_EQ(CountEdits(), 1);
    }

    // Neither by its middle, nor without being selected.
    hand.Drag(1, 5, Qt::RightButton);
    hand.Drag(3, 6, Qt::LeftButton, Qt::ControlModifier);
    hand.Drag(2, 4, Qt::MiddleButton);
    hand.Drag(1, 3, Qt::LeftButton, Qt::ControlModifier);
    EXPECT_EQ(CountEdits(), 0);
}

TEST_F(Gestures, AltSpreadsAToothOverAllStagesOrPlansItAnew)
{
    TableHand turned(tables, 12);
    const std::string before = turned.Read();
    turned.Click(1, Qt::RightButton, Qt::AltModifier);
    EXPECT_EQ(turned.Read(), "222222");
    turned.Click(6, Qt::LeftButton, Qt::AltModifier);
    EXPECT_EQ(turned.Read(), before);
    EXPECT_EQ(CountEdits(), 2);

    // Many window managers keep Alt for themselves.
    const auto choose = [&](int nEntry) {
        turned.Click(1, Qt::RightButton);
        auto* pMenu = turned.table.findChild<QMenu*>();
        ASSERT_TRUE(pMenu && pMenu->isVisible());
        pMenu->actions().at(nEntry)->trigger();
        pMenu->close();
        // The closed menu is deleted by a posted event. Until that has run, findChild could return
        // the old menu to the next call.
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    };
    choose(0);
    EXPECT_EQ(turned.Read(), "222222");
    choose(1);
    EXPECT_EQ(turned.Read(), before);
}

TEST(StretchedBlock, EachStageKeepsATenthOfTheLimitsAndHasTheLoadOfItsOwnShare)
{
    using Components::StageCell;
    const Aligners::StepSize limits{1, 2};
    // A pause of the tooth is judged before it joins, a new stage with it.
    for (const auto& [nStages, nLast] : {std::pair(2, 2), {9, 3}}) {
        Components::StageColumn column(nStages);
        column[1] = StageCell({0.25, 0}, limits);
        Components::StretchedBlock block(column, 1, 1, 1, limits);
        // Of the limit 1, 0.25 gives two stages 0.125 each and three 0.083, which is less than a
        // tenth. So a new third stage is refused, while an existing pause still joins at 0.125 and
        // only the fourth is refused.
        block.StretchTo(6);
        EXPECT_EQ(block.GetLast(), nLast);
    }

    Components::StretchedBlock mixed({{}, StageCell({1, 0}, limits), StageCell({0, 2}, limits)}, 1, 2, 2,
                                     limits);
    // The sum {1, 2} gives each stage {0.5, 1}. Against the limits {1, 2} both parts are 0.5, and
    // the load is 0.5 because they aren't added.
    mixed.SpreadSelection();
    EXPECT_EQ(mixed.GetColumn()[1].fLoad, 0.5f);
}

} // namespace
