/*
 * Feeds numbers and raw bytes to Qt's MD5. Integers, and floats turned into integers, collect in
 * pending_ and reach the hash in blocks; raw bytes go to it directly, but only after Flush, so the
 * digest depends on the order of the calls and not on where a block ends.
 */
#include "kiru/math/md5.h"

#include <QtEndian>

#include <algorithm>
#include <limits>

namespace Kiru::Math
{

void MD5::Update(const uint8_t* data, uint32_t length)
{
    Flush();
    // Qt counts in int.
    constexpr uint32_t Most = std::numeric_limits<int>::max();
    while (length > 0) {
        const uint32_t part = std::min(length, Most);
        hash_.addData(reinterpret_cast<const char*>(data), static_cast<int>(part));
        data += part;
        length -= part;
    }
}

void MD5::UpdateByte(uint8_t b)
{
    Update(&b, 1);
}

void MD5::UpdateInt(int v)
{
    pending_[nPending_++] = qToLittleEndian(v);
    // A full array is emptied at once, so there is room for one more value on every entry.
    if (nPending_ == pending_.size())
        Flush();
}

void MD5::Flush()
{
    hash_.addData(reinterpret_cast<const char*>(pending_.data()),
                  static_cast<int>(nPending_ * sizeof(int32_t)));
    nPending_ = 0;
}

void MD5::UpdateFloat(float v)
{
    // What doesn't fit has the value that x86 gives it, since stored digests hold it.
    const double thousandths = static_cast<double>(v) * 1000.0;
    // NaN fails both comparisons and becomes the minimum; 1.5 becomes 1500, and -0.0015 becomes
    // -1.
    const bool fits = thousandths > -2147483649.0 && thousandths < 2147483648.0;
    UpdateInt(fits ? static_cast<int>(thousandths) : std::numeric_limits<int>::min());
}

void MD5::Final(uint8_t digest[16])
{
    Flush();
    const QByteArray result = hash_.result();
    std::copy(result.begin(), result.end(), digest);
}

std::string MD5::HexDigest(const char* data, int size)
{
    return QCryptographicHash::hash(QByteArray::fromRawData(data, size), QCryptographicHash::Md5)
        .toHex()
        .toUpper()
        .toStdString();
}

} // namespace Kiru::Math
