/*
 * Checks what the program tells about jaw scans and printed models: holes in teeth, lost or
 * hanging teeth, cheek, planes that lie too close, jaws that can't close. A test usually takes a
 * generated or a sampled jaw, damages it in a measured way, adds it to the document, may run the
 * jobs that make a model of it, and then looks for a phrase in the text. Points have to be placed
 * before the form job, and planes set before a plane cut. Teeth of a lower jaw point towards
 * greater z and those of an upper jaw towards smaller z, while y grows from the front teeth to the
 * molars. The plane positions are shared settings, which the fixture resets for each test.
 */
#include "kiru/contours/casecontours.h"
#include "kiru/contours/jobs/gj_segmentation.h"
#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/geometryjob/geometryjobholder.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/gj_fillsmallholles.h"
#include "kiru/geometryjob/gj_smoothedges.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/modellook.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/modelwords.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/columngrid.h"
#include "kiru/surface/crowns.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/teeth.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <functional>
#include <map>
#include <numeric>
#include <ranges>
#include <set>
#include <utility>

namespace Kiru::Geometry
{
namespace
{

struct ModelLookTest : JobTest {
    // The parameters live outside the fixture and keep their values between tests, so a plane that
    // one test has moved would otherwise cut the model of the next.
    ModelLookTest() { *Tabs::GetCutPlanesParameters() = {}; }
    // Builds a new job for each call, with the document first and then the arguments given here. A
    // job that fails is noted without ending the test, so the checks that follow still run and
    // show what it left.
    template <typename Job, typename... Arguments>
    void Run(Arguments... arguments)
    {
        Job job(&document, arguments...);
        job.Run(&progress, L"");
        EXPECT_TRUE(job.IsSucceeded());
    }
};

TEST_F(ModelLookTest, TeethThatHangByAThinSkinAreTold)
{
    // Where the front teeth were, little gum is left.
    constexpr float Ridge = -14, HalfGap = 12, Front = 0;
    // Lowers what lies within 12 of the middle and in front of y = 0 to a height of at most -14.
    // Taking the minimum leaves places alone that are lower already, so the border of the scan
    // isn't raised.
    Fixtures::Surface scan = Fixtures::GeneratedTeeth().lower.surface;
    for (Math::Point& p : scan.points) {
        if (std::abs(p.x) < HalfGap && p.y < Front)
            p.z = std::min(p.z, Ridge);
    }
    PickFormPoints(*AddObject(scan, Lower));
    Run<GeometryJobForm>();
    const auto describe = [&] { return DescribePrintFaults(*document.GetGeometryObjectOfType(Lower)); };
    // Turns a height into steps of the green plane, counted from z = -10. A cut at Ridge - 5 = -19
    // becomes -9 times StepsPerMillimetre, and one at -15.5 becomes -5.5 times.
    const auto cut = [&](float z) {
        Tabs::CutPlanesParameters& planes = *Tabs::GetCutPlanesParameters();
        planes.nGreenPosition = static_cast<int>((z + 10) * Tabs::CutPlanesParameters::StepsPerMillimetre);
        Run<GeometryJobPlaneCut>(false, false, true);
    };
    EXPECT_TRUE(describe().isEmpty()) << qPrintable(describe().join('\n'));
    // The cuts go from low to high because the second one works on the model that the first has
    // left. With 5 under the ridge nothing may be told, and with 1.5 the teeth hang by a skin.
    cut(Ridge - 5);
    EXPECT_TRUE(describe().isEmpty()) << qPrintable(describe().join('\n'));
    cut(Ridge - 1.5f);
    EXPECT_TRUE(describe().join('\n').contains("break off")) << qPrintable(describe().join('\n'));
}

TEST_F(ModelLookTest, PlanesThatOpenAGoodBaseAreNamedAndNotTheScan)
{
    SKIP_WITHOUT_SAMPLES();
    struct Case {
        std::string name;
        // How far, in millimetres, both planes are moved from where they were proposed.
        float fNearer;
        bool bTold;
    };
    // A lower jaw is still whole without the floor between its sides, but not with a shred of it.
    for (const auto& [name, fNearer, bTold] : {Case{"001_upper", 0, false},
                                               {"001_upper", 2, true},
                                               {"001_upper", 4, true},
                                               {"013_upper", 3, true},
                                               {"001_lower", 0, false},
                                               {"001_lower", 2, true},
                                               {"001_lower", 5, false}}) {
        // Each case starts from an empty document, so the lookup by type and the first object
        // can't be those of the case before.
        document.ClearContent();
        const int nType = name.ends_with("upper") ? Upper : Lower;
        AddObject(Fixtures::ScannedJaw(name).surface, nType);
        CalculateIntraoralPoints(document);
        Run<GeometryJobForm>();
        CalculatePlaneCutPoints(document);
        // The proposal is made from the bounds of the model, and it writes the shared parameters
        // that are then moved. It has to come after the form job and before the steps are added.
        ProposeCutPlanes(document.vObjects.front()->boundBox);
        Tabs::CutPlanesParameters& planes = *Tabs::GetCutPlanesParameters();
        const int nSteps = static_cast<int>(fNearer * Tabs::CutPlanesParameters::StepsPerMillimetre);
        // Blue goes down and green goes up by the same number of steps, so fNearer = 2 shifts each
        // of them by 2 times StepsPerMillimetre.
        planes.nBluePosition -= nSteps;
        planes.nGreenPosition += nSteps;
        Run<GeometryJobPlaneCut>(true, true, true);
        const QStringList told = DescribePrintFaults(*document.GetGeometryObjectOfType(nType));
        // The flag counts as 0 or 1 here, so a bad cut has to give exactly one line. The next
        // check makes sure that this line names the planes, so that no second line blames the
        // scan.
        EXPECT_EQ(told.size(), bTold) << name << fNearer << qPrintable(told.join('\n'));
        EXPECT_EQ(told.join("").contains("The planes lie too close"), bTold) << name << fNearer;
    }
}

TEST_F(ModelLookTest, WhatStandsFarAboveTheTeethIsTold)
{
    for (const int nType : {Lower, Upper}) {
        const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
        Fixtures::Surface surface = (nType == Upper ? teeth.upper : teeth.lower).surface;
        const GeometryObject& scan = *AddObject(surface, nType);
        // The limit lies between 7 and 9 beyond the teeth: the first two heights have to pass and
        // the last has to be told.
        for (const float fHeight : {0.0f, 7.0f, 9.0f}) {
            // A single point is pulled out past the tips, which is downwards for an upper jaw and
            // upwards for a lower one. The height is measured from the bounds of the untouched
            // scan, so it doesn't add up from one round to the next.
            surface.points[0].z =
                nType == Upper ? scan.boundBox.ptMin.z - fHeight : scan.boundBox.ptMax.z + fHeight;
            const GeometryObject& model = *AddObject(surface, nType);
            EXPECT_EQ(DescribeFaults(scan, model).join("").contains("cheek"), fHeight > 8)
                << nType << " " << fHeight;
        }
        document.ClearContent();
        // Starts again from the untouched teeth, because point 0 of the surface still stands at
        // the last height, 9 beyond the tips.
        PickFormPoints(*AddObject((nType == Upper ? teeth.upper : teeth.lower).surface, nType));
        Run<GeometryJobForm>();
        GeometryObject& printed = *document.GetGeometryObjectOfType(nType);
        // Picks the vertex whose height is nearest to zero and moves it to the height left over
        // from the loop, so the printed model gets the same spike that was told in the scan.
        std::ranges::min_element(printed.vecVertices, {}, [](const Vertex& v) {
            return std::abs(v.ptPosition.z);
        })->ptPosition.z = surface.points[0].z;
        // The vertex was written directly, so the object has to be told before its shape is
        // examined.
        printed.GeometryChanged();
        EXPECT_TRUE(DescribePrintFaults(printed).join("").contains("cheek")) << nType;
    }
}

TEST_F(ModelLookTest, ModelsThatCannotCloseAreTold)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    const GeometryObjectRef pUpper(AddObject(teeth.upper.surface, Upper)),
        pLower(AddObject(teeth.lower.surface, Lower));
    const ModelScan scans[] = {{pUpper, {}}, {pLower, {}}};
    // The rearmost point of the upper jaw among those below z = 1. Points at or above that height
    // count as -FLT_MAX, so they can't win however far back they lie.
    const Math::Point last = *std::ranges::max_element(
        teeth.upper.surface.points, {}, [](const Math::Point& p) { return p.z < 1 ? p.y : -FLT_MAX; });
    // Measured from that point of the upper jaw. A patch 2 lower stays clear of it, while one 5
    // higher stands inside the upper jaw and keeps the two from closing.
    for (const float fHeight : {-2.0f, 5.0f}) {
        // As wide as gum behind a last tooth.
        Fixtures::Surface surface = teeth.lower.surface;
        // Taken before the four corners are added, so n to n + 3 are their indices. The two
        // triangles make a square of 4 by 4.
        const int n = static_cast<int>(surface.points.size());
        for (const auto& [x, y] : {std::pair(-2, -2), {-2, 2}, {2, 2}, {2, -2}})
            surface.points.push_back(last + Math::Vector(x, y, fHeight));
        surface.faces.insert(surface.faces.end(), {{n, n + 1, n + 2}, {n, n + 2, n + 3}});
        const GeometryObject* const models[] = {pUpper.get(), AddObject(surface, Lower)};
        const QString told = DescribeObstacle(models, scans).join('\n');
        EXPECT_EQ(told.contains("can't close"), fHeight > 0) << qPrintable(told);
    }
}

TEST_F(ModelLookTest, AToothlessJawClosesWhateverFoldsItHas)
{
    if (Fixtures::GetScannedJaws().empty())
        GTEST_SKIP() << "There is no sample data.";
    Fixtures::LabelledJaw upper = Fixtures::ScannedJaw("021_upper");
    // Changes the upper jaw in place, before it becomes an object. The lower jaw keeps its teeth.
    Fixtures::LoseTeeth(upper);
    const GeometryObjectRef pUpper(AddObject(upper.surface, Upper)),
        pLower(AddObject(Fixtures::ScannedJaw("021_lower").surface, Lower));
    const GeometryObject* const models[] = {pUpper.get(), pLower.get()};
    const ModelScan scans[] = {{pUpper, {}}, {pLower, {}}};
    // Comparing with an empty text instead of asking whether it is empty makes a failure print
    // what was told.
    EXPECT_EQ(DescribeObstacle(models, scans).join('\n').toStdString(), "");
}

/// Beside the patient's right molars.
struct Cheek {
    // The stretch along y in which the border of the scan is drawn out. Both ends belong to it.
    float yFront, yBack;
    // The way from one ring of points to the next. Its x leads outwards and its z upwards.
    Math::Vector step;
    int nSteps;
    /// Its edge may be turned outwards, and looks like a ridge then.
    float fHighest;
};
// Draws the border of the right side out into a wall of nSteps rings and returns the jaw with it.
// The jaw is taken by value, so the caller's copy keeps its border. New points and faces go to the
// end, which leaves the old indices and any labels that belong to them valid.
Fixtures::Surface AddCheek(Fixtures::Surface jaw, const Cheek& cheek)
{
    // From a border vertex to the index of the first of its new points, which lie in a row from
    // the lowest ring to the highest. Neighbouring edges find the same column here, so the wall
    // hangs together instead of falling into strips.
    std::map<int, int> columns;
    const auto getColumn = [&](int v) {
        const auto [column, bNew] = columns.try_emplace(v, static_cast<int>(jaw.points.size()));
        // A column that exists already adds nothing, since the loop ends at once when bNew is
        // false.
        for (int i = 1; bNew && i <= cheek.nSteps; ++i) {
            Math::Vector way = cheek.step * static_cast<float>(i);
            // The height is limited and the way outwards is not. With a step of {1, 0, 1.5} and a
            // limit of 30, the wall rises for 20 steps and lies flat for the rest.
            way.z = std::min(way.z, cheek.fHighest);
            jaw.points.push_back(jaw.points[v] + way);
        }
        return column->second;
    };
    // The border is taken once, from the jaw as it was before the loop, so the edges of the new
    // wall aren't drawn out in their turn.
    for (const Mesh::BorderEdge& edge : Fixtures::ToMesh(jaw).GetBorderEdges()) {
        const Math::Point& p = jaw.points[edge.nFrom];
        // Judged by the start of the edge alone, so the last edge of a stretch may end a little
        // outside it.
        if (p.x < 20 || p.y < cheek.yFront || p.y > cheek.yBack)
            continue;
        const int nFrom = getColumn(edge.nFrom), nTo = getColumn(edge.nTo);
        // The first ring runs along the border edge from nTo to nFrom, against the edge's own
        // direction, so the new triangles face the same way as the scan they join.
        jaw.faces.insert(jaw.faces.end(), {{edge.nTo, edge.nFrom, nFrom}, {edge.nTo, nFrom, nTo}});
        // Joins ring i - 1 to ring i. The ring at the border is made above, so nSteps rings need
        // nSteps - 1 rounds here.
        for (int i = 1; i < cheek.nSteps; ++i)
            jaw.faces.insert(jaw.faces.end(),
                             {{nTo + i - 1, nFrom + i - 1, nFrom + i}, {nTo + i - 1, nFrom + i, nTo + i}});
    }
    return jaw;
}

TEST_F(ModelLookTest, CheekIsNoRidgeThatAModelHasToShow)
{
    // Rises 30 in the first 20 steps and then goes 10 straight outwards, which is the turned edge
    // that could pass for a ridge.
    const Cheek high{0, 100, {1, 0, 1.5f}, 30, 30};
    PickFormPoints(*AddObject(AddCheek(Fixtures::GeneratedTeeth().lower.surface, high), Lower));
    Run<GeometryJobForm>();
    const QString told = DescribePrintFaults(*document.GetGeometryObjectOfType(Lower)).join('\n');
    EXPECT_TRUE(told.isEmpty()) << qPrintable(told);
}

TEST_F(ModelLookTest, CheekThatABaseLeavesOutDoesntTellHowItsJawStands)
{
    SKIP_WITHOUT_SAMPLES();
    const Cheek high{0, 100, {0, 0, 1}, 20, 30};
    const GeometryObject* pScan = AddObject(AddCheek(Fixtures::ScannedJaw("031_lower").surface, high), Lower);
    // Shows first that the cheek does mislead the check when the scan is judged alone. Without
    // this the empty list of faults at the end would prove nothing.
    EXPECT_FALSE(DescribeLean({&pScan, 1}, true).isEmpty()) << "it seems to be a ridge that leans";
    // The job below makes use of the clip planes, so they are worked out for this scan before it
    // runs.
    document.GetHolder().CalculaterHolderClipPlanes();
    GeometryJobHolder job(&document, HolderSteps::All());
    job.Run(nullptr, L"");
    ASSERT_TRUE(job.IsSucceeded());
    EXPECT_EQ(job.GetFaults().join('\n').toStdString(), "");
}

TEST_F(ModelLookTest, CheekAboveTheTeethOfPlasterIsTold)
{
    for (const bool bCheek : {false, true}) {
        Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
        // The same jaw is cast without cheek as well, so a warning that comes with any plaster
        // would fail the first round.
        if (bCheek)
            jaw.surface = AddCheek(jaw.surface, {0, 100, {0.3f, 0, 1.5f}, 20, 30});
        // AddCheek appends faces without labels. They get label 0, which is that of faces outside
        // the teeth, so there is one label for each face again.
        jaw.labels.resize(jaw.surface.faces.size());
        Fixtures::CastInPlaster(jaw, {"round"});
        const QString told = DescribePrintFaults(*AddObject(jaw.surface, Lower)).join('\n');
        EXPECT_EQ(told.contains("cheek"), bCheek) << qPrintable(told);
    }
}

TEST_F(ModelLookTest, ABaseEndsAtTheGumAndNotOnCheek)
{
    constexpr float Near = 2;
    const Fixtures::Surface jaw = Fixtures::GeneratedTeeth().lower.surface;
    // The plain jaw is kept beside the scan with cheek, because the ends are compared with points
    // that belong to the jaw alone.
    const GeometryObject& scan = *AddObject(AddCheek(jaw, {0, 100, {1, 0, 1.5f}, 30, 30}), Lower);
    CalculateIntraoralPoints(document);
    // Stops here if the number is wrong. With no points at all the loop below would pass without
    // checking anything.
    ASSERT_EQ(scan.parameters.objectPoints.size(), 3u);
    for (const Math::GeometryObjectPoint& end : scan.parameters.objectPoints) {
        const auto isNear = [&](const Math::Point& p) { return p.Distance(end.ptPosition) < Near; };
        EXPECT_TRUE(std::ranges::any_of(jaw.points, isNear)) << end.ptPosition.x;
    }
}

TEST_F(ModelLookTest, AStripOfCheekThatIsNoHigherThanTheTeethIsNoneOfThem)
{
    SKIP_WITHOUT_SAMPLES();
    for (const std::string name : {"078_lower", "099_lower"}) {
        // Both strips reach 14 up in 14 steps, so the limit of 14 doesn't bend them. They lean
        // outwards by 5.6 and 8.4 over that height.
        for (const Cheek& cheek : {Cheek{6, 17, {0.4f, 0, 1}, 14, 14}, Cheek{0, 12, {0.6f, 0, 1}, 14, 14}}) {
            document.ClearContent();
            AddObject(AddCheek(Fixtures::ScannedJaw(name).surface, cheek), Lower);
            CalculateIntraoralPoints(document);
            Run<GeometryJobForm>();
            const QString told = DescribePrintFaults(*document.GetGeometryObjectOfType(Lower)).join('\n');
            EXPECT_TRUE(told.isEmpty()) << name << cheek.yFront << qPrintable(told);
        }
    }
}

TEST_F(ModelLookTest, GumThatTheFormHasCutOffIsNoLostTooth)
{
    SKIP_WITHOUT_SAMPLES();
    // Some files hold so few digits that triangles lose their area, and the form mends them first.
    constexpr float Step = 0.05f;
    Fixtures::Surface scan = Fixtures::ScannedJaw("042_lower").surface;
    // Rounds to the nearest multiple of 0.05, so 1.234 becomes 1.25. Corners closer together than
    // that can fall on one place, which is how triangles lose their area.
    for (Math::Point& p : scan.points)
        p = {std::round(p.x / Step) * Step, std::round(p.y / Step) * Step, std::round(p.z / Step) * Step};
    AddObject(scan, Lower);
    // Filling and smoothing come before the points are placed, because the points have to lie on
    // the surface that the form job gets.
    Run<GJ_FillSmallHolles>();
    Run<GJ_SmoothEdges>();
    CalculateIntraoralPoints(document);
    Run<GeometryJobForm>();
    const QString told = DescribePrintFaults(*document.GetGeometryObjectOfType(Lower)).join('\n');
    EXPECT_TRUE(told.isEmpty()) << qPrintable(told);
}

TEST_F(ModelLookTest, TeethBesideABaseAskForWhatMendsThem)
{
    for (const bool bMoved : {false, true}) {
        document.ClearContent();
        GeometryObject& scan = *AddObject(Fixtures::GeneratedTeeth().lower.surface, Lower);
        CalculateIntraoralPoints(document);
        ASSERT_FALSE(scan.parameters.objectPoints.empty());
        // Moves one of the placed points by 2 towards the front before the form uses it. In the
        // other round it stays where it was calculated.
        scan.parameters.objectPoints[1].ptPosition.y -= bMoved ? 2 : 0;
        Run<GeometryJobForm>();
        const QString text =
            Describe({ModelFault::TeethHang, 0, {}}, *document.GetGeometryObjectOfType(Lower));
        EXPECT_EQ(text.contains("place its points"), bMoved) << qPrintable(text);
        EXPECT_EQ(text.contains("border of its scan"), !bMoved) << qPrintable(text);
    }
}

TEST_F(ModelLookTest, AToothThatTheBrushTookAsksForUndo)
{
    constexpr float Crown = 5;
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    PickFormPoints(*AddObject(jaw.surface, Lower));
    Run<GeometryJobForm>();
    // Labels and faces run in parallel, so the position of the first label 45 is also the index of
    // a face of that tooth. The label has to occur, or the index would lie past the last face.
    const auto face = std::ranges::find(jaw.labels, 45) - jaw.labels.begin();
    const Math::Point place = jaw.surface.points[jaw.surface.faces[face][0]];
    GeometryObject& model = *document.GetGeometryObjectOfType(Lower);
    // The form job has built another mesh, so the indices of the scan mean nothing here and the
    // tooth is found by its place. Faces whose first corner lies within 5 of it are marked for
    // removal.
    for (Face& f : model.vecFaces) {
        if (model.vecVertices[f.nVertices[0]].ptPosition.Distance(place) < Crown)
            f.nFlags |= FaceSelected;
    }
    document.GetSelection()->SetBrushType(SphereBrush);
    document.GetSelection()->RemoveSelectedFaces();
    const QString told = DescribePrintFaults(*document.GetGeometryObjectOfType(Lower)).join('\n');
    // A number that begins with 4 stands on the patient's right, which the text has to say along
    // with the advice to undo.
    EXPECT_TRUE(told.contains("is cut or covered, on the patient's right. Undo what was cut off by hand"))
        << qPrintable(told);
}

TEST_F(ModelLookTest, AToothThatIsLostBeforeAnyCutAsksForNoPlanes)
{
    PickFormPoints(*AddObject(Fixtures::GeneratedTeeth().lower.surface, Lower));
    Run<GeometryJobForm>();
    // Again a fault made by hand, on a model that the form job made and no plane has cut. The
    // advice must not send the user to planes that weren't used.
    const QString told = Describe({ModelFault::TeethLost, 0, {}}, *document.GetGeometryObjectOfType(Lower));
    EXPECT_TRUE(told.contains("such as lip or cheek")) << qPrintable(told);
    EXPECT_FALSE(told.contains("plane")) << qPrintable(told);
}

TEST_F(ModelLookTest, WhatSeveralFaultsAskForIsSaidOnce)
{
    // Describe needs some model to speak about, and a sphere will do because the faults are given
    // and not searched for.
    const GeometryObject& model = *AddObject(Fixtures::Sphere({}, 10, 200), Lower);
    QStringList faults;
    for (const ModelFault fault : {ModelFault::TeethLost, ModelFault::PalateLost, ModelFault::Open})
        faults << Describe({fault, 0, {}}, model);
    // Works on the list in place and keeps its number of lines. The first fault loses its advice
    // and ends with the place, while the second still carries the advice.
    SayRemediesOnce(faults);
    ASSERT_EQ(faults.size(), 3);
    EXPECT_TRUE(faults[0].endsWith("on the patient's left.")) << qPrintable(faults[0]);
    EXPECT_TRUE(faults[1].endsWith("is missing. Check the position of the jaw and of the planes."))
        << qPrintable(faults[1]);
}

TEST_F(ModelLookTest, CheekHasNoToothBehindIt)
{
    SKIP_WITHOUT_SAMPLES();
    const Fixtures::Surface jaw = Fixtures::ScannedJaw("078_lower").surface;
    for (const Cheek& cheek : {Cheek{12, 16, {0, 0, 1}, 8, 14}, Cheek{12, 16, {0, 0, 1}, 11, 14},
                               Cheek{18, 26, {0, 0, 1}, 8, 14}}) {
        // The scan has the cheek and the model has not, so the cheek counts as something that was
        // lost on the way. Both are passed directly, which is why two lower jaws may stand in the
        // document.
        const GeometryObject &scan = *AddObject(AddCheek(jaw, cheek), Lower), &model = *AddObject(jaw, Lower);
        const QString told = DescribeFaults(scan, model).join('\n');
        EXPECT_FALSE(told.contains("cut or covered")) << cheek.yFront << qPrintable(told);
    }
}

TEST_F(ModelLookTest, WhatLiesWithinItsOwnScanIsNoLostTooth)
{
    SKIP_WITHOUT_SAMPLES();
    // Beside brackets a scan passes through itself.
    constexpr float HalfWidth = 1.6f, HalfHeight = 1.4f, Inwards = 1, Upwards = 4;
    // The centres and directions are measured on the untouched jaw, while the points are moved in
    // a copy.
    const Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("035_lower");
    Fixtures::Surface scan = jaw.surface;
    for (const Fixtures::ToothPoints& tooth : GetToothPoints(jaw)) {
        // A set, because neighbouring triangles share their corners. A vertex that was visited
        // once for each triangle would be moved several times.
        std::set<int> vertices;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (jaw.labels[f] == tooth.nNumber)
                vertices.insert(jaw.surface.faces[f].begin(), jaw.surface.faces[f].end());
        }
        for (const int v : vertices) {
            Math::Point& p = scan.points[v];
            const Math::Vector way = p - tooth.centre;
            // Takes a small patch on the outer side of each tooth: more than 1 outwards from its
            // centre, within 1.6 along the row and within 1.4 of its height.
            if (way.Dot(tooth.outward) > 1 && std::abs(way.Dot(tooth.along)) < HalfWidth &&
                std::abs(way.z) < HalfHeight)
                p += Math::Vector(0, 0, Upwards) - tooth.outward * Inwards;
        }
    }
    AddObject(scan, Lower);
    CalculateIntraoralPoints(document);
    Run<GeometryJobForm>();
    const QString told = DescribePrintFaults(*document.GetGeometryObjectOfType(Lower)).join('\n');
    EXPECT_TRUE(told.isEmpty()) << qPrintable(told);
}

