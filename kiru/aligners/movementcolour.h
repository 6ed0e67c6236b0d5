#pragma once

namespace Kiru::Geometry
{
struct Colour;
class GeometryObject;
} // namespace Kiru::Geometry

namespace Kiru::Aligners
{

/// Red for a tooth that is to go further than aligners take it, yellow for one that comes near to that. Its
/// whole way is given in millimetres and degrees; its shift along y is taken from where it is shown. False,
/// with the colour as it was, when there is nothing to warn of.
bool GetToothMovementColour(const Geometry::GeometryObject& tooth, float fMove, float fTurn,
                            Geometry::Colour& out);

} // namespace Kiru::Aligners
