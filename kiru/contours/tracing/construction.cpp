#include "kiru/contours/tracing/construction.h"

#include "kiru/contours/tracing/pathsearch.h"
#include "kiru/contours/tracing/refinement.h"
#include "kiru/contours/tracing/toothregions.h"

#include <algorithm>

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

} // namespace

Chain TraceFromSeeds(const JawSurface& jaw, const ToothPoints& tooth)
{
    const Ball region = SelectRegionAroundSeeds(tooth);
    const Chain anchors{(*tooth.measurement)[2], (*tooth.measurement)[3]};
    Chain chain =
        JoinPoints(jaw, anchors, [&](GeometryObjectHelperData& search, const PointD& a, const PointD& b) {
            search.ClearShortestPathVertexDat(region);
            search.ExcludeBeyondSegmentPlane(tooth, a, b);
            search.ExcludeCrownCore(tooth);
        });
    SmoothPointsAnchored(chain, anchors, SpatialPasses);
    ProjectPoints(jaw, region, chain);
    SmoothOnSurfaceAnchored(jaw, chain, anchors, SurfacePasses);
    return chain;
}

Chain TraceThroughPoints(const JawSurface& jaw, const Chain& controls)
{
    const Ball region = SelectRegionAroundPoints(controls);
    OutlinedTooth tooth;
    // Where a groove is deep but for one stretch, the long way round is the cheaper one, and nothing is
    // enclosed. Then each path has to stay near its two ends.
    for (const bool bNear : {false, true}) {
        Chain& chain = tooth.contour;
        chain = JoinPoints(jaw, controls,
                           [&](GeometryObjectHelperData& search, const PointD& a, const PointD& b) {
                               search.ClearShortestPathVertexDat(
                                   bNear ? Ball{(a + b) * 0.5, 0.75 * a.Distance(b) + 0.5} : region);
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
