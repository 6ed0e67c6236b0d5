#pragma once

class QSplashScreen;
class QString;
class QWidget;

namespace Kiru::Shell
{

/// Before the application object: settings, folders, the log and the places of Qt's plugins.
void PrepareStart();
/// Leaves the style as it is when there is no such file.
void InstallStyle(const QString& path);
/// The language of the user interface; asks for it at the first start.
void InstallLanguage();
/// Says so when the settings file was damaged, and where it is kept, or when nobody can get at it.
void ReportSettings(QWidget* pParent);
/// The program that sends the upload folder's files, where it lies beside this one.
void StartUploader();
/// Shows the window in the place of the splash screen and works until it is closed.
int Run(QWidget& window, QSplashScreen& splash);

} // namespace Kiru::Shell
