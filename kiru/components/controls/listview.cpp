/*
 * Hands a double click to the owner as a signal and accepts the event.
 */
#include "kiru/components/controls/listview.h"

#include <QMouseEvent>

namespace Kiru::Components
{

void ListView::mouseDoubleClickEvent(QMouseEvent* pEvent)
{
    emit mouseDoubleClicked();
    pEvent->accept();
}

} // namespace Kiru::Components
