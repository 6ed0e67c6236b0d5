#include "kiru/contours/tracing/construction.h"

#include "kiru/contours/tracing/pathsearch.h"
#include "kiru/contours/tracing/refinement.h"
#include "kiru/contours/tracing/toothregions.h"

#include <algorithm>
#include <iterator>
#include <set>

namespace Kiru::Contours
{

namespace
{

/// More smoothing pulls the contour out of the groove.
constexpr int SpatialPasses = 1;
constexpr int SurfacePasses = 0;

Ball SelectRegionAroundPoints(const Chain& points)
{
    Ball region{GetCentroid(points), 0};
    for (const Math::GeometryObjectPoint& point : points)
        region.fRadius = std::max(region.fRadius, 2 * region.ptCentre.Distance(point.ptPosition));
    return region;
}

Ball SelectRegionAroundSeeds(const ToothPoints& tooth)
{
    return SelectRegionAroundPoints({tooth.measurement->begin(), tooth.measurement->end()});
}

/// Nobody clicks exactly on the gum line. A crumb of the scan may lie nearer than the groove, but no path
/// leads on from it.
Math::GeometryObjectPoint FindGroove(const JawSurface& jaw, Math::GeometryObjectPoint click)
{
    constexpr double Reach = 0.8, CostOfWay = 0.3;
    if (!FindFaceAgain(jaw, click))
        return click;
    const std::vector<uint32_t> near = jaw.FindFacesNear({click.ptPosition, Reach});
    std::set<uint32_t> unmet(near.begin(), near.end());
    std::vector<uint32_t> faces{click.nFaceIndex};
    Math::GeometryObjectPoint groove = click;
    double fBest = DBL_MAX;
    for (size_t i = 0; i < faces.size(); ++i) {
        for (uint32_t v : jaw.GetCorners(faces[i])) {
            const double fWay = jaw.GetPosition(v).Distance(click.ptPosition);
            const double fCost = jaw.GetWeight(v) + CostOfWay * fWay;
            if (fWay < Reach && fCost < fBest) {
                fBest = fCost;
                groove = {Math::Point(jaw.GetPosition(v)), click.nObjectId, faces[i]};
            }
            std::ranges::copy_if(jaw.GetFacesAt(v), std::back_inserter(faces),
                                 [&unmet](uint32_t f) { return unmet.erase(f) > 0; });
        }
    }
    return groove;
}

/// Limit(search, a, b) says where the path between two of them may run.
template <typename Limit>
Chain JoinPoints(const JawSurface& jaw, Chain controls, const Limit& limit)
{
    for (Math::GeometryObjectPoint& point : controls)
        FindFaceAgain(jaw, point);
    RemoveUnplacedPoints(controls);
    GeometryObjectHelperData search(jaw);
    Chain chain;
    for (size_t i = 0; i < controls.size(); ++i) {
        const Math::GeometryObjectPoint &a = controls[i], &b = controls[(i + 1) % controls.size()];
        limit(search, PointD(a.ptPosition), PointD(b.ptPosition));
        search.FindPathBetweenPoints(chain, a, b);
    }
    ResamplePath(chain);
    return chain;
}

/// Stands on the side from a to b of the polygon that was clicked, a little within it. The outline of a tooth
/// is rounder than that.
PlaneD GetPlaneWithin(const Chain& polygon, const PointD& a, const PointD& b)
{
    constexpr double Tolerance = 0.7;
    const PointD centre = GetCentroid(polygon);
    VectorD axis;
    for (size_t i = 0; i < polygon.size(); ++i)
        axis += GetAreaNormal({centre, polygon[i].ptPosition, polygon[(i + 1) % polygon.size()].ptPosition});
    VectorD outwards = Math::GetUnit((b - a).Cross(axis));
    if (outwards.Dot(a - centre) < 0)
        outwards = -outwards;
    return MakePlane(a - outwards * Tolerance, outwards);
}

} // namespace

Chain TraceFromSeeds(const JawSurface& jaw, const ToothPoints& tooth)
{
    const Ball region = SelectRegionAroundSeeds(tooth);
    CrownFrame crown(jaw, tooth);
    const Chain anchors{FindGroove(jaw, (*tooth.measurement)[2]), FindGroove(jaw, (*tooth.measurement)[3])};
    const auto trace = [&] {
        return JoinPoints(jaw, anchors,
                          [&](GeometryObjectHelperData& search, const PointD& a, const PointD& b) {
                              search.ClearShortestPathVertexDat(region);
                              search.ExcludeBeyondSegmentPlane(crown.GetSidePlane(a, b));
                              search.ExcludeCrownCore(crown);
                          });
    };
    Chain chain = trace();
    // Kept out of one fissure, it may have taken the next one.
    constexpr int MostRounds = 2;
    for (int nRound = 0; nRound < MostRounds && crown.AddNotches(chain); ++nRound)
        chain = trace();
    SmoothPointsAnchored(chain, anchors, SpatialPasses);
    ProjectPoints(jaw, region, chain);
    SmoothOnSurfaceAnchored(jaw, chain, anchors, SurfacePasses);
    return chain;
}

Chain TraceThroughPoints(const JawSurface& jaw, const Chain& controls)
{
    const Ball region = SelectRegionAroundPoints(controls);
    OutlinedTooth tooth;
    // A fissure, or the long way round the tooth, can be cheaper than the gum line between two points. Only
    // when nothing is enclosed otherwise may the path leave their surroundings.
    constexpr double Anywhere = 0;
    for (const double fWider : {1.2, 1.7, 2.4, Anywhere}) {
        Chain& chain = tooth.contour;
        chain = JoinPoints(jaw, controls,
                           [&](GeometryObjectHelperData& search, const PointD& a, const PointD& b) {
                               constexpr double Room = 0.5;
                               const bool bNear = fWider != Anywhere;
                               search.ClearShortestPathVertexDat(
                                   bNear ? Ball{(a + b) * 0.5, fWider * a.Distance(b) / 2 + Room} : region);
                               if (bNear)
                                   search.ExcludeBeyondSegmentPlane(GetPlaneWithin(controls, a, b));
                           });
        SmoothPoints(chain, SpatialPasses);
        ProjectPoints(jaw, region, chain);
        SmoothOnSurface(jaw, chain, SurfacePasses);
        for (int nDirection = 0; nDirection < 2; ++nDirection) {
            if (!SelectFacesAboveContour(jaw, {&tooth, 1}, 0).empty())
                return chain;
            std::ranges::reverse(chain);
        }
    }
    return tooth.contour;
}

std::array<Math::Point, 2> FindToothAxis(const JawSurface& jaw, const Chain& contour,
                                         const ToothPoints& tooth)
{
    if (!tooth.bracket.empty()) {
        const double fRoot = tooth.bracket.size() == 3 ? 0.6 : 1;
        return {Math::Point(tooth.GetFoot() + (tooth.GetFoot() - tooth.GetTop()) * fRoot),
                Math::Point(tooth.GetTop())};
    }
    VectorD inwards;
    for (Math::GeometryObjectPoint point : contour) {
        if (FindFaceAgain(jaw, point))
            inwards += jaw.GetNormal(point.nFaceIndex);
    }
    const PointD centre = GetCentroid(contour);
    // On the wall of a crown the normals cancel each other. Then the plane of the contour has to tell.
    if (inwards.Length() < 0.25 * static_cast<double>(contour.size())) {
        inwards = {};
        for (size_t i = 0; i < contour.size(); ++i)
            inwards -=
                GetAreaNormal({centre, contour[i].ptPosition, contour[(i + 1) % contour.size()].ptPosition});
    }
    return {Math::Point(centre), Math::Point(centre - Math::GetUnit(inwards))};
}

} // namespace Kiru::Contours
