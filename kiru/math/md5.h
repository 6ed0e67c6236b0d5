#pragma once

#include <QCryptographicHash>

#include <array>
#include <cstdint>
#include <string>

namespace Kiru::Math
{

/// The MD5 digest by which a case tells whether its model is still the one that was delivered. Stored digests
/// depend on how each number becomes bytes here. Fed, finalised once, then discarded.
class MD5
{
public:
    void Update(const uint8_t* data, uint32_t length);
    void UpdateByte(uint8_t b);
    /// Least significant byte first.
    void UpdateInt(int v);
    /// Thousandths, cut towards zero, as an integer.
    void UpdateFloat(float v);
    void Final(uint8_t digest[16]);

    /// 32 upper-case digits.
    static std::string HexDigest(const char* data, int size);

private:
    void Flush();

    QCryptographicHash hash_{QCryptographicHash::Md5};
    /// A mesh comes number by number, and each call of Qt costs more than the hashing.
    std::array<int32_t, 1024> pending_;
    size_t nPending_ = 0;
};

} // namespace Kiru::Math
