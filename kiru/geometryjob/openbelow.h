#pragma once

#include <optional>

namespace Kiru::Geometry
{

class GeometryObject;

/// Whether a jaw came closed, as many plaster models do, and doesn't stand straight on its floor.
bool IsFloorSlanted(const GeometryObject& jaw);
/// Whether it came closed, but only by an inner side that follows the outer one. What is hollow has a floor,
/// or a flat rim. The thickness is that of MeasureThickness.
bool IsShell(const GeometryObject& jaw, std::optional<double> thickness);
/// Takes away the floor of a jaw that came closed, so that it gets a new base like an open one. False, and
/// all as it was, for an open scan and where there is no floor. The walls of plaster go as well, but for what
/// lies near to a cusp. The back of a last molar may lie farther off. A form goes on from what is left of the
/// walls, so that there may be more of them.
bool OpenBelow(GeometryObject& jaw, bool bForForm = false);

} // namespace Kiru::Geometry
