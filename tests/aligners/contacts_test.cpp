#include "kiru/aligners/alignerstoothdistances.h"
#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/overlapdepth.h"
#include "kiru/arches/casearches.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/geometry/object/penetrationdepth.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "tests/support/fixtures/teethstudy.h"

#include <gtest/gtest.h>

namespace Kiru::Aligners
{
namespace
{

using Fixtures::GetToothCode;
using Geometry::GeometryObject;

class ContactsTest : public testing::Test
{
protected:
    ~ContactsTest() override { history.Clear(); }

    void AddTeeth(const Fixtures::Dentition& teeth = Fixtures::GeneratedTeeth(4000))
    {
        Fixtures::AddTeeth(document, teeth, Fixtures::TeethForm::SeparateTeethOpenGums);
        Fixtures::AddSetUp(document, teeth);
        // The arches line up the teeth whose widths are measured.
        for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            for (const Fixtures::ToothPoints& tooth : Fixtures::GetToothPoints(*pJaw)) {
                auto* pWidth =
                    document.GetMeasurements().GetToothMeasurement(Fixtures::GetToothIndex(tooth.nNumber));
                for (const uint32_t i : {0, 1})
                    pWidth->SetPointNoHistory(i, {tooth.widthPoints[i].ptPosition,
                                                  static_cast<uint32_t>(GetToothCode(tooth.nNumber)), 0});
            }
        }
        aligners.SetStage(WholeWay, false);
        history.Clear();
    }
    GeometryObject& Get(int nNumber) { return *document.GetGeometryObjectOfType(GetToothCode(nNumber)); }
    double GetWay(int nNumber)
    {
        const Math::Point centre = Get(nNumber).boundBox.GetCenter();
        return centre.Distance(centre * Get(nNumber).parameters.matrix);
    }

