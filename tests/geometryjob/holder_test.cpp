/*
 * Builds bases under upper and lower jaws and checks that the models are solid, that their teeth
 * haven't moved, and that the user is told what went wrong. Load puts a pair of jaws into the
 * document and lays the planes by them; a test may then move a plane; Build runs the job, which
 * replaces the objects, and keeps its failure and faults; ExpectModel compares the outcome with
 * the jaws that were loaded. The teeth meet near z = 0, the upper gum goes towards positive z and
 * the lower towards negative z, and the back lies at large y. Tests with real scans skip
 * themselves when there are none.
 */
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/geometryjob/geometryjobholder.h"
#include "kiru/geometryjob/geometryjobhollow.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/modellook.h"
#include "kiru/geometryjob/openbelow.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/unfoldsolid.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/unmoved.h"
#include "tests/support/objects.h"

#include <QScopedValueRollback>
#include <gtest/gtest.h>

#include <functional>
#include <random>
#include <set>
#include <utility>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Geometry::CaseHolder;
using Geometry::HolderSteps;

namespace
{

constexpr uint32_t Upper = 0, Lower = 0x10000;

/// On one side the gum goes up into the cheek behind the last tooth, and stands out of the bite.
void AddFlap(LabelledJaw& jaw)
{
    constexpr float Ridge = 10, Steepness = 2, Depth = 3, Middle = 25, HalfWidth = 8;
    const float yBack = GetMeshBounds(ToMesh(jaw.surface)).second.y;
    for (Math::Point& p : jaw.surface.points) {
        // At x = 25 nothing is taken off the steepness: a corner at |z| = 19 is 9 beyond the ridge
        // and goes to 10 - 2 * 9 = -8, which is 8 out on the other side of the bite. From 8 to
        // either side of that the factor is 0, and corners beyond the ridge are only pressed down
        // to it.
        const float fBeyond = std::abs(p.z) - Ridge, fAside = (p.x - Middle) / HalfWidth;
        if (fBeyond > 0 && p.x > 0 && p.y > yBack - Depth)
            p.z = std::copysign(1.0f, p.z) *
                  (Ridge - Steepness * fBeyond * std::max(0.0f, 1 - fAside * fAside));
    }
}

void Turn(LabelledJaw& jaw, const Math::Matrix& turn)
{
    for (Math::Point& p : jaw.surface.points)
        p = p * turn;
}

/// It has outgrown the others, and shows a smooth neck.
void GrowTooth(LabelledJaw& jaw, int nNumber, float fLength)
{
    constexpr float Crown = 5;
    // Neighbouring faces share their corners. A set makes sure that each is moved once and not as
    // often as it has faces.
    std::set<int> crown;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] == nNumber)
            crown.insert(jaw.surface.faces[f].begin(), jaw.surface.faces[f].end());
    }
    for (const int v : crown) {
        float& z = jaw.surface.points[v].z;
        // Corners farther from the bite stay, and the faces between them and the moved ones are
        // drawn out into the neck. Upper teeth point to negative z, so they grow by subtraction.
        if (std::abs(z) < Crown)
            z += jaw.bUpper ? -fLength : fLength;
    }
}

/// The faces of which all corners are there.
void KeepWhere(LabelledJaw& jaw, const std::function<bool(const Math::Point&)>& isKept)
{
    // All points are taken over at first, so that the corner numbers of the faces remain valid
    // while faces are picked.
    LabelledJaw part{{jaw.surface.points, {}}, {}, jaw.bUpper};
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (std::ranges::all_of(jaw.surface.faces[f], [&](int v) { return isKept(jaw.surface.points[v]); })) {
            part.surface.faces.push_back(jaw.surface.faces[f]);
            // Labels go by the position of their face, so both lists must grow together, and the
            // faces must keep their order when unused points are removed below.
            part.labels.push_back(jaw.labels[f]);
        }
    }
    Mesh::Mesh mesh = ToMesh(part.surface);
    mesh.RemoveUnusedVertices();
    part.surface = ToSurface(mesh);
    // The jaw is overwritten last, as its points are read until then.
    jaw = part;
}

void KeepLeftSide(LabelledJaw& jaw, float yFront)
{
    KeepWhere(jaw, [yFront](const Math::Point& p) { return p.x < -1 && p.y > yFront; });
}

/// The scan ends before that.
void CutBack(LabelledJaw& jaw, float yBack)
{
    KeepWhere(jaw, [yBack](const Math::Point& p) { return p.y < yBack; });
}

/// They rise straight from the floor to the rim.
void ExpectWholeSides(const Surface& model, float fFloor, float fBack)
{
    // The places of the floor's corners seen from above. Comparing floats exactly works because
    // the callers take the floor from the bounding box, which has the very value of the outermost
    // corner.
    std::set<std::pair<float, float>> floor;
    for (const Math::Point& p : model.points) {
        if (p.z == fFloor)
            floor.emplace(p.x, p.y);
    }
    int nLeaning = 0;
    for (const auto& face : model.faces) {
        const auto isOnFloor = [&](int v) { return model.points[v].z == fFloor; };
        // A face leans if it touches the floor and also has a corner that stands over none of the
        // floor's corners. Over a floor corner at (3, 4), a rim corner at (3, 4) is fine and one
        // at (3.2, 4) isn't. Corners within 0.1 of the back plane don't count, since the back is
        // cut and not drawn down from the rim.
        nLeaning += std::ranges::any_of(face, isOnFloor) && std::ranges::any_of(face, [&](int v) {
                        const Math::Point& p = model.points[v];
                        return p.y < fBack - 0.1f && !floor.contains({p.x, p.y});
                    });
    }
    EXPECT_EQ(nLeaning, 0);
}

// Holds one document for a test and the jaws that were last loaded into it. The object references
// that a test gets are good until the next Build or Load, as both put other objects in their
// place.
class HolderTest : public testing::Test
{
protected:
    // The history stack is shared by the whole process. It is emptied here because the body of a
    // destructor runs before the members go, so the document still exists.
    ~HolderTest() override { history.Clear(); }

    void Load(const Dentition& jaws)
    {
        // The steps of the last round go first, so a later Undo can't bring back objects of a
        // document that has been emptied since.
        history.Clear();
        document.ClearContent();
        // Kept as the measure for ExpectModel. A test that moves the models afterwards has to move
        // these too.
        teeth = jaws;
        AddTeethObjects(document, teeth, TeethForm::WholeJaws);
        // The planes are laid by the objects in the document, so this has to follow them. Tests
        // move planes after Load and not before.
        holder.CalculaterHolderClipPlanes();
    }

    // Without arguments all steps are done. A build that succeeds can still have faults to tell,
    // so tests look at both the answer and the list.
    bool Build(const HolderSteps& steps = HolderSteps::All())
    {
        Geometry::GeometryJobHolder job(&document, steps);
        job.Run(nullptr, L"");
        // Both are copied, since the job is gone when this returns.
        failure = job.GetFailure();
        faults = job.GetFaults();
        return job.IsSucceeded();
    }

    // The object must exist, as the pointer isn't checked. Boxes that are to be compared across a
    // Build must be copied, because the reference stays with the old object.
    Geometry::GeometryObject& Get(uint32_t code) const { return *document.GetGeometryObjectOfType(code); }

    /// One shell with a flat back, and this share of the teeth where they were.
    void ExpectModel(uint32_t code, double fShare = 1) const
    {
        const float fBack = holder.GetBackCutPlane().ptOrigin.y;
        SCOPED_TRACE(code == Upper ? "upper" : "lower");
        const Surface model = GetSurface(Get(code));
        const SurfaceFacts facts = Examine(model);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        EXPECT_EQ(facts.nParts, 1);
        EXPECT_TRUE(FindFolds(Get(code).vecVertices, Get(code).vecFaces).empty());
        EXPECT_NEAR(Get(code).boundBox.ptMax.y, fBack, 0.01);
        // In square millimetres. A back that was cut only in part, or left with a hole, would have
        // less at this depth.
        EXPECT_GT(GetAreaAt(model, fBack), 800);
        // The floor of the upper model is its highest z and that of the lower one its lowest.
        ExpectWholeSides(model, code == Upper ? Get(code).boundBox.ptMax.z : Get(code).boundBox.ptMin.z,
                         fBack);
        // How far back teeth are counted, as a value of y. It lies behind all teeth used here, so
        // the last ones are counted too.
        constexpr float WithTheLast = 100;
        EXPECT_GE(GetShareOfUnmovedTeeth(code == Upper ? teeth.upper : teeth.lower, model, WithTheLast),
                  fShare);
    }

    History::HistoryStack& history = *History::HistoryStack::Instance();
    Geometry::Geometry document{nullptr};
    // This refers into the document and so must be declared after it. Load empties the document
    // but doesn't replace it, which keeps the reference good.
    CaseHolder& holder = document.GetHolder();
    Dentition teeth;
    std::wstring failure;
    QStringList faults;
};

TEST_F(HolderTest, TeethThatAreCutOutGetNoBaseAndTheUserIsTold)
{
    constexpr int CutTeeth = 0x600;
    Load(GeneratedTeeth());
    for (const uint32_t code : {Upper, Lower})
        Get(code).SetType(static_cast<int>(code) | CutTeeth);
    // References to the objects themselves, so the comparison also notices an object that was
    // replaced by an equal one.
    const std::vector<Geometry::GeometryObjectRef> before = document.vObjects;
    EXPECT_FALSE(Build());
    EXPECT_TRUE(QString::fromStdWString(failure).contains("cut out"));
    EXPECT_EQ(document.vObjects, before);
}

