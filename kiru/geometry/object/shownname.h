#pragma once

class QString;

namespace Kiru::Geometry
{

class GeometryObject;

/// What the user reads where an object is meant: its name, and one that the program has given in his
/// language. The case files have that in English.
QString GetShownName(const GeometryObject& object);

} // namespace Kiru::Geometry
