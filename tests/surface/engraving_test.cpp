/*
 * Checks that EngraveFlatSide cuts a letter into the top of a cube of 10, or raises it there, and
 * that it refuses letters that reach past the edge or through the solid. A refused model must
 * still be closed and keep its volume of 1000.
 */
#include "kiru/surface/cutting/engraving.h"
#include "tests/support/fixtures/surfaces.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

namespace Kiru::Geometry
{
namespace
{

using Fixtures::Box;

TEST(EngraveFlatSide, LettersChangeTheSideAroundThemAndNothingWhereItEnds)
{
    struct Case {
        const char* title;
        Fixtures::Surface letter;
        bool bSubtract;
        /// Of the solid; nothing where it can't be done so.
        double fVolume;
    };
    // Half of the first letter's depth, from 9 to 11, lies inside the cube and half outside: 2 * 6
    // * 1 = 12 either way.
    const Case cases[] = {
        {"engraved", Box({2, 2, 9}, {4, 8, 11}), true, 1000 - 12},
        {"raised", Box({2, 2, 9}, {4, 8, 11}), false, 1000 + 12},
        {"over the edge", Box({8, 2, 9}, {12, 8, 11}), true, 0},
        {"through the solid", Box({2, 2, -1}, {4, 8, 11}), true, 0},
    };
    for (const auto& [title, letter, bSubtract, fVolume] : cases) {
        const GeometryObjectRef pModel = MakeObject(Box({0, 0, 0}, {10, 10, 10})),
                                pLetter = MakeObject(letter);
        const bool bDone = EngraveFlatSide(pModel->vecVertices, pModel->vecFaces, pLetter->vecVertices,
                                           pLetter->vecFaces, bSubtract);
        EXPECT_EQ(bDone, fVolume > 0) << title;
        const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pModel));
        EXPECT_TRUE(facts.IsSolid()) << title;
        // Examine counts the volume of these solids as negative, hence the sign.
        EXPECT_NEAR(-facts.fVolume, bDone ? fVolume : 1000, 0.01) << title;
    }
}

} // namespace
} // namespace Kiru::Geometry
