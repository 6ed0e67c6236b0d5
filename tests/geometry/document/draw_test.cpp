/*
 * Draws small documents into a canvas and judges the result by the colour of single pixels. The
 * fixture sets up a front view in which one pixel is one unit, so expected places can be worked
 * out from the coordinates of the boxes. DrawAndLook clears, draws and reads one pixel; the
 * picture stays on the canvas, where further pixels can be read until the next draw.
 */
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/surfaces.h"
#include "tests/support/glcanvas.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

using namespace Kiru;

namespace
{

class DrawTest : public testing::Test
{
protected:
    DrawTest()
    {
        // The calls below act on the current context, so the canvas must be made current first.
        canvas.makeCurrent();
        glMatrixMode(GL_PROJECTION);
        glLoadIdentity();
        glOrtho(-50, 50, -50, 50, -200, 200);
        // Turns the depth axis round, so that a larger depth after the view matrix lies farther
        // away.
        glScalef(1, 1, -1);
        glMatrixMode(GL_MODELVIEW);
        // Seen from the front, +x points to the left, +z up, and a smaller y is nearer. The point
        // (20, 0, -25) falls on pixel (30, 75).
        Math::Matrix front;
        front.RotateX(-90);
        front.RotateZ(180);
        glLoadMatrixd(front.m.data());
        glEnable(GL_CULL_FACE);
    }

    Geometry::GeometryObject* Add(int code, const Fixtures::Surface& surface, const Geometry::Colour& colour)
    {
        Geometry::GeometryObject* pObject = AddObject(document, code, surface);
        pObject->parameters.colour = colour;
        return pObject;
    }

    QColor DrawAndLook(int x, int y, bool bMaxilla = true, bool bMandible = true)
    {
        canvas.makeCurrent();
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
        document.OGLDraw(bMaxilla, bMandible);
        return canvas.GetPixel(x, y);
    }

