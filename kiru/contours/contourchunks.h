#pragma once

#include "kiru/geometry/files/studychunk.h"

/// The tooth contours in the study file: a chunk for each.
namespace Kiru::Contours
{

enum ChunkId : uint32_t {
    ToothContourId = 0x900,
    FirstCarriedContourId = 0x1700,
    SecondCarriedContourId = 0x1750,
    // Only this program writes these.
    CutContourId = 0x4d4c4510,
    SetupOriginId = 0x4d4c4511,
};

/// Of any of the four kinds. A tooth that has a contour of that kind keeps it.
bool LoadChunkTOOTH_CONTOUR(Geometry::StudyChunk& chunk);
bool WriteToothContourChunks(QIODevice& file, const Geometry::Geometry& document, ChunkId id);

/// What a set-up model was made from; nothing for another model.
bool LoadSetupOrigin(Geometry::StudyChunk& chunk);
bool WriteSetupOrigin(QIODevice& file, const Geometry::Geometry& document);

} // namespace Kiru::Contours
