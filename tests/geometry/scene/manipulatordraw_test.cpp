/*
 * Draws a small case into a canvas of 200 by 200 pixels and checks single pixels, so that the
 * marks on objects and the manipulator are tested as they are seen. A test changes an object, the
 * tool or the keys held; Look then draws the whole document anew and reads back the colour at one
 * point. The state of the document and of OpenGL stays between two looks, so the steps within a
 * test build on each other.
 */
#include "kiru/history/applicationhooks.h"
#include "tests/geometry/scene/heldcase.h"
#include "tests/support/glcanvas.h"

#include <GL/gl.h>

using namespace Kiru;
using namespace Kiru::Geometry;
using Math::Point;

namespace
{

constexpr int LowerJaw = 0x10000;

class MarksDrawTest : public HeldCase
{
protected:
    /// Draws the case; the colour at a point of it.
    QColor Look(const Point& p)
    {
        canvas.makeCurrent();
        // The projection stays the identity because the view matrix alone has to bring the scene
        // into the range from -1 to 1.
        glMatrixMode(GL_PROJECTION);
        glLoadIdentity();
        glMatrixMode(GL_MODELVIEW);
        glLoadMatrixd(view.m.data());
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
        document.OGLDraw(true, true);
        const Point place = See(p);
        // Pixel rows count from the top, so y is turned round: a place of (0.5, 0.5) is read at
        // pixel (150, 50).
        return canvas.GetPixel(static_cast<int>((place.x + 1) * 100), static_cast<int>((1 - place.y) * 100));
    }

    GLCanvas canvas{200, 200};
};

} // namespace

TEST_F(MarksDrawTest, HolesContoursAndPointsLieOnTheirObject)
{
    GeometryObject* pJaw = Add(LowerJaw, Fixtures::Box({-10, -10, -10}, {10, 10, 10}));
    pJaw->parameters.colour = {0, 0, 1, 1};
    pJaw->parameters.matrix.Translate(10, 0, 10);
    // The front of the box, its upper edge first.
    std::list<uint32_t> loop;
    // The last corner repeats the first and closes the loop: along the upper edge, down the right
    // one and back over the diagonal.
    for (const Point& corner :
         {Point(-10, -10, 10), Point(10, -10, 10), Point(10, -10, -10), Point(-10, -10, 10)}) {
        for (uint32_t v = 0; v < pJaw->GetVertexCount(); ++v) {
            if (pJaw->vecVertices[v].ptPosition == corner)
                loop.push_back(v);
        }
    }
    pJaw->holes = {loop};
    // The shift by 10 in x and z puts the upper edge at z = 20; looking 0.5 below it stays on the
    // face.
    const Point onEdge(10, -10, 20);
    const Point inFace(16, -10, 10);
    EXPECT_EQ(Look(onEdge + Point(0, 0, -0.5f)), QColor(0, 0, 255));
    pJaw->SetCurrentShownHole(0);
    EXPECT_EQ(Look(onEdge + Point(0, 0, -0.5f)), QColor(255, 0, 0));

    // Marks are stored in the object's own coordinates: (6, -10, 0) is seen at (16, -10, 10),
    // which is inFace.
    pJaw->parameters.secondPoints = {{{6, -10, 0}, uint32_t(LowerJaw), 0}};
    EXPECT_EQ(Look(inFace), QColor(0, 0, 255));
    const struct HolesStep : ApplicationHooks {
        HolesStep() { Install(this); }
        // The hooks must be taken out before the object dies, or later drawing would call into a
        // dead one.
        ~HolesStep() override { Install(nullptr); }
        bool IsVisible(int nCategory) const override { return nCategory == 3; }
    } hooks;
    EXPECT_EQ(Look(inFace), QColor(255, 0, 0));
    EXPECT_EQ(Look(inFace - Point(3.5f, 0, 0)), QColor(255, 0, 0)) << "as large as the hole to be drilled";
    // A contour belongs to the step that has the brush in hand.
    document.parameters.nTool = FaceBrushTool;
    pJaw->parameters.contourPoints = std::exchange(pJaw->parameters.secondPoints, {});
    EXPECT_EQ(Look(inFace - Point(3.5f, 0, 0)), QColor(0, 0, 255));
    pJaw->currentShownHole = -1;
    // The box has no vertex 99999: an index out of range must not spoil the rest of the path.
    pJaw->parameters.contourPath = {99999, loop.front(), *std::next(loop.begin())};
    EXPECT_EQ(Look(onEdge + Point(0, 0, -0.5f)), QColor(255, 0, 0));
    pJaw->contourPreview = {{-5, -10, 0}, {5, -10, 0}};
    EXPECT_EQ(Look({10, -10, 10}), QColor(Qt::yellow));
    pJaw->parameters.visible = false;
    EXPECT_EQ(Look(inFace), QColor(0, 0, 0));
}

TEST_F(MarksDrawTest, TheManipulatorShinesThroughTheJawAndFollowsIt)
{
    GeometryObject* pJaw = Add(LowerJaw, Fixtures::Box({-15, -15, -15}, {15, 15, 15}));
    pJaw->parameters.colour = {0, 0, 0, 1};
    Select(LowerJaw);
    EXPECT_EQ(Look({-18, 0, 0}), QColor(255, 0, 0)) << "the shaft outside the jaw";
    // 14.14 in x and z is 20 from the centre, on the ring but within the box, which ends at 15.
    // Half of full blue over a black jaw means that the ring is blended in.
    EXPECT_NEAR(Look({14.14f, 0, 14.14f}).blue(), 128, 2) << "a ring inside it";

    pJaw->Translate({0, 0, 20}, false, nullptr, false);
    EXPECT_EQ(Look({-18, 0, 0}), QColor(0, 0, 0));
    EXPECT_EQ(Look({-18, 0, 20}), QColor(255, 0, 0));
    Hold({Qt::Key_Shift});
    EXPECT_EQ(Look({-18, 0, 20}), QColor(0, 0, 0));
    Hold({});

    // What can't be moved is seen to be selected too.
    pJaw->SetLocked(true);
    EXPECT_EQ(Look({-18, 0, 20}), QColor(0, 0, 0));
    // The top of the jaw is now at 15 + 20 = 35.
    EXPECT_GT(Look({0, 0, 35}).green(), 100);
}

TEST_F(MarksDrawTest, OneObjectsMarksLeaveTheNextAlone)
{
    GeometryObject* pUpper = Add(0, Fixtures::Box({-10, -10, 5}, {10, 10, 25}));
    Add(LowerJaw, Fixtures::Box({-10, -10, -25}, {10, 10, -5}));
    document.parameters.nTool = FaceBrushTool;
    for (uint32_t f = 0; f < pUpper->GetFaceCount(); ++f)
        pUpper->SetFacesMarked(std::array{f}, true);
    canvas.makeCurrent();
    glEnable(GL_LIGHTING);
    glEnable(GL_LIGHT0);
    // With lighting on, this lets the colours set while drawing still reach the material.
    glEnable(GL_COLOR_MATERIAL);
    glLightModeli(GL_LIGHT_MODEL_TWO_SIDE, 1);
    const QColor marked = Look({0, -10, 15});
    const QColor plain = Look({0, -10, -15});
    EXPECT_GT(marked.green(), 2 * marked.red());
    EXPECT_GT(plain.red(), 0);
    EXPECT_EQ(plain.green(), plain.red());
}
