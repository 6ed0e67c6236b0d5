#include "kiru/geometry/object/jawsize.h"
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/geometryjob/geometryjobholder.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/jawexchange.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/movessincebase.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/surface/biteprints.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/generatehollow.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/teeth.h"

#include <QRegularExpression>
#include <gmock/gmock.h>

#include <functional>
#include <map>
#include <random>
#include <set>

namespace Kiru::Geometry
{
namespace
{

using Fixtures::Surface;

Surface Turn(Surface surface, const Math::Matrix& turn)
{
    for (Math::Point& p : surface.points)
        p = p * turn;
    return surface;
}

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
        const int nRim = nPoints, nTop = 2 * nPoints;
        jaw.faces.insert(jaw.faces.end(), {{b, a, a + nRim},
                                           {b, a + nRim, b + nRim},
                                           {b + nRim, a + nRim, a + nTop},
                                           {b + nRim, a + nTop, b + nTop},
                                           {b + nTop, a + nTop, 3 * nPoints}});
    }
    return jaw;
}

/// A ridge in the shape of a horseshoe, with the palate of an upper jaw or without a floor. As some are, it
/// is lower on one side, and the scan goes up the cheek at the other.
Surface ToothlessJaw(bool bUpper)
{
    constexpr int Columns = 35, Rows = 28;
    constexpr float Spacing = 2, Ridge = 8, HalfAsWide = 5, Palate = 9;
    Surface jaw;
    std::vector<uint8_t> isInside;
    for (int j = 0; j < Rows; ++j) {
        for (int i = 0; i < Columns; ++i) {
            const float x = Spacing * (static_cast<float>(i) - (Columns - 1) / 2.0f),
                        y = Spacing * static_cast<float>(j);
            // From the middle of the ridge to the outside.
            const float fAside = std::hypot(x, std::min(0.0f, 1.2f * (y - 30))) - 25;
            const bool bCheek = x > 0 && y > 44 && fAside > 4;
            const float fHeight = Ridge * std::exp(-fAside * fAside / (2 * HalfAsWide * HalfAsWide)) +
                                  (x < 0 ? y / 20 : 0) + (bCheek ? 3 * (fAside - 4) : 0);
            jaw.points.emplace_back(x, y, bUpper ? -fHeight : fHeight);
            isInside.push_back(fAside < Palate && (bUpper || fAside > -Palate));
        }
    }
    const auto add = [&](int a, int b, int c) {
        if (isInside[a] && isInside[b] && isInside[c])
            jaw.faces.push_back(bUpper ? std::array{a, b, c} : std::array{a, c, b});
    };
    for (int v = 0; v < Columns * (Rows - 1); ++v) {
        if (v % Columns + 1 < Columns) {
            add(v, v + 1, v + Columns);
            add(v + 1, v + Columns + 1, v + Columns);
        }
    }
    return jaw;
}

/// By an underside that is nowhere flat, as no program draws one.
Surface CloseBelow(Surface scan)
{
    constexpr float Below = 15, Uneven = 4;
    const int nPoints = static_cast<int>(scan.points.size());
    const std::set<std::pair<int, int>> border = FindBorder(scan);
    for (int i = 0; i < nPoints; ++i) {
        const Math::Point p = scan.points[i];
        scan.points.emplace_back(p.x, p.y, -Below + Uneven * std::sin(p.x / 9) * std::cos(p.y / 9));
    }
    const Surface top = scan;
    for (const auto& [a, b, c] : top.faces)
        scan.faces.push_back({a + nPoints, c + nPoints, b + nPoints});
    for (const auto& [a, b] : border)
        scan.faces.insert(scan.faces.end(), {{b, a, a + nPoints}, {b, a + nPoints, b + nPoints}});
    return scan;
}

GeometryObjectRef MakeJaw(const Surface& surface, bool bUpper)
{
    const GeometryObjectRef pJaw = MakeObject(surface);
    pJaw->SetType(bUpper ? GeometryObjectTypes::UpperJawModel : GeometryObjectTypes::GetLowerJawModelType());
    return pJaw;
}

/// What is wrong with a jaw that is there alone.
std::string GetWrong(const GeometryObject& jaw)
{
    const GeometryObject* const jaws[] = {&jaw};
    return QString::fromStdWString(DescribeStance(jaws).wrong).toStdString();
}

TEST(JawTurn, AnImpressionIsToldWhicheverWayItLies)
{
    const Surface impression = TakeImpression(Fixtures::GeneratedTeeth().lower.surface);
    for (const float fTurn : {0.0f, 90.0f, 180.0f}) {
        const GeometryObjectRef pTray = MakeJaw(Turn(impression, MakeTurn({fTurn, 0, 0})), false);
        EXPECT_THAT(GetWrong(*pTray), testing::HasSubstr("an impression")) << fTurn;
    }
}

TEST(JawTurn, AnImpressionWithoutItsTrayHasAFrontButHollowTeeth)
{
    const Fixtures::Dentition teeth = Fixtures::ScannedTeeth(0);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample scans";
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        Surface hollows = pJaw->surface;
        for (auto& [a, b, c] : hollows.faces)
            std::swap(b, c);
        for (const float fTurn : {0.0f, 180.0f}) {
            const GeometryObjectRef pScan = MakeJaw(Turn(hollows, MakeTurn({fTurn, 0, 0})), pJaw->bUpper);
            EXPECT_THAT(GetWrong(*pScan), testing::HasSubstr("an impression"))
                << pJaw->bUpper << " turned by " << fTurn;
        }
    }
}

TEST(JawTurn, WhatIsClosedTellsThatItsTrianglesLookInwardsAndACrownThatItIsThin)
{
    Surface crown = Fixtures::Sphere({}, 5, 800);
    std::erase_if(crown.faces, [&crown](const auto& face) { return crown.points[face[0]].z < 0; });
    Surface inwards = CloseBelow(Fixtures::GeneratedTeeth().lower.surface);
    for (auto& [a, b, c] : inwards.faces)
        std::swap(b, c);
    for (const auto& [body, told] :
         {std::pair(inwards, "look inwards"), {Fixtures::Thicken(crown, 1), "is a thin shell"}}) {
        const GeometryObjectRef pBody = MakeJaw(body, false);
        EXPECT_THAT(GetWrong(*pBody), testing::HasSubstr(told));
    }
}

TEST(JawTurn, SiliconeThatTheOtherJawHasBittenIntoIsTold)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth(60000);
    const GeometryObjectRef pUpper = MakeObject(teeth.upper.surface);
    pUpper->SetType(GeometryObjectTypes::UpperJawModel);
    // In their bite, and as far in each other as jaws are that were aligned badly.
    for (const float fOverlap : {0.0f, 0.8f, 1.5f}) {
        Surface lower = teeth.lower.surface;
        for (Math::Point& p : lower.points)
            p.z += fOverlap;
        EXPECT_FALSE(HoldsPrints(pUpper->GetRelief(), MakeObject(lower)->GetRelief())) << fOverlap;
    }
    // Its upper side has the shapes of three teeth, and lies on those of the lower jaw.
    constexpr float Deepest = 2.5f;
    Surface covered = teeth.lower.surface;
    const int nPoints = static_cast<int>(covered.points.size());
    covered.points.insert(covered.points.end(), teeth.upper.surface.points.begin(),
                          teeth.upper.surface.points.end());
    for (size_t f = 0; f < teeth.upper.labels.size(); ++f) {
        const auto& [a, b, c] = teeth.upper.surface.faces[f];
        if (teeth.upper.labels[f] >= 15 && teeth.upper.labels[f] <= 17 &&
            teeth.upper.surface.points[a].z < Deepest)
            covered.faces.push_back({a + nPoints, c + nPoints, b + nPoints});
    }
    const GeometryObjectRef pCovered = MakeJaw(covered, false);
    const GeometryObject* const jaws[] = {pUpper.get(), pCovered.get()};
    EXPECT_THAT(QString::fromStdWString(DescribeStance(jaws).wrong).toStdString(),
                testing::HasSubstr("bitten into"));
}

TEST(JawTurn, TeethThatStandApartFromTheirGumAreToldToBeCutOut)
{
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    Math::Matrix up;
    up.Translate(0, 0, 0.5f);
    Surface setUp = Fixtures::GetLabelledFaces(jaw, 0);
    for (const int nNumber : jaw.GetToothNumbers())
        setUp = Join(setUp, Turn(Fixtures::GetSeparateTooth(jaw, nNumber), up));
    EXPECT_THAT(GetWrong(*MakeJaw(setUp, false)), testing::HasSubstr("are cut out"));
}

