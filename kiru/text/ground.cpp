#include "kiru/text/ground.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <vector>

namespace Kiru::Text
{

namespace
{

using Math::Point;

/// What lies farthest out at the place of a corner.
struct Hit {
    float x;
    float y;
    float z = -FLT_MAX;
    /// Of the face there.
    float fSlopeX = 0;
    float fSlopeY = 0;
    /// Where the model ends behind it.
    float fBack = -FLT_MAX;
};

/// Clockwise seen from outside.
Math::Vector GetNormal(const std::array<Point, 3>& face)
{
    return (face[2] - face[0]).Cross(face[1] - face[0]);
}

/// Calls visit with each hit under which the face lies, the height there and its slopes. The hits are sorted
/// by x.
template <class Visit>
void FindHits(std::vector<Hit>& hits, const std::array<Point, 3>& face, const Visit& visit)
{
    const auto& [a, b, c] = face;
    const Math::Vector normal = GetNormal(face);
    const float fSlopeX = -normal.x / normal.z, fSlopeY = -normal.y / normal.z;
    const float yLow = std::min({a.y, b.y, c.y}), yHigh = std::max({a.y, b.y, c.y});
    const float xHigh = std::max({a.x, b.x, c.x});
    for (auto hit = std::ranges::lower_bound(hits, std::min({a.x, b.x, c.x}), {}, &Hit::x);
         hit != hits.end() && hit->x <= xHigh; ++hit) {
        const auto isOutside = [hit](const Point& from, const Point& to) {
            return (to.x - from.x) * (hit->y - from.y) - (to.y - from.y) * (hit->x - from.x) > 0;
        };
        if (hit->y < yLow || hit->y > yHigh || isOutside(a, b) || isOutside(b, c) || isOutside(c, a))
            continue;
        visit(*hit, a.z + fSlopeX * (hit->x - a.x) + fSlopeY * (hit->y - a.y), fSlopeX, fSlopeY);
    }
}

size_t CountInPlane(const std::vector<Hit>& hits, const Ground& ground, float fThickness)
{
    constexpr float Tolerance = 0.1f;
    return static_cast<size_t>(std::ranges::count_if(hits, [&](const Hit& hit) {
        return std::abs(hit.z - ground.GetHeight(hit.x, hit.y)) < Tolerance &&
               hit.z - hit.fBack >= fThickness;
    }));
}

} // namespace

Site::Site(const Geometry::GeometryObject& model, const Math::Matrix& toText, const Math::BoundingBox& reach)
{
    constexpr size_t BlockSize = 16384;
    // On which sides of the reach each vertex lies: most faces have all of theirs on the same one.
    std::vector<uint8_t> sides(model.vecVertices.size());
    Utils::ForBlocks(sides.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end; ++v) {
            const Point p = model.vecVertices[v].ptPosition * toText;
            sides[v] = static_cast<uint8_t>((p.x < reach.ptMin.x) | (p.x > reach.ptMax.x) << 1 |
                                            (p.y < reach.ptMin.y) << 2 | (p.y > reach.ptMax.y) << 3);
        }
    });
    std::vector<std::array<std::vector<Corners>, 2>> parts((model.vecFaces.size() + BlockSize - 1) /
                                                           BlockSize);
    Utils::ForBlocks(model.vecFaces.size(), BlockSize, [&](size_t begin, size_t end) {
        auto& [front, back] = parts[begin / BlockSize];
        for (size_t f = begin; f < end; ++f) {
            const auto& [a, b, c] = model.vecFaces[f].nVertices;
            if (sides[a] & sides[b] & sides[c])
                continue;
            const Corners corners{model.vecVertices[a].ptPosition * toText,
                                  model.vecVertices[b].ptPosition * toText,
                                  model.vecVertices[c].ptPosition * toText};
            if (const float fUp = GetNormal(corners).z; fUp > 0)
                front.push_back(corners);
            else if (fUp < 0)
                back.push_back({corners[0], corners[2], corners[1]});
        }
    });
    for (const auto& [front, back] : parts) {
        front_.insert(front_.end(), front.begin(), front.end());
        back_.insert(back_.end(), back.begin(), back.end());
    }
}

std::optional<Ground> Site::FindGround(std::span<const Point> corners, float fThickness) const
{
    std::vector<Hit> hits;
    for (const Point& corner : corners)
        hits.push_back({corner.x, corner.y});
    std::ranges::sort(hits, {}, &Hit::x);
    for (const Corners& face : front_)
        FindHits(hits, face, [](Hit& hit, float z, float fSlopeX, float fSlopeY) {
            if (z > hit.z)
                hit = {hit.x, hit.y, z, fSlopeX, fSlopeY};
        });
    std::erase_if(hits, [](const Hit& hit) { return hit.z == -FLT_MAX; });
    if (fThickness > 0) {
        for (const Corners& face : back_)
            FindHits(hits, face, [](Hit& hit, float z, float, float) {
                if (z < hit.z)
                    hit.fBack = std::max(hit.fBack, z);
            });
    }
    if (hits.empty())
        return {};

    // No base is steeper than the planes that cut it.
    constexpr float Steepest = 1.01f;
    constexpr size_t Trials = 64;
    std::optional<Ground> best;
    size_t nBest = 0;
    for (size_t i = 0; i < hits.size(); i += hits.size() / Trials + 1) {
        const Hit& hit = hits[i];
        Ground ground{hit.fSlopeX, hit.fSlopeY};
        if (std::hypot(hit.fSlopeX, hit.fSlopeY) > Steepest)
            ground = {};
        ground.fLevel = hit.z - ground.GetHeight(hit.x, hit.y);
        if (const size_t nInPlane = CountInPlane(hits, ground, fThickness); !best || nInPlane > nBest) {
            best = ground;
            nBest = nInPlane;
        }
    }
    for (const Hit& hit : hits) {
        const float fOff = hit.z - best->GetHeight(hit.x, hit.y);
        best->fHighest = std::max(best->fHighest, fOff);
        best->fLowest = std::min(best->fLowest, fOff);
    }
    best->fShare = static_cast<float>(nBest) / static_cast<float>(corners.size());
    return best;
}

} // namespace Kiru::Text
