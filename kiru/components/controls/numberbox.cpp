#include "kiru/components/controls/numberbox.h"

namespace Kiru::Components
{

QString NumberBox::UseOwnSigns(QString text) const
{
    constexpr QChar ArabicSeparator(0x066B), TrueMinus(0x2212);
    for (QChar& c : text) {
        if (c == QChar('.') || c == QChar(',') || c == ArabicSeparator)
            c = locale().decimalPoint();
        else if (c == QChar('-') || c == TrueMinus)
            c = locale().negativeSign();
        else if (c.isDigit())
            c = QChar(locale().zeroDigit().unicode() + c.digitValue());
    }
    return text;
}

QValidator::State NumberBox::validate(QString& text, int& nCursor) const
{
    text = UseOwnSigns(text);
    return QDoubleSpinBox::validate(text, nCursor);
}

double NumberBox::valueFromText(const QString& text) const
{
    return QDoubleSpinBox::valueFromText(UseOwnSigns(text));
}

} // namespace Kiru::Components
