#pragma once

#include <cstdint>
#include <memory>
#include <span>
#include <string>
#include <vector>

class QFile;

namespace Kiru::Layers
{

using ByteSpan = std::span<const uint8_t>;

struct ByteRange {
    uint64_t nOffset = 0;
    uint32_t nSize = 0;
};

/// The bytes of one DICOM file, in memory or on the disc. A file is neither held whole, since one may be the
/// whole volume, nor mapped, since a scratched CD would then end the program.
class DicomSource
{
public:
    explicit DicomSource(ByteSpan bytes);
    explicit DicomSource(const std::wstring& path);
    ~DicomSource();

    bool IsOpen() const;
    uint64_t GetSize() const { return nSize_; }
    /// Shorter than asked for when the bytes aren't there. Valid until the next call.
    ByteSpan Get(ByteRange range);

private:
    std::unique_ptr<QFile> pFile_;
    uint64_t nSize_ = 0;
    std::vector<uint8_t> buffer_;
    ByteSpan window_;
    uint64_t nWindowOffset_ = 0;
};

} // namespace Kiru::Layers