    History::HistoryStack& history = *History::HistoryStack::Instance();
    Geometry::Geometry document{nullptr};
    CaseAligners& aligners = document.GetAligners();
};

TEST_F(ContactsTest, BallsOverlapByWhatTheirCentresLack)
{
    const GeometryObject& ball = *Fixtures::AddSurface(document, Fixtures::Sphere({}, 4, 5000), 0x20001);
    for (const auto& [fApart, reduction] : {std::pair{7.7f, 0.3}, {7.98f, 0.0}, {8.3f, 0.0}}) {
        Math::Matrix beside;
        beside.Translate(fApart, 0, 0);
        EXPECT_DOUBLE_EQ(GetReduction(GetOverlapDepth(ball, {}, ball, beside)), reduction) << fApart;
    }
}

TEST_F(ContactsTest, RealTeethOverlapAsDeepAsTheirWholePicturesSay)
{
    const Fixtures::Dentition teeth = Fixtures::RealTeeth(true);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "No sample data";
    AddTeeth(teeth);
    for (const int nNumber : {11, 13, 25, 36, 41}) {
        const GeometryObject &first = Get(nNumber), &second = Get(nNumber + 1);
        const Math::Vector way = GetUnit(first.boundBox.GetCenter() - second.boundBox.GetCenter());
        Math::Matrix nearer;
        nearer.Translate(way.x, way.y, way.z);
        EXPECT_NEAR(GetOverlapDepth(first, {}, second, nearer),
                    Mesh::CalculatePenetrationDept(&first, {}, &second, nearer), 0.01)
            << nNumber;
    }
}

TEST_F(ContactsTest, TheGumFollowsOnlyTeethThatMove)
{
    AddTeeth();
    document.parameters.documentMatrix.RotateZ(30);
    GeometryObject& gum = *document.GetGeometryObjectOfType(0x10700);
    gum.parameters.matrix.Translate(3, 4, -5);
    aligners.SetStage(WholeWay, false);
    const auto& offsets = gum.parameters.handleDisplacements;
    ASSERT_EQ(offsets.size(), 1u);
    EXPECT_LT(offsets.at(GetToothCode(33)).Distance({-1, 0, 0}), 1e-3);
    aligners.SetStage(0, false);
    EXPECT_TRUE(offsets.empty());
}

TEST_F(ContactsTest, ARecordedStageCutsTheTeethWhereTheyAreThen)
{
    AddTeeth();
    // Tooth 21 is set up to the front, through this plane.
    const float y = Get(21).boundBox.GetCenter().y - 1;
    document.GetSections().vSectionPlanes.push_back({{{{0, y, 0}, {1, y, 0}, {0, y, 1}}}, false});
    const auto getCut = [&] {
        const Math::BoundingBox box = Get(21).CalculateWorldBoundBox();
        return std::min(std::abs(box.ptMin.y - y), std::abs(box.ptMax.y - y));
    };
    const GeometryObject* pWhole = &Get(21);
    aligners.SetStage(0, false);
    EXPECT_EQ(&Get(21), pWhole);
    EXPECT_FALSE(history.CanUndo());

    document.bVertexColoursShown = true;
    aligners.SetStage(0, true);
    EXPECT_LT(getCut(), 0.01);
    EXPECT_FALSE(document.bVertexColoursShown);
    aligners.SetStage(WholeWay, true);
    EXPECT_LT(getCut(), 0.01);
    history.Undo();
    EXPECT_EQ(document.idTriple.nDocumentBlend, 0u);
    EXPECT_LT(getCut(), 0.01);
    history.Undo();
    EXPECT_EQ(&Get(21), pWhole);
    EXPECT_FALSE(history.CanUndo());
}

TEST_F(ContactsTest, AGapIsMadeOnTheArchInOneUndoStep)
{
    AddTeeth();
    for (const int nNumber : {25, 14, 45, 35, 41}) {
        const auto code = static_cast<uint32_t>(GetToothCode(nNumber));
        document.parameters.stripping.Calculate(document);
        const float fBefore = aligners.GetStrippingValue(code);
        aligners.ChangeInterproximalValue(code, CaseAligners::MinimumDistance, 0, fBefore + 0.5f);
        EXPECT_NEAR(aligners.GetStrippingValue(code) - fBefore, 0.575, 0.075) << nNumber;
        history.Undo();
        EXPECT_FALSE(history.CanUndo());
        document.parameters.stripping.Calculate(document);
        EXPECT_EQ(aligners.GetStrippingValue(code), fBefore);
    }
}

TEST_F(ContactsTest, OnlyMesialStrippingMovesTheToothItself)
{
    AddTeeth();
    for (const auto& [nNumber, nMesial] : {std::pair{14, 1}, {24, 2}, {34, 1}, {44, 2}}) {
        for (const int nSide : {1, 2}) {
            aligners.ChangeInterproximalValue(GetToothCode(nNumber), CaseAligners::SideStripping, nSide,
                                              -0.5f);
            EXPECT_NEAR(GetWay(nNumber), nSide == nMesial ? 0.5 : 0, 0.15) << nNumber << " " << nSide;
            EXPECT_NEAR(GetWay(nNumber + 1), 0.5, 0.15) << nNumber;
            history.Undo();
        }
    }
}

TEST_F(ContactsTest, OnADesignTheCurvesOfTheJawsAreLeftAlone)
{
    AddTeeth();
    Arches::CaseArches& arches = document.GetArches();
    Arches::FiorelliArch& design = arches.fiorelliArch;
    for (const bool bUpper : {true, false}) {
        Arches::ArchCurve& curve = arches.GetArchCurve(bUpper);
        curve.DeriveControlPoints();
        const Arches::Polyline line = curve.GetCurve();
        (bUpper ? design.vUpperCurve : design.vLowerCurve)
            .assign(line.GetPoints().begin(), line.GetPoints().end());
        for (const auto& [id, ends] : curve.GetToothSegments()) {
            const bool bLeft = id / 8 == 1 || id / 8 == 2;
            auto& side = design.toothPairs[(bUpper ? 0 : 2) + bLeft];
            side.insert(side.end(), {bLeft ? ends.second : ends.first, bLeft ? ends.first : ends.second});
        }
    }
    design.CalculateArches();
    for (const auto& [nNumber, nMesial] : {std::pair{14, 1}, {24, 2}, {34, 1}, {44, 2}}) {
        aligners.ChangeInterproximalValue(GetToothCode(nNumber), CaseAligners::SideStripping, nMesial, -0.5f);
        EXPECT_NEAR(GetWay(nNumber), 0.5, 0.15) << nNumber;
        EXPECT_EQ(arches.GetArchCurve(nNumber < 30).GetStripping(GetToothCode(nNumber), nMesial), 0);
    }
    const float fBefore = aligners.GetStrippingValue(GetToothCode(26));
    aligners.ChangeStripping(GetToothCode(26), fBefore + 0.5f);
    EXPECT_NEAR(aligners.GetStrippingValue(GetToothCode(26)) - fBefore, 0.575, 0.075);
}

TEST_F(ContactsTest, APositionHasTheOverlapsOfItsTeeth)
{
    AddTeeth();
    const Math::Vector way = (Get(15).boundBox.GetCenter() - Get(16).boundBox.GetCenter()) * 0.3f;
    Get(16).parameters.matrix.Translate(way.x, way.y, way.z);
    AlignersToothDistancesObject(&document).calculateSetupDistances();
    const auto& rows = document.parameters.stripping.vPositionDistances;
    const Geometry::ToothPair pair(GetToothCode(15), GetToothCode(16));
    ASSERT_EQ(rows.size(), 1u);
    EXPECT_TRUE(rows[0].mapDistances.contains(pair));
    Get(16).parameters.matrix.SetIdentity();
    aligners.CalculatePenetrationDepths(&Get(16));
    ASSERT_EQ(rows.size(), 1u);
    EXPECT_FALSE(rows[0].mapDistances.contains(pair));
}

TEST_F(ContactsTest, ADragAtAMiddleStagePlansTheRestInItsUndoStep)
{
    AddTeeth();
    ASSERT_TRUE(aligners.CreateSteps(0.25f, 2, 0.2f).isEmpty());
    document.bStageMode = document.bTeethMoveable[0] = true;
    document.nCurrentStage = 4;
    document.SelectGeometryObject(GetToothCode(21));
    history.Clear();
    const auto before = Get(21).parameters.stageMatrices;

    Math::Matrix view;
    view.Scale(0.02f, 0.02f, 0.01f);
    Get(21).CalculateAxes();
    const Math::Point pivot = Get(21).GetPivot();
    Math::Point grip = (pivot + Get(21).axisB * 0.3f) * view, goal = (pivot + Get(21).axisB * 0.35f) * view;
    grip.z = goal.z = 0;
    Geometry::ViewMouse& mouse = document.GetMouse();
    ASSERT_TRUE(mouse.Press(grip, view));
    mouse.Move(goal, view);
    EXPECT_TRUE(mouse.Wheel(120));
    mouse.Release();

    const auto& after = Get(21).parameters.stageMatrices;
    EXPECT_TRUE(after.at(3) == before.at(3));
    EXPECT_FALSE(after.at(4) == before.at(4));
    EXPECT_FALSE(after.at(5) == before.at(5));
    EXPECT_TRUE(after.rbegin()->second == before.rbegin()->second);
    history.Undo();
    EXPECT_TRUE(Get(21).parameters.stageMatrices == before);
    EXPECT_FALSE(history.CanUndo());
}

} // namespace
} // namespace Kiru::Aligners
