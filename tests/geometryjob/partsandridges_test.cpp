/*
 * Checks what is told about the stance of jaws that are cut to parts, keep few or no teeth, or are
 * cast in plaster. Apart from one test that fills a JawStance by hand, the tests take a generated
 * or sampled jaw, cut or empty it while it is still upright, and turn it by known angles with
 * MakeTurn. The turned surface becomes a geometry object, from which the stance is found and put
 * into words. What is told has to undo the turn that was applied, and an empty text means that
 * nothing needs turning, so the tests check the silence as strictly as the words.
 */
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/wrongscans.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/geometryjob/wrongjaws.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/teeth.h"

#include <gmock/gmock.h>

#include <functional>
#include <map>
#include <set>

namespace Kiru::Geometry
{
namespace
{

TEST(PartsAndRidges, APartOfAnArchIsToldItsOddAngle)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    Surface side = teeth.lower.surface;
    // Faces whose first corner lies at x below 14 go, which leaves one side of the arch. The
    // points stay in the surface although no face uses them any more.
    std::erase_if(side.faces, [&](const auto& face) { return side.points[face[0]].x < 14; });
    // Each row holds the turn about Y and the range in which it has to be found: a part turned by
    // 60 may be read as 40 to 80. For the part that isn't turned the range is 0 to 0, so FindTurn
    // has to give exactly zero and not some small angle.
    for (const auto& [nTurn, nLeast, nMost] : {std::array{0, 0, 0}, {-35, -45, -25}, {60, 40, 80}}) {
        const GeometryObjectRef pScan = MakeObject(Turn(side, MakeTurn({0, static_cast<float>(nTurn), 0})));
        const auto stance = FindStance(pScan->GetRelief());
        ASSERT_TRUE(stance);
        // FindTurn gives the turn that brings the jaw back, so its part about Y is negated before
        // it is compared with the turn that was applied.
        const float fBack = -FindTurn(*stance, false)[1];
        EXPECT_TRUE(fBack >= nLeast && fBack <= nMost) << fBack;
    }
}

TEST(PartsAndRidges, APartThatIsAskewIsntToldToTurnByARightAngle)
{
    constexpr float Degree = std::numbers::pi_v<float> / 180, Uncertain = 28, FrontUncertain = 36;
    // Turns that are near a right angle are told as one: 64 lies 26 degrees from 90 and becomes
    // -90, -110 lies 20 from -90 and becomes 90. The odd ones stay odd, though rounded: -55, which
    // is 35 off, becomes 55, and 52 becomes -50.
    for (const auto& [fAskew, fTold] : {std::pair(52.0f, -50.0f), {-55, 55}, {64, -90}, {-110, 90}}) {
        // The third value is where the front points. Without a turn it is (0, -1, 0), so forward
        // is along minus Y, and a positive angle swings it towards plus X. The first value keeps
        // the jaw upright, so that the turn about Z alone is in question.
        JawStance stance{
            {0, 0, 1}, Uncertain, {std::sin(fAskew * Degree), -std::cos(fAskew * Degree), 0}, FrontUncertain};
        stance.bMostlyTeeth = true;
        // The comparison is exact although the front came from a sine and a cosine, so FindTurn
        // has to round what it tells.
        EXPECT_EQ(FindTurn(stance, false)[2], fTold) << fAskew;
    }
}

TEST(PartsAndRidges, APartOfAnArchFacesForwardOrIsToldSo)
{
    // Limits of 100 lie beyond the arch and cut nothing there. So the half is cut at x of 0 alone,
    // and the front teeth at y of -5 alone.
    constexpr float BothSides = -100, Front = -100, Back = 100;
    const struct {
        const char* name;
        float xLeast;
        float yLeast;
        float yMost;
        // Whether the part shows where its front is. Two molars don't: they may not be called
        // wrong even when turned by 180 degrees, but words.doubt has to say something in both
        // positions.
        bool bKnown;
    } cases[] = {{"half", 0, Front, Back, true},
                 {"canine to molars", 0, -18, Back, true},
                 {"front teeth", BothSides, Front, -5, true},
                 {"two molars", 0, 0, Back, false}};
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const auto& [name, xLeast, yLeast, yMost, bKnown] : cases) {
        for (const float fTurn : {0, 180}) {
            // The part is cut before it is turned, since the limits hold for the upright jaw.
            // After a turn by 180 degrees the same limits would keep the opposite side.
            const auto makeScan = [&](const Fixtures::LabelledJaw& jaw) {
                return MakeObject(Turn(CutOut(jaw.surface, xLeast, yLeast, yMost), MakeTurn({0, 0, fTurn})));
            };
            const GeometryObjectRef scans[] = {makeScan(teeth.upper), makeScan(teeth.lower)};
            scans[0]->SetType(GeometryObjectTypes::UpperJawModel);
            scans[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
            const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
            const StanceWords words = DescribeStance(jaws);
            const std::string wrong = QString::fromStdWString(words.wrong).toStdString();
            EXPECT_EQ(wrong.empty(), !bKnown || fTurn == 0) << name << ": " << wrong;
            if (!wrong.empty()) {
                // QString::toStdString gives UTF-8, so the degree sign in this literal matches
                // only as long as narrow literals are compiled as UTF-8 too.
                EXPECT_THAT(wrong, testing::HasSubstr("turn them by 180\u00B0 around Z")) << name;
            }
            EXPECT_EQ(words.doubt.empty(), bKnown) << name;
        }
    }
}

TEST(PartsAndRidges, PartsOfBothJawsTellHowTheyLeanAndSoonestAlongTheirRow)
{
    // How far a part may lean depends on the axis. A half has to be told at 38 degrees about X but
    // already at 22 about Y, and for the front teeth, whose row runs across, the two axes change
    // places.
    constexpr float BothSides = -100, Front = -100, Back = 100, Lean = 38, AlongRow = 22, ByNature = 0.5f;
    const struct {
        const char* name;
        float xLeast;
        float yLeast;
        float yMost;
        std::array<float, 3> lean;
    } cases[] = {{"half", 0, Front, Back, {Lean, 0, 0}},
                 {"side teeth", 14, Front, Back, {Lean, 0, 0}},
                 {"front teeth", BothSides, Front, -14, {0, Lean, 0}},
                 {"half to its front", 0, Front, Back, {0, AlongRow, 0}},
                 {"front teeth to one side", BothSides, Front, -14, {AlongRow, 0, 0}}};
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const auto& [name, xLeast, yLeast, yMost, lean] : cases) {
        // At a factor of 1 or -1 the lean has to be told, at a half it still has to pass. So of 38
        // degrees 19 are let through, and of 22 degrees 11, to either side.
        for (const float fSide : {0.0f, ByNature, -ByNature, 1.0f, -1.0f}) {
            // Both jaws get the same matrix, as two scans in one frame would, so neither can serve
            // as an upright measure for the other.
            const Math::Matrix turn = MakeTurn({lean[0] * fSide, lean[1] * fSide, 0});
            const GeometryObjectRef scans[] = {
                MakeObject(Turn(CutOut(teeth.upper.surface, xLeast, yLeast, yMost), turn)),
                MakeObject(Turn(CutOut(teeth.lower.surface, xLeast, yLeast, yMost), turn))};
            scans[0]->SetType(GeometryObjectTypes::UpperJawModel);
            scans[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
            const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
            const std::string wrong = QString::fromStdWString(DescribeStance(jaws).wrong).toStdString();
            EXPECT_EQ(wrong.empty(), std::abs(fSide) <= ByNature) << name << ", " << fSide << ": " << wrong;
        }
    }
}

TEST(PartsAndRidges, APartTellsWhetherTheOtherJawIsTiltedAlone)
{
    constexpr float BothSides = -100, Side = 14;
    const struct {
        const char* name;
        float xLeastOfUpper;
        float xLeastOfLower;
        float fUpper;
        float fLower;
        // How the text has to begin. If one jaw leans and the other stands level, the leaning one
        // is named, even if it is the whole one and the level one a part. If both lean by the same
        // angle, as with 25 and 25, both are named.
        const char* told;
    } cases[] = {{"whole above a part", BothSides, Side, 25, 0, "The upper jaw is"},
                 {"whole above a part, in one frame", BothSides, Side, 25, 25, "Both jaws are"},
                 {"whole below a part", Side, BothSides, 0, -30, "The lower jaw is"},
                 {"a part above a whole one", Side, BothSides, 55, 0, "The upper jaw is"},
                 {"one of two parts", Side, Side, 0, 55, "The lower jaw is"},
                 {"two parts in one frame", Side, Side, 45, 45, "Both jaws are"}};
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const auto& [name, xLeastOfUpper, xLeastOfLower, fUpper, fLower, told] : cases) {
        // A cut in x alone: the limits of -100 and 100 for y leave the length of the arch as it
        // is. MakeJaw is also told which jaw it makes, so no type has to be set afterwards.
        const auto makeScan = [](const Surface& jaw, float xLeast, float fLean, bool bUpper) {
            return MakeJaw(Turn(CutOut(jaw, xLeast, -100, 100), MakeTurn({fLean, 0, 0})), bUpper);
        };
        const GeometryObjectRef scans[] = {makeScan(teeth.upper.surface, xLeastOfUpper, fUpper, true),
                                           makeScan(teeth.lower.surface, xLeastOfLower, fLower, false)};
        const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
        const std::string wrong = QString::fromStdWString(DescribeStance(jaws).wrong).toStdString();
        EXPECT_THAT(wrong, testing::StartsWith(told)) << name;
        // The text has to be a single line, so that the jaw that stands level isn't complained of
        // on a second one.
        EXPECT_THAT(wrong, testing::Not(testing::HasSubstr("\n"))) << name;
    }
}

