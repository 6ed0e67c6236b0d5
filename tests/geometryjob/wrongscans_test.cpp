/*
 * Checks what is said about scans that can't be used as they are, and that odd but usable ones
 * pass. The tests take generated or sampled teeth or draw a mesh, change its triangles, turn it,
 * make an object of it and give it the type of a jaw where DescribeStance needs one. They then
 * look for a phrase in the answer, or ask a single check such as HasHollowTeeth or HasRoots. In
 * these meshes y grows from the front teeth to the back, lower teeth point up along z and upper
 * ones down, and a triangle runs clockwise as seen from outside.
 */
#include "kiru/geometry/object/jawsize.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/surface/biteprints.h"
#include "kiru/surface/crowns.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/geometryjob/wrongjaws.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/teeth.h"

#include <gmock/gmock.h>

#include <map>
#include <set>

namespace Kiru::Geometry
{
namespace
{

// Finds the edges that belong to one triangle only. Neighbours that are wound alike run along
// their common edge in opposite directions, so the second cancels the first: {0, 1, 2} and {2, 1,
// 3} share 1-2, and the other four edges are left. Each keeps the direction of its triangle, which
// the walls built on it rely on. Triangles must share points by index, as equal positions aren't
// compared.
std::set<std::pair<int, int>> FindBorder(const Surface& surface)
{
    std::set<std::pair<int, int>> border;
    for (const auto& [a, b, c] : surface.faces) {
        for (const auto& [from, to] : {std::pair(a, b), std::pair(b, c), std::pair(c, a)}) {
            if (border.erase({to, from}) == 0)
                border.emplace(from, to);
        }
    }
    return border;
}

/// Of a lower jaw, in its tray.
Surface TakeImpression(Surface jaw)
{
    constexpr float Wider = 1.15f, Top = 10;
    // Swapping two corners turns every triangle around, so that the teeth become hollows in a body
    // above them. It has to come before FindBorder, or the walls would be wound against the
    // surface.
    for (auto& [a, b, c] : jaw.faces)
        std::swap(b, c);
    const std::set<std::pair<int, int>> border = FindBorder(jaw);
    const int nPoints = static_cast<int>(jaw.points.size());
    for (int i = 0; i < nPoints; ++i)
        jaw.points.emplace_back(jaw.points[i].x * Wider, jaw.points[i].y * Wider, jaw.points[i].z);
    for (int i = 0; i < nPoints; ++i)
        jaw.points.emplace_back(jaw.points[nPoints + i].x, jaw.points[nPoints + i].y, Top);
    jaw.points.emplace_back(0, 0, Top);
    for (const auto& [a, b] : border) {
        // Point i has its copy on the rim at i + nPoints and the one on the top at i + 2 *
        // nPoints; the middle of the top comes last. With 1000 points, border point 7 goes on to
        // 1007, 2007 and 3000. All points are copied, though only those of the border are used, to
        // keep this sum simple.
        const int nRim = nPoints, nTop = 2 * nPoints;
        // Each edge of the border is passed backwards, from b to a, as a neighbour in the same
        // winding must do. Two triangles lead out to the rim, two up to the top, and one closes
        // the top towards its middle.
        jaw.faces.insert(jaw.faces.end(), {{b, a, a + nRim},
                                           {b, a + nRim, b + nRim},
                                           {b + nRim, a + nRim, a + nTop},
                                           {b + nRim, a + nTop, b + nTop},
                                           {b + nTop, a + nTop, 3 * nPoints}});
    }
    return jaw;
}

/// By an underside that is nowhere flat, as no program draws one.
Surface CloseBelow(Surface scan)
{
    constexpr float Below = 15, Uneven = 4;
    const int nPoints = static_cast<int>(scan.points.size());
    // Taken while the scan is still open: once the underside is added, its own border would be
    // found as well.
    const std::set<std::pair<int, int>> border = FindBorder(scan);
    for (int i = 0; i < nPoints; ++i) {
        const Math::Point p = scan.points[i];
        // The underside lies between z = -19 and z = -11, so the scan has to stay above that for
        // the body not to cut itself.
        scan.points.emplace_back(p.x, p.y, -Below + Uneven * std::sin(p.x / 9) * std::cos(p.y / 9));
    }
    // The loop below appends to scan.faces, which may move them in memory, so it walks over a
    // copy.
    const Surface top = scan;
    for (const auto& [a, b, c] : top.faces)
        scan.faces.push_back({a + nPoints, c + nPoints, b + nPoints});
    // With these walls each edge of the border gets its second triangle, and the body is closed.
    for (const auto& [a, b] : border)
        scan.faces.insert(scan.faces.end(), {{b, a, a + nPoints}, {b, a + nPoints, b + nPoints}});
    return scan;
}

TEST(WrongScans, AnImpressionIsToldWhicheverWayItLies)
{
    const Surface impression = TakeImpression(Fixtures::GeneratedTeeth().lower.surface);
    for (const float fTurn : {0.0f, 90.0f, 180.0f}) {
        const GeometryObjectRef pTray = MakeJaw(Turn(impression, MakeTurn({fTurn, 0, 0})), false);
        EXPECT_THAT(GetWrong(*pTray), testing::HasSubstr("an impression")) << fTurn;
    }
}

TEST(WrongScans, AnImpressionWithoutItsTrayHasAFrontButHollowTeeth)
{
    const Fixtures::Dentition teeth = Fixtures::ScannedTeeth(0);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample scans";
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        Surface hollows = pJaw->surface;
        // Only the winding changes and no point moves: the same shape now counts as seen from
        // within. No wall is added, so the surface stays open, unlike the impression in its tray.
        for (auto& [a, b, c] : hollows.faces)
            std::swap(b, c);
        for (const float fTurn : {0.0f, 180.0f}) {
            const GeometryObjectRef pScan = MakeJaw(Turn(hollows, MakeTurn({fTurn, 0, 0})), pJaw->bUpper);
            EXPECT_THAT(GetWrong(*pScan), testing::HasSubstr("an impression"))
                << pJaw->bUpper << " turned by " << fTurn;
        }
    }
}

TEST(WrongScans, WhatIsClosedTellsThatItsTrianglesLookInwardsAndACrownThatItIsThin)
{
    Surface crown = Fixtures::Sphere({}, 5, 800);
    // Leaves the half of the ball above z = 0, again by the first corner of a triangle. It is an
    // open cap of radius 5 until Thicken makes a shell of it.
    std::erase_if(crown.faces, [&crown](const auto& face) { return crown.points[face[0]].z < 0; });
    Surface inwards = CloseBelow(Fixtures::GeneratedTeeth().lower.surface);
    // The closed body is turned inside out as a whole, underside and walls included, so its
    // winding is wrong everywhere but still consistent.
    for (auto& [a, b, c] : inwards.faces)
        std::swap(b, c);
    // The first pair sets the type of the list, which lets the second be written in bare braces.
    for (const auto& [body, told] :
         {std::pair(inwards, "look inwards"), {Fixtures::Thicken(crown, 1), "is a thin shell"}}) {
        const GeometryObjectRef pBody = MakeJaw(body, false);
        EXPECT_THAT(GetWrong(*pBody), testing::HasSubstr(told));
    }
}

TEST(WrongScans, SiliconeThatTheOtherJawHasBittenIntoIsTold)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth(60000);
    const GeometryObjectRef pUpper = MakeObject(teeth.upper.surface);
    pUpper->SetType(GeometryObjectTypes::UpperJawModel);
    // In their bite, and as far in each other as jaws are that were aligned badly.
    for (const float fOverlap : {0.0f, 0.8f, 1.5f}) {
        // Each round starts from the lower jaw as it was, so the overlaps don't add up. Even 1.5
        // deep in each other, two ordinary jaws must not pass for silicone with prints.
        Surface lower = teeth.lower.surface;
        for (Math::Point& p : lower.points)
            p.z += fOverlap;
        EXPECT_FALSE(HoldsPrints(pUpper->GetRelief(), MakeObject(lower)->GetRelief())) << fOverlap;
    }
    // Its upper side has the shapes of three teeth, and lies on those of the lower jaw.
    constexpr float Deepest = 2.5f;
    Surface covered = teeth.lower.surface;
    const int nPoints = static_cast<int>(covered.points.size());
    // All points of the upper jaw are appended, used or not, so that its point a is simply a +
    // nPoints here.
    covered.points.insert(covered.points.end(), teeth.upper.surface.points.begin(),
                          teeth.upper.surface.points.end());
    for (size_t f = 0; f < teeth.upper.labels.size(); ++f) {
        const auto& [a, b, c] = teeth.upper.surface.faces[f];
        // Labels belong to faces, so f serves for both lists. Teeth 15 to 17 are taken up to a
        // height of 2.5, and their corners are swapped: what looked down as a tooth looks up as
        // the print it leaves.
        if (teeth.upper.labels[f] >= 15 && teeth.upper.labels[f] <= 17 &&
            teeth.upper.surface.points[a].z < Deepest)
            covered.faces.push_back({a + nPoints, c + nPoints, b + nPoints});
    }
    const GeometryObjectRef pCovered = MakeJaw(covered, false);
    const GeometryObject* const jaws[] = {pUpper.get(), pCovered.get()};
    EXPECT_THAT(QString::fromStdWString(DescribeStance(jaws).wrong).toStdString(),
                testing::HasSubstr("bitten into"));
}

