/*
 * Exercises the jobs that repair and prepare models: filling holes, smoothing borders, opening and
 * closing bases, forming solids, removing loose parts and selecting by contour. The tests build a
 * surface with a known flaw, put it into the document under a jaw type, run a job and examine what
 * then stands under that type. A job that changes a model puts a new object in its place, so an
 * unchanged pointer shows that the model was left alone. Much of it is about what must not happen:
 * outer borders stay open, loose teeth are neither removed nor joined, and whatever is changed can
 * be undone in the steps expected.
 */
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/geometryjob/geometryjobholder.h"
#include "kiru/geometryjob/geometryjobopening.h"
#include "kiru/geometryjob/gj_contourselect.h"
#include "kiru/geometryjob/gj_fillsmallholles.h"
#include "kiru/geometryjob/gj_smoothedges.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/geometryjob/partswithteeth.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/archhull.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/repair/unfoldsolid.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/teeth.h"

#include <QApplication>
#include <QMessageBox>
#include <gmock/gmock.h>

#include <algorithm>
#include <cmath>
#include <iterator>
#include <random>

namespace Kiru::Geometry
{
namespace
{

/// The scans of both jaws, which aren't the same turned over.
struct UpkeepJobsTest : JobTest {
    // The document holds both objects. These pointers keep naming the first scans, so after a job
    // the current ones have to be asked for by Get.
    GeometryObject* pUpper = AddObject(Fixtures::JawScan(18000, true), Upper);
    GeometryObject* pLower = AddObject(Fixtures::JawScan(20000, false), Lower);

    /// All that is around one vertex goes, in the middle of the surface.
    static void Pierce(GeometryObject& object)
    {
        // Some corner of the face in the middle of the list. It is expected to lie inside the
        // surface, as a vertex on the border would widen that instead of giving a hole.
        const uint32_t v = object.vecFaces[object.GetFaceCount() / 2].nVertices[0];
        std::vector<uint32_t> faces;
        for (uint32_t f = 0; f < object.GetFaceCount(); ++f) {
            const auto& corners = object.vecFaces[f].nVertices;
            if (std::find(corners.begin(), corners.end(), v) != corners.end())
                faces.push_back(f);
        }
        // The faces are gathered first and removed together, since removing them one by one would
        // shift the indices of those still to come.
        object.RemoveFaces(faces);
    }
    GeometryObject* Get(int nType) const
    {
        return document.GetGeometryObjectOfType(static_cast<uint32_t>(nType));
    }
};

TEST_F(UpkeepJobsTest, FillSmallHolesLeavesTheOuterBorderOpen)
{
    // The count before piercing is the measure: filling has to come back to exactly this number,
    // which closes the new hole but not the outer border.
    const int nBorder = ExamineObject(Upper).nBorderEdges;
    Pierce(*pUpper);
    Pierce(*pLower);
    EXPECT_GT(ExamineObject(Upper).nBorderEdges, nBorder);
    const Snapshot before(document);
    pUpper->SetFacesMarked(std::vector<uint32_t>{1, 2}, true);

    // Takes the lower jaw out of the job. It is pierced too, so that its unchanged pointer below
    // proves that it was passed over and not merely free of holes.
    bMandible = false;
    GJ_FillSmallHolles job(&document);
    job.Run(&progress, L"");
    EXPECT_EQ(ExamineObject(Upper).nBorderEdges, nBorder);
    EXPECT_TRUE(ExamineObject(Upper).IsManifold());
    EXPECT_TRUE(Get(Upper)->GetMarkedFaces().empty());
    EXPECT_EQ(Get(Lower), pLower);
    // This job hands over its history set instead of adding it to the stack. Until the test adds
    // it, there is nothing to undo.
    ASSERT_TRUE(job.pHistorySet);
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
    History::HistoryStack::Instance()->AddSet(std::move(job.pHistorySet));
    CheckOneStepBackTo(before);
}

TEST_F(UpkeepJobsTest, FillSmallHolesWithoutHolesOnlyDropsTheMarks)
{
    pLower->SetFacesMarked(std::vector<uint32_t>{1, 2}, true);
    GJ_FillSmallHolles job(&document);
    job.Run(&progress, L"");
    // Dropping the marks doesn't count as a change, so there is no set that would give an empty
    // undo step.
    EXPECT_FALSE(job.pHistorySet);
    EXPECT_EQ(Get(Lower), pLower);
    EXPECT_TRUE(pLower->GetMarkedFaces().empty());
}

TEST_F(UpkeepJobsTest, SmoothEdgesShortensTheBorder)
{
    // Adds up the distances between neighbouring vertices along each loop. A loop must hold at
    // least one vertex, as the walk starts at the second.
    const auto getBorder = [](const GeometryObject& object) {
        std::list<std::list<uint32_t>> loops;
        object.FindHoles(loops);
        double length = 0;
        for (const auto& loop : loops) {
            for (auto next = std::next(loop.begin()); next != loop.end(); ++next)
                length += object.vecVertices[*std::prev(next)].ptPosition.Distance(
                    object.vecVertices[*next].ptPosition);
        }
        return length;
    };
    for (GeometryObject* pScan : {pUpper, pLower}) {
        std::vector<EdgeWithAdditionalFlags> border;
        ASSERT_TRUE(pScan->GetOuterBorder(border));
        // Lifts the start of every other border edge by 0.8, which makes the border a saw with far
        // more length than before.
        for (size_t i = 0; i < border.size(); i += 2)
            pScan->vecVertices[border[i].a].ptPosition.z += 0.8f;
        // The vertices were written directly, so the object has to be told before anything relies
        // on its geometry again.
        pScan->GeometryChanged();
    }
    const Snapshot before(document);
    // The lengths are measured now because the job replaces the objects, and the new ones are then
    // looked up by type.
    const std::pair<int, double> borders[] = {{Upper, getBorder(*pUpper)}, {Lower, getBorder(*pLower)}};
    GJ_SmoothEdges job(&document);
    job.Run(&progress, L"");
    for (const auto& [nType, fBefore] : borders) {
        // A tenth at least has to go, so a mere rounding difference doesn't pass for smoothing.
        EXPECT_LT(getBorder(*Get(nType)), 0.9 * fBefore);
        EXPECT_TRUE(ExamineObject(nType).IsManifold()) << ExamineObject(nType);
    }
    History::HistoryStack::Instance()->AddSet(std::move(job.pHistorySet));
    CheckOneStepBackTo(before);
}

TEST_F(JobTest, SmoothEdgesLeavesClosedModelsAlone)
{
    GeometryObject* pModel = AddObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}), Upper);
    GJ_SmoothEdges job(&document);
    job.Run(&progress, L"");
    // A closed box has no border to smooth, so the job must neither offer an undo step nor
    // exchange the object.
    EXPECT_FALSE(job.pHistorySet);
    EXPECT_EQ(document.vObjects.front(), pModel);
}

