/*
 * Checks that the colours of the occlusion are calculated anew when a jaw is dragged, and that
 * they add nothing to the undo history. The drag goes through mouse events, and the result is
 * judged by counting coloured pixels in pictures of the view. Both counts need the same view of
 * the mandible, or they couldn't be compared.
 */
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/velmora/casetest.h"

#include <QProgressDialog>
#include <QTest>

using namespace Kiru;
using Fixtures::Editor;

namespace
{

class OcclusionInEditorTest : public Fixtures::CaseTest
{
protected:
    /// Parts of the jaws that are near each other are yellow to red.
    int CountColouredPixels(Editor& editor, const QString& name) const
    {
        const QImage picture = editor.TakePicture(name);
        // The picture shows the whole panel, so the view's rectangle is moved into the panel's
        // coordinates.
        const QRect place(pView->mapTo(&editor.panel, {}), pView->size());
        int nColoured = 0;
        for (int y = place.top(); y < place.bottom(); ++y) {
            // Yellow (255, 255, 0) counts, as 255 > 60. Grey (200, 200, 200) doesn't, as 200 <
            // 460, so lit but uncoloured parts stay out.
            for (int x = place.left(); x < place.right(); ++x)
                nColoured += qRed(picture.pixel(x, y)) > 2 * qBlue(picture.pixel(x, y)) + 60;
        }
        return nColoured;
    }
};

TEST_F(OcclusionInEditorTest, TheColoursFollowAJawThatIsMoved)
{
    Editor editor;
    StartWork(editor);
    Geometry::GeometryObject* pJaw = pDocument->GetGeometryObjectOfType(0x10000);
    pDocument->SelectGeometryObject(0x10000);
    // Cleared after the selection, so the check of CanUndo below concerns just what follows.
    History::HistoryStack::Instance()->Clear();
    pDocument->bVertexColoursShown = true;
    pDocument->nColourMode = Geometry::Geometry::OcclusionColours;

    QString label;
    QTimer timer;
    // The dialog lives while the release is still being handled. A timer of zero fires whenever
    // events are processed in that time, and the label is copied for the check afterwards.
    QObject::connect(&timer, &QTimer::timeout, [&] {
        if (auto* pDialog = qobject_cast<QProgressDialog*>(QApplication::activeModalWidget()))
            label = pDialog->labelText();
    });
    timer.start(0);
    const Math::Point tip = pJaw->GetPivot() + pJaw->axisA;
    Send(QEvent::MouseButtonPress, See(tip), Qt::LeftButton);
    // Ten moves of 0.2 raise the jaw by 2 in all, towards the other one.
    for (int i = 1; i <= 10; ++i)
        Send(QEvent::MouseMove, See(tip + Math::Point(0, 0, 0.2f * i)), Qt::LeftButton);
    Send(QEvent::MouseButtonRelease, See(tip), Qt::NoButton);
    timer.stop();
    EXPECT_EQ(label, "Calculating occlusion...");
    editor.TakePicture("occlusion_1_moved");

    pDocument->UnselectObject();
    editor.Click("Show the mandible");
    editor.Click("View from above");
    const int nColoured = CountColouredPixels(editor, "occlusion_2_mandible");
    EXPECT_GT(nColoured, 2000);

    // The colours are no step of their own. Who shows them brings them up to date.
    editor.Press(Qt::Key_Z, Qt::ControlModifier);
    editor.Press(Qt::Key_Z, Qt::ControlModifier);
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
    pDocument->UpdateShownOcclusion();
    editor.Click("View from above");
    // With the jaw back in its place, less than a quarter may remain: of 2400 coloured pixels,
    // fewer than 600.
    EXPECT_LT(CountColouredPixels(editor, "occlusion_3_undone"), nColoured / 4);
}

} // namespace