TEST(PartsAndRidges, AFewFrontTeethStandUprightWhateverTheirSides)
{
    // Their row tells whether they lean to one side.
    constexpr float TooFarAside = 28;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        // The piece begins at -10, -5 or 0 and ends at 10, so it shrinks from a span of 20 to one
        // of 10 and is lopsided in the last two rounds.
        for (const float xLeast : {-10, -5, 0}) {
            Surface front = CutOut(pJaw->surface, xLeast, -100, -10);
            // CutOut has no upper limit for x, so the far end is cut here, again by the first
            // corner of a face.
            std::erase_if(front.faces, [&](const auto& face) { return front.points[face[0]].x > 10; });
            SCOPED_TRACE(testing::Message() << pJaw->bUpper << " from " << xLeast);
            ExpectToPassUprightOnly(front, pJaw->bUpper);
            // Just the widest piece, from -10 to 10, also has to show a lean of 28 degrees about
            // X. The narrower ones are done after the check above.
            if (xLeast > -10)
                continue;
            const GeometryObjectRef pTilted =
                MakeJaw(Turn(front, MakeTurn({TooFarAside, 0, 0})), pJaw->bUpper);
            const GeometryObject* const jaws[] = {pTilted.get()};
            EXPECT_FALSE(DescribeStance(jaws).wrong.empty());
        }
    }
}