TEST(JawTurn, AClosedBodyIsNoJawUnlessItMayBeADie)
{
    // Of a lower incisor, trimmed below its margin.
    constexpr Fixtures::Ring Die[] = {{2.2f, -16}, {2.4f, -5}, {1.8f, -3.5f}, {3.6f, -1},
                                      {3.5f, 0},   {2.3f, 0},  {1.6f, 6.5f}};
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
            EXPECT_EQ(DescribeStance(jaws).wrong.starts_with(L"No teeth and no ridge"), bRefused)
                << name << " " << bUpper;
        }
    }
}

TEST(JawTurn, AHollowModelWithoutAFloorIsNoImpression)
{
    constexpr float Smaller = 0.93f, Wall = 2;
    const Surface jaw = Fixtures::GeneratedTeeth().lower.surface;
    Surface model = jaw;
    for (const Math::Point& p : jaw.points)
        model.points.emplace_back(p.x * Smaller, p.y * Smaller, p.z * Smaller - Wall);
    const int nPoints = static_cast<int>(jaw.points.size());
    for (const auto& [a, b, c] : jaw.faces)
        model.faces.push_back({a + nPoints, c + nPoints, b + nPoints});
    const GeometryObjectRef pModel = MakeObject(model), pImpression = MakeObject(TakeImpression(jaw));
    for (const float fUp : {1.0f, -1.0f})
        EXPECT_FALSE(HasHollowTeeth(pModel->vecVertices, pModel->vecFaces, {0, 0, fUp})) << fUp;
    EXPECT_TRUE(HasHollowTeeth(pImpression->vecVertices, pImpression->vecFaces, {0, 0, -1}));
}

TEST(JawTurn, TheGroovesBesideAToothlessRidgeAreNoHollowTeeth)
{
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
    Fixtures::CastInPlaster(jaw, {"toothless", "horseshoe"});
    const GeometryObjectRef pModel = MakeObject(jaw.surface);
    EXPECT_FALSE(HasHollowTeeth(pModel->vecVertices, pModel->vecFaces, {0, 0, -1}));
}

TEST(JawTurn, WhatItSaysBringsAJawUpright)
{
    std::vector<std::array<float, 3>> frames{{50, 0, 0}, {-20, 60, 15}, {0, 0, 130},
                                             {0, 0, 25}, {25, 0, 0},    {0, -25, 0}};
    for (const float x : {0, 90, 180, 270}) {
        for (const float y : {0, 90, 180, 270}) {
            for (const float z : {0, 90, 180, 270})
                frames.push_back({x, y, z});
        }
    }
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth(5000);
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        for (const std::array<float, 3>& frame : frames) {
            const auto find = [&](const Math::Matrix& turn) {
                const GeometryObjectRef pScan = MakeObject(Turn(pJaw->surface, turn));
                const auto stance = FindStance(pScan->GetRelief());
                EXPECT_TRUE(stance && stance->IsFrontCertain());
                return stance ? FindTurn(*stance, pJaw->bUpper) : std::array<float, 3>{};
            };
            const auto [x, y, z] = find(MakeTurn(frame));
            const Math::Matrix back = MakeTurn({x, y, z});
            const Math::Matrix both = Math::Product(back, MakeTurn(frame));
            const Math::Vector up = Math::Vector(0, 0, 1) * both, rear = Math::Vector(0, 1, 0) * both;
            EXPECT_TRUE(up.z > 0.95f && rear.y > 0.92f)
                << pJaw->bUpper << ": " << frame[0] << ", " << frame[1] << ", " << frame[2] << " got " << x
                << ", " << y << ", " << z;
        }
        // No jaw is quite level.
        const GeometryObjectRef pScan = MakeObject(Turn(pJaw->surface, MakeTurn({4, -3, 5})));
        EXPECT_EQ(FindTurn(*FindStance(pScan->GetRelief()), pJaw->bUpper), (std::array<float, 3>{}));
    }
}

/// With all that lies between them.
Surface KeepTeeth(const Fixtures::LabelledJaw& jaw, int nLastOfSide)
{
    Surface kept{jaw.surface.points, {}};
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] != 0 && jaw.labels[f] % 10 <= nLastOfSide)
            kept.faces.push_back(jaw.surface.faces[f]);
    }
    return kept;
}

TEST(JawTurn, WholeJawsSayHowAPairStands)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    Math::Matrix lean;
    lean.RotateX(40);
    const auto describe = [](const Surface& upper, const Surface& lower) {
        const GeometryObjectRef jaws[] = {MakeObject(upper), MakeObject(lower)};
        jaws[0]->SetType(GeometryObjectTypes::UpperJawModel);
        jaws[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
        const GeometryObject* const pair[] = {jaws[0].get(), jaws[1].get()};
        return QString::fromStdWString(DescribeStance(pair).wrong).toStdString();
    };
    const Surface leaning = Turn(KeepTeeth(teeth.lower, 3), lean);
    EXPECT_EQ(describe(teeth.upper.surface, leaning), "");
    EXPECT_NE(describe(Turn(teeth.upper.surface, lean), leaning), "");
    // Two whole ones that stand so were never in their bite.
    EXPECT_THAT(describe(Turn(teeth.upper.surface, MakeTurn({0, 25, 0})), teeth.lower.surface),
                testing::StartsWith("The upper jaw is tilted too far"));
    // Nobody should turn them in vain.
    EXPECT_THAT(describe(Turn(teeth.upper.surface, MakeTurn({0, 90, 0})),
                         Turn(teeth.lower.surface, MakeTurn({90, 0, 0}))),
                testing::EndsWith("or one at a time."));
    Surface bite = Join(teeth.upper.surface, teeth.lower.surface);
    EXPECT_THAT(describe(bite, teeth.lower.surface), testing::HasSubstr("holds both jaws"));
    Math::Matrix aside;
    aside.Translate(80, 0, 0);
    EXPECT_THAT(describe(teeth.upper.surface, Join(teeth.lower.surface, Turn(teeth.lower.surface, aside))),
                testing::HasSubstr("holds both jaws"));
    const int nLower = static_cast<int>(teeth.upper.surface.points.size());
    bite.faces.push_back({0, 1, nLower});
    EXPECT_THAT(describe(Turn(bite, MakeTurn({0, 90, 0})), teeth.lower.surface),
                testing::HasSubstr("holds both jaws"));
    // Closed teeth, seen from the cheek.
    bite.faces.pop_back();
    std::erase_if(bite.faces, [&bite](const auto& face) {
        const Math::Point &a = bite.points[face[0]], &b = bite.points[face[1]], &c = bite.points[face[2]];
        const Math::Vector inwards = Math::GetUnit((b - a).Cross(c - a));
        return a.x < 12 || inwards.x > -0.3f;
    });
    EXPECT_THAT(describe(teeth.upper.surface, bite), testing::HasSubstr("holds both jaws"));
    EXPECT_THAT(describe(teeth.upper.surface, Fixtures::Thicken(teeth.lower.surface, 0.4f)),
                testing::HasSubstr("is a thin shell"));
    Surface sides = teeth.upper.surface;
    std::erase_if(sides.faces, [&](const auto& face) { return std::abs(sides.points[face[0]].x) < 4; });
    EXPECT_EQ(describe(sides, teeth.lower.surface), "");
    // The die of a tooth lies as the other jaw does.
    EXPECT_THAT(describe(Turn(teeth.upper.surface, MakeTurn({0, 90, 0})), Fixtures::Box({}, {8, 8, 20})),
                testing::HasSubstr("turn them by -90\u00B0 around Y"));
}

TEST(JawTurn, JawsThatCanBeWorkedOnMayStillBeTilted)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    const struct {
        std::array<float, 3> turn;
        const char* wrong;
        const char* tilted;
    } cases[] = {
        {{0, 0, 6}, "", ""},
        {{3, -4, 0}, "", ""},
        {{8, 0, 0}, "", "Both jaws are tilted too far: turn them by -10\u00B0 around X"},
        {{0, 0, 15}, "", "Both jaws don't face forward: turn them by -15\u00B0 around Z"},
        {{0, -10, 0}, "", "Both jaws are tilted too far: turn them by 10\u00B0 around Y"},
        {{0, 7, 0}, "", ""},
        {{0, 0, 30}, "Both jaws don't face forward: turn them by -30\u00B0 around Z", ""},
    };
    for (const auto& [turn, wrong, tilted] : cases) {
        SCOPED_TRACE(testing::PrintToString(turn));
        const GeometryObjectRef scans[] = {MakeObject(Turn(teeth.upper.surface, MakeTurn(turn))),
                                           MakeObject(Turn(teeth.lower.surface, MakeTurn(turn)))};
        scans[0]->SetType(GeometryObjectTypes::UpperJawModel);
        scans[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
        const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
        const StanceWords words = DescribeStance(jaws);
        const auto expect = [](const std::wstring& said, const std::string& expected) {
            const std::string text = QString::fromStdWString(said).toStdString();
            EXPECT_TRUE(expected.empty() ? text.empty() : text.starts_with(expected)) << text;
        };
        expect(words.wrong, wrong);
        expect(words.tilted, tilted);
    }
}

