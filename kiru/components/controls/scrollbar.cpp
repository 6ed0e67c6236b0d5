/*
 * Turns a movement of the wheel into a value and announces it.
 */
#include "kiru/components/controls/scrollbar.h"

#include <QWheelEvent>

namespace Kiru::Components
{

ScrollBar::ScrollBar(QWidget* pParent) : QScrollBar(pParent) {}

void ScrollBar::wheelEvent(QWheelEvent* pEvent)
{
    // A usual notch of 120 gives -15, limited by the bar's range.
    setValue(-(pEvent->angleDelta().y() / 8));
    pEvent->accept();
    emit whellChanged();
}

} // namespace Kiru::Components
