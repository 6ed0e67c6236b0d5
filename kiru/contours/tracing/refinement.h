#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/contours/tracing/jawsurface.h"

#include <span>

/// From a jagged path along the edges of a jaw to a contour. A chain that is too short to be one is emptied.
namespace Kiru::Contours
{

/// A point every millimetre or so, and closer where the path turns. They lose their faces.
void ResamplePath(Chain& chain);
/// Puts each point on the surface within the region, along the normal around it. Those too far from it go.
void ProjectPoints(const JawSurface& jaw, const Ball& region, Chain& chain);
/// Those without a face.
void RemoveUnplacedPoints(Chain& chain);

/// Through space. The points keep their height unless it would hardly change: the papillae stay as high as
/// they are.
void SmoothPoints(Chain& chain, int nPasses);
/// The points nearest to the anchors hardly move, and those beside them less than others.
void SmoothPointsAnchored(Chain& chain, std::span<const Math::GeometryObjectPoint> anchors, int nPasses);
/// The same along the surface, but not across its sharp bends.
void SmoothOnSurface(const JawSurface& jaw, Chain& chain, int nPasses);
void SmoothOnSurfaceAnchored(const JawSurface& jaw, Chain& chain,
                             std::span<const Math::GeometryObjectPoint> anchors, int nPasses);

/// Walks from face to face towards the target, as far as that is away. False, with the point where it was,
/// when there is no way to go or the surface ends before.
bool MovePointOnSurface(const JawSurface& jaw, Math::GeometryObjectPoint& point, const PointD& target);
/// For a point whose face may have got another number: finds it by the position. False when the surface isn't
/// there any more.
bool FindFaceAgain(const JawSurface& jaw, Math::GeometryObjectPoint& point);

} // namespace Kiru::Contours
