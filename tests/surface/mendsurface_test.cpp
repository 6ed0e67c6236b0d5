/*
 * Spoils clean surfaces in the ways listed in Flaws and checks that MendSurface and MendSolid undo
 * the damage and leave the rest as it was. An entry of the table edits a surface in place at a
 * given face; the tests then make an object of it, mend the arrays of that object and examine the
 * outcome. Other inputs show when there is nothing to mend and when no solid can come out.
 */
#include "kiru/surface/repair/mendsurface.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <functional>

namespace Kiru::Geometry
{
namespace
{

using Fixtures::Surface;

int AddPoint(Surface& surface, const Math::Point& p)
{
    surface.points.push_back(p);
    return static_cast<int>(surface.points.size()) - 1;
}

/// What scanners do to a surface, each at the face with this number.
const std::pair<const char*, std::function<void(Surface&, int)>> Flaws[] = {
    {"hole", [](Surface& s, int f) { s.faces.erase(s.faces.begin() + f); }},
    {"twice", [](Surface& s, int f) { s.faces.push_back(s.faces[f]); }},
    {"back to back",
     [](Surface& s, int f) {
         // The same corners in reverse order, so this face covers the old one and looks the other
         // way.
         s.faces.push_back({s.faces[f][2], s.faces[f][1], s.faces[f][0]});
     }},
    {"flipped", [](Surface& s, int f) { std::swap(s.faces[f][0], s.faces[f][1]); }},
    {"collapsed",
     [](Surface& s, int f) {
         s.faces.push_back({s.faces[f][0], s.faces[f][1], s.faces[f][1]});
     }},
    {"fin",
     [](Surface& s, int f) {
         const auto [a, b, c] = s.faces[f];
         // One face more on the edge from a to b, which then has three if it was an inner one.
         s.faces.push_back({a, b, AddPoint(s, s.points[c] + Math::Vector(0.1f, 0.2f, 1))});
     }},
    {"hanging by a vertex",
     [](Surface& s, int f) {
         const Math::Point p = s.points[s.faces[f][0]];
         s = Join(s, Fixtures::Box(p, p + Math::Vector(1, 1, 1)));
     }},
    {"crumb",
     [](Surface& s, int) {
         s = Join(s, Fixtures::Box({70, 0, 0}, {71, 1, 1}));
     }},
};

TEST(MendSurface, LeavesOneCleanSurfaceWithItsBorder)
{
    const Surface clean = Fixtures::JawScan(3000, true);
    const Fixtures::SurfaceFacts before = Examine(clean);
    const GeometryObjectRef pClean = MakeObject(clean);
    EXPECT_FALSE(MendSurface(pClean->vecVertices, pClean->vecFaces));

    for (const auto& [name, spoil] : Flaws) {
        Surface scan = clean;
        spoil(scan, static_cast<int>(scan.faces.size() / 2 + 21));
        const GeometryObjectRef pScan = MakeObject(scan);
        // One entry for each face, so that the last check below can tell whether the entries are
        // dropped and added along with the faces.
        pScan->vecTexCoords.resize(scan.faces.size());
        EXPECT_TRUE(MendSurface(pScan->vecVertices, pScan->vecFaces, &pScan->vecTexCoords)) << name;
        const Fixtures::SurfaceFacts after = Examine(GetSurface(*pScan));
        EXPECT_TRUE(after.IsManifold()) << name << after;
        EXPECT_EQ(after.nParts, 1) << name;
        // A hole that stays open would show here, since an inner face that is missing adds three
        // border edges.
        EXPECT_EQ(after.nBorderEdges, before.nBorderEdges) << name;
        EXPECT_NEAR(after.fArea, before.fArea, before.fArea / 200) << name;
        EXPECT_EQ(pScan->vecTexCoords.size(), pScan->vecFaces.size()) << name;
    }
}

TEST(MendSurface, AScanInPiecesKeepsTheLargeOnesAndATooth)
{
    const Surface jaw = Fixtures::JawScan(3000, true);
    const GeometryObjectRef pScan = MakeObject(Join(jaw, Fixtures::JawScan(1000, false)));
    EXPECT_FALSE(MendSurface(pScan->vecVertices, pScan->vecFaces));
    // This box is the crumb of Flaws, which goes by default. With false as the last argument small
    // pieces stay, and nothing is left to do.
    const GeometryObjectRef pWithTooth = MakeObject(Join(jaw, Fixtures::Box({70, 0, 0}, {71, 1, 1})));
    EXPECT_FALSE(MendSurface(pWithTooth->vecVertices, pWithTooth->vecFaces, nullptr, false));
}

TEST(MendSolid, SaysWhetherASolidComesOut)
{
    const Surface ball = Fixtures::Sphere({}, 10, 1000);
    for (const auto& [name, spoil] : Flaws) {
        Surface spoilt = ball;
        spoil(spoilt, 500);
        const GeometryObjectRef pBall = MakeObject(spoilt);
        EXPECT_EQ(MendSolid(pBall->vecVertices, pBall->vecFaces, true), SolidState::Mended) << name;
        const Fixtures::SurfaceFacts after = Examine(GetSurface(*pBall));
        EXPECT_TRUE(after.IsSolid() && after.nParts == 1) << name << after;
    }

    // The ball is still closed, but all of its faces look inwards. That is neither solid nor
    // mended by turning it.
    Surface insideOut = ball;
    for (auto& face : insideOut.faces)
        std::swap(face[0], face[1]);
    // The boxes have only the edge at x = 1, y = 1 in common, where four faces meet. This one is
    // asked just whether it is solid; the loop with MendSolid leaves it out.
    const Surface edgeToEdge = Join(Fixtures::Box({0, 0, 0}, {1, 1, 1}), Fixtures::Box({1, 1, 0}, {2, 2, 1}));
    for (const Surface& surface : {Fixtures::JawScan(3000, true), insideOut, edgeToEdge, Surface()}) {
        const GeometryObjectRef pObject = MakeObject(surface);
        EXPECT_FALSE(IsSolid(pObject->vecVertices, pObject->vecFaces));
    }
    for (const Surface& surface : {Fixtures::JawScan(3000, true), insideOut, Surface()}) {
        const GeometryObjectRef pObject = MakeObject(surface);
        EXPECT_EQ(MendSolid(pObject->vecVertices, pObject->vecFaces, true), SolidState::Broken);
    }
    const GeometryObjectRef pWithTooth = MakeObject(Join(ball, Fixtures::Box({70, 0, 0}, {71, 1, 1})));
    // Both shells are closed and the small one may stay, so the result is Whole, whereas the same
    // box as a crumb had to go and gave Mended.
    EXPECT_EQ(MendSolid(pWithTooth->vecVertices, pWithTooth->vecFaces, false), SolidState::Whole);
}

} // namespace
} // namespace Kiru::Geometry