TEST_F(ModelLookTest, AHoleThatCanOnlyBeClosedFlatIsTold)
{
    // Around the highest place of each tooth, as the brush cuts it.
    struct Hole {
        int nTooth;
        float fRadius;
        bool bTold;
    };
    for (const auto& [nTooth, fRadius, bTold] :
         std::initializer_list<Hole>{{11, 2.5f, true}, {11, 0.8f, false}, {26, 3, true}}) {
        document.ClearContent();
        const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
        Fixtures::Surface scan = jaw.surface;
        // Starts higher than the teeth of the generated jaw. The loop looks for the smallest z of
        // the tooth, since an upper tooth points downwards.
        Math::Point tip(0, 0, 100);
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            for (const int v : scan.faces[f])
                tip = jaw.labels[f] == nTooth && scan.points[v].z < tip.z ? scan.points[v] : tip;
        }
        // A triangle goes if any of its corners is near enough, so the hole is at least as wide as
        // the radius. The points stay in place, which keeps the indices of the remaining faces
        // valid.
        std::erase_if(scan.faces, [&](const auto& face) {
            return std::ranges::any_of(face, [&](int v) { return scan.points[v].Distance(tip) < fRadius; });
        });
        PickFormPoints(*AddObject(scan, Upper));
        const auto isTold = [&](const QStringList& lines) {
            return lines.join("").contains("too large to be closed");
        };
        // Looks the jaw up anew at each use, so it gives whatever object the document holds after
        // a job and not one from before.
        const auto getModel = [&]() -> GeometryObject& { return *document.GetGeometryObjectOfType(Upper); };
        EXPECT_EQ(isTold(DescribeHolesInTeeth(getModel())), bTold) << nTooth << " " << fRadius;
        // Who fills the small holes first hears of it as well.
        Run<GJ_FillSmallHolles>();
        // The points are picked on the filled jaw and before the form job, which builds the base
        // from them.
        PickFormPoints(getModel());
        Run<GeometryJobForm>();
        // The answer has to be the same as for the scan: a hole of 2.5 is still told after it was
        // filled, and one of 0.8 is told neither before nor after.
        EXPECT_EQ(isTold(DescribePrintFaults(getModel())), bTold) << nTooth << " " << fRadius;
    }
}

