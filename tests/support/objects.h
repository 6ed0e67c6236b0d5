#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "tests/support/fixtures/surfaces.h"

/// A mesh object as a loader leaves it.
Kiru::Geometry::GeometryObjectRef MakeObject(const Kiru::Fixtures::Surface& surface,
                                             Kiru::Geometry::Geometry* pDocument = nullptr);
/// The same as the last object of a case.
Kiru::Geometry::GeometryObject* AddObject(Kiru::Geometry::Geometry& document, int code,
                                          const Kiru::Fixtures::Surface& surface);
/// One without a mesh.
Kiru::Geometry::GeometryObject* AddObject(Kiru::Geometry::Geometry& document, int code);
/// Of the objects, in their order.
std::vector<int> GetTypeCodes(const Kiru::Geometry::Geometry& document);
Kiru::Fixtures::Surface GetSurface(const Kiru::Geometry::GeometryObject& object);
/// On a scan of one jaw, the points from which it gets its base, as a technician picks them: at both ends of
/// the arch and on the teeth in the middle.
void PickFormPoints(Kiru::Geometry::GeometryObject& scan);
