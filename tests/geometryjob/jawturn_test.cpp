/*
 * Checks what is said about jaws that stand wrongly, and that following the advice puts them
 * right. Most tests turn generated or scanned teeth by known angles, load them as upper and lower
 * jaws and compare the words of DescribeStance or DescribeLean with the turn that was made; others
 * ask FindStance and FindTurn directly. The last group runs the holder, form and plane cut jobs on
 * a document, to see whether they refuse such jaws or finish with a word about them. A turn that
 * is given back has to undo the one that was made, so the order of factors in a product matters.
 */
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/geometryjob/geometryjobholder.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/movessincebase.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/surface/generatehollow.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/geometryjob/wrongjaws.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/teeth.h"

#include <QRegularExpression>
#include <gmock/gmock.h>

#include <random>

namespace Kiru::Geometry
{
namespace
{

TEST(JawTurn, WhatItSaysBringsAJawUpright)
{
    // Six uneven frames come first, then the 4 * 4 * 4 = 64 combinations of quarter turns, among
    // them the jaw that already stands upright.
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
            // The stance is found from the relief alone. Which jaw it is has to be passed to
            // FindTurn, since the teeth of an upper one should look down and those of a lower one
            // up.
            const auto find = [&](const Math::Matrix& turn) {
                const GeometryObjectRef pScan = MakeObject(Turn(pJaw->surface, turn));
                const auto stance = FindStance(pScan->GetRelief());
                EXPECT_TRUE(stance && stance->IsFrontCertain());
                return stance ? FindTurn(*stance, pJaw->bUpper) : std::array<float, 3>{};
            };
            const auto [x, y, z] = find(MakeTurn(frame));
            const Math::Matrix back = MakeTurn({x, y, z});
            // The jaw is turned by its frame first and by the answer after that, so both together
            // should nearly cancel out.
            const Math::Matrix both = Math::Product(back, MakeTurn(frame));
            const Math::Vector up = Math::Vector(0, 0, 1) * both, rear = Math::Vector(0, 1, 0) * both;
            // The limits allow about 18 degrees between the jaw's own upward axis and the vertical
            // (cosine 0.95), and about 23 for its rear axis (cosine 0.92).
            EXPECT_TRUE(up.z > 0.95f && rear.y > 0.92f)
                << pJaw->bUpper << ": " << frame[0] << ", " << frame[1] << ", " << frame[2] << " got " << x
                << ", " << y << ", " << z;
        }
        // No jaw is quite level.
        const GeometryObjectRef pScan = MakeObject(Turn(pJaw->surface, MakeTurn({4, -3, 5})));
        // Leanings of 4, -3 and 5 degrees have to give exactly zero for all three angles, not
        // merely small ones.
        EXPECT_EQ(FindTurn(*FindStance(pScan->GetRelief()), pJaw->bUpper), (std::array<float, 3>{}));
    }
}

