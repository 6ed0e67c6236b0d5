#pragma once

#include <QByteArray>
#include <QString>

#include <memory>
#include <optional>

struct evp_pkey_st;

/// How the installation's identity travels to the web service and the FTP account back: under a one-time AES
/// key, which travels under RSA.
namespace Kiru::Service
{

using RsaKey = std::shared_ptr<evp_pkey_st>;

/// Public or private, from a file in DER or PEM form; null when it holds none.
RsaKey ReadRsaKey(const QString& path);

/// Base64 of the RSA block and the encrypted payload; empty on failure.
QByteArray SealRequest(const QByteArray& payload, const RsaKey& key);
/// The text up to its first zero, with its padding.
std::optional<QByteArray> OpenReply(const QByteArray& reply, const RsaKey& key);

/// The length in two digits and the value, of which at most 99 characters go.
QByteArray MakeField(const QString& value);
/// Takes the first field off the text.
QByteArray TakeField(QByteArray& text);

} // namespace Kiru::Service
