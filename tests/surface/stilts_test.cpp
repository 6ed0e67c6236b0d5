/*
 * Checks StandsOnStilts on box models that are built in code, each of them tried as a lower and as
 * an upper one. The models without legs, and one with four feet in a corner, must give false. A
 * field of 36 legs must give true, with or without a plate beneath it. The legs reach a little
 * into the base instead of merely touching it.
 */
#include "kiru/surface/stilts.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

namespace Kiru::Geometry
{
namespace
{

using Fixtures::Box;
using Fixtures::Join;
using Fixtures::Surface;

// Legs stand 8 mm apart from -20 on: 6 rows give 36 legs up to 20, while 2 rows give 4, at -20 and
// -12.
Surface AddLegs(Surface model, int nRows)
{
    for (int i = 0; i < nRows * nRows; ++i) {
        const auto x = static_cast<float>(i % nRows * 8 - 20), y = static_cast<float>(i / nRows * 8 - 20);
        model = Join(model, Box({x, y, -6}, {x + 1, y + 1, 0.4f}));
    }
    return model;
}

TEST(Stilts, AreToldFromFeetFromASlantedBaseAndFromAModelWithoutAFloor)
{
    const Surface base = Box({-25, -25, 0}, {25, 25, 12});
    Surface slanted = base;
    // The floor then runs from z = -5 at x = -25 to z = 5 at x = 25, while the top stays flat.
    for (Math::Point& p : slanted.points)
        p.z += p.z < 1 ? 0.2f * p.x : 0;
    Surface bottomless = Box({-25, -25, 0}, {25, -22, 12});
    for (const Surface& wall : {Box({-25, 22, 0}, {25, 25, 12}), Box({-25, -23, 0}, {-22, 23, 12}),
                                Box({22, -23, 0}, {25, 23, 12}), Box({-24, -24, 9}, {24, 24, 11})})
        bottomless = Join(bottomless, wall);
    // Its teeth lean out over the plate.
    Surface onRoughPlate = Join(Box({-20, -20, -1}, {20, 20, 9}), Box({-30, -30, -3}, {30, 30, -0.05f}));
    for (const float x : {-25.0f, 19.0f})
        onRoughPlate = Join(onRoughPlate, Box({x, -25, 5}, {x + 6, 25, 12}));
    for (int i = 0; i < 8; ++i) {
        const float x = 7 * static_cast<float>(i) - 28;
        onRoughPlate = Join(onRoughPlate, Box({-24, x, -1}, {-22, x + 2, 0.05f}));
    }
    for (const auto& [name, solid, bStilts] :
         {std::tuple("a base", base, false),
          {"slanted", slanted, false},
          {"bottomless", bottomless, false},
          {"on a rough plate", onRoughPlate, false},
          {"on feet", AddLegs(base, 2), false},
          {"on legs", AddLegs(base, 6), true},
          {"on a plate", Join(AddLegs(base, 6), Box({-30, -30, -7}, {30, 30, -5.5f})), true}}) {
        for (const bool bUpper : {false, true}) {
            Surface turned = solid;
            // This is half a turn about the y axis and not a mirror image in z, so the faces keep
            // their winding.
            for (Math::Point& p : turned.points)
                p = bUpper ? Math::Point(-p.x, p.y, -p.z) : p;
            const GeometryObjectRef pModel = MakeObject(turned);
            EXPECT_EQ(StandsOnStilts(pModel->vecVertices, pModel->vecFaces, pModel->boundBox, bUpper),
                      bStilts)
                << name << (bUpper ? ", upper" : ", lower");
        }
    }
}

} // namespace
} // namespace Kiru::Geometry
