#pragma once

#include "kiru/geometry/files/studychunk.h"

/// The tooth contours in the study file: a chunk for each.
namespace Kiru::Contours
{

enum ChunkId : uint32_t {
    ToothContourId = 0x900,
    FirstCarriedContourId = 0x1700,
    SecondCarriedContourId = 0x1750,
};

/// Of any of the three kinds. A tooth that has a contour of that kind keeps it.
bool LoadChunkTOOTH_CONTOUR(Geometry::StudyChunk& chunk);
bool WriteToothContourChunks(QIODevice& file, const Geometry::Geometry& document, ChunkId id);

} // namespace Kiru::Contours
