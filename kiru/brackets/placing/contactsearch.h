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

/// Moves the pose along the normal of its base until a contact point touches; false when none would. Points
/// that are in the tooth count down to that depth, and come out.
bool SlideOntoSurface(const ToothSurface& surface, std::span<const Math::Point> contacts, Pose& pose,
                      float fDeepest = 0);

/// Stands the pose on the surface under the middle of its contact points: they lie along the mean of what is
/// around it, also below the region's floor, and the first one touches. So a small step of the pose is a
/// small one of the bracket. False, and no change, when there is no surface or only one contact point.
bool SettleOnSurface(ToothSurface surface, std::span<const Math::Point> contacts, Pose& pose);

} // namespace Kiru::Brackets
