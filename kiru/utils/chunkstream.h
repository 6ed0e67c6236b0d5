#pragma once

#include <cstdint>
#include <memory>
#include <span>
#include <string>
#include <type_traits>
#include <vector>

class QIODevice;

/// Both case formats are rows of chunks: a 32-bit tag, a 32-bit length and that many bytes, little-endian.
/// The reader and the writer of a payload have the same calls, so that a record is written down once:
///
///     template <typename Stream, typename Record>
///     bool Transfer(Stream& stream, Record& note)
///     {
///         stream.Value(note.nId, note.ptAnchor);
///         stream.Text(note.text);
///         return stream.List(note.vPoints, 12, [&](auto& point) { stream.Value(point); });
///     }
///
/// Every call returns whether all has gone well so far.
namespace Kiru::Utils
{

/// What lies in a file as it lies in memory. A bool doesn't: most bytes are none.
template <typename T>
concept PlainValue =
    std::is_trivially_copyable_v<T> && !std::is_pointer_v<T> && !std::is_same_v<std::remove_cv_t<T>, bool>;

/// Sees one payload and can't leave it. After its first failure it reads nothing more; what a failed call was
/// to fill stays as it was.
class ChunkReader
{
public:
    static constexpr bool IsReading = true;

    explicit ChunkReader(std::span<const char> payload) : rest_(payload) {}

    bool IsSound() const { return !bFailed_; }
    /// For a value that was read and can't be right. Returns false.
    bool Fail();
    size_t GetRemaining() const { return rest_.size(); }
    bool HasMore() const { return !bFailed_ && !rest_.empty(); }
    /// Counts from 1, up to the read that failed: for the log.
    uint32_t GetReadNumber() const { return nReads_; }
    /// For records that have grown over the years: from here on, a read at the very end of the payload is no
    /// failure and leaves its value alone. A value that is cut in two still is one.
    void WhileBytesRemain() { bOptional_ = true; }

    bool Bytes(void* pOut, size_t nSize);
    bool Skip(size_t nSize);
    /// The next bytes where they lie; empty after a failure.
    std::span<const char> Take(size_t nSize);

    template <PlainValue... T>
    bool Value(T&... values)
    {
        return (Bytes(&values, sizeof values) && ...);
    }
    /// A value that the file holds as another type.
    template <PlainValue Stored, typename T>
    bool As(T& value)
    {
        Stored stored{};
        if (!IsOver() && Value(stored))
            value = static_cast<T>(stored);
        return IsSound();
    }
    /// One byte; only 1 is true.
    bool Flag(bool& bValue);

    /// A count of characters and a 32-bit code point for each.
    bool Text(std::wstring& text);
    /// A count of bytes and 8-bit text, up to its first zero.
    bool Text8(std::wstring& text);
    /// 8-bit text in a field of this size, filled up with zeros.
    bool FixedText8(std::wstring& text, size_t nSize);
    /// A count of bytes and all of them, zeros too.
    bool Blob(std::string& bytes);

    /// Fails unless so many items of at least this size, which isn't 0, can follow.
    bool Expect(uint64_t nCount, size_t nItemSize);
    /// Reads a 32-bit count and expects its items.
    bool Count(uint32_t& nCount, size_t nItemSize);
    /// So many values without a count before them.
    template <PlainValue T>
    bool Array(std::vector<T>& values, size_t nCount)
    {
        if (!Expect(nCount, sizeof(T)))
            return false;
        values.resize(nCount);
        return Bytes(values.data(), nCount * sizeof(T));
    }
    /// A 32-bit count and the items, each of at least this size.
    template <typename T, typename TransferItem>
    bool List(std::vector<T>& items, size_t nItemSize, TransferItem transferItem)
    {
        uint32_t nCount = 0;
        if (IsOver() || !Count(nCount, nItemSize))
            return IsSound();
        std::vector<T> read;
        while (read.size() < nCount && IsSound())
            transferItem(read.emplace_back());
        if (IsSound())
            items = std::move(read);
        return IsSound();
    }

private:
    bool IsOver() const { return bOptional_ && rest_.empty(); }

    std::span<const char> rest_;
    uint32_t nReads_ = 0;
    bool bFailed_ = false;
    bool bOptional_ = false;
};

/// Collects one payload.
class ChunkWriter
{
public:
    static constexpr bool IsReading = false;

    bool IsSound() const { return !bFailed_; }
    bool Fail();
    void WhileBytesRemain() {}

    bool Bytes(const void* pData, size_t nSize);
    /// Writes zeros.
    bool Skip(size_t nSize);

    template <PlainValue... T>
    bool Value(const T&... values)
    {
        return (Bytes(&values, sizeof values) && ...);
    }
    template <PlainValue Stored, typename T>
    bool As(const T& value)
    {
        return Value(static_cast<Stored>(value));
    }
    bool Flag(bool bValue) { return As<uint8_t>(bValue); }

    bool Text(const std::wstring& text);
    bool Text8(const std::wstring& text);
    /// What doesn't fit before a last zero is left out.
    bool FixedText8(const std::wstring& text, size_t nSize);
    bool Blob(const std::string& bytes);

    bool Count(size_t nCount, size_t nItemSize = 0);
    template <PlainValue T>
    bool Array(const std::vector<T>& values, size_t nCount)
    {
        return nCount == values.size() ? Bytes(values.data(), nCount * sizeof(T)) : Fail();
    }
    template <typename Items, typename TransferItem>
    bool List(Items& items, size_t nItemSize, TransferItem transferItem)
    {
        Count(items.size(), nItemSize);
        for (auto& item : items)
            transferItem(item);
        return IsSound();
    }

    const std::string& GetPayload() const { return payload_; }
    /// The whole chunk. False also when a call before has failed.
    bool WriteTo(QIODevice& file, uint32_t nTag) const;

private:
    std::string payload_;
    bool bFailed_ = false;
};

struct Chunk {
    uint32_t nTag = 0;
    std::span<const char> payload;
};

/// Appends the chunks, which point into the data. False when the data ends inside one.
bool SplitChunks(std::span<const char> data, std::vector<Chunk>& chunks);
bool WriteChunk(QIODevice& file, uint32_t nTag, std::span<const char> payload);

/// A whole file in memory, of any size.
class FileBytes
{
public:
    /// False, with a line in the log, when it can't be read.
    bool Read(const std::wstring& path);
    std::span<const char> Get() const { return {pData_.get(), nSize_}; }

private:
    std::unique_ptr<char[]> pData_;
    size_t nSize_ = 0;
};

} // namespace Kiru::Utils
