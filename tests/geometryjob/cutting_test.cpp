/*
 * Runs the jobs that cut models with planes, hollow them and drill holes, on simple bodies whose
 * result can be worked out by hand. A test fills the document, sets the shared tool parameters,
 * runs a job and then examines the resulting surface: whether it is closed, its number of parts,
 * its volume and its box. The faces are wound so that the volume of a solid is negative, hence the
 * minus signs. Jobs may replace an object, so models are fetched anew by their type after a run.
 * Snapshots show that a job is undone in one step or, having failed, has changed nothing.
 */
#include "kiru/geometryjob/geometryjobholes.h"
#include "kiru/geometryjob/geometryjobhollow.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/geometryjob/jobfixture.h"

#include <QDir>
#include <QScopedValueRollback>

#include <numbers>

namespace Kiru::Geometry
{
namespace
{

/// The tools keep their parameters for the whole run: each test begins with new ones.
struct CuttingTest : JobTest {
    // The parameters outlive a test, so without this a plane moved by one test would shift the
    // cuts of the next.
    CuttingTest()
    {
        *Tabs::GetCutPlanesParameters() = {};
        *Tabs::GetHollowParameters() = {};
    }
    Math::BoundingBox GetBox(int nType) const
    {
        // Asks for the object by type each time, as a pointer from before a job may no longer be
        // the one in the document.
        return document.GetGeometryObjectOfType(static_cast<uint32_t>(nType))->CalculateWorldBoundBox();
    }
};

using Planes = std::array<bool, 3>;

// One row of the table: the planes switched on, their settings and the box expected of each jaw.
// Volumes follow from these boxes, since a straight cut through a box leaves a box.
struct PlaneCase {
    const char* szName;
    Planes planes;
    Tabs::CutPlanesParameters parameters;
    /// What is left of the jaws, both of which reach from -20 to 20 on each axis.
    Math::BoundingBox upper, lower;
};

struct PlaneCutTest : CuttingTest, testing::WithParamInterface<PlaneCase> {
};

// Red cuts both jaws at y = 15, blue only the upper one at z = 10 and green only the lower one at
// z = -10. The flags go to the job in this order.
constexpr Planes Red{true, false, false}, Blue{false, true, false}, Green{false, false, true},
    All{true, true, true};
const Math::BoundingBox Whole({-20, -20, -20}, {20, 20, 20}, 0);

// Keeps the planes where they are but swaps the side that stays: with all planes, the upper jaw is
// left with y from 15 to 20 and z from 10 to 20.
Tabs::CutPlanesParameters Reversed()
{
    Tabs::CutPlanesParameters parameters;
    parameters.bRedReversed = parameters.bBlueReversed = parameters.bGreenReversed = true;
    return parameters;
}

Tabs::CutPlanesParameters Moved()
{
    Tabs::CutPlanesParameters parameters;
    // 300 steps are a millimetre, counted from the plane's usual place: red goes from 15 to 14,
    // blue from 10 to 12 and green from -10 to -13.
    parameters.nRedPosition = -300;
    parameters.nBluePosition = 600;
    parameters.nGreenPosition = -900;
    return parameters;
}

const PlaneCase PlaneCases[] = {
    {"Red", Red, {}, {{-20, -20, -20}, {20, 15, 20}, 0}, {{-20, -20, -20}, {20, 15, 20}, 0}},
    {"Blue", Blue, {}, {{-20, -20, -20}, {20, 20, 10}, 0}, Whole},
    {"Green", Green, {}, Whole, {{-20, -20, -10}, {20, 20, 20}, 0}},
    {"All", All, {}, {{-20, -20, -20}, {20, 15, 10}, 0}, {{-20, -20, -10}, {20, 15, 20}, 0}},
    {"Moved", All, Moved(), {{-20, -20, -20}, {20, 14, 12}, 0}, {{-20, -20, -13}, {20, 14, 20}, 0}},
    {"Reversed", All, Reversed(), {{-20, 15, 10}, {20, 20, 20}, 0}, {{-20, 15, -20}, {20, 20, -10}, 0}},
};

INSTANTIATE_TEST_SUITE_P(Planes, PlaneCutTest, testing::ValuesIn(PlaneCases),
                         [](const auto& tested) { return tested.param.szName; });

/// The models stand in a case that was turned and moved, each placed in its own way.
TEST_P(PlaneCutTest, TakesAwayWhatLiesBeyond)
{
    const PlaneCase& c = GetParam();
    *Tabs::GetCutPlanesParameters() = c.parameters;
    document.parameters.documentMatrix.Translate(3, 40, 7);
    document.parameters.documentMatrix.RotateX(90);
    Math::Matrix fromDocument = document.parameters.documentMatrix;
    // The inverse cancels the turn and shift of the case, and the move by -200 brings the box
    // stored at 180 to 220 back to -20 to 20. The table can so give its boxes in world
    // coordinates, and a job that left out one of the matrices would cut at the wrong place.
    fromDocument.Invert();
    for (const int nType : {Upper, Lower}) {
        // Stored away from where it stands in the world.
        GeometryObject* pObject = AddObject(Fixtures::Box({180, -20, -20}, {220, 20, 20}), nType);
        pObject->parameters.name = L"Jaw";
        pObject->parameters.matrix = fromDocument;
        pObject->parameters.matrix.Translate(-200, 0, 0);
    }
    const Snapshot before(document);
    GeometryJobPlaneCut job(&document, c.planes[0], c.planes[1], c.planes[2]);
    job.Run(&progress, L"Cutting");
    EXPECT_TRUE(job.bResult);
    for (const int nType : {Upper, Lower}) {
        const GeometryObject* pObject = document.GetGeometryObjectOfType(static_cast<uint32_t>(nType));
        Math::Matrix world;
        const Math::BoundingBox box = pObject->CalculateTransformedBoundBox(pObject->GetWorldMatrix(world));
        const Math::BoundingBox& expected = nType == Upper ? c.upper : c.lower;
        EXPECT_LT(box.ptMin.Distance(expected.ptMin), 1e-3) << nType;
        EXPECT_LT(box.ptMax.Distance(expected.ptMax), 1e-3) << nType;
        const Math::Vector size = expected.ptMax - expected.ptMin;
        const Fixtures::SurfaceFacts facts = ExamineObject(nType);
        // An open cut would pass the box checks above; only a closed surface shows that the cut
        // was covered.
        EXPECT_TRUE(facts.IsSolid()) << facts;
        // For Red this is 40 * 35 * 40 = 56000, with a minus sign.
        EXPECT_NEAR(facts.fVolume, -size.x * size.y * size.z, 1);
        EXPECT_EQ(pObject->parameters.name, L"Jaw");
    }
    CheckOneStepBackTo(before);
}

TEST_F(CuttingTest, InclinedAndRotatedPlanesKeepTheirSide)
{
    // At the ends of their sliders the planes look between two axes.
    for (const auto& [nRotation, nInclination] : {std::pair(0, 0), {90, 0}, {45, 45}, {45, -45}}) {
        document.ClearContent();
        AddObject(Fixtures::Sphere({0, 0, 0}, 30, 2000), Upper);
        Tabs::GetCutPlanesParameters()->nRotation = nRotation;
        Tabs::GetCutPlanesParameters()->nInclination = nInclination;
        GeometryJobPlaneCut(&document, true, true, false).Run(nullptr, L"");
        const Fixtures::SurfaceFacts facts = ExamineObject(Upper);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        const double sphere = 4.0 / 3 * std::numbers::pi * 27000;
        // Unturned, the planes lie 15 and 10 from the centre and cut off caps of about 16 and 26
        // percent. So between 58 and 74 percent is left, while keeping the wrong side of either
        // plane would leave 26 at most. The limits are wider because the sphere is made of flat
        // faces.
        EXPECT_GT(-facts.fVolume, sphere * 0.45) << nRotation << ' ' << nInclination;
        EXPECT_LT(-facts.fVolume, sphere * 0.85) << nRotation << ' ' << nInclination;
    }
}

TEST_F(CuttingTest, CutsEveryModelOfAJawAndLeavesTheRest)
{
    AddObject(Fixtures::Box({-20, -20, -20}, {-1, 20, 20}), Upper);
    AddObject(Fixtures::Box({1, -20, -20}, {20, 20, 20}), Upper + 1);
    // This model lies wholly beyond the plane at y = 15. A cut would leave nothing of it, so it is
    // expected to stay as it is.
    AddObject(Fixtures::Box({1, 16, 0}, {20, 20, 20}), Upper + 2);
    // A model without a surface must not stop the job.
    AddObject({}, Upper + 3);
    GeometryObject* pLower = AddObject(Fixtures::Box({-20, -20, -20}, {20, 20, 20}), Lower);
    const GeometryObjectRef pGlued = MakeObject(Fixtures::Box({0, 14, 0}, {1, 16, 1}), &document);
    // The piece belongs to the lower jaw and reaches across the plane, from y = 14 to 16, but as
    // an attachment it is not a model to be cut.
    pGlued->SetAttachmentOwner(static_cast<uint32_t>(-10 * Lower), pLower);
    document.AddObject(pGlued);

    GeometryJobPlaneCut(&document, true, false, false).Run(&progress, L"");
    for (const int nType : {Upper, Upper + 1, Lower})
        EXPECT_NEAR(GetBox(nType).ptMax.y, 15, 1e-4) << nType;
    EXPECT_EQ(GetBox(Upper + 2).ptMax.y, 20) << "it would be gone";
    EXPECT_EQ(document.vObjects.front().get(), pGlued.get());

    // Nothing is left to cut.
    const Snapshot cut(document);
    GeometryJobPlaneCut again(&document, true, false, false);
    again.Run(&progress, L"");
    // Having nothing to do counts as success, yet it adds no undo step: the count below is still
    // that of the first cut.
    EXPECT_TRUE(again.bResult);
    EXPECT_TRUE(Snapshot(document) == cut);
    EXPECT_EQ(CountUndoSteps(), 1);
}

/// A scan can be cut before it has a base.
TEST_F(CuttingTest, OpenScansKeepTheirBorder)
{
    AddObject(Fixtures::JawScan(20000, true), Upper);
    // At 300 steps a millimetre this moves the plane by -30, from y = 15 to -15.
    Tabs::GetCutPlanesParameters()->nRedPosition = -30 * 300;
    GeometryJobPlaneCut(&document, true, false, false).Run(nullptr, L"");
    const Fixtures::SurfaceFacts facts = ExamineObject(Upper);
    // Only a manifold is asked for, not a solid: the scan was open before, and the cut must not
    // close it.
    EXPECT_TRUE(facts.IsManifold()) << facts;
    EXPECT_GT(facts.nBorderEdges, 100);
    EXPECT_NEAR(GetBox(Upper).ptMax.y, -15, 1e-4);
}

TEST_F(CuttingTest, CrumbsBeyondThePlaneGo)
{
    using Fixtures::Box, Fixtures::Join;
    // A body with two loose crumbs of 1 cubic millimetre, one beyond the plane at y = 15 and one
    // before it.
    AddObject(
        Join(Join(Box({0, 0, 0}, {10, 20, 10}), Box({2, 17, 12}, {3, 18, 13})), Box({2, 3, 12}, {3, 4, 13})),
        Lower);
    GeometryJobPlaneCut(&document, true, false, false).Run(nullptr, L"");
    const Fixtures::SurfaceFacts facts = ExamineObject(Lower);
    EXPECT_EQ(facts.nParts, 2);
    // The body keeps 10 * 15 * 10 = 1500 and the crumb before the plane adds 1.
    EXPECT_NEAR(facts.fVolume, -1501, 0.01);
    EXPECT_NEAR(GetBox(Lower).ptMax.y, 15, 1e-4);
}

TEST_F(CuttingTest, AFailedCutChangesNothing)
{
    AddObject(Fixtures::Box({-20, -20, -20}, {20, 20, 20}), Upper);
    // The broken index makes the job fail on the lower jaw. The upper one is sound and could be
    // cut, so the comparison with the snapshot shows that a job takes over either all of its
    // results or none.
    AddObject(Fixtures::Box({-20, -20, -20}, {20, 20, 20}), Lower)->vecFaces[3].nVertices[1] = 99;
    const Snapshot before(document);
    GeometryJobPlaneCut job(&document, true, false, false);
    job.Run(&progress, L"");
    EXPECT_FALSE(job.bResult);
    EXPECT_TRUE(Snapshot(document) == before);
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
}

TEST_F(CuttingTest, HollowsTheChosenJaw)
{
    AddObject(Fixtures::Box({-20, -20, -20}, {20, 20, 20}), Upper);
    AddObject(Fixtures::Box({-20, -20, -20}, {20, 20, 20}), Lower);
    bMandible = false;
    const Snapshot before(document);
    GeometryJobHollow(&document).Run(&progress, L"Hollowing");
    const Fixtures::SurfaceFacts facts = ExamineObject(Upper);
    EXPECT_TRUE(facts.IsSolid()) << facts;
    // The outer surface and that of the cavity are not joined, so they count as two parts.
    EXPECT_EQ(facts.nParts, 2);
    // The inner surface follows a grid of a millimetre.
    EXPECT_NEAR(facts.fVolume, -(64000 - 34 * 34 * 34), 8000);
    EXPECT_EQ(ExamineObject(Lower).nParts, 1);
    CheckOneStepBackTo(before);
}

TEST_F(CuttingTest, SaysThatAModelWouldStaySolid)
{
    // With a height of 6, the two walls of 3 meet and leave no cavity.
    AddObject(Fixtures::Box({-20, -20, 0}, {20, 20, 6}), Upper);
    const Snapshot before(document);
    GeometryJobHollow job(&document);
    job.Run(&progress, L"Hollowing");
    EXPECT_NE(job.GetFailure().find(L"no room for a cavity behind walls of 3 mm"), std::wstring::npos);
    EXPECT_TRUE(Snapshot(document) == before);

    // Nobody waits for it: the other jaw gets its cavity.
    AddObject(Fixtures::Box({-20, -20, -20}, {20, 20, 20}), Lower);
    GeometryJobHollow automatic(&document);
    // Unattended, the job takes on both jaws and doesn't report the one without room; it only
    // notes on that model that it stays solid.
    automatic.bUnattended = true;
    automatic.Run(&progress, L"Hollowing");
    EXPECT_EQ(automatic.GetFailure(), L"");
    EXPECT_EQ(ExamineObject(Lower).nParts, 2);
    EXPECT_EQ(ExamineObject(Upper).nParts, 1);
    GeometryObject& solid = *document.GetGeometryObjectOfType(Upper);
    EXPECT_TRUE(FindWork<HollowWork>(solid)->bStaysSolid);
    EXPECT_FALSE(IsHollow(solid));

    // Who asks for it afterwards hears it again.
    GeometryJobHollow again(&document);
    again.Run(&progress, L"Hollowing");
    // The note left on the model must not silence the answer to someone who asks for the cavity
    // directly.
    EXPECT_NE(again.GetFailure(), L"");
}

TEST_F(CuttingTest, DrillsHolesIntoTheBases)
{
    // Two of the holes overlap.
    const Math::Point places[] = {{-12, 0, 0}, {10, 0, 0}, {13, 0, 0}};
    for (const int nType : {Upper, Lower}) {
        GeometryObject* pObject = AddObject(Fixtures::Box({-20, -20, -20}, {20, 20, 20}), nType);
        pObject->parameters.matrix.RotateZ(30);
        for (Math::Point place : places) {
            // The base of the upper jaw is its top, that of the lower one its bottom. Points are
            // stored in the model's own coordinates and so turn with it.
            place.z = nType == Upper ? 20.0f : -20.0f;
            pObject->parameters.secondPoints.push_back({place, static_cast<uint32_t>(nType), 0});
        }
    }
    const Snapshot before(document);
    GeometryJobHoles(&document).Run(&progress, L"Drilling");
    // Two discs with centres 3 mm apart cover this much.
    const double half = std::acos(3.0 / 8);
    const double both = std::numbers::pi * 32 - (32 * half - 3 * std::sqrt(16 - 2.25));
    for (const int nType : {Upper, Lower}) {
        const Fixtures::SurfaceFacts facts = ExamineObject(nType);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        EXPECT_EQ(facts.nParts, 1);
        // The holes are 4 deep, so the single one and the pair take 4 * (50.3 + 73.7) = 496 from
        // the box.
        EXPECT_NEAR(facts.fVolume, -(64000 - 4 * (std::numbers::pi * 16 + both)), 2);
        // Points are used up by drilling; if they stayed, the next run would drill them again.
        EXPECT_TRUE(document.GetGeometryObjectOfType(nType)->parameters.secondPoints.empty());
    }
    CheckOneStepBackTo(before);

    // Without points there is nothing to do.
    GeometryJobHoles(&document).Run(&progress, L"");
    EXPECT_EQ(CountUndoSteps(), 1);
}

TEST_F(CuttingTest, DrillingByHandLeavesTheModelInTheCasesFolder)
{
    // The barcode is put back when the test ends, however it ends.
    const QScopedValueRollback barcode(ApplicationSettings::GetInstance()->wsCaseBarcode,
                                       std::wstring(L"drilled"));
    QDir folder(QString::fromStdWString(ApplicationSettings::GetInstance()->GetBarcodeModelsPath()));
    GeometryObject* pModel = AddObject(Fixtures::Box({-20, -20, -20}, {20, 20, 20}), Upper);
    pModel->parameters.secondPoints.push_back({{0, 0, 20}, static_cast<uint32_t>(Upper), 0});
    // The order matters: the run by hand comes last, and its files are read after the loop.
    for (const bool bUnattended : {true, false}) {
        folder.removeRecursively();
        GeometryJobHoles job(&document);
        job.bUnattended = bUnattended;
        job.Run(&progress, L"");
        // Brings back the undrilled model with its point for the next round.
        History::HistoryStack::Instance()->Undo();
        // QDir keeps the list it has read, so it must read the folder again to see new files.
        folder.refresh();
        EXPECT_EQ(folder.entryList({"*_maxilla.stl", "*_maxilla.csv"}).size(), bUnattended ? 0 : 2);
    }
    const QString written = folder.filePath(folder.entryList({"*.stl"}).value(0));
    // The file holds the model as it was before drilling: a hole of radius 4 and depth 4 would
    // have taken 201 from its volume.
    EXPECT_NEAR(Examine(Fixtures::ReadStl(written.toStdWString())).fVolume, -64000, 1);
}

TEST_F(CuttingTest, DrillsAreSolids)
{
    const std::vector<Math::GeometryObjectPoint> points{{{1, 2, 3}}, {{20, 2, 3}}};
    for (const float z : {-1.0f, 1.0f}) {
        // The direction is changed by the call: it comes back with the whole length of the drill,
        // the depth of 4 and 1 more.
        Math::Vector direction(0, 0, z);
        const GeometryObjectRef pDrills = document.CreateHoleCylinders(points, 2, 4, direction, z > 0);
        EXPECT_EQ(direction, Math::Vector(0, 0, 5 * z));
        const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pDrills));
        EXPECT_TRUE(facts.IsSolid()) << facts;
        // Two cylinders of radius 2 and length 5. The tolerance of 0.1 calls for a finely divided
        // circle.
        EXPECT_NEAR(facts.fVolume, -2 * std::numbers::pi * 4 * 5, 0.1);
        // The extra length stands out of the surface, so that no skin is left over the hole. From
        // a point at z = 3, a drill with its direction upwards reaches from -1 to 4, one with it
        // downwards from 2 to 7.
        EXPECT_FLOAT_EQ(pDrills->boundBox.ptMin.z, z > 0 ? -1.0f : 2.0f);
    }
}

} // namespace
} // namespace Kiru::Geometry
