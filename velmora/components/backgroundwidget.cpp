/*
 * Stretches the picture at a stored path over the widget's whole rectangle at each repaint,
 * without keeping its proportions.
 */
#include "velmora/components/backgroundwidget.h"

#include <QPainter>

#include <utility>

namespace Kiru::Components
{

BackgroundWidget::BackgroundWidget(QString imagePath, QWidget* pParent)
    : QWidget(pParent), imagePath_(std::move(imagePath))
{
}

void BackgroundWidget::paintEvent(QPaintEvent* pEvent)
{
    QPainter(this).drawPixmap(rect(), QPixmap(imagePath_));
    QWidget::paintEvent(pEvent);
}

} // namespace Kiru::Components
