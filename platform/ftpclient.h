#pragma once

#include <chrono>
#include <functional>
#include <optional>
#include <string>
#include <vector>

class QIODevice;

namespace Kiru::Platform
{

/// Plain FTP over one connection. Every call waits for its end; names are relative to the folder of the
/// login.
class FtpClient
{
public:
    enum class Result { Done, Failed, TimedOut, Stopped };

    /// A call gives up when nothing has happened for so long, or as soon as goOn, which it asks at least once
    /// a second, says no.
    FtpClient(std::chrono::milliseconds patience, std::function<bool()> goOn);
    /// Drops a connection that is still open.
    ~FtpClient();
    FtpClient(const FtpClient&) = delete;
    FtpClient& operator=(const FtpClient&) = delete;

    /// The host may carry a port. The connection itself is made with the login.
    Result ConnectToHost(const std::string& host);
    Result Login(const std::string& user, const std::string& password);
    /// Tells a login that failed from a server that wasn't reached.
    bool HasServerGreeted() const { return bGreeted_; }
    /// Done also when the server has no such file or keeps it.
    Result Remove(const std::string& name);
    /// In binary, piece by piece from the open file.
    Result Put(QIODevice& file, const std::string& name);
    /// None when the server doesn't tell.
    std::optional<long long> FindSize(const std::string& name);
    Result Rename(const std::string& from, const std::string& to);
    Result Close();

private:
    struct Callbacks;

    Result Send(const std::vector<std::string>& commands);
    Result Perform(const std::string& url);
    std::string GetUrl(const std::string& name) const;

    void* pHandle_;
    std::chrono::milliseconds patience_;
    std::function<bool()> goOn_;
    std::string url_;
    bool bGreeted_ = false;
    std::optional<long long> fileSize_;
    std::chrono::steady_clock::time_point lastProgress_;
    long long nSent_ = 0;
    Result reasonToEnd_ = Result::Failed;
};

} // namespace Kiru::Platform
