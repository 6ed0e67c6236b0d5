#pragma once

#include "kiru/geometry/geometryobject.h"
#include "tests/support/fixtures/surfaces.h"

/// A mesh object as a loader leaves it.
Kiru::Geometry::GeometryObjectRef MakeObject(const Kiru::Fixtures::Surface& surface,
                                             Kiru::Geometry::Geometry* pDocument = nullptr);
Kiru::Fixtures::Surface GetSurface(const Kiru::Geometry::GeometryObject& object);
