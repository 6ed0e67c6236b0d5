/*
 * Checks two functions that split a mesh into connected parts: one removes the parts with too few
 * vertices, the other collects the faces that reach below a plane into patches. The meshes are
 * small enough for the counts and face indices to be known in advance.
 */
#include "kiru/mesh/groupfacesbelowplane.h"
#include "kiru/mesh/removesmallobjects.h"
#include "tests/support/fixtures/surfaces.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace Kiru::Mesh
{
namespace
{

using Plane = Math::GenericPlane<float>;

TEST(RemoveSmallObjects, ByTheNumberOfTheirVertices)
{
    // 8, 25 and 8 vertices, and one alone.
    const Fixtures::Surface box = Fixtures::Box({10, 0, 0}, {11, 1, 1});
    const Fixtures::Surface parts =
        Fixtures::Join(Fixtures::Join(box, Fixtures::OpenCone()), Fixtures::Box({20, 0, 0}, {21, 1, 1}));
    // A part stays if it has at least as many vertices as the limit: 8 keeps the boxes, 9 leaves
    // the cone with its 25. A limit of -1 keeps the largest part, whatever its size.
    const std::pair<int, int> cases[] = {{0, 42}, {1, 42},  {2, 41}, {8, 41},
                                         {9, 25}, {25, 25}, {26, 0}, {-1, 25}};
    for (const auto& [limit, left] : cases) {
        Mesh mesh = Fixtures::ToMesh(parts);
        mesh.AddVertex(50, 0, 0);
        RemoveSmallObjects(mesh, limit);
        EXPECT_EQ(mesh.GetLiveVertexCount(), left) << limit;
    }
    // Of several largest parts all stay, here two boxes of 12 faces.
    Mesh equal = Fixtures::ToMesh(Fixtures::Join(box, Fixtures::Box({20, 0, 0}, {21, 1, 1})));
    RemoveSmallObjects(equal, -1);
    EXPECT_EQ(equal.GetLiveFaceCount(), 24);
    Mesh empty;
    RemoveSmallObjects(empty, -1);
    EXPECT_EQ(empty.GetVertexCount(), 0);
}

TEST(GroupFacesBelowPlane, FindsConnectedPatches)
{
    // Two squares of two faces that touch in one corner, and a third apart.
    const Fixtures::Surface squares{{{0, 0, 0},
                                     {1, 0, 0},
                                     {1, 1, 0},
                                     {0, 1, 0},
                                     {2, 1, 0},
                                     {2, 2, 0},
                                     {1, 2, 0},
                                     {5, 0, 0},
                                     {6, 0, 0},
                                     {6, 1, 0}},
                                    {{0, 1, 2}, {2, 4, 5}, {7, 8, 9}, {2, 5, 6}, {0, 2, 3}}};
    Mesh mesh = Fixtures::ToMesh(squares);
    using Groups = std::vector<std::vector<int>>;
    EXPECT_EQ(GroupFacesBelowPlane(mesh, Plane({0, 0, -1}, {0, 0, 1})), Groups());
    // A depth of 0.00005 doesn't count as below yet, while 0.0002 does. Faces that share just
    // vertex 2 stay in separate groups.
    EXPECT_EQ(GroupFacesBelowPlane(mesh, Plane({0, 0, 0.00005f}, {0, 0, 1})), Groups());
    EXPECT_EQ(mesh.GetFace(0).bSelected, 0);
    EXPECT_EQ(GroupFacesBelowPlane(mesh, Plane({0, 0, 0.0002f}, {0, 0, 1})), (Groups{{0, 4}, {1, 3}, {2}}));

    // A fresh mesh, so that the marks read below come from this call alone.
    mesh = Fixtures::ToMesh(squares);
    // One corner below is enough: face 0 reaches under x = 0.5 with vertex 0 only.
    EXPECT_EQ(GroupFacesBelowPlane(mesh, Plane({0.5f, 0, 0}, {1, 0, 0})), (Groups{{0, 4}}));
    EXPECT_EQ(mesh.GetFace(4).bSelected, 1);
    EXPECT_EQ(mesh.GetFace(1).bSelected, 0);
}

} // namespace
} // namespace Kiru::Mesh
