/*
 * Turns the bytes of a file into chunks and chunk payloads into values, and back. SplitChunks cuts
 * the bytes that FileBytes holds into spans, and the reads of a ChunkReader all go through Take,
 * which alone moves the position. The spans own nothing, so the bytes must outlive them. On the
 * way out, ChunkWriter appends to one string, which WriteTo puts behind its header. Reader and
 * writer each keep a failure flag that is never cleared, so the result of the last call tells
 * about the whole record.
 */
#include "kiru/utils/chunkstream.h"

#include "kiru/utils/log.h"
#include "kiru/utils/stringutils.h"

#include <QFile>

#include <bit>
#include <cstring>
#include <new>

static_assert(std::endian::native == std::endian::little, "Numbers are copied as they lie in the file");

namespace Kiru::Utils
{

bool ChunkReader::Fail()
{
    bFailed_ = true;
    return false;
}

std::span<const char> ChunkReader::Take(size_t nSize)
{
    if (bFailed_ || IsOver())
        return {};
    ++nReads_;
    // A read that is too long takes nothing, not even the bytes that are there, but has already
    // been counted.
    if (nSize > rest_.size()) {
        Fail();
        return {};
    }
    const std::span<const char> taken = rest_.first(nSize);
    rest_ = rest_.subspan(nSize);
    return taken;
}

bool ChunkReader::Bytes(void* pOut, size_t nSize)
{
    const std::span<const char> taken = Take(nSize);
    if (!taken.empty())
        std::memcpy(pOut, taken.data(), taken.size());
    return IsSound();
}

bool ChunkReader::Skip(size_t nSize)
{
    Take(nSize);
    return IsSound();
}

bool ChunkReader::Flag(bool& bValue)
{
    // Starting from the old value keeps the flag as it was when nothing is read.
    uint8_t nByte = bValue;
    Value(nByte);
    bValue = nByte == 1;
    return IsSound();
}

bool ChunkReader::Expect(uint64_t nCount, size_t nItemSize)
{
    // Dividing avoids a product that could overflow. With 10 bytes left and items of 4, a count of
    // 2 passes and 3 fails.
    return nCount <= rest_.size() / nItemSize ? IsSound() : Fail();
}

bool ChunkReader::Count(uint32_t& nCount, size_t nItemSize)
{
    uint32_t nRead = 0;
    // Without the first test, an optional count at the end would succeed unread and overwrite the
    // caller's value with 0.
    if (!IsOver() && Value(nRead) && Expect(nRead, nItemSize))
        nCount = nRead;
    return IsSound();
}

bool ChunkReader::Text(std::wstring& text)
{
    uint32_t nCount = 0;
    if (IsOver() || !Count(nCount, sizeof(char32_t)))
        return IsSound();
    // Count has made sure that the bytes are there, so a damaged count can't cause a huge
    // allocation and the read below can't fail.
    std::u32string codePoints(nCount, 0);
    Bytes(codePoints.data(), nCount * sizeof(char32_t));
    text = StringUtils::FromUcs4(codePoints);
    return true;
}

bool ChunkReader::Blob(std::string& bytes)
{
    uint32_t nCount = 0;
    if (IsOver() || !Count(nCount, 1))
        return IsSound();
    const std::span<const char> taken = Take(nCount);
    bytes.assign(taken.begin(), taken.end());
    return true;
}

bool ChunkReader::Text8(std::wstring& text)
{
    std::string bytes;
    if (!IsOver() && Blob(bytes))
        text = StringUtils::FromLocal8Bit(bytes);
    return IsSound();
}

bool ChunkReader::FixedText8(std::wstring& text, size_t nSize)
{
    const std::span<const char> taken = Take(nSize);
    if (!taken.empty())
        text = StringUtils::FromLocal8Bit({taken.begin(), taken.end()});
    return IsSound();
}

bool ChunkWriter::Fail()
{
    bFailed_ = true;
    return false;
}

bool ChunkWriter::Bytes(const void* pData, size_t nSize)
{
    if (nSize > 0)
        payload_.append(static_cast<const char*>(pData), nSize);
    return IsSound();
}

bool ChunkWriter::Skip(size_t nSize)
{
    payload_.append(nSize, '\0');
    return IsSound();
}

bool ChunkWriter::Count(size_t nCount, size_t)
{
    // A larger count fails instead of being cut to 32 bits.
    return nCount <= UINT32_MAX ? As<uint32_t>(nCount) : Fail();
}

bool ChunkWriter::Text(const std::wstring& text)
{
    const std::u32string codePoints = StringUtils::ToUcs4(text);
    return Count(codePoints.size()) && Bytes(codePoints.data(), codePoints.size() * sizeof(char32_t));
}

bool ChunkWriter::Blob(const std::string& bytes)
{
    return Count(bytes.size()) && Bytes(bytes.data(), bytes.size());
}

bool ChunkWriter::Text8(const std::wstring& text)
{
    return Blob(StringUtils::ToLocal8Bit(text));
}

bool ChunkWriter::FixedText8(const std::wstring& text, size_t nSize)
{
    // Whole characters go, since one may take several bytes.
    std::wstring kept = text.substr(0, nSize);
    std::string bytes = StringUtils::ToLocal8Bit(kept);
    // Equal size is too long as well, which keeps room for a zero: of 8 one-byte characters in a
    // field of 8, 7 stay.
    while (bytes.size() >= nSize && !kept.empty()) {
        kept.pop_back();
        bytes = StringUtils::ToLocal8Bit(kept);
    }
    return Bytes(bytes.data(), bytes.size()) && Skip(nSize - bytes.size());
}

bool ChunkWriter::WriteTo(QIODevice& file, uint32_t nTag) const
{
    return IsSound() && WriteChunk(file, nTag, payload_);
}

bool SplitChunks(std::span<const char> data, std::vector<Chunk>& chunks)
{
    ChunkReader in(data);
    while (in.HasMore()) {
        uint32_t nTag = 0;
        uint32_t nLength = 0;
        in.Value(nTag, nLength);
        const std::span<const char> payload = in.Take(nLength);
        // A header or payload that is cut short adds no chunk, but those before it stay in the
        // list. A length of 0 gives a chunk with an empty payload.
        if (in.IsSound())
            chunks.push_back({nTag, payload});
    }
    return in.IsSound();
}

bool WriteChunk(QIODevice& file, uint32_t nTag, std::span<const char> payload)
{
    const uint32_t header[2] = {nTag, static_cast<uint32_t>(payload.size())};
    const auto nSize = static_cast<qint64>(payload.size());
    // The size is tested before anything is written, so a length that was cut to 32 bits never
    // reaches the file.
    return payload.size() <= UINT32_MAX &&
           file.write(reinterpret_cast<const char*>(header), sizeof header) == sizeof header &&
           (nSize == 0 || file.write(payload.data(), nSize) == nSize);
}

bool FileBytes::Read(const std::wstring& path)
{
    // Until all has been read the size stays 0, so Get is empty after a failure, even if an
    // earlier file was loaded.
    nSize_ = 0;
    QFile file(QString::fromStdWString(path));
    if (!file.open(QIODevice::ReadOnly)) {
        Log("Can not open file '%s' for reading", qUtf8Printable(file.fileName()));
        return false;
    }
    const qint64 nSize = file.size();
    pData_.reset(new (std::nothrow) char[static_cast<size_t>(nSize)]);
    if (!pData_ || file.read(pData_.get(), nSize) != nSize) {
        Log("Can not read the %lld bytes of '%s'", nSize, qUtf8Printable(file.fileName()));
        return false;
    }
    nSize_ = static_cast<size_t>(nSize);
    return true;
}

} // namespace Kiru::Utils
