/*
 * Checks that GetCoarseCorners gives a much smaller set of triangles with nearly the area of the
 * mesh, and that it copes with empty and broken input. Its result is a flat list of vertex
 * indices, three to a triangle.
 */
#include "kiru/surface/thinning/coarsefaces.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <limits>

using namespace Kiru;

TEST(CoarseFaces, FewTrianglesLookLikeTheMesh)
{
    const auto pJaw = MakeObject(Fixtures::JawModel(300000, true));
    const double area = Fixtures::Examine(GetSurface(*pJaw)).fArea;
    const std::vector<uint32_t> corners = Geometry::GetCoarseCorners(pJaw->vecVertices, pJaw->vecFaces);
    // Between 20000 and 100000 triangles.
    EXPECT_GT(corners.size(), 3 * 20000u);
    EXPECT_LT(corners.size(), 3 * 100000u);
    double coarse = 0;
    for (size_t i = 0; i < corners.size(); i += 3) {
        const Math::Point& a = pJaw->vecVertices[corners[i]].ptPosition;
        const Math::Point& b = pJaw->vecVertices[corners[i + 1]].ptPosition;
        const Math::Point& c = pJaw->vecVertices[corners[i + 2]].ptPosition;
        // Half the length of the cross product is the triangle's area.
        coarse += (b - a).Cross(c - a).Length() / 2;
    }
    EXPECT_NEAR(coarse / area, 1, 0.05);
}

TEST(CoarseFaces, AnyMeshWillDo)
{
    EXPECT_TRUE(Geometry::GetCoarseCorners({}, {}).empty());
    constexpr float NotANumber = std::numeric_limits<float>::quiet_NaN();
    std::vector<Geometry::Vertex> vertices;
    for (const Math::Point& p :
         {Math::Point(0, 0, 0), Math::Point(10, 0, 0), Math::Point(NotANumber, 1e30f, 3)})
        vertices.emplace_back(p);
    Geometry::Face face;
    face.nVertices = {0, 1, 2};
    // The triangle with the unusable corner may be kept or dropped, but nothing may be added.
    EXPECT_LE(Geometry::GetCoarseCorners(vertices, std::vector{face}).size(), 3u);
}
