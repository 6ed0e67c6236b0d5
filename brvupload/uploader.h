#pragma once

#include <QThread>

#include <atomic>
#include <chrono>
#include <list>
#include <set>
#include <string>

class QFile;

namespace Kiru::Upload
{

/// The thread that empties the upload folder onto the FTP server of the account. A file goes under a
/// temporary name and gets its own when it is whole; only then is it deleted here.
class Uploader : public QThread
{
    Q_OBJECT

public:
    /// A command fails when nothing has come of it for so long.
    explicit Uploader(std::chrono::milliseconds patience = std::chrono::seconds(30));
    ~Uploader() override;

    /// A file that is under way stays for the next start.
    void Stop() { bRun_ = false; }
    /// In the order in which they are sent.
    std::list<std::wstring> ListWaitingFiles() const;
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
    bool Transfer(QFile& file);
    bool RemoveSentFile(QFile& file);

    std::chrono::milliseconds patience_;
    std::wstring folder_;
    std::atomic<bool> bRun_ = true;
    /// The window has come for these already.
    std::set<std::wstring> failedFiles_;
};

} // namespace Kiru::Upload
