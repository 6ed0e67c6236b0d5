#pragma once

#include <QDialog>

class QListWidget;

namespace Kiru::Components
{

/// Chooses the language of the user interface; accepted, it is in the settings.
class LanguageDialog : public QDialog
{
    Q_OBJECT

public:
    explicit LanguageDialog(QWidget* pParent);

private slots:
    void ApplyPushButtonClickedSlot();
    void CancelPushButtonClickedSlot();

private:
    QListWidget* pList_;
};

} // namespace Kiru::Components