/// With all that lies between them.
Surface KeepTeeth(const Fixtures::LabelledJaw& jaw, int nLastOfSide)
{
    // All points are kept, used or not, so the indices in the remaining faces stay valid.
    Surface kept{jaw.surface.points, {}};
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        // A label of 0 is no tooth, and the last digit counts the teeth of a side from the middle.
        // With a limit of 3, the label 33 stays and 34 is dropped.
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
    // Returns only what is wrong; tilts and doubts are left out.
    const auto describe = [](const Surface& upper, const Surface& lower) {
        const GeometryObjectRef jaws[] = {MakeObject(upper), MakeObject(lower)};
        jaws[0]->SetType(GeometryObjectTypes::UpperJawModel);
        jaws[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
        const GeometryObject* const pair[] = {jaws[0].get(), jaws[1].get()};
        return QString::fromStdWString(DescribeStance(pair).wrong).toStdString();
    };
    // This lower jaw has only its front teeth left, and they lean by 40 degrees. Beside an upright
    // whole jaw that is accepted, but if the whole one leans as well, something has to be said.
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
    // The points of the upper jaw come first in the joined surface, which the index of the lower
    // one below relies on.
    Surface bite = Join(teeth.upper.surface, teeth.lower.surface);
    EXPECT_THAT(describe(bite, teeth.lower.surface), testing::HasSubstr("holds both jaws"));
    Math::Matrix aside;
    aside.Translate(80, 0, 0);
    EXPECT_THAT(describe(teeth.upper.surface, Join(teeth.lower.surface, Turn(teeth.lower.surface, aside))),
                testing::HasSubstr("holds both jaws"));
    // The first point of the lower jaw follows all those of the upper one. A triangle from two
    // upper points to this one ties both jaws together, so they can't be told by counting loose
    // pieces.
    const int nLower = static_cast<int>(teeth.upper.surface.points.size());
    bite.faces.push_back({0, 1, nLower});
    EXPECT_THAT(describe(Turn(bite, MakeTurn({0, 90, 0})), teeth.lower.surface),
                testing::HasSubstr("holds both jaws"));
    // Closed teeth, seen from the cheek.
    bite.faces.pop_back();
    // Keeps the faces that start at x = 12 or beyond and whose cross product points towards
    // negative x by at least 0.3. That leaves one outer side of both rows.
    std::erase_if(bite.faces, [&bite](const auto& face) {
        const Math::Point &a = bite.points[face[0]], &b = bite.points[face[1]], &c = bite.points[face[2]];
        const Math::Vector inwards = Math::GetUnit((b - a).Cross(c - a));
        return a.x < 12 || inwards.x > -0.3f;
    });
    EXPECT_THAT(describe(teeth.upper.surface, bite), testing::HasSubstr("holds both jaws"));
    EXPECT_THAT(describe(teeth.upper.surface, Fixtures::Thicken(teeth.lower.surface, 0.4f)),
                testing::HasSubstr("is a thin shell"));
    // Without the faces that start within 4 of the middle, the jaw falls into two halves. These
    // must not be taken for two jaws.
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
    // A turn is wrong or merely tilted, or nothing is said: around Z, 6 degrees are ignored, 15
    // are a tilt and 30 are wrong. The advice may be rounded, as -10 is told for a turn of 8.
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
        // Every text starts with an empty one, so where nothing is expected the text itself has to
        // be empty.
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
        // Each tilt uses one axis only, so the axis and the sign of the answer can be told from
        // it.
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
            // Larger tilts may be reported as wrong and smaller ones as tilted, so both texts are
            // joined.
            const QString text = QString::fromStdWString(words.wrong + words.tilted);
            const bool bAroundX = tilt[0] != 0;
            // The pattern is anchored at both ends, so a second sentence about the other jaw would
            // fail. Without a match, the captured texts are empty and the comparisons below fail
            // too.
            const QRegularExpressionMatch told =
                QRegularExpression(
                    "^The (upper|lower) jaw is tilted too far: turn it by (-?\\d+)\u00B0 around "
                    "([XY]) in step \\d\\.$")
                    .match(text);
            EXPECT_EQ(told.captured(1), bUpper ? "upper" : "lower");
            EXPECT_EQ(told.captured(3), bAroundX ? "X" : "Y");
            // The answer should be opposite to the tilt, with 5 degrees to spare: for a tilt of
            // 11, anything from -16 to -6 passes.
            EXPECT_NEAR(told.captured(2).toInt(), -tilt[bAroundX ? 0 : 1], 5);
        }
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
        // The shift is full at the foremost point and fades to nothing 21 behind it. With fUp =
        // -8, the front sinks by 8, a point 10.5 behind it by 4, and the molars farther back stay
        // where they are.
        for (Math::Point& p : teeth.upper.surface.points)
            p.z += fUp * std::max(0.0f, 1 - (p.y - yFront) / Behind);
        Math::Matrix way;
        // The lower jaw moves down by 5 to make room between the rows.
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
    // The jaws of a pair are turned in opposite directions by nearly equal angles. Such a pair
    // could be told either way, so nothing may be said about it.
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
            // Labels stay only where the last digit is 6 or more, apart from 36: 37 and 46 keep
            // theirs, while 35 and 36 become 0. LoseTeeth then works on what is still labelled.
            if (nTooth % 10 < 6 || nTooth == 36)
                nTooth = 0;
        }
        Fixtures::LoseTeeth(lower);
        for (const float fTilt : {-20, 0, 20}) {
            const GeometryObjectRef pLower = MakeJaw(Turn(lower.surface, MakeTurn({fTilt, 0, 0})), false);
            const GeometryObject* const jaws[] = {pUpper.get(), pLower.get()};
            const StanceWords words = DescribeStance(jaws);
            const std::string told = QString::fromStdWString(words.wrong + words.tilted).toStdString();
            // Something has to be told for both directions of the tilt and nothing for the upright
            // jaw, so staying silent altogether wouldn't pass.
            EXPECT_EQ(told.empty(), fTilt == 0) << name << " tilted by " << fTilt << ": " << told;
        }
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
    // The first character of the expected text tells whether it is empty; then the model has to
    // pass without a word, since any text starts with an empty one.
    for (const auto& [turn, told] : cases) {
        const GeometryObjectRef pModel = MakeJaw(Turn(jaw, MakeTurn(turn)), false);
        const GeometryObject* const models[] = {pModel.get()};
        const std::string text = DescribeLean(models, true).join('\n').toStdString();
        EXPECT_TRUE(*told ? text.starts_with(told) : text.empty()) << text;
    }
}

