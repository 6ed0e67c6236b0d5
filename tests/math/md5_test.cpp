/*
 * Checks the digest against a well-known value, and the methods that take numbers against digests
 * of plain bytes. DigestOf feeds an MD5 object through a callback and then finishes it, while
 * DigestOfBytes uses the one-call form.
 */
#include "kiru/math/md5.h"

#include <gtest/gtest.h>

#include <functional>
#include <limits>

using Kiru::Math::MD5;

namespace
{

std::string DigestOf(const std::function<void(MD5&)>& feed)
{
    MD5 md5;
    feed(md5);
    uint8_t digest[16];
    md5.Final(digest);
    std::string hex;
    for (const uint8_t byte : digest) {
        // Two digits and the terminating zero that snprintf writes.
        char digits[3];
        snprintf(digits, sizeof digits, "%02X", byte);
        hex += digits;
    }
    return hex;
}

std::string DigestOfBytes(const std::string& bytes)
{
    return MD5::HexDigest(bytes.data(), static_cast<int>(bytes.size()));
}

TEST(MD5Test, KnownDigest)
{
    EXPECT_EQ(DigestOfBytes("message digest"), "F96B697D7CB7938D525A2F31AAF161D0");
}

TEST(MD5Test, NumbersBecomeBytes)
{
    // Integers go in as four bytes, lowest first. Floats are multiplied by 1000 and cut towards
    // zero: 2.5 gives 2500, or 0x09C4. NaN and results too large for int become 0x80000000. The
    // strings carry a length because some contain zero bytes.
    const struct {
        std::function<void(MD5&)> feed;
        std::string bytes;
    } cases[] = {
        {[](MD5& md5) { md5.UpdateByte(1); }, std::string("\x01", 1)},
        {[](MD5& md5) { md5.UpdateInt(0x01020304); }, std::string("\x04\x03\x02\x01", 4)},
        {[](MD5& md5) { md5.UpdateInt(-1); }, std::string("\xFF\xFF\xFF\xFF", 4)},
        {[](MD5& md5) { md5.UpdateFloat(2.5f); }, std::string("\xC4\x09\x00\x00", 4)},
        {[](MD5& md5) { md5.UpdateFloat(0.0015f); }, std::string("\x01\x00\x00\x00", 4)},
        {[](MD5& md5) { md5.UpdateFloat(-0.0009f); }, std::string("\x00\x00\x00\x00", 4)},
        {[](MD5& md5) { md5.UpdateFloat(-1.5f); }, std::string("\x24\xFA\xFF\xFF", 4)},
        {[](MD5& md5) { md5.UpdateFloat(3e6f); }, std::string("\x00\x00\x00\x80", 4)},
        {[](MD5& md5) { md5.UpdateFloat(std::numeric_limits<float>::quiet_NaN()); },
         std::string("\x00\x00\x00\x80", 4)},
    };
    for (const auto& c : cases)
        EXPECT_EQ(DigestOf(c.feed), DigestOfBytes(c.bytes)) << "case " << &c - cases;
}

} // namespace
