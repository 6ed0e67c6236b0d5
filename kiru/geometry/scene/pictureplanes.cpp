#include "kiru/geometry/scene/pictureplanes.h"

#include "kiru/math/planes.h"

namespace Kiru::Geometry
{

PicturePlanes::PicturePlanes(float fDistance)
{
    placed[2].matrix.RotateZ(-90);
    placed[3].matrix.RotateZ(90);
    placed[0].Translate(0, fDistance, 0, false, nullptr);
    placed[1].Translate(0, -fDistance, 0, false, nullptr);
    placed[2].Translate(fDistance, 0, 0, false, nullptr);
    placed[3].Translate(-fDistance, 0, 0, false, nullptr);
}

void PicturePlanes::GetXRayPictureNormal(Math::Vector& out) const
{
    const std::array<Math::Point, 4>& corners = xRay.GetCorners();
    Math::Plane plane;
    plane.SetFromPoints(corners[0], corners[1], corners[2]);
    // The corners are in the picture's own frame, which is drawn a quarter turn about z from the world's.
    out = {-plane.vNormal.y, plane.vNormal.x, plane.vNormal.z};
}

} // namespace Kiru::Geometry
