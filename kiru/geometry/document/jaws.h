#pragma once

namespace Kiru::Geometry
{

class Geometry;

/// As a whole or in parts, shown or hidden.
bool HasJaw(const Geometry& document, bool bUpper);

} // namespace Kiru::Geometry
