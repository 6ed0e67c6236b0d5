/*
 * Finds the files that wait for upload, and remembers an empty folder by its path and time of
 * change so that frequent calls stay cheap.
 */
#include "brvupload/uploadfolder.h"

#include "kiru/settings/applicationsettings.h"

#include <QDirIterator>

#include <array>
#include <chrono>

namespace Kiru::Upload
{

using namespace std::chrono_literals;

std::list<std::wstring> UploadFolder::ListWaitingFiles()
{
    const std::wstring folder = ApplicationSettings::GetUploadPath();
    const QString path = QString::fromStdWString(folder);
    const QDateTime changed = QFileInfo(path).lastModified();
    if (folder == emptyFolder_ && changed == emptySince_ && !lookAgain_.hasExpired())
        return {};

    // The kinds are sent in this order, each sorted by name: "z.stlx" goes before "a.zip".
    const std::array kinds{".stlx", ".qz7", ".zip"};
    std::array<QStringList, kinds.size()> names;
    for (QDirIterator file(path, QDir::Files); file.hasNext();) {
        file.next();
        for (size_t nKind = 0; nKind < kinds.size(); ++nKind)
            if (file.fileName().endsWith(QLatin1String(kinds[nKind]), Qt::CaseInsensitive))
                names[nKind] << file.fileName();
    }
    std::list<std::wstring> paths;
    for (QStringList& ofKind : names) {
        ofKind.sort(Qt::CaseInsensitive);
        for (const QString& name : ofKind)
            paths.push_back(folder + name.toStdWString());
    }

    // Some file systems count in steps of two seconds, and some servers don't tell of a change at all.
    const bool bSettled = changed.msecsTo(QDateTime::currentDateTime()) > 3000;
    // Only an empty folder is remembered, and only when its last change is over three seconds old.
    // A file that arrives within the same time step would otherwise go unseen until lookAgain_
    // expires.
    emptyFolder_ = paths.empty() && bSettled ? folder : std::wstring();
    emptySince_ = changed;
    lookAgain_.setRemainingTime(10s);
    return paths;
}

} // namespace Kiru::Upload
