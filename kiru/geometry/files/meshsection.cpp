/*
 * Packs faces and vertices into one compressed section and reads such a section back as parts.
 * ReadMeshSection checks the sizes in the header before it allocates and inflates; Split then
 * sorts the faces by a key made of jaw and part, and TakeVertices gives each part its own
 * vertices. WriteMeshSection goes the other way, always with the faces first, and joins the
 * vertices of its sources into one list.
 */
#include "kiru/geometry/files/meshsection.h"

#include "kiru/geometry/files/readlimits.h"
#include "kiru/utils/compression.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cstring>
#include <limits>
#include <memory>
#include <new>

namespace Kiru::Geometry
{

namespace
{

// Copied to and from the file as it stands, so the order and width of the fields are part of the
// format.
struct Header {
    uint32_t nVertices;
    uint32_t nFaces;
    uint32_t nInflatedSize;
    uint32_t nZlibSize;
};

// Three indices of 4 bytes, one byte for the jaw and one for the part, which the shorter record
// lacks.
constexpr size_t FaceSize = 14;
constexpr size_t FaceSizeWithoutPart = 13;
constexpr size_t VertexSize = 12;

constexpr uint32_t LowerJawKey = 256;
constexpr uint32_t KeyCount = 512;
constexpr uint8_t LowerJaw = 1;
constexpr uint8_t UpperJaw = 2;
constexpr uint8_t SmoothBit = 0x80;

struct FaceRecord {
    std::array<uint32_t, 3> nVertices;
    uint8_t nJaw;
    uint8_t nPart;

