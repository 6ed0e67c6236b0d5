#pragma once

#include <QStringList>
#include <QTimer>

/// Closes every message box that opens while it lives, and remembers their texts.
class MessageBoxes
{
public:
    MessageBoxes();

    QStringList texts;

private:
    QTimer timer_;
};
