#pragma once

#include "kiru/math/points.h"
#include "kiru/mesh/boolean/areatriangulator.h"

#include <cmath>

namespace Kiru::Mesh::Boolean
{

/// Fills what is kept of a face with new ones, for one face after another with the same memory.
class FaceFiller
{
public:
    using Side = std::pair<uint32_t, uint32_t>;

    /// What is kept lies on that side of them on which the face lies of its own. As many end at a vertex as
    /// begin there. Set by the caller, and changed by the work.
    std::vector<Side> sides;

    /// The position of a vertex comes from getPosition(v), and add(corners) takes each new face.
    template <typename GetPosition, typename Add>
    void Fill(const std::array<Math::PointD, 3>& face, const GetPosition& getPosition, const Add& add)
    {
        NumberVertices();
        const Math::VectorD normal = (face[1] - face[0]).Cross(face[2] - face[0]);
        triangulator_.points.clear();
        for (const uint32_t v : vertices_)
            triangulator_.points.push_back(Flatten(getPosition(v) - face[0], normal));
        FollowSides();
        triangulator_.Triangulate2D(areas_);
        for (const Triangle& t : triangulator_.triangles) {
            if (t[0] != t[1] && t[1] != t[2] && t[2] != t[0])
                add({vertices_[t[0]], vertices_[t[1]], vertices_[t[2]]});
        }
    }

private:
    void NumberVertices();
    static Point2D Flatten(const Math::PointD& p, const Math::VectorD& normal);
    void FollowSides();
    size_t GetNextSide(const Side& side, size_t nFirst) const;
    double GetTurnValue(uint32_t from, uint32_t at, uint32_t to) const;

    std::vector<uint8_t> used_;
    /// The vertices of the sides in ascending order; the sides and areas use their places in this list.
    std::vector<uint32_t> vertices_;
    std::vector<PolygonLoop> areas_;
    AreaTriangulator triangulator_;
};

} // namespace Kiru::Mesh::Boolean
