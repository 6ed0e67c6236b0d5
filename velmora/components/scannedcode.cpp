#include "velmora/components/scannedcode.h"

#include <QKeyEvent>

#include <utility>

namespace Kiru::Components
{

QString ScannedCode::Take(const QKeyEvent& key)
{
    // Readers that are slowed down for old machines need about half of it.
    constexpr unsigned long LongestGap = 80;
    // Two keys may be hit at once by hand.
    constexpr int FewestSigns = 3;

    const bool bEnd = key.key() == Qt::Key_Return || key.key() == Qt::Key_Enter;
    const QString text = key.text();
    bBegins_ = false;
    // No keyboard has sent it.
    if (key.timestamp() == 0)
        return {};
    bGoesOn_ = false;
    // Perhaps it only changes the next one.
    if (!bEnd && (text.isEmpty() || !text.front().isPrint()))
        return {};
    if (key.timestamp() - std::exchange(nLast_, key.timestamp()) > LongestGap || key.isAutoRepeat())
        typed_.clear();
    bGoesOn_ = !bEnd && !typed_.isEmpty();
    if (!bEnd) {
        bBegins_ = typed_.isEmpty();
        typed_ += text;
        return {};
    }
    const QString code = std::exchange(typed_, {});
    return code.size() < FewestSigns ? QString() : code;
}

} // namespace Kiru::Components