TEST_F(HolderTest, BothJawsGetBasesInOneStepAndOtherObjectsStay)
{
    Load(GeneratedTeeth());
    const Geometry::GeometryObject* pOther = AddSurface(document, Box({0, 0, 0}, {1, 1, 1}), 1);
    // Sorted by code, 1 falls between 0 and 0x10000. That is why the other object is looked for at
    // index 1 below.
    document.SortGeometryObjects();
    const std::vector<Geometry::GeometryObjectRef> before = document.vObjects;
    ASSERT_TRUE(Build());
    for (const uint32_t nType : {Upper, Lower}) {
        ExpectModel(nType);
        EXPECT_TRUE(Geometry::DescribePrintFaults(Get(nType)).isEmpty()) << "it may be printed as well";
    }
    ASSERT_EQ(document.vObjects.size(), 3u);
    EXPECT_EQ(document.vObjects[1].get(), pOther);
    // The two bases are alike, the upper one a little larger.
    EXPECT_NEAR(Get(Upper).boundBox.ptMax.x - Get(Lower).boundBox.ptMax.x, 2.5, 1);

    // One Undo has to bring back both jaws and leave the stack empty, otherwise the job has made
    // more than one step.
    history.Undo();
    EXPECT_EQ(document.vObjects, before);
    EXPECT_FALSE(history.CanUndo());
}

TEST_F(HolderTest, WhatIsBuiltBehindTheLastTeethLetsTheModelsClose)
{
    // Lower molars have grown into a gap at the end of the upper scan.
    constexpr float BeforeMolars = 8, Grown = 7.5;
    constexpr double Touching = 0.1;
    Dentition jaws = GeneratedTeeth();
    CutBack(jaws.upper, BeforeMolars);
    for (const int nNumber : {37, 47})
        GrowTooth(jaws.lower, nNumber, Grown);
    // Measured both ways, because a corner of one model can lie deep in the other while none of
    // the other's corners lies in the first.
    const auto getOverlap = [&] {
        const Surface upper = GetSurface(Get(Upper)), lower = GetSurface(Get(Lower));
        return std::max(GetDepthInside(upper, lower), GetDepthInside(lower, upper));
    };
    Load(jaws);
    ASSERT_TRUE(Build());
    EXPECT_LT(getOverlap(), Touching);

    // The same jaws once more, from the scan, for the job that builds from picked points. It needs
    // them on both jaws.
    Load(jaws);
    for (const uint32_t nType : {Upper, Lower})
        PickFormPoints(Get(nType));
    Geometry::GeometryJobForm job(&document);
    job.Run(nullptr, L"");
    ASSERT_TRUE(job.IsSucceeded()) << QString::fromStdWString(job.GetFailure()).toStdString();
    EXPECT_LT(getOverlap(), Touching);
}

TEST_F(HolderTest, AModelMayStandOnABaseThatAPlaneHasInclined)
{
    Load(GeneratedTeeth());
    ASSERT_TRUE(Build());
    // These parameters are shared by the whole program. The guard empties them for this test and
    // puts the old ones back at its end, even when an assertion leaves early.
    const QScopedValueRollback planes(*Tabs::GetCutPlanesParameters(), {});
    constexpr float IntoBase = 4;
    Tabs::CutPlanesParameters& parameters = *Tabs::GetCutPlanesParameters();
    // Each point lies 4 inside the base, counted from the floor of its model, so the planes go
    // through the base and not through teeth.
    parameters.ptUpper = Get(Upper).boundBox.ptMax - Math::Vector(0, 0, IntoBase);
    parameters.ptLower = Get(Lower).boundBox.ptMin + Math::Vector(0, 0, IntoBase);
    Geometry::ProposeCutPlanes({});
    parameters.nInclination = 5;
    Geometry::GeometryJobPlaneCut(&document, false, true, true).Run(nullptr, L"");
    for (const uint32_t nType : {Upper, Lower}) {
        // Without this, a cut that did nothing would leave the level base, and the check for
        // faults would pass for the wrong reason.
        ASSERT_TRUE(Geometry::FindWork<Geometry::PlaneWork>(Get(nType)));
        EXPECT_EQ(Geometry::DescribePrintFaults(Get(nType)).join('\n').toStdString(), "");
    }
}

TEST_F(HolderTest, StepByStepAndOnceMoreOnTheClosedModel)
{
    Dentition jaws = GeneratedTeeth();
    jaws.Move({0, 6, 0});
    jaws.lower = {};
    Load(jaws);
    holder.SetBackPosition(-3);
    // Only the named step is switched on, which allows a look at the model between the steps.
    ASSERT_TRUE(Build({.bCutUp = true}));
    const auto& labels = Get(Upper).parameters.labelledPoints;
    ASSERT_EQ(labels.size(), 3u);
    EXPECT_EQ(labels[0].label + labels[1].label + labels[2].label, L"leftrighttop");
    // The offset is 5 long, as 2.5² + 4.33² is 25, and leans 60° from the y axis.
    EXPECT_TRUE((labels[2].point.ptPosition - labels[0].point.ptPosition).IsNear({0, -2.5f, 4.33f}, 0.01));
    // The border is cut, but not that within the arch.
    EXPECT_EQ(Get(Upper).boundBox.ptMax.z, 19);
    EXPECT_TRUE(std::ranges::none_of(Get(Upper).vecVertices, [](const Geometry::Vertex& v) {
        return std::abs(v.ptPosition.x) > 28 && v.ptPosition.z > 18;
    }));

    // The order is that in which each step needs the one before. The model must still be open
    // before each of them, and only the last one closes it.
    for (const HolderSteps& step : {HolderSteps{.bExtrude = true}, HolderSteps{.bCutBack = true},
                                    HolderSteps{.bAddBase = true}, HolderSteps{.bCloseHoles = true}}) {
        EXPECT_FALSE(Examine(GetSurface(Get(Upper))).IsClosed());
        ASSERT_TRUE(Build(step));
    }
    ExpectModel(Upper);
    // All steps again, now on a model that is already closed: the outcome has to meet the same
    // conditions.
    ASSERT_TRUE(Build());
    ExpectModel(Upper);
}

TEST_F(HolderTest, PlanesThatRuinAJawAreTold)
{
    Load(GeneratedTeeth());
    const std::vector<Geometry::GeometryObjectRef> before = document.vObjects;
    // The lower jaw lies below z = 0, so a plane at 30 leaves none of it.
    holder.PickHeight({0, 0, 30}, false);
    EXPECT_FALSE(Build());
    EXPECT_NE(failure.find(L"nothing"), std::wstring::npos);
    EXPECT_EQ(document.vObjects, before);
    // The pick is a step of its own and the failed build adds none, so one Undo empties the stack.
    history.Undo();
    EXPECT_FALSE(history.CanUndo()) << "only the plane was moved";
    // Whoever wants that may have it, but not without a word.
    holder.PickHeight({0, 0, -3}, false);
    ASSERT_TRUE(Build()) << failure;
    EXPECT_TRUE(faults.join(' ').contains("tooth")) << qPrintable(faults.join('\n'));
    // This takes back the build. The pick before it was an earlier step.
    history.Undo();
    // The lower plane follows the upper one, and nobody has placed it there.
    for (const bool bOnUpperModel : {true, false}) {
        // Height 11 is picked on the upper model first, then -11 on the lower one. Lost gum is
        // told only in the first round, where the height of the lower plane isn't one that
        // somebody picked.
        holder.PickHeight({0, 0, bOnUpperModel ? 11.0f : -11.0f}, bOnUpperModel);
        ASSERT_TRUE(Build()) << failure;
        EXPECT_EQ(faults.join(' ').contains("gum"), bOnUpperModel) << qPrintable(faults.join('\n'));
        history.Undo();
    }
}

TEST_F(HolderTest, JawsFarFromEachOtherAreToldToBeOutOfTheirBite)
{
    Dentition jaws = GeneratedTeeth();
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
        for (Math::Point& p : pJaw->surface.points)
            p.x += pJaw->bUpper ? 45 : -45;
    }
    Load(jaws);
    // Whatever else is wrong with bases that have to be made anew.
    for (const bool bToothCut : {false, true}) {
        if (bToothCut)
            holder.PickHeight({0, 0, -3}, false);
        // Whether such a build succeeds doesn't matter here. The message is looked for in the
        // failure or in the faults, and has to come first in either.
        const QString told = Build() ? faults.join(' ') : QString::fromStdWString(failure);
        EXPECT_TRUE(told.startsWith("The jaws aren't in their bite")) << qPrintable(told);
        EXPECT_EQ(told.contains("tooth"), bToothCut) << qPrintable(told);
        history.Undo();
    }
}

TEST_F(HolderTest, ABaseStandsWhereItsScanIs)
{
    std::vector<Math::Vector> sizes;
    // The first way is zero, so the first round gives the sizes that the others are compared with.
    for (const Math::Vector& way : {Math::Vector(), Math::Vector(20, -30, 15), Math::Vector(-25, 30, -20)}) {
        Dentition jaws = GeneratedTeeth();
        jaws.Move(way);
        Load(jaws);
        ASSERT_TRUE(Build()) << failure;
        EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
        for (const uint32_t code : {Upper, Lower}) {
            ExpectModel(code);
            // Upper and lower alternate, so an even index is an upper size and an odd one a lower.
            // Below, i % 2 finds the same jaw in the first round: 4 is compared with 0, and 5 with
            // 1.
            sizes.push_back(Get(code).boundBox.ptMax - Get(code).boundBox.ptMin);
        }
    }
    // Only one in its usual place is drawn out to the usual back.
    for (size_t i = 2; i < sizes.size(); ++i)
        EXPECT_TRUE(sizes[i].IsNear(sizes[i % 2], 10)) << i;
}

TEST_F(HolderTest, AShorterBaseStaysAtTheFrontTeeth)
{
    constexpr float Nearer = 12;
    Load(GeneratedTeeth());
    ASSERT_TRUE(Build());
    // Copies, since the next Build replaces both objects.
    const Math::BoundingBox upper = Get(Upper).boundBox, lower = Get(Lower).boundBox;
    holder.SetBackPosition(holder.GetJaw(true).fBackPosition - Nearer);
    ASSERT_TRUE(Build());
    // The back has to come forward by the full 12, but the front may move by 4 at most: the base
    // is made shorter and isn't pushed forward as a whole.
    EXPECT_NEAR(Get(Upper).boundBox.ptMin.y, upper.ptMin.y, 4);
    EXPECT_NEAR(Get(Lower).boundBox.ptMin.y, lower.ptMin.y, 4);
    EXPECT_NEAR(Get(Upper).boundBox.ptMax.y, upper.ptMax.y - Nearer, 0.1);
    ExpectWholeSides(GetSurface(Get(Upper)), Get(Upper).boundBox.ptMax.z, Get(Upper).boundBox.ptMax.y);
}

