/*
 * Packs a mesh, at one place or several, into a container of four magic bytes, the compressed and
 * scrambled payload, and a trailer that tells the length of the payload before compression. The
 * payload holds the two counts, the vertices of all copies, their faces, and last the description
 * of the sender. Its length is worked out before anything is written, so a change to what is
 * written must change that sum too. The key and the mask come from the settings. Every failure
 * that is handled here leaves the container empty.
 */
#include "kiru/geometry/object/stlxcontainer.h"
#include "kiru/math/matrix.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/compression.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/stringutils.h"
#include "kiru/utils/workarray.h"

#include <cstring>
#include <new>

namespace Kiru::Geometry
{

namespace
{

constexpr int KeySize = 16;
constexpr size_t BlockSize = 16384;
/// Lengths have 32 bits, before and after the compression.
constexpr size_t LongestPayload = 0xF0000000;

// It is copied into the payload byte for byte, so the order and width of the members are the
// format: five numbers of 32 bits, 20 bytes in all.
struct FaceRecord {
    std::array<uint32_t, 3> nVertices;
    uint32_t nTypeCode;
    uint32_t nSmooth;
};

std::string GetVersionText()
{
    const auto& version = ApplicationSettings::nVersion;
    std::string text = std::to_string(version[0]);
    for (const int i : {1, 3, 2})
        text += '.' + std::to_string(version[i]);
    return text;
}

void AppendNumber(std::string& bytes, size_t nNumber)
{
    // Four bytes in the byte order of the machine; a greater number would lose its upper half.
    const auto nWritten = static_cast<uint32_t>(nNumber);
    bytes.append(reinterpret_cast<const char*>(&nWritten), sizeof nWritten);
}

/// What the service is told of the sender, as it stands in the container.
std::string DescribeSender(const Renderable& mesh, StlContainerVersion version)
{
    constexpr size_t LongestId = 255;
    const std::string id = ApplicationSettings::GetInstallationId().substr(0, LongestId);
    const std::string secondId;
    std::string bytes;
    AppendNumber(bytes, id.size());
    AppendNumber(bytes, secondId.size());
    // The lengths stand in the order id, second id, but the texts the other way round.
    bytes += secondId + id;

    std::vector<std::string> texts{StringUtils::ToUtf8(ApplicationSettings::GetInstance()->wsAccountLogin),
                                   StringUtils::ToUtf8(ApplicationSettings::GetProductKeyName()),
                                   GetVersionText()};
    // The model container thus has four texts, and their count before them. The older one has
    // three, with the render kind in the place of the count.
    if (version == ModelContainer)
        texts.emplace_back("38");
    // The older container has no count of its texts.
    AppendNumber(bytes, version == ModelContainer ? texts.size() : static_cast<size_t>(mesh.GetRenderKind()));
    for (const std::string& text : texts) {
        AppendNumber(bytes, text.size());
        bytes += text;
    }
    return bytes;
}

} // namespace

bool Renderable::GetStlData(std::vector<unsigned char>& container) const
{
    Math::Matrix world;
    return PackStlContainer(*this, {&GetWorldMatrix(world), 1}, ModelContainer, container);
}

bool PackStlContainer(const Renderable& mesh, std::span<const Math::Matrix> places,
                      StlContainerVersion version, std::vector<unsigned char>& container,
                      const std::function<void()>& releaseMesh)
{
    const char magic[] = {'S', 'T', 'X', version};
    container.clear();
    const auto& scrambling = ApplicationSettings::GetInstance()->StlxContainer;
    // Thirty-two hex digits give the 16 bytes. Without a key of that length nothing is packed.
    const QByteArray key = QByteArray::fromHex(scrambling.Key.toLatin1());
    if (key.size() != KeySize) {
        Utils::Log("Renderable::GetStlData The settings hold no key of %d bytes", KeySize);
        return false;
    }

    const std::string sender = DescribeSender(mesh, version);
    const size_t nVertices = places.size() * mesh.vecVertices.size();
    const size_t nFaces = places.size() * mesh.vecFaces.size();
    const uint32_t counts[] = {static_cast<uint32_t>(nVertices), static_cast<uint32_t>(nFaces)};
    // The sum must match the writes below exactly, since they don't check for room. Twelve faces
    // at two places, for one, take 24 records of 20 bytes, which is 480.
    const size_t nLength =
        sizeof counts + nVertices * sizeof(Math::Point) + nFaces * sizeof(FaceRecord) + sender.size();
    int nStep = 1;
    try {
        // Thrown so that a payload that is too long ends like a lack of memory, in the handler
        // below.
        if (nLength > LongestPayload)
            throw std::bad_alloc();
        Utils::WorkArray<unsigned char> payload(nLength);
        unsigned char* pNext = payload.data();
        const auto write = [&pNext](const void* pData, size_t nSize) {
            std::memcpy(pNext, pData, nSize);
            pNext += nSize;
        };
        write(counts, sizeof counts);
        for (const Math::Matrix& place : places) {
            // Each block writes at its own offset from pNext, so the blocks don't overlap and
            // their order doesn't matter. pNext may move on only after all of them are done.
            Utils::ForBlocks(mesh.vecVertices.size(), BlockSize, [&](size_t nBegin, size_t nEnd) {
                for (size_t i = nBegin; i < nEnd; ++i) {
                    const Math::Point p = mesh.vecVertices[i].ptPosition * place;
                    std::memcpy(pNext + i * sizeof p, &p, sizeof p);
                }
            });
            pNext += mesh.vecVertices.size() * sizeof(Math::Point);
        }
        const auto nTypeCode = static_cast<uint32_t>(mesh.GetTypeCode());
        for (uint32_t nCopy = 0; nCopy < places.size(); ++nCopy) {
            Utils::ForBlocks(mesh.vecFaces.size(), BlockSize, [&](size_t nBegin, size_t nEnd) {
                for (size_t i = nBegin; i < nEnd; ++i) {
                    const Face& face = mesh.vecFaces[i];
                    FaceRecord record{face.nVertices, nTypeCode, face.nSmooth ? 1u : 0u};
                    // The vertices of the copies stand one after the other, so the indices of
                    // later copies are raised: with 100 vertices, index 5 of the third copy
                    // becomes 205.
                    for (uint32_t& nVertex : record.nVertices)
                        nVertex += nCopy * mesh.GetVertexCount();
                    std::memcpy(pNext + i * sizeof record, &record, sizeof record);
                }
            });
            pNext += mesh.vecFaces.size() * sizeof(FaceRecord);
        }
        write(sender.data(), sender.size());
        // Everything needed from the mesh is in the payload by now, and nothing below may read it
        // again. The caller can thus free its memory before the container is allocated.
        if (releaseMesh)
            releaseMesh();

        nStep = 2;
        const auto nPayload = static_cast<uint32_t>(nLength);
        // It goes into Compress as the room there is and comes out as the length used.
        // LongestPayload leaves 256 MiB below the limit of 32 bits for the overhead.
        uint32_t nCompressed = nPayload + Utils::GetCompressOverhead(nPayload);
        container.resize(sizeof magic + nCompressed + sizeof(uint32_t));
        unsigned char* pCompressed = container.data() + sizeof magic;
        if (!Utils::Compress(pCompressed, &nCompressed, payload.data(), nPayload)) {
            Utils::Log("Renderable::GetStlData compression error");
            container.clear();
            return false;
        }
        std::memcpy(container.data(), magic, sizeof magic);
        const auto* pKey = reinterpret_cast<const unsigned char*>(key.constData());
        // The key repeats every 16 bytes, so byte 17 meets key byte 1, and the same step undoes
        // it. It has to follow the compression, which needs the plain payload; the magic and the
        // trailer are left out.
        for (uint32_t i = 0; i < nCompressed; ++i)
            pCompressed[i] ^= pKey[i % KeySize];
        const uint32_t nTrailer = nPayload ^ scrambling.Mask;
        std::memcpy(pCompressed + nCompressed, &nTrailer, sizeof nTrailer);
        // The container was sized for the worst case, and what the compression didn't need is cut
        // off behind the trailer.
        container.resize(sizeof magic + nCompressed + sizeof nTrailer);
        return true;
    } catch (const std::bad_alloc&) {
        Utils::Log("Renderable::ExportToSTL error (%d)", nStep);
        container.clear();
        return false;
    }
}

} // namespace Kiru::Geometry
