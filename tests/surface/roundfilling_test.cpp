#include "kiru/surface/repair/mendsurface.h"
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
    for (const float fHeight : {1.0f, 0.02f}) {
        Fixtures::Surface dome = Fixtures::Sphere({0, 0, 0}, Radius, 20000);
        const auto isInHole = [](const Math::Point& p) { return std::hypot(p.x, p.y) < HoleRadius; };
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
            EXPECT_NEAR((vertex.ptPosition - Math::Point()).Length(), Radius, 0.1);
        }
        // What is nearly flat is closed by faces between its vertices.
        EXPECT_EQ(nNew > 0, fHeight == 1);
    }
}

} // namespace
} // namespace Kiru::Geometry