/// Its gum goes on for 10 mm below the ridge.
TEST_F(HolderTest, ARidgeIsKeptWhereItHasNoTeeth)
{
    constexpr float Ridge = 10, Ragged = 1.5f;
    // First a jaw without any teeth, then one with a few left on either side.
    for (const std::set<int>& left : std::initializer_list<std::set<int>>{{}, {16, 13, 23, 26, 36, 43, 46}}) {
        SCOPED_TRACE(left.size());
        Dentition jaws = GeneratedTeeth();
        for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
            // Corners of the teeth that stay, including those that they share with the gum, so
            // that their necks aren't torn.
            std::set<int> kept;
            for (size_t f = 0; f < pJaw->labels.size(); ++f) {
                if (left.contains(pJaw->labels[f]))
                    kept.insert(pJaw->surface.faces[f].begin(), pJaw->surface.faces[f].end());
            }
            for (size_t v = 0; v < pJaw->surface.points.size(); ++v) {
                float& z = pJaw->surface.points[v].z;
                // Everything else is pressed down to the ridge. An upper corner at z = 3 goes to
                // 10, one at 14 stays, and a lower one at -3 goes to -10.
                if (!kept.contains(static_cast<int>(v)))
                    z = std::copysign(std::max(std::abs(z), Ridge), pJaw->bUpper ? 1.0f : -1.0f);
            }
        }
        jaws.Move({0, 8, 25});
        Load(jaws);
        // Nothing is built here, only the planes are looked at. They may cut off the ragged border
        // of the scan, 1.5 at most, and no part of the ridge.
        for (const uint32_t code : {Upper, Lower}) {
            const Math::BoundingBox& box = Get(code).boundBox;
            const float zBase = holder.GetJaw(code == Upper).quads[CaseHolder::BaseQuad].centre.z;
            EXPECT_GT(holder.GetBackCutPlane().ptOrigin.y, box.ptMax.y - Ragged);
            EXPECT_NEAR(zBase, code == Upper ? box.ptMax.z : box.ptMin.z, Ragged);
        }
    }
}

TEST_F(HolderTest, OneSideOfAnArchStandsOnItsBase)
{
    // The longer one bends, and seen from the middle of its back its border runs back and forth.
    for (const float yFront : {-8.0f, -100.0f}) {
        Dentition jaws = GeneratedTeeth();
        KeepLeftSide(jaws.upper, yFront);
        KeepLeftSide(jaws.lower, yFront);
        Load(jaws);
        ASSERT_TRUE(Build()) << failure;
        EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
        const float fBack = holder.GetBackCutPlane().ptOrigin.y;
        for (const uint32_t code : {Upper, Lower}) {
            const Surface model = GetSurface(Get(code));
            EXPECT_TRUE(Examine(model).IsSolid());
            // One side needn't reach the back plane, it just mustn't go beyond it. This is why
            // ExpectModel, which asks for a flat back of some size, isn't used.
            EXPECT_LE(Get(code).boundBox.ptMax.y, fBack + 0.01f);
            ExpectWholeSides(model, code == Upper ? Get(code).boundBox.ptMax.z : Get(code).boundBox.ptMin.z,
                             fBack);
        }
    }
}

TEST_F(HolderTest, OneSideOfAnUpperArchKeepsItsHalfOfThePalate)
{
    // In millimetres from the midline and from the front teeth.
    constexpr float Beside = 12, Behind = 20;
    const LabelledJaw jaw = ScannedJaw("026_upper");
    if (jaw.IsEmpty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    for (const float fSide : {-1.0f, 1.0f}) {
        SCOPED_TRACE(fSide);
        LabelledJaw half = jaw;
        KeepWhere(half, [fSide](const Math::Point& p) { return p.x * fSide > 0; });
        // Load keeps a copy, so the labels of the half can be changed below without harm to the
        // document.
        Load({half, {}});
        ASSERT_TRUE(Build()) << failure;
        EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
        const float yFront = GetMeshBounds(ToMesh(half.surface)).first.y;
        for (size_t f = 0; f < half.labels.size(); ++f) {
            const Math::Point& p = half.surface.points[half.surface.faces[f][0]];
            // The palate takes the place of a tooth here. Gum near the midline and well behind the
            // front gets label 1, and all else, teeth included, gets 0, so that the share of
            // unmoved teeth becomes the share of palate that was kept. A face is judged by its
            // first corner.
            half.labels[f] = half.labels[f] == 0 && std::abs(p.x) < Beside && p.y > yFront + Behind;
        }
        const Surface model = GetSurface(Get(Upper));
        EXPECT_TRUE(Examine(model).IsSolid());
        // Counted up to 1 before the back plane, as what lies beyond is cut off.
        EXPECT_GT(GetShareOfUnmovedTeeth(half, model, holder.GetBackCutPlane().ptOrigin.y - 1), 0.97);
    }
}

TEST_F(HolderTest, BothBasesReachABackPlaneThatIsFarBehind)
{
    Load(GeneratedTeeth());
    // Taken from the scan before the first build, so that both rounds count from the same end.
    // Later the box would be that of a base.
    const float fEnd = Get(Upper).boundBox.ptMax.y - 30;
    for (const float fBehind : {18, 40}) {
        SCOPED_TRACE(fBehind);
        holder.SetBackPosition(fEnd + fBehind);
        ASSERT_TRUE(Build());
        ExpectModel(Upper);
        ExpectModel(Lower);
    }
}

TEST_F(HolderTest, ABaseThatIsMadeAnewFitsThatOfTheOtherJaw)
{
    // Says which jaws are applied. It registers itself and has to take itself out again, or the
    // hooks would point to a destroyed object after the test.
    struct Chooser : ApplicationHooks {
        Chooser() { Install(this); }
        ~Chooser() override { Install(nullptr); }
        bool IsMaxillaApplied() const override { return bMaxilla; }
        bool IsMandibleApplied() const override { return bMandible; }
        bool bMaxilla = true, bMandible = true;
    } chooser;
    // The lower jaw alone would get a much smaller one, and farther to its side.
    Dentition jaws = GeneratedTeeth();
    // The lower jaw is made 15% smaller in x and y and set 12 aside. Its heights stay.
    for (Math::Point& p : jaws.lower.surface.points)
        p = Math::Point(p.x * 0.85f + 12, p.y * 0.85f, p.z);
    Load(jaws);
    ASSERT_TRUE(Build());
    const Math::BoundingBox lower = Get(Lower).boundBox;
    // From here on only the lower jaw is built, while the upper one keeps the base from the first
    // round.
    chooser.bMaxilla = false;
    holder.PickHeight({0, 0, lower.ptMin.z + 15}, false);
    ASSERT_TRUE(Build());
    // Makes sure that a new base was really made. If the old one had stayed, the checks below
    // would prove nothing.
    EXPECT_NE(Get(Lower).boundBox.ptMin.z, lower.ptMin.z);
    EXPECT_NEAR(Get(Lower).boundBox.ptMin.x, lower.ptMin.x, 0.5);
    EXPECT_NEAR(Get(Lower).boundBox.ptMax.x, lower.ptMax.x, 0.5);
    EXPECT_NEAR(Get(Lower).boundBox.ptMin.y, lower.ptMin.y, 1);
}

TEST_F(HolderTest, AHollowModelGetsASolidBase)
{
    Load(GeneratedTeeth());
    ASSERT_TRUE(Build());
    // The sign depends on how the faces are counted, so sizes are compared without it.
    const double fVolume = Examine(GetSurface(Get(Upper))).fVolume;
    Geometry::GeometryJobHollow(&document).Run(nullptr, L"");
    // Hollowing has to take away more than a fifth first, otherwise the base would be solid to
    // begin with.
    ASSERT_LT(std::abs(Examine(GetSurface(Get(Upper))).fVolume), 0.8 * std::abs(fVolume));
    // Without their origins the models have nothing but the hollow meshes to offer to the next
    // build.
    Get(Upper).parameters.origin = Get(Lower).parameters.origin = nullptr;
    ASSERT_TRUE(Build()) << QString::fromStdWString(failure).toStdString();
    EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
    const Fixtures::SurfaceFacts facts = Examine(GetSurface(Get(Upper)));
    EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
    EXPECT_GT(std::abs(facts.fVolume), 0.9 * std::abs(fVolume));
}

TEST_F(HolderTest, AScanInPiecesIsToldWhenItsBaseHoldsOnlyOne)
{
    Dentition jaws = GeneratedTeeth();
    jaws.lower = {};
    // Their gaps are hardly seen.
    const Surface scan = std::exchange(jaws.upper.surface, {});
    const float yMiddle = (GetMeshBounds(ToMesh(scan)).first.y + GetMeshBounds(ToMesh(scan)).second.y) / 2;
    for (int i = 0; i < 4; ++i) {
        Surface quarter = scan;
        std::erase_if(quarter.faces, [&](const auto& face) {
            const Math::Point& p = scan.points[face[0]];
            // Quarters are numbered by side and depth: a face at x > 0 behind the middle has 1 + 2
            // = 3. A face goes by its first corner, so each one lands in exactly one quarter.
            return (p.x > 0) + 2 * (p.y > yMiddle) != i;
        });
        // Each quarter is shifted a little more than the last, up to 0.09, so that corners along
        // the seams no longer coincide and can't be taken for one.
        for (Math::Point& p : quarter.points)
            p.x += 0.03f * static_cast<float>(i);
        jaws.upper.surface = Join(jaws.upper.surface, quarter);
    }
    Load(jaws);
    Build();
    // The build may fail or succeed with a fault, so both texts are searched.
    const QString told = QString::fromStdWString(failure) + faults.join('\n');
    EXPECT_TRUE(told.contains("consists of several pieces")) << qPrintable(told);
}

TEST_F(HolderTest, FrontTeethInGapsOfTheirScanAreToldButNoScrapOverThem)
{
    const Fixtures::LabelledJaw jaw = GeneratedTeeth().lower;
    Dentition jaws{{}, jaw};
    // Two neighbours lose their hold in the scan, and one message has to do for both.
    Fixtures::LoosenTooth(jaws.lower, 42);
    Fixtures::LoosenTooth(jaws.lower, 43);
    Load(jaws);
    ASSERT_TRUE(Build());
    ASSERT_EQ(faults.size(), 1) << qPrintable(faults.join('\n'));
    EXPECT_TRUE(faults.front().contains("consists of several pieces")) << qPrintable(faults.front());

    // A second skin over a tooth that is still there. Losing it costs nothing, so nobody is to be
    // told.
    Surface scrap{jaw.surface.points, {}};
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] == 43)
            scrap.faces.push_back(jaw.surface.faces[f]);
    }
    for (Math::Point& p : scrap.points)
        p.z += 0.5f;
    jaws.lower.surface = Join(jaw.surface, scrap);
    // The joined faces come last and get label 0 this way, so they don't count as tooth. The list
    // has to be as long as that of the faces.
    jaws.lower.labels.resize(jaws.lower.surface.faces.size());
    Load(jaws);
    ASSERT_TRUE(Build());
    EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
}

