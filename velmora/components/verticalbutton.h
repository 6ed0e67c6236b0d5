#pragma once

#include <QPushButton>

namespace Kiru::Components
{

/// A narrow button whose text is read from below. The text may come with each letter on a line of its own.
class VerticalButton : public QPushButton
{
    Q_OBJECT

public:
    VerticalButton(const QString& text, QWidget* pParent);

    QSize sizeHint() const override;

protected:
    void paintEvent(QPaintEvent* pEvent) override;
};

} // namespace Kiru::Components
