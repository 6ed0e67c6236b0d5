/*
 * Moves two kinds of embedded files between a case's chunks and two lists in the document's
 * archive. Each successful load call appends one entry, so the order of the chunks becomes the
 * order of the list. Saving walks a list in that same order and stops at the first write that
 * fails.
 */
#include "kiru/studies/chunks/filechunks.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/casearchive.h"
#include "kiru/utils/log.h"
#include "kiru/utils/stringutils.h"

namespace Kiru::Studies
{

namespace
{

constexpr uint32_t AttachedFileId = 0x610;
constexpr uint32_t AttachementFileId = 0x1900;

// Serves loading and saving alike, so the order of these three fields is the chunk's layout.
template <typename Stream, typename File>
bool Transfer(Stream& stream, File& file)
{
    return stream.Text(file.firstText) && stream.Text(file.secondText) && stream.Blob(file.data);
}

} // namespace

bool LoadChunkATTACHEDFILES(Geometry::StudyChunk& chunk)
{
    std::wstring name;
    uint32_t nSize = 0;
    Geometry::AttachedFile attached;
    // The length must be read before Take asks for that many bytes, and a failure leaves the list
    // as it was.
    if (!chunk.Text(name) || !chunk.Count(nSize, 1) || !attached.SetStoredBytes(chunk.Take(nSize), name))
        return false;
    Utils::Log("Found file: %s", StringUtils::ToUtf8(name).c_str());
    chunk.document.GetArchive().vAttachedFiles.push_back(std::move(attached));
    return true;
}

bool LoadChunkGeometryAttachementFiles(Geometry::StudyChunk& chunk)
{
    return Transfer(chunk, chunk.document.GetArchive().vAttachementFiles.emplace_back());
}

bool SaveGeometryAttachedFiles(QIODevice& file, const Geometry::Geometry& document)
{
    // The loop takes a copy because InvertBytes works on the object itself and the document is
    // const.
    for (Geometry::AttachedFile stored : document.GetArchive().vAttachedFiles) {
        stored.InvertBytes();
        Utils::ChunkWriter out;
        out.Text(stored.name);
        out.Count(stored.data.size());
        out.Array(stored.data, stored.data.size());
        if (!out.WriteTo(file, AttachedFileId))
            return false;
    }
    return true;
}

bool SaveGeometryAttachementFiles(QIODevice& file, const Geometry::Geometry& document)
{
    for (const Geometry::GeometryAttachementFile& attached : document.GetArchive().vAttachementFiles) {
        if (!Geometry::SaveChunk(file, AttachementFileId, [&](auto& out) { Transfer(out, attached); }))
            return false;
    }
    return true;
}

} // namespace Kiru::Studies
