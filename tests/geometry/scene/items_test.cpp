/*
 * Tests how objects and groups of a document move, turn, hide, lock and nest, and how undo, redo
 * and stored positions bring their state back. The fixture starts with an upper object of code 0
 * and a lower one of code 0x10000, and GroupAll joins them by writing one group id into both.
 * Tests that need a single undo step hand one set to several calls and add it to the shared
 * history afterwards. The last test is separate and checks what the type codes say about jaw and
 * part.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

using namespace Kiru::Geometry;
using Kiru::History::HistoryStack;
using Kiru::Math::Matrix;
using Kiru::Math::Point;
using Kiru::Math::Vector;
using Kiru::Utils::MakeRef;

namespace
{

/// A case with two objects and, with GroupAll, a group of both.
class ItemsTest : public testing::Test
{
protected:
    ItemsTest()
    {
        // Steps left over from elsewhere would spoil the checks that nothing can be undone.
        HistoryStack::Instance()->Clear();
        pFirst = Add(0x0);
        pSecond = Add(0x10000);
    }
    ~ItemsTest() override { HistoryStack::Instance()->Clear(); }

    GeometryObject* Add(int code) { return AddObject(document, code); }
    GeometryGroup* GroupAll(uint32_t id)
    {
        auto pGroup = MakeRef<GeometryGroup>(&document);
        pGroup->parameters.id = id;
        pGroup->AddObserver(&document);
        document.vGroups.push_back(pGroup);
        // The id in the object makes it a member; tests may overwrite it later to move an object
        // into another group.
        pFirst->GetGroupIdRef() = pSecond->GetGroupIdRef() = static_cast<int>(id);
        return pGroup;
    }
    // Reads the object's own matrix and not the world matrix, so it shows just what was written
    // into the object.
    static Point PlaceOf(const GeometryObject* pObject) { return Point() * pObject->parameters.matrix; }

    Geometry document{nullptr};
    GeometryObject* pFirst;
    GeometryObject* pSecond;
};

TEST_F(ItemsTest, MoveAndTurnOfAGroupIsOneStepForAllMembers)
{
    GeometryGroup* pGroup = GroupAll(3);
    pGroup->parameters.pivotPoints[0] = Point(10, 0, 0);

    auto pSet = std::make_unique<Kiru::History::HistorySet>();
    const float quarterTurn[3] = {0, 0, 90};
    // Both calls get the same set, so one undo has to take back the move and the turn.
    pGroup->Translate(Vector(10, 0, 0), true, pSet.get(), false);
    pGroup->Rotate(quarterTurn, true, pSet.get(), false);
    HistoryStack::Instance()->AddSet(std::move(pSet));

    // The pivot went along to (20, 0, 0); the objects stood at (10, 0, 0).
    for (const GeometryObject* pObject : {pFirst, pSecond})
        EXPECT_TRUE(PlaceOf(pObject).IsNear(Point(20, -10, 0), 1e-4));
    HistoryStack::Instance()->Undo();
    for (const GeometryObject* pObject : {pFirst, pSecond})
        EXPECT_TRUE(pObject->parameters.matrix.IsIdentity());
    HistoryStack::Instance()->Redo();
    EXPECT_TRUE(PlaceOf(pSecond).IsNear(Point(20, -10, 0), 1e-4));
}

TEST_F(ItemsTest, MoveChangesTheShownStage)
{
    pFirst->parameters.stageMatrices = {{1, Matrix()}, {2, Matrix()}};
    document.bStageMode = true;
    // Stage 3 has no matrix of its own, so the move has to go into the one for stage 2 and leave
    // both stage 1 and the plain matrix alone.
    document.nCurrentStage = 3;
    pFirst->Translate(Vector(1, 0, 0), false, nullptr, false);
    EXPECT_TRUE(pFirst->parameters.matrix.IsIdentity());
    EXPECT_TRUE(pFirst->parameters.stageMatrices[1].IsIdentity());
    EXPECT_EQ(pFirst->parameters.stageMatrices[2].m[12], 1.0) << "the last stage stands for all after it";
}

TEST_F(ItemsTest, HidingAGroupLeavesOneStepOrNone)
{
    GeometryGroup* pGroup = GroupAll(3);
    // Without a set and with the last argument false, the change leaves no trace in the history.
    pGroup->SetVisible(false, nullptr, false);
    EXPECT_FALSE(pFirst->parameters.visible);
    EXPECT_FALSE(HistoryStack::Instance()->CanUndo());

    pGroup->SetVisible(true, nullptr, true);
    // One undo hides the second member again and empties the history, so the group didn't record a
    // step for each member.
    HistoryStack::Instance()->Undo();
    EXPECT_FALSE(pSecond->parameters.visible);
    EXPECT_FALSE(HistoryStack::Instance()->CanUndo());
}

TEST_F(ItemsTest, LockedItemStaysButCanBeUnlocked)
{
    pFirst->SetLocked(true);
    pFirst->Translate(Vector(1, 0, 0), true, nullptr, false);
    EXPECT_TRUE(pFirst->parameters.matrix.IsIdentity());
    // The lock stops moves but not its own removal.
    pFirst->SetLocked(false);
    pFirst->Translate(Vector(1, 0, 0), true, nullptr, false);
    EXPECT_EQ(PlaceOf(pFirst).x, 1.0f);
}

TEST_F(ItemsTest, AttachmentMovesInTheFrameOfTheDocument)
{
    // The owner's x axis now points along y of the document. A move applied in the owner's frame
    // would go to (0, 5, 0) and fail below.
    pFirst->parameters.matrix.RotateZ(90);
    GeometryObject* pAttachment = Add(-3);
    // Attachments have negative codes, which are passed here as unsigned numbers: -3 becomes
    // 4294967293.
    pAttachment->SetAttachmentOwner(static_cast<uint32_t>(-3), pFirst);
    Matrix before;
    Matrix after;
    pAttachment->GetTransform(before);
    pAttachment->Translate(Vector(5, 0, 0), false, nullptr, true);
    pAttachment->GetTransform(after);
    // Compares the difference of two places, so it doesn't matter where the attachment sat at
    // first.
    EXPECT_TRUE((Point() * after - Point() * before).IsNear(Point(5, 0, 0), 1e-4));
}

TEST_F(ItemsTest, GroupIsVisitedBeforeItsMembersAndTheirGroups)
{
    GeometryGroup* pOuter = GroupAll(3);
    auto pInner = MakeRef<GeometryGroup>(&document);
    pInner->parameters.id = 4;
    pInner->GetGroupIdRef() = 3;
    document.vGroups.push_back(pInner);
    // Takes the second object out of group 3 and puts it into group 4, which is itself a member of
    // group 3.
    pSecond->GetGroupIdRef() = 4;

    std::vector<Item3D*> visited;
    pOuter->ForEach([&](Item3D* pItem) { visited.push_back(pItem); });
    // Objects directly in a group come before its nested groups, and a nested group before its own
    // members.
    EXPECT_EQ(visited, (std::vector<Item3D*>{pOuter, pFirst, pInner, pSecond}));
    EXPECT_EQ(document.GetRootGroup(pSecond), pOuter);
}

TEST_F(ItemsTest, UndoneGroupComesBackWithItsMembers)
{
    GeometryGroup* pGroup = GroupAll(7);
    // The group is already in the document; the command just notes that it was added, so that undo
    // takes it out.
    HistoryStack::Instance()->AddCommand(
        std::make_unique<Kiru::History::Geometry::HistoryCommandGeometryGroup>(nullptr, Kiru::History::Added,
                                                                               &document, pGroup));
    HistoryStack::Instance()->Undo();
    EXPECT_TRUE(document.vGroups.empty());
    EXPECT_FALSE(pFirst->IsInGroup());
    HistoryStack::Instance()->Redo();
    // The members lost their id with the undo, so redo must write it into both again.
    EXPECT_EQ(document.GetObjectsOfGroup(7).size(), 2u);
}

TEST_F(ItemsTest, RemovedObjectLivesAsLongAsTheHistorySpeaksOfIt)
{
    // The test's own reference; it keeps the object alive when document and history have let go of
    // it.
    pFirst->AddRef();
    HistoryStack::Instance()->AddCommand(
        std::make_unique<Kiru::History::Geometry::HistoryCommandGeometryObject>(
            nullptr, Kiru::History::Removed, &document, pFirst));
    document.RemoveObject(pFirst);
    HistoryStack::Instance()->Undo();
    // Code 0 sorts before 0x10000, so the object has to return to the front and not to the end.
    EXPECT_EQ(document.vObjects.front().get(), pFirst) << "back in its place by type code";
    HistoryStack::Instance()->Redo();
    // One reference is the test's and one the history's, since the document has dropped the object
    // again.
    EXPECT_EQ(pFirst->GetReferenceCount(), 2);
    HistoryStack::Instance()->Clear();
    EXPECT_EQ(pFirst->GetReferenceCount(), 1);
    // Release reports that the last reference is gone but doesn't delete, which is why the test
    // does.
    EXPECT_TRUE(pFirst->Release());
    delete pFirst;
}

TEST_F(ItemsTest, PositionsKeepTheirPlacesThroughSelectionAndUndo)
{
    document.CreateDefaultPositions();
    const uint32_t nInitial = document.GetInitialPositionId();
    const uint32_t nSetup = document.GetCurrentPositionId();
    EXPECT_FALSE(HistoryStack::Instance()->CanUndo());
    EXPECT_FALSE(document.HasChangedPositions());

    pFirst->Translate(Vector(5, 0, 0), true, nullptr, false);
    // Added after the positions were created, so they can't know it yet; its place must still
    // survive the change of position.
    GeometryObject* pLate = Add(0xB00);
    pLate->Translate(Vector(0, 7, 0), false, nullptr, false);

    document.SelectPosition(nInitial, nullptr);
    EXPECT_TRUE(pFirst->parameters.matrix.IsIdentity());
    // Takes back the change of position alone: the moves made before it, 5 in x and 7 in y, are
    // there again.
    HistoryStack::Instance()->Undo();
    EXPECT_EQ(document.GetCurrentPositionId(), nSetup);
    EXPECT_EQ(PlaceOf(pFirst).x, 5.0f);
    EXPECT_EQ(PlaceOf(pLate).y, 7.0f);
    EXPECT_TRUE(document.HasChangedPositions());

    HistoryStack::Instance()->Redo();
    EXPECT_TRUE(pFirst->parameters.matrix.IsIdentity());
    // This time without undo: the place must have been stored with the position when it was left.
    document.SelectPosition(nSetup, nullptr);
    EXPECT_EQ(PlaceOf(pFirst).x, 5.0f);
}

TEST_F(ItemsTest, LowerJawTurnsAboutTheCondyles)
{
    GeometryParameters& p = document.parameters;
    p.nMovementMode = HingeMovement;
    // The line through both points runs along x at y = 60 and z = 40, so the point (0, 0, 40) is
    // 60 mm away from it.
    p.ptFirstCondyle = Point(50, 60, 40);
    p.ptSecondCondyle = Point(-50, 60, 40);
    p.fHingeAngle = 90;
    pSecond->parameters.useMotionMatrix = true;
    Matrix world;
    const Point moved = Point(0, 0, 40) * document.GetObjectMatrix(world, 0x10000);
    // A quarter turn about the line through both condyles: 60 mm before it becomes 60 mm below or above.
    EXPECT_NEAR(moved.y, 60, 1e-3);
    // z becomes 100 or -20; the test leaves the direction of the turn open.
    EXPECT_NEAR(std::abs(moved.z - 40), 60, 1e-3);
    // The upper jaw must not take part in the movement.
    EXPECT_TRUE((Point(1, 2, 3) * document.GetObjectMatrix(world, 0)).IsNear(Point(1, 2, 3), 1e-4));
}

struct CodeCase {
    int code;
    bool upper, lower, tooth, frontTooth, wafer;
};

TEST(ObjectTypes, TellJawAndPart)
{
    using Types = GeometryObjectTypes;
    // The second byte holds the tooth number: 0xB00 is 11 and 0x11F05 is 31 with a low byte of 5.
    // 0x1D00 (29) and 0x13100 (49) lie just past the last tooth of their jaw. Among the negative
    // codes -255 is no tooth but -256 is, and the one built from tooth 31 counts as a tooth but
    // not as a front tooth.
    const CodeCase cases[] = {
        {0x0, true, false, false, false, false},      {0x10000, false, true, false, false, false},
        {0xB00, true, false, true, true, false},      {0x11F05, false, true, true, true, false},
        {0x1D00, true, false, false, false, false},   {0x13100, false, true, false, false, false},
        {0x900, true, false, false, false, true},     {0x10900, false, true, false, false, true},
        {0x20900, false, false, false, false, false}, {0xFF00, false, false, false, false, false},
        {-1, true, false, false, false, false},       {-255, true, false, false, false, false},
        {-256, true, false, true, false, false},      {-(0x11F00 * 10 + 3), false, true, true, false, false},
    };
    for (const CodeCase& c : cases) {
        EXPECT_EQ(Types::IsUpper(c.code), c.upper) << c.code;
        EXPECT_EQ(Types::IsLower(c.code), c.lower) << c.code;
        EXPECT_EQ(Types::IsTooth(c.code), c.tooth) << c.code;
        EXPECT_EQ(Types::IsFrontTooth(c.code), c.frontTooth) << c.code;
        EXPECT_EQ(Types::IsWafer(c.code), c.wafer) << c.code;
    }
    EXPECT_EQ(Types::ToothIndexToType(0), 0xB00);
    // The 32 teeth run from 11 to 48, and 48 is 0x30. The next index is out of range and gives
    // 999.
    EXPECT_EQ(Types::ToothIndexToType(31), 0x13000);
    EXPECT_EQ(Types::ToothIndexToType(32), 999);
    std::wstring name;
    // The 16 upper teeth have the indices 0 to 15, so 16 is the first lower one.
    EXPECT_EQ(Types::GetToothName(name, 16), L"Tooth 31");
}

} // namespace
