/*
 * Gives tests their hold on the Linux system: call chains after a crash, an environment apart from
 * the user's desktop, pictures of the screen, stopped processes and a limit on file sizes. The
 * environment has to be set before the application object is made, since Qt chooses its platform
 * then. Environment, signal handlers and limits belong to the whole process.
 */
#include "tests/support/system.h"

#include <QPixmap>
#include <QScreen>
#include <QWidget>
#include <execinfo.h>
#include <spawn.h>
#include <sys/prctl.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <iterator>
#include <string>

namespace Kiru::Fixtures
{

namespace
{

constexpr unsigned LongestTale = 120; // seconds

// The process number as text, made before any crash because the handler must not allocate.
std::string ownProcess;

/// No memory can be had here: the fault may be in its lists.
void TellCallChains(int nSignal)
{
    // If gdb hangs, the signal of the alarm ends the program.
    alarm(LongestTale);
    // Some kernels let a process be traced only by its ancestors, and gdb is a child here.
    prctl(PR_SET_PTRACER, PR_SET_PTRACER_ANY);
    const char* const command[] = {
        "gdb", "-nx", "-batch", "-ex", "thread apply all backtrace", "-p", ownProcess.c_str(), nullptr};
    pid_t teller = 0;
    int nStatus = -1;
    if (posix_spawnp(&teller, command[0], nullptr, nullptr, const_cast<char* const*>(command), environ) == 0)
        waitpid(teller, &nStatus, 0);
    // The status starts at -1, so a gdb that couldn't be started also leads to the plain
    // backtrace.
    if (nStatus != 0) {
        void* frames[100];
        backtrace_symbols_fd(frames, backtrace(frames, std::size(frames)), STDERR_FILENO);
    }
    // The program ends as it would have done.
    raise(nSignal);
}

} // namespace

void TellCallChainsOnCrash()
{
    ownProcess = std::to_string(getpid());
    // The first call loads a library.
    void* frame = nullptr;
    backtrace(&frame, 1);

    struct sigaction action {
    };
    action.sa_handler = TellCallChains;
    // The default action is back once the handler is entered, so its raise() at the end ends the
    // program.
    action.sa_flags = static_cast<int>(SA_RESETHAND);
    for (const int nSignal : {SIGABRT, SIGBUS, SIGFPE, SIGILL, SIGSEGV}) {
        struct sigaction present {
        };
        // The sanitizers have their own.
        if (sigaction(nSignal, nullptr, &present) == 0 && present.sa_handler == SIG_DFL)
            sigaction(nSignal, &action, nullptr);
    }
}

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

// Window 0 is the whole screen, so whatever covers the widget is in the picture too.
QImage GrabScreen(QWidget& window)
{
    return window.screen()->grabWindow(0, window.x(), window.y(), window.width(), window.height()).toImage();
}

void Freeze(qint64 nProcess)
{
    ::kill(static_cast<pid_t>(nProcess), SIGSTOP);
}

// With the signal ignored, a write beyond the limit fails with an error and doesn't end the
// process. The limit holds for each file, not for their sum.
FullDisk::FullDisk(quint64 nRoom) : handler_(std::signal(SIGXFSZ, SIG_IGN))
{
    rlimit limit{};
    getrlimit(RLIMIT_FSIZE, &limit);
    nBefore_ = limit.rlim_cur;
    // The hard limit stays, so the destructor may raise the soft one again.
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