TEST(JawTurn, OneTiltedJawOfAPairIsToldAloneWithItsAngle)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const bool bUpper : {true, false}) {
        for (const std::array<int, 3>& tilt :
             {std::array{0, 11, 0}, {0, -11, 0}, {8, 0, 0}, {-8, 0, 0}, {0, 16, 0}}) {
            SCOPED_TRACE(testing::Message() << bUpper << ": " << testing::PrintToString(tilt));
            const Math::Matrix turn = MakeTurn({static_cast<float>(tilt[0]), static_cast<float>(tilt[1]), 0});
            const GeometryObjectRef scans[] = {
                MakeObject(Turn(teeth.upper.surface, bUpper ? turn : Math::Matrix())),
                MakeObject(Turn(teeth.lower.surface, bUpper ? Math::Matrix() : turn))};
            scans[0]->SetType(GeometryObjectTypes::UpperJawModel);
            scans[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
            const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
            const StanceWords words = DescribeStance(jaws);
            const QString text = QString::fromStdWString(words.wrong + words.tilted);
            const bool bAroundX = tilt[0] != 0;
            const QRegularExpressionMatch told =
                QRegularExpression(
                    "^The (upper|lower) jaw is tilted too far: turn it by (-?\\d+)\u00B0 around "
                    "([XY]) in step \\d\\.$")
                    .match(text);
            EXPECT_EQ(told.captured(1), bUpper ? "upper" : "lower");
            EXPECT_EQ(told.captured(3), bAroundX ? "X" : "Y");
            EXPECT_NEAR(told.captured(2).toInt(), -tilt[bAroundX ? 0 : 1], 5);
        }
    }
}

/// What stands in this box, on the patient's right or on both sides.
Surface CutOut(Surface surface, float xLeast, float yLeast, float yMost)
{
    std::erase_if(surface.faces, [&](const auto& face) {
        const Math::Point& p = surface.points[face[0]];
        return p.x < xLeast || p.y < yLeast || p.y > yMost;
    });
    return surface;
}

TEST(JawTurn, JawsThatDontBiteAreToldSo)
{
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
        EXPECT_EQ(QString::fromStdWString(words.wrong).toStdString(), "");
        EXPECT_EQ(words.doubt.empty(), bBite);
    }
}

TEST(JawTurn, JawsArentTiltedWhateverTheirFrontTeethDo)
{
    // As in a deep bite and in an open one, the upper front teeth stand far too low or too high, so their jaw
    // seems to sink or to rise to the front.
    constexpr float Behind = 21, Apart = -5;
    for (const float fUp : {-8.0f, 10.0f}) {
        SCOPED_TRACE(fUp);
        Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
        const float yFront = std::ranges::min(teeth.upper.surface.points, {}, &Math::Point::y).y;
        for (Math::Point& p : teeth.upper.surface.points)
            p.z += fUp * std::max(0.0f, 1 - (p.y - yFront) / Behind);
        Math::Matrix way;
        way.Translate(0, 0, Apart);
        const GeometryObjectRef scans[] = {MakeObject(teeth.upper.surface),
                                           MakeObject(Turn(teeth.lower.surface, way))};
        scans[0]->SetType(GeometryObjectTypes::UpperJawModel);
        scans[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
        const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
        const StanceWords words = DescribeStance(jaws);
        EXPECT_EQ(QString::fromStdWString(words.tilted + words.doubt).toStdString(), "");
    }
}

TEST(JawTurn, OfTwoThatRiseAlikeToTheirFrontsNeitherIsTilted)
{
    // As in a deep bite whose jaws were scanned one by one, so that nothing tells how they meet.
    constexpr float Apart = -14;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const auto& [fUpper, fLower] : {std::pair(7.5f, -9.5f), {-5.5f, 5.5f}}) {
        Math::Matrix ofLower = MakeTurn({0, fLower, 0});
        ofLower.Translate(0, 0, Apart);
        const GeometryObjectRef pUpper = MakeJaw(Turn(teeth.upper.surface, MakeTurn({0, fUpper, 0})), true),
                                pLower = MakeJaw(Turn(teeth.lower.surface, ofLower), false);
        const GeometryObject* const jaws[] = {pUpper.get(), pLower.get()};
        const StanceWords words = DescribeStance(jaws);
        EXPECT_EQ(QString::fromStdWString(words.wrong + words.tilted).toStdString(), "") << fUpper;
    }
}

TEST(JawTurn, AJawWithoutMostMolarsIsntTiltedByItsFrontTeeth)
{
    if (Fixtures::GetScannedJaws().empty())
        GTEST_SKIP() << "There is no sample data.";
    // They reach over those of the other jaw.
    for (const std::string name : {"022", "042"}) {
        const GeometryObjectRef pUpper = MakeJaw(Fixtures::ScannedJaw(name + "_upper").surface, true);
        Fixtures::LabelledJaw lower = Fixtures::ScannedJaw(name + "_lower");
        for (uint8_t& nTooth : lower.labels) {
            if (nTooth % 10 < 6 || nTooth == 36)
                nTooth = 0;
        }
        Fixtures::LoseTeeth(lower);
        for (const float fTilt : {-20, 0, 20}) {
            const GeometryObjectRef pLower = MakeJaw(Turn(lower.surface, MakeTurn({fTilt, 0, 0})), false);
            const GeometryObject* const jaws[] = {pUpper.get(), pLower.get()};
            const StanceWords words = DescribeStance(jaws);
            const std::string told = QString::fromStdWString(words.wrong + words.tilted).toStdString();
            EXPECT_EQ(told.empty(), fTilt == 0) << name << " tilted by " << fTilt << ": " << told;
        }
    }
}

