/*
 * Shows simple coloured bodies in a single view, sends it mouse, wheel and key events, and
 * measures where the colours end up in screenshots. Most tests call ShowJaws, remember a place or
 * a camera, act, and compare. History, application settings and the OpenGL context are singletons
 * shared by the tests, so several tests put back what they changed. The events are delivered
 * synchronously with sendEvent, so a screenshot can follow at once; resizes and pending paints
 * need processEvents first.
 */
#include "kiru/components/layouts/oneviewwidget.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/components/shownstudy.h"
#include "tests/support/fixtures/teeth.h"

#include <QTest>

using namespace Kiru;
using namespace Kiru::Components;

namespace
{

// The strong channel is twenty times the others, while FindColour asks for twice, which leaves
// room for shading.
constexpr Geometry::Colour Red(1, 0.05f, 0.05f, 1);
constexpr Geometry::Colour Green(0.05f, 1, 0.05f, 1);
constexpr Geometry::Colour Blue(0.05f, 0.05f, 1, 1);

class ViewsTest : public ShownStudy
{
protected:
    /// A red upper and a blue lower jaw, and a green ball, of neither jaw, in front of the patient's right.
    void ShowJaws(int width = 300, int height = 200,
                  Fixtures::Surface (*makeJaw)(int, bool) = Fixtures::JawScan)
    {
        // Ruler and coordinate marks would add coloured pixels of their own to the blobs.
        ApplicationSettings::GetInstance()->ShowRuler = false;
        ApplicationSettings::GetInstance()->ShowCoordinate = false;
        Add(0, makeJaw(20000, true), Red);
        Add(0x10000, makeJaw(20000, false), Blue);
        Add(0xFF00, Fixtures::Sphere({36, -45, 0}, 5, 500), Green);
        Show<OneViewWidget>(width, height);
    }

