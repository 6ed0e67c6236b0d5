#include "kiru/utils/chunkstream.h"

#include <QBuffer>
#include <gtest/gtest.h>

namespace Kiru::Utils
{
namespace
{

using namespace std::string_literals;

struct Record {
    int nKind = 0;
    bool bSet = false;
    std::wstring name;
    std::wstring remark;
    std::wstring field;
    std::vector<uint16_t> values;
    float fAdded = 7;

    bool operator==(const Record&) const = default;
};

template <typename Stream, typename R>
bool Transfer(Stream& stream, R& record)
{
    stream.template As<uint8_t>(record.nKind);
    stream.Flag(record.bSet);
    stream.Text(record.name);
    stream.Text8(record.remark);
    stream.FixedText8(record.field, 4);
    stream.List(record.values, 2, [&](auto& value) { stream.Value(value); });
    stream.WhileBytesRemain();
    return stream.Value(record.fAdded);
}

const Record Example{3, true, L"ł\U0001F9B7", L"ał", L"ab", {1, 0x302}, 1};
const std::string ExampleBytes = "\3\1"
                                 "\2\0\0\0\x42\1\0\0\xB7\xF9\1\0"
                                 "\2\0\0\0a\xB3"
                                 "ab\0\0"
                                 "\2\0\0\0\1\0\2\3"
                                 "\0\0\x80\x3F"s;

TEST(ChunkStream, OneFunctionServesBothDirections)
{
    ChunkWriter out;
    EXPECT_TRUE(Transfer(out, Example));
    EXPECT_EQ(out.GetPayload(), ExampleBytes);

    ChunkReader in(ExampleBytes);
    Record read;
    EXPECT_TRUE(Transfer(in, read));
    EXPECT_EQ(read, Example);
}

TEST(ChunkStream, ACutFailsButBeforeAnOptionalValue)
{
    for (size_t nSize = 0; nSize < ExampleBytes.size(); ++nSize) {
        const std::vector<char> cut(ExampleBytes.begin(), ExampleBytes.begin() + nSize);
        ChunkReader in(cut);
        Record read;
        EXPECT_EQ(Transfer(in, read), nSize == ExampleBytes.size() - 4) << nSize;
        EXPECT_EQ(read.fAdded, 7);
    }
}

TEST(ChunkStream, AWildCountFailsAndTheReaderStaysFailed)
{
    const std::string bytes = "\0\0\0\x40"
                              "abcdefgh"s;
    ChunkReader in(bytes);
    std::wstring text = L"kept";
    uint8_t nByte = 0;
    EXPECT_FALSE(in.Text(text)) << "four times the count is 0 in 32 bits";
    EXPECT_FALSE(in.Value(nByte));
    EXPECT_FALSE(in.HasMore());
    EXPECT_EQ(text, L"kept");
    EXPECT_EQ(nByte, 0);
    EXPECT_EQ(in.GetReadNumber(), 1u);
}

TEST(ChunkStream, AFixedFieldKeepsWholeCharactersAndItsLastZero)
{
    ChunkWriter out;
    out.FixedText8(L"яяя", 6);
    EXPECT_EQ(out.GetPayload(), "\xD1\x8F\xD1\x8F\0\0"s);
}

TEST(ChunkStream, OnlyWholeChunksAreSplit)
{
    QBuffer file;
    file.open(QIODevice::WriteOnly);
    ASSERT_TRUE(ChunkWriter().WriteTo(file, 5) && WriteChunk(file, 6, "abc"s));
    const std::string bytes = file.data().toStdString();
    EXPECT_EQ(bytes, "\5\0\0\0\0\0\0\0\6\0\0\0\3\0\0\0abc"s);
    for (size_t nSize = 0; nSize <= bytes.size(); ++nSize) {
        std::vector<Chunk> chunks;
        EXPECT_EQ(SplitChunks(std::span(bytes).first(nSize), chunks),
                  nSize == 0 || nSize == 8 || nSize == 19);
        EXPECT_EQ(chunks.size(), (nSize >= 8 ? 1u : 0u) + (nSize == 19));
    }
}

} // namespace
} // namespace Kiru::Utils
