/*
 * Measures how deep two placed teeth stand in each other, by trying level directions in which the
 * first could leave the second and taking the shortest way. MeasuredTooth holds what is costly to
 * build, so that one can serve in many pairs. Samples of one tooth are brought into the other's
 * coordinates, those inside are kept, and rays from these find the way to the surface.
 * GetOverlapDepth then takes off what the same two teeth show at their initial places.
 */
#include "kiru/aligners/overlapdepth.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/math/angles.h"
#include "kiru/surface/facesearch.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/surface/surfacesamples.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Aligners
{

using Math::Matrix;
using Math::Point;
using Math::Vector;

namespace
{

/// Of the shortest way on which the first gets free of the second.
float GetWayApart(const MeasuredTooth& first, const Matrix& firstPlace, const MeasuredTooth& second,
                  const Matrix& secondPlace)
{
    const Matrix toFirst = Inverse(firstPlace), toSecond = Inverse(secondPlace);
    struct Intruder {
        bool bInFirst;
        Point place;
    };
    std::vector<Intruder> intruders;
    // Samples of both teeth are tried, since an edge of one may lie in the other with none of the
    // other's samples in it. An intruder stays in the coordinates of the tooth that it is in,
    // which bInFirst tells.
    for (const Point& p : second.FindIntruders(first, Product(toSecond, firstPlace)))
        intruders.push_back({false, p});
    for (const Point& p : first.FindIntruders(second, Product(toFirst, secondPlace)))
        intruders.push_back({true, p});
    if (intruders.empty())
        return 0;

    const Vector apart = first.GetCentre() * firstPlace - second.GetCentre() * secondPlace;
    const double fApart = std::atan2(apart.y, apart.x);
    float fShortest = FLT_MAX;
    // A short result from the line between the centres lets the loop below give up early on later
    // directions. The 13 angles span a half circle in steps of 15 degrees.
    for (const double fAside : {0, 15, -15, 30, -30, 45, -45, 60, -60, 75, -75, 90, -90}) {
        const double fAngle = fApart + Math::ToRadians(fAside);
        const Vector way(static_cast<float>(std::cos(fAngle)), static_cast<float>(std::sin(fAngle)), 0);
        // Taking off the moved origin leaves the turn without the shift. wayInFirst has the
        // opposite sign, since places of the second leave the first backwards when the first moves
        // along way.
        const Vector wayInSecond = way * toSecond - Point() * toSecond;
        const Vector wayInFirst = Point() * toFirst - way * toFirst;
        float fLongest = 0;
        for (size_t i = 0; i < intruders.size() && fLongest < fShortest; ++i) {
            const auto& [bInFirst, place] = intruders[i];
            const float fWay =
                bInFirst ? first.GetWayOut(place, wayInFirst) : second.GetWayOut(place, wayInSecond);
            if (fWay <= fLongest)
                continue;
            fLongest = fWay;
            // It is likely to rule out the next way at once.
            std::swap(intruders[0], intruders[i]);
        }
        fShortest = std::min(fShortest, fLongest);
    }
    return fShortest;
}

} // namespace

// faces_ is built once and later searched together with the tooth's own vertices and faces, so the
// mesh must not change while this exists.
MeasuredTooth::MeasuredTooth(const Geometry::GeometryObject& tooth)
    : tooth_(tooth), faces_(Geometry::MakeFaceHierarchy(tooth.vecVertices, tooth.vecFaces)), gum_(tooth),
      places_(Geometry::TakeSurfaceSamples(tooth.vecVertices, tooth.vecFaces).places)
{
    tooth.GetInitialPositionMatrix(initial_);
}

Point MeasuredTooth::GetCentre() const
{
    return tooth_.boundBox.GetCenter();
}

std::vector<Point> MeasuredTooth::FindIntruders(const MeasuredTooth& other, const Matrix& placeOfOther) const
{
    std::vector<Point> places;
    for (const Point& place : other.places_) {
        const Point p = place * placeOfOther;
        if (tooth_.boundBox.Contains(p) && !other.gum_.Covers(place, gum_) && !gum_.Covers(p, other.gum_))
            places.push_back(p);
    }
    const std::vector<uint8_t> within =
        Geometry::FindPlacesWithin(places, faces_, tooth_.vecVertices, tooth_.vecFaces);
    size_t nKept = 0;
    for (size_t i = 0; i < places.size(); ++i) {
        if (within[i])
            places[nKept++] = places[i];
    }
    places.resize(nKept);
    return places;
}

float MeasuredTooth::GetWayOut(const Point& place, const Vector& way) const
{
    // An axis well off way is crossed with it, else the product would come near zero and have no
    // direction. With way of length 1, the view puts place at the origin and way along z, so the
    // depth picked at 0, 0 is the distance to the surface.
    const Vector right = GetUnit(way.Cross(std::abs(way.z) < 0.7f ? Vector(0, 0, 1) : Vector(1, 0, 0)));
    const Vector top = right.Cross(way);
    Matrix view;
    view.m = {right.x, top.x, way.x, 0, right.y, top.y, way.y, 0, right.z, top.z, way.z, 0, 0, 0, 0, 1};
    view.Translate(-place.x, -place.y, -place.z);
    float fWay = FLT_MAX;
    Geometry::PickHit hit;
    const bool bOut = Geometry::PickFace(faces_, tooth_.vecVertices, tooth_.vecFaces, 0, 0, view, fWay, hit,
                                         [](const Point& p) { return p.z >= 0; });
    return bOut ? fWay : 0;
}

float GetOverlapDepth(const MeasuredTooth& first, const Matrix& firstPlace, const MeasuredTooth& second,
                      const Matrix& secondPlace)
{
    // A depth of 0.3 now and 0.1 at the initial places gives -0.2; with 0.3 or more at the initial
    // places it gives 0.
    const float fDepth = GetWayApart(first, firstPlace, second, secondPlace);
    // No teeth overlap where they were scanned. What they seem to there is in the sides that were made up.
    return fDepth > 0
               ? std::min(GetWayApart(first, first.GetInitialPlace(), second, second.GetInitialPlace()) -
                              fDepth,
                          0.0f)
               : 0;
}

} // namespace Kiru::Aligners
