/*
 * Plays the web service, the update server and an FTP server, and runs programs against them.
 * PlayedService points the settings at its local server, which then gives prepared answers;
 * accounts and requests are sealed with two RSA key pairs through the openssl command. The FTP
 * server is a Python script in a child process: its first line of output is its port, and those
 * after it are the commands it gets. RunningProgram owns such a child and ends it.
 */
#include "tests/support/playedservice.h"

#include "kiru/settings/applicationsettings.h"
#include "tests/support/system.h"

#include <QCoreApplication>
#include <QDir>
#include <QRegularExpression>
#include <QWidget>
#include <gtest/gtest.h>

namespace Kiru::Fixtures
{

namespace
{

// The query is part of the key, since HttpServer looks up the request's target as it stands.
constexpr char ServicePath[] = "/ws/HarrowApi?wsdl";

QByteArray OpenSsl(const QStringList& arguments, const QByteArray& input = {})
{
    QProcess process;
    process.start("openssl", arguments);
    process.write(input);
    // openssl reads its input to the end, so without this it would wait for more.
    process.closeWriteChannel();
    EXPECT_TRUE(process.waitForFinished(120000) && process.exitCode() == 0)
        << process.readAllStandardError().constData();
    return process.readAllStandardOutput();
}

// The secret has 32 bytes: the first 16 are the key, the others the initialization vector.
QByteArray ApplyAes(const QString& direction, const QByteArray& secret, const QByteArray& input)
{
    return OpenSsl(
        {"enc", direction, "-aes-128-cbc", "-K", secret.left(16).toHex(), "-iv", secret.mid(16).toHex()},
        input);
}

/// Two pairs, made once: "request.pem" and "reply.pem", and the halves that the programs get, as DER.
QString GetKey(const QString& name)
{
    static const QTemporaryDir folder;
    // The folder lasts until the program ends, so the slow making of keys happens once. The first
    // file stands for all four.
    if (!QFile::exists(folder.filePath("request.pem"))) {
        const QString request = folder.filePath("request"), reply = folder.filePath("reply");
        OpenSsl({"genrsa", "-out", request + ".pem", "2048"});
        OpenSsl({"genrsa", "-out", reply + ".pem", "2048"});
        OpenSsl({"rsa", "-in", request + ".pem", "-pubout", "-outform", "DER", "-out", request + ".der"});
        OpenSsl({"rsa", "-in", reply + ".pem", "-traditional", "-outform", "DER", "-out", reply + ".der"});
    }
    return folder.filePath(name);
}

// After "-c" come the folder, port, rate, relayed bytes, room and age, as argv[1] to argv[6]. With
// 1000 relayed bytes and 600 already in the file, a block of 700 is cut to 400. The room is
// compared with the sum of all files in the folder after each write, so the block that goes beyond
// it is already on the disk when the error is raised.
constexpr char FtpScript[] = R"(
import errno, os, sys
from pyftpdlib.authorizers import DummyAuthorizer
from pyftpdlib.filesystems import AbstractedFS
from pyftpdlib.handlers import FTPHandler, ThrottledDTPHandler
from pyftpdlib.servers import FTPServer
relayed, room = int(sys.argv[4]), int(sys.argv[5])
class File:
    def __init__(self, file):
        self.file, self.name = file, file.name
    def __getattr__(self, name):
        return getattr(self.file, name)
    def write(self, data):
        self.file.write(data[:max(relayed - self.file.tell(), 0)] if relayed else data)
        self.file.flush()
        if room and sum(entry.stat().st_size for entry in os.scandir(sys.argv[1])) > room:
            raise OSError(errno.ENOSPC, 'No space left on device')
class FileSystem(AbstractedFS):
    def open(self, name, mode):
        file = super().open(name, mode)
        return File(file) if 'w' in mode else file
class Handler(FTPHandler):
    authorizer = DummyAuthorizer()
    auth_failed_timeout = 0
    abstracted_fs = FileSystem
    def pre_process_command(self, line, command, argument):
        if command in ('USER', 'DELE', 'STOR', 'RNFR', 'RNTO'):
            print(line, flush=True)
        super().pre_process_command(line, command, argument)
Handler.authorizer.add_user('lab', 'secret', sys.argv[1], perm='elrdfw')
if int(sys.argv[6]):
    Handler.proto_cmds = {name: Handler.proto_cmds[name] for name in Handler.proto_cmds if name not in ('SIZE', 'MLST', 'MLSD')}
if int(sys.argv[3]):
    ThrottledDTPHandler.read_limit = int(sys.argv[3])
    Handler.dtp_handler = ThrottledDTPHandler
server = FTPServer(('127.0.0.1', int(sys.argv[2])), Handler)
print(server.address[1], flush=True)
server.serve_forever()
)";

} // namespace

// The members are ready here, so the server already listens and its URLs carry the real port.
PlayedService::PlayedService()
{
    WriteFile(folder_.filePath("authority.pem"), identity.certificate.toPem());
    ApplicationSettings::CreateFolders();
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    pSettings->ProductionService = {server.Url(ServicePath).toString(),
                                    GetKey("request.der"),
                                    GetKey("reply.der"),
                                    folder_.filePath("authority.pem"),
                                    server.Url("/version.txt").toString(),
                                    server.Url("/velmora/").toString(),
                                    {}};
    // Programs started by a test read the settings from the file, not from this process.
    pSettings->Save();
}

