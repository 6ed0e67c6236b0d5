#include "kiru/service/ownauthority.h"

#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/log.h"

#include <QFile>
#include <QSslCertificate>
#include <QSslConfiguration>

namespace Kiru::Service
{

void TrustOwnAuthority()
{
    QFile file(ApplicationSettings::GetInstance()->ProductionService.CertificateAuthority);
    if (file.fileName().isEmpty())
        return;
    const QByteArray bytes = file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray();
    const QList<QSslCertificate> certificates =
        QSslCertificate::fromData(bytes, bytes.contains("-----BEGIN") ? QSsl::Pem : QSsl::Der);
    if (certificates.isEmpty()) {
        Utils::Log("TrustOwnAuthority no certificate in '%s'", qUtf8Printable(file.fileName()));
        return;
    }
    QSslConfiguration configuration = QSslConfiguration::defaultConfiguration();
    // Naming any authority ends the search among the system's.
    configuration.setCaCertificates(QSslConfiguration::systemCaCertificates() + certificates);
    QSslConfiguration::setDefaultConfiguration(configuration);
}

} // namespace Kiru::Service
