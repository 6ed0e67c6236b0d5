/*
 * Plays a web server on this machine, with TLS if it is given an Identity. A request is gathered
 * until it is whole, then counted, stored and answered from the maps by its path. The server keeps
 * a plain pointer to the Identity, which must outlive it. TrustScope changes the default TLS
 * configuration of the whole process and puts the earlier one back, so scopes have to end in
 * reverse order.
 */
#include "tests/support/localserver.h"

#include <QFile>
#include <QProcess>
#include <QRegularExpression>
#include <QSslSocket>
#include <QTemporaryDir>
#include <gtest/gtest.h>

Identity::Identity()
{
    const QTemporaryDir folder;
    const QString keyName = folder.filePath("key.pem"), certificateName = folder.filePath("certificate.pem");
    QProcess openssl;
    openssl.start("openssl", {"req", "-x509", "-newkey", "ec", "-pkeyopt", "ec_paramgen_curve:prime256v1",
                              "-nodes", "-subj", "/CN=127.0.0.1", "-addext", "subjectAltName=IP:127.0.0.1",
                              "-keyout", keyName, "-out", certificateName});
    EXPECT_TRUE(openssl.waitForFinished() && openssl.exitCode() == 0);
    // Without a file this is a null certificate, not an access beyond the list.
    certificate = QSslCertificate::fromPath(certificateName).value(0);
    QFile file(keyName);
    if (file.open(QIODevice::ReadOnly))
        key = QSslKey(&file, QSsl::Ec);
}

TrustScope::TrustScope(const QSslCertificate& certificate)
    : before_(QSslConfiguration::defaultConfiguration())
{
    QSslConfiguration configuration = before_;
    configuration.addCaCertificate(certificate);
    QSslConfiguration::setDefaultConfiguration(configuration);
}

TrustScope::~TrustScope()
{
    QSslConfiguration::setDefaultConfiguration(before_);
}

HttpServer::HttpServer(const Identity* pIdentity) : pIdentity_(pIdentity)
{
    // No port is given, so the system picks a free one, which Url() asks for.
    EXPECT_TRUE(listen(QHostAddress::LocalHost));
}

QUrl HttpServer::Url(const QString& path) const
{
    return QStringLiteral("%1://127.0.0.1:%2%3")
        .arg(pIdentity_ ? "https" : "http")
        .arg(serverPort())
        .arg(path);
}

void HttpServer::Answer(QTcpSocket& socket, const QString& path)
{
    const QByteArray body = bodies.value(path);
    // A redirect goes before a body set for the same path, and the body is still sent with it.
    if (redirects.contains(path))
        socket.write("HTTP/1.1 307 Moved\r\nLocation: " + redirects[path].toEncoded());
    else
        socket.write("HTTP/1.1 " + (bodies.contains(path) ? successLine : "404 Not Found"));
    // The first line break ends the status or Location line written above.
    socket.write("\r\nConnection: close\r\nContent-Length: " + QByteArray::number(body.size()) + "\r\n\r\n");
    // The header still tells the full size: of 10 bytes with nMissing = 3, 7 are sent. qMin()
    // keeps the cut within a shorter body.
    socket.write(body.chopped(qMin(nMissing, body.size())));
    socket.disconnectFromHost();
}

void HttpServer::incomingConnection(qintptr handle)
{
    auto* pSocket = new QSslSocket(this);
    pSocket->setSocketDescriptor(handle);
    connect(pSocket, &QSslSocket::readyRead, this, [this, pSocket] {
        // Peeking leaves the bytes in place, so each signal sees the request from its start.
        const QByteArray request = pSocket->peek(pSocket->bytesAvailable());
        const int nEnd = request.indexOf("\r\n\r\n");
        const QString length =
            QRegularExpression("Content-Length: (\\d+)").match(request.left(nEnd)).captured(1);
        // With the blank line at 196 and a length of 50, it waits for 250 bytes. Without a length
        // header, 0 is taken.
        if (nEnd < 0 || request.size() < nEnd + 4 + length.toInt())
            return;
        ++nRequests;
        lastHeader = pSocket->read(nEnd + 4);
        lastBody = pSocket->readAll();
        if (!bSilent)
            Answer(*pSocket, lastHeader.split(' ').value(1));
    });
    if (pIdentity_) {
        pSocket->setLocalCertificate(pIdentity_->certificate);
        pSocket->setPrivateKey(pIdentity_->key);
        pSocket->startServerEncryption();
    }
}
