/*
 * Separates the user's changes of a number from the program's. The event filter notes whether a
 * mouse button, a stepping key or a double click is at work, and valueChangedSlot reports a change
 * at once only then; typed digits wait for editingFinishedSlot. Both go through ReportChange,
 * which compares with the last value reported or set, so that the end of editing doesn't repeat a
 * step of the arrows.
 */
#include "kiru/components/controls/doublespinbox.h"

#include <QKeyEvent>

#include <cmath>

namespace Kiru::Components
{

namespace
{

bool IsStepKey(int nKey)
{
    return nKey == Qt::Key_Up || nKey == Qt::Key_Down || nKey == Qt::Key_PageUp || nKey == Qt::Key_PageDown;
}

} // namespace

DoubleSpinBox::DoubleSpinBox(QWidget* pParent) : NumberBox(pParent)
{
    connect(this, qOverload<double>(&QDoubleSpinBox::valueChanged), this, &DoubleSpinBox::valueChangedSlot);
    connect(this, &QDoubleSpinBox::editingFinished, this, &DoubleSpinBox::editingFinishedSlot);
    // The box filters its own events, so the flags stand before its handlers change the value.
    installEventFilter(this);
}

void DoubleSpinBox::SetValue(double fValue)
{
    // As the box rounds and limits it, or the end of editing would take that for a change.
    const QSignalBlocker silence(this);
    setValue(fValue);
    fLastValue_ = value();
}

bool DoubleSpinBox::eventFilter(QObject* pWatched, QEvent* pEvent)
{
    switch (pEvent->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonRelease:
        bPressed_ = pEvent->type() == QEvent::MouseButtonPress;
        break;
    case QEvent::MouseButtonDblClick:
        // Qt sends this in place of the second press. bPressed_ is false again since the first
        // release, so without this flag the second step would go unreported until the end of
        // editing.
        bDoubleClick_ = true;
        break;
    case QEvent::KeyPress:
    case QEvent::KeyRelease: {
        const int nKey = static_cast<QKeyEvent*>(pEvent)->key();
        const bool bPress = pEvent->type() == QEvent::KeyPress;
        if (IsStepKey(nKey))
            bPressed_ = bPress;
        else if (bPress && (nKey == Qt::Key_Return || nKey == Qt::Key_Enter))
            emit EnterPressed();
        break;
    }
    default:
        bDoubleClick_ = false;
    }
    return NumberBox::eventFilter(pWatched, pEvent);
}

void DoubleSpinBox::focusInEvent(QFocusEvent* pEvent)
{
    bAddHistory_ = true;
    fLastValue_ = value();
    selectAll();
    NumberBox::focusInEvent(pEvent);
    emit FocusIn();
}

void DoubleSpinBox::valueChangedSlot(double)
{
    if (!bDoubleClick_ && !bPressed_)
        return;
    ReportChange();
    bDoubleClick_ = false;
}

void DoubleSpinBox::editingFinishedSlot()
{
    ReportChange();
}

void DoubleSpinBox::ReportChange()
{
    // Differences up to this count as rounding and not as a change.
    constexpr double LeastChange = 1e-5;
    if (std::abs(value() - fLastValue_) <= LeastChange)
        return;
    // Stored before the signal, so that a listener may call SetValue without its value being
    // overwritten here.
    fLastValue_ = value();
    emit valueChanged(fLastValue_, bAddHistory_);
    bAddHistory_ = false;
}

} // namespace Kiru::Components
