#pragma once

#include "kiru/geometry/files/givenname.h"
#include "kiru/geometry/files/readlimits.h"
#include "kiru/math/colour.h"
#include "kiru/math/matrix.h"
#include "kiru/utils/chunkstream.h"

#include <array>
#include <concepts>
#include <functional>
#include <map>
#include <set>
#include <vector>

/// What the readers and writers of the study file (.zev) have in common, wherever their room is. The table
/// that leads to them is in kiru/studies/chunktable.cpp.
namespace Kiru::Geometry
{

class Geometry;
class GeometryObject;

/// Those that no other program writes. Readers pass over what they don't know.
enum OwnChunkId : uint32_t {
    ObjectHeadId = 0x4d4c4501,
    FaceMarksId = 0x4d4c4502,
    PictureFactsId = 0x4d4c4503,
    AlignerModelsId = 0x4d4c4504,
    PickedPointsId = 0x4d4c4505,
    BrushMarksId = 0x4d4c4506,
    EditorNotesId = 0x4d4c4507,
    BasePlanesId = 0x4d4c4508,
    ModelOriginId = 0x4d4c4509,
    LengthBeforeId = 0x4d4c450a,
};

/// A case model while its chunks are read.
class StudySection
{
public:
    /// The objects that the document has already count as read.
    explicit StudySection(Geometry& model);

    /// For a record that was just read. Chunks find one that isn't in the main list only right behind it.
    void AddObject(GeometryObject& object, bool bMainList);
    /// The record just read when its code agrees, else the first of that code; null when there is none.
    GeometryObject* FindObject(int code) const;
    /// In the order of the file.
    std::span<GeometryObject* const> GetObjectsOfType(int code) const;

    Geometry& document;
    /// Of the main list, in the order of the file.
    std::vector<GeometryObject*> vObjects;
    /// What the records say while the meshes are still packed.
    std::map<const GeometryObject*, uint32_t> mapFaceCounts;
    std::set<const GeometryObject*> texturedObjects;
    struct Unpacking {
        /// The chunk that has left it.
        uint32_t nId;
        std::function<bool()> work;
    };
    std::vector<Unpacking> vUnpacking;
    uint64_t nUnpackedSize = 0;
    bool bEntriesSkipped = false;
    /// The file was written with other objects than it has.
    bool bObjectsDiffer = false;

private:
    std::map<int, std::vector<GeometryObject*>> mapObjects_;
    GeometryObject* pLastRead_ = nullptr;
};

/// One chunk and the case model that it belongs to. A reader returns false for a damaged chunk, which ends
/// the load; the line in the log is written for it. What it leaves unread is skipped, and named as a loss.
class StudyChunk : public Utils::ChunkReader
{
public:
    StudyChunk(const Utils::Chunk& chunk, StudySection& ofSection)
        : ChunkReader(chunk.payload), nId(chunk.nTag), section(ofSection), document(ofSection.document)
    {
    }

    /// Reads a type code. Fails when no object has it.
    GeometryObject* ReadObject();
    /// For the entries of a list: the second one with a code belongs to the second object that has it. Null,
    /// and the entry counts as skipped, when no object has it.
    GeometryObject* FindListedObject(int code);
    /// For an entry that is passed over: logs why, and has it named as a loss before the case is saved.
    void SkipEntry(const char* reason);
    /// For what is large: all such work runs side by side once the whole file is walked, so a reader sees
    /// objects without their meshes. The bytes of the file are still there then. False fails the load.
    void UnpackLater(uint64_t nUnpackedSize, std::function<bool()> work);

