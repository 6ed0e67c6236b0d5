#pragma once

#include "kiru/math/meshrecords.h"

#include <optional>
#include <span>

namespace Kiru::Geometry
{

/// A post on an implant, as seen along z.
struct ScanBody {
    Math::Point middle;
    float fRadius;

    bool Covers(const Math::Point& p) const;
};
/// What ends in this place, where it is farthest from the roots: a turned part is round and as wide below as
/// above, whichever way it leans. Cheek, tongue and gum aren't.
std::optional<ScanBody> FindScanBody(std::span<const Vertex> vertices, std::span<const Face> faces,
                                     const Math::Point& top, const Math::Vector& toRoots);
/// How far the surface reaches away from the roots where no scan body stands. Nobody looks for them where it
/// reaches no farther than is allowed.
float GetHeightBesideScanBodies(std::span<const Vertex> vertices, std::span<const Face> faces,
                                const Math::Vector& toRoots, float fAllowed);

} // namespace Kiru::Geometry
