/*
 * Builds the drill bodies for holes as one mesh, with a closed cylinder for each point. The mesh
 * belongs to a new object that is returned to the caller and not added to the document.
 */
#include "kiru/geometry/document/geometry.h"

#include <cmath>
#include <numbers>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

// Gives 105 corners a ring, from 0 to 6.24; the last gap, about 0.043, is narrower than the
// others.
constexpr float RingStep = 0.06f; // radians
/// How far a drill reaches out of the surface.
constexpr float Overhang = 1;

/// Seen from above, the corners of a ring run counter-clockwise.
void AddCylinder(GeometryObject& object, const Math::Point& top, const Math::Point& bottom, float fRadius,
                 bool bInvert)
{
    std::vector<Vertex>& vertices = object.vecVertices;
    // Indices start behind what the object already holds, so several cylinders can share one mesh.
    const auto nTop = static_cast<uint32_t>(vertices.size());
    const uint32_t nBottom = nTop + 1;
    const uint32_t nRings = nTop + 2;
    vertices.emplace_back(top);
    vertices.emplace_back(bottom);
    for (float angle = 0; angle < 2 * std::numbers::pi; angle += RingStep) {
        // The arm has no z part, so the rings stay level even when the axis leans.
        const Math::Vector arm(fRadius * std::cos(angle), fRadius * std::sin(angle), 0);
        vertices.emplace_back(top + arm);
        vertices.emplace_back(bottom + arm);
    }

    const auto addFace = [&](uint32_t a, uint32_t b, uint32_t c) {
        if (bInvert)
            std::swap(a, c);
        object.vecFaces.emplace_back().nVertices = {a, b, c};
    };
    const auto nEnd = static_cast<uint32_t>(vertices.size());
    for (uint32_t a = nRings; a < nEnd; a += 2) {
        // After the two centres, corners alternate between top and bottom, hence the step of 2;
        // the last pair closes on the first.
        const uint32_t b = a + 2 < nEnd ? a + 2 : nRings;
        addFace(nTop, a, b);
        addFace(nBottom, b + 1, a + 1);
        addFace(a + 1, b + 1, b);
        addFace(a + 1, b, a);
    }
}

} // namespace

// The direction points out of the surface and comes back with the full length of the drill. With a
// height of 5 the cylinder runs from 1 above the point to 5 below it, and the direction returns
// with length 6.
GeometryObjectRef Geometry::CreateHoleCylinders(const std::vector<Math::GeometryObjectPoint>& points,
                                                float fRadius, float fHeight, Math::Vector& direction,
                                                bool bInvert)
{
    direction.Normalize();
    const Math::Vector outwards = direction * Overhang;
    direction *= fHeight + Overhang;
    auto pObject = Utils::MakeRef<GeometryObject>(this);
    for (const Math::GeometryObjectPoint& point : points) {
        const Math::Point top = point.ptPosition + outwards;
        AddCylinder(*pObject, top, top - direction, fRadius, bInvert);
    }
    pObject->GeometryChanged();
    return pObject;
}

} // namespace Kiru::Geometry
