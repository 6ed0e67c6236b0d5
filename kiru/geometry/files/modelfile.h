#pragma once

#include "kiru/utils/chunkstream.h"

/// The framing of the model file (.qz7): the letters "QZ7" and a version, then chunks of a tag, a length and
/// that many bytes. Numbers are little-endian.
namespace Kiru::Geometry
{

inline constexpr uint8_t CurrentModelFileVersion = 255;

/// A model file in memory. The chunks point into it.
class ModelFile
{
public:
    /// False, with a line in the log, for a file that can't be read, is none or ends inside a chunk.
    bool Read(const std::wstring& path);

    uint8_t GetVersion() const { return nVersion_; }
    const std::vector<Utils::Chunk>& GetChunks() const { return vChunks_; }
    /// Whether the data of a file of the older versions is still what its maker signed.
    bool IsSignatureValid() const;

private:
    Utils::FileBytes data_;
    std::vector<Utils::Chunk> vChunks_;
    uint8_t nVersion_ = 0;
};

bool WriteModelFileHeader(QIODevice& file);

} // namespace Kiru::Geometry
