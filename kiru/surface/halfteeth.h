#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/borderloops.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct Cusp;
struct JawStance;
struct Relief;
struct RoundHole;

/// The last tooth of a scan that ends in the middle of it.
struct HalfTooth {
    Math::Point place;
    /// It is a sixth or seventh tooth for certain. Scans often show only a part of a wisdom tooth, and hardly
    /// anybody needs the rest. A scan of some teeth may end wherever it likes.
    bool bNeeded;
};

/// On either side: the border of the scan runs up one side of the crown, over its relief and down the other
/// side. Behind a whole tooth it stays farther down, and gum is smooth.
std::vector<HalfTooth> FindHalfTeeth(std::span<const Vertex> vertices,
                                     std::span<const Mesh::BorderLoop> borders, const Relief& relief,
                                     const JawStance& stance, bool bUpper);

/// Whether a hole lies behind the last tooth of a row, where few scanners get to see everything, and takes
/// nothing that bites. The cusps are those that bite.
bool IsBehindRow(const RoundHole& hole, std::span<const Vertex> vertices, std::span<const Cusp> cusps,
                 std::span<const Cusp> crowns, const JawStance& stance);

} // namespace Kiru::Geometry
