#pragma once

#include <QString>

namespace Kiru::Geometry
{

class GeometryObject;

/// A file doesn't say in which unit it is: a scan in metres shows as a speck, one in micrometres as nothing
/// at all. Empty for the size of a jaw, or of a part of it.
QString DescribeWrongSize(const GeometryObject& jaw);

} // namespace Kiru::Geometry
