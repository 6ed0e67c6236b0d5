/*
 * Checks TriangulatePolygon by the faces it appends, the ring it uses up and the normal it hands
 * back. CountTo numbers the corners, Star builds a hard outline, and GetArea sums signed areas, so
 * gaps, overlaps and wrongly turned faces show up as a wrong total. The rings that succeed run
 * clockwise when seen against their normal. Rings that cannot be covered must come back unchanged,
 * without a single face added.
 */
#include "kiru/surface/repair/polygontriangulation.h"

#include <gmock/gmock.h>

#include <numbers>
#include <numeric>

using namespace Kiru;
using Geometry::TriangulatePolygon;
using testing::ElementsAre;

namespace
{

using Corners = std::array<uint32_t, 3>;

std::list<uint32_t> CountTo(size_t nCount)
{
    std::list<uint32_t> ring(nCount);
    std::iota(ring.begin(), ring.end(), 0);
    return ring;
}

/// Seen from +z; above 0 for counter-clockwise rings.
double GetArea(const std::vector<Math::Point>& points, const std::vector<Corners>& faces)
{
    double area = 0;
    // Half the z of the cross product is the signed area: corners (0,0), (2,0), (0,2) give 4 / 2 =
    // 2, and the same corners in reverse give -2.
    for (const auto& [a, b, c] : faces)
        area += (points[b] - points[a]).Cross(points[c] - points[a]).z / 2.0;
    return area;
}

/// A star whose arms are as thin as they are many.
std::vector<Math::Point> Star(int nArms)
{
    std::vector<Math::Point> points;
    for (int i = 0; i < 2 * nArms; ++i) {
        // The minus makes the star run clockwise from +z, as the other rings here do. Points
        // alternate between radius 10 and 3, so that each second corner is a notch.
        const double angle = -std::numbers::pi * i / nArms;
        const double radius = i % 2 ? 3 : 10;
        points.emplace_back(static_cast<float>(radius * std::cos(angle)),
                            static_cast<float>(radius * std::sin(angle)), 0.0f);
    }
    return points;
}

} // namespace

TEST(TriangulatePolygon, AddsEachEarInBothSenses)
{
    const std::vector<Math::Point> square = {{0, 0, 0}, {0, 2, 0}, {2, 2, 0}, {2, 0, 0}};
    std::list<uint32_t> ring = CountTo(4);
    std::vector<Geometry::Face> faces;
    Math::Vector normal(0, 0, 5);
    EXPECT_TRUE(TriangulatePolygon(square, ring, faces, normal));
    EXPECT_TRUE(ring.empty());
    // The normal is also an output: it went in with length 5 and has to come back with length 1.
    EXPECT_EQ(normal, Math::Vector(0, 0, 1));
    std::vector<Corners> corners;
    for (const Geometry::Face& face : faces)
        corners.push_back(face.nVertices);
    // The order is part of the expectation. The ear at corner 1 goes first and leaves 0, 2, 3;
    // each triangle comes reversed first, then in the order of the ring.
    EXPECT_THAT(corners, ElementsAre(Corners{0, 2, 1}, Corners{0, 1, 2}, Corners{0, 3, 2}, Corners{0, 2, 3}));
}

TEST(TriangulatePolygon, CoversTheWholePolygon)
{
    const struct {
        const char* what;
        std::vector<Math::Point> points;
        double fArea;
    } cases[] = {
        {"an L", {{0, 0, 0}, {0, 4, 0}, {1, 4, 0}, {1, 1, 0}, {4, 1, 0}, {4, 0, 0}}, 7},
        {"three points in line", {{0, 0, 0}, {0, 2, 0}, {0, 4, 0}, {4, 4, 0}, {4, 0, 0}}, 16},
        {"a needle", {{0, 0, 0}, {0, 0.1f, 0}, {20, 0, 0}}, 1},
        {"a star", Star(150), 150 * 30 * std::sin(std::numbers::pi / 150)},
    };
    for (const auto& c : cases) {
        std::vector<Geometry::VertexWithAdditionalFlags> vertices(c.points.size());
        for (size_t i = 0; i < vertices.size(); ++i)
            vertices[i].vertex.ptPosition = c.points[i];
        std::list<uint32_t> ring = CountTo(c.points.size());
        std::vector<Geometry::FaceWithAdditionalFlags> faces;
        Math::Vector normal(0, 0, 1);
        EXPECT_TRUE(TriangulatePolygon(vertices, ring, faces, normal)) << c.what;
        // A ring of n corners takes n - 2 triangles, and each is added twice: the L with 6 corners
        // gives 8 faces, the star with 300 gives 596. Corners in line get no discount.
        ASSERT_EQ(faces.size(), 2 * (c.points.size() - 2)) << c.what;
        std::vector<Corners> reversed, others;
        for (const auto& face : faces)
            (face.nValue == 10 ? reversed : others).push_back(face.face.nVertices);
        // The ring is clockwise, so its reversed faces count above 0 and the others below. For the
        // L that is 4 + 3 = 7 and -7.
        EXPECT_NEAR(GetArea(c.points, reversed), c.fArea, 1e-3 * c.fArea) << c.what;
        EXPECT_NEAR(GetArea(c.points, others), -c.fArea, 1e-3 * c.fArea) << c.what;
    }
}

TEST(TriangulatePolygon, KeepsWhatItCannotCover)
{
    const std::vector<Math::Point> points = {{0, 0, 0}, {0, 2, 0}, {2, 2, 0}, {2, 0, 0}};
    const struct {
        const char* what;
        std::list<uint32_t> ring;
        Math::Vector normal;
    } cases[] = {
        {"seen from the wrong side", {0, 1, 2, 3}, {0, 0, -1}},
        {"without a normal", {0, 1, 2, 3}, {0, 0, 0}},
        {"two points", {0, 1}, {0, 0, 1}},
        {"none", {}, {0, 0, 1}},
    };
    for (const auto& c : cases) {
        // The call works on copies, because it may change both ring and normal, and the ring is
        // compared with the original afterwards.
        std::list<uint32_t> ring = c.ring;
        Math::Vector normal = c.normal;
        std::vector<Geometry::Face> faces;
        EXPECT_FALSE(TriangulatePolygon(points, ring, faces, normal)) << c.what;
        EXPECT_EQ(ring, c.ring) << c.what;
        EXPECT_TRUE(faces.empty()) << c.what;
    }
}
