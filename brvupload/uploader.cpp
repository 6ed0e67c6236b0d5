#include "brvupload/uploader.h"

#include "kiru/service/activationserver.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/paths.h"
#include "platform/ftpclient.h"
#include "platform/system.h"

#include <QDeadlineTimer>
#include <QFileInfo>

namespace Kiru::Upload
{

using namespace std::chrono_literals;

Uploader::Uploader(std::chrono::milliseconds patience)
    : patience_(patience), folder_(ApplicationSettings::GetUploadPath())
{
}

Uploader::~Uploader()
{
    Stop();
    wait();
}

std::list<std::wstring> Uploader::ListWaitingFiles() const
{
    std::list<std::wstring> paths;
    for (const wchar_t* filter : {L"*.stlx", L"*.qz7", L"*.zip"}) {
        std::list<std::wstring> names;
        Utils::ListDirectory(names, folder_, filter, true, false);
        for (const std::wstring& name : names)
            paths.push_back(folder_ + name);
    }
    return paths;
}

void Uploader::run()
{
    constexpr std::chrono::milliseconds ShortestPause = 500ms;
    constexpr std::chrono::milliseconds LongestPause = 30s;
    for (auto pause = ShortestPause; bRun_;) {
        for (const QDeadlineTimer end(pause); bRun_ && !end.hasExpired();)
            msleep(50);
        bool bAllSent = true;
        for (const std::wstring& path : ListWaitingFiles())
            bAllSent &= bRun_ && UploadFile(path);
        pause = bAllSent ? ShortestPause : std::min(2 * pause, LongestPause);
    }
}

bool Uploader::UploadFile(const std::wstring& path)
{
    const bool bFirstTry = failedFiles_.insert(path).second;
    if (bFirstTry)
        emit ShowWindow();
    emit NewMessage(tr("Found file to upload: ") + QString::fromStdWString(Utils::GetFileName(path)));
    QFile file(QString::fromStdWString(path));
    const bool bSent = Transfer(file);
    if (bSent)
        failedFiles_.erase(path);
    if (bFirstTry || bSent)
        emit HideWindow();
    return bSent;
}

bool Uploader::Transfer(QFile& file)
{
    using Result = Platform::FtpClient::Result;
    const auto isDone = [this](Result result, const QString& failure, const QString& timeout) {
        if (result == Result::Failed || result == Result::TimedOut)
            emit NewMessage(result == Result::Failed ? failure : timeout);
        return result == Result::Done;
    };
    Platform::FtpClient ftp(patience_, [this] { return bRun_.load(); });
    // Mostly there is no such file.
    const auto remove = [&](const std::string& name) {
        const Result result = ftp.Remove(name);
        return result == Result::Failed || isDone(result, {}, tr("File delete error (timeout)"));
    };

    Result result = ftp.ConnectToHost(Components::UploadFtpHost);
    if (result == Result::Done)
        result = ftp.Login(Components::UploadFtpUser, Components::UploadFtpPassword);
    if (!(ftp.HasServerGreeted()
              ? isDone(result, tr("Server login error"), tr("Server login error (timeout)"))
              : isDone(result, tr("Server connection error"), tr("Server connection error (timeout)"))))
        return false;

    const QFileInfo local(file);
    const QString base =
        QString::fromStdWString(Utils::MakeSafeFileName(local.completeBaseName().toStdWString()));
    const std::string temporaryName = (base + ".upload").toStdString();
    const std::string finalName = (base + "." + local.suffix()).toStdString();
    if (!remove(temporaryName) ||
        !isDone(file.open(QIODevice::ReadOnly) ? ftp.Put(file, temporaryName) : Result::Failed,
                tr("File upload error"), tr("Put file error (timeout)")) ||
        !remove(finalName) ||
        !isDone(ftp.Rename(temporaryName, finalName), tr("File upload error"),
                tr("File rename error (timeout)")))
        return false;

    emit NewMessage(tr("File uploaded"));
    emit NewTrayMessage(tr("File uploaded: ") + local.fileName());
    const bool bRemoved = RemoveSentFile(file);
    ftp.Close();
    return bRemoved;
}

bool Uploader::RemoveSentFile(QFile& file)
{
    // A new export under this name goes with the next pass.
    if (!Platform::IsStillUnderItsName(file))
        return true;
    const std::wstring path = file.fileName().toStdWString();
    if (file.remove() || Utils::RenameFile(path, Utils::ChangeExtension(path, L".already_uploaded")))
        return true;
    emit NewMessage(tr("File delete error: ") + file.fileName());
    return false;
}

} // namespace Kiru::Upload
