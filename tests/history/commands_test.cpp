/*
 * Runs the commands for case items, lists and geometry through the history stack, and compares the
 * data after undo and redo. The commands don't make the first change themselves: the test edits
 * the data and records a command beside it. The order matters, as a state command is created
 * before its value changes, an addition is recorded once the item is in the list, and a removal
 * while the item is still there. ApplyTransform differs in that it records its own step.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/commands/itemcommands.h"
#include "kiru/history/historystack.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <numeric>

using namespace Kiru;

namespace
{

/// An item of the case as later ones are: its state is one value, and a list of the case owns it.
struct Remark {
    std::wstring text;
};
using RemarkPointer = std::shared_ptr<Remark>;
using HistoryCommandRemark = History::StateCommand<&Remark::text, RemarkPointer>;

class SceneCommands : public testing::Test
{
protected:
    // The stack is one instance shared by the tests, so steps left by another test must go first.
    SceneCommands() { pStack->Clear(); }
    // The commands hold pointers to document and remarks. This body runs before the members are
    // destroyed, so the commands go while both still exist.
    ~SceneCommands() override { pStack->Clear(); }

    void Add(const RemarkPointer& pRemark)
    {
        remarks.push_back(pRemark);
        pStack->AddCommand(std::make_unique<History::ListCommand<RemarkPointer>>(
            nullptr, History::Added, &document, &remarks, pRemark));
    }
    // Joins the texts in list order, so one comparison covers both which items are there and their
    // order.
    std::wstring GetTexts() const
    {
        return std::accumulate(remarks.begin(), remarks.end(), std::wstring(),
                               [](const auto& text, const auto& pRemark) { return text + pRemark->text; });
    }

    History::HistoryStack* pStack = History::HistoryStack::Instance();
    Geometry::Geometry document{nullptr};
    std::vector<RemarkPointer> remarks;
};

} // namespace

TEST_F(SceneCommands, StateOfAnItemGoesBackAndForth)
{
    const auto pRemark = std::make_shared<Remark>(Remark{L"old"});
    int nTold = 0;
    // The command takes the present text, "old", as the state to go back to, so it must be created
    // before the text changes.
    pStack->AddCommand(
        std::make_unique<HistoryCommandRemark>(nullptr, &document, pRemark, [&nTold] { ++nTold; }));
    pRemark->text = L"new";
    for (int i = 0; i < 2; ++i) {
        pStack->Undo();
        EXPECT_EQ(pRemark->text, L"old");
        pStack->Redo();
        EXPECT_EQ(pRemark->text, L"new");
    }
    // The callback runs once for each undo and each redo: two rounds of two make 4.
    EXPECT_EQ(nTold, 4);
    // Updates of the document that the commands began have also been ended.
    EXPECT_FALSE(document.IsUpdating());
}

TEST_F(SceneCommands, AddedItemsLeaveAndReturn)
{
    Add(std::make_shared<Remark>(Remark{L"a"}));
    // Watches the second item without keeping it alive. The inner scope ends the test's own
    // reference, which leaves those of the list and the command.
    std::weak_ptr<Remark> pSecond;
    {
        const auto pRemark = std::make_shared<Remark>(Remark{L"b"});
        pSecond = pRemark;
        Add(pRemark);
    }
    pStack->Undo();
    pStack->Undo();
    EXPECT_EQ(GetTexts(), L"");
    pStack->Redo();
    pStack->Redo();
    EXPECT_EQ(GetTexts(), L"ab");

    // The list lets go of "b" here, so the command waiting for redo is what keeps it alive.
    pStack->Undo();
    EXPECT_FALSE(pSecond.expired()) << "redo needs it";
    // A new step empties redo, and the last reference to "b" goes with it.
    Add(std::make_shared<Remark>(Remark{L"c"}));
    EXPECT_TRUE(pSecond.expired());
    EXPECT_EQ(GetTexts(), L"ac");
}

TEST_F(SceneCommands, RemovedItemsReturnToTheirPlace)
{
    for (const wchar_t* text : {L"a", L"b", L"c"})
        remarks.push_back(std::make_shared<Remark>(Remark{text}));
    // The 1 is the place to which undo returns the item. Without it, "b" couldn't come back
    // between "a" and "c".
    pStack->AddCommand(std::make_unique<History::ListCommand<RemarkPointer>>(
        nullptr, History::Removed, &document, &remarks, remarks[1], 1));
    remarks.erase(remarks.begin() + 1);
    pStack->Undo();
    EXPECT_EQ(GetTexts(), L"abc");
    pStack->Redo();
    EXPECT_EQ(GetTexts(), L"ac");
}

TEST_F(SceneCommands, TheUncutObjectOfASectionReturnsInOrder)
{
    using Geometry::GeometryObject;
    const auto pUncut = Utils::MakeRef<GeometryObject>(&document);
    pUncut->SetType(0);
    document.AddGeometryObject(1, L"half");
    // pUncut isn't in the document at this point, which is the state after its removal. Undo has
    // to put it in front of the half that is already there.
    pStack->AddCommand(std::make_unique<History::Geometry::HistoryCommandGeometryObject>(
        nullptr, History::Geometry::UncutRemoved, &document, pUncut));
    pStack->Undo();
    EXPECT_EQ(document.vObjects.front(), pUncut);
    pStack->Redo();
    EXPECT_EQ(document.GetGeometryObjectOfType(0), nullptr);
}

TEST_F(SceneCommands, MovingJawsForGoodIsOneStep)
{
    // Neither the document's matrix nor those of the objects are left at identity, so the move has
    // to come out right with both in place. This offset is along z and stays out of the x values
    // compared below.
    document.parameters.documentMatrix.Translate(0, 0, 5);
    std::vector<Geometry::GeometryObject*> objects;
    // The objects with the first two codes move with the jaws, and the one with the third stays
    // where it is.
    for (const int code : {0, 11 << 8, 0x10000}) {
        auto pObject = MakeObject(Fixtures::Box({0, 0, 0}, {1, 2, 3}), &document);
        pObject->typeCode = code;
        pObject->parameters.matrix.Translate(7, 0, 0);
        document.AddObject(pObject);
        objects.push_back(pObject);
    }
    const auto pBracket = document.GetBrackets().mapBrackets[0] = std::make_shared<Brackets::ToothBracket>();
    pBracket->data.referencePoints[0].ptPosition = {1, 0, 0};
    pBracket->data.referencePoints[1].ptPosition = {2, 0, 0};
    pBracket->data.referencePointsValid = true;

    // The move must go into the vertices and leave the object's matrix alone. After a move of 10
    // the object's own box starts at x = 10 and its world box at 7 + 10 = 17, while the bracket's
    // reference point goes from 1 to 11.
    const auto check = [&](float moved, const char* when) {
        SCOPED_TRACE(when);
        for (const int i : {0, 1}) {
            EXPECT_FLOAT_EQ(objects[i]->boundBox.ptMin.x, moved);
            EXPECT_FLOAT_EQ(objects[i]->CalculateWorldBoundBox().ptMin.x, 7 + moved);
        }
        EXPECT_FLOAT_EQ(objects[2]->boundBox.ptMin.x, 0);
        EXPECT_FLOAT_EQ(pBracket->GetReferencePoint(0).x, 1 + moved);
    };
    Math::Matrix move;
    move.Translate(10, 0, 0);
    document.ApplyTransform(true, false, move);
    check(10, "applied");
    pStack->Undo();
    check(0, "undone");
    pStack->Redo();
    check(10, "redone");
    pStack->Undo();
    // One undo was enough for both objects and the bracket, so they share a single step.
    EXPECT_FALSE(pStack->CanUndo());

    // Flat jaws couldn't be brought back.
    Math::Matrix flat;
    flat.Scale(1, 1, 0);
    document.ApplyTransform(true, true, flat);
    EXPECT_FALSE(pStack->CanUndo());
    check(0, "refused");
}