TEST(JawTurn, TheCavityOfAPrintedModelDoesntTellHowItStands)
{
    // So low that it has no walls to speak of.
    constexpr float Floor = 20, Wall = 1;
    // The jaws are taken by value, because they are changed here and the elements of an
    // initializer list are constant.
    for (Fixtures::LabelledJaw jaw : {Fixtures::GeneratedTeeth().upper, Fixtures::GeneratedTeeth().lower}) {
        Fixtures::PutOnTable(jaw, true);
        // Cuts the heights off at -20 and 20 by moving points, not by removing faces. The model
        // stays closed, and its base becomes level where it reached farther.
        for (Math::Point& p : jaw.surface.points)
            p.z = std::clamp(p.z, -Floor, Floor);
        MeshArrays model = Fixtures::ToArrays(jaw.surface);
        // The arrays are hollowed out in place, so the model is converted back to a surface only
        // after this has succeeded.
        ASSERT_TRUE(GenerateHollow(model.vertices, model.faces, Wall));
        SCOPED_TRACE(jaw.bUpper);
        ExpectToPassUprightOnly(Fixtures::ToSurface(model), jaw.bUpper);
    }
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
        // The teeth were turned before the model was put on its table, so the base is level while
        // the bite keeps its slope of 5 degrees. A turn found from the teeth would therefore be
        // wrong.
        for (Math::Point& p : jaw.surface.points)
            p.z = std::clamp(p.z, -Floor, Floor);
        MeshArrays model = Fixtures::ToArrays(jaw.surface);
        ASSERT_TRUE(GenerateHollow(model.vertices, model.faces, Wall));
        // The flag serves as the index: the lower jaw goes to 0 and the upper one to 1, whatever
        // the order of the loop.
        models[jaw.bUpper] = Fixtures::ToSurface(model);
    }
    // Even 0.8 degrees have to be told, far less than a scan without a base may lean. A large turn
    // such as 23 and 17 is called a tilt instead.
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
        // The given matrix is applied after the turn of the case, as if a user had followed the
        // advice. An empty one leaves the models as the case has them.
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
        // One turn can only put both right if they stand alike. The first case gets here with
        // empty words too, so ReadTurn has to cope with a text that names no turn.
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
        // The slope of the bite alone must not be told, as the base is level.
        EXPECT_EQ(describe({}).toStdString(), "");
        const Math::Matrix askew = MakeTurn({6, -3, 0});
        const QString told = describe(askew);
        EXPECT_TRUE(told.contains("doesn't lie flat on its base")) << told.toStdString();
        // The advice is multiplied in front of the turn that was made, so it acts on the model as
        // it stands askew. Afterwards nothing may be left to tell.
        EXPECT_EQ(describe(Math::Product(ReadTurn(told), askew)).toStdString(), "");
    }
}

