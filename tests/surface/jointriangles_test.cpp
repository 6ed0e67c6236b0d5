/*
 * Damages whole surfaces in one known way, lets a repair work on them and compares the result with
 * the surface from before. MakeObject turns a Surface into an object whose vecVertices and
 * vecFaces the repair changes in place, and GetSurface and Examine read the outcome back. The
 * repairs under test return whether they did something, so several are called again and must then
 * return false. CloseWithLid, CloseWithFilm and DrawDown append to the points and faces they are
 * given, and some tests rely on that order to tell added ones from scanned ones.
 */
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/dropthreads.h"
#include "kiru/surface/repair/droptwins.h"
#include "kiru/surface/repair/flattenspikes.h"
#include "kiru/surface/repair/jointriangles.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/secondlayers.h"
#include "kiru/surface/repair/setupteeth.h"
#include "kiru/surface/repair/takeofflid.h"
#include "kiru/surface/repair/unfoldsolid.h"
#include "kiru/surface/repair/unitesolids.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <map>
#include <random>
#include <utility>

namespace Kiru::Geometry
{
namespace
{

using Fixtures::Surface;

/// Each triangle by itself.
Surface Separate(const Surface& surface, float fMiss, bool bTurnAtRandom)
{
    // The seed is fixed, so a run can be repeated. Yet the compiler chooses the order in which the
    // three misses of a point are drawn, as they are arguments of one call, so points may differ
    // between builds.
    std::mt19937 random(1);
    // random() % 2001 gives 0 to 2000, which becomes -1 to 1 times fMiss. Two copies of a corner
    // can thus lie 2 * fMiss apart along an axis.
    const auto getMiss = [&] { return fMiss * (static_cast<float>(random() % 2001) / 1000 - 1); };
    Surface triangles;
    for (std::array<int, 3> face : surface.faces) {
        if (bTurnAtRandom && random() % 2 == 0)
            std::swap(face[0], face[1]);
        for (int& v : face) {
            triangles.points.push_back(surface.points[v] + Math::Vector(getMiss(), getMiss(), getMiss()));
            // v refers into the copied face and now names the point just added. No two faces share
            // a point afterwards: face 0 has points 0 to 2, face 1 has 3 to 5.
            v = static_cast<int>(triangles.points.size()) - 1;
        }
        triangles.faces.push_back(face);
    }
    return triangles;
}

TEST(JoinTriangles, MakesOneSurfaceOfThemAgain)
{
    for (const bool bUpper : {false, true}) {
        for (const Surface& jaw : {Fixtures::JawScan(3000, bUpper), Fixtures::JawModel(3000, bUpper)}) {
            const Fixtures::SurfaceFacts before = Examine(jaw);
            for (const bool bTurnAtRandom : {false, true}) {
                SCOPED_TRACE(testing::Message() << before.nBorderEdges << bUpper << bTurnAtRandom);
                const GeometryObjectRef pJaw = MakeObject(Separate(jaw, 0.0002f, bTurnAtRandom));
                EXPECT_TRUE(JoinTriangles(pJaw->vecVertices, pJaw->vecFaces));
                const Fixtures::SurfaceFacts after = Examine(GetSurface(*pJaw));
                EXPECT_TRUE(after.IsManifold()) << after;
                EXPECT_EQ(after.nFaces, before.nFaces);
                EXPECT_EQ(after.nBorderEdges, before.nBorderEdges);
                EXPECT_NEAR(after.fVolume, before.fVolume, 1);
                EXPECT_FALSE(JoinTriangles(pJaw->vecVertices, pJaw->vecFaces));
            }
        }
    }
}

TEST(JoinTriangles, FindsHowFarTheyMissEachOther)
{
    const Surface ball = Fixtures::Sphere({}, 20, 2000);
    // The function isn't told the miss and has to find it from the triangles. 2000 faces on a ball
    // of radius 20 have edges of roughly 2.4, while at 0.05 copies of a corner lie up to 0.17
    // apart.
    for (const float fMiss : {0.0002f, 0.005f, 0.02f, 0.05f}) {
        const GeometryObjectRef pBall = MakeObject(Separate(ball, fMiss, false));
        EXPECT_TRUE(JoinTriangles(pBall->vecVertices, pBall->vecFaces));
        EXPECT_TRUE(IsSolid(pBall->vecVertices, pBall->vecFaces)) << fMiss;
        EXPECT_EQ(pBall->vecFaces.size(), ball.faces.size()) << fMiss;
    }
}

TEST(JoinTriangles, JoinsPartsAlongTheirSeamsAndLeavesSlitsOpen)
{
    const Surface ball = Fixtures::Sphere({}, 20, 5000);
    for (const auto& [fApart, bJoined] :
         {std::pair(0.002f, true), {0.01f, true}, {0.05f, true}, {1.0f, false}}) {
        // In slices of 10 mm, every second one moved. The poles lie within one.
        Surface slices[2]{{ball.points, {}}, {ball.points, {}}};
        // Adding 25 keeps the value positive, since the cast cuts towards zero. x = -20 gives 5 /
        // 10 = 0 and x = -10 gives 15 / 10 = 1, so the cuts lie at -15, -5, 5 and 15. Both slices
        // hold all points of the ball; the faces alone are divided.
        for (const auto& face : ball.faces)
            slices[static_cast<int>(ball.points[face[0]].x + 25) / 10 % 2].faces.push_back(face);
        // The way is about 1.22 * fApart long. At 1.0 that is not far from the length of an edge
        // of this ball, so it counts as a slit and nothing is joined.
        for (Math::Point& p : slices[1].points)
            p += Math::Vector(fApart, fApart / 2, -fApart / 2);
        const GeometryObjectRef pBall = MakeObject(Join(slices[0], slices[1]));
        EXPECT_EQ(JoinTriangles(pBall->vecVertices, pBall->vecFaces), bJoined) << fApart;
        EXPECT_EQ(IsSolid(pBall->vecVertices, pBall->vecFaces), bJoined) << fApart;
        EXPECT_EQ(pBall->vecFaces.size(), ball.faces.size()) << fApart;
    }
}

TEST(JoinTriangles, EndsHoweverSmallTheTrianglesAre)
{
    // The small ones as of scans in centimetres. Single ones come out differently with each compiler.
    for (const float fRadius : {0.6f, 2.0f, 10.0f}) {
        // At a radius of 0.6, 10'000 faces have edges of about 0.03, and copies of a corner may
        // lie 0.008 apart along an axis, a quarter of that. So the number of faces is compared
        // with room for 1000.
        const Surface ball = Fixtures::Sphere({}, fRadius, 10'000);
        const GeometryObjectRef pBall = MakeObject(Separate(ball, 0.004f, false));
        EXPECT_TRUE(JoinTriangles(pBall->vecVertices, pBall->vecFaces));
        EXPECT_NEAR(pBall->vecFaces.size(), ball.faces.size(), 1000) << fRadius;
    }
}

TEST(JoinTriangles, JoinsFinePartsToCoarseOnes)
{
    const Surface model = Fixtures::JawModel(3000, true);
    // Each part has four faces for one of the part before.
    Surface mixed = model;
    // Faces beyond a limit are split again, so from left to right one face of the model becomes
    // about 1, 4, 16 or 64.
    for (const float fFrom : {-20.0f, 0.0f, 20.0f}) {
        for (const auto& [a, b, c] : std::exchange(mixed.faces, {})) {
            if (mixed.points[a].x < fFrom) {
                mixed.faces.push_back({a, b, c});
                continue;
            }
            // n is the middle of ab, n + 1 of bc and n + 2 of ca. They are made anew for each
            // face, so neighbours don't share them, and beside a face that wasn't split one long
            // edge meets two half ones.
            const auto n = static_cast<int>(mixed.points.size());
            for (const auto& [from, to] : {std::pair(a, b), {b, c}, {c, a}})
                mixed.points.push_back(mixed.points[from] + (mixed.points[to] - mixed.points[from]) / 2);
            mixed.faces.insert(mixed.faces.end(),
                               {{a, n, n + 2}, {n, b, n + 1}, {n + 2, n + 1, c}, {n, n + 1, n + 2}});
        }
    }
    const GeometryObjectRef pModel = MakeObject(mixed);
    EXPECT_TRUE(JoinTriangles(pModel->vecVertices, pModel->vecFaces));
    EXPECT_TRUE(IsSolid(pModel->vecVertices, pModel->vecFaces));
    EXPECT_NEAR(Examine(GetSurface(*pModel)).fArea, Examine(model).fArea, 0.1);
}

TEST(JoinTriangles, KeepsOneOfFacesThatAreThereTwice)
{
    const Surface jaw = Fixtures::JawScan(3000, true);
    for (const bool bOtherSide : {false, true}) {
        for (const size_t nEvery : {1, 3}) {
            SCOPED_TRACE(testing::Message() << bOtherSide << nEvery);
            Surface twice = jaw;
            for (size_t f = 0; f < jaw.faces.size(); f += nEvery) {
                const auto& [a, b, c] = jaw.faces[f];
                // {a, c, b} runs the other way round, {b, c, a} the same way from another corner,
                // so twins have to be found whatever their direction and first corner.
                twice.faces.push_back(bOtherSide ? std::array{a, c, b} : std::array{b, c, a});
            }
            const GeometryObjectRef pJaw = MakeObject(twice);
            EXPECT_TRUE(JoinTriangles(pJaw->vecVertices, pJaw->vecFaces));
            // The very same list is expected, in order and with the same first corners, so of two
            // twins the earlier one stays. The jaw goes through MakeObject and GetSurface too, so
            // that both sides are converted alike.
            EXPECT_EQ(GetSurface(*pJaw).faces, GetSurface(*MakeObject(jaw)).faces);
        }
    }
}

/// As a file is read.
bool DropTwinsAndOpenTeeth(GeometryObject& jaw)
{
    // An EdgeTable describes the faces it was built from. DropTwins may remove some, so OpenTeeth
    // needs a table built after that. The result tells of OpenTeeth alone.
    DropTwins(jaw.vecFaces, EdgeTable(jaw.vecFaces, jaw.GetVertexCount()));
    return OpenTeeth(jaw.vecVertices, jaw.vecFaces, EdgeTable(jaw.vecFaces, jaw.GetVertexCount()));
}

TEST(JoinTriangles, KeepsOneOfFacesThatAreThereTwiceWhicheverWayTheyRun)
{
    const Surface jaw = Fixtures::JawScan(3000, true);
    const Fixtures::SurfaceFacts before = Examine(jaw);
    for (const size_t nEvery : {1, 3}) {
        Surface twice = jaw;
        for (size_t f = 0; f < jaw.faces.size(); f += nEvery)
            twice.faces.push_back(jaw.faces[f]);
        Surface turned = twice;
        std::mt19937 random(1);
        for (std::array<int, 3>& face : turned.faces) {
            if (random() % 2 == 0)
                std::swap(face[0], face[1]);
        }
        // The first has shared points and faces turned at random, the second loose triangles that
        // also miss each other, so there twins have no vertex in common.
        for (const Surface& doubled : {turned, Separate(twice, 0.0002f, true)}) {
            SCOPED_TRACE(testing::Message() << nEvery << ' ' << doubled.points.size());
            const GeometryObjectRef pJaw = MakeObject(doubled);
            EXPECT_FALSE(DropTwinsAndOpenTeeth(*pJaw));
            JoinTriangles(pJaw->vecVertices, pJaw->vecFaces);
            const Fixtures::SurfaceFacts after = Examine(GetSurface(*pJaw));
            EXPECT_TRUE(after.IsManifold()) << after;
            EXPECT_EQ(after.nFaces, before.nFaces);
            EXPECT_EQ(after.nBorderEdges, before.nBorderEdges);
            EXPECT_NEAR(after.fVolume, before.fVolume, 20);
        }
    }
}

TEST(JoinTriangles, KeepsOneOfAScanThatWasJoinedWithItsCopy)
{
    const Surface jaw = Fixtures::JawScan(3000, true);
    for (const float fApart : {0.0002f, 0.01f, 0.05f}) {
        for (const bool bInsideOut : {false, true}) {
            Surface copy = jaw;
            for (Math::Point& p : copy.points)
                p += Math::Vector(fApart, fApart / 2, -fApart / 2);
            for (std::array<int, 3>& face : copy.faces) {
                if (bInsideOut)
                    std::swap(face[0], face[1]);
            }
            // The scan comes first, its copy behind it. As the faces must come out with their old
            // numbers, the scan stays and the copy goes, whichever way that one faces.
            const GeometryObjectRef pJaw = MakeObject(Join(jaw, copy));
            EXPECT_TRUE(JoinTriangles(pJaw->vecVertices, pJaw->vecFaces));
            EXPECT_EQ(GetSurface(*pJaw).faces, GetSurface(*MakeObject(jaw)).faces) << fApart << bInsideOut;
        }
    }
}

TEST(JoinTriangles, DropsWhatHasTwoCornersAtOnePlace)
{
    const Surface jaw = Fixtures::JawScan(3000, true);
    Surface rounded = jaw;
    for (size_t f = 0; f < jaw.faces.size(); f += 10)
        rounded.faces.push_back({jaw.faces[f][0], jaw.faces[f][0], jaw.faces[f][1]});
    const GeometryObjectRef pJaw = MakeObject(rounded);
    EXPECT_TRUE(JoinTriangles(pJaw->vecVertices, pJaw->vecFaces));
    EXPECT_EQ(GetSurface(*pJaw).faces, GetSurface(*MakeObject(jaw)).faces);
}

TEST(JoinTriangles, PartsAClosedSurfaceWhereItTouchesItself)
{
    // Two voxels of a CT that have an edge in common.
    Surface voxels = Join(Fixtures::Box({0, 0, 0}, {1, 1, 1}), Fixtures::Box({1, 1, 0}, {2, 2, 1}));
    // Gives corners at one place the number of the first point there. The boxes meet from (1, 1,
    // 0) to (1, 1, 1), and with common vertices that edge belongs to four faces, two of each box,
    // which is why they aren't solid.
    for (auto& face : voxels.faces) {
        for (int& v : face)
            v = static_cast<int>(std::ranges::find(voxels.points, voxels.points[v]) - voxels.points.begin());
    }
    Surface torn = voxels;
    // The hole this leaves has three edges and has to be closed too, since the result must be
    // solid.
    torn.faces.pop_back();
    for (const Surface& touching : {voxels, torn}) {
        const GeometryObjectRef pModel = MakeObject(touching);
        ASSERT_FALSE(IsSolid(pModel->vecVertices, pModel->vecFaces));
        EXPECT_TRUE(JoinTriangles(pModel->vecVertices, pModel->vecFaces));
        EXPECT_TRUE(IsSolid(pModel->vecVertices, pModel->vecFaces));
    }
}

TEST(FlattenSpikes, LeavesCornersThatAreMeantToBeSharp)
{
    for (const Surface& sharp : {Fixtures::JawScan(3000, true), Fixtures::JawModel(3000, false),
                                 Fixtures::Box({0, 0, 0}, {60, 50, 20}), Fixtures::OpenCone()}) {
        const GeometryObjectRef pModel = MakeObject(sharp);
        EXPECT_FALSE(FlattenSpikes(pModel->vecVertices, pModel->vecFaces));
    }
    Surface jaw = Fixtures::JawScan(20000, true);
    // std::exchange returns the old place and moves the corner by about 9.2. The check below looks
    // it up under the same number, so the repair has to keep the order of the vertices.
    const Math::Point place = std::exchange(jaw.points[5000], jaw.points[5000] + Math::Vector(2, 0, -9));
    const GeometryObjectRef pScan = MakeObject(jaw);
    EXPECT_TRUE(FlattenSpikes(pScan->vecVertices, pScan->vecFaces));
    EXPECT_LT(GetSurface(*pScan).points[5000].Distance(place), 0.5);
}

TEST(FlattenSpikes, TakesBackACornerThatOneTriangleAloneHas)
{
    const auto getWidth = [](const Surface& jaw) {
        const auto [left, right] = std::ranges::minmax(jaw.points, {}, &Math::Point::x);
        return right.x - left.x;
    };
    const Surface whole = Fixtures::JawScan(20000, true);
    for (const float fAway : {60.0f, 1000.0f}) {
        Surface jaw = whole;
        // Only this one triangle is led to the far point. Its neighbours keep the old corner, so
        // there is no ring of faces around the spike as in the test before.
        int& nCorner = jaw.faces[jaw.faces.size() / 2][0];
        jaw.points.push_back(jaw.points[nCorner] + Math::Vector(fAway, 0, 0));
        nCorner = static_cast<int>(jaw.points.size()) - 1;
        const GeometryObjectRef pScan = MakeObject(jaw);
        EXPECT_GT(getWidth(GetSurface(*pScan)), getWidth(whole) + 20);
        EXPECT_TRUE(FlattenSpikes(pScan->vecVertices, pScan->vecFaces));
        EXPECT_FLOAT_EQ(getWidth(GetSurface(*pScan)), getWidth(whole));
    }
}

TEST(SecondLayers, GoAndTheOuterOneCounts)
{
    const Surface jaw = Fixtures::JawScan(3000, true);
    Surface side = jaw;
    std::erase_if(side.faces, [&](const auto& face) { return side.points[face[0]].x < 0; });
    // The teeth of an upper jaw point towards -z, so the lowest point is the tip of a cusp. Places
    // within 5 of the middle, where the half layer ends, are left out.
    const auto getCusp = [](const Surface& scan, float fSide) {
        float fLowest = 100;
        for (const Math::Point& p : scan.points)
            fLowest = p.x * fSide > 5 ? std::min(fLowest, p.z) : fLowest;
        return fLowest;
    };
    struct Case {
        float fUp;
        bool bGoes;
        float fCuspMoves;
    };
    // Down is outwards here. Moved by -0.2 the layer lies outside, so the cusp moves with it;
    // moved by 0.2 it lies inside and the jaw keeps its shape; 1.5 is too far for a second layer,
    // and both stay. Where a layer goes, the number of faces is that of the jaw alone.
    for (const auto& [fUp, bGoes, fCuspMoves] :
         {Case{-0.2f, true, -0.2f}, {0.2f, true, 0}, {1.5f, false, 0}}) {
        Surface moved = side;
        for (Math::Point& p : moved.points)
            p.z += fUp;
        const GeometryObjectRef pScan = MakeObject(Join(moved, jaw));
        EXPECT_EQ(DropSecondLayers(pScan->vecVertices, pScan->vecFaces), bGoes);
        EXPECT_EQ(pScan->vecFaces.size(), jaw.faces.size() + (bGoes ? 0 : side.faces.size()));
        EXPECT_NEAR(getCusp(GetSurface(*pScan), 1), getCusp(jaw, 1) + fCuspMoves, 0.02);
        EXPECT_FLOAT_EQ(getCusp(GetSurface(*pScan), -1), getCusp(jaw, -1));
    }

    // A scrap over a cusp.
    Surface scrap = side;
    const Math::Point tip =
        *std::ranges::min_element(side.points, {}, [](const Math::Point& p) { return p.x > 5 ? p.z : 100; });
    // Leaves a patch of about 1.5 around the tip. It lies outside like the layer moved by -0.2,
    // but is too small to count: the cusp must stay where the jaw has it.
    std::erase_if(scrap.faces, [&](const auto& face) { return side.points[face[0]].Distance(tip) > 1.5f; });
    for (Math::Point& p : scrap.points)
        p.z -= 0.2f;
    const GeometryObjectRef pScan = MakeObject(Join(scrap, jaw));
    EXPECT_TRUE(DropSecondLayers(pScan->vecVertices, pScan->vecFaces));
    EXPECT_EQ(pScan->vecFaces.size(), jaw.faces.size());
    EXPECT_FLOAT_EQ(getCusp(GetSurface(*pScan), 1), getCusp(jaw, 1));
}

TEST(SecondLayers, AreNoVeneersThatWerePlannedOverATooth)
{
    const Surface tooth = Fixtures::FlatPlate(21, 21, 1);
    for (const bool bClosed : {true, false}) {
        Surface veneer = Fixtures::Box({5, 5, 0.05f}, {12, 12, 0.45f});
        // Without its bottom at 0.05, whose corners lie below 0.1, the box is an open sheet close
        // over the tooth and goes as a second layer. Closed, it is a solid of its own and stays.
        std::erase_if(veneer.faces, [&](const auto& face) {
            return !bClosed && std::ranges::all_of(face, [&](int v) { return veneer.points[v].z < 0.1f; });
        });
        const GeometryObjectRef pScan = MakeObject(Join(tooth, veneer));
        EXPECT_EQ(DropSecondLayers(pScan->vecVertices, pScan->vecFaces), !bClosed);
    }
}

// Walks one loop of the border against the direction of its edges, which is the direction that a
// face closing the hole needs. It starts at the lowest vertex number, as the map is sorted, and
// passes over other loops. The scan must be open, as there has to be a first entry.
std::vector<int> GetBorder(const Surface& scan)
{
    std::map<int, int> next;
    for (const Mesh::BorderEdge& edge : Fixtures::ToMesh(scan).GetBorderEdges())
        next[static_cast<int>(edge.nTo)] = static_cast<int>(edge.nFrom);
    std::vector<int> loop{next.begin()->first};
    while (next[loop.back()] != loop.front())
        loop.push_back(next[loop.back()]);
    return loop;
}

/// Closed as other programs do it: strips from one side to the other, or triangles to a place in the middle.
Surface CloseWithLid(Surface scan, bool bInStrips)
{
    const std::vector<int> loop = GetBorder(scan);
    const auto nMiddle = static_cast<int>(scan.points.size());
    if (!bInStrips)
        scan.points.emplace_back(0.0f, 0.0f, scan.points[loop[0]].z);
    // i and k close in on each other from both ends. With six places the strips are 0 1 5, 1 4 5,
    // 1 2 4 and 2 3 4, which is 6 - 2 triangles. Around the middle, i takes the edges 0-1, 1-2 and
    // 2-3, and k takes 5-0, 4-5 and 3-4.
    for (size_t i = 0, k = loop.size() - 1; i < k; ++i, --k) {
        if (!bInStrips) {
            scan.faces.push_back({loop[i], loop[i + 1], nMiddle});
            scan.faces.push_back({loop[k], loop[(k + 1) % loop.size()], nMiddle});
        } else if (i + 1 < k) {
            scan.faces.push_back({loop[i], loop[i + 1], loop[k]});
            // If i + 1 and k - 1 are one place, this triangle would have two equal corners.
            if (i + 1 < k - 1)
                scan.faces.push_back({loop[i + 1], loop[k - 1], loop[k]});
        }
    }
    return scan;
}

/// A skin close under the teeth, from the shortest ways between places of the border.
Surface CloseWithSkin(Surface scan)
{
    std::vector<int> loop = GetBorder(scan);
    while (loop.size() > 2) {
        const auto nPlaces = loop.size();
        // The length of the edge that would cut off place i, from the one before it to the one
        // after it. Adding nPlaces keeps the unsigned index from wrapping at i = 0.
        const auto getWay = [&](size_t i) {
            return scan.points[loop[(i + nPlaces - 1) % nPlaces]].Distance(
                scan.points[loop[(i + 1) % nPlaces]]);
        };
        size_t nShortest = 0;
        for (size_t i = 1; i < nPlaces; ++i)
            nShortest = getWay(i) < getWay(nShortest) ? i : nShortest;
        // Has to come before the place is erased, as the numbers refer to the loop with it. Each
        // round adds one triangle and shortens the loop by one, so n places get n - 2 triangles.
        scan.faces.push_back(
            {loop[(nShortest + nPlaces - 1) % nPlaces], loop[nShortest], loop[(nShortest + 1) % nPlaces]});
        loop.erase(loop.begin() + static_cast<std::ptrdiff_t>(nShortest));
    }
    return scan;
}

TEST(TakeOffLid, LeavesNoLongTrianglesOfASkinUnderTheTeeth)
{
    for (const bool bUpper : {false, true}) {
        Surface scan = Fixtures::JawScan(20000, bUpper);
        // Bends scan and border alike, by 20 * 20 / 200 = 2 at y = 20 and by 8 at y = 40.
        for (Math::Point& p : scan.points)
            p.z += p.y * p.y / 200;
        const GeometryObjectRef pScan = MakeObject(CloseWithSkin(scan));
        EXPECT_TRUE(TakeOffLid(pScan->vecVertices, pScan->vecFaces));
        EXPECT_GE(pScan->vecFaces.size(), scan.faces.size());
        float fLongest = 0;
        for (const Face& face : pScan->vecFaces) {
            for (size_t i = 0; i < 3; ++i)
                fLongest =
                    std::max(fLongest, pScan->vecVertices[face.nVertices[i]].ptPosition.Distance(
                                           pScan->vecVertices[face.nVertices[(i + 1) % 3]].ptPosition));
        }
        EXPECT_LT(fLongest, 4);
    }
}

TEST(TakeOffLid, OpensAScanAgainAndLeavesModels)
{
    for (const bool bUpper : {false, true}) {
        Surface scan = Fixtures::JawScan(20000, bUpper);
        // No border is level.
        for (Math::Point& p : scan.points)
            p.z += p.y * p.y / 200;
        for (const bool bInStrips : {false, true}) {
            const GeometryObjectRef pScan = MakeObject(CloseWithLid(scan, bInStrips));
            ASSERT_GT(pScan->vecFaces.size(), scan.faces.size() + 100);
            EXPECT_TRUE(TakeOffLid(pScan->vecVertices, pScan->vecFaces));
            // Some small triangles remain where the border turns.
            EXPECT_LT(pScan->vecFaces.size(), scan.faces.size() + 40);
            EXPECT_GE(pScan->vecFaces.size(), scan.faces.size());
            EXPECT_FALSE(TakeOffLid(pScan->vecVertices, pScan->vecFaces));
        }
        // Cut close below the teeth, a model has gum beside its floor that looks down as well.
        Surface low = Fixtures::JawModel(20000, bUpper);
        // Holds copies of the two points, so moving the floor below doesn't change them. The floor
        // of an upper model is its highest place, as the teeth point down.
        const auto heights = std::ranges::minmax(low.points, {}, &Math::Point::z);
        const float zFloor = bUpper ? heights.max.z : heights.min.z;
        for (Math::Point& p : low.points) {
            // zFloor comes from these very points, so comparing for equality finds the floor. It
            // shrinks to 0.7 of its width and moves towards z = 0, from 10 to 4 for example.
            if (p.z == zFloor)
                p = {0.7f * p.x, 0.7f * p.y, 0.4f * p.z};
        }
        for (const Surface& kept :
             {scan, Fixtures::JawModel(20000, bUpper), Fixtures::JawModel(3000, bUpper), low}) {
            const GeometryObjectRef pModel = MakeObject(kept);
            EXPECT_FALSE(TakeOffLid(pModel->vecVertices, pModel->vecFaces));
        }
    }
}

/// Seen from its floor, the teeth of such a model look like a lid.
TEST(TakeOffLid, LeavesTheTeethOfAModelThatIsCutFlatThroughItsGum)
{
    Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw("012_upper");
    if (jaw.surface.faces.empty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    Fixtures::CastInPlaster(jaw, {"round", "base=-8", "triangles=1"});
    const GeometryObjectRef pModel = MakeObject(jaw.surface);
    EXPECT_FALSE(TakeOffLid(pModel->vecVertices, pModel->vecFaces));
}

TEST(TakeOffLid, LeavesBothJawsOfAFile)
{
    for (const char* patient : {"", "009", "013"}) {
        Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
        if (*patient) {
            teeth.upper = Fixtures::ScannedJaw(std::string(patient) + "_upper");
            teeth.lower = Fixtures::ScannedJaw(std::string(patient) + "_lower");
        }
        // Where the sample scans aren't beside the checkout.
        if (teeth.lower.surface.faces.empty())
            continue;
        const GeometryObjectRef pBoth = MakeObject(Join(teeth.upper.surface, teeth.lower.surface));
        EXPECT_FALSE(TakeOffLid(pBoth->vecVertices, pBoth->vecFaces)) << patient;
    }
}

/// The same with a film over the border, as fine as the scan itself.
Surface CloseWithFilm(Surface scan)
{
    // For each point of the scan, the number of its counterpart in the film, or -1 as long as it
    // has none. Border points are their own counterparts, which sews the film to the scan there.
    std::vector<int> film(scan.points.size(), -1);
    for (const int v : GetBorder(scan))
        film[v] = v;
    const float z = scan.points[GetBorder(scan).front()].z;
    // nFaces is taken beforehand because the loop adds faces. The face is copied for the same
    // reason: a reference would dangle once the vector grows.
    for (size_t f = 0, nFaces = scan.faces.size(); f < nFaces; ++f) {
        std::array<int, 3> face = scan.faces[f];
        for (int& v : face) {
            // Made when first met and shared from then on, so the film hangs together like the
            // scan.
            if (film[v] < 0) {
                film[v] = static_cast<int>(scan.points.size());
                scan.points.emplace_back(scan.points[v].x, scan.points[v].y, z);
            }
            v = film[v];
        }
        // Turned round, the film looks away from the scan, and along the border its edges run
        // against those of the scan, as a closed surface needs.
        std::swap(face[0], face[1]);
        scan.faces.push_back(face);
    }
    return scan;
}

/// Drawn down to a level floor as fine as the scan, by walls of one triangle's height that are a little
/// uneven.
Surface DrawDown(Surface scan, float fHeight)
{
    const std::vector<int> border = GetBorder(scan);
    const auto nScanned = static_cast<int>(scan.points.size());
    const float z = scan.points[border.front()].z - fHeight;
    // Point v of the scan gets the floor point v + nScanned, so the faces can be copied by adding
    // nScanned. The sines move it sideways by up to 0.3 along each axis.
    for (int v = 0; v < nScanned; ++v) {
        const Math::Point p = scan.points[v];
        scan.points.emplace_back(p.x + 0.3f * std::sin(p.y), p.y + 0.3f * std::sin(p.x), z);
    }
    for (size_t f = 0, nFaces = scan.faces.size(); f < nFaces; ++f) {
        const auto [a, b, c] = scan.faces[f];
        scan.faces.push_back({a + nScanned, c + nScanned, b + nScanned});
    }
    // Two triangles for each edge of the border, both as high as the wall. GetBorder gives the
    // edges in the direction that closes the hole, so the walls fit the scan's faces.
    for (size_t i = 0; i < border.size(); ++i) {
        const int a = border[i], b = border[(i + 1) % border.size()];
        scan.faces.push_back({a, b, a + nScanned});
        scan.faces.push_back({b, b + nScanned, a + nScanned});
    }
    return scan;
}

TEST(TakeOffLid, LeavesWallsHoweverLongTheirTrianglesAre)
{
    const Surface model = DrawDown(Fixtures::JawScan(20000, false), 30);
    const GeometryObjectRef pModel = MakeObject(model);
    ASSERT_TRUE(IsSolid(pModel->vecVertices, pModel->vecFaces));
    EXPECT_FALSE(TakeOffLid(pModel->vecVertices, pModel->vecFaces));
}

TEST(TakeOffLid, LeavesAModelThatHasAFloorWhateverElseIsSpanned)
{
    Surface scan = Fixtures::JawScan(20000, false), floor = scan;
    for (Math::Point& p : scan.points)
        p.z += p.y * p.y / 200;
    // Presses a copy of the scan flat, as a floor that isn't connected with the rest. The same
    // bent scan with strips is opened in OpensAScanAgainAndLeavesModels, so it is this floor that
    // makes the difference.
    for (Math::Point& p : floor.points)
        p.z = -40;
    const GeometryObjectRef pModel = MakeObject(Fixtures::Join(CloseWithLid(scan, true), floor));
    EXPECT_FALSE(TakeOffLid(pModel->vecVertices, pModel->vecFaces));
}

TEST(TakeOffLid, LeavesAShellItsInnerSide)
{
    for (const bool bUpper : {false, true}) {
        Surface scan = Fixtures::JawScan(20000, bUpper);
        for (Math::Point& p : scan.points)
            p.z += p.y * p.y / 200;
        const GeometryObjectRef pShell = MakeObject(Fixtures::Thicken(scan, 1.2f));
        EXPECT_FALSE(TakeOffLid(pShell->vecVertices, pShell->vecFaces));
        EXPECT_TRUE(IsThinShell(pShell->vecVertices, pShell->vecFaces));
    }
}

TEST(TakeOffLid, KnowsAFineOneByTheTeethOnTheOtherSideHoweverMuchItCovers)
{
    for (const bool bUpper : {false, true}) {
        const Surface scan = Fixtures::JawScan(20000, bUpper);
        const Surface whole = CloseWithFilm(scan);
        Surface half = whole;
        const auto isOfOpenHalf = [&](const auto& face) { return half.points[face[0]].x > 0; };
        // The faces of the film stand behind those of the scan, so the search starts there and the
        // scan keeps all of its own.
        half.faces.erase(
            std::remove_if(half.faces.begin() + std::ssize(scan.faces), half.faces.end(), isOfOpenHalf),
            half.faces.end());
        for (Surface closed : {whole, half}) {
            for (Math::Point& p : closed.points)
                p.z += p.y * p.y / 200;
            const GeometryObjectRef pScan = MakeObject(closed);
            EXPECT_TRUE(TakeOffLid(pScan->vecVertices, pScan->vecFaces));
            // Bits of the film lie in folds, and stay.
            EXPECT_LT(static_cast<double>(pScan->vecFaces.size()),
                      1.05 * static_cast<double>(scan.faces.size()));
            EXPECT_GE(pScan->vecFaces.size(), scan.faces.size());
            EXPECT_FALSE(TakeOffLid(pScan->vecVertices, pScan->vecFaces));
        }
    }
}

/// Behind the last teeth, the border of a scan may rise to the bite.
TEST(TakeOffLid, TakesItAlongWhereItIsSteep)
{
    constexpr float Slope = 4, Length = 4;
    Surface scan = Fixtures::JawScan(20000, true);
    // Taken before faces are removed, since that gives the scan another border.
    const float zBorder = scan.points[GetBorder(scan).front()].z;
    const float yBack = std::ranges::max(scan.points, {}, &Math::Point::y).y - Length;
    // How far the border rises towards the bite: nothing up to yBack, then 4 for each 1 of y, so 4
    // * 4 = 16 at the very back.
    const auto getHeight = [&](const Math::Point& p) { return Slope * std::max(p.y - yBack, 0.0f); };
    // In an upper jaw, zBorder - p.z is the way from the old border towards the bite. Faces with a
    // corner short of the rising line go, so that the new border follows it.
    std::erase_if(scan.faces, [&](const auto& face) {
        return std::ranges::any_of(face, [&](int v) {
            const Math::Point& p = scan.points[v];
            return zBorder - p.z < getHeight(p);
        });
    });
    Surface closed = CloseWithFilm(scan);
    // The points of the film follow those of the scan. They get the rising line as their height in
    // place of the level that CloseWithFilm gave them.
    for (size_t v = scan.points.size(); v < closed.points.size(); ++v)
        closed.points[v].z = zBorder - getHeight(closed.points[v]);
    for (Math::Point& p : closed.points)
        p.z += p.y * p.y / 200;
    // Gives the scan the same bend, so that the areas compared below belong to equal shapes. Film
    // that stays raises the ratio above 1, lost faces of the scan lower it.
    scan.points.assign(closed.points.begin(), closed.points.begin() + std::ssize(scan.points));
    const GeometryObjectRef pScan = MakeObject(closed);
    EXPECT_TRUE(TakeOffLid(pScan->vecVertices, pScan->vecFaces));
    // Bits of the film lie in folds, and stay.
    const double fLeft = Examine(GetSurface(*pScan)).fArea / Examine(scan).fArea;
    EXPECT_LT(fLeft, 1.055);
    EXPECT_GT(fLeft, 0.99);
}

TEST(DropThreads, TakesWhatHangsFarOutOfAScan)
{
    const Surface jaw = Fixtures::JawScan(20000, true);
    const Mesh::BorderEdge edge = Fixtures::ToMesh(jaw).GetBorderEdges().front();
    // A step is about 1.06 long, so 25 steps hang out by some 27 and 6 steps by 6. Each adds two
    // triangles: the short strip keeps its 12, within the limit of 15 below.
    for (const auto& [nLength, bGoes] : {std::pair(25, true), {6, false}}) {
        Surface scan = jaw;
        std::array ends{static_cast<int>(edge.nTo), static_cast<int>(edge.nFrom)};
        for (int i = 0; i < nLength; ++i) {
            const auto n = static_cast<int>(scan.points.size());
            for (const int v : ends)
                scan.points.push_back(scan.points[v] + Math::Vector(0.3f, 0.2f, 1));
            scan.faces.insert(scan.faces.end(), {{ends[0], ends[1], n + 1}, {ends[0], n + 1, n}});
            ends = {n, n + 1};
        }
        const GeometryObjectRef pScan = MakeObject(scan);
        EXPECT_EQ(DropThreads(pScan->vecVertices, pScan->vecFaces), bGoes);
        // A stump may stay.
        EXPECT_LT(pScan->vecFaces.size(), jaw.faces.size() + 15);
        EXPECT_GE(pScan->vecFaces.size(), jaw.faces.size());
    }
    const GeometryObjectRef pBeside =
        MakeObject(Join(jaw, {{{300, 0, 0}, {301, 0, 0}, {300, 1, 0}}, {{0, 1, 2}}}));
    EXPECT_TRUE(DropThreads(pBeside->vecVertices, pBeside->vecFaces));
    EXPECT_EQ(pBeside->vecFaces.size(), jaw.faces.size());
    // From one side of the border to the other, as one triangle or two.
    const std::vector<int> border = GetBorder(jaw);
    const std::array sides{border[0], border[1], border[border.size() / 2], border[border.size() / 2 + 1]};
    ASSERT_GT(jaw.points[sides[0]].Distance(jaw.points[sides[2]]), 15);
    // One triangle hangs on the first edge and touches the other side with a corner; with the
    // second it is a bridge that is fixed to an edge on both sides.
    for (const size_t nTriangles : {1, 2}) {
        Surface scan = jaw;
        scan.faces.push_back({sides[0], sides[1], sides[2]});
        if (nTriangles == 2)
            scan.faces.push_back({sides[2], sides[3], sides[0]});
        const GeometryObjectRef pScan = MakeObject(scan);
        EXPECT_TRUE(DropThreads(pScan->vecVertices, pScan->vecFaces));
        EXPECT_EQ(pScan->vecFaces.size(), jaw.faces.size());
    }
    // In the last one all triangles are loose, so being small and unconnected must not be enough
    // for a part to go.
    for (const Surface& whole : {jaw, Fixtures::JawModel(3000, false), Separate(jaw, 0.1f, false)}) {
        const GeometryObjectRef pModel = MakeObject(whole);
        EXPECT_FALSE(DropThreads(pModel->vecVertices, pModel->vecFaces));
    }
}

/// Two blocks, with something between them at the front and at the back, in millimetres.
TEST(DropThreads, TakesAStrandThatPartsTheBorder)
{
    constexpr int Length = 70, Depth = 40, Block = 20;
    struct Case {
        float fFront, fBack;
        /// The length of a hole in the front, beside the border.
        float fHole;
        bool bGoes;
    };
    // Between the blocks, strips of fFront and fBack are left; one of 3 goes, one of 8 stays.
    // Where both measure 3, a single part must still remain afterwards. The last case has no strip
    // at the back, and its front has a hole of 10 by 7: the band of 2 beside that hole stays.
    for (const Case& c :
         {Case{15, 3, 0, true}, {3, 15, 0, true}, {15, 8, 0, false}, {3, 3, 0, true}, {15, 0, 10, false}}) {
        SCOPED_TRACE(testing::Message() << c.fFront << ' ' << c.fBack);
        Surface scan = Fixtures::FlatPlate(Length + 1, Depth + 1, 1);
        std::erase_if(scan.faces, [&](const auto& face) {
            const Math::Point p = (scan.points[face[0]] + scan.points[face[1]] + scan.points[face[2]]) / 3.0f;
            const bool bBetween = p.x > Block && p.x < Length - Block;
            const bool bInHole = p.x > 30 && p.x < 30 + c.fHole && p.y > 2 && p.y < 9;
            return bInHole || (bBetween && p.y > c.fFront && p.y < Depth - c.fBack);
        });
        const GeometryObjectRef pScan = MakeObject(scan);
        EXPECT_EQ(DropThreads(pScan->vecVertices, pScan->vecFaces), c.bGoes);
        EXPECT_EQ(pScan->vecFaces.size() < scan.faces.size(), c.bGoes);
        EXPECT_TRUE(IsOnePart(NumberParts(pScan->vecFaces, pScan->GetVertexCount())));
        EXPECT_FALSE(DropThreads(pScan->vecVertices, pScan->vecFaces));
    }
}

TEST(UniteSolids, WhatSticksInAToothOrIsGluedToIt)
{
    const Surface jaw = Fixtures::JawScan(20000, false);
    const Fixtures::SurfaceFacts before = Examine(jaw);
    const auto getTop = [](const Surface& s) { return std::ranges::max(s.points, {}, &Math::Point::z); };
    const Math::Point tip = getTop(jaw);
    constexpr float Round = 1, AsRoll = 3, AsWire = 30;
    // The tip is the highest point of the jaw. A ball of 1.5 leaves a gap of 0.3 at 1.8, of 0.8 at
    // 2.3 and of 1.3 at 2.8, which is too much. The wire, 2 * 0.6 * 30 = 36 long, is united, while
    // the ball of 15 and the roll stay apart although they reach into the tooth.
    for (const auto& [place, fRadius, fStretch, bUnited] :
         {std::tuple(tip, 1.5f, Round, true),
          {tip, 0.6f, AsWire, true},
          {tip + Math::Vector(0, 0, 1.8f), 1.5f, Round, true},
          {tip + Math::Vector(0, 0, 2.3f), 1.5f, Round, true},
          {tip + Math::Vector(0, 0, 2.8f), 1.5f, Round, false},
          {tip, 15.0f, Round, false},
          {tip, 5.0f, AsRoll, false}}) {
        Surface solid = Fixtures::Sphere(place, fRadius, 300);
        for (Math::Point& p : solid.points)
            p.x = place.x + fStretch * (p.x - place.x);
        const Surface both = Join(jaw, solid);
        const GeometryObjectRef pJaw = MakeObject(both);
        EXPECT_EQ(UniteSolids(pJaw->vecVertices, pJaw->vecFaces), bUnited);
        const Fixtures::SurfaceFacts after = Examine(GetSurface(*pJaw));
        EXPECT_EQ(after.nParts, bUnited ? 1 : 2);
        EXPECT_TRUE(after.IsManifold()) << after;
        // Its shortest edges may go.
        EXPECT_NEAR(after.nBorderEdges, before.nBorderEdges, 5);
        EXPECT_NEAR(getTop(GetSurface(*pJaw)).z, place.z + fRadius, 0.01);
    }
}

TEST(UniteSolids, WhatIsGluedToOneToothButNotToTheNext)
{
    // The next one stands as a wall beside the bracket.
    constexpr float Wall = 12, Gap = 0.3f, Beside = 0.9f;
    Surface scan = Fixtures::FlatPlate(21, 21, 1);
    // Makes a step of the plate: the points at 12 stay at the foot, those at 13 move to x = 12 and
    // z = 6, and the ones behind follow, from 14 to 13. Two columns then have the same x, so the
    // wall is upright.
    for (Math::Point& p : scan.points) {
        if (p.x >= Wall) {
            p.z = std::min(p.x - Wall, 1.0f) * 6;
            p.x = std::max(p.x - 1, Wall);
        }
    }
    const GeometryObjectRef pJaw =
        MakeObject(Join(scan, Fixtures::Box({Wall - 4, 8, Gap}, {Wall - Beside, 12, 3})));
    EXPECT_TRUE(UniteSolids(pJaw->vecVertices, pJaw->vecFaces));
    const Surface united = GetSurface(*pJaw);
    EXPECT_EQ(Examine(united).nParts, 1);
    // The upper corner beside the wall, 0.9 away from it. It has to survive, though the bottom of
    // the box is joined to the plate across a gap of 0.3.
    const auto isCorner = [&](const Math::Point& p) { return p.Distance({Wall - Beside, 8, 3}) < 0.01f; };
    EXPECT_TRUE(std::ranges::any_of(united.points, isCorner));
}

TEST(UniteSolids, WhatIsGluedCrookedlyLeavesNoSlot)
{
    constexpr float Nearest = 0.02f, Farthest = 0.48f;
    Fixtures::LabelledJaw bracket;
    bracket.surface = Fixtures::Box({8, 8, Nearest}, {12, 12, 3});
    for (Math::Point& p : bracket.surface.points) {
        if (p.x > 10 && p.z < 1)
            p.z = Farthest;
    }
    // Refine takes a LabelledJaw, so the faces need labels. Refining gives the sloping bottom
    // points of its own, which isInSlot would find if the bottom were still there.
    bracket.labels.resize(bracket.surface.faces.size());
    for (int i = 0; i < 4; ++i)
        Fixtures::Refine(bracket);
    const GeometryObjectRef pJaw = MakeObject(Join(Fixtures::FlatPlate(21, 21, 1), bracket.surface));
    EXPECT_TRUE(UniteSolids(pJaw->vecVertices, pJaw->vecFaces));
    const Surface united = GetSurface(*pJaw);
    EXPECT_EQ(Examine(united).nParts, 1);
    // Its sides have points there as well.
    const auto isInSlot = [&](const Math::Point& p) {
        // Taking p.z for the middle makes this the distance sideways. 1.9 stays just within the
        // half width of 2, so the sides are left out.
        return p.Distance({10, 10, p.z}) < 1.9f && p.z > Nearest && p.z <= Farthest;
    };
    EXPECT_TRUE(std::ranges::none_of(united.points, isInSlot));
}

TEST(UniteSolids, WhatStandsInThePalateHoweverDeepThatIs)
{
    // The vault lies deeper than the border of the scan.
    constexpr int Columns = 61;
    constexpr float Vault = 12, Border = 4, Radius = 2;
    Surface scan = Fixtures::FlatPlate(Columns, Columns, 1);
    const Math::Point middle(Columns / 2, Columns / 2, 0);
    for (Math::Point& p : scan.points) {
        // r is 0 in the middle, where z is -12, and 1 at the middle of a side, where z is about
        // -4. So the lowest place is inside the scan, not at its border.
        const float r = p.Distance(middle) / middle.x;
        p.z = -Vault * std::exp(-6 * r * r) - Border * r * r;
    }
    const Math::Vector deep(0, 0, -Vault), up(0, 0, Radius);
    const GeometryObjectRef pJaw = MakeObject(Join(scan, Fixtures::Sphere(middle + deep, Radius, 300)));
    EXPECT_TRUE(UniteSolids(pJaw->vecVertices, pJaw->vecFaces));
    const Surface united = GetSurface(*pJaw);
    const Fixtures::SurfaceFacts after = Examine(united);
    EXPECT_TRUE(after.IsManifold() && after.nParts == 1) << after;
    EXPECT_EQ(after.nBorderEdges, Examine(scan).nBorderEdges);
    const auto hasPlace = [&](const Math::Point& place) {
        return std::ranges::any_of(united.points,
                                   [&](const Math::Point& p) { return p.Distance(place) < Radius / 4; });
    };
    // The centre of the ball lies on the vault, so its upper half stands free and has to stay,
    // while the lower half is behind the surface and has to go.
    EXPECT_TRUE(hasPlace(middle + deep + up));
    EXPECT_FALSE(hasPlace(middle + deep - up));
}

TEST(UniteSolids, ButNoBitsOfAWireThatOnlyTouchThose)
{
    const Surface jaw = Fixtures::JawScan(20000, false);
    const Math::Point tip = std::ranges::max(jaw.points, {}, &Math::Point::z);
    constexpr float Thick = 0.8f, Long = 5;
    Surface scan = jaw;
    for (int i = 0; i < 3; ++i) {
        const auto f = static_cast<float>(i);
        // Neighbouring bits meet in a single point: seen from the tip, the first reaches from (0,
        // 0, -0.4) to (5, 0.8, 0.4), and the second starts at that corner. From there on they lie
        // above the highest point of the jaw and touch no tooth.
        const Math::Point low = tip + Math::Vector(f * Long, f * Thick, f * Thick - Thick / 2);
        scan = Join(scan, Fixtures::Box(low, low + Math::Vector(Long, Thick, Thick)));
    }
    const GeometryObjectRef pJaw = MakeObject(scan);
    EXPECT_TRUE(UniteSolids(pJaw->vecVertices, pJaw->vecFaces));
    EXPECT_EQ(std::ranges::max(NumberParts(pJaw->vecFaces, pJaw->GetVertexCount())), 2u);
}

TEST(UniteSolids, TeethOfASetUpThatReachIntoEachOtherAndTheirGum)
{
    Surface setUp = Fixtures::Box({-25, -8, -10}, {25, 8, 0});
    // Centres 12 apart with a radius of 7 make neighbours overlap by 2, and from z = 3 the balls
    // reach down to -4, into the box whose top is at 0.
    for (const float x : {-12.0f, 0.0f, 12.0f})
        setUp = Join(setUp, Fixtures::Sphere({x, 0, 3}, 7, 300));
    const GeometryObjectRef pJaw = MakeObject(setUp);
    EXPECT_TRUE(UniteSolids(pJaw->vecVertices, pJaw->vecFaces));
    const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pJaw));
    EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
    EXPECT_TRUE(FindFolds(pJaw->vecVertices, pJaw->vecFaces).empty());
}

TEST(UniteSolids, TeethOfASetUpThatWereCutOutOfOneScan)
{
    constexpr float Width = 6, Depth = 8, Height = 8;
    constexpr int Teeth = 8;
    // Neighbours meet in an upright edge, or have a wall in common. They may have more surface than their
    // gum.
    for (const auto& [fBeside, fLow, bOpen] : {std::tuple(Depth, -10.0f, true),
                                               {Depth, -2.0f, true},
                                               {0.0f, -10.0f, true},
                                               {0.0f, -2.0f, true},
                                               {Depth, -10.0f, false},
                                               {0.0f, -2.0f, false}}) {
        SCOPED_TRACE(testing::Message() << fBeside << ' ' << fLow << ' ' << bOpen);
        Surface scan = Fixtures::Box({-1, -Depth - 1, fLow}, {Width * Teeth + 1, Depth + 1, 0.5f});
        for (int i = 0; i < Teeth; ++i) {
            // With fBeside = Depth, teeth 1, 3, 5 and 7 span y from -8 to 0 and the others from 0
            // to 8, so neighbours meet at y = 0. With 0 they all span 0 to 8 and share whole
            // walls.
            const float x = Width * static_cast<float>(i), y = i % 2 == 0 ? 0 : -fBeside;
            scan = Join(scan, Fixtures::Box({x, y, -1}, {x + Width, y + Depth, Height}));
        }
        // Without its floor the gum is open, and the missing rectangle leaves the 4 border edges
        // that are expected at the end. fLow goes into the box unchanged, so equality finds its
        // points.
        std::erase_if(scan.faces, [&](const auto& face) {
            return bOpen && std::ranges::all_of(face, [&](int v) { return scan.points[v].z == fLow; });
        });
        // Taking the triangles apart without a miss and joining them again merges points at the
        // same place, so neighbouring teeth get common vertices that Join alone doesn't give them.
        const GeometryObjectRef pJaw = MakeObject(Separate(scan, 0, false));
        JoinTriangles(pJaw->vecVertices, pJaw->vecFaces);
        EXPECT_EQ(PartRows(pJaw->vecVertices, pJaw->vecFaces), bOpen);
        EXPECT_TRUE(UniteSolids(pJaw->vecVertices, pJaw->vecFaces));
        const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pJaw));
        EXPECT_TRUE(facts.IsManifold() && facts.nParts == 1) << facts;
        EXPECT_EQ(facts.nBorderEdges, bOpen ? 4 : 0);
    }
}

