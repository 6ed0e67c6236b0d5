#pragma once

#include "kiru/geometryjob/toolparameters.h"
#include "kiru/math/boundingbox.h"
#include "kiru/math/planes.h"

#include <array>
#include <optional>

namespace Kiru::Measurements
{
class CustomPlane;
}

namespace Kiru::Geometry
{

class GeometryObject;

/// In millimetres: what lies nearer to a plane lies on it.
inline constexpr double OnCutPlane = 1e-4;

/// In millimetres, what the planes leave of a model behind the points by which they are proposed.
inline constexpr float RedPlaneBehindPoint = 2;
inline constexpr float BasePlaneBehindPoint = 2.5f;

/// Places the planes by the points of the case, or by the box of its models where it has none.
void ProposeCutPlanes(const Math::BoundingBox& box);
/// Gives the object the red plane and, by its jaw, the blue or green one, as the parameters of the cut place
/// them in the world. They look to what a cut takes away.
void UpdateCutPlanes(GeometryObject& object);
/// For the vertices as they are stored; nothing when the object has no place in the world.
std::optional<Math::Plane> GetPlaneInObject(const Measurements::CustomPlane& plane,
                                            const GeometryObject& object);
/// Whether the red plane would cut teeth of the scan, on the patient's left and on the right.
std::array<bool, 2> FindTeethBeyondRedPlane(const GeometryObject& model);
/// Updates the planes, and marks the faces that a cut would take away and no others.
void MarkFacesBeyondCutPlanes(GeometryObject& object);

} // namespace Kiru::Geometry