TEST(PartsAndRidges, FewTeethLeftInAJawDontMakeItLean)
{
    // The half begins at -10 and not at 0, so a strip beyond the middle stays with it.
    constexpr float Whole = -100, Half = -10;
    const struct {
        const char* name;
        // Places within a quarter of the dentition, as in the last digit of a tooth number: 1 and
        // 2 are incisors, 3 is the canine, 6 and 7 are molars.
        std::vector<int> teeth;
        float xLeast;
    } cases[] = {{"incisors", {1, 2}, Whole},
                 {"canines", {3}, Whole},
                 {"molars", {6, 7}, Whole},
                 // Its ridge seems to lean and to face aside.
                 {"molars of one half", {6, 7}, Half}};
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const auto& [name, left, xLeast] : cases) {
        for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            SCOPED_TRACE(testing::Message() << name << ", " << pJaw->bUpper);
            // LeaveTeeth comes first because it needs the labels, and CutOut gives back a bare
            // surface without them.
            ExpectToPassUprightOnly(CutOut(LeaveTeeth(*pJaw, left), xLeast, -100, 100), pJaw->bUpper);
        }
    }
}

TEST(PartsAndRidges, ARowOfTeethThatLeansAgainstItsRidgeDoesntTiltTheJaw)
{
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    std::set<int> ofTeeth;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        // LoseTeeth takes away the teeth whose faces still carry a label. Setting the labels of 43
        // to 47 to zero therefore keeps this row, while the rest of the lower teeth go. The row's
        // points are noted first, as the labels can't tell them afterwards.
        if (jaw.labels[f] >= 43 && jaw.labels[f] <= 47) {
            ofTeeth.insert(jaw.surface.faces[f].begin(), jaw.surface.faces[f].end());
            jaw.labels[f] = 0;
        }
    }
    Fixtures::LoseTeeth(jaw);
    Surface& scan = jaw.surface;
    Math::BoundingBox box;
    // The box starts from a real point, so that it doesn't also span the origin. This needs at
    // least one face labelled 43 to 47, or there would be no first element to read.
    box.Set(scan.points[*ofTeeth.begin()]);
    for (const int v : ofTeeth)
        box.Extend(scan.points[v]);
    // The pivot of the row: the middle of its box in x and y, at its lowest z. In a lower jaw the
    // crowns point up, so that is the level of the necks.
    const Math::Vector toNeck(box.GetCenter().x, box.GetCenter().y, box.ptMin.z);
    const Math::Matrix lean = MakeTurn({0, 30, 0});
    // The indices were gathered before LoseTeeth ran, so they hold only because it leaves the
    // points in their order. A point 8 above the pivot moves aside by 8 * sin(30), which is 4,
    // while the ridge below stays level.
    for (const int v : ofTeeth)
        scan.points[v] = (scan.points[v] - toNeck) * lean + toNeck;
    const GeometryObjectRef pScan = MakeJaw(scan, false);
    EXPECT_EQ(GetWrong(*pScan), "");
}

