#pragma once

#include <QProgressDialog>

namespace Kiru::Components
{

/// A progress dialog that the user can neither cancel nor close.
class ProgressDialog : public QProgressDialog
{
    Q_OBJECT

public:
    explicit ProgressDialog(QWidget* pParent = nullptr, Qt::WindowFlags flags = {});

protected:
    void closeEvent(QCloseEvent* pEvent) override;
    void keyPressEvent(QKeyEvent* pEvent) override;
};

} // namespace Kiru::Components
