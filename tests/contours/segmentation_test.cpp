/*
 * Cuts teeth out of jaws along their contours, closes them with cones and checks the teeth and
 * gums that result as solids. Most of it goes through one fixture: jaws are outlined, what the cut
 * will take is noted, the segmentation runs, and then volumes, crossings, sockets and unchanged
 * gum are measured. The order matters, because a finished segmentation empties the contours and
 * puts teeth and gums in the place of the jaws. Other tests call single parts such as the cone,
 * the gum's back or the sockets with small surfaces made for one difficulty. Tests on sample jaws
 * skip themselves where the data isn't there.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/contours/jobs/geometryjobsegmentation.h"
#include "kiru/contours/markedteeth.h"
#include "kiru/contours/solids/cone.h"
#include "kiru/contours/solids/cutborder.h"
#include "kiru/contours/solids/gingiva.h"
#include "kiru/contours/solids/gumback.h"
#include "kiru/contours/solids/sockets.h"
#include "kiru/contours/solids/toothsolids.h"
#include "kiru/contours/workmeshrepair.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/math/transforms.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/facesearch.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/surface/plasteredge.h"
#include "kiru/surface/repair/unfoldsolid.h"
#include "kiru/utils/palette.h"
#include "tests/contours/contourtest.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/solidprobes.h"
#include "tests/support/objects.h"

#include <gmock/gmock.h>

#include <algorithm>
#include <cmath>
#include <map>
#include <numeric>
#include <random>
#include <set>

namespace Kiru::Contours
{
namespace
{

using namespace Fixtures;
using Geometry::GeometryJobContour;
using Geometry::GeometryObject;
using testing::HasSubstr;

/// Of the crown as it was labelled, on its cone and with nothing else done to it.
double GetPlainVolume(const LabelledJaw& jaw, OutlinedTooth tooth)
{
    // Labels are FDI numbers, whereas an outlined tooth carries an index, so the index has to be
    // converted first.
    const Geometry::MeshArrays crown =
        ToArrays(GetLabelledFaces(jaw, static_cast<int>(GetFdiNumber(tooth.nIndex))));
    WorkMesh mesh(crown.vertices, crown.faces);
    // One point on the gum line is enough as a contour here: it only has to tell the cut border
    // from other borders of the crown.
    tooth.contour = {(*tooth.points.measurement)[2]};
    MergeToothAndCone(mesh, KeepOnlyCutBorder(mesh, tooth.contour), tooth, 3);
    // Volumes of closed surfaces come out negative in these tests, so the sign is turned to get a
    // size.
    return -GetVolume(mesh);
}

/// The rim of the plate rises on one side and leans over it, as the cheek does in a scan.
LabelledJaw CrownBesideFlap()
{
    LabelledJaw jaw = CrownOnPlate(46);
    for (Math::Point& p : jaw.surface.points) {
        // Beyond y = 6 the plate is folded up, and its distance from the fold becomes its height.
        // A point at y = 6.5 goes to y = 6.21, z = 0.5, and one at y = 16 to y = 5.7, z = 10. From
        // a height of 6.25 on, the wall therefore leans back over the plate.
        if (const float fBeyond = p.y - 6; fBeyond > 0)
            p = {p.x, 6 + std::min(fBeyond, 1.0f) * 0.5f - 0.08f * fBeyond, fBeyond};
    }
    return jaw;
}

/// It stands far above the molars of one side, and has grown to the border of the gum there.
void AddCheek(LabelledJaw& jaw)
{
    constexpr float Side = 30, Row = 3;
    constexpr int Rows = 8;
    // Taken before anything is added, so the edges of the cheek itself aren't extended.
    const auto edges = ToMesh(jaw.surface).GetBorderEdges();
    std::map<int, int> columns;
    const auto getColumn = [&](int v) {
        // One column of points for each border vertex, under the index of its first new point.
        // Edges that meet share the column, which joins their strips without a gap; asking a
        // second time adds nothing.
        const auto [column, bNew] = columns.try_emplace(v, static_cast<int>(jaw.surface.points.size()));
        // A copy, because the points added below can move the array in memory.
        const Math::Point foot = jaw.surface.points[v];
        // Eight rows of 3 make a cheek 24 high. In an upper jaw it goes down, the way its crowns
        // point.
        for (int i = 1; i <= Rows && bNew; ++i)
            jaw.surface.points.push_back(foot + Math::Vector(0, 0, (jaw.bUpper ? -Row : Row) * i));
        return column->second;
    };
    for (const Mesh::BorderEdge& edge : edges) {
        int a = edge.nFrom, b = edge.nTo;
        if (jaw.surface.points[a].x < Side || jaw.surface.points[b].x < Side)
            continue;
        const int nFrom = getColumn(a), nTo = getColumn(b);
        for (int i = 0; i < Rows; ++i) {
            // Two triangles for each row. They run along the lower edge from b to a, against the
            // border edge, so that the new faces look to the same side as the faces they join.
            jaw.surface.faces.insert(jaw.surface.faces.end(), {{b, a, nFrom + i}, {b, nFrom + i, nTo + i}});
            a = nFrom + i;
            b = nTo + i;
        }
    }
    // The added faces get label 0, which is gum.
    jaw.labels.resize(jaw.surface.faces.size());
}

/// What was scanned beside the gum folds over at its end.
void FoldBorder(LabelledJaw& jaw)
{
    constexpr float Farthest = 5;
    std::mt19937 random(1);
    // A fixed seed, so that a failure can be repeated.
    std::uniform_real_distribution<float> way(-Farthest, Farthest);
    // A set, so that each border vertex is moved once, and in the order of the indices.
    std::set<int> border;
    for (const Mesh::BorderEdge& edge : ToMesh(jaw.surface).GetBorderEdges())
        border.insert(edge.nFrom);
    for (const int v : border)
        jaw.surface.points[v] += Math::Vector(way(random), way(random), way(random));
}

// Outline comes first, then Segment or Run, and the Expect methods last, because those look for
// teeth and gums that exist only after the cut. GetCutFaces and GetFlaps are the exception: they
// read the whole jaw and must be called before it.
class SegmentationTest : public ContourTest
{
protected:
    /// Returns what the user is told.
    std::string Segment(bool bSucceeds = true)
    {
        // Success and message are separate: a run that frees some teeth succeeds and still names
        // those that failed. An empty text therefore says more than the result alone.
        std::wstring message;
        EXPECT_EQ(contours.SegmentTeeth(message), bSucceeds);
        return QString::fromStdWString(message).toStdString();
    }

    // The gum must exist, since the object is used without a check. Call it only after a
    // segmentation that has made one.
    Surface GetGum(bool bUpper) const
    {
        return GetSurface(*document.GetGeometryObjectOfType(GetGingivaCode(bUpper)));
    }

    /// Of the usual 100 to 800 cubic millimetres, or as far beyond as a tooth's own crown and cone are: a
    /// large molar, or a tooth that is just coming through.
    enum Sizes { Usual, AsTheyGrew };

    // Checks each marked tooth by itself and against the one before it in the list, and the gum at
    // the end.
    void ExpectSolids(const LabelledJaw& jaw, Sizes sizes = Usual) const
    {
        Surface previous;
        for (const OutlinedTooth& marked : GetMarkedTeeth(jaw)) {
            const auto nNumber = static_cast<int>(GetFdiNumber(marked.nIndex));
            SCOPED_TRACE(nNumber);
            ASSERT_TRUE(FindTooth(nNumber));
            const Surface tooth = GetSurface(*FindTooth(nNumber));
            const SurfaceFacts facts = Examine(tooth);
            EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
            // With 400 the limits below are 100 and 800. A crown and cone of 60 lower the first
            // one to 48, and one of 1000 raises the second to 1060; the usual range is only ever
            // widened.
            const double fPlain = sizes == Usual ? 400 : GetPlainVolume(jaw, marked);
            EXPECT_GE(-facts.fVolume, std::min(100.0, 0.8 * fPlain));
            EXPECT_LE(-facts.fVolume, std::max(800.0, 1.06 * fPlain));
            EXPECT_EQ(CountCrossings(tooth), 0);
            // Both directions are needed, as either tooth can have the point that reaches into the
            // other. Up to 0.1 is allowed. The first tooth is compared with an empty surface.
            EXPECT_LE(std::max(GetDepthInside(tooth, previous), GetDepthInside(previous, tooth)), 0.1);
            previous = tooth;
        }
        const SurfaceFacts gum = Examine(GetGum(jaw.bUpper));
        EXPECT_TRUE(gum.IsSolid() && gum.nParts == 1) << gum;
    }

    /// What aligners and transfer trays will do with them.
    void ExpectBooleansToWork(const LabelledJaw& jaw) const
    {
        const std::vector<Fixtures::ToothPoints> teeth = GetToothPoints(jaw);
        const Surface gum = GetGum(jaw.bUpper);
        const double fGum = Examine(gum).fVolume;
        for (size_t i = 0; i < teeth.size(); ++i) {
            SCOPED_TRACE(teeth[i].nNumber);
            Surface tooth = GetSurface(*FindTooth(teeth[i].nNumber));
            const SurfaceFacts united = ExamineBoolean(gum, tooth, true);
            EXPECT_TRUE(united.IsSolid()) << united;
            // Its cone is in the gum.
            EXPECT_LT(fGum - united.fVolume, -0.9 * Examine(tooth).fVolume);
            // The tooth before, or the second one for the first. The jaw must have two teeth at
            // least.
            const Fixtures::ToothPoints& neighbour = teeth[i > 0 ? i - 1 : 1];
            // Moved by 1 towards its neighbour, so that the second boolean gets bodies pressed
            // against each other and not merely two that stand apart.
            for (Math::Point& p : tooth.points)
                p += GetUnit(neighbour.centre - teeth[i].centre);
            EXPECT_TRUE(ExamineBoolean(GetSurface(*FindTooth(neighbour.nNumber)), tooth, false).IsSolid());
        }
    }

    /// Before the cut.
    std::vector<uint32_t> GetCutFaces(bool bUpper) const
    {
        // Face numbers of the whole jaw, gathered from the regions of its teeth. A face in two
        // regions would be listed twice.
        std::vector<uint32_t> faces;
        for (const Region& region :
             SelectToothRegions(*contours.GetJawSurface(bUpper), contours.GetOutlinedTeeth(bUpper)))
            faces.insert(faces.end(), region.begin(), region.end());
        return faces;
    }

    // Flaps are dropped from the gum as well, so their faces have to be excused along with those
    // of the crowns.
    std::vector<uint32_t> GetFlaps(bool bUpper) const
    {
        const GeometryObject& jaw = *contours.FindJaw(bUpper);
        return Geometry::FindFacesOfFlaps(jaw.vecVertices, jaw.vecFaces, jaw.GetRelief(), bUpper);
    }

    /// Where a crown stood, the gum is about as high as its gum line on the whole, or somewhat lower.
    void ExpectSockets(const std::vector<OutlinedTooth>& teeth, bool bUpper) const
    {
        const Surface gum = GetGum(bUpper);
        // Points towards the crown: up in a lower jaw and down in an upper one.
        const VectorD way(0, 0, bUpper ? -5 : 5);
        for (const OutlinedTooth& tooth : teeth) {
            const PointD middle = GetCentroid(tooth.contour);
            // Goes from 5 above the middle of the contour to 5 below it until it meets the gum,
            // and takes off the 5 above. A free way of 7 is a socket 2 deep and passes; one of 3.9
            // means gum 1.1 above the line and fails.
            const double fDepth = GetFreeWay(gum, middle + way, middle - way) - way.Length();
            EXPECT_TRUE(fDepth > -1 && fDepth < 3.5) << GetFdiNumber(tooth.nIndex) << ": " << fDepth;
        }
    }

    void SegmentAndCheck(const Dentition& teeth, Sizes sizes = Usual)
    {
        Outline(teeth);
        // Indexed by bUpper, so the lower jaw comes first. The same order holds for the outlined
        // teeth.
        std::vector<uint32_t> cut[] = {GetCutFaces(false), GetCutFaces(true)};
        for (const LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            if (!pJaw->IsEmpty())
                std::ranges::copy(GetFlaps(pJaw->bUpper), std::back_inserter(cut[pJaw->bUpper]));
        }
        // Kept now, because the contours are gone once the segmentation has finished.
        const std::vector<OutlinedTooth> outlined[] = {contours.GetOutlinedTeeth(false),
                                                       contours.GetOutlinedTeeth(true)};
        EXPECT_EQ(Segment(), "");
        for (const LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            ExpectSolids(*pJaw, sizes);
            ExpectSockets(outlined[pJaw->bUpper], pJaw->bUpper);
            // Away from the faces that were cut out, the gum must still be the scan.
            EXPECT_EQ(CountChangedGumFaces(*pJaw, cut[pJaw->bUpper], GetGum(pJaw->bUpper), 3), 0);
        }
    }

    // Runs the contour job itself with chosen steps, where Segment takes the whole way. pFailed
    // receives tooth indices and not FDI numbers.
    bool Run(const Geometry::ContourSteps& steps, std::vector<uint32_t>* pFailed = nullptr)
    {
        GeometryJobContour job(&document);
        job.SetParameters(steps, nullptr, true);
        job.Run(nullptr, L"");
        if (pFailed)
            *pFailed = job.aFailedTeeth;
        return job.IsSucceeded();
    }
};

TEST_F(SegmentationTest, GeneratedTeethBecomeSolids)
{
    const Dentition teeth = GeneratedTeeth();
    SegmentAndCheck(teeth);
    ExpectBooleansToWork(teeth.lower);
}

TEST_F(SegmentationTest, TheTeethOfDenseJawsBecomeSolids)
{
    const Dentition teeth = RealTeeth();
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample data";
    SegmentAndCheck(teeth);
    double fSum = 0;
    for (const LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        // A skin behind the gum would graze the palate.
        EXPECT_EQ(CountCrossings(GetGum(pJaw->bUpper)), 0);
        ExpectBooleansToWork(*pJaw);
        for (const int nNumber : pJaw->GetToothNumbers())
            fSum += GetOverlap(*pJaw, nNumber, GetFacesNear(*pJaw, GetSurface(*FindTooth(nNumber)), 0.2));
    }
    // Divided by 30 and not by the number of terms, so a jaw with fewer teeth than expected lowers
    // the mean.
    EXPECT_GE(fSum / 30, 0.95);
}

TEST_F(SegmentationTest, TheTeethOfUntidyScansBecomeSolids)
{
    for (int nPatient = 0; nPatient < ScannedPatients; ++nPatient) {
        SCOPED_TRACE(nPatient);
        const Dentition teeth = ScannedTeeth(nPatient);
        if (teeth.IsEmpty())
            GTEST_SKIP() << "no sample data";
        // Scanned teeth may be larger or smaller than the usual range, so each is measured against
        // its own crown on a plain cone.
        SegmentAndCheck(teeth, AsTheyGrew);
        for (const LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            EXPECT_EQ(CountCrossings(GetGum(pJaw->bUpper)), 0);
            ExpectBooleansToWork(*pJaw);
        }
    }
}

TEST_F(SegmentationTest, ARaggedGumIsClosedHoweverItsTeethAreMarked)
{
    LabelledJaw jaw = ScannedJaw("022_lower");
    if (jaw.IsEmpty())
        GTEST_SKIP() << "no sample data";
    // A tilted jaw, so that nothing can rely on the scan lying square to the axes.
    const Math::Matrix turn = Math::RotateZFirst({8, -7, 15});
    for (Math::Point& p : jaw.surface.points)
        p = p * turn;
    // These marks send the wall of the gum through its border.
    AddMarkedJaws(document, {{}, jaw}, 0.5f, 3);
    Trace();
    EXPECT_EQ(Segment(), "");
    EXPECT_EQ(CountCrossings(GetGum(false)), 0);
}

TEST_F(SegmentationTest, TheGumHasNoCheek)
{
    Dentition teeth = GeneratedTeeth();
    AddCheek(teeth.lower);
    SegmentAndCheck(teeth);
    const auto getHighest = [](const Surface& surface) {
        return std::ranges::max(surface.points, {}, &Math::Point::z).z;
    };
    // The edge of it that lies at a tooth may stay.
    constexpr float Edge = 3;
    // Compared with a fresh jaw, since the one above has the cheek in it. The cheek is 24 high, so
    // a gum that had kept it would be far above this limit.
    EXPECT_LT(getHighest(GetGum(false)), getHighest(GeneratedTeeth().lower.surface) + Edge);
}

TEST_F(SegmentationTest, TheBackOfAGumPassesBehindAFlap)
{
    SegmentAndCheck({CrownOnPlate(16), CrownBesideFlap()});
    EXPECT_EQ(CountCrossings(GetGum(false)), 0);

    history.Undo();
    // The same jaw once more by way of the contour job's cut, which has to pass behind the flap as
    // well.
    ASSERT_TRUE(Run({.bClipTeeth = true}));
    EXPECT_TRUE(FindTooth(46) && Examine(GetGum(false)).IsSolid());
    EXPECT_EQ(CountCrossings(GetGum(false)), 0);
}

TEST(GumBackTest, TheFloorIsLevelHoweverItsWallLeans)
{
    const Surface scan = CrownOnPlate(46).surface;
    Mesh::Mesh mesh = ToMesh(scan);
    std::vector<int> ring(90);
    // The 90 points before the last one. With 1000 points, these would be the indices 909 to 998.
    std::iota(ring.begin(), ring.end(), static_cast<int>(scan.points.size()) - 1 - std::ssize(ring));
    // The wall goes along a leaning direction, while the floor has to stay square to the other
    // one, straight up.
    CloseGumBack(mesh, ring, {0.4, -0.2, 0.9}, {0, 0, 1}, true);

    const Surface gum = ToSurface(mesh);
    const SurfaceFacts facts = Examine(gum);
    EXPECT_TRUE(facts.IsSolid()) << facts;
    const float fLowest = std::ranges::min(gum.points, {}, &Math::Point::z).z;
    // Compared without a tolerance: a level floor has many points at exactly the lowest height, a
    // tilted one only a few.
    EXPECT_GE(std::ranges::count(gum.points, fLowest, &Math::Point::z), 60);
}

TEST(SocketsTest, TheGumBehindAToothThatStandsOutOfTheRowStaysFree)
{
    // The second has its neighbour behind it, and the third one beside it.
    constexpr float Radius = 3;
    // The row runs along x, and y grows towards its inner side. Tooth 12 stands 5.4 farther in
    // than 13, which puts it behind that tooth; 11 then lies beside it.
    const std::vector<std::pair<int, Math::Point>> places{
        {14, {10, 10, 0}},    {13, {15.5f, 10, 0}}, {12, {17, 15.4f, 0}}, {11, {22, 12.5f, 0}},
        {21, {27.5f, 10, 0}}, {22, {33, 10, 0}},    {23, {38.5f, 10, 0}}, {24, {44, 10, 0}}};
    Surface gum = FlatPlate(220, 100, 0.25f);
    const float fWhole = static_cast<float>(Examine(gum).fArea);
    std::vector<OutlinedTooth> teeth;
    std::vector<int> atCut;
    for (const auto& [nNumber, centre] : places) {
        OutlinedTooth& tooth = teeth.emplace_back();
        tooth.nIndex = GetToothIndex(nNumber);
        const Math::Vector out(0, -Radius, 0);
        // The inner mark of 13 is turned to the side, where the tooth behind it leaves room.
        const Math::Vector in = nNumber == 13 ? Math::Vector(3.5f, 0.5f, 0) : Math::Vector(0, Radius, 0);
        const Math::Vector side(Radius, 0, 0), up(0, 0, 5);
        tooth.points.bracket = {centre + out, centre + up, centre + in};
        tooth.points.measurement = {{{centre - side + up, 0, 0},
                                     {centre + side + up, 0, 0},
                                     {centre + out, 0, 0},
                                     {centre + in, 0, 0}}};
    }
    // Cuts a round hole of radius 3 at each place, judging a face by its first corner. The corners
    // of what is cut are collected on the way, repeated where faces share them; they tell
    // CloseSockets where the borders came from.
    std::erase_if(gum.faces, [&](const auto& face) {
        const bool bCut = std::ranges::any_of(
            places, [&](const auto& tooth) { return gum.points[face[0]].IsNear(tooth.second, Radius); });
        if (bCut)
            atCut.insert(atCut.end(), face.begin(), face.end());
        return bCut;
    });
    Mesh::Mesh mesh = ToMesh(gum);
    CloseSockets(mesh, atCut, teeth);
    // Filled sockets restore the area of the whole plate. If gum between or behind the teeth were
    // taken away, or covered a second time, the sum would be off by more than the 1% allowed.
    EXPECT_NEAR(Examine(mesh).fArea, fWhole, 0.01 * fWhole);
}

TEST(ToothSolidsTest, ACrownStaysWhole)
{
    // Each case bends the same crown, with the axis as the user would have marked it.
    const struct {
        const char* name;
        VectorD axis;
        std::function<void(Math::Point&)> change;
    } cases[] = {
        {"low, with a pit, and marked askew",
         {1, 0, 0.1},
         [](Math::Point& p) {
             const float fRadius = std::hypot(p.x - 20, p.y);
             // Flattens the crown and sinks a pit into it that is 6 deep in the middle and ends at
             // radius 3. A point at height 5 on the axis goes to 2 - 6 = -4, below the gum line.
             p.z = p.z * 0.4f - std::max(0.0f, 6 * (1 - fRadius * fRadius / 9));
         }},
        {"scanned through itself",
         {0, 0, 1},
         [](Math::Point& p) {
             if (const float fNear = 1 - p.Distance({24, 0, 3}) / 3; fNear > 0)
                 p += Math::Vector(-2, 0, -9) * fNear;
         }},
        {"with an edge so thin that its back was scanned before its front",
         {0, 0, 1},
         [](Math::Point& p) {
             // As wide as it is below, with a flat top.
             const float fRadius = std::max(std::hypot(p.x - 20, p.y), 2.0f);
             // The half thickness shrinks with the height: 4 up to z = 3, 1.2 at z = 5, and -0.1
             // from about z = 5.93 on. The negative value puts the back of the edge in front of
             // its front.
             const float fThick = p.z < 3 ? 4 : std::max(4 - 1.4f * (p.z - 3), -0.1f);
             p = {20 + (p.x - 20) / fRadius * 4, p.y / fRadius * fThick, std::min(p.z, 6.46f)};
         }},
    };
    for (const auto& [name, axis, change] : cases) {
        SCOPED_TRACE(name);
        const LabelledJaw jaw = CrownOnPlate(46);
        Surface crown = GetLabelledFaces(jaw, 46);
        std::ranges::for_each(crown.points, change);
        CutTooth cut{GetMarkedTeeth(jaw).front(), ToArrays(crown), {{}, {0, 0, 1}}, L"46"};
        cut.tooth.contour = {(*cut.tooth.points.measurement)[2]};
        cut.tooth.points.axis = {Math::Point(), Math::Point(axis)};
        // Only the tooth's own contour is entered, so it is closed as one without neighbours.
        ContourTable contours{};
        contours[cut.tooth.nIndex] = &cut.tooth.contour;
        // A copy of the scan, because closing works on the mesh in place.
        const Geometry::MeshArrays scanned = cut.mesh;
        CloseTeeth({&cut, 1}, contours, 3);
        ASSERT_TRUE(cut.bClosed);
        EXPECT_TRUE(Examine(ToSurface(cut.mesh)).IsSolid());
        const Mesh::SurfaceDistance solid(cut.mesh.vertices, cut.mesh.faces);
        double fLost = 0;
        for (const Geometry::Face& face : scanned.faces) {
            // A scanned face counts as lost if the solid has nothing within 0.3 of its middle. The
            // outward vector is twice as long as the triangle's area, hence the half.
            if (solid.Find(Geometry::GetCentroid(scanned.vertices, face), 0.3f).nFace < 0)
                fLost += Geometry::GetOutwards(scanned.vertices, face).Length() / 2;
        }
        EXPECT_LT(fLost, 2);
    }
}

TEST(GingivaTest, ASocketStaysBelowTheCrownThatStoodInIt)
{
    // One that has hardly come through, in a dent of the gum.
    LabelledJaw jaw = CrownOnPlate(46);
    // Marked before the crown is pushed down, so the marks are those of the full crown.
    const std::vector<OutlinedTooth> teeth = GetMarkedTeeth(jaw);
    for (Math::Point& p : jaw.surface.points) {
        const float fWall = std::min(p.z, 2.7f), fNarrow = 1 - fWall / 18;
        // The wall up to 2.7 turns into a dent that goes down half as far and narrows to 0.85 of
        // its width. What was above it stays as a low dome: a point at height 2.7 goes to -1.35,
        // one at 4.7 to -1.05. Points at height 0 don't move.
        p = {20 + (p.x - 20) * fNarrow, p.y * fNarrow, (p.z - fWall) * 0.15f - fWall / 2};
    }
    std::vector<uint32_t> crown;
    for (uint32_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] != 0)
            crown.push_back(f);
    }
    const Geometry::MeshArrays scan = ToArrays(jaw.surface);
    Geometry::MeshArrays arrays;
    ASSERT_TRUE(MakeGingiva(scan.vertices, scan.faces, crown, {}, teeth, {0, 0, 1}, arrays));
    const Surface gum = ToSurface(arrays);
    for (const uint32_t f : crown) {
        const Math::Point p = Geometry::GetCentroid(scan.vertices, scan.faces[f]);
        // Just above the crown's faces there must be no gum, or the tooth would be buried in its
        // own socket.
        EXPECT_FALSE(IsInside(gum, p + Math::Vector(0, 0, 0.3f))) << p.x << " " << p.y << " " << p.z;
    }
}

/// What a scanner has seen of a jaw, and which faces of that are teeth.
struct PartOfJaw {
    Surface scan;
    std::vector<uint32_t> crown;
};

template <typename Test>
PartOfJaw TakePart(const LabelledJaw& jaw, const Test& isSeen)
{
    // All points are kept, also those without a face now, so that the corner numbers of the faces
    // remain valid.
    PartOfJaw part{{jaw.surface.points, {}}, {}};
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const bool bCrown = jaw.labels[f] != 0;
        if (!isSeen(jaw.surface.faces[f], bCrown))
            continue;
        // The face's number in the part and not in the jaw. It has to be taken before the face is
        // added: with 10 faces so far, the next one is number 10.
        if (bCrown)
            part.crown.push_back(static_cast<uint32_t>(part.scan.faces.size()));
        part.scan.faces.push_back(jaw.surface.faces[f]);
    }
    return part;
}

TEST(GingivaTest, KeepsTheStripBehindALastToothThatReachesBothSidesOfTheScan)
{
    const LabelledJaw jaw = CrownOnPlate(46);
    const auto [scan, crown] = TakePart(jaw, [&jaw](const auto& corners, bool bCrown) {
        return bCrown || std::ranges::all_of(corners, [&](int v) {
                   const Math::Point& p = jaw.surface.points[v];
                   // Gum is seen in front of the tooth, and behind it only in a strip 7.6 wide
                   // that ends at y = 4.8. A face needs all its corners there.
                   return p.y < -2 || (std::abs(p.x - 20) < 3.8f && p.y < 4.8f);
               });
    });
    const Geometry::MeshArrays open = ToArrays(scan);
    Geometry::MeshArrays gum;
    ASSERT_TRUE(MakeGingiva(open.vertices, open.faces, crown, {}, GetMarkedTeeth(jaw), {0, 0, 1}, gum));
    // Lies in the strip, just under its surface; a gum that ended at the tooth wouldn't contain
    // it.
    EXPECT_TRUE(IsInside(ToSurface(gum), {20, 4.5f, -0.3f}));
}

TEST(GingivaTest, GoesAroundALastToothThatWasScannedByHalf)
{
    const LabelledJaw jaw = CrownOnPlate(46);
    // The gum was seen less far than the tooth.
    const auto [scan, crown] = TakePart(jaw, [&jaw](const auto& corners, bool bCrown) {
        // The tooth ends at y = 2 and the gum already at y = -2, so beside the tooth there is no
        // gum to continue from.
        return jaw.surface.points[corners[0]].y <= (bCrown ? 2 : -2);
    });
    const Geometry::MeshArrays open = ToArrays(scan);
    Geometry::MeshArrays gum;
    ASSERT_TRUE(MakeGingiva(open.vertices, open.faces, crown, {}, GetMarkedTeeth(jaw), {0, 0, 1}, gum));
    // Places under the tooth at y = 1, 3 beyond the last gum that was seen.
    for (const float x : {18, 20, 22})
        EXPECT_TRUE(IsInside(ToSurface(gum), {x, 1, -2})) << x;
}

TEST(GingivaTest, RisesToAWholeLastToothWhoseGumWasCutAway)
{
    const LabelledJaw jaw = CrownOnPlate(46);
    auto [scan, crown] = TakePart(jaw, [&jaw](const auto& corners, bool bCrown) {
        return bCrown || jaw.surface.points[corners[0]].y <= -3;
    });
    // Behind it, the gum line lies higher.
    const auto getRise = [](float y) { return y + 4; };
    // The scan slopes: nothing is added at y = -4, and 7 at y = 3. A gum that just went on level
    // from what was seen at y = -3 and before would stay far below the tooth's back.
    for (Math::Point& p : scan.points)
        p.z += getRise(p.y);
    const Geometry::MeshArrays open = ToArrays(scan);
    Geometry::MeshArrays gum;
    ASSERT_TRUE(MakeGingiva(open.vertices, open.faces, crown, {}, GetMarkedTeeth(jaw), {0, 0, 1}, gum));
    // At y = 2 the gum line has risen to 6, and the gum has to be there at 4.5.
    for (const float y : {0, 2, 3})
        EXPECT_TRUE(IsInside(ToSurface(gum), {20, y, getRise(y) - 1.5f})) << y;
}

TEST_F(SegmentationTest, WorksOnModelsWithABaseAndOnAScanWithDefects)
{
    const Dentition teeth = RealTeeth(true);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample data";
    SegmentAndCheck(teeth);

    // Brings the jaws and their contours back, so that the same contours can be used on the jaws
    // with their new bases.
    history.Undo();
    for (const bool bUpper : {true, false})
        PickFormPoints(*contours.FindJaw(bUpper));
    Geometry::GeometryJobForm form(&document);
    form.Run(nullptr, L"");
    ASSERT_TRUE(Examine(GetSurface(*contours.FindJaw(true))).IsSolid());
    const double fModel = Examine(GetSurface(*contours.FindJaw(false))).fVolume;
    // The contours were traced on faces that had other numbers.
    EXPECT_EQ(Segment(), "");
    ExpectSolids(teeth.upper);
    ExpectSolids(teeth.lower);
    // Without its crowns, the gum should still have about the volume of the model it was cut from.
    EXPECT_NEAR(Examine(GetGum(false)).fVolume, fModel, 4000);
    ExpectBooleansToWork(teeth.upper);
    ExpectBooleansToWork(teeth.lower);

    history.Clear();
    document.ClearContent();
    // A scan of the same jaw with defects gets the records of the good one. The contours are
    // traced anew from these, as no marked jaw is added.
    AddSurface(document, ReadStl(FindSample("jaws/p26_jaw_lower_defects.stl")), 0x10000);
    AddToothRecords(document, {{}, teeth.lower});
    AddToothWidths(document);
    Trace();
    EXPECT_EQ(Segment(), "");
    ExpectSolids(teeth.lower);
}

TEST_F(SegmentationTest, WallsThatCrossInAPlasterModelDontInItsGum)
{
    Dentition teeth = GeneratedTeeth();
    std::mt19937 random(1);
    for (LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        for (Math::Point& p : pJaw->surface.points) {
            // Only points at the far end of the base are moved, each by 0 to just under 4 along x
            // and y. That makes the walls cross and leaves the teeth as they are.
            if (std::abs(p.z) > 18.9f)
                p +=
                    {static_cast<float>(random() % 1000) / 250, static_cast<float>(random() % 1000) / 250, 0};
        }
        PutOnTable(*pJaw, true);
        // Without crossings in the model, the checks of the gum below would prove nothing.
        ASSERT_GT(CountCrossings(pJaw->surface), 0);
    }
    Outline(teeth);
    EXPECT_EQ(Segment(), "");
    for (const bool bUpper : {true, false}) {
        const GeometryObject& gum = *document.GetGeometryObjectOfType(GetGingivaCode(bUpper));
        const SurfaceFacts facts = Examine(GetSurface(gum));
        EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
        EXPECT_TRUE(Geometry::FindFolds(gum.vecVertices, gum.vecFaces).empty());
    }
}

TEST_F(SegmentationTest, TheGumOfPlasterOnANewBaseKnowsWhereItHadWalls)
{
    const LabelledJaw lower = GeneratedTeeth().lower;
    LabelledJaw plaster = lower;
    Fixtures::CastInPlaster(plaster, {"trimmed", "triangles=1"});
    const Geometry::GeometryObjectRef pScan = MakeObject(plaster.surface, &document);
    // The plaster cast serves only as the jaw's origin. Its edge is read here to compare it with
    // what the gum remembers later.
    const std::vector<Math::Point> edge =
        Geometry::FindPlasterEdge(pScan->GetRelief(), pScan->vecVertices, pScan->vecFaces);
    ASSERT_FALSE(edge.empty());
    Outline({{}, lower});
    GeometryObject& jaw = *contours.FindJaw(false);
    Geometry::SetOrigin(jaw, Geometry::BaseWork(), pScan);
    Math::Matrix way;
    way.RotateZ(20);
    way.Translate(1, 2, 3);
    // The origin has to go along when the jaw is moved, so the remembered edge is expected under
    // the same matrix.
    Geometry::MoveOrigin(jaw, way);
    EXPECT_EQ(Segment(), "");
    const auto base =
        Geometry::FindWork<Geometry::BaseWork>(*document.GetGeometryObjectOfType(GetGingivaCode(false)));
    ASSERT_TRUE(base && base->plasterEdge.size() == edge.size());
    // The same number of points, and the last one in its moved place, show that the edge came
    // through the segmentation.
    EXPECT_TRUE(base->plasterEdge.back().IsNear(edge.back() * way, 1e-3));
}

TEST_F(SegmentationTest, ARoundCrownStandsOnItsCone)
{
    for (const uint32_t nConeSize : {2u, 0u}) {
        document.nConeSize = nConeSize;
        SegmentAndCheck({CrownOnPlate(16), CrownOnPlate(46)});
        for (const int nNumber : {16, 46}) {
            const GeometryObject& tooth = *FindTooth(nNumber);
            std::set<uint32_t> cap;
            for (const Geometry::Face& face : tooth.vecFaces) {
                // Faces without this flag are the flat end of the cone. Their first corner is left
                // out, and the 36 others form its rim.
                if (!(face.nFlags & Geometry::FaceInVertexNormals))
                    cap.insert(face.nVertices.begin() + 1, face.nVertices.end());
            }
            ASSERT_EQ(cap.size(), 36u);
            Math::Point middle;
            for (uint32_t v : cap)
                middle += tooth.vecVertices[v].ptPosition / 36;
            EXPECT_NEAR(tooth.vecVertices[*cap.begin()].ptPosition.Distance(middle), 2.8, 0.05);
            // The cone's size, its tube and the layer before it.
            EXPECT_NEAR(middle.z * (nNumber == 16 ? 1 : -1), nConeSize + 1.4, 0.4);
        }
    }
}

TEST_F(SegmentationTest, IsOneStepThatLeavesAllInItsPlace)
{
    const Dentition teeth = GeneratedTeeth();
    Outline(teeth);
    AddSurface(document, Box({0, 0, 30}, {5, 5, 35}), 0x20001);
    GeometryObject& lower = *contours.FindJaw(false);
    lower.parameters.matrix.Translate(3, -4, -6);
    lower.parameters.matrix.RotateZ(20);
    // Both jaws get the same place, so that the objects made from either can be compared with one
    // matrix.
    const Math::Matrix place = contours.FindJaw(true)->parameters.matrix = lower.parameters.matrix;
    document.CreateDefaultPositions();
    // A tooth without points of its own isn't carried by its gum.
    document.GetBrackets().mapBrackets.erase(GetToothIndex(37));
    const std::vector<int> before = GetTypeCodes(document);
    const std::vector<Math::Point> contour = GetPositions(GetContour(36).aPoints);
    const uint32_t nTooth = GetToothIndex(36);
    // References to the stored objects: the same ones are read before and after, and again after
    // the undo.
    Measurements::Measurement& width = *document.GetMeasurements().GetToothMeasurement(nTooth);
    const Brackets::ToothBracket& record = *document.GetBrackets().GetToothBracket(nTooth);
    Math::Point end;
    ASSERT_TRUE(width.GetWorldPoint(0, end));

    EXPECT_EQ(Segment(), "");
    const std::vector<int> after = GetTypeCodes(document);
    EXPECT_EQ(after.size(), 28u + 4);
    EXPECT_TRUE(std::ranges::is_sorted(after));
    EXPECT_TRUE(document.IsSegmentationFinished() && contours.mToothContours.empty());
    EXPECT_FALSE(document.bVertexColoursShown);
    const GeometryObject& tooth = *FindTooth(36);
    EXPECT_EQ(tooth.parameters.name, L"Tooth 36");
    Math::Matrix world;
    for (const uint32_t code : {0x12400u, 0x12500u, 0x10700u, 0x1000u, 0x700u})
        EXPECT_EQ(document.GetObjectMatrix(world, code), place) << code;
    for (const uint32_t code : {0x600u, 0x10600u}) {
        const Math::Point first = document.GetGeometryObjectOfType(code)->vecVertices.front().ptPosition;
        // Takes a point out into the world and back into the jaw, where the tooth must have a face
        // within 1 of it.
        const Math::Point inJaw = first * document.GetObjectMatrix(world, code) * Inverse(place);
        EXPECT_FALSE(FindTooth(code == 0x600 ? 11 : 31)->FindFacesAround(inJaw, 1).empty());
    }
    EXPECT_TRUE(tooth.parameters.useMotionMatrix && !FindTooth(16)->parameters.useMotionMatrix);
    EXPECT_FALSE(document.GetGeometryObjectOfType(0x10600)->parameters.visible);

    Math::Point endNow;
    // The end of the measured width now hangs on the tooth instead of the jaw. It must not have
    // moved in the world, although its object has changed.
    EXPECT_TRUE(width.GetWorldPoint(0, endNow) && endNow.IsNear(end, 1e-4));
    EXPECT_EQ(width.data.points[0].point.nObjectId, 0x12400u);
    const Math::GeometryObjectPoint cusp = record.GetBracketObjectPoint(1);
    EXPECT_EQ(cusp.nObjectId, 0x12400u);
    // The face number was translated along with the object: in the tooth's own list, that face
    // lies at the cusp.
    EXPECT_LT(GetCentroid(tooth.vecVertices, tooth.vecFaces.at(cusp.nFaceIndex)).Distance(cusp.ptPosition),
              0.01);

    // A second click finds nothing to do.
    EXPECT_EQ(Segment(), "");
    history.Undo();
    EXPECT_FALSE(history.CanUndo());
    EXPECT_EQ(GetTypeCodes(document), before);
    EXPECT_EQ(GetPositions(GetContour(36).aPoints), contour);
    EXPECT_EQ(record.GetBracketObjectPoint(1).nObjectId, 0x10000u);
    EXPECT_EQ(document.GetSegmentationStage(), EditingContours);
    history.Redo();
    EXPECT_EQ(GetTypeCodes(document), after);
    EXPECT_TRUE(document.IsSegmentationFinished() && contours.mToothContours.empty());
}

TEST_F(SegmentationTest, CutsWhatIsPainted)
{
    Outline({GeneratedTeeth().upper, {}});
    const Geometry::GeometryObjectRef pJaw = contours.FindJaw(true);
    const uint32_t nPainted = GetContour(21).nColoredFaces;
    std::set<std::array<float, 3>> painted, cut;
    // Collects the places of the vertices in the colour of tooth 21. They are compared exactly, so
    // the cut must neither move a painted vertex nor make new ones.
    for (const Geometry::Vertex& vertex : pJaw->vecVertices) {
        if (vertex.colour.GetRGBA() == 0xFFF8CADD)
            painted.insert({vertex.ptPosition.x, vertex.ptPosition.y, vertex.ptPosition.z});
    }
    std::vector<std::wstring> errors;
    // Cuts without closing. A cone would add vertices and faces that were never painted.
    ASSERT_TRUE(contours.ToothContourClipAndAddCones(errors, nullptr));
    for (const Geometry::Vertex& vertex : FindTooth(21)->vecVertices)
        cut.insert({vertex.ptPosition.x, vertex.ptPosition.y, vertex.ptPosition.z});
    EXPECT_EQ(FindTooth(21)->GetFaceCount(), nPainted);
    EXPECT_EQ(cut, painted);
}

TEST_F(SegmentationTest, ABadContourCostsOnlyItsOwnTooth)
{
    Outline({{}, GeneratedTeeth().lower});
    // One that crosses itself, one that was only begun, one without any, one without record and one whose
    // axis is upside down.
    Chain& eight = GetContour(36).aPoints;
    // Turning the second half round makes an eight. Of 8 points, the order becomes 0 1 2 3 7 6 5
    // 4, and the ways from 3 to 7 and from 4 back to 0 cross.
    std::reverse(eight.begin() + std::ssize(eight) / 2, eight.end());
    GetContour(34).aPoints.resize(3);
    GetContour(42).aPoints.clear();
    document.GetBrackets().mapBrackets.erase(GetToothIndex(46));
    document.GetBrackets().GetToothBracket(GetToothIndex(45))->data.axisReversed = true;
    // Only three of the five are named. The missing record of 46 and the reversed axis of 45 don't
    // stop these teeth from becoming solids.
    EXPECT_THAT(Segment(), testing::EndsWith("\nTooth: 34, Tooth: 36, Tooth: 42"));
    for (const int nNumber : {34, 36, 42})
        EXPECT_FALSE(FindTooth(nNumber)) << nNumber;
    EXPECT_GT(document.GetGeometryObjectOfType(0x10700)->boundBox.ptMax.z, -1);
    EXPECT_TRUE(Examine(GetGum(false)).IsSolid());
    for (const int nNumber : {37, 35, 33, 46, 45, 41, 43})
        EXPECT_TRUE(Examine(GetSurface(*FindTooth(nNumber))).IsSolid()) << nNumber;

    history.Undo();
    // Three points are too few to cut with. The minimum keeps a shorter chain, such as the empty
    // one of 42, from being filled up with points at the origin.
    for (const auto& [nTooth, pContour] : contours.mToothContours)
        pContour->aPoints.resize(std::min<size_t>(pContour->aPoints.size(), 3));
    EXPECT_THAT(Segment(false), HasSubstr("Tooth: 31, Tooth: 32"));
    // When no tooth can be cut, the run fails as a whole: the jaw stays and no undo step is left.
    EXPECT_EQ(GetTypeCodes(document), std::vector{0x10000});
    EXPECT_FALSE(history.CanUndo());
}

TEST_F(SegmentationTest, ACrownThatItsContourRunsAcrossIsTold)
{
    // It has a bracket, and a crumb of the scan within it, which is no part of it.
    constexpr float Foot = 1.6f, Depth = 1.5f;
    const auto isBehindBracket = [](const Math::Point& p) { return p.y > 2; };
    LabelledJaw jaw = CrownOnPlate(46);
    // Moves the inner side of the crown out by 1.5 between the heights 1.6 and 4, like a bracket:
    // a point at y = 4 there goes to 5.5.
    for (Math::Point& p : jaw.surface.points)
        p.y += isBehindBracket(p) && p.z > Foot && p.z < 4 ? Depth : 0;
    const auto nKnown = static_cast<int>(jaw.surface.points.size());
    const Surface crumb = FlatPlate(9, 9, 0.5f);
    for (const Math::Point& p : crumb.points)
        jaw.surface.points.push_back(p + Math::Vector(18, -2, 3));
    // The crumb's points are added after the jaw's, so its corner numbers are raised by the number
    // known before.
    for (const auto& [a, b, c] : crumb.faces)
        jaw.surface.faces.push_back({a + nKnown, b + nKnown, c + nKnown});
    jaw.labels.resize(jaw.surface.faces.size());
    Outline({{}, jaw});
    // With a proper contour, neither the bracket nor the crumb may cause a message.
    EXPECT_EQ(Segment(), "");

    history.Undo();
    // Lifts the contour on that side to the foot of the bracket, as if this had been taken for the
    // gum line.
    for (Math::GeometryObjectPoint& point : GetContour(46).aPoints) {
        if (isBehindBracket(point.ptPosition))
            point.ptPosition += Math::Vector(0, Depth, Foot);
    }
    EXPECT_THAT(Segment(), testing::AllOf(HasSubstr("gum line"), testing::EndsWith("\n\nTooth: 46")));
}

TEST_F(SegmentationTest, AContourThatWasDraggedOntoACrownIsTold)
{
    const Dentition teeth = GeneratedTeeth();
    // The marks go from the gum line outside, over the crown, to the gum line inside. The point is
    // dragged from one mark towards the next by the given share of the way, and the last case pins
    // how little goes without a message.
    const struct {
        const char* name;
        int nTooth;
        /// Of the tooth's marks.
        size_t nFrom, nTo;
        float fShare;
        bool bTold;
    } cases[] = {
        {"from outside to the edge of a molar", 36, 0, 1, 1, true},
        {"from inside to the edge of a molar", 46, 3, 2, 1, true},
        {"half-way up an incisor", 41, 0, 1, 0.5f, true},
        {"a little off the gum line", 36, 0, 1, 0.08f, false},
    };
    for (const auto& [name, nTooth, nFrom, nTo, fShare, bTold] : cases) {
        SCOPED_TRACE(name);
        // Outlined anew for each case, since the run before has used up the contours.
        Outline({{}, teeth.lower});
        const std::vector<Math::Point> marks = GetToothPoints(document, GetToothIndex(nTooth)).bracket;
        const Math::Point from = marks[nFrom], to = from + (marks[nTo] - from) * fShare;
        ToothContour& contour = GetContour(nTooth);
        const auto jaw = contours.GetJawSurface(false);
        const uint32_t nFace = jaw->FindNearestFace(to, 4);
        const auto nearest = std::ranges::min_element(
            contour.aPoints, {}, [&](const auto& point) { return point.ptPosition.Distance(from); });
        // The target is a corner of the nearest triangle, so the dragged point lies on the surface
        // and its face number fits. Its neighbours come along as with the mouse.
        contour.DragPoint(*jaw, static_cast<int>(nearest - contour.aPoints.begin()), contours.nPointsToMove,
                          {Math::Point(jaw->GetTriangle(nFace)[0]), nearest->nObjectId, nFace});
        const std::string told = Segment();
        if (bTold)
            EXPECT_THAT(told, testing::EndsWith("\n\nTooth: " + std::to_string(nTooth)));
        else
            EXPECT_EQ(told, "");
    }
}

TEST_F(SegmentationTest, AnEmptyToothDoesNotKeepTheOthersOpen)
{
    Outline({GeneratedTeeth().upper, {}});
    std::vector<std::wstring> errors;
    std::vector<uint32_t> failed;
    ASSERT_TRUE(contours.ToothContourClipAndAddCones(errors, nullptr));
    // Between cutting and closing, so that only the cones step meets the empty tooth. It reports
    // this one and goes on with the others.
    FindTooth(12)->vecFaces.clear();
    EXPECT_TRUE(contours.AddConesToClipedTeeth(nullptr, errors, failed));
    EXPECT_EQ(failed, std::vector{GetToothIndex(12)});
    EXPECT_EQ(errors, std::vector<std::wstring>{L"Tooth: 12"});
    EXPECT_TRUE(FindTooth(12) && Examine(GetSurface(*FindTooth(11))).IsSolid());
}

TEST_F(SegmentationTest, CrownsGoOnRoundAcrossHolesOfTheScan)
{
    constexpr float Radius = 1.5f;
    const LabelledJaw whole = GeneratedTeeth(100000).lower;
    const std::vector<Fixtures::ToothPoints> teeth = GetToothPoints(whole);
    // From the gum line to the outer cusp. The first ones interrupt the outline.
    for (const float fShare : {0.2f, 1.0f}) {
        // The points are kept whole and only faces are left out, so their corner numbers stay
        // valid.
        LabelledJaw jaw{whole.surface, {}, false};
        jaw.surface.faces.clear();
        std::map<int, std::vector<Math::Point>> unseen;
        for (size_t f = 0; f < whole.labels.size(); ++f) {
            const Math::Point& p = whole.surface.points[whole.surface.faces[f][0]];
            // A hole is a ball of radius 1.5 on the way from the gum line to the cusp. Only
            // premolars and molars get one, as their numbers end in 4 or more.
            const auto hole = std::ranges::find_if(teeth, [&](const Fixtures::ToothPoints& tooth) {
                const Math::Point &gum = tooth.bracketPoints[0].ptPosition,
                                  &cusp = tooth.bracketPoints[1].ptPosition;
                return tooth.nNumber % 10 >= 4 && p.IsNear(gum + (cusp - gum) * fShare, Radius);
            });
            if (hole == teeth.end()) {
                jaw.surface.faces.push_back(whole.surface.faces[f]);
                jaw.labels.push_back(whole.labels[f]);
            } else if (hole->nNumber == whole.labels[f]) {
                // What was taken from the tooth itself is kept, to see how near the closed
                // surfaces come to it.
                unseen[hole->nNumber].push_back(p);
            }
        }
        Outline({{}, jaw});
        EXPECT_EQ(Segment(), "");
        const Geometry::MeshArrays closed = ToArrays(GetGum(false));
        const Mesh::SurfaceDistance gum(closed.vertices, closed.faces);
        for (const auto& [nNumber, points] : unseen) {
            const Mesh::SurfaceDistance tooth(FindTooth(nNumber)->vecVertices, FindTooth(nNumber)->vecFaces);
            float fWorst = 0;
            for (const Math::Point& p : points)
                fWorst = std::max(fWorst, std::min(tooth.Find(p, 10).fDistance, gum.Find(p, 10).fDistance));
            EXPECT_LT(fWorst, 0.24) << nNumber << " " << fShare;
        }
    }
}

TEST_F(SegmentationTest, WithoutTeethTheJawsBecomeGums)
{
    // The document is still empty here, so there is nothing to turn into a gum.
    EXPECT_THAT(Segment(false), HasSubstr("Nothing was changed"));
    AddTeethObjects(document, GeneratedTeeth(), TeethForm::WholeJaws);
    // The second click finds the gums already made and must leave them as they are.
    for (int nClick = 0; nClick < 2; ++nClick) {
        EXPECT_EQ(Segment(), "");
        EXPECT_EQ(GetTypeCodes(document), (std::vector{0x700, 0x10700}));
    }
    EXPECT_TRUE(document.IsSegmentationFinished() && Examine(GetGum(true)).IsSolid());
}

TEST_F(SegmentationTest, AJawWithALooseToothIsToldInsteadOfLosingItsGum)
{
    Dentition teeth = GeneratedTeeth();
    Fixtures::LoosenTooth(teeth.upper, 12);
    AddMarkedJaws(document, teeth);
    Trace();
    const std::vector<int> before = GetTypeCodes(document);
    // The jaw has to come through whole, because its gum can't be told from the loose piece;
    // refusing comes before any change to the document.
    EXPECT_THAT(Segment(false), HasSubstr("several pieces that don't join"));
    EXPECT_EQ(GetTypeCodes(document), before);
}

TEST_F(SegmentationTest, AScanWhoseTrianglesLookInwardsIsNamedInsteadOfItsContours)
{
    Dentition teeth = GeneratedTeeth();
    // Exchanging two corners turns a triangle's front to the other side. Only the upper jaw is
    // turned, yet nothing of either jaw may be changed.
    for (auto& face : teeth.upper.surface.faces)
        std::swap(face[1], face[2]);
    AddMarkedJaws(document, teeth);
    Trace();
    const std::vector<int> before = GetTypeCodes(document);
    EXPECT_THAT(Segment(false), HasSubstr("look inwards"));
    EXPECT_EQ(GetTypeCodes(document), before);
}

TEST_F(SegmentationTest, ABorderThatFoldsOverGivesWay)
{
    Dentition teeth = GeneratedTeeth();
    // Folded before the teeth are marked and traced, so contours and segmentation both see the
    // damaged border.
    FoldBorder(teeth.lower);
    AddMarkedJaws(document, teeth);
    Trace();
    EXPECT_EQ(Segment(), "");
    ExpectSolids(teeth.lower);
    EXPECT_EQ(CountCrossings(GetGum(false)), 0);
}

TEST_F(SegmentationTest, ThePlaneCutFreesRoundCrownsAlongTheirContours)
{
    Outline({CrownOnPlate(16), CrownOnPlate(46)});
    // The direction in which a contour runs must not matter to the cut.
    GetContour(46).ReversePoints();
    // A stray point far above the crown. The cut has to drop it, which leaves one point fewer, and
    // since the positions are copied after this line, undo must bring it back.
    GetContour(16).aPoints.push_back({{20, 0, 30}, 0, 0});
    const std::vector<Math::Point> before = GetPositions(GetContour(16).aPoints);
    ASSERT_TRUE(Run({.bSetStage3 = true, .bClipTeeth = true}));
    EXPECT_EQ(GetTypeCodes(document), (std::vector{0x700, 0x1000, 0x10700, 0x12E00}));
    EXPECT_EQ(document.GetSegmentationStage(), TeethClipped);
    EXPECT_EQ(GetContour(16).aPoints.size(), before.size() - 1);
    for (const int nNumber : {16, 46}) {
        const WorkMesh tooth(FindTooth(nNumber)->vecVertices, FindTooth(nNumber)->vecFaces);
        const std::vector<Ring> borders = tooth.FindBorderLoops();
        ASSERT_EQ(borders.size(), 1u);
        for (const Math::GeometryObjectPoint& point : GetContour(nNumber).aPoints) {
            // The cut follows the contour itself and not the nearest edges of the scan: each
            // contour point has a vertex of the border within 0.15.
            EXPECT_TRUE(std::ranges::any_of(
                borders[0], [&](uint32_t v) { return tooth[v].IsNear(point.ptPosition, 0.15); }));
        }
    }
    // Gum and tooth together have the area of the scan, so the cut has neither lost a piece nor
    // kept one twice.
    const double fParts = Examine(GetGum(true)).fArea + Examine(GetSurface(*FindTooth(16))).fArea;
    EXPECT_NEAR(fParts, Examine(CrownOnPlate(16).surface).fArea, 0.01);
    EXPECT_TRUE(Examine(GetGum(false)).IsSolid());

    ASSERT_TRUE(Run({.bAddCones = true}));
    EXPECT_TRUE(Examine(GetSurface(*FindTooth(16))).IsSolid());
    // Cutting and adding cones were two runs and so two steps.
    history.Undo();
    history.Undo();
    EXPECT_EQ(GetTypeCodes(document), (std::vector{0, 0x10000}));
    EXPECT_EQ(GetPositions(GetContour(16).aPoints), before);
}

TEST_F(SegmentationTest, ThePlaneCutFreesMostRealTeethAndNamesTheOthers)
{
    const Dentition teeth{RealTeeth(true).upper, ScannedTeeth(1).lower};
    if (teeth.upper.IsEmpty() || teeth.lower.IsEmpty())
        GTEST_SKIP() << "no sample data";
    AddMarkedJaws(document, teeth);
    std::vector<uint32_t> failed;
    ASSERT_TRUE(Run(
        {.bContourThreads = true, .bClipTeeth = true, .bAddCones = true, .bAllowNoContours = true}, &failed));
    EXPECT_LE(failed.size(), 5u);
    for (const LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        for (const int nNumber : pJaw->GetToothNumbers()) {
            const bool bFailed = std::ranges::count(failed, GetToothIndex(nNumber)) > 0;
            // A tooth is either named and absent or there and solid. One that is missing without
            // being named fails here, because it would be used as a null object.
            EXPECT_TRUE(bFailed ? !FindTooth(nNumber) : Examine(GetSurface(*FindTooth(nNumber))).IsSolid())
                << nNumber;
        }
    }
    EXPECT_TRUE(Examine(GetGum(false)).IsSolid());
}

TEST_F(SegmentationTest, TheFlagsOfTheContourJobChooseItsSteps)
{
    AddTeethObjects(document, {CrownOnPlate(16), {}}, TeethForm::WholeJaws);
    // Each set lacks something it needs: cut teeth for the cones, contours for the manual way, and
    // bracket points for the check. A refused run must leave neither an undo step nor a new stage.
    for (const Geometry::ContourSteps& steps : {Geometry::ContourSteps{.bAddCones = true},
                                                {.bManualContour = true, .bAllowNoContours = true},
                                                {.bSetStage3 = true, .bCheckBrackets = true}})
        EXPECT_FALSE(Run(steps));
    EXPECT_FALSE(history.CanUndo());
    EXPECT_EQ(document.GetSegmentationStage(), NotBegun);

    AddToothRecords(document, {CrownOnPlate(16), {}});
    EXPECT_TRUE(Run({.bSetStage3 = true, .bCheckBrackets = true}));
    EXPECT_EQ(document.GetSegmentationStage(), EditingCones);
    // Bracket points aren't enough: the width has to be measured.
    EXPECT_TRUE(Run({.bContourThreads = true, .bAllowNoContours = true}));
    EXPECT_FALSE(contours.HasBuiltContour());
    AddToothWidths(document);
    EXPECT_TRUE(Run({.bContourThreads = true}));
    EXPECT_TRUE(GetContour(16).bBuilt);
    history.Undo();
    EXPECT_TRUE(!GetContour(16).bBuilt && GetContour(16).aPoints.empty());
}

TEST_F(SegmentationTest, ColoursComeFromACleanJawOrForThreeTeeth)
{
    Outline({GeneratedTeeth().upper, {}});
    GeometryObject& jaw = *contours.FindJaw(true);
    const auto getColour = [&](int nNumber) {
        const auto cusp =
            document.GetBrackets().GetToothBracket(GetToothIndex(nNumber))->GetBracketObjectPoint(1);
        // The colour is read at a corner of the face under the cusp, in the middle of the painted
        // area. The mask drops the opacity.
        return jaw.vecVertices[jaw.vecFaces[cusp.nFaceIndex].nVertices[0]].colour.GetRGBA() & 0xFFFFFF;
    };
    EXPECT_EQ(getColour(11), 0xFF4040u);
    EXPECT_EQ(getColour(27), 0xFF00FFu);
    contours.ChooseTooth(GetToothIndex(11), nullptr);
    contours.RemoveToothContour();
    EXPECT_EQ(getColour(11), jaw.parameters.colour.GetRGBA() & 0xFFFFFF);

    document.ResetVertexColours();
    contours.ChooseTooth(GetToothIndex(27), nullptr);
    // Starts from a jaw without tooth colours and paints the chosen tooth and its neighbours: 27
    // and 26 get theirs, and 25 stays white.
    Geometry::GeometryJobSegmentation(&document, Geometry::GeometryJobSegmentation::ColourSelectedTooth,
                                      nullptr)
        .Run(nullptr, L"");
    EXPECT_EQ(getColour(27), 0xFF00FFu);
    EXPECT_EQ(getColour(26), 0x00FF00u);
    EXPECT_EQ(getColour(25), 0xFFFFFFu);
}

TEST(ToothSolidsTest, NeighboursAreFoundAcrossOneClosedGap)
{
    // Apart from the tooth at x = 1, one chain is 3 away and one 8. The last is there but has no
    // points, which isn't the same as a tooth without an entry.
    const Chain here{{{1, 0, 0}}}, near{{{4, 0, 0}}}, far{{{9, 0, 0}}}, none;
    struct Case {
        int nNumber;
        std::map<int, const Chain*> others;
        int nRight, nLeft;
    };
    for (const Case& c : std::vector<Case>{{12, {{11, &far}, {13, &far}}, 13, 11},
                                           {21, {{11, &none}, {12, &near}, {22, &far}}, 0, 22},
                                           {13, {{14, &none}, {15, &near}}, 15, 0},
                                           {13, {{14, &none}, {15, &far}}, 0, 0},
                                           {13, {{15, &near}}, 0, 0},
                                           {31, {{41, &far}, {32, &none}, {33, &near}}, 41, 33},
                                           {47, {{48, &none}, {46, &far}}, 0, 46},
                                           {18, {{16, &near}}, 0, 16},
                                           {28, {{27, &none}}, 27, 0},
                                           {38, {{36, &near}}, 0, 0}}) {
        // Entries that aren't set stay null, which stands for a tooth without any contour.
        ContourTable table{};
        table[GetToothIndex(c.nNumber)] = &here;
        for (const auto& [nNumber, pChain] : c.others)
            table[GetToothIndex(nNumber)] = pChain;
        const Neighbours found = SetNeighbors(table, GetToothIndex(c.nNumber));
        // A negative index means no neighbour and is shown as 0.
        const auto getNumber = [](int n) { return n < 0 ? 0 : static_cast<int>(GetFdiNumber(n)); };
        EXPECT_EQ(getNumber(found.nRightNeighbour), c.nRight) << c.nNumber;
        EXPECT_EQ(getNumber(found.nLeftNeighbour), c.nLeft) << c.nNumber;
    }
}

TEST(ToothSolidsTest, TheConeClosesACleanedBorderWithoutAnyRepair)
{
    // A crown with a hole, a face twice, a fin and a crumb.
    const LabelledJaw jaw = CrownOnPlate(46);
    Surface crown = Join(GetLabelledFaces(jaw, 46), Box({0, 0, 0}, {1, 1, 1}));
    crown.faces.erase(crown.faces.begin() + 500);
    crown.faces.push_back(crown.faces[900]);
    // The fin hangs on an edge that already has its two faces, and its third corner is the last
    // point of the crumb, so it also ties the crumb to the crown.
    crown.faces.push_back(
        {crown.faces[1200][0], crown.faces[1200][1], static_cast<int>(crown.points.size()) - 1});
    const Geometry::MeshArrays arrays = ToArrays(crown);
    WorkMesh mesh(arrays.vertices, arrays.faces);
    OutlinedTooth tooth = GetMarkedTeeth(jaw).front();
    tooth.contour = {(*tooth.points.measurement)[2]};
    // The 90 edges of the gum line are left; the hole, the doubled face, the fin and the crumb
    // must not add to them or break them.
    Ring border = KeepOnlyCutBorder(mesh, tooth.contour);
    ASSERT_EQ(border.size(), 90u);
    // On a circle of radius 4, 90 edges are about 0.28 long, just under the limit. Joining them in
    // pairs leaves 45 of about 0.56.
    CollapseShortBorderEdges(mesh, border, 0.3);
    EXPECT_EQ(border.size(), 45u);
    // The new layer ends in about half as many points: 45 become 23.
    ASSERT_TRUE(GenerateAdditionalLayer(mesh, border, {0, 0, 1}, 2, 3));
    EXPECT_EQ(border.size(), 23u);
    const uint32_t nBefore = mesh.GetFaceCount();
    ASSERT_TRUE(MergeToothAndCone(mesh, border, tooth, 3));
    // 108 + 184 + 23 + 36 = 351 new faces. The exact number shows that the cone fits the border as
    // it is, with no face added or dropped to mend it.
    EXPECT_EQ(mesh.GetFaceCount() - nBefore, 108u + 8 * 23 + 23 + 36);
    const SurfaceFacts facts = Examine(ToSurface(mesh.ToArrays()));
    EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
}

TEST(ToothSolidsTest, TheConeStaysInTheGum)
{
    const struct {
        const char* name;
        VectorD axis;
        Math::Point least;
        // The boxes stand for the gum. The first is only 3 deep; the second is 10 deep but just as
        // wide, and the axis leans towards its side.
        Math::Point most;
    } cases[] = {{"thin", {0, 0, 1}, {10, -10, -3}, {30, 10, 0}},
                 {"narrow beside a tooth that was scanned in part and seems to lie",
                  {0, 1, 0.8},
                  {10, -5, -10},
                  {30, 5, 0}}};
    for (const auto& [name, axis, least, most] : cases) {
        SCOPED_TRACE(name);
        const LabelledJaw jaw = CrownOnPlate(46);
        const Geometry::MeshArrays crown = ToArrays(GetLabelledFaces(jaw, 46)),
                                   gum = ToArrays(Box(least, most));
        WorkMesh mesh(crown.vertices, crown.faces);
        OutlinedTooth tooth = GetMarkedTeeth(jaw).front();
        tooth.contour = {(*tooth.points.measurement)[2]};
        tooth.points.axis = {Math::Point(), Math::Point(axis)};
        const Ring border = KeepOnlyCutBorder(mesh, tooth.contour);
        // The cone asks through this function which of its places lie in the gum. It refers to the
        // arrays above, so they must outlive the call.
        const auto findInGum = [&gum](std::span<const Math::Point> places) {
            return Geometry::FindPlacesWithin(places, gum.vertices, gum.faces);
        };
        ASSERT_TRUE(MergeToothAndCone(mesh, border, tooth, 3, {findInGum, {0, 0, 1}}));
        const Surface solid = ToSurface(mesh.ToArrays());
        EXPECT_TRUE(Examine(solid).IsSolid());
        std::vector<Math::Point> root = solid.points;
        std::erase_if(root, [](const Math::Point& p) { return p.z > -1; });
        // Makes sure that there is a root to check; an empty list would pass the next line.
        EXPECT_GT(root.size(), 72u);
        EXPECT_EQ(std::ranges::count(findInGum(root), true), std::ssize(root));
    }
}

TEST(ToothSolidsTest, TheConeStandsAtTheContourAndNotAtAHole)
{
    // One whose rim hangs down farther than the gum line, as a strip of the base does beside a last molar.
    const LabelledJaw jaw = CrownOnPlate(46);
    Surface crown = GetLabelledFaces(jaw, 46);
    const Math::Point hole(20, 0, std::ranges::max(crown.points, {}, &Math::Point::z).z);
    // Opens the top of the crown and pulls what is left around the opening down by 12, below the
    // gum line. Choosing the lowest border would now find the hole.
    std::erase_if(crown.faces, [&](const auto& c) { return crown.points[c[0]].Distance(hole) < 3; });
    for (Math::Point& p : crown.points) {
        if (p.Distance(hole) < 3.5f)
            p.z -= 12;
    }
    const Geometry::MeshArrays arrays = ToArrays(crown);
    WorkMesh mesh(arrays.vertices, arrays.faces);
    // The contour's point tells the borders apart: the one next to it has the 90 points of the gum
    // line, at height 0.
    const Ring border = KeepOnlyCutBorder(mesh, {(*GetMarkedTeeth(jaw).front().points.measurement)[2]});
    EXPECT_EQ(border.size(), 90u);
    for (const uint32_t v : border)
        EXPECT_NEAR(mesh[v].z, 0, 0.1);
}

} // namespace
} // namespace Kiru::Contours
