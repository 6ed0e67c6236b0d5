/*
 * Builds jaw meshes with known tooth labels, traces tooth contours on them and checks which faces
 * end up inside. Fixtures supply a LabelledJaw, MakeSurface turns it into the JawSurface that is
 * searched, and marks or clicks on it become a contour through TraceFromSeeds or
 * TraceThroughPoints. SelectToothRegions or SelectFacesAboveContour then turns contours into face
 * lists, which GetOverlap scores against the labels. Since a label belongs to a face by its
 * position in the list, a test that adds or drops faces has to change both lists in step. Other
 * tests use small artificial plates and crowns to check path search, walking, smoothing and
 * concavity by themselves.
 */
#include "kiru/contours/tracing/construction.h"
#include "kiru/contours/tracing/pathsearch.h"
#include "kiru/contours/tracing/refinement.h"
#include "kiru/contours/tracing/toothregions.h"
#include "kiru/surface/concavity.h"
#include "tests/support/fixtures/outlines.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <numbers>
#include <numeric>

namespace Kiru::Contours
{
namespace
{

using namespace Fixtures;

JawSurface MakeSurface(const LabelledJaw& jaw)
{
    const Geometry::MeshArrays arrays = ToArrays(jaw.surface);
    return {arrays.vertices, arrays.faces};
}

// The position is kept exactly as given and not pulled onto the mesh; just the face is looked up.
// Callers that pass a point off the surface therefore get that point back together with the face
// nearest to it.
Math::GeometryObjectPoint PointAt(const JawSurface& jaw, const PointD& p)
{
    return {Math::Point(p), 0, jaw.FindNearestFace(p, 1)};
}

/// Of the crown on its plate.
double GetRadius(const Math::Point& p)
{
    // The crown's axis stands at x 20, y 0, and height is ignored, so a point on the wall has the
    // same radius as the foot below it.
    return std::hypot(p.x - 20, p.y);
}

// The order matters: AddOverlaps traces the ways before Clicked from marks and the rest through
// clicks.
enum Way { Marked, MarkedRoughly, TongueSideFirst, Clicked, ClickedBackwards };

/// Of each tooth with its label, for each way in which its contour can come about.
void AddOverlaps(const LabelledJaw& jaw, std::span<const Way> ways,
                 std::map<Way, std::vector<double>>& overlaps, uint32_t nSeed = 7)
{
    // Results are appended to the caller's map, so several jaws can be pooled under the same way.
    const JawSurface surface = MakeSurface(jaw);
    const std::vector<OutlinedTooth> marked = GetMarkedTeeth(jaw);
    std::vector<Chain> clicks;
    // The clicks are fetched for Clicked alone, yet ClickedBackwards uses them too. A list with
    // ClickedBackwards must therefore hold Clicked as well, and hold it earlier.
    if (std::ranges::count(ways, Clicked) > 0)
        clicks = GetRimClicks(jaw);
    for (const Way way : ways) {
        // Each way works on its own copy, so the points that TongueSideFirst turns round don't
        // reach the ways after it. The seed makes the rough marks repeatable.
        std::vector<OutlinedTooth> teeth = way == MarkedRoughly ? GetMarkedTeeth(jaw, 0.5f, nSeed) : marked;
        for (size_t i = 0; i < teeth.size(); ++i) {
            ToothPoints& points = teeth[i].points;
            if (way == TongueSideFirst) {
                // The bracket and the last two measurement points change sides together. Reversing
                // one without the other would describe a tooth whose marks contradict each other.
                std::ranges::reverse(points.bracket);
                std::swap((*points.measurement)[2], (*points.measurement)[3]);
            }
            if (way < Clicked) {
                teeth[i].contour = TraceFromSeeds(surface, points);
                continue;
            }
            // This reverses the shared clicks in place, so a Clicked entry after it would get them
            // backwards.
            if (way == ClickedBackwards)
                std::ranges::reverse(clicks[i]);
            teeth[i].contour = TraceThroughPoints(surface, clicks[i]);
        }
        // Regions are chosen after the last contour is traced, because neighbouring contours
        // decide together who gets the faces between them. The result at i belongs to the tooth at
        // i.
        const std::vector<Region> regions = SelectToothRegions(surface, teeth);
        for (size_t i = 0; i < teeth.size(); ++i)
            overlaps[way].push_back(
                GetOverlap(jaw, static_cast<int>(GetFdiNumber(teeth[i].nIndex)), regions[i]));
    }
}

// The start value 0.0 keeps the sum in double. An empty list gives NaN, which fails a comparison
// with a limit.
double GetMean(const std::vector<double>& values)
{
    return std::accumulate(values.begin(), values.end(), 0.0) / static_cast<double>(values.size());
}

// Upper and lower teeth are pooled for each way, so the mean is taken over both jaws while the
// worst limit applies to each single tooth. A way enters the map with its first value, so the
// minimum has at least one to look at.
void ExpectOverlaps(const Dentition& teeth, double fMean, double fWorst)
{
    constexpr Way Ways[] = {Marked, MarkedRoughly, TongueSideFirst, Clicked, ClickedBackwards};
    std::map<Way, std::vector<double>> overlaps;
    AddOverlaps(teeth.upper, Ways, overlaps);
    AddOverlaps(teeth.lower, Ways, overlaps);
    for (const auto& [way, values] : overlaps) {
        EXPECT_GE(GetMean(values), fMean) << "way " << way;
        EXPECT_GE(std::ranges::min(values), fWorst) << "way " << way;
    }
}

TEST(ContourTracingTest, FindsGeneratedTeeth)
{
    ExpectOverlaps(GeneratedTeeth(), 0.99, 0.96);
}

TEST(ContourTracingTest, TheLargeFacesOfABaseDoNotTurnTheTeethOver)
{
    LabelledJaw jaw = GeneratedTeeth().lower;
    // Low crowns, as last molars have.
    for (Math::Point& p : jaw.surface.points)
        p.z *= 0.3f;
    // A slope far below the teeth, whose bounding box holds them all.
    const auto n = static_cast<int>(jaw.surface.points.size());
    // The corners take the indices n to n + 2, as n was read before they were added. The single
    // face they span covers about 9300 square millimetres, so anything weighted by area or by the
    // bounding box is dominated by it.
    jaw.surface.points.insert(jaw.surface.points.end(), {{-40, -30, -30}, {40, -30, -30}, {0, 200, 5}});
    jaw.surface.faces.push_back({n, n + 1, n + 2});
    // Label 0 stands for no tooth and keeps the labels as long as the faces.
    jaw.labels.push_back(0);
    constexpr Way Ways[] = {Marked};
    std::map<Way, std::vector<double>> overlaps;
    AddOverlaps(jaw, Ways, overlaps);
    EXPECT_GE(std::ranges::min(overlaps[Marked]), 0.95);
}

TEST(ContourTracingTest, FindsTheTeethOfRealJaws)
{
    const Dentition dense = RealTeeth();
    if (dense.IsEmpty())
        GTEST_SKIP() << "no sample data";
    ExpectOverlaps(dense, 0.95, 0.88);
    ExpectOverlaps(RealTeeth(true), 0.94, 0.85);
}

TEST(ContourTracingTest, FindsTheTeethOfUntidyScans)
{
    constexpr Way Ways[] = {Marked, MarkedRoughly, Clicked};
    std::map<Way, std::vector<double>> overlaps;
    // Raised before each use, so the jaws get the seeds 1, 2, 3 and so on and their rough marks
    // differ from one another but not from run to run.
    uint32_t nSeed = 0;
    for (const std::string& sName : GetScannedJaws())
        AddOverlaps(ScannedJaw(sName), Ways, overlaps, ++nSeed);
    if (overlaps.empty())
        GTEST_SKIP() << "no sample data";
    // Guards the averages below: if jaws or teeth dropped out of the samples, the remaining ones
    // could still pass.
    EXPECT_GE(overlaps[Marked].size(), 528u);
    for (const auto& [way, values] : overlaps) {
        EXPECT_GE(GetMean(values), 0.975) << "way " << way;
        // One is broken down to its gum, which hides where it ends.
        EXPECT_LE(std::ranges::count_if(values, [](double f) { return f < 0.75; }), 1) << "way " << way;
        EXPECT_GE(std::ranges::min(values), 0.7) << "way " << way;
    }
}

TEST(ContourTracingTest, TheContourOfARoundCrownRunsClockwiseAlongItsFoot)
{
    // In FDI numbering 16 is an upper molar and 46 a lower one.
    for (const int nNumber : {16, 46}) {
        const LabelledJaw jaw = CrownOnPlate(nNumber);
        const JawSurface surface = MakeSurface(jaw);
        const ToothPoints points = GetMarkedTeeth(jaw).front().points;
        const Chain contour = TraceFromSeeds(surface, points);
        ASSERT_GT(contour.size(), 20u);
        VectorD winding;
        for (size_t i = 0; i < contour.size(); ++i) {
            // The next index wraps round, so the gap from the last point to the first is checked
            // like the others.
            const Math::Point p = contour[i].ptPosition, next = contour[(i + 1) % contour.size()].ptPosition;
            // The foot is the circle of radius 4 at height 0, and this is the distance from it in
            // the plane through the axis: the contour has to stay in a tube of 0.3 around that
            // circle.
            EXPECT_LT(std::hypot(GetRadius(p) - 4, p.z), 0.3);
            EXPECT_LT(p.Distance(next), 1.3);
            EXPECT_LT(GetNearestPoint(surface.GetTriangle(contour[i].nFaceIndex), p).Distance(p), 1e-4);
            // Cross products of successive points add up to twice the enclosed area, signed by
            // direction and independent of the origin because the contour closes. For radius 4
            // that is about 2 * 16 * pi, or 100, and negative z means clockwise seen from +z.
            winding += p.Cross(next);
        }
        // The crown points to -z in an upper jaw and to +z in a lower one; multiplying by this
        // lets both share the same checks.
        const double fUp = jaw.bUpper ? -1 : 1;
        EXPECT_LT(winding.z * fUp, 0);
        // Without bracket points the surface tells the axis.
        for (const ToothPoints& known : {points, ToothPoints()}) {
            const auto [root, crown] = FindToothAxis(surface, contour, known);
            // A cosine of 0.98 allows the axis to lean by about 11 degrees.
            EXPECT_GT(GetUnit(crown - root).z * fUp, 0.98);
        }
    }
}

TEST(ContourTracingTest, ACrumbBesideAMarkDoesNotCatchTheContour)
{
    LabelledJaw jaw = CrownOnPlate(46);
    ToothPoints points = GetMarkedTeeth(jaw).front().points;
    // On the plate, out of reach of the groove.
    Math::GeometryObjectPoint& mark = (*points.measurement)[3];
    // Moves the mark outwards from the axis and down to the plate: one at radius 4 would land at
    // 4.88. As mark refers into points, the seeds change with it.
    mark = PointAt(MakeSurface(jaw),
                   PointD(20, 0, 0) + PointD(mark.ptPosition.x - 20, mark.ptPosition.y, 0) * 1.22);
    const auto n = static_cast<int>(jaw.surface.points.size());
    // The crumb is a lone triangle that shares no vertex with the plate, its lowest corner 0.1
    // above the mark. It is added last, so the face number already stored in the mark still fits.
    for (const Math::Vector& way : {Math::Vector(0, 0, 0.1f), {0.2f, 0, 0.3f}, {0, 0.2f, 0.3f}})
        jaw.surface.points.push_back(mark.ptPosition + way);
    jaw.surface.faces.push_back({n, n + 1, n + 2});
    jaw.labels.push_back(0);

    const JawSurface surface = MakeSurface(jaw);
    const OutlinedTooth tooth{GetToothIndex(46), TraceFromSeeds(surface, points), points};
    EXPECT_GT(GetOverlap(jaw, 46, SelectFacesAboveContour(surface, {&tooth, 1}, 0)), 0.9);
}

TEST(ContourTracingTest, AFissureThatEndsAtTheGumLineDoesNotTakeAMarkedCuspAway)
{
    // A molar that is just coming through: a low crown, and beside it the cusp.
    constexpr int Side = 100;
    constexpr float Edge = 0.2f, Height = 1.5f;
    LabelledJaw jaw{FlatPlate(Side, Side, Edge), {}};
    for (Math::Point& p : jaw.surface.points) {
        // Both values are 0 at a centre and 1 at the rim: an ellipse with half axes 4.5 and 5.5,
        // and a circle of radius 2.6. The smaller one sets the height, which makes two domes with
        // a fissure where they are equal. Near (7.4, 6.6) both are about 0.92, leaving a height of
        // 0.22 against 1.5 at the tops.
        const float fCrown = std::hypot((p.x - 10.5f) / 4.5f, (p.y - 10) / 5.5f);
        const float fCusp = std::hypot(p.x - 5, p.y - 6.6f) / 2.6f;
        p.z = Height * std::max(0.0f, 1 - std::pow(std::min(fCrown, fCusp), 2.0f));
    }
    for (const auto& corners : jaw.surface.faces) {
        // One raised corner is enough, so faces that straddle the rim count as tooth.
        const bool bCrown = std::ranges::any_of(corners, [&](int v) { return jaw.surface.points[v].z > 0; });
        jaw.labels.push_back(bCrown ? 46 : 0);
    }
    const JawSurface surface = MakeSurface(jaw);
    OutlinedTooth tooth{GetToothIndex(46), {}, {}};
    // The points run from one side over the crown and the cusp to the other side. The last, (6,
    // 9), is exactly 2.6 from the cusp's centre and just outside the ellipse, so it lies at height
    // 0 where the fissure runs out.
    tooth.points.bracket = {{15, 10, 0}, {12, 10, 1.3f}, {5, 7, 1.4f}, {6, 9, 0}};
    // The last two marks repeat the ends of the bracket, its end first and then its start.
    tooth.points.measurement = {PointAt(surface, {10, 4.6, 0}), PointAt(surface, {10, 15.4, 0}),
                                PointAt(surface, {6, 9, 0}), PointAt(surface, {15, 10, 0})};
    tooth.contour = TraceFromSeeds(surface, tooth.points);
    EXPECT_GT(GetOverlap(jaw, 46, SelectFacesAboveContour(surface, {&tooth, 1}, 0)), 0.95);
}

TEST(ContourTracingTest, FourClicksAnywhereOnTheGumLineAreEnough)
{
    // So dense that its grooves cost next to nothing, and the long way round a tooth less than its contact.
    const LabelledJaw jaw = GeneratedTeeth(235000).lower;
    const JawSurface surface = MakeSurface(jaw);
    OutlinedTooth molar = GetMarkedTeeth(jaw)[1];
    const Chain line = TraceFromSeeds(surface, molar.points);
    // Rounding down keeps the four indices in range: 103 points give quarters of 25, and the
    // highest index used is 24 + 75 = 99.
    const size_t nQuarter = line.size() / 4;
    for (size_t i = 0; i < nQuarter; ++i) {
        molar.contour = TraceThroughPoints(
            surface, {line[i], line[i + nQuarter], line[i + 2 * nQuarter], line[i + 3 * nQuarter]});
        EXPECT_GT(GetOverlap(jaw, 46, SelectFacesAboveContour(surface, {&molar, 1}, 0)), 0.95) << i;
    }
}

TEST(ContourTracingTest, OnlyAContourThatClosesAToothOffHasARegion)
{
    const LabelledJaw jaw = CrownOnPlate(46);
    const JawSurface surface = MakeSurface(jaw);
    OutlinedTooth tooth = GetMarkedTeeth(jaw).front();
    const Chain good = TraceFromSeeds(surface, tooth.points);
    const auto getOverlap = [&](Chain contour) {
        tooth.contour = std::move(contour);
        return GetOverlap(jaw, 46, SelectFacesAboveContour(surface, {&tooth, 1}, 0));
    };
    EXPECT_GT(getOverlap(good), 0.97);
    // Direction decides which side of a contour is the tooth, so the same line run backwards
    // yields nothing.
    EXPECT_EQ(getOverlap({good.rbegin(), good.rend()}), 0);
    EXPECT_EQ(getOverlap({good.begin(), good.begin() + 4}), 0);

    Chain eight = good;
    // Turning the second half round makes the line cross itself: eight points would run 0 1 2 3 7
    // 6 5 4. One loop is then clockwise and the other is not.
    std::reverse(eight.begin() + std::ssize(eight) / 2, eight.end());
    EXPECT_EQ(getOverlap(eight), 0);

    // There and back again: the spur isn't part of the border.
    Chain spur = good;
    // The chain now starts with good[0], a tip at one and a half times its radius, good[0] again
    // and then good[1].
    spur.insert(spur.begin() + 1,
                {PointAt(surface, PointD(20, 0, 0) + (PointD(good[0].ptPosition) - PointD(20, 0, 0)) * 1.5),
                 good[0]});
    EXPECT_GT(getOverlap(spur), 0.95);
}

TEST(ContourTracingTest, InAScanOfAFewTeethEachHasItsRegion)
{
    const LabelledJaw whole = GeneratedTeeth().lower;
    const std::vector<Fixtures::ToothPoints> all = GetToothPoints(whole);
    for (size_t nTeeth = 1; nTeeth <= 3; ++nTeeth) {
        SCOPED_TRACE(nTeeth);
        LabelledJaw jaw{whole.surface, {}, whole.bUpper};
        // The points stay, including those no face will use, so the corner indices of the copied
        // faces remain valid.
        jaw.surface.faces.clear();
        for (size_t f = 0; f < whole.labels.size(); ++f) {
            // Tooth faces are matched by number. Gum faces carry no number, so they are kept when
            // their first corner is within 9 of the centre of a chosen tooth.
            const auto isOf = [&](const Fixtures::ToothPoints& tooth) {
                const Math::Point& corner = whole.surface.points[whole.surface.faces[f][0]];
                return whole.labels[f] == 0 ? corner.Distance(tooth.centre) < 9
                                            : whole.labels[f] == tooth.nNumber;
            };
            if (std::ranges::none_of(std::span(all).subspan(2, nTeeth), isOf))
                continue;
            jaw.surface.faces.push_back(whole.surface.faces[f]);
            jaw.labels.push_back(whole.labels[f]);
        }
        const JawSurface surface = MakeSurface(jaw);
        const auto getOverlap = [&](int nNumber, const Chain& contour) {
            const OutlinedTooth tooth{GetToothIndex(nNumber), contour, {}};
            return GetOverlap(jaw, nNumber, SelectFacesAboveContour(surface, {&tooth, 1}, 0));
        };
        for (const OutlinedTooth& tooth : GetMarkedTeeth(jaw)) {
            const auto nNumber = static_cast<int>(GetFdiNumber(tooth.nIndex));
            const Chain contour = TraceFromSeeds(surface, tooth.points);
            EXPECT_GT(getOverlap(nNumber, contour), 0.9) << nNumber;
            EXPECT_EQ(getOverlap(nNumber, {contour.rbegin(), contour.rend()}), 0) << nNumber;
        }
    }
}

TEST(ContourTracingTest, ARegionFollowsPointsThatWereTakenOutOfTheGroove)
{
    const LabelledJaw jaw = CrownOnPlate(46);
    const JawSurface surface = MakeSurface(jaw);
    OutlinedTooth tooth = GetMarkedTeeth(jaw).front();
    tooth.contour = TraceFromSeeds(surface, tooth.points);
    const size_t nBefore = SelectFacesAboveContour(surface, {&tooth, 1}, 0).size();
    // The crown's wall is upright, so raising four neighbouring points by 1.5 moves them up along
    // it, and the faces beneath them have to leave the region.
    for (size_t i = 3; i < 7; ++i)
        tooth.contour[i] = PointAt(surface, PointD(tooth.contour[i].ptPosition) + VectorD(0, 0, 1.5));
    EXPECT_LT(SelectFacesAboveContour(surface, {&tooth, 1}, 0).size(), nBefore - 60);
}

TEST(ContourTracingTest, APathLeavesItsRegionOnlyWhenThereIsNoOtherWay)
{
    const JawSurface surface = MakeSurface(CrownOnPlate(46));
    const auto a = PointAt(surface, {20, -4, 0}), b = PointAt(surface, {20, 4, 0});
    GeometryObjectHelperData search(surface);
    for (const double fSide : {-1.0, 1.0}) {
        Chain chain;
        // The sphere sits on one side of the crown. Both ends are 5.7 from its centre and thus
        // inside the radius of 6.5, while the opposite side of the foot is 8 away. Going round the
        // near side is the way that stays within.
        search.ClearShortestPathVertexDat({{20 + 4 * fSide, 0, 0}, 6.5});
        search.FindPathBetweenPoints(chain, a, b);
        ASSERT_FALSE(chain.empty());
        EXPECT_NEAR(chain[chain.size() / 2].ptPosition.x, 20 + 4 * fSide, 0.3);
    }
    Chain chain;
    // The target is 8 from the centre of a sphere of radius 2, so a path has to leave it to arrive
    // at all. The same limit serves both searches below.
    search.ClearShortestPathVertexDat({a.ptPosition, 2});
    search.FindPathBetweenPoints(chain, a, a);
    EXPECT_TRUE(chain.empty());
    search.FindPathBetweenPoints(chain, a, b);
    ASSERT_FALSE(chain.empty());
    EXPECT_LT(chain.back().ptPosition.Distance(b.ptPosition), 0.3);
}

TEST(ContourTracingTest, APointWalksOverTheSurfaceAndStopsAtItsEnd)
{
    const JawSurface surface = MakeSurface(CrownOnPlate(46));
    Math::GeometryObjectPoint point = PointAt(surface, {25, 0.05, 0});
    // A millimetre to the foot of the crown, and the rest up its wall.
    ASSERT_TRUE(MovePointOnSurface(surface, point, {22.5, 0.05, 0}));
    // The requested move is 2.5 long. One goes from x 25 to the wall at 24 and the other 1.5 turn
    // into height, so length along the surface is kept rather than the target, which lies inside
    // the crown.
    EXPECT_LT(point.ptPosition.Distance({24, 0.05f, 1.5f}), 0.02);
    EXPECT_EQ(point.nFaceIndex, surface.FindNearestFace(point.ptPosition, 1));

    point = PointAt(surface, {34, 0.05, 0});
    // A failed move, whether over the edge of the plate or of no length, returns false and must
    // leave the point as it was.
    EXPECT_FALSE(MovePointOnSurface(surface, point, {40, 0.05, 0}));
    EXPECT_FALSE(MovePointOnSurface(surface, point, point.ptPosition));
    EXPECT_EQ(point.ptPosition, Math::Point(34, 0.05f, 0));
}

TEST(ContourTracingTest, SmoothingOnTheSurfaceHoldsItsAnchors)
{
    const JawSurface surface = MakeSurface(CrownOnPlate(46));
    Chain zigzag;
    for (int i = 0; i < 60; ++i) {
        // Sixty points 6 degrees apart, alternating between radius 8.3 and 7.7, so neighbours
        // differ by 0.6 before smoothing.
        const double fRadius = i % 2 == 0 ? 8.3 : 7.7, fAngle = i * std::numbers::pi / 30;
        zigzag.push_back(PointAt(surface, {20 + fRadius * std::cos(fAngle), fRadius * std::sin(fAngle), 0}));
    }
    Chain plain = zigzag, anchored = zigzag;
    SmoothOnSurface(surface, plain, 2);
    SmoothOnSurfaceAnchored(surface, anchored, {&zigzag[10], 1}, 2);
    EXPECT_LT(std::abs(GetRadius(plain[10].ptPosition) - GetRadius(plain[11].ptPosition)), 0.15);
    // Point 40 is straight across the circle from the anchor, where smoothing has to work as if
    // there were none.
    EXPECT_LT(std::abs(GetRadius(anchored[40].ptPosition) - GetRadius(anchored[41].ptPosition)), 0.15);
    // Point 10 started at 8.3; without its anchor it would be drawn towards the mean radius of 8.
    EXPECT_GT(GetRadius(anchored[10].ptPosition), 8.17);
}

TEST(ContourTracingTest, WhatTwoContoursLeaveBetweenThemBelongsToATooth)
{
    constexpr float Edge = 0.25f;
    const Geometry::MeshArrays plate = ToArrays(FlatPlate(100, 80, Edge));
    const JawSurface surface(plate.vertices, plate.faces);
    // The first turns in where it meets its neighbour.
    const std::vector<PointD> outlines[] = {
        {{5, 5, 0}, {5, 13, 0}, {13, 13, 0}, {13, 10, 0}, {10, 10, 0}, {10, 8, 0}, {13, 8, 0}, {13, 5, 0}},
        {{13, 5, 0}, {13, 13, 0}, {20, 13, 0}, {20, 5, 0}}};
    std::vector<OutlinedTooth> teeth(2);
    for (size_t i = 0; i < 2; ++i) {
        teeth[i].nIndex = static_cast<uint32_t>(20 + i);
        for (size_t k = 0; k < outlines[i].size(); ++k) {
            const PointD from = outlines[i][k], way = outlines[i][(k + 1) % outlines[i].size()] - from;
            // The step stops short of the next corner, which begins the following side, so no
            // point is doubled. A side of 8 gives 32 points.
            for (double f = 0; f < way.Length(); f += Edge)
                teeth[i].contour.push_back(PointAt(surface, from + way * (f / way.Length())));
        }
    }
    const std::vector<Region> regions = SelectToothRegions(surface, teeth);
    const auto getArea = [&surface](const Region& region) {
        return std::accumulate(region.begin(), region.end(), 0.0, [&surface](double fSum, uint32_t f) {
            return fSum + GetArea(surface.GetTriangle(f));
        });
    };
    // The first outline encloses 64 - 3 * 2 = 58. The notch of 6 is shut in by the second contour
    // and goes to the first tooth; the second keeps its own 7 * 8 = 56.
    EXPECT_NEAR(getArea(regions[0]), 64, 0.1);
    EXPECT_NEAR(getArea(regions[1]), 56, 0.1);
}

TEST(ContourTracingTest, ATunnelBesideTheGumLineDoesNotBelongToTheTooth)
{
    constexpr float Edge = 0.25f;
    constexpr int Columns = 160;
    Surface plate = FlatPlate(Columns, 80, Edge);
    // From within the contour to far behind it.
    const auto openCell = [&plate](int x, int y) {
        const int n = y * Columns + x;
        // The two triangles of the cell are found by their exact corner order, so this depends on
        // how FlatPlate writes its faces.
        std::erase_if(plate.faces, [n](const auto& c) {
            return c == std::array{n, n - Columns, n - 1} ||
                   c == std::array{n - 1, n - Columns, n - Columns - 1};
        });
        return std::array{n, n - Columns, n - Columns - 1, n - 1};
    };
    std::array ring = openCell(50, 36);
    // Joins the open end of the tunnel to the next ring with two triangles on each of its four
    // sides, then makes that ring the open end. Corners are paired by position.
    const auto lengthen = [&](const std::array<int, 4>& next) {
        for (size_t i = 0; i < 4; ++i) {
            const size_t k = (i + 1) % 4;
            plate.faces.push_back({ring[i], ring[k], next[k]});
            plate.faces.push_back({ring[i], next[k], next[i]});
        }
        ring = next;
    };
    // Twenty-one rings from x 13 to 33 run just below the plate. Their points follow those of the
    // grid, so openCell can still find its cells by index.
    for (int x = 13; x < 34; ++x) {
        const auto n = static_cast<int>(plate.points.size());
        for (const Math::Vector& way :
             {Math::Vector(0, 0.1f, 0), {0, -0.1f, 0}, {0, -0.1f, 0.2f}, {0, 0.1f, 0.2f}})
            plate.points.push_back(Math::Point(static_cast<float>(x), 9, -1) + way);
        lengthen({n, n + 1, n + 2, n + 3});
    }
    const auto [a, b, c, d] = openCell(140, 36);
    // The far hole has to be taken in the opposite turning direction. The faces at this end then
    // run along the rim against their neighbours in the plate, as they do at the first hole; a, b,
    // c, d would turn them over.
    lengthen({b, a, d, c});

    const Geometry::MeshArrays arrays = ToArrays(plate);
    const JawSurface surface(arrays.vertices, arrays.faces);
    OutlinedTooth tooth;
    const PointD corners[] = {{5, 5, 0}, {5, 13, 0}, {13, 13, 0}, {13, 5, 0}};
    for (size_t k = 0; k < 4; ++k) {
        const VectorD way = corners[(k + 1) % 4] - corners[k];
        for (double f = 0; f < way.Length(); f += Edge)
            tooth.contour.push_back(PointAt(surface, corners[k] + way * (f / way.Length())));
    }
    const Region region = SelectFacesAboveContour(surface, {&tooth, 1}, 0);
    // The square holds 32 * 32 cells of two faces, 2048 in all, less the two removed for the hole.
    EXPECT_GT(region.size(), 2000);
    // Faces a little way into the tunnel are tolerated, but the region must not come out at x 35
    // and spread over the plate there.
    for (const uint32_t f : region)
        EXPECT_LT(surface.GetTriangle(f)[0].x, 17);
}

TEST(ContourTracingTest, OneFoldOfTheScanDoesNotFlattenTheGrooves)
{
    // A dense plate with a gentle groove across it and, far from that, a single deep pit.
    constexpr int Side = 200;
    Surface plate = FlatPlate(Side, Side, 0.2f);
    // The height falls to 0 at column 100 and rises by 0.01 per column of 0.2 on either side, a
    // slope of 5 percent.
    for (int i = 0; i < Side * Side; ++i)
        plate.points[i].z = static_cast<float>(std::abs(i % Side - 100)) * 0.01f;
    plate.points[30 * Side + 30].z -= 3;
    const Geometry::MeshArrays arrays = ToArrays(plate);
    // This vertex is at the bottom of the groove, about 23 from the pit. Its value has to stay low
    // although the pit is far steeper.
    EXPECT_LT(Geometry::MeasureConcavity(arrays.vertices, arrays.faces)[120 * Side + 100], 0.05);
}

} // namespace
} // namespace Kiru::Contours
