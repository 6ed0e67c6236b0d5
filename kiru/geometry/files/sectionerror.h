#pragma once

#include "kiru/utils/chunkstream.h"
#include "kiru/utils/log.h"

/// How the readers of the model file say that a section is damaged.
namespace Kiru::Geometry
{

class Geometry;

/// Logs which read of the section has failed, and returns false.
inline bool FailSection(const char* section, uint32_t nRead)
{
    Utils::Log("Geometry::LoadKIRU%s read error (%u)", section, nRead);
    return false;
}

inline bool CheckSection(const Utils::ChunkReader& in, const char* section)
{
    return in.IsSound() || FailSection(section, in.GetReadNumber());
}

/// The same at the end of a section. A later program may have written more than was read: that is named as a
/// loss before the case is saved.
bool EndSection(Geometry& document, const Utils::ChunkReader& in, const char* section);

} // namespace Kiru::Geometry
