#pragma once

namespace Kiru::Geometry
{

class GeometryObject;

/// Flaps of cheek or tongue in the bite would become towers of a model, and it couldn't be closed. The scan
/// is open and has been mended, and is so again. False when there are none.
bool CutOffFlaps(GeometryObject& object);

} // namespace Kiru::Geometry
