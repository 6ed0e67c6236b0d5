/*
 * Takes samples from a flat strip of long, thin triangles and checks that their areas add up to
 * that of the strip, and that some sample lies near each of nine heights along its middle.
 */
#include "kiru/surface/surfacesamples.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <numeric>

namespace Kiru::Geometry
{
namespace
{

/// A bare neck is smooth, and may have few triangles, from the crown to the gum.
TEST(SurfaceSamples, LieAlongLongTrianglesToo)
{
    constexpr float Width = 0.6f, Height = 5;
    constexpr int Strips = 10;
    Fixtures::Surface neck;
    for (int i = 0; i <= Strips; ++i) {
        const float x = Width * static_cast<float>(i);
        neck.points.insert(neck.points.end(), {{x, 0, 0}, {x, 0, Height}});
        if (i < Strips)
            neck.faces.insert(neck.faces.end(),
                              {{2 * i, 2 * i + 1, 2 * i + 2}, {2 * i + 1, 2 * i + 3, 2 * i + 2}});
    }
    const GeometryObjectRef pNeck = MakeObject(neck);
    const SurfaceSamples samples = TakeSurfaceSamples(pNeck->vecVertices, pNeck->vecFaces);
    EXPECT_NEAR(std::reduce(samples.areas.begin(), samples.areas.end()), Width * Strips * Height, 0.01);
    // Samples at the centres of the triangles alone would lie at z = 1.67 and 3.33, and the place
    // at z = 0.5 would be more than 1.1 mm from them.
    for (float z = 0.5f; z < Height; z += 0.5f) {
        const Math::Point place(Width * Strips / 2, 0, z);
        const auto nearest = std::ranges::min_element(
            samples.places, {}, [&](const Math::Point& p) { return p.Distance(place); });
        EXPECT_LT(nearest->Distance(place), 0.7f) << z;
    }
}

} // namespace
} // namespace Kiru::Geometry
