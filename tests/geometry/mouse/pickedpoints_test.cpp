/*
 * Tests which tools accept a picked point, where it is stored, and how points, outlines and
 * pictures are dragged by their handles. The fixture adds one box as the lower jaw and moves it
 * up, so a place in the jaw's frame and the same place in the world differ by 10 in z. Points go
 * in through the document, while drags go through the mouse, in view coordinates that See makes
 * from world places. The fixture also installs itself as the application's hooks to count the
 * points that are announced.
 */
#include "kiru/geometry/scene/pictureplanes.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/zebris/casejawmotion.h"
#include "kiru/zebris/zebris.h"
#include "tests/geometry/scene/heldcase.h"

using namespace Kiru;
using namespace Kiru::Geometry;
using Math::GeometryObjectPoint;
using Math::Point;
using Math::Vector;

namespace
{

using Document = Kiru::Geometry::Geometry;

constexpr uint32_t LowerJaw = 0x10000;

class PickedPointsTest : public HeldCase, public ApplicationHooks
{
protected:
    PickedPointsTest()
    {
        pJaw->parameters.matrix.Translate(0, 0, 10);
        // The hooks point at this object, so the destructor has to take them out before it is
        // gone.
        Install(this);
    }
    ~PickedPointsTest() override { Install(nullptr); }
    void GeometryPointAdded() override { ++nTold; }

    /// On the front of the jaw, in its own frame.
    bool Pick(float x, float z) { return document.AddGeometryPoint({{x, -20, z}, LowerJaw, 0}); }
    // The y of 3 and the length of 2 leave no trace in the result: the corner is shifted along the
    // view direction to a plane in front of the case.
    bool AddCorner(float x, float z) { return document.AddViewPoint({x, 3, z}, {0, 2, 0}); }

    GeometryObject* pJaw = Add(LowerJaw, Fixtures::Box({-20, -20, -20}, {20, 20, 20}));
    GeometryParameters& state = document.parameters;
    int nTold = 0;
};

} // namespace

TEST_F(PickedPointsTest, AToolTakesAPointOnlyWhileItsFamilyIsShown)
{
    const struct {
        uint32_t nTool;
        bool Document::*pFamily;
    } gates[] = {{7, &Document::bMeasurementsShown},       {25, &Document::bMeasurementsShown},
                 {24, &Document::bReferencesShown},        {22, &Document::bReferencesShown},
                 {17, &Document::bToothMeasurementsShown}, {23, &Document::bContoursShown},
                 {21, &Document::bRegionsShown},           {26, &Document::bPlanePointsShown}};
    for (const auto& [nTool, pFamily] : gates) {
        state.nTool = nTool;
        EXPECT_FALSE(Pick(0, 0)) << nTool;
        // Lowered again below, so that no row can pass on the flag of another.
        document.*pFamily = true;
        EXPECT_TRUE(document.IsInteractionAllowed()) << nTool;
        document.*pFamily = false;
    }
    state.nTool = NoTool;
    EXPECT_FALSE(Pick(0, 0));
    EXPECT_EQ(nTold, 0);
    state.nTool = IdleTool;
    // With this tool a pick is announced to the hooks but makes no undo step.
    EXPECT_TRUE(Pick(0, 0));
    EXPECT_EQ(nTold, 1);
    EXPECT_FALSE(history.CanUndo());
}

TEST_F(PickedPointsTest, OrientationPointsAreFourAndApart)
{
    state.nTool = OrientationPointsTool;
    EXPECT_TRUE(Pick(0, 0));
    // Points 1.9 apart are too near, 5 apart are not. The first lies at z = 10 in the world, so
    // the volume point at z = 11 is refused and the one at z = 0 taken.
    EXPECT_FALSE(Pick(1.9f, 0));
    EXPECT_FALSE(document.AddVolumePoint({{0, -20, 11}})) << "in the world it is as near";
    EXPECT_TRUE(document.AddVolumePoint({{0, -20, 0}}));
    for (const float x : {5.0f, 10.0f, 15.0f})
        EXPECT_TRUE(Pick(x, 0));
    ASSERT_EQ(state.vOrientationPoints.size(), 4u);
    EXPECT_EQ(state.vOrientationPoints[1].nObjectId, GeometryObjectTypes::NoObject);
    // The pick at x = 15 was the fifth. It reports success but adds neither a point nor a step, so
    // one undo takes away the fourth.
    history.Undo();
    EXPECT_EQ(state.vOrientationPoints.size(), 3u);

    state.nTool = HolePointTool;
    EXPECT_FALSE(document.AddVolumePoint({})) << "a hole needs a surface";
}

