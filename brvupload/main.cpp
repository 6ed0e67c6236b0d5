/*
 * Starts the upload program, which lives in its window's event loop. Log and lock come first, so
 * that a second instance leaves with -1 before it touches the folders or opens a window.
 */
#include "brvupload/uploadwindow.h"
#include "kiru/service/ownauthority.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/log.h"
#include "kiru/utils/ownerlock.h"
#include "platform/system.h"

#include <QApplication>
#include <QFile>
#include <QLockFile>

namespace
{

using Kiru::ApplicationSettings;

QString ReadStyleSheet(uint32_t nLayout)
{
    const QStringList names{"dark", "light", "beige", "moon", "grey"};
    // Layout 0 gives ":/dark.qss"; a number beyond the list, such as 7, gives the light one.
    QFile file(":/" + names.value(static_cast<int>(nLayout), "light") + ".qss");
    return file.open(QIODevice::ReadOnly) ? QString::fromUtf8(file.readAll()) : QString();
}

} // namespace

int main(int, char* argv[])
{
    Kiru::Utils::bLogVersionStamp = false;
    Kiru::Utils::LogFilePrefix = ApplicationSettings::GetLogsPath() + ApplicationSettings::GetProductName();
    const ApplicationSettings* pSettings = ApplicationSettings::GetInstance();

    QLockFile onlyOne(Kiru::Platform::GetRuntimeFolder() + "/61BB200D-3579-453e-9050-" +
                      QString::fromStdWString(ApplicationSettings::GetProductName()));
    if (!Kiru::Utils::TakeLock(onlyOne))
        return -1;
    ApplicationSettings::CreateUploaderFolders();
    Kiru::Platform::SurviveClosedConnections();

    // Or Qt would load the graphics driver, at 60 MB, for a window that has no use for it.
    qputenv("QT_XCB_GL_INTEGRATION", "none");
    // Qt sees the program name alone. It keeps a reference to this variable, which must therefore
    // outlive the application.
    int nArguments = 1;
    QCoreApplication::setAttribute(Qt::AA_EnableHighDpiScaling);
    QApplication application(nArguments, argv);
    // The window hides itself between uploads, which must not end the program.
    QApplication::setQuitOnLastWindowClosed(false);
    application.setStyleSheet(ReadStyleSheet(pSettings->Layout));
    Kiru::Service::TrustOwnAuthority();

    Kiru::Upload::UploadWindow window;
    return QApplication::exec();
}
