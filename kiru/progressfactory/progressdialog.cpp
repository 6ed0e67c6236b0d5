/*
 * Takes the cancel button from Qt's progress dialog, ignores requests to close it and swallows key
 * presses, so that Escape doesn't dismiss it.
 */
#include "kiru/progressfactory/progressdialog.h"

#include <QKeyEvent>

namespace Kiru::Components
{

ProgressDialog::ProgressDialog(QWidget* pParent, Qt::WindowFlags flags) : QProgressDialog(pParent, flags)
{
    setCancelButton(nullptr);
}

void ProgressDialog::closeEvent(QCloseEvent* pEvent)
{
    pEvent->ignore();
}

void ProgressDialog::keyPressEvent(QKeyEvent* pEvent)
{
    pEvent->accept();
}

} // namespace Kiru::Components
