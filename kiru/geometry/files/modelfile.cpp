#include "kiru/geometry/files/modelfile.h"

#include "kiru/math/md5.h"
#include "kiru/utils/log.h"

#include <QFile>

#include <algorithm>
#include <cstring>
#include <string_view>

namespace Kiru::Geometry
{

namespace
{

constexpr char Magic[3] = {'Q', 'Z', '7'};
constexpr qint64 ChunkHeader = 8;

/// The chunks that the signature of the older versions covers, and the fields of their records: b is a byte,
/// i a 32-bit number, f a float.
struct SignedChunk {
    uint32_t nTag;
    std::string_view fields;
    bool bOneRecord;
};

constexpr SignedChunk SignedChunks[] = {
    {770, "bbfffffffffffffffffffff", false},
    {1000, "bfffffffffffffffffffff", false},
    {1100, "bbb", false},
    {1400, "bbi", false},
    {1410, "bi", false},
    {2000, "fffffffff", true},
};
constexpr uint32_t SignatureTag = 10000;

void AddRecord(Math::MD5& digest, std::string_view fields, const char*& data)
{
    for (const char field : fields) {
        if (field == 'b') {
            digest.UpdateByte(static_cast<uint8_t>(*data++));
            continue;
        }
        if (field == 'i') {
            int32_t number;
            std::memcpy(&number, data, sizeof number);
            digest.UpdateInt(number);
        } else {
            float number;
            std::memcpy(&number, data, sizeof number);
            digest.UpdateFloat(number);
        }
        data += 4;
    }
}

size_t GetRecordSize(std::string_view fields)
{
    const auto nBytes = static_cast<size_t>(std::count(fields.begin(), fields.end(), 'b'));
    return nBytes + 4 * (fields.size() - nBytes);
}

} // namespace

bool ModelFile::Read(const std::wstring& path)
{
    vChunks_.clear();
    QFile file(QString::fromStdWString(path));
    if (!file.open(QIODevice::ReadOnly)) {
        Utils::Log("Can not open file '%s' for reading", qUtf8Printable(file.fileName()));
        return false;
    }
    Utils::Log("Loading Kiru model from '%s'", qUtf8Printable(file.fileName()));
    data_ = file.readAll();
    if (data_.size() < 4 || std::memcmp(data_.constData(), Magic, sizeof Magic) != 0) {
        Utils::Log("Unknown Kiru model file");
        return false;
    }
    nVersion_ = static_cast<uint8_t>(data_[3]);
    if (nVersion_ != 1 && nVersion_ != 3 && nVersion_ != 4 && nVersion_ != CurrentModelFileVersion) {
        Utils::Log("Unknown Kiru model file");
        return false;
    }

    for (qint64 nPosition = 4; data_.size() - nPosition >= ChunkHeader;) {
        uint32_t header[2];
        std::memcpy(header, data_.constData() + nPosition, sizeof header);
        nPosition += ChunkHeader;
        const qint64 nLength = std::min<qint64>(header[1], data_.size() - nPosition);
        vChunks_.push_back({header[0], {data_.constData() + nPosition, static_cast<size_t>(nLength)}});
        nPosition += nLength;
    }
    return true;
}

bool ModelFile::IsSignatureValid() const
{
    Math::MD5 digest;
    std::array<uint8_t, 16> expected{};
    for (const auto& [nTag, payload] : vChunks_) {
        if (nTag == SignatureTag && payload.size() >= expected.size())
            std::memcpy(expected.data(), payload.data(), expected.size());
        const auto* pSigned = std::find_if(std::begin(SignedChunks), std::end(SignedChunks),
                                           [nTag = nTag](const auto& chunk) { return chunk.nTag == nTag; });
        if (pSigned == std::end(SignedChunks))
            continue;
        digest.UpdateInt(static_cast<int>(nTag));
        digest.UpdateInt(static_cast<int>(payload.size()));
        const size_t nSize = GetRecordSize(pSigned->fields);
        if (payload.size() % nSize != 0)
            return false;
        const char* data = payload.data();
        const char* end =
            pSigned->bOneRecord ? data + std::min(nSize, payload.size()) : data + payload.size();
        while (data != end)
            AddRecord(digest, pSigned->fields, data);
    }
    std::array<uint8_t, 16> computed;
    digest.Final(computed.data());
    return computed == expected;
}

bool WriteModelFileHeader(QIODevice& file)
{
    char header[4];
    std::memcpy(header, Magic, sizeof Magic);
    header[3] = static_cast<char>(CurrentModelFileVersion);
    return file.write(header, sizeof header) == sizeof header;
}

bool WriteChunk(QIODevice& file, uint32_t nTag, const std::string& payload)
{
    const uint32_t header[2] = {nTag, static_cast<uint32_t>(payload.size())};
    const auto nSize = static_cast<qint64>(payload.size());
    return payload.size() <= UINT32_MAX &&
           file.write(reinterpret_cast<const char*>(header), sizeof header) == sizeof header &&
           file.write(payload.data(), nSize) == nSize;
}

} // namespace Kiru::Geometry