TEST_F(UpkeepJobsTest, FillingLeavesARimOpenThatTouchesItself)
{
    // Two sheets that hang together by a corner: their rim falls into two loops.
    Fixtures::Surface sheets{
        {{0, 0, 0}, {40, 0, 0}, {40, 40, 0}, {0, 40, 0}, {-30, 0, 0}, {-30, -30, 0}, {0, -30, 0}},
        {{0, 1, 2}, {0, 2, 3}, {0, 4, 5}, {0, 5, 6}}};
    AddObject(sheets, Upper + 1);
    GJ_FillSmallHolles(&document).Run(&progress, L"");
    // The sheets share just vertex 0. Taken alone, each loop looks like a hole with a sheet around
    // it, and filling either would add triangles to these four.
    EXPECT_EQ(ExamineObject(Upper + 1).nFaces, 4);
}

TEST_F(UpkeepJobsTest, FillingLeavesTheRimOpenThatIsShorterThanASlit)
{
    constexpr float Width = 20, Height = 80, Slit = 1, Margin = 5;
    // The slit goes from 9.5 to 10.5 in x and from 5 to 75 in z, so its rim measures 2 * (1 + 70)
    // = 142. The open bottom measures 4 * 20 = 80. Whoever takes the longest rim for the outer one
    // would close the wrong one.
    const float fLeft = (Width - Slit) / 2, fRight = fLeft + Slit, fTop = Height - Margin;
    // Open below, with a slit in the front.
    Fixtures::Surface box{{{0, 0, 0},
                           {Width, 0, 0},
                           {Width, Width, 0},
                           {0, Width, 0},
                           {0, 0, Height},
                           {Width, 0, Height},
                           {Width, Width, Height},
                           {0, Width, Height},
                           {fLeft, 0, Margin},
                           {fRight, 0, Margin},
                           {fRight, 0, fTop},
                           {fLeft, 0, fTop}},
                          {{4, 7, 6}, {4, 6, 5}}};
    // The three walls without a slit. Corners 0 to 3 are below, and adding 4 gives the corner
    // above, so two triangles make one wall.
    for (const auto& [a, b] : {std::pair(1, 2), {2, 3}, {3, 0}}) {
        box.faces.push_back({a, a + 4, b + 4});
        box.faces.push_back({a, b + 4, b});
    }
    // The front is a frame: its outer corners in order, against the corners of the slit, which are
    // points 8 to 11 in the same order. Each round fills the strip between one outer and one inner
    // edge, and the remainder joins the last corner to the first.
    const int front[] = {0, 1, 5, 4};
    for (int i = 0; i < 4; ++i) {
        const int nNext = (i + 1) % 4;
        box.faces.push_back({front[i], 8 + i, front[nNext]});
        box.faces.push_back({front[nNext], 8 + i, 8 + nNext});
    }
    AddObject(box, Upper + 1);
    // Four edges of the open bottom and four of the slit.
    ASSERT_EQ(ExamineObject(Upper + 1).nBorderEdges, 8);
    GJ_FillSmallHolles(&document).Run(&progress, L"");
    EXPECT_EQ(ExamineObject(Upper + 1).nBorderEdges, 4);
    // The top with 20 * 20 and four full walls with 20 * 80 each make 6800. This is reached only
    // if the slit is closed flat and the bottom stays open.
    EXPECT_NEAR(ExamineObject(Upper + 1).fArea, Width * Width + 4 * Width * Height, 0.1);
}

