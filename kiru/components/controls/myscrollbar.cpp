/*
 * Brings the bar back to the middle of its range from a context menu or, once switched on, by a
 * double click.
 */
#include "kiru/components/controls/myscrollbar.h"

#include <QAction>
#include <QContextMenuEvent>
#include <QMenu>

namespace Kiru::Components
{

MyScrollBar::MyScrollBar(QWidget* pParent) : QScrollBar(pParent) {}

void MyScrollBar::contextMenuEvent(QContextMenuEvent* pEvent)
{
    // Made for the first menu and used again; it belongs to the bar and outlives the local menu.
    if (!pResetAction_) {
        pResetAction_ = new QAction("Reset", this);
        connect(pResetAction_, &QAction::triggered, this, &MyScrollBar::ResetToDefault);
    }
    QMenu menu;
    menu.addAction(pResetAction_);
    menu.exec(pEvent->globalPos());
}

void MyScrollBar::mouseDoubleClickEvent(QMouseEvent* pEvent)
{
    if (bResetByDoubleClick_)
        ResetToDefault();
    else
        QScrollBar::mouseDoubleClickEvent(pEvent);
}

void MyScrollBar::ResetToDefault()
{
    // Added as doubles because the sum of two ints could overflow. A range of 0 to 99 gives 49.
    setValue(static_cast<int>((static_cast<double>(minimum()) + maximum()) * 0.5));
}

} // namespace Kiru::Components
