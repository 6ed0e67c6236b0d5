#pragma once

#include <span>

namespace Kiru::Geometry
{

class Grid;

/// Places the grid as a model file of version 3 or 4 says. False, with a line in the log, for a damaged
/// section.
bool LoadKIRUGrid(std::span<const char> payload, Grid& grid);

} // namespace Kiru::Geometry