TEST_F(ModelLookTest, AToothThatTheScannerWasLedPastIsToldAndAGapIsNone)
{
    // In millimetres, to either side of the tooth.
    constexpr float Beside = 9;
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    const std::vector<Fixtures::ToothPoints> teeth = GetToothPoints(jaw);
    for (const int nTooth : {46, 45, 44, 36}) {
        // The tooth has to be among those that were measured, because the result is used without a
        // check.
        const auto tooth = std::ranges::find(teeth, nTooth, &Fixtures::ToothPoints::nNumber);
        // Half the distance between the two width points, so a tooth 10 wide is cleared for 5 to
        // either side of its centre.
        const float fHalf =
            static_cast<float>(tooth->widthPoints[0].ptPosition.Distance(tooth->widthPoints[1].ptPosition)) /
            2;
        // Either the tooth's surface is taken out, as if the scanner had missed it, or its points
        // are pressed down, as if there were a gap. Each round does one of the two to an untouched
        // copy.
        for (const bool bSkipped : {true, false}) {
            Fixtures::Surface scan = jaw.surface;
            // As low as the gum between the teeth.
            for (Math::Point& p : scan.points) {
                const Math::Vector way = p - tooth->centre;
                const float fAlong = std::abs(way.Dot(tooth->along)),
                            fOut = std::abs(way.Dot(tooth->outward));
                // Taking the minimum flattens the crown and leaves gum alone that is lower
                // already, so no wall is raised around the gap.
                if (!bSkipped && fAlong < fHalf && fOut < Beside)
                    p.z = std::min(p.z, tooth->centre.z - 5);
            }
            std::erase_if(scan.faces, [&](const auto& face) {
                const Math::Vector way = scan.points[face[0]] - tooth->centre;
                // Uses the same box as above, but judges a triangle by its first corner.
                return bSkipped && std::abs(way.Dot(tooth->along)) < fHalf &&
                       std::abs(way.Dot(tooth->outward)) < Beside;
            });
            const QStringList told = DescribeHolesInTeeth(*AddObject(scan, Lower));
            EXPECT_EQ(told.join("").contains("Scan the tooth anew"), bSkipped)
                << nTooth << qPrintable(told.join(""));
        }
    }
}

