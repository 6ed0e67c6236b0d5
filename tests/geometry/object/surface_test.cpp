#include "kiru/mesh/mesh.h"
#include "kiru/mesh/vertexrings.h"
#include "kiru/surface/vertexlists.h"
#include "kiru/utils/blockallocator.h"
#include "tests/support/objects.h"

#include <gmock/gmock.h>

#include <functional>

using namespace Kiru;
using namespace Kiru::Geometry;
using testing::Each;
using testing::ElementsAre;
using testing::IsEmpty;
using testing::UnorderedElementsAre;

namespace
{

constexpr int Size = 13;

int GetIndex(int x, int y)
{
    return x * Size + y;
}

/// Seen from above, the outside; 13 x 13 vertices, with the height in steps over each row.
GeometryObjectRef MakeSheet(const std::array<float, Size>& heights, float fStep)
{
    auto pSheet = Utils::MakeRef<GeometryObject>(nullptr);
    for (int x = 0; x < Size; ++x) {
        for (int y = 0; y < Size; ++y)
            pSheet->vecVertices.emplace_back(
                Math::Point(static_cast<float>(x), static_cast<float>(y), heights[x]) * fStep);
    }
    for (int x = 0; x + 1 < Size; ++x) {
        for (int y = 0; y + 1 < Size; ++y) {
            const auto corner = [x, y](int i, int j) {
                return static_cast<uint32_t>(GetIndex(x + i, y + j));
            };
            pSheet->vecFaces.emplace_back().nVertices = {corner(0, 0), corner(0, 1), corner(1, 1)};
            pSheet->vecFaces.emplace_back().nVertices = {corner(0, 0), corner(1, 1), corner(1, 0)};
        }
    }
    for (Face& face : pSheet->vecFaces)
        face.nFlags = FaceInVertexNormals;
    pSheet->GeometryChanged();
    return pSheet;
}

constexpr std::array<float, Size> Flat{};
/// A groove at 3, a ridge at 9.
constexpr std::array<float, Size> Bent = {0, 0, 0, -1, 0, 0, 0, 0, 0, 1, 0, 0, 0};

} // namespace

TEST(Surface, GroovesWeighLittle)
{
    // The second sheet is as dense as a scan of some million triangles.
    for (float fStep : {1.0f, 0.05f}) {
        const auto pSheet = MakeSheet(Bent, fStep);
        ASSERT_TRUE(pSheet->ShowConcavity());
        const auto weight = [&pSheet](int x) { return pSheet->concavity[GetIndex(x, 6)]; };
        EXPECT_LT(weight(3), 0.1);
        EXPECT_NEAR(weight(6), 0.5, 0.01);
        EXPECT_GT(weight(9), 4);
        EXPECT_FLOAT_EQ(pSheet->vecVertices[GetIndex(9, 6)].colour.a, static_cast<float>(weight(9) - 0.5));
    }
    const auto pFlat = MakeSheet(Flat, 1);
    ASSERT_TRUE(pFlat->ShowConcavity());
    EXPECT_THAT(pFlat->concavity, Each(0.5));
    // It is measured anew when the mesh has changed.
    pFlat->vecVertices.resize(Size * (Size - 1));
    pFlat->vecFaces.resize(10);
    pFlat->GeometryChanged();
    ASSERT_TRUE(pFlat->ShowConcavity());
    EXPECT_EQ(pFlat->concavity.size(), pFlat->GetVertexCount());
}

TEST(Surface, WeightsReachTheTopologyMeshByItsOwnNumbers)
{
    const auto pSheet = MakeSheet(Bent, 1);
    // The mesh has one vertex less before all others.
    pSheet->vecVertices.insert(pSheet->vecVertices.begin(), 2, pSheet->vecVertices[0]);
    for (Face& face : pSheet->vecFaces) {
        for (uint32_t& v : face.nVertices)
            v += 2;
    }
    pSheet->GeometryChanged();
    pSheet->ShowConcavityOnMesh();
    const Mesh::Mesh& mesh = *pSheet->GetMesh();
    ASSERT_EQ(mesh.GetVertexCount(), Size * Size);
    EXPECT_LT(mesh.GetVertex(GetIndex(3, 6)).fWeight, 0.1f);
    EXPECT_GT(mesh.GetVertex(GetIndex(9, 6)).fWeight, 4.0f);
}

