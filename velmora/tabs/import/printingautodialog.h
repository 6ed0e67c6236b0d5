#pragma once

#include <QDialog>

namespace Kiru::Components
{

/// Which steps of the print models Auto does. OK stores the choice and saves the settings.
class PrintingAutoDialog : public QDialog
{
    Q_OBJECT

public:
    explicit PrintingAutoDialog(QWidget* pParent);

    /// Whether Auto would do anything in this step, counted from 1.
    static bool IsStepTicked(int nStep);
};

} // namespace Kiru::Components