TEST_F(HolderTest, AToothBeforeItWasPreparedAndAfterIsTold)
{
    const Fixtures::LabelledJaw jaw = GeneratedTeeth().lower;
    const auto isOfTooth = [&](size_t f) { return jaw.labels[f] == 46; };
    Math::Point middle;
    // The count is a float so that 1 / nCorners below isn't cut to 0. Corners count once for each
    // face that has them, which is exact enough for a middle.
    float nCorners = 0, zTop = -100;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        for (const int v : jaw.surface.faces[f]) {
            if (!isOfTooth(f))
                continue;
            const Math::Point& p = jaw.surface.points[v];
            middle += p;
            ++nCorners;
            zTop = std::max(zTop, p.z);
        }
    }
    middle = middle * (1 / nCorners);
    // A stump, and the gum around it.
    constexpr float Around = 8, Less = 1.5f;
    // All points are copied so that the corner numbers still fit. Only the faces of the tooth and
    // of the gum within 8 of its middle are taken.
    Surface after{jaw.surface.points, {}};
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const Math::Vector way = after.points[jaw.surface.faces[f][0]] - middle;
        if (isOfTooth(f) || (jaw.labels[f] == 0 && std::hypot(way.x, way.y) < Around))
            after.faces.push_back(jaw.surface.faces[f]);
    }
    for (Math::Point& p : after.points) {
        const Math::Vector aside(p.x - middle.x, p.y - middle.y, 0);
        // The nearer to the top, the more is ground off: at the top a corner goes 1.5 inwards and
        // 1.5 down, halfway up half as much, and at the middle nothing. Corners farther aside
        // stay.
        if (p.z > middle.z && aside.Length() < Around)
            p -= (Math::GetUnit(aside) + Math::Vector(0, 0, 1)) *
                 (Less * (p.z - middle.z) / (zTop - middle.z));
        // The second scan lies a hair higher all over, so its corners don't coincide with those of
        // the first.
        p.z += 0.01f;
    }
    Dentition jaws{{}, jaw};
    jaws.lower.surface = Join(jaw.surface, after);
    jaws.lower.labels.resize(jaws.lower.surface.faces.size());
    Load(jaws);
    ASSERT_TRUE(Build());
    ASSERT_EQ(faults.size(), 1) << qPrintable(faults.join('\n'));
    EXPECT_TRUE(faults.front().contains("consists of several pieces")) << qPrintable(faults.front());
}

TEST_F(HolderTest, LooseBitsOfTheWireOfBracesAreNoTeeth)
{
    Dentition jaws = GeneratedTeeth();
    jaws.lower = {};
    const float yFront = GetMeshBounds(ToMesh(jaws.upper.surface)).first.y;
    for (int i = 0; i < 6; ++i) {
        // Six bits, each 3 long with gaps of 1, from x = -12 to 11. They float at least 1.2 in
        // front of the teeth and touch nothing.
        const float x = static_cast<float>(4 * i - 12);
        jaws.upper.surface = Join(jaws.upper.surface, Box({x, yFront - 2, 4}, {x + 3, yFront - 1.2f, 4.8f}));
    }
    jaws.upper.labels.resize(jaws.upper.surface.faces.size());
    Load(jaws);
    ASSERT_TRUE(Build());
    EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
}

TEST_F(HolderTest, NobodyMissesTongueThatWasScannedByItself)
{
    Dentition jaws = GeneratedTeeth();
    const auto [low, high] = GetMeshBounds(ToMesh(jaws.lower.surface));
    const Math::Point middle(0, (low.y + high.y) / 2 + 4, high.z - 6);
    Surface tongue = Sphere(middle, 14, 2000);
    // What is left is a cap without an underside, as a scanner sees it.
    std::erase_if(tongue.faces, [&](const auto& face) { return tongue.points[face[0]].z < middle.z + 1; });
    for (Math::Point& p : tongue.points)
        p.z += (middle.z - p.z) * 0.7f;
    jaws.lower.surface = Join(jaws.lower.surface, tongue);
    jaws.lower.labels.resize(jaws.lower.surface.faces.size());
    Load(jaws);
    ASSERT_TRUE(Build()) << failure;
    EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
    ExpectModel(Lower);
}

/// The outer sides of its front teeth, as they get into a scan while the patient closes his mouth.
Surface TakeBits(const Fixtures::LabelledJaw& jaw)
{
    constexpr float LeastOutwards = 0.8f;
    // The points are all kept, so the faces can be taken over with their corner numbers.
    Surface bits{jaw.surface.points, {}};
    const std::vector<ToothPoints> teeth = GetToothPoints(jaw);
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const auto& face = jaw.surface.faces[f];
        const auto tooth = std::ranges::find(teeth, jaw.labels[f], &ToothPoints::nNumber);
        // The last digit of a tooth number counts from the midline, so less than 4 means incisors
        // and canines. Of these, faces count whose first corner lies more than 0.8 outwards from
        // the middle of the tooth.
        if (tooth != teeth.end() && tooth->nNumber % 10 < 4 &&
            tooth->outward.Dot(jaw.surface.points[face[0]] - tooth->centre) > LeastOutwards)
            bits.faces.push_back(face);
    }
    return bits;
}

TEST_F(HolderTest, NobodyMissesBitsOfTheOtherJaw)
{
    for (const std::string patient : {"008", "009", "019"}) {
        SCOPED_TRACE(patient);
        Dentition jaws{Fixtures::ScannedJaw(patient + "_upper"), Fixtures::ScannedJaw(patient + "_lower")};
        if (jaws.IsEmpty())
            GTEST_SKIP() << "no sample scans";
        // Both are taken before either jaw is changed, so that no jaw gets back bits of its own.
        const Surface ofUpper = TakeBits(jaws.upper), ofLower = TakeBits(jaws.lower);
        jaws.upper.surface = Join(jaws.upper.surface, ofLower);
        jaws.lower.surface = Join(jaws.lower.surface, ofUpper);
        for (Fixtures::LabelledJaw* pJaw : {&jaws.upper, &jaws.lower})
            pJaw->labels.resize(pJaw->surface.faces.size());
        Load(jaws);
        ASSERT_TRUE(Build()) << failure;
        EXPECT_EQ(faults.join('\n').toStdString(), "");
    }
}

TEST_F(HolderTest, BitsOfTheOtherJawArentInTheWayOfTheBite)
{
    Dentition jaws = GeneratedTeeth();
    // The upper jaw is lifted off by 3, which leaves a gap that the occlusion has to measure.
    for (Math::Point& p : jaws.upper.surface.points)
        p.z += 3;
    Load(jaws);
    document.CalculateOcclusion(true);
    const float fGap = document.fOcclusionOffset;
    EXPECT_GT(fGap, 1);

    // These bits lie where the upper teeth are. If they counted as lower jaw, the jaws would seem
    // to touch and the gap would vanish.
    jaws.lower.surface = Join(jaws.lower.surface, TakeBits(jaws.upper));
    jaws.lower.labels.resize(jaws.lower.surface.faces.size());
    Load(jaws);
    document.CalculateOcclusion(true);
    EXPECT_NEAR(document.fOcclusionOffset, fGap, 0.01);
    // What is left of a deleted piece has no faces.
    std::ranges::copy(Get(Upper).vecVertices, std::back_inserter(Get(Lower).vecVertices));
    Get(Lower).GeometryChanged();
    document.CalculateOcclusion(true);
    EXPECT_NEAR(document.fOcclusionOffset, fGap, 0.01);
}

TEST_F(HolderTest, AFingerBesideTheTeethHasNoBase)
{
    for (const bool bClosed : {false, true}) {
        SCOPED_TRACE(bClosed ? "closed" : "open");
        Dentition jaws = GeneratedTeeth();
        jaws.lower = {};
        const auto [low, high] = GetMeshBounds(ToMesh(jaws.upper.surface));
        // The finger lies 6 beside the arch and reaches to 10 below its lowest point, the middle
        // being 2 below and the radius 8.
        const Math::Point tip(high.x + 6, (low.y + high.y) / 2, low.z - 2);
        Surface finger = Sphere(tip, 8, 2000);
        std::erase_if(finger.faces,
                      [&](const auto& face) { return !bClosed && finger.points[face[0]].x > tip.x; });
        jaws.upper.surface = Join(jaws.upper.surface, finger);
        jaws.upper.labels.resize(jaws.upper.surface.faces.size());
        Load(jaws);
        ASSERT_TRUE(Build()) << failure;
        EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
        EXPECT_LT(Get(Upper).boundBox.ptMax.z - low.z, 40);
        // Had the finger stayed, the model would reach about 10 below the teeth.
        EXPECT_GT(Get(Upper).boundBox.ptMin.z, low.z - 1);
    }
}

