#pragma once

#include <QObject>
#include <QSslSocket>
#include <QTimer>

namespace Kiru::Utils
{

/// Sends one message through a mail server: TLS first, then the log-in, then the message.
class EmailIUtils : public QObject
{
    Q_OBJECT

public:
    EmailIUtils(const QString& user, const QString& password, int nTlsTimeout);
    ~EmailIUtils() override;

    /// The message is whole: header lines, an empty line and the text. False when an address is none; how it
    /// went on is told by status.
    bool SendMessage(const QString& host, quint16 nPort, const QString& sender, const QString& recipient,
                     const QString& message);

signals:
    void status(const QString& text);

private slots:
    void stateChanged(QAbstractSocket::SocketState state);
    void errorReceived(QAbstractSocket::SocketError error);
    void disconnected();
    void connected();
    void readyRead();

private:
    /// Named after what was sent last, whose answer is awaited.
    enum State {
        Nothing,
        Hello,
        StartTls,
        SecureHello,
        LogIn,
        User,
        Password,
        Sender,
        Recipient,
        Data,
        Message,
        Quit
    };

    void Send(State next, const QByteArray& line);
    void Fail();
    void Close();

    State state_ = Nothing;
    QTimer tlsTimer_;
    QByteArray message_;
    QSslSocket socket_;
    QByteArray sender_;
    QByteArray recipient_;
    QByteArray response_;
    QByteArray user_;
    QByteArray password_;
};

} // namespace Kiru::Utils
