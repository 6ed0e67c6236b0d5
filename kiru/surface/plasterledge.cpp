#include "kiru/surface/plasterledge.h"

#include "kiru/surface/edgetable.h"
#include "kiru/surface/facesearch.h"
#include "kiru/surface/jawstance.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/repair/cheapestcut.h"

#include <algorithm>
#include <cfloat>
#include <cmath>

namespace Kiru::Geometry
{

using Math::Point;
using Math::Vector;

namespace
{

/// The highest in each square millimetre, seen from the bite, of all that looks out of the arch: gum and
/// teeth. These may lean out over the ledge.
class OuterSides
{
public:
    /// The middle is that of the arch.
    OuterSides(std::span<const Point> places, std::span<const Vector> normals, const Point& middle, float fUp)
        : middle_(middle), fUp_(fUp)
    {
        const auto [left, right] = std::ranges::minmax(places, {}, &Point::x);
        const auto [front, back] = std::ranges::minmax(places, {}, &Point::y);
        left_ = left.x;
        front_ = front.y;
        // Beyond that it is no jaw.
        constexpr float Largest = 1000;
        nColumns_ = static_cast<size_t>(std::min(right.x - left_, Largest)) + 1;
        nRows_ = static_cast<size_t>(std::min(back.y - front_, Largest)) + 1;
        heights_.assign(nColumns_ * nRows_, -FLT_MAX);
        for (size_t i = 0; i < places.size(); ++i) {
            if (normals[i].Dot(GetWayIn(places[i])) < 0)
                heights_[Find(places[i])] = std::max(heights_[Find(places[i])], fUp * places[i].z);
        }
    }

    /// Whether one rises from there, or soon on the way into the arch.
    bool RiseFrom(const Point& p) const
    {
        const Vector way = GetWayIn(p);
        // In millimetres. There is no gum without a fold below it.
        constexpr float Farthest = 15, Least = 2;
        for (float f = 0; f < Farthest; ++f) {
            if (heights_[Find(p + way * f)] > fUp_ * p.z + Least)
                return true;
        }
        return false;
    }

private:
    Vector GetWayIn(const Point& p) const
    {
        return Math::GetUnit(Vector(middle_.x - p.x, std::max(0.0f, middle_.y - p.y), 0));
    }
    size_t Find(const Point& p) const
    {
        const auto get = [](float f, size_t nCount) {
            return static_cast<size_t>(std::clamp(f, 0.0f, static_cast<float>(nCount - 1)));
        };
        return get(p.y - front_, nRows_) * nColumns_ + get(p.x - left_, nColumns_);
    }

    Point middle_;
    float fUp_, left_, front_;
    size_t nColumns_, nRows_;
    std::vector<float> heights_;
};

} // namespace

PlasterLedge::PlasterLedge(const Relief& relief, bool bUpper)
    : toRoots_(GetWayToRoots(bUpper)), tips_(FindBitingCusps(relief.cusps, toRoots_)),
      crowns_(GetCrowns(GetScanRecord(relief, bUpper)))
{
}

std::vector<uint8_t> PlasterLedge::FindPlacesBelowGum(std::span<const Point> places,
                                                      std::span<const Vector> normals) const
{
    // In millimetres.
    constexpr float BesideCrown = 2;
    std::vector<uint8_t> found(places.size());
    if (tips_.empty() || places.empty())
        return found;
    const auto [left, right] = std::ranges::minmax(tips_, {}, [](const Cusp& tip) { return tip.place.x; });
    const auto [front, back] = std::ranges::minmax(tips_, {}, [](const Cusp& tip) { return tip.place.y; });
    const Point middle((left.place.x + right.place.x) / 2, (front.place.y + back.place.y) / 2, 0);
    const OuterSides sides(places, normals, middle, -toRoots_.z);
    const std::vector<uint8_t> onCrowns = FindPlacesNear(places, crowns_, BesideCrown);
    for (size_t i = 0; i < places.size(); ++i)
        found[i] = !onCrowns[i] && sides.RiseFrom(places[i]);
    return found;
}

std::vector<uint32_t> PlasterLedge::FindFaces(std::span<const Vertex> vertices,
                                              std::span<const Face> faces) const
{
    // The cosine of a slope. Gum is steeper.
    constexpr float Steepest = 0.65f;
    // What a millimetre of the curve costs, in square ones on its wrong side, and the share of that where the
    // surface bends most.
    constexpr float Cost = 2, LeastShare = 0.3f;
    std::vector<Point> middles;
    std::vector<Vector> normals;
    for (const Face& face : faces) {
        middles.push_back(GetCentroid(vertices, face));
        normals.push_back(GetOutwards(vertices, face));
    }
    const std::vector<uint8_t> isBelowGum = FindPlacesBelowGum(middles, normals);

    // On the right is the ledge.
    std::vector<CutNode> nodes;
    std::vector<uint32_t> numbers(faces.size());
    for (size_t f = 0; f < faces.size(); ++f) {
        const auto fArea = static_cast<float>(normals[f].Length());
        normals[f] = Math::GetUnit(normals[f]);
        if (!isBelowGum[f])
            continue;
        numbers[f] = static_cast<uint32_t>(nodes.size());
        const float fLevel = fArea * (static_cast<float>(-normals[f].Dot(toRoots_)) - Steepest);
        nodes.push_back({std::max(fLevel, 0.0f), std::max(-fLevel, 0.0f)});
    }
    std::vector<CutLink> links;
    const EdgeTable edges(faces, static_cast<uint32_t>(vertices.size()));
    edges.VisitEdges([&](uint32_t a, uint32_t b, std::span<const FaceSide> sides) {
        float fCost = Cost * static_cast<float>(vertices[a].ptPosition.Distance(vertices[b].ptPosition));
        const uint32_t f = sides.front().GetFace(), g = sides.back().GetFace();
        if (f == g) {
            // Where there is no ledge, the curve runs along the walls.
            if (isBelowGum[f])
                nodes[numbers[f]].fToLeft += fCost;
            return;
        }
        if (normals[f].Dot(middles[g] - middles[f]) > 0)
            fCost *= LeastShare + (1 - LeastShare) * GetEvenness(normals[f], normals[g]);
        if (isBelowGum[f] && isBelowGum[g])
            links.push_back({numbers[f], numbers[g], fCost});
        else if (isBelowGum[f] || isBelowGum[g])
            nodes[numbers[isBelowGum[f] ? f : g]].fToRight += fCost;
    });
    const std::vector<uint8_t> onRight = FindCheapestCut(nodes, links);
    std::vector<uint32_t> ledge;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (isBelowGum[f] && onRight[numbers[f]])
            ledge.push_back(f);
    }
    return ledge;
}

} // namespace Kiru::Geometry
