#pragma once

#include "kiru/geometry/files/studychunk.h"

/// The recording of a case model in the study file: in the frame of the jaw, with five of its eight points.
namespace Kiru::Zebris
{

bool LoadZerbisData(Geometry::StudyChunk& chunk);
/// Nothing for a model without a recording.
bool WriteZebrisChunk(QIODevice& file, const Geometry::Geometry& document);

} // namespace Kiru::Zebris