TEST(WrongScans, TeethThatStandApartFromTheirGumAreToldToBeCutOut)
{
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    Math::Matrix up;
    up.Translate(0, 0, 0.5f);
    // Starts with the gum alone, label 0. The teeth come back one by one as parts of their own,
    // 0.5 higher, so that none is joined to the gum.
    Surface setUp = Fixtures::GetLabelledFaces(jaw, 0);
    for (const int nNumber : jaw.GetToothNumbers())
        setUp = Join(setUp, Turn(Fixtures::GetSeparateTooth(jaw, nNumber), up));
    EXPECT_THAT(GetWrong(*MakeJaw(setUp, false)), testing::HasSubstr("are cut out"));
}

TEST(WrongScans, AClosedBodyIsNoJawUnlessItMayBeADie)
{
    // Of a lower incisor, trimmed below its margin.
    constexpr Fixtures::Ring Die[] = {{2.2f, -16}, {2.4f, -5}, {1.8f, -3.5f}, {3.6f, -1},
                                      {3.5f, 0},   {2.3f, 0},  {1.6f, 6.5f}};
    // The large block and the one as small as a die differ in width only, 60 by 50 against 8 by 8
    // at the same height of 20, so size decides between them. The toothless jaw is as closed as
    // the blocks and passes for its ridge.
    const struct {
        const char* name;
        Surface body;
        bool bRefused;
    } cases[] = {
        {"slab", Fixtures::Box({-30, -25, 0}, {30, 25, 4}), true},
        {"block", Fixtures::Box({-30, -25, 0}, {30, 25, 20}), true},
        {"cube", Fixtures::Box({-10, -10, 0}, {10, 10, 20}), true},
        {"ball", Fixtures::Sphere({}, 30, 2000), true},
        {"block as small as a die", Fixtures::Box({-4, -4, 0}, {4, 4, 20}), false},
        {"die", Fixtures::StackRings(Die), false},
        {"toothless jaw", CloseBelow(ToothlessJaw(false)), false},
    };
    for (const auto& [name, body, bRefused] : cases) {
        for (const bool bUpper : {false, true}) {
            const GeometryObjectRef pSolid =
                MakeJaw(bUpper ? Turn(body, MakeTurn({180, 0, 0})) : body, bUpper);
            const GeometryObject* const jaws[] = {pSolid.get()};
            // Only this one message is asked for. A body that isn't refused may still be told
            // something else, so false doesn't mean that nothing is wrong with it.
            EXPECT_EQ(DescribeStance(jaws).wrong.starts_with(L"No teeth and no ridge"), bRefused)
                << name << " " << bUpper;
        }
    }
}

