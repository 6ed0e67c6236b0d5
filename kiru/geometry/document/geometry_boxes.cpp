/*
 * Measures boxes around a document's objects and cuts a line to the box of the whole model. The
 * box methods differ in just two things, a filter that picks objects by visibility or type code
 * and a measure that gives the box of one object. They hand both to Gather, which walks vObjects
 * and joins the results. Each method writes its box to out and also returns out, so a call can be
 * used directly in an expression.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/math/boxcorners.h"

#include <cfloat>
#include <cmath>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// Around what measure(object) gives for each object with a mesh that counts(object).
template <typename Counts, typename Measure>
Math::BoundingBox Gather(const Geometry& document, uint32_t& nCount, const Counts& counts,
                         const Measure& measure)
{
    Math::BoundingBox all;
    bool bFirst = true;
    nCount = 0;
    for (const GeometryObjectRef& pObject : document.vObjects) {
        if (!counts(*pObject))
            continue;
        // An object without vertices counts as well, so nCount can be above zero while the box
        // still has its default value.
        ++nCount;
        if (pObject->vecVertices.empty())
            continue;
        const Math::BoundingBox box = measure(*pObject);
        // The first box starts the result at its own corner, so that the default corners of all
        // don't stretch it. Extend then adds the rest of that box.
        if (std::exchange(bFirst, false))
            all.Set(box.ptMin);
        all.Extend(box);
    }
    return all;
}

// Follows sectionOrigin one step, so an object cut by a section is measured by the object it came
// from. The result is a reference and lasts no longer than that object.
const GeometryObject& GetUncut(const GeometryObject& object)
{
    return object.sectionOrigin ? *object.sectionOrigin : object;
}

Math::Matrix GetPlace(const GeometryObject& object, const Math::Matrix& view)
{
    Math::Matrix world;
    return Math::Product(view, object.GetWorldMatrix(world));
}

// The placed minimum and maximum aren't enough once the matrix turns the box. Turned 45 degrees
// counterclockwise about z, a box from (0, 0, 0) to (2, 1, 0) has these two at x = 0 and 0.71, but
// its corners (2, 0, 0) and (0, 1, 0) land at 1.41 and -0.71.
Math::BoundingBox PlaceBox(const Math::BoundingBox& box, const Math::Matrix& place)
{
    Math::BoundingBox placed;
    placed.Set(box.ptMin * place);
    for (const Math::Point& corner : GetCorners(box, place))
        placed.Extend(corner);
    return placed;
}

bool IsInRange(const GeometryObject& object, uint32_t minCode, uint32_t maxCode)
{
    // Both ends of the range belong to it. As unsigned, a negative code becomes a very large one
    // and lies above ordinary ranges.
    const auto code = static_cast<uint32_t>(object.typeCode);
    return minCode <= code && code <= maxCode;
}

} // namespace

Math::BoundingBox& Geometry::GetBoundingBox(Math::BoundingBox& out) const
{
    uint32_t nCount = 0;
    return out = Gather(
               *this, nCount, [](const GeometryObject& object) { return object.IsVisible(); },
               [](const GeometryObject& object) { return GetUncut(object).CalculateWorldBoundBox(); });
}

Math::BoundingBox& Geometry::GetBoundingBoxInModelSpace(Math::BoundingBox& out) const
{
    uint32_t nCount = 0;
    // Hidden objects take part, and no world matrix is applied: each box is joined in the
    // coordinates of its own object.
    return out = Gather(
               *this, nCount, [](const GeometryObject&) { return true; },
               [](const GeometryObject& object) { return GetUncut(object).boundBox; });
}

Math::BoundingBox& Geometry::GetBoundingBoxOfObjects(Math::BoundingBox& out, uint32_t minCode,
                                                     uint32_t maxCode, uint32_t& nCount) const
{
    return out = Gather(
               *this, nCount,
               [&](const GeometryObject& object) { return IsInRange(object, minCode, maxCode); },
               [](const GeometryObject& object) { return PlaceBox(object.boundBox, GetPlace(object, {})); });
}

Math::BoundingBox& Geometry::GetBoundingBoxOfObjects(Math::BoundingBox& out) const
{
    uint32_t nCount = 0;
    return GetBoundingBoxOfObjects(out, 0, static_cast<uint32_t>(GeometryObjectTypes::GetAllTypesEnd()),
                                   nCount);
}

Math::BoundingBox& Geometry::GetBoundingBoxOfVisibleObjects(Math::BoundingBox& out, uint32_t minCode,
                                                            uint32_t maxCode, uint32_t& nCount,
                                                            const Math::Matrix& view) const
{
    const auto counts = [&](const GeometryObject& object) {
        // bHiddenObjectsDrawn overrides the flag of the object but not that of its group.
        return IsInRange(object, minCode, maxCode) && object.IsGroupVisible() &&
               (parameters.bHiddenObjectsDrawn || object.IsVisible());
    };
    return out = Gather(*this, nCount, counts, [&](const GeometryObject& object) {
               return PlaceBox(object.boundBox, GetPlace(object, view));
           });
}

Math::BoundingBox& Geometry::GetBoundingBoxOfVisibleVertices(Math::BoundingBox& out, uint32_t minCode,
                                                             uint32_t maxCode, uint32_t& nCount,
                                                             const Math::Matrix& view) const
{
    const auto counts = [&](const GeometryObject& object) {
        return IsInRange(object, minCode, maxCode) && object.IsGroupVisible() && object.IsVisible();
    };
    return out = Gather(*this, nCount, counts, [&](const GeometryObject& object) {
               // The object measures itself under the joined matrix, where
               // GetBoundingBoxOfVisibleObjects places the corners of the stored box.
               return object.CalculateTransformedBoundBox(GetPlace(object, view));
           });
}

// Treats a and b as two points of an endless line and moves them to its ends within the box. Just
// x and y are used, and z stays as it was.
void Geometry::ClipLineToModelBox(Math::Point& a, Math::Point& b) const
{
    Math::BoundingBox box;
    const Math::Point &min = GetBoundingBoxOfObjects(box).ptMin, &max = box.ptMax;
    // A level line has slope 0, by which xBottom and xTop would be divided. Two equal points also
    // end here.
    if (std::abs(b.y - a.y) < DBL_EPSILON) {
        a.x = min.x;
        b.x = max.x;
        return;
    }
    if (std::abs(b.x - a.x) < DBL_EPSILON) {
        a.y = min.y;
        b.y = max.y;
        return;
    }
    // From left to right, as far as the line runs between the lower and the upper side.
    const double slope = double(b.y - a.y) / (b.x - a.x);
    const double offset = a.y - a.x * slope;
    // With a box from (0, 0) to (10, 4) and a line through (0, -1) and (1, 0), slope is 1 and
    // offset -1. So xBottom is 1 and xTop 5, and the line is cut to (1, 0) and (5, 4).
    const double xBottom = (min.y - offset) / slope, xTop = (max.y - offset) / slope;
    const double xFirst = std::max<double>(min.x, std::min(xBottom, xTop));
    const double xLast = std::min<double>(max.x, std::max(xBottom, xTop));
    // The line misses the box, and both points stay unchanged.
    if (xFirst > xLast)
        return;
    a.x = static_cast<float>(xFirst);
    a.y = static_cast<float>(xFirst * slope + offset);
    b.x = static_cast<float>(xLast);
    b.y = static_cast<float>(xLast * slope + offset);
}

} // namespace Kiru::Geometry