TEST(JawTurn, JawsThatLieInOneAnotherArentInTheirBite)
{
    // Desk scanners write each jaw with its teeth up, at the same place.
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    Math::Matrix over;
    over.RotateY(180);
    const GeometryObjectRef scans[] = {MakeObject(Turn(teeth.upper.surface, over)),
                                       MakeObject(teeth.lower.surface)};
    scans[0]->SetType(GeometryObjectTypes::UpperJawModel);
    scans[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
    const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
    const std::string wrong = QString::fromStdWString(DescribeStance(jaws).wrong).toStdString();
    EXPECT_TRUE(wrong.starts_with("The upper jaw is upside down")) << wrong;
    EXPECT_EQ(wrong.find("lower jaw is"), std::string::npos) << wrong;
}

TEST(JawTurn, APalateBetweenLowerTeethTellsThatJawsAreExchanged)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    const auto cover = [](const Surface& jaw, float z, float fSlope) {
        constexpr float Thickness = 0.1f;
        Surface middle = Fixtures::Sphere({0, 3, 0}, 17, 6000);
        for (Math::Point& p : middle.points)
            p.z = z + p.z * Thickness + p.y * fSlope;
        return Join(jaw, middle);
    };
    constexpr float Slope = 0.3f;
    const Surface upper = cover(teeth.upper.surface, 9, Slope),
                  lower = cover(teeth.lower.surface, -9, -Slope);
    const auto isExchanged = [](const Surface& first, const Surface& second) {
        const GeometryObjectRef scans[] = {MakeObject(first), MakeObject(second)};
        scans[0]->SetType(GeometryObjectTypes::UpperJawModel);
        scans[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
        const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
        const StanceWords words = DescribeStance(jaws);
        return (words.wrong + words.doubt).find(L"exchanged") != std::wstring::npos;
    };
    EXPECT_TRUE(isExchanged(teeth.upper.surface, lower));
    // As they come from a scanner, each would have to be turned over.
    EXPECT_TRUE(isExchanged(teeth.lower.surface, upper));
    // The scan of the upper one may lack its palate, and that of the lower one may hold the tongue.
    EXPECT_FALSE(isExchanged(upper, lower));
    EXPECT_FALSE(isExchanged(upper, teeth.lower.surface));
    EXPECT_FALSE(isExchanged(teeth.upper.surface, teeth.lower.surface));
    // A gap in the palate was closed by a few large triangles.
    const Surface plate{{{-17, -14, 5}, {17, -14, 5}, {0, 34, 19}}, {{0, 1, 2}}};
    EXPECT_FALSE(isExchanged(Join(teeth.upper.surface, plate), lower));
    // Plaster in the place of the tongue is no palate, and neither is the floor of a model.
    EXPECT_FALSE(isExchanged(teeth.upper.surface, cover(teeth.lower.surface, -12, 0)));
    EXPECT_TRUE(isExchanged(cover(teeth.upper.surface, 12, 0), lower));
    EXPECT_TRUE(isExchanged(cover(teeth.upper.surface, 32, Slope), lower));
}

TEST(JawTurn, AScanThatIsLoadedAsTheOtherJawIsToldByItsShapeHoweverItStands)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    // By nature, both rows of teeth rise to the back and to the front.
    Surface hollow = teeth.lower.surface, round = teeth.upper.surface,
            palate = Fixtures::Sphere({0, 3, 0}, 17, 6000);
    for (Surface* pJaw : {&hollow, &round}) {
        for (Math::Point& p : pJaw->points)
            p.z += 0.005f * (p.y - 2) * (p.y - 2);
    }
    for (Math::Point& p : palate.points)
        p.z = 9 + p.z * 0.1f + p.y * 0.3f;
    const Surface domed = Join(round, palate);
    // Without its last molars, an upper row may be as hollow.
    constexpr float BeforeLastMolars = 12;
    const Surface brief = CutOut(hollow, -100, -100, BeforeLastMolars);
    const struct {
        const char* title;
        const Surface& scan;
        bool bAsUpper;
        bool bUpsideDown;
        const char* told;
    } cases[] = {
        {"a lower jaw", hollow, false, false, ""},
        {"one loaded as the upper jaw", hollow, true, true, "If it is the scan of the lower one, load it as"},
        {"and turned over since", hollow, true, false, "load it as the lower jaw"},
        {"a short row, which may be an upper one", brief, true, false, ""},
        {"an upper jaw", domed, true, false, ""},
        {"turned over by its scanner", domed, true, true, "The upper jaw is upside down: turn it by 180"},
        {"loaded as the lower jaw", domed, false, true, "If it is the scan of the upper one, load it as"},
        {"and turned over since", domed, false, false, "load it as the upper jaw"},
    };
    for (const auto& [title, scan, bAsUpper, bUpsideDown, told] : cases) {
        SCOPED_TRACE(title);
        const bool bLooksDown = &scan == &domed;
        const bool bTurned = bLooksDown != (bAsUpper != bUpsideDown);
        const GeometryObjectRef pScan = MakeObject(bTurned ? Turn(scan, MakeTurn({180, 0, 0})) : scan);
        pScan->SetType(bAsUpper ? GeometryObjectTypes::UpperJawModel
                                : GeometryObjectTypes::GetLowerJawModelType());
        const GeometryObject* const jaws[] = {pScan.get()};
        const StanceWords words = DescribeStance(jaws);
        const std::string text = QString::fromStdWString(words.wrong + words.doubt).toStdString();
        EXPECT_THAT(text, testing::HasSubstr(told));
        EXPECT_EQ(text.empty(), std::string(told).empty()) << text;
        EXPECT_EQ(words.wrong.empty(), !bUpsideDown);
    }

    // Whoever turns it first does so for nothing.
    const GeometryObjectRef pOnSide = MakeObject(Turn(domed, MakeTurn({90, 0, 0})));
    pOnSide->SetType(GeometryObjectTypes::GetLowerJawModelType());
    const GeometryObject* const jaws[] = {pOnSide.get()};
    const std::string text = QString::fromStdWString(DescribeStance(jaws).wrong).toStdString();
    EXPECT_THAT(text, testing::ContainsRegex("load it as the upper jaw.*\nThe lower jaw lies on its side"));
}

TEST(JawTurn, RealScansAreToldWhereverTheyAreLoadedWrongly)
{
    const std::vector<std::string> names = Fixtures::GetScannedJaws();
    if (names.empty())
        GTEST_SKIP() << "There is no sample data.";
    std::map<std::string, std::array<GeometryObjectRef, 2>> patients;
    int nAlone = 0;
    for (const std::string& name : names) {
        const bool bUpper = name.ends_with("upper");
        const GeometryObjectRef pScan = MakeObject(Fixtures::ScannedJaw(name).surface);
        patients[name.substr(0, name.find('_'))][bUpper] = pScan;
        const GeometryObject* const jaws[] = {pScan.get()};
        for (const bool bAsUpper : {!bUpper, bUpper}) {
            pScan->SetType(bAsUpper ? GeometryObjectTypes::UpperJawModel
                                    : GeometryObjectTypes::GetLowerJawModelType());
            const bool bTold = !DescribeExchange(jaws).isEmpty();
            nAlone += bTold;
            EXPECT_TRUE(bAsUpper != bUpper || !bTold) << name;
        }
    }
    // Many lower ones are too flat to be told from a short upper one, and a few palates as well.
    EXPECT_GT(nAlone, 0.6 * static_cast<double>(names.size()));
    for (const auto& [name, scans] : patients) {
        const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
        EXPECT_TRUE(DescribeExchange(jaws).isEmpty()) << name;
        scans[0]->SetType(GeometryObjectTypes::UpperJawModel);
        scans[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
        EXPECT_FALSE(DescribeExchange(jaws).isEmpty()) << name;
    }
}

TEST(JawTurn, OneScanLoadedForBothJawsIsToldHoweverItWasTurned)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth(5000);
    Math::Matrix over;
    over.RotateX(171);
    over.Translate(3, -40, 7);
    const auto isTold = [&](const Surface& lower, const Surface& upper) {
        Geometry document(nullptr);
        const GeometryObject* const jaws[] = {AddSurface(document, upper, 0),
                                              AddSurface(document, lower, 0x10000)};
        return DescribeStance(jaws).wrong.find(L"the same scan") != std::wstring::npos;
    };
    const Surface &upper = teeth.upper.surface, finer = Fixtures::GeneratedTeeth(12000).upper.surface;
    EXPECT_TRUE(isTold(upper, upper));
    EXPECT_TRUE(isTold(Turn(upper, over), upper));
    EXPECT_TRUE(isTold(Turn(finer, over), upper)) << "of other triangles";
    EXPECT_FALSE(isTold(teeth.lower.surface, upper));

    // The uneven plate below both, as the scanner sees it.
    constexpr int Size = 50;
    Surface plate;
    for (int i = 0; i <= Size; ++i) {
        for (int j = 0; j <= Size; ++j) {
            const auto x = static_cast<float>(i), y = static_cast<float>(j);
            plate.points.emplace_back(2 * x - Size + 0.4f * std::sin(7 * x + y * y),
                                      2 * y - Size + 0.4f * std::sin(x * x + 5 * y), -20);
            const int a = i * (Size + 1) + j, b = a + Size + 1;
            if (i < Size && j < Size)
                plate.faces.insert(plate.faces.end(), {{a, a + 1, b}, {b, a + 1, b + 1}});
        }
    }
    const Surface onPlate = Join(teeth.lower.surface, plate);
    EXPECT_FALSE(isTold(onPlate, Join(Turn(upper, MakeTurn({180, 0, 0})), plate)));
    EXPECT_TRUE(isTold(onPlate, Turn(onPlate, over)));

    // Without its last teeth on one side a jaw isn't like its mirror image.
    Surface mirrored = CutOut(finer, -15, -100, 100);
    for (Math::Point& p : mirrored.points)
        p.z = -p.z;
    for (auto& face : mirrored.faces)
        std::swap(face[0], face[1]);
    EXPECT_TRUE(isTold(mirrored, CutOut(upper, -15, -100, 100))) << "mirrored in place";
}

TEST(JawTurn, TeethTellInWhichUnitAScanIs)
{
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    const auto keep = [&jaw](std::vector<int> teeth) {
        Surface kept{jaw.surface.points, {}};
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (std::ranges::count(teeth, jaw.labels[f]) > 0)
                kept.faces.push_back(jaw.surface.faces[f]);
        }
        return kept;
    };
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
        Surface scaled = scan;
        for (Math::Point& p : scaled.points)
            p *= fLength / std::max({size.x, size.y, size.z});
        EXPECT_EQ(DescribeWrongSize(*MakeObject(scaled)).isEmpty(), !bOther) << name;
    }
}

