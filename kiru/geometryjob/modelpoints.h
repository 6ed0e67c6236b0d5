#pragma once

#include "kiru/math/planes.h"

#include <optional>
#include <span>

/// The places on the jaws at which the tools of the print models begin. All work on the meshes as they are
/// stored, and only the swap can be undone.
namespace Kiru::Geometry
{

class Geometry;
class GeometryObject;

/// Gives each open scan the three points of its form, as object points: the widest places of its border and
/// the crest between them. One whose border doesn't reach both sides of x = 0 gets none, and a model those
/// that its form was made by. The nearest of the rear ends of all borders becomes the point of the red plane,
/// or a place so far behind it that the plane is clear of the last teeth on both sides.
void CalculateIntraoralPoints(Geometry& document, bool bKeepGivenPoints = false);
/// Those that the user has neither moved nor swapped go, since the next proposal may be another one.
void ForgetProposedPoints(Geometry& document);
/// Whether the program proposes these for the form of a scan, in whatever order.
bool AreProposedPoints(const GeometryObject& scan, std::span<const Math::Point> points);
/// Nobody has moved those of its form.
bool HasProposedForm(const GeometryObject& model);
/// Swaps the first two on the chosen jaws; an undo step for each object.
void InverseIntraoralPoints(Geometry& document);
/// From these points, of which the last one lies on the front teeth, the way in which the base will grow.
Math::Vector GetWayToBase(std::span<const Math::Point> points);

/// The points of the blue and the green plane: where the upright line through the middle of the case meets
/// each jaw first. A jaw that it misses keeps the point that it had. Each object keeps the section
/// along its midline, to be drawn.
void CalculatePlaneCutPoints(const Geometry& document);

/// By which the base of a closed jaw is cut as close to its teeth as the blue and the green plane are.
/// Nothing where there is no jaw on its midline.
std::optional<Math::Plane> ProposeBasePlane(GeometryObject& jaw);

/// Drains in the base, in the place of the hole points that the model has. False when there is a cavity that
/// none could open without opening something else.
bool PlaceHolePoints(GeometryObject& model);

} // namespace Kiru::Geometry
