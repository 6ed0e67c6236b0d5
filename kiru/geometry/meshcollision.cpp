/*
 * Tells whether the surfaces of two meshes cut or touch each other once each is put in its place.
 * Both become triangles with boxes in a common frame, and those outside the box of the other mesh
 * are dropped. The rest of the first goes into a tree of boxes, through which the triangles of the
 * second are run until a pair meets. A mesh that lies wholly inside the other doesn't meet it.
 */
#include "kiru/geometry/meshcollision.h"

#include "kiru/geometry/renderable.h"
#include "kiru/math/boundingbox.h"
#include "kiru/math/matrix.h"

#include <algorithm>
#include <array>
#include <cfloat>

namespace Kiru::Geometry
{

namespace
{

using Box = Math::BoundingBoxD;
using Corners = std::array<Math::PointD, 3>;

struct Triangle {
    Corners corners;
    Box box;
};

bool Overlap(const Box& a, const Box& b)
{
    return a.ptMin.x <= b.ptMax.x && b.ptMin.x <= a.ptMax.x && a.ptMin.y <= b.ptMax.y &&
           b.ptMin.y <= a.ptMax.y && a.ptMin.z <= b.ptMax.z && b.ptMin.z <= a.ptMax.z;
}

std::vector<Triangle> GetTriangles(const Renderable& mesh, const Math::Matrix& place)
{
    std::vector<Math::PointD> points;
    points.reserve(mesh.vecVertices.size());
    for (const Vertex& vertex : mesh.vecVertices)
        points.push_back(Math::PointD(vertex.ptPosition) * place);
    std::vector<Triangle> triangles;
    triangles.reserve(mesh.vecFaces.size());
    for (const Face& face : mesh.vecFaces) {
        Triangle triangle;
        for (size_t i = 0; i < 3; ++i)
            triangle.corners[i] = points[face.nVertices[i]];
        triangle.box.Set(triangle.corners[0]);
        triangle.box.Extend(triangle.corners[1]);
        triangle.box.Extend(triangle.corners[2]);
        triangles.push_back(triangle);
    }
    return triangles;
}

// Needs at least one triangle, as the box starts from the first: DoSurfacesMeet leaves early when
// a list is empty, and Build makes no empty half.
Box GetBox(const Triangle* first, const Triangle* last)
{
    Box box = first->box;
    for (const Triangle* p = first; p != last; ++p)
        box.Extend(p->box);
    return box;
}

void KeepWithin(std::vector<Triangle>& triangles, const Box& box)
{
    std::erase_if(triangles, [&box](const Triangle& triangle) { return !Overlap(triangle.box, box); });
}

/// An edge of the one goes through the other.
bool Pierces(const Corners& one, const Corners& other)
{
    // Not of unit length, so fFrom and fTo are distances from the plane times that length, which
    // cancels out in the quotient below.
    const Math::VectorD normal = (other[1] - other[0]).Cross(other[2] - other[0]);
    for (size_t i = 0; i < 3; ++i) {
        const Math::PointD& from = one[i];
        const Math::PointD& to = one[(i + 1) % 3];
        const double fFrom = normal.Dot(from - other[0]);
        const double fTo = normal.Dot(to - other[0]);
        // Two ends on the same side can't reach the plane; an end in it gives 0 and goes on. Edges
        // parallel to the plane are passed over, as they would divide by nearly zero. With fFrom =
        // 3 and fTo = -1 the cut lies 3/4 of the way along.
        if (fFrom * fTo > 0 || std::abs(fFrom - fTo) < DBL_EPSILON)
            continue;
        const Math::PointD cut = from + (to - from) * (fFrom / (fFrom - fTo));
        // The normal crossed with an edge points into the triangle, so a cut inside it has no
        // negative product for any edge.
        bool bInside = true;
        for (size_t j = 0; j < 3; ++j)
            bInside &= normal.Cross(other[(j + 1) % 3] - other[j]).Dot(cut - other[j]) >= -DBL_EPSILON;
        if (bInside)
            return true;
    }
    return false;
}

/// Halves the triangles again and again; those of one half lie together.
class Tree
{
public:
    explicit Tree(std::vector<Triangle>& triangles) { Build(triangles.data(), triangles.size()); }

    bool Meets(const Triangle& triangle) const { return Meets(triangle, 0); }

private:
    static constexpr size_t LeafSize = 4;

    struct Node {
        Box box;
        // Points into the caller's vector, which has to outlive the tree and keep its size.
        const Triangle* pFirst;
        size_t nCount;
        // Index in nodes_; 0 marks a leaf, as the root can't be a second half.
        size_t nSecondHalf = 0;
    };

    void Build(Triangle* pFirst, size_t nCount)
    {
        // An index, since the calls below grow nodes_ and a reference would be left hanging.
        const size_t nNode = nodes_.size();
        nodes_.push_back({GetBox(pFirst, pFirst + nCount), pFirst, nCount});
        if (nCount <= LeafSize)
            return;
        const Math::VectorD size = nodes_[nNode].box.ptMax - nodes_[nNode].box.ptMin;
        const auto axis = size.x >= size.y && size.x >= size.z ? &Math::PointD::x
                          : size.y >= size.z                   ? &Math::PointD::y
                                                               : &Math::PointD::z;
        const size_t nHalf = nCount / 2;
        // Twice the centre orders as well as the centre. A child reorders its own range only, so
        // this node keeps the same triangles.
        std::nth_element(pFirst, pFirst + nHalf, pFirst + nCount, [axis](const auto& a, const auto& b) {
            return a.box.ptMin.*axis + a.box.ptMax.*axis < b.box.ptMin.*axis + b.box.ptMax.*axis;
        });
        // The first half always comes at nNode + 1, so only the second is noted. For 10 triangles
        // the root is 0, the halves of 5 are 1 and 4, and their leaves 2, 3, 5 and 6.
        Build(pFirst, nHalf);
        nodes_[nNode].nSecondHalf = nodes_.size();
        Build(pFirst + nHalf, nCount - nHalf);
    }

    bool Meets(const Triangle& triangle, size_t nNode) const
    {
        const Node& node = nodes_[nNode];
        if (!Overlap(node.box, triangle.box))
            return false;
        if (node.nSecondHalf != 0)
            return Meets(triangle, nNode + 1) || Meets(triangle, node.nSecondHalf);
        return std::any_of(node.pFirst, node.pFirst + node.nCount, [&triangle](const Triangle& other) {
            // Pierces tries only the edges of its first triangle, so both orders are needed.
            return Overlap(other.box, triangle.box) &&
                   (Pierces(triangle.corners, other.corners) || Pierces(other.corners, triangle.corners));
        });
    }

    std::vector<Node> nodes_;
};

} // namespace

bool DoSurfacesMeet(const Renderable& a, const Math::Matrix& placeOfA, const Renderable& b,
                    const Math::Matrix& placeOfB)
{
    std::vector<Triangle> first = GetTriangles(a, placeOfA);
    std::vector<Triangle> second = GetTriangles(b, placeOfB);
    if (first.empty() || second.empty())
        return false;
    // Most of two jaws in bite is far from the other.
    KeepWithin(first, GetBox(second.data(), second.data() + second.size()));
    if (first.empty())
        return false;
    // The rest of the first gives a box no larger than before, so more of the second may go.
    KeepWithin(second, GetBox(first.data(), first.data() + first.size()));
    const Tree tree(first);
    return std::any_of(second.begin(), second.end(),
                       [&tree](const Triangle& triangle) { return tree.Meets(triangle); });
}

} // namespace Kiru::Geometry