TEST(JawTurn, APartOfAnArchIsToldItsOddAngle)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    Surface side = teeth.lower.surface;
    std::erase_if(side.faces, [&](const auto& face) { return side.points[face[0]].x < 14; });
    for (const auto& [nTurn, nLeast, nMost] : {std::array{0, 0, 0}, {-35, -45, -25}, {60, 40, 80}}) {
        const GeometryObjectRef pScan = MakeObject(Turn(side, MakeTurn({0, static_cast<float>(nTurn), 0})));
        const auto stance = FindStance(pScan->GetRelief());
        ASSERT_TRUE(stance);
        const float fBack = -FindTurn(*stance, false)[1];
        EXPECT_TRUE(fBack >= nLeast && fBack <= nMost) << fBack;
    }
}

TEST(JawTurn, APartThatIsAskewIsntToldToTurnByARightAngle)
{
    constexpr float Degree = std::numbers::pi_v<float> / 180, Uncertain = 28, FrontUncertain = 36;
    for (const auto& [fAskew, fTold] : {std::pair(52.0f, -50.0f), {-55, 55}, {64, -90}, {-110, 90}}) {
        JawStance stance{
            {0, 0, 1}, Uncertain, {std::sin(fAskew * Degree), -std::cos(fAskew * Degree), 0}, FrontUncertain};
        stance.bMostlyTeeth = true;
        EXPECT_EQ(FindTurn(stance, false)[2], fTold) << fAskew;
    }
}

TEST(JawTurn, APartOfAnArchFacesForwardOrIsToldSo)
{
    constexpr float BothSides = -100, Front = -100, Back = 100;
    const struct {
        const char* name;
        float xLeast;
        float yLeast;
        float yMost;
        bool bKnown;
    } cases[] = {{"half", 0, Front, Back, true},
                 {"canine to molars", 0, -18, Back, true},
                 {"front teeth", BothSides, Front, -5, true},
                 {"two molars", 0, 0, Back, false}};
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const auto& [name, xLeast, yLeast, yMost, bKnown] : cases) {
        for (const float fTurn : {0, 180}) {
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
                EXPECT_THAT(wrong, testing::HasSubstr("turn them by 180\u00B0 around Z")) << name;
            }
            EXPECT_EQ(words.doubt.empty(), bKnown) << name;
        }
    }
}

TEST(JawTurn, AFewTeethThatLookToTheSideMayBeTheScanOfABite)
{
    const Surface jaw = Fixtures::GeneratedTeeth().lower.surface;
    for (const auto& [scan, bMayBe] : {std::pair(CutOut(jaw, 0, 0, 100), true), {jaw, false}}) {
        const GeometryObjectRef pScan = MakeJaw(Turn(scan, MakeTurn({90, 0, 0})), false);
        const GeometryObject* const jaws[] = {pScan.get()};
        const std::wstring wrong = DescribeStance(jaws).wrong;
        EXPECT_NE(wrong.find(L"lies on its side"), std::wstring::npos);
        EXPECT_EQ(wrong.find(L"scan of the bite") != std::wstring::npos, bMayBe);
    }
}

TEST(JawTurn, PartsOfBothJawsTellHowTheyLeanAndSoonestAlongTheirRow)
{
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
        for (const float fSide : {0.0f, ByNature, -ByNature, 1.0f, -1.0f}) {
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

TEST(JawTurn, APartTellsWhetherTheOtherJawIsTiltedAlone)
{
    constexpr float BothSides = -100, Side = 14;
    const struct {
        const char* name;
        float xLeastOfUpper;
        float xLeastOfLower;
        float fUpper;
        float fLower;
        const char* told;
    } cases[] = {{"whole above a part", BothSides, Side, 25, 0, "The upper jaw is"},
                 {"whole above a part, in one frame", BothSides, Side, 25, 25, "Both jaws are"},
                 {"whole below a part", Side, BothSides, 0, -30, "The lower jaw is"},
                 {"a part above a whole one", Side, BothSides, 55, 0, "The upper jaw is"},
                 {"one of two parts", Side, Side, 0, 55, "The lower jaw is"},
                 {"two parts in one frame", Side, Side, 45, 45, "Both jaws are"}};
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const auto& [name, xLeastOfUpper, xLeastOfLower, fUpper, fLower, told] : cases) {
        const auto makeScan = [](const Surface& jaw, float xLeast, float fLean, bool bUpper) {
            return MakeJaw(Turn(CutOut(jaw, xLeast, -100, 100), MakeTurn({fLean, 0, 0})), bUpper);
        };
        const GeometryObjectRef scans[] = {makeScan(teeth.upper.surface, xLeastOfUpper, fUpper, true),
                                           makeScan(teeth.lower.surface, xLeastOfLower, fLower, false)};
        const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
        const std::string wrong = QString::fromStdWString(DescribeStance(jaws).wrong).toStdString();
        EXPECT_THAT(wrong, testing::StartsWith(told)) << name;
        EXPECT_THAT(wrong, testing::Not(testing::HasSubstr("\n"))) << name;
    }
}

void ExpectToPassUprightOnly(const Surface& scan, bool bUpper)
{
    for (const float fTurn : {0, 90, 180, 270}) {
        const GeometryObjectRef pScan = MakeJaw(Turn(scan, MakeTurn({0, fTurn, 0})), bUpper);
        const GeometryObject* const jaws[] = {pScan.get()};
        EXPECT_EQ(DescribeStance(jaws).wrong.empty(), fTurn == 0) << "turned by " << fTurn;
    }
}

TEST(JawTurn, AFewFrontTeethStandUprightWhateverTheirSides)
{
    // Their row tells whether they lean to one side.
    constexpr float TooFarAside = 28;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        for (const float xLeast : {-10, -5, 0}) {
            Surface front = CutOut(pJaw->surface, xLeast, -100, -10);
            std::erase_if(front.faces, [&](const auto& face) { return front.points[face[0]].x > 10; });
            SCOPED_TRACE(testing::Message() << pJaw->bUpper << " from " << xLeast);
            ExpectToPassUprightOnly(front, pJaw->bUpper);
            if (xLeast > -10)
                continue;
            const GeometryObjectRef pTilted =
                MakeJaw(Turn(front, MakeTurn({TooFarAside, 0, 0})), pJaw->bUpper);
            const GeometryObject* const jaws[] = {pTilted.get()};
            EXPECT_FALSE(DescribeStance(jaws).wrong.empty());
        }
    }
}

/// By the second digits of their numbers.
Surface LeaveTeeth(Fixtures::LabelledJaw jaw, std::span<const int> teeth)
{
    for (uint8_t& nLabel : jaw.labels) {
        if (std::ranges::count(teeth, nLabel % 10) > 0)
            nLabel = 0;
    }
    Fixtures::LoseTeeth(jaw);
    return jaw.surface;
}

TEST(JawTurn, FewTeethLeftInAJawDontMakeItLean)
{
    constexpr float Whole = -100, Half = -10;
    const struct {
        const char* name;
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
            ExpectToPassUprightOnly(CutOut(LeaveTeeth(*pJaw, left), xLeast, -100, 100), pJaw->bUpper);
        }
    }
}

TEST(JawTurn, ARowOfTeethThatLeansAgainstItsRidgeDoesntTiltTheJaw)
{
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    std::set<int> ofTeeth;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] >= 43 && jaw.labels[f] <= 47) {
            ofTeeth.insert(jaw.surface.faces[f].begin(), jaw.surface.faces[f].end());
            jaw.labels[f] = 0;
        }
    }
    Fixtures::LoseTeeth(jaw);
    Surface& scan = jaw.surface;
    Math::BoundingBox box;
    box.Set(scan.points[*ofTeeth.begin()]);
    for (const int v : ofTeeth)
        box.Extend(scan.points[v]);
    const Math::Vector toNeck(box.GetCenter().x, box.GetCenter().y, box.ptMin.z);
    const Math::Matrix lean = MakeTurn({0, 30, 0});
    for (const int v : ofTeeth)
        scan.points[v] = (scan.points[v] - toNeck) * lean + toNeck;
    const GeometryObjectRef pScan = MakeJaw(scan, false);
    EXPECT_EQ(GetWrong(*pScan), "");
}