TEST_F(UpkeepJobsTest, AClosedModelIsOpenedBelowWhereItNeedsANewBase)
{
    using Fixtures::Box;
    const auto makeModel = [](const auto& changeFloor) {
        Fixtures::Surface model = Fixtures::JawModel(4000, true);
        // An upper model stands with its floor up, so the floor has the greatest z. The value is
        // copied before the loop, as the points that it is compared with are moved there.
        const float zFloor = std::ranges::max(model.points, {}, &Math::Point::z).z;
        for (Math::Point& p : model.points) {
            if (p.z == zFloor)
                changeFloor(p);
        }
        return model;
    };
    Fixtures::Surface onFoot = makeModel([](Math::Point&) {});
    const float yFront = std::ranges::min(onFoot.points, {}, &Math::Point::y).y;
    // The foot is joined as a solid of its own, a little behind the front, and reaches past the
    // level of the floor.
    onFoot = Join(onFoot, Box({-2, yFront + 4, 16}, {2, yFront + 8, 24}));
    const struct {
        const char* title;
        Fixtures::Surface model;
        // Whether the opening job has to put another object in place of the model when a new base
        // is asked for.
        bool bChanged;
        // Only the last case sets this. Its four bars overlap at the corners and leave a hole from
        // 9 to 41 in the middle, and that model has to end with an open border.
        bool bOpened = false;
    } cases[] = {
        {"a good one", makeModel([](Math::Point&) {}), false},
        {"walls that cross", makeModel([](Math::Point& p) {
             // The sine takes radians, so points that are 0.06 apart already differ by 3 in its
             // argument and are thrown up to 3 in opposite directions. That makes the walls cross
             // near the floor.
             p += {3 * std::sin(50 * p.x), 3 * std::cos(50 * p.y), 0};
         }),
         true},
        {"a slanted floor", makeModel([](Math::Point& p) { p.z += 0.1f * p.x; }), true},
        {"a foot below its floor", onFoot, true},
        {"a hole between walls that cross",
         Join(Join(Box({0, 0, 0}, {50, 9, 9}), Box({0, 41, 0}, {50, 50, 9})),
              Join(Box({0, 1, 0}, {9, 49, 9}), Box({41, 1, 0}, {50, 49, 9}))),
         true, true},
    };
    for (const auto& [title, model, bChanged, bOpened] : cases) {
        SCOPED_TRACE(title);
        const GeometryObject* const pModel = AddObject(model, Upper + 1);
        GJ_FillSmallHolles(&document).Run(&progress, L"");
        // The second argument asks for a new base. Without it even a model with crossing walls has
        // to stay closed.
        GeometryJobOpening(&document, false).Run(&progress, L"");
        EXPECT_EQ(ExamineObject(Upper + 1).nBorderEdges, 0) << "nobody has asked for a new base";
        GeometryJobOpening(&document, true).Run(&progress, L"");
        EXPECT_EQ(Get(Upper + 1) != pModel, bChanged);
        EXPECT_EQ(ExamineObject(Upper + 1).nBorderEdges > 0, bOpened);
        EXPECT_EQ(ExamineObject(Upper + 1).nParts, 1) << "no foot stays behind";
        EXPECT_TRUE(FindFolds(Get(Upper + 1)->vecVertices, Get(Upper + 1)->vecFaces).empty());
        // The next case uses the same type, and Get must not find this model there.
        document.RemoveObject(Get(Upper + 1));
    }
}

TEST_F(UpkeepJobsTest, FormMakesASolidOfEachScanWithPoints)
{
    PickFormPoints(*pUpper);
    PickFormPoints(*pLower);
    const Snapshot before(document);
    GeometryJobForm job(&document);
    job.Run(&progress, L"");
    EXPECT_TRUE(job.IsSucceeded());
    for (const int nType : {Upper, Lower}) {
        EXPECT_TRUE(ExamineObject(nType).IsSolid()) << ExamineObject(nType);
        // The points are used up by the forming, so a second run would find no scan to form.
        EXPECT_TRUE(Get(nType)->parameters.objectPoints.empty());
    }
    // The job ends with the lower jaw, and the last model made is the one that stays selected.
    EXPECT_EQ(document.GetSelectedObject(), Get(Lower));
    // Each scan gets a step of its own. The first undo brings back the lower scan with its three
    // points while the upper one stays formed, and the second restores the rest.
    EXPECT_EQ(CountUndoSteps(), 2);
    History::HistoryStack::Instance()->Undo();
    EXPECT_EQ(Get(Lower), pLower);
    EXPECT_EQ(pLower->parameters.objectPoints.size(), 3u);
    EXPECT_NE(Get(Upper), pUpper);
    History::HistoryStack::Instance()->Undo();
    EXPECT_TRUE(Snapshot(document) == before);
}

