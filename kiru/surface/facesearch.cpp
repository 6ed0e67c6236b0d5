/*
 * Finds faces along a line of sight or within a radius of a point. In both cases the hierarchy of
 * face boxes only narrows the choice, and a test on the vertices decides. The hierarchy yields
 * face numbers, so it has to be made first, and made anew once vertices move or faces are
 * reordered. Boxes are searched in the coordinates of the vertices, while a pick compares depths
 * in the space of its matrix.
 */
#include "kiru/surface/facesearch.h"

#include "kiru/math/matrix.h"
#include "kiru/surface/meshbox.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

using Math::BoundingBox;
using Math::PointD;
using Math::VectorD;

/// In millimetres; more than rounding can move a line or a centroid.
constexpr double BoxMargin = 1e-3;

/// A line without ends.
class Line
{
public:
    Line(const PointD& a, const PointD& b) : origin_(a), direction_(b - a)
    {
        direction_.Normalize();
        slopes_ = direction_;
        slopes_.Abs();
    }

    /// Seen along each of the three axes, it runs through the box.
    bool Meets(const BoundingBox& box) const
    {
        const PointD low(box.ptMin), high(box.ptMax);
        const VectorD half = (high - low) * 0.5 + VectorD(BoxMargin, BoxMargin, BoxMargin);
        // Both sides of each comparison are scaled by the line's length in that view, so nothing
        // is divided, even where the line is seen end-on. For a line along z the slopes are (0, 0,
        // 1), which leaves |dy| <= half.y, |dx| <= half.x and 0 <= 0.
        VectorD distance = ((low + high) * 0.5 - origin_).Cross(direction_);
        distance.Abs();
        return distance.x <= half.y * slopes_.z + half.z * slopes_.y &&
               distance.y <= half.z * slopes_.x + half.x * slopes_.z &&
               distance.z <= half.x * slopes_.y + half.y * slopes_.x;
    }

private:
    PointD origin_;
    VectorD direction_;
    VectorD slopes_;
};

/// Where the triangle lies at the origin of x and y. False beside it, and for one that is seen from its edge
/// or has no area. An edge belongs to both its faces.
bool GetDepthAtOrigin(const std::array<PointD, 3>& corners, double& depth)
{
    const auto& [a, b, c] = corners;
    // Of two neighbours both get the same value for the common edge, but for the sign: no gap remains.
    const double fA = b.x * c.y - b.y * c.x, fB = c.x * a.y - c.y * a.x, fC = a.x * b.y - a.y * b.x;
    // Each term is twice the signed area between the origin and one edge, and so the weight of the
    // opposite corner. Corners (-1, -1, 2), (3, -1, 2) and (-1, 3, 6) give 8, 4 and 4, and a depth
    // of 48 / 16 = 3.
    const double fSum = fA + fB + fC;
    const bool bInside = (fA >= 0 && fB >= 0 && fC >= 0) || (fA <= 0 && fB <= 0 && fC <= 0);
    // Three zeros count as inside, so the sum has to be tested before the division.
    if (!bInside || fSum == 0)
        return false;
    depth = (fA * a.z + fB * b.z + fC * c.z) / fSum;
    return true;
}

/// Faces near a point of which isWanted(face) says yes.
template <typename Wanted>
std::vector<uint32_t> FindNear(const Mesh::BoxHierarchy& hierarchy, std::span<const Face> faces,
                               const Math::Point& centre, float fRadius, const Wanted& isWanted)
{
    BoundingBox region(centre, centre, 0);
    region.Inflate(fRadius + static_cast<float>(BoxMargin));
    std::vector<uint32_t> found;
    hierarchy.Visit([&region](const BoundingBox& box) { return box.Overlaps(region); },
                    [&](uint32_t f) {
                        if (isWanted(faces[f]))
                            found.push_back(f);
                    });
    // Callers are promised ascending numbers, whatever the order of the visit.
    std::sort(found.begin(), found.end());
    return found;
}

} // namespace