TEST(PartsAndRidges, AJawThatHasLostOneSideOfItsTeethLeansAsItsRidgeDoes)
{
    constexpr int FirstLost = 3;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (Fixtures::LabelledJaw jaw : {teeth.upper, teeth.lower}) {
        // Quarters 1 and 4 of the tooth numbers are the same side of the mouth, above and below.
        const int nSide = jaw.bUpper ? 1 : 4;
        // The labels that stay name the teeth that LoseTeeth takes. In the upper jaw 13 stays and
        // is lost, whereas 12 and 23 become 0 and are kept.
        for (uint8_t& label : jaw.labels)
            label = label / 10 == nSide && label % 10 >= FirstLost ? label : 0;
        Fixtures::LoseTeeth(jaw);
        for (const float fTilt : {-15, 0, 15}) {
            const GeometryObjectRef pScan = MakeJaw(Turn(jaw.surface, MakeTurn({fTilt, 0, 0})), jaw.bUpper);
            const GeometryObject* const jaws[] = {pScan.get()};
            const StanceWords words = DescribeStance(jaws);
            // Fifteen degrees may be told as wrong or merely as tilted. Either will do, so the two
            // texts are joined.
            const std::string told = QString::fromStdWString(words.wrong + words.tilted).toStdString();
            EXPECT_THAT(told, testing::HasSubstr(fTilt == 0 ? "" : fTilt < 0 ? "by " : "by -"));
            EXPECT_EQ(told.empty(), fTilt == 0) << "tilted by " << fTilt << ": " << told;
        }
    }
}

