/*
 * Checks how faces hang together: the table of edges with the face sides at them, the neighbours
 * of a face, the numbering of connected parts, and the translation between an object's arrays and
 * the mesh built from them. The first two tests need corner numbers only; the third needs
 * positions, because equal ones are merged.
 */
#include "kiru/mesh/mesh.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "tests/support/objects.h"

#include <gmock/gmock.h>

using namespace Kiru;
using namespace Kiru::Geometry;
using testing::ElementsAre;

namespace
{

std::vector<Face> MakeFaces(const std::vector<std::array<uint32_t, 3>>& corners)
{
    std::vector<Face> faces(corners.size());
    for (size_t i = 0; i < faces.size(); ++i)
        faces[i].nVertices = corners[i];
    return faces;
}

} // namespace

TEST(Edges, StandWithTheSidesOfTheirFaces)
{
    // Two at an edge, one of which runs along it the wrong way, one apart and one without area.
    const std::vector<Face> faces = MakeFaces({{4, 2, 0}, {2, 4, 5}, {6, 3, 1}, {1, 1, 3}});
    // Side c runs from corner c to the next, so side 1 of {4, 2, 0} is edge (0, 2). Edges come
    // sorted by lower, then higher vertex. In {1, 1, 3} the side from 1 to 1 is no edge, while its
    // other two both stand at (1, 3).
    const EdgeTable edges(faces, 7);
    std::vector<std::vector<uint32_t>> found;
    edges.VisitEdges([&found](uint32_t low, uint32_t high, std::span<const FaceSide> sides) {
        found.push_back({low, high});
        for (FaceSide side : sides)
            found.back().insert(found.back().end(), {side.GetFace(), side.GetCorner()});
    });
    EXPECT_THAT(found, ElementsAre(ElementsAre(0, 2, 0, 1), ElementsAre(0, 4, 0, 2),
                                   ElementsAre(1, 3, 2, 1, 3, 1, 3, 2), ElementsAre(1, 6, 2, 2),
                                   ElementsAre(2, 4, 0, 0, 1, 0), ElementsAre(2, 5, 1, 2),
                                   ElementsAre(3, 6, 2, 0), ElementsAre(4, 5, 1, 1)));
    EXPECT_EQ(edges.GetSides(4, 2).size(), 2u);
    EXPECT_EQ(edges.GetSides(3, 1).size(), 3u);
    // Vertices 0 and 1 exist but share no face, and 9 is beyond the 7 vertices; both lookups give
    // an empty span.
    EXPECT_TRUE(edges.GetSides(0, 1).empty());
    EXPECT_TRUE(edges.GetSides(6, 9).empty());

    std::array<uint32_t, 3> across = {99, 99, 99};
    // Only side 0 has a neighbour; the arguments of the other two keep their 99. A face number out
    // of range, such as 4 below, sets all three to 0.
    GetFaceNeighbours(edges, faces, 0, across[0], across[1], across[2]);
    EXPECT_THAT(across, ElementsAre(1, 99, 99));
    GetFaceNeighbours(edges, faces, 4, across[0], across[1], across[2]);
    EXPECT_THAT(across, ElementsAre(0, 0, 0));
}

TEST(Edges, PartsHangTogetherByVertices)
{
    // {3, 4, 5} is joined to {7, 8, 9} only by the later {5, 6, 9}, so parts found separately have
    // to be merged. They are numbered in the order of their first faces.
    EXPECT_THAT(NumberParts(MakeFaces({{7, 8, 9}, {0, 1, 2}, {3, 4, 5}, {5, 6, 9}, {2, 10, 11}}), 12),
                ElementsAre(0, 1, 0, 0, 1));
}

TEST(Edges, NumbersOfTheTopologyMeshAreTranslated)
{
    // The first vertex twice, a face without area and one that an algorithm adds.
    auto pObject = Utils::MakeRef<GeometryObject>(nullptr);
    for (const Math::Point& p : {Math::Point(5, 5, 5), Math::Point(5, 5, 5), Math::Point(0, 0, 0),
                                 Math::Point(1, 0, 0), Math::Point(0, 1, 0)})
        pObject->vecVertices.emplace_back(p);
    pObject->vecFaces = MakeFaces({{0, 1, 2}, {0, 2, 3}, {1, 3, 4}});
    EXPECT_EQ(pObject->GetMeshVertex(0), -1);

    pObject->BuildMesh();
    Mesh::Mesh* pMesh = pObject->GetMesh();
    // The two equal positions become one mesh vertex, which is why face 0 loses its area and has
    // no mesh face below.
    EXPECT_EQ(pObject->GetMeshVertex(1), pObject->GetMeshVertex(0));
    EXPECT_EQ(pMesh->GetVertexPosition(pObject->GetMeshVertex(4)), Math::Point(0, 1, 0));
    EXPECT_EQ(pObject->GetArrayVertex(pObject->GetMeshVertex(3)), 3);
    EXPECT_EQ(pObject->GetMeshFace(0), -1);
    EXPECT_EQ(pObject->GetArrayFace(pObject->GetMeshFace(2)), 2);
    const int added = pMesh->AddFace(1, 2, pMesh->AddVertex(9, 9, 9), true);
    EXPECT_EQ(pObject->GetArrayFace(added), -1);
    // Merging leaves mesh vertices 0 to 3, so 4 is the added one, which the arrays don't know yet.
    EXPECT_EQ(pObject->GetArrayVertex(4), -1);
    EXPECT_EQ(pObject->GetArrayVertex(-1), -1);

    // Now the arrays come from the mesh, four merged vertices and the added one, and the numbers
    // agree on both sides until GeometryChanged drops the translation.
    pObject->RebuildFromMesh();
    EXPECT_EQ(pObject->GetVertexCount(), 5u);
    EXPECT_EQ(pObject->GetMeshVertex(4), 4);
    EXPECT_EQ(pObject->GetArrayFace(2), 2);
    pObject->GeometryChanged();
    EXPECT_EQ(pObject->GetArrayFace(0), -1);
}
