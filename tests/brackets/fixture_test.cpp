/*
 * Checks the teeth that bracket tests work on: each separate tooth and each closed gum must be one
 * solid, and the generated jaws must not cut into each other. The generated records are also
 * tested for their points and sides. The check on real teeth is skipped where there is no sample
 * data.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "tests/support/fixtures/teeth.h"

#include <gtest/gtest.h>

using namespace Kiru;
using namespace Kiru::Fixtures;

namespace
{

void ExpectSolids(const Dentition& teeth)
{
    for (const LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        const SurfaceFacts gum = Examine(GetClosedGum(*pJaw));
        EXPECT_TRUE(gum.IsSolid() && gum.nParts == 1) << gum;
        for (const int nNumber : pJaw->GetToothNumbers()) {
            const SurfaceFacts tooth = Examine(GetSeparateTooth(*pJaw, nNumber));
            EXPECT_TRUE(tooth.IsSolid() && tooth.nParts == 1) << nNumber << ": " << tooth;
        }
    }
}

TEST(TeethFixture, GeneratedJawsStandInBiteWithCompleteRecords)
{
    const Dentition teeth = GeneratedTeeth();
    ExpectSolids(teeth);
    EXPECT_TRUE(Examine(teeth.lower.surface).IsManifold());
    Geometry::Geometry document(nullptr);
    AddTeeth(document, teeth, TeethForm::WholeJaws);
    EXPECT_FALSE(document.HasCollision(document.vObjects[0], document.vObjects[1]));
    ASSERT_EQ(document.GetBrackets().mapBrackets.size(), 28u);
    for (const auto& [nSlot, pBracket] : document.GetBrackets().mapBrackets) {
        EXPECT_TRUE(pBracket->HasToothMeasurementPoints() && pBracket->HasReferencePoints());
        const Math::Point outer = pBracket->GetFirstBracketPoint();
        // Slots 0 to 7 and 24 to 31 lie at positive x, the others on the opposite side.
        EXPECT_EQ(outer.x > 0, nSlot < 8 || nSlot >= 24) << nSlot;
        // Distances from (0, 10, 0) tell the sides of a tooth apart: the first bracket point must
        // be the farther one.
        EXPECT_GT(outer.Distance({0, 10, 0}), pBracket->GetBracketPointForFrontTooth().Distance({0, 10, 0}));
    }
}

TEST(TeethFixture, RealTeethAndGumsAreSolids)
{
    const Dentition teeth = RealTeeth(true);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "No sample data";
    ExpectSolids(teeth);
}

} // namespace