TEST_F(ModelLookTest, AHoleBehindTheLastToothIsClosedWithARemark)
{
    constexpr float Radius = 2;
    // In the middle of the back of a tooth.
    for (const auto& [nTooth, bTold] : std::initializer_list<std::pair<int, bool>>{{27, false}, {26, true}}) {
        document.ClearContent();
        const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
        const auto [low, high] = GetMeshBounds(ToMesh(Fixtures::GetLabelledFaces(jaw, nTooth)));
        // The middle of the tooth's rear side: halfway in width and height and at the greatest y.
        // Tooth 27 is the last of its row, while 26 has a neighbour there.
        const Math::Point back((low.x + high.x) / 2, high.y, (low.z + high.z) / 2);
        Fixtures::Surface scan = jaw.surface;
        std::erase_if(scan.faces, [&](const auto& face) {
            return std::ranges::any_of(face, [&](int v) { return scan.points[v].Distance(back) < Radius; });
        });
        AddObject(scan, Upper);
        const auto getModel = [&]() -> GeometryObject& { return *document.GetGeometryObjectOfType(Upper); };
        // Compares being empty with being told, which are opposites, so the two have to differ.
        EXPECT_NE(DescribeHolesInTeeth(getModel()).isEmpty(), bTold) << nTooth;
        Run<GJ_FillSmallHolles>();
        PickFormPoints(getModel());
        Run<GeometryJobForm>();
        EXPECT_NE(DescribePrintFaults(getModel()).isEmpty(), bTold) << nTooth;
        // Behind the last tooth the hole is closed and a remark about half a tooth remains. For
        // tooth 26 it is a fault, and the remark must not name that side as well.
        EXPECT_EQ(DescribeHalfTeeth(getModel()).join("").contains("on the patient's left"), !bTold) << nTooth;
    }
}

TEST_F(ModelLookTest, ADieBesideItsJawIsNoToothWithAHole)
{
    SKIP_WITHOUT_SAMPLES();
    constexpr int Molar = 17;
    const Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("001_upper");
    // Copies all the points of the jaw but fills in the faces of one tooth below, so the indices
    // can be used as they are. Moved by 80, the die stands apart from its jaw.
    Fixtures::Surface die{jaw.surface.points, {}};
    for (Math::Point& p : die.points)
        p.x += 80;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] == Molar)
            die.faces.push_back(jaw.surface.faces[f]);
    }
    EXPECT_TRUE(DescribeHolesInTeeth(*AddObject(Join(jaw.surface, die), Upper)).isEmpty());
}

TEST_F(ModelLookTest, AMolarThatHasLostAllItsCuspsIsTold)
{
    SKIP_WITHOUT_SAMPLES();
    constexpr float Lost = 3;
    // The second stands behind two that are worn flat.
    for (const auto& [name, nMolar] :
         std::initializer_list<std::pair<std::string, int>>{{"026_lower", 36}, {"001_upper", 27}}) {
        const Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(name);
        // How far a triangle reaches towards the biting side. Heights of an upper jaw are turned
        // round, so the greater value is nearer to the tip in both jaws.
        const auto getTop = [&](size_t f) {
            const auto getHeight = [&](int v) {
                return jaw.bUpper ? -jaw.surface.points[v].z : jaw.surface.points[v].z;
            };
            return std::ranges::max(jaw.surface.faces[f] | std::views::transform(getHeight));
        };
        float fTip = -FLT_MAX;
        for (size_t f = 0; f < jaw.labels.size(); ++f)
            fTip = jaw.labels[f] == nMolar ? std::max(fTip, getTop(f)) : fTip;
        Fixtures::Surface scan{jaw.surface.points, {}};
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            // Keeps other teeth and gum whole, and of the molar what stays more than 3 under its
            // tip. With the tip at 10, a triangle that reaches 7.5 goes and one that reaches 6.5
            // stays.
            if (jaw.labels[f] != nMolar || getTop(f) < fTip - Lost)
                scan.faces.push_back(jaw.surface.faces[f]);
        }
        const QStringList told = DescribeHolesInTeeth(*AddObject(scan, jaw.bUpper ? Upper : Lower));
        EXPECT_TRUE(told.join("").contains("too large to be closed")) << name;
    }
}

TEST_F(ModelLookTest, TeethThatWereScannedFromOneSideAreTold)
{
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    const auto getMiddle = [&](int nTooth) {
        return GetMeshBounds(ToMesh(Fixtures::GetLabelledFaces(jaw, nTooth))).first * 0.5f +
               GetMeshBounds(ToMesh(Fixtures::GetLabelledFaces(jaw, nTooth))).second * 0.5f;
    };
    const Math::Point premolar = getMiddle(44), molar = getMiddle(46);
    // The direction from tooth 44 to tooth 46, flat in the plane of the table and of length 1, so
    // the products below are distances in millimetres.
    const Math::Vector along = Math::GetUnit(Math::Vector(molar.x - premolar.x, molar.y - premolar.y, 0));
    // The direction above turned by a right angle, so a cut on this side or on the opposite one
    // runs along the row of teeth.
    const Math::Vector across(along.y, -along.x, 0);
    struct Cut {
        Math::Vector outwards;
        /// Along the row, from the middle of the first molar.
        double fReach;
        /// It is there, as a piece of its own.
        bool bScannedAlone;
        bool bTold;
    };
    // The last case uses the row's own direction as outwards. With a reach of 40 it takes away
    // everything from the middle of the molar backwards, as when a scan ends there.
    for (const auto& [outwards, fReach, bScannedAlone, bTold] :
         std::initializer_list<Cut>{{across, 15, false, true},
                                    {across, 5, false, true},
                                    {-across, 5, false, true},
                                    {across, 15, true, false},
                                    {along, 40, false, true}}) {
        document.ClearContent();
        Fixtures::Surface scan = jaw.surface;
        // Sorts the faces that stay to the front and returns the range of the others. Faces stay
        // if they are on the other side of the arch, farther along the row than the reach, or on
        // the side away from outwards.
        const auto side = std::ranges::partition(scan.faces, [&](const auto& face) {
            const Math::Vector way = scan.points[face[0]] - molar;
            return scan.points[face[0]].x * molar.x < 0 || std::abs(way.Dot(along)) > fReach ||
                   way.Dot(outwards) < 0;
        });
        // Copied before the range is erased, because the iterators are no longer valid afterwards.
        const Fixtures::Surface piece{scan.points, {side.begin(), side.end()}};
        scan.faces.erase(side.begin(), side.end());
        // Puts the missing side back as a separate piece. Nothing is missing then, so nothing may
        // be told although the surface has a gap in its mesh.
        if (bScannedAlone)
            scan = Join(scan, piece);
        EXPECT_EQ(!DescribeHolesInTeeth(*AddObject(scan, Lower)).isEmpty(), bTold)
            << outwards.x << ' ' << fReach;
    }
}

TEST_F(ModelLookTest, TeethThatGoOnInAnotherPieceOfTheScanAreWhole)
{
    constexpr float Seam = 12;
    Fixtures::Surface left = Fixtures::GeneratedTeeth().lower.surface, right = left;
    // Both halves begin as the same jaw, so one test by the first corner puts each triangle into
    // exactly one of them and none is lost at the seam.
    const auto isRight = [&](const auto& face) { return left.points[face[0]].x >= Seam; };
    std::erase_if(left.faces, isRight);
    std::erase_if(right.faces, std::not_fn(isRight));
    // Pieces never fit each other quite.
    for (Math::Point& p : right.points)
        p.x += 0.05f;
    EXPECT_TRUE(DescribeHolesInTeeth(*AddObject(Join(left, right), Lower)).isEmpty());
}

