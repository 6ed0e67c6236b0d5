/*
 * Moves the lower jaw in the editor, by its matrix, by mouse and by keys, and checks its place,
 * the camera, the selection and the undo history. The fixture's StartWork has to run first, since
 * it looks up the jaw that the tests and GetPlace use. Mouse positions come from points of the
 * case through See, so they fit the current camera.
 */
#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/oneviewwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "tests/velmora/casetest.h"
#include "velmora/components/files/jawfilepanel.h"

#include <QLabel>
#include <QTest>

using namespace Kiru;
using Fixtures::Editor;

namespace
{

class MovingTest : public Fixtures::CaseTest
{
protected:
    void StartWork(Editor& editor)
    {
        CaseTest::StartWork(editor);
        pJaw = pDocument->GetGeometryObjectOfType(0x10000);
    }
    // Sends the origin through the world matrix, which leaves the shift alone: (0, 0, 0) for a jaw
    // that wasn't moved.
    Math::Point GetPlace() const
    {
        Math::Matrix m;
        return Math::Point() * pJaw->GetWorldMatrix(m);
    }

    // Null until StartWork has run; GetPlace follows it without asking.
    Geometry::GeometryObject* pJaw = nullptr;
};

TEST_F(MovingTest, AMovedJawStandsInTheMiddleOfTheFirstStepsView)
{
    Editor editor;
    StartWork(editor);
    editor.Click("Go to previous step");
    auto* pPanel = editor.FindShown<Components::JawFilePanel>(
        [](const QWidget& panel) { return panel.findChild<QLabel*>("panelTitle")->text() == "Mandible"; });
    ASSERT_TRUE(pPanel);
    Components::GLWidget* pShown = pPanel->GetView()->m_pFocusedGLWidget;
    // Height of a point as the camera sees it. The camera is read anew at each call, so the values
    // before and after the move belong to different cameras.
    const auto getHeight = [&](const Math::Point& p) {
        return (p * pShown->GetCamera().rotation + pShown->GetCamera().pan).y;
    };
    const Math::Point middle = pJaw->GetPivot();
    const float fBefore = getHeight(middle);
    editor.Click("Go to next step");
    const Math::Vector way(0, 0, -30);
    // Element 14 is the z part of the shift. It is written directly, so the document has to be
    // told afterwards.
    pJaw->parameters.matrix.m[14] += way.z;
    pDocument->ObjectTransformChanged();
    editor.Click("Go to previous step");
    // The jaw went 30 down, yet its middle may be at most 1 from its old height in the view, so
    // the camera has to follow.
    EXPECT_NEAR(getHeight(middle + way), fBefore, 1);
}

TEST_F(MovingTest, AJawIsSelectedMovedAndTurnedByMouseAndKeys)
{
    Editor editor;
    StartWork(editor);
    QTest::mouseClick(pView, Qt::LeftButton, {}, See({0, -24, -6}));
    ASSERT_EQ(pDocument->GetSelectedObject(), pJaw);
    editor.TakePicture("moving_1_selected");

    const Math::Point tip = pJaw->GetPivot() + pJaw->axisA;
    Send(QEvent::MouseMove, See(tip), Qt::NoButton);
    EXPECT_EQ(pView->cursor().shape(), Qt::PointingHandCursor);
    editor.TakePicture("moving_2_hovered");
    Send(QEvent::MouseButtonPress, See(tip), Qt::LeftButton);
    // Ten moves of 0.5 each end 5 below the tip, which gives the place (0, 0, -5).
    for (int i = 1; i <= 10; ++i)
        Send(QEvent::MouseMove, See(tip - Math::Point(0, 0, 0.5f * i)), Qt::LeftButton);
    editor.TakePicture("moving_3_moved");
    // Let go at the point where the drag began, yet the jaw has to stay at -5: the moves decide,
    // not the release.
    Send(QEvent::MouseButtonRelease, See(tip), Qt::NoButton);
    EXPECT_TRUE(GetPlace().IsNear({0, 0, -5}, 0.1));

    // Lies 20 from the pivot, as 14.14 is 20 / √2, at 45 degrees below the x axis. The drag ends
    // at (19.14, -9.14), about 25.5 degrees below it, so the jaw turns by the difference of 19.5.
    const Math::Point onRing = pJaw->GetPivot() + Math::Point(14.14f, 0, -14.14f);
    Send(QEvent::MouseButtonPress, See(onRing), Qt::LeftButton);
    for (int i = 1; i <= 10; ++i)
        Send(QEvent::MouseMove, See(onRing + Math::Point(0.5f, 0, 0.5f) * i), Qt::LeftButton);
    editor.TakePicture("moving_4_turned");
    Send(QEvent::MouseButtonRelease, See(onRing), Qt::NoButton);
    float angles[3];
    pJaw->parameters.matrix.GetEulerAngles(angles);
    EXPECT_NEAR(std::abs(angles[1]), 19.5, 0.3);

    // A whole drag is one step of the history. The first undo takes back the turn and keeps the
    // shift of -5, the second takes back the shift.
    editor.Press(Qt::Key_Z, Qt::ControlModifier);
    EXPECT_TRUE(GetPlace().IsNear({0, 0, -5}, 0.1));
    editor.Click("Undo");
    EXPECT_TRUE(GetPlace().IsNear({}, 1e-4));
    editor.Click("Redo");
    EXPECT_TRUE(GetPlace().IsNear({0, 0, -5}, 0.1));

    pView->setFocus();
    const Math::Point before = GetPlace();
    // Ten presses move the jaw by 1, so each moves it by 0.1. The single undo below brings all ten
    // back, so they must be joined into one step.
    for (int i = 0; i < 10; ++i)
        editor.Press(Qt::Key_Up, Qt::ShiftModifier | Qt::ControlModifier);
    EXPECT_NEAR(GetPlace().Distance(before), 1, 0.01);
    editor.Press(Qt::Key_Z, Qt::ControlModifier);
    EXPECT_TRUE(GetPlace().IsNear(before, 1e-4));
    const Math::Matrix upright = pJaw->parameters.matrix;
    for (int i = 0; i < 10; ++i)
        editor.Press(Qt::Key_Left, Qt::ShiftModifier | Qt::AltModifier);
    EXPECT_FALSE(pJaw->parameters.matrix == upright);
    editor.Press(Qt::Key_Z, Qt::ControlModifier);
    // Compared without a tolerance: undo has to bring back the very same matrix.
    EXPECT_TRUE(pJaw->parameters.matrix == upright);

    // A click near the corner, beside the jaws, has to clear the selection before the other jaw is
    // picked.
    QTest::mouseClick(pView, Qt::LeftButton, {}, {20, 20});
    EXPECT_EQ(pDocument->GetSelectedMoveable(), nullptr);
    QTest::mouseClick(pView, Qt::LeftButton, {}, See({0, -24, 6}));
    editor.TakePicture("moving_5_upper");
    EXPECT_EQ(pDocument->GetSelectedObject(), pDocument->GetGeometryObjectOfType(0));
}

} // namespace
