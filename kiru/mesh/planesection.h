#pragma once

#include "kiru/math/planes.h"
#include "kiru/mesh/mesh.h"

#include <vector>

namespace Kiru::Mesh
{

/// What a plane cuts out of one face. The segments of a section have no common direction.
struct SectionSegment {
    Point ptFirst;
    Point ptSecond;
};

/// One segment for each face that the plane crosses, in the order of the faces; an edge within the plane
/// comes once for each of its faces. Vertices within 1e-4 of the plane lie on it. Leaves the side of each
/// vertex in its nMark: 1 above, -1 below, 0 on the plane.
std::vector<SectionSegment> CalculatePlaneSection(Mesh& mesh, const Math::GenericPlane<float>& plane);

/// The points in which the segments meet a second plane. A segment within it gives none, and a point where
/// two segments end on it comes twice.
std::vector<Point> IntersectSectionWithPlane(const std::vector<SectionSegment>& section,
                                             const Math::GenericPlane<float>& plane);

} // namespace Kiru::Mesh
