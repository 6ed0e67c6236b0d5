#pragma once

#include <QSlider>

namespace Kiru::Components
{

/// A slider whose movements between two visits of the keyboard focus are one undo step.
class Slider : public QSlider
{
    Q_OBJECT

public:
    Slider(Qt::Orientation orientation, QWidget* pParent);

signals:
    /// bAddHistory asks for a new undo step.
    void valueChanged(int nVal, bool bAddHistory);

protected:
    void focusInEvent(QFocusEvent* pEvent) override;

private slots:
    void valueChangedSlot(int nValue);

private:
    bool bAddHistory_ = false;
};

} // namespace Kiru::Components
