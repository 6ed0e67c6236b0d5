#pragma once

class QInputEvent;

namespace Kiru::Utils
{

/// Whether Shift, Control and Alt are held, for code that has no event at hand. GUI thread only.
class KeyboardModifiers
{
public:
    static KeyboardModifiers& Instance();

    /// For Qt::Key_Shift, Qt::Key_Control and Qt::Key_Alt; other keys are ignored and never pressed.
    void SetPressed(int nKey, bool bPressed);
    bool IsPressed(int nKey) const;

    /// Takes the state from an event. The views call it for every key, mouse and wheel event: a key released
    /// while another window had the keyboard doesn't stay pressed then.
    void Refresh(const QInputEvent& event);

private:
    KeyboardModifiers() = default;

    bool bShift_ = false;
    bool bControl_ = false;
    bool bAlt_ = false;
};

} // namespace Kiru::Utils
