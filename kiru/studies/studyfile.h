#pragma once

#include "kiru/geometry/files/studychunk.h"
#include "kiru/studies/customviewsettings.h"
#include "kiru/studies/studydata.h"
#include "kiru/utils/ref.h"

#include <memory>

namespace Kiru::Utils
{
class Progress;
}

/// The study file (.zev): a tag of 24 bits and a version, then chunks. Each case model has a section, from
/// its FC_NEXTGEOMETRY to the next one. chunktable.cpp says who reads which chunk, studywriter.cpp in which
/// order they are written.
namespace Kiru::Studies
{

class Study;

/// More than any case has. A damaged file shouldn't fill the memory with empty ones.
inline constexpr size_t MaximumGeometries = 100;
inline constexpr uint32_t StudyFileVersion = 6;

/// A case that is being read, from either format. Nothing of the open one is touched until all is here.
struct LoadedCase {
    std::vector<std::shared_ptr<Geometry::Geometry>> vGeometries;
    std::wstring wsMaxillaName;
    std::wstring wsMandibleName;
    uint32_t nWorkflowType = 0;
    int32_t nWorkflowStep = 0;
    Components::CustomViewSettings customViewSettings;
    StudyData data;
    /// Made with its first chunk.
    std::shared_ptr<Layers::LoadedVolume> pVolume;
    /// For the first case model, in whichever section it stands.
    std::shared_ptr<const RusianData> pPatientCard;
    /// Why the file is refused, in the user's words.
    std::wstring wsFailure;
    /// What he should know of one that was read; mostly empty.
    std::wstring wsRemark;
};

/// A row of the table. Its function is of either form.
struct ChunkHandler {
    using CaseReader = bool (*)(Geometry::StudyChunk& chunk, LoadedCase& loaded);

    constexpr ChunkHandler(uint32_t nFrom, uint32_t nTo, const char* chunkName,
                           Geometry::StudyChunkReader read)
        : nFirstId(nFrom), nLastId(nTo), name(chunkName), readOfModel(read)
    {
    }
    constexpr ChunkHandler(uint32_t nFrom, uint32_t nTo, const char* chunkName, CaseReader read)
        : nFirstId(nFrom), nLastId(nTo), name(chunkName), readOfCase(read)
    {
    }

    uint32_t nFirstId;
    uint32_t nLastId;
    /// For the log.
    const char* name;
    Geometry::StudyChunkReader readOfModel = nullptr;
    CaseReader readOfCase = nullptr;
};

// Null for a chunk that is none of these.
/// Of the case model in whose section it stands.
const ChunkHandler* FindModelChunkHandler(uint32_t nId);
/// Of the study, wherever it stands.
const ChunkHandler* FindStudyChunkHandler(uint32_t nId);

/// Appends the chunks that follow the header; they point into the file. False, with a line in the log, for
/// what is no study file or ends inside a chunk.
bool SplitStudyFile(std::span<const char> file, std::vector<Utils::Chunk>& chunks);
/// The case models are made for this study, which isn't told of them. False, with the reason in the log.
bool ReadStudyFile(std::span<const char> file, Study& study, Utils::Progress* pProgress, LoadedCase& loaded);
/// Of the objects that the mesh section of a model file has.
uint32_t CountModelFileFaces(const Geometry::Geometry& document);
size_t CountFaces(std::span<const Utils::Ref<Geometry::GeometryObject>> objects);
/// For a file that holds so many as they are.
void ReserveForFaces(QByteArray& bytes, size_t nFaces);

/// All of a case model that the sections of a model file have no place for, but for what only tells of the
/// patient: these files go out for production. False when packing fails.
bool PackStudyChunks(const Study& study, const Geometry::Geometry& document, std::string& payload);
/// The same back into the model, whose sections are read. An older program may have carried it along while it
/// changed the meshes: it is passed over then, and named as a loss. False for a damaged one.
bool UnpackStudyChunks(std::span<const char> payload, Geometry::Geometry& document, LoadedCase& loaded);
/// What follows from the chunks, for a model that is in its study.
void FinishLoadedModel(Geometry::Geometry& document, bool bDropPictures);

using ModelDigest = std::array<uint8_t, 16>;
/// Changes nothing of the study: the digests that were written, one for each model, are the caller's to keep.
bool WriteStudyFile(QIODevice& file, const Study& study, Utils::Progress* pProgress,
                    std::vector<ModelDigest>& digests);

} // namespace Kiru::Studies
