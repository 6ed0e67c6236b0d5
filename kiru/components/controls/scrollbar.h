#pragma once

#include <QScrollBar>

namespace Kiru::Components
{

/// A wheel as a control: each turn sets the value, which the owner reads as one step and takes back to 0.
class ScrollBar : public QScrollBar
{
    Q_OBJECT

public:
    explicit ScrollBar(QWidget* pParent);

signals:
    void whellChanged();

protected:
    void wheelEvent(QWheelEvent* pEvent) override;
};

} // namespace Kiru::Components
