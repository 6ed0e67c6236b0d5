#pragma once

#include "kiru/geometry/mouse/mousedrag.h"

#include <memory>
#include <span>

// The outline that is drawn across a view: with its depth, a prism through the case.
namespace Kiru::Geometry
{

class Geometry;
struct GeometryParameters;

/// Whether one of the two sides at this corner crosses another side, seen along the depth.
bool CrossesAtCorner(std::span<const Math::Point> corners, size_t nCorner, const Math::Vector& depth);

struct OutlineHit {
    enum Part { Nothing, OnCorner, OnMiddle, OnDepth, OnRing };
    Part part = Nothing;
    /// Which corner; or 8, 16 and 32 for the rings about x, y and z.
    uint32_t nIndex = 0;
};

OutlineHit ViewPointHitTest(const GeometryParameters& state, const MousePlace& mouse);
/// A corner moves within the plane as long as no sides cross, the middle takes all with it, the end of the
/// depth moves along it, and a ring turns the prism about the middle.
std::unique_ptr<MouseDrag> CreateOutlineDrag(Geometry& document, const OutlineHit& hit);

/// In the world, unlit.
void OGLDrawOutline(const GeometryParameters& state, uint32_t nLitRing);

} // namespace Kiru::Geometry
