/*
 * Spells test files as raw bytes and takes saved ones apart again. The Bytes methods append to one
 * string and return the object, so that calls chain in the order of the file, and the larger
 * helpers put whole records together from them. Split and FindAll go the other way, from a file to
 * the payloads of its chunks. StudyFileTest joins both sides: it writes given bytes to its
 * temporary folder for loading, and returns the bytes of what the study saves.
 */
#include "tests/studies/studybytes.h"

#include "kiru/history/historystack.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/fixtures/teethstudy.h"

#include <QFile>

#include <cstring>

namespace Kiru::Fixtures
{

namespace
{

template <typename Stored, typename Values>
Bytes& Append(Bytes& bytes, const Values& values)
{
    for (const auto& value : values) {
        const auto stored = static_cast<Stored>(value);
        bytes.data.append(reinterpret_cast<const char*>(&stored), sizeof stored);
    }
    return bytes;
}

// A point takes 20 bytes, three floats and two words. Its x counts up from first, so 110 with four
// points gives 110 to 113, and a test can tell which point it got.
void AddObjectPoints(Bytes& bytes, int nCount, float first)
{
    for (int i = 0; i < nCount; ++i)
        bytes.F({first + static_cast<float>(i), 2, 3}).I({0xB00, 0});
}

} // namespace

Bytes& Bytes::B(std::initializer_list<int> bytes)
{
    return Append<uint8_t>(*this, bytes);
}

Bytes& Bytes::I(std::initializer_list<int64_t> words)
{
    return Append<uint32_t>(*this, words);
}

Bytes& Bytes::F(std::initializer_list<float> numbers)
{
    return Append<float>(*this, numbers);
}

Bytes& Bytes::Text(const std::wstring& text)
{
    return Append<uint32_t>(I({std::ssize(text)}), text);
}

Bytes& Bytes::Blob(const std::string& bytes)
{
    return I({std::ssize(bytes)}).Raw(bytes);
}

Bytes& Bytes::Shift(double x)
{
    // The shift stands in element 12, which is where the tests look for it with m[12].
    return Append<double>(*this, std::array<double, 16>{1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, x, 0, 0, 1});
}

Bytes& Bytes::Packed(const Bytes& plain)
{
    // Qt puts the size before the stream.
    return I({std::ssize(plain.data)})
        .Blob(qCompress(QByteArray::fromStdString(plain.data)).mid(4).toStdString());
}

Bytes& Bytes::Raw(const std::string& bytes)
{
    data += bytes;
    return *this;
}

Bytes StudyHeader()
{
    return Bytes().B({0x4B, 0x51, 0x5A, 6});
}

Bytes& BeginModel(Bytes& file, const std::wstring& name)
{
    return file.Chunk(0x1872, Bytes().Text(name).Text(L"").I({0}));
}

Bytes TriangleVertices(float x)
{
    return Bytes().F({x, 0, 0, x, 1, 0, x, 0, 1});
}

Bytes TriangleRecord(int code, float x, int nGroup)
{
    // The words 1 and 3 are the counts of faces and vertices and have to agree with the packed
    // mesh, which holds one face and three corners.
    Bytes record;
    record.B({1}).I({code, 0xFF336699}).Text(L"Ząb").Shift(0).F({7, 8, 9}).I({nGroup, 1, 3});
    return record.Packed(Bytes().I({0, 1, 2}).B({1, 5}).Raw(TriangleVertices(x).data)).B({0});
}

// Later versions add a block in the middle (from 0x959) and fields at the end (from 0x95a, 0x1020
// and 0x1021). A reader that takes the wrong version is thrown off and finds the values of other
// fields.
Bytes BracketFields(uint32_t nVersion, bool bAccepted, bool bAfterMode)
{
    Bytes record;
    record.I({21, 22, 2}).B({bAccepted});
    if (nVersion >= 0x959) {
        // 732 degrees are two full turns and 12, and the reader is expected to give 12.
        record.B({bAfterMode}).F({11, 12 + 720, 13});
        AddObjectPoints(record, 4, 100);
    }
    AddObjectPoints(record, 4, 110);
    record.B({1, 2, 1, 1}).F({0.25f, 0.75f, 4.5f, 14}).B({1, 0, 1, 9}).F({15});
    AddObjectPoints(record, 1, 120);
    AddObjectPoints(record, 4, 130);
    AddObjectPoints(record, 4, 140);
    AddObjectPoints(record, 2, 150);
    record.B({1}).F({16}).B({1}).I({17}).Text(L"A").Text(L"B");
    if (nVersion >= 0x95a)
        record.F({18});
    if (nVersion >= 0x1020)
        record.F({19});
    if (nVersion >= 0x1021) {
        record.B({1});
        for (int i = 0; i < 6; ++i)
            record.F({160.0f + static_cast<float>(i), 2, 3}).B({i != 5});
    }
    return record;
}

Bytes PatientCard(uint32_t nId, const std::wstring& firstText)
{
    // 3789 bytes are the size with all texts empty. Text already writes the four bytes of the
    // first count, hence the minus 4; ids from 0x1b11 on have 24 bytes more.
    Bytes card = Bytes().Text(firstText).Zeros(3789 - 4 + (nId >= 0x1b11 ? 24 : 0));
    return nId >= 0x1b13 ? card.I({29, 2, 2004}) : card;
}

Bytes DatedPicture(const std::string& encoded)
{
    return Bytes().Text(L"X-ray").Text(L"side").I({0}).Blob(encoded).B({1, 1, 0}).I({3, 4, 2012});
}

std::vector<SplitChunk> Split(const std::string& file)
{
    std::vector<SplitChunk> chunks;
    // Chunks start behind the four-byte header, and each begins with eight bytes for id and
    // length. The loop ends when less than that is left.
    for (size_t at = 4; at + 8 <= file.size();) {
        uint32_t header[2];
        std::memcpy(header, &file[at], sizeof header);
        // The header of 0x604 says 4 bytes more than its payload has. Without the correction the
        // next chunk would be looked for 4 bytes too late.
        const size_t nLength = header[1] - (header[0] == 0x604 ? 4 : 0);
        chunks.push_back({header[0], file.substr(at + 8, nLength)});
        at += 8 + nLength;
    }
    return chunks;
}

std::vector<std::string> FindAll(const std::string& file, uint32_t nId)
{
    std::vector<std::string> payloads;
    for (const SplitChunk& chunk : Split(file)) {
        if (chunk.nId == nId)
            payloads.push_back(chunk.payload);
    }
    return payloads;
}

// The study is a member and still exists here, so the history is emptied before the study goes.
StudyFileTest::~StudyFileTest()
{
    History::HistoryStack::Instance()->Clear();
}

std::wstring StudyFileTest::Write(const char* name, const std::string& bytes) const
{
    EXPECT_TRUE(Fixtures::WriteFile(Path(name), bytes));
    return Path(name);
}

std::string StudyFileTest::Read(const std::wstring& path)
{
    QFile file(QString::fromStdWString(path));
    EXPECT_TRUE(file.open(QIODevice::ReadOnly));
    return file.readAll().toStdString();
}

bool StudyFileTest::Load(const Bytes& file)
{
    // Every call overwrites the same file and loads into the same study, so a test can load
    // several times in a row.
    study.SetStudyFileToLoad(Write("given.zev", file.data), nullptr);
    return study.Load(nullptr, false, false);
}

std::string StudyFileTest::Save()
{
    // The name differs from that of the loaded file, so saving leaves the input as it was.
    EXPECT_TRUE(SaveStudy(study, Path("saved.zev")));
    return Read(Path("saved.zev"));
}

} // namespace Kiru::Fixtures
