#pragma once

#include "kiru/mesh/boolean/meshboolean.h"
#include "tests/support/fixtures/surfaces.h"

namespace Kiru::Mesh
{

/// The tolerance of nearly all operations of the editor.
constexpr double Tolerance = 1.1920928955078125e-7;

/// Empty when the operation fails.
Fixtures::Surface Combine(const Fixtures::Surface& first, uint32_t nOperation,
                          const Fixtures::Surface& second, double dTolerance = Tolerance);
/// Turned about all three axes, in degrees, then moved.
Fixtures::Surface Place(Fixtures::Surface surface, const Math::Point& turn, const Math::Point& offset);
/// With the faces the other way round.
Fixtures::Surface TurnInsideOut(Fixtures::Surface surface);
/// Positive for clockwise faces.
double GetVolume(const Fixtures::Surface& surface);
bool HasNoBorder(const Fixtures::Surface& surface);
/// Edges at which a solid touches itself are allowed.
bool IsClosed(const Fixtures::Surface& surface);
/// Makes a model of a scan: walls from its border to a plane behind it, and a flat base.
Fixtures::Surface CloseBorder(Fixtures::Surface scan);

} // namespace Kiru::Mesh
