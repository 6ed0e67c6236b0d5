/*
 * Lets numbers be typed or pasted in several notations and beyond the range, and settles them when
 * editing ends. validate rewrites the text with the locale's signs and lets an unfinished or
 * excessive number stand for the time being. If the text still isn't acceptable at the end, Qt
 * calls fixup, which puts back the value in fBefore_ unless the typed number is within the range.
 */
#include "kiru/components/controls/numberbox.h"

#include <QLineEdit>
#include <QRegularExpression>
#include <QToolTip>

#include <algorithm>

namespace Kiru::Components
{

NumberBox::NumberBox(QWidget* pParent) : QDoubleSpinBox(pParent)
{
    // textEdited comes before textChanged, so value() is still the one from before this key. If
    // the last key didn't leave it, typing begins anew and fBefore_ takes it. The note counts 0 as
    // inside: in a range of 10 to 50, "3" may still become 30 and is passed over, while "60" shows
    // it.
    connect(lineEdit(), &QLineEdit::textEdited, this, [this] {
        if (value() != fTyped_)
            fBefore_ = value();
        // A click on the button that uses the number would take the note away at once.
        if (const std::optional<double> typed = GetTyped(text());
            typed && (*typed > std::max(maximum(), 0.0) || *typed < std::min(minimum(), 0.0)))
            ShowRange();
    });
    connect(lineEdit(), &QLineEdit::textChanged, this, [this] { fTyped_ = value(); });
    // NaN differs from every number, so the next key stores fBefore_ again.
    connect(this, &QDoubleSpinBox::editingFinished, this,
            [this] { fTyped_ = std::numeric_limits<double>::quiet_NaN(); });
}

// Swaps one character for one, so that cursor positions stay valid. With a decimal comma "1.5"
// becomes "1,5", while "1.000,5" gets two commas and is no number.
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

QString NumberBox::GetPlain(QString text) const
{
    if (!suffix().isEmpty() && text.endsWith(suffix()))
        text.chop(suffix().size());
    for (QChar& c : text) {
        if (c == locale().decimalPoint())
            c = '.';
        else if (c == locale().negativeSign())
            c = '-';
        else if (c.isDigit())
            c = QChar('0' + c.digitValue());
    }
    return text;
}

QValidator::State NumberBox::validate(QString& text, int& nCursor) const
{
    text = UseOwnSigns(text);
    if (suffix().isEmpty()) {
        // As it stands in a letter or a table: "1 000", "0.3 mm".
        static const QRegularExpression notOfNumber(R"(\s|mm\s*$|°\s*$)");
        // The cursor is kept by its distance from the end: behind "1 000" that is 0, so it comes
        // to 4 in "1000". The lower limit of 0 is for characters removed behind it.
        const int nBehind = text.size() - nCursor;
        text.remove(notOfNumber);
        nCursor = std::max(text.size() - nBehind, 0);
    }
    const QValidator::State state = QDoubleSpinBox::validate(text, nCursor);
    static const QRegularExpression number(R"(^[-+]?\d*\.?\d*$)");
    // The base class finds a number beyond the range Invalid, which would refuse the key. As
    // Intermediate it can be typed and is left to fixup; so are an empty text and a lone sign.
    return state == QValidator::Invalid && number.match(GetPlain(text)).hasMatch() ? QValidator::Intermediate
                                                                                   : state;
}

double NumberBox::valueFromText(const QString& text) const
{
    return QDoubleSpinBox::valueFromText(UseOwnSigns(text));
}

std::optional<double> NumberBox::GetTyped(const QString& text) const
{
    bool bNumber = false;
    const double fTyped = QLocale::c().toDouble(GetPlain(text), &bNumber);
    return bNumber ? std::optional(fTyped) : std::nullopt;
}

void NumberBox::ShowRange() const
{
    QToolTip::showText(mapToGlobal({0, height()}),
                       tr("Between %1 and %2").arg(textFromValue(minimum()), textFromValue(maximum())));
}

// A number within the range but with too many decimals is rounded: with two decimals "1.567"
// becomes "1.57". An empty text, or a number outside the range, gives way to fBefore_.
void NumberBox::fixup(QString& text) const
{
    const std::optional<double> typed = GetTyped(text);
    const bool bPossible = typed && *typed >= minimum() && *typed <= maximum();
    text = textFromValue(bPossible ? *typed : fBefore_) + suffix();
    if (!bPossible)
        ShowRange();
}

} // namespace Kiru::Components
