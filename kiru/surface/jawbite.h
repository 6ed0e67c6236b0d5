#pragma once

namespace Kiru::Geometry
{

struct Relief;

/// Whether the teeth of two whole arches touch and hardly go into each other, wherever both stand. So they do
/// in any bite, deep or open, but only by chance when somebody has moved one of them.
bool DoTeethMeet(const Relief& upper, const Relief& lower);
/// Whether two jaws, upright with teeth, may stand in their bite: no tooth in another one, and the rows
/// neither beside each other nor farther apart than the lost teeth of any patient leave them. Any gap is as
/// good where one of them is a ridge with few teeth or none: nobody knows how far apart they belong.
bool CanBeBite(const Relief& upper, const Relief& lower, bool bAnyGap = false);
/// In degrees around the upright, how the lower row would have to be turned to cover the upper one best.
float FindTurnBetweenRows(const Relief& upper, const Relief& lower);

} // namespace Kiru::Geometry
