#pragma once

#include "kiru/geometry/files/studychunk.h"

namespace Kiru::Studies
{

/// What was done to a model, with the meshes from which the others can be made again: the scan, and what a
/// hand has changed. Of a file that an older version has written since, it no longer speaks of the model, and
/// is passed over.
bool LoadModelOrigin(Geometry::StudyChunk& chunk);
/// Nothing for an object without an origin.
bool SaveModelOrigin(QIODevice& file, const Geometry::GeometryObject& model, int code);

} // namespace Kiru::Studies
