#include "kiru/utils/version.h"

#include <QApplication>

int main(int argc, char* argv[])
{
    QApplication application(argc, argv);
    QCoreApplication::setApplicationName(QString::fromWCharArray(Kiru::Utils::ProductName));
    return 0;
}
