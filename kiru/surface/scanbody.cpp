/*
 * Measures how far a jaw scan reaches away from the roots once round posts are left out. The
 * search takes the highest vertex, cuts the surface at two depths below it and judges both
 * sections by size, roundness and taper. If they pass, an upright cylinder hides the vertices
 * around that post and the next highest has its turn. Depths are measured along toRoots, so it
 * must have the length 1.
 */
#include "kiru/surface/scanbody.h"

#include "kiru/surface/cutting/sectionloop.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <numbers>
#include <vector>

namespace Kiru::Geometry
{

bool ScanBody::Covers(const Math::Point& p) const
{
    return std::hypot(p.x - middle.x, p.y - middle.y) < fRadius;
}

std::optional<ScanBody> FindScanBody(std::span<const Vertex> vertices, std::span<const Face> faces,
                                     const Math::Point& top, const Math::Vector& toRoots)
{
    // In millimetres. Its top may be level or slant, and have a flat side.
    constexpr float Widest = 4, BelowTop = 2, LowerDown = 4, Around = 0.5f;
    // Of a circle as long, and of the lower section.
    constexpr float Round = 0.75f, AsWide = 0.8f;
    std::vector<uint32_t> region;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (vertices[faces[f].nVertices[0]].ptPosition.Distance(top) < 2 * Widest + LowerDown)
            region.push_back(f);
    }
    ScanBody body{top, 0};
    float areas[2];
    // The upper section comes first, as its middle is the axis from which the radius of both is
    // measured.
    for (const bool bLower : {false, true}) {
        const Math::Point place = top + toRoots * (bLower ? LowerDown : BelowTop);
        Math::Plane level;
        level.SetFromPointAndNormal(place, toRoots);
        const std::vector<Math::Point> loop = FindSectionLoop(vertices, faces, region, level, place);
        float fArea = 0, fLength = 0;
        Math::Vector middle;
        for (size_t i = 0; i < loop.size(); ++i) {
            const Math::Vector a = loop[i] - place, b = loop[(i + 1) % loop.size()] - place;
            // Signed parts cancel outside the loop, so place needn't lie within it.
            fArea += static_cast<float>(a.Cross(b).Dot(toRoots)) / 2;
            fLength += static_cast<float>((b - a).Length());
            middle += a * (1.0f / static_cast<float>(loop.size()));
        }
        fArea = std::abs(fArea);
        constexpr float Pi = std::numbers::pi_v<float>;
        // A circle gives 1 for 4 * Pi * area / length², a square 0.785, which passes, and a
        // rectangle of 2 by 1 0.698, which fails.
        if (loop.empty() || fArea > Pi * Widest * Widest || 4 * Pi * fArea < Round * fLength * fLength)
            return {};
        areas[bLower] = fArea;
        if (!bLower)
            body.middle = place + middle;
        for (const Math::Point& p : loop)
            body.fRadius = std::max(body.fRadius, std::hypot(p.x - body.middle.x, p.y - body.middle.y));
    }
    // The margin also makes the body cover its own top, without which the search for the height
    // would find the same vertex forever.
    body.fRadius = std::max(body.fRadius, std::hypot(top.x - body.middle.x, top.y - body.middle.y)) + Around;
    // Radii of 2 above and 2.2 below give 0.83 and pass; 2 and 2.3 give 0.76, as on a cone.
    return areas[0] > AsWide * areas[1] ? std::optional(body) : std::nullopt;
}

float GetHeightBesideScanBodies(std::span<const Vertex> vertices, std::span<const Face> faces,
                                const Math::Vector& toRoots, float fAllowed)
{
    std::vector<ScanBody> bodies;
    const auto getHeight = [&](const Vertex& vertex) {
        const Math::Point& p = vertex.ptPosition;
        const bool bOfBody =
            std::ranges::any_of(bodies, [&p](const ScanBody& body) { return body.Covers(p); });
        return bOfBody ? -FLT_MAX : -static_cast<float>(toRoots.Dot(p));
    };
    for (;;) {
        // There must be at least one vertex.
        const Vertex& top = *std::ranges::max_element(vertices, {}, getHeight);
        const auto body =
            getHeight(top) > fAllowed ? FindScanBody(vertices, faces, top.ptPosition, toRoots) : std::nullopt;
        if (!body)
            return getHeight(top);
        bodies.push_back(*body);
    }
}

} // namespace Kiru::Geometry
