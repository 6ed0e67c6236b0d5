#pragma once

#include "kiru/geometry/files/studychunk.h"

namespace Kiru::Studies
{

bool LoadChunkGEOMETRYGROUP(Geometry::StudyChunk& chunk);
bool LoadChunkGEOMETRYGROUP_OLD(Geometry::StudyChunk& chunk);
/// After a load: each group gets an id of its own, and none lies within itself.
void UntangleGroups(Geometry::Geometry& document);

bool SaveGroups(QIODevice& file, const Geometry::Geometry& document);

} // namespace Kiru::Studies
