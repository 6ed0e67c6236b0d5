#pragma once

#include <QList>
#include <QNetworkAccessManager>
#include <QObject>
#include <QUrl>

#include <chrono>

class QNetworkReply;
class QSslError;
class QWidget;

namespace Kiru::Utils
{

/// Asks the maker's server for a newer version: at start-up and then again and again. When there is one it
/// starts the updater program and says so. That ends the checking until the next start, as any network error
/// does.
class Updater : public QObject
{
    Q_OBJECT

public:
    /// The message stands before the window and goes with it.
    explicit Updater(const QUrl& versionFile, std::chrono::milliseconds interval = std::chrono::minutes(1),
                     QWidget* pWindow = nullptr);

public slots:
    void IsNeverVersionOnServer();

private slots:
    void GetFileVersionFinished(QNetworkReply* pReply);
    void onSslErrors(QNetworkReply* pReply, const QList<QSslError>& errors);

private:
    QNetworkAccessManager manager_;
    QUrl versionFile_;
    std::chrono::milliseconds interval_;
    QWidget* pWindow_;
};

} // namespace Kiru::Utils
