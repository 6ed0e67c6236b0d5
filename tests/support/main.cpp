#include "kiru/utils/log.h"

#include <QApplication>
#include <QStandardPaths>
#include <QTemporaryDir>
#include <gtest/gtest.h>

#include <clocale>

/// Every test program has an application object and a home folder of its own, so no test meets a user's files
/// or his desktop: its tray, its scale and style, its font and language.
int main(int argc, char* argv[])
{
    testing::InitGoogleTest(&argc, argv);

    QTemporaryDir home;
    qputenv("HOME", home.path().toLocal8Bit());
    qputenv("XDG_RUNTIME_DIR", home.path().toLocal8Bit());
    qputenv("XDG_CONFIG_HOME", (home.path() + "/.config").toLocal8Bit());
    qputenv("XDG_DOCUMENTS_DIR", (home.path() + "/Documents").toLocal8Bit());
    Kiru::Utils::LogFilePrefix = (home.path() + "/Log").toStdWString();
    qputenv("DBUS_SESSION_BUS_ADDRESS", "disabled:");
    qputenv("LC_ALL", "C.UTF-8");
    for (const char* name :
         {"LANGUAGE", "XDG_CACHE_HOME", "XDG_DATA_HOME", "XDG_CURRENT_DESKTOP", "DESKTOP_SESSION",
          "KDE_FULL_SESSION", "WAYLAND_DISPLAY", "QT_QPA_PLATFORMTHEME", "QT_STYLE_OVERRIDE", "QT_IM_MODULE",
          "QT_SCALE_FACTOR", "QT_SCREEN_SCALE_FACTORS", "QT_AUTO_SCREEN_SCALE_FACTOR",
          "QT_ENABLE_HIGHDPI_SCALING", "QT_FONT_DPI"})
        qunsetenv(name);
    qputenv("QT_QPA_PLATFORM", qEnvironmentVariableIsEmpty("DISPLAY") ? "offscreen" : "xcb");

    QApplication application(argc, argv);
    QFont font = QApplication::font();
    font.setFamily("DejaVu Sans");
    QApplication::setFont(font);
    std::setlocale(LC_NUMERIC, "C");
    return RUN_ALL_TESTS();
}