TEST_F(ModelLookTest, AScrapThatFloatsOverAToothIsNeitherOneWithAHoleNorALostOne)
{
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    const auto [low, high] = GetMeshBounds(ToMesh(Fixtures::GetLabelledFaces(jaw, 44)));
    const Math::Point middle = low * 0.5f + high * 0.5f;
    // Towards the tongue and towards the cheek.
    for (const float fAside : {-4.0f, 4.0f}) {
        document.ClearContent();
        Fixtures::Surface scrap = jaw.surface;
        std::erase_if(scrap.faces, [&](const auto& face) {
            // Cuts the scrap out of the jaw itself, as what lies within 7 of the middle of the top
            // of tooth 44, so it is shaped like a real crown.
            return scrap.points[face[0]].Distance({middle.x, middle.y, high.z}) > 7;
        });
        for (Math::Point& p : scrap.points)
            p = p + Math::Vector(middle.x > 0 ? fAside : -fAside, 0, 2);
        const GeometryObject &scan = *AddObject(Join(jaw.surface, scrap), Lower),
                             &model = *AddObject(jaw.surface, Lower);
        EXPECT_TRUE(DescribeHolesInTeeth(scan).isEmpty()) << fAside;
        // The model is the jaw without the scrap. What is gone from the scan was a loose piece, so
        // no tooth may be called cut.
        const QString told = DescribeFaults(scan, model).join('\n');
        EXPECT_FALSE(told.contains("cut or covered")) << "a base leaves it out: " << qPrintable(told);
    }
}

TEST_F(ModelLookTest, AWisdomToothMayBeScannedInPart)
{
    SKIP_WITHOUT_SAMPLES();
    for (const auto& [nTooth, bTold] : std::initializer_list<std::pair<int, bool>>{{47, true}, {48, false}}) {
        const Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("019_lower");
        const std::vector<Fixtures::ToothPoints> teeth = GetToothPoints(jaw);
        const auto tooth = std::ranges::find(teeth, nTooth, &Fixtures::ToothPoints::nNumber);
        constexpr float HalfATooth = 5;
        Fixtures::Surface scan = jaw.surface;
        std::erase_if(scan.faces, [&](const auto& face) {
            const Math::Vector way = scan.points[face[0]] - tooth->centre;
            // Takes away the outer half of the tooth, up to 5 along the row to either side of its
            // centre. The same loss is a fault in tooth 47 and none in tooth 48.
            return std::abs(way.Dot(tooth->along)) < HalfATooth && way.Dot(tooth->outward) > 0;
        });
        // Wherever its front is.
        for (const float fTurn : {0.0f, 25.0f, -25.0f, 180.0f}) {
            Math::Matrix turn;
            turn.RotateZ(fTurn);
            // Turned from the same damaged scan each time, so the angles don't add up. Which tooth
            // is the last must not depend on the way the jaw faces.
            Fixtures::Surface turned = scan;
            for (Math::Point& p : turned.points)
                p = p * turn;
            EXPECT_NE(DescribeHolesInTeeth(*AddObject(turned, Lower)).isEmpty(), bTold)
                << nTooth << ' ' << fTurn;
        }
    }
}

TEST_F(ModelLookTest, AScanThatEndsInTheMiddleOfItsLastMolarIsTold)
{
    // A share just past the whole tooth, so the scan ends behind it and nothing may be told. At
    // 0.4 and 0.6 the end lies within the tooth.
    constexpr float BehindTooth = 1.1f;
    const auto check = [&](const Fixtures::LabelledJaw& jaw, int nTooth) {
        for (const float fShare : {0.4f, 0.6f, BehindTooth}) {
            const QString told =
                DescribeHolesInTeeth(*AddObject(EndAt(jaw, nTooth, fShare), jaw.bUpper ? Upper : Lower))
                    .join('\n');
            // The first digit of the number gives the side: 47 / 10 is 4 and so right, 27 / 10 is
            // 2 and so left.
            const QString side = nTooth / 10 == 1 || nTooth / 10 == 4 ? "right" : "left";
            EXPECT_EQ(told.contains("ends in the middle of a tooth, on the patient's " + side),
                      fShare < BehindTooth)
                << nTooth << ' ' << fShare << ' ' << qPrintable(told);
            // A line break would mean a second message about the same end of the scan.
            EXPECT_EQ(told.count('\n'), 0) << qPrintable(told);
        }
    };
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const int nTooth : {17, 27, 37, 47})
        check(nTooth < 30 ? teeth.upper : teeth.lower, nTooth);
    // The generated jaws are checked before this, so that part also runs where there are no
    // samples.
    SKIP_WITHOUT_SAMPLES();
    // The second has a half of a molar that is too low to be known as one, the third a long arch. The last
    // one is only known by the other half of the arch.
    for (const auto& [name, nTooth] : std::initializer_list<std::pair<std::string, int>>{
             {"019_lower", 37}, {"013_lower", 47}, {"013_upper", 27}, {"026_lower", 47}})
        check(Fixtures::ScannedJaw(name), nTooth);
}

/// All around, ragged by the two phases, and farther out with each ring.
void HangCheekBeside(Fixtures::LabelledJaw& jaw, float fWide, float fFirst, float fSecond)
{
    std::vector<Math::Point>& points = jaw.surface.points;
    // The point from which outwards is reckoned lies 12 in front of the rear end of the scan, so
    // the cheek spreads around the last molars and not just to the sides.
    const float yMiddle = std::ranges::max(points, {}, &Math::Point::y).y - 12;
    for (int nRing = 0; nRing < 4; ++nRing) {
        const size_t nBefore = points.size();
        // Appends new points to the jaw, which are recognised below by their index from nBefore
        // on. They are then moved away from where the table would have been.
        Fixtures::PutOnTable(jaw, false);
        for (size_t i = nBefore; i < points.size(); ++i) {
            // Finds the border point straight above or below a new one by its equal x and y. The
            // older point comes first in the list, and the search can't fail because the new point
            // itself would match.
            const auto border = std::ranges::find_if(
                points, [&](const Math::Point& p) { return p.x == points[i].x && p.y == points[i].y; });
            const Math::Vector out = Math::GetUnit(Math::Vector(border->x, border->y - yMiddle, 0));
            const float fTurn = std::atan2(out.y, -out.x);
            const float fRagged = std::sin(3 * fTurn + fFirst) + 0.4f * std::sin(11 * fTurn + fSecond);
            // The two waves together lie between -1.4 and 1.4, so a width of 1.8 reaches out by at
            // most 2.52. Where they are negative a sliver of 0.001 is left, so the ring doesn't
            // shrink into the scan.
            const float fOut = std::max(0.001f, fWide * fRagged);
            // Rises by 0.7 for each millimetre outwards. The next round starts from this ring,
            // which is why the cheek grows with each one.
            points[i] = *border + out * fOut + Math::Vector(0, 0, 0.7f * fOut);
        }
    }
}

TEST_F(ModelLookTest, CheekThatHangsBesideALastMolarIsNoHalfTooth)
{
    SKIP_WITHOUT_SAMPLES();
    // Hides the Cheek declared above within this test. The numbers are passed on to
    // HangCheekBeside.
    struct Cheek {
        std::string scan;
        float fWide, fFirst, fSecond;
    };
    for (const auto& [name, fWide, fFirst, fSecond] :
         std::initializer_list<Cheek>{{"013_lower", 1.4f, 19.6f, 64.4f},
                                      {"022_lower", 1.8f, 1.4f, 4.6f},
                                      {"022_lower", 1, 14.7f, 48.3f}}) {
        document.ClearContent();
        Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(name);
        HangCheekBeside(jaw, fWide, fFirst, fSecond);
        AddObject(jaw.surface, Lower);
        Run<GJ_SmoothEdges>();
        EXPECT_EQ(DescribeHolesInTeeth(*document.GetGeometryObjectOfType(Lower)).join('\n').toStdString(), "")
            << name << ' ' << fWide;
    }
}

TEST_F(ModelLookTest, HalfAWisdomToothIsNoFaultWhereverItStands)
{
    SKIP_WITHOUT_SAMPLES();
    // They stand where other patients have their seventh tooth.
    for (const auto& [name, nTooth] : std::initializer_list<std::pair<std::string, int>>{
             {"008_lower", 38}, {"008_upper", 18}, {"031_lower", 48}}) {
        const Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(name);
        // In a small jaw all the more.
        for (const float fSize : {1.0f, 0.8f}) {
            SCOPED_TRACE(name + ' ' + std::to_string(fSize));
            Fixtures::Surface half = EndAt(jaw, nTooth, 0.5f);
            // Scales the half jaw about the origin, so the tooth becomes smaller than sizes taken
            // from ordinary jaws.
            for (Math::Point& p : half.points)
                p = p * fSize;
            const GeometryObject& scan = *AddObject(half, jaw.bUpper ? Upper : Lower);
            EXPECT_EQ(DescribeHolesInTeeth(scan).join('\n').toStdString(), "");
            // The half tooth has to be found all the same. It is reported among the half teeth and
            // not as a fault, so the silence above doesn't come from overlooking it.
            EXPECT_FALSE(GetHolesInTeeth(scan).halfTeeth.empty());
        }
    }
}

// Returns the faces that pass the test together with their labels. All points are kept, used or
// not, so a face has the same three indices in the part as in the whole jaw, which KeepUpTo relies
// on when it compares them.
Fixtures::LabelledJaw KeepFaces(const Fixtures::LabelledJaw& jaw,
                                const std::function<bool(const std::array<int, 3>&)>& isKept)
{
    Fixtures::LabelledJaw part{{jaw.surface.points, {}}, {}, jaw.bUpper};
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (isKept(jaw.surface.faces[f])) {
            part.surface.faces.push_back(jaw.surface.faces[f]);
            part.labels.push_back(jaw.labels[f]);
        }
    }
    return part;
}

// EndAt gives back a surface without labels. They are recovered by keeping those faces of the
// labelled jaw whose three indices are still in the shortened scan, so EndAt has to leave
// numbering and corner order as they are.
Fixtures::LabelledJaw KeepUpTo(const Fixtures::LabelledJaw& jaw, int nTooth, float fShare)
{
    const Fixtures::Surface scan = EndAt(jaw, nTooth, fShare);
    const std::set faces(scan.faces.begin(), scan.faces.end());
    return KeepFaces(jaw, [&](const auto& face) { return faces.contains(face); });
}