TEST_F(UpkeepJobsTest, FormLeavesWhatItCannotExtrude)
{
    GeometryObject* pBall = AddObject(Fixtures::Sphere({0, 0, 0}, 5, 1000), Upper + 1);
    // The ball has the number of points that forming asks for, but it is closed and has no border
    // to extrude. The lower scan has proper points, but bMandible leaves it out, so nothing is
    // left that could succeed.
    pBall->parameters.objectPoints.resize(3);
    PickFormPoints(*pLower);
    bMandible = false;
    const Snapshot before(document);
    GeometryJobForm job(&document);
    job.Run(&progress, L"");
    EXPECT_FALSE(job.IsSucceeded());
    EXPECT_TRUE(Snapshot(document) == before);
    EXPECT_EQ(pBall->parameters.objectPoints.size(), 3u);
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
}

/// The text of the message that waits for nobody, which goes.
QString TakeNote()
{
    for (QWidget* pWidget : QApplication::topLevelWidgets()) {
        // Other windows of the application, and boxes that are already hidden, are passed over.
        const auto* pBox = qobject_cast<QMessageBox*>(pWidget);
        if (!pBox || !pBox->isVisible())
            continue;
        // The text is read before closing, because a message box may be set to delete itself when
        // it closes.
        const QString text = pBox->text();
        pWidget->close();
        return text;
    }
    return {};
}

TEST_F(UpkeepJobsTest, RemoveSmallObjectsKeepsWhatIsSmallAsAWhole)
{
    // This whole object is far below the limit of 10000 triangles used later. The limit is meant
    // for loose parts of an object, so the tooth has to stay.
    GeometryObject* pTooth = AddObject(Fixtures::Sphere({0, 0, 50}, 5, 500), 0x0B00);
    GeometryObject* pDusty = AddObject(
        Fixtures::Join(Fixtures::Sphere({0, 0, 0}, 5, 12000), Fixtures::Box({9, 9, 9}, {10, 10, 10})),
        Upper + 1);
    pDusty->parameters.name = L"Dusty";
    document.SortGeometryObjects();
    const Snapshot before(document);
    const uint32_t nFaces = pDusty->GetFaceCount();

    EXPECT_TRUE(document.RemoveSmallObjects(10000));
    // The box beside the ball has twelve triangles, two for each side, and goes. The ball with its
    // 12000 is above the limit.
    EXPECT_EQ(TakeNote(), "Removed 12 triangles");
    EXPECT_EQ(Get(Upper + 1)->GetFaceCount(), nFaces - 12);
    EXPECT_EQ(Get(Upper + 1)->parameters.name, L"Dusty");
    EXPECT_EQ(Get(0x0B00), pTooth);
    EXPECT_EQ(Get(Upper), pUpper);
    CheckOneStepBackTo(before);

    // Nothing is left to remove, so the second run succeeds without adding a step. That also needs
    // CheckOneStepBackTo to have redone the removal, or the twelve triangles would be counted
    // again.
    EXPECT_TRUE(document.RemoveSmallObjects(10000));
    EXPECT_EQ(CountUndoSteps(), 1);
    EXPECT_EQ(TakeNote(), "Removed 0 triangles");
}

TEST_F(JobTest, TeethThatAreLooseAreKeptAndTold)
{
    // A saw has parted the last molar from the others, as in a plaster model with removable dies.
    const Fixtures::Surface jaw = Fixtures::GeneratedTeeth(24000).upper.surface;
    Fixtures::Surface sawn{jaw.points, {}};
    // Drops the faces that begin between 11 and 13 in y on the side of positive x. This leaves a
    // gap about 2 wide behind which the last molar stands alone.
    std::ranges::copy_if(jaw.faces, std::back_inserter(sawn.faces), [&jaw](const auto& face) {
        const Math::Point& p = jaw.points[face[0]];
        return p.x < 0 || p.y < 11 || p.y > 13;
    });
    GeometryObject* pJaw = AddObject(sawn, Upper);
    ASSERT_GT(ExamineObject(Upper).nParts, 1);
    // The parted molar has fewer triangles than the limit, but it is kept because it is a tooth.
    EXPECT_TRUE(document.RemoveSmallObjects(10000));
    EXPECT_EQ(TakeNote(), "Removed 0 triangles");
    EXPECT_EQ(document.vObjects.front(), pJaw);

    PickFormPoints(*pJaw);
    GeometryJobForm job(&document);
    job.Run(&progress, L"");
    EXPECT_FALSE(job.IsSucceeded());
    EXPECT_THAT(QString::fromStdWString(job.GetFailure()).toStdString(),
                testing::HasSubstr("several pieces"));
    EXPECT_EQ(document.vObjects.front(), pJaw);

    Math::Matrix lean;
    // The jaw now leans as well, yet the loose pieces have to be told, since a stance that is
    // judged by them can't be relied on.
    lean.RotateX(25);
    pJaw->TransformMesh(lean);
    const GeometryObject* const scans[] = {pJaw};
    EXPECT_THAT(DescribeWrongScans(scans).toStdString(), testing::HasSubstr("several pieces"))
        << "who turns the jaw after its loose teeth turns it wrongly";
}

