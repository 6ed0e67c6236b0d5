#pragma once

#include <cstddef>

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Geometry
{

class GeometryObject;

/// Removes the faces along the edges at which a surface isn't whole, and fills the holes. The border of a
/// scan stays: it is where the base begins. Returns how many holes were filled; the set can take it back.
size_t RepairHoles(GeometryObject& object, History::HistorySet& set);

} // namespace Kiru::Geometry
