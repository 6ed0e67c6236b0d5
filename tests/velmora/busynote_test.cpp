#include "kiru/geometry/document/geometry.h"
#include "tests/velmora/casetest.h"
#include "velmora/components/busynote.h"

#include <QScreen>

namespace Kiru::Fixtures
{
namespace
{

using BusyNoteTest = CaseTest;

TEST_F(BusyNoteTest, IsOnTheScreenAtOnceAndOnlyForALargeCase)
{
    Editor editor;
    StartWork(editor);
    const auto isShown = [&] {
        editor.TakePicture("before_note");
        const Components::BusyNote note("Saving");
        const QPoint corner = editor.panel.geometry().bottomRight() - QPoint(3, 3);
        return editor.panel.screen()
                   ->grabWindow(0, corner.x(), corner.y(), 1, 1)
                   .toImage()
                   .pixelColor(0, 0) == QColor(54, 102, 177);
    };
    EXPECT_FALSE(isShown());
    Geometry::GeometryObject& jaw = *pDocument->vObjects.front();
    jaw.vecFaces.resize(2'000'000, jaw.vecFaces.front());
    EXPECT_TRUE(isShown());
}

} // namespace
} // namespace Kiru::Fixtures
