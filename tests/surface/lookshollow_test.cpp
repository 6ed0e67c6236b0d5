/*
 * Builds solids from short lists of rings and asks what the functions under test make of their
 * undersides: whether a model is hollow, bears letters or stands on a base, and which faces belong
 * to its jaw. StackRings makes a surface of the rings, and ToArrays makes of that the vertices and
 * faces which the functions take. The numbers of faces expected here follow from rings with four
 * corners: 8 triangles join two rings and 2 close an end.
 */
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/lookshollow.h"
#include "kiru/surface/modelfloor.h"
#include "kiru/surface/repair/mendsurface.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <cmath>

namespace Kiru::Geometry
{

namespace
{

TEST(LooksHollow, AirUnderTheTeethOfACastIsNoCavityEvenIfItStandsUpsideDown)
{
    // The upper side of its socle is the largest that is flat.
    constexpr Fixtures::Ring Cast[] = {{20, 0}, {20, 9}, {10, 9}, {10, 14}, {14, 15}, {2, 22}};
    // From {10, 14} to {14, 15} the outline widens, so there is air below the teeth, but it is
    // open to the outside.
    const MeshArrays solid = Fixtures::ToArrays(Fixtures::StackRings(Cast));
    // The solid itself isn't turned; only what is said about the side of its base changes.
    for (const bool bBaseBelow : {true, false})
        EXPECT_FALSE(LooksHollow(solid.vertices, solid.faces, bBaseBelow)) << bBaseBelow;
}

TEST(LooksHollow, AModelWithoutAFloorIsAndWhatElseIsCutIntoABaseIsNoLabelUnlessItIsSlender)
{
    struct Case {
        const char* szName;
        /// From the middle of the base to the top.
        std::vector<Fixtures::Ring> rings;
        bool bHollow;
        bool bLabelled;
    };
    // Only 17 of 20 in width and 11 of 14 in depth make a model hollow. The letter is a groove 1
    // wide and 1.5 deep with floor on both sides; one that is 5 wide and 3 deep, or open to the
    // outside, doesn't count as a label.
    const Case cases[] = {
        {"a block", {{20, 0}, {20, 14}}, false, false},
        {"no floor", {{17, 11}, {17, 0}, {20, 0}, {20, 14}}, true, false},
        {"a magnet", {{6, 3}, {6, 0}, {20, 0}, {20, 14}}, false, false},
        {"a pin", {{1, 5}, {1, 0}, {20, 0}, {20, 14}}, false, false},
        {"a letter", {{3, 0}, {3, 1.5f}, {4, 1.5f}, {4, 0}, {20, 0}, {20, 14}}, false, true},
        {"a wide groove", {{3, 0}, {3, 3}, {8, 3}, {8, 0}, {20, 0}, {20, 14}}, false, false},
        {"a groove at its edge", {{18, 0}, {18, 1.5f}, {20, 1.5f}, {20, 14}}, false, false}};
    for (const auto& [szName, rings, bHollow, bLabelled] : cases) {
        for (const bool bBaseBelow : {true, false}) {
            SCOPED_TRACE(testing::Message() << szName << (bBaseBelow ? " below" : " above"));
            Fixtures::Surface model = Fixtures::StackRings(rings);
            // Changing the sign of x along with that of z makes this a half turn about y. With z
            // alone it would be a mirror image, and its faces would look inwards.
            for (Math::Point& p : model.points)
                p = bBaseBelow ? p : Math::Point(-p.x, p.y, -p.z);
            const auto [vertices, faces] = Fixtures::ToArrays(model);
            EXPECT_EQ(LooksHollow(vertices, faces, bBaseBelow), bHollow);
            EXPECT_EQ(LooksLabelled(vertices, faces, bBaseBelow), bLabelled);
            EXPECT_TRUE(LooksBased(vertices, faces, bBaseBelow));
            // Its outer sides.
            EXPECT_EQ(DropCavity(vertices, faces, bBaseBelow).faces.size(), bHollow ? 10 : faces.size());
        }
    }
}

TEST(LooksHollow, TheTeethOfAHollowModelAreFoundEvenIfItLacksATinyFace)
{
    constexpr Fixtures::Ring NoFloor[] = {{17, 11}, {17, 0}, {20, 0}, {20, 14}};
    Fixtures::Surface model = Fixtures::StackRings(NoFloor);
    for (Math::Point& p : model.points)
        p = {-p.x, p.y, -p.z};
    const auto [a, b, c] = model.faces.back();
    const int nNew = static_cast<int>(model.points.size());
    // The point lies at the middle of the edge from a to b, moved by a ten-thousandth of the way
    // from a to c. The two faces that replace the old one leave out the sliver a, b, nNew, and
    // that is the hole for which IsSolid says no.
    model.points.push_back((model.points[a] + model.points[b]) / 2 +
                           (model.points[c] - model.points[a]) * 1e-4f);
    model.faces.back() = {b, c, nNew};
    model.faces.push_back({c, a, nNew});
    const GeometryObjectRef pModel = MakeObject(model);
    EXPECT_FALSE(IsSolid(pModel->vecVertices, pModel->vecFaces));
    EXPECT_GT(pModel->GetRelief().toBase.Length(), 0);
}

TEST(LooksHollow, TheFeetOfAModelAreNoPartOfItsJawAndGoWithItsFloor)
{
    constexpr Fixtures::Ring OnFoot[] = {{3, -3}, {3, 0}, {20, 0}, {20, 14}};
    // The foot has 8 faces at its sides and 2 at its end, and the floor is the ring of 8 from 3 to
    // 20 around it. Only with the last argument does FindFloor return both, 18 in all.
    constexpr size_t FacesOfFoot = 10, FacesOfFloor = 8;
    const auto [vertices, faces] = Fixtures::ToArrays(Fixtures::StackRings(OnFoot));
    EXPECT_EQ(DropCavity(vertices, faces, true).faces.size(), faces.size() - FacesOfFoot);
    EXPECT_EQ(FindFloor(vertices, faces, {0, 0, -1}).size(), FacesOfFloor);
    EXPECT_EQ(FindFloor(vertices, faces, {0, 0, -1}, true).size(), FacesOfFloor + FacesOfFoot);
}

TEST(LooksHollow, TheCavityOfAModelIsDroppedWhicheverSideItLiesOn)
{
    constexpr Fixtures::Ring WithoutFloor[] = {{12, 11}, {17, 0}, {20, 0}, {14, 14}};
    Fixtures::Surface model = Fixtures::StackRings(WithoutFloor);
    Math::Vector toBase(0, 0, -1);
    for (const char* szBase : {"below", "at one side", "in front"}) {
        SCOPED_TRACE(szBase);
        const auto [vertices, faces] = Fixtures::ToArrays(model);
        const JawOfSolid jaw = DropCavity(vertices, faces, true);
        EXPECT_EQ(jaw.faces.size(), 10u);
        EXPECT_GT(jaw.toBase.Dot(toBase), 0.999f);
        // Points and direction go through the same cycle of axes, which keeps the faces looking
        // outwards: (0, 0, -1) becomes (-1, 0, 0) and then (0, -1, 0). DropCavity is told the same
        // each time, so it has to find the direction from the shape.
        toBase = {toBase.z, toBase.x, toBase.y};
        for (Math::Point& p : model.points)
            p = {p.z, p.x, p.y};
    }
}

TEST(LooksHollow, AModelStandsOnAllOfItsBaseAndNotOnOneSideOfIt)
{
    // Its rim is a little lower outside than inside, all around.
    constexpr Fixtures::Ring Rim[] = {{17, 11}, {17, 0.05f}, {20, 0}, {20, 14}};
    const auto [vertices, faces] = Fixtures::ToArrays(Fixtures::StackRings(Rim));
    // The rim leans by 0.05 over a width of 3. One side alone would tilt the direction by about
    // 0.017, far over the limit; all around, the leans cancel out.
    const Math::Vector toBase = DropCavity(vertices, faces, true).toBase;
    EXPECT_LT(std::hypot(toBase.x, toBase.y), 0.001f) << toBase.x << " " << toBase.y;
}

} // namespace

} // namespace Kiru::Geometry
