/*
 * Covers points set on a surface and what is computed from them: section lines, the plane of a
 * jaw, contour previews and, apart from these, the colouring of curved vertices. Cut hands
 * FindSectionLoop a mesh, a list of faces, a plane and a point, and gets one closed line or none.
 * The later tests go through GeometryObject, whose point lists feed the plane and the preview. The
 * preview also depends on the installed hooks, and Undo runs through one shared history, so the
 * tests that use these reset them.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/pointtopointmeasurement.h"
#include "kiru/mesh/mesh.h"
#include "kiru/surface/cutting/sectionloop.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"

#include <gmock/gmock.h>

#include <numbers>
#include <numeric>

using namespace Kiru;
using namespace Kiru::Geometry;
using History::HistoryStack;
using Math::GeometryObjectPoint;
using Math::Plane;
using Math::Point;
using testing::Each;
using testing::IsEmpty;
using testing::SizeIs;

namespace
{

Plane Level(float z)
{
    Plane plane;
    plane.SetFromPointAndNormal({0, 0, z}, {0, 0, 1});
    return plane;
}

std::vector<Point> Cut(const Fixtures::Surface& surface, const Plane& plane, const Point& nearest,
                       uint32_t nFirstFace = 0)
{
    const auto pObject = MakeObject(surface);
    // Lists faces by index, from nFirstFace to the last. nFirstFace mustn't exceed the face count,
    // as the difference is unsigned.
    std::vector<uint32_t> region(pObject->GetFaceCount() - nFirstFace);
    std::iota(region.begin(), region.end(), nFirstFace);
    return FindSectionLoop(pObject->vecVertices, pObject->vecFaces, region, plane, nearest);
}

/// The angle through which the line turns about the z axis, in whole turns.
double CountTurns(const std::vector<Point>& line)
{
    // atan2 of cross and dot product is the signed angle between neighbours, and the modulo joins
    // the last point to the first. A square around the axis gives 4 * 90 degrees, one turn; the
    // sign only tells the direction, so callers drop it.
    double dAngle = 0;
    for (size_t i = 0; i < line.size(); ++i) {
        const Point &a = line[i], &b = line[(i + 1) % line.size()];
        dAngle += std::atan2(a.x * b.y - a.y * b.x, a.x * b.x + a.y * b.y);
    }
    return dAngle / (2 * std::numbers::pi);
}

} // namespace

TEST(SectionLoop, GoesAroundWhatThePlaneCuts)
{
    const Fixtures::Surface cone = Fixtures::OpenCone();
    const std::vector<Point> line = Cut(cone, Level(4), {0, 0, 0});
    ASSERT_GE(line.size(), 24u);
    EXPECT_NEAR(std::abs(CountTurns(line)), 1, 1e-3);
    for (const Point& p : line) {
        EXPECT_NEAR(p.z, 4, 1e-5f);
        EXPECT_NEAR(std::hypot(p.x, p.y), 3, 0.05);
    }
    EXPECT_THAT(Cut(cone, Level(11), {0, 0, 0}), IsEmpty()) << "above it";
    // Without the first three faces the ring has a gap, and a line that can't close is dropped
    // altogether, not returned in part.
    EXPECT_THAT(Cut(cone, Level(4), {0, 0, 0}, 3), IsEmpty()) << "the line leaves the region";
    Plane upright;
    upright.SetFromPointAndNormal({0, 0, 0}, {1, 0, 0});
    EXPECT_THAT(Cut(cone, upright, {0, 0, 0}), IsEmpty()) << "the line ends at the open border";
}

TEST(SectionLoop, StaysOnEdgesThatLieAlmostInThePlane)
{
    // The upper face is a hair above the plane on one side and below it on the other.
    const Fixtures::Surface box = Fixtures::Box({-1, -1, -1}, {1, 1, 1});
    Plane plane;
    // The plane stands at z = 1 - 1e-7 x, so the upper corners at x = 1 lie above it and those at
    // x = -1 below. They are about 1.41 from the middle of the face, which the limit of 1.5 just
    // admits.
    plane.SetFromPointAndNormal({0, 0, 1}, {1e-7f, 0, 1});
    for (const Point& p : Cut(box, plane, {0, 0, 0}))
        EXPECT_LE(p.Distance({0, 0, 1}), 1.5f);
    // Vertices in the plane count as above it.
    const std::vector<Point> base = Cut(box, Level(1), {0, 0, 0});
    EXPECT_NEAR(std::abs(CountTurns(base)), 1, 1e-3);
    // Here the lower corners count as above as well, so no edge is crossed.
    EXPECT_THAT(Cut(box, Level(-1), {0, 0, 0}), IsEmpty());
}

TEST(SectionLoop, OfSeveralLinesTheNearestIsTaken)
{
    const auto boxes = Fixtures::Join(Fixtures::Box({4, 0, 20000}, {6, 2, 20002}),
                                      Fixtures::Box({-6, 0, 20000}, {-4, 2, 20002}));
    const auto isRight = [](const std::vector<Point>& line) { return !line.empty() && line[0].x > 0; };
    // From x = 1 the right box begins 3 away and the left one 5. Near 20000 neighbouring floats
    // are already about 0.002 apart.
    EXPECT_TRUE(isRight(Cut(boxes, Level(20001), {1, 0, 20001})));
    EXPECT_FALSE(isRight(Cut(boxes, Level(20001), {-1, 0, 20001})));
    // At the same distance, that which reaches further to the front.
    const auto shifted =
        Fixtures::Join(Fixtures::Box({-6, -2, 0}, {-4, 2, 2}), Fixtures::Box({4, -3, 0}, {6, 2, 2}));
    // Both boxes are 4 away from the point; the right one reaches y = -3 and the left one -2, so
    // the front is where y is smaller.
    EXPECT_TRUE(isRight(Cut(shifted, Level(1), {0, 2, 1})));
}

TEST(SurfacePoints, ThreeOnAJawGiveAPlane)
{
    const auto pObject = MakeObject(Fixtures::Sphere({0, 0, 0}, 3, 200));
    const auto isInside = [&](uint32_t f) {
        const auto& [a, b, c] = pObject->vecFaces[f].nVertices;
        const Point centre = (pObject->vecVertices[a].ptPosition + pObject->vecVertices[b].ptPosition +
                              pObject->vecVertices[c].ptPosition) /
                             3;
        return std::abs(pObject->jawPlanes[1].SignedDistance(centre)) < 1e-5;
    };
    // The positions are left at the origin, so the plane has to come from the faces: the centres
    // of 10, 70 and 130 lie in it. 9999 is beyond the last face and is dropped.
    for (uint32_t f : {10u, 9999u, 70u, 130u, 150u})
        pObject->AddJawModelPoint({{}, 0, f}, 1);
    EXPECT_THAT(pObject->parameters.jawModelPoints[1], SizeIs(4)) << "one face doesn't exist";
    EXPECT_TRUE(isInside(10) && isInside(70) && isInside(130));
    EXPECT_FALSE(isInside(150)) << "the fourth one changes nothing";
    pObject->AddJawModelPoint({}, 3);
    EXPECT_THAT(pObject->parameters.jawModelPoints[0], IsEmpty());
    pObject->ClearJawModelPoints();
    EXPECT_THAT(pObject->parameters.jawModelPoints, Each(IsEmpty()));
}

TEST(SurfacePoints, TheFourthObjectPointBeginsAnew)
{
    HistoryStack::Instance()->Clear();
    const auto pObject = MakeObject(Fixtures::Box({0, 0, 0}, {3, 3, 3}));
    const auto& points = pObject->parameters.objectPoints;
    for (int i = 0; i < 4; ++i)
        pObject->AddObjectPoint({{float(i), 0, 0}, 0, 0}, i == 3);
    ASSERT_THAT(points, SizeIs(1));
    EXPECT_EQ(points[0].ptPosition.x, 3);
    // The list holds one point now; indices outside it change nothing.
    pObject->SetObjectPoint(1, {});
    pObject->SetObjectPoint(-1, {});
    EXPECT_EQ(points[0].ptPosition.x, 3);
    pObject->SetObjectPoint(0, {{5, 0, 0}, 0, 0});
    EXPECT_EQ(points[0].ptPosition.x, 5);
    // Moving the point to 5 was no step of its own: one Undo goes back past it and the fourth
    // point to the first three.
    HistoryStack::Instance()->Undo();
    EXPECT_THAT(points, SizeIs(3));
    HistoryStack::Instance()->Clear();
}

// Installed for as long as it lives; bShown switches category 5 on. Where a test has a document,
// that is declared before the hooks, so the history is emptied while the document still exists.
struct PreviewHooks : ApplicationHooks {
    PreviewHooks() { Install(this); }
    ~PreviewHooks() override
    {
        Install(nullptr);
        HistoryStack::Instance()->Clear();
    }
    bool IsVisible(int nCategory) const override { return nCategory == 5 && bShown; }

    bool bShown = false;
};

TEST(SurfacePoints, AContourIsPreviewedWhereThatIsShown)
{
    PreviewHooks hooks;
    // The plane through the first two points is upright.
    const auto pTooth = MakeObject(Fixtures::Sphere({0, 0, 0}, 4, 2000));
    pTooth->AddContourPoint({{4, 0, 0}, 0, 0}, false);
    pTooth->AddContourPoint({{-4, 0, 0}, 0, 0}, false);
    EXPECT_THAT(pTooth->contourPreview, IsEmpty());
    EXPECT_GT(pTooth->parameters.contourPath.size(), 10u);

    hooks.bShown = true;
    pTooth->SetContourPoint(0, {{4, 0, 1}, 0, 0});
    ASSERT_GT(pTooth->contourPreview.size(), 20u);
    for (const Point& p : pTooth->contourPreview) {
        EXPECT_NEAR(p.y, 0, 1e-5f);
        EXPECT_NEAR(p.Length(), 4, 0.05);
    }
    pTooth->AddContourPoint({{0, 4, 0}, 0, 0}, false);
    EXPECT_GT(pTooth->contourPreview.size(), 20u);
    const std::vector<Point> ofThree = pTooth->contourPreview;
    // The first three points fix the plane; a fourth leaves the preview as it was.
    pTooth->AddContourPoint({{0, 0, 4}, 0, 0}, false);
    EXPECT_EQ(pTooth->contourPreview, ofThree);
    pTooth->ClearContour();
    EXPECT_THAT(pTooth->contourPreview, IsEmpty());
}

TEST(SurfacePoints, OnePointCutsAcrossTheNearestToothAndThePreviewFollowsUndo)
{
    constexpr uint32_t Lower = 0x10000;
    Kiru::Geometry::Geometry document(nullptr);
    PreviewHooks hooks;
    hooks.bShown = true;
    HistoryStack& history = *HistoryStack::Instance();
    GeometryObject& jaw = *Fixtures::AddSurface(document, Fixtures::Sphere({0, 0, 0}, 4, 2000), Lower);
    // Points and preview are both in the jaw's own coordinates, so this turn mustn't show in the
    // results.
    jaw.parameters.matrix.RotateZ(30);
    const auto liesAt = [&jaw](float Point::*pAxis, float fPlace) {
        const auto isThere = [&](const Point& p) { return std::abs(p.*pAxis - fPlace) < 1e-3f; };
        // all_of is true for an empty list, hence the check of the size.
        return jaw.contourPreview.size() > 20 && std::ranges::all_of(jaw.contourPreview, isThere);
    };
    const GeometryObjectPoint first{{1, 2, 3.3f}, Lower, 0};
    jaw.AddContourPoint(first, false);
    EXPECT_THAT(jaw.contourPreview, IsEmpty()) << "no tooth is measured";

    // Teeth 31 and 46.
    document.GetMeasurements().GetDistance(16)->SetPoints({{-8, 0, 0}, Lower, 0}, {{-3, 0, 0}, Lower, 0});
    document.GetMeasurements().GetDistance(29)->SetPoints({{1, 30, 3}, Lower, 0}, {{1, 3, 3}, Lower, 0});
    // Setting the same point again computes the preview anew, now that teeth are measured.
    jaw.SetContourPoint(0, first);
    EXPECT_TRUE(liesAt(&Point::y, 2));

    history.Clear();
    jaw.ClearContour();
    jaw.AddContourPoint(first, false);
    jaw.AddContourPoint({{1, -2, 3.3f}, Lower, 0}, false);
    EXPECT_TRUE(liesAt(&Point::x, 1));
    history.Undo();
    EXPECT_TRUE(liesAt(&Point::y, 2));
    history.Undo();
    EXPECT_THAT(jaw.contourPreview, IsEmpty());
    history.Redo();
    EXPECT_TRUE(liesAt(&Point::y, 2));
}

TEST(CurvedVertices, TurnRed)
{
    const auto countRed = [](const Fixtures::Surface& surface, float fThreshold, float fRings) {
        const auto pObject = MakeObject(surface);
        pObject->ColorCurvedVertices(fThreshold, fRings);
        return std::count_if(pObject->vecVertices.begin(), pObject->vecVertices.end(),
                             [](const Vertex& vertex) { return vertex.colour == Colour(1, 0, 0, 1); });
    };
    // A flat neighbourhood of n vertices comes to 1.557 n.
    const Fixtures::Surface square{{{0, 0, 0}, {1, 0, 0}, {1, 1, 0}, {0, 1, 0}}, {{0, 1, 2}, {0, 2, 3}}};
    EXPECT_EQ(countRed(square, 0, 1), 0);
    // Vertices below the threshold turn red. The two on the diagonal have four vertices around
    // them, 4 * 1.557 = 6.2, the other two have three, 4.7, and 5 lies between.
    EXPECT_EQ(countRed(square, 5, 1), 2) << "with three vertices around them, themselves included";
    EXPECT_EQ(countRed(square, 100, 1), 4);
    EXPECT_EQ(countRed(Fixtures::Box({0, 0, 0}, {1, 1, 1}), 5, 1), 8);
}
