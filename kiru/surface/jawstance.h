#pragma once

#include "kiru/math/meshrecords.h"

#include <optional>
#include <span>

namespace Kiru::Geometry
{

struct Cusp;

/// How a jaw stands in its frame, in unit vectors.
struct JawStance {
    /// From the roots to the cusps.
    Math::Vector toCusps;
    /// In degrees, by how much that may be off.
    float fUncertainty;
    /// Square to that. Nothing where the row of teeth is too short to tell.
    std::optional<Math::Vector> toFront;
    /// In degrees as well: more for a part of an arch than for a whole one.
    float fFrontUncertainty = 0;
};

/// Told by the teeth alone, so a closed model has one as well as an open scan. Nothing without teeth,
/// whatever folds a toothless ridge may have.
std::optional<JawStance> FindStance(std::span<const Cusp> cusps);

/// The faces run the other way round than they should: then there are more cusps in the surface than on it.
bool IsInsideOut(std::span<const Vertex> vertices, std::span<const Face> faces);

} // namespace Kiru::Geometry
