#include "platform/system.h"

#include <QApplication>
#include <QDesktopServices>
#include <QTemporaryDir>
#include <QTextBrowser>
#include <benchmark/benchmark.h>

#include <clocale>

/// With an application object, which fonts and tabs need, and in a home folder of its own. Only the
/// benchmarks of the main window need a display: tests/support/with-display gives one.
int main(int argc, char* argv[])
{
    // As the editor does.
    Kiru::Platform::KeepFreeMemory();
    benchmark::Initialize(&argc, argv);
    if (benchmark::ReportUnrecognizedArguments(argc, argv))
        return 1;

    const QTemporaryDir home;
    for (const char* name : {"HOME", "XDG_RUNTIME_DIR", "XDG_CONFIG_HOME"})
        qputenv(name, home.path().toLocal8Bit());
    if (qEnvironmentVariableIsEmpty("DISPLAY"))
        qputenv("QT_QPA_PLATFORM", "offscreen");
    const QApplication application(argc, argv);
    std::setlocale(LC_NUMERIC, "C");
    // Takes the requests to open a folder.
    QTextBrowser desktop;
    QDesktopServices::setUrlHandler("file", &desktop, "anchorClicked");

    benchmark::RunSpecifiedBenchmarks();
    benchmark::Shutdown();
    QDesktopServices::unsetUrlHandler("file");
    return 0;
}