TEST_F(PickedPointsTest, CondylesArePickedInTurnAndHeldWhereTheyWerePicked)
{
    state.documentMatrix.Translate(3, 0, 0);
    state.nTool = FirstCondyleTool;
    document.bVertexColoursShown = true;
    Pick(10, 0);
    EXPECT_FALSE(document.bVertexColoursShown) << "the contacts were those of other condyles";
    Pick(-10, 0);
    // Kept in the world: (10, -20, 0) goes up by the jaw's 10 and aside by the document's 3.
    EXPECT_EQ(state.ptFirstCondyle, Point(13, -20, 10));
    EXPECT_EQ(state.ptSecondCondyle, Point(-7, -20, 10));
    EXPECT_EQ(state.nTool, FirstCondyleTool);
    // The press is on the upright handle, 15 above the point, which takes the 4 along itself and
    // leaves the 2 sideways. The view looks along y, so the y given to See doesn't count.
    EXPECT_TRUE(Drag(See({13, 0, 25}), See({15, 0, 29})));
    EXPECT_TRUE(state.ptFirstCondyle.IsNear({13, -20, 14}, 1e-3));
    document.bCondylePointsShown = false;
    EXPECT_FALSE(Drag(See({13, 0, 25}), {}));
}

TEST_F(PickedPointsTest, TheIncisalPointHasHandlesOnlyWithARecordedMotion)
{
    document.bCondylePointsShown = true;
    state.ptIncisal = {5, -30, -5};
    EXPECT_FALSE(Drag(See({5, 0, 5}), See({7, 0, 8})));
    document.GetJawMotion().SetRecording(std::make_shared<Zebris::Zebris>());
    EXPECT_TRUE(Drag(See({5, 0, 5}), See({7, 0, 8})));
    EXPECT_TRUE(state.ptIncisal.IsNear({5, -30, -2}, 1e-3));
    history.Undo();
    EXPECT_EQ(state.ptIncisal, Point(5, -30, -5));
}

TEST_F(PickedPointsTest, ThreePointsMakeAPlaneThatTakesAnOutline)
{
    state.nTool = ThreePointPlaneTool;
    document.bPlanePointsShown = true;
    Pick(0, 0);
    Pick(10, 0);
    EXPECT_FALSE(document.AddAdditionalPoint({1, -20, 1}));
    Pick(0, 10);
    // The plane is full with three points, so Pick adds no more. An outline point is the reverse:
    // refused at two points, taken at three.
    EXPECT_FALSE(Pick(5, 5));
    EXPECT_TRUE(document.AddAdditionalPoint({1, -20, 1}));
    EXPECT_EQ(state.planePoints.vPoints.size(), 4u);
    history.Undo();
    EXPECT_EQ(state.planePoints.vPoints, (std::vector<Point>{{0, -20, 10}, {10, -20, 10}, {0, -20, 20}}));
}