TEST_F(HolderTest, DoneAgainItBeginsFromTheScan)
{
    Load(GeneratedTeeth());
    ASSERT_TRUE(Build());
    const Math::BoundingBox box = Get(Upper).boundBox;
    const uint32_t nFaces = Get(Upper).GetFaceCount();
    // The finished models, the jaws that they are compared with and the planes all have to go the
    // same way. If one were left behind, the build or the comparison would be off by it.
    const Math::Vector way(2, 1, -1);
    Math::Matrix move;
    move.Translate(way.x, way.y, way.z);
    for (const uint32_t code : {Upper, Lower})
        Get(code).TransformMesh(move);
    teeth.Move(way);
    // The holder takes over the new place of the models first, then the planes are calculated from
    // it.
    holder.FollowModels();
    holder.CalculaterHolderClipPlanes();
    ASSERT_TRUE(Build());
    ExpectModel(Upper);
    ExpectModel(Lower);
    EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
    // Within a twentieth of the first count. Building on the finished base instead of the scan
    // would leave its traces here.
    EXPECT_NEAR(Get(Upper).GetFaceCount(), nFaces, nFaces / 20);
    EXPECT_NEAR(Get(Upper).boundBox.ptMax.z, box.ptMax.z + way.z, 0.5);
}

TEST_F(HolderTest, APlasterModelKeepsItsPalate)
{
    const LabelledJaw upper = ScannedJaw("001_upper");
    if (upper.IsEmpty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    // In the last, the edge of a wall stands beside a tooth, as high and as sharp.
    for (const auto& [name, bWithFloor] :
         {std::pair("001_lower", false), {"001_lower", true}, {"003_lower", true}, {"031_lower", true}}) {
        SCOPED_TRACE(name);
        const LabelledJaw lower = ScannedJaw(name);
        Dentition jaws{upper, lower};
        PutOnTable(jaws.upper, bWithFloor);
        PutOnTable(jaws.lower, bWithFloor);
        Load(jaws);
        ASSERT_TRUE(Build()) << failure;
        EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
        // Half a percent is allowed, where plaster and tooth can't be told apart to the last
        // corner.
        ExpectModel(Upper, 0.995);
        ExpectModel(Lower, 0.995);
    }
}

TEST_F(HolderTest, APalateThatTheCameraMissedIsVaulted)
{
    constexpr float HalfWidth = 11, HalfLength = 14, Middle = 8, MostOff = 2.5f;
    Dentition jaws{ScannedJaw("061_upper"), ScannedJaw("061_lower")};
    if (jaws.upper.IsEmpty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    // An ellipse on the palate, seen from below: 11 to either side of the midline, and from y = -6
    // to 22.
    const auto isMissed = [](const Math::Point& p) {
        return std::hypot(p.x / HalfWidth, (p.y - Middle) / HalfLength) < 1;
    };
    // Remembered before they are cut out, as the measure for the vault that is to replace them.
    std::vector<Math::Point> missed;
    std::ranges::copy_if(jaws.upper.surface.points, std::back_inserter(missed), isMissed);
    KeepWhere(jaws.upper, std::not_fn(isMissed));
    Load(jaws);
    ASSERT_TRUE(Build()) << failure;
    EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
    ExpectModel(Upper);
    const Mesh::SurfaceDistance model(Get(Upper).vecVertices, Get(Upper).vecFaces);
    // Find gives a negative face when none lies within the distance. Each lost point must have the
    // new surface within 2.5.
    EXPECT_TRUE(
        std::ranges::all_of(missed, [&](const Math::Point& p) { return model.Find(p, MostOff).nFace >= 0; }));
}

TEST_F(HolderTest, LongHeelsOfPlasterDontPushTheBaseBehindTheFrontTeeth)
{
    constexpr float Heel = 25, Depth = 2;
    Dentition jaws = GeneratedTeeth();
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
        const float yBack = GetMeshBounds(ToMesh(pJaw->surface)).second.y;
        for (Math::Point& p : pJaw->surface.points)
            p.y += p.y > yBack - Depth ? Heel : 0;
        PutOnTable(*pJaw, true);
    }
    Load(jaws);
    // Positions from before are given up first, so that the planes are laid by the plaster alone.
    holder.ResetHolderClipPlanes();
    holder.CalculaterHolderClipPlanes();
    ASSERT_TRUE(Build());
    for (const uint32_t code : {Upper, Lower}) {
        const Surface& scan = (code == Upper ? teeth.upper : teeth.lower).surface;
        // The base must stand out at least 0.5 before the foremost point of the scan. If it were
        // centred on the long model, its front would end up behind the teeth.
        EXPECT_LT(Get(code).boundBox.ptMin.y, GetMeshBounds(ToMesh(scan)).first.y - 0.5f);
    }
}

TEST_F(HolderTest, ANewBaseReplacesAllThatAPlasterModelHasBelowItsGum)
{
    constexpr float Whole = 100, Front = -8;
    // The second value says where the jaw is cut before it is cast. At 100 nothing is taken off,
    // at -8 only the front stays.
    for (const auto& [form, yEnd] : {std::pair("trimmed,lean=8,plate", Whole),
                                     {"trimmed,step,base=14", Whole},
                                     {"toothless,trimmed", Whole},
                                     {"trimmed,bevel=6,hole", Whole},
                                     {"trimmed,block=30", Whole},
                                     {"trimmed,open,rough,tilt=10", Whole},
                                     // Its back is larger than its opening.
                                     {"trimmed,open,split", Front}}) {
        SCOPED_TRACE(form);
        Dentition jaws = GeneratedTeeth();
        // Corners are known again by their exact coordinates. That works because what the build
        // keeps isn't moved, not even by rounding.
        std::set<std::tuple<float, float, float>> old;
        for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
            KeepWhere(*pJaw, [yEnd](const Math::Point& p) { return p.y < yEnd; });
            const Surface plaster = CastInPlaster(*pJaw, QString(form).split(',') << "triangles=1");
            for (const auto& face : plaster.faces) {
                for (const int v : face)
                    old.emplace(plaster.points[v].x, plaster.points[v].y, plaster.points[v].z);
            }
            // The gum ends there.
            const std::set<std::array<int, 3>> walls(plaster.faces.begin(), plaster.faces.end());
            for (const auto& face : pJaw->surface.faces) {
                for (const int v : face) {
                    // Corners that plaster shares with the gum are allowed to stay, so they are
                    // struck out again. The jaw and the plaster number their points alike, which
                    // lets one index serve both.
                    if (!walls.contains(face))
                        old.erase({plaster.points[v].x, plaster.points[v].y, plaster.points[v].z});
                }
            }
        }
        Load(jaws);
        ASSERT_TRUE(Build()) << failure;
        EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
        for (const uint32_t code : {Upper, Lower}) {
            EXPECT_TRUE(Examine(GetSurface(Get(code))).IsSolid());
            // A few corners may remain at the seam, but fewer than one in fifteen.
            EXPECT_LT(std::ranges::count_if(Get(code).vecVertices,
                                            [&](const Geometry::Vertex& vertex) {
                                                const Math::Point& p = vertex.ptPosition;
                                                return old.contains({p.x, p.y, p.z});
                                            }),
                      old.size() / 15);
        }
    }
}

/// They rise behind the last molars, and their edge is as sharp as those, and as near to the bite.
TEST(OpenBelow, TakesTheWallsOfPlasterAwayUpToTheirEdge)
{
    // In square millimetres. Close to a last tooth, a wall may be a part of it.
    constexpr double Most = 600;
    for (const char* form : {"round,wavy,base=2", "trimmed,step=3", "trimmed,step=3,lean=4,rough=0.1"}) {
        SCOPED_TRACE(form);
        LabelledJaw jaw = ScannedJaw("042_lower");
        if (jaw.surface.faces.empty())
            GTEST_SKIP() << "there are no sample scans beside the checkout";
        const Surface plaster = CastInPlaster(jaw, QString(form).split(','));
        std::set<std::tuple<float, float, float>> places;
        for (const auto& face : plaster.faces) {
            for (const int v : face)
                places.emplace(plaster.points[v].x, plaster.points[v].y, plaster.points[v].z);
        }
        // The opening is tried by itself here, without document, planes or history.
        const Geometry::GeometryObjectRef pModel = MakeObject(jaw.surface);
        pModel->SetType(Lower);
        ASSERT_TRUE(Geometry::OpenBelow(*pModel));
        double fLeft = 0;
        for (const Geometry::Face& face : pModel->vecFaces) {
            // A face counts as wall if all its corners are places of the plaster. One with a
            // single corner in the gum belongs to the seam.
            const bool bWall = std::ranges::all_of(face.nVertices, [&](uint32_t v) {
                const Math::Point& p = pModel->vecVertices[v].ptPosition;
                return places.contains({p.x, p.y, p.z});
            });
            // The outward vector of a face is twice as long as the face is large, hence the half.
            fLeft += bWall ? Geometry::GetOutwards(pModel->vecVertices, face).Length() / 2 : 0;
        }
        EXPECT_LT(fLeft, Most);
    }
}

