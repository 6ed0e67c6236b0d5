/*
 * Checks the planes that a user defines by points: upright ones from a single point and the
 * direction of the case, horizontal ones from three. GetPlane works out the plane from the points,
 * and a zero normal tells that they do not define one yet. Adding and moving points goes through
 * the shared history, and the last test draws into a canvas and reads pixels back.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/customplane.h"
#include "tests/support/glcanvas.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

namespace Kiru::Measurements
{
namespace
{

// Marks a point that is bound to no object, so its coordinates are those of the world.
constexpr uint32_t Free = Geometry::GeometryObjectTypes::NoObject;

struct CustomPlaneTest : testing::Test {
    Geometry::Geometry document{nullptr};

    // The history is one shared instance, and steps left in it would reach the next test. This
    // body runs before the members are destroyed, so document still exists while the steps are
    // dropped.
    ~CustomPlaneTest() override { History::HistoryStack::Instance()->Clear(); }
    Utils::Ref<CustomPlane> MakePlane(uint32_t nKind)
    {
        return Utils::MakeRef<CustomPlane>(&document, L"Plane", Math::GeometryObjectPoint{{1, 2, 3}, Free},
                                           nKind);
    }
};

void ExpectPlane(const CustomPlane& plane, const Math::Vector& normal, const Math::Point& through)
{
    Math::Plane found;
    plane.GetPlane(found);
    // The normal may look either way, hence the absolute value.
    EXPECT_NEAR(std::abs(found.vNormal.Dot(normal)), 1, 1e-5);
    EXPECT_NEAR(found.SignedDistance(through), 0, 1e-5);
}

TEST_F(CustomPlaneTest, UprightPlanesTurnWithTheCase)
{
    document.parameters.documentMatrix.Translate(50, 60, 70);
    for (const float angle : {0.0f, 30.0f}) {
        // The angles add up in the document matrix, 0 and then 30, so turn agrees with it in both
        // rounds. The shift by (50, 60, 70) must not carry the planes away from their point.
        document.parameters.documentMatrix.RotateZ(angle);
        Math::Matrix turn;
        turn.RotateZ(angle);
        ExpectPlane(*MakePlane(CustomPlane::Sagittal), Math::Vector(1, 0, 0) * turn, {1, 2, 3});
        ExpectPlane(*MakePlane(CustomPlane::Frontal), Math::Vector(0, 1, 0) * turn, {1, 2, 3});
    }
    // One point completes an upright plane, and a refused point leaves no step in the history.
    EXPECT_FALSE(MakePlane(CustomPlane::Sagittal)->AddPoint({{0, 0, 0}, Free}, nullptr));
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
}

TEST_F(CustomPlaneTest, AHorizontalPlaneCollectsThreePoints)
{
    // The last lies on an object that moves.
    const Geometry::GeometryObjectRef pObject = MakeObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}), &document);
    pObject->SetType(0);
    pObject->parameters.matrix.Translate(0, 0, 1);
    document.AddObject(pObject);
    const auto pPlane = MakePlane(CustomPlane::Horizontal);
    EXPECT_TRUE(pPlane->AddPoint({{5, 2, 3}, Free}, nullptr));
    Math::Plane plane;
    EXPECT_EQ(pPlane->GetPlane(plane).vNormal, Math::Vector());
    // The object was raised by 1, so its point (1, 7, 2) lies at (1, 7, 3) in the world, level
    // with the other two.
    EXPECT_TRUE(pPlane->AddPoint({{1, 7, 2}, 0}, nullptr));
    EXPECT_FALSE(pPlane->AddPoint({{1, 7, 9}, Free}, nullptr));
    ExpectPlane(*pPlane, {0, 0, 1}, {0, 0, 3});

    History::HistoryStack::Instance()->Undo();
    // Resetting plane first keeps a normal from an earlier call out of the result.
    EXPECT_EQ(pPlane->GetPlane(plane = {}).vNormal, Math::Vector());
    History::HistoryStack::Instance()->Redo();
    ExpectPlane(*pPlane, {0, 0, 1}, {0, 0, 3});

    // On one line there are many planes.
    pPlane->SetPoint(2, {{9, 2, 3}, Free}, true);
    EXPECT_EQ(pPlane->GetPlane(plane = {}).vNormal, Math::Vector());
}

TEST_F(CustomPlaneTest, PointsArePickedOnTheScreen)
{
    const auto pPlane = MakePlane(CustomPlane::Sagittal);
    Math::Matrix view;
    view.Scale(0.1f, 0.1f, 0.1f);
    // On the screen the point is at (0.1, 0.2), and it is caught at a distance of 0.009 but not of
    // 0.011.
    EXPECT_EQ(pPlane->Pick(0.1f, 0.209f, view, true), 0u);
    EXPECT_EQ(pPlane->Pick(0.1f, 0.211f, view, true), NoPoint);
    pPlane->SetPointNoHistory(0, {{4, 4, 4}, Free});
    // One Undo brings back the place from before the pick and leaves nothing more to undo: pick
    // and move count as one step, and the pick that missed adds none.
    History::HistoryStack::Instance()->Undo();
    EXPECT_EQ(pPlane->data.points[0].ptPosition, Math::Point(1, 2, 3));
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
    pPlane->SetVisible(false);
    EXPECT_EQ(pPlane->Pick(0.1f, 0.2f, view, true), NoPoint);
}

/// A case off the origin, seen from above.
TEST_F(CustomPlaneTest, IsDrawnAsLargeAsTheCase)
{
    const Geometry::GeometryObjectRef pObject =
        MakeObject(Fixtures::Box({100, 100, 0}, {150, 150, 50}), &document);
    document.AddObject(pObject);
    GLCanvas canvas;
    canvas.makeCurrent();
    glMatrixMode(GL_PROJECTION);
    glLoadIdentity();
    glOrtho(75, 175, 75, 175, -100, 100);
    glMatrixMode(GL_MODELVIEW);
    glLoadIdentity();
    // Lighting would alter the plain red that the pixels are tested for.
    glDisable(GL_LIGHTING);
    const auto draw = [&](const CustomPlane& plane) {
        glClearColor(0, 0, 0, 1);
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
        plane.Draw();
    };
    CustomPlane plane(&document, {Math::Point(110, 110, 20), {120, 110, 20}, {110, 120, 20}});
    plane.drawColour = {1, 0, 0, 1};
    draw(plane);
    // 20% larger than the box, which is half as wide as the picture.
    EXPECT_EQ(canvas.GetPixel(50, 50).red(), 255);
    EXPECT_EQ(canvas.GetPixel(22, 78).red(), 255);
    EXPECT_EQ(canvas.GetPixel(17, 50).red(), 0);
    EXPECT_EQ(canvas.GetPixel(50, 83).red(), 0);

    // Two of the points coincide, which leaves no plane, so the picture has to stay black.
    CustomPlane line(&document, {Math::Point(10, 10, 20), {10, 10, 20}, {10, 12, 20}});
    line.drawColour = {1, 0, 0, 1};
    draw(line);
    EXPECT_EQ(canvas.GetPixel(50, 50).red(), 0);
}

} // namespace
} // namespace Kiru::Measurements
