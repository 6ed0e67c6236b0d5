#pragma once

#include "kiru/utils/chunkstream.h"

/// The framing of the model file (.qz7): the letters "QZ7" and a version, then chunks of a tag, a length and
/// that many bytes. Numbers are little-endian.
namespace Kiru::Geometry
{

inline constexpr uint8_t CurrentModelFileVersion = 255;
/// Of the mesh section, in the current version and in the older ones.
inline constexpr uint32_t MeshTag = 90256;
inline constexpr uint32_t OldMeshTag = 256;

/// What the study itself keeps in the file.
enum StudyTag : uint32_t {
    MaxillaNameTag = 320,
    MandibleNameTag = 321,
    WorkflowTag = 666,
    /// Its name; the document's own sections follow.
    NextGeometryTag = 888,
    /// Chunks of a study file, for what no section can hold. Only this program writes and reads it.
    StudyChunksTag = 98888,
};

/// A model file in memory. The chunks point into it.
class ModelFile
{
public:
    /// False, with a line in the log, for a file that can't be read, is none, ends inside a chunk or would
    /// unpack to more than a case has.
    bool Read(const std::wstring& path);
    /// Why, in the user's words.
    const std::wstring& GetFailure() const { return failure_; }

    uint8_t GetVersion() const { return nVersion_; }
    const std::vector<Utils::Chunk>& GetChunks() const { return vChunks_; }
    /// Whether the data of a file of the older versions is still what its maker signed.
    bool IsSignatureValid() const;

private:
    bool Refuse(const char* reason);

    std::wstring failure_;
    Utils::FileBytes data_;
    std::vector<Utils::Chunk> vChunks_;
    uint8_t nVersion_ = 0;
};

bool WriteModelFileHeader(QIODevice& file);
/// What a case is called.
struct CaseNames {
    std::wstring barcode;
    std::wstring maxilla;
    std::wstring mandible;
};
/// Of a file of the current version, without reading its models. What can't be found is empty.
CaseNames ReadCaseNames(const std::wstring& path);

} // namespace Kiru::Geometry
