#pragma once

#include "kiru/geometry/files/studychunk.h"

/// The files that travel with a case model, of both kinds: one chunk for each.
namespace Kiru::Studies
{

bool LoadChunkATTACHEDFILES(Geometry::StudyChunk& chunk);
bool LoadChunkGeometryAttachementFiles(Geometry::StudyChunk& chunk);

bool SaveGeometryAttachedFiles(QIODevice& file, const Geometry::Geometry& document);
bool SaveGeometryAttachementFiles(QIODevice& file, const Geometry::Geometry& document);

} // namespace Kiru::Studies
