#pragma once

#include "kiru/contours/toothpoints.h"

#include <span>

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::History
{
class HistorySet;
}

/// Between the contours and what the bracket records and measurements of a case know of its teeth.
namespace Kiru::Contours
{

/// Empty for a tooth without a record.
ToothPoints GetToothPoints(const Geometry::Geometry& document, uint32_t nTooth);
/// What a contour can be traced from: the tooth's width as it is measured now, and its bracket points.
/// Nothing while one of these is missing.
std::optional<ToothPoints> GetSeeds(const Geometry::Geometry& document, uint32_t nTooth);

/// For a contour that was just built: the record takes the measured width and the axis. A tooth without a
/// record gets one.
void UpdateToothAxis(Geometry::Geometry& document, uint32_t nTooth, const std::array<Math::Point, 2>& axis,
                     History::HistorySet& set);
/// The jaws have gone: every picked point goes over to its tooth, or else to the gum.
void RebindPickedPoints(Geometry::Geometry& document, History::HistorySet& set);

} // namespace Kiru::Contours