TEST(Surface, VertexSetsGrowAndShrinkByRings)
{
    const auto pSheet = MakeSheet(Bent, 1);
    pSheet->BuildMesh();
    const Mesh::Mesh& mesh = *pSheet->GetMesh();
    const int middle = GetIndex(6, 6);
    EXPECT_THAT(Mesh::GrowVertexRings(mesh, 0, std::span(&middle, 1)), UnorderedElementsAre(middle));
    EXPECT_EQ(Mesh::GrowVertexRings(mesh, 1, std::span(&middle, 1)).size(), 7u);
    EXPECT_EQ(Mesh::GrowVertexRings(mesh, 2, std::span(&middle, 1)).size(), 19u);

    std::unordered_set<int> withGap = Mesh::GrowVertexRings(mesh, 2, std::span(&middle, 1));
    withGap.erase(middle);
    EXPECT_EQ(Mesh::CloseVertexSet(mesh, 1, 1, withGap).size(), 19u);
    EXPECT_THAT(Mesh::CloseVertexSet(mesh, 0, 9, withGap), IsEmpty());

    // Normals look into the solid, away from which ridges stand out.
    EXPECT_FLOAT_EQ(Mesh::MeanRingOffset(mesh, 1, GetIndex(1, 6)).second, 0);
    EXPECT_GT(Mesh::MeanRingOffset(mesh, 1, GetIndex(9, 6)).second, 0.5f);
    EXPECT_LT(Mesh::MeanRingOffset(mesh, 1, GetIndex(3, 6)).second, -0.5f);
    EXPECT_THAT(Mesh::FindVerticesAboveOffset(
                    mesh, 1, 0.5f, std::array{middle, GetIndex(9, 5), GetIndex(3, 5), GetIndex(9, 7)}),
                UnorderedElementsAre(GetIndex(9, 5), GetIndex(9, 7)));
}

TEST(Surface, VertexListsHoldFacesAndNeighbours)
{
    std::vector<Face> faces(3);
    faces[0].nVertices = {0, 1, 2};
    faces[1].nVertices = {2, 1, 3};
    faces[2].nVertices = {3, 3, 1};
    Utils::BlockAllocator pool(1000);
    const auto build = [&](auto operation) {
        std::vector<VertexConnections> lists;
        for (int v = 0; v < 5; ++v)
            lists.emplace_back(&pool);
        EXPECT_TRUE(operation(faces, lists));
        std::vector<std::vector<uint32_t>> values;
        for (const VertexConnections& list : lists)
            values.emplace_back(list.begin(), list.end());
        return values;
    };
    EXPECT_THAT(build(BuildVertexFaceLists), ElementsAre(ElementsAre(0), ElementsAre(0, 1, 2),
                                                         ElementsAre(0, 1), ElementsAre(1, 2, 2), IsEmpty()));
    EXPECT_THAT(build(BuildVertexNeighbourLists),
                ElementsAre(ElementsAre(1, 2), ElementsAre(0, 2, 3), ElementsAre(0, 1, 3), ElementsAre(2, 1),
                            IsEmpty()));
}

TEST(Surface, BoxesTellWhatLiesWhere)
{
    const auto pScan = MakeObject(Fixtures::JawScan(20000, true));
    const Math::BoxTree& boxes = pScan->EnsureBoundBoxes();
    EXPECT_EQ(&pScan->EnsureBoundBoxes(), &boxes);

    std::vector<int> timesListed(pScan->GetVertexCount());
    size_t nDeepest = 0;
    const std::function<void(const Math::BoxTree&, size_t)> visit = [&](const Math::BoxTree& box,
                                                                        size_t nDepth) {
        nDeepest = std::max(nDeepest, nDepth);
        for (uint32_t v : box.vertices) {
            ++timesListed[v];
            EXPECT_TRUE(nDepth == 0 || box.Contains(pScan->vecVertices[v].ptPosition));
        }
        for (const Math::BoxTree& child : box.children)
            visit(child, nDepth + 1);
    };
    visit(boxes, 0);
    EXPECT_THAT(timesListed, Each(1));
    EXPECT_GE(nDeepest, 2u);

    // Whoever looks for a place in the boxes around it finds the face that is there.
    const std::function<bool(const Math::BoxTree&, const Math::Point&, uint32_t)> holds =
        [&holds](const Math::BoxTree& box, const Math::Point& p, uint32_t nFace) {
            if (std::find(box.faces.begin(), box.faces.end(), nFace) != box.faces.end())
                return true;
            return std::any_of(box.children.begin(), box.children.end(), [&](const Math::BoxTree& child) {
                return child.Contains(p) && holds(child, p, nFace);
            });
        };
    for (uint32_t f = 0; f < pScan->GetFaceCount(); f += 97) {
        const auto& [a, b, c] = pScan->vecFaces[f].nVertices;
        const Math::Point middle = (pScan->vecVertices[a].ptPosition + pScan->vecVertices[b].ptPosition +
                                    pScan->vecVertices[c].ptPosition) /
                                   3;
        EXPECT_TRUE(holds(boxes, middle, f)) << f;
    }

    // A large face is in all boxes that it crosses, and in the one around them.
    const auto pLarge = Utils::MakeRef<GeometryObject>(nullptr);
    pLarge->SetTriangles(std::array<Math::Point, 3>{{{0, 0, 0}, {100, 0, 0}, {0, 100, 0}}});
    const Math::BoxTree& large = pLarge->EnsureBoundBoxes();
    EXPECT_THAT(large.faces, ElementsAre(0));
    EXPECT_THAT(large.vertices, IsEmpty());
    EXPECT_GE(large.children.size(), 10u);
    pLarge->CreateFaces(0);
    pLarge->CreateVertices(0);
    pLarge->GeometryChanged();
    EXPECT_THAT(pLarge->EnsureBoundBoxes().children, IsEmpty());
}