    const uint32_t nId;
    StudySection& section;
    Geometry& document;

private:
    std::map<int, size_t> mapListed_;
    bool bSkipLogged_ = false;
};

using StudyChunkReader = bool (*)(StudyChunk& chunk);

/// Logs "Study::LoadChunk<name> read error(n)" and returns false.
bool ReportReadError(const char* name, const StudyChunk& chunk);
/// For a chunk that the model file has too.
bool LoadSharedChunk(Geometry& document, const Utils::Chunk& chunk, const char* name, StudyChunkReader read);

/// An object as a file holds it, with the code that it has after reading.
struct SavedObject {
    const GeometryObject* pObject;
    int code;
    /// The half of it that stands in the case while it is cut: the stages were planned for that.
    const GeometryObject* pHalf = nullptr;
};
using SavedObjects = std::span<const SavedObject>;

/// Whole objects for the pieces of a section cut; no merged stage models, no comparison models.
std::vector<SavedObject> GetStudyFileObjects(const Geometry& document);
/// One for each part of a jaw; no attachments.
std::vector<SavedObject> GetModelFileObjects(const Geometry& document);
bool IsInStudyFile(int code);
/// These are made anew from their stages.
bool IsMergedStageModel(int code);

/// Files hold fields that nobody has set. What can't be meant becomes 0.
template <std::floating_point T>
void ClearIfWild(T& value)
{
    if (!IsWithinReach(value))
        value = 0;
}

inline void ClearIfWild(Math::Point& p)
{
    ClearIfWild(p.x);
    ClearIfWild(p.y);
    ClearIfWild(p.z);
}

inline void ClearIfWild(Math::GeometryObjectPoint& point)
{
    ClearIfWild(point.ptPosition);
}

template <typename Array>
requires requires(Array& values)
{
    std::size(values);
}
void ClearIfWild(Array& values)
{
    for (auto& value : values)
        ClearIfWild(value);
}

/// Floats, points, picked points and arrays of them.
template <typename Stream, typename... T>
bool TransferNumbers(Stream& stream, T&... values)
{
    stream.Value(values...);
    if constexpr (Stream::IsReading)
        (ClearIfWild(values), ...);
    return stream.IsSound();
}

/// One that is out of reach fails: read, it would wreck the view; written, the file would never open.
template <typename Stream, typename Matrix>
bool TransferMatrix(Stream& stream, Matrix& matrix)
{
    return stream.Value(matrix.m) && (IsWithinReach(matrix) || stream.Fail());
}

/// The same for one that a mesh stands under, with the bounds of the model file that the case may go into.
template <typename Stream, typename Matrix>
bool TransferPlacement(Stream& stream, Matrix& matrix)
{
    return stream.Value(matrix.m) && (IsPlacement(matrix) || stream.Fail());
}

/// Old records, which are only read, have a 16-bit count and 8-bit text.
template <typename Stream, typename Name>
bool TransferName(Stream& stream, Name& name, bool bOld)
{
    if constexpr (Stream::IsReading) {
        if (uint16_t nLength = 0; bOld)
            return stream.Value(nLength) && stream.FixedText8(name, nLength);
    }
    return stream.Text(name);
}

/// The same for the name of a mesh.
template <typename Stream>
bool TransferMeshName(Stream& stream,
                      std::conditional_t<Stream::IsReading, std::wstring, const std::wstring>& name,
                      bool bOld = false)
{
    std::wstring stored = Stream::IsReading ? std::wstring() : GetStoredName(name);
    if (!TransferName(stream, stored, bOld))
        return false;
    if constexpr (Stream::IsReading)
        name = GetShownName(stored);
    return true;
}

/// As 0xAABBGGRR.
template <typename Stream, typename Rgba>
bool TransferColour(Stream& stream, Rgba& colour)
{
    uint32_t nPacked = colour.GetRGBA();
    stream.Value(nPacked);
    if constexpr (Stream::IsReading)
        colour.SetFromRGBA(nPacked);
    return stream.IsSound();
}

/// A count, then for each entry its 32-bit key and a value of at least this size. Reading adds to the map.
template <typename Stream, typename Map, typename TransferValue>
bool TransferMap(Stream& stream, Map& map, size_t nValueSize, TransferValue transferValue)
{
    if constexpr (Stream::IsReading) {
        uint32_t nCount = 0;
        stream.Count(nCount, 4 + nValueSize);
        for (uint32_t i = 0; i < nCount && stream.IsSound(); ++i) {
            typename Map::key_type key{};
            stream.Value(key);
            transferValue(map[key]);
        }
        return stream.IsSound();
    } else {
        return stream.List(map, 0, [&](const auto& entry) {
            stream.Value(entry.first);
            transferValue(entry.second);
        });
    }
}

/// A whole chunk, whose payload the function writes.
template <typename WritePayload>
bool SaveChunk(QIODevice& file, uint32_t nId, WritePayload writePayload)
{
    Utils::ChunkWriter out;
    writePayload(out);
    return out.WriteTo(file, nId);
}

} // namespace Kiru::Geometry