TEST_F(JobTest, ARidgeThatAGapPartsFromTheTeethIsKeptAndTold)
{
    // It has healed where the molars were, and is smooth and round.
    constexpr float FirstLost = 0, Gum = -8, Height = 1;
    Fixtures::Surface jaw = Fixtures::GeneratedTeeth(24000).lower.surface;
    // Presses what rises above the gum at -8 into a ridge that is at most 1 high. A point at -7
    // comes to about -7.37 and one at 0 to almost -7, while points at the gum stay where they are,
    // so there is no step.
    for (Math::Point& p : jaw.points)
        p.z = p.y > FirstLost && p.z > Gum ? Gum + Height * (1 - std::exp((Gum - p.z) / Height)) : p.z;
    // A gap of about 2 across the healed ridge on one side. The part behind it holds no teeth any
    // more.
    std::erase_if(jaw.faces, [&jaw](const auto& face) {
        const Math::Point& p = jaw.points[face[0]];
        return p.x > 0 && p.y > 3 && p.y < 5;
    });
    GeometryObject* pJaw = AddObject(jaw, Lower);
    ASSERT_GT(ExamineObject(Lower).nParts, 1);
    EXPECT_TRUE(document.RemoveSmallObjects(10000));
    EXPECT_EQ(TakeNote(), "Removed 0 triangles");
    EXPECT_TRUE(HasLooseTeeth(*pJaw));
}

TEST_F(JobTest, TheGapAroundALooseToothIsNotFilled)
{
    // Once with the gap as LoosenTooth makes it and once widened by 4, since neither size may be
    // taken for a small hole.
    for (const float fWider : {0.0f, 4.0f}) {
        SCOPED_TRACE(fWider);
        document.ClearContent();
        Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
        Fixtures::LoosenTooth(jaw, 12, fWider);
        GeometryObject* pJaw = AddObject(jaw.surface, Upper);
        EXPECT_TRUE(document.RemoveSmallObjects(10000));
        EXPECT_EQ(TakeNote(), "Removed 0 triangles");
        GJ_FillSmallHolles(&document).Run(&progress, L"");
        // The same pointer after both steps shows that the loose tooth was neither removed nor
        // joined to the jaw by a filled gap.
        EXPECT_EQ(document.vObjects.front(), pJaw);
        EXPECT_TRUE(HasLooseTeeth(*pJaw));
    }
}

TEST_F(JobTest, AScanBodyWhoseFootWasNotScannedIsKeptAndTold)
{
    const Fixtures::Surface jaw = Fixtures::Sphere({}, 25, 12000);
    for (const auto& [fGap, bStands] : {std::pair(0.7f, true), {5.0f, false}}) {
        document.ClearContent();
        // The ball that serves as jaw has a radius of 25, so this puts the open end of the body
        // 0.7 or 5 below its lowest point.
        const float fFoot = -25 - fGap;
        Fixtures::Surface body = Fixtures::Sphere({0, 0, fFoot}, 2.5f, 500);
        // Leaves the half that points away from the jaw. The body is thus an open bowl whose rim
        // faces the jaw without touching it.
        std::erase_if(body.faces, [&](const auto& face) { return body.points[face[0]].z > fFoot; });
        GeometryObject* pJaw = AddObject(Fixtures::Join(jaw, body), Upper);
        EXPECT_EQ(HasLooseTeeth(*pJaw), bStands);
        EXPECT_TRUE(document.RemoveSmallObjects(10000));
        // At a gap of 0.7 the body counts as standing on the jaw and nothing goes. At 5 it is a
        // stray part and goes with all its triangles.
        EXPECT_EQ(TakeNote(), QString("Removed %1 triangles").arg(bStands ? 0 : body.faces.size()));
    }
}

