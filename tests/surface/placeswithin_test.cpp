/*
 * Compares both forms of FindPlacesWithin, with and without a face hierarchy from the caller, with
 * what plain formulas say about a ball and a box. The lists of places and answers grow together,
 * so that equal positions belong together.
 */
#include "kiru/surface/placeswithin.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <random>

namespace Kiru::Geometry
{
namespace
{

TEST(PlacesWithin, AreToldInASolidOfSmallTrianglesAndInOneOfLarge)
{
    constexpr float Radius = 10, OnSurface = 0.3f;
    const GeometryObjectRef pSolid = MakeObject(Fixtures::Join(Fixtures::Sphere({-15, 2, 0}, Radius, 4000),
                                                               Fixtures::Box({20, -10, -10}, {60, 10, 10})));
    std::mt19937 random(1);
    std::uniform_real_distribution<float> along(-30, 70), across(-15, 15);
    std::vector<Math::Point> places;
    std::vector<uint8_t> within;
    while (places.size() < 5000) {
        const Math::Point p(along(random), across(random), across(random));
        const float fDistance = p.Distance({-15, 2, 0});
        // The ball consists of flat triangles, so near its radius formula and surface may
        // disagree. Places between 9.7 and 10.3 from its middle are left out and drawn anew.
        if (std::abs(fDistance - Radius) < OnSurface)
            continue;
        places.push_back(p);
        within.push_back(fDistance < Radius ||
                         (p.x > 20 && p.x < 60 && std::abs(p.y) < 10 && std::abs(p.z) < 10));
    }
    EXPECT_EQ(FindPlacesWithin(places, pSolid->vecVertices, pSolid->vecFaces), within);
    EXPECT_EQ(FindPlacesWithin(places, pSolid->GetFaceHierarchy(), pSolid->vecVertices, pSolid->vecFaces),
              within);
}

} // namespace
} // namespace Kiru::Geometry
