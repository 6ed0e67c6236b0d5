/*
 * Checks the geometry and the editing of a tracing without a picture or a view. The fixture builds
 * four landmarks and two lines in the plane x = 0, and tests add constructed points, contours or
 * highlights to them. References are ids that start at 1, while the editing calls take indexes
 * that start at 0. Edits that ask for an undo step go to a history shared by the whole process,
 * which the fixture empties at the end.
 */
#include "kiru/cephalometry/cephalometry.h"
#include "kiru/cephalometry/highlightfigure.h"
#include "kiru/history/historystack.h"

#include <gtest/gtest.h>

namespace Kiru::Cephalometry
{
namespace
{

using Math::Point;

// Takes y and z, with x fixed at 0, and allows a thousandth. A landmark without a position reads
// as the origin, so expecting 0, 0 is also how a missing one is checked. More text can be streamed
// after it.
#define EXPECT_AT(point, ...)                                                                                \
    EXPECT_LT((point).Distance(Point(0, __VA_ARGS__)), 1e-3f) << (point).y << ", " << (point).z

/// The landmarks 1 to 4 at (0, 0), (10, 0), (14, 8) and (14, 3); the lines 1 and 2 through each pair.
class BuiltTracing : public testing::Test
{
protected:
    BuiltTracing()
    {
        for (const Point& at : {Point(0, 0, 0), Point(0, 10, 0), Point(0, 14, 8), Point(0, 14, 3)}) {
            Add(CephalometryPoint::ByUser, -1, -1);
            // The position is set by index, one less than the id just given. The final false keeps
            // the building out of the undo history.
            tracing.SetPointPosition(static_cast<int>(tracing.points.size()) - 1, at, nullptr, false);
        }
        AddLine(1, 2);
        AddLine(3, 4);
    }
    // The history is a single shared object, so steps left in it would be undone by the next test.
    ~BuiltTracing() override { history.Clear(); }

    // Returns the new id for use as a reference. The angle of 90 matters to rotated points; -1
    // stands for no reference.
    int Add(uint32_t nConstruction, int nFirst, int nSecond)
    {
        CephalometryPoint& point = tracing.points.emplace_back();
        point.nConstruction = nConstruction;
        point.nFirstRef = nFirst;
        point.nSecondRef = nSecond;
        point.fAngle = 90;
        return point.nId = static_cast<int>(tracing.points.size());
    }
    int AddLine(int nFirst, int nSecond, uint32_t nKind = CephalometryLine::Through)
    {
        CephalometryLine& line = tracing.lines.emplace_back();
        line.nFirstPoint = nFirst;
        line.nSecondPoint = nSecond;
        line.nKind = nKind;
        return line.nId = static_cast<int>(tracing.lines.size());
    }

