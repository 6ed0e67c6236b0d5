/*
 * Makes bite wafers with jigs for brackets from generated and scanned teeth, and measures the
 * solids that come out. A test loads teeth and brackets into the document, sets its wishes in
 * wanted, and calls Create, which finds the plane of the bite and builds the wafers. ExpectFit
 * then compares a wafer with the jaw it was made for, while failures are told apart by words of
 * their message. Load has to come first, because it also keeps the teeth for that comparison.
 * Several tests make a plain wafer beforehand and compare the difficult case with it.
 */
#include "kiru/brackets/bracketsurvey.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/mesh/clipplane.h"
#include "kiru/wafer/casewafer.h"
#include "tests/brackets/bracketcase.h"
#include "tests/support/fixtures/picture.h"
#include "tests/support/fixtures/solidprobes.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/fixtures/wafers.h"
#include "tests/support/objects.h"

#include <QString>
#include <QtGlobal>
#include <gmock/gmock.h>

#include <algorithm>

namespace Kiru::Wafer
{
namespace
{

using namespace Fixtures;
using Math::Point;

constexpr uint32_t LowerWafer = 0x10900;

/// As closed as by a base.
void StandOnPoint(Geometry::GeometryObject& jaw, const Point& point)
{
    // The number the new point will have: it is appended after the faces that refer to it.
    const auto nPoint = static_cast<uint32_t>(jaw.vecVertices.size());
    // A new triangle runs along the shared edge against the direction of its neighbour, from nTo
    // to nFrom, so both look to the same side. The edges come from a converted copy of the
    // surface, so adding faces here doesn't change what is being walked through.
    for (const Mesh::BorderEdge& edge : ToMesh(GetSurface(jaw)).GetBorderEdges())
        jaw.vecFaces.emplace_back().nVertices = {static_cast<uint32_t>(edge.nTo),
                                                 static_cast<uint32_t>(edge.nFrom), nPoint};
    jaw.vecVertices.emplace_back(point);
    jaw.GeometryChanged();
}

class WaferTest : public BracketCase
{
protected:
    // The parameters are shared by the whole process, so the wishes of one test would otherwise
    // reach the next.
    ~WaferTest() override { wanted = {}; }

    /// With accepted brackets on these teeth, or on all.
    void Load(Dentition newTeeth, TeethForm form, const std::vector<int>& numbers = {},
              uint32_t nLibrary = StandardLibrary)
    {
        teeth = std::move(newTeeth);
        AddTeeth(document, teeth, form);
        PutBrackets(document, nLibrary, true);
        // Slots go by eights through the four quarters of the mouth: 0 is tooth 11, 6 is 17, 16 is
        // 31. Slots 7, 15, 23 and 31, the last of their quarters, lose their brackets even when no
        // numbers are given. Otherwise a bracket stays if its tooth is in the list or the list is
        // empty.
        for (const auto& [nSlot, pBracket] : brackets.mapBrackets)
            if (nSlot % 8 == 7 ||
                (!numbers.empty() && std::ranges::count(numbers, nSlot, GetToothIndex) == 0))
                pBracket->data.bracketSet = false;
    }

    bool Create()
    {
        wafer.PrepareWaferPoints();
        // The points are copied between the two calls, because a successful CreateWafers takes
        // them out of the document and ExpectFit still needs the plane.
        points = document.parameters.vWaferPoints;
        return wafer.CreateWafers(L"JIGS");
    }
    std::string GetFailure() const { return QString::fromStdWString(wafer.GetFailure()).toStdString(); }

    /// The jaw is where the matrix takes the scan.
    void ExpectFit(bool bUpper, const Math::Matrix& place = {}, double fDeepest = 0.01)
    {
        SCOPED_TRACE(bUpper ? "upper" : "lower");
        const Geometry::GeometryObject* pWafer = wafer.GetWaferOfJaw(bUpper);
        ASSERT_TRUE(pWafer);
        const Surface solid = GetWorldSurface(*pWafer);
        const SurfaceFacts facts = Examine(solid);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        EXPECT_EQ(facts.nParts, 1);
        // Examine gives such a solid a negative volume, so the sign is turned for the tests that
        // compare it.
        fVolume = -facts.fVolume;

        std::vector<Point> jigs;
        for (const auto& [nSlot, pBracket] : brackets.mapBrackets) {
            if (!pBracket->IsBracketPlaced() || pBracket->IsLowerJaw() == bUpper)
                continue;
            Math::Matrix frame;
            // The frame of the bracket is carried on by the world matrix of its tooth, so it is
            // valid in the same space as the solid. Its origin is where the bracket sits.
            GetTooth(nSlot)->GetWorldMatrix(frame).Multiply(pBracket->GetCatalogPointFrame());
            jigs.push_back(Point() * frame);
            // Two opposite corners of the blade are tested. They must touch the solid if the
            // bracket is accepted and stay off it if it is merely placed, so a superfluous jig
            // fails as well as a missing one.
            for (const Point& bladeCorner : {Point(-0.03f, 1, 0.25f), Point(-0.03f, -1, -0.25f)})
                EXPECT_EQ(GetDistance(solid, bladeCorner * frame) < 0.01f, pBracket->IsAccepted()) << nSlot;
        }

        Surface jaw = (bUpper ? teeth.upper : teeth.lower).surface;
        for (Point& p : jaw.points)
            p = p * place;
        Math::Plane plane;
        // The normal points upwards in the usual position. It is turned round for the upper jaw,
        // so that the direction leads from the teeth of either jaw towards the bite.
        plane.SetFromPoints(points[0], points[1], points[2]);
        const WaferFit fit = MeasureFit(solid, jaw, bUpper ? -plane.vNormal : plane.vNormal, jigs);
        EXPECT_LT(fit.fVolumeInside, 0.05);
        EXPECT_LT(fit.fDeepest, fDeepest);
        // The gap may lie between 0.05 and 0.2. A smaller one would make the wafer stick, a larger
        // one would let it wobble.
        EXPECT_NEAR(fit.fMedianGap, 0.125, 0.075);
        EXPECT_NEAR(fit.fHeight, wanted.fThickness, 0.25);
        // The allowance grows with the jigs: 1.9 for three of them, 5.2 for fourteen.
        EXPECT_LT(fit.fNeedles, 1 + 0.3 * static_cast<double>(jigs.size()));

        // Pictures and figures are written only if the variable names a folder. The names of tests
        // with parameters contain a slash, which would otherwise be read as one more folder.
        if (const QString folder = qEnvironmentVariable("VELMORA_PICTURES"); !folder.isEmpty()) {
            const QString name =
                folder + "/" +
                QString(testing::UnitTest::GetInstance()->current_test_info()->name()).remove('/') +
                (bUpper ? "_upper" : "_lower");
            SavePicture(solid, (name + ".png").toStdWString());
            SavePicture(Join(solid, jaw), (name + "_on_teeth.png").toStdWString());
            std::cout << facts << ", inside " << fit.fVolumeInside << ", deepest " << fit.fDeepest << ", gap "
                      << fit.fMedianGap << ", height " << fit.fHeight << "\n";
        }
    }

