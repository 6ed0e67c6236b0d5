#pragma once

#include "kiru/geometry/scene/axisgizmo.h"
#include "kiru/math/matrix.h"
#include "kiru/opengl/bigimage.h"

namespace Kiru::Geometry
{
class GeometryObjectObserver;
}

namespace Kiru::OpenGL
{

/// A picture that the user places in the scene by its gizmo.
class BigImageWithMatrix : public BigImage
{
public:
    using BigImage::Draw;
    void Draw(float x, float y, float z, float angle, bool bSmooth) override;

    /// Recorded as an undo step, which tells the observer when it is undone or redone.
    void Translate(float x, float y, float z, bool bRecord, Geometry::GeometryObjectObserver* pObserver);

    Math::Matrix matrix;
    /// Where the gizmo sits, in the matrix's frame.
    Math::Point position;
    Geometry::AxisGizmo gizmo{&matrix, &position};
};

} // namespace Kiru::OpenGL
