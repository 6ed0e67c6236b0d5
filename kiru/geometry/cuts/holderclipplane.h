#pragma once

#include "kiru/math/colour.h"
#include "kiru/math/planes.h"

#include <array>

namespace Kiru::Geometry
{

/// A quad in space that shows where a model will be cut.
struct HolderClipPlane {
    std::array<Math::Point, 4> corners;
    Math::Point centre;
    /// Through the first three corners.
    Math::Plane plane;
    /// In degrees: from lying flat, its back is raised by the first and its right side by the second; the
    /// third turns it about z instead.
    std::array<float, 3> angles{};
    /// Half its edge.
    float size = 1;
    Colour colour{0, 0, 0, 0.5f};

    /// From the centre, the size and the first two angles.
    void UpdateCorners();
    /// With the third angle in place of the second.
    void UpdateCornersXY();
    /// Slides along its plane until it lies around the point, and gets this size.
    void Cover(const Math::Point& point, float fSize);
    /// Upright on the line from b to a, or hanging from it. Centre, size and angles stay.
    void SetFromSegment(const Math::Point& a, const Math::Point& b, float fHeight);

    /// Blended and unlit, from both sides; it hides nothing that is drawn later.
    void OGLDraw() const;

private:
    void Span(const Math::Vector& across);
};

} // namespace Kiru::Geometry
