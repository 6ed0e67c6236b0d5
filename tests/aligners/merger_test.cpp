/*
 * Builds cases of two jaws, cuts their gums at planes, plans stages and merges gum, teeth,
 * attachments and labels into one closed model for each stage. Most tests go through the same
 * fixture: Make creates the case, Cut or a placed plane with SetMergeCut shortens it, Merge runs
 * the job and returns its error, and GetModel reads a result back. Make has to come first, since
 * the other helpers work on the case it leaves in pCase. The undo history is one shared object, so
 * it is emptied between cases. Smaller tests check the proposed planes, the record of visible
 * crowns and the label texts on simple boxes and spheres, and the last fixtures start from scans
 * segmented in the editor.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/geometryjobmerger.h"
#include "kiru/aligners/models/mergecut.h"
#include "kiru/aligners/models/mergeplanes.h"
#include "kiru/aligners/models/stagearchive.h"
#include "kiru/aligners/models/stagelabels.h"
#include "kiru/aligners/models/stagelook.h"
#include "kiru/aligners/models/stagemodels.h"
#include "kiru/aligners/softtissue.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/history/historystack.h"
#include "kiru/math/transforms.h"
#include "kiru/studies/study.h"
#include "kiru/text/casetexts.h"
#include "tests/contours/contourtest.h"
#include "tests/support/fixtures/printedfiles.h"
#include "tests/support/fixtures/solidprobes.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/fixtures/unmoved.h"
#include "tests/support/objects.h"
#include "tests/support/stagemodels.h"

#include <QDir>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <gmock/gmock.h>

#include <set>

using namespace Kiru;
using namespace Kiru::Aligners;
using namespace Kiru::Fixtures;
using Geometry::GeometryJobMerger;
using Geometry::GeometryObject;

namespace
{

/// Of a gum that has been cut: hardly any of what it lies on is a dent.
void ExpectEvenBase(const GeometryObject& gum)
{
    // The base is the top of an upper gum and the bottom of a lower one.
    const bool bUpper = gum.IsUpperJawObject();
    const float fBase = bUpper ? gum.boundBox.ptMax.z : gum.boundBox.ptMin.z;
    double fEven = 0, fUneven = 0;
    for (const Geometry::Face& face : gum.vecFaces) {
        const auto getPlace = [&](int i) { return gum.vecVertices[face.nVertices[i]].ptPosition; };
        // This is twice the signed area of the face seen along z. Walls that stand upright count
        // nearly nothing, and the factor of two doesn't matter because only a ratio is compared.
        const double fArea = (getPlace(2) - getPlace(0)).Cross(getPlace(1) - getPlace(0)).z;
        const float fAway = std::abs(getPlace(0).z - fBase);
        // Only faces that look the way the base does and begin within 3 of it are counted. Those
        // within 0.01 are even, the others are dents.
        if (fAway < 3 && (fArea > 0) == bUpper)
            (fAway < 0.01f ? fEven : fUneven) += std::abs(fArea);
    }
    // A gum without any even face fails too, as nothing is less than zero here.
    EXPECT_LT(fUneven, 0.05 * fEven);
}

/// The upper scan, turned over, as the lower one too.
Dentition MakeBothOfOneScan(Dentition teeth)
{
    // Upper numbers 11 to 28 become lower ones 31 to 48, for example 17 becomes 37. The gum,
    // labelled 0, keeps its label.
    constexpr int ToLower = 20;
    teeth.lower = teeth.upper;
    teeth.lower.bUpper = false;
    // Two signs change, which is half a turn about the y axis and no mirroring, so the faces keep
    // their outer side outside.
    for (Math::Point& p : teeth.lower.surface.points)
        p = {-p.x, p.y, -p.z};
    for (auto& nTooth : teeth.lower.labels)
        nTooth += nTooth > 0 ? ToLower : 0;
    return teeth;
}

// Returns the vertices of all faces with this label, each once however many faces share it.
// Vertices on the border to a neighbour or to the gum are among them, and an unused number gives
// an empty set.
std::set<int> FindCorners(const LabelledJaw& jaw, int nTooth)
{
    std::set<int> corners;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] == nTooth)
            corners.insert(jaw.surface.faces[f].begin(), jaw.surface.faces[f].end());
    }
    return corners;
}

class MergerTest : public testing::Test
{
protected:
    // The history outlives the test, but the study doesn't. Members are destroyed after this body,
    // so the entries go while the case still exists.
    ~MergerTest() override { history.Clear(); }

    // Takes the last geometry of the study as the case, with a number that ExpectModels looks for
    // in the labels. Clearing the history at the end means that a test's undo steps begin with its
    // own edits. A test may call it again for a new case, after which references into the former
    // one shouldn't be used.
    void Make(int nStages, const Dentition& teeth = GeneratedTeeth(8000), bool bAttachments = true)
    {
        MakeTeethStudy(study, teeth, {.nStages = nStages, .bAttachments = bAttachments});
        pCase = study.GetGeometry(study.GetGeometryCount() - 1);
        pCase->GetAligners().sPatientNumber = "1234";
        history.Clear();
    }
    GeometryObject& GetGum(bool bUpper) { return *pCase->GetGeometryObjectOfType(bUpper ? 0x700 : 0x10700); }
    /// So far from the ends of the uncut gums.
    void Cut(float fDepth)
    {
        for (const bool bUpper : {true, false}) {
            // A gum that is already cut keeps its whole form in sectionOrigin. Measuring from that
            // makes a second Cut independent of the first: Cut(1) after Cut(9) puts the plane 1
            // from the original end, not 10.
            const GeometryObject& gum = GetGum(bUpper);
            Math::Matrix world;
            const Math::BoundingBox box = (gum.sectionOrigin ? *gum.sectionOrigin : gum)
                                              .CalculateTransformedBoundBox(gum.GetWorldMatrix(world));
            pCase->GetSections().PlaceMergeCutPlane(
                bUpper, {0, 0, bUpper ? box.ptMax.z - fDepth : box.ptMin.z + fDepth});
        }
        // The cut is an entry of its own beside those of the two planes, so it takes three undos
        // to take back one call.
        auto pSet = std::make_unique<History::HistorySet>();
        SetMergeCut(*pCase, true, *pSet);
        history.AddSet(std::move(pSet));
    }
    /// The error.
    std::string Merge(void (GeometryJobMerger::*pSlot)() = &GeometryJobMerger::mergeAllObjects)
    {
        GeometryJobMerger merger(pCase);
        const QSignalSpy finished(&merger, &GeometryJobMerger::finished);
        const QSignalSpy failed(&merger, &GeometryJobMerger::returnError);
        (merger.*pSlot)();
        // Success and failure exclude each other: exactly one signal comes, and it is finished
        // just when there is no error text.
        EXPECT_EQ(finished.size(), merger.GetError().isEmpty() ? 1 : 0);
        EXPECT_EQ(finished.size() + failed.size(), 1);
        return merger.GetError().toStdString();
    }
    /// In one step, and cut where that is proposed.
    std::string MergeMovedTeeth()
    {
        // The callers have moved teeth by SetMatrixDirect. Those places have to be stored before
        // AddStages, which plans the way to them. The cut's history set stays local, so it can't
        // be undone from the stack.
        pCase->StoreCurrentMatrices();
        AddStages(*pCase, 1);
        pCase->GetSections().ResetMergeCutPlanes();
        History::HistorySet set;
        SetMergeCut(*pCase, true, set);
        return Merge();
    }
    // The number is a place in the list of models, which equals the stage only if no earlier stage
    // is missing. A place beyond the list throws.
    Surface GetModel(bool bUpper, int n)
    {
        return GetSurfaceAtStage(*OpenStageModel(*GetStageModels(*pCase, bUpper).at(n)), 0);
    }
    size_t CountModels()
    {
        return GetStageModels(*pCase, true).size() + GetStageModels(*pCase, false).size();
    }
    void ExpectModels(int nLast)
    {
        // Both jaws have the start and nLast steps, so 2 steps make 6 models. A failed count
        // leaves only this helper, not the test that called it.
        ASSERT_EQ(CountModels(), 2u * (nLast + 1));
        for (int n = 0; n <= nLast; ++n) {
            // The zeros are written into the pattern, so this works for up to 9 steps: stage 1 of
            // 2 reads 1234U01/02.
            ExpectStageModel(GetModel(true, n), *pCase, true, n, QString("1234U0%1/0%2").arg(n).arg(nLast));
            ExpectStageModel(GetModel(false, n), *pCase, false, n, QString("1234L0%1/0%2").arg(n).arg(nLast));
        }
    }

    History::HistoryStack& history = *History::HistoryStack::Instance();
    Studies::Study study{false};
    // Null until Make has run. Reopening a study also replaces it.
    Geometry::Geometry* pCase = nullptr;
};

TEST_F(MergerTest, EachStageIsACutAndLabelledSolidAndASecondBuildReplacesThem)
{
    Make(2);
    Cut(1);
    // Empties the history after the cut, so that the last check shows whether merging itself adds
    // an entry.
    history.Clear();
    ASSERT_EQ(Merge(), "");
    // The second run must replace the models of the first. If it added to them, the count in
    // ExpectModels would be 12 instead of 6.
    ASSERT_EQ(Merge(), "");

    ExpectModels(2);
    EXPECT_EQ(pCase->GetGeometryObjectOfType(0x1D02)->parameters.name,
              L"Upper Aligner position - 2 upper - merged");
    EXPECT_EQ(pCase->GetGeometryObjectOfType(0x13100)->parameters.name,
              L"Initial lower position lower - merged");
    // Round like the teeth, but with a flat base and sharp letters.
    const Geometry::GeometryObjectRef pModel = OpenStageModel(*pCase->GetGeometryObjectOfType(0x1D02));
    const GeometryObject& model = *pModel;
    for (const Geometry::Face& face : model.vecFaces) {
        const auto getDepth = [&](uint32_t v) {
            return model.boundBox.ptMax.z - model.vecVertices[v].ptPosition.z;
        };
        // The depth of a face is that of its corner farthest from the base.
        const float fDepth = getDepth(std::ranges::max(face.nVertices, {}, getDepth));
        // Only two kinds of face are judged: those lying in the base, with a depth near 0, and
        // those reaching below z = 0, where the depth exceeds the height of the base. The first
        // must lack the flag and the second must have it. Anything between, such as the sides, may
        // be either.
        if (fDepth < 0.001f || fDepth > model.boundBox.ptMax.z) {
            ASSERT_EQ(face.nFlags == Geometry::FaceInVertexNormals, fDepth > 1);
        }
    }
    EXPECT_TRUE(pCase->GetAligners().bModelsBuilt);
    EXPECT_FALSE(pCase->bStageMode);
    EXPECT_FALSE(history.CanUndo());
}

TEST_F(MergerTest, TheProposedPlanesGiveModelsAndOthersAreFoundFaultWith)
{
    const Dentition generated = GeneratedTeeth(8000), real = RealTeeth(true);
    for (const Dentition* pTeeth : {&generated, &real}) {
        const Dentition& teeth = *pTeeth;
        // The real scans may be absent, and then the generated ones alone are tested.
        if (teeth.IsEmpty())
            continue;
        Make(1, teeth);
        Geometry::CaseSections& sections = pCase->GetSections();
        sections.ResetMergeCutPlanes();
        for (const bool bUpper : {true, false})
            EXPECT_TRUE(CheckMergePlane(*pCase, bUpper).IsGood());
        History::HistorySet set;
        SetMergeCut(*pCase, true, set);
        ASSERT_EQ(Merge(), "");
        // The crowns of the real ones cross each other.
        if (&teeth == &generated)
            ExpectModels(1);

        // The lower teeth point up, so -4 is a plane among the crowns and -40 one beneath the
        // whole gum.
        sections.PlaceMergeCutPlane(false, {0, 0, -4});
        const MergeCutCheck tooHigh = CheckMergePlane(*pCase, false);
        EXPECT_GT(tooHigh.teeth.size(), 10u);
        // A tooth has to be listed once, even though many of its vertices lie beyond the plane.
        EXPECT_EQ(std::ranges::count(tooHigh.teeth, GetToothIndex(33)), 1);
        sections.PlaceMergeCutPlane(false, {0, 0, -40});
        EXPECT_TRUE(CheckMergePlane(*pCase, false).bMissesGum);
    }
}

TEST_F(MergerTest, TheGumIsSeenBesideItsMovedTeethWhetherItIsCutOrNot)
{
    Make(1);
    // The mesh itself stays at rest. What shows that the gum follows the teeth is the offset of
    // its vertices for drawing.
    const auto follows = [this] {
        return std::ranges::any_of(GetGum(true).vecVertices,
                                   [](const auto& vertex) { return vertex.vDrawOffset.Length() > 0; });
    };
    Cut(3);
    pCase->GetAligners().SetStage(WholeWay, false);
    ASSERT_TRUE(follows());
    auto pSet = std::make_unique<History::HistorySet>();
    // Uncutting, undo, redo and another cut each exchange the mesh of the gum while a stage is
    // shown, and each time the new vertices need offsets again.
    SetMergeCut(*pCase, false, *pSet);
    history.AddSet(std::move(pSet));
    EXPECT_TRUE(follows());
    history.Undo();
    EXPECT_TRUE(follows());
    history.Redo();
    EXPECT_TRUE(follows());
    Cut(3);
    EXPECT_TRUE(follows());
}

TEST_F(MergerTest, AToothThatStandsFarOutOfTheGumIsLeftWholeByTheProposedPlane)
{
    Make(0);
    GeometryObject& tooth = *pCase->GetGeometryObjectOfType(GetToothCode(17));
    // Moves the tooth 15 outwards and makes it 1.4 times as long, before the planes are proposed,
    // so that the proposal has to take it into account.
    for (Geometry::Vertex& vertex : tooth.vecVertices) {
        vertex.ptPosition.x += 15;
        vertex.ptPosition.z *= 1.4f;
    }
    pCase->GetSections().ResetMergeCutPlanes();
    EXPECT_TRUE(CheckMergePlane(*pCase, true).IsGood());
}

TEST_F(MergerTest, GumAtTheTeethStaysWhereThePlaneLiesCloseBelowTheirNecks)
{
    Make(1);
    Geometry::CaseSections& sections = pCase->GetSections();
    sections.ResetMergeCutPlanes();
    // One unit nearer to the lower teeth than the proposed plane.
    const float fHeight = sections.lowerMergePlane->centre.z + 1;
    sections.PlaceMergeCutPlane(false, {0, 0, fHeight});
    History::HistorySet set;
    SetMergeCut(*pCase, true, set);
    // Beside the lowest neck.
    std::vector<Math::Point> gum;
    const GeometryObject& canine = *pCase->GetGeometryObjectOfType(GetToothCode(43));
    for (const Geometry::Vertex& vertex : GetGum(false).vecVertices) {
        const Math::Point& p = vertex.ptPosition;
        // Takes the gum from 0.1 to 1.5 above the plane, next to the canine. The point is tested
        // at a fixed height inside the tooth's box, so that only its x and y decide.
        if (p.z > fHeight + 0.1f && p.z < fHeight + 1.5f && canine.boundBox.Contains({p.x, p.y, fHeight + 3}))
            gum.push_back(p);
    }
    // Without any point the share below would say nothing.
    ASSERT_FALSE(gum.empty());
    PrepareLabels(*pCase, {});
    ASSERT_EQ(Merge(), "");
    EXPECT_GT(GetKeptShare(gum, GetModel(false, 0)), 0.9);
}

TEST(MergePlanes, LieCloseUnderTheTeethUnlessOneWouldHangByAThinSkin)
{
    Geometry::Geometry document(nullptr);
    // The jaw and the rim are 2 apart up to z = 20, and only the plate from 20 to 30 joins them. A
    // plane below 20 would therefore cut the rim off from the jaw.
    const Surface jaw = Box({-20, -20, 0}, {20, 20, 20}), rim = Box({22, -20, 0}, {30, 20, 20});
    AddObject(document, 0x700, Join(Join(jaw, rim), Box({-20, -20, 20}, {30, 20, 30})));
    AddObject(document, static_cast<int>(GetToothCode(11)), Box({-4, -18, -7}, {4, -12, 5}));
    // Tooth 11 stands in the jaw alone and reaches up to 5, so a plane under 4 may still pass
    // through its root.
    EXPECT_LT(ProposeMergeHeight(document, true).value(), 4);
    // Tooth 21 stands in the rim. Now the plane has to rise above 20 and keep between 2 and 4 of
    // the plate, which alone holds the two together.
    AddObject(document, static_cast<int>(GetToothCode(21)), Box({23, -18, -7}, {29, -12, 5}));
    const float fHeight = ProposeMergeHeight(document, true).value();
    EXPECT_GT(fHeight, 22);
    EXPECT_LT(fHeight, 24);
}

TEST(MergePlanes, LeaveNoSkinOfABaseWhosePlateBeginsThere)
{
    // As a base has it all around, and plaster beside some teeth.
    for (const float fHalfAWidth : {40.0f, 23.0f}) {
        // Proposes a plane for a block that widens to a plate at the height fPlate. A half width
        // of 40 gives a ledge of 20 on either side, one of 23 a ledge of 3.
        const auto propose = [&](float fPlate) {
            Geometry::Geometry document(nullptr);
            AddObject(document, 0x700,
                      Join(Box({-20, -20, 0}, {20, 20, fPlate}),
                           Box({-fHalfAWidth, -20, fPlate}, {fHalfAWidth, 20, 30})));
            AddObject(document, static_cast<int>(GetToothCode(11)), Box({-4, -18, -7}, {4, -12, 5}));
            return ProposeMergeHeight(document, true).value();
        };
        const float fUsual = propose(15);
        // Lets the plate begin just before the usual plane. If the plane stayed where it was, it
        // would leave a skin of 0.2 or 0.7, so it must either move back to the ledge or go at
        // least 1 into the plate.
        for (const float fBefore : {0.2f, 0.7f}) {
            const float fIntoPlate = propose(fUsual - fBefore) - (fUsual - fBefore);
            EXPECT_TRUE(fIntoPlate <= 0 || fIntoPlate >= 1) << fIntoPlate;
        }
    }
}

TEST_F(MergerTest, TeethThatNobodyOutlinedStayWholeInTheGum)
{
    Dentition teeth = GeneratedTeeth(8000);
    // The crowns are copied while their labels still exist. The lower one comes first because the
    // array is indexed by bUpper further down.
    const Surface crowns[] = {GetLabelledFaces(teeth.lower, 45), GetLabelledFaces(teeth.upper, 17)};
    for (LabelledJaw* pJaw : {&teeth.lower, &teeth.upper})
        std::ranges::replace_if(
            pJaw->labels, [](int n) { return n == 45 || n == 17; }, 0);
    // First the neighbours stay where they are, then they move 3 away. The gum between them is
    // drawn along then, so a little less of the crown has to be found.
    for (const float fWay : {0.0f, 3.0f}) {
        Make(1, teeth);
        // Beside them, and away from them.
        for (const int nNumber : {44, 46, 16}) {
            Math::Matrix movement;
            movement.Translate(0, nNumber == 46 ? fWay : -fWay, 0);
            pCase->GetGeometryObjectOfType(GetToothCode(nNumber))->SetMatrixDirect(movement);
        }
        ASSERT_EQ(MergeMovedTeeth(), "");
        for (const bool bUpper : {false, true})
            EXPECT_GT(GetKeptShare(crowns[bUpper].points, GetModel(bUpper, 1)), fWay > 0 ? 0.94 : 0.999)
                << bUpper << " " << fWay;
    }
}

TEST_F(MergerTest, AToothThatMovesIntoOneThatNobodyOutlinedIsTold)
{
    Dentition teeth = GeneratedTeeth(8000);
    std::ranges::replace(teeth.lower.labels, 45, 0);
    for (const float fWay : {-3.0f, 3.0f}) {
        Make(1, teeth);
        // Tooth 45 stands on the side of greater y. With -3 tooth 44 moves away from it and
        // nothing is told, with 3 it runs into it in stage 1.
        pCase->GetGeometryObjectOfType(GetToothCode(44))->SetMatrixDirect(Math::Translation({0, fWay, 0}));
        ASSERT_EQ(MergeMovedTeeth(), "");
        std::map<int, std::vector<int>> steps;
        if (fWay > 0)
            steps[44] = {1};
        EXPECT_EQ(pCase->GetAligners().GetCoveredTeeth(), steps) << fWay;
    }
}

TEST_F(MergerTest, AToothThatStaysIsNotToldForWhatMovesAlongIt)
{
    Make(1, GeneratedTeeth(8000));
    pCase->GetGeometryObjectOfType(GetToothCode(46))->SetMatrixDirect(Math::Translation({0, 0, 2}));
    ASSERT_EQ(MergeMovedTeeth(), "");
    Aligners::CaseAligners& aligners = pCase->GetAligners();
    // Both teeth are entered by hand as covered in stage 1. Tooth 47 never moves, so the answer
    // must leave it out and name 46 alone.
    aligners.mapStageMeshes.at(GetStageModelCode(false, 1)).coveredTeeth = {46, 47};
    EXPECT_EQ(aligners.GetCoveredTeeth(), (std::map<int, std::vector<int>>{{46, {1}}}));
}

TEST_F(MergerTest, GumAboveAToothThatNobodyOutlinedIsToldButNotThatToothHoweverHigh)
{
    // Raises tooth 47 by fHigher or the gum behind it by fGum, then takes the tooth's label away
    // and returns the warnings as one text.
    const auto describe = [this](float fHigher, float fGum) {
        Dentition teeth = GeneratedTeeth(8000);
        LabelledJaw& jaw = teeth.lower;
        const std::set<int> corners = FindCorners(jaw, 47);
        Math::Point middle;
        for (const int v : corners)
            middle += jaw.surface.points[v] / static_cast<float>(corners.size());
        for (int v = 0; v < std::ssize(jaw.surface.points); ++v) {
            Math::Point& p = jaw.surface.points[v];
            // The hill in the gum has its top 9 behind the middle of the tooth and falls off like
            // a bell with a width of 3. With fGum = 12 it is 12 high there and about 4.4 at a
            // distance of 3.
            const float fBeside = std::hypot(p.x - middle.x, p.y - middle.y - 9) / 3;
            p.z += corners.contains(v) ? fHigher : fGum * std::exp(-fBeside * fBeside);
        }
        std::ranges::replace(jaw.labels, 47, 0);
        Make(1, teeth);
        return DescribeDoubtfulGum(*pCase).join("").toStdString();
    };
    EXPECT_EQ(describe(0, 0), "");
    EXPECT_EQ(describe(3, 0), "");
    EXPECT_THAT(describe(0, 12), testing::HasSubstr("higher than that: 46."));
}

TEST_F(MergerTest, ThePlaneSparesTeethThatNobodyOutlinedOrTheirLossIsTold)
{
    // They stand lower than the others.
    constexpr float Slope = 0.25f, Nearer = 4;
    Dentition teeth = GeneratedTeeth(8000);
    // Teeth farther back have a greater y and so come to lie lower: at y = 20 it is 5.
    for (Math::Point& p : teeth.lower.surface.points)
        p.z -= Slope * p.y;
    // The molar has to be copied before the labels of all teeth behind the fourth are erased.
    const Surface molar = GetLabelledFaces(teeth.lower, 46);
    std::ranges::replace_if(
        teeth.lower.labels, [](int n) { return n % 10 > 4; }, 0);
    Make(1, teeth);
    pCase->GetSections().ResetMergeCutPlanes();
    const Math::Point proposed = pCase->GetSections().lowerMergePlane->centre;
    // Cuts at the proposed plane, shifted towards the lower teeth by fNearer. It always starts
    // from the point proposed first, so the two calls don't add up.
    const auto cut = [&](float fNearer) {
        pCase->GetSections().PlaceMergeCutPlane(false, proposed + Math::Vector(0, 0, fNearer));
        History::HistorySet set;
        SetMergeCut(*pCase, true, set);
        return Merge();
    };
    ASSERT_EQ(cut(0), "");
    EXPECT_GT(GetKeptShare(molar.points, GetModel(false, 1)), 0.95);
    // Four units nearer, the plane takes part of the molars that only the gum contains. No tooth
    // object is hurt, so the loss has to be found in the gum itself.
    const std::string error = cut(Nearer);
    EXPECT_NE(error.find("left in the gum"), std::string::npos) << error;
}

TEST(StageLook, TheRootThatComesOutOfThinGumIsNoCrown)
{
    Surface tooth = Sphere({0, 0, 4}, 4, 4000);
    // Stretches the sphere from 0..8 to -4..12, with the crown pointing down.
    for (Math::Point& p : tooth.points)
        p.z = 2 * p.z - 4;
    StageRecipe recipe;
    recipe.teeth = {{MakeObject(tooth), {}}};
    // The plate is 4 thick everywhere, but the block above it ends at y = 1. So the root comes out
    // on the upper side of the plate, where it is open to view as the crown is.
    recipe.gingiva = {{MakeObject(Join(Box({-9, -9, 0}, {9, 9, 4}), Box({-9, -9, 4}, {9, 1, 14}))), {}}};
    const std::vector<Geometry::ScanPlace> crowns = RecordCrowns(recipe, {0, 0, 1})->crowns;
    ASSERT_FALSE(crowns.empty());
    // The highest recorded place is at the underside of the gum, z = 0. A recorded root would lie
    // above 4.
    EXPECT_NEAR(std::ranges::max(crowns, {}, [](const auto& c) { return c.place.z; }).place.z, 0, 0.5);
}

TEST(StageLook, ACrownThatTheGumCoversIsTold)
{
    // The gum slopes over a tooth that is flat, as molars are.
    Surface tooth = Sphere({0, 0, 0}, 7, 8000);
    for (Math::Point& p : tooth.points)
        p.z = std::max(p.z, -5 + p.z / 50);
    for (const auto& [fSlope, fHeight, bGood] : {std::tuple(0.0f, 0.0f, true), {0.8f, 5.5f, false}}) {
        Surface gum = Box({-12, -12, 0}, {12, 12, 10});
        // Only the underside, at z = 0, is tilted. With 0.8 and 5.5 it lies at -5.5 in the middle,
        // below the flat crown, but at 0.1 where x is -7. So one side of the crown is covered and
        // the other is free.
        for (Math::Point& p : gum.points)
            p.z -= p.z == 0 ? fSlope * p.x + fHeight : 0;
        StageRecipe recipe;
        recipe.teeth = {{MakeObject(tooth), {}}};
        recipe.gingiva = {{MakeObject(gum), {}}};
        // The crowns are recorded from the recipe's teeth and gum, so these have to be filled in
        // before.
        recipe.pCrowns = RecordCrowns(recipe, {0, 0, 1});
        QString failure;
        EXPECT_EQ(MergeStage(recipe, failure) != nullptr, bGood) << failure.toStdString();
        EXPECT_EQ(failure.contains("lies in the gum"), !bGood) << failure.toStdString();
    }
}

TEST(StageLook, GumOnTheInnerSideOfALeaningToothCoversNothing)
{
    constexpr float GumSlope = 0.5f;
    Surface tooth = Sphere({0, 0, 0}, 9, 8000);
    // Makes the sphere narrow and lays its long axis over, so that it rises about 30 degrees from
    // the horizontal along y.
    for (Math::Point& p : tooth.points)
        p = {p.x / 2, p.y / 12 + p.z * 0.87f, -p.y / 7 + p.z / 2};
    Surface gum = Box({-12, -12, 0}, {12, 12, 20});
    // Tilts the underside of the gum to the plane z = -0.5 * y.
    for (Math::Point& p : gum.points)
        p.z -= p.z == 0 ? GumSlope * p.y : 0;
    StageRecipe recipe;
    recipe.teeth = {{MakeObject(tooth), {}}};
    recipe.gingiva = {{MakeObject(gum), {}}};
    const std::vector<Geometry::ScanPlace> crowns = RecordCrowns(recipe, {0, 0, 1})->crowns;
    ASSERT_FALSE(crowns.empty());
    for (const Geometry::ScanPlace& crown : crowns)
        EXPECT_LT(crown.place.z + GumSlope * crown.place.y, 0.01f);
}

TEST_F(MergerTest, AJawWithoutTeethGetsNoModelsAndStopsNone)
{
    Dentition teeth = GeneratedTeeth(8000);
    // The lower jaw keeps its scan but has no tooth in it, so it must give neither a model nor an
    // error, while the upper one gets its start and one step.
    std::ranges::fill(teeth.lower.labels, 0);
    Make(1, teeth, false);
    pCase->GetSections().ResetMergeCutPlanes();
    History::HistorySet set;
    SetMergeCut(*pCase, true, set);
    ASSERT_EQ(Merge(), "");
    EXPECT_EQ(GetStageModels(*pCase, true).size(), 2);
    EXPECT_TRUE(GetStageModels(*pCase, false).empty());
}

TEST_F(MergerTest, IntrudedTeethTakeTheGumWithThemAsTheViewShowsIt)
{
    Make(1, GeneratedTeeth(8000), false);
    for (const int nNumber : {11, 12, 21, 22}) {
        Math::Matrix intrusion;
        // The upper gum lies above its teeth, so a positive z presses them into it.
        intrusion.Translate(0, 0, 2);
        pCase->GetGeometryObjectOfType(GetToothCode(nNumber))->SetMatrixDirect(intrusion);
    }
    pCase->StoreCurrentMatrices();
    AddStages(*pCase, 1);
    Cut(1);
    ASSERT_EQ(Merge(), "");

    pCase->GetAligners().SetStage(WholeWay, false);
    std::vector<Math::Point> atRest, shown;
    float fFarthest = 0;
    for (const Geometry::Vertex& vertex : GetGum(true).vecVertices) {
        fFarthest = std::max(fFarthest, vertex.vDrawOffset.z);
        // Only gum that moves by at least a quarter of the way is compared, because gum at rest
        // would be found in both models anyway.
        if (vertex.vDrawOffset.z < 0.5f)
            continue;
        atRest.push_back(vertex.ptPosition);
        shown.push_back(vertex.ptPosition + vertex.vDrawOffset);
    }
    EXPECT_NEAR(fFarthest, 2, 0.01);
    // Part of this gum isn't on the surface of the model even at rest. So that share is the
    // measure for the moved gum in stage 1, not a full 1.
    const double fSeen = KeptPoints(GetModel(true, 0)).GetShare(atRest);
    EXPECT_GT(fSeen, 0.3);
    EXPECT_NEAR(KeptPoints(GetModel(true, 1)).GetShare(shown), fSeen, 0.1);
}

TEST_F(MergerTest, WhereverThePlaneCutsTheModelsAreClosed)
{
    const Dentition teeth = RealTeeth(true);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample data";
    Make(1, teeth);
    for (const float fFromTeeth : {11.0f, 13.0f, 15.0f, 17.0f}) {
        SCOPED_TRACE(fFromTeeth);
        // The planes lie at equal distances on either side of z = 0, from close to the teeth to
        // far into the base.
        for (const bool bUpper : {true, false})
            pCase->GetSections().PlaceMergeCutPlane(bUpper, {0, 0, bUpper ? fFromTeeth : -fFromTeeth});
        History::HistorySet set;
        SetMergeCut(*pCase, true, set);
        // The base has another outline after each cut, so the labels are placed anew.
        PrepareLabels(*pCase, {});
        EXPECT_EQ(Merge(), "");
        for (size_t n = 0; n < GetStageModels(*pCase, true).size(); ++n) {
            for (const bool bUpper : {true, false}) {
                // A model must be closed and also in one piece, as a loose tooth could be closed
                // by itself.
                const SurfaceFacts facts = Examine(GetModel(bUpper, static_cast<int>(n)));
                EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
            }
        }
    }
}

TEST_F(MergerTest, ALabelThatWasPlacedNearAnEdgeStaysWhereItIsGood)
{
    Make(0);
    PrepareLabels(*pCase, {});
    Geometry::Text3D& text = pCase->GetTexts().GetText(true);
    Math::Point place, after;
    // Moves the label by 0.1 at a time until its rim no longer fits on the gum. The step is added
    // after the label has been set, so at the end place is one step ahead of the label.
    for (text.GetPlacementPoint(place); text.LiesOn(GetGum(true), Geometry::Text3D::Rim); place.y += 0.1f)
        text.SetPlacement(Geometry::Text3D::GetBaseFrame(true), place, false);
    ASSERT_TRUE(text.LeavesFloorOf(GetGum(true)));
    // Reads back where the label really is, since the loop has left place 0.1 too far.
    text.GetPlacementPoint(place);
    MakeRoomForLabels(*pCase);
    // The rim is violated, but the letters still leave a floor, and that is enough for a chosen
    // place to be kept.
    EXPECT_EQ(text.GetPlacementPoint(after), place);
    // Ten units further the label is no longer good there, and now it has to be moved to where
    // even its rim fits.
    text.SetPlacement(Geometry::Text3D::GetBaseFrame(true), place + Math::Vector(0, 10, 0), false);
    MakeRoomForLabels(*pCase);
    EXPECT_TRUE(text.LiesOn(GetGum(true), Geometry::Text3D::Rim));
}

TEST_F(MergerTest, OnAHorseshoeTheLabelFindsAnotherPlace)
{
    Make(0);
    for (const bool bUpper : {true, false})
        pCase->GetSections().PlaceMergeCutPlane(bUpper, {0, 0, bUpper ? 12.0f : -11.5f});
    History::HistorySet set;
    SetMergeCut(*pCase, true, set);
    AddStages(*pCase, 1);
    // The place of the label isn't checked itself. One that stayed off the base would come back as
    // an error here.
    ASSERT_EQ(Merge(), "");
    for (const bool bUpper : {true, false})
        EXPECT_TRUE(Examine(GetModel(bUpper, 1)).IsSolid());
}

TEST_F(MergerTest, WhereFewTeethAreLeftTheGumFollowsTheArchAndTheLabelLiesOnIt)
{
    // So the last molars are nearer to each other than to the front teeth.
    constexpr float Narrow = 0.7f;
    Dentition teeth = GeneratedTeeth(8000);
    for (Math::Point& p : teeth.lower.surface.points)
        p.x *= Narrow;
    Make(1, teeth, false);
    // Keeps 11 to 14 above, and 31 to 38 with 47 below. Numbers from 21 to 28 aren't less than 15,
    // so that whole quarter goes.
    const auto isLeft = [](int nTooth) { return nTooth == 47 || nTooth / 10 == 3 || nTooth < 15; };
    // The teeth are gathered first, because removing them inside the loop would change the list
    // that it goes through.
    std::vector<GeometryObject*> lost;
    for (GeometryObject* pObject : pCase->vObjects) {
        // The number of a tooth is in the second lowest byte of its type code.
        if (pObject->IsTooth() && !isLeft(pObject->typeCode >> 8 & 0xFF))
            lost.push_back(pObject);
    }
    for (GeometryObject* pTooth : lost)
        pCase->RemoveObject(pTooth);
    pCase->GetSections().ResetMergeCutPlanes();
    History::HistorySet set;
    SetMergeCut(*pCase, true, set);
    ASSERT_EQ(Merge(), "");
    for (const bool bUpper : {true, false}) {
        const SurfaceFacts facts = Examine(GetModel(bUpper, 0));
        EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
    }
}

TEST_F(MergerTest, AProposedLabelGoesWhereItLeavesAllModelsWholeAndAPlacedOneIsToldNotTo)
{
    Make(0, GeneratedTeeth(8000), false);
    pCase->GetSections().ResetMergeCutPlanes();
    History::HistorySet set;
    SetMergeCut(*pCase, true, set);
    AddStages(*pCase, 2);
    // So tooth 33 has little hold.
    pCase->GetAligners().bSoftTissueFollows = false;
    pCase->GetAligners().sPatientNumber = "DORA-77";
    PrepareLabels(*pCase, {});
    Geometry::Text3D& text = pCase->GetTexts().GetText(false);
    Math::Matrix frame;
    Math::Point proposed, now;
    // Sets the label to the very place it has. This changes nothing to be seen, but the place now
    // counts as chosen, so Merge has to refuse it instead of looking for another.
    text.SetPlacement(text.GetPlacementMatrix(frame), text.GetPlacementPoint(proposed), false);
    EXPECT_THAT(Merge(), testing::HasSubstr("teeth would break off the model. Go back to the labels"));
    EXPECT_EQ(text.GetPlacementPoint(now), proposed);

    // With this flag PrepareLabels proposes a place again. It is the same one as before, but as a
    // proposal Merge may change it, and does.
    pCase->GetAligners().bLabelPlacementPending = true;
    PrepareLabels(*pCase, {});
    ASSERT_EQ(text.GetPlacementPoint(now), proposed);
    EXPECT_EQ(Merge(), "");
    EXPECT_NE(text.GetPlacementPoint(now), proposed);

    // This one has no better place, but needn't be that deep.
    pCase->GetAligners().sPatientNumber = "4711001122";
    pCase->GetAligners().bLabelPlacementPending = true;
    PrepareLabels(*pCase, {});
    const float fUsual = text.GetSettings().fDepth;
    EXPECT_EQ(Merge(), "");
    // For a proposed label Merge may also lessen the depth, where no other place helps.
    EXPECT_LT(text.GetSettings().fDepth, fUsual);
    // A depth that was given is kept like a chosen place, so the same label ends in an error now.
    PrepareLabels(*pCase, {.fDepth = 1.4});
    EXPECT_THAT(Merge(), testing::HasSubstr("make them less deep")) << "that depth was chosen";
}

TEST_F(MergerTest, ACaseBesideTheOriginWithAMovedLowerJawIsMovedOnce)
{
    Make(0);
    // The lower jaw has a matrix of its own, and the whole document is shifted and turned after
    // the stages are planned. If a matrix were applied twice or left out, the models would lie
    // beside their expected parts.
    GetGum(false).parameters.matrix.Translate(2, 1, -3);
    AddStages(*pCase, 1);
    pCase->parameters.documentMatrix.Translate(200, -150, 60);
    pCase->parameters.documentMatrix.RotateZ(10);
    Cut(1);
    ASSERT_EQ(Merge(), "");
    ExpectModels(1);
}

TEST_F(MergerTest, ASecondCutStartsFromTheWholeAndKeepsTheStages)
{
    Make(0);
    const float fWhole = GetGum(true).boundBox.ptMax.z;
    // One more than the distance from the end of the gum to the tip of the root. With the gum
    // ending at 20 and the root at 12, the cut is 9 deep, the plane at 11, and the root loses 1.
    const float fDeep = fWhole - pCase->GetGeometryObjectOfType(GetToothCode(13))->boundBox.ptMax.z + 1;
    Cut(fDeep);
    GeometryObject* pTooth = pCase->GetGeometryObjectOfType(GetToothCode(13));
    ASSERT_TRUE(pTooth->sectionOrigin) << "the plane has to go through a root";
    // The stages are planned for the shortened tooth, and the next cut, which makes it anew from
    // the whole one, must carry them over.
    AddStages(*pCase, 1);
    Cut(1);

    // A cut that went on from the shortened gum couldn't give back what the first had taken off.
    EXPECT_NEAR(GetGum(true).boundBox.ptMax.z, fWhole - 1, 0.001);
    // The start and one step.
    EXPECT_EQ(pCase->GetGeometryObjectOfType(GetToothCode(13))->parameters.stageMatrices.size(), 2u);
    const auto undoCutAndBothPlanes = [this] {
        // Two planes and the cut are three entries. AddStages between the two cuts leaves none, or
        // the second round would end too early.
        for (int i = 0; i < 3; ++i)
            history.Undo();
    };
    undoCutAndBothPlanes();
    EXPECT_NEAR(GetGum(true).boundBox.ptMax.z, fWhole - fDeep, 0.001);
    undoCutAndBothPlanes();
    EXPECT_EQ(GetGum(true).boundBox.ptMax.z, fWhole);
    EXPECT_FALSE(pCase->GetSections().bSectionsCut);
}

TEST_F(MergerTest, AWorkingCopyIsPlannedCutAndLabelledAsItWas)
{
    const QTemporaryDir folder;
    const std::wstring path = folder.path().toStdWString() + L"/copy.zev";
    // Opening replaces the contents of the study, so pCase is taken anew and references such as
    // label mustn't be used afterwards.
    const auto reopen = [&] {
        ASSERT_TRUE(OpenStudy(study, path));
        pCase = study.GetCurrentGeometry();
    };
    Make(1);
    Cut(2);
    PrepareLabels(*pCase, {0.7, 1});
    Geometry::Text3D& label = pCase->GetTexts().GetText(true);
    Math::Point place;
    label.SetPlacement(Geometry::Text3D::GetBaseFrame(true),
                       label.GetPlacementPoint(place) + Math::Vector(1, 0, 0), false);
    // The case is saved before it is merged, so the models compared below are built again and not
    // read from the file.
    ASSERT_TRUE(SaveStudy(study, path));
    ASSERT_EQ(Merge(), "");
    // A copy, which stays valid when the study is reopened.
    const Surface model = GetModel(true, 1);
    reopen();
    ASSERT_EQ(Merge(), "");
    EXPECT_FALSE(IsNumberGuessed(*pCase)) << "it was typed";
    EXPECT_TRUE(HaveSameTriangles(GetModel(true, 1), model));

    // Planned after the cut, the stages belong to the half of a tooth.
    Make(0);
    Cut(GetGum(true).boundBox.ptMax.z - pCase->GetGeometryObjectOfType(GetToothCode(13))->boundBox.ptMax.z +
        1);
    AddStages(*pCase, 1);
    ASSERT_TRUE(SaveStudy(study, path));
    reopen();
    const GeometryObject& tooth = *pCase->GetGeometryObjectOfType(GetToothCode(13));
    EXPECT_TRUE(tooth.sectionOrigin);
    EXPECT_EQ(tooth.parameters.stageMatrices.size(), 2u);
}

TEST_F(MergerTest, AToothWithAHoleIsClosedInTheModelOnly)
{
    Make(1);
    GeometryObject& tooth = *pCase->GetGeometryObjectOfType(GetToothCode(14));
    // Takes out one triangle. The count is read after that, so the last check shows that the
    // merger closes a copy and leaves the tooth as it is.
    tooth.RemoveFaces({tooth.GetFaceCount() / 3});
    const uint32_t nFaces = tooth.GetFaceCount();
    ASSERT_EQ(Merge(), "");
    EXPECT_TRUE(Examine(GetModel(true, 1)).IsSolid());
    EXPECT_EQ(tooth.GetFaceCount(), nFaces);
}

TEST_F(MergerTest, WhatCannotBeBuiltIsNamedAndLeavesNoModels)
{
    const auto moveLabel = [this](const Math::Vector& way) {
        Geometry::Text3D& text = pCase->GetTexts().GetText(false);
        Math::Point point;
        text.SetPlacement(Geometry::Text3D::GetBaseFrame(false), text.GetPlacementPoint(point) + way, false);
    };
    const auto remove = [this](bool (*isMeant)(int)) {
        std::erase_if(pCase->vObjects, [isMeant](const auto& pObject) { return isMeant(pObject->typeCode); });
    };
    // Each case gives part of the expected error and the change that causes it. Where bSectionsCut
    // is set by hand, only the flag says that the gum is cut, and the meshes stay as they are.
    const std::pair<const char*, std::function<void()>> cases[] = {
        {"lower position: The label \"1234L00/01\" doesn't lie on the base",
         [&] {
             moveLabel({100, 0, 0});
         }},
        {"doesn't lie on the base",
         [&] {
             moveLabel({GetGum(false).boundBox.ptMax.x, 0, 0});
         }},
        {"Initial upper position: \"Attachment 23\" can't be joined",
         [&] { pCase->GetGeometryObjectOfType(GetAttachmentCode(23))->vecFaces[0].nVertices[0] = 999; }},
        {"Initial upper position: The model would not be closed",
         [&] { pCase->GetGeometryObjectOfType(GetAttachmentCode(11))->vecFaces.resize(4); }},
        {"Initial upper position: \"Tooth: 14\" can't be joined",
         [&] {
             GeometryObject& tooth = *pCase->GetGeometryObjectOfType(GetToothCode(14));
             tooth.vecFaces.clear();
             tooth.vecVertices.clear();
         }},
        {"The lower jaw has no gingiva", [&] { remove(GeometryObject::IsLowerGingiva); }},
        {"No teeth", [&] { remove(GeometryObject::IsTooth); }},
        {"No named matrices", [&] { pCase->names.erase(pCase->names.begin()); }},
        {"teeth of the upper jaw don't point down",
         [&] {
             pCase->parameters.documentMatrix.RotateX(90);
             pCase->GetSections().bSectionsCut = true;
         }},
        {"teeth of the upper jaw don't point down",
         [&] {
             pCase->parameters.documentMatrix.RotateX(25);
             pCase->GetSections().bSectionsCut = true;
         }},
        {"Both jaws of this set-up have the same scan",
         [&] {
             Make(1, MakeBothOfOneScan(GeneratedTeeth(8000)));
             pCase->GetSections().bSectionsCut = true;
         }},
        {"The lower jaw of this set-up is hollow",
         [&] {
             Math::Point label;
             pCase->GetTexts().GetText(false).GetPlacementPoint(label);
             GeometryObject& gum = GetGum(false);
             const auto nFirst = static_cast<uint32_t>(gum.vecVertices.size());
             // The hollow begins 1 above the label and is 8 wide and 5 high, so it lies inside the
             // base.
             const Surface cavity = Box(label + Math::Vector(-4, -4, 1), label + Math::Vector(4, 4, 6));
             for (const Math::Point& p : cavity.points)
                 gum.vecVertices.emplace_back(p);
             // The new corners are counted from the end of the old vertices. Two of them change
             // places, so that the faces look into the hollow, as the inner wall of a solid does.
             for (const auto& [a, b, c] : cavity.faces)
                 gum.vecFaces.emplace_back().nVertices = {nFirst + a, nFirst + c, nFirst + b};
             // The vertices and faces were changed directly, and the object has to be told before
             // it is used again.
             gum.GeometryChanged();
             pCase->GetSections().bSectionsCut = true;
         }},
        {"Upper Aligner position - 1: \"Tooth: 14\" isn't whole",
         [&] {
             GeometryObject& tooth = *pCase->GetGeometryObjectOfType(GetToothCode(14));
             // Changes step 1 only, so the start is still good and the error has to name the later
             // position.
             tooth.parameters.stageMatrices.at(1).Translate(0, 0, 15);
         }},
        {"cut the crowns of these teeth: 31, 32, 33",
         [&] {
             pCase->GetSections().PlaceMergeCutPlane(false, {0, 0, -7});
             pCase->GetSections().bSectionsCut = true;
         }},
        {"\"Tooth: 27\" would break off the model: the gum of this jaw doesn't reach it",
         [&] {
             for (Geometry::Vertex& vertex : pCase->GetGeometryObjectOfType(GetToothCode(27))->vecVertices)
                 vertex.ptPosition.y += 30;
         }},
        // Gum still touches it, but not where a plane farther off would leave more of it.
        {"\"Tooth: 11\" would break off the model: the gum of this jaw doesn't reach it. Check its position",
         [&] {
             Cut(1.5f);
             pCase->GetAligners().bSoftTissueFollows = false;
             GeometryObject& tooth = *pCase->GetGeometryObjectOfType(GetToothCode(11));
             tooth.parameters.stageMatrices.at(1).Translate(0, -8, 0);
         }},
        {"teeth would break off the model. Go back to the labels",
         [&] {
             Cut(7);
             pCase->GetAligners().sPatientNumber = "123456";
             PrepareLabels(*pCase, {.fSize = 1, .fDepth = 4});
         }},
        {"leaves nothing",
         [&] {
             // The upper model is what lies below its plane, and there is nothing below -50.
             pCase->GetSections().PlaceMergeCutPlane(true, {0, 0, -50});
             pCase->GetSections().bSectionsCut = true;
         }},
    };
    const Dentition teeth = GeneratedTeeth(8000);
    for (const auto& [message, spoil] : cases) {
        Make(1, teeth);
        PrepareLabels(*pCase, {});
        // Puts in a model of an earlier build, for a stage the case doesn't have. A failed run has
        // to remove this one too and take back the flag, so that no old model passes for a new
        // one.
        AddSurface(*pCase, Box({0, 0, 0}, {1, 1, 1}), GetStageModelCode(true, 200));
        pCase->GetAligners().bModelsBuilt = true;
        spoil();
        EXPECT_THAT(Merge(), testing::HasSubstr(message));
        EXPECT_EQ(CountModels(), 0u) << message;
        EXPECT_FALSE(pCase->GetAligners().bModelsBuilt);
    }
    // Without a case the merger has to answer with an error and not to use the pointer.
    pCase = nullptr;
    EXPECT_EQ(Merge(), "No geometry loaded");
}

TEST_F(MergerTest, OneJawIsMergedWithoutItsStartAndWithoutALabel)
{
    Make(2, {GeneratedTeeth(8000).upper, {}}, false);
    // A jaw that isn't there is no error when it is merged alone, it just gives no model.
    EXPECT_EQ(Merge(&GeometryJobMerger::mergeLowerObjects), "");
    EXPECT_EQ(CountModels(), 0u);
    ASSERT_EQ(Merge(&GeometryJobMerger::mergeUpperObjects), "");

    ASSERT_EQ(CountModels(), 2u);
    // The start isn't merged here, so the first model in the list is that of stage 1, and the
    // tooth is compared at stage 1 too.
    const Surface model = GetModel(true, 0);
    EXPECT_TRUE(Examine(model).IsSolid());
    EXPECT_GT(
        GetKeptShare(GetSurfaceAtStage(*pCase->GetGeometryObjectOfType(GetToothCode(21)), 1).points, model),
        0.6);
    EXPECT_FALSE(pCase->GetAligners().bModelsBuilt);
}

TEST_F(MergerTest, TheArchiveHoldsTheModelsInTurnOrIsNotThere)
{
    Make(2);
    // Without its name the last upper stage gets no model, so the archive should have three lower
    // models but two upper ones.
    pCase->GetAligners().mapUpperStageNames.erase(2);
    const QTemporaryDir folder;
    const QString path = folder.filePath("a b.zip");
    // Before merging there is nothing to write, and further down the folder doesn't exist. Both
    // must return false.
    EXPECT_FALSE(WriteStageArchive(*pCase, path.toStdWString(), {}, nullptr));
    ASSERT_EQ(Merge(), "");
    EXPECT_FALSE(WriteStageArchive(*pCase, folder.filePath("none/a.zip").toStdWString(), {}, nullptr));
    ASSERT_TRUE(WriteStageArchive(*pCase, path.toStdWString(), L"Żak_", nullptr));

    // Hidden files are listed as well, so neither the failed attempts nor a temporary file may
    // have left anything.
    EXPECT_EQ(QDir(folder.path()).entryList(QDir::Files | QDir::Hidden), QStringList{"a b.zip"});
    // Lists the names in the order they have in the archive, one on each line. simplified() turns
    // the line breaks into spaces.
    EXPECT_EQ(RunProgram("unzip", {"-Z1", path}).simplified().toStdString(),
              "Żak_upperAligner_0.stlx Żak_lowerAligner_0.stlx Żak_upperAligner_1.stlx "
              "Żak_lowerAligner_1.stlx Żak_lowerAligner_2.stlx");
    RunProgram("unzip", {path, "-d", folder.path()});
    EXPECT_TRUE(HaveSameTriangles(ReadStlx(folder.filePath("Żak_lowerAligner_2.stlx").toStdWString()),
                                  GetModel(false, 2)));
}

TEST_F(MergerTest, RealModelsAreClosedAndAsLargeAsTheirParts)
{
    const Dentition teeth = RealTeeth();
    if (teeth.IsEmpty())
        GTEST_SKIP() << "the sample scans aren't there";
    int nStages = 20;
#ifdef __has_feature
#if __has_feature(address_sanitizer)
    // The other stages run the same code, and would take minutes.
    nStages = 1;
#endif
#endif
    Make(nStages, teeth, false);
    Cut(1);
    ASSERT_EQ(Merge(), "");

    for (const bool bUpper : {true, false}) {
        const Geometry::CaseSections& sections = pCase->GetSections();
        for (int n = 0; n <= nStages; ++n) {
            SCOPED_TRACE(testing::Message() << (bUpper ? "upper " : "lower ") << n);
            const Surface model = GetModel(bUpper, n);
            const KeptPoints kept(model);
            // The gum and all teeth of the jaw at this stage, from which the expected volume is
            // counted.
            std::vector<Surface> parts{GetSurfaceAtStage(GetGum(bUpper), n)};
            for (const GeometryObject* pTooth : pCase->vObjects) {
                if (!pTooth->IsTooth() || pTooth->IsUpperJawObject() != bUpper)
                    continue;
                parts.push_back(GetSurfaceAtStage(*pTooth, n));
                EXPECT_GT(kept.GetShare(parts.back().points), 0.6) << (pTooth->typeCode >> 8 & 0xFF);
            }
            const SurfaceFacts facts = Examine(model);
            EXPECT_EQ(facts.nBorderEdges, 0);
            // Parts that overlap count once. The upper jaw is measured from far below up to its
            // plane, the lower one from its plane upwards.
            const double fVolume =
                bUpper ? CountUnitedVolume(parts, -1000, sections.upperMergePlane->centre.z, 0.2f)
                       : CountUnitedVolume(parts, sections.lowerMergePlane->centre.z, 1000, 0.2f);
            // Of the gum that part isn't there which lies far from all teeth.
            EXPECT_LT(-facts.fVolume, 1.01 * fVolume);
            EXPECT_GT(-facts.fVolume, 0.7 * fVolume);
        }
    }
}

using SegmentedCaseTest = ContourTest;

TEST_F(SegmentedCaseTest, WhatTheEditorHasSegmentedGivesOneModelOfEachJaw)
{
    AddMarkedJaws(document, GeneratedTeeth());
    for (const bool bUpper : {true, false})
        PickFormPoints(*contours.FindJaw(bUpper));
    Geometry::GeometryJobForm(&document).Run(nullptr, L"");
    Trace();
    std::wstring message;
    ASSERT_TRUE(contours.SegmentTeeth(message));
    ASSERT_EQ(document.GetAligners().CreateSteps(0.25f, 2, 0.2f).toStdString(), "");
    // Where the gum that a tooth comes upon has to stay.
    const auto necks = FindNecks(*document.GetGeometryObjectOfType(Contours::GetGingivaCode(false)));
    EXPECT_GT(necks.size(), 10u);
    for (const auto& [code, neck] : necks) {
        // Necks in the mesh are passed over. For the others there have to be enough points of the
        // margin within the radius of the neck.
        if (neck.bInMesh)
            continue;
        const auto isBeside = [&neck](const Math::Point& p) {
            return p.Distance(neck.ptPosition) < neck.nRadius;
        };
        EXPECT_GT(std::ranges::count_if(neck.margin, isBeside), 10) << (code >> 8 & 0xFF);
    }

    GeometryJobMerger merger(&document);
    merger.mergeAllObjects();
    ASSERT_EQ(merger.GetError().toStdString(), "");
    for (const bool bUpper : {true, false}) {
        const std::vector<GeometryObject*> models = GetStageModels(document, bUpper);
        // No tooth has been moved, so the start is the only position.
        ASSERT_EQ(models.size(), 1u);
        const Surface model = GetSurface(*OpenStageModel(*models[0]));
        const SurfaceFacts facts = Examine(model);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        // Nobody has cut the base off, so all of it is there.
        const Geometry::CaseSections& sections = document.GetSections();
        const float fBase = (bUpper ? sections.upperMergePlane : sections.lowerMergePlane)->centre.z;
        const GeometryObject& gum = *document.GetGeometryObjectOfType(Contours::GetGingivaCode(bUpper));
        const auto isOfBase = [&](const Math::Point& p) { return bUpper ? p.z > fBase : p.z < fBase; };
        // Makes sure that the gum has a base beyond the plane, since the next check would also
        // pass with no such points.
        EXPECT_GT(std::ranges::count_if(GetSurface(gum).points, isOfBase), 100);
        EXPECT_TRUE(std::ranges::none_of(FindLostPoints(GetSurface(gum), model), isOfBase));
    }
}

/// Of the last tooth, and what it does to what stands behind it.
struct Move {
    // The way is the movement given to the last tooth, ofBehind the offset expected at the top of
    // what stands behind it.
    Math::Vector way, ofBehind;
};

class UncutMolarTest : public SegmentedCaseTest
{
protected:
    /// Nobody has cut out 47, whose crown ends there.
    void ExpectAt(const Math::Point& top, Dentition teeth, std::initializer_list<Move> moves, int nLast = 46)
    {
        std::ranges::replace(teeth.lower.labels, 47, 0);
        // This has to follow the line before. With nLast = 47 the first molar is renamed to 47,
        // and in the other order it would be erased together with the real one.
        std::ranges::replace(teeth.lower.labels, 46, nLast);
        AddMarkedJaws(document, teeth);
        Trace();
        std::wstring message;
        ASSERT_TRUE(contours.SegmentTeeth(message));
        GeometryObject& gum = *document.GetGeometryObjectOfType(Contours::GetGingivaCode(false));
        const auto getWay = [&top](const Geometry::Vertex& vertex) {
            return vertex.ptPosition.Distance(top);
        };
        // The given top needn't be a vertex, so the nearest one of the gum is watched instead.
        const Geometry::Vertex& highest = *std::ranges::min_element(gum.vecVertices, {}, getWay);
        Geometry::VertexWeights weights;
        weights.Build(gum.vecVertices, FindNecks(gum));
        document.CreateDefaultPositions();
        document.idTriple.nDocumentBlend = 1000;
        for (const auto& [way, ofBehind] : moves) {
            // Each movement is counted from the rest position and not from the one before, so the
            // moves can be listed in any order.
            Math::Matrix movement = Math::Translation(way);
            document.GetGeometryObjectOfType(GetToothCode(nLast))->SetMatrixDirect(movement);
            ASSERT_TRUE(weights.Apply(gum.vecVertices, GetPulls(gum)));
            EXPECT_TRUE(highest.vDrawOffset.IsNear(ofBehind, 0.2)) << way.y << " " << way.z;
        }
    }
};

/// In place of 47, and its top.
std::pair<Dentition, Math::Point> MakeMound(float fHeight)
{
    Dentition teeth = GeneratedTeeth();
    LabelledJaw& jaw = teeth.lower;
    const std::set<int> corners = FindCorners(jaw, 47);
    Math::Point middle;
    for (const int v : corners)
        middle += jaw.surface.points[v] / static_cast<float>(corners.size());
    constexpr float Gum = -6.5f, HalfWidth = 5;
    middle.z = Gum + fHeight;
    for (const int v : corners) {
        Math::Point& p = jaw.surface.points[v];
        const float fAside = std::hypot(p.x - middle.x, p.y - middle.y) / HalfWidth;
        p.z = Gum + fHeight * std::exp(-fAside * fAside);
    }
    return {teeth, middle};
}

TEST_F(UncutMolarTest, WhatMayBeOneOrGumGivesWayToTheLastToothButDoesntFollow)
{
    const auto [teeth, top] = MakeMound(3);
    // Pushed from the front by 2 the mound gives way by 2. When the tooth goes away from it, up or
    // down, the mound stays.
    ExpectAt(top, teeth, {{{0, -2, 0}, {}}, {{0, 2, 0}, {0, 2, 0}}, {{0, 0, 2}, {}}, {{0, 0, -2}, {}}});
}

TEST_F(UncutMolarTest, WhatWouldRiseAboveTheSecondMolarSinksWithItAndIsToldThenIfItMayBeOne)
{
    const auto [teeth, top] = MakeMound(6.8f);
    // The top is at 0.3 here. The mound follows downwards, where it would otherwise stand out
    // above the tooth, but not upwards.
    ExpectAt(top, teeth, {{{0, 0, 2}, {}}, {{0, 0, -2}, {0, 0, -2}}}, 47);
    const auto describe = [this](float fUpwards) {
        document.GetGeometryObjectOfType(GetToothCode(47))
            ->SetMatrixDirect(Math::Translation({0, 0, fUpwards}));
        document.StoreCurrentMatrices();
        return DescribeDoubtfulGum(document).join("").toStdString();
    };
    EXPECT_THAT(describe(-2), testing::HasSubstr("sinks with them like gum, but may be a tooth: 47."));
    EXPECT_EQ(describe(0), "");
}

TEST_F(UncutMolarTest, AWholeOneStaysWhereItIs)
{
    const Dentition teeth = GeneratedTeeth();
    const std::set<int> corners = FindCorners(teeth.lower, 47);
    // The highest corner is a real vertex of the crown, and it has to stay at rest in all three
    // moves.
    const int nTop =
        *std::ranges::max_element(corners, {}, [&](int v) { return teeth.lower.surface.points[v].z; });
    ExpectAt(teeth.lower.surface.points[nTop], teeth, {{{0, -2, 0}, {}}, {{0, 0, 2}, {}}, {{0, 0, -2}, {}}});
}

TEST_F(SegmentedCaseTest, AScanWithoutABaseGetsAnEvenOneWithRoomForTheLabel)
{
    // Its teeth don't stand upright, but what is printed does.
    Dentition teeth = GeneratedTeeth();
    // Both jaws are turned by the same matrix, so they still fit each other while they lean by 8
    // and 6 degrees.
    const Math::Matrix turn = Math::RotateZFirst({8, -6, 0});
    for (LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        for (Math::Point& p : pJaw->surface.points)
            p = p * turn;
    }
    AddMarkedJaws(document, teeth);
    Trace();
    std::wstring message;
    ASSERT_TRUE(contours.SegmentTeeth(message));
    // The planes come first, then the cut that makes the base, and then the labels, which need
    // that base to lie on.
    document.GetSections().ResetMergeCutPlanes();
    History::HistorySet set;
    SetMergeCut(document, true, set);
    PrepareLabels(document, {});

    for (const bool bUpper : {true, false}) {
        EXPECT_TRUE(CheckMergePlane(document, bUpper).IsGood());
        const GeometryObject& gum = *document.GetGeometryObjectOfType(Contours::GetGingivaCode(bUpper));
        // The whole label has to lie on the gum, with a margin of 0.5 around it.
        EXPECT_EQ(document.GetTexts().GetText(bUpper).GetShareOn(gum, 0.5f), 1);
        ExpectEvenBase(gum);
    }
}

TEST_F(SegmentedCaseTest, JawsOfASetUpThatAreExchangedOrLeanAreTold)
{
    AddMarkedJaws(document, GeneratedTeeth());
    Trace();
    std::wstring message;
    ASSERT_TRUE(contours.SegmentTeeth(message));
    // A lean of 8 degrees alone is still accepted without a word.
    document.parameters.documentMatrix.RotateX(8);
    const Geometry::StanceWords words = DescribeSetUpStance(document);
    EXPECT_EQ(words.wrong, L"");
    EXPECT_EQ(words.doubt, L"");

    for (const int nFdiNumber : {31, 41}) {
        for (Geometry::Vertex& vertex :
             document.GetGeometryObjectOfType(GetToothCode(nFdiNumber))->vecVertices)
            vertex.ptPosition.x *= 2;
    }
    const auto getDoubt = [&] {
        return QString::fromStdWString(DescribeSetUpStance(document).doubt).toStdString();
    };
    EXPECT_THAT(getDoubt(), testing::HasSubstr("exchanged"));

    // Takes back the first lean, so that the sideways one is judged alone.
    document.parameters.documentMatrix = {};
    document.parameters.documentMatrix.RotateY(10);
    EXPECT_THAT(getDoubt(), testing::HasSubstr("higher on one side"));
}

TEST(StageModels, OneThatCameInAFileIsShownAndPutAwayWithItsMesh)
{
    Geometry::Geometry document(nullptr);
    const auto code = GetStageModelCode(true, 1);
    const GeometryObject& model = *AddObject(document, static_cast<int>(code), Box({0, 0, 0}, {1, 2, 3}));
    // Goes from hidden to shown and back. The mesh has to be there in each state, since opening a
    // model mustn't depend on its being visible.
    for (const bool bShown : {false, true, false}) {
        SetPreviewList(document, bShown ? std::vector{code} : std::vector<uint32_t>());
        EXPECT_EQ(model.parameters.visible, bShown);
        EXPECT_TRUE(Examine(GetSurface(*OpenStageModel(model))).IsSolid());
    }
}

TEST(StageLabels, TheNumberComesFromTheNameAndStagesHaveTwoDigitsAtLeast)
{
    // The longest run of digits wins, and the first of two equally long ones. A name without
    // digits is taken whole.
    EXPECT_EQ(FindPatientNumber("2024 Smith 12345 of 54321"), "12345");
    EXPECT_EQ(FindPatientNumber("Smith"), "Smith");
    Geometry::Geometry document(nullptr);
    document.sCaseName = L"Set-up 2 of 2026";
    // A reference, so it shows what each later call of PrepareLabels has entered.
    const QString& number = document.GetAligners().sPatientNumber;
    PrepareLabels(document, {});
    EXPECT_EQ(number, "2026");
    EXPECT_TRUE(IsNumberGuessed(document)) << "many a patient has such a set-up";
    // A bar code takes the place of a number that was only guessed from the name.
    document.sBarCode = L"AB-47";
    PrepareLabels(document, {});
    EXPECT_EQ(number, "AB-47");
    EXPECT_FALSE(IsNumberGuessed(document));
    // A number may contain what looks like a place marker, and it must come out unchanged. Stage 3
    // is filled up to 03, while 100 keeps its three digits.
    EXPECT_EQ(GetLabelText("%2", true, 3, 19), "%2U03/19");
    EXPECT_EQ(GetLabelText({}, false, 100, 100), "L100/100");
}

TEST(StageLabels, HalfAJawIsLabelledWhereItIsBroad)
{
    Geometry::Geometry document(nullptr);
    document.GetAligners().sPatientNumber = "12345";
    // The left block is 10 deep, the right one only 3. The label with its rim has to find the
    // broad one, although the middle of the jaw lies near the gap between them.
    const Surface half = Join(Box({-34, -30, 0}, {-8, -20, 9}), Box({-7, -22, 0}, {30, -19, 9}));
    const GeometryObject* pGum = AddObject(document, 0x10700, half);
    PrepareLabels(document, {});
    EXPECT_EQ(document.GetTexts().GetText(false).GetShareOn(*pGum, Geometry::Text3D::Rim), 1);
}

} // namespace
