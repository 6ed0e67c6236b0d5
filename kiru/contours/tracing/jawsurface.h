#pragma once

#include "kiru/contours/spatial.h"
#include "kiru/math/meshrecords.h"
#include "kiru/mesh/boxhierarchy.h"

#include <span>
#include <vector>

namespace Kiru::Contours
{

/// A jaw's mesh with all that tracing a contour asks of it. It keeps the numbers of the vertices and faces,
/// and is only read once it is made: all teeth of the jaw share it, on any thread.
class JawSurface
{
public:
    /// Needs the normals of the faces.
    JawSurface(std::span<const Geometry::Vertex> vertices, std::span<const Geometry::Face> faces);
    /// It was made of this very mesh.
    bool IsMadeOf(std::span<const Geometry::Vertex> vertices, std::span<const Geometry::Face> faces) const;

    uint32_t GetVertexCount() const { return static_cast<uint32_t>(points_.size()); }
    uint32_t GetFaceCount() const { return static_cast<uint32_t>(corners_.size()); }
    PointD GetPosition(uint32_t v) const { return points_[v]; }
    const Corners& GetCorners(uint32_t f) const { return corners_[f]; }
    Triangle GetTriangle(uint32_t f) const
    {
        return {points_[corners_[f][0]], points_[corners_[f][1]], points_[corners_[f][2]]};
    }
    /// Looks into the solid, as the normals of all faces do.
    VectorD GetNormal(uint32_t f) const { return -Math::GetUnit(GetAreaNormal(GetTriangle(f))); }
    /// What a millimetre of the way to the vertex costs: little in grooves and along the border of the scan.
    float GetWeight(uint32_t v) const { return weights_[v]; }

    std::span<const uint32_t> GetFacesAt(uint32_t v) const
    {
        return std::span(facesAt_).subspan(begins_[v], begins_[v + 1] - begins_[v]);
    }
    /// Across the sides from corner 0 to 1, 1 to 2 and 2 to 0; NoIndex where the surface ends.
    const Corners& GetFaceNeighbours(uint32_t f) const { return neighbours_[f]; }
    /// How long its sides are across which the surface ends, and how long all of them are together.
    double GetBorderOf(uint32_t f) const;
    double GetBorder() const { return fBorder_; }
    /// The face whose corners run from the one vertex to the other, or NoIndex.
    uint32_t FindFaceByEdge(uint32_t nFrom, uint32_t nTo) const;

    /// All that reach into the ball and some more.
    std::vector<uint32_t> FindFacesNear(const Ball& ball) const;
    /// NoIndex when none is within the distance.
    uint32_t FindNearestFace(const PointD& p, double fDistance) const;
    /// The first of equally near ones.
    uint32_t GetNearestCorner(uint32_t f, const PointD& p) const;

private:
    void Connect();

    std::vector<Math::Point> points_;
    std::vector<Corners> corners_;
    std::vector<Corners> neighbours_;
    std::vector<uint32_t> facesAt_;
    std::vector<uint32_t> begins_;
    std::vector<float> weights_;
    double fBorder_ = 0;
    Mesh::BoxHierarchy hierarchy_;
};

} // namespace Kiru::Contours
