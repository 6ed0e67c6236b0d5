/*
 * Opens an input as a model file, uses each geometry in it, then saves it and opens the result
 * once more. MakeSeeds runs a saved file through Unpack, which puts the mesh section in plain
 * bytes; TryInput reverses this with Pack before loading. Both rely on Rewrite, which splits a
 * file into tagged chunks and lets a callback change the tag and bytes of each.
 */
#include "kiru/geometry/files/modelfile.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/study.h"
#include "kiru/utils/compression.h"
#include "tests/fuzz/usedcase.h"
#include "tests/support/fixtures/meshformats.h"

#include <QBuffer>

#include <cstring>

// An input is a model file, but for its mesh section, which is given unpacked: no changed byte would get past
// the checksum of the compression.
namespace Kiru::Fuzzing
{

namespace
{

constexpr size_t HeaderSize = 4;
constexpr uint32_t UnpackedTag = 'Z';

using MeshHeader = std::array<uint32_t, 4>;

/// Writes the file again, chunk by chunk. One that can't be split stays as it is.
template <typename Change>
std::string Rewrite(std::string_view file, Change change)
{
    std::vector<Utils::Chunk> chunks;
    if (file.size() < HeaderSize || !Utils::SplitChunks(file.substr(HeaderSize), chunks))
        return std::string(file);
    QBuffer out;
    out.open(QIODevice::WriteOnly);
    out.write(file.data(), HeaderSize);
    for (auto [nTag, payload] : chunks) {
        std::string bytes(payload.begin(), payload.end());
        change(nTag, bytes);
        Utils::WriteChunk(out, nTag, bytes);
    }
    return out.data().toStdString();
}

unsigned char* GetBytes(std::string& text, size_t nOffset)
{
    return reinterpret_cast<unsigned char*>(text.data()) + nOffset;
}

// Takes the sizes in the mesh header as they stand, so it is meant for a file just saved, as in
// MakeSeeds. The first 8 bytes stay; the two sizes after them are dropped, since Pack works them
// out again.
std::string Unpack(std::string_view file)
{
    return Rewrite(file, [](uint32_t& nTag, std::string& bytes) {
        MeshHeader header;
        if (nTag != Geometry::MeshTag || !Utils::ChunkReader(bytes).Value(header))
            return;
        std::string plain = bytes.substr(0, 8) + std::string(header[2], '\0');
        Utils::Uncompress(GetBytes(plain, 8), &header[2], GetBytes(bytes, sizeof header), header[3]);
        nTag = UnpackedTag;
        bytes = plain;
    });
}

std::string Pack(std::string_view file)
{
    return Rewrite(file, [&](uint32_t& nTag, std::string& bytes) {
        MeshHeader header;
        // Needs 8 bytes to succeed, so the subtraction below can't wrap around; a shorter section
        // stays as it is.
        if (nTag != UnpackedTag || !Utils::ChunkReader(bytes).Value(header[0], header[1]))
            return;
        header[2] = static_cast<uint32_t>(bytes.size() - 8);
        // First the room for the worst case, then, after Compress, the packed size. That is why
        // the header is copied in only afterwards and the rest cut off.
        header[3] = header[2] + Utils::GetCompressOverhead(header[2]);
        std::string packed(sizeof header + header[3], '\0');
        Utils::Compress(GetBytes(packed, sizeof header), &header[3], GetBytes(bytes, 8), header[2]);
        std::memcpy(packed.data(), &header, sizeof header);
        nTag = static_cast<uint8_t>(file[3]) == Geometry::CurrentModelFileVersion ? Geometry::MeshTag
                                                                                  : Geometry::OldMeshTag;
        bytes = packed.substr(0, sizeof header + header[3]);
    });
}

bool Save(Studies::Study& study)
{
    study.SetModelFilePath(GetPath(L"saved.qz7"), nullptr, true);
    return study.Save();
}

} // namespace

std::vector<std::string> MakeSeeds()
{
    Studies::Study study(true);
    const std::wstring box =
        WriteInput(L"box.stl", Encode(Fixtures::Box({0, 0, 0}, {1, 2, 3}), Fixtures::MeshFormat::BinaryStl));
    Geometry::Geometry& document = *study.GetCurrentGeometry();
    document.LoadMandible(box, {}, nullptr);
    document.LoadTeethModel(box, {}, nullptr, 11, L"", nullptr, false);
    document.CreateDefaultPositions();
    Require(Save(study), "the seed can be saved");
    History::HistoryStack::Instance()->Clear();
    std::vector<std::string> seeds{Unpack(ReadOutput(L"saved.qz7"))};

    // Each section by itself, where it gets more of the changes, with a triangle to speak of.
    std::vector<Utils::Chunk> chunks;
    // A copy, since add grows seeds and a reference to its first string could be left dangling.
    const std::string whole = seeds.front();
    Utils::SplitChunks(std::string_view(whole).substr(HeaderSize), chunks);
    const auto add = [&](uint8_t nVersion, uint32_t nTag, std::span<const char> payload) {
        Utils::ChunkWriter out;
        // 58 bytes follow the tag and size: 8 for the numbers 3 and 1, then 50 in either layout, 4
        // + 1 + 4 + 1 + 4 + 36 or 36 + 12 + 1 + 1. A changed field must change 58 too, or the next
        // section is looked for in the wrong place.
        out.Value('Q', 'Z', '7', nVersion, UnpackedTag, 58u, 3u, 1u);
        const std::array<float, 9> corners{0, 0, 0, 1, 0, 0, 0, 1, 0};
        if (nVersion == Geometry::CurrentModelFileVersion)
            out.Value(2u, uint8_t{2}, 0u, uint8_t{11}, 1u, corners);
        else
            out.Value(corners, 0u, 1u, 2u, uint8_t{2}, uint8_t{11});
        out.Value(nTag, static_cast<uint32_t>(payload.size()));
        out.Bytes(payload.data(), payload.size());
        seeds.push_back(out.GetPayload());
    };
    for (const auto& [nTag, payload] : chunks)
        add(Geometry::CurrentModelFileVersion, nTag, payload);
    // Those that are written for some cases only, and those of the older versions, in the sizes that records
    // have.
    for (const uint32_t nTag : {770,  801,  1236, 1400, 2020, 2021, 2101, 2103, 2110, 2200,  2301,  2410,
                                2411, 2412, 2413, 2414, 3101, 4001, 5000, 5001, 5002, 5100,  5200,  5300,
                                6020, 6022, 6054, 6100, 6200, 6400, 9990, 9991, 9998, 10000, 90770, 96100}) {
        // 36 tags in 6 sizes give 216 seeds of zero bytes; only 90770 and 96100 go with the
        // current version, the others with version 3.
        for (const size_t nSize : {6, 24, 31, 50, 86, 527})
            add(nTag > 90000 ? Geometry::CurrentModelFileVersion : 3, nTag, std::string(nSize, '\0'));
    }
    return seeds;
}

void TryInput(std::string_view input)
{
    Studies::Study study(false);
    if (!study.LoadKIRUFile(WriteInput(L"case.qz7", Pack(input)), nullptr))
        return;
    for (uint32_t i = 0; i < study.GetGeometryCount(); ++i)
        Use(*study.GetGeometry(i));
    // Counted before the study loads its own saved file, which must bring back the same number.
    const size_t nCarried = study.GetCurrentGeometry()->vCarriedSections.size();
    Require(Save(study), "what has opened can be saved");
    Require(study.LoadKIRUFile(GetPath(L"saved.qz7"), nullptr), "what was saved opens");
    Require(study.GetCurrentGeometry()->vCarriedSections.size() == nCarried,
            "what is written is not carried too");
    // Runs while study still exists; LLVMFuzzerTestOneInput clears again after it is gone.
    History::HistoryStack::Instance()->Clear();
}

} // namespace Kiru::Fuzzing
