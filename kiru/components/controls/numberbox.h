#pragma once

#include <QDoubleSpinBox>

namespace Kiru::Components
{

/// A field for a number with decimals. Whoever types or pastes a point or a comma means the decimal
/// separator, whatever the language; nothing separates thousands. Digits may be those of any script.
class NumberBox : public QDoubleSpinBox
{
    Q_OBJECT

public:
    using QDoubleSpinBox::QDoubleSpinBox;

    QValidator::State validate(QString& text, int& nCursor) const override;
    double valueFromText(const QString& text) const override;

private:
    QString UseOwnSigns(QString text) const;
};

} // namespace Kiru::Components