    GLCanvas canvas;
    Geometry::Geometry document{nullptr};
};

// Covers the pixels from 40 to 60 both ways, around the centre at (50, 50).
const Fixtures::Surface Middle = Fixtures::Box({-10, -10, -10}, {10, 10, 10});

TEST_F(DrawTest, JawsAreDrawnWhereTheCaseHasThem)
{
    Add(0, Middle, {1, 0, 0, 1});
    Add(0x10000, Middle, {0, 1, 0, 1})->parameters.matrix.Translate(0, 0, -25);
    document.parameters.documentMatrix.Translate(20, 0, 0);
    EXPECT_EQ(DrawAndLook(30, 50), QColor(255, 0, 0)) << "the patient's right";
    EXPECT_EQ(DrawAndLook(30, 75), QColor(0, 255, 0)) << "below";
    // The document matrix has moved the jaws 20 to the left, so the centre is empty.
    EXPECT_EQ(DrawAndLook(50, 50), QColor(0, 0, 0));
    EXPECT_EQ(DrawAndLook(30, 50, false, true), QColor(0, 0, 0));
    EXPECT_EQ(DrawAndLook(30, 75, true, false), QColor(0, 0, 0));
}

TEST_F(DrawTest, TransparentObjectsTintWhatIsBehindThem)
{
    // In the order of their codes the nearest comes first.
    const Fixtures::Surface front = Fixtures::Join(Middle, Fixtures::Box({-10, -35, -10}, {10, -30, 10}));
    // The codes rise from front to back, so drawing in that order would blend the colours the
    // wrong way round.
    Add(0x600, front, {0, 0, 1, 0.5f});
    Add(0x700, Fixtures::Box({-10, 20, -10}, {10, 30, 10}), {0, 1, 0, 0.5f});
    Add(0xB00, Fixtures::Box({-10, 40, -10}, {10, 50, 10}), {1, 0, 0, 1});
    // From the back: red 255, halved by green to 128 red and 128 green, halved again by blue to
    // 64, 64 and 128. The blue object has two boxes in the line of sight, yet it tints once.
    const QColor colour = DrawAndLook(50, 50);
    EXPECT_NEAR(colour.red(), 64, 2);
    EXPECT_NEAR(colour.green(), 64, 2);
    EXPECT_NEAR(colour.blue(), 128, 2) << "once for each object, however many walls it has";
}

TEST_F(DrawTest, MembersLookAsTheirGroupsSay)
{
    // Opaque red stands behind the member, to show through when the member is tinted or hidden.
    Add(0xB00, Middle, {1, 1, 1, 1})->parameters.groupId = 2;
    Add(0xC00, Fixtures::Box({-10, 40, -10}, {10, 50, 10}), {1, 0, 0, 1});
    Geometry::GeometryGroupParameters& outer = document.AddGeometryGroup()->parameters;
    Geometry::GeometryGroupParameters& inner = document.AddGeometryGroup()->parameters;
    outer.id = 1;
    outer.colour = {0, 0, 1, 1};
    EXPECT_EQ(DrawAndLook(50, 50), QColor(255, 255, 255)) << "no group has its id";
    inner.id = 2;
    inner.colour = {0, 1, 0, 1};
    EXPECT_EQ(DrawAndLook(50, 50), QColor(0, 255, 0));

    inner.groupId = 1;
    inner.colour.a = 0.5f;
    // The outermost group now gives the colour, but the alpha of the inner one still counts: half
    // blue over red makes 128, 0, 128.
    const QColor colour = DrawAndLook(50, 50);
    EXPECT_NEAR(colour.red(), 128, 2) << "what lies behind it, though that comes later";
    EXPECT_EQ(colour.green(), 0);
    EXPECT_NEAR(colour.blue(), 128, 2);

    outer.visible = false;
    // Hiding the outer group hides the member two levels down, and it can no longer be picked
    // either.
    EXPECT_EQ(DrawAndLook(50, 50), QColor(255, 0, 0));
    EXPECT_FALSE(Geometry::Geometry::IsPickable(*document.vObjects[0]));
}

TEST_F(DrawTest, BasesAndWhatIsFarFromAWaferAreClippedAway)
{
    // The grid would colour some of the rows that are counted below.
    document.SetVisibleGrid(false);
    document.SetBaseClipping(true);
    const QColor background = DrawAndLook(50, 50);
    // With no jaw there were no planes. The front view has z = 0 in its middle row.
    Add(0, Fixtures::Box({-10, -10, 1}, {10, 10, 40}), {1, 0, 0, 1});
    Add(0x10000, Fixtures::Box({-10, -10, -40}, {10, 10, -1}), {0, 1, 0, 1});
    // Counts the rows of the middle column that differ from the background, by whether red or
    // green prevails.
    const auto countRows = [&] {
        DrawAndLook(0, 0);
        int nRed = 0, nGreen = 0;
        for (int y = 0; y < 100; ++y) {
            const QColor colour = canvas.GetPixel(50, y);
            if (colour != background)
                ++(colour.red() > colour.green() ? nRed : nGreen);
        }
        return std::pair(nRed, nGreen);
    };
    EXPECT_EQ(countRows(), std::pair(15, 15));
    // Base clipping is a step in the history, and taking it back shows the boxes in full: from 1
    // to 40 is 39 rows each.
    History::HistoryStack::Instance()->Undo();
    History::HistoryStack::Instance()->Clear();
    EXPECT_EQ(countRows(), std::pair(39, 39));

    // The points span the plane z = 0 and lie near column 10, clear of the counted one. What is
    // within 9 above and 6 below is kept: from 1 to 9 is 8 rows, from 1 to 6 is 5.
    document.parameters.vWaferPoints = {{40, 0, 0}, {40, 5, 0}, {45, 0, 0}};
    document.parameters.fUpperClipDistance = 9;
    document.parameters.fLowerClipDistance = 6;
    EXPECT_EQ(countRows(), std::pair(8, 5));
    document.parameters.nSegmentationStage = 5;
    EXPECT_EQ(countRows(), std::pair(0, 0)) << "only teeth, once there are some";
}

TEST_F(DrawTest, WaferPointsAndTheirOutlineStandInTheWorld)
{
    document.SetVisibleGrid(false);
    document.parameters.documentMatrix.Translate(0, 0, 7);
    // Upright, so that the front view sees the rectangle.
    document.parameters.vWaferPoints = {{0, 0, 0},    {10, 0, 0},  {0, 0, 20},  {-30, 0, -30},
                                        {30, 0, -30}, {30, 0, 30}, {-30, 0, 30}};
    const QColor background = DrawAndLook(5, 5);
    // The upper edge at z = 30, the side at x = 30 and the point at the origin. Had the document
    // matrix moved them by 7, the edge would be in row 13 instead of 20.
    for (const auto& [x, y] : {std::pair(50, 20), std::pair(20, 70), std::pair(50, 50)})
        EXPECT_NE(canvas.GetPixel(x, y), background) << x << ", " << y;
    // Inside the rectangle but away from points and edges: the area is not filled.
    EXPECT_EQ(canvas.GetPixel(70, 70), background);
    document.parameters.vWaferPoints.clear();
    EXPECT_EQ(DrawAndLook(50, 20), background);
}

TEST_F(DrawTest, MergePlanesReachAcrossTheCaseWhileTheyAreShown)
{
    document.SetVisibleGrid(false);
    Add(0, Fixtures::Box({-30, -10, -10}, {30, 10, 10}), {1, 0, 0, 1});
    document.GetSections().ResetMergeCutPlanes();
    // Looks down a whole column because the height of the planes is not fixed here. Column 25 is
    // away from the middle, at x = 25.
    const auto countYellow = [&] {
        DrawAndLook(0, 0, true, false);
        int nYellow = 0;
        for (int y = 0; y < 100; ++y)
            nYellow += canvas.GetPixel(25, y) == Qt::yellow;
        return nYellow;
    };
    // The planes have been set by now but are not drawn before the mode is switched on.
    EXPECT_EQ(countYellow(), 0);
    document.SetMergeCutMode(true);
    EXPECT_GT(countYellow(), 0);
}

TEST_F(DrawTest, GridLiesBehindTheJawAndLeavesNoTrace)
{
    document.SetVisibleGrid(true);
    Add(0, Middle, {1, 0, 0, 1});
    // Puts both switches into a known state, so that the last two checks can tell whether drawing
    // gives them back as they were.
    glEnable(GL_LIGHTING);
    glDisable(GL_BLEND);
    // The front view looks along the plane of the grid.
    const QColor horizon = DrawAndLook(80, 50);
    const QColor above = canvas.GetPixel(80, 49);
    // Seen edge on, the grid is a single line at z = 0, on the border between rows 49 and 50, so
    // either may show it. Column 80 is beside the jaw.
    EXPECT_TRUE(horizon != QColor(0, 0, 0) || above != QColor(0, 0, 0));
    EXPECT_TRUE(glIsEnabled(GL_LIGHTING));
    EXPECT_FALSE(glIsEnabled(GL_BLEND));
}

} // namespace
