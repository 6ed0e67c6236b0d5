#pragma once

namespace Kiru::Geometry
{

class GeometryObject;

/// Gives the object the red plane and, by its jaw, the blue or green one, as the parameters of the cut place
/// them in the world. They look to what a cut takes away.
void UpdateCutPlanes(GeometryObject& object);

} // namespace Kiru::Geometry