TEST_F(JobTest, APalateThatASlitPartsFromItsTeethIsJoined)
{
    constexpr float Top = 12;
    const Fixtures::Surface jaw = Fixtures::GeneratedTeeth().upper.surface;
    const Math::Vector toRoots(0, 0, 1);
    // The hull of the biting cusps, seen along the way to the roots, tells which points lie within
    // the arch.
    const ArchHull hull(FindBitingCusps(MakeObject(jaw)->GetRelief().cusps, toRoots), toRoots);
    // How far a point within the arch lies above z of 12. Points outside the arch give 0, so
    // neither of the cuts below takes them for palate.
    const auto getDepth = [&](int v) { return hull.Contains(jaw.points[v]) ? jaw.points[v].z - Top : 0; };
    // Up the palate, which makes it wider.
    for (const float fSlit : {0.5f, 3.0f}) {
        document.ClearContent();
        Fixtures::Surface rest = jaw, palate = jaw;
        // The rest loses a face as soon as one corner is above 12, and the palate keeps a face
        // only if all its corners are at least fSlit above it. Faces in between are in neither,
        // which makes a slit of about 0.5 or 3.
        std::erase_if(rest.faces, [&](const auto& face) {
            return std::ranges::any_of(face, [&](int v) { return getDepth(v) > 0; });
        });
        std::erase_if(palate.faces, [&](const auto& face) {
            return std::ranges::any_of(face, [&](int v) { return getDepth(v) < fSlit; });
        });
        const GeometryObject* pJaw = AddObject(Fixtures::Join(rest, palate), Upper);
        ASSERT_EQ(ExamineObject(Upper).nParts, 2);
        EXPECT_FALSE(HasLooseTeeth(*pJaw));
        EXPECT_TRUE(document.RemoveSmallObjects(10000));
        EXPECT_EQ(TakeNote(), "Removed 0 triangles");
        GJ_FillSmallHolles(&document).Run(&progress, L"");
        const Fixtures::SurfaceFacts facts = ExamineObject(Upper);
        // One part shows that the slit was bridged, and the checks after it that the bridge fits
        // the winding of both sides.
        EXPECT_EQ(facts.nParts, 1);
        EXPECT_TRUE(facts.IsManifold());
        EXPECT_EQ(facts.nFlippedEdges, 0);
    }
}

TEST_F(JobTest, ARetainerThatWasSavedWithItsJawIsNoTooth)
{
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth(24000).upper;
    const auto load = [&](const Fixtures::Surface& solid) {
        document.ClearContent();
        AddObject(Fixtures::Join(jaw.surface, solid), Upper);
    };
    Fixtures::Surface retainer = Fixtures::Sphere({0, -10.5f, 5.5f}, 1.5f, 500);
    // One of its ends reaches up to the tips.
    for (Math::Point& p : retainer.points) {
        // Stretches the ball with its radius of 1.5 into a bar from -12 to 12. The next line uses
        // the stretched x: beyond 10.5 the bar bends down, by up to (12 - 10.5) * 4 = 6, so that
        // this end comes down to about -0.5.
        p.x *= 8;
        p.z -= std::max(0.0f, p.x - 10.5f) * 4;
    }
    load(retainer);
    EXPECT_TRUE(document.RemoveSmallObjects(10000));
    EXPECT_EQ(TakeNote(), QString("Removed %1 triangles").arg(retainer.faces.size()));
    // The retainer was removed above, so it is loaded again: the holder has to be made without
    // faults while the bar is still there.
    load(retainer);
    document.GetHolder().CalculaterHolderClipPlanes();
    GeometryJobHolder holder(&document, HolderSteps::All());
    holder.Run(&progress, L"");
    EXPECT_TRUE(holder.IsSucceeded());
    EXPECT_EQ(holder.GetFaults(), QStringList());
    // A tooth may be a solid of its own as well, and has to be told.
    const size_t nFace = std::ranges::find(jaw.labels, 11) - jaw.labels.begin();
    const Math::Point tooth = jaw.surface.points[jaw.surface.faces[nFace][0]];
    // A ball from 0 to 9 in z at the place of the incisor. It has as many triangles as the
    // retainer, so its size can't be what saves it.
    load(Fixtures::Sphere({tooth.x, tooth.y, 4.5f}, 4.5f, 500));
    EXPECT_TRUE(document.RemoveSmallObjects(10000));
    EXPECT_EQ(TakeNote(), "Removed 0 triangles");
}

TEST_F(JobTest, AFinishedModelThatLacksTrianglesIsClosedAgain)
{
    Fixtures::Surface model = Fixtures::JawModel(6000, false);
    // The list is made before anything is erased. With n faces the last index is n - 3, and after
    // two erasures n - 2 faces are left, so it names the very last one.
    for (const size_t nFace : {size_t{40}, size_t{900}, model.faces.size() - 3})
        model.faces.erase(model.faces.begin() + static_cast<std::ptrdiff_t>(nFace));
    AddObject(model, Lower);
    GJ_FillSmallHolles(&document).Run(&progress, L"");
    EXPECT_TRUE(ExamineObject(Lower).IsClosed());
}

TEST_F(JobTest, AFrayedHoleInAClosedModelIsClosed)
{
    Fixtures::Surface model = Fixtures::Sphere({}, 25, 20000);
    // Some of its triangles are left, and hang in it.
    std::mt19937 random;
    // Within 5 of the point at x of 25 about four of five faces go. The generator has its default
    // seed, so the hole is frayed in the same way in each run.
    std::erase_if(model.faces, [&](const auto& face) {
        return model.points[face[0]].Distance({25, 0, 0}) < 5 && random() % 5 != 0;
    });
    AddObject(model, Lower);
    GJ_FillSmallHolles(&document).Run(&progress, L"");
    EXPECT_TRUE(ExamineObject(Lower).IsSolid()) << ExamineObject(Lower);
}

