#include "kiru/utils/log.h"
#include "tests/support/secondchance.h"
#include "tests/support/system.h"

#include <QApplication>
#include <QTemporaryDir>
#include <gtest/gtest.h>

#include <clocale>

/// Every test program has an application object, and a home folder of its own.
int main(int argc, char* argv[])
{
    testing::InitGoogleTest(&argc, argv);
    Kiru::Fixtures::TellCallChainsOnCrash();

    QTemporaryDir home;
    Kiru::Fixtures::LeaveTheDesktop(home.path());
    Kiru::Utils::LogFilePrefix = (home.path() + "/Log").toStdWString();

    QApplication application(argc, argv);
    QFont font = QApplication::font();
    font.setFamily("DejaVu Sans");
    QApplication::setFont(font);
    std::setlocale(LC_NUMERIC, "C");
    return Kiru::Fixtures::RunTests();
}