    // The smooth bit must go before the jaws are compared. Jaw 0x81 with part 7 gives 256 + 7 =
    // 263; a jaw other than LowerJaw gives just 7. A part fits in a byte, so keys stay below
    // KeyCount.
    uint32_t GetKey() const { return ((nJaw & ~SmoothBit) == LowerJaw ? LowerJawKey : 0) + nPart; }
};

FaceRecord ReadFace(const unsigned char* data, MeshSectionLayout layout)
{
    // Set to zero, so that the layout without a part yields part 0.
    FaceRecord face{};
    if (layout == MeshSectionLayout::FacesFirst) {
        // Here the third corner comes first, then the jaw, the first corner, the part and the
        // second corner. The numbers lie at odd offsets, so they are copied and not read through a
        // pointer. WriteFace must keep the same order.
        std::memcpy(&face.nVertices[2], data, 4);
        face.nJaw = data[4];
        std::memcpy(&face.nVertices[0], data + 5, 4);
        face.nPart = data[9];
        std::memcpy(&face.nVertices[1], data + 10, 4);
        return face;
    }
    std::memcpy(face.nVertices.data(), data, 12);
    face.nJaw = data[12];
    if (layout == MeshSectionLayout::VerticesFirst)
        face.nPart = data[13];
    return face;
}

void WriteFace(unsigned char* data, const FaceRecord& face)
{
    std::memcpy(data, &face.nVertices[2], 4);
    data[4] = face.nJaw;
    std::memcpy(data + 5, &face.nVertices[0], 4);
    data[9] = face.nPart;
    std::memcpy(data + 10, &face.nVertices[1], 4);
}

/// Vertices lie turned in the file.
Math::Point ReadVertex(const unsigned char* data)
{
    float s[3];
    std::memcpy(s, data, sizeof s);
    // The numbers 1, 2, 3 in the file become the point (-3, 2, 1), and WriteVertex turns that back
    // into 1, 2, 3.
    return {-s[2], s[1], s[0]};
}

void WriteVertex(unsigned char* data, const Math::Point& p)
{
    const float s[3] = {p.z, p.y, -p.x};
    std::memcpy(data, s, sizeof s);
}

/// One corner in the void would take the size and the view of the case with it.
bool IsInTheVoid(const FaceRecord& face, const unsigned char* vertices)
{
    // The indices must have been checked against the number of vertices before, since they are
    // used as addresses here.
    return std::any_of(face.nVertices.begin(), face.nVertices.end(), [vertices](uint32_t nVertex) {
        return !IsWithinReach(ReadVertex(vertices + nVertex * VertexSize));
    });
}

/// Gives the part the vertices that its faces use, in the order of the file.
void TakeVertices(MeshSectionPart& part, const unsigned char* vertices)
{
    // The part must have at least one face, or the range from nFirst to nLast would be turned
    // round. Split makes parts only for keys that have faces.
    uint32_t nFirst = std::numeric_limits<uint32_t>::max();
    uint32_t nLast = 0;
    for (const Face& face : part.faces) {
        const auto [low, high] = std::minmax_element(face.nVertices.begin(), face.nVertices.end());
        nFirst = std::min(nFirst, *low);
        nLast = std::max(nLast, *high);
    }
    // The vertices of an object lie together, so this is little more than their number.
    std::vector<uint32_t> newIndices(static_cast<size_t>(nLast) - nFirst + 1, 0);
    for (const Face& face : part.faces)
        for (const uint32_t nVertex : face.nVertices)
            newIndices[nVertex - nFirst] = 1;
    // Counted while the table still holds only marks; the loop below puts new indices in their
    // place.
    const auto nUsed = static_cast<size_t>(std::count(newIndices.begin(), newIndices.end(), 1u));
    part.vertices.reserve(nUsed);
    for (size_t i = 0; i < newIndices.size(); ++i) {
        if (newIndices[i] == 0)
            continue;
        // If the faces use 10, 12 and 13, the marks 1 0 1 1 become 0 0 1 2, and vertex 12 is now
        // vertex 1. The 0 of an unused entry is never looked up.
        newIndices[i] = static_cast<uint32_t>(part.vertices.size());
        part.vertices.emplace_back(ReadVertex(vertices + (nFirst + i) * VertexSize));
    }
    for (Face& face : part.faces)
        for (uint32_t& nVertex : face.nVertices)
            nVertex = newIndices[nVertex - nFirst];
}

bool Split(const unsigned char* data, const Header& header, MeshSectionLayout layout,
           std::vector<MeshSectionPart>& parts)
{
    const bool bFacesFirst = layout == MeshSectionLayout::FacesFirst;
    const size_t nFaceSize =
        layout == MeshSectionLayout::VerticesFirstWithoutPart ? FaceSizeWithoutPart : FaceSize;
    const unsigned char* faces = bFacesFirst ? data : data + VertexSize * header.nVertices;
    const unsigned char* vertices = bFacesFirst ? data + nFaceSize * header.nFaces : data;

    std::array<uint32_t, KeyCount> counts{};
    for (size_t i = 0; i < header.nFaces; ++i) {
        const FaceRecord face = ReadFace(faces + i * nFaceSize, layout);
        // Has to come before IsInTheVoid, which reads the vertices. As no part exists yet, a
        // refusal leaves the list empty.
        if (*std::max_element(face.nVertices.begin(), face.nVertices.end()) >= header.nVertices) {
            Utils::Log("Geometry::LoadCompressedKIRUData face %zu names a vertex that isn't there", i);
            return false;
        }
        if (!IsInTheVoid(face, vertices))
            ++counts[face.GetKey()];
    }

    std::array<size_t, KeyCount> places{};
    for (uint32_t nKey = 0; nKey < KeyCount; ++nKey) {
        if (counts[nKey] == 0)
            continue;
        // Only keys with faces get a place, so the parts come in the order of their keys: the
        // upper jaw before the lower.
        places[nKey] = parts.size();
        parts.push_back({nKey, {}, {}, {}});
        parts.back().faces.reserve(counts[nKey]);
    }
    for (size_t i = 0; i < header.nFaces; ++i) {
        const FaceRecord record = ReadFace(faces + i * nFaceSize, layout);
        // The same test as in the counting loop. A face that was left out there may have a key
        // without a place, and would land in part 0.
        if (IsInTheVoid(record, vertices))
            continue;
        Face face;
        face.nVertices = record.nVertices;
        if (record.nJaw & SmoothBit) {
            face.nSmooth = 1;
            face.nFlags = FaceInVertexNormals;
        }
        MeshSectionPart& part = parts[places[record.GetKey()]];
        part.faces.push_back(face);
        // Sorting and leaving out faces changes their numbers, so each keeps the one it has in the
        // file.
        part.placesInFile.push_back(static_cast<uint32_t>(i));
    }
    for (MeshSectionPart& part : parts)
        TakeVertices(part, vertices);
    return true;
}

} // namespace

bool ReadMeshSection(std::span<const char> payload, MeshSectionLayout layout,
                     std::vector<MeshSectionPart>& parts)
{
    parts.clear();
    Header header;
    if (payload.size() < sizeof header) {
        Utils::Log("Geometry::LoadCompressedKIRUData read error (1)");
        return false;
    }
    std::memcpy(&header, payload.data(), sizeof header);
    payload = payload.subspan(sizeof header);
    // Bytes after the compressed data are allowed; too few are not.
    if (header.nZlibSize > payload.size()) {
        Utils::Log("Geometry::LoadCompressedKIRUData read error (5)");
        return false;
    }
    const uint64_t nFaceSize =
        layout == MeshSectionLayout::VerticesFirstWithoutPart ? FaceSizeWithoutPart : FaceSize;
    // Split finds its way by the two counts, so they must add up to exactly the size that is
    // allocated: 2 faces of 14 bytes and 4 vertices make 28 + 48 = 76. The sums are in 64 bits,
    // where large counts can't wrap to a fitting size. The second condition keeps a tiny payload
    // from asking for a huge buffer.
    if (header.nInflatedSize != nFaceSize * header.nFaces + uint64_t{VertexSize} * header.nVertices ||
        header.nInflatedSize > MaximumExpansion * header.nZlibSize) {
        Utils::Log("Geometry::LoadCompressedKIRUData uncompress error (2)");
        return false;
    }

    try {
        const std::unique_ptr<unsigned char[]> data(new unsigned char[header.nInflatedSize]);
        uint32_t nSize = header.nInflatedSize;
        // nSize goes in as the room and comes out as what was written. Less than the header says
        // would leave the end of the buffer uninitialised.
        if (!Utils::Uncompress(data.get(), &nSize, reinterpret_cast<const unsigned char*>(payload.data()),
                               header.nZlibSize) ||
            nSize != header.nInflatedSize) {
            Utils::Log("Geometry::LoadCompressedKIRUData uncompress error ");
            return false;
        }
        return Split(data.get(), header, layout, parts);
    } catch (const std::bad_alloc&) {
        // Split may have made some parts already; the caller gets none of them.
        parts.clear();
        Utils::Log("Geometry::LoadCompressedKIRUData memory error (2)");
        return false;
    }
}

bool WriteMeshSection(std::span<const MeshSectionSource> sources, std::string& payload)
{
    uint64_t nFaces = 0;
    uint64_t nVertices = 0;
    for (const MeshSectionSource& source : sources) {
        nFaces += source.faces.size();
        nVertices += source.vertices.size();
    }
    const uint64_t nSize = FaceSize * nFaces + VertexSize * nVertices;
    // Half of what the 32-bit sizes can say leaves room for what compression adds.
    if (nFaces > MostFaces || nSize > std::numeric_limits<uint32_t>::max() / 2) {
        Utils::Log("Geometry::SaveCompressedKIRUData %llu faces are too many for a model file",
                   static_cast<unsigned long long>(nFaces));
        return false;
    }

    // Records have a fixed size, so each block writes to bytes of its own and the blocks need no
    // lock.
    constexpr size_t RecordsInBlock = 1 << 16;
    const std::unique_ptr<unsigned char[]> data(new unsigned char[nSize]);
    unsigned char* out = data.get();
    uint32_t nFirstVertex = 0;
    for (const MeshSectionSource& source : sources) {
        const uint8_t nJaw = source.nKey >= LowerJawKey ? LowerJaw : UpperJaw;
        Utils::ForBlocks(source.faces.size(), RecordsInBlock, [&](size_t nBegin, size_t nEnd) {
            for (size_t i = nBegin; i < nEnd; ++i) {
                const Face& face = source.faces[i];
                // The file has one list of vertices for all sources. If the first source has 100,
                // vertex 5 of the second is written as 105.
                const FaceRecord record{{face.nVertices[0] + nFirstVertex, face.nVertices[1] + nFirstVertex,
                                         face.nVertices[2] + nFirstVertex},
                                        static_cast<uint8_t>(face.nSmooth ? nJaw | SmoothBit : nJaw),
                                        static_cast<uint8_t>(source.nKey)};
                WriteFace(out + i * FaceSize, record);
            }
        });
        // Moved on only after the blocks, which use both values by reference.
        out += source.faces.size() * FaceSize;
        nFirstVertex += static_cast<uint32_t>(source.vertices.size());
    }
    // The sources must come in the same order as above, or the shifted indices would name the
    // vertices of another source.
    for (const MeshSectionSource& source : sources) {
        Utils::ForBlocks(source.vertices.size(), RecordsInBlock, [&](size_t nBegin, size_t nEnd) {
            for (size_t i = nBegin; i < nEnd; ++i) {
                const Math::Point& p = source.vertices[i].ptPosition;
                WriteVertex(out + i * VertexSize, source.pPlacement ? p * *source.pPlacement : p);
            }
        });
        out += source.vertices.size() * VertexSize;
    }

    const auto nInflatedSize = static_cast<uint32_t>(nSize);
    // The last size is at first the room that compression may need; Compress replaces it with what
    // it used.
    Header header{static_cast<uint32_t>(nVertices), static_cast<uint32_t>(nFaces), nInflatedSize,
                  nInflatedSize + Utils::GetCompressOverhead(nInflatedSize)};
    payload.resize(sizeof header + header.nZlibSize);
    if (!Utils::Compress(reinterpret_cast<unsigned char*>(payload.data()) + sizeof header, &header.nZlibSize,
                         data.get(), nInflatedSize)) {
        Utils::Log("Geometry::SaveCompressedKIRUData Compression data error");
        return false;
    }
    payload.resize(sizeof header + header.nZlibSize);
    // The header goes in last, because its compressed size is known only now.
    std::memcpy(payload.data(), &header, sizeof header);
    return true;
}

} // namespace Kiru::Geometry
