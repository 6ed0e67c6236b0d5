#include "velmora/tabs/export/uploadfolder.h"

#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/paths.h"

#include <QCoreApplication>
#include <QDateTime>
#include <QFileInfo>
#include <QLocale>
#include <QMessageBox>
#include <QPushButton>

namespace Kiru::Tabs
{

std::wstring FindFreePath(const std::wstring& stem, const std::wstring& extension)
{
    std::wstring path = stem + extension;
    for (int n = 2; QFileInfo::exists(QString::fromStdWString(path)); ++n)
        path = stem + L"_" + std::to_wstring(n) + extension;
    return path;
}

void MakeUploadFilePath(std::wstring& path, const std::wstring& name, const std::wstring& extension)
{
    const QString sender = QString::fromStdString(ApplicationSettings::GetInstallationId()) +
                           QLocale::c().toString(QDateTime::currentDateTime(), "_yyyyMMdd_HHmmss_");
    path = FindFreePath(
        ApplicationSettings::GetUploadPath() + Utils::MakeFileName(sender.toStdWString() + name), extension);
}

bool ConfirmUpload(QWidget* pParent, const QString& question)
{
    QMessageBox box(QMessageBox::Question, QCoreApplication::translate("Upload", "Confirm upload"), question,
                    QMessageBox::Cancel, pParent);
    box.setTextFormat(Qt::PlainText);
    QPushButton* pConfirm =
        box.addButton(QCoreApplication::translate("Upload", "Confirm"), QMessageBox::AcceptRole);
    box.setDefaultButton(pConfirm);
    box.exec();
    return box.clickedButton() == pConfirm;
}

} // namespace Kiru::Tabs
