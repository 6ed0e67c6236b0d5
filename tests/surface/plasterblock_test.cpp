/*
 * Casts jaws in plaster of many forms and checks that PlasterBlock finds the plaster and leaves
 * teeth and gum alone. CastInPlaster changes the jaw it is given and returns the plaster, and
 * FindShares then weighs the faces found against the labels of the jaw and the faces of the
 * plaster. Other tests ask only whether the relief of an object has a block at all, or make sure
 * that bare scans have none. Tests on sample scans are skipped where these are absent.
 */
#include "kiru/surface/crowns.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <set>

namespace Kiru::Geometry
{
namespace
{

// Holds sums of area while FindShares counts, and parts from 0 to 1 when it returns.
struct Shares {
    double fTeeth = 0;
    double fGum = 0;
    double fBlock = 0;
};

/// How much of the teeth, of the gum, and of what is plaster only, the block is said to have.
Shares FindShares(const Fixtures::LabelledJaw& jaw, const Fixtures::Surface& plaster)
{
    const GeometryObjectRef pObject = MakeObject(jaw.surface);
    const auto block = PlasterBlock::Find(pObject->vecVertices, pObject->vecFaces);
    // Without a block all shares are 0. That passes an upper limit such as fTeeth < 0.001, and
    // only a lower one such as fBlock > 0.95 tells that something was found.
    if (!block)
        return {};
    const std::vector<uint8_t> found = block->FindFaces(pObject->vecVertices, pObject->vecFaces,
                                                        std::vector<uint8_t>(pObject->vecVertices.size()));
    // A face of the jaw counts as plaster if the same three vertex numbers stand in the same order
    // here. Both surfaces must therefore number their vertices alike.
    const std::set<std::array<int, 3>> ofPlaster(plaster.faces.begin(), plaster.faces.end());
    Shares all, shares;
    for (size_t f = 0; f < found.size(); ++f) {
        const auto& c = jaw.surface.faces[f];
        const std::vector<Math::Point>& points = jaw.surface.points;
        // This is twice the area of the triangle, which doesn't matter as only ratios are
        // returned.
        const double fArea = (points[c[1]] - points[c[0]]).Cross(points[c[2]] - points[c[0]]).Length();
        // A label comes first: a face with one is tooth even if it is in the plaster too. What is
        // neither is gum. The pointer to the member lets the two sums below go to the same part.
        const auto part = jaw.labels[f] != 0      ? &Shares::fTeeth
                          : ofPlaster.contains(c) ? &Shares::fBlock
                                                  : &Shares::fGum;
        all.*part += fArea;
        shares.*part += found[f] ? fArea : 0;
    }
    // If a jaw has none of a part, 0 / 0 gives NaN. Every comparison with that is false, so a test
    // with a limit for this part fails instead of passing unnoticed.
    return {shares.fTeeth / all.fTeeth, shares.fGum / all.fGum, shares.fBlock / all.fBlock};
}

TEST(PlasterBlock, IsAllThatAModelHasBelowItsGum)
{
    for (const char* form :
         {"trimmed,lean=8", "round,step,base=14", "round,plate,open", "trimmed,plate,split,pins", "horseshoe",
          "tight,hole,rounded", "trimmed,bevel,number", "round,lean=-15", "trimmed,lean=15",
          "trimmed,lean=20,open", "horseshoe,base=3", "round,open,base=2"}) {
        for (const bool bUpper : {true, false}) {
            SCOPED_TRACE(std::string(form) + (bUpper ? ", upper" : ", lower"));
            const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
            // A copy, because casting changes the jaw.
            Fixtures::LabelledJaw jaw = bUpper ? teeth.upper : teeth.lower;
            const Fixtures::Surface plaster =
                Fixtures::CastInPlaster(jaw, QString(form).split(',') << "triangles=1");
            // Whichever way it lies.
            Math::Matrix turn;
            turn.RotateX(70);
            turn.RotateY(bUpper ? 160 : 20);
            // Only the jaw has to be turned: FindShares takes nothing but vertex numbers from the
            // plaster, and turning keeps areas as they are.
            for (Math::Point& p : jaw.surface.points)
                p = p * turn;
            const Shares shares = FindShares(jaw, plaster);
            EXPECT_LT(shares.fTeeth, 0.001);
            EXPECT_GT(shares.fBlock, 0.95);
        }
    }
}

TEST(PlasterBlock, HasNoTeethHoweverUnevenItsWallsAre)
{
    Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("031_lower");
    if (jaw.surface.faces.empty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    const Fixtures::Surface plaster = Fixtures::CastInPlaster(jaw, {"round", "wavy=2", "rounded=3"});
    EXPECT_LT(FindShares(jaw, plaster).fTeeth, 0.001);
}

TEST(PlasterBlock, GoesUpToTheGumWhereItsRoughWallsEndSoonInASocle)
{
    Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("009_lower");
    if (jaw.surface.faces.empty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    const Fixtures::Surface plaster = Fixtures::CastInPlaster(jaw, {"trimmed", "step", "rough"});
    const Shares shares = FindShares(jaw, plaster);
    EXPECT_LT(shares.fTeeth, 0.001);
    EXPECT_GT(shares.fBlock, 0.96);
}

/// They end in an edge, where the ledge around the gum begins.
TEST(PlasterBlock, IsKnownByWallsOfAMillimetre)
{
    // The first pair is spelled out so that the type of the list can be deduced; the others follow
    // it.
    for (const auto& [name, form] : {std::pair("046_upper", "trimmed,open,base=1"),
                                     {"021_lower", "horseshoe,base=1"},
                                     {"061_upper", "horseshoe,open,base=0.5"}}) {
        SCOPED_TRACE(form);
        Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(name);
        // Skipping leaves the whole test, so the first scan that is absent ends the loop as well.
        if (jaw.surface.faces.empty())
            GTEST_SKIP() << "there are no sample scans beside the checkout";
        const Fixtures::Surface plaster = Fixtures::CastInPlaster(jaw, QString(form).split(','));
        const Shares shares = FindShares(jaw, plaster);
        EXPECT_EQ(shares.fTeeth, 0);
        EXPECT_LT(shares.fGum, 0.05);
        // With walls this low less of the block has to be found than in the other tests, which ask
        // for 0.9 or more.
        EXPECT_GT(shares.fBlock, 0.85);
    }
}

/// A program may have cut its ragged border off.
TEST(PlasterBlock, IsNoGumThatEndsInAPlane)
{
    constexpr float End = 14;
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
    // This has to come before the points are moved, as none lies above End afterwards. A face with
    // corners at 13, 15 and 16 stays and is pressed to 13, 14 and 14. The labels aren't shortened
    // along with the faces, so this jaw is no longer fit for FindShares.
    std::erase_if(jaw.surface.faces, [&](const auto& face) {
        return std::ranges::all_of(face, [&](int v) { return jaw.surface.points[v].z > End; });
    });
    for (Math::Point& p : jaw.surface.points)
        p.z = std::min(p.z, End);
    // The same with letters in its floor.
    Fixtures::Surface lettered = jaw.surface;
    const auto [low, high] = std::ranges::minmax(jaw.surface.points, {}, &Math::Point::y);
    // Three rows of ten: x runs from -10 to 8 in steps of 2, and the rows begin 0, 5 and 10 beyond
    // the middle in y. As a letter is 1 wide and 4 long, a gap of 1 is left between neighbours.
    for (int i = 0; i < 30; ++i) {
        const float x = static_cast<float>(i % 10 * 2 - 10),
                    y = (low.y + high.y) / 2 + static_cast<float>(i / 10 * 5);
        Fixtures::Surface letter = Fixtures::Box({x, y, End - 1.5f}, {x + 1, y + 4, End});
        // The lid in the plane of the floor goes, which leaves the letter open there.
        std::erase_if(letter.faces, [&](const auto& face) {
            return std::ranges::all_of(face, [&](int v) { return letter.points[v].z == End; });
        });
        // The faces of a box look outwards. Swapping two corners turns them round, so that they
        // line a dent in the model.
        for (auto& face : letter.faces)
            std::swap(face[0], face[1]);
        lettered = Join(lettered, letter);
    }
    for (const Fixtures::Surface& surface : {jaw.surface, lettered}) {
        EXPECT_FALSE(MakeObject(surface)->GetRelief().block);
    }
}

TEST(PlasterBlock, HasNoPalateHoweverSteepThatIs)
{
    Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("099_upper");
    if (jaw.surface.faces.empty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    const Fixtures::Surface plaster = Fixtures::CastInPlaster(jaw, {"round", "tilt=6"});
    const Shares shares = FindShares(jaw, plaster);
    EXPECT_LT(shares.fGum, 0.1);
    EXPECT_GT(shares.fBlock, 0.9);
}

/// It is as steep as a wall there, and ends as that does.
TEST(PlasterBlock, HasNoPalateThatTheFloorCutsThrough)
{
    for (const char* name : {"012_upper", "031_upper"}) {
        SCOPED_TRACE(name);
        Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(name);
        if (jaw.surface.faces.empty())
            GTEST_SKIP() << "there are no sample scans beside the checkout";
        const Fixtures::Surface plaster = Fixtures::CastInPlaster(jaw, {"trimmed", "base=-4"});
        const Shares shares = FindShares(jaw, plaster);
        EXPECT_LT(shares.fGum, 0.045);
        EXPECT_GT(shares.fBlock, 0.95);
    }
}

/// Above the low wall in front it is as straight as the higher ones behind.
TEST(PlasterBlock, HasNoGumWhereItsWallsAreLow)
{
    Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("080_lower");
    if (jaw.surface.faces.empty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    const Fixtures::Surface plaster = Fixtures::CastInPlaster(jaw, {"trimmed", "base=-2"});
    const Shares shares = FindShares(jaw, plaster);
    EXPECT_EQ(shares.fTeeth, 0);
    EXPECT_LT(shares.fGum, 0.1);
    EXPECT_GT(shares.fBlock, 0.9);
}

/// Only at the back there is some of its walls left.
TEST(PlasterBlock, IsKnownWhereItWasGroundDownToTheGumInFront)
{
    for (const auto& [name, form] : {std::pair("031_lower", "trimmed,base=-4"),
                                     {"008_upper", "round,base=-6"},
                                     // The palate has a hole there.
                                     {"026_upper", "trimmed,open,base=-4"}}) {
        SCOPED_TRACE(name);
        Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(name);
        if (jaw.surface.faces.empty())
            GTEST_SKIP() << "there are no sample scans beside the checkout";
        const Fixtures::Surface plaster =
            Fixtures::CastInPlaster(jaw, QString(form).split(',') << "triangles=1");
        // Here the block is looked for through the relief of the object, while FindShares below
        // makes an object of its own and calls PlasterBlock::Find directly.
        EXPECT_TRUE(MakeObject(jaw.surface)->GetRelief().block);
        EXPECT_GT(FindShares(jaw, plaster).fBlock, 0.95);
    }
}

TEST(PlasterBlock, TheScanOfAMouthHasNone)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    // In the messages, scan 0 is the empty surface, 1 and 2 are the generated upper and lower jaw,
    // and the samples follow. An empty surface must give no block either.
    std::vector<Fixtures::Surface> scans{{}, teeth.upper.surface, teeth.lower.surface};
    for (const std::string& name : Fixtures::GetScannedJaws())
        scans.push_back(Fixtures::ScannedJaw(name).surface);
    for (size_t i = 0; i < scans.size(); ++i) {
        const GeometryObjectRef pObject = MakeObject(scans[i]);
        EXPECT_FALSE(PlasterBlock::Find(pObject->vecVertices, pObject->vecFaces)) << "scan " << i;
    }
}

/// The wall runs into their fronts.
TEST(PlasterBlock, LeavesTheirCuspsToTeethThatWereTrimmedWithIt)
{
    constexpr float OnTooth = 0.5f;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (Fixtures::LabelledJaw jaw : {teeth.upper, teeth.lower}) {
        Fixtures::CastInPlaster(jaw, {"tight", "wavy=1", "triangles=1"});
        const GeometryObjectRef pObject = MakeObject(jaw.surface);
        // Without a block the cusps would prove nothing about teeth that were trimmed along with
        // one, so the test stops here.
        ASSERT_TRUE(pObject->GetRelief().block);
        std::set<int> found;
        for (const Cusp& cusp : pObject->GetRelief().cusps) {
            for (size_t f = 0; f < jaw.labels.size(); ++f) {
                // A cusp belongs to the labels of the faces whose first corner is closer than
                // OnTooth. Gum close by may add its 0 to the set, which does no harm as only
                // numbers of teeth are looked up.
                if (jaw.surface.points[jaw.surface.faces[f][0]].Distance(cusp.place) < OnTooth)
                    found.insert(jaw.labels[f]);
            }
        }
        for (const int nTooth : jaw.GetToothNumbers())
            EXPECT_TRUE(found.contains(nTooth)) << nTooth;
    }
}

/// Above an uneven wall, gum may be as straight on both sides of the arch.
TEST(PlasterBlock, HasNoGumWithTeethCloseAbove)
{
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
    const Fixtures::Surface plaster = Fixtures::CastInPlaster(jaw, {"horseshoe", "wavy=1", "triangles=1"});
    const Shares shares = FindShares(jaw, plaster);
    EXPECT_EQ(shares.fTeeth, 0);
    EXPECT_LT(shares.fGum, 0.01);
    EXPECT_GT(shares.fBlock, 0.9);
}

/// Much of the edge of these walls passes for teeth, but the true ones stand far above.
TEST(PlasterBlock, OfAHorseshoeIsKnownByTheWayToItsTeeth)
{
    Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("021_lower");
    if (jaw.surface.faces.empty())
        GTEST_SKIP();
    Fixtures::CastInPlaster(jaw, {"horseshoe", "open"});
    EXPECT_TRUE(MakeObject(jaw.surface)->GetRelief().block);
}

/// Bare necks that are as straight as walls.
TEST(PlasterBlock, HasNoTeeth)
{
    constexpr float OfCrown = 3, Longer = 2;
    Fixtures::Surface scan = Fixtures::GeneratedTeeth().upper.surface;
    // What lies beyond OfCrown gets twice as long, and the crowns stay as they are: z = 10 becomes
    // 10 + 7 = 17.
    for (Math::Point& p : scan.points)
        p.z += std::max(0.0f, p.z - OfCrown) * (Longer - 1);
    // After the stretching, 17 is where 10 was before, so the scan ends within the lengthened
    // part. Cutting first would need the other number.
    std::erase_if(scan.faces, [&](const auto& face) { return scan.points[face[0]].z > 17; });
    EXPECT_FALSE(MakeObject(scan)->GetRelief().block);
}

} // namespace
} // namespace Kiru::Geometry
