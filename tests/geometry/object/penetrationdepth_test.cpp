/*
 * Measures how far two objects are apart, or how deep they are in each other, along the line
 * between their centres, with and without an OpenGL context. Gaps are positive and overlaps
 * negative.
 */
#include "kiru/geometry/object/penetrationdepth.h"
#include "tests/support/glcanvas.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

using namespace Kiru;
using Mesh::CalculatePenetrationDept;

namespace
{

/// Runs once on the graphics card, once without one.
class PenetrationDepth : public testing::TestWithParam<bool>
{
protected:
    PenetrationDepth()
    {
        // The canvas has to exist before the test body runs, and it stays until the fixture goes.
        if (GetParam())
            canvas = std::make_unique<GLCanvas>();
    }

    std::unique_ptr<GLCanvas> canvas;
};

INSTANTIATE_TEST_SUITE_P(, PenetrationDepth, testing::Bool(),
                         [](const auto& run) { return run.param ? "WithOpenGL" : "WithoutOpenGL"; });

} // namespace

TEST_P(PenetrationDepth, IsMeasuredAlongTheLineOfCentres)
{
    const auto pBall = MakeObject(Fixtures::Sphere({0, 0, 0}, 5, 20000));
    const auto pBox = MakeObject(Fixtures::Box({-5, -5, -5}, {5, 5, 5}));
    const struct {
        const char* name;
        Geometry::GeometryObject* pObject;
        Math::Vector distance;
        // The distance of the centres less 10, the extent of both halves together: balls at (8, 4,
        // -8) are 12 apart, which leaves 2, and at (-6, 3, 6) they are 9 apart, which gives -1.
        double fDepth;
    } cases[] = {
        {"boxes apart", pBox, {10.3f, 0, 0}, 0.3},         {"boxes in each other", pBox, {0, -9.6f, 0}, -0.4},
        {"one above the other", pBox, {0, 0, 10.3f}, 0.3}, {"balls apart", pBall, {8, 4, -8}, 2},
        {"balls in each other", pBall, {-6, 3, 6}, -1},    {"at one place", pBall, {0, 0, 0}, -10},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        // Teeth lie anywhere.
        Math::Matrix first, second;
        first.Translate(-60, 50, 45);
        second.Translate(-60 + c.distance.x, 50 + c.distance.y, 45 + c.distance.z);
        EXPECT_NEAR(CalculatePenetrationDept(c.pObject, first, c.pObject, second), c.fDepth, 0.02);
    }

    // Without matrices as arguments, those of the objects count: 20 - 5 - 5 = 10.
    pBox->parameters.matrix.Translate(20, 0, 0);
    EXPECT_NEAR(CalculatePenetrationDept(pBox, pBall), 10, 0.02);
}

// The guest is 2 wide and passes between the posts, which are 6 apart, so the two would never
// touch along this line. The result is then a very large number and no error, as it is for an
// object without faces.
TEST_P(PenetrationDepth, IsFarWhereNothingLiesBehindTheOther)
{
    const auto pGate = MakeObject(
        Fixtures::Join(Fixtures::Box({-5, 0, 0}, {-3, 2, 2}), Fixtures::Box({3, 0, 0}, {5, 2, 2})));
    const auto pGuest = MakeObject(Fixtures::Box({-1, 5, 0}, {1, 7, 2}));
    EXPECT_GT(CalculatePenetrationDept(pGate, pGuest), 9e5f);
    EXPECT_GT(CalculatePenetrationDept(pGate, Utils::MakeRef<Geometry::GeometryObject>(nullptr)), 9e5f);
}