TEST_F(JobTest, PlasterWithoutAFlatFloorLosesWhatItStandsOn)
{
    struct {
        const char* pForm;
        // Whether the floor is good enough to stay when a new base is asked for.
        bool bKept;
    } const cases[] = {{"trimmed", true},
                       {"trimmed,plate", true},
                       {"round,step=2,rounded=1.5", true},
                       {"round,open", false},
                       {"trimmed,pins", false},
                       {"trimmed,plate,screw", false},
                       {"round,step,base=18,tilt=3", false}};
    for (const auto& [pForm, bKept] : cases) {
        SCOPED_TRACE(pForm);
        Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
        // Taken before the casting adds plaster, so it is the far edge of the gum itself.
        const float fGum = std::ranges::max(jaw.surface.points, {}, &Math::Point::z).z;
        Fixtures::CastInPlaster(jaw, QString(pForm).split(',') << "triangles=1");
        document.ClearContent();
        GeometryObject* pJaw = AddObject(jaw.surface, Upper);
        GJ_FillSmallHolles(&document).Run(&progress, L"");
        // The walls and the floor of the plaster must survive the filling, whatever the form.
        EXPECT_EQ(document.vObjects.front()->boundBox.ptMax.z, pJaw->boundBox.ptMax.z) << "walls are no hole";
        GeometryJobOpening(&document, true).Run(&progress, L"");
        const GeometryObject& result = *document.vObjects.front();
        // The model has to be closed either way. With a good floor it keeps its full height,
        // otherwise the new base has to lie less than 5 beyond the gum, which means that the pins,
        // the screw or the slanted floor are gone.
        EXPECT_TRUE(ExamineObject(Upper).IsClosed());
        if (bKept)
            EXPECT_EQ(result.boundBox.ptMax.z, pJaw->boundBox.ptMax.z);
        else
            EXPECT_LT(result.boundBox.ptMax.z, fGum + 5);
    }
}

TEST_F(JobTest, AWideSocleStaysWholeWhenItsFloorIsLevelled)
{
    for (const char* form : {"round,step,tilt=3", "trimmed,step=8,tilt=-5"}) {
        SCOPED_TRACE(form);
        Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
        Fixtures::CastInPlaster(jaw, QString(form).split(',') << "triangles=1");
        document.ClearContent();
        // The box is copied, as the job may put another object in place of this one.
        const Math::BoundingBox before = AddObject(jaw.surface, Lower)->boundBox;
        GeometryJobOpening(&document, true).Run(&progress, L"");
        const GeometryObject& result = *document.vObjects.front();
        EXPECT_TRUE(ExamineObject(Lower).IsSolid()) << ExamineObject(Lower);
        Math::BoundingBox floor;
        // The box of the floor begins at the origin, so it fits only if the floor surrounds that
        // point in x and y.
        floor.Set({0, 0, result.boundBox.ptMin.z});
        // Only vertices within 0.01 of the lowest level count as floor. Its extent has to match
        // that of the whole model before, or the wide step at the bottom was cut away with the
        // slant.
        for (const Vertex& vertex : result.vecVertices) {
            if (vertex.ptPosition.z < result.boundBox.ptMin.z + 0.01f)
                floor.Extend(vertex.ptPosition);
        }
        EXPECT_NEAR(floor.ptMin.x, before.ptMin.x, 0.5f);
        EXPECT_NEAR(floor.ptMax.x, before.ptMax.x, 0.5f);
        EXPECT_NEAR(floor.ptMin.y, before.ptMin.y, 0.5f);
        EXPECT_NEAR(floor.ptMax.y, before.ptMax.y, 0.5f);
    }
}

TEST_F(JobTest, PlasterThatWasScannedOpenBelowKeepsTheLedgeAroundItsGum)
{
    for (const auto& [form, nType] : {std::pair("trimmed", Upper), std::pair("horseshoe", Lower)}) {
        SCOPED_TRACE(form);
        Fixtures::LabelledJaw jaw =
            nType == Upper ? Fixtures::GeneratedTeeth().upper : Fixtures::GeneratedTeeth().lower;
        Fixtures::CastInPlaster(jaw, {form, "open", "triangles=1"});
        document.ClearContent();
        PickFormPoints(*AddObject(jaw.surface, nType));
        // No new base is asked for, but plaster that is open below has to be closed all the same.
        GeometryJobOpening(&document, false).Run(&progress, L"");
        EXPECT_TRUE(ExamineObject(nType).IsSolid()) << ExamineObject(nType);
        const GeometryObject& model = *document.vObjects.front();
        EXPECT_FALSE(IsOpenScan(model)) << "it needs no form";
        EXPECT_TRUE(FindScan(model).pScan) << "what that lacks of its teeth is told";
        std::vector<Math::Point> places;
        for (const Vertex& vertex : model.vecVertices)
            places.push_back(vertex.ptPosition);
        // FindNearest gives an index into places, so that list must not change while the cells are
        // in use.
        const Mesh::VertexCells cells(places);
        // A face is lost if no vertex of the result lies within 1 of its first corner. What lies
        // within 1 of the top or bottom level of the model is left out. The distance is to
        // vertices and not to the surface, so a large flat triangle could seem a loss.
        const auto isLost = [&](const std::array<int, 3>& face) {
            const Math::Point& p = jaw.surface.points[face[0]];
            return p.z > model.boundBox.ptMin.z + 1 && p.z < model.boundBox.ptMax.z - 1 &&
                   places[cells.FindNearest(p)].Distance(p) > 1;
        };
        EXPECT_EQ(std::ranges::count_if(jaw.surface.faces, isLost), 0);
    }
}