TEST(JawTurn, AJawThatHasLostOneSideOfItsTeethLeansAsItsRidgeDoes)
{
    constexpr int FirstLost = 3;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (Fixtures::LabelledJaw jaw : {teeth.upper, teeth.lower}) {
        const int nSide = jaw.bUpper ? 1 : 4;
        for (uint8_t& label : jaw.labels)
            label = label / 10 == nSide && label % 10 >= FirstLost ? label : 0;
        Fixtures::LoseTeeth(jaw);
        for (const float fTilt : {-15, 0, 15}) {
            const GeometryObjectRef pScan = MakeJaw(Turn(jaw.surface, MakeTurn({fTilt, 0, 0})), jaw.bUpper);
            const GeometryObject* const jaws[] = {pScan.get()};
            const StanceWords words = DescribeStance(jaws);
            const std::string told = QString::fromStdWString(words.wrong + words.tilted).toStdString();
            EXPECT_THAT(told, testing::HasSubstr(fTilt == 0 ? "" : fTilt < 0 ? "by " : "by -"));
            EXPECT_EQ(told.empty(), fTilt == 0) << "tilted by " << fTilt << ": " << told;
        }
    }
}

TEST(JawTurn, RidgesWithFewTeethMayBeFarApartButNotInEachOther)
{
    constexpr std::array Left{3};
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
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

TEST(JawTurn, WithoutTeethTheRidgeTellsHowAJawStands)
{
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
            EXPECT_EQ(words.empty(), std::string(said).empty()) << words;
        }
    }
}

TEST(JawTurn, TheRidgeTellsItBesideTwoCaninesAsWell)
{
    constexpr float Front = 15, Crest = 15;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        const bool bUpper = pJaw->bUpper;
        Surface canines =
            Join(GetLabelledFaces(*pJaw, bUpper ? 13 : 33), GetLabelledFaces(*pJaw, bUpper ? 23 : 43));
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
            const Math::Vector toRoots = Math::Point(0, 0, bUpper ? 1 : -1) * way - Math::Point() * way;
            EXPECT_LT((FindWayToRoots(pScan->GetRelief(), bUpper) - toRoots).Length(), MostOff);
        }
    }
}

TEST(JawTurn, AToothlessJawThatLeansAsideIsToldBeforeItIsTooFarOff)
{
    for (const bool bUpper : {true, false}) {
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

TEST(JawTurn, WhatHasNeitherTeethNorARidgeIsNoJaw)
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
                    table.points.emplace_back(x, y, fBulge * (1 - fAside * fAside) * (1 - fBehind * fBehind));
                    if (x > 0 && y > 0)
                        table.faces.insert(table.faces.end(),
                                           {{v - Width - 2, v, v - Width - 1}, {v - Width - 2, v - 1, v}});
                }
            }
            const GeometryObjectRef pScan = MakeObject(bUpper ? Turn(table, MakeTurn({180, 0, 0})) : table);
            pScan->typeCode = bUpper ? 0 : 0x10000;
            const GeometryObject* const scans[] = {pScan.get()};
            EXPECT_NE(DescribeStance(scans).wrong.find(L"No teeth and no ridge"), std::wstring::npos)
                << bUpper << " " << fBulge;
        }
    }
}

TEST(JawTurn, TheGumOfAJawWhoseTeethWereCutOutIsNoToothlessJaw)
{
    const Fixtures::Dentition teeth = Fixtures::ScannedTeeth(0);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample scans";
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        Surface gum{pJaw->surface.points, {}};
        for (size_t f = 0; f < pJaw->labels.size(); ++f) {
            if (pJaw->labels[f] == 0)
                gum.faces.push_back(pJaw->surface.faces[f]);
        }
        for (const auto& [surface, told] : {std::pair(gum, "are cut out"),
                                            {Turn(gum, MakeTurn({90, 0, 0})), "are cut out"},
                                            {ToothlessJaw(pJaw->bUpper), ""}}) {
            const GeometryObjectRef pScan = MakeJaw(surface, pJaw->bUpper);
            const std::string wrong = GetWrong(*pScan);
            EXPECT_THAT(wrong, testing::HasSubstr(told)) << pJaw->bUpper;
            EXPECT_EQ(wrong.empty(), std::string(told).empty()) << wrong;
        }
    }
}

TEST(JawTurn, TheImpressionOfAToothlessJawHasAGrooveButNoRidge)
{
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    Fixtures::LoseTeeth(jaw);
    for (auto& [a, b, c] : jaw.surface.faces)
        std::swap(b, c);
    const GeometryObjectRef pScan = MakeJaw(Turn(jaw.surface, MakeTurn({180, 0, 0})), false);
    EXPECT_THAT(GetWrong(*pScan), testing::StartsWith("No teeth and no ridge"));
}

