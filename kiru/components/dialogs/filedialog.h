#pragma once

#include <QFileDialog>

namespace Kiru::Components
{

/// A file dialog that takes the path of a file in the name's place, as people paste it.
class FileDialog : public QFileDialog
{
    Q_OBJECT

public:
    using QFileDialog::QFileDialog;

public slots:
    void accept() override;

protected:
    void showEvent(QShowEvent* pEvent) override;
};

} // namespace Kiru::Components