// Leaves an empty service behind, not the one set before.
PlayedService::~PlayedService()
{
    ApplicationSettings::GetInstance()->ProductionService = {};
    ApplicationSettings::GetInstance()->Save();
}

void PlayedService::Answer(const QByteArray& body)
{
    server.bodies[ServicePath] = body;
}

// The value goes in unescaped, so it has to be valid inside an XML element.
void PlayedService::Return(const QByteArray& operation, const QByteArray& value)
{
    Answer(R"(<?xml version="1.0" encoding="UTF-8"?><SOAP-ENV:Envelope xmlns:SOAP-ENV="e" xmlns:ns1="n">)"
           "<SOAP-ENV:Body><ns1:" +
           operation + "Response><return>" + value + "</return></ns1:" + operation +
           "Response></SOAP-ENV:Body></SOAP-ENV:Envelope>");
}

// A fresh secret, encrypted to 256 bytes with the reply pair, stands before the fields, which are
// encrypted with that secret and put in base64. Both together are put in base64 once more.
QByteArray PlayedService::SealAccount(const QByteArray& fields) const
{
    const QByteArray secret = OpenSsl({"rand", "32"});
    return (OpenSsl({"pkeyutl", "-encrypt", "-inkey", GetKey("reply.pem")}, secret) +
            ApplyAes("-e", secret, fields).toBase64())
        .toBase64();
}

void PlayedService::GiveAccount(const QByteArray& host, const QByteArray& user, const QByteArray& password)
{
    QByteArray fields;
    // "host" becomes "04host". The length has two digits, so a field must stay below 100 bytes.
    for (const QByteArray& field : {host, user, password})
        fields += QByteArray::number(field.size()).rightJustified(2, '0') + field;
    Return("ftp", SealAccount(fields));
}

QByteArray PlayedService::OpenLastRequest(QByteArray* pSecret) const
{
    const QRegularExpression element("<encryptedData>(.*)</encryptedData>");
    const QByteArray data = QByteArray::fromBase64(element.match(server.lastBody).captured(1).toLatin1());
    // A 2048-bit RSA key gives blocks of 256 bytes, so the secret ends there. What follows is raw
    // AES data, without the inner base64 that SealAccount() adds.
    const QByteArray secret =
        OpenSsl({"pkeyutl", "-decrypt", "-inkey", GetKey("request.pem")}, data.left(256));
    if (pSecret)
        *pSecret = secret;
    return ApplyAes("-d", secret, data.mid(256));
}

RunningProgram::RunningProgram(const QString& path, const QStringList& arguments)
{
    start(path, arguments);
    EXPECT_TRUE(waitForStarted()) << path.toStdString();
}

QString RunningProgram::GetOwn(const QString& name)
{
    return QCoreApplication::applicationDirPath() + "/../bin/" + name;
}

void RunningProgram::Kill()
{
    // Lets QProcess notice an end that has already come, without waiting for one.
    waitForFinished(0);
    // Only the first call checks: after it, a crash exit may come from the kill() below, and the
    // destructor calls this again.
    if (!std::exchange(bKilled_, true) && state() == NotRunning && exitStatus() == CrashExit)
        qFatal("%s was ended by a signal", qPrintable(program()));
    kill();
    waitForFinished();
}

// Call Kill() before starting again: the new process is started before the old one is let go, and
// both want the same port.
void FtpServer::Start(const FtpLimits& limits)
{
    QStringList arguments{"-c", FtpScript, folder_.path()};
    // The order must be that of argv in the script. Port 0 at the first start lets the system
    // choose; the number read below is used from then on.
    for (const int nNumber :
         {nPort_, limits.nBytesPerSecond, limits.nRelayedBytes, limits.nRoom, int{limits.bOld}})
        arguments << QString::number(nNumber);
    pProcess_ = std::make_unique<RunningProgram>("/usr/bin/python3", arguments);
    // Waits for the line with the port. If the script ends without one, the loop ends too, the
    // port becomes 0 and the check shows the script's errors.
    while (!pProcess_->canReadLine() && pProcess_->waitForReadyRead()) {
    }
    nPort_ = pProcess_->readLine().trimmed().toInt();
    EXPECT_NE(nPort_, 0) << pProcess_->readAllStandardError().constData();
}

void FtpServer::Freeze()
{
    // Without the namespace, the name would mean this method.
    Fixtures::Freeze(pProcess_->processId());
}

QStringList FtpServer::GetFiles() const
{
    return QDir(folder_.path()).entryList(QDir::Files);
}

QStringList FtpServer::TakeCommands()
{
    // Gives lines still on their way up to 100 milliseconds. Reading takes them out, so the next
    // call gets only newer ones.
    pProcess_->waitForReadyRead(100);
    return QString(pProcess_->readAllStandardOutput()).split('\n', Qt::SkipEmptyParts);
}

} // namespace Kiru::Fixtures
