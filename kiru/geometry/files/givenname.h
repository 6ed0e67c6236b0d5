#pragma once

#include <string>

namespace Kiru::Geometry
{

/// A name that the program itself gives to a mesh, as "Maxilla" or "Tooth: 11", is English in files and in
/// the user's language on the screen. Another name stays as it is.
std::wstring GetStoredName(const std::wstring& shown);
std::wstring GetShownName(const std::wstring& stored);

} // namespace Kiru::Geometry
