/*
 * Passes changes of the value on with a flag that is true only for the first one after the slider
 * has got the focus.
 */
#include "kiru/components/controls/slider.h"

#include <utility>

namespace Kiru::Components
{

Slider::Slider(Qt::Orientation orientation, QWidget* pParent) : QSlider(orientation, pParent)
{
    connect(this, &QSlider::valueChanged, this, &Slider::valueChangedSlot);
}

void Slider::focusInEvent(QFocusEvent* pEvent)
{
    bAddHistory_ = true;
    QSlider::focusInEvent(pEvent);
}

void Slider::valueChangedSlot(int nValue)
{
    emit valueChanged(nValue, bAddHistory_);
    bAddHistory_ = false;
}

} // namespace Kiru::Components