TEST(JawTurn, TipsOfTheOtherJawDontMakeAScanLean)
{
    const Fixtures::Dentition teeth = Fixtures::ScannedTeeth(1);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample scans";
    constexpr float LongestTip = 3.5f;
    // The tips share the whole point list of the upper jaw, so its faces can be copied without new
    // indices.
    Surface tips{teeth.upper.surface.points, {}};
    for (size_t f = 0; f < teeth.upper.labels.size(); ++f) {
        const auto& face = teeth.upper.surface.faces[f];
        // Takes only faces of teeth whose corners all lie below 3.5. One corner above that is
        // enough to leave a face out.
        if (teeth.upper.labels[f] != 0 &&
            std::ranges::all_of(face, [&](int v) { return tips.points[v].z < LongestTip; }))
            tips.faces.push_back(face);
    }
    // The few tips are added to a whole lower jaw, which has to be judged as if they weren't
    // there.
    ExpectToPassUprightOnly(Join(teeth.lower.surface, tips), false);
}

TEST(JawTurn, LooseTrianglesAroundAJawHideNoFront)
{
    constexpr int Triangles = 2000;
    // The fixed seed makes runs of the same build repeat themselves. The order in which the
    // arguments below are drawn is up to the compiler, so another one may scatter the triangles
    // differently.
    std::minstd_rand random(1);
    const auto getPlace = [&random](float fFarthest) {
        return std::uniform_real_distribution<float>(-fFarthest, fFarthest)(random);
    };
    for (const Fixtures::LabelledJaw& jaw :
         {Fixtures::GeneratedTeeth().upper, Fixtures::GeneratedTeeth().lower}) {
        Surface scan = jaw.surface;
        for (int i = 0; i < Triangles; ++i) {
            const Math::Point middle(getPlace(60), getPlace(60), getPlace(20));
            // Has to be read before the three corners are added, as it is the index of the first.
            // No corner is shared, so each triangle is a loose piece, with corners at most 0.4
            // from its middle along each axis.
            const auto n = static_cast<int>(scan.points.size());
            for (int k = 0; k < 3; ++k)
                scan.points.push_back(middle + Math::Vector(getPlace(0.4f), getPlace(0.4f), getPlace(0.4f)));
            scan.faces.push_back({n, n + 1, n + 2});
        }
        const auto stance = FindStance(MakeObject(scan)->GetRelief());
        ASSERT_TRUE(stance);
        EXPECT_TRUE(stance->IsFrontCertain()) << jaw.bUpper;
        // The jaw was never turned, so the scattered triangles must neither blur its front nor add
        // an angle.
        EXPECT_EQ(FindTurn(*stance, jaw.bUpper), (std::array<float, 3>{}));
    }
}

using MisplacedJaws = JobTest;

TEST_F(MisplacedJaws, GetABaseAndAWordWhereNobodyKnowsTheirFront)
{
    AddObject(CutOut(Fixtures::GeneratedTeeth().lower.surface, 0, 0, 100), Lower);
    // The clip planes are calculated from the objects in the document, so this follows AddObject
    // and comes before the job.
    document.GetHolder().CalculaterHolderClipPlanes();
    GeometryJobHolder holder(&document, HolderSteps::All());
    holder.Run(nullptr, L"");
    EXPECT_TRUE(holder.IsSucceeded());
    // The job succeeds although the front is unknown; the word about it is found among the faults,
    // not in a failure.
    EXPECT_THAT(holder.GetFaults().join('\n').toStdString(), testing::HasSubstr("narrow end of the base"));
}

