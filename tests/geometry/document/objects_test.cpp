/*
 * Checks edits of a document's object list together with their way back through the undo history.
 * A test fills the document directly, which records nothing, runs an edit that records a step, and
 * undoes it, often comparing addresses because the very same objects are expected back. The
 * history is one instance for the whole process, so the fixture empties it after every test. The
 * last two tests leave undo aside and look at bounding boxes and a clipped line.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/mesh.h"
#include "tests/support/fixtures/teeth.h"

#include <QApplication>
#include <QMessageBox>
#include <gtest/gtest.h>

using namespace Kiru;
using Geometry::GeometryObject;

namespace
{

constexpr int Upper = 0, Lower = 0x10000;

class DocumentObjectsTest : public testing::Test
{
protected:
    // This body runs before the members are destroyed, so the recorded steps go while the document
    // they were made on still exists.
    ~DocumentObjectsTest() override { history.Clear(); }

    GeometryObject* Add(int code, const Math::Point& low = {0, 0, 0}, const Math::Point& high = {1, 1, 1})
    {
        return Fixtures::AddSurface(document, Fixtures::Box(low, high), code);
    }

    // Links a group by hand and outside the history: the group gets the id, and each member gets
    // the same id in groupId. The returned pointer stays valid because document.vGroups holds a
    // reference.
    Geometry::GeometryGroup* AddGroup(int id, std::initializer_list<GeometryObject*> members)
    {
        const auto pGroup = Utils::MakeRef<Geometry::GeometryGroup>(&document);
        pGroup->parameters.id = static_cast<uint32_t>(id);
        document.vGroups.push_back(pGroup);
        for (GeometryObject* pMember : members)
            pMember->parameters.groupId = id;
        return pGroup;
    }

    // Checks that the edit recorded something and that it was a single step. The undone step can
    // still be redone. A failing ASSERT_TRUE leaves only this helper, not the calling test.
    void UndoTheOnlyStep()
    {
        ASSERT_TRUE(history.CanUndo());
        history.Undo();
        EXPECT_FALSE(history.CanUndo());
    }

    History::HistoryStack& history = *History::HistoryStack::Instance();
    Geometry::Geometry document{nullptr};
};

TEST_F(DocumentObjectsTest, UndoBringsBackTheCopyOfWhatWasChangedInPlace)
{
    GeometryObject* pJaw = Add(Lower);
    pJaw->AssignName(L"jaw");
    auto pSet = std::make_unique<History::HistorySet>();
    // Has to come before the change: the copy made here keeps all 12 triangles of the box, while
    // RemoveFaces leaves pJaw itself with 10.
    ASSERT_TRUE(document.RecordReplacementByCopy(pJaw, pSet.get()));
    history.AddSet(std::move(pSet));
    pJaw->RemoveFaces({0, 1});
    UndoTheOnlyStep();
    ASSERT_EQ(document.vObjects.size(), 1u);
    EXPECT_EQ(document.GetGeometryObjectOfType(Lower)->GetFaceCount(), 12u);
    EXPECT_EQ(document.vObjects[0]->parameters.name, L"jaw");
    history.Redo();
    // Redo puts the edited object itself back, which is why the address is compared.
    EXPECT_EQ(document.GetGeometryObjectOfType(Lower), pJaw);
}

TEST_F(DocumentObjectsTest, WhatOnlyUndoKnowsHoldsNoMoreThanItsSurface)
{
    GeometryObject* pOld = Add(Upper);
    pOld->BuildMesh();
    auto pSet = std::make_unique<History::HistorySet>();
    const Geometry::Geometry::Replacement replacement(pOld, Utils::MakeRef<GeometryObject>(&document));
    document.ReplaceObjects({&replacement, 1}, *pSet);
    history.AddSet(std::move(pSet));
    // A replaced object gives up its mesh and keeps its surface. The calls after the undo show
    // that the surface is enough to search faces and to build the mesh again.
    EXPECT_FALSE(pOld->GetMesh());
    UndoTheOnlyStep();
    // A radius of 10 takes in the whole unit box, hence all 12 triangles.
    EXPECT_EQ(pOld->FindFacesAround({0, 0, 0}, 10).size(), 12u);
    pOld->BuildMesh();
    EXPECT_EQ(pOld->GetMesh()->GetLiveFaceCount(), 12);
}

TEST_F(DocumentObjectsTest, TheJawsOfAnotherDocumentTakeOverInOneStep)
{
    const GeometryObject* pOld = Add(Upper);
    const GeometryObject* pComparison = Add(0x20001);
    // The incoming jaws must not pick up this shift, so the world matrix of the new lower jaw is
    // expected to be the identity.
    document.parameters.documentMatrix.Translate(5, 0, 0);
    {
        // The other document ends with this block, before the checks and the undo, so the objects
        // taken from it have to live on without it.
        Geometry::Geometry other(nullptr);
        for (const int code : {Lower, Upper, 0x20002})
            Fixtures::AddSurface(other, Fixtures::Box({0, 0, 0}, {2, 2, 2}), code);
        document.ReplaceJawObjects(&other);
        EXPECT_EQ(other.vObjects.size(), 1u);
    }
    ASSERT_EQ(document.vObjects.size(), 3u);
    EXPECT_EQ(document.vObjects[2].get(), pComparison);
    Math::Matrix world;
    EXPECT_TRUE(document.GetGeometryObjectOfType(Lower)->GetWorldMatrix(world).IsIdentity());
    UndoTheOnlyStep();
    EXPECT_EQ(document.vObjects.size(), 2u);
    EXPECT_EQ(document.GetGeometryObjectOfType(Upper), pOld);
}

TEST_F(DocumentObjectsTest, AllMeshesAreThinnedInOneStep)
{
    Fixtures::AddSurface(document, Fixtures::Sphere({}, 1, 8000), Upper);
    GeometryObject *pTooth = Add(0xB00), *pAttachment = Add(Lower);
    // The link is set on both sides, owner and list, because thinning has to renew both. The
    // negative code wraps when cast: -10 * 0xB00 is -28160 and becomes 4294939136.
    pAttachment->SetAttachmentOwner(static_cast<uint32_t>(-10 * 0xB00), pTooth);
    pTooth->attachments.push_back(pAttachment);
    // Sorting brings the attachment to the front, which the checks on vObjects.front() rely on.
    document.SortGeometryObjects();
    const std::vector<Geometry::GeometryObjectRef> before = document.vObjects;
    const uint32_t nFaces = document.GetGeometryObjectOfType(Upper)->GetFaceCount();
    ASSERT_TRUE(document.OptimizeAllMeshes());
    GeometryObject* pNewTooth = document.GetGeometryObjectOfType(0xB00);
    EXPECT_NE(pNewTooth, pTooth);
    EXPECT_EQ(document.vObjects.front()->GetAttachmentOwner(), pNewTooth);
    EXPECT_TRUE(pNewTooth->attachments.at(0) == document.vObjects.front().get());
    EXPECT_LT(document.GetGeometryObjectOfType(Upper)->GetFaceCount(), nFaces / 2);
    // A message box that is still open as a top-level window would otherwise stay on into the
    // tests that follow.
    for (QWidget* pWidget : QApplication::topLevelWidgets()) {
        if (qobject_cast<QMessageBox*>(pWidget))
            pWidget->close();
    }
    UndoTheOnlyStep();
    EXPECT_EQ(document.vObjects, before);
    EXPECT_EQ(pAttachment->GetAttachmentOwner(), pTooth);
}

TEST_F(DocumentObjectsTest, ShowingAllLeavesTheClippedTeethHidden)
{
    GeometryObject *pJaw = Add(Upper), *pClipped = Add(0x600), *pTooth = Add(0xB00), *pGum = Add(0x10700);
    // Hides the jaw without recording a step, so the undo below takes back ShowAllObjects alone
    // and returns to this state.
    document.ShowTeethAndGingiva();
    EXPECT_TRUE(pTooth->IsVisible() && pGum->IsVisible());
    EXPECT_FALSE(pJaw->IsVisible());
    document.ShowAllObjects(std::make_unique<History::HistorySet>());
    EXPECT_TRUE(pJaw->IsVisible());
    EXPECT_FALSE(pClipped->IsVisible());
    UndoTheOnlyStep();
    EXPECT_FALSE(pJaw->IsVisible());
}

TEST_F(DocumentObjectsTest, TheCurrentToothEndsTheContourOnceTheTeethAreClipped)
{
    // Written straight into the parameters, so that SetCurrentTooth makes the only step. That step
    // has to cover the tool, the contour tooth and the current tooth together.
    document.parameters.nSegmentationStage = 4;
    document.parameters.nTool = Geometry::ToothContourTool;
    document.parameters.nContourTooth = 3;
    document.SetCurrentTooth(20, nullptr);
    EXPECT_EQ(document.parameters.nTool, Geometry::NoTool);
    EXPECT_EQ(document.parameters.nContourTooth, Geometry::GeometryObjectTypes::NoTooth);
    UndoTheOnlyStep();
    EXPECT_EQ(document.parameters.nTool, Geometry::ToothContourTool);
    EXPECT_NE(document.parameters.nCurrentTooth, 20u);
}

TEST_F(DocumentObjectsTest, TheTemporaryGroupIsDissolvedAndComesBack)
{
    GeometryObject* pTooth = Add(0xB00);
    // With no selection group there is nothing to dissolve, and no empty step may be left behind.
    document.DissolveSelectionGroup();
    EXPECT_FALSE(history.CanUndo());
    const auto* pGroup = AddGroup(Geometry::Item3D::SelectionGroupId(), {pTooth, Add(0xC00)});
    document.parameters.bObjectSelected = false;
    document.parameters.nSelectedGroup = pGroup->parameters.id;
    document.DissolveSelectionGroup();
    EXPECT_FALSE(pTooth->IsInGroup());
    // The selection passes from the dissolved group to its first member.
    EXPECT_EQ(document.GetSelectedObject(), pTooth);
    UndoTheOnlyStep();
    EXPECT_TRUE(pTooth->IsInSelectionGroup());
    EXPECT_EQ(document.GetSelectedGroup(), pGroup);
}

TEST_F(DocumentObjectsTest, ASelectedAttachmentIsSeenThroughItsTooth)
{
    GeometryObject *pTooth = Add(0xB00), *pAttachment = Add(1);
    // -110 is -10 times 11, and the tooth's code 0xB00 is 11 times 256.
    constexpr auto Code = static_cast<uint32_t>(-110);
    pAttachment->SetAttachmentOwner(Code, pTooth);
    pAttachment->parameters.attachmentType = 2;
    document.SelectGeometryObject(Code);
    EXPECT_EQ(pTooth->parameters.colour.a, 0.4f);
    // Choosing the same code again ends the selection and makes the tooth opaque. It is a step of
    // its own, so two undos are needed below.
    document.SelectGeometryObject(Code);
    EXPECT_EQ(pTooth->parameters.colour.a, 1);
    history.Undo();
    EXPECT_EQ(pTooth->parameters.colour.a, 0.4f);
    UndoTheOnlyStep();
    EXPECT_EQ(pTooth->parameters.colour.a, 1);
}

TEST_F(DocumentObjectsTest, PickedPointsMoveOnceWithTheirJaw)
{
    GeometryObject* pJaw = Add(Lower);
    pJaw->parameters.secondPoints = {{{1, 1, 1}, Lower, 0}};
    pJaw->parameters.matrix.Translate(0, 0, 2);
    document.ApplyJawDrags();
    // Applying the drag moves the shift of 2 from the matrix into the points, so the top goes from
    // 1 to 3. The first pass sees 3 and undoes, the second sees 1 and redoes, the third sees 3
    // again. The world box stays at 3 throughout, since after the undo the matrix adds the 2 once
    // more.
    for (const float z : {3.0f, 1.0f, 3.0f}) {
        EXPECT_EQ(pJaw->parameters.secondPoints[0].ptPosition, Math::Point(1, 1, z));
        EXPECT_EQ(pJaw->boundBox.ptMax.z, z);
        EXPECT_EQ(pJaw->CalculateWorldBoundBox().ptMax.z, 3);
        history.CanUndo() ? history.Undo() : history.Redo();
    }
}

TEST_F(DocumentObjectsTest, EachBoxCountsItsOwnObjects)
{
    Math::BoundingBox box;
    // Starts at 1 to show that the call sets the count itself, even for an empty document.
    uint32_t nCount = 1;
    EXPECT_EQ(document.GetBoundingBoxOfObjects(box, 0, Lower, nCount).ptMax, Math::Point());
    EXPECT_EQ(nCount, 0u);

    // Each object sets one limit of its own: this one reaches x = 2 through its matrix, the hidden
    // one y = 3, the one in the hidden group z = 4, and the one without a type x = -9.
    Add(Upper)->parameters.matrix.Translate(1, 0, 0);
    Add(1, {0, 0, 0}, {1, 3, 1})->parameters.visible = false;
    AddGroup(7, {Add(2, {0, 0, 0}, {1, 1, 4})})->parameters.visible = false;
    Add(Geometry::GeometryObjectTypes::NoType, {-9, 0, 0});
    EXPECT_EQ(document.GetBoundingBoxOfObjects(box).ptMax, Math::Point(2, 3, 4));
    EXPECT_EQ(box.ptMin.x, 0);
    // Model space leaves the object's matrix out, so x ends at 1 instead of 2, and here the object
    // without a type does count. The same box is used again, so each call has to start it afresh.
    EXPECT_EQ(document.GetBoundingBoxInModelSpace(box).ptMax, Math::Point(1, 3, 4));
    EXPECT_EQ(box.ptMin.x, -9);

    Math::Matrix view;
    view.Scale(2, 2, 2);
    // Only the first object is visible, and the view doubles its far corner (2, 1, 1). Drawing
    // hidden objects then adds the one with y = 3, giving 6, but not the one whose group is
    // hidden. The box over vertices ignores that setting.
    EXPECT_EQ(document.GetBoundingBoxOfVisibleObjects(box, 0, Lower, nCount, view).ptMax,
              Math::Point(4, 2, 2));
    document.parameters.bHiddenObjectsDrawn = true;
    EXPECT_EQ(document.GetBoundingBoxOfVisibleObjects(box, 0, Lower, nCount, view).ptMax,
              Math::Point(4, 6, 2));
    EXPECT_EQ(document.GetBoundingBoxOfVisibleVertices(box, 0, Lower, nCount, view).ptMax,
              Math::Point(4, 2, 2));
    EXPECT_EQ(nCount, 1u);
}

TEST_F(DocumentObjectsTest, ALineIsStretchedAcrossTheModel)
{
    Add(Upper, {0, 0, 0}, {10, 10, 1});
    // Each row holds the two given points and the two expected ends. In the fourth the line falls
    // 5 for each 1 in x, so it meets y = 10 at x = 4 and y = 0 at x = 6. The last line, y = x +
    // 20, passes the model by and stays as it was.
    const Math::Point cases[][4] = {{{4, 5, 0}, {6, 5, 0}, {0, 5, 0}, {10, 5, 0}},
                                    {{4, 5, 0}, {4, 6, 0}, {4, 0, 0}, {4, 10, 0}},
                                    {{4, 4, 0}, {5, 5, 0}, {0, 0, 0}, {10, 10, 0}},
                                    {{5, 5, 0}, {6, 0, 0}, {4, 10, 0}, {6, 0, 0}},
                                    {{0, 20, 0}, {1, 21, 0}, {0, 20, 0}, {1, 21, 0}}};
    for (const auto& [a, b, first, last] : cases) {
        Math::Point from = a, to = b;
        document.ClipLineToModelBox(from, to);
        EXPECT_TRUE(from.IsNear(first, 1e-4) && to.IsNear(last, 1e-4)) << a.x << ", " << a.y;
    }
}

} // namespace
