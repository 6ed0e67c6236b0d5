/*
 * Turns generated surfaces into mesh objects for the benchmarks. A surface shares its points
 * between faces; GetCorners writes them out for each face, and SetTriangles takes that list, so
 * two faces with four shared points become six corners.
 */
#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "tests/support/fixtures/surfaces.h"

/// Three for each triangle, as files have them.
inline std::vector<Kiru::Math::Point> GetCorners(const Kiru::Fixtures::Surface& surface)
{
    std::vector<Kiru::Math::Point> corners;
    corners.reserve(3 * surface.faces.size());
    for (const auto& face : surface.faces) {
        for (const int v : face)
            corners.push_back(surface.points[v]);
    }
    return corners;
}

inline Kiru::Geometry::GeometryObjectRef MakeObject(const Kiru::Fixtures::Surface& surface)
{
    auto pObject = Kiru::Utils::MakeRef<Kiru::Geometry::GeometryObject>(nullptr);
    // The corners go in threes, in the order of the faces.
    pObject->SetTriangles(GetCorners(surface));
    return pObject;
}

inline Kiru::Geometry::GeometryObjectRef MakeScan(int64_t nTriangles)
{
    return MakeObject(Kiru::Fixtures::JawScan(static_cast<int>(nTriangles), true));
}
