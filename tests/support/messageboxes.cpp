/*
 * Looks every 5 milliseconds for an active message box, which works even while the box holds its
 * caller in an event loop.
 */
#include "tests/support/messageboxes.h"

#include <QApplication>
#include <QMessageBox>

MessageBoxes::MessageBoxes()
{
    QObject::connect(&timer_, &QTimer::timeout, [this] {
        if (auto* pBox = qobject_cast<QMessageBox*>(QApplication::activeModalWidget())) {
            texts << pBox->windowTitle() + ": " + pBox->text();
            pBox->accept();
        }
    });
    timer_.start(5);
}
