#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/meshrecords.h"
#include "kiru/surface/crowns.h"

#include <optional>
#include <span>

/// How far the gum of a jaw was scanned, but for its ragged edge. The frame that the matrix leads to has the
/// back at +y. The walls of a plaster model are no gum.
namespace Kiru::Geometry
{

/// At the ends of the arch.
std::optional<float> FindBackOfGum(const Relief& relief, const Math::Matrix& toFrame);

/// Along a direction that leads from the cusps to the roots, on the outside of the arch.
struct GumReach {
    /// Nothing lies beyond it, not even the ragged edge.
    std::optional<float> all;
    /// All but a small part of it. Of a model with a base, some of that counts as gum.
    std::optional<float> most;
    /// Where the ridge has no teeth; nothing if they stand all along the arch.
    std::optional<float> ridge;
};
GumReach FindGumReach(const Relief& relief, const Math::Matrix& toFrame, const Math::Vector& toRoots);

/// What isn't on the surface of a model.
struct LostGum {
    /// Of the gum on the outside of the arch.
    float fShareOfOutside = 0;
    /// In square millimetres, of the palate or the floor of the mouth, the most within 5 mm of one place.
    /// What lies behind the model's back was cut off there.
    float fMostWithin = 0;
};
/// Both stand at the same place.
LostGum FindLostGum(const Relief& scan, bool bUpper, std::span<const Vertex> vertices,
                    std::span<const Face> faces);

} // namespace Kiru::Geometry
