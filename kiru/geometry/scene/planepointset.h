#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/planes.h"

#include <vector>

namespace Kiru::Geometry
{

/// The points of the three-point plane tool: three picked on a model define the plane, the further ones are
/// the corners of an outline on it that never crosses itself.
struct PlanePointSet {
    std::vector<Math::Point> vPoints;
    /// How far the walls stand up from the outline, along the normal of the plane.
    float fWallHeight = 10.0f;
    /// The outline is shown and picked on the plane moved by this much against its normal.
    float fOffset = 1.0f;

    void Reset() { *this = PlanePointSet(); }

    /// False, and nothing added, without a plane or when the new segment would cross the outline. The way
    /// from the last point back to the first counts as open.
    bool AddOutlinePoint(const Math::Point& p);
    /// The outline follows onto the new plane.
    void MovePlanePoint(int nIndex, const Math::Point& p);
    /// Does nothing when the outline would cross itself.
    void MoveOutlinePoint(int nIndex, const Math::Point& p);

    /// Where the line through the two points meets the plane. There must be one.
    Math::Point Cut(const Math::Point& from, const Math::Point& to) const;

    /// The index of the point that the view shows at (x, y), or -1.
    int HitTestPlanePoint(float x, float y, const Math::Matrix& view) const;
    int HitTestOutlinePoint(float x, float y, const Math::Matrix& view) const;

    /// The three points as spheres, the plane as a pane across the scene, and the walls on the outline.
    void OGLDraw(const Math::BoundingBox& scene, const Math::Matrix& view) const;

private:
    Math::Plane GetPlane() const;
    Math::Plane GetShiftedPlane() const;
    bool IsCrossed(const Math::Point& from, const Math::Point& to, size_t nSegment) const;
};

} // namespace Kiru::Geometry
