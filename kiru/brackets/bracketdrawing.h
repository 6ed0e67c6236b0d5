#pragma once

#include "kiru/math/colour.h"

namespace Kiru::Brackets
{

/// In millimetres, beyond the end of its shaft.
inline constexpr float ArrowHead = 1;

/// Of the handles of the current bracket. An arrow has the colour of the ring that tips it.
struct OverlayColours {
    Geometry::Colour vertical;
    Geometry::Colour mesialDistal;
    Geometry::Colour angulation;
    Geometry::Colour arm;
    /// The two radii of the sector that a turn has swept.
    Geometry::Colour radii;
};

/// Keeps the GL state, and draws in the frame of a tooth, unlit, until it ends.
class ToothFrameScope
{
public:
    explicit ToothFrameScope(const double* pToothMatrix);
    ~ToothFrameScope();
    ToothFrameScope(const ToothFrameScope&) = delete;
    ToothFrameScope& operator=(const ToothFrameScope&) = delete;
};

void SetDrawingColour(const Geometry::Colour& colour, float fAlpha = 1);

} // namespace Kiru::Brackets
