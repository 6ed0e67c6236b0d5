#pragma once

#include <QDialog>

class QTextEdit;

namespace Kiru::Components
{

/// All the help of the current step, beside which one can go on working.
class HelpWindow : public QDialog
{
    Q_OBJECT

public:
    explicit HelpWindow(QWidget* pParent);

    /// The window gets as large as the text needs.
    void SetHelp(const QString& title, const QString& text);

private:
    QTextEdit* pText_;
};

} // namespace Kiru::Components
