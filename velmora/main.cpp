/*
 * Starts the program, runs the main window and saves the settings afterwards. Style and language
 * are installed before any window of its own is built, so that their texts are translated from the
 * beginning.
 */
#include "kiru/components/dialogs/splashscreen.h"
#include "kiru/service/ownauthority.h"
#include "kiru/settings/applicationsettings.h"
#include "platform/system.h"
#include "velmora/shell/mainpanel.h"
#include "velmora/shell/startup.h"

#include <QApplication>
#include <QIcon>

#include <clocale>
#include <memory>

int main(int argc, char* argv[])
{
    Kiru::Platform::KeepFreeMemory();
    Kiru::Shell::PrepareStart();
    const std::unique_ptr<QApplication> pApplication = Kiru::Shell::MakeApplication(argc, argv);
    // Numbers in files have a point, whatever the user's language.
    std::setlocale(LC_NUMERIC, "C");
    QCoreApplication::setApplicationName(
        QString::fromStdWString(Kiru::ApplicationSettings::GetProductName()));

    Kiru::Service::TrustOwnAuthority();
    QApplication::setWindowIcon(QIcon(":/resources/tray.png"));
    Kiru::Shell::InstallStyle(":/zaridu.qss");
    Kiru::Shell::InstallLanguage();

    Kiru::Components::SplashScreen splash(QPixmap(":/resources/splash.png"));
    splash.show();
    splash.ShowMessage(QCoreApplication::translate("main", "Software initialization. Please wait..."));
    // The event loop doesn't run yet, so the splash screen gets its chance to be painted here.
    QCoreApplication::processEvents();

    Kiru::Shell::StartUploader();

    // Declared after the application and the splash screen, so it is destroyed before both; its
    // destructor closes the case, after the settings are saved.
    MainPanel panel;
    const int nResult = Kiru::Shell::Run(panel, splash);
    // Closing one message is not to end the next.
    QApplication::setQuitOnLastWindowClosed(false);
    Kiru::Shell::SaveSettings();
    return nResult;
}