TEST(JawTurn, ABowlHasARimButNoRidge)
{
    constexpr int Rings = 20, Sectors = 72;
    constexpr float Radius = 30;
    Surface bowl{{{0, 0, 10}}, {}};
    for (int i = 1; i <= Rings; ++i) {
        for (int k = 0; k < Sectors; ++k) {
            const float fTurn = 2 * std::numbers::pi_v<float> * static_cast<float>(k) / Sectors,
                        fAway = Radius * static_cast<float>(i) / Rings;
            bowl.points.emplace_back(fAway * std::cos(fTurn), fAway * std::sin(fTurn),
                                     10 + fAway * fAway / 60);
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

TEST(JawTurn, TheRidgeOfAPlasterModelTellsItAsWell)
{
    for (const bool bUpper : {true, false}) {
        const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
        Fixtures::LabelledJaw jaw = bUpper ? teeth.upper : teeth.lower;
        Fixtures::CastInPlaster(jaw, {"toothless", "trimmed"});
        for (const std::array<float, 3>& turn :
             {std::array<float, 3>{}, {0, 0, 180}, {90, 0, 0}, {0, -90, 0}, {0, 25, 0}}) {
            const GeometryObjectRef pScan = MakeJaw(Turn(jaw.surface, MakeTurn(turn)), bUpper);
            const GeometryObject* const jaws[] = {pScan.get()};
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
    std::map<int, int> places;
    for (size_t f = 0; f < whole.labels.size(); ++f) {
        std::array<int, 3> face = whole.surface.faces[f];
        if (!isKept(whole.surface.points[face[0]]))
            continue;
        for (int& v : face) {
            const auto [place, bNew] = places.try_emplace(v, static_cast<int>(places.size()));
            if (bNew)
                jaw.surface.points.push_back(whole.surface.points[v]);
            v = place->second;
        }
        jaw.surface.faces.push_back(face);
        jaw.labels.push_back(whole.labels[f]);
    }
    return jaw;
}

TEST(JawTurn, TheWallsOfAPlasterQuadrantDontHideThatItIsOne)
{
    if (Fixtures::GetScannedJaws().empty())
        GTEST_SKIP() << "There is no sample data.";
    // The first is as wide as many a ridge, and what there is of that of the second faces aside.
    for (const auto& [name, fSide] : {std::pair("022_upper", 1.0f), {"035_upper", -1.0f}}) {
        Fixtures::LabelledJaw jaw = CutOutForPlaster(
            Fixtures::ScannedJaw(name), [fSide = fSide](const Math::Point& p) { return fSide * p.x >= -1; });
        Fixtures::CastInPlaster(jaw, {"round"});
        for (const float fTurn : {0, 90, 180, 270}) {
            const std::string wrong = GetWrong(*MakeJaw(Turn(jaw.surface, MakeTurn({0, 0, fTurn})), true));
            EXPECT_EQ(wrong.empty(), fTurn == 0) << name << " turned by " << fTurn << ": " << wrong;
        }
    }
}

TEST(JawTurn, CrowdedTeethDontLeanAJawWhoseRidgeIsLevel)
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

TEST(JawTurn, PostsOfImplantsAreNoSecondJaw)
{
    // Behind the incisors all teeth are lost.
    constexpr float HalfAPost = 2.2f, Height = 9;
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
    Surface scan{jaw.surface.points, {}};
    std::map<int, std::vector<Math::Point>> lost;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const auto& face = jaw.surface.faces[f];
        const int nPlace = jaw.labels[f] % 10;
        if (nPlace <= 2)
            scan.faces.push_back(face);
        else if (nPlace == 4 || nPlace == 6)
            lost[jaw.labels[f]].push_back(scan.points[face[0]]);
    }
    for (const auto& [nTooth, places] : lost) {
        const auto [left, right] = std::ranges::minmax(places, {}, &Math::Point::x);
        const auto [front, back] = std::ranges::minmax(places, {}, &Math::Point::y);
        const float x = (left.x + right.x) / 2, y = (front.y + back.y) / 2;
        Surface post =
            Fixtures::Box({x - HalfAPost, y - HalfAPost, 0}, {x + HalfAPost, y + HalfAPost, Height});
        std::erase_if(post.faces, [&](const auto& face) {
            return std::ranges::all_of(face, [&](int v) { return post.points[v].z == Height; });
        });
        scan = Join(scan, post);
    }
    EXPECT_FALSE(HoldsBothJaws(MakeObject(scan)->GetRelief()));
}

TEST(JawTurn, ANameTagAtTheFrontOfAModelIsNoSecondJaw)
{
    constexpr float HalfWidth = 10, Length = 14, Thickness = 4;
    for (Fixtures::LabelledJaw jaw : {Fixtures::GeneratedTeeth().upper, Fixtures::GeneratedTeeth().lower}) {
        Fixtures::PutOnTable(jaw, true);
        const auto& points = jaw.surface.points;
        const float yFront = std::ranges::min(points, {}, &Math::Point::y).y;
        const float zFloor = jaw.bUpper ? std::ranges::max(points, {}, &Math::Point::z).z - Thickness
                                        : std::ranges::min(points, {}, &Math::Point::z).z;
        const Surface tag =
            Fixtures::Box({-HalfWidth, yFront - Length, zFloor}, {HalfWidth, yFront + 1, zFloor + Thickness});
        EXPECT_FALSE(HoldsBothJaws(MakeObject(Join(jaw.surface, tag))->GetRelief()));
    }
}

TEST(JawTurn, APrintedModelThatStandsAskewOnItsBaseIsToldSo)
{
    const Surface jaw = Fixtures::GeneratedTeeth().lower.surface;
    const struct {
        std::array<float, 3> turn;
        const char* told;
    } cases[] = {{{0, 0, 0}, ""},
                 {{0, 15, 0}, "The lower jaw stands askew on its base: turn it by -15\u00B0 around Y"},
                 {{25, 0, 0}, "The lower jaw stands askew on its base: turn it by -25\u00B0 around X"},
                 // It may face anywhere.
                 {{0, 0, 15}, ""}};
    for (const auto& [turn, told] : cases) {
        const GeometryObjectRef pModel = MakeJaw(Turn(jaw, MakeTurn(turn)), false);
        const GeometryObject* const models[] = {pModel.get()};
        const std::string text = DescribeLean(models, true).join('\n').toStdString();
        EXPECT_TRUE(*told ? text.starts_with(told) : text.empty()) << text;
    }
}

TEST(JawTurn, TeethWithoutGumAreCalledCutOut)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        Surface plan;
        for (const int nNumber : pJaw->GetToothNumbers())
            plan = Join(std::move(plan), GetSeparateTooth(*pJaw, nNumber));
        const GeometryObjectRef pPlan = MakeJaw(plan, pJaw->bUpper);
        const GeometryObject* const jaws[] = {pPlan.get()};
        EXPECT_EQ(DescribeStance(jaws).wrong, SayThatTeethAreCutOut().toStdWString());
    }
}

TEST(JawTurn, APlanThatWasExportedIsKnownByItsRoots)
{
    constexpr float HalfWidth = 2.5f, HalfLength = 9;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        Surface plan = pJaw->surface, inParts = pJaw->surface;
        for (const Fixtures::ToothPoints& tooth : GetToothPoints(*pJaw)) {
            const Math::Point crown = (tooth.widthPoints[0].ptPosition + tooth.widthPoints[1].ptPosition) / 2;
            Surface root = Fixtures::Sphere({}, 1, 400);
            for (Math::Point& p : root.points)
                p = crown + Math::Vector(HalfWidth * p.x, HalfWidth * p.y,
                                         HalfLength * (p.z + (pJaw->bUpper ? 1 : -1)));
            plan = Join(plan, root);
            // The floor of a low model, between letters and gaps.
            for (Math::Point& p : root.points)
                p.z = std::clamp(p.z, -16.0f, 16.0f);
            inParts = Join(inParts, root);
        }
        EXPECT_FALSE(HasRoots(MakeObject(inParts)->GetRelief()));
        EXPECT_FALSE(HasRoots(MakeObject(pJaw->surface)->GetRelief()));
        EXPECT_TRUE(HasRoots(MakeObject(plan)->GetRelief()));
    }
}

TEST(JawTurn, TheCavityOfAPrintedModelDoesntTellHowItStands)
{
    // So low that it has no walls to speak of.
    constexpr float Floor = 20, Wall = 1;
    for (Fixtures::LabelledJaw jaw : {Fixtures::GeneratedTeeth().upper, Fixtures::GeneratedTeeth().lower}) {
        Fixtures::PutOnTable(jaw, true);
        for (Math::Point& p : jaw.surface.points)
            p.z = std::clamp(p.z, -Floor, Floor);
        MeshArrays model = Fixtures::ToArrays(jaw.surface);
        ASSERT_TRUE(GenerateHollow(model.vertices, model.faces, Wall));
        SCOPED_TRACE(jaw.bUpper);
        ExpectToPassUprightOnly(Fixtures::ToSurface(model), jaw.bUpper);
    }
}

/// What a message tells.
Math::Matrix ReadTurn(const QString& text)
{
    static const QRegularExpression part("(-?[0-9.]+)\u00B0 around ([XYZ])");
    std::array<float, 3> angles{};
    for (auto found = part.globalMatch(text); found.hasNext();) {
        const QRegularExpressionMatch match = found.next();
        angles[match.captured(2).at(0).unicode() - 'X'] = match.captured(1).toFloat();
    }
    return MakeTurn(angles);
}

TEST(JawTurn, AHollowModelIsLaidOnItsBaseExactlyHoweverItsTeethStand)
{
    constexpr float Floor = 22, Wall = 1.5f;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    Surface models[2];
    for (Fixtures::LabelledJaw jaw : {teeth.lower, teeth.upper}) {
        // By nature the bite rises to the back.
        jaw.surface = Turn(jaw.surface, MakeTurn({0, 5, 0}));
        Fixtures::PutOnTable(jaw, true);
        for (Math::Point& p : jaw.surface.points)
            p.z = std::clamp(p.z, -Floor, Floor);
        MeshArrays model = Fixtures::ToArrays(jaw.surface);
        ASSERT_TRUE(GenerateHollow(model.vertices, model.faces, Wall));
        models[jaw.bUpper] = Fixtures::ToSurface(model);
    }
    const struct {
        std::array<float, 3> upper;
        std::array<float, 3> lower;
        const char* told;
    } cases[] = {{{0, 0, 0}, {0, 0, 0}, ""},
                 {{0.8f, 0, 0}, {0.8f, 0, 0}, "Both jaws don't lie flat on their bases: turn them by "},
                 {{4, -3.3f, 0}, {4, -3.3f, 0}, "Both jaws don't lie flat on their bases: turn them by "},
                 {{0, 0, 0}, {0, 2, 0}, "The lower jaw doesn't lie flat on its base: turn it by "},
                 {{23, 17, 0}, {23, 17, 0}, "Both jaws are tilted too far: turn them by "}};
    for (const auto& [upper, lower, told] : cases) {
        SCOPED_TRACE(told);
        const auto describe = [&, &upper = upper, &lower = lower](const Math::Matrix& back) {
            const GeometryObjectRef jaws[] = {MakeObject(Turn(Turn(models[true], MakeTurn(upper)), back)),
                                              MakeObject(Turn(Turn(models[false], MakeTurn(lower)), back))};
            jaws[0]->SetType(GeometryObjectTypes::UpperJawModel);
            jaws[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
            const GeometryObject* const pair[] = {jaws[0].get(), jaws[1].get()};
            return DescribeLean(pair, true).join('\n');
        };
        const QString words = describe({});
        EXPECT_TRUE(*told ? words.startsWith(told) : words.isEmpty()) << words.toStdString();
        if (upper == lower) {
            EXPECT_EQ(describe(ReadTurn(words)).toStdString(), "");
        }
    }
}

TEST(JawTurn, ASolidModelIsLaidOnItsBaseAsAHollowOneIs)
{
    for (Fixtures::LabelledJaw jaw : {Fixtures::GeneratedTeeth().lower, Fixtures::GeneratedTeeth().upper}) {
        // By nature the bite rises to the back.
        jaw.surface = Turn(jaw.surface, MakeTurn({0, 5, 0}));
        Fixtures::PutOnTable(jaw, true);
        const auto describe = [&](const Math::Matrix& turn) {
            const GeometryObjectRef pModel = MakeJaw(Turn(jaw.surface, turn), jaw.bUpper);
            const GeometryObject* const models[] = {pModel.get()};
            return QString::fromStdWString(DescribeStance(models).wrong);
        };
        EXPECT_EQ(describe({}).toStdString(), "");
        const Math::Matrix askew = MakeTurn({6, -3, 0});
        const QString told = describe(askew);
        EXPECT_TRUE(told.contains("doesn't lie flat on its base")) << told.toStdString();
        EXPECT_EQ(describe(Math::Product(ReadTurn(told), askew)).toStdString(), "");
    }
}

TEST(JawTurn, PartsInPlasterLeanAsTheirFloorDoes)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const bool bQuadrants : {false, true}) {
        Surface plaster[2];
        for (const bool bUpper : {false, true}) {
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
            EXPECT_EQ(describe(Math::Product(ReadTurn(told), MakeTurn(lean))).toStdString(), "");
        }
    }
}

