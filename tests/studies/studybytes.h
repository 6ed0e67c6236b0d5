#pragma once

#include "kiru/geometry/document/geometry.h"
#include "kiru/studies/study.h"

#include <QTemporaryDir>
#include <gtest/gtest.h>

/// Study files spelled out byte by byte, with nothing of the product's writer.
namespace Kiru::Fixtures
{

struct Bytes {
    Bytes& B(std::initializer_list<int> bytes);
    Bytes& I(std::initializer_list<int64_t> words);
    Bytes& F(std::initializer_list<float> numbers);
    /// A count, and 32 bits for each character.
    Bytes& Text(const std::wstring& text);
    /// A count, and the bytes.
    Bytes& Blob(const std::string& bytes);
    /// A matrix that moves by so much along x.
    Bytes& Shift(double x);
    /// Its size, the size of its zlib stream, and that.
    Bytes& Packed(const Bytes& plain);
    Bytes& Raw(const std::string& bytes);
    Bytes& Zeros(size_t nCount) { return Raw(std::string(nCount, '\0')); }
    Bytes& Chunk(uint32_t nId, const Bytes& payload) { return I({nId}).Blob(payload.data); }

    std::string data;
};

/// The header alone.
Bytes StudyHeader();
/// A section begins.
Bytes& BeginModel(Bytes& file, const std::wstring& name);
/// The corners are (x, 0, 0), (x, 1, 0) and (x, 0, 1).
Bytes TriangleVertices(float x);
/// The current record of an object of that one triangle.
Bytes TriangleRecord(int code, float x = 1, int nGroup = -1);
/// A bracket record of this version after the tooth's index or code, with a value of its own in each field.
Bytes BracketFields(uint32_t nVersion, bool bAccepted = true, bool bAfterMode = true);
/// A patient card whose texts are empty but for the first one.
Bytes PatientCard(uint32_t nId, const std::wstring& firstText);
/// The payload of a dated picture, whose header is to say 4 bytes more.
Bytes DatedPicture(const std::string& encoded);

struct SplitChunk {
    uint32_t nId;
    std::string payload;
};
/// Of a whole study file.
std::vector<SplitChunk> Split(const std::string& file);
std::vector<std::string> FindAll(const std::string& file, uint32_t nId);

class StudyFileTest : public testing::Test
{
protected:
    ~StudyFileTest() override;

    std::wstring Path(const char* name) const { return folder.filePath(name).toStdWString(); }
    std::wstring Write(const char* name, const std::string& bytes) const;
    static std::string Read(const std::wstring& path);

    /// Into the study, without the pass that glues attachments.
    bool Load(const Bytes& file);
    /// The bytes of the study's file.
    std::string Save();
    Geometry::Geometry& Model(uint32_t nIndex = 0) const { return *study.GetGeometry(nIndex); }

    QTemporaryDir folder;
    Studies::Study study{false};
};

} // namespace Kiru::Fixtures
