#pragma once

#include <QEvent>
#include <QTextEdit>

namespace Kiru::Components
{

/// Help in larger letters.
class HintLabel : public QTextEdit
{
    Q_OBJECT

public:
    explicit HintLabel(QWidget* pParent) : QTextEdit(pParent) { setStyleSheet("font-size: 18px;"); }

    /// After the text or the room for it has changed. A scroll bar makes the lines shorter, and would stay
    /// for the sake of those that it has broken.
    void Fit()
    {
        setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
        setVerticalScrollBarPolicy(Qt::ScrollBarAsNeeded);
    }

protected:
    bool event(QEvent* pEvent) override
    {
        const bool bDone = QTextEdit::event(pEvent);
        if (pEvent->type() == QEvent::Resize)
            Fit();
        return bDone;
    }
};

} // namespace Kiru::Components
