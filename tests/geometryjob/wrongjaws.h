#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "tests/support/fixtures/teeth.h"

#include <span>
#include <string>

namespace Kiru::Geometry
{

using Fixtures::Surface;

Surface Turn(Surface surface, const Math::Matrix& turn);
/// A ridge in the shape of a horseshoe, with the palate of an upper jaw or without a floor. As some are, it
/// is lower on one side, and the scan goes up the cheek at the other.
Surface ToothlessJaw(bool bUpper);
GeometryObjectRef MakeJaw(const Surface& surface, bool bUpper);
/// What is wrong with a jaw that is there alone.
std::string GetWrong(const GeometryObject& jaw);
/// What stands in this box, on the patient's right or on both sides.
Surface CutOut(Surface surface, float xLeast, float yLeast, float yMost);
void ExpectToPassUprightOnly(const Surface& scan, bool bUpper);
/// By the second digits of their numbers.
Surface LeaveTeeth(Fixtures::LabelledJaw jaw, std::span<const int> teeth);
/// What a message tells.
Math::Matrix ReadTurn(const QString& text);

} // namespace Kiru::Geometry
