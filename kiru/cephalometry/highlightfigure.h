#pragma once

#include "kiru/cephalometry/cephalometry.h"

namespace Kiru::Cephalometry
{

/// What shows how a measurement is taken.
struct HighlightFigure {
    std::vector<Cephalometry::Segment> measured;
    std::vector<Cephalometry::Segment> construction;
    /// The second length of a ratio.
    std::vector<Cephalometry::Segment> compared;
    std::vector<Math::Point> arc;
    /// With it, the arc is filled.
    std::optional<Math::Point> fanCentre;
};

/// Empty without a highlight, and for one whose lines are missing.
HighlightFigure GetHighlightFigure(const Cephalometry& tracing);

/// Around the centre, from the direction of one point to that of the other; the short way or the long one.
std::vector<Math::Point> GetArc(const Math::Point& centre, const Math::Point& from, const Math::Point& to,
                                float fRadius, bool bLongWay);

} // namespace Kiru::Cephalometry
