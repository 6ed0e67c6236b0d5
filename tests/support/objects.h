#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "tests/support/fixtures/surfaces.h"

/// A mesh object as a loader leaves it.
Kiru::Geometry::GeometryObjectRef MakeObject(const Kiru::Fixtures::Surface& surface,
                                             Kiru::Geometry::Geometry* pDocument = nullptr);
Kiru::Fixtures::Surface GetSurface(const Kiru::Geometry::GeometryObject& object);
/// On a scan of one jaw, the points from which it gets its base, as a technician picks them: at both ends of
/// the arch and on the teeth in the middle.
void PickFormPoints(Kiru::Geometry::GeometryObject& scan);