TEST_F(HolderTest, TheLedgeAroundTheGumOfPlasterGoesWithItsWalls)
{
    // In millimetres. The ledge lies as high as the gum ends, above the plane of the base.
    constexpr float EndOfGum = 10, Beside = 2;
    // And how far the front teeth lean out over it.
    for (const auto& [code, fOut] : {std::pair(Upper, 0.0f), {Lower, 0.0f}, {Upper, 8.0f}, {Lower, 8.0f}}) {
        SCOPED_TRACE(testing::Message() << (code == Upper ? "upper " : "lower ") << fOut);
        Dentition jaws = GeneratedTeeth();
        LabelledJaw& jaw = code == Upper ? jaws.upper : jaws.lower;
        // The gum is cut off at 10 first, so the border, and with it the ledge, lies at that
        // height all around.
        KeepWhere(jaw, [](const Math::Point& p) { return std::abs(p.z) < EndOfGum; });
        // Corners lean forward by the full amount only at the bite and from y = -10 on. At |z| = 5
        // and y = -20 it is half, 4 of 8, and at the end of the gum nothing, so the border stays
        // where it is.
        for (Math::Point& p : jaw.surface.points)
            p.y -= fOut * (1 - std::abs(p.z) / EndOfGum) * std::clamp(-p.y / EndOfGum, 0.0f, 1.0f);
        // Measured from the scan as it was before plaster was put on, since the cast changes the
        // jaw.
        const Geometry::MeshArrays scan = ToArrays(jaw.surface);
        const Mesh::SurfaceDistance distance(scan.vertices, scan.faces);
        CastInPlaster(jaw, {"trimmed", "open", "triangles=1"});
        Load(jaws);
        // The walls must have been noticed, otherwise this would test the way of an ordinary scan.
        ASSERT_TRUE(Get(code).GetRelief().HasWalls());
        std::set<std::tuple<float, float, float>> ledge;
        for (const Math::Point& p : jaw.surface.points) {
            // A distance equal to the limit is read as nothing nearer, so these are the points at
            // the front that lie at least 2 away from the scan.
            if (p.y < 0 && distance.Find(p, Beside).fDistance == Beside)
                ledge.emplace(p.x, p.y, p.z);
        }
        ASSERT_TRUE(Build()) << failure;
        const auto nLeft = std::ranges::count_if(Get(code).vecVertices, [&](const Geometry::Vertex& vertex) {
            const Math::Point& p = vertex.ptPosition;
            return ledge.contains({p.x, p.y, p.z});
        });
        // A few lie where it turns into gum.
        EXPECT_LT(nLeft, 150);
    }
}

TEST_F(HolderTest, TheBaseOfPlasterIsNoThickerThanThatOfItsScan)
{
    constexpr float Nearly = 1;
    Dentition jaws = GeneratedTeeth();
    Load(jaws);
    holder.ResetHolderClipPlanes();
    // Read before the plaster is loaded, as the same holder serves both rounds.
    const float fUpper = holder.GetJaw(true).fBaseHeight, fLower = holder.GetJaw(false).fBaseHeight;
    // Its walls begin in the gum at some places, and far below it at others.
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower})
        CastInPlaster(*pJaw, {"tight", "triangles=1"});
    Load(jaws);
    ASSERT_TRUE(Get(Upper).GetRelief().block);
    holder.ResetHolderClipPlanes();
    // The smaller height belongs to the thicker base, so only a drop is limited. A thinner base
    // would pass.
    EXPECT_GT(holder.GetJaw(true).fBaseHeight, fUpper - Nearly);
    EXPECT_GT(holder.GetJaw(false).fBaseHeight, fLower - Nearly);
}

TEST_F(HolderTest, TheOldBaseOfAClosedModelCountsAsNoGum)
{
    // The crowns alone tell how deep the gum may reach, and not as exactly.
    constexpr float Nearly = 6, Longer = 6;
    Dentition jaws{{}, GeneratedTeeth().lower};
    Load(jaws);
    holder.ResetHolderClipPlanes();
    const float fHeight = holder.GetJaw(false).fBaseHeight;
    std::vector<Math::Point>& points = jaws.lower.surface.points;
    // What the table adds comes after these points, so the loop below can change the old base and
    // leave the teeth alone.
    const size_t nScanned = points.size();
    PutOnTable(jaws.lower, true);
    // Neither as straight as what a program draws, nor as plaster.
    for (size_t i = nScanned; i < points.size(); ++i)
        points[i] = {points[i].x * 1.15f + std::sin(points[i].y), points[i].y + std::sin(points[i].x),
                     points[i].z - Longer};
    Load(jaws);
    // No walls may be noticed here, because the other way of finding the gum is the one to be
    // tested.
    ASSERT_FALSE(Get(Lower).GetRelief().HasWalls());
    holder.ResetHolderClipPlanes();
    EXPECT_NEAR(holder.GetJaw(false).fBaseHeight, fHeight, Nearly);
}

TEST_F(HolderTest, ANewBaseReplacesTheWideOneOfAModelFromAFile)
{
    constexpr float Moved = 1.5f;
    Load(GeneratedTeeth());
    holder.ResetHolderClipPlanes();
    holder.CalculaterHolderClipPlanes();
    ASSERT_TRUE(Build()) << failure;
    Dentition models = teeth;
    std::map<uint32_t, Math::BoundingBox> boxes;
    for (const uint32_t code : {Upper, Lower}) {
        LabelledJaw& model = code == Upper ? models.upper : models.lower;
        // The finished model is treated as if it had come from a file: a closed surface on which
        // no tooth is marked.
        model.surface = GetSurface(Get(code));
        model.labels.assign(model.surface.faces.size(), 0);
        // The box is noted before the next Load removes the model.
        boxes[code] = Get(code).boundBox;
    }
    Load(models);
    holder.ResetHolderClipPlanes();
    holder.CalculaterHolderClipPlanes();
    ASSERT_TRUE(Build()) << failure;
    for (const auto& [code, box] : boxes) {
        // A base that was laid around the old one instead of the teeth would be wider and reach
        // farther forward.
        EXPECT_NEAR(Get(code).boundBox.ptMax.x, box.ptMax.x, Moved);
        EXPECT_NEAR(Get(code).boundBox.ptMin.y, box.ptMin.y, Moved);
    }
}

TEST_F(HolderTest, ANewBaseOfAFinishedModelIsNoThickerWhereMolarsAreMissing)
{
    constexpr float Thicker = 2.5f, Ridge = 8, Behind = 8;
    const std::set<int> lost{16, 17, 26, 27, 36, 37, 46, 47};
    Dentition jaws = GeneratedTeeth();
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
        for (size_t f = 0; f < pJaw->labels.size(); ++f) {
            for (const int v : pJaw->surface.faces[f]) {
                float& z = pJaw->surface.points[v].z;
                // The missing molars leave a ridge at 8. Corners that lie deeper already stay as
                // they are.
                if (lost.contains(pJaw->labels[f]))
                    z = std::copysign(std::max(std::abs(z), Ridge), pJaw->bUpper ? 1.0f : -1.0f);
            }
        }
    }
    Load(jaws);
    holder.ResetHolderClipPlanes();
    const float fUpper = holder.GetJaw(true).fBaseHeight, fLower = holder.GetJaw(false).fBaseHeight;
    // The gum is drawn out as far.
    holder.SetBackPosition(holder.GetJaw(true).fBackPosition + Behind);
    ASSERT_TRUE(Build()) << failure;
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
        pJaw->surface = GetSurface(Get(pJaw->bUpper ? Upper : Lower));
        pJaw->labels.assign(pJaw->surface.faces.size(), 0);
    }
    Load(jaws);
    holder.ResetHolderClipPlanes();
    // As above, a smaller height means a thicker base, and 2.5 more is the most that is accepted.
    EXPECT_GT(holder.GetJaw(true).fBaseHeight, fUpper - Thicker);
    EXPECT_GT(holder.GetJaw(false).fBaseHeight, fLower - Thicker);
}

TEST_F(HolderTest, ASawnModelKeepsTheBaseThatHoldsItsDies)
{
    constexpr float Canines = 12, HalfACut = 0.3f, AboveFloor = 2, Far = 100;
    Dentition jaws = GeneratedTeeth();
    jaws.upper = {};
    Load(jaws);
    ASSERT_TRUE(Build()) << failure;
    // The cuts end 2 above the floor, so the dies stand apart and only this plate holds them
    // together. Taking the base away would let them fall apart.
    const float zCut = Get(Lower).boundBox.ptMin.z + AboveFloor;
    Surface cuts;
    // Two cuts, each 0.6 wide, at the canines. They go past the model at the front, at the back
    // and above, so that both ends are open.
    for (const float x : {-Canines, Canines})
        cuts = Join(cuts, Box({x - HalfACut, -Far, zCut}, {x + HalfACut, Far, Far}));
    const auto getFaces = [](const Surface& solid) {
        std::vector<std::array<uint32_t, 3>> faces;
        for (const auto& [a, b, c] : solid.faces)
            faces.push_back({static_cast<uint32_t>(a), static_cast<uint32_t>(b), static_cast<uint32_t>(c)});
        return faces;
    };
    const Surface model = GetSurface(Get(Lower));
    Mesh::BooleanResult sawn;
    ASSERT_TRUE(Mesh::ComputeBoolean({model.points, getFaces(model)}, {cuts.points, getFaces(cuts)},
                                     Mesh::Subtract, 0.001, sawn));
    jaws.lower.surface = {{sawn.points.begin(), sawn.points.end()}, {}};
    for (const auto& [a, b, c] : sawn.faces)
        jaws.lower.surface.faces.push_back({static_cast<int>(a), static_cast<int>(b), static_cast<int>(c)});
    jaws.lower.labels.assign(sawn.faces.size(), 0);
    Load(jaws);
    // The build has to refuse and say why, not hand over a model in pieces.
    EXPECT_FALSE(Build());
    EXPECT_NE(failure.find(L"is sawn into dies"), std::wstring::npos) << failure;
}

