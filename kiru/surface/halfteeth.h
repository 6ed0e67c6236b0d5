#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/borderloops.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

class ArchCrest;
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

/// Whether a good part of the border runs along the outer sides of teeth before the sixth ones, higher than
/// any gum line lies: the scan shows little more than their tips. The cusps are those that bite.
bool EndsAboveGumLines(std::span<const Vertex> vertices, std::span<const Mesh::BorderLoop> borders,
                       std::span<const Cusp> cusps, const ArchCrest& crest, const JawStance& stance);

/// Whether a hole lies behind the last tooth of a row, where few scanners get to see everything, and takes
/// nothing that bites. The cusps are those that bite.
bool IsBehindRow(const RoundHole& hole, std::span<const Vertex> vertices, std::span<const Cusp> cusps,
                 std::span<const Cusp> crowns, const JawStance& stance);

} // namespace Kiru::Geometry
