#include "kiru/components/controls/numberbox.h"

#include <algorithm>

namespace Kiru::Components
{

QString NumberBox::UseOwnSeparator(QString text) const
{
    constexpr QChar ArabicSeparator(0x066B);
    std::replace_if(
        text.begin(), text.end(),
        [&](QChar c) { return c == QChar('.') || c == QChar(',') || c == ArabicSeparator; },
        locale().decimalPoint());
    return text;
}

QValidator::State NumberBox::validate(QString& text, int& nCursor) const
{
    text = UseOwnSeparator(text);
    return QDoubleSpinBox::validate(text, nCursor);
}

double NumberBox::valueFromText(const QString& text) const
{
    return QDoubleSpinBox::valueFromText(UseOwnSeparator(text));
}

} // namespace Kiru::Components
