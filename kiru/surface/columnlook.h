#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/meshrecords.h"
#include "kiru/math/planes.h"

#include <span>

namespace Kiru::Geometry
{

/// What upright lines through a closed surface tell.
struct ColumnLook {
    /// In cubic millimetres, what lies in the solid more than once, or less than not at all.
    double fFolded = 0;
    /// Where most of that is.
    Math::Point folded;
    /// In square millimetres, the largest hole through which one can look along the lines.
    double fPierced = 0;
    Math::Point pierced;
    /// Of its outline, as a share, what is as low as its lowest place, or as high as its highest one, or lies
    /// in one of the planes.
    double fStanding = 0;
    /// The same of what is close above that, but doesn't stand: a dome, or letters.
    double fUneven = 0;
};
/// In millimetres between the lines, to see all that matters in a print.
inline constexpr float ColumnSpacing = 0.4f;
/// Within the box. The lines are farther apart where they were too many. The surface may stand on planes that
/// it was cut by.
ColumnLook LookAlongColumns(std::span<const Vertex> vertices, std::span<const Face> faces,
                            const Math::BoundingBox& box, float fSpacing = ColumnSpacing,
                            std::span<const Math::Plane> cuts = {});

} // namespace Kiru::Geometry