TEST(PartsAndRidges, WithoutTeethTheRidgeTellsHowAJawStands)
{
    // Small turns pass even when they come together, as 8, -10 and 10 do, while 25 about a single
    // axis is told. With 5 about Y and 90 about Z just the quarter turn has to be spoken of.
    const struct {
        std::array<float, 3> turn;
        const char* said;
    } cases[] = {
        {{0, 0, 0}, ""},
        {{8, -10, 10}, ""},
        {{0, 25, 0}, "tilted too far: turn it by -"},
        {{-25, 0, 0}, "tilted too far: turn it by 25\u00B0 around X"},
        {{0, 0, 180}, "doesn't face forward: turn it by 180\u00B0 around Z"},
        {{0, 5, 90}, "doesn't face forward: turn it by -90\u00B0 around Z"},
        {{90, 0, 0}, "lies on its side: turn it by -90\u00B0 around X"},
        {{0, -90, 0}, "lies on its side: turn it by 90\u00B0 around Y"},
        {{180, 0, 0}, "turn it by 180\u00B0 around X"},
    };
    for (const bool bUpper : {true, false}) {
        for (const auto& [turn, said] : cases) {
            const GeometryObjectRef pScan = MakeJaw(Turn(ToothlessJaw(bUpper), MakeTurn(turn)), bUpper);
            const std::string words = GetWrong(*pScan);
            SCOPED_TRACE(testing::Message() << bUpper << ": " << testing::PrintToString(turn));
            EXPECT_THAT(words, testing::HasSubstr(said));
            // An empty substring is found in any text, so for the jaws that stand well this line
            // alone proves that nothing is said.
            EXPECT_EQ(words.empty(), std::string(said).empty()) << words;
        }
    }
}

TEST(PartsAndRidges, TheRidgeTellsItBesideTwoCaninesAsWell)
{
    constexpr float Front = 15, Crest = 15;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        const bool bUpper = pJaw->bUpper;
        Surface canines =
            Join(GetLabelledFaces(*pJaw, bUpper ? 13 : 33), GetLabelledFaces(*pJaw, bUpper ? 23 : 43));
        // The first corner of the first canine stands for both. They are shifted together, so that
        // it comes to y of 15, and by 15 in z towards the side to which the crowns point: down in
        // the upper jaw, up in the lower. That lifts them off the ridge of the toothless jaw.
        const float yCanines = canines.points[canines.faces[0][0]].y;
        for (Math::Point& p : canines.points)
            p += Math::Vector(0, Front - yCanines, bUpper ? -Crest : Crest);
        const Surface jaw = Join(ToothlessJaw(bUpper), canines);
        ASSERT_TRUE(FindStance(MakeObject(jaw)->GetRelief()));
        for (const auto& [turn, said] : {std::pair(std::array{0.0f, 0.0f, 0.0f}, ""),
                                         {{0.0f, 10.0f, 0.0f}, ""},
                                         {{0.0f, 25.0f, 0.0f}, "tilted too far: turn it by -"},
                                         {{0.0f, -25.0f, 0.0f}, "tilted too far: turn it by "},
                                         {{-25.0f, 0.0f, 0.0f}, "tilted too far: turn it by 25"}}) {
            const GeometryObjectRef pScan = MakeJaw(Turn(jaw, MakeTurn(turn)), bUpper);
            const std::string words = GetWrong(*pScan);
            SCOPED_TRACE(testing::Message() << bUpper << ": " << testing::PrintToString(turn));
            EXPECT_THAT(words, testing::HasSubstr(said));
            EXPECT_EQ(words.empty(), std::string(said).empty()) << words;
            // What rises beside the teeth is seen from there, or its back would pass for cheek.
            constexpr float MostOff = 0.17f;
            const Math::Matrix way = MakeTurn(turn);
            // Turning the origin as well and subtracting it leaves the bare direction, whatever
            // shift the matrix may hold.
            const Math::Vector toRoots = Math::Point(0, 0, bUpper ? 1 : -1) * way - Math::Point() * way;
            // Between two directions of length one, a difference of 0.17 is an angle of a little
            // less than ten degrees.
            EXPECT_LT((FindWayToRoots(pScan->GetRelief(), bUpper) - toRoots).Length(), MostOff);
        }
    }
}

