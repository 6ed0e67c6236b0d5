#pragma once

#include <QPushButton>

namespace Kiru::Components
{

/// A picture to press: its icon is as large as the button, and it tells when the mouse is over it.
class PushButton : public QPushButton
{
    Q_OBJECT

public:
    PushButton(int id, const QString& text, QWidget* pParent);

signals:
    void Hovered(int id);
    void LeaveHover(int id);

protected:
    bool event(QEvent* pEvent) override;
    void enterEvent(QEvent* pEvent) override;
    void leaveEvent(QEvent* pEvent) override;

private:
    int nId_;
};

} // namespace Kiru::Components
