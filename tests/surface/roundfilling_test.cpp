/*
 * Checks that a filled hole follows the curve of the surface around it without running away.
 * Spheres serve as models, because the right distance of each new vertex from the centre is known.
 * Two tests cut a hole into a dome and call MendSurface, the second with degenerate faces at the
 * rim. The one between them calls RoundFilling directly on a column, whose last faces stand for a
 * filling already made.
 */
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/roundfilling.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry
{
namespace
{

TEST(RoundFilling, ASurfaceGoesOnAsRoundAsItWas)
{
    constexpr float Radius = 8, HoleRadius = 4;
    // At 0.02 the dome is squeezed from a height of 8 to 0.16, which makes it nearly flat.
    for (const float fHeight : {1.0f, 0.02f}) {
        Fixtures::Surface dome = Fixtures::Sphere({0, 0, 0}, Radius, 20000);
        const auto isInHole = [](const Math::Point& p) { return std::hypot(p.x, p.y) < HoleRadius; };
        // One corner below the equator or inside the hole is enough to drop a face. The points
        // stay in dome.points, so counting new vertices later relies on unused ones being gone by
        // then.
        std::erase_if(dome.faces, [&](const auto& face) {
            return std::ranges::any_of(
                face, [&](int v) { return dome.points[v].z < 0 || isInHole(dome.points[v]); });
        });
        for (Math::Point& p : dome.points)
            p.z *= fHeight;
        const GeometryObjectRef pDome = MakeObject(dome);
        ASSERT_TRUE(MendSurface(pDome->vecVertices, pDome->vecFaces));

        const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pDome));
        EXPECT_TRUE(facts.IsManifold()) << facts;
        int nNew = 0;
        for (const Vertex& vertex : pDome->vecVertices) {
            if (!isInHole(vertex.ptPosition))
                continue;
            ++nNew;
            // A flat lid would sit at the height of the rim, about 6.93, and miss the sphere by
            // more than 1 in the middle, far beyond the 0.1 allowed here.
            EXPECT_NEAR((vertex.ptPosition - Math::Point()).Length(), Radius, 0.1);
        }
        // What is nearly flat is closed by faces between its vertices.
        EXPECT_EQ(nNew > 0, fHeight == 1);
    }
}

TEST(RoundFilling, NothingShootsOutAlongTheHighFacesOfAWall)
{
    constexpr float Radius = 8, Wall = 60, HalfWidth = 5;
    // Half a ball above and below a wall of single high faces, some of which fill a hole.
    Fixtures::Surface column = Fixtures::Sphere({0, 0, 0}, Radius, 5000);
    const auto isAbove = [&](int v) { return column.points[v].z > -0.01f; };
    // Faces of the wall with all corners at x >= 0 and within HalfWidth of the middle go to the
    // end of the list. RoundFilling takes the index of the first of them, so the filling has to be
    // one block at the end.
    const auto filling = std::ranges::stable_partition(column.faces, [&](const auto& face) {
        return std::ranges::none_of(face, isAbove) || std::ranges::all_of(face, isAbove) ||
               std::ranges::any_of(face, [&](int v) {
                   return column.points[v].x < 0 || std::abs(column.points[v].y) > HalfWidth;
               });
    });
    const size_t nFirstFace = column.faces.size() - filling.size();
    // Lowering just the lower half by 60 stretches the faces that join the halves into the wall.
    for (Math::Point& p : column.points)
        p.z -= p.z > -0.01f ? 0 : Wall;
    const GeometryObjectRef pColumn = MakeObject(column);
    RoundFilling(pColumn->vecVertices, pColumn->vecFaces, nFirstFace);

    const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pColumn));
    EXPECT_TRUE(facts.IsSolid()) << facts;
    float fFarthest = 0;
    for (const Vertex& vertex : pColumn->vecVertices) {
        const Math::Point& p = vertex.ptPosition;
        // Within the wall only the distance from the axis counts, beyond it the distance from the
        // centre of the nearer half ball. A z of -62 gives -2, and -30 gives 0, so an unchanged
        // column stays at about 8.
        const float fBeyond = p.z > 0 ? p.z : std::min(p.z + Wall, 0.0f);
        fFarthest = std::max(fFarthest, std::hypot(p.x, p.y, fBeyond));
    }
    EXPECT_LT(fFarthest, Radius + 0.5f);
}

TEST(RoundFilling, EndsBesideFacesWithoutAnArea)
{
    constexpr float Radius = 8, HoleRadius = 4;
    Fixtures::Surface dome = Fixtures::Sphere({0, 0, 0}, Radius, 5000);
    const auto isInHole = [&](int v) { return std::hypot(dome.points[v].x, dome.points[v].y) < HoleRadius; };
    // Unlike in the first test, faces with just one or two corners in the hole remain, and these
    // form the ragged rim.
    std::erase_if(dome.faces, [&](const auto& face) {
        return std::ranges::any_of(face, [&](int v) { return dome.points[v].z < 0; }) ||
               std::ranges::all_of(face, isInHole);
    });
    // Those at the rim with one corner outside lose their height.
    for (const auto& face : dome.faces) {
        // The outer corner moves onto the line between the two inner ones, at 0.7 and 0.3 of them,
        // which leaves the face without an area. The remainder by 3 finds the other two: for an
        // outer corner 1 they are 2 and 0.
        const auto outer = std::ranges::find_if_not(face, isInHole);
        if (std::ranges::count_if(face, isInHole) == 2)
            dome.points[*outer] = dome.points[face[(outer - face.begin() + 1) % 3]] * 0.7f +
                                  dome.points[face[(outer - face.begin() + 2) % 3]] * 0.3f;
    }
    const GeometryObjectRef pDome = MakeObject(dome);
    // They would pull it out for kilometres, and so many vertices would be needed that it never ended.
    MendSurface(pDome->vecVertices, pDome->vecFaces);
    for (const Vertex& vertex : pDome->vecVertices)
        EXPECT_LT((vertex.ptPosition - Math::Point()).Length(), Radius + 0.5f);
}

} // namespace
} // namespace Kiru::Geometry