    CaseWafer& wafer = document.GetWafer();
    Tabs::WaferParameters& wanted = *Tabs::GetWaferParameters();
    Dentition teeth;
    std::vector<Point> points;
    /// Of the wafer that was looked at last.
    double fVolume = 0;
};

TEST_F(WaferTest, LinksSpanTeethWithoutBracketsAndOnlyAcceptedOnesGetJigs)
{
    Load(GeneratedTeeth(), TeethForm::WholeJaws, {13, 11, 21, 34, 36});
    // Tooth 21 keeps its bracket but not the acceptance, so ExpectFit wants no blade there. Teeth
    // 12 and 35 have no bracket at all and must be spanned.
    GetBracket(GetToothIndex(21)).data.accepted = false;
    ASSERT_TRUE(Create()) << GetFailure();
    ExpectFit(true);
    ExpectFit(false);
}

TEST_F(WaferTest, ACaseThatIsMovedAndTurnedByItsMatricesGetsOneThatFits)
{
    // As some scanners write it, a jaw lies on its side.
    for (const float fTurn : {0.0f, 90.0f}) {
        SCOPED_TRACE(fTurn);
        // The second round would otherwise add its jaws to those of the first.
        document.ClearContent();
        Load(GeneratedTeeth(), TeethForm::WholeJaws, {11, 45, 46});
        Math::Matrix jaws, all;
        jaws.Translate(3, -2, 1);
        jaws.RotateX(10);
        all.Translate(40, 0, 5);
        // The first round turns by 10 degrees about z and not at all about x, the second by 100
        // and then 90. The jaws have a matrix of their own besides, so the fit is measured with
        // the product of both.
        all.RotateZ(10 + fTurn);
        all.RotateX(fTurn);
        for (const auto& pJaw : document.vObjects)
            pJaw->parameters.matrix = jaws;
        document.parameters.documentMatrix = all;
        wanted.fThickness = LeastThickness;
        ASSERT_TRUE(Create()) << GetFailure();
        ExpectFit(true, Product(all, jaws));
        ExpectFit(false, Product(all, jaws));
    }
}

TEST_F(WaferTest, SeparateTeethWithLingualBracketsAtTheGreatestHeight)
{
    Load(GeneratedTeeth(), TeethForm::SeparateTeeth, {26, 31, 41}, LingualLibrary);
    // The other end of the range from the test before, together with brackets on the inner side
    // and teeth that were cut out.
    wanted.fThickness = GreatestThickness;
    ASSERT_TRUE(Create()) << GetFailure();
    ExpectFit(true);
    ExpectFit(false);
}

TEST_F(WaferTest, ASecondRunReplacesTheWaferInOneStep)
{
    Load(GeneratedTeeth(), TeethForm::WholeJaws, {11, 31});
    wanted.bMaxilla = false;
    ASSERT_TRUE(Create()) << GetFailure();
    // Create overwrites points, so those of the first run are kept apart.
    const std::vector<Point> firstPoints = points;
    // The reference keeps the first wafer alive after it was replaced, so that its address can be
    // compared below.
    const Geometry::GeometryObjectRef pFirst = document.GetGeometryObjectOfType(LowerWafer);
    EXPECT_EQ(pFirst->parameters.name, L"JIGS");
    EXPECT_FALSE(document.HasWaferPoints());

    ASSERT_TRUE(Create()) << GetFailure();
    EXPECT_EQ(points, firstPoints) << "the first wafer isn't measured";
    // Two jaws and one wafer: the new one takes the place of the old instead of joining it.
    EXPECT_EQ(document.vObjects.size(), 3u);
    EXPECT_NE(document.GetGeometryObjectOfType(LowerWafer), pFirst.get());
    // A single undo has to bring back the former wafer and also the points that the run used up.
    history.Undo();
    EXPECT_EQ(document.vObjects.size(), 3u);
    EXPECT_EQ(document.GetGeometryObjectOfType(LowerWafer), pFirst.get());
    EXPECT_EQ(document.parameters.vWaferPoints, points);
}

TEST_F(WaferTest, AWaferGoesWhenItsJawGetsAnotherPlan)
{
    Load(GeneratedTeeth(), TeethForm::WholeJaws, {11, 31});
    ASSERT_TRUE(Create()) << GetFailure();
    // A copy of the list, to show that accepting an accepted bracket leaves the wafers alone.
    const auto objects = document.vObjects;
    GetBracket(0).SetAccepted(true);
    EXPECT_TRUE(document.vObjects == objects) << "it was accepted before";

    // The upper wafer no longer agrees with its brackets and goes, while the lower one stays.
    // Nothing may remain selected, since the selection could be the wafer that went.
    GetBracket(0).SetAccepted(false);
    EXPECT_FALSE(wafer.GetWaferOfJaw(true));
    EXPECT_TRUE(wafer.GetWaferOfJaw(false));
    EXPECT_FALSE(document.GetSelectedObject());
    history.Undo();
    EXPECT_TRUE(GetBracket(0).IsAccepted());
    // Undo may put the objects back in another order, so only their set is compared.
    EXPECT_TRUE(std::ranges::is_permutation(document.vObjects, objects));

    // Undo has restored both wafers by now, and of these two the lower one has to go.
    brackets.ApplySelectedLibraryToAllBrackets(SmallLibrary, false, true, true, nullptr);
    EXPECT_TRUE(wafer.GetWaferOfJaw(true));
    EXPECT_FALSE(wafer.GetWaferOfJaw(false));
}

TEST_F(WaferTest, AJigEndsWhereItMeetsTheGum)
{
    Load(GeneratedTeeth(), TeethForm::SeparateTeethOpenGums, {31});
    // A swelling that reaches up to the tail of the jig.
    const Math::Matrix frame = GetBracket(16).GetCatalogPointFrame();
    // A place given in the frame of the bracket, brought into the space of the jaw.
    const Point tail = Point(-2.8f, 1, 1.4f) * frame;
    const Surface gum = Sphere(tail, 1, 500);
    document.RemoveObject(document.GetGeometryObjectOfType(0x10700));
    AddSurface(document, gum, 0x10700);
    ASSERT_TRUE(Create()) << GetFailure();
    const Surface solid = GetWorldSurface(*wafer.GetWaferOfJaw(false));
    EXPECT_TRUE(Examine(solid).IsSolid());
    // The swelling is a ball of radius 1 around this point. A jig that is cut exactly at its
    // surface is therefore 1 away from the centre; a smaller distance would mean that it enters
    // the gum.
    EXPECT_NEAR(GetDistance(solid, tail), 1, 0.05);

    // One that takes the whole stem leaves the blade loose.
    document.RemoveObject(document.GetGeometryObjectOfType(0x10700));
    // A ball of radius 1.9 further up the jig cuts it in two. That must be refused with the number
    // of the tooth instead of giving a solid in two parts.
    AddSurface(document, Sphere(Point(-2.4f, 0, -1.2f) * frame, 1.9f, 500), 0x10700);
    EXPECT_FALSE(Create());
    EXPECT_THAT(GetFailure(), testing::HasSubstr("fall into pieces. Please check these teeth: 31."));

    // One that takes the blade leaves a jig that holds nothing.
    document.RemoveObject(document.GetGeometryObjectOfType(0x10700));
    // This ball surrounds the place of the bracket itself. The advice differs from the case
    // before, because here the bracket has to be moved.
    AddSurface(document, Sphere(Point() * frame, 1.5f, 500), 0x10700);
    EXPECT_FALSE(Create());
    EXPECT_THAT(GetFailure(), testing::HasSubstr("in the way of a jig. Move the bracket away from it"));
}

TEST_F(WaferTest, ALastToothWhoseMarksRunTheOtherWayHasItsPlaceInTheArch)
{
    Load(GeneratedTeeth(), TeethForm::WholeJaws);
    Math::Plane level;
    level.SetFromPoints({0, 0, 0}, {1, 0, 0}, {0, 1, 0});
    // 17, from its tongue to its cheek.
    auto& marks = GetBracket(6).data.bracketPoints;
    // The four marks are put in reverse order, 0 with 3 and 1 with 2, so directions derived from
    // them point the other way.
    std::swap(marks[0], marks[3]);
    std::swap(marks[1], marks[2]);
    const auto getMiddle = [&](uint32_t nSlot) {
        return (GetBracket(nSlot).GetToothMeasurementPoint(0) +
                GetBracket(nSlot).GetToothMeasurementPoint(1)) *
               0.5f;
    };
    // A segment that begins and ends at the same slot has to enclose this one tooth. The middle of
    // 17 lies on the inner side of both planes for slot 6, those of 16 and 15 don't; for slot 5 it
    // is 16 alone.
    for (const uint32_t nSlot : {6, 5}) {
        Math::ClipPlane end, start;
        ASSERT_TRUE(wafer.GetBracketsSegmentClipPlanes(nSlot, nSlot, level, end, start));
        for (const uint32_t nTooth : {6, 5, 4}) {
            const Point middle = getMiddle(nTooth);
            EXPECT_EQ(end.GetPlane().IsNotBelow(middle, 0) && start.GetPlane().IsNotBelow(middle, 0),
                      nTooth == nSlot)
                << nSlot << ", " << nTooth;
        }
    }
}

// A flat sheet of 6 by 6 lies 1 above the place of the bracket and has no thickness. The jig can't
// come down through it, so the run must fail and name the tooth.
TEST_F(WaferTest, NothingRunsUnderAFlapOfGum)
{
    Load(GeneratedTeeth(), TeethForm::SeparateTeethOpenGums, {31});
    const Point blade = Point() * GetBracket(16).GetCatalogPointFrame();
    const auto at = [&](float x, float y) { return blade + Math::Vector(x, y, 1); };
    document.RemoveObject(document.GetGeometryObjectOfType(0x10700));
    AddSurface(document, {{at(-3, -3), at(-3, 3), at(3, 3), at(3, -3)}, {{0, 1, 2}, {0, 2, 3}}}, 0x10700);
    EXPECT_FALSE(Create());
    EXPECT_THAT(GetFailure(), testing::HasSubstr("Please check these teeth: 31."));
}

TEST_F(WaferTest, CheekBesideTheTeethLeavesNoSlit)
{
    Dentition scans = GeneratedTeeth();
    Surface& scan = scans.lower.surface;
    const std::vector<ToothPoints> all = GetToothPoints(scans.lower);
    const ToothPoints& tooth = *std::ranges::find(all, 36, &ToothPoints::nNumber);
    // Through the pad of the jig.
    const Point cheek = tooth.centre + tooth.outward * 9;
    // Builds an upright strip of ten rows, 8 long, from 2 below the height of the centre to 7
    // above it. A row adds two points, n and n + 1, and from the second row on two triangles join
    // them to n - 2 and n - 1 of the row before.
    for (int i = 0; i < 10; ++i) {
        const int n = static_cast<int>(scan.points.size());
        for (const float fAlong : {-4.0f, 4.0f})
            scan.points.push_back(cheek + tooth.along * fAlong +
                                  Math::Vector(0, 0, static_cast<float>(i) - 2));
        if (i > 0)
            scan.faces.insert(scan.faces.end(), {{n - 2, n, n + 1}, {n - 2, n + 1, n - 1}});
    }
    // Labels run parallel to the faces. The added ones get 0 and so belong to no tooth.
    scans.lower.labels.resize(scan.faces.size());
    Load(scans, TeethForm::WholeJaws, {35, 36, 37});
    wanted.bMaxilla = false;
    ASSERT_TRUE(Create()) << GetFailure();
    const Surface solid = GetWorldSurface(*wafer.GetWaferOfJaw(false));
    const SurfaceFacts facts = Examine(solid);
    EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
    const float fTop = std::ranges::max(solid.points, {}, &Point::z).z;
    // A point 1.5 below the top and in the line of the cheek must be solid. Material missing there
    // would be the slit that the strip has cut.
    EXPECT_TRUE(IsInside(solid, {cheek.x, cheek.y, fTop - 1.5f}));
}

// Raises a wall of cheek beside the last molar in one scan, while the case holds teeth without it.
// The wafer may avoid the wall only if the scan is found, so the test first shows that it runs
// into the wall without one. The scan is then given directly, as a reference object of the
// document, and as the origin of a jaw that was closed by a base.
TEST_F(WaferTest, CheekThatTheCutOrABaseHasDroppedIsStillInTheWay)
{
    constexpr float BehindMolar = 19.5f, Side = 20;
    constexpr int Rows = 30;
    Dentition jaws = GeneratedTeeth();
    Surface& scan = jaws.lower.surface;
    // Taking away the back of the scan leaves an open border behind the molar, from which the wall
    // can rise.
    std::erase_if(scan.faces, [&scan](const auto& face) { return scan.points[face[0]].y > BehindMolar; });
    // Points from this index on belong to the wall.
    const size_t nJaw = scan.points.size();
    std::map<int, int> columns;
    const auto getColumn = [&](int v) {
        // Neighbouring edges share a vertex, so its column is made at the first request and found
        // again at the second. The value is the index of the lowest added point; with 30 rows a
        // column rises 30 and leans 3 outwards.
        const auto [column, bNew] = columns.try_emplace(v, std::ssize(scan.points));
        for (int i = 1; i <= Rows && bNew; ++i)
            scan.points.push_back(scan.points[v] + Math::Vector(0.1f, 0, 1) * static_cast<float>(i));
        return column->second;
    };
    for (const Mesh::BorderEdge& edge : ToMesh(scan).GetBorderEdges()) {
        int a = edge.nFrom, b = edge.nTo;
        // The smaller coordinate of the two ends counts, so an edge is used only if both ends lie
        // at the side, x from 20, and at the back, y from 17.5.
        if (std::min(scan.points[a].x, scan.points[b].x) < Side ||
            std::min(scan.points[a].y, scan.points[b].y) < BehindMolar - 2)
            continue;
        // The first row stands on the border vertices themselves. Then a and b move up the
        // columns, so a row begins where the last one ended.
        const int nFrom = getColumn(a), nTo = getColumn(b);
        for (int i = 0; i < Rows; ++i) {
            scan.faces.insert(scan.faces.end(), {{b, a, nFrom + i}, {b, nFrom + i, nTo + i}});
            a = nFrom + i;
            b = nTo + i;
        }
    }
    jaws.lower.labels.resize(scan.faces.size());
    Geometry::Geometry scans(nullptr);
    AddTeeth(scans, jaws, TeethForm::WholeJaws);
    Load(GeneratedTeeth(), TeethForm::SeparateTeeth, {45, 46, 47});
    // The highest point of tooth 47, which serves as the height of the bite there.
    const float fBite =
        std::ranges::max(GetTooth(GetToothIndex(47))->vecVertices, {}, [](const Geometry::Vertex& v) {
            return v.ptPosition.z;
        }).ptPosition.z;
    wanted.bMaxilla = false;
    const auto reachesIntoCheek = [&](const Geometry::Geometry* pScans) {
        wafer.PrepareWaferPoints();
        EXPECT_TRUE(wafer.CreateWafers(L"JIGS", pScans)) << GetFailure();
        const Surface solid = GetWorldSurface(*wafer.GetWaferOfJaw(false));
        // Only points of the wall that lie less than 5 below that height are looked at, where a
        // plate or a jig could run into them.
        return std::any_of(scan.points.begin() + nJaw, scan.points.end(), [&](const Point& p) {
            return p.z > fBite - 5 && p.z < fBite && IsInside(solid, p);
        });
    };
    EXPECT_TRUE(reachesIntoCheek(nullptr));
    EXPECT_FALSE(reachesIntoCheek(&scans));

    const Geometry::GeometryObjectRef pBefore = scans.GetGeometryObjectOfType(0x10000);
    for (const bool bFromStudyFile : {false, true}) {
        document.ClearContent();
        Load(GeneratedTeeth(), TeethForm::WholeJaws, {45, 46, 47});
        Geometry::GeometryObject& jaw = *document.GetGeometryObjectOfType(0x10000);
        // A far point below the jaw closes its border, so the jaw itself tells nothing more of the
        // wall.
        StandOnPoint(jaw, {0, 0, -30});
        if (bFromStudyFile)
            document.vRefObjects = {pBefore};
        else
            SetOrigin(jaw, Geometry::BaseWork(), pBefore);
        // No scan is handed over here. The run has to find the earlier jaw by itself, first
        // through the origin, then through the reference objects.
        EXPECT_FALSE(reachesIntoCheek(nullptr)) << bFromStudyFile;
    }
}

TEST_F(WaferTest, WhatTheCutHasTakenBetweenTeethIsStillInTheWay)
{
    Dentition jaws = GeneratedTeeth();
    const std::vector<ToothPoints> marks = GetToothPoints(jaws.lower);
    const auto getMiddle = [&](int nTooth) {
        return std::ranges::find(marks, nTooth, &ToothPoints::nNumber)->centre;
    };
    // The place between two neighbouring teeth, where cutting them apart loses the surface in
    // between.
    const Point between = (getMiddle(45) + getMiddle(46)) * 0.5f;
    std::vector<size_t> raised;
    for (size_t i = 0; i < jaws.lower.surface.points.size(); ++i) {
        Point& p = jaws.lower.surface.points[i];
        // The distance is taken in the plane of x and y. Points less than 1 away from the middle
        // go up by 1.5, and their numbers are kept for the check.
        if (std::hypot(p.x - between.x, p.y - between.y) > 1)
            continue;
        p.z += 1.5f;
        raised.push_back(i);
    }
    Geometry::Geometry scans(nullptr);
    AddTeeth(scans, jaws, TeethForm::WholeJaws);
    Load(GeneratedTeeth(), TeethForm::SeparateTeeth, {45, 46, 47});
    wanted.bMaxilla = false;
    const auto create = [&](const Geometry::Geometry* pScans) {
        wafer.PrepareWaferPoints();
        EXPECT_TRUE(wafer.CreateWafers(L"JIGS", pScans)) << GetFailure();
        return GetWorldSurface(*wafer.GetWaferOfJaw(false));
    };
    const auto reachesIntoJaw = [&](const Surface& solid) {
        return std::ranges::any_of(raised,
                                   [&](size_t i) { return IsInside(solid, jaws.lower.surface.points[i]); });
    };
    // Without the scan the wafer has to run into the raised part, or the next line would prove
    // nothing.
    EXPECT_TRUE(reachesIntoJaw(create(nullptr)));
    EXPECT_FALSE(reachesIntoJaw(create(&scans)));

    // The scan tells nothing of teeth that were moved since.
    Geometry::GeometryObject& tooth = *GetTooth(GetToothIndex(46));
    // The tooth sinks by 1 while the scan still shows it in its old place. The wafer must follow
    // the tooth: one shaped by the scan would stay about 1 away from the cusp, above the limit of
    // 0.5.
    tooth.parameters.matrix.Translate(0, 0, -1);
    Math::Matrix world;
    tooth.GetWorldMatrix(world);
    const Point cusp =
        std::ranges::max(tooth.vecVertices, {}, [](const Geometry::Vertex& v) { return v.ptPosition.z; })
            .ptPosition *
        world;
    EXPECT_LT(GetDistance(create(&scans), cusp), 0.5f);
}

TEST_F(WaferTest, GumHigherThanTheTeethMakesNoneThicker)
{
    Load(GeneratedTeeth(), TeethForm::SeparateTeeth);
    wanted.bMaxilla = false;
    const auto getFlatSide = [&] {
        EXPECT_TRUE(Create()) << GetFailure();
        const Surface solid = GetWorldSurface(*wafer.GetWaferOfJaw(false));
        const SurfaceFacts facts = Examine(solid);
        EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
        return std::ranges::max(solid.points, {}, &Point::z).z;
    };
    const float fFlatSide = getFlatSide();
    const std::vector<ToothPoints> all = GetToothPoints(teeth.lower);
    const ToothPoints& last = *std::ranges::find(all, 37, &ToothPoints::nNumber);
    // The first gum is kept, so the box of the second round joins the original and not the gum
    // that already has a box.
    const Geometry::GeometryObjectRef pGum = document.GetGeometryObjectOfType(0x10700);
    for (const float fHigher : {0.4f, 15.0f}) {
        SCOPED_TRACE(fHigher);
        Point low = last.centre + last.along * 5 - Point(1, 1, 0), high = low + Point(2, 2, 0);
        // The flat side less the thickness is the level where the plate begins. The box ends 0.4
        // above it in the first round, inside the plate, and 15 above it in the second, beyond
        // even the greatest thickness of 10.
        high.z = fFlatSide - wanted.fThickness + fHigher;
        document.RemoveObject(document.GetGeometryObjectOfType(0x10700));
        AddSurface(document, Join(GetWorldSurface(*pGum), Box(low, high)), 0x10700);
        // The flat side has to stay where it was without the box, however high the gum stands.
        EXPECT_NEAR(getFlatSide(), fFlatSide, 0.05);
    }
}

TEST_F(WaferTest, AnOpenBiteTakesNothingOfThePlate)
{
    wanted.bMaxilla = false;
    std::vector<double> volumes;
    // The first round gives the volume of the closed bite. In the second the upper jaw is 12
    // higher, and the lower wafer may differ by 5 percent at most.
    for (const float fApart : {0.0f, 12.0f}) {
        document.ClearContent();
        Dentition open = GeneratedTeeth();
        for (Point& p : open.upper.surface.points)
            p.z += fApart;
        Load(std::move(open), TeethForm::WholeJaws);
        ASSERT_TRUE(Create()) << GetFailure();
        ExpectFit(false);
        volumes.push_back(fVolume);
    }
    EXPECT_NEAR(volumes[1], volumes[0], 0.05 * volumes[0]);
}

TEST_F(WaferTest, AHigherNeighbourWithoutABracketMakesNoneThicker)
{
    Load(GeneratedTeeth(), TeethForm::SeparateTeeth, {35, 36});
    wanted.bMaxilla = false;
    const std::vector<ToothPoints> all = GetToothPoints(teeth.lower);
    const auto getCentre = [&](int nNumber) {
        return std::ranges::find(all, nNumber, &ToothPoints::nNumber)->centre;
    };
    // It leans over the last tooth of the wafer.
    const Math::Vector way = GetUnit(getCentre(36) - getCentre(37)) * 3 + Math::Vector(0, 0, 3);
    std::vector<float> heights;
    // Without a shift the first round gives the height to compare with. The second moves tooth 37
    // by 3 towards 36 and 3 up, over the end of the wafer, which may still change its height by no
    // more than 0.2.
    for (const Math::Vector& moved : {Math::Vector(), way}) {
        for (Geometry::Vertex& vertex : GetTooth(GetToothIndex(37))->vecVertices)
            vertex.ptPosition += moved;
        ASSERT_TRUE(Create()) << GetFailure();
        heights.push_back(
            std::ranges::max(GetWorldSurface(*wafer.GetWaferOfJaw(false)).points, {}, &Point::z).z);
    }
    EXPECT_NEAR(heights[1], heights[0], 0.2);
}

TEST_F(WaferTest, NothingLooseHighAboveTheTeethMakesATower)
{
    const std::vector<ToothPoints> all = GetToothPoints(GeneratedTeeth().lower);
    const Point centre = std::ranges::find(all, 34, &ToothPoints::nNumber)->centre;
    const Point above = centre + Math::Vector(0, 0, 16);
    Surface scrap = GeneratedTeeth().lower.surface;
    // Keeps the triangles that begin within 3.5 of the centre of tooth 34: a piece of its crown,
    // which is then lifted by 7.
    std::erase_if(scrap.faces,
                  [&](const auto& face) { return scrap.points[face[0]].Distance(centre) > 3.5f; });
    for (Point& p : scrap.points)
        p.z += 7;
    // A crumb, the tip of a finger, and a tooth that was scanned once more while the jaw moved.
    for (const Surface& loose :
         {Box(above, above + Math::Vector(1, 1, 1)), Sphere(above + Math::Vector(0, 0, 6), 6, 2000), scrap}) {
        document.ClearContent();
        Dentition scans = GeneratedTeeth();
        scans.lower.surface = Join(scans.lower.surface, loose);
        scans.lower.labels.resize(scans.lower.surface.faces.size());
        Load(scans, TeethForm::WholeJaws, {33, 34, 35});
        wanted.bMaxilla = false;
        ASSERT_TRUE(Create()) << GetFailure();
        EXPECT_LT(std::ranges::max(GetWorldSurface(*wafer.GetWaferOfJaw(false)).points, {}, &Point::z).z,
                  above.z - 8);
    }
}

TEST_F(WaferTest, TipsOfTheOtherJawMakeNoneThicker)
{
    Dentition scans = GeneratedTeeth();
    // Takes over the points of the upper jaw, so the face indices stay valid, but only the
    // triangles of 24 and 25.
    Surface tips{scans.upper.surface.points, {}};
    for (size_t f = 0; f < scans.upper.labels.size(); ++f) {
        if (scans.upper.labels[f] == 24 || scans.upper.labels[f] == 25)
            tips.faces.push_back(scans.upper.surface.faces[f]);
    }
    wanted.bMaxilla = false;
    std::vector<float> heights;
    // A jaw that is whole while the teeth of the other are cut out has the code of its gum.
    for (const auto& [other, code] : {std::pair(Surface(), 0x10000), {tips, 0x10000}, {Surface(), 0x10700}}) {
        // What is joined stays for the rounds after it. The third round adds an empty surface and
        // so has the tips of the second, now with the other type code.
        scans.lower.surface = Join(scans.lower.surface, other);
        scans.lower.labels.resize(scans.lower.surface.faces.size());
        document.ClearContent();
        Load(scans, TeethForm::WholeJaws, {33, 34, 35});
        // The type is changed after Load, which adds the jaw with its usual code.
        document.GetGeometryObjectOfType(0x10000)->SetType(code);
        ASSERT_TRUE(Create()) << GetFailure();
        heights.push_back(
            std::ranges::max(GetWorldSurface(*wafer.GetWaferOfJaw(false)).points, {}, &Point::z).z);
    }
    EXPECT_NEAR(heights[1], heights[0], 0.5);
    EXPECT_NEAR(heights[2], heights[0], 0.5);
}

TEST_F(WaferTest, ASliverOfTheUnionIsNoLoosePiece)
{
    Dentition front = GeneratedTeeth(12000);
    // The last digit of the number is the place in its quarter. Teeth from the fourth on lose
    // their label, which leaves the six front teeth of a jaw.
    for (LabelledJaw* pJaw : {&front.upper, &front.lower})
        std::ranges::replace_if(
            pJaw->labels, [](uint8_t nNumber) { return nNumber % 10 > 3; }, 0);
    Load(front, TeethForm::SeparateTeeth);
    AddSetUp(document, front);
    wanted.bMaxilla = false;
    ASSERT_TRUE(Create()) << GetFailure();
    const SurfaceFacts facts = Examine(GetWorldSurface(*wafer.GetWaferOfJaw(false)));
    EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
}

TEST_F(WaferTest, ABracketThatWasDraggedOffItsToothIsNamed)
{
    Load(GeneratedTeeth(), TeethForm::WholeJaws, {31, 33});
    const Brackets::BracketData former = GetBracket(16).data;
    // Places the changed bracket and expects a refusal. Without its acceptance the same bracket is
    // no hindrance, because 33 still gets a jig. The former data are put back at the end, so the
    // two cases don't influence each other.
    const auto expectNamed = [&](const char* title) {
        SCOPED_TRACE(title);
        GetBracket(16).PlaceOnTooth(GetTooth(16), false);
        // The refusal must come from the position: a bracket that was no longer placed would be
        // left out for another reason.
        ASSERT_TRUE(GetBracket(16).data.placed);
        EXPECT_FALSE(Create());
        EXPECT_THAT(GetFailure(), testing::HasSubstr("off its tooth: 31. Move it back"));
        GetBracket(16).data.accepted = false;
        EXPECT_TRUE(Create()) << GetFailure();
        GetBracket(16).data = former;
    };
    GetBracket(16).data.mesialDistalFraction += 1;
    expectNamed("onto the next tooth");
    GetBracket(16).data.SetEdgeArcLength(1);
    expectNamed("onto the biting edge");
    EXPECT_TRUE(Create()) << GetFailure();
}

TEST_F(WaferTest, AFailureIsNamedAndChangesNothing)
{
    Load(GeneratedTeeth(), TeethForm::WholeJaws, {11, 31});
    // Points and history are emptied first, so whatever is found there afterwards comes from the
    // failed run. Neither a new object, nor points, nor a step to undo may remain.
    const auto expectFailure = [&](const char* words) {
        const size_t nObjects = document.vObjects.size();
        document.parameters.vWaferPoints.clear();
        history.Clear();
        EXPECT_FALSE(wafer.CreateWafers(L"JIGS")) << words;
        EXPECT_THAT(GetFailure(), testing::HasSubstr(words));
        EXPECT_EQ(document.vObjects.size(), nObjects);
        EXPECT_FALSE(history.CanUndo() || document.HasWaferPoints()) << "they hide most of the jaws";
    };
    Brackets::BracketData &upper = GetBracket(0).data, &lower = GetBracket(16).data;
    // Just below the least thickness that is allowed.
    wanted.fThickness = 1.4f;
    expectFailure("between 1.5 and 10 mm");
    wanted = {};
    // The lower jaw is turned out of the bite and put back afterwards, so that it doesn't cause
    // the next failure.
    GetTooth(16)->parameters.matrix.RotateX(90);
    expectFailure("needs both jaws, in bite");
    GetTooth(16)->parameters.matrix = {};
    // The lower wafer succeeds; the upper jaw has lost its teeth.
    for (Geometry::Vertex& vertex : GetTooth(0)->vecVertices)
        vertex.ptPosition.z += 15;
    expectFailure("upper wafer cannot be made. No impression can be taken. Please check these teeth: 11.");
    // From here on the faults pile up: the upper teeth are still out of reach while the library is
    // unknown. The expected words therefore also show which check comes first: missing marks,
    // missing brackets, missing acceptance, the library, and then the shape.
    upper.libraryId = 77;
    expectFailure("these teeth: 11. Their library");
    upper.accepted = lower.accepted = false;
    expectFailure("is accepted");
    upper.bracketSet = lower.bracketSet = false;
    expectFailure("have no brackets");
    document.parameters.vWaferPoints.clear();
    document.RemoveObject(GetTooth(0));
    for (const auto& [nSlot, pBracket] : brackets.mapBrackets)
        pBracket->data.bracketPointsSet = {};
    expectFailure("must have their points marked");
}

// Both jaws are turned by 90 degrees about y, so the bite agrees but lies on its side. The message
// must speak of the scan, since no work on single teeth would help.
TEST_F(WaferTest, AScanThatLiesOnItsSideIsNamedInsteadOfItsTeeth)
{
    Dentition teeth = GeneratedTeeth();
    Math::Matrix turn;
    turn.RotateY(90);
    for (LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        for (Math::Point& p : pJaw->surface.points)
            p = p * turn;
    }
    Load(teeth, TeethForm::WholeJaws, {11, 31});
    EXPECT_FALSE(Create());
    EXPECT_THAT(GetFailure(), testing::HasSubstr("don't stand upright"));
}

TEST_F(WaferTest, AScanWhoseTrianglesLookInwardsIsNamedAsThat)
{
    Dentition teeth = GeneratedTeeth();
    // Exchanging two corners turns a triangle round, so the whole lower surface looks inwards with
    // its points unchanged.
    for (auto& face : teeth.lower.surface.faces)
        std::swap(face[1], face[2]);
    Load(teeth, TeethForm::WholeJaws, {31, 34, 44});
    Tabs::GetWaferParameters()->bMaxilla = false;
    EXPECT_FALSE(Create());
    EXPECT_THAT(GetFailure(), testing::HasSubstr("look inwards"));
}

// Removes the inner side of tooth 46 and shows that the hole matters only where a jig is wanted.
// The check has to work on the scan in the case, and also on a scan handed over beside a tooth
// that was cut out and closed.
TEST_F(WaferTest, AToothThatWasScannedFromOneSideGetsNone)
{
    Dentition jaws = GeneratedTeeth();
    const std::vector<ToothPoints> marks = GetToothPoints(jaws.lower);
    const auto molar = std::ranges::find(marks, 46, &ToothPoints::nNumber);
    // The records keep what was marked before.
    for (auto& face : jaws.lower.surface.faces) {
        const Math::Vector way = jaws.lower.surface.points[face[0]] - molar->centre;
        // Takes triangles within 6 along the arch, more than 1 to the inner side and less than 30
        // away. They collapse into one point instead of being erased, so the labels still belong
        // to the right faces.
        if (std::abs(way.Dot(molar->along)) < 6 && way.Dot(molar->outward) < -1 && way.Length() < 30)
            face = {0, 0, 0};
    }
    wanted.bMaxilla = false;
    // Tooth 46 has no bracket here, so its hole must not stop the wafer.
    Load(jaws, TeethForm::WholeJaws, {31, 41});
    EXPECT_TRUE(Create()) << GetFailure();
    document.ClearContent();
    Load(jaws, TeethForm::WholeJaws, {31, 41, 46});
    EXPECT_FALSE(Create());
    EXPECT_THAT(GetFailure(),
                testing::AllOf(testing::HasSubstr("too large to be closed"), testing::HasSubstr("46")));

    // A tooth that was cut out is closed, but its scan is still in the case.
    Geometry::Geometry scans(nullptr);
    AddTeeth(scans, jaws, TeethForm::WholeJaws);
    for (const bool bOnMolar : {false, true}) {
        document.ClearContent();
        Load(GeneratedTeeth(), TeethForm::SeparateTeeth,
             bOnMolar ? std::vector{31, 41, 46} : std::vector{31, 41});
        wafer.PrepareWaferPoints();
        // The two values have to differ: the run succeeds without a bracket on the molar and fails
        // with one. The failure read below is that of the second round.
        EXPECT_NE(wafer.CreateWafers(L"JIGS", &scans), bOnMolar) << GetFailure();
    }
    EXPECT_THAT(GetFailure(), testing::HasSubstr("Please check these teeth: 46."));
}

TEST_F(WaferTest, NoPegGoesThroughASmallHoleIntoATooth)
{
    constexpr float Radius = 1.2f;
    const Dentition whole = GeneratedTeeth();
    Dentition scans = whole;
    const std::vector<ToothPoints> marks = GetToothPoints(whole.lower);
    // Opens a round hole of radius 1.2 in the middle of two molars. A wafer that followed the scan
    // there would grow a peg into the tooth.
    for (const int nTooth : {36, 46}) {
        const Point middle = std::ranges::find(marks, nTooth, &ToothPoints::nNumber)->centre;
        for (auto& face : scans.lower.surface.faces) {
            const Point& p = whole.lower.surface.points[face[0]];
            if (std::hypot(p.x - middle.x, p.y - middle.y) < Radius)
                face = {0, 0, 0};
        }
    }
    wanted.bMaxilla = false;
    Load(scans, TeethForm::WholeJaws);
    ASSERT_TRUE(Create()) << GetFailure();
    // Load has stored the teeth with the holes. The whole ones replace them for the measurement,
    // so that a peg would count as lying inside a tooth. The depth may be 0.1 instead of 0.01,
    // because the closed hole doesn't match the original surface exactly.
    teeth = whole;
    ExpectFit(false, {}, 0.1);
}

TEST_F(WaferTest, AJawAloneGetsItsWaferByItsOwnTeeth)
{
    for (const bool bUpper : {true, false}) {
        document.ClearContent();
        Dentition one = GeneratedTeeth();
        (bUpper ? one.lower : one.upper) = {};
        Load(one, TeethForm::WholeJaws);
        ASSERT_TRUE(Create()) << GetFailure();
        ExpectFit(bUpper);
        Math::Plane plane;
        plane.SetFromPoints(points[0], points[1], points[2]);
        // The normal points up for either jaw, so ExpectFit can choose its direction by the jaw
        // alone.
        EXPECT_GT(plane.vNormal.z, 0.99f);
        // The jaw and its wafer; the missing jaw must leave no empty object.
        EXPECT_EQ(document.vObjects.size(), 2u);
    }
}

TEST_F(WaferTest, ThePointsLieInTheBiteAndTheOutlineAroundTheTeeth)
{
    AddTeeth(document, GeneratedTeeth(), TeethForm::WholeJaws);
    wafer.PrepareWaferPoints();
    wafer.CalculateWaferOutline();
    // A reference, so the undo at the end shows in it.
    const std::vector<Point>& all = document.parameters.vWaferPoints;
    // The first three points span the plane, the other four give the outline.
    ASSERT_EQ(all.size(), 7u);
    Math::Plane plane;
    plane.SetFromPoints(all[0], all[1], all[2]);
    EXPECT_GT(plane.vNormal.z, 0.99f);
    EXPECT_LT(plane.Distance({}), 1);
    float fWidest = 0;
    for (const auto& pJaw : document.vObjects)
        for (const Geometry::Vertex& vertex : pJaw->vecVertices)
            if (plane.Distance(vertex.ptPosition) <= 4)
                fWidest = std::max(fWidest, vertex.ptPosition.x);
    // The outline runs 1 outside the widest place. Vertices more than 4 above the plane don't
    // count for it.
    EXPECT_NEAR(std::abs(all[3].x), fWidest + 1, 0.3);
    EXPECT_GT(all[5].y, all[4].y + 30) << "the last two are at the back";
    history.Undo();
    EXPECT_TRUE(all.empty());
}

// Cuts both jaws at x = 0 and tilts the gum before the plane is sought. Points up to 8 from the
// height 0 stay as they are. Beyond that the shift grows with x: at a height of -18, a point at x
// = 32 sinks by 0.1 * 10 * 10 = 10, and one at x = 12 rises by as much. The plane must still
// follow the teeth.
TEST_F(WaferTest, ThePlaneOfHalfAnArchIsUprightToTheTeeth)
{
    const Dentition whole = GeneratedTeeth();
    Dentition halves{{{}, {}, true}, {}};
    for (const auto& [from, to] : {std::pair(&whole.upper, &halves.upper), {&whole.lower, &halves.lower}}) {
        // Old point numbers lead to new ones. A point is copied when a triangle uses it for the
        // first time, so the half has no points without a face.
        std::map<int, int> numbers;
        for (size_t f = 0; f < from->labels.size(); ++f) {
            std::array<int, 3> face = from->surface.faces[f];
            // The first corner decides for the whole triangle, so the cut edge is ragged.
            if (from->surface.points[face[0]].x < 0)
                continue;
            for (int& v : face) {
                const auto [number, bNew] = numbers.emplace(v, static_cast<int>(numbers.size()));
                if (bNew)
                    to->surface.points.push_back(from->surface.points[v]);
                v = number->second;
            }
            to->surface.faces.push_back(face);
            // Pushed together with the face, so labels and faces keep the same length and order.
            to->labels.push_back(from->labels[f]);
        }
    }
    // The gum on the outer side lies lower in both jaws.
    for (Surface* pScan : {&halves.upper.surface, &halves.lower.surface})
        for (Point& p : pScan->points)
            p.z -= 0.1f * std::max(0.0f, std::abs(p.z) - 8) * (p.x - 22);
    AddTeeth(document, halves, TeethForm::WholeJaws);
    wafer.PrepareWaferPoints();
    points = document.parameters.vWaferPoints;
    ASSERT_GE(points.size(), 3u);
    Math::Plane plane;
    plane.SetFromPoints(points[0], points[1], points[2]);
    EXPECT_GT(plane.vNormal.z, 0.99f);
}

TEST_F(WaferTest, ATwistedPlaneIsToldByAllMarkedTeeth)
{
    Load(GeneratedTeeth(), TeethForm::WholeJaws, {11});
    wanted.bMandible = false;
    // Moves the two marks at the gum so that they stand fForward times the height of the tooth in
    // front of the mark at the edge. The offset there is now gets subtracted first: with a height
    // of 8, an offset of 3 and fForward 2, they move by 13 and end at 16. Calling it again
    // therefore sets the lean and doesn't add to it.
    const auto lean = [&](uint32_t nSlot, float fForward) {
        auto& marks = GetBracket(nSlot).data.bracketPoints;
        const float fHeight = marks[0].ptPosition.z - marks[1].ptPosition.z;
        const float fNow = (marks[0].ptPosition.y + marks[2].ptPosition.y) / 2 - marks[1].ptPosition.y;
        for (const int nGum : {0, 2})
            marks[nGum].ptPosition.y += fForward * fHeight - fNow;
    };
    // A lean of 2 is about 63 degrees from upright. It passes as long as the marks of the other
    // teeth outweigh it.
    lean(0, 2);
    EXPECT_TRUE(Create()) << GetFailure();
    // Without the others, it may lean less.
    for (const auto& [nSlot, pBracket] : brackets.mapBrackets)
        if (nSlot != 0)
            pBracket->data.referencePointsValid = false;
    // With the other marks invalid the same tooth decides alone and is refused, while 1.1, about
    // 48 degrees, is still accepted.
    EXPECT_FALSE(Create());
    EXPECT_THAT(GetFailure(), testing::HasSubstr("needs both jaws, in bite"));
    lean(0, 1.1f);
    EXPECT_TRUE(Create()) << GetFailure();
}

// One row of the test on real arches; the offset moves the jaws sideways, away from the middle of
// the coordinates.
struct RealCase {
    const char* name;
    TeethForm form;
    float fOffCentre;
};

class WholeArchesTest : public WaferTest, public testing::WithParamInterface<RealCase>
{
};

TEST_P(WholeArchesTest, GetWafersThatFit)
{
    SKIP_WITHOUT_SAMPLES();
    Dentition real = RealTeeth();
    real.Move({GetParam().fOffCentre, 0, 0});
    Load(std::move(real), GetParam().form);
    // Seven brackets in four quarters, since Load leaves out the last place of a quarter.
    ASSERT_EQ(Brackets::BracketSurvey(document).placed.size(), 28u);
    ASSERT_TRUE(Create()) << GetFailure();
    ExpectFit(true);
    // ExpectFit stores the volume of the wafer it looked at last, so the value has to be read
    // before the call for the lower jaw.
    EXPECT_NEAR(fVolume, 6300, 500);
    ExpectFit(false);
    EXPECT_NEAR(fVolume, 5300, 500);
}

// The same arches as whole jaws, as separate teeth, and 40 off the centre. The volumes must agree
// in the three cases, so neither the form nor the position may change the wafer much.
INSTANTIATE_TEST_SUITE_P(RealJaws, WholeArchesTest,
                         testing::Values(RealCase{"Whole", TeethForm::WholeJaws, 0},
                                         RealCase{"Separate", TeethForm::SeparateTeeth, 0},
                                         RealCase{"OffCentre", TeethForm::WholeJaws, 40}),
                         [](const auto& row) { return row.param.name; });

TEST_F(WaferTest, RealTeethWithGaps)
{
    SKIP_WITHOUT_SAMPLES();
    // Tooth 12 in the upper jaw and 35 in the lower have no bracket, so real teeth have to be
    // spanned too.
    Load(RealTeeth(), TeethForm::SeparateTeeth, {11, 13, 14, 34, 36, 37});
    ASSERT_TRUE(Create()) << GetFailure();
    ExpectFit(true);
    ExpectFit(false);
}

TEST_F(WaferTest, AShortPremolarOfAnUntidyScan)
{
    SKIP_WITHOUT_SAMPLES();
    Load(ScannedTeeth(3), TeethForm::WholeJaws, {44, 45, 46});
    ASSERT_TRUE(Create()) << GetFailure();
    ExpectFit(false);
}

TEST_F(WaferTest, AFrontToothThatLeansGetsAThickOneToo)
{
    SKIP_WITHOUT_SAMPLES();
    Load(ScannedTeeth(1), TeethForm::WholeJaws, {31, 32, 33, 34});
    wanted.bMaxilla = false;
    // The thickness is set by hand, since a thick wafer reaches further along a leaning tooth.
    wanted.fThickness = 4;
    ASSERT_TRUE(Create()) << GetFailure();
    ExpectFit(false);
}

TEST_F(WaferTest, ABracketAsHighAsTheCuspsMakesNoneThicker)
{
    SKIP_WITHOUT_SAMPLES();
    // The upper jaw is empty, so the plane comes from the lower teeth alone.
    Load({{}, ScannedJaw("026_lower")}, TeethForm::WholeJaws, {47});
    ASSERT_TRUE(Create()) << GetFailure();
    ExpectFit(false);
}

TEST_F(WaferTest, GumThatRisesBehindTheTeethStaysOutside)
{
    SKIP_WITHOUT_SAMPLES();
    Load({{}, ScannedJaw("012_lower")}, TeethForm::WholeJaws);
    ASSERT_TRUE(Create()) << GetFailure();
    const Surface solid = GetWorldSurface(*wafer.GetWaferOfJaw(false)), &scan = teeth.lower.surface;
    // In millimetres.
    constexpr float Below = 0.3f, BehindTeeth = 28, UnderCusps = -6.3f;
    // Looks at the scanned points behind the teeth and below the cusps. A place 0.3 under such a
    // point lies within the gum, so the wafer must not contain it. The small depth lets the wafer
    // touch the surface without failing.
    for (const Point& p : scan.points) {
        if (p.y > BehindTeeth && p.z < UnderCusps) {
            EXPECT_FALSE(IsInside(solid, p - Math::Vector(0, 0, Below))) << p.x << " " << p.y << " " << p.z;
        }
    }
}

} // namespace
} // namespace Kiru::Wafer
