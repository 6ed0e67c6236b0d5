/*
 * Checks which colour warns of a tooth's movement, from a table of tooth numbers and amounts. The
 * turn and the move are handed over directly, while the shift goes in through the tooth's own
 * matrix.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/movementcolour.h"
#include "kiru/geometry/document/geometry.h"
#include "tests/support/fixtures/teethstudy.h"

#include <gtest/gtest.h>

using namespace Kiru;

TEST(MovementColour, EachKindOfToothHasItsLimits)
{
    constexpr Geometry::Colour Plain{0, 0, 1, 1}, Yellow{1, 1, 0, 1}, Red{1, 0, 0, 1};
    // Rows for one tooth lie on either side of a limit: 12 is Yellow at a turn of 39 and Red at
    // 40, where 42 is still Yellow.
    const struct {
        int nNumber;
        float fTurn, fMove, fShift;
        Geometry::Colour colour;
    } cases[] = {{21, 39, 1.9f, 2.4f, Plain}, {12, 39, 0, 0, Yellow},  {12, 40, 0, 0, Red},
                 {42, 40, 0, 0, Yellow},      {35, 44, 0, 0, Plain},   {13, 55, 0, 0, Red},
                 {26, 20, 9, 0, Yellow},      {26, 19, 4, 0, Red},     {11, 0, 2, 9, Yellow},
                 {13, 0, 0, 3.25f, Yellow},   {13, 0, 0, -3.25f, Red}, {14, 0, 0, -0.75f, Yellow},
                 {44, 0, 0, 1.25f, Plain},    {31, 0, 0, 1.25f, Red}};
    for (const auto& [nNumber, fTurn, fMove, fShift, expected] : cases) {
        Geometry::Geometry document(nullptr);
        document.idTriple.nDocumentBlend = Aligners::WholeWay;
        Geometry::GeometryObject& tooth = *Fixtures::AddSurface(document, Fixtures::Box({1, 2, 3}, {5, 6, 7}),
                                                                Fixtures::GetToothCode(nNumber));
        // The 7 along x and z is in the Plain rows too, so only the y part may count as shift.
        tooth.parameters.matrix.Translate(7, fShift, 7);
        Geometry::Colour colour = Plain;
        // The result tells whether the colour was changed, so a Plain row must give false and
        // leave the colour as it was.
        EXPECT_EQ(Aligners::GetToothMovementColour(tooth, fMove, fTurn, colour), expected != Plain);
        EXPECT_EQ(colour, expected) << nNumber << " " << fTurn << " " << fMove << " " << fShift;
    }
}
