#include "brvupload/uploader.h"

#include "kiru/service/activationserver.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/ownerlock.h"
#include "kiru/utils/paths.h"
#include "platform/ftpclient.h"
#include "platform/system.h"

#include <QCryptographicHash>
#include <QDeadlineTimer>
#include <QFileInfo>
#include <QLockFile>

#include <algorithm>

namespace Kiru::Upload
{

using namespace std::chrono_literals;

namespace
{

/// ASCII letters, digits and "_" are all that the service takes. A name that has lost more than blanks and
/// dots gets a mark of its own: the upper and the lower jaw of a Chinese case differ in nothing else.
QString MakeRemoteName(const QString& name)
{
    const QString safe = QString::fromStdWString(Utils::MakeSafeFileName(name.toStdWString()));
    const bool bTelling = std::ranges::all_of(name, [](QChar character) {
        return (character < QChar(128) && character.isLetterOrNumber()) ||
               QString("_ ,.").contains(character);
    });
    if (bTelling)
        return safe;
    const QByteArray digest = QCryptographicHash::hash(name.toUtf8(), QCryptographicHash::Md5).toHex();
    return safe + '_' + digest.left(8);
}

/// Computers that share the folder send in turn: together they would take each other's files from the server.
/// One that was switched off meanwhile holds up the others for an hour at most.
bool TakeTurn(QLockFile& turn)
{
    if (Utils::TakeLock(turn))
        return true;
    turn.setStaleLockTime(std::chrono::milliseconds(1h).count());
    return turn.tryLock(0) || turn.error() != QLockFile::LockFailedError;
}

bool TakeAway(QFile& file)
{
    const std::wstring path = file.fileName().toStdWString();
    return file.remove() || Utils::RenameFile(path, Utils::ChangeExtension(path, L".already_uploaded"));
}

} // namespace

Uploader::FileState::FileState(const QString& path)
    : nSize(QFileInfo(path).size()), changed(QFileInfo(path).lastModified())
{
}

Uploader::Uploader(std::chrono::milliseconds patience, std::chrono::milliseconds longestPause)
    : patience_(patience), longestPause_(longestPause)
{
}

Uploader::~Uploader()
{
    Stop();
    wait();
}

void Uploader::run()
{
    constexpr std::chrono::milliseconds ShortestPause = 500ms;
    bRefused_ = false;
    for (auto pause = ShortestPause; bRun_ && !bRefused_;) {
        for (const QDeadlineTimer end(pause); bRun_ && !end.hasExpired();)
            msleep(50);
        bool bAllSent = true;
        std::list<std::wstring> paths = folder_.ListWaitingFiles();
        // One that the server has no room for is not to hold up the others.
        std::ranges::stable_partition(
            paths, [this](const std::wstring& path) { return !failedFiles_.contains(path); });
        for (const std::wstring& path : paths)
            if (IsAtRest(path))
                bAllSent &= bRun_ && !bRefused_ && UploadFile(path);
        if (!bAllSent && pause >= longestPause_)
            return;
        pause = bAllSent ? ShortestPause : std::min(2 * pause, longestPause_);
    }
}

void Uploader::Restart()
{
    bRun_ = true;
    start();
}

bool Uploader::IsAtRest(const std::wstring& path)
{
    QFile file(QString::fromStdWString(path));
    const FileState state(file.fileName());
    const auto [seen, bNew] = states_.try_emplace(path, state);
    const bool bSame = !bNew && std::exchange(seen->second, state) == state;
    return bSame && !(file.open(QIODevice::ReadOnly) && Platform::IsBeingWritten(file));
}

bool Uploader::UploadFile(const std::wstring& path)
{
    QFile file(QString::fromStdWString(path));
    if (const auto sent = sentFiles_.find(path);
        sent != sentFiles_.end() && sent->second == FileState(file.fileName()))
        return TakeAway(file);
    QLockFile turn(QFileInfo(file).path() + "/.sending");
    if (!TakeTurn(turn) || !file.exists())
        return true;
    const bool bFirstTry = failedFiles_.insert(path).second;
    if (bFirstTry)
        emit ShowWindow();
    emit NewMessage(tr("Found file to upload: ") + QString::fromStdWString(Utils::GetFileName(path)));
    const bool bSent = Transfer(file);
    if (bSent) {
        failedFiles_.erase(path);
        states_.erase(path);
    } else if (bFirstTry && bRun_) {
        emit NewTrayMessage(failure_);
    }
    if (bFirstTry || bSent)
        emit HideWindow();
    return bSent;
}

bool Uploader::Transfer(QFile& file)
{
    using Result = Platform::FtpClient::Result;
    const auto isDone = [this](Result result, const QString& failure, const QString& timeout) {
        if (result == Result::Failed || result == Result::TimedOut)
            ReportFailure(result == Result::Failed ? failure : timeout);
        return result == Result::Done;
    };
    Platform::FtpClient ftp(patience_, [this] { return bRun_.load(); });
    const auto remove = [&](const std::string& name) {
        const Result result = ftp.Remove(name);
        return result == Result::Failed || isDone(result, {}, tr("File delete error (timeout)"));
    };

    Result result = ftp.ConnectToHost(Components::UploadFtpHost);
    if (result == Result::Done)
        result = ftp.Login(Components::UploadFtpUser, Components::UploadFtpPassword);
    bRefused_ = ftp.HasServerGreeted() && result == Result::Failed;
    if (!(ftp.HasServerGreeted()
              ? isDone(result, tr("Server login error"), tr("Server login error (timeout)"))
              : isDone(result, tr("Server connection error"), tr("Server connection error (timeout)"))))
        return false;

    const QFileInfo local(file);
    const QString base = MakeRemoteName(local.completeBaseName());
    const std::string temporaryName = (base + ".upload").toStdString();
    const std::string finalName = (base + "." + local.suffix()).toStdString();
    const FileState before(file.fileName());
    const auto hasChanged = [&] {
        return Platform::IsBeingWritten(file) || FileState(file.fileName()) != before;
    };
    if (!remove(temporaryName))
        return false;
    const Result sent = file.open(QIODevice::ReadOnly) ? ftp.Put(file, temporaryName) : Result::Failed;
    // What a full disk has taken of it would leave no room for smaller files.
    if (sent == Result::Failed)
        ftp.Remove(temporaryName);
    if (!isDone(sent, tr("File upload error"), tr("Put file error (timeout)")))
        return false;
    if (hasChanged()) {
        emit NewMessage(tr("The file has changed meanwhile and is sent again"));
        return true;
    }
    // Whoever relays the data may drop them on the way. For the server that is the end of the file.
    if (const auto nArrived = ftp.FindSize(temporaryName); nArrived && *nArrived != before.nSize) {
        ftp.Remove(temporaryName);
        ReportFailure(tr("Only a part of the file has arrived"));
        return false;
    }
    if (!remove(finalName) || !isDone(ftp.Rename(temporaryName, finalName), tr("File upload error"),
                                      tr("File rename error (timeout)")))
        return false;

    emit NewMessage(tr("File uploaded"));
    emit NewTrayMessage(tr("File uploaded: ") + local.fileName());
    const bool bRemoved = hasChanged() || RemoveSentFile(file);
    if (!bRemoved)
        sentFiles_.insert_or_assign(file.fileName().toStdWString(), before);
    ftp.Close();
    return bRemoved;
}

bool Uploader::RemoveSentFile(QFile& file)
{
    // A new export under this name goes with the next pass.
    if (!Platform::IsStillUnderItsName(file) || TakeAway(file))
        return true;
    ReportFailure(tr("File delete error: ") + file.fileName());
    return false;
}

void Uploader::ReportFailure(const QString& text)
{
    failure_ = text;
    emit NewMessage(text);
}

} // namespace Kiru::Upload
