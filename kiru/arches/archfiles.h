#pragma once

#include "kiru/geometry/files/studychunk.h"

/// The arches in the study file.
namespace Kiru::Arches
{

bool LoadChunkMAXILLAARCH(Geometry::StudyChunk& chunk);
bool LoadChunkMANDIBLEARCH(Geometry::StudyChunk& chunk);
/// The design's curve of the jaw that the id names.
bool LoadChunkFIORELLIARCH_CURVE(Geometry::StudyChunk& chunk);
bool LoadChunkFIORELLIARCH_POINTS(Geometry::StudyChunk& chunk);
bool LoadChunkFIORELLIARCH_TOOTH_PARAMETERS(Geometry::StudyChunk& chunk);
/// Of the jaw that the id names.
bool LoadArchCurve(Geometry::StudyChunk& chunk);

/// Both arch forms and the design.
bool WriteArchChunks(QIODevice& file, const Geometry::Geometry& document);
/// The lower curve, then the upper.
bool WriteArchCurveChunks(QIODevice& file, const Geometry::Geometry& document);

} // namespace Kiru::Arches
