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

private:
    QString typed_;
    /// In milliseconds.
    unsigned long nLast_ = 0;
};

} // namespace Kiru::Components