TEST_F(HolderTest, LettersInTheFloorOfAStageModelGoWithIt)
{
    // The model ends in the gum.
    constexpr float Far = 100, Floor = -13, Depth = 1, Letter = 3;
    Dentition jaws = GeneratedTeeth();
    jaws.upper = {};
    Load(jaws);
    ASSERT_TRUE(Build()) << failure;
    // Finds the foremost point near the midline by the least y + |x|. Corners below half the
    // floor's depth get 100 instead, so that none on the base can win.
    const Math::Point incisors =
        std::ranges::min(GetSurface(Get(Lower)).points, {},
                         [](const Math::Point& p) { return p.z > Floor / 2 ? p.y + std::abs(p.x) : Far; });
    // The letter begins 1 below the new floor and is 2 high, so it goes 1 into the model, from -13
    // to -12. Beginning lower avoids two surfaces in one plane.
    const Math::Point low(incisors.x - Letter / 2, incisors.y, Floor - Depth);
    Surface model = GetSurface(Get(Lower));
    // The order matters: first the base is cut off at -13, then the letter is cut into the floor
    // that this leaves.
    for (const Surface& away : {Box({-Far, -Far, -Far}, {Far, Far, Floor}),
                                Box(low, low + Math::Vector(Letter, Letter, 2 * Depth))}) {
        const auto getFaces = [](const Surface& solid) {
            std::vector<std::array<uint32_t, 3>> faces;
            for (const auto& [a, b, c] : solid.faces)
                faces.push_back(
                    {static_cast<uint32_t>(a), static_cast<uint32_t>(b), static_cast<uint32_t>(c)});
            return faces;
        };
        Mesh::BooleanResult rest;
        ASSERT_TRUE(Mesh::ComputeBoolean({model.points, getFaces(model)}, {away.points, getFaces(away)},
                                         Mesh::Subtract, 0.001, rest));
        model = {{rest.points.begin(), rest.points.end()}, {}};
        for (const auto& [a, b, c] : rest.faces)
            model.faces.push_back({static_cast<int>(a), static_cast<int>(b), static_cast<int>(c)});
    }
    const Geometry::GeometryObjectRef pModel = MakeObject(model);
    pModel->SetType(Lower);
    EXPECT_TRUE(OpenBelow(*pModel));
    // If the roof of the letter had stayed behind when the floor was taken away, it would be a
    // second part.
    EXPECT_TRUE(Geometry::IsOnePart(Geometry::NumberParts(pModel->vecFaces, pModel->GetVertexCount())));
}

TEST_F(HolderTest, PlasterWallsThatCrossLeaveNothingOfTheirFloor)
{
    Dentition jaws = GeneratedTeeth();
    // A fixed seed gives the same walls on each run.
    std::mt19937 random(1);
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
        for (Math::Point& p : pJaw->surface.points) {
            // Only corners at the very end of the gum on both sides are moved, by less than 2.5 in
            // x and y. Neighbours change places this way, and the walls drawn down from them
            // cross.
            if (std::abs(p.z) > 18.9f && std::abs(p.x) > 20)
                p +=
                    {static_cast<float>(random() % 1000) / 400, static_cast<float>(random() % 1000) / 400, 0};
        }
        PutOnTable(*pJaw, true);
    }
    Load(jaws);
    ASSERT_TRUE(Build()) << failure;
    EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
    ExpectModel(Upper);
    ExpectModel(Lower);
}

TEST_F(HolderTest, WhatLiesBesideTheJawMovesNoBaseAndWidensNone)
{
    struct {
        const char* name;
        Math::Point size;
        float fBelowBite;
    } const cases[] = {
        {"nothing", {0, 0, 0}, 0}, {"a piece of the table", {80, 40, 1}, 19}, {"a marker", {6, 6, 6}, 3}};
    std::array<Math::BoundingBox, 2> alone;
    for (const auto& [name, size, fBelowBite] : cases) {
        SCOPED_TRACE(name);
        Dentition jaws = GeneratedTeeth();
        for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
            // The same thing lies beside both jaws, mirrored at the bite: the marker from 3 to 9
            // beside the upper one and from -9 to -3 beside the lower.
            const Math::Point low(55, 0, pJaw->bUpper ? fBelowBite : -fBelowBite - size.z);
            if (size.x > 0)
                pJaw->surface = Join(pJaw->surface, Box(low, low + size));
            pJaw->labels.resize(pJaw->surface.faces.size());
        }
        Load(jaws);
        ASSERT_TRUE(Build()) << failure;
        for (const uint32_t code : {Upper, Lower}) {
            ExpectModel(code);
            const Math::BoundingBox& box = Get(code).boundBox;
            if (size.x == 0)
                alone[code == Lower] = box;
            EXPECT_NEAR(box.ptMin.x, alone[code == Lower].ptMin.x, 1);
            EXPECT_NEAR(box.ptMax.x, alone[code == Lower].ptMax.x, 1);
        }
        EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
    }
}

TEST_F(HolderTest, CheekThatHangsOutOnOneSideMovesNoBase)
{
    constexpr float Crown = 8, Wide = 3;
    Dentition jaws = GeneratedTeeth();
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
        for (Math::Point& p : pJaw->surface.points) {
            const float fBelow = std::abs(p.z) - Crown;
            if (fBelow > 0 && p.x > 20 && p.y > 0 && p.y < 15) {
                // At |z| = 11 and x = 25, a corner is 3 below the crowns and goes out by 9 to x =
                // 34, at the height of 8. The cheek becomes a flat shelf on one side only.
                p.x += Wide * fBelow;
                p.z = std::copysign(Crown, p.z);
            }
        }
    }
    Load(jaws);
    ASSERT_TRUE(Build()) << failure;
    for (const uint32_t code : {Upper, Lower})
        EXPECT_NEAR(Get(code).boundBox.GetCenter().x, 0, 1);
}

TEST_F(HolderTest, AFlapOfCheekBehindTheTeethMakesNoTower)
{
    Dentition jaws = GeneratedTeeth();
    AddFlap(jaws.upper);
    AddFlap(jaws.lower);
    Load(jaws);
    ASSERT_TRUE(Build()) << failure;
    ExpectModel(Upper);
    ExpectModel(Lower);
    // Of eight or more. What is next to a tooth stays.
    constexpr float Left = 5;
    EXPECT_GT(Get(Upper).boundBox.ptMin.z, -Left);
    EXPECT_LT(Get(Lower).boundBox.ptMax.z, Left);
}

TEST_F(HolderTest, AToothThatIsLongerThanAllOthersIsNoFlap)
{
    constexpr float Longer = 6;
    Dentition jaws = GeneratedTeeth();
    GrowTooth(jaws.upper, 13, Longer);
    GrowTooth(jaws.lower, 36, Longer);
    Load(jaws);
    ASSERT_TRUE(Build()) << failure;
    // The tooth has to reach at least as far as it has grown. If it were cut off as a flap, the
    // model would end near the bite.
    EXPECT_LT(Get(Upper).boundBox.ptMin.z, -Longer);
    EXPECT_GT(Get(Lower).boundBox.ptMax.z, Longer - 0.5f);
}

TEST_F(HolderTest, TwoModelsOfOneJawAndASection)
{
    Dentition jaws = GeneratedTeeth();
    jaws.lower = {};
    Load(jaws);
    // A second upper arch under another code, which has to get a base as well without taking the
    // place of the first.
    AddSurface(document, jaws.upper.surface, 1);
    History::HistorySet section;
    // The three points share x = 1, so the section runs along the midline.
    document.GetSections().SectionByThreePoints({1, 0, 0}, {1, 1, 0}, {1, 0, 1}, &section);
    ASSERT_TRUE(Get(Upper).sectionOrigin);
    ASSERT_TRUE(Build());
    // The comparison is with all teeth, so the base has to be built on the whole jaw and not on
    // what the section shows of it.
    ExpectModel(Upper);
    EXPECT_TRUE(Examine(GetSurface(Get(1))).IsSolid());
    EXPECT_EQ(document.vObjects.size(), 2u);
}

TEST_F(HolderTest, PicksMoveThePlanes)
{
    Load(GeneratedTeeth(4000));
    const auto getCentre = [&](bool bUpper, CaseHolder::Quad quad) {
        return holder.GetJaw(bUpper).quads[quad].centre;
    };
    const float fUpper = getCentre(true, CaseHolder::BaseQuad).z;
    EXPECT_NEAR(fUpper, 17.5, 1);
    EXPECT_NEAR(getCentre(false, CaseHolder::BaseQuad).z, -17.5, 1);

    holder.PickHeight({1, 2, 14}, true);
    // A pick on the upper model also moves the lower plane, to the same x and y and the mirrored
    // height. A pick on the lower one, below, leaves the upper plane alone.
    EXPECT_EQ(getCentre(true, CaseHolder::BaseQuad), Math::Point(1, 2, 14));
    EXPECT_EQ(getCentre(false, CaseHolder::BaseQuad), Math::Point(1, 2, -14));
    holder.PickHeight({3, 4, -9}, false);
    EXPECT_EQ(getCentre(true, CaseHolder::BaseQuad), Math::Point(1, 2, 14));
    EXPECT_EQ(getCentre(false, CaseHolder::BaseQuad), Math::Point(3, 4, -9));

    // The back is shared, so it must move even on a jaw that is switched off.
    holder.GetJaw(true).bEnabled = false;
    holder.GetJaw(false).backTilts = {40, -40};
    holder.PickBack({5, 22, 1});
    EXPECT_EQ(getCentre(true, CaseHolder::BackQuad).y, 22);
    // Points behind the plane have a negative value: 23 lies 1 behind 22.
    EXPECT_EQ(holder.GetBackCutPlane().Evaluate({0, 23, 0}), -1);
    // Tilts of 40 to either side are brought back to 25 by the pick.
    EXPECT_EQ(holder.GetJaw(false).backTilts, (std::array<float, 2>{25, -25}));

    // Teeth that stand away from z = 0 take the plane with them.
    Dentition jaws = GeneratedTeeth(4000);
    jaws.Move({0, 0, -8});
    Load(jaws);
    // The usual 17.5 to either side, moved by 8: 17.5 - 8 = 9.5 and -17.5 - 8 = -25.5.
    EXPECT_NEAR(getCentre(true, CaseHolder::BaseQuad).z, 9.5, 1);
    EXPECT_NEAR(getCentre(false, CaseHolder::BaseQuad).z, -25.5, 1);
}

