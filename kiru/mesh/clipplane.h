#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/math/planes.h"

#include <array>
#include <vector>

namespace Kiru::Math
{

/// Closes the opening that a plane cuts into a mesh. The cut edges are joined into contours; those that run
/// clockwise, seen from where the normal of the plane looks to, are filled but for the holes in them, which
/// run the other way.
///
/// For each cut: SetVertexOffset if need be, AddEdge for every edge, BuildShapes, MergeShapes, FillShapes,
/// all three with the vertices that the edges mean.
class ClipPlane
{
public:
    void SetPoints(const Point& p1, const Point& p2, const Point& p3);
    /// Moves the plane along its normal.
    void Offset(float distance);
    const std::array<Point, 3>& GetPoints() const { return ptPoints_; }
    const Plane& GetPlane() const { return plane_; }

    void SetVertexOffset(uint32_t offset) { nVertexOffset_ = offset; }
    /// Adds the vertex offset to the indices, the caller's too.
    void AddEdge(Geometry::EdgeWithAdditionalFlags& e);
    void ReverseEdges();

    /// Joins the edges into contours and forgets them. Chains that don't close are logged and left out.
    void BuildShapes(const std::vector<Geometry::VertexWithAdditionalFlags>& vertices);
    /// Ties each hole to the innermost contour around it.
    void MergeShapes(const std::vector<Geometry::VertexWithAdditionalFlags>& vertices);
    /// Appends each triangle of the caps twice: with the value 10 for the part above the plane, whose end
    /// looks down, and reversed with the value 11 for the part below.
    void FillShapes(const std::vector<Geometry::VertexWithAdditionalFlags>& vertices,
                    std::vector<Geometry::FaceWithAdditionalFlags>& faces);

    /// Writes a thin slab in the plane to plane.stl in the current folder, to look into a cut that failed.
    void SavePlaneAsSTL() const;

private:
    struct Edge {
        uint32_t a;
        uint32_t b;
    };
    /// The vertices in order; the last is joined to the first.
    using Shape = std::vector<uint32_t>;

    std::vector<Shape> externalShapes_;
    std::vector<Shape> internalShapes_;
    std::vector<Edge> edges_;
    std::array<Point, 3> ptPoints_;
    uint32_t nVertexOffset_ = 0;
    Plane plane_;
};

} // namespace Kiru::Math