TEST(OpenTeeth, ClosedTeethInTheOpenSocketsOfTheirGumAreOneSurfaceAgain)
{
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    const Fixtures::SurfaceFacts scanned = Examine(jaw.surface);
    // In millimetres, the room around each tooth.
    for (const float fRoom : {0.0f, 0.03f}) {
        SCOPED_TRACE(fRoom);
        Surface setUp = Fixtures::GetLabelledFaces(jaw, 0);
        for (const int nNumber : jaw.GetToothNumbers()) {
            Surface tooth = Fixtures::GetSeparateTooth(jaw, nNumber);
            const Math::Point tip = tooth.points.back();
            for (Math::Point& p : tooth.points) {
                const Math::Vector aside(p.x - tip.x, p.y - tip.y, 0);
                // Moves the point by fRoom towards the upright line through tip. Points nearer
                // than that stay, which also keeps GetUnit from a vector of length 0, as at tip
                // itself.
                p -= aside.Length() > fRoom ? Math::GetUnit(aside) * fRoom : Math::Vector();
            }
            setUp = Join(setUp, tooth);
        }
        const GeometryObjectRef pJaw = MakeObject(setUp);
        EXPECT_TRUE(DropTwinsAndOpenTeeth(*pJaw));
        JoinTriangles(pJaw->vecVertices, pJaw->vecFaces);
        const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pJaw));
        EXPECT_EQ(facts.nParts, scanned.nParts) << facts;
        EXPECT_EQ(facts.nBorderEdges, scanned.nBorderEdges);
        // What closed the teeth is gone, and no face of gum or crowns is missing.
        EXPECT_EQ(pJaw->vecFaces.size(), jaw.surface.faces.size());
    }
    const GeometryObjectRef pBeside = MakeObject(Join(jaw.surface, Fixtures::Sphere({0, 0, 5}, 4, 300)));
    EXPECT_FALSE(DropTwinsAndOpenTeeth(*pBeside));
}

