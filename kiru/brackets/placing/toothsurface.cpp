/*
 * Finds which faces a plane cuts, where a line enters the solid and which way the surface around a
 * point faces, on a triangle mesh that may be large. Each search hands the box hierarchy two
 * callbacks: a cheap one that turns away boxes out of reach, and an exact one for a single face.
 * The box test may let too much through but must not turn away a box that holds a wanted face,
 * because those faces are then never looked at. Nothing is kept between calls.
 */
#include "kiru/brackets/placing/toothsurface.h"

#include "kiru/brackets/directions.h"
#include "kiru/math/meshrecords.h"
#include "kiru/mesh/boxhierarchy.h"

#include <algorithm>
#include <cfloat>

namespace Kiru::Brackets
{

namespace
{

using Math::Point;
using Math::PointD;
using Corners = std::array<Point, 3>;

Corners GetCorners(const ToothSurface& surface, uint32_t nFace)
{
    const auto& [a, b, c] = surface.pFaces[nFace].nVertices;
    return {surface.pVertices[a].ptPosition, surface.pVertices[b].ptPosition,
            surface.pVertices[c].ptPosition};
}

bool Contains(const FaceRegion& region, const Corners& corners)
{
    // One near corner is enough, but a single corner below the floor shuts the face out. The
    // comparison is strict, so a region with radius 0 contains no face.
    const auto isNear = [&](const Point& p) { return p.Distance(region.centre) < region.fRadius; };
    // Reads the floor unchecked, so it may only be called once the floor is known to exist.
    const auto isAbove = [&](const Point& p) { return region.floor->IsNotBelow(p, DBL_EPSILON); };
    return std::any_of(corners.begin(), corners.end(), isNear) &&
           (!region.floor || std::all_of(corners.begin(), corners.end(), isAbove));
}

bool Reaches(const FaceRegion& region, const Math::BoundingBox& box)
{
    // Clamping gives the point of the box nearest to the centre: for x = 5 and a box from 0 to 2
    // it is 2, and a centre inside the box is its own nearest point. The floor is left to
    // Contains.
    const Point& c = region.centre;
    const Point nearest(std::clamp(c.x, box.ptMin.x, box.ptMax.x), std::clamp(c.y, box.ptMin.y, box.ptMax.y),
                        std::clamp(c.z, box.ptMin.z, box.ptMax.z));
    return nearest.Distance(c) < region.fRadius;
}

/// The area around the centre of a ball, weighted from 1 there down to 0 at its border.
double GetWeightedArea(const Corners& corners, const Point& centre, float fRadius)
{
    const auto& [a, b, c] = corners;
    const float fSize = std::max({a.Distance(b), b.Distance(c), c.Distance(a)});
    const float fAway = ((a + b + c) / 3.0f).Distance(centre);
    // No point of a face is farther from its middle than its longest side, so beyond this sum the
    // face can't touch the ball. Written as a negation, the test also ends the recursion for
    // coordinates that aren't numbers.
    if (!(fAway < fRadius + fSize))
        return 0;
    // The weight is taken once, at the middle, which is only fair for a face that is small beside
    // the ball. With radius 3 and a longest side of 4, the sides are halved to 2 and then to 1,
    // giving up to 16 parts.
    if (fSize > fRadius / 3) {
        // A large face is looked at in parts.
        const Point ab = (a + b) / 2.0f, bc = (b + c) / 2.0f, ca = (c + a) / 2.0f;
        double fSum = 0;
        for (const Corners& part : {Corners{a, ab, ca}, {ab, b, bc}, {ca, bc, c}, {ab, bc, ca}})
            fSum += GetWeightedArea(part, centre, fRadius);
        return fSum;
    }
    const double fWeight = std::max(0.0f, 1 - fAway * fAway / (fRadius * fRadius));
    return fWeight * Math::TriangleArea(a, b, c);
}

/// Against rounding, boxes count as so much larger.
constexpr float Margin = 0.001f;

} // namespace

std::vector<uint32_t> ToothSurface::FindFacesCutBy(const Math::Plane& plane) const
{
    Math::Vector spread = plane.vNormal;
    spread.Abs();
    std::vector<uint32_t> faces;
    hierarchy.Visit(
        [&](const Math::BoundingBox& box) {
            // The right side is half the extent of the box along the normal. A box of 2 x 4 x 6
            // and a normal along z give 3, plus the margin.
            return plane.Distance(box.GetCenter()) <= spread.Dot(box.ptMax - box.ptMin) / 2 + Margin &&
                   Reaches(region, box);
        },
        [&](uint32_t nFace) {
            const Corners corners = GetCorners(*this, nFace);
            const auto isAbove = [&](const Point& p) { return plane.IsNotBelow(p, DBL_EPSILON); };
            // With 0 or 3 corners above, the face lies on one side and the remainder is 0; 1 or 2
            // mean that it is cut.
            if (std::count_if(corners.begin(), corners.end(), isAbove) % 3 != 0 && Contains(region, corners))
                faces.push_back(nFace);
        });
    // The hierarchy hands out faces in its own order.
    std::sort(faces.begin(), faces.end());
    return faces;
}

std::optional<RayHit> ToothSurface::CastRay(const Point& origin, const Math::Vector& direction) const
{
    std::optional<RayHit> hit;
    if (!IsFinite(origin) || !(direction.Length() > 0.5))
        return hit;
    float fNearest = 10000;
    const auto meets = [&](const Math::BoundingBox& box) {
        // The stretch of the line, as distances from the origin, that can still hold a nearer hit.
        // Each axis narrows it to the part between two sides of the box; if nothing is left, the
        // box is missed. As fNearest shrinks with every hit, later boxes drop out sooner.
        float fFrom = -fNearest, fTo = fNearest;
        for (float Point::*pAxis : {&Point::x, &Point::y, &Point::z}) {
            const float fLow = box.ptMin.*pAxis - Margin - origin.*pAxis;
            const float fHigh = box.ptMax.*pAxis + Margin - origin.*pAxis;
            const float fWay = direction.*pAxis;
            if (fWay != 0) {
                fFrom = std::max(fFrom, (fWay > 0 ? fLow : fHigh) / fWay);
                fTo = std::min(fTo, (fWay > 0 ? fHigh : fLow) / fWay);
            } else if (fLow > 0 || fHigh < 0) {
                return false;
            }
        }
        return fFrom <= fTo && Reaches(region, box);
    };
    hierarchy.Visit(meets, [&](uint32_t nFace) {
        const Corners corners = GetCorners(*this, nFace);
        const PointD way(direction), from(origin);
        const PointD a = PointD(corners[0]) - from, b = PointD(corners[1]) - from,
                     c = PointD(corners[2]) - from;
        // Faces run clockwise, so their right-hand normals point along a line that enters.
        const double u = b.Cross(c).Dot(way), v = c.Cross(a).Dot(way), w = a.Cross(b).Dot(way);
        // The three values are the weights of the corners at the point where the line crosses. One
        // below 0 means that the line passes outside or leaves the solid. Zero is let through, so
        // that a line through a shared edge isn't lost between two faces, but a sum of 0 would be
        // divided by below.
        if (!(u >= 0 && v >= 0 && w >= 0 && u + v + w > 0))
            return;
        const auto fDistance = static_cast<float>((a * u + b * v + c * w).Dot(way) / (u + v + w));
        if (std::abs(fDistance) < fNearest && Contains(region, corners)) {
            fNearest = std::abs(fDistance);
            hit = {origin + direction * fDistance, fDistance};
        }
    });
    return hit;
}

Math::Vector ToothSurface::GetMeanNormal(const Point& centre, float fRadius,
                                         const Math::Vector& direction) const
{
    Math::Vector sum;
    hierarchy.Visit(
        [&](const Math::BoundingBox& box) {
            // The ball alone counts here; the region and its floor aren't consulted.
            return Reaches({centre, fRadius, {}}, box);
        },
        [&](uint32_t nFace) {
            const Corners corners = GetCorners(*this, nFace);
            const Math::Vector normal = GetNormal(corners[0], corners[2], corners[1]);
            const float fFacing = normal.Dot(direction);
            if (fFacing > 0)
                sum += normal * (fFacing * static_cast<float>(GetWeightedArea(corners, centre, fRadius)));
        });
    return GetUnit(sum);
}

} // namespace Kiru::Brackets
