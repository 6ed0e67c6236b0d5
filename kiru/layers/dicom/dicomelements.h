#pragma once

#include "kiru/layers/dicom/dicomsource.h"

#include <functional>

namespace Kiru::Layers
{

constexpr uint32_t PixelDataTag = 0x7FE00010;

struct DicomElement {
    /// Group << 16 | element.
    uint32_t nTag = 0;
    /// 0 outside all sequences.
    int nDepth = 0;
    /// Within the file; empty when it is encapsulated.
    ByteRange value;
    bool bEncapsulated = false;
    std::span<const ByteRange> fragments;
};

/// Shows the visitor the elements of a little-endian file in their order, with or without preamble. Sequences
/// are entered when their length is undefined, and the functional groups of a multi-frame file always.
/// True when the file ends with an element and the visitor has agreed to all; else the reason is in the log.
bool WalkDicomElements(DicomSource& source, const std::function<bool(const DicomElement&)>& visit);

} // namespace Kiru::Layers
