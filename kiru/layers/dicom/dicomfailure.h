#pragma once

#include <string>

namespace Kiru::Layers
{

/// Why a file or a series is refused.
enum class DicomFailure {
    None,
    Unreadable,
    NotDicom,
    Damaged,
    BigEndian,
    RleLossless,
    LossyJpeg,
    Jpeg2000,
    OtherCompression,
    OtherPixels,
    NoPixels,
    NoGeometry,
    MixedDirections,
    UnevenSteps,
    Memory,
};

/// One sentence for the user.
std::wstring DescribeFailure(DicomFailure failure);

} // namespace Kiru::Layers
