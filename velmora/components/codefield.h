#pragma once

#include <QFocusEvent>
#include <QLineEdit>
#include <QTimer>

namespace Kiru::Components
{

/// For a number that comes as a whole, by hand or from a reader of barcodes. After a click or a Return the
/// next one takes its place; a second click sets the cursor.
class CodeField : public QLineEdit
{
public:
    explicit CodeField(QWidget* pParent, const QString& text = {}) : QLineEdit(text, pParent)
    {
        connect(this, &QLineEdit::returnPressed, this, &QLineEdit::selectAll);
    }

protected:
    void focusInEvent(QFocusEvent* pEvent) override
    {
        QLineEdit::focusInEvent(pEvent);
        // The click itself comes next.
        if (pEvent->reason() == Qt::MouseFocusReason)
            QTimer::singleShot(0, this, &QLineEdit::selectAll);
    }
};

} // namespace Kiru::Components
