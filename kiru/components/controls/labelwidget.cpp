/*
 * Draws a text that works as a link while the mouse is over it. Painting measures the text, mouse
 * moves are compared with that size to set the hover state, and a press emits Clicked only in that
 * state.
 */
#include "kiru/components/controls/labelwidget.h"

#include <QMouseEvent>
#include <QPainter>

namespace Kiru::Components
{

LabelWidget::LabelWidget()
{
    // Without tracking, moves would arrive only while a button is held.
    setMouseTracking(true);
    setMinimumSize(50, 20);
}

void LabelWidget::SetText(const QString& text)
{
    text_ = text;
    update();
}

void LabelWidget::SetHovered(bool bHovered)
{
    bHovered_ = bHovered;
    setCursor(bHovered ? Qt::PointingHandCursor : Qt::ArrowCursor);
    update();
}

void LabelWidget::leaveEvent(QEvent*)
{
    SetHovered(false);
}

void LabelWidget::mouseMoveEvent(QMouseEvent* pEvent)
{
    SetHovered(pEvent->x() < textRect_.width() && pEvent->y() < textRect_.height());
}

void LabelWidget::mousePressEvent(QMouseEvent*)
{
    if (bHovered_)
        emit Clicked();
}

void LabelWidget::paintEvent(QPaintEvent*)
{
    QPainter painter(this);
    const QRect rect = painter.fontMetrics().boundingRect(text_);
    if (rect != textRect_) {
        textRect_ = rect;
        setMinimumSize(rect.size());
    }
    if (bHovered_)
        painter.setPen(QColor(64, 64, 255));
    // drawText takes the baseline: in a text 20 high it lies at 16, which leaves 4 for the
    // descenders.
    painter.drawText(0, rect.height() - rect.height() / 5, text_);
}

} // namespace Kiru::Components
