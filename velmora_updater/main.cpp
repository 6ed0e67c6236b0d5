#include "kiru/service/ownauthority.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/log.h"
#include "kiru/utils/paths.h"
#include "velmora_updater/quenmarupdwindow.h"

#include <QApplication>
#include <QTranslator>

int main(int, char* argv[])
{
    using Kiru::ApplicationSettings;
    constexpr uint32_t Polish = 2;

    Kiru::Utils::bLogVersionStamp = false;
    Kiru::Utils::MakePath(ApplicationSettings::GetLogsPath());
    Kiru::Utils::LogFilePrefix = ApplicationSettings::GetLogsPath() + Kiru::Utils::LogFilePrefix;

    // Or Qt would load the graphics driver, at 60 MB, for a window that has no use for it.
    qputenv("QT_XCB_GL_INTEGRATION", "none");
    int nArguments = 1;
    QCoreApplication::setAttribute(Qt::AA_EnableHighDpiScaling);
    QApplication application(nArguments, argv);
    QApplication::setQuitOnLastWindowClosed(false);
    QTranslator translator;
    const bool bPolish = ApplicationSettings::GetInstance()->Language == Polish;
    if (translator.load(bPolish ? ":/language/quenmarupd_pl" : ":/language/quenmarupd_en"))
        QCoreApplication::installTranslator(&translator);
    Kiru::Service::TrustOwnAuthority();

    Kiru::Update::QuenmarUpdWindow window;
    return QApplication::exec();
}
