#pragma once

#include "kiru/math/planes.h"
#include "kiru/mesh/mesh.h"

#include <optional>

// What is done to the scan of a jaw before GenerateBase. The upper jaw's base lies at +z, the back at +y.
namespace Kiru::Mesh
{

/// The slanted plane along which the ends of the arch were cut.
struct ArchEnds {
    Point ptLeft;
    Point ptRight;
    Point ptTop;
};

/// Cuts the ragged border of the scan away: what lies below the base plane, whose normal looks to the teeth,
/// but for the palate, or as much of it as was scanned with one side of the arch; and the ends of the arch,
/// where both reach below the back plane. Nothing is returned when they don't.
std::optional<ArchEnds> CutUpJaw(Mesh& mesh, bool bUpper, const Math::GenericPlane<float>& base,
                                 const Math::GenericPlane<float>& back);

/// Pulls the border in front to one height, closes the inside of the arch and draws the rest out to the back,
/// by 10 mm or as far as yBack. False, and the mesh as it was, without a border on both sides of x = 0.
bool ExtrudeJaw(Mesh& mesh, bool bUpper, float yBack = 0);

} // namespace Kiru::Mesh
