#include "velmora/tabs/tutorial.h"

#include "kiru/settings/applicationsettings.h"

#include <QCoreApplication>
#include <QDesktopServices>
#include <QDir>
#include <QMessageBox>
#include <QUrl>

namespace Kiru::Tabs
{

void ShowTutorial(QWidget* pParent, const QString& subject)
{
    const QString path = QString::fromStdWString(ApplicationSettings::GetMoviesPath() +
                                                 ApplicationSettings::GetProductName()) +
                         " - " + subject + ".mp4";
    if (QFile::exists(path)) {
        QDesktopServices::openUrl(QUrl::fromLocalFile(path));
        return;
    }
    QMessageBox::information(pParent, QCoreApplication::translate("Tutorial", "Video Tutorial"),
                             QCoreApplication::translate("Tutorial", "This video is not installed:\n%1")
                                 .arg(QDir::toNativeSeparators(path)));
}

} // namespace Kiru::Tabs