TEST(WrongScans, AHollowModelWithoutAFloorIsNoImpression)
{
    constexpr float Smaller = 0.93f, Wall = 2;
    const Surface jaw = Fixtures::GeneratedTeeth().lower.surface;
    Surface model = jaw;
    // The inner side of the wall is the jaw made smaller around the origin and lowered by 2: (20,
    // 30, 5) becomes (18.6, 27.9, 2.65).
    for (const Math::Point& p : jaw.points)
        model.points.emplace_back(p.x * Smaller, p.y * Smaller, p.z * Smaller - Wall);
    const int nPoints = static_cast<int>(jaw.points.size());
    // The inner side looks into the hollow, so from below it shows teeth as an impression does.
    // The two sides aren't joined at their edges, which leaves the model without a floor.
    for (const auto& [a, b, c] : jaw.faces)
        model.faces.push_back({a + nPoints, c + nPoints, b + nPoints});
    const GeometryObjectRef pModel = MakeObject(model), pImpression = MakeObject(TakeImpression(jaw));
    for (const float fUp : {1.0f, -1.0f})
        EXPECT_FALSE(HasHollowTeeth(pModel->vecVertices, pModel->vecFaces, {0, 0, fUp})) << fUp;
    // The counterpart: the same jaw as an impression does have hollow teeth when asked about the
    // side that it opens to, which is below. Without it the two checks above would also pass if
    // HasHollowTeeth found nothing at all.
    EXPECT_TRUE(HasHollowTeeth(pImpression->vecVertices, pImpression->vecFaces, {0, 0, -1}));
}

TEST(WrongScans, TheGroovesBesideAToothlessRidgeAreNoHollowTeeth)
{
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
    Fixtures::CastInPlaster(jaw, {"toothless", "horseshoe"});
    const GeometryObjectRef pModel = MakeObject(jaw.surface);
    // Asked about the side that upper teeth point to, where the grooves of the cast are open.
    EXPECT_FALSE(HasHollowTeeth(pModel->vecVertices, pModel->vecFaces, {0, 0, -1}));
}

