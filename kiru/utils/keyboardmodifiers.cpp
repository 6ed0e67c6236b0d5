/*
 * Keeps one record of Shift, Control and Alt for the whole process, set key by key through
 * SetPressed or taken whole from an input event by Refresh, and read by IsPressed. The fields have
 * no lock.
 */
#include "kiru/utils/keyboardmodifiers.h"

#include <QKeyEvent>

namespace Kiru::Utils
{

KeyboardModifiers& KeyboardModifiers::Instance()
{
    static KeyboardModifiers instance;
    return instance;
}

void KeyboardModifiers::SetPressed(int nKey, bool bPressed)
{
    if (nKey == Qt::Key_Shift)
        bShift_ = bPressed;
    else if (nKey == Qt::Key_Control)
        bControl_ = bPressed;
    else if (nKey == Qt::Key_Alt)
        bAlt_ = bPressed;
}

bool KeyboardModifiers::IsPressed(int nKey) const
{
    return (nKey == Qt::Key_Shift && bShift_) || (nKey == Qt::Key_Control && bControl_) ||
           (nKey == Qt::Key_Alt && bAlt_);
}

// Overwrites all three flags, which puts a missed release right, then corrects the one whose key
// the event is about; other keys pass through SetPressed without effect.
void KeyboardModifiers::Refresh(const QInputEvent& event)
{
    bShift_ = event.modifiers().testFlag(Qt::ShiftModifier);
    bControl_ = event.modifiers().testFlag(Qt::ControlModifier);
    bAlt_ = event.modifiers().testFlag(Qt::AltModifier);
    // The event of a modifier key itself still carries the state before it.
    if (event.type() == QEvent::KeyPress || event.type() == QEvent::KeyRelease)
        SetPressed(static_cast<const QKeyEvent&>(event).key(), event.type() == QEvent::KeyPress);
}

} // namespace Kiru::Utils
