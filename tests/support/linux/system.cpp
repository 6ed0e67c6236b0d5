#include "tests/support/system.h"

#include <QPixmap>
#include <QScreen>
#include <QWidget>
#include <sys/resource.h>

#include <csignal>

namespace Kiru::Fixtures
{

void LeaveTheDesktop(const QString& home)
{
    qputenv("HOME", home.toLocal8Bit());
    qputenv("XDG_RUNTIME_DIR", home.toLocal8Bit());
    qputenv("XDG_CONFIG_HOME", (home + "/.config").toLocal8Bit());
    qputenv("XDG_DOCUMENTS_DIR", (home + "/Documents").toLocal8Bit());
    qputenv("DBUS_SESSION_BUS_ADDRESS", "disabled:");
    qputenv("LC_ALL", "C.UTF-8");
    for (const char* name :
         {"LANGUAGE", "XDG_CACHE_HOME", "XDG_DATA_HOME", "XDG_CURRENT_DESKTOP", "DESKTOP_SESSION",
          "KDE_FULL_SESSION", "WAYLAND_DISPLAY", "QT_QPA_PLATFORMTHEME", "QT_STYLE_OVERRIDE", "QT_IM_MODULE",
          "QT_SCALE_FACTOR", "QT_SCREEN_SCALE_FACTORS", "QT_AUTO_SCREEN_SCALE_FACTOR",
          "QT_ENABLE_HIGHDPI_SCALING", "QT_FONT_DPI"})
        qunsetenv(name);
    qputenv("QT_QPA_PLATFORM", qEnvironmentVariableIsEmpty("DISPLAY") ? "offscreen" : "xcb");
}

QImage GrabScreen(QWidget& window)
{
    return window.screen()->grabWindow(0, window.x(), window.y(), window.width(), window.height()).toImage();
}

void Freeze(qint64 nProcess)
{
    ::kill(static_cast<pid_t>(nProcess), SIGSTOP);
}

FullDisk::FullDisk(quint64 nRoom) : handler_(std::signal(SIGXFSZ, SIG_IGN))
{
    rlimit limit{};
    getrlimit(RLIMIT_FSIZE, &limit);
    nBefore_ = limit.rlim_cur;
    limit.rlim_cur = nRoom;
    setrlimit(RLIMIT_FSIZE, &limit);
}

FullDisk::~FullDisk()
{
    rlimit limit{};
    getrlimit(RLIMIT_FSIZE, &limit);
    limit.rlim_cur = nBefore_;
    setrlimit(RLIMIT_FSIZE, &limit);
    std::signal(SIGXFSZ, handler_);
}

} // namespace Kiru::Fixtures
