#include "tests/utils/localserver.h"

#include <QFile>
#include <QProcess>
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
    EXPECT_TRUE(listen(QHostAddress::LocalHost));
}

QUrl HttpServer::Url(const QString& path) const
{
    return QStringLiteral("%1://127.0.0.1:%2%3")
        .arg(pIdentity_ ? "https" : "http")
        .arg(serverPort())
        .arg(path);
}

void HttpServer::incomingConnection(qintptr handle)
{
    auto* pSocket = new QSslSocket(this);
    pSocket->setSocketDescriptor(handle);
    connect(pSocket, &QSslSocket::readyRead, this, [this, pSocket] {
        if (!pSocket->peek(10'000).endsWith("\r\n\r\n"))
            return;
        ++nRequests;
        const QString path = pSocket->readAll().split(' ').value(1);
        const QByteArray body = bodies.value(path);
        pSocket->write(bodies.contains(path) ? "HTTP/1.1 200 OK\r\n" : "HTTP/1.1 404 Not Found\r\n");
        pSocket->write("Connection: close\r\nContent-Length: " + QByteArray::number(body.size()) +
                       "\r\n\r\n");
        pSocket->write(body.chopped(qMin(nMissing, body.size())));
        pSocket->disconnectFromHost();
    });
    if (pIdentity_) {
        pSocket->setLocalCertificate(pIdentity_->certificate);
        pSocket->setPrivateKey(pIdentity_->key);
        pSocket->startServerEncryption();
    }
}
