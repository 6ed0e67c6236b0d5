#pragma once

#include <string>

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Utils
{
class Progress;
}

namespace Kiru::Tabs
{

/// Binary STL of the object where it is seen.
bool WritePlainStl(Geometry::GeometryObject& object, Utils::Progress* pHost, const std::wstring& path);

} // namespace Kiru::Tabs