TEST(OpenTeeth, LeavesTeethWholeWhoseSocketsAreClosed)
{
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    const std::vector<int> numbers = jaw.GetToothNumbers();
    Surface setUp = Fixtures::GetLabelledFaces(jaw, 0);
    std::vector<Math::Point> tips;
    for (const int nNumber : numbers) {
        Surface tooth = Fixtures::GetSeparateTooth(jaw, nNumber);
        const auto nRoot = static_cast<int>(tooth.points.size()) - 1;
        tips.push_back(*std::ranges::max_element(tooth.points, {}, &Math::Point::z));
        // One of them has an open socket, so that there is a rim to look for.
        Surface socket{tooth.points, {}};
        // Takes the faces around the root, turned round, so that they line the hole in the gum.
        // The first tooth gets none, so its socket stays open. The socket has all points of the
        // tooth, so a, b and c keep their numbers.
        for (const auto& [a, b, c] : tooth.faces) {
            if (nNumber != numbers.front() && (a == nRoot || b == nRoot || c == nRoot))
                socket.faces.push_back({a, c, b});
        }
        // Lifts the bottom of the socket by 1, so that its faces don't coincide with the ones that
        // close the tooth.
        socket.points[nRoot].z += 1;
        setUp = Join(Join(setUp, socket), tooth);
    }
    const GeometryObjectRef pJaw = MakeObject(setUp);
    EXPECT_TRUE(DropTwinsAndOpenTeeth(*pJaw));
    for (const Math::Point& tip : tips) {
        EXPECT_TRUE(std::ranges::any_of(pJaw->vecVertices, [&](const Vertex& vertex) {
            return vertex.ptPosition.Distance(tip) < 0.01f;
        })) << tip.x;
    }
}

