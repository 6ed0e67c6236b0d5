/*
 * Lists the points of boxes, tests placed boxes for contact and sorts vertices into a tree of
 * octants. The contact test places the eight corners of each box by its matrix and looks for a
 * face of either box that has the other wholly beyond it. A tree is first subdivided, then filled
 * by Insert and last pruned, because Prune judges an octant by the vertices noted in it.
 */
#include "kiru/math/boundingbox.h"

#include "kiru/math/matrix.h"

#include <array>

namespace Kiru::Math
{

namespace
{

using Corners = std::array<PointD, 8>;

template <typename Scalar>
Corners PlacedCorners(const GenericBoundingBox<Scalar>& box, const Matrix& matrix)
{
    Scalar corners[24];
    box.GetCorners(corners);
    Corners placed;
    for (int i = 0; i < 8; ++i)
        placed[i] = PointD(corners[3 * i], corners[3 * i + 1], corners[3 * i + 2]) * matrix;
    return placed;
}

/// Whether all of b lies beyond one face of a.
bool LiesBeyondFace(const Corners& a, const Corners& b)
{
    // The edges along x, y and z from the first corner; the indices rest on the order in which
    // GetCorners lists them.
    const VectorD edges[3] = {a[1] - a[0], a[3] - a[0], a[4] - a[0]};
    for (int k = 0; k < 3; ++k) {
        VectorD across = edges[(k + 1) % 3].Cross(edges[(k + 2) % 3]);
        // A flat box has no such face; its edge looks the same way.
        if (across.LengthSquared() == 0)
            across = edges[k];
        // Measured from a corner, where touching boxes come out level in spite of rounding.
        const auto range = [&](const Corners& corners) {
            double lowest = across.Dot(corners[0] - a[0]);
            double highest = lowest;
            for (const PointD& corner : corners) {
                const double height = across.Dot(corner - a[0]);
                lowest = std::min(lowest, height);
                highest = std::max(highest, height);
            }
            return std::pair(lowest, highest);
        };
        const auto [aMin, aMax] = range(a);
        const auto [bMin, bMax] = range(b);
        // Strict, so that boxes whose ranges only touch are not held apart.
        if (bMin > aMax || bMax < aMin)
            return true;
    }
    return false;
}

} // namespace

template <typename Scalar>
void GenericBoundingBox<Scalar>::GetCorners(Scalar out[24]) const
{
    for (const Scalar z : {ptMin.z, ptMax.z})
        for (const auto& [x, y] : {std::pair(ptMin.x, ptMin.y), std::pair(ptMax.x, ptMin.y),
                                   std::pair(ptMax.x, ptMax.y), std::pair(ptMin.x, ptMax.y)}) {
            *out++ = x;
            *out++ = y;
            *out++ = z;
        }
}

template <typename Scalar>
void GenericBoundingBox<Scalar>::GetGridPoints(PointType out[27]) const
{
    const PointType& a = ptMin;
    const PointType& b = ptMax;
    const PointType m = GetCenter();
    for (const Scalar z : {a.z, m.z, b.z})
        for (const auto& [x, y] :
             {std::pair(a.x, a.y), std::pair(m.x, a.y), std::pair(b.x, a.y), std::pair(b.x, m.y),
              std::pair(b.x, b.y), std::pair(m.x, b.y), std::pair(a.x, b.y), std::pair(a.x, m.y)})
            *out++ = {x, y, z};
    // These are the points 24 to 26, after three rings of eight; number 25 is the centre of the
    // box.
    for (const Scalar z : {a.z, m.z, b.z})
        *out++ = {m.x, m.y, z};
}

template <typename Scalar>
bool GenericBoundingBox<Scalar>::Intersects(const Matrix& own, const GenericBoundingBox& other,
                                            const Matrix& otherMatrix) const
{
    const Corners mine = PlacedCorners(*this, own);
    const Corners others = PlacedCorners(other, otherMatrix);
    // Asked both ways, since a box may lie beyond a slanted face of the other while its own faces
    // do not tell them apart.
    return !LiesBeyondFace(mine, others) && !LiesBeyondFace(others, mine);
}

template <typename Scalar>
void GenericBoxTree<Scalar>::Subdivide(uint32_t depth)
{
    if (depth == 0)
        return;
    const GenericPoint<3, Scalar> levels[3] = {this->ptMin, this->GetCenter(), this->ptMax};
    children.reserve(8);
    for (int k = 0; k < 8; ++k) {
        // The bits of k choose the lower or upper half on each axis. For k = 5 that is upper x,
        // lower y and upper z, and in box 3 this octant gets the id 36.
        const int x = k & 1;
        const int y = k >> 1 & 1;
        const int z = k >> 2;
        children.emplace_back(GenericPoint<3, Scalar>(levels[x].x, levels[y].y, levels[z].z),
                              GenericPoint<3, Scalar>(levels[x + 1].x, levels[y + 1].y, levels[z + 1].z),
                              this->nId * 10 + k + 1);
    }
    for (GenericBoxTree& child : children)
        child.Subdivide(depth - 1);
}

template <typename Scalar>
bool GenericBoxTree<Scalar>::Insert(uint32_t item, const GenericPoint<3, Scalar>& p)
{
    if (!this->Contains(p))
        return false;
    vertices.push_back(item);
    // Neighbouring octants share their borders, so stopping at the first keeps a vertex from being
    // noted twice on one level.
    for (GenericBoxTree& child : children)
        if (child.Insert(item, p))
            break;
    return true;
}

template <typename Scalar>
void GenericBoxTree<Scalar>::Prune()
{
    // Insert notes a vertex in a box before it goes on to the children, so an octant without
    // vertices has none further down either. Before any Insert this would remove all children.
    std::erase_if(children, [](const GenericBoxTree& child) { return child.vertices.empty(); });
    for (GenericBoxTree& child : children)
        child.Prune();
}

// The header declares these as extern and the bodies are here, so another scalar type needs a line
// in both places.
template struct GenericBoundingBox<float>;
template struct GenericBoundingBox<double>;
template struct GenericBoxTree<float>;
template struct GenericBoxTree<double>;

} // namespace Kiru::Math
