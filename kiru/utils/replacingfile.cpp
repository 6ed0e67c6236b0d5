/*
 * Writes files through QSaveFile, so that the old content stays until the new one is complete. A
 * file is opened by its constructor, filled by any number of writes and put in place by Commit;
 * bCut_ carries a short write from writeData to Commit. Beside that stand a patient reader for
 * small files and the removal of what killed programs left.
 */
#include "kiru/utils/replacingfile.h"

#include "kiru/utils/log.h"
#include "platform/system.h"

#include <QDateTime>
#include <QDeadlineTimer>
#include <QDir>
#include <QRegularExpression>
#include <QThread>

#include <utility>

namespace Kiru::Utils
{

ReplacingFile::ReplacingFile(const QString& path) : QSaveFile(path)
{
    // A failure isn't reported here: Write and Commit find it with isOpen.
    open(QIODevice::WriteOnly);
}

bool ReplacingFile::Write(std::span<const char> bytes)
{
    const auto nSize = static_cast<qint64>(bytes.size());
    return isOpen() && write(bytes.data(), nSize) == nSize;
}

qint64 ReplacingFile::writeData(const char* pData, qint64 nSize)
{
    const qint64 nWritten = QSaveFile::writeData(pData, nSize);
    // Of a large block a full disk takes the beginning, which is no error yet.
    if (nWritten != nSize && !std::exchange(bCut_, true) && error() == NoError)
        setErrorString("There was room for a part only");
    return nWritten;
}

bool ReplacingFile::Commit()
{
    // The last bytes may still be in the buffer. They are written now, as a failure has to show
    // before the old file is replaced.
    if (isOpen() && !bCut_ && flush()) {
        Platform::PrepareToReplace(*this);
        if (commit())
            return true;
    }
    Log("Can not write '%s': %s", qUtf8Printable(fileName()), qUtf8Printable(errorString()));
    if (isOpen()) {
        // Takes the temporary file away at once.
        cancelWriting();
        commit();
    }
    return false;
}

bool ReplaceFile(const std::wstring& path, std::span<const char> bytes)
{
    ReplacingFile file(path);
    // The result may be ignored, because Commit fails after a failed write.
    file.Write(bytes);
    return file.Commit();
}

std::optional<QByteArray> ReadIfAny(const QString& path)
{
    constexpr int Patience = 1000;
    QFile file(path);
    // At least one try is made, then one about every 50 ms until a second has passed. A file that
    // doesn't exist ends the waiting at once.
    for (const QDeadlineTimer end(Patience); !file.open(QIODevice::ReadOnly); QThread::msleep(50)) {
        if (!file.exists())
            return QByteArray();
        if (end.hasExpired()) {
            Log("Can not read '%s': %s", qUtf8Printable(path), qUtf8Printable(file.errorString()));
            return std::nullopt;
        }
    }
    QByteArray content = file.readAll();
    // A part is not handed out as if it were the whole content.
    return file.error() == QFile::NoError ? std::optional(std::move(content)) : std::nullopt;
}

// The name must end in six letters with a small one among them and a capital after the first:
// "case.zip.kXbQaT" matches, "case.zip.Backup" doesn't.
void RemoveUnfinishedFiles(const std::wstring& folder)
{
    // In seconds. A younger file may still be in another program's hands.
    constexpr int LongestPauseInWriting = 600;
    // Letters by chance. "case.stl.backup" and "case.stl.Backup" are a user's own.
    static const QRegularExpression pattern(
        R"(\.(stlx?|qz7|zip|xml|csv)\.(?=[A-Za-z]{6}$)(?=.*[a-z]).[A-Za-z]*[A-Z][A-Za-z]*$)");
    const QDateTime now = QDateTime::currentDateTime();
    for (const QFileInfo& file : QDir(QString::fromStdWString(folder)).entryInfoList(QDir::Files)) {
        if (pattern.match(file.fileName()).hasMatch() &&
            file.lastModified().secsTo(now) > LongestPauseInWriting && QFile::remove(file.filePath()))
            Log("Removed '%s', which was never finished", qUtf8Printable(file.filePath()));
    }
}

} // namespace Kiru::Utils
