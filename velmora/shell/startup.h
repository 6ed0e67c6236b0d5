#pragma once

#include <functional>
#include <memory>

class QApplication;
class QSize;
class QSplashScreen;
class QString;
class QWidget;

namespace Kiru::Shell
{

/// Before the application object: settings, folders, the log and the places of Qt's plugins.
void PrepareStart();
/// Everything is as large as the system wants it, if the main window has room then.
std::unique_ptr<QApplication> MakeApplication(int& argc, char** argv);
/// What an event asks for. Where there is no memory for it, the user is told, and the program goes on.
bool HandleWithinMemory(const std::function<bool()>& handle);
/// The scale for a screen that the system enlarges so much, and that then has this room beside the task bar.
/// One that the user has chosen for this program is kept as far as there is room.
double GetFittingScale(const QSize& room, double fScale, bool bChosen);
/// Leaves the style as it is when there is no such file.
void InstallStyle(const QString& path);
/// The language of the user interface; asks for it at the first start.
void InstallLanguage();
/// Says so when the settings file was damaged, and where it is kept, or when nobody can get at it.
void ReportSettings(QWidget* pParent);
/// When the main window has gone. The user is told if they can't be, and may make room for them.
void SaveSettings();
/// The program that sends the upload folder's files, where it lies beside this one.
void StartUploader();
/// Shows the window in the place of the splash screen and works until it is closed.
int Run(QWidget& window, QSplashScreen& splash);

} // namespace Kiru::Shell
