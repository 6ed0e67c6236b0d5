/*
 * Loads a model file into memory, cuts it into chunks and answers questions about them. Read has
 * to succeed first: it checks magic and version, splits the rest, and weighs the mesh headers
 * before anybody unpacks a mesh. IsSignatureValid then walks the same chunks and digests those in
 * a fixed table, field by field. WriteModelFileHeader and ReadCaseNames work on a Qt file without
 * a ModelFile; the latter hops from chunk header to chunk header, so that listing cases doesn't
 * load their meshes.
 */
#include "kiru/geometry/files/modelfile.h"

#include "kiru/geometry/files/casevaluesections.h"
#include "kiru/geometry/files/readlimits.h"
#include "kiru/math/md5.h"
#include "kiru/utils/log.h"
#include "kiru/utils/stringutils.h"

#include <QCoreApplication>
#include <QFile>

#include <algorithm>
#include <array>
#include <cstring>
#include <string_view>

namespace Kiru::Geometry
{

namespace
{

// An array of three and not a string: sizeof counts no closing zero, and the comparisons and
// copies below rely on that.
constexpr char Magic[3] = {'Q', 'Z', '7'};

/// The chunks that the signature of the older versions covers, and the fields of their records: b is a byte,
/// i a 32-bit number, f a float.
struct SignedChunk {
    uint32_t nTag;
    std::string_view fields;
    // Only the first record goes into the digest, though the size digested before it is that of
    // the whole payload.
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

// Moves data past the record, so that the caller's loop goes on at the next one. Numbers are
// copied out with memcpy because nothing aligns them within the payload.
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

// Whatever isn't a byte takes four: "bbi" gives 2 + 4 * 1 = 6.
size_t GetRecordSize(std::string_view fields)
{
    const auto nBytes = static_cast<size_t>(std::count(fields.begin(), fields.end(), 'b'));
    return nBytes + 4 * (fields.size() - nBytes);
}

/// By the headers of the mesh sections. Real meshes pack to a third or so; nothing but a repeated face packs
/// to a fiftieth.
bool UnpacksToTooMuch(std::span<const Utils::Chunk> chunks, uint32_t nMeshTag, size_t nFileSize)
{
    constexpr size_t MostMeshSections = 200;
    // Keeps small files from being refused for their ratio alone: a file of 1,000,000 bytes may
    // unpack to 16,777,216 + 50,000,000 bytes.
    constexpr uint64_t FreeBytes = 16 << 20;
    constexpr uint64_t BestPacking = 50;
    // The sums have 64 bits because each header can name nearly 2^32, and a sum that wrapped round
    // would pass the limits.
    uint64_t nAllFaces = 0;
    uint64_t nAllBytes = 0;
    size_t nSections = 0;
    for (const Utils::Chunk& chunk : chunks) {
        uint32_t nVertices = 0;
        uint32_t nFaces = 0;
        uint32_t nBytes = 0;
        // A mesh section too short for its three numbers isn't counted here and doesn't make the
        // file fail.
        if (chunk.nTag != nMeshTag || !Utils::ChunkReader(chunk.payload).Value(nVertices, nFaces, nBytes))
            continue;
        nAllFaces += nFaces;
        nAllBytes += nBytes;
        ++nSections;
    }
    // A case has its scans and their set-up model.
    return nAllFaces > 2 * MostFaces || nAllBytes > FreeBytes + BestPacking * nFileSize ||
           nSections > MostMeshSections;
}

} // namespace

// The reason serves twice: as it stands for the log, and as the key of the translation. Callers
// therefore mark it with the same context, "ModelFile". Returns false so that they can return the
// call itself.
bool ModelFile::Refuse(const char* reason)
{
    Utils::Log("%s", reason);
    failure_ = QCoreApplication::translate("ModelFile", reason).toStdWString();
    return false;
}

bool ModelFile::Read(const std::wstring& path)
{
    // The chunks point into data_, so they go before its bytes are replaced.
    vChunks_.clear();
    if (!data_.Read(path))
        return false;
    Utils::Log("Loading Kiru model from '%s'", StringUtils::ToUtf8(path).c_str());
    Utils::ChunkReader in(data_.Get());
    char magic[sizeof Magic];
    if (!in.Value(magic, nVersion_) || std::memcmp(magic, Magic, sizeof Magic) != 0 ||
        (nVersion_ != 1 && nVersion_ != 3 && nVersion_ != 4 && nVersion_ != CurrentModelFileVersion))
        return Refuse(QT_TRANSLATE_NOOP("ModelFile", "Unknown Kiru model file"));
    if (!Utils::SplitChunks(in.Take(in.GetRemaining()), vChunks_))
        return Refuse(QT_TRANSLATE_NOOP("ModelFile", "The model file is cut off."));
    // The tag of the mesh section depends on the version; with the wrong one no section would be
    // found and no limit would apply.
    if (UnpacksToTooMuch(vChunks_, nVersion_ == CurrentModelFileVersion ? MeshTag : OldMeshTag,
                         data_.Get().size()))
        return Refuse(
            QT_TRANSLATE_NOOP("ModelFile", "The model file holds more triangles than a case can have."));
    return true;
}

// The digest depends on the order of the chunks in the file. The signature chunk may stand
// anywhere among them, since the comparison waits until all have been seen.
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
        // Tag and length go in ahead of the records, so an empty chunk counts too.
        digest.UpdateInt(static_cast<int>(nTag));
        digest.UpdateInt(static_cast<int>(payload.size()));
        const size_t nSize = GetRecordSize(pSigned->fields);
        // The loop below stops only when data meets end exactly; with part of a record left over
        // it would run past it. For "bbi", 12 bytes are two records and 13 are refused.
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
    // As a signed char 255 becomes -1, which is why ReadCaseNames casts the byte back before it
    // compares.
    header[3] = static_cast<char>(CurrentModelFileVersion);
    return file.write(header, sizeof header) == sizeof header;
}

CaseNames ReadCaseNames(const std::wstring& path)
{
    // Bounds what is read for a name, whatever length the chunk claims.
    constexpr uint32_t LongestName = 1000;
    CaseNames names;
    QFile file(QString::fromStdWString(path));
    char start[4];
    if (!file.open(QIODevice::ReadOnly) || file.read(start, sizeof start) != sizeof start ||
        std::memcmp(start, Magic, sizeof Magic) != 0 ||
        static_cast<uint8_t>(start[3]) != CurrentModelFileVersion)
        return names;
    // Filled straight from the eight bytes in the file, so it must keep this order and have no
    // padding.
    struct {
        uint32_t nTag, nLength;
    } chunk;
    while (file.read(reinterpret_cast<char*>(&chunk), sizeof chunk) == sizeof chunk) {
        // Taken before the payload is read, as reading moves the position. With a header at 4 and
        // a length of 20, the position is 12 and the next header is at 32.
        const qint64 nEnd = file.pos() + chunk.nLength;
        const auto readStart = [&] { return file.read(std::min(chunk.nLength, LongestName)).toStdString(); };
        // Ends the search: names that came after the bar code would stay empty.
        if (chunk.nTag == BarCodeTag) {
            names.barcode = StringUtils::FromLocal8Bit(readStart());
            break;
        }
        if (chunk.nTag == MaxillaNameTag || chunk.nTag == MandibleNameTag) {
            const std::string name = readStart();
            Utils::ChunkReader(name).Text(chunk.nTag == MaxillaNameTag ? names.maxilla : names.mandible);
        }
        // Needed after a name as well, since no more than its first 1000 bytes may have been read.
        if (!file.seek(nEnd))
            break;
    }
    return names;
}

} // namespace Kiru::Geometry
