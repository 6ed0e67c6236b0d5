/*
 * Declares a text widget whose hover state, renewed by mouse moves, decides both its colour and
 * whether a press counts as a click.
 */
#pragma once

#include <QWidget>

namespace Kiru::Components
{

/// A text that can be clicked like a link.
class LabelWidget : public QWidget
{
    Q_OBJECT

public:
    LabelWidget();

    void SetText(const QString& text);

signals:
    void Clicked();

protected:
    void leaveEvent(QEvent* pEvent) override;
    void mouseMoveEvent(QMouseEvent* pEvent) override;
    void mousePressEvent(QMouseEvent* pEvent) override;
    void paintEvent(QPaintEvent* pEvent) override;

private:
    void SetHovered(bool bHovered);

    bool bHovered_ = false;
    QString text_;
    // The text's bounds at the last painting; empty before the first, so nothing is hovered yet.
    QRect textRect_;
};

} // namespace Kiru::Components
