/*
 * Builds the meshes of every bracket the libraries hold and measures them, then changes the
 * library of single brackets and reads which number each one gets. No tooth or case takes part, so
 * the brackets are made with a null document. Choosing a library also sets a current library that
 * outlives the bracket, and the last step puts the standard one back for later tests.
 */
#include "kiru/brackets/motion.h"
#include "kiru/geometry/object/meshcollision.h"
#include "platform/sorvel/sorvel.h"
#include "tests/brackets/bracketcase.h"
#include "tests/support/objects.h"

using namespace Kiru;
using namespace Kiru::Brackets;
using namespace Kiru::Fixtures;

namespace
{

TEST(Catalogue, EveryMeshIsOneSolidAndNoJigCutsItsBase)
{
    int nBrackets = 0;
    for (int i = 0; i < Sorvel::GetNumberOfLibrary(); ++i) {
        // The remainder by 32 is the bracket number and the quotient the torque, so 37 means
        // number 5 with torque 1.
        for (uint32_t nKey = 0; nKey < 32 * 3; ++nKey) {
            ToothBracket bracket(nullptr, nKey % 32, nKey / 32);
            bracket.data.libraryId = Sorvel::GetLibraryID(i);
            const auto pBase = bracket.BuildBaseMesh({}), pJig = bracket.BuildJigMesh({});
            if (!Sorvel::IsBracketAvalible(bracket.GetLibraryId(), nKey % 32, nKey / 32)) {
                EXPECT_FALSE(pBase || pJig || bracket.GetCatalogNumber() ||
                             !bracket.GetContactPoints().empty());
                continue;
            }
            ++nBrackets;
            SCOPED_TRACE(bracket.GetCatalogNumber());
            const SurfaceFacts base = Examine(GetSurface(*pBase)), jig = Examine(GetSurface(*pJig));
            EXPECT_TRUE(base.IsSolid() && base.nParts == 1 && base.nFaces >= 200 && base.nFaces <= 800)
                << base;
            EXPECT_TRUE(jig.IsSolid() && jig.nParts == 1) << jig;
            EXPECT_FALSE(Geometry::DoSurfacesMeet(*pBase, {}, *pJig, {}));
            // The contact points lie on the bonding face.
            bracket.data.cataloguePoints = {{{{0, 1, 0}}, {}, {{0, -1, 0}}, {{0, 0, -1}}}};
            const Seat seat = MeasureSeat(bracket, bracket.GetContactPoints(), *pBase);
            // The sum is near zero only if all gaps are alike and zero: a pad floating evenly at
            // 0.1 gives 0 + 0.1, one leaning from -0.1 to 0.1 gives 0.2 + 0.1.
            EXPECT_LT(seat.fGreatestGap - seat.fLeastGap + std::abs(seat.fLeastGap), 1e-5);
        }
    }
    EXPECT_EQ(nBrackets, 28 + 8 + 20 + 28);
    EXPECT_TRUE(Examine(GetSurface(*Motion(nullptr, 5, 0).BuildHeadMesh({}))).IsSolid());
}

TEST(Catalogue, AToothGetsTheNearestBracketThatTheLibraryHas)
{
    History::HistorySet set;
    // Each row holds the library, the number before and the number after. The unknown library 77
    // has nothing nearer to offer, so 6 stays 6.
    for (const auto& [nLibrary, nBefore, nAfter] : {std::tuple(SmallLibrary, 4u, 4u),
                                                    {SmallLibrary, 14u, 12u},
                                                    {StandardLibrary, 31u, 30u},
                                                    {77u, 6u, 6u}}) {
        ToothBracket bracket(nullptr, nBefore, 1);
        bracket.SetLibrary(nLibrary, nullptr, false, &set);
        EXPECT_EQ(bracket.GetBracketNumber(), nAfter);
        EXPECT_EQ(bracket.GetTork(), 0u);
        const Motion motion(nullptr, 5, 0);
        EXPECT_EQ(GetCurrentLibrary(), nLibrary) << "whatever a reader makes";

        Math::Plane plane;
        plane.SetFromPointAndNormal({-5, 0, 0}, {1, 0, 0});
        // A distance of 4.1 from the plane x = -5 puts the base at x = -0.9; without a known
        // library the answer is 100000.
        EXPECT_FLOAT_EQ(bracket.GetBaseDistanceToPlane({}, plane), nLibrary == 77 ? 100000 : 4.1f);
    }
    BracketData().SetLibraryId(StandardLibrary);
}

} // namespace
