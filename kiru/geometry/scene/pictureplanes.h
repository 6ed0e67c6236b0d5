#pragma once

#include "kiru/geometry/scene/bigimagewithmatrix.h"

#include <array>

namespace Kiru::Geometry
{

/// The places in the scene of a case at which pictures can stand. All are empty at first.
struct PicturePlanes {
    /// The placed ones stand behind, before, to the right and to the left of the case, at this distance.
    explicit PicturePlanes(float fDistance);

    OpenGL::BigImage* GetXRayPicture() { return &xRay; }
    /// In the world. Known once the X-ray has been drawn.
    void GetXRayPictureNormal(Math::Vector& out) const;

    OpenGL::BigImage frontXRay;
    OpenGL::BigImage xRay;
    /// Lies over the whole view.
    OpenGL::BigImage overlay;
    /// One whose gizmo is visible can be dragged by it.
    std::array<OpenGL::BigImageWithMatrix, 4> placed;
};

} // namespace Kiru::Geometry
