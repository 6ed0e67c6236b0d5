#pragma once

#include <QDialog>

namespace Kiru::Components
{

/// The program's version and its maker.
class AboutDialog : public QDialog
{
    Q_OBJECT

public:
    explicit AboutDialog(QWidget* pParent);
};

} // namespace Kiru::Components