    // Ten even moves, the last exactly on the target: from x = 150 to 170 they are 2 pixels apart.
    // A move has no causing button but a held one, and at the release nothing is held any more.
    void Drag(Qt::MouseButton button, const QPoint& from, const QPoint& to)
    {
        Send(QEvent::MouseButtonPress, button, button, from);
        for (int i = 1; i <= 10; ++i)
            Send(QEvent::MouseMove, Qt::NoButton, button, from + (to - from) * i / 10);
        Send(QEvent::MouseButtonRelease, button, Qt::NoButton, to);
    }
    void Wheel(const QPoint& position, int nNotches)
    {
        // Qt counts wheel angles in eighths of a degree, and 120 is one notch of a usual mouse.
        QWheelEvent event(position, View().mapToGlobal(position), {}, {0, 120 * nNotches}, Qt::NoButton,
                          Qt::NoModifier, Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(&View(), &event);
    }
    Blob FindBall() { return FindColour(Look(), Qt::green); }
    void Send(QEvent::Type type, Qt::MouseButton button, Qt::MouseButtons buttons, const QPoint& position)
    {
        QMouseEvent event(type, position, View().mapToGlobal(position), button, buttons, Qt::NoModifier);
        QCoreApplication::sendEvent(&View(), &event);
    }

    History::HistoryStack& history = *History::HistoryStack::Instance();
};

// Values within 0.15 of the centre count as 0, so a ball that sits slightly off the middle isn't
// taken for one at the side.
int Sign(double f)
{
    return f > 0.15 ? 1 : f < -0.15 ? -1 : 0;
}

/// The case draws its texts while it draws its objects; this one has some to say.
class TalkingObject : public Geometry::GeometryObject
{
public:
    using GeometryObject::GeometryObject;
    // Texts reach the view only during its drawing, and the transform is asked for then, so this
    // override is used as the hook. The matrix itself is the unchanged one of the base class.
    Math::Matrix& GetTransform(Math::Matrix& out) const override
    {
        // The colour numbers hold red in the lowest byte: 0x0000FF is found as red by the test and
        // 0xFF0000 as blue.
        owner->DrawTextAt(0.5, 0.5, L"MMM", 0x00FF00);
        owner->DrawTextAtPixel(60, 150, L"MMM", 0x0000FF);
        // The box from -0.9 to -0.3 and from 0.8 to 0.4 has its middle at (-0.6, 0.6), where the
        // test looks for the blue text.
        owner->DrawTextOverlay(-0.9, 0.8, -0.3, 0.4, L"MMM", 0xFF0000, 20, 0);
        return GeometryObject::GetTransform(out);
    }
};

// Stands in for an ordinary widget beside the OpenGL view, and counts how often it is asked to
// paint.
class CountingWidget : public QWidget
{
public:
    using QWidget::QWidget;
    int nPaints = 0;

protected:
    void paintEvent(QPaintEvent*) override { ++nPaints; }
};

} // namespace

TEST(GLWidgetTest, WhatAMovedButtonUncoversIsPaintedThoughAViewIsRedrawn)
{
    QWidget window;
    window.resize(400, 200);
    GLWidget view(&window);
    view.setGeometry(0, 0, 200, 200);
    CountingWidget panel(&window);
    panel.setGeometry(200, 0, 200, 200);
    QWidget button(&panel);
    button.setGeometry(0, 0, 100, 50);
    window.show();
    ASSERT_TRUE(QTest::qWaitFor([&] { return panel.nPaints > 0; }));
    // Late paint events from showing the window must be over before the counter is reset, or one
    // of them would pass for the repaint that is tested.
    QTest::qWait(50);
    panel.nPaints = 0;
    // No events are handled between these two calls, so the redraw of the view and the uncovered
    // area of the panel are pending together.
    view.update();
    button.move(0, 100);
    EXPECT_TRUE(QTest::qWaitFor([&] { return panel.nPaints > 0; }, 2000));
}

TEST_F(ViewsTest, EachDirectionShowsWhatItsNameSays)
{
    ShowJaws(300, 200, Fixtures::JawModel);
    // The ball is in front of the patient's right at z = 0. From the front, the patient's right is
    // on the viewer's left, hence -1; from the patient's right side the front is on the right,
    // hence 1. In the upright views it is level with the middle, hence 0.
    const struct {
        uint32_t nPreset;
        bool bUpper;
        bool bLower;
        /// Where the ball is.
        int nRight;
        int nUp;
    } cases[] = {
        {FrontView, true, true, -1, 0},
        {BackView, true, true, 1, 0},
        {LeftView, true, true, -1, 0},
        {RightView, true, true, 1, 0},
        {LowerTeethView, false, true, -1, -1},
        {6, false, true, -1, -1},
        {LowerBaseView, false, true, -1, 1},
        {UpperTeethView, true, false, -1, 1},
        {9, true, false, -1, 1},
        {12, true, false, -1, 1},
        {UpperBaseView, true, false, 1, 1},
    };
    for (const auto& expected : cases) {
        SCOPED_TRACE(expected.nPreset);
        pLayout->SetViewDirection(expected.nPreset, false);
        const QImage picture = Look();
        const Blob upper = FindColour(picture, Qt::red);
        const Blob lower = FindColour(picture, Qt::blue);
        const Blob ball = FindColour(picture, Qt::green);
        // The limit of 1000 out of 60000 pixels lets a few stray pixels of a hidden jaw pass
        // without counting it as shown.
        EXPECT_EQ(upper.nPixels > 1000, expected.bUpper);
        EXPECT_EQ(lower.nPixels > 1000, expected.bLower);
        // A jaw that isn't shown has its middle at (0, 0), so comparing heights makes sense only
        // with both in view.
        if (expected.bUpper && expected.bLower) {
            EXPECT_GT(upper.middle.y(), lower.middle.y() + 0.1);
        }
        EXPECT_EQ(Sign(ball.middle.x()), expected.nRight);
        EXPECT_EQ(Sign(ball.middle.y()), expected.nUp);
    }
}

TEST_F(ViewsTest, TheCaseFillsTheViewWhateverItsShape)
{
    ShowJaws();
    for (const QSize size : {QSize(300, 200), QSize(500, 120), QSize(150, 400)}) {
        pLayout->resize(size);
        // The new size has to reach the view before its picture is taken.
        QCoreApplication::processEvents();
        const QImage picture = Look();
        // Joins the bounds of both jaws and the ball. A colour that isn't found has null bounds
        // and adds nothing.
        const QRect shown =
            FindColour(picture, Qt::red).bounds | FindColour(picture, Qt::blue).bounds | FindBall().bounds;
        // A case that touched the border could be cut off there, so two pixels must stay free.
        EXPECT_TRUE(QRect(QPoint(), size).adjusted(2, 2, -2, -2).contains(shown));
        // One direction limits the zoom, in a view of 500 by 120 probably the height, so it is
        // enough that the larger share is above 0.75.
        EXPECT_GT(std::max(1.0 * shown.width() / size.width(), 1.0 * shown.height() / size.height()), 0.75);
    }
}

TEST_F(ViewsTest, AHiddenGroupTakesNoRoomInTheView)
{
    ShowJaws();
    const float fZoom = View().GetCamera().fZoom;
    Geometry::GeometryGroup* pGroup = document.AddGeometryGroup();
    // The ball is 300 mm off the middle, far outside the jaws, so including it must force a
    // smaller zoom.
    Add(0xFE00, Fixtures::Sphere({300, 0, 0}, 5, 500), Green)->parameters.groupId = pGroup->parameters.id;
    for (const bool bVisible : {true, false}) {
        pGroup->parameters.visible = bVisible;
        View().FitToVisibleObjects();
        // Compares two truths: visible has to give a smaller zoom than before, hidden must not.
        EXPECT_EQ(View().GetCamera().fZoom < fZoom, bVisible);
    }
}

TEST_F(ViewsTest, OnlyACaseThatIsOutOfThePictureIsBroughtBack)
{
    ShowJaws();
    // Eight notches enlarge the case well beyond a fitted view, but it is still in sight, so
    // FitIfLost has to leave it alone.
    Wheel(FindBall().bounds.center(), 8);
    const QRect enlarged = FindBall().bounds;
    View().FitIfLost();
    EXPECT_EQ(FindBall().bounds, enlarged);
    Components::GLWidgetCamera camera = View().GetCamera();
    camera.Move(20, 0);
    View().SetCamera(camera);
    // Without this the last check would prove nothing, as the ball might never have left the view.
    ASSERT_EQ(FindBall().nPixels, 0);
    View().FitIfLost();
    EXPECT_GT(FindBall().nPixels, 0);
}

TEST_F(ViewsTest, TheNearSideFollowsTheMouse)
{
    ShowJaws();
    const QPoint before = FindBall().bounds.center();
    // The ball lies on the side towards the viewer, so it must go the way the mouse goes: right
    // here, and up, to a smaller y, in the next drag.
    Drag(Qt::LeftButton, {150, 100}, {170, 100});
    const QPoint turned = FindBall().bounds.center();
    EXPECT_GT(turned.x(), before.x() + 5);
    Drag(Qt::LeftButton, {150, 100}, {150, 80});
    EXPECT_LT(FindBall().bounds.center().y(), turned.y() - 5);

    // A single Undo takes back both drags.
    history.Undo();
    EXPECT_EQ(FindBall().bounds.center(), before) << "all turns since the last edit are one step";
    EXPECT_FALSE(history.CanUndo());
}

TEST_F(ViewsTest, AnEnlargedCaseTurnsAboutWhatIsUnderTheCursor)
{
    ShowJaws();
    Wheel(FindBall().bounds.center(), 8);
    const Blob ball = FindBall();
    // The drag starts on the ball. If the case turned about its own centre, the enlarged ball
    // would travel far; turning about the grip keeps it within its own width.
    Drag(Qt::LeftButton, ball.bounds.center(), ball.bounds.center() + QPoint(60, 20));
    EXPECT_LT((FindBall().bounds.center() - ball.bounds.center()).manhattanLength(), ball.bounds.width());
}

TEST_F(ViewsTest, TheWheelZoomsTowardsTheCursor)
{
    ShowJaws();
    const Blob before = FindBall();
    // Two separate wheel events, so that the single Undo below shows that they were joined into
    // one step.
    Wheel(before.bounds.center(), 2);
    Wheel(before.bounds.center(), 2);
    const Blob after = FindBall();
    // The centres are rounded to pixels, and the first one's rounding grows with the picture.
    EXPECT_LE((after.bounds.center() - before.bounds.center()).manhattanLength(), 3);
    EXPECT_GT(after.bounds.width(), 1.8 * before.bounds.width());
    history.Undo();
    EXPECT_EQ(FindBall().bounds, before.bounds);
    EXPECT_FALSE(history.CanUndo());

    // Zooming again after the Undo must leave the redo step in place, unlike an edit, which drops
    // it.
    Wheel(before.bounds.center(), 1);
    EXPECT_TRUE(history.CanRedo()) << "looking around must not cost what was undone";
}

TEST_F(ViewsTest, MiddleAndRightButtonMoveTheCase)
{
    ShowJaws();
    for (const Qt::MouseButton button : {Qt::MiddleButton, Qt::RightButton}) {
        // Measured anew for each button, as the case stays where the previous drag left it.
        const QPoint before = FindBall().bounds.center();
        Drag(button, {100, 100}, {120, 90});
        const QPoint way = FindBall().bounds.center() - before;
        EXPECT_LE((way - QPoint(20, -10)).manhattanLength(), 1);
    }
    const QPoint before = FindBall().bounds.center();
    // One pixel in each direction is still within the movement allowed to a click.
    Drag(Qt::RightButton, {100, 100}, {101, 101});
    EXPECT_EQ(FindBall().bounds.center(), before) << "a click isn't a move";
}

TEST_F(ViewsTest, WithUpdatesOffTheViewLeavesItsContextAlone)
{
    ShowJaws();
    // Works off what showing the window left pending, so that the view is at rest before updates
    // are switched off.
    QCoreApplication::processEvents();
    const GLWidgetCamera before = View().GetCamera();
    auto* pContext = OpenGL::GLContext::Instance();
    pContext->SetUpdatesEnabled(false);
    // Releases the context, so that if anything below makes it current again, the check of
    // currentContext finds it.
    View().doneCurrent();
    Drag(Qt::LeftButton, {100, 100}, {150, 100});
    Wheel({100, 100}, 3);
    View().updateGL();
    pLayout->resize(320, 210);
    pLayout->UpdateViews();
    QCoreApplication::processEvents();
    EXPECT_EQ(QGLContext::currentContext(), nullptr);
    // A screenshot would need the context as well, so an empty image comes back instead.
    EXPECT_TRUE(View().ScreenShot({10, 10}).isNull());
    // The switch belongs to the shared context and would stay off for later tests.
    pContext->SetUpdatesEnabled(true);
    EXPECT_EQ(View().GetCamera().rotation, before.rotation);
    // The size set while updates were off takes effect now, whereas the drag was dropped and left
    // the rotation as it was.
    EXPECT_EQ(Look().size(), QSize(320, 210));
    EXPECT_GT(FindBall().nPixels, 0);
}

TEST_F(ViewsTest, ArrowKeysNudgeTheSelectionAlongTheScreen)
{
    ShowJaws();
    Geometry::GeometryObject* pLower = document.GetGeometryObjectOfType(0x10000);
    document.SelectGeometryObject(0x10000);
    // Selecting and adding may have left steps; from here on, CanUndo speaks for the key presses
    // alone.
    history.Clear();
    pLayout->SetViewDirection(RightView, false);
    const Math::Matrix start = pLower->parameters.matrix;
    const auto getPlace = [&](const Math::Point& p) { return p * pLower->parameters.matrix; };

    const Qt::KeyboardModifiers move = Qt::ShiftModifier | Qt::ControlModifier;
    // Shift and Ctrl move by 0.1 mm, so ten presses make 1 mm, towards the front, which is
    // negative y.
    for (int i = 0; i < 10; ++i)
        QTest::keyClick(&View(), Qt::Key_Right, move);
    // Seen from the patient's right, the front is on the right.
    EXPECT_TRUE(getPlace({}).IsNear({0, -1, 0}, 1e-4));
    QTest::keyClick(&View(), Qt::Key_Up, move);
    EXPECT_TRUE(getPlace({}).IsNear({0, -1, 0.1f}, 1e-4));
    // Ctrl and Alt take the fine step of 0.005 mm, which brings y from -1 to -1.005.
    QTest::keyClick(&View(), Qt::Key_Right, Qt::ControlModifier | Qt::AltModifier);
    EXPECT_TRUE(getPlace({}).IsNear({0, -1.005f, 0.1f}, 1e-4));
    // One Undo takes back all twelve presses, fine and coarse, sideways and up.
    history.Undo();
    EXPECT_EQ(pLower->parameters.matrix, start) << "a series is one step";
    EXPECT_FALSE(history.CanUndo());

    // Right turns the near side, here the patient's right, to the right.
    pLower->parameters.pivotPoints[pLower->parameters.pivotIndex] = {};
    QTest::keyClick(&View(), Qt::Key_Right, Qt::ShiftModifier | Qt::AltModifier);
    // A point 100 mm towards the viewer goes to negative y, right on the screen, while the pivot,
    // set to the origin, stays in place.
    EXPECT_LT(getPlace({100, 0, 0}).y, -0.1);
    EXPECT_TRUE(getPlace({}).IsNear({}, 1e-4));
    // The turn is an edit, so the undone series can't be redone any more.
    EXPECT_FALSE(history.CanRedo());

    // If the plain arrow had recorded a step, Undo would take back that one and leave the turn,
    // and the matrix would differ from the start.
    QTest::keyClick(&View(), Qt::Key_Right);
    history.Undo();
    EXPECT_EQ(pLower->parameters.matrix, start) << "the plain arrows belong to the steps of the workflow";

    // The lock keeps the key from moving a lower jaw that is still selected.
    document.bStageLock = true;
    QTest::keyClick(&View(), Qt::Key_Right, move);
    EXPECT_EQ(pLower->parameters.matrix, start);
    document.bStageLock = false;
    document.SelectGeometryObject(0);
    QTest::keyClick(&View(), Qt::Key_Right, move);
    EXPECT_TRUE(document.GetSelectedObject()->parameters.matrix.IsIdentity()) << "the upper jaw stays";
}

TEST_F(ViewsTest, ANudgedLowerJawTakesAllItsPartsAlongOnce)
{
    ShowJaws();
    const auto add = [&](int code) {
        return Fixtures::AddSurface(document, Fixtures::Box({0, 0, 0}, {1, 1, 1}), code);
    };
    const Geometry::GeometryObject *pCarried = add(0x10600), *pUnmarkedTooth = add(0x11F00);
    const Geometry::GeometryObject* pUpperTooth = add(0xB00);
    // Where the origin of the object ends up once the matrices above it are applied, so a part
    // counts as moved whether its own matrix changed or that of a parent.
    const auto getPlace = [](const Geometry::GeometryObject* pObject) {
        Math::Matrix world;
        return Math::Point() * pObject->GetWorldMatrix(world);
    };
    document.SelectGeometryObject(0x10000);
    history.Clear();
    pLayout->SetViewDirection(RightView, false);
    for (int i = 0; i < 10; ++i)
        QTest::keyClick(&View(), Qt::Key_Up, Qt::ControlModifier | Qt::AltModifier);
    // Ten fine steps of 0.005 mm are 0.05 mm. A part that was moved both by itself and along with
    // the jaw would be at 0.1.
    EXPECT_TRUE(getPlace(pCarried).IsNear({0, 0, 0.05f}, 1e-4));
    EXPECT_TRUE(getPlace(pUnmarkedTooth).IsNear({0, 0, 0.05f}, 1e-4));
    EXPECT_EQ(getPlace(pUpperTooth), Math::Point());
    history.Undo();
    EXPECT_EQ(getPlace(pUnmarkedTooth), Math::Point());
    // The jaw and its parts went back in the same single step.
    EXPECT_FALSE(history.CanUndo());
}

TEST_F(ViewsTest, ATransparentJawDoesNotFadeTheOther)
{
    Add(0, Fixtures::Sphere({0, 0, 20}, 10, 500), {1, 1, 1, 0.2f});
    Add(0x10000, Fixtures::Sphere({0, 0, -20}, 10, 500), {1, 1, 1, 1});
    Show<OneViewWidget>(200, 200);
    // Repeated, so that state which one drawing leaves behind for the next would be noticed.
    for (int i = 0; i < 3; ++i) {
        const QImage picture = Look();
        // Row 50 goes through the upper ball, which at an alpha of 0.2 has to stay dark; row 130
        // goes through the opaque lower one, which has to stay bright.
        EXPECT_LT(qGray(picture.pixel(100, 50)), 80);
        EXPECT_GT(qGray(picture.pixel(100, 130)), 180);
    }
}

TEST_F(ViewsTest, TextsArePaintedOverTheCase)
{
    ApplicationSettings::GetInstance()->ShowRuler = false;
    ApplicationSettings::GetInstance()->ShowCoordinate = false;
    document.AddObject(Geometry::GeometryObjectRef(new TalkingObject(&document)));
    Show<OneViewWidget>(300, 200);
    const QImage picture = Look();
    // Checks the amount of text as well as its place, since a missing text has its middle at (0,
    // 0).
    const auto expectAt = [&](const QColor& colour, const QPointF& place) {
        const Blob text = FindColour(picture, colour);
        EXPECT_GT(text.nPixels, 20);
        EXPECT_LT((text.middle - place).manhattanLength(), 0.1) << colour.name().toStdString();
    };
    expectAt(Qt::green, {0.5, 0.5});
    expectAt(Qt::blue, {-0.6, 0.6});
    // The line of a note begins at its pixel, and stands on it.
    const QRect line = FindColour(picture, Qt::red).bounds;
    EXPECT_NEAR(line.left(), 60, 3);
    EXPECT_NEAR(line.bottom(), 150, 3);

    document.DrawTextAt(0, 0, L"MMM", 0x00FF00);
    // The picture still holds the green text drawn by the object, so the count must stay the same
    // rather than be zero.
    EXPECT_EQ(FindColour(Look(), Qt::green).nPixels, FindColour(picture, Qt::green).nPixels)
        << "outside of the drawing there is no view to write on";
    EXPECT_GT(document.GetTextWidth(L"MMM"), document.GetTextWidth(L"M"));
}

TEST_F(ViewsTest, StereoShowsTheNearSideTwice)
{
    // The near ball is in front and lower, the far one behind and 20 mm higher, so each has its
    // own half of the picture.
    Add(0xFF00, Fixtures::Sphere({0, -40, 0}, 5, 500), {1, 1, 1, 0.9f});
    Add(0xFF01, Fixtures::Sphere({0, 40, 20}, 5, 500), {1, 1, 1, 1});
    Show<OneViewWidget>(300, 300);
    // Mean x of the reddish pixels minus mean x of the bluish ones, within one half of the
    // picture. White has both, so it gives 0 without stereo. If a channel isn't found, the
    // division gives NaN and the expectations fail.
    const auto getShift = [&](bool bNear) {
        const QImage picture = Look();
        double sums[2] = {};
        int counts[2] = {};
        for (int y = bNear ? 150 : 0; y < (bNear ? 300 : 150); ++y) {
            for (int x = 40; x < 260; ++x) {
                const QRgb c = picture.pixel(x, y);
                for (int eye = 0; eye < 2; ++eye) {
                    const bool bSeen = (eye == 0 ? qRed(c) : qBlue(c)) > 50;
                    sums[eye] += bSeen ? x : 0;
                    counts[eye] += bSeen;
                }
            }
        }
        return sums[0] / counts[0] - sums[1] / counts[1];
    };
    EXPECT_NEAR(getShift(true), 0, 1);
    auto pSet = std::make_unique<History::HistorySet>();
    int nTold = 0;
    // The set is filled through a plain pointer while the test still owns it, and handed to the
    // history afterwards; the order can't be swapped, since the move empties pSet.
    pLayout->SetAnaglyph(true, pSet.get(), [&] { ++nTold; });
    history.AddSet(std::move(pSet));
    EXPECT_GT(getShift(true), 3) << "the left eye, red, sees what is near further to the right";
    // What is far is shifted the other way, so the sign turns.
    EXPECT_LT(getShift(false), -3);

    // Set while stereo is undone, so that Redo has to read it afresh: 51 of 255 is the factor 0.2.
    ApplicationSettings::GetInstance()->MaximumCyanColorInStereoMode = 51;
    history.Undo();
    EXPECT_NEAR(getShift(true), 0, 1);
    history.Redo();
    EXPECT_FLOAT_EQ(OpenGL::GLContext::Instance()->GetColorFactorBlue(), 0.2f);
    // Once for switching on, once for Undo and once for Redo. The steps call back into nTold, so
    // they must not run after this test has returned.
    EXPECT_EQ(nTold, 3);
    ApplicationSettings::GetInstance()->MaximumCyanColorInStereoMode = 255;
    // Switches stereo off again in the shared context, after the setting has been put back.
    history.Undo();
}

TEST_F(ViewsTest, ADragWhoseReleaseWentElsewhereIsOver)
{
    ShowJaws();
    const Math::Matrix before = View().GetViewMatrix();
    Send(QEvent::MouseButtonPress, Qt::LeftButton, Qt::LeftButton, {20, 20});
    // No button is held in this move, which tells the view that the release was missed. The camera
    // must not follow it.
    Send(QEvent::MouseMove, Qt::NoButton, Qt::NoButton, {80, 60});
    EXPECT_EQ(View().GetViewMatrix().m, before.m);
}

TEST_F(ViewsTest, TheRulerIsAsLongAsItSays)
{
    // Two balls whose middles are 40 mm apart.
    Add(0, Fixtures::Sphere({20, 0, 0}, 2, 500), Red);
    Add(0x10000, Fixtures::Sphere({-20, 0, 0}, 2, 500), Blue);
    ApplicationSettings& settings = *ApplicationSettings::GetInstance();
    // Drawn in green, the ruler can be told from the red and blue balls. The old colour is put
    // back at the end, as the settings are shared.
    const Geometry::Colour before = settings.Colors[27];
    settings.Colors[27] = Green;
    settings.ShowRuler = true;
    Show<OneViewWidget>(400, 300);
    const QImage picture = Look();
    // Pixels per millimetre. The middles are in units of half the width, here 200 pixels, and 40
    // mm apart: a distance of 0.8 would be 160 pixels, or 4 per millimetre.
    const double millimetre =
        (FindColour(picture, Qt::blue).middle - FindColour(picture, Qt::red).middle).x() * 200 / 40;
    // The ruler has to come out at 10 mm.
    EXPECT_NEAR(FindColour(picture, Qt::green).bounds.width() / millimetre, 10, 0.4);
    settings.Colors[27] = before;
}

TEST_F(ViewsTest, ACavityStaysInSightWhileADenseModelTurns)
{
    Fixtures::Surface model = Fixtures::Box({-30, -20, -20}, {30, 20, 20});
    const Fixtures::Surface cavity = Fixtures::Sphere({0, 0, 0}, 12, 120000);
    // Taken before the points of the cavity are appended, as it is the offset of their indices.
    const auto nCorners = static_cast<int>(model.points.size());
    std::vector<uint32_t> marked;
    for (const auto& [a, b, c] : cavity.faces) {
        marked.push_back(static_cast<uint32_t>(model.faces.size()));
        // Swapping b and c turns the faces round, so that they look into the hollow and not out
        // into the solid.
        model.faces.push_back({nCorners + a, nCorners + c, nCorners + b});
    }
    model.points.insert(model.points.end(), cavity.points.begin(), cavity.points.end());
    Add(0, model, Geometry::Colour(1, 1, 1, 1))->SetFacesMarked(marked, true);
    Geometry::StepLook look;
    // The model is partly see-through, so the marked wall of the cavity can show through the box.
    look.fModelAlpha = 0.7f;
    look.bMarkedFacesShown = true;
    document.SetLook(look);
    Show<OneViewWidget>(300, 200);
    for (const bool bCoarse : {false, true}) {
        document.bCoarse = bCoarse;
        const QColor middle = Look().pixelColor(150, 100);
        // An unmarked white surface would have about as much red as green, so a surplus of green
        // means that the marked faces are seen. It must hold for the coarse drawing too.
        EXPECT_GT(middle.green(), middle.red() + 15) << bCoarse;
    }
}

TEST_F(ViewsTest, AStrokeOfTheBrushIsWholeOnADenseModelThatIsDrawnCoarsely)
{
    Add(0, Fixtures::Sphere({0, 0, 0}, 30, 60000), Geometry::Colour(1, 1, 1, 1));
    Show<OneViewWidget>(300, 200);
    document.GetSelection()->EnableBrush();
    document.GetSelection()->SetBrushType(Geometry::SphereBrush);
    document.GetSelection()->SetBrushRadius(8);
    // The button stays pressed while both pictures are taken, so the stroke is still under way.
    ASSERT_TRUE(document.GetMouse().Press({0, 0, 0}, View().GetViewMatrix()));
    const int nMarked = FindColour(Look(), Qt::green).nPixels;
    document.bCoarse = true;
    // The coarse drawing may differ by a twentieth of the marked area, and no more.
    EXPECT_NEAR(FindColour(Look(), Qt::green).nPixels, nMarked, nMarked / 20);
    // Without this the comparison would also pass if nothing had been marked at all.
    EXPECT_GT(nMarked, 500);
    document.GetMouse().Release();
    document.GetSelection()->DisableBrush();
}

TEST_F(ViewsTest, ATextureOfAnySizeCoversItsObject)
{
    Geometry::GeometryObject* pObject = Add(0, Fixtures::Sphere({0, 0, 0}, 30, 500), Red);
    // Neither side is a power of two, and the two are very unequal.
    QImage texture(1100, 3, QImage::Format_RGBA8888);
    texture.fill(Qt::blue);
    pObject->CreateTextureCooridnates(pObject->GetFaceCount());
    pObject->SetTexture(texture);
    document.bVertexColoursShown = true;
    Show<OneViewWidget>(300, 200);
    // The object itself is red, so blue can come only from the texture.
    EXPECT_GT(FindColour(Look(), Qt::blue).nPixels, 5000);
}
