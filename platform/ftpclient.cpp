/*
 * Runs FTP commands and transfers through a single curl handle, whose options outlast each call.
 * ConnectToHost only prepares the address; Login makes the connection, and the later calls need
 * both. Commands go through Send, while the upload and the listing set their own options; all end
 * in Perform, which blocks. Meanwhile the callbacks get the client back as a pointer and leave in
 * its fields what the server said, when something last moved and why a transfer was ended.
 */
#include "platform/ftpclient.h"

#include "platform/system.h"

#include <QIODevice>
#include <QUrl>
#include <curl/curl.h>

#include <charconv>
#include <utility>

namespace Kiru::Platform
{

using Clock = std::chrono::steady_clock;

struct FtpClient::Callbacks {
    static int Progress(void* pClient, curl_off_t, curl_off_t, curl_off_t, curl_off_t nSent)
    {
        FtpClient& client = *static_cast<FtpClient*>(pClient);
        // Here only a change in the number of bytes sent counts as movement; the server's replies
        // count in Answer.
        if (std::exchange(client.nSent_, nSent) != nSent)
            client.lastProgress_ = Clock::now();
        if (!client.goOn_())
            client.reasonToEnd_ = Result::Stopped;
        else if (Clock::now() - client.lastProgress_ > client.patience_)
            client.reasonToEnd_ = Result::TimedOut;
        // Anything but zero makes curl abort. Perform sets the reason to Failed beforehand, so
        // that value means that nothing here has asked for an end.
        return client.reasonToEnd_ != Result::Failed;
    }

    static size_t Answer(char* pLine, size_t, size_t nSize, void* pClient)
    {
        FtpClient& client = *static_cast<FtpClient*>(pClient);
        // The line has no terminating zero, so its length must go along. In "213 1234" the number
        // begins at offset 4, and parsing stops at the line break behind it.
        const std::string_view line(pLine, nSize);
        client.bGreeted_ |= line.starts_with("220");
        // The answer to SIZE.
        long long nFileSize = 0;
        if (line.starts_with("213 ") &&
            std::from_chars(line.data() + 4, line.data() + line.size(), nFileSize).ec == std::errc())
            client.fileSize_ = nFileSize;
        client.lastProgress_ = Clock::now();
        return nSize;
    }

    static long List(const void* pFile, void* pClient, int)
    {
        const auto& file = *static_cast<const curl_fileinfo*>(pFile);
        if (file.flags & CURLFINFOFLAG_KNOWN_SIZE)
            static_cast<FtpClient*>(pClient)->fileSize_ = file.size;
        // The entry in the list is enough; the file itself isn't fetched.
        return CURL_CHUNK_BGN_FUNC_SKIP;
    }

