/*
 * Tests the document on its own, without a study: type codes, the search for teeth, groups,
 * placement, collisions, observers, selection and removal, the model checksum and positions, and
 * last the planes of the grid. Most tests add objects by type code to the fixture's empty document
 * and then ask it questions. Steps that can be undone land on the one shared history stack, which
 * the fixture empties after each of its tests.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/grid.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/studyobserver.h"
#include "kiru/utils/keyboardmodifiers.h"
#include "tests/support/fixtures/surfaces.h"
#include "tests/support/objects.h"

#include <QAbstractButton>
#include <QApplication>
#include <QMessageBox>
#include <QTimer>
#include <gtest/gtest.h>

using namespace Kiru;
using Geometry::GeometryObject;
using Geometry::GeometryObjectRef;
using Types = Geometry::GeometryObjectTypes;

namespace
{

class DocumentTest : public testing::Test
{
protected:
    // This body runs before the members are destroyed, so the history lets go of its steps while
    // the document still exists.
    ~DocumentTest() override { History::HistoryStack::Instance()->Clear(); }

    GeometryObject* Add(int code) { return AddObject(document, code); }

    // A parent of -1 leaves the group at the top. The list in the document holds a reference, so
    // the returned pointer stays good while the group is in it.
    Geometry::GeometryGroup* AddGroup(uint32_t id, int parent)
    {
        const auto pGroup = Utils::MakeRef<Geometry::GeometryGroup>(&document);
        pGroup->parameters.id = id;
        pGroup->parameters.groupId = parent;
        document.vGroups.push_back(pGroup);
        return pGroup;
    }

    std::vector<int> GetCodes(const std::vector<GeometryObject*>& objects)
    {
        std::vector<int> codes;
        for (const GeometryObject* pObject : objects)
            codes.push_back(pObject->typeCode);
        return codes;
    }

    Geometry::Geometry document{nullptr};
};

TEST_F(DocumentTest, FreeCodesStayInTheirPart)
{
    EXPECT_EQ(document.GetFreeTypeCode(0x700), 0x700u);
    for (int code = 0x700; code < 0x7FF; ++code)
        Add(code);
    // The loop took the 255 codes from 0x700 to 0x7FE, which leaves the last one of the part.
    EXPECT_EQ(document.GetFreeTypeCode(0x700), 0x7FFu);
    Add(0x7FF);
    // Read as unsigned, negative codes would be larger than the others. They must not upset the
    // search: the next free code below is still 0x20009.
    Add(-1);
    Add(-28160);
    EXPECT_EQ(document.GetFreeTypeCode(0x700), 0x20001u) << "a full part";
    // The number asked for does not matter here: the search begins at the start of the part and
    // gives its lowest free code.
    EXPECT_EQ(document.GetFreeTypeCode(0x20005), 0x20001u);
    Add(0x20008);
    // Unlike the search above, this goes one past the highest code, 0x20008, and leaves the holes
    // below it alone.
    EXPECT_EQ(document.GetNextFreeTypeCode(), 0x20009u);
    EXPECT_EQ(document.vObjects.front()->typeCode, 0x700) << "in the order in which they came";
    document.SortGeometryObjects();
    // The sort compares signed values, so -28160 comes before -1 and 0x700.
    EXPECT_EQ(document.vObjects.front()->typeCode, -28160);
}

TEST_F(DocumentTest, NeighboursOfTeeth)
{
    // Merged aligner models follow the last teeth.
    for (const int fdi :
         {11, 12, 17, 18, 21, 22, 27, 28, 29, 256 + 31, 256 + 32, 256 + 41, 256 + 48, 256 + 49})
        Add(fdi << 8);
    // A part is a code without its lowest eight bits: tooth 11 is 0xB00, and 256 + 31 is 0x11F00
    // in the lower jaw.
    const auto neighbours = [&](int part) {
        std::vector<int> parts;
        for (const int code : GetCodes(document.GetAdjacentTeeth(static_cast<uint32_t>(part << 8))))
            parts.push_back(code >> 8);
        return parts;
    };
    // The row goes on across the middle, from 11 to 21.
    EXPECT_EQ(neighbours(11), (std::vector{12, 21}));
    EXPECT_EQ(neighbours(21), (std::vector{11, 22}));
    EXPECT_EQ(neighbours(18), std::vector{17});
    // 29 is in the case as well, but it is no tooth and so no neighbour of 28. The same holds for
    // 49 beside 48.
    EXPECT_EQ(neighbours(28), std::vector{27});
    EXPECT_EQ(neighbours(256 + 31), (std::vector{256 + 41, 256 + 32}));
    // 42 to 47 are absent, so the next tooth towards the middle is 41.
    EXPECT_EQ(neighbours(256 + 48), std::vector{256 + 41}) << "beyond a gap";
    EXPECT_EQ(neighbours(13), std::vector<int>()) << "not in the case";
    EXPECT_EQ(document.GetToothObjectByNumber(32)->typeCode, (256 + 32) << 8);
    EXPECT_EQ(document.GetToothObjectByNumber(13), nullptr);
}

TEST_F(DocumentTest, TeethAreFoundByIndexOrByTheirJaw)
{
    EXPECT_EQ(document.GetToothObjectByIndex(3), nullptr);
    // The objects come in rising order of preference, so each new one takes over the answer for
    // index 31: first 0x10700, then the jaw 0x10000, then the tooth itself, 0x13000, which is 256
    // + 48.
    Add(0x10700);
    EXPECT_EQ(document.GetToothObjectByIndex(31)->typeCode, 0x10700);
    Add(0x10000);
    EXPECT_EQ(document.GetToothObjectByIndex(31)->typeCode, 0x10000);
    Add(0x13000);
    EXPECT_EQ(document.GetToothObjectByIndex(31)->typeCode, 0x13000);
    // Past the last index there is no answer, even though a jaw is there to fall back on.
    EXPECT_EQ(document.GetToothObjectByIndex(32), nullptr);
    // The two conversions undo each other for the whole range of 32 indices.
    for (uint32_t i = 0; i < 32; ++i)
        EXPECT_EQ(document.GetToothSlot(document.GetToothTypeFromIndex(i)), i);
    // No slot for jaws, for numbers that end in 9, or for a tooth number in the wrong jaw: 31
    // needs the 256 and 11 must not have it.
    for (const uint32_t code : {0u, 0x700u, 19u << 8, 31u << 8, (256u + 11) << 8, 0xFFFFFFFFu})
        EXPECT_EQ(document.GetToothSlot(code), Types::NoTooth) << code;
}

TEST_F(DocumentTest, WalkAlongTheArchAndBack)
{
    for (const uint32_t nArch : {0u, 16u}) {
        // The walk starts at one end of the arch, slot 7, runs down to 0 in the middle, jumps to 8
        // and ends at 15.
        uint32_t index = nArch + 7;
        std::vector<uint32_t> walk{index};
        while (document.GetNextToothIndexAlongArch(index))
            walk.push_back(index - nArch);
        // The first entry was stored without taking off nArch, so it is left out of the
        // comparison.
        EXPECT_EQ(std::vector(walk.begin() + 1, walk.end()),
                  (std::vector<uint32_t>{6, 5, 4, 3, 2, 1, 0, 8, 9, 10, 11, 12, 13, 14, 15}));
        int nBack = 0;
        // Goes on from where the walk ended, since both calls move index themselves.
        while (document.GetPreviousToothIndexAlongArch(index))
            ++nBack;
        EXPECT_EQ(nBack, 15);
        // The step that fails leaves index as it is.
        EXPECT_EQ(index, nArch + 7);
    }
    uint32_t none = 32;
    EXPECT_FALSE(document.GetNextToothIndexAlongArch(none));
}

TEST_F(DocumentTest, RootGroupEndsOnACycle)
{
    GeometryObject* pObject = Add(0);
    // Without a group an object is its own root.
    EXPECT_EQ(document.GetRootGroup(pObject), static_cast<Geometry::Item3D*>(pObject));
    const Geometry::GeometryGroup* pOuter = AddGroup(2, -1);
    AddGroup(1, 2);
    pObject->GetGroupIdRef() = 1;
    EXPECT_EQ(document.GetRootGroupId(pObject), 2u);
    EXPECT_EQ(document.GetRootGroupId(pOuter), 2u);
    // Direct members count here: the object is in group 1, and group 2 holds group 1 as its one
    // item.
    EXPECT_EQ(document.GetObjectsOfGroup(1), std::vector{pObject});
    EXPECT_EQ(document.GetGeometryGroupItems(2).size(), 1u);
    // The front group is the outer one, with id 2. With this, 1 lies in 2 and 2 in 1.
    document.vGroups.front()->parameters.groupId = 1;
    // The result is left open; the test is that the call returns at all.
    document.GetRootGroup(pObject);
    // An id that no group has gives no root, but the id itself is still reported.
    pObject->GetGroupIdRef() = 77;
    EXPECT_EQ(document.GetRootGroup(pObject), nullptr);
    EXPECT_EQ(document.GetRootGroupId(pObject), 77u);
}

TEST_F(DocumentTest, PlacementCarriesPickedPointsOntoTheirTargets)
{
    Math::Matrix out;
    // With no points there is nothing to fit, so the matrix is the identity.
    EXPECT_TRUE(document.GetPlacementMatrix(out).IsIdentity());
    // The picked points below name code 0, and points whose object is absent are left out.
    Add(0);
    Math::Matrix move;
    move.Translate(5, -3, 2);
    move.RotateZ(30);
    move.RotateX(20);
    for (const Math::Point& p : {Math::Point(0, 0, 0), {10, 0, 0}, {12, 9, 0}, {3, 14, 0}}) {
        document.parameters.vModelPoints.push_back({p, 0, 0});
        document.parameters.vTargetPoints.push_back(p * move);
    }
    // A point of an object that has gone counts no more than its target.
    document.parameters.vModelPoints.insert(document.parameters.vModelPoints.begin() + 1, {{1, 1, 1}, 77, 0});
    // Put in at the same place as its point, because the two lists are matched by position. Were
    // just the point dropped, the pairs behind it would slip by one and the fit would fail.
    document.parameters.vTargetPoints.insert(document.parameters.vTargetPoints.begin() + 1, {90, 90, 90});
    document.GetPlacementMatrix(out);
    for (int i = 0; i < 16; ++i)
        EXPECT_NEAR(out.m[i], move.m[i], 1e-4) << i;

    // Points on one line say nothing of a turn.
    document.parameters.vModelPoints = {{{0, 0, 0}, 0, 0}, {{1, 0, 0}, 0, 0}, {{2, 0, 0}, 0, 0}};
    document.parameters.vTargetPoints = {{0, 0, 7}, {1, 0, 7}, {2, 0, 7}};
    document.GetPlacementMatrix(out);
    // The targets lie 7 higher, and that shift is what is expected of the origin.
    EXPECT_EQ(Math::Point() * out, Math::Point(0, 0, 7));

    document.parameters.vModelPoints = {{{0, 0, 0}, 77, 0}};
    // No usable point is left. The matrix still held the last shift, so the identity has to be
    // written over it.
    EXPECT_TRUE(document.GetPlacementMatrix(out).IsIdentity());
}

TEST_F(DocumentTest, SurfacesThatCutEachOtherCollide)
{
    GeometryObject* pUpper = AddObject(document, 0, Fixtures::Sphere({0, 0, 0}, 10, 5000));
    GeometryObject* pLower = AddObject(document, 0x10000, Fixtures::Sphere({0, 0, 0}, 2, 5000));
    // The lower sphere stays where it was put, so the checks between the calls refer to the last
    // move.
    const auto moveTo = [&](float x, float y) {
        Math::Matrix matrix;
        matrix.Translate(x, y, 0);
        pLower->SetMatrixDirect(matrix);
        return document.HasCollision(pUpper, pLower);
    };
    EXPECT_FALSE(moveTo(0, 0)) << "one in the other";
    // The radii are 10 and 2, so the surfaces cut each other while the centres are between 8 and
    // 12 apart.
    EXPECT_TRUE(moveTo(9, 0));
    EXPECT_TRUE(moveTo(11.9f, 0));
    // The centres are about 12.7 apart, more than 12, but the small box starts at 7 and so reaches
    // into the large one.
    EXPECT_FALSE(moveTo(9, 9)) << "only their boxes meet";
    // Still at (9, 9): this search goes by the boxes and reports a pair that HasCollision has just
    // denied.
    EXPECT_EQ(document.GetOverlappingJawObjects(0), (std::set<uint32_t>{0, 0x10000}));
    EXPECT_TRUE(document.GetOverlappingJawObjects(0xB00).empty());
    EXPECT_FALSE(moveTo(12.1f, 0));
    EXPECT_TRUE(document.GetOverlappingJawObjects(0).empty());
    EXPECT_FALSE(document.HasCollision(pUpper, nullptr));
}

/// Counts what reaches the study.
struct Listener final : Studies::StudyObserver {
    int nChanged = 0;
    int nRedraws = 0;
    int nTexts = 0;
    uint32_t nWidth = 0;
    void Changed() override { ++nChanged; }
    void Redraw() override { ++nRedraws; }
    void DrawTextAt(double, double, const std::wstring&, uint32_t) override { ++nTexts; }
    uint32_t GetTextWidth(const std::wstring&) override { return nWidth; }
};

TEST_F(DocumentTest, ChangesWaitForTheEndOfAnUpdate)
{
    // With nobody to ask, the width is 0.
    EXPECT_EQ(document.GetTextWidth(L"a"), 0u);
    Listener first;
    Listener second;
    first.nWidth = 5;
    second.nWidth = 6;
    document.AddObserver(&first);
    document.AddObserver(&second);
    // A null observer must do no harm to the calls that follow.
    document.AddObserver(nullptr);
    document.BeginUpdate();
    document.ObjectChanged();
    document.ObjectRedraw();
    document.DrawTextAt(0, 0, L"a", 0);
    document.EndUpdate();
    // The second observer is looked at, which shows that the first does not keep the calls to
    // itself. Redraws and texts went through during the update, while the change has not been
    // reported by now.
    EXPECT_EQ(second.nChanged, 0);
    EXPECT_EQ(second.nRedraws, 1);
    EXPECT_EQ(second.nTexts, 1);
    // Outside an update a change arrives at once.
    Add(0)->NotifyChanged();
    EXPECT_EQ(second.nChanged, 1);
    EXPECT_EQ(document.GetTextWidth(L"a"), 5u) << "the first one answers";
}

TEST_F(DocumentTest, SelectingTwiceUnselects)
{
    Add(0);
    GeometryObject* pTooth = Add(0xB00);
    document.SelectGeometryObject(0xB00);
    EXPECT_EQ(document.GetSelectedObject(), pTooth);
    document.SelectGeometryObject(0xB00);
    // The second call with the same code took the selection back, so there is nothing to move.
    EXPECT_EQ(document.GetSelectedMoveable(), nullptr);
    Geometry::GeometryGroup* pGroup = AddGroup(4, -1);
    pTooth->GetGroupIdRef() = 4;
    document.SelectGeometryObject(0xB00);
    // A member of a group is moved by way of its group, which is therefore what the selection
    // gives.
    EXPECT_EQ(document.GetSelectedMoveable(), pGroup);
    // Each selection is a step of its own. Two steps back pass the third and the second call and
    // end after the first, with the tooth selected.
    History::HistoryStack::Instance()->Undo();
    History::HistoryStack::Instance()->Undo();
    EXPECT_EQ(document.GetSelectedObject(), pTooth);

    document.vGroups.clear();
    // The last argument leaves out the question to the user, which nobody would answer in this
    // test.
    document.RemoveGeometryObjectOfType(0xB00, nullptr, false);
    EXPECT_EQ(document.GetSelectedObject()->typeCode, 0) << "another one takes its place";
    document.RemoveGeometryObjectOfType(0, nullptr, false);
    EXPECT_EQ(document.parameters.nSelectedObject, Types::NoObject);
}

TEST_F(DocumentTest, TheUserConfirmsTheRemovalOfATooth)
{
    Geometry::GeometryObject* pTooth = Add(0xB00);
    pTooth->AssignName(L"Tooth 11");
    Add(0);
    QMessageBox::StandardButton answer = QMessageBox::No;
    QStringList questions;
    // The message box blocks the removal in an event loop of its own. The timer still fires inside
    // that loop, finds the box and presses the chosen button.
    QTimer timer;
    QObject::connect(&timer, &QTimer::timeout, [&] {
        if (auto* pBox = qobject_cast<QMessageBox*>(QApplication::activeModalWidget())) {
            questions << pBox->text();
            pBox->button(answer)->click();
        }
    });
    timer.start(5);
    History::HistorySet set;
    // After a No the object stays and nothing is put into the caller's set.
    document.RemoveGeometryObjectOfType(0xB00, &set);
    EXPECT_EQ(document.vObjects.size(), 2u);
    EXPECT_TRUE(set.IsEmpty());
    answer = QMessageBox::Yes;
    // Without a set from the caller, the removal goes onto the history stack as a step of its own;
    // the undo at the end relies on that.
    document.RemoveGeometryObjectOfType(0xB00, nullptr);
    EXPECT_EQ(document.vObjects.size(), 1u);
    const QString question = "Do you really want remove Tooth 11 ?";
    EXPECT_EQ(questions, QStringList({question, question}));

    // Jaws go without a question.
    document.RemoveGeometryObjectOfType(0, nullptr);
    EXPECT_TRUE(document.vObjects.empty());
    EXPECT_EQ(questions.size(), 2);
    History::HistoryStack::Instance()->Undo();
    History::HistoryStack::Instance()->Undo();
    // The very same object comes back, so pointers to it are good again after an undo.
    EXPECT_EQ(document.GetGeometryObjectOfType(0xB00), pTooth);
}

TEST_F(DocumentTest, WhatMayBeMoved)
{
    // The selection blend must not be 0 for the table to hold, as the last check shows.
    document.idTriple = {1000, 1000, 0};
    // 0, 0x600 and 0x700 stay in place, while the same codes with 0x10000 added can be moved.
    // Teeth of both jaws move; 0x900 is below the first tooth number and does not.
    const std::pair<int, bool> cases[] = {{0, false},      {0x700, false},  {0x10000, true}, {0x10700, true},
                                          {0x10600, true}, {0x600, false},  {0xB00, true},   {0x20001, true},
                                          {0x900, false},  {0x11F00, true}, {0x20301, true}};
    for (const auto& [code, bMoveable] : cases) {
        Add(code);
        // Set by hand, since SelectGeometryObject would also record a step for each case.
        document.parameters.bObjectSelected = true;
        document.parameters.nSelectedObject = static_cast<uint32_t>(code);
        EXPECT_EQ(document.IsSelectionMoveable(), bMoveable) << std::hex << code;
    }
    // The table found this tooth moveable, so the blend alone makes the difference.
    document.parameters.nSelectedObject = 0xB00;
    document.idTriple.nSelectionBlend = 0;
    EXPECT_FALSE(document.IsSelectionMoveable()) << "shown where it was scanned";
}

TEST_F(DocumentTest, KeysChooseTheManipulator)
{
    // The key state is shared by the whole process. The last case lets go of both keys, so none
    // stays pressed for later tests.
    auto& keys = Utils::KeyboardModifiers::Instance();
    const auto press = [&](bool bControl, bool bShift) {
        keys.SetPressed(Qt::Key_Control, bControl);
        keys.SetPressed(Qt::Key_Shift, bShift);
        document.CtrlShiftChanged();
        return std::pair(document.parameters.bPlainManipulator, document.parameters.bAltManipulator);
    };
    EXPECT_EQ(press(true, true), std::pair(false, true));
    EXPECT_EQ(press(true, false), std::pair(false, false));
    EXPECT_EQ(press(false, false), std::pair(true, false));
}

TEST_F(DocumentTest, ChecksumFollowsTheModelAlone)
{
    GeometryObject* pObject = Add(0);
    pObject->vecVertices.emplace_back(Math::Point(1.0004f, 2, 3));
    // Until a digest has been stored, no model counts as the original.
    EXPECT_FALSE(document.IsModelOriginal());
    document.StoreModelDigest();
    pObject->AssignName(L"other");
    pObject->parameters.colour = {1, 0, 0, 1};
    document.parameters.ptIncisal = {1, 2, 3};
    // 1.0004 and 1.0009 both come to 1000 thousandths. Rounding would make the second 1001, so the
    // digits beyond are cut off.
    pObject->vecVertices[0].ptPosition.x = 1.0009f;
    EXPECT_TRUE(document.IsModelOriginal()) << "counted in thousandths";

    // Swaps the other value in, looks, and swaps the old one back, so that each case starts from
    // the stored model. A swap needs equal types, hence the casts and suffixes in the calls.
    const auto changes = [&](auto& value, auto other) {
        std::swap(value, other);
        const bool bChanged = !document.IsModelOriginal();
        std::swap(value, other);
        return bChanged && document.IsModelOriginal();
    };
    EXPECT_TRUE(changes(document.parameters.nMovementMode, int(Geometry::ShiftedMovement)));
    EXPECT_TRUE(changes(document.parameters.ptSecondCondyle.z, 1.0f));
    EXPECT_TRUE(changes(document.parameters.documentMatrix.m[12], 4.0));
    EXPECT_TRUE(changes(pObject->parameters.visible, false));
    EXPECT_TRUE(changes(pObject->vecVertices[0].ptPosition.x, 1.002f));
}

TEST_F(DocumentTest, PositionsAreOneUndoStepWithTheEditingState)
{
    GeometryObject* pObject = Add(0x10000);
    document.CreateDefaultPositions();
    Math::Matrix moved;
    moved.Translate(0, 0, -5);
    pObject->SetMatrixDirect(moved);
    document.SelectPosition(document.initialPositionId, nullptr);
    EXPECT_TRUE(pObject->parameters.matrix.IsIdentity());
    // One step brings back both the matrix and the current position.
    History::HistoryStack::Instance()->Undo();
    EXPECT_EQ(pObject->parameters.matrix, moved);
    EXPECT_EQ(document.currentPositionId, 2u);
    // Neither the creation of the positions nor the direct setting of the matrix had left a step.
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
}

TEST_F(DocumentTest, PositionIsShownOnTheTeethAlone)
{
    Math::Matrix moved;
    moved.Translate(0, 0, -5);
    GeometryObject* pJaw = Add(0);
    GeometryObject* pTooth = Add(0xB00);
    // Moved before the positions are made, so the current position keeps the shift while the
    // initial one is without it.
    for (GeometryObject* pObject : {pJaw, pTooth})
        pObject->SetMatrixDirect(moved);
    document.CreateDefaultPositions();
    document.ApplyPosition(document.initialPositionId);
    EXPECT_TRUE(pTooth->parameters.matrix.IsIdentity());
    EXPECT_EQ(pJaw->parameters.matrix, moved);
    // Applying the initial position has not changed which one is current, so this leads back to
    // the moved tooth.
    document.ApplyPosition(document.currentPositionId);
    EXPECT_EQ(pTooth->parameters.matrix, moved);
}

TEST(Grid, PlanesFollowItsPlace)
{
    Geometry::Grid grid(nullptr);
    Math::Plane plane;
    EXPECT_LT(grid.GetPlaneXY(plane).Distance({4, 5, 0}), 1e-5);
    EXPECT_LT(grid.GetPlaneXZ(plane).Distance({4, 0, 5}), 1e-5);
    EXPECT_LT(grid.GetPlaneYZ(plane).Distance({0, 4, 5}), 1e-5);
    grid.fPosition[2] = 10;
    grid.fRotation[0] = 90;
    // A quarter turn about x stands the XY plane upright along x and z. It still goes through (0,
    // 0, 10), so points with y = 0 lie on it at any height.
    EXPECT_LT(grid.GetPlaneXY(plane).Distance({4, 0, 25}), 1e-5);
}

} // namespace