    std::shared_ptr<Cephalometry> pTracing = std::make_shared<Cephalometry>(nullptr);
    Cephalometry& tracing = *pTracing;
    History::HistoryStack& history = *History::HistoryStack::Instance();
};

TEST_F(BuiltTracing, ConstructedLandmarksStayInThePicture)
{
    using P = CephalometryPoint;
    // The rows are evaluated from top to bottom, so the first makes landmark 5, which a later
    // midpoint uses: (12, 4) and (10, 0) give (11, 2). The rotated one turns landmark 3 about
    // landmark 4, and the offset (0, 5) becomes (-5, 0), hence (9, 3). The last three have no
    // answer: a line crossed with itself, a line that does not exist and a landmark that does not
    // exist.
    const std::pair<int, Point> cases[] = {
        {Add(P::Midpoint, 2, 3), {0, 12, 4}},
        {Add(P::Projection, 1, 3), {0, 14, 0}},
        {Add(P::Projection, AddLine(1, 2, CephalometryLine::AcrossFirst), 3), {0, 0, 8}},
        {Add(P::Projection, AddLine(1, 2, CephalometryLine::AcrossSecond), 3), {0, 10, 8}},
        {Add(P::Projection, AddLine(2, -1, CephalometryLine::AlongZ), 4), {0, 10, 3}},
        {Add(P::Projection, AddLine(3, -1, CephalometryLine::AlongY), 2), {0, 10, 8}},
        {Add(P::Intersection, 1, 2), {0, 14, 0}},
        {Add(P::Rotated, 3, 4), {0, 9, 3}},
        {Add(P::Midpoint, 5, 2), {0, 11, 2}},
        {Add(P::Intersection, 2, AddLine(4, 3)), {}},
        {Add(P::Projection, 99, 3), {}},
        {99, {}},
    };
    for (const auto& [nId, at] : cases)
        EXPECT_AT(tracing.GetPointPosition(nId), at.y, at.z) << " of " << nId;
}

TEST_F(BuiltTracing, ReferencesThatNeverEndGiveNoPosition)
{
    // This refers to landmark 6 before it exists, and 6 then refers back to 5, which closes the
    // circle.
    Add(CephalometryPoint::Midpoint, 6, 3);
    Add(CephalometryPoint::Midpoint, 5, 3);
    EXPECT_AT(tracing.GetPointPosition(5), 0, 0);
    EXPECT_AT(tracing.GetPointPosition(6), 0, 0);

    // Each asks twice for the one before it.
    int nLast = 3;
    // Worked out naively, fifty links that each ask twice would need 2^50 steps, so the test ends
    // in reasonable time only if results are kept or shared.
    for (int i = 0; i < 50; ++i)
        nLast = Add(CephalometryPoint::Midpoint, nLast, nLast);
    EXPECT_AT(tracing.GetPointPosition(nLast), 14, 8);
    for (int i = 0; i < 1000; ++i)
        nLast = Add(CephalometryPoint::Midpoint, nLast, nLast);
    // A chain that is far too long has to yield nothing instead of exhausting the stack.
    EXPECT_FALSE(tracing.FindPosition(tracing.points.back()));
}

TEST_F(BuiltTracing, OnlyTheMarkedEndReachesTheBorder)
{
    // The picture reaches from -50 to 50 in y and from -20 to 30 in z. From (10, 0) through (14,
    // 8) the line rises 2 for each 1, so it meets z = 30 at y = 25, while the unmarked end stays
    // at its landmark.
    const std::array<Point, 4> corners{{{0, 50, 30}, {0, -50, 30}, {0, 50, -20}, {0, -50, -20}}};
    CephalometryLine& line = tracing.lines[AddLine(2, 3) - 1];
    line.bExtendSecond = true;
    EXPECT_AT(tracing.GetExtendedEnds(line, corners)[0], 10, 0);
    EXPECT_AT(tracing.GetExtendedEnds(line, corners)[1], 25, 30);
    tracing.lines[0].bExtendFirst = true;
    EXPECT_AT(tracing.GetExtendedEnds(tracing.lines[0], corners)[0], -50, 0);
}

TEST_F(BuiltTracing, TheWalkPassesWhatIsPlacedOrConstructed)
{
    Add(CephalometryPoint::Midpoint, 1, 2);
    // Selecting a landmark makes it wait for a position again. Indexes 2 and 0 are now open, so
    // after 0 is placed the walk passes 1 and stops at 2.
    tracing.SetCurrentPoint(2, nullptr, true);
    tracing.SetCurrentPoint(0, nullptr, true);
    tracing.SetPointPosition(0, {}, nullptr, true);
    tracing.GoToNextPoint(nullptr, true);
    EXPECT_EQ(tracing.GetCurrentPointIndex(), 2);
    EXPECT_FALSE(tracing.AreAllPointsPlaced());
    tracing.SetPointPosition(2, {}, nullptr, true);
    tracing.GoToNextPoint(nullptr, true);
    // The walk passes index 3, which is placed, and index 4, which is constructed and becomes
    // placed on the way. Index 5, one past the last, means that nothing is left.
    EXPECT_EQ(tracing.GetCurrentPointIndex(), 5);
    EXPECT_TRUE(tracing.points[4].bPlaced && tracing.AreAllPointsPlaced());

    // Takes back the last walk, including the mark it set on the constructed landmark.
    history.Undo();
    EXPECT_EQ(tracing.GetCurrentPointIndex(), 2);
    EXPECT_FALSE(tracing.points[4].bPlaced);
    // Indexes outside are brought to the nearest limit: -1 for none, or the number of landmarks
    // for the end.
    for (const auto& [nIndex, nCurrent] : {std::pair(-7, -1), {9, 5}}) {
        tracing.SetCurrentPoint(nIndex, nullptr, false);
        EXPECT_EQ(tracing.GetCurrentPointIndex(), nCurrent);
    }
}

TEST_F(BuiltTracing, RemovingAContourKeepsTheCurrentOne)
{
    for (float y : {0.f, 10.f, 20.f})
        tracing.AddSoftTissuePoint({0, y, 0}, true);
    // At a distance of 0.6 with a radius of 0.5 nothing is hit; 0.4 below removes the first
    // contour.
    tracing.RemoveSoftTissue({0, 0.6f, 0}, 0.5f, true);
    EXPECT_EQ(tracing.softTissues.size(), 3u);
    tracing.RemoveSoftTissue({0, 0.4f, 0}, 0.5f, true);
    ASSERT_EQ(tracing.softTissues.size(), 2u);
    // The third contour was current and still is; its index moves from 2 to 1 because one before
    // it has gone.
    EXPECT_EQ(tracing.flags.nCurrentSoftTissue, 1);

    tracing.TransformCurrentSoftTissue(GetTurnAround({}, 90), SoftTissueContour::Turning, false);
    // The contour has been turned by 90 degrees, yet a new point must appear where it was set, so
    // it has to be stored in the contour's own unturned frame.
    tracing.AddSoftTissuePoint({0, 3, 4}, false);
    EXPECT_AT(tracing.softTissues[1].GetPoint(0), 0, 20);
    EXPECT_AT(tracing.softTissues[1].GetPoint(1), 3, 4);
    // No contour and no point has index 2 here, so the move is refused and leaves no undo step.
    EXPECT_FALSE(tracing.MoveSoftTissuePoint({}, 1, 2, true));
    // The two steps are the added point and the removal; the turn was made without one.
    history.Undo();
    history.Undo();
    EXPECT_EQ(tracing.softTissues.size(), 3u);
    EXPECT_EQ(tracing.flags.nCurrentSoftTissue, 2);
}

TEST_F(BuiltTracing, AHighlightShowsWhatIsMeasured)
{
    const auto show = [&](int nKind, std::array<int, 4> references) {
        tracing.highlight = {nKind, references};
        return GetHighlightFigure(tracing);
    };
    const struct {
        int nKind;
        std::array<int, 4> references;
        float fLength;
        size_t nConstructionLines;
    } cases[] = {{1, {3, 4}, 5, 0},        {2, {3, 1}, 8, 1},        {11, {4, 1}, 3, 1},
                 {3, {1, 2}, 3, 0},        {6, {1, 3, 2}, 8, 2},     {9, {1, 2, 3, 4}, 4, 2},
                 {8, {1, 2, 3, 4}, 10, 0}, {12, {1, 2, 3, 4}, 10, 1}};
    for (const auto& row : cases) {
        const HighlightFigure figure = show(row.nKind, row.references);
        ASSERT_EQ(figure.measured.size(), 1u) << row.nKind;
        EXPECT_NEAR(figure.measured[0][0].Distance(figure.measured[0][1]), row.fLength, 1e-4) << row.nKind;
        EXPECT_EQ(figure.construction.size(), row.nConstructionLines) << row.nKind;
    }
    // The middle of the arc shows to which side it bows. The checked access throws if there is no
    // arc.
    const auto getMiddle = [](const HighlightFigure& figure) { return figure.arc.at(figure.arc.size() / 2); };
    EXPECT_GT(getMiddle(show(4, {1, 2, 3})).z, 5);
    EXPECT_LT(getMiddle(show(10, {1, 2, 3})).z, -5);
    // The lines meet at (14, 0), outside both drawn stretches, and the fan opens from there.
    EXPECT_AT(show(5, {1, 2}).fanCentre.value(), 14, 0);
    EXPECT_TRUE(show(2, {3, 99}).measured.empty());
    EXPECT_TRUE(show(7, {1, 2}).measured.empty());
}

} // namespace
} // namespace Kiru::Cephalometry