/// No more gum than the next triangles.
Fixtures::LabelledJaw TrimAround(const Fixtures::LabelledJaw& jaw, int nTooth)
{
    std::set<int> ofTooth;
    float yFront = FLT_MAX, xTooth = 0;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        for (const int v : jaw.surface.faces[f]) {
            // The label is tested first, so vertices of other teeth don't get into the set. A
            // vertex that was inserted before is skipped.
            if (jaw.labels[f] == nTooth && ofTooth.insert(v).second) {
                xTooth = jaw.surface.points[v].x;
                yFront = std::min(yFront, jaw.surface.points[v].y);
            }
        }
    }
    return KeepFaces(jaw, [&](const auto& face) {
        const Math::Point& p = jaw.surface.points[face[0]];
        // Of xTooth the sign alone matters: a negative product means the other side of the arch.
        // Kept are that side, what lies in front of the tooth, and triangles that share a corner
        // with it.
        return p.x * xTooth < 0 || p.y < yFront ||
               std::ranges::any_of(face, [&](int v) { return ofTooth.contains(v); });
    });
}

/// As scanners' programs trim their scans.
Fixtures::LabelledJaw TrimAroundTeeth(const Fixtures::LabelledJaw& jaw, float fGum)
{
    // Holds a corner once for each tooth triangle that uses it. Repeated places don't change the
    // distance to the nearest one.
    std::vector<Math::Point> ofTeeth;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        for (const int v : jaw.surface.faces[f]) {
            if (jaw.labels[f] != 0)
                ofTeeth.push_back(jaw.surface.points[v]);
        }
    }
    const Mesh::VertexCells cells(ofTeeth);
    return KeepFaces(jaw, [&](const auto& face) {
        const Math::Point middle =
            (jaw.surface.points[face[0]] + jaw.surface.points[face[1]] + jaw.surface.points[face[2]]) / 3.0f;
        // A triangle stays if its middle is nearer than fGum to some corner of a tooth, so the
        // teeth keep a rim of gum of about that width.
        return ofTeeth[cells.FindNearest(middle)].Distance(middle) < fGum;
    });
}

TEST_F(ModelLookTest, TheCrownOfACutOutToothTellsWhetherItWasScannedWhole)
{
    // Describes one jaw before and after its teeth are cut out, first as scanned and then on a
    // base. The two texts are pieces that have to occur in the description at each stage.
    const auto check = [&](const Fixtures::LabelledJaw& jaw, const std::string& before,
                           const std::string& after) {
        for (const bool bBased : {false, true}) {
            SCOPED_TRACE(bBased ? "on a base" : "as scanned");
            document.ClearContent();
            // The other jaw stays empty, so what is told can come from this one alone.
            Fixtures::Dentition teeth;
            (jaw.bUpper ? teeth.upper : teeth.lower) = jaw;
            Fixtures::AddMarkedJaws(document, teeth);
            if (bBased) {
                CalculateIntraoralPoints(document);
                Run<GeometryJobForm>();
            }
            Contours::CaseContours& contours = document.GetContours();
            // Looked up after the base was made, so it is the jaw that is going to be cut. The
            // reference is held while the segmentation works on the document.
            const GeometryObjectRef pJaw(contours.FindJaw(jaw.bUpper));
            const auto describe = [&] {
                return DescribeGapsOfCutOutTeeth(*pJaw, document).join('\n').toStdString();
            };
            EXPECT_NE(describe().find(before), std::string::npos) << describe();
            History::HistorySet dropped;
            // The contours have to be segmented after this job, and the gaps are then described
            // again from the same jaw.
            GJ_Segmentation(&document, true, false, dropped).Run(&progress, L"");
            std::wstring message;
            EXPECT_TRUE(contours.SegmentTeeth(message));
            // Any text contains an empty one, so the search below can't tell that nothing was
            // said. Comparing the two for emptiness does.
            EXPECT_EQ(describe().empty(), after.empty()) << describe();
            EXPECT_NE(describe().find(after), std::string::npos) << describe();
        }
    };
    const Fixtures::LabelledJaw generated = Fixtures::GeneratedTeeth().upper;
    const std::string left = "on the patient's left", right = "on the patient's right";
    check(TrimAround(generated, 27), "", "");
    check(KeepUpTo(generated, 27, 0.6f), left, left);
    SKIP_WITHOUT_SAMPLES();
    // Whole, but hardly out of its gum.
    check(TrimAround(Fixtures::ScannedJaw("013_lower"), 47), "", "");
    // What there is of its gum is cut out with it.
    check(TrimAroundTeeth(Fixtures::ScannedJaw("099_lower"), 2), "", "");
    // In a jaw that leans.
    Fixtures::LabelledJaw leaning = Fixtures::ScannedJaw("022_lower");
    Math::Matrix lean;
    // Turned about the x axis, so the jaw tips from front to back while its sides stay level.
    lean.RotateX(6);
    for (Math::Point& p : leaning.surface.points)
        p = p * lean;
    check(leaning, "", "");
    // Its outer side is missing, whose border falls off as that of a whole tooth does.
    check(Fixtures::ScannedJaw("097_upper"), left, left);
    // The first ends right behind a whole tooth. The border of the last seems to lie in gum.
    check(KeepUpTo(Fixtures::ScannedJaw("037_lower"), 47, 1.2f), right, "");
    check(Fixtures::ScannedJaw("042_lower"), right, right);
    check(Fixtures::ScannedJaw("031_lower"), "", right);
}

TEST_F(ModelLookTest, WhatABaseHasDrawnFromACrownIsNoPartThatTheCutHasLost)
{
    SKIP_WITHOUT_SAMPLES();
    // Tooth 47 keeps hardly any gum, so the base has to begin right at its crown and draws some of
    // its surface along.
    Fixtures::AddMarkedJaws(document, {{}, TrimAround(Fixtures::ScannedJaw("026_lower"), 47)});
    std::wstring message;
    ASSERT_TRUE(document.GetHolder().BuildHolder(HolderSteps::All(), message));
    History::HistorySet dropped;
    GJ_Segmentation(&document, true, false, dropped).Run(&progress, L"");
    EXPECT_TRUE(document.GetContours().SegmentTeeth(message));
    // No message may remain from the segmentation: what the base took from the crown must not be
    // reported as lost by the cut.
    EXPECT_EQ(message, L"");
}

TEST_F(ModelLookTest, FinerTrianglesMakeNoThinParts)
{
    SKIP_WITHOUT_SAMPLES();
    Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("080_lower");
    // Refined twice, so the same shape is made of far smaller triangles. A part must not count as
    // thin because its triangles are.
    Fixtures::Refine(jaw);
    Fixtures::Refine(jaw);
    AddObject(jaw.surface, Lower);
    Run<GJ_SmoothEdges>();
    CalculateIntraoralPoints(document);
    Run<GeometryJobForm>();
    EXPECT_EQ(DescribePrintFaults(*document.GetGeometryObjectOfType(Lower)).join('\n').toStdString(), "");
}

TEST_F(ModelLookTest, HalfALastToothThatFewNeedIsToldWithoutAFault)
{
    // A half tooth has to give no fault but a remark. The side is a piece of that remark, and if
    // it is empty there must be no remark either.
    const auto check = [&](const Fixtures::Surface& scan, int nType, const std::string& side) {
        document.ClearContent();
        AddObject(scan, nType);
        CalculateIntraoralPoints(document);
        Run<GeometryJobForm>();
        const auto describe = [&] {
            return DescribeHalfTeeth(*document.GetGeometryObjectOfType(nType)).join('\n').toStdString();
        };
        EXPECT_EQ(DescribePrintFaults(*document.GetGeometryObjectOfType(nType)).join('\n').toStdString(), "");
        EXPECT_EQ(describe().empty(), side.empty()) << describe();
        EXPECT_NE(describe().find(side), std::string::npos) << describe();
    };
    const Fixtures::LabelledJaw generated = Fixtures::GeneratedTeeth().upper;
    check(generated.surface, Upper, "");
    check(EndAt(generated, 25, 0.5f), Upper, "tooth of \"\" on the patient's left");
    SKIP_WITHOUT_SAMPLES();
    struct Scan {
        std::string name;
        std::string side;
    };
    // Wisdom teeth, or none. One of them stands where a seventh tooth does in most jaws. Behind the last
    // jaw's seventh, the scan ends as high as the tooth, but there is gum between.
    for (const auto& [name, side] : std::initializer_list<Scan>{{"008_lower", "teeth of"},
                                                                {"019_upper", "right"},
                                                                {"097_upper", "left"},
                                                                {"001_lower", ""},
                                                                {"047_lower", ""}}) {
        SCOPED_TRACE(name);
        const Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(name);
        check(jaw.surface, jaw.bUpper ? Upper : Lower, side);
    }
}

