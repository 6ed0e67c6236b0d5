#pragma once

#include <QString>

class QKeyEvent;

namespace Kiru::Components
{

/// What a reader of barcodes types: all at once, with a Return behind it. No hand is as quick.
class ScannedCode
{
public:
    /// For each key that goes down. Gives the code when this key has ended one.
    QString Take(const QKeyEvent& key);
    /// The last key may be the first of one.
    bool Begins() const { return bBegins_; }
    /// The last key belongs to one that has begun before it, and is no shortcut.
    bool GoesOn() const { return bGoesOn_; }

private:
    QString typed_;
    /// In milliseconds.
    unsigned long nLast_ = 0;
    bool bBegins_ = false;
    bool bGoesOn_ = false;
};

} // namespace Kiru::Components
