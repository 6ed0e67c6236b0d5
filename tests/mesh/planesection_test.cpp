/*
 * Checks how a plane cuts a mesh into segments and how a second plane cuts those segments into
 * points. The cut first sorts the vertices into above, below and on the plane, and each face then
 * yields one segment or none, depending on its three sides. Single triangles go through the
 * combinations of sides, and a sphere checks the sum against the formula for a circle.
 */
#include "kiru/mesh/planesection.h"
#include "tests/support/fixtures/surfaces.h"

#include <gtest/gtest.h>

#include <numbers>
#include <optional>

namespace Kiru::Mesh
{
namespace
{

using Plane = Math::GenericPlane<float>;

const Plane Ground({0, 0, 0}, {0, 0, 1});

/// A triangle over (0, 0), (2, 0) and (0, 2) with these heights.
Mesh MakeTriangle(float a, float b, float c)
{
    return Fixtures::ToMesh({{{0, 0, a}, {2, 0, b}, {0, 2, c}}, {{0, 1, 2}}});
}

TEST(PlaneSection, OfOneTriangle)
{
    const Point a(0, 0, 0), b(2, 0, 0), c(0, 2, 0), ab(1, 0, 0), bc(1, 1, 0), ca(0, 1, 0);
    // Heights of 1 and -1 cross the plane in the middle of an edge, hence ab, bc and ca. A face
    // that lies in the plane gives just its first edge, and one that touches it with a single
    // corner gives nothing. The order of the two ends is part of the expectation.
    const struct {
        float heights[3];
        std::optional<SectionSegment> segment;
    } cases[] = {
        {{0, 0, 0}, SectionSegment{a, b}},
        {{0, 0, 1}, SectionSegment{a, b}},
        {{-1, 0, 0}, SectionSegment{b, c}},
        {{0, 1, 0}, SectionSegment{c, a}},
        {{-1, 1, 1}, SectionSegment{ab, ca}},
        {{1, -1, 1}, SectionSegment{ab, bc}},
        {{1, 1, -1}, SectionSegment{ca, bc}},
        {{1, -1, -1}, SectionSegment{ab, ca}},
        {{-1, 1, -1}, SectionSegment{ab, bc}},
        {{-1, -1, 1}, SectionSegment{ca, bc}},
        {{0, -1, 1}, SectionSegment{a, bc}},
        {{0, 1, -1}, SectionSegment{a, bc}},
        {{1, 0, -1}, SectionSegment{b, ca}},
        {{-1, 1, 0}, SectionSegment{c, ab}},
        {{1, 1, 1}, std::nullopt},
        {{0, -1, -1}, std::nullopt},
        {{1, 1, 0}, std::nullopt},
        {{5e-5f, 5e-5f, -1}, SectionSegment{a, b}},
    };
    for (const auto& [heights, segment] : cases) {
        Mesh mesh = MakeTriangle(heights[0], heights[1], heights[2]);
        const std::vector<SectionSegment> section = CalculatePlaneSection(mesh, Ground);
        // Must stop the test on a wrong count, since the first segment is read below.
        ASSERT_EQ(section.size(), segment ? 1u : 0u) << heights[0] << ' ' << heights[1] << ' ' << heights[2];
        if (segment) {
            EXPECT_LT(section[0].ptFirst.Distance(segment->ptFirst), 1e-4) << heights[0] << ' ' << heights[1];
            EXPECT_LT(section[0].ptSecond.Distance(segment->ptSecond), 1e-4)
                << heights[0] << ' ' << heights[1];
        }
    }
}

TEST(PlaneSection, LeavesTheSidesInTheVertices)
{
    // The third corner is 5e-5 above the plane, which still counts as on it and gives the mark 0.
    Mesh mesh = MakeTriangle(1, -1, 5e-5f);
    CalculatePlaneSection(mesh, Ground);
    EXPECT_EQ(mesh.GetVertex(0).nMark, 1);
    EXPECT_EQ(mesh.GetVertex(1).nMark, -1);
    EXPECT_EQ(mesh.GetVertex(2).nMark, 0);
}

TEST(PlaneSection, OutlinesASolid)
{
    Mesh mesh = Fixtures::ToMesh(Fixtures::Sphere({0, 0, 0}, 10, 20000));
    const std::vector<SectionSegment> section = CalculatePlaneSection(mesh, Plane({0.3f, 0, 6}, {0, 0, 1}));
    double length = 0;
    for (const SectionSegment& segment : section)
        length += segment.ptFirst.Distance(segment.ptSecond);
    // At height 6 a sphere of radius 10 has a circle of radius 8, since 100 - 36 = 64. The
    // segments are chords and may add up to slightly less.
    EXPECT_NEAR(length, 2 * std::numbers::pi * 8, 0.05);
    const std::vector<Point> points = IntersectSectionWithPlane(section, Plane({0.3f, 0, 0}, {1, 0, 0}));
    ASSERT_EQ(points.size(), 2u);
    // On that circle x = 0.3 leaves y = 7.994 on one side and -7.994 on the other.
    EXPECT_NEAR(std::abs(points[0].y), std::sqrt(64 - 0.09), 0.01);
    EXPECT_NEAR(points[0].y + points[1].y, 0, 0.01);
}

TEST(PlaneSection, MeetsASecondPlane)
{
    const Point left(-1, 0, 0), right(3, 4, 0), on(0, 5, 0);
    const Plane second({0, 0, 0}, {1, 0, 0});
    // From left to right x goes from -1 to 3, so the plane is met after a quarter of the way, at y
    // = 1, in either direction. Equal points aren't merged. The last segment lies on one side and
    // adds nothing.
    const std::vector<Point> points = IntersectSectionWithPlane(
        {{left, right}, {right, left}, {on, right}, {left, on}, {on, on}, {right, right}}, second);
    EXPECT_EQ(points, (std::vector<Point>{{0, 1, 0}, {0, 1, 0}, on, on}));
    EXPECT_TRUE(IntersectSectionWithPlane({}, second).empty());
}

} // namespace
} // namespace Kiru::Mesh