TEST(WrongScans, JawsThatDontBiteAreToldSo)
{
    // The upper jaw is turned and then moved by way, while the lower one stays. So y = 12 brings
    // the upper jaw back and leaves the lower teeth in front, and a negative z pushes it into the
    // lower jaw. The defaults of -100 and 100 are there to keep the whole jaw.
    struct Case {
        const char* title;
        std::array<float, 3> turn;
        Math::Vector way;
        bool bBite;
        /// What was scanned: from there to the patient's right, and from the front to there.
        float xLeast = -100;
        float yMost = 100;
    };
    constexpr float Premolars = -7;
    // Many cases stand on both sides of a limit: open by 12 is a bite and by 25 isn't, 12 to the
    // back is and 18 isn't, 0.5 into each other is and 2 isn't. Shifts also count together: 5 to
    // the side passes with 7 to the back, but not with 12. A change of a limit in DescribeStance
    // has to stay between such neighbours.
    const Case cases[] = {
        {"in their bite", {}, {}, true},
        {"a distal bite, shifted to one side", {}, {5, 7, 0}, true},
        {"open by a thumb", {}, {0, 0, 12}, true},
        {"as far apart as an open mouth", {}, {0, 0, 25}, false},
        {"each in a frame of its own", {}, {20, 0, 0}, false},
        {"one behind the other", {}, {0, 70, 0}, false},
        {"lower teeth before the upper ones, as before surgery", {}, {0, 12, 0}, true},
        {"behind them", {}, {0, -11, 0}, true},
        {"beside them as well", {}, {5, 12, 0}, false},
        {"farther before them than any patient's", {}, {0, 18, 0}, false},
        {"farther behind them", {}, {0, -18, 0}, false},
        {"one beside the other by a tooth", {}, {7, 0, 0}, false},
        {"both around the middle of the view", {}, {0, 0, -14}, false},
        {"teeth in teeth", {}, {0, 0, -5}, false},
        {"cusps that touch a little too well", {}, {0, 0, -0.5f}, true},
        {"a little in each other", {}, {0, 0, -2}, false},
        {"tilted against each other", {14, 0, 0}, {}, false},
        {"open on one side", {8, 0, 0}, {0, 0, 4}, false},
        {"tilted to the front", {0, 14, 0}, {0, 0, 8}, false},
        {"tilted to the back", {0, -12, 0}, {0, 0, 8}, false},
        {"half a jaw, open to its side", {13, 0, 0}, {0, 0, 8}, true, 0},
        {"half a jaw beside the other", {}, {14, 0, 0}, false, 0},
        {"up to the premolars, as before surgery", {}, {0, 12, 0}, true, -100, Premolars},
        {"up to the premolars, one behind the other", {}, {0, 22, 0}, false, -100, Premolars},
        {"up to the premolars, one beside the other", {}, {20, 0, 0}, false, -100, Premolars},
        {"open on one side, touching on the other", {6, 0, 0}, {0, 0, 2}, true},
        {"open in front", {0, 6, 0}, {0, 0, 3}, true},
        {"open from the last molars on", {0, 11, 0}, {0, 0, 2.3f}, true},
        {"closed on the front teeth alone", {0, -9, 0}, {0, 0, 2}, true},
        {"tilted as much, and touching nowhere", {0, -9, 0}, {0, 0, 6}, false},
        {"turned against each other", {0, 0, 15}, {}, false},
        {"to the other side", {0, 0, -15}, {}, false},
    };
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const auto& [title, angles, way, bBite, xLeast, yMost] : cases) {
        SCOPED_TRACE(title);
        // Cuts before it turns, so the box is meant in the jaw's own frame. The other way round, a
        // tilted or shifted jaw would lose different teeth than its counterpart.
        const auto makeScan = [&](const Fixtures::LabelledJaw& jaw, const Math::Matrix& turn) {
            return MakeObject(Turn(CutOut(jaw.surface, xLeast, -100, yMost), turn));
        };
        Math::Matrix turn = MakeTurn(angles);
        turn.Translate(way.x, way.y, way.z);
        const GeometryObjectRef pUpper = makeScan(teeth.upper, turn), pLower = makeScan(teeth.lower, {});
        pUpper->SetType(GeometryObjectTypes::UpperJawModel);
        pLower->SetType(GeometryObjectTypes::GetLowerJawModelType());
        const GeometryObject* const pair[] = {pUpper.get(), pLower.get()};
        const StanceWords words = DescribeStance(pair);
        // Each jaw is fine by itself, so even the worst position gives a doubt and nothing in
        // wrong. Both are checked, as a message that moved from one to the other would otherwise
        // go unnoticed.
        EXPECT_EQ(QString::fromStdWString(words.wrong).toStdString(), "");
        EXPECT_EQ(words.doubt.empty(), bBite);
    }
}

