/*
 * Speaks SMTP over a QSslSocket as a state machine driven by the server's answers. SendMessage
 * checks the addresses and connects; from then on readyRead compares each reply with the code
 * awaited in state_ and sends the next line. After STARTTLS it is the encrypted signal, not a
 * reply, that moves things on. A wrong code ends the attempt through Close. One object serves one
 * attempt: Close cuts the connections made in the constructor, and state_ isn't set back.
 */
#include "kiru/utils/network/emailiutils.h"

#include "kiru/utils/trace.h"

#include <QMessageBox>
#include <QRegularExpression>

namespace Kiru::Utils
{

namespace
{

/// As it goes over the line: a line that begins with a dot gets another one, since a lone dot ends the
/// message.
QByteArray ToWire(const QString& message)
{
    // The extra line end in front lets a dot in the very first line be doubled too; it is two
    // bytes long by the end, and mid(2) drops it.
    QByteArray wire = '\n' + message.toUtf8().replace("\r\n", "\n");
    wire.replace("\n.", "\n..").replace("\n", "\r\n");
    return wire.mid(2);
}

} // namespace

EmailIUtils::EmailIUtils(const QString& user, const QString& password, int nTlsTimeout)
    : user_(user.toUtf8()), password_(password.toUtf8())
{
    connect(&socket_, &QSslSocket::readyRead, this, &EmailIUtils::readyRead);
    connect(&socket_, &QSslSocket::connected, this, &EmailIUtils::connected);
    connect(&socket_, &QSslSocket::disconnected, this, &EmailIUtils::disconnected);
    connect(&socket_, &QSslSocket::errorOccurred, this, &EmailIUtils::errorReceived);
    connect(&socket_, &QSslSocket::stateChanged, this, &EmailIUtils::stateChanged);
    connect(&socket_, &QSslSocket::encrypted, this, [this] {
        tlsTimer_.stop();
        // The server forgets the first greeting once encryption begins, so it is sent anew.
        Send(SecureHello, "EHLO localhost");
    });
    tlsTimer_.setSingleShot(true);
    tlsTimer_.setInterval(nTlsTimeout);
    connect(&tlsTimer_, &QTimer::timeout, this, &EmailIUtils::Fail);
}

EmailIUtils::~EmailIUtils()
{
    Close(); // the socket's last signals would find half an object
}

bool EmailIUtils::SendMessage(const QString& host, quint16 nPort, const QString& sender,
                              const QString& recipient, const QString& message)
{
    // Line ends in an address would be commands to the server.
    static const QRegularExpression address(QStringLiteral("\\A[^\\s<>]+@[^\\s<>]+\\z"));
    if (!address.match(sender).hasMatch() || !address.match(recipient).hasMatch())
        return false;
    sender_ = sender.toUtf8();
    recipient_ = recipient.toUtf8();
    message_ = ToWire(message);
    // Returns at once; the talk begins when the server's 220 arrives with state_ at Nothing.
    socket_.connectToHost(host, nPort);
    return true;
}

void EmailIUtils::readyRead()
{
    // The message was accepted before QUIT went out, so whatever comes now just ends the
    // connection.
    if (state_ == Quit) {
        Close();
        return;
    }
    // A reply may take several lines, "250-" in all but the last, and arrive in several pieces.
    QByteArray line;
    do {
        // Lines read so far stay in response_, and the next readyRead goes on from there.
        if (!socket_.canReadLine())
            return;
        line = socket_.readLine();
        response_ += line;
    } while (line.mid(3, 1) == "-");
    const QByteArray code = line.left(3);
    qCDebug(Trace) << code << response_;

    // Indexed by State, from Nothing to Message, so a change in that enum has to be made here too.
    // After DATA, state_ is 9 and 354 is due.
    static constexpr const char* AwaitedCodes[] = {"220", "250", "220", "250", "334", "334",
                                                   "235", "250", "250", "354", "250"};
    if (code != AwaitedCodes[state_]) {
        // Comes first, since exec runs an event loop in which the socket could call readyRead
        // again.
        Close();
        QMessageBox box(QMessageBox::Warning, tr("Qt Simple SMTP client"),
                        tr("Unexpected reply from SMTP server:\n\n") + response_, QMessageBox::Ok);
        box.setTextFormat(Qt::PlainText); // the server's words, not ours
        box.exec();
        emit status(tr("Failed to send message"));
        return;
    }
    response_.clear();

    switch (state_) {
    case Nothing:
        Send(Hello, "EHLO localhost");
        break;
    case Hello:
        Send(StartTls, "STARTTLS");
        break;
    case StartTls:
        // What came along before the encryption may be anybody's and must not pass for an answer inside it.
        if (socket_.bytesAvailable() > 0) {
            Fail();
            break;
        }
        // Runs until the encrypted signal stops it; state_ stays StartTls meanwhile.
        tlsTimer_.start();
        socket_.startClientEncryption();
        break;
    case SecureHello:
        Send(LogIn, "AUTH LOGIN");
        break;
    case LogIn:
        // AUTH LOGIN asks for the name and then the password, each in Base64.
        Send(User, user_.toBase64());
        break;
    case User:
        Send(Password, password_.toBase64());
        break;
    case Password:
        Send(Sender, "MAIL FROM:<" + sender_ + ">");
        break;
    case Sender:
        Send(Recipient, "RCPT TO:<" + recipient_ + ">");
        break;
    case Recipient:
        Send(Data, "DATA");
        break;
    case Data:
        // Send adds the last line end, which completes the lone dot that closes the message.
        Send(Message, message_ + "\r\n.");
        break;
    case Message:
        Send(Quit, "QUIT");
        emit status(tr("Message sent"));
        break;
    case Quit:
        break;
    }
}

void EmailIUtils::Send(State next, const QByteArray& line)
{
    state_ = next;
    socket_.write(line + "\r\n");
}

void EmailIUtils::Fail()
{
    qCDebug(Trace) << socket_.errorString();
    Close();
    emit status(tr("Failed to send message"));
}

void EmailIUtils::Close()
{
    tlsTimer_.stop();
    // Done before close, so that the signals of closing no longer reach this object.
    socket_.disconnect(this);
    socket_.close();
}

void EmailIUtils::connected()
{
    qCDebug(Trace) << "Connected ";
}

void EmailIUtils::disconnected()
{
    qCDebug(Trace) << "disconneted";
    qCDebug(Trace) << "error " << socket_.errorString();
}

void EmailIUtils::errorReceived(QAbstractSocket::SocketError error)
{
    qCDebug(Trace) << "error " << error;
    // A failed handshake is reported now rather than when the timer runs out.
    if (tlsTimer_.isActive())
        Fail();
}

void EmailIUtils::stateChanged(QAbstractSocket::SocketState state)
{
    qCDebug(Trace) << "stateChanged " << state;
}

} // namespace Kiru::Utils