TEST(PartsAndRidges, AToothlessJawThatLeansAsideIsToldBeforeItIsTooFarOff)
{
    for (const bool bUpper : {true, false}) {
        // A lean of 13.5 degrees is mentioned but not yet called wrong, so words.wrong stays empty
        // in all three cases. The text may go on after "-1" with any digit, which leaves room for
        // rounding to -13 or -14.
        for (const auto& [turn, said] :
             {std::pair(std::array{13.5f, 0.0f, 0.0f}, "tilted too far: turn it by -1"),
              {{0.0f, 10.0f, 0.0f}, ""},
              {{5.0f, 0.0f, 10.0f}, ""}}) {
            const GeometryObjectRef pScan = MakeJaw(Turn(ToothlessJaw(bUpper), MakeTurn(turn)), bUpper);
            const GeometryObject* const jaws[] = {pScan.get()};
            const StanceWords words = DescribeStance(jaws);
            EXPECT_EQ(words.wrong, L"");
            const std::string tilted = QString::fromStdWString(words.tilted).toStdString();
            EXPECT_THAT(tilted, testing::HasSubstr(said));
            EXPECT_EQ(tilted.empty(), std::string(said).empty()) << tilted;
        }
    }
}

TEST(PartsAndRidges, TheRidgeOfAPlasterModelTellsItAsWell)
{
    for (const bool bUpper : {true, false}) {
        const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
        Fixtures::LabelledJaw jaw = bUpper ? teeth.upper : teeth.lower;
        Fixtures::CastInPlaster(jaw, {"toothless", "trimmed"});
        for (const std::array<float, 3>& turn :
             {std::array<float, 3>{}, {0, 0, 180}, {90, 0, 0}, {0, -90, 0}, {0, 25, 0}}) {
            const GeometryObjectRef pScan = MakeJaw(Turn(jaw.surface, MakeTurn(turn)), bUpper);
            const GeometryObject* const jaws[] = {pScan.get()};
            // The parentheses are needed: without them the preprocessor would take the comma in
            // the template arguments for one between arguments of the macro.
            EXPECT_EQ(DescribeStance(jaws).bToBeTurned, turn != (std::array<float, 3>{}))
                << bUpper << " turned by " << testing::PrintToString(turn);
        }
    }
}

/// The faces of which a corner is kept, with their labels.
Fixtures::LabelledJaw CutOutForPlaster(const Fixtures::LabelledJaw& whole,
                                       const std::function<bool(const Math::Point&)>& isKept)
{
    Fixtures::LabelledJaw jaw{{}, {}, whole.bUpper};
    // Maps an index in the whole jaw to the one in the part.
    std::map<int, int> places;
    for (size_t f = 0; f < whole.labels.size(); ++f) {
        std::array<int, 3> face = whole.surface.faces[f];
        // The first corner decides for the whole face, so the border is ragged and faces may reach
        // a little beyond the limit.
        if (!isKept(whole.surface.points[face[0]]))
            continue;
        for (int& v : face) {
            // The size is read before the new entry is made, so it equals the number of points
            // copied so far. If the first kept face is 40, 41, 57, it becomes 0, 1, 2, and a later
            // face that uses 41 gets 1 again without a second copy.
            const auto [place, bNew] = places.try_emplace(v, static_cast<int>(places.size()));
            if (bNew)
                jaw.surface.points.push_back(whole.surface.points[v]);
            v = place->second;
        }
        jaw.surface.faces.push_back(face);
        // Labels belong to faces by position, so both lists have to grow together.
        jaw.labels.push_back(whole.labels[f]);
    }
    return jaw;
}

