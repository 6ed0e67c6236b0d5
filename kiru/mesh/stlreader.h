#pragma once

#include "kiru/math/points.h"

#include <string>
#include <vector>

namespace Kiru::Mesh
{

enum class StlResult {
    Read,
    CannotOpen,
    /// Not a binary STL: the size doesn't fit the number of triangles, or there is none.
    NotValid,
    ReadError,
};

/// Reads the corners of a binary STL, three for each triangle in the order of the file, from the scanner's
/// frame into the model's: x is negated. Unless all is read, corners is empty.
StlResult ReadStl(const std::wstring& path, std::vector<Math::Point>& corners);

} // namespace Kiru::Mesh
