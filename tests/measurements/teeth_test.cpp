/*
 * Checks how clicked points become tooth measurements, and what is derived from them: ratios, arch
 * widths, contacts and angles. The fixture works on one document, whose brackets hold a record of
 * points for each tooth, and on the measurements and the undo history that belong to it. The usual
 * path is to add surfaces, begin marking, go to a tooth and click its points, then read a
 * measurement by its id and compare it with the record. Later tests drag points, remove teeth or
 * undo, and expect derived values to follow. Tooth indices run in blocks of eight: 0 and 8 above,
 * 16 and 24 below.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/measurements/teeth/toothview.h"
#include "tests/measurements/measuredcase.h"

#include <QtCore/qnamespace.h>

namespace Kiru::Measurements
{
namespace
{

using Fixtures::GetToothIndex;
using Fixtures::TeethForm;
using Math::Point;

struct TeethTest : MeasuredCase {
    Brackets::ToothBracket& GetRecord(uint32_t nTooth) const
    {
        return *document.GetBrackets().GetToothBracket(nTooth);
    }

    /// Of the widths of so many teeth from the middle, on both sides.
    float Sum(const Analyse& analysis, bool bUpper, uint32_t nTeeth) const
    {
        float fSum = 0;
        for (uint32_t i = 0; i < 2 * nTeeth; ++i) {
            // A tooth's width has the tooth's index as its id. The first nTeeth rounds take one
            // side, the others the block eight ids further on: three lower teeth give 16, 17, 18,
            // 24, 25, 26.
            const uint32_t id = (bUpper ? 0 : 16) + i / nTeeth * 8 + i % nTeeth;
            // A width that is incomplete would only spoil the sum, so each id is checked before it
            // is added, and named on failure.
            EXPECT_TRUE(analysis.UsesMeasurement(id) && analysis.IsMeasurementComplete(id)) << id;
            fSum += analysis.GetMeasurementValue(id);
        }
        return fSum;
    }

    // Lower widths over upper ones. Index 0 of vAnalyses is Bolton and 1 is Tonn, an order that
    // EachAnalysisHasItsMeasurements pins down.
    float GetRatio(size_t nAnalysis, uint32_t nTeeth) const
    {
        const Analyse& analysis = *measurements.vAnalyses[nAnalysis];
        return Sum(analysis, false, nTeeth) / Sum(analysis, true, nTeeth);
    }

    /// Along x, with a gap of 0.1 mm between the teeth.
    void MarkRow(uint32_t nFirstTooth, std::initializer_list<float> widths)
    {
        const uint32_t code = nFirstTooth < 16 ? Upper : Lower;
        // Blocks 0 and 24 lie on the side of positive x, 8 and 16 on the other, so all four rows
        // run outward from the middle.
        const float fSense = nFirstTooth == 0 || nFirstTooth == 24 ? 1 : -1;
        // Half a gap on each side of x = 0 leaves 0.1 mm between the two central teeth as well.
        float x = 0.05f;
        for (const float fWidth : widths) {
            // A tooth can take more points after the two of its width, so the next tooth has to be
            // gone to explicitly.
            GoTo(nFirstTooth++);
            EXPECT_TRUE(document.AddGeometryPoint(On(code, {fSense * x, 1, 2})));
            EXPECT_TRUE(document.AddGeometryPoint(On(code, {fSense * (x + fWidth), 1, 2})));
            x += fWidth + 0.1f;
        }
    }
};

TEST_F(TeethTest, TheAnalysesGiveTheWidthsOfTheTextbook)
{
    AddPlacedJaws();
    BeginMarking();
    for (const uint32_t nQuadrant : {0, 8})
        MarkRow(nQuadrant, {8.5f, 6.5f, 7.5f, 7, 7, 10});
    for (const uint32_t nQuadrant : {16, 24})
        MarkRow(nQuadrant, {5, 5.5f, 6.87f, 7, 7.08f, 11});
    // Three teeth a side are 2 * (8.5 + 6.5 + 7.5) = 45 above and 2 * (5 + 5.5 + 6.87) = 34.74
    // below, so 77.2 percent. Six a side are 93 and 84.9, so 91.3 percent. Two a side are 30 and
    // 21, so 0.70.
    EXPECT_NEAR(100 * GetRatio(0, 3), 77.2, 0.05);
    EXPECT_NEAR(100 * GetRatio(0, 6), 91.3, 0.05);
    EXPECT_NEAR(GetRatio(1, 2), 0.70, 0.005);
    const float fIncisors = Sum(*measurements.vAnalyses[4], true, 2);
    EXPECT_NEAR(fIncisors * 100 / 80, 37.5, 0.05);
    EXPECT_NEAR(fIncisors * 100 / 64, 46.9, 0.05);
    // From the central incisor to the canine, and across the two incisors.
    EXPECT_NEAR(Get(44).GetValue(), 22.7, 1e-3);
    // Spans include the gaps: 22.5 + 2 * 0.1 for the three upper teeth, 5 + 5.5 + 0.1 for the two
    // lower ones.
    EXPECT_NEAR(Get(69).GetValue(), 10.6, 1e-3);
}

TEST_F(TeethTest, EachAnalysisHasItsMeasurements)
{
    // The order counts as much as the numbers, since other tests pick an analysis by its index.
    const std::pair<std::wstring, int> Expected[] = {
        {L"Bolton", 32},  {L"Tonn", 8},     {L"Anterio", 28},       {L"Lundstrom", 36}, {L"Pont", 8},
        {L"Popovich", 8}, {L"Korkhaus", 8}, {L"Teeth heights", 32}, {L"Symetry", 0},    {L"PAR Index", 22}};
    const auto count = [](const Analyse& analysis) {
        int nUsed = 0;
        for (uint32_t id = 0; id <= LastStandardId; ++id)
            nUsed += analysis.UsesMeasurement(id);
        return nUsed;
    };
    ASSERT_EQ(measurements.vAnalyses.size(), std::size(Expected));
    for (size_t i = 0; i < std::size(Expected); ++i)
        EXPECT_EQ(std::pair(measurements.vAnalyses[i]->GetName(), count(*measurements.vAnalyses[i])),
                  Expected[i]);
    GoTo(50);
    // None of the ten above uses 62, so the current analysis at measurement 50 is not one of
    // vAnalyses.
    EXPECT_EQ(count(measurements.GetCurrentAnalysis()), 62);

    // In space these points are 13 apart, in x and y only 5: the distance leaves out the height.
    // Measurement 52 has no points and answers 0.
    measurements.GetDistance(50)->SetPoints({{0, 0, 0}, Nowhere, 0}, {{3, 4, 12}, Nowhere, 0});
    EXPECT_FLOAT_EQ(measurements.GetCurrentAnalysis().GetMeasurementDistance(50), 5);
    EXPECT_EQ(measurements.GetCurrentAnalysis().GetMeasurementDistance(52), 0);
}

TEST_F(TeethTest, PhantomsBringTheirPoints)
{
    BeginMarking();
    for (uint32_t nTooth = 0; nTooth < ToothCount; ++nTooth) {
        // No surface is added in this test, so the points can only come from the phantom.
        measurements.SetPhantomMeasuremenst(static_cast<int>(document.GetToothTypeFromIndex(nTooth)),
                                            nullptr);
        const Brackets::ToothBracket& record = GetRecord(nTooth);
        EXPECT_TRUE(record.HasToothMeasurementPoints() && record.HasReferencePoints());
        // This place lies inside the arch, so of two points on a tooth the one farther from it is
        // the outer one, in whichever quadrant.
        const Point middleOfArch(0, 10, 0);
        EXPECT_GT(record.GetFirstBracketPoint().Distance(middleOfArch),
                  record.GetBracketPointForFrontTooth().Distance(middleOfArch))
            << "the outer side comes first, tooth index " << nTooth;
    }
    EXPECT_NEAR(Get(GetToothIndex(11)).GetValue(), 8.39, 0.005);
    EXPECT_NEAR(Get(GetToothIndex(36)).GetValue(), 9.26, 0.005);
    EXPECT_NEAR(100 * GetRatio(0, 3), 85.5, 0.05);
    EXPECT_NEAR(100 * GetRatio(0, 6), 90.1, 0.05);
    // The second digit of a tooth number goes from 1 to 8, so 19 names no tooth. Neither this call
    // nor the phantoms before it may leave a step to undo.
    measurements.SetPhantomMeasuremenst(19 << 8, nullptr);
    EXPECT_FALSE(history.CanUndo());
}

TEST_F(TeethTest, AfterUndoTheNextClickSetsTheSamePointAgain)
{
    AddPlacedJaws();
    BeginMarking();
    GoTo(3);
    // Index 3 is an upper tooth, so a point on the lower jaw is refused and uses up no place in
    // the sequence.
    EXPECT_FALSE(document.AddGeometryPoint({{1, 1, 1}, Lower, 0}));
    // The two ends of the width, then four bracket points, in the order in which clicks are taken.
    const Point places[] = {{1, 0, 1}, {8, 0, 1}, {4, 5, 6}, {4, 2, -1}, {4, -2, -1}, {4, -5, 6}};
    for (const Point& place : places) {
        // Undo has to step back in the sequence too. If it removed only the point, the right click
        // would land in the next place.
        ASSERT_TRUE(document.AddGeometryPoint({{9, 9, 9}, Upper, 0}));
        history.Undo();
        ASSERT_TRUE(document.AddGeometryPoint({place, Upper, 0}));
    }
    for (uint32_t i = 0; i < std::size(places); ++i)
        EXPECT_EQ(i < 2 ? GetRecord(3).GetToothMeasurementPoint(i) : GetRecord(3).GetBracketPoint(i - 2),
                  places[i]);
    EXPECT_NEAR(Get(3).GetValue(), 7, 1e-4);
    // Midway between the first bracket point (4, 5, 6) and the last (4, -5, 6).
    EXPECT_EQ(GetRecord(3).GetReferencePoint(0), Point(4, 0, 6));

    // A tooth that is left half done begins anew.
    for (int i = 0; i < 2; ++i)
        history.Undo();
    // Two of the six points are gone when the first Tab leaves the tooth and the second one
    // returns to it. Going on with the fifth point would keep the width at 7; beginning anew
    // doubles it to 14.
    ASSERT_TRUE(document.PressKey(Qt::Key_Tab, false));
    ASSERT_TRUE(document.PressKey(Qt::Key_Tab, true));
    for (const Point& place : places)
        document.AddGeometryPoint({place * 2, Upper, 0});
    EXPECT_NEAR(Get(3).GetValue(), 14, 1e-4);
    EXPECT_EQ(GetRecord(3).GetBracketPoint(0), places[2] * 2);
}

TEST_F(TeethTest, TheViewShowsTheOuterSideFirstHoweverTheJawLies)
{
    // A front and a back tooth of the upper jaw, then the same of the lower.
    for (const uint32_t nTooth : {0, 13, 17, 29}) {
        for (const float fTurn : {0.0f, 180.0f}) {
            Math::Matrix turn;
            turn.RotateZ(fTurn);
            const Math::Vector outside = (nTooth == 13   ? Point(-1, 0, 0)
                                          : nTooth == 29 ? Point(1, 0, 0)
                                                         : Point(0, -1, 0)) *
                                         turn;
            // Half the width, 4 mm, at right angles to both the outward direction and the height.
            // fOrder swaps the two ends, as the view must not depend on which was clicked first.
            const Math::Vector along = outside.Cross({0, 0, 4});
            const Math::Vector toEdge(0, 0, nTooth < 16 ? -1 : 1);
            const Point middle = outside * 22;
            // The first three teeth of each block have their last view at point 2, the others at
            // point 3: 0 and 17 get 2, 13 and 29 get 3.
            const uint32_t nLast = nTooth % 8 < 3 ? 2 : 3;
            for (const float fOrder : {1.0f, -1.0f}) {
                for (uint32_t nPoint = 0; nPoint <= nLast; ++nPoint) {
                    const ToothView view = GetAnatomicalView(nTooth, nPoint, middle + along * fOrder,
                                                             middle - along * fOrder, {});
                    Math::Matrix rotation;
                    rotation.RotateZ(view.angles[2]);
                    rotation.RotateY(view.angles[1]);
                    rotation.RotateX(view.angles[0]);
                    // Negative z faces the viewer. The first view leans 60 degrees to the outer
                    // side, which gives -cos 30 = -0.866, the last one as far to the inner side,
                    // and those between favour neither.
                    EXPECT_NEAR((outside * rotation).z,
                                nPoint == 0       ? -0.866
                                : nPoint == nLast ? 0.866
                                                  : 0,
                                0.01);
                    // At a lean of 60 degrees the biting edge still faces the viewer by cos 60 =
                    // 0.5; the bound leaves room for rounding.
                    EXPECT_LT((toEdge * rotation).z, -0.49);
                    // The pan comes after the rotation and brings the middle of the tooth to the
                    // origin of the view.
                    EXPECT_LT((middle * rotation + view.pan).Length(), 0.01);
                }
            }
        }
    }
}

TEST_F(TeethTest, ContactsAreTheShortestLinksInTheWorldAndSurviveTheExport)
{
    ApplicationSettings::GetInstance()->CreateParIndexSegments = true;
    for (const int nNumber : {11, 12}) {
        Math::Matrix& placement =
            Fixtures::AddSurface(document, Fixtures::OpenCone(), nNumber << 8)->parameters.matrix;
        // Turned by 180 degrees, 12 has other local coordinates than 11 for the same place, so
        // comparing points without their placements would not give the 0.5 below.
        placement.RotateZ(nNumber == 11 ? 0 : 180);
    }
    BeginMarking();
    // The ends of 12 are clicked on its neighbour.
    const float ends[][2] = {{1, 9}, {15.5f, 9.5f}};
    for (uint32_t nTooth = 0; nTooth < 2; ++nTooth) {
        GoTo(nTooth);
        for (const float x : ends[nTooth])
            ASSERT_TRUE(document.AddGeometryPoint(On(11 << 8, {x, 0, 1})));
    }
    // From 9 on the first tooth to 9.5 on the second, the closest pair among the ends 1, 9 and
    // 15.5, 9.5.
    EXPECT_NEAR(Get(58).GetValue(), 0.5, 1e-4);
    // Clicked on the surface of 11, the end still belongs to 12, the tooth that was being marked.
    EXPECT_EQ(Get(58).data.points[1].point.nObjectId, 12u << 8);
    history.Undo();
    EXPECT_TRUE(Get(58).AreNoPointsSet());
    history.Redo();

    // 53 is begun and left with one point, while 52 is not touched at all. Production treats the
    // two differently.
    Get(53).AddPoint({{1, 2, 3}, Upper, 0});
    const uint64_t nChanges = history.GetChangeCount();
    measurements.PrepareForProduction();
    EXPECT_EQ(history.GetChangeCount(), nChanges) << "undo is for the user's work";
    EXPECT_NEAR(Get(58).GetValue(), 0.5, 1e-4);
    EXPECT_EQ(Get(53).data.points[0].point.ptPosition, Point(1, 2, 3));
    // Production fills in 52 as well. Afterwards it is emptied again, while 53, which had been
    // begun, stays complete.
    EXPECT_TRUE(Get(52).IsComplete());
    measurements.EndProduction();
    EXPECT_TRUE(Get(53).IsComplete());
    EXPECT_TRUE(Get(52).AreNoPointsSet()) << "nobody has measured it";

    ApplicationSettings::GetInstance()->CreateParIndexSegments = false;
    // Computed again under the new setting, the link joins the outer ends: 15.5 - 1 = 14.5.
    measurements.UpdateDependentToothDistances(1);
    EXPECT_NEAR(Get(58).GetValue(), 14.5, 1e-4);
}

TEST_F(TeethTest, WhatIsDerivedFollowsDragsAndGoesWithAMissingTooth)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    AddTeethObjects(document, teeth, TeethForm::WholeJaws);
    auto all = MarkAll(teeth);
    const float fArchWidth = Get(49).GetValue();
    EXPECT_NEAR(fArchWidth, all[14].centre.Distance(all[24].centre), 1.5);
    EXPECT_LT(std::abs(GetPlace(Get(49), 0).z), 2.5) << "on the biting surface";

    // From below, without the lower jaw.
    Math::Matrix view;
    view.Scale(0.05f, 0.05f, 0.001f);
    document.SetVisibleJaws(true, false);
    GoTo(3);
    // Takes places of the model and turns them into places of the view, with the depth left at 0.
    // A whole drag is one step for undo, in spite of its two moves.
    const auto drag = [&](const Point& from, const Math::Vector& way) {
        const auto see = [&](const Point& p) { return Point((p * view).x, (p * view).y, 0); };
        ASSERT_TRUE(document.GetMouse().Press(see(from), view));
        document.GetMouse().Move(see(from + way * 0.5f), view);
        document.GetMouse().Move(see(from + way), view);
        document.GetMouse().Release();
    };
    const float fSpan = Get(56).GetValue();
    // Larger y is farther back in the mouth. Which of the two width points lies there is looked
    // up, not assumed.
    const size_t nDistal = all[14].widthPoints[0].ptPosition.y > all[14].widthPoints[1].ptPosition.y ? 0 : 1;
    const Point end = all[14].widthPoints[nDistal].ptPosition;
    drag(end, Math::GetUnit(all[14].centre - end) * 1.5f);
    EXPECT_LT(Get(56).GetValue(), fSpan - 0.5f);
    // The measurement and the tooth's record both hold this point, and a drag has to change both.
    EXPECT_EQ(GetRecord(3).GetToothMeasurementPoint(nDistal), GetPlace(Get(3), nDistal));
    // Moved against the outward direction, the bracket point brings this end of 49 nearer to the
    // other side.
    drag(all[14].bracketPoints[1].ptPosition, all[14].outward * -1.5f);
    EXPECT_LT(Get(49).GetValue(), fArchWidth - 0.3f);
    // Two undos for two drags. The comparisons are exact, since undo has to bring back the old
    // values and not just similar ones.
    history.Undo();
    history.Undo();
    EXPECT_EQ(Get(49).GetValue(), fArchWidth);
    EXPECT_EQ(Get(56).GetValue(), fSpan);
    EXPECT_EQ(GetRecord(3).GetToothMeasurementPoint(nDistal), end);

    // Everything that needs the tooth goes with it: its width, the derived 49 and 56, and both
    // kinds of points in the record. One undo restores them.
    measurements.SetToothMissing(3, true);
    EXPECT_TRUE(Get(3).IsDisabled() && Get(49).AreNoPointsSet() && Get(56).AreNoPointsSet());
    EXPECT_FALSE(GetRecord(3).HasReferencePoints() || GetRecord(3).HasToothMeasurementPoints());
    history.Undo();
    EXPECT_EQ(Get(49).GetValue(), fArchWidth);
    EXPECT_TRUE(GetRecord(3).HasReferencePoints() && GetRecord(3).HasToothMeasurementPoints());

    // Named after teeth that aren't cut out, the points stay on their jaws.
    measurements.PrepareForProduction();
    EXPECT_EQ(Get(44).data.points[1].point.nObjectId, 15u << 8);
    const Point before = GetPlace(Get(49), 0);
    // Only the jaw's placement changes here. The end of 49 has to travel with it by the same 5.
    document.GetGeometryObjectOfType(Upper)->parameters.matrix.Translate(0, 0, 5);
    EXPECT_LT(GetPlace(Get(49), 0).Distance(before + Point(0, 0, 5)), 1e-4);
    EXPECT_NEAR(Get(FirstHeightId).GetValue(),
                all[11].bracketPoints[0].ptPosition.Distance(all[11].bracketPoints[1].ptPosition), 1e-4);
}

TEST_F(TeethTest, ARemovedToothCountsAsMissingUntilUndo)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth(4000);
    AddTeethObjects(document, teeth, TeethForm::SeparateTeethOpenGums);
    MarkAll(teeth);
    const uint32_t nTooth = GetToothIndex(13);
    const float fWidth = Get(nTooth).GetValue(), fSpan = Get(44).GetValue();
    // Makes sure that the span was really measured; two zeros would let the comparison after the
    // undo pass for nothing.
    ASSERT_GT(fSpan, fWidth);

    // The set gathers what the removal changes and is then moved into the history, so that one
    // undo brings back the width, the span and the record together.
    auto pSet = std::make_unique<History::HistorySet>();
    document.RemoveGeometryObjectOfType(document.GetToothTypeFromIndex(nTooth), pSet.get(), false);
    history.AddSet(std::move(pSet));
    EXPECT_TRUE(Get(nTooth).IsDisabled() && Get(44).AreNoPointsSet());
    EXPECT_FALSE(GetRecord(nTooth).HasToothMeasurementPoints());
    // The neighbour keeps its points: only what depends on the removed tooth may go.
    EXPECT_TRUE(Get(nTooth + 1).AreAllPointsSet() && GetRecord(nTooth + 1).HasToothMeasurementPoints());

    history.Undo();
    EXPECT_EQ(Get(nTooth).GetValue(), fWidth);
    EXPECT_EQ(Get(44).GetValue(), fSpan);
    EXPECT_TRUE(GetRecord(nTooth).HasToothMeasurementPoints());
}

TEST_F(TeethTest, AnAxisThatMissesTheJawLeavesThePointAsItWas)
{
    AddPlacedJaws();
    BeginMarking();
    for (const int nNumber : {14, 24})
        measurements.SetPhantomMeasuremenst(nNumber << 8, nullptr);
    // 49 joins 14 and 24, which both have their points now. As no end is found on these jaws, it
    // stays empty and not half set.
    EXPECT_TRUE(Get(49).AreNoPointsSet());
}

TEST_F(TeethTest, WithoutTheMolarsTheAutomaticSetIsEmpty)
{
    AddPlacedJaws();
    EXPECT_TRUE(Get(129).AreNoPointsSet());
    EXPECT_FALSE(measurements.mToothMeasurements.contains(131));
    BeginMarking();
    measurements.CalculateAutomaticToothMeasurements();
    EXPECT_EQ(Get(131).GetUnit(), L"deg");
    EXPECT_FALSE(measurements.mToothMeasurements.contains(130));
}

TEST_F(TeethTest, TheAutomaticSetFindsTheCuspsOfRealMolars)
{
    const Fixtures::Dentition teeth = Fixtures::RealTeeth(true);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample data";
    for (const TeethForm form : {TeethForm::WholeJaws, TeethForm::SeparateTeethOpenGums}) {
        for (const bool bOtherWayRound : {false, true}) {
            // Each round needs an empty document, or the teeth of the previous form would stay
            // beside the new ones.
            history.Clear();
            document.ClearContent();
            AddTeethObjects(document, teeth, form);
            auto all = MarkAll(teeth, bOtherWayRound);
            EXPECT_EQ(Get(128).GetName(), L"TM_MODELL_TPW");
            // The signs of the way from the middle of the tooth: to the cheek, and to the back.
            const struct {
                uint32_t id, nPoint;
                int nNumber, nOutward, nBack;
            } Cases[] = {{129, 0, 16, 0, 0},  {129, 1, 26, 0, 0},  {131, 1, 16, 1, -1}, {132, 1, 26, 1, -1},
                         {130, 0, 16, -1, 0}, {130, 1, 26, -1, 0}, {133, 0, 36, 1, 1},  {133, 1, 46, 1, 1}};
            for (const auto& [id, nPoint, nNumber, nOutward, nBack] : Cases) {
                SCOPED_TRACE(testing::Message()
                             << id << " " << nNumber << " form " << static_cast<int>(form));
                const Fixtures::ToothPoints& tooth = all[nNumber];
                const Math::Vector way = GetPlace(Get(id), nPoint) - tooth.centre;
                const float fOut = way.Dot(tooth.outward);
                // The tooth's direction may point either way; the sign of its y flips it so that
                // fBack grows toward the back.
                const float fBack = way.Dot(tooth.along) * (tooth.along.y > 0 ? 1 : -1);
                EXPECT_LT(way.Length(), 7);
                // Cusps lie below the centre of an upper tooth and above that of a lower one,
                // whose numbers start at 31.
                EXPECT_GT(nNumber < 30 ? -way.z : way.z, 0);
                // With 0 the point lies within 2 of the middle, otherwise more than 0.5 to the
                // side of the sign. For 130 on tooth 16 the sign is -1, so fOut must be below
                // -0.5.
                EXPECT_TRUE(nOutward == 0 ? std::abs(fOut) < 2 : fOut * nOutward > 0.5f) << fOut;
                // The halves of a tooth meet at its points on the gum line, not at its middle.
                EXPECT_GT(fBack * nBack, -1.5f);
            }
            EXPECT_NEAR(Get(131).GetValue(), Get(132).GetValue(), 30);
            EXPECT_GT(Get(131).GetValue(), 20);
        }
    }
}

TEST_F(TeethTest, TheArchesOfUntidyScansGetTheirWidths)
{
    for (int nPatient = 0; nPatient < Fixtures::ScannedPatients; ++nPatient) {
        const Fixtures::Dentition teeth = Fixtures::ScannedTeeth(nPatient);
        if (teeth.IsEmpty())
            GTEST_SKIP() << "no sample data";
        history.Clear();
        document.ClearContent();
        AddTeethObjects(document, teeth, TeethForm::WholeJaws);
        auto all = MarkAll(teeth);
        for (const auto& [id, nRight, nLeft] :
             {std::array{48, 16, 26}, {49, 14, 24}, {50, 44, 34}, {129, 16, 26}}) {
            const bool bMolars = all.contains(16) && all.contains(26) && all.contains(36) && all.contains(46);
            // 48 and 129 both join 16 and 26, but 129 needs the lower molars 36 and 46 too.
            const bool bThere = all.contains(nRight) && all.contains(nLeft) && (id != 129 || bMolars);
            // Without its teeth a measurement stays at 0. With them its ends may lie off the
            // centres, hence the wide tolerance.
            EXPECT_NEAR(Get(static_cast<uint32_t>(id)).GetValue(),
                        bThere ? all[nRight].centre.Distance(all[nLeft].centre) : 0, 5)
                << "patient " << nPatient << ", measurement " << id;
        }
    }
}

} // namespace
} // namespace Kiru::Measurements
