/*
 * Builds jaws from generated teeth, damages or reshapes them in a known way, and checks what the
 * look at a finished model reports. Most tests take a ScanRecord from the scan with RecordScan,
 * make a solid of that scan with Close or StandOnFloor, and hand both to LookAtModel with limits
 * that let pass what the test is not about. The direction given to RecordScan points to the roots,
 * so it is +z for an upper jaw and -z for a lower one, and the base must lie on that same side.
 * Others check LookAlongColumns on plain boxes, or the crowns and palate in the record alone.
 */
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/columnlook.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/lastlook.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <map>
#include <numbers>
#include <set>

namespace Kiru::Geometry
{
namespace
{

using Fixtures::Surface;

/// What Close makes stands on a point, and is thin there.
constexpr ModelLimits OnPoint{.fThin = 999, .fStanding = 0, .fUneven = 1, .bMayHang = true};

/// One point beyond the border closes it.
Surface Close(Surface scan, const Math::Point& beyond)
{
    // Edges keep their direction: two neighbouring faces that are wound alike run their common
    // edge in opposite directions, so an edge whose reverse is not in the set lies on the border.
    std::set<std::pair<int, int>> edges;
    for (const auto& [a, b, c] : scan.faces)
        edges.insert({{a, b}, {b, c}, {c, a}});
    // Taken before the point is added, so it is the index the point will have. The point ends up
    // last in the list, and its faces last among the faces, which tests rely on when they use
    // points.back() or faces.back().
    const int nBeyond = static_cast<int>(scan.points.size());
    for (const auto& [from, to] : edges) {
        // The new face runs the border edge backwards, which keeps the winding the same across the
        // seam. A surface without a border gets no faces here, though the point is still added.
        if (!edges.contains({to, from}))
            scan.faces.push_back({to, from, nBeyond});
    }
    scan.points.push_back(beyond);
    return scan;
}

TEST(LastLook, ColumnsSeeWhatIsThereTwiceAndWhatIsPierced)
{
    // Four beams that lie in each other at the corners.
    const auto look = [](const Surface& fourthBeam) {
        // Three beams are fixed and 3 high; the fourth alone varies in height, to show when the
        // opening between them counts as pierced.
        const GeometryObjectRef pFrame =
            MakeObject(Join(Join(Fixtures::Box({0, 0, 0}, {10, 2, 3}), Fixtures::Box({0, 8, 0}, {10, 10, 3})),
                            Join(Fixtures::Box({0, 1, 0}, {2, 9, 3}), fourthBeam)));
        return LookAlongColumns(pFrame->vecVertices, pFrame->vecFaces, pFrame->boundBox, 0.1f);
    };
    const ColumnLook frame = look(Fixtures::Box({8, 1, 0}, {10, 9, 3}));
    // The beams along x and those along y share 2 by 1 by 3 at each of the four corners, so 24 is
    // there twice.
    EXPECT_NEAR(frame.fFolded, 4 * 2 * 1 * 3, 1);
    // The opening runs from 2 to 8 in x and in y, 6 by 6. The place reported for it must lie
    // within those same bounds, less than 3 from the middle at 5.
    EXPECT_NEAR(frame.fPierced, 36, 1);
    EXPECT_TRUE(std::abs(frame.pierced.x - 5) < 3 && std::abs(frame.pierced.y - 5) < 3);
    // So does the wire of braces run in front of the teeth.
    EXPECT_EQ(look(Fixtures::Box({8, 1, 1}, {10, 9, 2})).fPierced, 0);
    // But not what planes leave of a palate, or behind the floor of the mouth.
    EXPECT_NEAR(look(Fixtures::Box({8, 1, 0}, {10, 9, 1})).fPierced, 36, 1);
}

TEST(LastLook, AModelIsWhatItsScanAndItsBaseExplain)
{
    // A spoiler gets the model already closed. It is a plain function pointer, so its lambda can't
    // capture anything and the direction of the roots has to come in as a parameter.
    struct Case {
        const char* title;
        void (*spoil)(Surface& model, float fRoots);
        std::vector<ModelFault> faults;
    };
    const Case cases[] = {
        {"as it should be", [](Surface&, float) {}, {}},
        {"nothing at all", [](Surface& model, float) { model = {}; }, {ModelFault::Open}},
        {"a hole", [](Surface& model, float) { model.faces.pop_back(); }, {ModelFault::Open}},
        {"a loose piece",
         [](Surface& model, float) {
             // The box reaches from -6 to 6 in z, so the same one serves both jaws.
             model = Join(model, Fixtures::Box({-5, 0, -6}, {5, 9, 6}));
         },
         {ModelFault::InPieces, ModelFault::TooLarge}},
        {"a base that comes out between the teeth",
         [](Surface& model, float fRoots) { model.points.back().z = -3 * fRoots; },
         {ModelFault::Folded, ModelFault::TooLarge}},
        {"a last tooth that is cut",
         [](Surface& model, float fRoots) {
             // Multiplying by fRoots measures height towards the roots in either jaw, and doing it
             // again turns the result back. What lies below 3 is moved to 3: in a lower jaw z = 1
             // becomes -1, then 3, then -3. The closing point has x = 0 and stays.
             for (Math::Point& p : model.points)
                 p.z = p.x > 0 && p.y > 12 ? fRoots * std::max(3.0f, fRoots * p.z) : p.z;
         },
         {ModelFault::TeethLost}},
        {"a plate between the teeth",
         [](Surface& model, float fRoots) {
             // Whatever is deeper than 9 is pressed flat at 9, the closing point too: it comes
             // from 25 down to 9, or from -25 to -9.
             for (Math::Point& p : model.points)
                 p.z = fRoots * std::min(9.0f, fRoots * p.z);
         },
         {ModelFault::PalateLost}},
        {"a tower for a base",
         [](Surface& model, float fRoots) { model.points.back().z += fRoots * 12; },
         {ModelFault::TooLarge}},
    };
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    // The pointers lead into teeth, which has to outlive the loop.
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        const float fRoots = pJaw->bUpper ? 1 : -1;
        const GeometryObjectRef pScan = MakeObject(pJaw->surface);
        // Recorded once for each jaw, before any damage, so that every case is held against the
        // same undamaged scan.
        const ScanRecord scan = RecordScan(pScan->GetRelief(), {0, 0, fRoots});
        for (const auto& [title, spoil, faults] : cases) {
            // Closed anew for each case, as the spoilers change the surface in place and their
            // damage would otherwise add up.
            Surface surface = Close(pJaw->surface, {0, 0, fRoots * 25});
            spoil(surface, fRoots);
            const GeometryObjectRef pModel = MakeObject(surface);
            std::vector<ModelFault> found;
            for (const ModelFinding& finding :
                 LookAtModel(scan, pModel->vecVertices, pModel->vecFaces, OnPoint))
                found.push_back(finding.fault);
            // Compares whole lists, so a fault too many, one named twice or another order fails as
            // well.
            EXPECT_EQ(found, faults) << title << (pJaw->bUpper ? ", upper" : ", lower");
        }
    }
}

TEST(LastLook, AModelStandsOnMoreThanAPoint)
{
    const Surface scan = Fixtures::GeneratedTeeth().upper.surface;
    const GeometryObjectRef pScan = MakeObject(scan), pModel = MakeObject(Close(scan, {0, 0, 25}));
    // The point would break off, too.
    for (const bool bMayBeThin : {false, true}) {
        ModelLimits limits;
        // With the default limit the point is reported as thin, and that alone. Once thinness is
        // let pass, the small footing is what remains to be told.
        limits.fThin = bMayBeThin ? OnPoint.fThin : limits.fThin;
        const std::vector<ModelFinding> findings = LookAtModel(RecordScan(pScan->GetRelief(), {0, 0, 1}),
                                                               pModel->vecVertices, pModel->vecFaces, limits);
        ASSERT_EQ(findings.size(), 1u);
        EXPECT_EQ(findings[0].fault, bMayBeThin ? ModelFault::StandsOnLittle : ModelFault::Thin);
        // The thin place must be near the closing point at z = 25, not somewhere among the teeth.
        EXPECT_TRUE(bMayBeThin || findings[0].place.z > 15);
    }
}

/// An upper jaw, and how much of the floor there is on the patient's right.
Surface StandOnFloor(const Surface& scan, float fRight)
{
    constexpr float Floor = 25;
    Surface model = scan;
    // Walks the points of scan, not of model, since model grows in the loop. With fRight = 0.2 a
    // point at x = 20 gets its floor point at x = 4; where x is 0 or less it lies straight below.
    for (const Math::Point& p : scan.points)
        model.points.emplace_back(p.x > 0 ? fRight * p.x : p.x, p.y, Floor);
    // The floor repeats the scan's points in the same order, so point i has its partner at i +
    // nBelow.
    const int nBelow = static_cast<int>(scan.points.size());
    std::set<std::pair<int, int>> edges;
    for (const auto& [a, b, c] : scan.faces) {
        // Two corners change places so that the floor faces the other way from the scan, out of
        // the solid.
        model.faces.push_back({a + nBelow, c + nBelow, b + nBelow});
        edges.insert({{a, b}, {b, c}, {c, a}});
    }
    for (const auto& [from, to] : edges) {
        if (edges.contains({to, from}))
            continue;
        // Each border edge gets a wall of two triangles with the diagonal from to to from +
        // nBelow. They run the scan's edge and the floor's edge against their neighbours'
        // direction, which keeps the solid closed and wound alike.
        model.faces.push_back({to, from, from + nBelow});
        model.faces.push_back({to, from + nBelow, to + nBelow});
    }
    return model;
}

TEST(LastLook, SideTeethStandOnTheFloor)
{
    const Surface jaw = Fixtures::GeneratedTeeth().upper.surface;
    // Its gum draws back below the teeth on the patient's right, and comes out again.
    Surface undercut = jaw;
    for (Math::Point& p : undercut.points) {
        constexpr float Neck = 9, Border = 19, Deepest = 10;
        // The share goes from 0 at z = 9 to 1 at z = 19, and its sine from 0 over 1 and back to 0.
        // So the gum is drawn in by 10 at z = 14, by about 7 at z = 11.5, and not at all at either
        // end.
        const float fShare = std::clamp((p.z - Neck) / (Border - Neck), 0.0f, 1.0f);
        p.x -= p.x > 0 ? Deepest * std::sin(fShare * std::numbers::pi_v<float>) : 0;
    }
    // A bar on the outer sides of its teeth.
    Surface braces = jaw;
    const float fWidth = std::ranges::max(jaw.points, {}, &Math::Point::x).x;
    for (Math::Point& p : braces.points)
        p.x += p.z > 3 && p.z < 5 && p.x > 0.75f * fWidth ? 6 : 0;
    Surface front = jaw;
    const float yFront = std::ranges::min(jaw.points, {}, &Math::Point::y).y;
    // Tests just the first corner of a face, so the cut is ragged by up to a face. The points
    // stay, which keeps the indices in the remaining faces valid.
    std::erase_if(front.faces, [&](const auto& face) { return front.points[face[0]].y > yFront + 18; });
    // Holds a reference to the scan, so the surfaces above must live until the loop is over.
    struct Case {
        const char* title;
        const Surface& scan;
        float fRight;
        bool bMayHang;
        bool bTold;
    };
    for (const auto& [title, scan, fRight, bMayHang, bTold] :
         {Case{"as it should be", jaw, 1, false, false},
          Case{"half of it in the air", jaw, 0.2f, false, true},
          Case{"the planes will take that", jaw, 0.2f, true, false},
          Case{"above gum of its own", undercut, 1, false, false},
          Case{"braces stand out", braces, 0.75f, false, false},
          Case{"front teeth alone lean out", front, 0.2f, false, false}}) {
        SCOPED_TRACE(title);
        const ScanRecord record = RecordScan(MakeObject(scan)->GetRelief(), {0, 0, 1});
        const GeometryObjectRef pModel = MakeObject(StandOnFloor(scan, fRight));
        // Only bMayHang differs between the cases. The other limits are wide, so that teeth
        // without support are the one thing left to report.
        const ModelLimits limits{.farthest = {99, 99, 99},
                                 .fFolded = 9999,
                                 .fThin = 9999,
                                 .fStanding = 0,
                                 .fUneven = 1,
                                 .bMayHang = bMayHang,
                                 .bKnownSolid = true};
        const std::vector<ModelFinding> findings =
            LookAtModel(record, pModel->vecVertices, pModel->vecFaces, limits);
        EXPECT_EQ(findings.size(), bTold ? 1u : 0u);
        // An empty list passes here because the count is checked above. A finding must lie at x >
        // 8, on the side where fRight has drawn the floor in.
        EXPECT_TRUE(findings.empty() ||
                    (findings[0].fault == ModelFault::TeethHang && findings[0].place.x > 8));
    }
}

TEST(LastLook, NothingNewRisesToTheOtherJaw)
{
    const Surface scan = Fixtures::GeneratedTeeth().upper.surface;
    const ScanRecord record = RecordScan(MakeObject(scan)->GetRelief(), {0, 0, 1});
    // In an upper jaw the roots are up, so the tips are the lowest points.
    const float fTips = std::ranges::min(scan.points, {}, &Math::Point::z).z;
    ModelLimits limits = OnPoint;
    limits.fFolded = 999;
    limits.farthest = {99, 99, 99};
    // A side of the base comes out to a point in front of the teeth.
    for (const float fAbove : {-3.0f, 3.0f}) {
        Surface model = Close(scan, {0, 0, 25});
        // A copy, since the face is overwritten and the list may move when faces are added, while
        // a, b and c are still needed.
        const auto [a, b, c] = model.faces.back();
        const int nPoint = static_cast<int>(model.points.size());
        // Three faces around the new point replace the one that was there. They keep its three
        // outer edges and their direction, so the model stays closed.
        model.faces.back() = {a, b, nPoint};
        model.faces.push_back({b, c, nPoint});
        model.faces.push_back({c, a, nPoint});
        // At fAbove = 3 the point passes the tips by 3 towards the other jaw and must be reported;
        // at -3 it stops 3 short of them and must not.
        model.points.emplace_back(0, -60, fTips - fAbove);
        const GeometryObjectRef pModel = MakeObject(model);
        const std::vector<ModelFinding> findings =
            LookAtModel(record, pModel->vecVertices, pModel->vecFaces, limits);
        ASSERT_EQ(findings.size(), fAbove > 0 ? 1u : 0u);
        EXPECT_TRUE(findings.empty() || findings[0].fault == ModelFault::TooLarge);
    }
}

TEST(LastLook, WhatIsCloseAboveTheFloorIsUneven)
{
    // Two feet carry a plate with something on it, so high above the floor.
    for (const auto& [fHeight, fUneven] : {std::pair(2.0f, 0.6), {5.0f, 0.0}}) {
        // The feet reach 1 into the plate, so that the parts overlap instead of merely touching.
        const Surface feet = Join(Fixtures::Box({-20, -20, 0}, {-12, 20, fHeight + 1}),
                                  Fixtures::Box({12, -20, 0}, {20, 20, fHeight + 1}));
        const GeometryObjectRef pModel =
            MakeObject(Join(Join(feet, Fixtures::Box({-20, -20, fHeight}, {20, 20, 10})),
                            Fixtures::Box({-5, -5, 9}, {5, 5, 20})));
        const ColumnLook look = LookAlongColumns(pModel->vecVertices, pModel->vecFaces, pModel->boundBox);
        // The feet are 8 wide each, 16 of the plate's 40, and as long as the plate: 0.4. The other
        // 24 of 40 are the 0.6 that counts as uneven at a height of 2, but no longer at 5.
        EXPECT_NEAR(look.fStanding, 0.4, 0.02);
        EXPECT_NEAR(look.fUneven, fUneven, 0.02);
    }
}

TEST(LastLook, ALastMolarThatIsHalfInTheGumIsLookedForToo)
{
    constexpr float Deeper = 4, Edge = 3;
    Surface scan = Fixtures::GeneratedTeeth().upper.surface;
    // Sinks the back of the jaw gradually: nothing up to y = 11, 2 at y = 13, and the full 4 from
    // y = 15 on.
    for (Math::Point& p : scan.points)
        p.z += std::clamp(p.y - 11, 0.0f, Deeper);
    Surface cut = scan;
    // Beyond y = 16 the full 4 applies, so the cut at z = 7 lies 3 above where z was 0 before the
    // sinking. A tip that went from 1 to 5 is raised to 7.
    for (Math::Point& p : cut.points)
        p.z = p.x > 0 && p.y > 16 ? std::max(p.z, Deeper + Edge) : p.z;
    const GeometryObjectRef pScan = MakeObject(scan), pModel = MakeObject(Close(cut, {0, 0, 25}));
    const std::vector<ModelFinding> findings = LookAtModel(RecordScan(pScan->GetRelief(), {0, 0, 1}),
                                                           pModel->vecVertices, pModel->vecFaces, OnPoint);
    ASSERT_EQ(findings.size(), 1u);
    EXPECT_EQ(findings[0].fault, ModelFault::TeethLost);
}

TEST(LastLook, APlaneMayTakeLessOfAToothThanMendingMayMove)
{
    const Surface scan = Fixtures::GeneratedTeeth().lower.surface;
    const GeometryObjectRef pScan = MakeObject(scan);
    const ScanRecord record = RecordScan(pScan->GetRelief(), {0, 0, -1});
    // It goes on until it has taken so much of the last tooth on each side.
    constexpr float OfTooth = 6.5f;
    std::vector<ScanPlace> crowns = record.crowns;
    // Largest y first, so that the sum below starts with the rearmost crowns on both sides.
    std::ranges::sort(crowns, std::greater(), [](const ScanPlace& crown) { return crown.place.y; });
    float fTaken = 0, yCut = 0;
    // Stops at the first crown that brings the sum to 13 or more, 6.5 for each side, and cuts at
    // its y. The crowns together must have at least that much area.
    for (size_t i = 0; fTaken < 2 * OfTooth; ++i) {
        fTaken += crowns[i].fArea;
        yCut = crowns[i].place.y;
    }
    Surface cut = scan;
    // Points behind the cut are moved onto it, not removed, so the faces stay connected and Close
    // finds the same border.
    for (Math::Point& p : cut.points)
        p.y = std::min(p.y, yCut);
    const GeometryObjectRef pModel = MakeObject(Close(cut, {0, 0, -25}));
    std::array<Math::Plane, 1> planes;
    planes[0].SetFromPointAndNormal({0, yCut, 0}, {0, 1, 0});
    ModelLimits limits = OnPoint;
    // Without a plane among the limits, this same loss goes unreported. It becomes TeethLost once
    // the cut is named below.
    EXPECT_TRUE(LookAtModel(record, pModel->vecVertices, pModel->vecFaces, limits).empty());
    limits.cuts = planes;
    const Surface whole = Close(cut, {0, 0, -25}), piece = Fixtures::Box({-5, 0, -12}, {5, 9, -9});
    for (const GeometryObjectRef& pCut : {MakeObject(whole), MakeObject(Join(whole, piece))}) {
        const std::vector<ModelFinding> findings =
            LookAtModel(record, pCut->vecVertices, pCut->vecFaces, limits);
        ASSERT_EQ(findings.size(), 1u) << "a piece that the plane has left needs no words of its own";
        EXPECT_EQ(findings[0].fault, ModelFault::TeethLost);
    }
}

TEST(LastLook, ARidgeThatHasLostItsMolarsIsLookedForToo)
{
    constexpr float FirstLost = 0, Gum = 8, OfTeeth = 0.1f;
    Surface scan = Fixtures::GeneratedTeeth().upper.surface;
    // Behind y = 0 a tooth keeps a tenth of its height over the gum at 8: z = 0 becomes 7.2, and z
    // = 8 would stay where it is.
    for (Math::Point& p : scan.points)
        p.z = p.y > FirstLost && p.z < Gum ? Gum - (Gum - p.z) * OfTeeth : p.z;
    const GeometryObjectRef pScan = MakeObject(scan);
    const ScanRecord record = RecordScan(pScan->GetRelief(), {0, 0, 1});
    const float yEnd = pScan->boundBox.ptMax.y;
    for (const float fShorter : {2.0f, 12.0f}) {
        Surface cut = scan;
        for (Math::Point& p : cut.points)
            p.y = std::min(p.y, yEnd - fShorter);
        const GeometryObjectRef pModel = MakeObject(Close(cut, {0, 0, 25}));
        const std::vector<ModelFinding> findings =
            LookAtModel(record, pModel->vecVertices, pModel->vecFaces, OnPoint);
        // The comparison counts as 0 or 1: no lost ridge when it is 2 shorter, exactly one when it
        // is 12 shorter. Other faults are ignored here.
        EXPECT_EQ(std::ranges::count(findings, ModelFault::RidgeLost, &ModelFinding::fault), fShorter > 5)
            << fShorter;
    }
}

TEST(LastLook, CoarseGumBesideTeethIsNoCrown)
{
    // In millimetres.
    constexpr float Coarse = 3, Beside = 1;
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
    Surface& scan = jaw.surface;
    std::vector<bool> onTooth(scan.points.size());
    for (size_t f = 0; f < scan.faces.size(); ++f) {
        // A point that a tooth shares with the gum counts as the tooth's, so the teeth keep their
        // shape when the gum is made coarse. Labels go by face index and must be read before faces
        // are erased.
        for (const int v : scan.faces[f])
            onTooth[v] = onTooth[v] || jaw.labels[f] != 0;
    }
    std::map<std::array<long, 3>, int> cells;
    for (std::array<int, 3>& face : scan.faces) {
        for (int& v : face) {
            const Math::Point& p = scan.points[v];
            // The first gum point met in a 3 mm cell stands for all later ones in it. With x = 4.4
            // a point falls into cell 1, with x = 4.6 into cell 2.
            if (!onTooth[v])
                v = cells
                        .try_emplace(
                            {std::lround(p.x / Coarse), std::lround(p.y / Coarse), std::lround(p.z / Coarse)},
                            v)
                        .first->second;
        }
    }
    // Faces with two corners in the same cell have collapsed to a line or a point.
    std::erase_if(scan.faces, [](const auto& f) { return f[0] == f[1] || f[1] == f[2] || f[2] == f[0]; });
    std::vector<Math::Point> teeth;
    for (size_t v = 0; v < onTooth.size(); ++v) {
        if (onTooth[v])
            teeth.push_back(scan.points[v]);
    }
    const Mesh::VertexCells cellsOfTeeth(teeth, Beside);
    float fArea = 0;
    for (const ScanPlace& place : RecordScan(MakeObject(scan)->GetRelief(), {0, 0, 1}).crowns) {
        const Math::Point& next = teeth[static_cast<size_t>(cellsOfTeeth.FindNearest(place.place))];
        // Adds up crown area that is more than 1 mm from the nearest tooth point, and so lies on
        // gum.
        fArea += next.Distance(place.place) > Beside ? place.fArea : 0;
    }
    EXPECT_LT(fArea, 10);
}

TEST(LastLook, TheFloorCloseBelowTeethIsNoneOfThem)
{
    constexpr float Floor = 7;
    const Surface scan = Fixtures::GeneratedTeeth().upper.surface;
    Surface floor = scan;
    for (Math::Point& p : floor.points)
        p.z = Floor;
    // Below what overhangs there is only one.
    std::erase_if(floor.faces, [&](std::array<int, 3>& face) {
        std::swap(face[0], face[1]);
        const Math::Point &a = floor.points[face[0]], &b = floor.points[face[1]], &c = floor.points[face[2]];
        return (b - a).Cross(c - a).z > 0;
    });
    float fArea = 0;
    // Sums the crown area found at the height of the floor, within 0.01. Crowns of the scan itself
    // at that height would count too.
    for (const ScanPlace& place : RecordScan(MakeObject(Join(scan, floor))->GetRelief(), {0, 0, 1}).crowns)
        fArea += std::abs(place.place.z - Floor) < 0.01f ? place.fArea : 0;
    EXPECT_LT(fArea, 10);
}

TEST(LastLook, ACoarseScanDoesntShowItsTeeth)
{
    const Surface scan = Fixtures::GeneratedTeeth(3000).upper.surface;
    const GeometryObjectRef pScan = MakeObject(scan), pModel = MakeObject(Close(scan, {0, 0, 25}));
    const std::vector<ModelFinding> findings = LookAtModel(RecordScan(pScan->GetRelief(), {0, 0, 1}),
                                                           pModel->vecVertices, pModel->vecFaces, OnPoint);
    // The model is closed from the scan as it is, so no tooth is missing from it; the coarseness
    // must be the sole finding.
    ASSERT_EQ(findings.size(), 1u);
    EXPECT_EQ(findings[0].fault, ModelFault::TooCoarse);
}

TEST(LastLook, WhatAModelStandsOnIsNoPalate)
{
    const auto measure = [](const QStringList& form) {
        // A fresh jaw for each call, because the casting changes it in place.
        Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
        Fixtures::CastInPlaster(jaw, form);
        float fArea = 0;
        for (const ScanPlace& place : RecordScan(MakeObject(jaw.surface)->GetRelief(), {0, 0, 1}).palate)
            fArea += place.fArea;
        return fArea;
    };
    const float fAlone = measure({"trimmed", "triangles=1"});
    // Without this, a palate that is never found would pass the comparison below, as 0 is near 0.
    EXPECT_GT(fAlone, 500);
    // The block may change the palate's area by a tenth at most: 600 could become 540 to 660.
    EXPECT_NEAR(measure({"trimmed", "triangles=1", "block"}), fAlone, fAlone / 10);
}

} // namespace
} // namespace Kiru::Geometry