TEST_F(ModelLookTest, TeethThatHaveLostTheirEdgeWithTheirOuterSideAreTold)
{
    SKIP_WITHOUT_SAMPLES();
    // Nothing else tells that they are teeth.
    constexpr float HalfATooth = 3.5f;
    struct Loss {
        std::string scan;
        std::vector<int> teeth;
    };
    for (const auto& [name, lost] : std::initializer_list<Loss>{{"009_lower", {43}},
                                                                {"021_lower", {33}},
                                                                {"047_upper", {12, 11, 21, 22}},
                                                                {"078_lower", {42, 41, 31, 32}},
                                                                // Gum is left below.
                                                                {"019_lower", {41, 31}}}) {
        const Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(name);
        Fixtures::Surface scan = jaw.surface;
        // The teeth are measured on the untouched jaw, so the loss of one doesn't shift the centre
        // or the directions of the next.
        for (const Fixtures::ToothPoints& tooth : GetToothPoints(jaw)) {
            if (std::ranges::count(lost, tooth.nNumber) == 0)
                continue;
            std::erase_if(scan.faces, [&](const auto& face) {
                const Math::Vector way = scan.points[face[0]] - tooth.centre;
                // Takes away what lies outwards of the tooth's centre, up to 3.5 along the row to
                // either side, and with it the outer part of the biting edge.
                return std::abs(way.Dot(tooth.along)) < HalfATooth && way.Dot(tooth.outward) > 0;
            });
        }
        EXPECT_TRUE(DescribeHolesInTeeth(*AddObject(scan, jaw.bUpper ? Upper : Lower))
                        .join("")
                        .contains("too large to be closed"))
            << name;
    }
}

TEST_F(ModelLookTest, FrontsOfTeethThatNoScannerSawAreTold)
{
    struct View {
        const char* pForm;
        bool bTold;
    };
    // The words between the commas are handed to the plaster cast one by one. The plain round form
    // has to pass, so the warning comes from the added view and not from the plaster.
    for (const auto& [pForm, bTold] : {View{"round", false}, View{"round,above=15,behind", true}}) {
        Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
        Fixtures::CastInPlaster(jaw, QString(pForm).split(','));
        EXPECT_NE(DescribeHolesInTeeth(*AddObject(jaw.surface, Upper)).isEmpty(), bTold) << pForm;
    }
}

/// What a scanner sees of an upper jaw that looks straight at its teeth, with the table beside it or without.
/// Walls close what it didn't see.
Fixtures::Surface LookFromAbove(const Fixtures::Surface& jaw, bool bTable)
{
    constexpr float Spacing = 0.4f, Beside = 5, Table = 10;
    const MeshArrays arrays = Fixtures::ToArrays(jaw);
    const auto [left, right] = std::ranges::minmax(jaw.points, {}, &Math::Point::x);
    const auto [front, back] = std::ranges::minmax(jaw.points, {}, &Math::Point::y);
    // Covers the jaw and 5 beyond it on each side. A jaw 60 wide gives (60 + 10) / 0.4, or about
    // 175 columns.
    const ColumnGrid grid{left.x - Beside, front.y - Beside, Spacing,
                          static_cast<int>((right.x - left.x + 2 * Beside) / Spacing),
                          static_cast<int>((back.y - front.y + 2 * Beside) / Spacing)};
    // FLT_MAX marks a place where nothing was seen. With a table, each place starts at its height
    // of 10, so parts of the jaw that lie higher than that stay hidden.
    std::vector<float> heights(size_t(grid.nColumns) * grid.nRows, bTable ? Table : FLT_MAX);
    grid.VisitCrossings(arrays.vertices, arrays.faces, [&](int i, int j, float z, bool) {
        float& fHeight = heights[size_t(i) * grid.nRows + j];
        // Teeth of an upper jaw point downwards, so the surface nearest to the scanner is the one
        // with the smallest z.
        fHeight = std::min(fHeight, z);
    });
    Fixtures::Surface seen;
    for (int n = 0; n < std::ssize(heights); ++n) {
        const int i = n / grid.nRows, j = n % grid.nRows, nNext = n + grid.nRows;
        // A point is added for empty places too, so the index of a point equals that of its place
        // in the grid. Such points are left out below, where the faces are made.
        seen.points.emplace_back(grid.GetX(i), grid.GetY(j), heights[n]);
        // The last column and the last row have no neighbour to span a square to.
        if (i + 1 == grid.nColumns || j + 1 == grid.nRows)
            continue;
        for (const std::array<int, 3>& face : {std::array{n, nNext, nNext + 1}, {n, nNext + 1, n + 1}}) {
            if (std::ranges::none_of(face, [&](int v) { return heights[v] == FLT_MAX; }))
                seen.faces.push_back(face);
        }
    }
    return seen;
}

TEST_F(ModelLookTest, AScanFromAboveAloneIsToldThoughWallsCloseIt)
{
    const Fixtures::Surface jaw = Fixtures::GeneratedTeeth().upper.surface;
    for (const bool bTable : {false, true}) {
        // However the jaw lay.
        for (const float fTilt : {0.0f, 12.0f}) {
            // The jaw is tilted, looked at and tilted back, so it lies as before and it is the
            // view that came in aslant, by 0 or 12 degrees.
            Math::Matrix turn, back;
            turn.RotateX(fTilt);
            back.RotateX(-fTilt);
            Fixtures::Surface scan = jaw;
            for (Math::Point& p : scan.points)
                p = p * turn;
            scan = LookFromAbove(scan, bTable);
            for (Math::Point& p : scan.points)
                p = p * back;
            const QStringList told = DescribeHolesInTeeth(*AddObject(scan, Upper));
            // One line for the whole scan, and not one for each tooth whose sides are missing.
            EXPECT_EQ(told.size(), 1) << bTable << fTilt;
            EXPECT_TRUE(told.join("").contains("from above only")) << bTable << fTilt;
        }
    }
}

TEST_F(ModelLookTest, TipsOfTeethAloneOnOneSideAreTold)
{
    SKIP_WITHOUT_SAMPLES();
    constexpr float Tips = 4.5f, WholeCrowns = 20;
    for (const std::string name : {"046_lower", "099_upper"}) {
        const Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(name);
        for (const float fShown : {Tips, WholeCrowns}) {
            // Leaves the given depth of the crowns on one side. With 4.5 just the tips remain and
            // have to be told, and with 20 the same cut has to pass.
            const Fixtures::Surface scan = EndBelowTips(jaw, false, fShown);
            const QString told = DescribeHolesInTeeth(*AddObject(scan, jaw.bUpper ? Upper : Lower)).join("");
            EXPECT_EQ(told.contains("down to the gum, on the patient's left"), fShown == Tips)
                << name << qPrintable(told);
        }
    }
}

TEST_F(ModelLookTest, OuterSidesOfTeethThatACheekHasHiddenAreTold)
{
    // In millimetres, what is seen of them. They are whole where the scan ends at the gum line.
    constexpr float GumLine = 20, WithGum = 100;
    const auto check = [&](const Fixtures::LabelledJaw& jaw, const char* name) {
        // For the right and the left side. Between them the pairs hide one side, the other, both,
        // and gum alone.
        for (const auto& [fRight, fLeft] : std::initializer_list<std::pair<float, float>>{
                 {4, WithGum}, {WithGum, 4}, {3, 3}, {GumLine, WithGum}}) {
            Fixtures::Surface scan = jaw.surface;
            for (const bool bRight : {true, false}) {
                const float fShown = bRight ? fRight : fLeft;
                const std::vector<std::array<int, 3>> seen = HideOuterSides(jaw, bRight, fShown).faces;
                // Faces are recognised by their three indices, so HideOuterSides has to keep the
                // numbering of the jaw.
                const std::set<std::array<int, 3>> kept(seen.begin(), seen.end());
                // Each side is hidden on the whole jaw and then taken out of the same scan, so
                // both losses add up. A side seen with its gum is left as it is.
                if (fShown < WithGum)
                    std::erase_if(scan.faces, [&](const auto& face) { return !kept.contains(face); });
            }
            const QString told = DescribeHolesInTeeth(*AddObject(scan, jaw.bUpper ? Upper : Lower)).join("");
            EXPECT_EQ(told.contains("gum, on the patient's right"), fRight < GumLine)
                << name << fRight << qPrintable(told);
            EXPECT_EQ(told.contains("gum, on the patient's left"), fLeft < GumLine)
                << name << fLeft << qPrintable(told);
        }
    };
    check(Fixtures::GeneratedTeeth().upper, "upper ");
    check(Fixtures::GeneratedTeeth().lower, "lower ");
    SKIP_WITHOUT_SAMPLES();
    check(Fixtures::ScannedJaw("046_lower"), "046_lower ");
}

TEST_F(ModelLookTest, AFinishedModelMayHaveNoUndercuts)
{
    // AScanFromAboveAloneIsToldThoughWallsCloseIt shows that such a scan is told when it comes
    // without a base.
    AddObject(LookFromAbove(Fixtures::GeneratedTeeth().upper.surface, false), Upper);
    CalculateIntraoralPoints(document);
    Run<GeometryJobForm>();
    const Fixtures::Surface model = GetSurface(*document.GetGeometryObjectOfType(Upper));
    // The finished surface is added as a new object, as if it had been read from a file. It has no
    // undercuts either, but its base shows that it is a model and not a scan.
    EXPECT_EQ(DescribeHolesInTeeth(*AddObject(model, Upper)).join("").toStdString(), "");
}

TEST_F(ModelLookTest, AHoleInTheGumBesideTeethIsNoneInATooth)
{
    SKIP_WITHOUT_SAMPLES();
    struct Hole {
        std::string scan;
        // In the coordinates of that scan, so it fits this one jaw only.
        Math::Point middle;
        float fRadius;
    };
    for (const auto& [name, middle, fRadius] : std::initializer_list<Hole>{{"004_upper", {18, 21, 5}, 5},
                                                                           {"009_lower", {20, -2, -9}, 5},
                                                                           {"061_upper", {5, -11, 8}, 3},
                                                                           {"097_upper", {12, -8, 8}, 3}}) {
        const Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(name);
        Fixtures::Surface scan{jaw.surface.points, {}};
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            const bool bNear = std::ranges::any_of(jaw.surface.faces[f], [&](int v) {
                return jaw.surface.points[v].Distance(middle) < fRadius;
            });
            // Faces of teeth stay even if they lie within the radius. The hole therefore reaches
            // up to the tooth at most and its border runs along the gum.
            if (jaw.labels[f] != 0 || !bNear)
                scan.faces.push_back(jaw.surface.faces[f]);
        }
        EXPECT_TRUE(DescribeHolesInTeeth(*AddObject(scan, jaw.bUpper ? Upper : Lower)).isEmpty()) << name;
    }
}

