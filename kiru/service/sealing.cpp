#include "kiru/service/sealing.h"

#include <QFile>
#include <openssl/decoder.h>
#include <openssl/err.h>
#include <openssl/evp.h>
#include <openssl/rand.h>
#include <openssl/rsa.h>

#include <algorithm>

namespace Kiru::Service
{

namespace
{

constexpr int AesBlock = 16;
/// The key, then the vector.
constexpr int SecretSize = 2 * AesBlock;
constexpr int RsaBlock = 256;

template <typename T>
auto Own(T* p, void (*release)(T*))
{
    return std::unique_ptr<T, void (*)(T*)>(p, release);
}

const unsigned char* In(const QByteArray& bytes)
{
    return reinterpret_cast<const unsigned char*>(bytes.constData());
}

unsigned char* Out(QByteArray& bytes)
{
    return reinterpret_cast<unsigned char*>(bytes.data());
}

/// Empty on failure.
QByteArray ApplyRsa(const QByteArray& data, const RsaKey& key, bool bEncrypt)
{
    if (!key)
        return {};
    const auto pContext = Own(EVP_PKEY_CTX_new(key.get(), nullptr), EVP_PKEY_CTX_free);
    const auto begin = bEncrypt ? EVP_PKEY_encrypt_init : EVP_PKEY_decrypt_init;
    const auto apply = bEncrypt ? EVP_PKEY_encrypt : EVP_PKEY_decrypt;
    QByteArray result(EVP_PKEY_get_size(key.get()), '\0');
    size_t nSize = result.size();
    if (pContext && begin(pContext.get()) > 0 &&
        EVP_PKEY_CTX_set_rsa_padding(pContext.get(), RSA_PKCS1_PADDING) > 0 &&
        apply(pContext.get(), Out(result), &nSize, In(data), data.size()) > 0)
        return result.left(static_cast<int>(nSize));
    // Qt would take what is left in the queue for an error of its next connection.
    ERR_clear_error();
    return {};
}

/// Encrypting pads; decrypting wants whole blocks and leaves the padding on.
std::optional<QByteArray> ApplyAes(const QByteArray& data, const QByteArray& secret, bool bEncrypt)
{
    const auto pContext = Own(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
    QByteArray result(data.size() + AesBlock, '\0');
    int nSize = 0;
    int nRest = 0;
    if (pContext &&
        EVP_CipherInit_ex(pContext.get(), EVP_aes_128_cbc(), nullptr, In(secret), In(secret) + AesBlock,
                          bEncrypt) &&
        EVP_CIPHER_CTX_set_padding(pContext.get(), bEncrypt) &&
        EVP_CipherUpdate(pContext.get(), Out(result), &nSize, In(data), data.size()) &&
        EVP_CipherFinal_ex(pContext.get(), Out(result) + nSize, &nRest))
        return result.left(nSize + nRest);
    ERR_clear_error();
    return std::nullopt;
}

QByteArray UpToZero(const QByteArray& bytes)
{
    return bytes.constData();
}

} // namespace

RsaKey ReadRsaKey(const QString& path)
{
    constexpr qint64 LongestKeyFile = 1 << 16;
    QFile file(path);
    if (path.isEmpty() || !file.open(QIODevice::ReadOnly))
        return nullptr;
    const QByteArray bytes = file.read(LongestKeyFile);
    EVP_PKEY* pKey = nullptr;
    const auto pDecoder =
        Own(OSSL_DECODER_CTX_new_for_pkey(&pKey, nullptr, nullptr, "RSA", 0, nullptr, nullptr),
            OSSL_DECODER_CTX_free);
    const unsigned char* pData = In(bytes);
    size_t nSize = bytes.size();
    if (pDecoder)
        OSSL_DECODER_from_data(pDecoder.get(), &pData, &nSize);
    ERR_clear_error();
    return pKey ? RsaKey(pKey, EVP_PKEY_free) : nullptr;
}

QByteArray SealRequest(const QByteArray& payload, const RsaKey& key)
{
    QByteArray secret(SecretSize, '\0');
    if (payload.isEmpty() || RAND_bytes(Out(secret), SecretSize) != 1)
        return {};
    const QByteArray sealedSecret = ApplyRsa(secret, key, true);
    const std::optional<QByteArray> sealed = ApplyAes(payload, secret, true);
    return sealed && sealedSecret.size() == RsaBlock ? (sealedSecret + *sealed).toBase64() : QByteArray();
}

std::optional<QByteArray> OpenReply(const QByteArray& reply, const RsaKey& key)
{
    const QByteArray data = QByteArray::fromBase64(reply);
    if (data.size() < RsaBlock)
        return std::nullopt;
    const QByteArray secret = ApplyRsa(data.left(RsaBlock), key, false);
    if (secret.size() != SecretSize)
        return std::nullopt;
    const auto text = ApplyAes(QByteArray::fromBase64(UpToZero(data.mid(RsaBlock))), secret, false);
    return text ? std::optional(UpToZero(*text)) : std::nullopt;
}

QByteArray MakeField(const QString& value)
{
    const QString kept = value.left(99);
    return QByteArray::number(kept.size()).rightJustified(2, '0') + kept.toUtf8();
}

QByteArray TakeField(QByteArray& text)
{
    if (text.size() < 2)
        return {};
    const int nLength = std::max(0, std::atoi(text.left(2).constData()));
    const QByteArray field = text.mid(2, nLength);
    text.remove(0, 2 + nLength);
    return field;
}

} // namespace Kiru::Service
