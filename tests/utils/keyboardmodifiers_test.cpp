#include "kiru/utils/keyboardmodifiers.h"

#include <QKeyEvent>
#include <gtest/gtest.h>

using Kiru::Utils::KeyboardModifiers;

namespace
{

/// Which of the three keys are held, as "SCA".
std::string Held()
{
    const KeyboardModifiers& keys = KeyboardModifiers::Instance();
    return std::string(keys.IsPressed(Qt::Key_Shift) ? "S" : "") +
           (keys.IsPressed(Qt::Key_Control) ? "C" : "") + (keys.IsPressed(Qt::Key_Alt) ? "A" : "");
}

TEST(KeyboardModifiersTest, FollowsKeysAndEvents)
{
    KeyboardModifiers& keys = KeyboardModifiers::Instance();
    keys.SetPressed(Qt::Key_Control, true);
    keys.SetPressed(Qt::Key_A, true);
    EXPECT_EQ(Held(), "C");
    EXPECT_FALSE(keys.IsPressed(Qt::Key_A));

    // Control was released over another window; the event of Shift itself doesn't count Shift yet.
    keys.Refresh(QKeyEvent(QEvent::KeyPress, Qt::Key_Shift, Qt::NoModifier));
    EXPECT_EQ(Held(), "S");
    keys.Refresh(QKeyEvent(QEvent::KeyPress, Qt::Key_A, Qt::ShiftModifier | Qt::AltModifier));
    EXPECT_EQ(Held(), "SA");
    keys.Refresh(QKeyEvent(QEvent::KeyRelease, Qt::Key_Shift, Qt::ShiftModifier | Qt::AltModifier));
    EXPECT_EQ(Held(), "A");
    keys.Refresh(QMouseEvent(QEvent::MouseMove, {}, Qt::NoButton, Qt::NoButton, Qt::NoModifier));
    EXPECT_EQ(Held(), "");
}

} // namespace
