#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "tests/velmora/casetest.h"

#include <QTest>

using namespace Kiru;
using Fixtures::Editor;

namespace
{

class BrushTest : public Fixtures::CaseTest
{
protected:
    Geometry::GeometryObject* GetJaw() const { return pDocument->GetGeometryObjectOfType(0x10000); }
    size_t CountMarked() const { return GetJaw()->GetMarkedFaces().size(); }
};

TEST_F(BrushTest, FacesArePaintedAndCutAway)
{
    Editor editor;
    StartWork(editor);
    Geometry::Selection& brush = *pDocument->GetSelection();
    brush.EnableBrush();
    brush.SetBrushType(Geometry::SphereBrush);
    const uint32_t nFaces = GetJaw()->GetFaceCount();

    const QPoint from = See({-10, -22, -8}), to = See({10, -24, -8});
    const auto stroke = [&](Qt::KeyboardModifiers modifiers, const QPoint& a, const QPoint& b) {
        Send(QEvent::MouseButtonPress, a, Qt::LeftButton, modifiers);
        Send(QEvent::MouseMove, b, Qt::LeftButton, modifiers);
        Send(QEvent::MouseButtonRelease, b, Qt::NoButton, modifiers);
        return CountMarked();
    };
    const size_t nPainted = stroke(Qt::NoModifier, from, to);
    editor.TakePicture("brush_1_painted");
    EXPECT_GT(nPainted, 20u);
    const size_t nErased = stroke(Qt::AltModifier, from, from);
    EXPECT_LT(nErased, nPainted);
    EXPECT_EQ(stroke(Qt::ControlModifier, from, to), nPainted);

    pView->setFocus();
    editor.Press(Qt::Key_Delete);
    editor.TakePicture("brush_2_cut");
    EXPECT_EQ(GetJaw()->GetFaceCount(), nFaces - nPainted);
    editor.Press(Qt::Key_Z, Qt::ControlModifier);
    EXPECT_EQ(GetJaw()->GetFaceCount(), nFaces);
    EXPECT_EQ(CountMarked(), nPainted);
    editor.Click("Redo");
    EXPECT_EQ(GetJaw()->GetFaceCount(), nFaces - nPainted);
}

TEST_F(BrushTest, AContourOfClicksIsClosedByADoubleClick)
{
    Editor editor;
    StartWork(editor);
    pDocument->GetSelection()->EnableBrush();
    const uint32_t nFaces = GetJaw()->GetFaceCount();
    const std::vector<Math::Point> corners{{-10, -22, -7}, {10, -24, -7}, {10, -22, -4}, {-10, -20, -4}};
    for (const Math::Point& p : corners) {
        QTest::mouseClick(pView, Qt::RightButton, {}, See(p));
        QTest::qWait(QApplication::doubleClickInterval() + 10);
    }
    EXPECT_EQ(GetJaw()->parameters.contourPoints.size(), 4u);
    editor.TakePicture("brush_3_contour");
    QTest::mouseDClick(pView, Qt::RightButton, {}, See(corners[3]));
    editor.TakePicture("brush_4_closed");
    const size_t nMarked = CountMarked();
    EXPECT_GT(nMarked, nFaces / 2);
    EXPECT_LT(nMarked, nFaces);

    pView->setFocus();
    editor.Press(Qt::Key_Delete);
    editor.TakePicture("brush_5_cut");
    EXPECT_LT(GetJaw()->GetFaceCount(), nFaces / 2);
    editor.Click("Undo");
    EXPECT_EQ(GetJaw()->GetFaceCount(), nFaces);
    EXPECT_EQ(CountMarked(), nMarked);
    editor.Click("Undo");
    EXPECT_EQ(CountMarked(), 0u);
    EXPECT_FALSE(GetJaw()->parameters.contourClosed);
}

} // namespace
