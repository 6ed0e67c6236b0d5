/*
 * Fits the icon to the button at each change of its size, and turns the mouse's coming and going
 * into signals with the button's id, by which a receiver tells buttons apart.
 */
#include "velmora/components/pushbutton.h"

#include <QResizeEvent>

namespace Kiru::Components
{

PushButton::PushButton(int id, const QString& text, QWidget* pParent) : QPushButton(text, pParent), nId_(id)
{
}

bool PushButton::event(QEvent* pEvent)
{
    if (pEvent->type() == QEvent::Resize)
        setIconSize(static_cast<QResizeEvent*>(pEvent)->size());
    else
        QPushButton::event(pEvent);
    return true;
}

void PushButton::enterEvent(QEvent* pEvent)
{
    emit Hovered(nId_);
    pEvent->accept();
}

void PushButton::leaveEvent(QEvent* pEvent)
{
    emit LeaveHover(nId_);
    pEvent->accept();
}

} // namespace Kiru::Components
