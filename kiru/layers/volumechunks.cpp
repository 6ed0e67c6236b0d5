/*
 * Reads and writes a volume as chunks of a study file: packed slices, voxel size, windows, patient
 * texts, scan data, source files, and the frames and curves. The Transfer templates serve a
 * reading and a writing stream alike, which keeps the order of the fields the same in both
 * directions. While loading, a slice chunk only adds its layer and queues the unpacking, and the
 * windows wait in LoadedVolume. Finish applies them once the samples are there. Saving packs the
 * slices in parallel but writes them one after another, in the order of the layers.
 */
#include "kiru/layers/volumechunks.h"

#include "kiru/layers/layerfilters.h"
#include "kiru/utils/compression.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <algorithm>

namespace Kiru::Layers
{

using Geometry::SaveChunk;
using Geometry::StudyChunk;
using Geometry::TransferNumbers;
using Utils::ChunkWriter;

namespace
{

// These numbers stand in the files, so a changed one no longer matches the chunks already saved.
enum ChunkId : uint32_t {
    SliceId = 0x100,
    VoxelSizeId = 0x200,
    FirstNameId = 0x203,
    LastNameId = 0x204,
    BirthDateId = 0x205,
    ScanDataId = 0x209,
    TwoRangesId = 0x210,
    FilesId = 0x1c10,
    ParametersId = 0x1d00,
};

/// So many are packed side by side, and held, before they are written.
constexpr size_t SlicesAtOnce = 64;

// Returns false so that a caller can log and give up in one expression.
bool Fail(const char* message)
{
    Utils::Log("Study::%s", message);
    return false;
}

bool UnpackSlice(Layer& layer, uint32_t nWidth, uint32_t nHeight, uint32_t nBits,
                 std::span<const char> packed)
{
    std::vector<uint16_t> samples(size_t{nWidth} * nHeight);
    const auto nExpected = static_cast<uint32_t>(samples.size() * 2);
    // Goes in as the room in the buffer and comes back as the bytes unpacked, so a stream that
    // ends early is noticed below.
    uint32_t nSize = nExpected;
    if (nExpected > 0 && !Utils::Uncompress(reinterpret_cast<unsigned char*>(samples.data()), &nSize,
                                            reinterpret_cast<const unsigned char*>(packed.data()),
                                            static_cast<uint32_t>(packed.size())))
        return Fail("LoadChunkDICOMBITMAP Uncompress error");
    if (nSize != nExpected) {
        Utils::Log("Study::LoadChunkDICOMBITMAP Uncompress error. Expected size = %u but get %u", nExpected,
                   nSize);
        return false;
    }
    if (!layer.Resize(nWidth, nHeight, nBits))
        return Fail("LoadChunkDICOMBITMAP Memory error in layer creation");
    // The samples reach the layer through the filter, not by a plain copy, and only after Resize
    // has given the layer its size and bit depth.
    LayerFilterDICOMBuffer filter;
    filter.SetBuffer(samples);
    return filter.Apply(layer) || Fail("LoadChunkDICOMBITMAP Create layer data error");
}

void PackSlice(const Layer& layer, ChunkWriter& out)
{
    const auto nSize = static_cast<uint32_t>(layer.GetSamples().size_bytes());
    // Packing can make noisy data larger, so the buffer holds the slice plus the overhead.
    // Afterwards nPacked is the size really used.
    uint32_t nPacked = nSize + Utils::GetCompressOverhead(nSize);
    const std::unique_ptr<unsigned char[]> pPacked(new unsigned char[nPacked]);
    if (!Utils::Compress(pPacked.get(), &nPacked,
                         reinterpret_cast<const unsigned char*>(layer.pSamples.get()), nSize)) {
        Fail("SaveLayerContainer compression error");
        // The packing runs inside a parallel loop and returns nothing, so the writer itself
        // carries the failure to SaveSlices.
        out.Fail();
        return;
    }
    // The same order in which LoadChunkDICOMBITMAP reads them, with the packed bytes filling the
    // rest of the chunk.
    out.Value(layer.nWidth, layer.nHeight, layer.nBits);
    out.Bytes(pPacked.get(), nPacked);
}

bool SaveSlices(QIODevice& file, std::span<const std::unique_ptr<Layer>> layers)
{
    while (!layers.empty()) {
        // With 200 layers the rounds take 64, 64, 64 and 8. Each layer packs into its own writer,
        // so the threads share none.
        std::vector<ChunkWriter> chunks(std::min(layers.size(), SlicesAtOnce));
        Utils::ForBlocks(chunks.size(), 1, [&](size_t i, size_t) { PackSlice(*layers[i], chunks[i]); });
        // Written in sequence, since loading takes the order of the layers from the order of the
        // chunks.
        if (!std::ranges::all_of(chunks, [&](const ChunkWriter& out) { return out.WriteTo(file, SliceId); }))
            return false;
        layers = layers.subspan(chunks.size());
    }
    return true;
}

template <typename Stream, typename Frame>
void TransferFrame(Stream& stream, Frame& frame)
{
    TransferNumbers(stream, frame.ptSpare, frame.ptCentre, frame.vAngles, frame.vExtraAngles);
}

template <typename Stream, typename Settings>
void TransferSettings(Stream& stream, Settings& settings)
{
    TransferNumbers(stream, settings.fSpacing);
    stream.Value(settings.nSecondValue);
    TransferNumbers(stream, settings.fSlabThickness, settings.fSize);
    stream.Value(settings.nFirstIndex);
    TransferNumbers(stream, settings.fAngle);
    stream.Value(settings.nColumns, settings.nRows, settings.nNinthValue);
    // A chunk may end before the mode, and then no former mode must survive. The test is made at
    // compile time because the settings are const when written.
    if constexpr (Stream::IsReading)
        settings.nMode = 0;
    stream.Value(settings.nMode);
}

template <typename Stream, typename Points>
void TransferPoints(Stream& stream, Points& points)
{
    // A point is three numbers of four bytes.
    stream.List(points, 12, [&](auto& point) { TransferNumbers(stream, point); });
}

template <typename Stream, typename Jaw>
void TransferPlane(Stream& stream, Jaw& jaw)
{
    // Only the plane of the arch is stored; the last two vectors are not part of this format.
    TransferNumbers(stream, jaw.frameVectors[0], jaw.frameVectors[1]);
}

template <typename Stream, typename Jaw>
void TransferSlots(Stream& stream, Jaw& jaw)
{
    // The 36 bytes are 12 for the point, 12 for the direction and 4 each for tooth, half width and
    // position. The selection is not kept.
    stream.List(jaw.vSlots, 36, [&](auto& slot) {
        TransferNumbers(stream, slot.ptPoint, slot.vDirection);
        stream.Value(slot.nTooth);
        TransferNumbers(stream, slot.fHalfWidth, slot.fPosition);
    });
}

/// The jaw gets the scale of its longer curve, and no slots: those come from the file. The upper jaw is
/// current afterwards.
PanoramicCurve::Jaw& Extend(PanoramicCurve& curve, uint32_t nJaw, const std::vector<Math::Point>& points)
{
    curve.SetCurrentJaw(nJaw);
    PanoramicCurve::Jaw& jaw = curve.GetJaw();
    // Appends, so points that the jaw already has stay in front.
    jaw.vPoints.insert(jaw.vPoints.end(), points.begin(), points.end());
    // Makes UpdateScale start from the default slots, whose widths then decide the scale.
    jaw.vSlots.clear();
    if (!points.empty())
        curve.UpdateScale();
    jaw.vSlots.clear();
    curve.SetCurrentJaw(0);
    return jaw;
}

std::vector<Math::Point> ReadPoints(StudyChunk& chunk)
{
    std::vector<Math::Point> points;
    TransferPoints(chunk, points);
    return points;
}

// LoadChunkLAYER_CONTAINER_PARAMETERS reads in exactly this order, so a change here needs the same
// change there.
void WriteParameters(ChunkWriter& out, const LayerContainer& volume)
{
    TransferFrame(out, volume.frames[LayerContainer::FreeFrame]);
    TransferSettings(out, volume.sectionSettings);
    for (const PanoramicCurve::Jaw& jaw : volume.curve.jaws) {
        TransferPlane(out, jaw);
        TransferPoints(out, jaw.vPoints);
        TransferSlots(out, jaw);
    }
    TransferFrame(out, volume.frames[0]);
    TransferFrame(out, volume.frames[1]);
}

template <typename Stream, typename Volume>
bool TransferScanData(Stream& stream, Volume& volume)
{
    stream.WhileBytesRemain();
    return stream.Blob(volume.sStudyDate) && stream.Blob(volume.sStudyTime) && stream.Blob(volume.sDose);
}

} // namespace

void LoadedVolume::Finish()
{
    // The container is left alone only when it is empty and the smallest of the four ends is still
    // NoWindow.
    if (!container.IsEmpty() || std::ranges::min(savedRanges) != LayerContainer::NoWindow)
        container.UpdateValueRange(savedRanges[0], savedRanges[1], savedRanges[2], savedRanges[3], false);
}

bool LoadChunkDICOMBITMAP(StudyChunk& chunk, LoadedVolume& loaded)
{
    uint32_t nWidth = 0, nHeight = 0, nBits = 0;
    int32_t nFormat = 0;
    if (!chunk.Value(nWidth, nHeight, nFormat))
        return false;
    if (!Layer::CheckBitDepth(nFormat, nBits)) {
        Utils::Log("Study::LoadChunkDICOMBITMAP Unknown bits format (%d)", nFormat);
        return false;
    }
    const std::span<const char> packed = chunk.Take(chunk.GetRemaining());
    // Multiplied in 64 bits, as 70000 by 70000 would overflow 32. The limit allows for two bytes a
    // sample, for what the packed bytes can expand to, and for a byte count within INT32_MAX:
    // 32768 by 32768 is one sample too many.
    const uint64_t nSamples = uint64_t{nWidth} * nHeight;
    if (nSamples == 0 ||
        nSamples > std::min<uint64_t>(packed.size() * Geometry::MaximumExpansion, INT32_MAX) / 2)
        return false;
    // Added now rather than when unpacked, which fixes its place in the stack. A refused chunk
    // adds no layer.
    Layer* pLayer = loaded.container.AddLayer();
    // The task keeps a pointer to the layer and a view of the packed bytes, so both must outlive
    // it. Layers added later do not move this one, since the container holds each by pointer.
    chunk.UnpackLater(nSamples * 2, [=] { return UnpackSlice(*pLayer, nWidth, nHeight, nBits, packed); });
    return true;
}

bool LoadChunkVOXELSIZE(StudyChunk& chunk, LoadedVolume& loaded)
{
    float x = 0, y = 0, z = 0;
    if (!TransferNumbers(chunk, x, y, z))
        return false;
    loaded.container.SetVoxelSize(x, y, z);
    Utils::Log("Voxel sizes %.4f x %.4f x %.4f", x, y, z);
    return true;
}

bool LoadChunkFILTERRANGE(StudyChunk& chunk, LoadedVolume& loaded)
{
    std::array<uint16_t, 4>& ranges = loaded.savedRanges;
    chunk.Value(ranges[0], ranges[1]);
    // A chunk with one window uses it for both: 200 and 3000 become 200, 3000, 200, 3000. A chunk
    // with two then overwrites the second pair.
    std::copy_n(ranges.begin(), 2, ranges.begin() + 2);
    return chunk.nId == TwoRangesId ? chunk.Value(ranges[2], ranges[3]) : chunk.IsSound();
}

bool LoadPatientText(StudyChunk& chunk, LoadedVolume& loaded)
{
    const std::span<const char> bytes = chunk.Take(chunk.GetRemaining());
    // Ends at the first null, or takes all bytes when there is none.
    const std::string text(bytes.begin(), std::ranges::find(bytes, '\0'));
    LayerContainer& volume = loaded.container;
    chunk.nId == FirstNameId  ? volume.SetFirstName(text)
    : chunk.nId == LastNameId ? volume.SetLastName(text)
                              : volume.SetBirthDate(text);
    return true;
}

bool LoadChunkSCANDATA(StudyChunk& chunk, LoadedVolume& loaded)
{
    LayerContainer& volume = loaded.container;
    // Emptied first, so that a chunk that ends early leaves no former value behind.
    volume.sStudyDate = volume.sStudyTime = volume.sDose = {};
    return TransferScanData(chunk, volume);
}

bool LoadChunkLAYER_CONTAINER_FILES(StudyChunk& chunk, LoadedVolume& loaded)
{
    int32_t nCount = 0;
    chunk.Value(nCount);
    // A count of zero or less adds nothing, and one that is too high ends at the first path that
    // cannot be read.
    for (std::wstring path; nCount > 0 && chunk.Text(path); --nCount)
        loaded.container.AddSourceFile(path);
    return chunk.IsSound();
}

bool LoadChunkLAYER_CONTAINER_PARAMETERS(StudyChunk& chunk, LoadedVolume& loaded)
{
    LayerContainer& volume = loaded.container;
    chunk.WhileBytesRemain();
    TransferFrame(chunk, volume.frames[LayerContainer::FreeFrame]);
    TransferSettings(chunk, volume.sectionSettings);
    for (const uint32_t nJaw : {0, 1}) {
        TransferPlane(chunk, volume.curve.jaws[nJaw]);
        // The points are read as an argument, hence before the slots. Extend has to come first
        // too, because it clears the slots.
        TransferSlots(chunk, Extend(volume.curve, nJaw, ReadPoints(chunk)));
    }
    TransferFrame(chunk, volume.frames[0]);
    TransferFrame(chunk, volume.frames[1]);
    return chunk.IsSound();
}

bool LoadChunkLAYER_CONTAINER_PARAMETERS_OLD(StudyChunk& chunk, LoadedVolume& loaded)
{
    LayerContainer& volume = loaded.container;
    chunk.WhileBytesRemain();
    TransferFrame(chunk, volume.frames[LayerContainer::FreeFrame]);
    const std::vector<Math::Point> points = ReadPoints(chunk);
    TransferPlane(chunk, Extend(volume.curve, 0, points));
    // This format has one curve, so the lower jaw gets the same points and a copy of the upper
    // jaw's vectors. Neither jaw has slots until the next UpdateScale.
    Extend(volume.curve, 1, points).frameVectors = volume.curve.jaws[0].frameVectors;
    TransferSettings(chunk, volume.sectionSettings);
    return chunk.IsSound();
}

bool LoadChunkLAYER_CONTAINER_PARAMETERS_MANDIBLE_OLD(StudyChunk& chunk, LoadedVolume& loaded)
{
    chunk.WhileBytesRemain();
    // Here the points come before the plane, the other way round than in
    // LoadChunkLAYER_CONTAINER_PARAMETERS.
    PanoramicCurve::Jaw& jaw = Extend(loaded.container.curve, 1, ReadPoints(chunk));
    TransferPlane(chunk, jaw);
    TransferSlots(chunk, jaw);
    return chunk.IsSound();
}

bool SaveLayerContainer(QIODevice& file, const LayerContainer& volume)
{
    const auto writeFiles = [&](ChunkWriter& out) {
        out.List(volume.vSourceFiles, 4, [&](const std::wstring& path) { out.Text(path); });
    };
    // The chain stops at the first chunk that fails, with the earlier ones already written.
    return SaveSlices(file, volume.vLayers) &&
           SaveChunk(file, VoxelSizeId, [&](ChunkWriter& out) { out.Value(volume.vVoxelSize); }) &&
           SaveChunk(file, TwoRangesId,
                     [&](ChunkWriter& out) { out.Value(volume.imageWindow, volume.volumeWindow); }) &&
           SaveChunk(file, ParametersId, [&](ChunkWriter& out) { WriteParameters(out, volume); }) &&
           Utils::WriteChunk(file, FirstNameId, volume.sFirstName) &&
           Utils::WriteChunk(file, LastNameId, volume.sLastName) &&
           Utils::WriteChunk(file, BirthDateId, volume.sBirthDate) &&
           SaveChunk(file, ScanDataId, [&](ChunkWriter& out) { TransferScanData(out, volume); }) &&
           SaveChunk(file, FilesId, writeFiles);
}

} // namespace Kiru::Layers
