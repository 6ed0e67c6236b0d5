#include "tests/velmora/casetest.h"

#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "velmora/controller/filecontroler.h"

#include <QCoreApplication>
#include <QTest>

namespace Kiru::Fixtures
{

void CaseTest::StartWork(Editor& editor)
{
    editor.StartWithScans();
    // A view turns with a drag by its own size, which a busy display tells late.
    Settle(100);
    pDocument = Controller::FileControler::GetInstance()->GetGeometry();
    pView = editor.GetView();
    editor.Drag(pView, {60, 160}, {200, 100});
}

QPoint CaseTest::See(const Math::Point& p) const
{
    const Math::Point place = p * pView->GetViewMatrix();
    return QPointF((place.x + 1) / 2 * pView->width(), (1 - place.y) / 2 * pView->height()).toPoint();
}

void CaseTest::RightClick(const Math::Point& p)
{
    QTest::mouseClick(pView, Qt::RightButton, {}, See(p));
}

void CaseTest::Send(QEvent::Type type, const QPoint& place, Qt::MouseButtons buttons,
                    Qt::KeyboardModifiers modifiers)
{
    const Qt::MouseButton button = type == QEvent::MouseMove ? Qt::NoButton : Qt::LeftButton;
    QMouseEvent event(type, place, pView->mapToGlobal(place), button, buttons, modifiers);
    QCoreApplication::sendEvent(pView, &event);
}

} // namespace Kiru::Fixtures