TEST_F(PickedPointsTest, TheViewOutlineSpansTheCaseAndNeverCrossesItself)
{
    EXPECT_FALSE(AddCorner(0, 0)) << "another tool";
    state.nTool = ViewPointTool;
    EXPECT_FALSE(Pick(0, 0)) << "it is begun across a view";
    // The box reaches from y = -20 to 20. The corner lands 5 in front of it and viewDepth ends 5
    // behind it, 50 in all.
    ASSERT_TRUE(AddCorner(-15, -15));
    EXPECT_EQ(state.vViewPoints[0], Point(-15, -25, -15));
    EXPECT_EQ(state.viewDepth, Vector(0, 50, 0));
    EXPECT_TRUE(AddCorner(15, -15));
    EXPECT_TRUE(Pick(15, 5));
    EXPECT_EQ(state.vViewPoints[2], Point(15, -25, 15));
    // From (15, 15) in x and z, the new side would meet the first, at z = -15, in x = 5.
    EXPECT_FALSE(AddCorner(0, -30)) << "the new side crosses the first";
    // The side back to (-15, -15) would meet the second, at x = 15, in z = -5.
    EXPECT_FALSE(AddCorner(30, 0)) << "the closing side crosses the second";
    EXPECT_TRUE(AddCorner(-15, 15));
    EXPECT_EQ(nTold, 4);
    const std::vector<Point> square = state.vViewPoints;

    // The last corner would cross the second side just as the refused one did, so the outline
    // stays.
    Drag(See(square[3]), See({30, 0, 0}), 1);
    EXPECT_EQ(state.vViewPoints, square);
    EXPECT_TRUE(Drag(See(square[3]), See({-20, 0, 20})));
    EXPECT_TRUE(state.vViewPoints[3].IsNear({-20, -25, 20}, 1e-3));
    history.Undo();
    EXPECT_TRUE(Drag(See({}), See({2, 0, 0})));
    EXPECT_TRUE(state.vViewPoints[1].IsNear({17, -25, -15}, 1e-3)) << "the middle takes all along";
    history.Undo();

    EXPECT_TRUE(mouse.Hover(See({3, 0, 4}), view));
    EXPECT_EQ(document.GetRingMask(), 16u);
    ASSERT_TRUE(mouse.Press(See({3, 0, 4}), view));
    EXPECT_TRUE(document.IsViewPointDragging());
    // In x and z, (3, 4) to (4, -3) is a quarter turn about the middle, which takes (15, 15) to
    // (15, -15).
    mouse.Move(See({4, 0, -3}), view);
    mouse.Release();
    EXPECT_TRUE(state.vViewPoints[2].IsNear(square[1], 1e-2)) << "a quarter turn, with the mouse";
    history.Undo();

    LookFrom(-90, 90);
    // From the side, the far end of the depth is seen at y = -25 + 50 = 25. Dragging it to 10
    // leaves 35, and the 5 in z is ignored.
    EXPECT_TRUE(Drag(See({-15, 25, -15}), See({-15, 10, -10})));
    EXPECT_TRUE(state.viewDepth.IsNear({0, 35, 0}, 1e-3));
    history.Undo();
    EXPECT_EQ(state.vViewPoints, square);
    EXPECT_EQ(state.viewDepth, Vector(0, 50, 0));
}

TEST_F(PickedPointsTest, APlacedPictureIsDraggedByItsGizmo)
{
    OpenGL::BigImageWithMatrix& picture = document.GetPicturePlanes().placed[0];
    EXPECT_FALSE(Drag(See({0, 60, 10}), See({0, 60, 15})));
    picture.gizmo.visible = true;
    EXPECT_TRUE(Drag(See({0, 60, 10}), See({1, 60, 15})));
    EXPECT_TRUE((Point() * picture.matrix).IsNear({0, 60, 5}, 1e-3));
    history.Undo();
    EXPECT_EQ(Point() * picture.matrix, Point(0, 60, 0));
    EXPECT_FALSE(history.CanUndo());
    EXPECT_TRUE((Point(1, 0, 0) * document.GetPicturePlanes().placed[2].matrix).IsNear({60, -1, 0}, 1e-4));
}

TEST_F(PickedPointsTest, WhatTheCaseHasSwitchedOffCannotBeTaken)
{
    Select(LowerJaw);
    ASSERT_TRUE(document.GetManipulatedItem());
    document.sCaseString2 = "a";
    EXPECT_TRUE(document.GetManipulatedItem());
    document.sCaseString5 = "b";
    EXPECT_FALSE(document.GetManipulatedItem());

    pJaw->parameters.attachment = true;
    pJaw->parameters.attachmentType = 2;
    GeometryObjectPoint hit;
    // Type 2 goes by the second flag, whatever the other two say.
    state.bAttachmentKindsShown = {false, true, false};
    EXPECT_TRUE(document.PickSurface(0, 0, view, hit));
    state.bAttachmentKindsShown = {true, false, true};
    EXPECT_FALSE(document.PickSurface(0, 0, view, hit));
}
