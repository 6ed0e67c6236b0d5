#pragma once

#include <QDoubleSpinBox>

#include <limits>
#include <optional>

namespace Kiru::Components
{

/// A field for a number with decimals. Whoever types or pastes a point or a comma means the decimal
/// separator, whatever the language; nothing separates thousands. Digits may be those of any script.
///
/// Any number can be typed. One that the field can't take is answered by a note that says what is possible,
/// and doesn't stay: the one before comes back.
class NumberBox : public QDoubleSpinBox
{
    Q_OBJECT

public:
    explicit NumberBox(QWidget* pParent = nullptr);

    QValidator::State validate(QString& text, int& nCursor) const override;
    double valueFromText(const QString& text) const override;
    void fixup(QString& text) const override;

private:
    QString UseOwnSigns(QString text) const;
    /// With the signs of program texts.
    QString GetPlain(QString text) const;
    /// Nothing for what isn't a number.
    std::optional<double> GetTyped(const QString& text) const;
    void ShowRange() const;

    /// Where the user began to type.
    double fBefore_ = 0;
    /// What his last key made of it.
    double fTyped_ = std::numeric_limits<double>::quiet_NaN();
};

} // namespace Kiru::Components
