#pragma once

#include "kiru/math/matrix.h"

/// In the volume x runs to the patient's left, y to the back and z down: slice 0 is the top. Millimetres,
/// with the middle of the volume at the origin.
namespace Kiru::Layers
{

/// From the volume to the model frame, and back: half a turn about y, no mirror.
template <typename Scalar>
Math::GenericPoint<3, Scalar> SwitchSpace(const Math::GenericPoint<3, Scalar>& p)
{
    return {-p.x, p.y, -p.z};
}

/// Three planes that stand in the volume.
struct VolumeFrame {
    Math::Point ptSpare;
    Math::Point ptCentre;
    /// Degrees about x, y and z.
    Math::Vector vAngles;
    /// Of these, the one for the axis across the plane of the arch tilts that plane.
    Math::Vector vExtraAngles;

    Math::Matrix GetRotation() const;
    /// With the tilt of the plane that a and b span. They are turned by it, and get the length 1.
    void GetMatrix(Math::Matrix& out, Math::Vector& a, Math::Vector& b) const;
};

/// A section across the arch.
struct CrossSectionFrame {
    /// Along the rows of its picture, and down its columns.
    Math::Vector vU;
    Math::Vector vV;
    Math::Point ptCentre;
    /// These are zero unless it was rendered. Pixels.
    Math::Point ptOffset;
    uint32_t nTileX = 0;
    uint32_t nTileY = 0;
    uint32_t nTileWidth = 0;
    uint32_t nTileHeight = 0;
};

} // namespace Kiru::Layers
