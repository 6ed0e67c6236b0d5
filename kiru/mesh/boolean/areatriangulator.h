#pragma once

#include "kiru/mesh/boolean/earclipper.h"

namespace Kiru::Mesh::Boolean
{

/// Fills areas in a plane with triangles. Every corner stays and every side of a loop becomes the side of one
/// triangle, so faces that share a border fit together however thin or tangled the loops are.
class AreaTriangulator
{
public:
    /// The corners of the loops; set by the caller.
    std::vector<Point2D> points;
    /// What the last call made.
    std::vector<Triangle> triangles;

    /// Loops run counter-clockwise around an area and clockwise around its holes. A clockwise loop outside
    /// any area is filled with clockwise triangles. Changes the loops.
    void Triangulate2D(std::vector<PolygonLoop>& loops);

private:
    /// A loop with what tells how it lies to others.
    struct Area {
        PolygonLoop loop;
        double dSize = 0;
        Point2D lower{};
        Point2D upper{};
        bool bHole = false;
        std::vector<PolygonLoop> holes;
    };

    void CleanPolygon(PolygonLoop& loop);
    Area Measure(PolygonLoop& loop) const;
    bool IsInside(const Point2D& p, const Area& area) const;
    std::vector<Area> SortHolesIntoAreas(std::vector<PolygonLoop>& loops) const;
    void Fill(Area& area);
    void MergeLoopIntoArea(const PolygonLoop& hole, PolygonLoop& area) const;
    size_t FindBridgeEnd(const Point2D& p, const PolygonLoop& area) const;

    EarClipper clipper_;
};

} // namespace Kiru::Mesh::Boolean
