#include "kiru/aligners/overlapdepth.h"

#include "kiru/aligners/toothway.h"
#include "kiru/contours/toothpoints.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/surface/surfacesamples.h"

#include <algorithm>

namespace Kiru::Aligners
{

using Math::Point;

MeasuredTooth::MeasuredTooth(const Geometry::GeometryObject& tooth)
    : tooth_(tooth), distance_(tooth.vecVertices, tooth.vecFaces), rootFaces_(tooth.vecFaces.size())
{
    tooth.GetInitialPositionMatrix(initial_);
    std::vector<Geometry::Face> crown = tooth.vecFaces;
    if (const Contours::ToothPoints points{{}, ToothWay(tooth).gauge.vPoints, {}};
        points.bracket.size() > 2) {
        // Molars can meet a little below their marks on the gum line, by this share of the crown's height.
        constexpr double Below = 0.1;
        const Math::PointD foot = points.GetFoot();
        const Math::VectorD towardsCrown = points.GetTop() - foot;
        const double fGum = -Below * towardsCrown.Dot(towardsCrown);
        crown.clear();
        for (size_t f = 0; f < rootFaces_.size(); ++f) {
            const Geometry::Face& face = tooth.vecFaces[f];
            rootFaces_[f] = std::ranges::any_of(face.nVertices, [&](uint32_t v) {
                return towardsCrown.Dot(Math::PointD(tooth.vecVertices[v].ptPosition) - foot) < fGum;
            });
            if (!rootFaces_[f])
                crown.push_back(face);
        }
    }
    places_ = Geometry::TakeSurfaceSamples(tooth.vecVertices, crown).places;
}

float MeasuredTooth::FindDeepest(const MeasuredTooth& other, const Math::Matrix& placeOfOther) const
{
    constexpr float Farthest = 100;
    std::vector<Point> places;
    for (const Point& place : other.places_) {
        if (const Point p = place * placeOfOther; tooth_.boundBox.Contains(p))
            places.push_back(p);
    }
    const std::vector<uint8_t> within =
        Geometry::FindPlacesWithin(places, tooth_.vecVertices, tooth_.vecFaces);
    float fDeepest = 0;
    int nHint = -1;
    for (size_t i = 0; i < places.size(); ++i) {
        if (!within[i])
            continue;
        const auto [fDepth, nFace] = distance_.Find(places[i], Farthest, nHint, fDeepest);
        nHint = nFace;
        if (nFace >= 0 && !rootFaces_[static_cast<size_t>(nFace)])
            fDeepest = std::max(fDeepest, fDepth);
    }
    return fDeepest;
}

float GetOverlapDepth(const MeasuredTooth& first, const Math::Matrix& firstPlace, const MeasuredTooth& second,
                      const Math::Matrix& secondPlace)
{
    const auto getDepth = [&](const Math::Matrix& placeOfFirst, const Math::Matrix& placeOfSecond) {
        const Math::Matrix place = Product(Inverse(placeOfSecond), placeOfFirst);
        return std::max(second.FindDeepest(first, place), first.FindDeepest(second, Inverse(place)));
    };
    const float fDepth = getDepth(firstPlace, secondPlace);
    // No teeth overlap where they were scanned. What they seem to there is in the sides that were made up.
    return fDepth > 0 ? std::min(getDepth(first.initial_, second.initial_) - fDepth, 0.0f) : 0;
}

} // namespace Kiru::Aligners