TEST(PartsAndRidges, TheWallsOfAPlasterQuadrantDontHideThatItIsOne)
{
    if (Fixtures::GetScannedJaws().empty())
        GTEST_SKIP() << "There is no sample data.";
    // The first is as wide as many a ridge, and what there is of that of the second faces aside.
    for (const auto& [name, fSide] : {std::pair("022_upper", 1.0f), {"035_upper", -1.0f}}) {
        // Keeps x from -1 upwards for the first scan and up to 1 for the second, thus one side
        // with a narrow strip past the middle. The binding is copied under its own name because
        // C++17 doesn't let a lambda capture a structured binding directly.
        Fixtures::LabelledJaw jaw = CutOutForPlaster(
            Fixtures::ScannedJaw(name), [fSide = fSide](const Math::Point& p) { return fSide * p.x >= -1; });
        Fixtures::CastInPlaster(jaw, {"round"});
        for (const float fTurn : {0, 90, 180, 270}) {
            const std::string wrong = GetWrong(*MakeJaw(Turn(jaw.surface, MakeTurn({0, 0, fTurn})), true));
            EXPECT_EQ(wrong.empty(), fTurn == 0) << name << " turned by " << fTurn << ": " << wrong;
        }
    }
}

TEST(PartsAndRidges, CrowdedTeethDontLeanAJawWhoseRidgeIsLevel)
{
    if (Fixtures::GetScannedJaws().empty())
        GTEST_SKIP() << "There is no sample data.";
    Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("061_lower");
    Fixtures::CastInPlaster(jaw, {"horseshoe"});
    for (const float fTilt : {-15, 0, 15}) {
        const GeometryObjectRef pScan = MakeJaw(Turn(jaw.surface, MakeTurn({fTilt, 0, 0})), false);
        const GeometryObject* const jaws[] = {pScan.get()};
        const StanceWords words = DescribeStance(jaws);
        const std::string told = QString::fromStdWString(words.wrong + words.tilted).toStdString();
        EXPECT_EQ(told.empty(), fTilt == 0) << "tilted by " << fTilt << ": " << told;
    }
}

TEST(PartsAndRidges, PartsInPlasterLeanAsTheirFloorDoes)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const bool bQuadrants : {false, true}) {
        Surface plaster[2];
        for (const bool bUpper : {false, true}) {
            // Quadrants are what lies at x above 0, the other parts are the front teeth at y below
            // -14. The result is stored by bUpper, so the lower jaw is at 0 and the upper at 1, as
            // describe expects.
            Fixtures::LabelledJaw jaw =
                CutOutForPlaster(bUpper ? teeth.upper : teeth.lower,
                                 [&](const Math::Point& p) { return bQuadrants ? p.x > 0 : p.y < -14; });
            Fixtures::CastInPlaster(jaw, {"trimmed"});
            plaster[bUpper] = jaw.surface;
        }
        const auto describe = [&](const Math::Matrix& turn) {
            const GeometryObjectRef models[] = {MakeJaw(Turn(plaster[0], turn), false),
                                                MakeJaw(Turn(plaster[1], turn), true)};
            const GeometryObject* const jaws[] = {models[0].get(), models[1].get()};
            return QString::fromStdWString(DescribeStance(jaws).wrong) + DescribeLean(jaws, false).join('\n');
        };
        for (const std::array<float, 3>& lean :
             {std::array{0.0f, 0.0f, 0.0f}, {15, 0, 0}, {-20, 0, 0}, {0, 20, 0}, {0, -20, 0}}) {
            const QString told = describe(MakeTurn(lean));
            EXPECT_EQ(told.isEmpty(), lean == (std::array<float, 3>{}))
                << testing::PrintToString(lean) << ": " << told.toStdString();
            // The way back: the turn read from the text is combined with the lean, and the result
            // must give no more words. For the upright models the text is empty, so ReadTurn has
            // to cope with that and leave them upright.
            EXPECT_EQ(describe(Math::Product(ReadTurn(told), MakeTurn(lean))).toStdString(), "");
        }
    }
}

} // namespace
} // namespace Kiru::Geometry
