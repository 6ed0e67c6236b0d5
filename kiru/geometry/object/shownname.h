#pragma once

#include <string>

class QString;

namespace Kiru::Geometry
{

class GeometryObject;

/// The name of an object, and one that the program has given in the user's language. The case files have that
/// in English.
QString GetFullName(const GeometryObject& object);
/// What is left of an object that was cut by the brush is called so.
std::wstring GetNameOfRest(const std::wstring& name);
/// What the user reads where an object is meant: without the words that each cut by the brush adds.
QString GetShownName(const GeometryObject& object);

} // namespace Kiru::Geometry
