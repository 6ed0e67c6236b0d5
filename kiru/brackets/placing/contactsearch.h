#pragma once

#include "kiru/brackets/directions.h"
#include "kiru/brackets/placing/toothsurface.h"
#include "kiru/math/matrix.h"

#include <span>

/// Brings a bracket to rest on its tooth. Contact points are given in the bracket's own frame.
namespace Kiru::Brackets
{

/// From the bracket's own frame to that of the pose.
Math::Matrix GetPoseFrame(const Pose& pose);

/// Moves the pose along the normal of its base until a contact point touches. Gives that point, or nothing
/// when none would.
std::optional<size_t> SlideOntoSurface(const ToothSurface& surface, std::span<const Math::Point> contacts,
                                       Pose& pose);

/// From -fLimit up to fLimit, which isn't tried.
struct AngleRange {
    float fLimit;
    float fStep;
};

/// Tips the pose about the point that touches, then about the line from it to the next nearest, each time so
/// that the other points lie closest to the surface and not in it, also below the region's floor. False, and
/// no change, when at no angle another point has the surface before it.
bool SettleOnSurface(ToothSurface surface, std::span<const Math::Point> contacts, size_t nTouching,
                     const AngleRange& range, Pose& pose);

} // namespace Kiru::Brackets
