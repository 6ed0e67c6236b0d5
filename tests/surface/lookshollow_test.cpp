#include "kiru/surface/lookshollow.h"
#include "tests/support/fixtures/outlines.h"

#include <gtest/gtest.h>

namespace Kiru::Geometry
{

namespace
{

struct Ring {
    float fHalfWidth;
    float z;
};

/// Square ones, from the bottom to the top, and closed there.
Fixtures::Surface StackRings(std::span<const Ring> rings)
{
    Fixtures::Surface solid;
    for (const auto& [f, z] : rings)
        solid.points.insert(solid.points.end(), {{-f, -f, z}, {f, -f, z}, {f, f, z}, {-f, f, z}});
    const int nLast = static_cast<int>(solid.points.size()) - 4;
    for (int nRing = 0; nRing < nLast; nRing += 4) {
        for (int i = 0; i < 4; ++i) {
            const int a = nRing + i, b = nRing + (i + 1) % 4;
            solid.faces.insert(solid.faces.end(), {{a, a + 4, b + 4}, {a, b + 4, b}});
        }
    }
    solid.faces.insert(solid.faces.end(),
                       {{0, 1, 2}, {0, 2, 3}, {nLast, nLast + 2, nLast + 1}, {nLast, nLast + 3, nLast + 2}});
    return solid;
}

TEST(LooksHollow, AirUnderTheTeethOfACastIsNoCavityEvenIfItStandsUpsideDown)
{
    // The upper side of its socle is the largest that is flat.
    constexpr Ring Cast[] = {{20, 0}, {20, 9}, {10, 9}, {10, 14}, {14, 15}, {2, 22}};
    const MeshArrays solid = Fixtures::ToArrays(StackRings(Cast));
    for (const bool bBaseBelow : {true, false})
        EXPECT_FALSE(LooksHollow(solid.vertices, solid.faces, bBaseBelow)) << bBaseBelow;
}

} // namespace

} // namespace Kiru::Geometry
