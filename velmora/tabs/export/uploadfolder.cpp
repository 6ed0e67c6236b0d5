/*
 * Finds names in the upload folder that don't collide, and asks the user before something is
 * uploaded or deleted. FindNextNumber reads from the folder which number comes next, FindFreePath
 * tries numbers until a path is free, and MakeUploadFilePath builds on it for single uploads.
 */
#include "velmora/tabs/export/uploadfolder.h"

#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/paths.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/tabs/export/writtenfiles.h"

#include <QCoreApplication>
#include <QDateTime>
#include <QDir>
#include <QFileInfo>
#include <QLocale>
#include <QMessageBox>
#include <QPushButton>
#include <QRegularExpression>

#include <algorithm>

namespace Kiru::Tabs
{

// Number 1 is written without a suffix: from 1 on, the stem "a" is tried as "a", "a_2", "a_3". The
// taken paths count like existing files, so several names can be given out before the first file
// is written. Case is ignored among them, since some file systems don't tell such names apart.
std::wstring FindFreePath(const std::wstring& stem, const std::wstring& extension,
                          std::span<const std::wstring> taken, int nFirst)
{
    const auto isTaken = [taken](const std::wstring& path) {
        const QString name = QString::fromStdWString(path);
        return QFileInfo::exists(name) || std::ranges::any_of(taken, [&](const std::wstring& other) {
                   return name.compare(QString::fromStdWString(other), Qt::CaseInsensitive) == 0;
               });
    };
    for (int n = nFirst;; ++n) {
        std::wstring path = stem + (n == 1 ? L"" : L"_" + std::to_wstring(n)) + extension;
        if (!isTaken(path))
            return path;
    }
}

// One number for all the names together: with "a.stl" and "b_3.stl" in the folder, the names "a"
// and "b" get 4. Without a matching file the result is 1. Files listed in except don't count, so
// their numbers can be used again.
int FindNextNumber(std::span<const std::wstring> names, const QString& extension, const QStringList& except)
{
    // Longer ones are dates and the like.
    static const QRegularExpression number("^_([1-9]\\d{0,3})$");
    int nHighest = 0;
    const QDir folder(QString::fromStdWString(ApplicationSettings::GetUploadPath()));
    for (const QString& file : folder.entryList({"*" + extension}, QDir::Files)) {
        if (except.contains(folder.filePath(file)))
            continue;
        for (const std::wstring& wsName : names) {
            const QString name = QString::fromStdWString(Utils::MakeFileName(wsName));
            if (name.isEmpty() || !file.startsWith(name, Qt::CaseInsensitive))
                continue;
            const QString rest = file.mid(name.size()).chopped(extension.size());
            // A bare name counts as 1. A rest that doesn't match, such as "_20240101" or the "d"
            // of "abcd" for the name "abc", gives an empty capture, which toInt turns into 0 and
            // which so changes nothing.
            nHighest = std::max(nHighest, rest.isEmpty() ? 1 : number.match(rest).captured(1).toInt());
        }
    }
    return nHighest + 1;
}

void MakeUploadFilePath(std::wstring& path, const std::wstring& name, const std::wstring& extension)
{
    // The C locale keeps the digits the same in every language. Two uploads of one name within the
    // same second still get different paths, through the number from FindFreePath.
    const QString sender = QString::fromStdString(ApplicationSettings::GetInstallationId()) +
                           QLocale::c().toString(QDateTime::currentDateTime(), "_yyyyMMdd_HHmmss_");
    path = FindFreePath(
        ApplicationSettings::GetUploadPath() + Utils::MakeFileName(sender.toStdWString() + name), extension);
}

void DeleteOutdatedFiles(QWidget* pParent)
{
    const QStringList paths = Controller::FileControler::GetInstance()->GetCase().TakeOutdatedFiles();
    if (paths.isEmpty())
        return;
    QMessageBox box(QMessageBox::Question,
                    QCoreApplication::translate("Kiru::Tabs::ExportPrintingsTab", "Upload models"),
                    QCoreApplication::translate(
                        "Upload", "These files of this case are outdated. Do you want to delete them?") +
                        DescribeFiles(paths),
                    QMessageBox::Yes | QMessageBox::No, pParent);
    // File names stand in the text, and Qt would otherwise take one that looks like markup for
    // rich text.
    box.setTextFormat(Qt::PlainText);
    box.setDefaultButton(QMessageBox::No);
    if (box.exec() != QMessageBox::Yes)
        return;
    QStringList left;
    for (const QString& path : paths) {
        // The uploader may have taken it meanwhile.
        if (!QFile::remove(path) && QFile::exists(path))
            left << path;
        // That of an earlier barcode, if nothing else is in it.
        if (const QDir folder = QFileInfo(path).dir();
            folder != QDir(QString::fromStdWString(ApplicationSettings::GetUploadPath())))
            QDir().rmdir(folder.path());
    }
    // Files that stayed are named in a single message after the loop, so one that is locked
    // doesn't keep the others from being deleted.
    if (!left.isEmpty())
        QMessageBox::warning(pParent, box.windowTitle(),
                             QCoreApplication::translate("Kiru::Tabs::ExportJigsIpaTab",
                                                         "This file is outdated, but can't be deleted:") +
                                 "\n" + QDir::toNativeSeparators(left.join('\n')));
}

// True only for the confirm button: Cancel, Escape and closing the window all count as a refusal.
// Confirm is the default, unlike in the question about deleting.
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
