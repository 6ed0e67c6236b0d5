#pragma once

#include "kiru/geometry/files/studychunk.h"

/// The implants in the study file, a chunk for each. The last digit of its id is its version.
namespace Kiru::Implants
{

bool LoadChunkIMPLANT(Geometry::StudyChunk& chunk);
bool SaveImplant(QIODevice& file, const Geometry::Geometry& document);

} // namespace Kiru::Implants
