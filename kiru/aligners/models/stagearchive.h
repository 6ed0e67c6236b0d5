#pragma once

#include <string>

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Utils
{
class Progress;
}

namespace Kiru::Aligners
{

/// All stage models as .stlx files in one .zip, the upper and the lower one of each stage in turn. False,
/// with the reason in the log and no file, when there are none or the archive can't be written. The prefix
/// tells whose they are.
bool WriteStageArchive(const Geometry::Geometry& document, const std::wstring& path,
                       const std::wstring& prefix, Utils::Progress* pHost);

} // namespace Kiru::Aligners
