#pragma once

#include "tests/support/fixtures/files.h"
#include "tests/support/keeppicture.h"
#include "tests/support/localserver.h"

#include <QProcess>
#include <QTemporaryDir>

class QWidget;

namespace Kiru::Fixtures
{

/// The maker's web service and update server on this machine. While it lives, the settings and their file
/// name it, and this program trusts it. All its cryptography is that of the openssl command.
class PlayedService
{
public:
    PlayedService();
    ~PlayedService();

    void Answer(const QByteArray& body);
    /// In the envelope of the operation.
    void Return(const QByteArray& operation, const QByteArray& value);
    /// The three fields with their lengths, as in "04host02ab03xyz".
    QByteArray SealAccount(const QByteArray& fields) const;
    void GiveAccount(const QByteArray& host, const QByteArray& user, const QByteArray& password);
    /// What the last request for an account has said, and under which key and vector.
    QByteArray OpenLastRequest(QByteArray* pSecret = nullptr) const;

    const Identity identity;
    HttpServer server{&identity};

private:
    QTemporaryDir folder_;
    TrustScope trust_{identity.certificate};
};

/// One of our programs, or any other; it doesn't outlive the test. Where it was ended by a signal that isn't
/// ours, so is the test program.
class RunningProgram : public QProcess
{
public:
    explicit RunningProgram(const QString& path, const QStringList& arguments = {});
    ~RunningProgram() override { Kill(); }

    static QString GetOwn(const QString& name);
    void Kill();

private:
    bool bKilled_ = false;
};

/// 0 is no limit.
struct FtpLimits {
    int nBytesPerSecond = 0;
    /// What a relay lets through of each file before it drops the data connection.
    int nRelayedBytes = 0;
    /// On the server's disk.
    int nRoom = 0;
    /// It knows only the commands of the first FTP servers.
    bool bOld = false;
};

/// A real FTP server for the user "lab" with the password "secret".
class FtpServer
{
public:
    FtpServer() { Start({}); }

    /// Again on the same port, with the same files.
    void Start(const FtpLimits& limits);
    void Kill() { pProcess_.reset(); }
    void Freeze();
    QByteArray GetHost() const { return "127.0.0.1:" + QByteArray::number(nPort_); }
    QString GetPath(const QString& name) const { return folder_.filePath(name); }
    QStringList GetFiles() const;
    /// Logins and those that change files, since the last call, as in "STOR a.upload".
    QStringList TakeCommands();

private:
    QTemporaryDir folder_;
    int nPort_ = 0;
    std::unique_ptr<RunningProgram> pProcess_;
};

} // namespace Kiru::Fixtures