TEST(WrongScans, JawsThatLieInOneAnotherArentInTheirBite)
{
    // Desk scanners write each jaw with its teeth up, at the same place.
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    Math::Matrix over;
    over.RotateY(180);
    // Turned over, the upper jaw has its teeth up like the lower one, and nothing moves the two
    // apart.
    const GeometryObjectRef scans[] = {MakeObject(Turn(teeth.upper.surface, over)),
                                       MakeObject(teeth.lower.surface)};
    scans[0]->SetType(GeometryObjectTypes::UpperJawModel);
    scans[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
    const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
    const std::string wrong = QString::fromStdWString(DescribeStance(jaws).wrong).toStdString();
    EXPECT_TRUE(wrong.starts_with("The upper jaw is upside down")) << wrong;
    // The lower jaw stands as it should, so the message must not blame it along with the upper
    // one.
    EXPECT_EQ(wrong.find("lower jaw is"), std::string::npos) << wrong;
}

TEST(WrongScans, OneScanLoadedForBothJawsIsToldHoweverItWasTurned)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth(5000);
    Math::Matrix over;
    over.RotateX(171);
    over.Translate(3, -40, 7);
    // Takes the lower surface first, but hands the upper jaw to DescribeStance first. The type
    // codes are 0 for the upper and 0x10000 for the lower jaw.
    const auto isTold = [&](const Surface& lower, const Surface& upper) {
        Geometry document(nullptr);
        const GeometryObject* const jaws[] = {AddSurface(document, upper, 0),
                                              AddSurface(document, lower, 0x10000)};
        return DescribeStance(jaws).wrong.find(L"the same scan") != std::wstring::npos;
    };
    // upper is a reference into teeth, finer a surface of its own. Both show the same teeth in
    // different triangles, so comparing points or faces one by one wouldn't find them to be the
    // same scan.
    const Surface &upper = teeth.upper.surface, finer = Fixtures::GeneratedTeeth(12000).upper.surface;
    EXPECT_TRUE(isTold(upper, upper));
    EXPECT_TRUE(isTold(Turn(upper, over), upper));
    EXPECT_TRUE(isTold(Turn(finer, over), upper)) << "of other triangles";
    EXPECT_FALSE(isTold(teeth.lower.surface, upper));

    // The uneven plate below both, as the scanner sees it.
    constexpr int Size = 50;
    // A grid of 51 by 51 points from -50 to 50, 2 apart. The sines push each point by up to 0.4 in
    // x and y, so that the pattern doesn't repeat evenly, yet it is exactly the same under both
    // jaws.
    Surface plate;
    for (int i = 0; i <= Size; ++i) {
        for (int j = 0; j <= Size; ++j) {
            const auto x = static_cast<float>(i), y = static_cast<float>(j);
            plate.points.emplace_back(2 * x - Size + 0.4f * std::sin(7 * x + y * y),
                                      2 * y - Size + 0.4f * std::sin(x * x + 5 * y), -20);
            // Point (i, j) has the index i * 51 + j, and b is its neighbour in the next row: for i
            // = 1 and j = 2 they are 53 and 104. The last row and column only end the triangles of
            // those before.
            const int a = i * (Size + 1) + j, b = a + Size + 1;
            if (i < Size && j < Size)
                plate.faces.insert(plate.faces.end(), {{a, a + 1, b}, {b, a + 1, b + 1}});
        }
    }
    const Surface onPlate = Join(teeth.lower.surface, plate);
    // The upper jaw is turned over to lie on the plate with its teeth up. A large part of both
    // scans is now identical, and still they are two jaws.
    EXPECT_FALSE(isTold(onPlate, Join(Turn(upper, MakeTurn({180, 0, 0})), plate)));
    EXPECT_TRUE(isTold(onPlate, Turn(onPlate, over)));

    // Without its last teeth on one side a jaw isn't like its mirror image.
    Surface mirrored = CutOut(finer, -15, -100, 100);
    // Mirrored from top to bottom, a jaw with two equal sides is the same as one turned over, so a
    // search among turns alone would find it. With one side cut short only a mirror image fits.
    for (Math::Point& p : mirrored.points)
        p.z = -p.z;
    // Mirroring reverses the winding, and swapping two corners puts the outside back where it was.
    for (auto& face : mirrored.faces)
        std::swap(face[0], face[1]);
    EXPECT_TRUE(isTold(mirrored, CutOut(upper, -15, -100, 100))) << "mirrored in place";
}

