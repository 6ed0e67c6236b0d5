#pragma once

#include "kiru/math/points.h"

#include <algorithm>
#include <limits>
#include <vector>

namespace Kiru::Math
{

struct Matrix;

/// An axis-aligned box: two closed corners and a number, nothing else, so that extents are copied freely.
/// What lies in a box is kept by GenericBoxTree.
template <typename Scalar>
struct GenericBoundingBox {
    using PointType = GenericPoint<3, Scalar>;

    uint32_t nId = 0;
    PointType ptMin;
    PointType ptMax;

    constexpr GenericBoundingBox() = default;
    constexpr GenericBoundingBox(const PointType& min, const PointType& max, uint32_t id)
        : nId(id), ptMin(min), ptMax(max)
    {
    }

    /// Begins an extent that Extend continues.
    void Set(const PointType& p) { ptMin = ptMax = p; }
    void Extend(const PointType& p)
    {
        ptMin = {std::min(ptMin.x, p.x), std::min(ptMin.y, p.y), std::min(ptMin.z, p.z)};
        ptMax = {std::max(ptMax.x, p.x), std::max(ptMax.y, p.y), std::max(ptMax.z, p.z)};
    }
    void Extend(const GenericBoundingBox& b)
    {
        Extend(b.ptMin);
        Extend(b.ptMax);
    }
    /// About the origin, not the centre.
    void Scale(Scalar f)
    {
        ptMin *= f;
        ptMax *= f;
    }
    void Inflate(Scalar margin)
    {
        ptMin -= {margin, margin, margin};
        ptMax += {margin, margin, margin};
    }

    PointType GetCenter() const { return (ptMin + ptMax) * Scalar(0.5); }
    /// Around the lower face from the smallest corner towards +x, then the upper face in the same order.
    void GetCorners(Scalar out[24]) const;
    /// Corners, middles of edges and faces: eight points around each of the three levels, beginning like the
    /// corners, then the three on the vertical axis.
    void GetGridPoints(PointType out[27]) const;

    /// With the borders and one epsilon of the scalar around them.
    bool Contains(const PointType& p) const
    {
        constexpr Scalar Epsilon = std::numeric_limits<Scalar>::epsilon();
        return ptMin.x - Epsilon <= p.x && p.x <= ptMax.x + Epsilon && ptMin.y - Epsilon <= p.y &&
               p.y <= ptMax.y + Epsilon && ptMin.z - Epsilon <= p.z && p.z <= ptMax.z + Epsilon;
    }
    /// Boxes that only touch overlap too.
    bool Overlaps(const GenericBoundingBox& b) const
    {
        return ptMin.x <= b.ptMax.x && b.ptMin.x <= ptMax.x && ptMin.y <= b.ptMax.y && b.ptMin.y <= ptMax.y &&
               ptMin.z <= b.ptMax.z && b.ptMin.z <= ptMax.z;
    }
    /// False when the whole triangle lies beyond one face.
    bool IntersectsTriangleBounds(const PointType& a, const PointType& b, const PointType& c) const
    {
        const auto beyond = [](Scalar min, Scalar max, Scalar p, Scalar q, Scalar r) {
            return (p < min && q < min && r < min) || (p > max && q > max && r > max);
        };
        return !beyond(ptMin.x, ptMax.x, a.x, b.x, c.x) && !beyond(ptMin.y, ptMax.y, a.y, b.y, c.y) &&
               !beyond(ptMin.z, ptMax.z, a.z, b.z, c.z);
    }
    /// Whether the boxes, each placed by its matrix, touch or overlap. Looks along the faces of both only: it
    /// may say yes to boxes that pass each other edge to edge, never no to boxes that meet.
    bool Intersects(const Matrix& own, const GenericBoundingBox& other, const Matrix& otherMatrix) const;
};

using BoundingBox = GenericBoundingBox<float>;
using BoundingBoxD = GenericBoundingBox<double>;

/// A box that holds the indices of vertices and faces, and smaller boxes: an octree of vertices, or whatever
/// grid its owner divides it into.
template <typename Scalar>
struct GenericBoxTree : GenericBoundingBox<Scalar> {
    using GenericBoundingBox<Scalar>::GenericBoundingBox;
    explicit GenericBoxTree(const GenericBoundingBox<Scalar>& box) : GenericBoundingBox<Scalar>(box) {}

    std::vector<GenericBoxTree> children;
    std::vector<uint32_t> vertices;
    std::vector<uint32_t> faces;

    /// Adds this many levels of octants. Their ids append the digits 1 to 8 to the id of the box.
    void Subdivide(uint32_t depth);
    /// Notes the vertex here and in the first child that contains it, down to a leaf.
    bool Insert(uint32_t item, const GenericPoint<3, Scalar>& p);
    /// Removes the octants without vertices.
    void Prune();
};

using BoxTree = GenericBoxTree<float>;
using BoxTreeD = GenericBoxTree<double>;

extern template struct GenericBoundingBox<float>;
extern template struct GenericBoundingBox<double>;
extern template struct GenericBoxTree<float>;
extern template struct GenericBoxTree<double>;

} // namespace Kiru::Math
