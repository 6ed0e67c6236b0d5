#pragma once

#include "brvupload/uploadfolder.h"

#include <QDateTime>
#include <QThread>

#include <atomic>
#include <chrono>
#include <map>
#include <set>
#include <string>

class QFile;

namespace Kiru::Upload
{

/// The thread that empties the upload folder onto the FTP server of the account. A file goes under a
/// temporary name and gets its own when it is whole; only then is it deleted here. One that somebody still
/// writes into waits. The thread ends by itself when the server refuses the account, or when the pause
/// between two failures has become the longest: the account may have another server by now.
class Uploader : public QThread
{
    Q_OBJECT

public:
    /// A command fails when nothing has come of it for so long.
    explicit Uploader(std::chrono::milliseconds patience = std::chrono::seconds(30),
                      std::chrono::milliseconds longestPause = std::chrono::seconds(30));
    ~Uploader() override;

    /// A file that is under way stays for the next start.
    void Stop() { bRun_ = false; }
    // Not while the thread runs.
    void Restart();
    /// The account has served, and nobody has refused it or named another service.
    bool HasAccount() const { return bRun_ && !bRefused_; }
    /// False when the file is still waiting afterwards through a failure.
    bool UploadFile(const std::wstring& path);

signals:
    void NewMessage(const QString& message);
    void NewTrayMessage(const QString& message);
    void ShowWindow();
    void HideWindow();

protected:
    void run() override;

private:
    /// It changes with every byte that is written.
    struct FileState {
        explicit FileState(const QString& path);
        friend bool operator==(const FileState&, const FileState&) = default;

        qint64 nSize;
        QDateTime changed;
    };

    /// Nobody has written into it since the last pass, nor is about to.
    bool IsAtRest(const std::wstring& path);
    bool Transfer(QFile& file);
    bool RemoveSentFile(QFile& file);
    void ReportFailure(const QString& text);

    std::chrono::milliseconds patience_;
    std::chrono::milliseconds longestPause_;
    UploadFolder folder_;
    std::atomic<bool> bRun_ = true;
    bool bRefused_ = true;
    QString failure_;
    std::map<std::wstring, FileState> states_;
    /// They could not be taken away. A service may charge for each upload, so they don't go again.
    std::map<std::wstring, FileState> sentFiles_;
    /// The window has come for these already.
    std::set<std::wstring> failedFiles_;
};

} // namespace Kiru::Upload