TEST(WrongScans, TeethTellInWhichUnitAScanIs)
{
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    // Keeps the triangles of the given teeth and leaves out the gum between them. The list of
    // points stays whole for the sake of the indexes.
    const auto keep = [&jaw](std::vector<int> teeth) {
        Surface kept{jaw.surface.points, {}};
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (std::ranges::count(teeth, jaw.labels[f]) > 0)
                kept.faces.push_back(jaw.surface.faces[f]);
        }
        return kept;
    };
    // The jaw in centimetres, 8.5 long, is shorter than the single tooth with its 11, so length
    // alone can't tell the unit; the shape has to.
    const struct {
        const char* name;
        Surface scan;
        /// In millimetres.
        float fLength;
        bool bOther;
    } cases[] = {{"a jaw in centimetres", jaw.surface, 8.5f, true},
                 {"a single tooth", keep({46}), 11, false},
                 {"two teeth in tenths of millimetres", keep({46, 47}), 220, true}};
    for (const auto& [name, scan, fLength, bOther] : cases) {
        const Math::BoundingBox box = MakeObject(scan)->boundBox;
        const Math::Vector size = box.ptMax - box.ptMin;
        // Scaled until the longest side of the box is fLength: if that side were 50, the jaw in
        // centimetres would be multiplied by 0.17.
        Surface scaled = scan;
        for (Math::Point& p : scaled.points)
            p *= fLength / std::max({size.x, size.y, size.z});
        EXPECT_EQ(DescribeWrongSize(*MakeObject(scaled)).isEmpty(), !bOther) << name;
    }
}

TEST(WrongScans, AFewTeethThatLookToTheSideMayBeTheScanOfABite)
{
    const Surface jaw = Fixtures::GeneratedTeeth().lower.surface;
    // The box from (0, 0) on leaves the back teeth of one side. Both scans are told to lie on
    // their side, but only for these few may the message offer the scan of a bite as a reason; a
    // whole jaw is never meant to get it.
    for (const auto& [scan, bMayBe] : {std::pair(CutOut(jaw, 0, 0, 100), true), {jaw, false}}) {
        const GeometryObjectRef pScan = MakeJaw(Turn(scan, MakeTurn({90, 0, 0})), false);
        const GeometryObject* const jaws[] = {pScan.get()};
        const std::wstring wrong = DescribeStance(jaws).wrong;
        EXPECT_NE(wrong.find(L"lies on its side"), std::wstring::npos);
        EXPECT_EQ(wrong.find(L"scan of the bite") != std::wstring::npos, bMayBe);
    }
}

TEST(WrongScans, RidgesWithFewTeethMayBeFarApartButNotInEachOther)
{
    constexpr std::array Left{3};
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    // With all their teeth, jaws that are 25 apart are already doubted. Here only the third tooth
    // of each side is left, and 30 has to pass, while 14 into each other is still doubted.
    for (const float fApart : {30.0f, -14.0f}) {
        Math::Matrix way;
        way.Translate(0, 0, fApart);
        const GeometryObjectRef scans[] = {MakeObject(Turn(LeaveTeeth(teeth.upper, Left), way)),
                                           MakeObject(LeaveTeeth(teeth.lower, Left))};
        scans[0]->SetType(GeometryObjectTypes::UpperJawModel);
        scans[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
        const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
        const StanceWords words = DescribeStance(jaws);
        EXPECT_EQ(words.wrong, L"");
        EXPECT_EQ(words.doubt.find(L"in their bite") == std::wstring::npos, fApart > 0) << fApart;
    }
}

TEST(WrongScans, WhatHasNeitherTeethNorARidgeIsNoJaw)
{
    constexpr int Width = 90, Length = 70;
    for (const bool bUpper : {true, false}) {
        // The table alone, which is never quite level, and as it is when something round was pressed into it.
        for (const float fBulge : {0.5f, 6.0f}) {
            Surface table;
            for (int y = 0; y <= Length; ++y) {
                for (int x = 0; x <= Width; ++x) {
                    const auto v = static_cast<int>(table.points.size());
                    const float fAside = static_cast<float>(2 * x - Width) / Width,
                                fBehind = static_cast<float>(2 * y - Length) / Length;
                    // The height is fBulge in the middle, at x = 45 and y = 35, and falls to 0 at
                    // all four edges. So 0.5 gives a table that is nearly flat and 6 a clear
                    // mound.
                    table.points.emplace_back(x, y, fBulge * (1 - fAside * fAside) * (1 - fBehind * fBehind));
                    // A row has Width + 1 points, so v - Width - 1 is the point before v in y, and
                    // v - Width - 2 the one beside that. Looking back like this, each square uses
                    // points that are already there.
                    if (x > 0 && y > 0)
                        table.faces.insert(table.faces.end(),
                                           {{v - Width - 2, v, v - Width - 1}, {v - Width - 2, v - 1, v}});
                }
            }
            // For the upper jaw the table is turned over, as its outer side has to look down like
            // that of upper teeth.
            const GeometryObjectRef pScan = MakeObject(bUpper ? Turn(table, MakeTurn({180, 0, 0})) : table);
            pScan->typeCode = bUpper ? 0 : 0x10000;
            const GeometryObject* const scans[] = {pScan.get()};
            EXPECT_NE(DescribeStance(scans).wrong.find(L"No teeth and no ridge"), std::wstring::npos)
                << bUpper << " " << fBulge;
        }
    }
}

TEST(WrongScans, TheGumOfAJawWhoseTeethWereCutOutIsNoToothlessJaw)
{
    const Fixtures::Dentition teeth = Fixtures::ScannedTeeth(0);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample scans";
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        // Only what is labelled 0 stays, which leaves holes where the teeth stood.
        Surface gum{pJaw->surface.points, {}};
        for (size_t f = 0; f < pJaw->labels.size(); ++f) {
            if (pJaw->labels[f] == 0)
                gum.faces.push_back(pJaw->surface.faces[f]);
        }
        // The toothless ridge is the counterpart: it has no teeth either, but nothing was cut out
        // of it, so nothing may be said.
        for (const auto& [surface, told] : {std::pair(gum, "are cut out"),
                                            {Turn(gum, MakeTurn({90, 0, 0})), "are cut out"},
                                            {ToothlessJaw(pJaw->bUpper), ""}}) {
            const GeometryObjectRef pScan = MakeJaw(surface, pJaw->bUpper);
            const std::string wrong = GetWrong(*pScan);
            EXPECT_THAT(wrong, testing::HasSubstr(told)) << pJaw->bUpper;
            // An empty text is part of any message, so for the toothless jaw the check above
            // passes whatever is said. This one makes sure that the message is really empty there.
            EXPECT_EQ(wrong.empty(), std::string(told).empty()) << wrong;
        }
    }
}