TEST_F(MisplacedJaws, AreNoQuadrantsThatStandOnTheirBasesAsTheyWereScanned)
{
    const Fixtures::Dentition teeth = Fixtures::ScannedTeeth(0);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample scans";
    constexpr float Side = 8, Front = -8, Back = 100;
    // Both scans are cut at the same limits, so what is left of them still belongs together.
    // Unlike the piece in the test above, they have to pass without any fault.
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
    // Faces that start in the last 10 of the upper jaw's length are dropped, which leaves it
    // shorter than the lower one at the back.
    const float yLast = std::ranges::max(shorter.points, {}, &Math::Point::y).y - 10;
    std::erase_if(shorter.faces, [&](const auto& face) { return shorter.points[face[0]].y > yLast; });
    // Where the upper scan is shorter, the plate is no sign of a wrong bite, however far open that is.
    for (const float fBehind : {0.0f, 18.0f, -18.0f}) {
        SCOPED_TRACE(fBehind);
        // The document is used again for each distance, so the models of the last round have to go
        // first.
        document.ClearContent();
        Math::Matrix way;
        // At 0 the lower jaw is moved 50 down to open the bite widely; otherwise it is moved 18 to
        // the back or to the front at its own height.
        way.Translate(0, fBehind, fBehind == 0 ? -50.0f : 0);
        AddObject(fBehind == 0 ? shorter : teeth.upper.surface, Upper)->parameters.name = L"upper";
        AddObject(Turn(teeth.lower.surface, way), Lower)->parameters.name = L"lower";
        // The steps build on each other: the form needs the intraoral points, and the box is
        // measured after the form, so the planes are proposed for the finished models and not for
        // the scans.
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
        // If the lower jaw was moved back, the shared plane leaves a plate behind the upper one,
        // and the other way round. The names given above are what the text quotes.
        if (fBehind == 0)
            EXPECT_EQ(told, "");
        else
            EXPECT_THAT(told, testing::HasSubstr(fBehind > 0 ? "behind \"upper" : "behind \"lower"));
    }
}

TEST_F(MisplacedJaws, GetNoBaseButAWordHowToTurnThem)
{
    // The unit scales the points and is 1 unless a case sets it. With 1 / 25.4 a width of 50
    // shrinks to about 2, and with 1000 it grows to 50000; neither can be a jaw.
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
        // Swapping two corners reverses the winding, so the faces of the upper jaw look inwards.
        // The lower one stays as it is, and one such scan has to be enough for a refusal.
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
        // With exchanged types the lower jaw is added first. Sorting before the snapshot keeps the
        // order of objects from making a difference in the comparison.
        document.SortGeometryObjects();
        const Snapshot before(document);
        // A refusal means that the job doesn't succeed and that its failure holds the words of the
        // case. It takes the base class, so the holder and the form are held to the same words.
        const auto expectRefusal = [&](GeometryJob& job) {
            job.Run(nullptr, L"");
            EXPECT_FALSE(job.IsSucceeded());
            EXPECT_NE(job.GetFailure().find(words), std::wstring::npos)
                << QString::fromStdWString(job.GetFailure()).toStdString();
        };
        document.GetHolder().CalculaterHolderClipPlanes();
        GeometryJobHolder holder(&document, HolderSteps::All());
        expectRefusal(holder);
        // A refused job must leave the document as it was, which also lets the form start from the
        // same scans.
        EXPECT_TRUE(Snapshot(document) == before);
        CalculateIntraoralPoints(document);
        GeometryJobForm form(&document);
        expectRefusal(form);
    }
}

} // namespace
} // namespace Kiru::Geometry
