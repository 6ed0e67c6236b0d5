/*
 * Builds the matrices that turn the planes of a volume frame, by its angles and by the extra tilt
 * of one plane.
 */
#include "kiru/layers/volumespace.h"

#include "kiru/math/transforms.h"

namespace Kiru::Layers
{

Math::Matrix VolumeFrame::GetRotation() const
{
    return RotateXFirst(vAngles);
}

void VolumeFrame::GetMatrix(Math::Matrix& out, Math::Vector& a, Math::Vector& b) const
{
    const Math::Matrix rotation = GetRotation();
    Math::Matrix toPlane;
    toPlane.SetRotationFromAxes(Math::GetUnit(a * rotation), Math::GetUnit(b * rotation));
    Math::Vector vAcross = a.Cross(b);
    vAcross.Abs();

    out = Math::Inverse(toPlane);
    // Axes along x and y have the cross product (0, 0, 1), so vExtraAngles.z tilts their plane.
    out.RotateX(-(vAcross.x > 0.5f ? vExtraAngles.x : vAcross.y > 0.5f ? vExtraAngles.y : vExtraAngles.z));
    out.Multiply(toPlane);
    out.Multiply(rotation);
    a = Math::GetUnit(a * out);
    b = Math::GetUnit(b * out);
}

} // namespace Kiru::Layers