TEST(WrongScans, TheImpressionOfAToothlessJawHasAGrooveButNoRidge)
{
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    Fixtures::LoseTeeth(jaw);
    // Reversed, the triangles look down, and the half turn below makes them look up again. What
    // was a ridge is then a groove that is open to the top.
    for (auto& [a, b, c] : jaw.surface.faces)
        std::swap(b, c);
    const GeometryObjectRef pScan = MakeJaw(Turn(jaw.surface, MakeTurn({180, 0, 0})), false);
    EXPECT_THAT(GetWrong(*pScan), testing::StartsWith("No teeth and no ridge"));
}

TEST(WrongScans, ABowlHasARimButNoRidge)
{
    constexpr int Rings = 20, Sectors = 72;
    constexpr float Radius = 30;
    Surface bowl{{{0, 0, 10}}, {}};
    for (int i = 1; i <= Rings; ++i) {
        for (int k = 0; k < Sectors; ++k) {
            const float fTurn = 2 * std::numbers::pi_v<float> * static_cast<float>(k) / Sectors,
                        fAway = Radius * static_cast<float>(i) / Rings;
            // The bowl rises from 10 in the middle to 25 at its rim, 30 away: 10 + 30 * 30 / 60.
            // The rim is its highest part, as a ridge would be, but nothing goes down again
            // outside it.
            bowl.points.emplace_back(fAway * std::cos(fTurn), fAway * std::sin(fTurn),
                                     10 + fAway * fAway / 60);
            // Point 0 is the middle and ring i starts at 1 + (i - 1) * Sectors. The last sector
            // closes with the first: for i = 2 and k = 71 the triangles are {72, 1, 144} and {1,
            // 73, 144}. For i = 1 there is no inner ring, nInner is negative and must not be used.
            const int nNext = (k + 1) % Sectors, nInner = 1 + (i - 2) * Sectors, nOuter = nInner + Sectors;
            if (i == 1)
                bowl.faces.push_back({0, 1 + nNext, 1 + k});
            else
                bowl.faces.insert(bowl.faces.end(), {{nInner + k, nInner + nNext, nOuter + k},
                                                     {nInner + nNext, nOuter + nNext, nOuter + k}});
        }
    }
    const GeometryObjectRef pBowl = MakeJaw(bowl, false);
    EXPECT_THAT(GetWrong(*pBowl), testing::StartsWith("No teeth and no ridge"));
}

