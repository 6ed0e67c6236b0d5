/*
 * Draws a push button with its text turned a quarter to the left, and sizes it to match.
 */
#include "velmora/components/verticalbutton.h"

#include <QStyleOptionButton>
#include <QStylePainter>

namespace Kiru::Components
{

// The blank line between words has to become a space first: "O\nK\n\nG\no" gives "OK Go".
VerticalButton::VerticalButton(const QString& text, QWidget* pParent)
    : QPushButton(QString(text).replace("\n\n", " ").remove('\n'), pParent)
{
    setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Minimum);
}

QSize VerticalButton::sizeHint() const
{
    constexpr int Margin = 6;
    ensurePolished();
    return QSize(fontMetrics().height(), fontMetrics().horizontalAdvance(text())) + QSize(Margin, 2 * Margin);
}

void VerticalButton::paintEvent(QPaintEvent*)
{
    QStylePainter painter(this);
    QStyleOptionButton option;
    initStyleOption(&option);
    option.text.clear();
    painter.drawControl(QStyle::CE_PushButton, option);
    // From the bottom left corner and turned, x runs up the button, so the text's rectangle is
    // height() wide and width() high.
    painter.translate(0, height());
    painter.rotate(-90);
    painter.drawItemText({0, 0, height(), width()}, Qt::AlignCenter, option.palette, isEnabled(), text(),
                         QPalette::ButtonText);
}

} // namespace Kiru::Components
