#pragma once

#include <QByteArray>

#include <array>
#include <cstdint>
#include <istream>
#include <ostream>
#include <span>
#include <sstream>
#include <string>
#include <type_traits>
#include <vector>

class QIODevice;

/// The framing of the model file (.qz7): the letters "QZ7" and a version, then chunks of a tag, a length and
/// that many bytes. Numbers are little-endian.
namespace Kiru::Geometry
{

inline constexpr uint8_t CurrentModelFileVersion = 255;

struct ModelFileChunk {
    uint32_t nTag;
    /// Shorter than the file says when the file ends inside the chunk.
    std::span<const char> payload;
};

/// A model file in memory. The chunks point into it.
class ModelFile
{
public:
    /// False, with a line in the log, for a file that can't be read or is none.
    bool Read(const std::wstring& path);

    uint8_t GetVersion() const { return nVersion_; }
    const std::vector<ModelFileChunk>& GetChunks() const { return vChunks_; }
    /// Whether the data of a file of the older versions is still what its maker signed.
    bool IsSignatureValid() const;

private:
    QByteArray data_;
    std::vector<ModelFileChunk> vChunks_;
    uint8_t nVersion_ = 0;
};

bool WriteModelFileHeader(QIODevice& file);
bool WriteChunk(QIODevice& file, uint32_t nTag, const std::string& payload);

// The payloads of small chunks are written to and read from string streams.

inline std::istringstream OpenPayload(std::span<const char> payload)
{
    return std::istringstream(std::string(payload.data(), payload.size()));
}

template <typename T>
bool ReadValue(std::istream& in, T& value)
{
    static_assert(std::is_trivially_copyable_v<T>);
    return static_cast<bool>(in.read(reinterpret_cast<char*>(&value), sizeof value));
}

template <typename T>
void WriteValue(std::ostream& out, const T& value)
{
    static_assert(std::is_trivially_copyable_v<T>);
    out.write(reinterpret_cast<const char*>(&value), sizeof value);
}

} // namespace Kiru::Geometry
