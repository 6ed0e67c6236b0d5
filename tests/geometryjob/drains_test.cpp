/*
 * Tests where drains are placed in hollow models, how wide they become and what is said of drains
 * that fail. A test usually sets the hollowing parameters, runs the hollowing job, has
 * PlaceHolePoints choose places or sets them by hand, and then runs the drilling job or looks at
 * the points themselves. The order counts, since places are sought for an existing cavity and
 * drilling uses the points stored on the model. Before drilling, the cavity is a part of its own;
 * a drain joins it to the outside, so one part is left. The models are shaped so that only certain
 * places have room, which makes the expected ones easy to work out.
 */
#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometryjob/drains.h"
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/geometryjob/geometryjobholes.h"
#include "kiru/geometryjob/geometryjobhollow.h"
#include "kiru/geometryjob/modellook.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/surface/lookshollow.h"
#include "kiru/surface/repair/unfoldsolid.h"
#include "tests/geometryjob/jobfixture.h"

#include <set>

namespace Kiru::Geometry
{
namespace
{

struct DrainsTest : JobTest {
    // The parameters are shared by the whole run, so they go back to their defaults after each
    // test.
    ~DrainsTest() override { *Tabs::GetHollowParameters() = {}; }

    /// Hollows and drains the model: it stays in one piece, and loses nothing but at its base.
    void TestDrains(int nType, float fThickness)
    {
        GeometryObject* pModel = document.GetGeometryObjectOfType(static_cast<uint32_t>(nType));
        // Judges by vertices and faces alone. The object is fetched at each call because jobs may
        // have replaced it in between.
        const auto looksHollow = [&] {
            const GeometryObject& model = *document.GetGeometryObjectOfType(static_cast<uint32_t>(nType));
            return LooksHollow(model.vecVertices, model.vecFaces, nType == Lower);
        };
        EXPECT_FALSE(looksHollow());
        const float fBase = nType == Lower ? pModel->boundBox.ptMin.z : pModel->boundBox.ptMax.z;
        // A copy, since the model itself is about to be changed.
        const std::vector<Vertex> outside = pModel->vecVertices;
        *Tabs::GetHollowParameters() = {fThickness, 4, fThickness + 1.5f};

        GeometryJobHollow(&document).Run(nullptr, L"");
        pModel = document.GetGeometryObjectOfType(static_cast<uint32_t>(nType));
        // A failed ASSERT leaves only this method; the test that called it goes on with its next
        // model.
        ASSERT_GT(ExamineObject(nType).nParts, 1);
        ASSERT_TRUE(PlaceHolePoints(*pModel));
        GeometryJobHoles(&document).Run(nullptr, L"");
        const Fixtures::SurfaceFacts facts = ExamineObject(nType);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        EXPECT_EQ(facts.nParts, 1);

        std::set<std::array<float, 3>> places;
        // Positions are compared exactly. That is strict on purpose: hollowing and drilling must
        // leave each point of the surface away from the base as it was, not merely close to it.
        for (const Vertex& v : document.GetGeometryObjectOfType(static_cast<uint32_t>(nType))->vecVertices)
            places.insert({v.ptPosition.x, v.ptPosition.y, v.ptPosition.z});
        const auto nGone = std::ranges::count_if(outside, [&](const Vertex& v) {
            const Math::Point& p = v.ptPosition;
            // Points within 0.01 of the base are left out, as the drains cut through there. Any
            // other point that is gone means that a drain came out through the side or the teeth.
            return std::abs(p.z - fBase) > 0.01f && !places.contains({p.x, p.y, p.z});
        });
        EXPECT_EQ(nGone, 0);
        EXPECT_TRUE(looksHollow());
    }
};

TEST_F(DrainsTest, OpenTheBaseAndTheCavityOnly)
{
    for (const int nType : {Upper, Lower}) {
        for (const float fThickness : {1.5f, 3.0f}) {
            SCOPED_TRACE(testing::Message() << nType << ", " << fThickness << " mm");
            document.ClearContent();
            AddObject(Fixtures::JawModel(20000, nType == Upper), nType);
            TestDrains(nType, fThickness);
        }
    }
}

/// With ragged borders, two of which fold over, a thin floor in the lower jaw, and a scan so tilted that the
/// palate reaches lower than the front teeth.
TEST_F(DrainsTest, OfRealScans)
{
    const std::tuple<const char*, int, float> scans[] = {{"s009_lower", Lower, 0},
                                                         {"s061_lower", Lower, 0},
                                                         {"s078_upper", Upper, 0},
                                                         {"s026_upper", Upper, -10}};
    for (const auto& [szName, nType, fTilt] : scans) {
        SCOPED_TRACE(szName);
        const std::wstring path = Fixtures::FindSample("scans/" + std::string(szName) + ".stl");
        if (path.empty())
            GTEST_SKIP() << "No samples";
        document.ClearContent();
        ASSERT_TRUE(nType == Upper ? document.LoadMaxillaSTL(path, {}, nullptr)
                                   : document.LoadMandibleSTL(path, {}, nullptr));
        Math::Matrix turn;
        turn.RotateX(fTilt);
        // The tilt has to come before the points are calculated and the base is formed, as both
        // build on the mesh as it then lies.
        document.TransformMeshes(turn, true, true, nullptr);
        CalculateIntraoralPoints(document);
        GeometryJobForm(&document).Run(nullptr, L"");
        const GeometryObject& model = *document.vObjects.front();
        // A folded model would be a fault of forming it and not of the drains, so it is ruled out
        // first.
        EXPECT_TRUE(FindFolds(model.vecVertices, model.vecFaces).empty());
        TestDrains(nType, 3);
    }
}

TEST_F(DrainsTest, ACavityWithoutRoomForAnyIsFilledWhereNobodyChooses)
{
    // The box is 6.8 wide. Walls of 2 leave a cavity of 2.8, far too narrow for a hole of radius
    // 4.
    AddObject(Fixtures::Box({-30, -3.4f, -10}, {30, 3.4f, 10}), Lower);
    *Tabs::GetHollowParameters() = {2, 4, 3.5f};
    GeometryJobHollow(&document).Run(nullptr, L"");
    ASSERT_EQ(ExamineObject(Lower).nParts, 2);
    EXPECT_FALSE(PlaceHolePoints(*document.GetGeometryObjectOfType(Lower)));

    GeometryJobHoles job(&document);
    job.bUnattended = true;
    job.Run(nullptr, L"");
    EXPECT_TRUE(job.IsSucceeded());
    // The volume is that of the full box, 8160, so the cavity is gone and not merely closed off.
    EXPECT_NEAR(ExamineObject(Lower).fVolume, -60 * 6.8 * 20, 0.1);
    EXPECT_FALSE(IsHollow(*document.GetGeometryObjectOfType(Lower)));
}

TEST_F(DrainsTest, AreNarrowerWhereTheWallsBesideThemWouldSuffer)
{
    // A place chosen by hand is kept.
    constexpr float HalfWidth = 6, Wall = 3, Chosen = 15;
    for (const bool bByHand : {false, true}) {
        SCOPED_TRACE(bByHand);
        document.ClearContent();
        AddObject(Fixtures::Box({-30, -HalfWidth, -10}, {30, HalfWidth, 10}), Lower);
        *Tabs::GetHollowParameters() = {Wall, 4, Wall + 1.5f};
        GeometryJobHollow(&document).Run(nullptr, L"");
        if (bByHand)
            document.GetGeometryObjectOfType(Lower)->parameters.secondPoints = {{{Chosen, 0, -10}, Lower, 0}};
        GeometryJobHoles job(&document);
        // Unattended, the job looks for places itself; by hand, it finds the point set above.
        job.bUnattended = !bByHand;
        job.Run(nullptr, L"");
        float fWidest = 0;
        for (const Vertex& v : document.GetGeometryObjectOfType(Lower)->vecVertices) {
            const auto& [x, y, z] = v.ptPosition;
            // Rims of drains are the points on the base that don't lie on its outer edge. By hand,
            // only those near the chosen place count, which also shows that the drain wasn't moved
            // elsewhere.
            const bool bInDrain =
                z == -10 && std::abs(y) < HalfWidth && (!bByHand || std::abs(x - Chosen) < 5);
            fWidest = bInDrain ? std::max(fWidest, std::abs(y)) : fWidest;
        }
        EXPECT_GT(fWidest, 2);
        // The radius has to shrink from 4 to about the 3 that the cavity offers, but not below 2,
        // which would hardly drain.
        EXPECT_LT(fWidest, HalfWidth - Wall + 0.1f);
    }
}

TEST_F(DrainsTest, StandWhereTheCavityIsMoreThanASlit)
{
    // It gets lower towards its back.
    Fixtures::Surface wedge = Fixtures::Box({-30, -40, 0}, {30, 40, 14});
    for (Math::Point& p : wedge.points)
        p.z = p.z > 0 && p.y > 0 ? 4 : p.z;
    AddObject(wedge, Lower);
    *Tabs::GetHollowParameters() = {3, 4, 4.5f};
    GeometryJobHollow(&document).Run(nullptr, L"");
    GeometryObject& model = *document.GetGeometryObjectOfType(Lower);
    ASSERT_TRUE(PlaceHolePoints(model));
    EXPECT_GE(model.parameters.secondPoints.size(), 2u);
    for (const Math::GeometryObjectPoint& drain : model.parameters.secondPoints)
        EXPECT_LT(drain.ptPosition.y, 3);
}

TEST_F(DrainsTest, EmptyBothLegsOfAHorseshoe)
{
    // Only at its front, and on one side, is it wide enough for a hole with whole walls beside it.
    constexpr Fixtures::Ring Rings[] = {{8, 0}, {8, 1}, {8, 2}, {8, 3}};
    constexpr Math::Point Outer[] = {{-35, 45, 0}, {-35, -30, 0}, {35, -30, 0}, {35, 45, 0}},
                          Inner[] = {{-22, 45, 0}, {-22, -17, 0}, {15, -17, 0}, {22, 45, 0}};
    // A straight column is bent into the horseshoe: the number of the ring, its z, becomes the way
    // from one leg round the front to the other.
    Fixtures::Surface horseshoe = Fixtures::StackRings(Rings);
    for (Math::Point& p : horseshoe.points) {
        // The side of x tells the outer wall from the inner one, and the old y becomes the height.
        // The z of the rings is the index here, so it has to be a whole number from 0 to 3.
        const Math::Point& corner = (p.x < 0 ? Outer : Inner)[std::lround(p.z)];
        p = {corner.x, corner.y, p.y};
    }
    AddObject(horseshoe, Lower);
    // Makes sure that the bending has not turned the surface inside out, which would make the rest
    // meaningless.
    ASSERT_TRUE(ExamineObject(Lower).IsSolid());
    *Tabs::GetHollowParameters() = {3, 4, 4.5f};
    GeometryJobHollow(&document).Run(nullptr, L"");
    GeometryObject& model = *document.GetGeometryObjectOfType(Lower);
    ASSERT_TRUE(PlaceHolePoints(model));
    // The left leg is 13 mm wide, and the hole 8.
    constexpr float LeftLeg = -28.5f, LeastWall = 2;
    for (const float fSide : {-1.0f, 1.0f}) {
        EXPECT_TRUE(std::ranges::any_of(model.parameters.secondPoints, [&](const Math::GeometryObjectPoint&
                                                                               drain) {
            return fSide * drain.ptPosition.x > 15 && drain.ptPosition.y > 0 &&
                   (fSide > 0 || std::abs(drain.ptPosition.x - LeftLeg) < 2.5f - LeastWall);
        })) << fSide;
    }
}

TEST_F(DrainsTest, LetAirInAtTheFarEndOfALongCavity)
{
    // Only at one end is it wide enough for a hole with whole walls beside it.
    Fixtures::Surface wedge = Fixtures::Box({-30, -8, 0}, {30, 8, 14});
    for (Math::Point& p : wedge.points)
        p.y *= p.x > 0 ? 0.7f : 1;
    AddObject(wedge, Lower);
    *Tabs::GetHollowParameters() = {3, 4, 4.5f};
    GeometryJobHollow(&document).Run(nullptr, L"");
    GeometryObject& model = *document.GetGeometryObjectOfType(Lower);
    ASSERT_TRUE(PlaceHolePoints(model));
    // A drain beyond x = 5 thus stands where its walls are thinner than asked for. That is
    // accepted, as a cavity open at one end only would not let air in.
    EXPECT_TRUE(
        std::ranges::any_of(model.parameters.secondPoints,
                            [](const Math::GeometryObjectPoint& drain) { return drain.ptPosition.x > 5; }));
}

TEST_F(DrainsTest, StandBesideTheHoleForAMagnet)
{
    // Behind its lip it is wider.
    constexpr float HalfWidth = 13, Lip = 2, Radius = 4;
    // The rings run from the ceiling of the pocket at z = 3 down to its mouth in the base, then
    // outwards and up to the top at 16. The mouth is 13 from the middle to its edge, and from z =
    // 1 the pocket widens to 15.
    constexpr Fixtures::Ring Rings[] = {
        {HalfWidth + Lip, 3}, {HalfWidth + Lip, 1}, {HalfWidth, 1}, {HalfWidth, 0}, {30, 0}, {30, 16}};
    AddObject(Fixtures::StackRings(Rings), Lower);
    *Tabs::GetHollowParameters() = {3, Radius, 4.5f};
    GeometryJobHollow(&document).Run(nullptr, L"");
    GeometryObject& model = *document.GetGeometryObjectOfType(Lower);
    ASSERT_TRUE(PlaceHolePoints(model));
    EXPECT_GE(model.parameters.secondPoints.size(), 2u);
    for (const Math::GeometryObjectPoint& drain : model.parameters.secondPoints)
        EXPECT_GT(std::max(std::abs(drain.ptPosition.x), std::abs(drain.ptPosition.y)), HalfWidth + Radius);
}

TEST_F(DrainsTest, ThatEndInTheWallAreTold)
{
    AddObject(Fixtures::Box({-30, -20, -10}, {30, 20, 10}), Lower);
    *Tabs::GetHollowParameters() = {3, 4, 4.5f};
    GeometryJobHollow(&document).Run(nullptr, L"");
    // The shallow hole has to come first: it ends within the wall of 3. Once the deeper one has
    // opened the cavity at the same place, the fault could no longer show.
    for (const float fDepth : {1.0f, 4.5f}) {
        Tabs::GetHollowParameters()->fHoleHeight = fDepth;
        document.GetGeometryObjectOfType(Lower)->parameters.secondPoints = {{{0, 0, -10}, Lower, 0}};
        GeometryJobHoles(&document).Run(nullptr, L"");
        const QString faults = DescribePrintFaults(*document.GetGeometryObjectOfType(Lower)).join('\n');
        EXPECT_EQ(faults.contains("no hole reaches"), fDepth < 3) << faults.toStdString();
    }
}

TEST_F(DrainsTest, ThatOpenOnlyASlitAreTold)
{
    AddObject(Fixtures::Box({-30, -20, -20}, {30, 20, 20}), Lower);
    *Tabs::GetHollowParameters() = {8, 4, 9.5f};
    GeometryJobHollow(&document).Run(nullptr, L"");
    // The cavity ends at 22.
    for (const auto& [x, bSlit] : {std::pair(0.0f, false), {20.0f, false}, {25.0f, true}}) {
        SCOPED_TRACE(x);
        document.GetGeometryObjectOfType(Lower)->parameters.secondPoints = {{{x, 0, -20}, Lower, 0}};
        GeometryJobHoles(&document).Run(nullptr, L"");
        const QString faults = DescribePrintFaults(*document.GetGeometryObjectOfType(Lower)).join('\n');
        EXPECT_EQ(faults.contains("only a slit"), bSlit) << faults.toStdString();
    }
}

TEST_F(DrainsTest, TellWhetherADrillComesOutElsewhere)
{
    // A plate of 4 mm, level and with an inclined base.
    for (const float fSlope : {0.0f, 0.2f}) {
        Fixtures::Surface plate = Fixtures::Box({-30, -30, -2}, {30, 30, 2});
        for (Math::Point& p : plate.points)
            p.z += fSlope * p.x;
        for (const int nType : {Upper, Lower}) {
            SCOPED_TRACE(testing::Message() << nType << ", slope " << fSlope);
            GeometryObject* pPlate = AddObject(plate, nType);
            const DrainFinder drains(*pPlate);
            const float fBase = nType == Upper ? 2.0f : -2.0f;
            // A drill of radius 3 and depth 3 stays inside even on the slope: at its edge the far
            // side comes nearer by 3 * 0.2 = 0.6, which leaves 0.4.
            EXPECT_FALSE(drains.Examine({0, 0, fBase}, 3, 3).bPierces);
            EXPECT_TRUE(drains.Examine({0, 0, fBase}, 3, 5).bPierces);
            // The plate ends at y = 30, but the drill reaches 28 + 3 = 31.
            EXPECT_TRUE(drains.Examine({0, 28, fBase}, 3, 3).bPierces) << "through the side";
            EXPECT_TRUE(drains.Examine({0, 0, -fBase}, 3, 3).bPierces) << "on the wrong side";
        }
    }
}

} // namespace
} // namespace Kiru::Geometry
