#pragma once

#include "kiru/math/boundingbox.h"

namespace Kiru::OpenGL
{

/// A ball that marks a point, in the current colour; lit, it looks as solid as the models.
void DrawSphere(const Math::Point& centre, float fRadius, int nSlices = 12);
/// The green edges that show what is selected.
void DrawSelectionBox(const Math::BoundingBox& box);

} // namespace Kiru::OpenGL
