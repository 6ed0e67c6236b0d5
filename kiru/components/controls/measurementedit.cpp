/*
 * Turns hovering, focus and double clicks into signals that carry the field itself, so that one
 * listener can serve many fields.
 */
#include "kiru/components/controls/measurementedit.h"

#include <QFocusEvent>
#include <QMouseEvent>

namespace Kiru::Components
{

MeasurementEdit::MeasurementEdit(const QString& name, uint id, QWidget* pParent)
    : QLineEdit(pParent), name_(name), nId_(id)
{
    // Qt sends HoverEnter and HoverLeave only to widgets with this attribute; event waits for
    // both.
    setAttribute(Qt::WA_Hover);
}

bool MeasurementEdit::event(QEvent* pEvent)
{
    if (pEvent->type() == QEvent::HoverEnter)
        emit HoverEnter(this);
    else if (pEvent->type() == QEvent::HoverLeave)
        emit HoverLeave(this);
    return QLineEdit::event(pEvent);
}

void MeasurementEdit::focusInEvent(QFocusEvent* pEvent)
{
    emit FocusIn(this);
    pEvent->ignore();
}

void MeasurementEdit::focusOutEvent(QFocusEvent* pEvent)
{
    emit FocusOut(this);
    pEvent->ignore();
}

void MeasurementEdit::mouseDoubleClickEvent(QMouseEvent* pEvent)
{
    emit DoubleClick(this);
    // An ignored mouse event goes on to the parent widget.
    pEvent->ignore();
}

} // namespace Kiru::Components
