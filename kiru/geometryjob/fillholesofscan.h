#pragma once

namespace Kiru::Geometry
{

class GeometryObject;

/// Lets the surface of a scan go on across its holes, as it bends beside them. Its rim stays open, and so do
/// its teeth: nobody would hear of the plates that they get. False when there was nothing to fill.
bool FillHolesOfScan(GeometryObject& scan);

} // namespace Kiru::Geometry
