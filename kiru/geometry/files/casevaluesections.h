#pragma once

#include "kiru/utils/chunkstream.h"

/// The sections of the model file with single values of a case model, and the attached files of older ones.
/// Those of other subjects are passed over.
namespace Kiru::Geometry
{

class Geometry;

inline constexpr uint32_t BarCodeTag = 99990;

bool LoadCaseValueSection(Geometry& document, uint8_t nVersion, const Utils::Chunk& chunk);
bool SaveCaseValueSection(QIODevice& file, const Geometry& document, uint32_t nTag);

} // namespace Kiru::Geometry