Mesh::BoxHierarchy MakeFaceHierarchy(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    std::vector<BoundingBox> boxes(faces.size());
    constexpr size_t BlockSize = 16384;
    // Each block writes only the boxes of its own faces, so blocks need no lock. A box's index
    // must stay its face's number, as the visitors use it to look up the face.
    Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f)
            boxes[f] = GetBox(vertices, faces[f]);
    });
    return Mesh::BoxHierarchy(boxes);
}

bool PickFace(const Mesh::BoxHierarchy& hierarchy, std::span<const Vertex> vertices,
              std::span<const Face> faces, float x, float y, const Math::Matrix& matrix, float& depth,
              PickHit& hit, const PickFilter& accept)
{
    Math::Matrix inverse = matrix;
    if (!inverse.Invert())
        return false;
    // Any two depths would do, as they only give the line its direction.
    const Line sight(PointD(x, y, 0) * inverse, PointD(x, y, 1) * inverse);
    bool bHit = false;
    double dDepth = 0;
    hierarchy.Visit([&sight](const BoundingBox& box) { return sight.Meets(box); },
                    [&](uint32_t f) {
                        std::array<PointD, 3> corners;
                        // Shifted by (x, y), the line of sight becomes the z axis, as
                        // GetDepthAtOrigin expects.
                        for (size_t i = 0; i < 3; ++i)
                            corners[i] =
                                PointD(vertices[faces[f].nVertices[i]].ptPosition) * matrix - PointD(x, y, 0);
                        double dFaceDepth;
                        if (!GetDepthAtOrigin(corners, dFaceDepth))
                            return;
                        const auto fFaceDepth = static_cast<float>(dFaceDepth);
                        // Compared as floats, since the depth is stored as one. If faces 7 and 3
                        // both lie at 2.5, face 3 wins in either order of visit. Before the first
                        // hit, a face just at the caller's depth doesn't count.
                        const bool bNearer =
                            fFaceDepth < depth || (bHit && fFaceDepth == depth && f < hit.nFace);
                        // A refused face leaves the depth as it was, so one behind it can still be
                        // hit.
                        if (!bNearer || (accept && !accept({x, y, fFaceDepth})))
                            return;
                        bHit = true;
                        depth = fFaceDepth;
                        dDepth = dFaceDepth;
                        hit.nFace = f;
                    });
    if (bHit) {
        // The unrounded depth keeps the position closer to the face.
        const PointD position = PointD(x, y, dDepth) * inverse;
        hit.ptPosition = {static_cast<float>(position.x), static_cast<float>(position.y),
                          static_cast<float>(position.z)};
    }
    return bHit;
}

Math::Point GetCentroid(std::span<const Vertex> vertices, const Face& face)
{
    const auto& [a, b, c] = face.nVertices;
    return (vertices[a].ptPosition + vertices[b].ptPosition + vertices[c].ptPosition) * (1 / 3.0f);
}

std::vector<uint32_t> FindFacesAround(const Mesh::BoxHierarchy& hierarchy, std::span<const Vertex> vertices,
                                      std::span<const Face> faces, const Math::Point& centre, float fRadius)
{
    return FindNear(hierarchy, faces, centre, fRadius, [&](const Face& face) {
        return (centre - GetCentroid(vertices, face)).LengthSquared() < fRadius * fRadius;
    });
}

std::vector<uint32_t> FindFacesWithCornerAround(const Mesh::BoxHierarchy& hierarchy,
                                                std::span<const Vertex> vertices, std::span<const Face> faces,
                                                const Math::Point& centre, float fRadius)
{
    return FindNear(hierarchy, faces, centre, fRadius, [&](const Face& face) {
        // Only corners count: a large face that passes through the centre is left out if all its
        // corners are farther away.
        return std::any_of(face.nVertices.begin(), face.nVertices.end(),
                           [&](uint32_t v) { return vertices[v].ptPosition.Distance(centre) < fRadius; });
    });
}

} // namespace Kiru::Geometry