TEST(JawTurn, TipsOfTheOtherJawDontMakeAScanLean)
{
    const Fixtures::Dentition teeth = Fixtures::ScannedTeeth(1);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample scans";
    constexpr float LongestTip = 3.5f;
    Surface tips{teeth.upper.surface.points, {}};
    for (size_t f = 0; f < teeth.upper.labels.size(); ++f) {
        const auto& face = teeth.upper.surface.faces[f];
        if (teeth.upper.labels[f] != 0 &&
            std::ranges::all_of(face, [&](int v) { return tips.points[v].z < LongestTip; }))
            tips.faces.push_back(face);
    }
    ExpectToPassUprightOnly(Join(teeth.lower.surface, tips), false);
}

TEST(JawTurn, LooseTrianglesAroundAJawHideNoFront)
{
    constexpr int Triangles = 2000;
    std::minstd_rand random(1);
    const auto getPlace = [&random](float fFarthest) {
        return std::uniform_real_distribution<float>(-fFarthest, fFarthest)(random);
    };
    for (const Fixtures::LabelledJaw& jaw :
         {Fixtures::GeneratedTeeth().upper, Fixtures::GeneratedTeeth().lower}) {
        Surface scan = jaw.surface;
        for (int i = 0; i < Triangles; ++i) {
            const Math::Point middle(getPlace(60), getPlace(60), getPlace(20));
            const auto n = static_cast<int>(scan.points.size());
            for (int k = 0; k < 3; ++k)
                scan.points.push_back(middle + Math::Vector(getPlace(0.4f), getPlace(0.4f), getPlace(0.4f)));
            scan.faces.push_back({n, n + 1, n + 2});
        }
        const auto stance = FindStance(MakeObject(scan)->GetRelief());
        ASSERT_TRUE(stance);
        EXPECT_TRUE(stance->IsFrontCertain()) << jaw.bUpper;
        EXPECT_EQ(FindTurn(*stance, jaw.bUpper), (std::array<float, 3>{}));
    }
}

using MisplacedJaws = JobTest;

TEST_F(MisplacedJaws, GetABaseAndAWordWhereNobodyKnowsTheirFront)
{
    AddObject(CutOut(Fixtures::GeneratedTeeth().lower.surface, 0, 0, 100), Lower);
    document.GetHolder().CalculaterHolderClipPlanes();
    GeometryJobHolder holder(&document, HolderSteps::All());
    holder.Run(nullptr, L"");
    EXPECT_TRUE(holder.IsSucceeded());
    EXPECT_THAT(holder.GetFaults().join('\n').toStdString(), testing::HasSubstr("narrow end of the base"));
}

TEST_F(MisplacedJaws, AreNoQuadrantsThatStandOnTheirBasesAsTheyWereScanned)
{
    const Fixtures::Dentition teeth = Fixtures::ScannedTeeth(0);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample scans";
    constexpr float Side = 8, Front = -8, Back = 100;
    AddObject(CutOut(teeth.upper.surface, Side, Front, Back), Upper);
    AddObject(CutOut(teeth.lower.surface, Side, Front, Back), Lower);
    document.GetHolder().CalculaterHolderClipPlanes();
    GeometryJobHolder holder(&document, HolderSteps::All());
    holder.Run(nullptr, L"");
    EXPECT_TRUE(holder.IsSucceeded());
    EXPECT_EQ(holder.GetFaults().join('\n').toStdString(), "");
}

TEST_F(MisplacedJaws, ShareABackPlaneThatLeavesOneAnEmptyPlate)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    Fixtures::Surface shorter = teeth.upper.surface;
    const float yLast = std::ranges::max(shorter.points, {}, &Math::Point::y).y - 10;
    std::erase_if(shorter.faces, [&](const auto& face) { return shorter.points[face[0]].y > yLast; });
    // Where the upper scan is shorter, the plate is no sign of a wrong bite, however far open that is.
    for (const float fBehind : {0.0f, 18.0f, -18.0f}) {
        SCOPED_TRACE(fBehind);
        document.ClearContent();
        Math::Matrix way;
        way.Translate(0, fBehind, fBehind == 0 ? -50.0f : 0);
        AddObject(fBehind == 0 ? shorter : teeth.upper.surface, Upper)->parameters.name = L"upper";
        AddObject(Turn(teeth.lower.surface, way), Lower)->parameters.name = L"lower";
        CalculateIntraoralPoints(document);
        GeometryJobForm form(&document);
        form.Run(nullptr, L"");
        CalculatePlaneCutPoints(document);
        Math::BoundingBox box;
        document.GetBoundingBoxOfObjects(box);
        ProposeCutPlanes(box);
        GeometryJobPlaneCut cut(&document, true, true, true);
        cut.Run(nullptr, L"");
        ASSERT_TRUE(form.IsSucceeded() && cut.IsSucceeded());
        const std::vector<const GeometryObject*> models(document.vObjects.begin(), document.vObjects.end());
        const std::string told = DescribeEmptyPlate(models).join('\n').toStdString();
        if (fBehind == 0)
            EXPECT_EQ(told, "");
        else
            EXPECT_THAT(told, testing::HasSubstr(fBehind > 0 ? "behind \"upper" : "behind \"lower"));
    }
}

TEST_F(MisplacedJaws, GetNoBaseButAWordHowToTurnThem)
{
    struct Case {
        std::array<float, 3> frame;
        bool bExchanged;
        bool bInsideOut;
        const wchar_t* words;
        float fUnit = 1;
    };
    const Case cases[] = {
        {{0, 90, 0},
         false,
         false,
         L"Both jaws lie on their sides: turn them by -90\u00B0 around Y in step 2."},
        {{0, 0, 180},
         false,
         false,
         L"Both jaws don't face forward: turn them by 180\u00B0 around Z in step 2."},
        {{0, 0, 0}, false, true, L"look inwards"},
        // So do the hollows of an impression that lies with its rim down.
        {{0, 180, 0}, false, true, L"look inwards"},
        {{0, 0, 0}, true, false, L"If they are exchanged, load them"},
        {{0, 0, 0}, false, false, L"can't be the size of a jaw", 1 / 25.4f},
        {{0, 0, 0}, false, false, L"can't be the size of a jaw", 1000},
    };
    for (const auto& [frame, bExchanged, bInsideOut, words, fUnit] : cases) {
        Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
        for (auto& [a, b, c] : teeth.upper.surface.faces) {
            if (bInsideOut)
                std::swap(b, c);
        }
        for (Surface* pSurface : {&teeth.upper.surface, &teeth.lower.surface}) {
            for (Math::Point& p : pSurface->points)
                p = p * fUnit;
        }
        document.ClearContent();
        AddObject(Turn(teeth.upper.surface, MakeTurn(frame)), bExchanged ? Lower : Upper);
        AddObject(Turn(teeth.lower.surface, MakeTurn(frame)), bExchanged ? Upper : Lower);
        document.SortGeometryObjects();
        const Snapshot before(document);
        const auto expectRefusal = [&](GeometryJob& job) {
            job.Run(nullptr, L"");
            EXPECT_FALSE(job.IsSucceeded());
            EXPECT_NE(job.GetFailure().find(words), std::wstring::npos)
                << QString::fromStdWString(job.GetFailure()).toStdString();
        };
        document.GetHolder().CalculaterHolderClipPlanes();
        GeometryJobHolder holder(&document, HolderSteps::All());
        expectRefusal(holder);
        EXPECT_TRUE(Snapshot(document) == before);
        CalculateIntraoralPoints(document);
        GeometryJobForm form(&document);
        expectRefusal(form);
    }
}

} // namespace
} // namespace Kiru::Geometry
