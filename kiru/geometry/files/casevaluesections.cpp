/*
 * Reads and writes the sections of a model file that hold one value, and reads the attached files
 * of older versions. Loading chooses between old and current tags by the file's version, while
 * saving knows the current ones alone. Both answer true for a tag of another subject, so the
 * caller can offer them any section and take false as a real failure.
 */
#include "kiru/geometry/files/casevaluesections.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/casearchive.h"
#include "kiru/geometry/files/modelfile.h"
#include "kiru/geometry/files/sectionerror.h"
#include "kiru/geometry/files/studychunk.h"
#include "kiru/utils/log.h"
#include "kiru/utils/stringutils.h"
#include "kiru/utils/trace.h"

namespace Kiru::Geometry
{

namespace
{

// The current bar code tag stands in the header, because the file loader looks for it too.
enum Tag : uint32_t {
    OldTextTag = 6200,
    AttachedFileTag = 6400,
    OldBarCodeTag = 9990,
    OldIpaTag = 9991,
    DigestTag = 19991,
    TextTag = 96200,
    IpaTag = 99991,
};

bool Fail(const char* message)
{
    Utils::Log("Geometry::%s", message);
    return false;
}

bool LoadKIRUText(std::span<const char> payload, std::wstring& text)
{
    text = StringUtils::FromLocal8Bit({payload.begin(), payload.end()});
    return true;
}

bool LoadKIRUBarCode(std::span<const char> payload, Geometry& document)
{
    LoadKIRUText(payload, document.sBarCode);
    qCDebug(Utils::Trace) << "Wczytano barcode: " << QString::fromStdWString(document.sBarCode);
    return true;
}

// The section holds the name, the size and then so many complemented bytes.
bool LoadKIRUAttachedFile(Utils::ChunkReader in, Geometry& document)
{
    std::wstring name;
    uint32_t nSize = 0;
    if (!in.Text8(name))
        return Fail("LoadKIRUAttachedFile read error (0)");
    if (!in.Value(nSize))
        return Fail("LoadKIRUAttachedFile read error (1)");
    const std::span<const char> stored = in.Take(nSize);
    // Asked before the bytes are used, since the size comes from the file and may reach past the
    // section's end.
    if (!in.IsSound())
        return Fail("LoadKIRUAttachedFile read error (4)");
    // Built apart and added at the end, so a section that fails leaves the archive as it was.
    AttachedFile file;
    if (!file.SetStoredBytes(stored, name))
        return Fail("LoadKIRUAttachedFile read error (3)");
    Utils::Log("Found file: %s", StringUtils::ToUtf8(name).c_str());
    document.GetArchive().vAttachedFiles.push_back(std::move(file));
    return true;
}

} // namespace

bool LoadCaseValueSection(Geometry& document, uint8_t nVersion, const Utils::Chunk& chunk)
{
    Utils::ChunkReader in(chunk.payload);
    const bool bCurrent = nVersion == CurrentModelFileVersion;
    if (chunk.nTag == (bCurrent ? TextTag : OldTextTag))
        return LoadKIRUText(chunk.payload, document.sTextField);
    // The current tag is a plain number and the old one an enumerator; the conversion gives both
    // branches one type.
    if (chunk.nTag == (bCurrent ? BarCodeTag : uint32_t{OldBarCodeTag}))
        return LoadKIRUBarCode(chunk.payload, document);
    if (chunk.nTag == (bCurrent ? IpaTag : OldIpaTag))
        return in.Value(document.nIpaValue) ? EndSection(document, in, "IPA")
                                            : Fail("LoadKIRUIPA read error (1)");
    // True at once for a current file or another tag. Only tag 6400 of an older file gets to the
    // reader, whose result then counts.
    return bCurrent || chunk.nTag != AttachedFileTag || LoadKIRUAttachedFile(in, document);
}

bool SaveCaseValueSection(QIODevice& file, const Geometry& document, uint32_t nTag)
{
    switch (nTag) {
    case TextTag:
        return Utils::WriteChunk(file, nTag, StringUtils::ToLocal8Bit(document.sTextField));
    case BarCodeTag:
        return Utils::WriteChunk(file, nTag, StringUtils::ToLocal8Bit(document.sBarCode));
    case IpaTag:
        return SaveChunk(file, nTag, [&](auto& out) { out.Value(document.nIpaValue); });
    case DigestTag:
        return SaveChunk(file, nTag, [&](auto& out) { out.Value(document.originalModelDigest); });
    default:
        // Not an error: SaveOwnSection sends the tags of the case's parts here as well.
        return true;
    }
}

} // namespace Kiru::Geometry
