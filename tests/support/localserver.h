#pragma once

#include <QMap>
#include <QSslCertificate>
#include <QSslConfiguration>
#include <QSslKey>
#include <QTcpServer>
#include <QUrl>

/// A certificate for 127.0.0.1 that nobody trusts, with its key.
struct Identity {
    Identity();

    QSslCertificate certificate;
    QSslKey key;
};

/// Trusts the certificate in all connections made while this lives.
class TrustScope
{
public:
    explicit TrustScope(const QSslCertificate& certificate);
    ~TrustScope();

private:
    QSslConfiguration before_;
};

/// Answers each request with what is set for its path, otherwise with 404.
class HttpServer : public QTcpServer
{
public:
    explicit HttpServer(const Identity* pIdentity = nullptr);

    QUrl Url(const QString& path) const;

    QMap<QString, QByteArray> bodies;
    /// These paths lead elsewhere.
    QMap<QString, QUrl> redirects;
    int nRequests = 0;
    QByteArray lastHeader;
    QByteArray lastBody;
    QByteArray successLine = "200 OK";
    bool bSilent = false;
    /// Bytes left out at the end of each body, as by a broken connection.
    int nMissing = 0;

protected:
    void incomingConnection(qintptr handle) override;

private:
    void Answer(QTcpSocket& socket, const QString& path);

    const Identity* pIdentity_;
};