TEST_F(JobTest, PlasterGoesWithoutTheBackOfALastMolarThatItWasTrimmedTo)
{
    Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("001_upper");
    if (jaw.surface.faces.empty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    Fixtures::CastInPlaster(jaw, {"open", "tight", "wavy"});
    AddObject(jaw.surface, Upper);
    GeometryJobOpening(&document, false).Run(&progress, L"");
    constexpr float Moved = 1;
    std::vector<Math::Point> places;
    for (const Vertex& vertex : document.vObjects.front()->vecVertices)
        places.push_back(vertex.ptPosition);
    const Mesh::VertexCells cells(places);
    int nLost = 0;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const Math::Point& p = jaw.surface.points[jaw.surface.faces[f][0]];
        // Only labelled faces count, so plaster and gum may go, but no face of a tooth may end up
        // more than 1 away from the result.
        nLost += jaw.labels[f] != 0 && places[cells.FindNearest(p)].Distance(p) > Moved;
    }
    EXPECT_EQ(nLost, 0);
}

TEST_F(JobTest, TeethStayWholeWhenThePlasterCloseToThemGoes)
{
    const Fixtures::LabelledJaw scan = Fixtures::ScannedJaw("031_lower");
    if (scan.surface.faces.empty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    for (const char* form : {"open", "pins"}) {
        // A fresh copy for each form, because the casting changes the jaw that it is given.
        Fixtures::LabelledJaw jaw = scan;
        Fixtures::CastInPlaster(jaw, {"horseshoe", form});
        document.ClearContent();
        AddObject(jaw.surface, Lower);
        GeometryJobOpening(&document, true).Run(&progress, L"");
        EXPECT_EQ(DescribeHolesInTeeth(*document.vObjects.front()).join("").toStdString(), "") << form;
    }
}

TEST_F(UpkeepJobsTest, HolesOfTheSelectedObject)
{
    document.UnselectObject();
    // Without a selected object there is nothing to search, and the call has to say so instead of
    // failing.
    EXPECT_FALSE(document.SearchHolesOfSelectedObject(true));
    const int nBorder = ExamineObject(Lower).nBorderEdges;
    Pierce(*pLower);
    document.SelectGeometryObject(Lower);
    EXPECT_TRUE(document.SearchHolesOfSelectedObject(true));
    // One hole, although the scan is open: the outer border isn't counted among the holes.
    EXPECT_EQ(pLower->holes.size(), 1u);
    document.FillAllHoles();
    EXPECT_EQ(ExamineObject(Lower).nBorderEdges, nBorder);
}

TEST_F(UpkeepJobsTest, ContourSelectTakesTheJawsItIsGiven)
{
    for (GeometryObject* pScan : {pUpper, pLower}) {
        PickFormPoints(*pScan);
        const Math::Point teeth = pScan->parameters.objectPoints[2].ptPosition;
        // Four points at a distance of 2 around the third picked point, which make a small diamond
        // on the teeth.
        for (const Math::Vector& way : {Math::Vector(-2, 0, 0), {0, -2, 0}, {2, 0, 0}, {0, 2, 0}})
            pScan->parameters.contourPoints.push_back({teeth + way, 0, 0});
        pScan->parameters.contourClosed = true;
        // An old mark on both scans shows who was touched: a jaw that isn't given to the job has
        // to keep it.
        pScan->SetFacesMarked(std::vector<uint32_t>{1}, true);
    }
    GJ_ContourSelect(&document, false, true).Run(&progress, L"");
    EXPECT_EQ(pUpper->GetMarkedFaces().size(), 1u);
    const size_t nMarked = pLower->GetMarkedFaces().size();
    // The contour is small, so more than half of the faces means that the larger side of it gets
    // marked. Fewer than all shows that the contour did part the surface.
    EXPECT_GT(nMarked, pLower->GetFaceCount() / 2);
    EXPECT_LT(nMarked, pLower->GetFaceCount());

    // An open contour encloses nothing. The lower jaw loses its marks and gets no new ones, while
    // the upper one, still closed, is selected in the same run.
    pLower->parameters.contourClosed = false;
    GJ_ContourSelect(&document, true, true).Run(&progress, L"");
    EXPECT_TRUE(pLower->GetMarkedFaces().empty());
    EXPECT_GT(pUpper->GetMarkedFaces().size(), pUpper->GetFaceCount() / 2);
}

} // namespace
} // namespace Kiru::Geometry
