#pragma once

#include <QWidget>

namespace Kiru::Components
{

/// Reports the turns of the mouse wheel, with which tabs move a jaw a little.
class PositionWidget : public QWidget
{
    Q_OBJECT

public:
    using QWidget::QWidget;

signals:
    void wheel(QWheelEvent* event);

protected:
    void wheelEvent(QWheelEvent* pEvent) override { emit wheel(pEvent); }
};

} // namespace Kiru::Components
