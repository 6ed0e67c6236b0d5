#pragma once

#include "kiru/math/matrix.h"

namespace Kiru::Geometry
{

class Geometry;
class GeometryObject;
class Item3D;

/// Builds the matrices that place objects in the world: the movement of the lower jaw in the articulator and
/// its placement against the upper one. Made on the stack where matrices are needed.
class JawMotionTransform
{
public:
    enum Flags : unsigned int { WithMotion = 0x1, WithPlacement = 0x2, All = 0xFF };

    JawMotionTransform(const Geometry* pDocument, unsigned int nFlags);

    Math::Matrix& GetItemMatrix(Math::Matrix& out, const Item3D* pItem) const;
    /// The world matrix is this × the document matrix × the object's transform.
    Math::Matrix& GetObjectMatrix(Math::Matrix& out, const GeometryObject* pObject) const;

private:
    void ComputeMotionMatrix();

    const Geometry* document;
    Math::Matrix motion;
    Math::Matrix placement;
};

} // namespace Kiru::Geometry