TEST_F(HolderTest, ALowerJawThatBitesFarAsideMakesNoBaseMuchLarger)
{
    // Upper and lower take turns, so index 1 is the lower base of the first round, without any
    // shift, and the last entry is the lower base of this round.
    std::vector<Math::BoundingBox> bases;
    for (const float fAside : {0.0f, 2.0f, 8.0f}) {
        Dentition jaws = GeneratedTeeth();
        for (Math::Point& p : jaws.lower.surface.points)
            p.x += fAside;
        Load(jaws);
        ASSERT_TRUE(Build()) << failure;
        for (const uint32_t code : {Upper, Lower})
            bases.push_back(Get(code).boundBox);
        // The midline stays unless that costs much.
        const float fMiddle = bases.back().GetCenter().x;
        // A shift of 2 leaves the midline at 0 exactly. With 8 it may go to about half, 4, and
        // both bases have to share it.
        EXPECT_NEAR(fMiddle, fAside < 5 ? 0 : fAside / 2, fAside < 5 ? 0.01 : 2.5);
        EXPECT_NEAR(bases[bases.size() - 2].GetCenter().x, fMiddle, 0.01);
        // The base may grow by the shift and 4 more, but not by the shift on both sides.
        EXPECT_LT(bases.back().ptMax.x - bases.back().ptMin.x,
                  bases[1].ptMax.x - bases[1].ptMin.x + fAside + 4);
        EXPECT_GT(bases.back().ptMin.y, bases[1].ptMin.y - 5);
    }
}

TEST_F(HolderTest, TheOutlineShowsTheBasesThatComeOutAndThoseThatCameOut)
{
    // In millimetres. What is cut and smoothed before the base is made is a little smaller. Where the sides
    // of the gum run apart at the back, only the base shows how wide they are at its end.
    constexpr float Before = 2, After = 0.1f, Anything = 20;
    // Takes the quads behind the sloped back, except for the last two, and gives the box around
    // their corners. It starts from a real corner, so that the origin isn't included by mistake.
    const auto getOutline = [this](bool bUpper) {
        const auto& quads = holder.GetJaw(bUpper).quads;
        Math::BoundingBox outline;
        outline.Set(quads.at(CaseHolder::SlopedBackQuad + 1).corners[0]);
        for (size_t i = CaseHolder::SlopedBackQuad + 1; i + 2 < quads.size(); ++i) {
            for (const Math::Point& corner : quads[i].corners)
                outline.Extend(corner);
        }
        return outline;
    };
    struct Case {
        float fBack, fLowerAside, fApart, fBefore;
    };
    for (const auto& [fBack, fLowerAside, fApart, fBefore] :
         {Case{0, 0, 0, Before}, Case{8, 0, 0, Before}, Case{0, 8, 0, Before}, Case{12, 0, 1, Anything}}) {
        Dentition jaws = GeneratedTeeth();
        // In the last case the sides run apart from y = 15 on: at y = 20 each goes out by 5. How
        // wide they end is known only after the build, hence the large tolerance before it.
        for (Math::Point& p : jaws.lower.surface.points)
            p.x += fLowerAside + std::max(p.y - 15, 0.0f) * (p.x > 0 ? fApart : -fApart);
        Load(jaws);
        holder.SetBackPosition(holder.GetJaw(true).fBackPosition + fBack);
        // Read before the build, and in the order lower, upper, so that bUpper can serve as the
        // index.
        const std::array<Math::BoundingBox, 2> expected{getOutline(false), getOutline(true)};
        std::wstring message;
        ASSERT_TRUE(holder.BuildHolder(Geometry::HolderSteps::All(), message));
        for (const bool bUpper : {true, false}) {
            SCOPED_TRACE(testing::Message() << bUpper << fBack << fLowerAside << fApart);
            const Math::BoundingBox& base = Get(bUpper ? Upper : Lower).boundBox;
            // The outline is held against the finished base twice: as it was foretold, and as it
            // is drawn afterwards, when it has to fit within 0.1.
            for (const auto& [outline, fTolerance] :
                 {std::pair(expected[bUpper], fBefore), {getOutline(bUpper), After}}) {
                EXPECT_NEAR(outline.ptMin.x, base.ptMin.x, fTolerance);
                EXPECT_NEAR(outline.ptMax.x, base.ptMax.x, fTolerance);
                EXPECT_NEAR(outline.ptMin.y, base.ptMin.y, fTolerance);
                EXPECT_NEAR(outline.ptMax.y, base.ptMax.y, fTolerance);
            }
        }
    }
}

TEST_F(HolderTest, TheRealJawsCentredOrNot)
{
    Dentition jaws = RealTeeth();
    if (jaws.IsEmpty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    for (const bool bCentred : {false, true}) {
        SCOPED_TRACE(bCentred);
        Load(jaws);
        // This is for the next round, since Load has already copied the jaws. The boxes must be
        // read before the build, while they are still those of the scans.
        jaws.Move(-(Get(Upper).boundBox.GetCenter() + Get(Lower).boundBox.GetCenter()) / 2);
        ASSERT_TRUE(Build());
        ExpectModel(Upper);
        // A corner can go where two teeth reach through each other by a hair.
        ExpectModel(Lower, 0.9999);
    }
}

TEST_F(HolderTest, AFoldOfTheLipLeavesTheSidesOfTheBaseWhole)
{
    if (ScannedJaw("022_lower").IsEmpty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    // The first scan has the fold as it comes, the second shows it when tilted by 15 about the x
    // axis.
    for (const auto& [name, fTilt] :
         std::initializer_list<std::pair<std::string, float>>{{"022_lower", 0}, {"009_lower", 15}}) {
        SCOPED_TRACE(name);
        Dentition jaws{{}, ScannedJaw(name)};
        Math::Matrix turn;
        turn.RotateX(fTilt);
        Turn(jaws.lower, turn);
        Load(jaws);
        ASSERT_TRUE(Build());
        ExpectModel(Lower);
    }
}

TEST_F(HolderTest, ATiltedJawWithLongCrownsKeepsTheirNecks)
{
    Dentition jaws{ScannedJaw("004_upper"), {}};
    if (jaws.IsEmpty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    Math::Matrix turn;
    // Tilted sideways, one side of the gum comes nearer to the plane of the base, where long necks
    // could be cut.
    turn.RotateY(10);
    Turn(jaws.upper, turn);
    Load(jaws);
    ASSERT_TRUE(Build());
    ExpectModel(Upper);
}

TEST_F(HolderTest, ACanineThatStandsHighInTheGumKeepsItsNeck)
{
    constexpr float Way = 6, Around = 8;
    Dentition jaws{{}, ScannedJaw("001_lower")};
    if (jaws.IsEmpty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    LabelledJaw& jaw = jaws.lower;
    // Copies of the places and not references, because the loop below moves these points too.
    std::vector<Math::Point> canines;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] % 10 == 3)
            canines.push_back(jaw.surface.points[jaw.surface.faces[f][0]]);
    }
    for (Math::Point& p : jaw.surface.points) {
        float fNearest = Around;
        for (const Math::Point& canine : canines)
            fNearest = std::min(fNearest, canine.Distance(p));
        // At a canine everything sinks by 6, at 4 from it by 3, and from 8 on by nothing. Tooth
        // and gum go down together, which brings the neck near the base.
        p.z -= Way * (1 - fNearest / Around);
    }
    Load(jaws);
    ASSERT_TRUE(Build()) << failure;
    ExpectModel(Lower, 0.999);
}

TEST_F(HolderTest, GumThatHasRecededStaysBelowItsLongTeeth)
{
    constexpr float Edge = 2, Margin = 9, Receded = 4;
    Dentition jaws = GeneratedTeeth();
    std::map<uint32_t, std::set<std::tuple<float, float, float>>> gum;
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
        // Up to 2 from the bite nothing moves, from 9 on all goes 4 deeper, and halfway at 5.5 it
        // is 2. Crowns are drawn out and the gum is shifted without being bent.
        for (Math::Point& p : pJaw->surface.points)
            p.z += std::copysign(Receded, p.z) *
                   std::clamp((std::abs(p.z) - Edge) / (Margin - Edge), 0.0f, 1.0f);
        for (size_t f = 0; f < pJaw->labels.size(); ++f) {
            for (const int v : pJaw->surface.faces[f]) {
                const Math::Point& p = pJaw->surface.points[v];
                // Noted after the shift, since the kept corners are found again by their exact
                // coordinates.
                if (pJaw->labels[f] == 0)
                    gum[pJaw->bUpper ? Upper : Lower].emplace(p.x, p.y, p.z);
            }
        }
    }
    Load(jaws);
    ASSERT_TRUE(Build()) << failure;
    EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
    for (const auto& [code, places] : gum) {
        ExpectModel(code);
        const auto& vertices = Get(code).vecVertices;
        const auto nKept = std::ranges::count_if(vertices, [&](const Geometry::Vertex& vertex) {
            const Math::Point& p = vertex.ptPosition;
            return places.contains({p.x, p.y, p.z});
        });
        // Three quarters of the gum have to stay. The rest may go where the border is trimmed and
        // smoothed.
        EXPECT_GT(nKept, 0.75 * places.size());
    }
}

TEST_F(HolderTest, UntidyScansAsTheyComeAndTurnedALittle)
{
    if (ScannedTeeth(0).IsEmpty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    Math::Matrix turn;
    turn.Translate(1, -3, 0);
    turn.RotateZ(4);
    turn.RotateX(-2);
    for (int nPatient = 0; nPatient < ScannedPatients; ++nPatient) {
        Dentition jaws = ScannedTeeth(nPatient);
        for (const bool bTurned : {false, true}) {
            SCOPED_TRACE(testing::Message() << "patient " << nPatient << (bTurned ? ", turned" : ""));
            Load(jaws);
            ASSERT_TRUE(Build());
            ExpectModel(Upper, 0.995);
            ExpectModel(Lower, 0.995);
            // The first round takes the scan as it comes, the second the turned one. Each patient
            // starts from a fresh copy, so the turns don't add up from one to the next.
            Turn(jaws.upper, turn);
            Turn(jaws.lower, turn);
        }
    }
}

} // namespace