TEST_F(ModelLookTest, APalateThatEndsBetweenTheCaninesIsNoSideOfATooth)
{
    SKIP_WITHOUT_SAMPLES();
    constexpr float HalfWidth = 12, End = -6;
    const Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("080_upper");
    Fixtures::Surface scan{jaw.surface.points, {}};
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const Math::Point& p = scan.points[jaw.surface.faces[f][0]];
        // Takes away gum within 12 of the middle from y = -6 backwards, so the palate ends in an
        // open edge between the front teeth.
        if (jaw.labels[f] != 0 || std::abs(p.x) > HalfWidth || p.y < End)
            scan.faces.push_back(jaw.surface.faces[f]);
    }
    EXPECT_TRUE(DescribeHolesInTeeth(*AddObject(scan, Upper)).isEmpty());
}

TEST_F(ModelLookTest, CheekThatEndsBesideTeethIsNoSideOfThem)
{
    SKIP_WITHOUT_SAMPLES();
    for (const std::string name : {"001_lower", "012_lower"}) {
        // Narrow strips, nearly upright: after 10 steps they stand 10 high and 2 farther out, and
        // after 14 steps 14 high and 2.8 out.
        for (const Cheek& cheek :
             {Cheek{10, 18, {0.2f, 0, 1}, 10, 14}, Cheek{14, 22, {0.2f, 0, 1}, 14, 14}}) {
            const GeometryObject& scan =
                *AddObject(AddCheek(Fixtures::ScannedJaw(name).surface, cheek), Lower);
            EXPECT_EQ(DescribeHolesInTeeth(scan).join('\n').toStdString(), "") << name << cheek.yFront;
        }
    }
}

TEST_F(ModelLookTest, AHoleInCheekIsNoneInTheToothBesideIt)
{
    // Where it turns outwards it is bent as teeth are.
    constexpr float Radius = 2.5f, Outwards = 0.3f;
    const Fixtures::Surface jaw = Fixtures::GeneratedTeeth().lower.surface;
    // A place at the foot of the cheek, from which the middle of the hole is reckoned.
    const Math::Point foot(35.2f, 10.6f, -19);
    for (const float fHighest : {20.0f, 22.0f, 25.0f}) {
        Fixtures::Surface scan =
            AddCheek(jaw, {6, 16, {Outwards, 0, 1}, static_cast<int>(fHighest) + 10, fHighest});
        // Lies on the wall just below the bend. For a height of 20 that is 19 up and 5.7 outwards
        // from the foot, so the hole of 2.5 reaches over the turned edge.
        const Math::Point middle = foot + Math::Vector(Outwards, 0, 1) * (fHighest - 1);
        std::erase_if(scan.faces,
                      [&](const auto& face) { return scan.points[face[0]].Distance(middle) < Radius; });
        EXPECT_EQ(DescribeHolesInTeeth(*AddObject(scan, Lower)).join("").toStdString(), "") << fHighest;
    }
}

TEST_F(ModelLookTest, AFoldAtTheBorderOfAFineScanIsNoHoleInItsModel)
{
    SKIP_WITHOUT_SAMPLES();
    // Four triangles for each.
    Fixtures::Surface scan = Fixtures::ScannedJaw("078_lower").surface;
    // From an edge to the point in its middle. The smaller index comes first, so two triangles
    // that share an edge in opposite directions find the same point and no crack opens between
    // them.
    std::map<std::pair<int, int>, int> middles;
    // Takes the old faces out of the scan before the loop, so the new ones can be added to it
    // without disturbing the list that is being read.
    for (const auto [a, b, c] : std::exchange(scan.faces, {})) {
        const auto getMiddle = [&](int from, int to) {
            // The present number of points is the index that the new point gets if the edge wasn't
            // met before.
            const auto [middle, bNew] = middles.try_emplace(std::minmax(from, to), scan.points.size());
            if (bNew)
                scan.points.push_back((scan.points[from] + scan.points[to]) / 2);
            return middle->second;
        };
        const int ab = getMiddle(a, b), bc = getMiddle(b, c), ca = getMiddle(c, a);
        // One triangle between the three middles and one at each corner. They keep the direction
        // of the old triangle, so they face the same way.
        scan.faces.insert(scan.faces.end(), {{ab, bc, ca}, {a, ab, ca}, {ab, b, bc}, {ca, bc, c}});
    }
    AddObject(scan, Lower);
    Run<GJ_FillSmallHolles>();
    Run<GJ_SmoothEdges>();
    CalculateIntraoralPoints(document);
    Run<GeometryJobForm>();
    // As high as Auto does.
    Tabs::GetCutPlanesParameters()->nGreenPosition = -13 * Tabs::CutPlanesParameters::StepsPerMillimetre;
    Run<GeometryJobPlaneCut>(false, false, true);
    const QStringList faults = DescribePrintFaults(*document.GetGeometryObjectOfType(Lower));
    EXPECT_TRUE(faults.isEmpty()) << qPrintable(faults.join('\n'));
}

TEST_F(ModelLookTest, ABorderThatRisesToTheRidgeOfALostToothIsNoSideOfOne)
{
    SKIP_WITHOUT_SAMPLES();
    constexpr int Lost = 36;
    constexpr float Left = 7;
    for (const char* pName : {"003_lower", "013_lower"}) {
        const Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(pName);
        Fixtures::Surface scan = jaw.surface;
        std::map<int, int> teeth;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            for (const int v : scan.faces[f])
                teeth[v] = std::max<int>(teeth[v], jaw.labels[f]);
        }
        // The ridge has healed as high as the gum around the tooth was.
        std::vector<float> gumLine;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            for (const int v : scan.faces[f]) {
                // Corners of gum triangles that also belong to the tooth, which is the line where
                // the two meet. A corner shared by several gum triangles counts once for each.
                if (jaw.labels[f] == 0 && teeth[v] == Lost)
                    gumLine.push_back(scan.points[v].z);
            }
        }
        // The mean height of that line. The tooth has to occur in the jaw, as an empty list has no
        // mean.
        const float fRidge = std::accumulate(gumLine.begin(), gumLine.end(), 0.0f) / gumLine.size();
        std::vector<Cusp> others;
        for (const auto& [v, nTooth] : teeth) {
            if (nTooth == Lost)
                scan.points[v].z = std::min(scan.points[v].z, fRidge);
            else if (nTooth != 0)
                others.push_back({scan.points[v], true, {}});
        }
        // One flag for each point: whether it lies within 7 of another tooth. Cutting the rest
        // away makes the border climb over the ridge where the lost tooth was.
        const std::vector<uint8_t> isLeft = FindPlacesNear(scan.points, others, Left);
        std::erase_if(scan.faces, [&](const auto& face) { return !isLeft[face[0]]; });
        EXPECT_TRUE(DescribeHolesInTeeth(*AddObject(scan, Lower)).isEmpty()) << pName;
    }
}

TEST_F(ModelLookTest, GumTrimmedCloseToTheTeethLeavesThemWhole)
{
    SKIP_WITHOUT_SAMPLES();
    for (const auto& [name, fLeft] : std::initializer_list<std::pair<std::string, float>>{
             {"003_upper", 1.0f}, {"013_upper", 1.0f}, {"013_upper", 0.8f}}) {
        const Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(name);
        const std::vector<Math::Point>& points = jaw.surface.points;
        std::vector<uint8_t> inTooth(points.size());
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            for (const int v : jaw.surface.faces[f])
                inTooth[v] |= jaw.labels[f] != 0;
        }
        std::vector<Math::Point> teeth;
        for (size_t v = 0; v < points.size(); ++v) {
            if (inTooth[v])
                teeth.push_back(points[v]);
        }
        Fixtures::Surface scan{points, {}};
        for (const auto& face : jaw.surface.faces) {
            const Math::Point middle = (points[face[0]] + points[face[1]] + points[face[2]]) / 3;
            // Measured from the middle of the triangle to the nearest corner of a tooth. A rim of
            // gum 1 or 0.8 wide is left around the teeth.
            if (std::ranges::any_of(teeth, [&](const auto& p) { return p.Distance(middle) < fLeft; }))
                scan.faces.push_back(face);
        }
        // Reads the scan when it is called, so the same question can be put again after more has
        // been cut away.
        const auto isTold = [&] {
            return !DescribeHolesInTeeth(*AddObject(scan, jaw.bUpper ? Upper : Lower)).isEmpty();
        };
        EXPECT_FALSE(isTold()) << name << ' ' << fLeft;
        // Unless half of them is cut off.
        const auto [low, high] = GetMeshBounds(ToMesh(Fixtures::GetLabelledFaces(jaw, 16)));
        std::erase_if(scan.faces, [&](const auto& face) {
            const Math::Point& p = points[face[0]];
            // Takes away what lies beyond the middle of tooth 16 towards greater x, up to 12 in
            // front of and behind it. Such a loss has to be told, so the silence above isn't due
            // to the trimmed gum hiding it.
            return p.x > (low.x + high.x) / 2 && std::abs(p.y - (low.y + high.y) / 2) < 12;
        });
        EXPECT_TRUE(isTold()) << name;
    }
}

} // namespace
} // namespace Kiru::Geometry