    static size_t Read(char* pBuffer, size_t, size_t nSize, void* pFile)
    {
        const qint64 nRead = static_cast<QIODevice*>(pFile)->read(pBuffer, static_cast<qint64>(nSize));
        // Zero tells curl that the file has ended, so a read error needs a value of its own.
        return nRead < 0 ? CURL_READFUNC_ABORT : static_cast<size_t>(nRead);
    }
};

FtpClient::FtpClient(std::chrono::milliseconds patience, std::function<bool()> goOn)
    : pHandle_(curl_easy_init()), patience_(patience), goOn_(std::move(goOn))
{
    curl_easy_setopt(pHandle_, CURLOPT_PROXY, "");
    curl_easy_setopt(pHandle_, CURLOPT_NOSIGNAL, 1L);
    // Without this curl doesn't call Progress, and neither patience nor goOn could end a transfer.
    curl_easy_setopt(pHandle_, CURLOPT_NOPROGRESS, 0L);
    curl_easy_setopt(pHandle_, CURLOPT_XFERINFOFUNCTION, &Callbacks::Progress);
    curl_easy_setopt(pHandle_, CURLOPT_XFERINFODATA, this);
    curl_easy_setopt(pHandle_, CURLOPT_HEADERFUNCTION, &Callbacks::Answer);
    curl_easy_setopt(pHandle_, CURLOPT_HEADERDATA, this);
    curl_easy_setopt(pHandle_, CURLOPT_READFUNCTION, &Callbacks::Read);
}

FtpClient::~FtpClient()
{
    // The library would say goodbye and wait for an answer that may never come.
    curl_socket_t socket = CURL_SOCKET_BAD;
    // This must come before the cleanup, which closes the socket.
    if (curl_easy_getinfo(pHandle_, CURLINFO_ACTIVESOCKET, &socket) == CURLE_OK && socket != CURL_SOCKET_BAD)
        StopListening(static_cast<qintptr>(socket));
    curl_easy_cleanup(pHandle_);
}

FtpClient::Result FtpClient::Perform(const std::string& url)
{
    // The time between two calls must not count against the patience.
    lastProgress_ = Clock::now();
    reasonToEnd_ = Result::Failed;
    if (!goOn_())
        return Result::Stopped;
    curl_easy_setopt(pHandle_, CURLOPT_URL, url.c_str());
    const CURLcode code = curl_easy_perform(pHandle_);
    if (code == CURLE_OK)
        return Result::Done;
    // Curl has time limits of its own, as for connecting. After an abort by Progress the reason is
    // Stopped or TimedOut; other errors leave it at Failed.
    return code == CURLE_OPERATION_TIMEDOUT ? Result::TimedOut : reasonToEnd_;
}

// The commands run ahead of a transfer that is switched off, so an empty list just connects and
// logs in. Nothing is sent if one of them is refused here.
FtpClient::Result FtpClient::Send(const std::vector<std::string>& commands)
{
    curl_slist* pList = nullptr;
    for (const std::string& command : commands) {
        // A line break in a name would begin another command.
        if (command.find_first_of("\r\n") != std::string::npos) {
            curl_slist_free_all(pList);
            return Result::Failed;
        }
        pList = curl_slist_append(pList, command.c_str());
    }
    curl_easy_setopt(pHandle_, CURLOPT_UPLOAD, 0L);
    curl_easy_setopt(pHandle_, CURLOPT_NOBODY, 1L);
    curl_easy_setopt(pHandle_, CURLOPT_QUOTE, pList);
    const Result result = Perform(url_);
    // Curl keeps the pointer to the list, not a copy. Left in place, it would have the next
    // transfer read freed memory.
    curl_easy_setopt(pHandle_, CURLOPT_QUOTE, nullptr);
    curl_slist_free_all(pList);
    return result;
}

std::string FtpClient::GetUrl(const std::string& name) const
{
    // Encoding keeps the name in one piece: "a#1" becomes "a%231", where a bare # would cut it
    // off.
    return url_ + QUrl::toPercentEncoding(QString::fromStdString(name)).toStdString();
}

FtpClient::Result FtpClient::ConnectToHost(const std::string& host)
{
    // This slash is the path. It stays at the end once the authority is set, and GetUrl puts names
    // directly behind it.
    QUrl url("ftp:/");
    url.setAuthority(QString::fromStdString(host));
    url_ = url.toEncoded(QUrl::RemoveUserInfo).toStdString();
    return url.isValid() && !url.host().isEmpty() ? Result::Done : Result::Failed;
}

FtpClient::Result FtpClient::Login(const std::string& user, const std::string& password)
{
    if ((user + password).find_first_of("\r\n") != std::string::npos)
        return Result::Failed;
    curl_easy_setopt(pHandle_, CURLOPT_USERNAME, user.c_str());
    curl_easy_setopt(pHandle_, CURLOPT_PASSWORD, password.c_str());
    return Send({});
}

FtpClient::Result FtpClient::Remove(const std::string& name)
{
    // With the star the library goes on when the server says no. Otherwise it would hang up, and log in anew
    // for the next command.
    return Send({"*DELE " + name});
}

FtpClient::Result FtpClient::Put(QIODevice& file, const std::string& name)
{
    // Send leaves the body switched off, and an upload needs it.
    curl_easy_setopt(pHandle_, CURLOPT_NOBODY, 0L);
    curl_easy_setopt(pHandle_, CURLOPT_UPLOAD, 1L);
    curl_easy_setopt(pHandle_, CURLOPT_READDATA, &file);
    // The whole size is announced, but reading begins at the current position, so the file must
    // stand at its start.
    curl_easy_setopt(pHandle_, CURLOPT_INFILESIZE_LARGE, static_cast<curl_off_t>(file.size()));
    return Perform(GetUrl(name));
}

std::optional<long long> FtpClient::FindSize(const std::string& name)
{
    fileSize_.reset();
    // As texts, many servers don't count.
    Send({"*TYPE I", "*SIZE " + name});
    if (!fileSize_) {
        // An old server tells it only in the list of its files, of which the library knows the usual forms.
        curl_easy_setopt(pHandle_, CURLOPT_NOBODY, 0L);
        // Curl now lists the folder and calls List for an entry that matches. The result of the
        // transfer doesn't matter, only whether a size was found. The option is taken back so that
        // later calls aren't treated as patterns.
        curl_easy_setopt(pHandle_, CURLOPT_WILDCARDMATCH, 1L);
        curl_easy_setopt(pHandle_, CURLOPT_CHUNK_BGN_FUNCTION, &Callbacks::List);
        curl_easy_setopt(pHandle_, CURLOPT_CHUNK_DATA, this);
        Perform(GetUrl(name));
        curl_easy_setopt(pHandle_, CURLOPT_WILDCARDMATCH, 0L);
    }
    return fileSize_;
}

FtpClient::Result FtpClient::Rename(const std::string& from, const std::string& to)
{
    // Without a star, a refusal of the first command ends the call as Failed and the second isn't
    // sent.
    return Send({"RNFR " + from, "RNTO " + to});
}

FtpClient::Result FtpClient::Close()
{
    return Send({"QUIT"});
}

} // namespace Kiru::Platform