TEST(UniteSolids, LeavesOneSolidHoweverTheTeethOfASetUpLieInEachOther)
{
    for (unsigned nSeed = 0; nSeed < 60; ++nSeed) {
        std::mt19937 random(nSeed);
        const auto choose = [&](float fLeast, float fMost) {
            return fLeast + (fMost - fLeast) * static_cast<float>(random() % 10000) / 10000;
        };
        Surface setUp = Fixtures::Box({-25, -8, -10}, {25, 8, 0});
        // Seven balls, from -18 to 18. Centres of neighbours are 4 to 8 apart along x with radii
        // of 3 to 4.5, so some lie deep in each other and others may not touch. As no centre is
        // higher than 3 and no radius below 3, they all reach down to the gum at 0.
        for (float x = -18; x < 20; x += 6) {
            const Math::Point middle(x + choose(-1, 1), choose(-1, 1), choose(0, 3));
            setUp = Join(setUp, Fixtures::Sphere(middle, choose(3, 4.5f), 300));
        }
        const GeometryObjectRef pJaw = MakeObject(setUp);
        EXPECT_TRUE(UniteSolids(pJaw->vecVertices, pJaw->vecFaces));
        EXPECT_TRUE(IsSolid(pJaw->vecVertices, pJaw->vecFaces)) << nSeed;
    }
}

} // namespace
} // namespace Kiru::Geometry