TEST(WrongScans, PostsOfImplantsAreNoSecondJaw)
{
    // Behind the incisors all teeth are lost.
    constexpr float HalfAPost = 2.2f, Height = 9;
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
    Surface scan{jaw.surface.points, {}};
    std::map<int, std::vector<Math::Point>> lost;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const auto& face = jaw.surface.faces[f];
        const int nPlace = jaw.labels[f] % 10;
        // The last digit is the place in the row, and gum, label 0, counts as 0, so it stays along
        // with the incisors. Places 4 and 6 are remembered by tooth number, which gives each lost
        // tooth a post of its own.
        if (nPlace <= 2)
            scan.faces.push_back(face);
        else if (nPlace == 4 || nPlace == 6)
            lost[jaw.labels[f]].push_back(scan.points[face[0]]);
    }
    for (const auto& [nTooth, places] : lost) {
        // The post stands in the middle of the lost tooth's extent in x and y. An entry in lost
        // exists only once a point was added, so places is never empty here.
        const auto [left, right] = std::ranges::minmax(places, {}, &Math::Point::x);
        const auto [front, back] = std::ranges::minmax(places, {}, &Math::Point::y);
        const float x = (left.x + right.x) / 2, y = (front.y + back.y) / 2;
        Surface post =
            Fixtures::Box({x - HalfAPost, y - HalfAPost, 0}, {x + HalfAPost, y + HalfAPost, Height});
        // Takes off the lid at the height of 9, the end that is turned away from the teeth, and
        // leaves a post that is open there.
        std::erase_if(post.faces, [&](const auto& face) {
            return std::ranges::all_of(face, [&](int v) { return post.points[v].z == Height; });
        });
        scan = Join(scan, post);
    }
    EXPECT_FALSE(HoldsBothJaws(MakeObject(scan)->GetRelief()));
}

TEST(WrongScans, ANameTagAtTheFrontOfAModelIsNoSecondJaw)
{
    constexpr float HalfWidth = 10, Length = 14, Thickness = 4;
    // Each jaw is copied, as PutOnTable changes it. The front and the floor are measured only
    // after that, so that they are those of the whole model.
    for (Fixtures::LabelledJaw jaw : {Fixtures::GeneratedTeeth().upper, Fixtures::GeneratedTeeth().lower}) {
        Fixtures::PutOnTable(jaw, true);
        const auto& points = jaw.surface.points;
        const float yFront = std::ranges::min(points, {}, &Math::Point::y).y;
        // An upper model has its base at the top and a lower one at the bottom, and the tag is as
        // high as the lowest 4 of that base.
        const float zFloor = jaw.bUpper ? std::ranges::max(points, {}, &Math::Point::z).z - Thickness
                                        : std::ranges::min(points, {}, &Math::Point::z).z;
        // Reaches 1 into the model, so that no gap is left between them: with the front at y = -30
        // the tag goes from -44 to -29.
        const Surface tag =
            Fixtures::Box({-HalfWidth, yFront - Length, zFloor}, {HalfWidth, yFront + 1, zFloor + Thickness});
        EXPECT_FALSE(HoldsBothJaws(MakeObject(Join(jaw.surface, tag))->GetRelief()));
    }
}

TEST(WrongScans, TeethWithoutGumAreCalledCutOut)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        Surface plan;
        for (const int nNumber : pJaw->GetToothNumbers())
            plan = Join(std::move(plan), GetSeparateTooth(*pJaw, nNumber));
        const GeometryObjectRef pPlan = MakeJaw(plan, pJaw->bUpper);
        const GeometryObject* const jaws[] = {pPlan.get()};
        // Compares the whole message, so nothing else may be said about these teeth beside their
        // being cut out.
        EXPECT_EQ(DescribeStance(jaws).wrong, SayThatTeethAreCutOut().toStdWString());
    }
}

TEST(WrongScans, APlanThatWasExportedIsKnownByItsRoots)
{
    constexpr float HalfWidth = 2.5f, HalfLength = 9;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        Surface plan = pJaw->surface, inParts = pJaw->surface;
        for (const Fixtures::ToothPoints& tooth : GetToothPoints(*pJaw)) {
            const Math::Point crown = (tooth.widthPoints[0].ptPosition + tooth.widthPoints[1].ptPosition) / 2;
            Surface root = Fixtures::Sphere({}, 1, 400);
            // Makes the ball an ellipsoid, 5 wide and 18 long. Adding or subtracting 1 before
            // scaling puts one of its ends at the crown, so the root goes from there up in an
            // upper jaw and down in a lower one.
            for (Math::Point& p : root.points)
                p = crown + Math::Vector(HalfWidth * p.x, HalfWidth * p.y,
                                         HalfLength * (p.z + (pJaw->bUpper ? 1 : -1)));
            // plan has to take the root before it is clamped below, as it needs the round tips.
            plan = Join(plan, root);
            // The floor of a low model, between letters and gaps.
            for (Math::Point& p : root.points)
                p.z = std::clamp(p.z, -16.0f, 16.0f);
            // Here the tips that went beyond 16 all end flat at one level, which is how a floor in
            // pieces differs from roots.
            inParts = Join(inParts, root);
        }
        // Neither the pieces of a floor nor the plain jaw may count as roots, so that the last
        // check holds for the round tips and not for just anything below the gum.
        EXPECT_FALSE(HasRoots(MakeObject(inParts)->GetRelief()));
        EXPECT_FALSE(HasRoots(MakeObject(pJaw->surface)->GetRelief()));
        EXPECT_TRUE(HasRoots(MakeObject(plan)->GetRelief()));
    }
}

} // namespace
} // namespace Kiru::Geometry
