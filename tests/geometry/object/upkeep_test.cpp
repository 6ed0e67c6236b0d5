#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "tests/support/objects.h"

#include <gmock/gmock.h>

#include <cstring>

namespace Kiru::Geometry
{

using testing::ElementsAre;

TEST(MeshUpkeep, WhatIsKnownOfAFaceFollowsIt)
{
    const auto pObject = MakeObject(Fixtures::Box({0, 0, 0}, {1, 2, 3}));
    const Fixtures::Surface before = GetSurface(*pObject);
    pObject->CreateTextureCooridnates(12);
    for (uint32_t f = 0; f < 12; ++f) {
        pObject->vecFaces[f].nRegion = static_cast<uint8_t>(f);
        pObject->vecTexCoords[f].uv = {1, 2, 3, 4, 5, static_cast<float>(f)};
    }
    pObject->BuildMesh();

    pObject->FlipFaces();
    EXPECT_GT(Fixtures::Examine(GetSurface(*pObject)).fVolume, 0);
    EXPECT_THAT(pObject->vecTexCoords[7].uv, ElementsAre(5, 7, 3, 4, 1, 2));
    pObject->FlipFaces();
    EXPECT_EQ(GetSurface(*pObject).faces, before.faces);
    EXPECT_THAT(pObject->vecTexCoords[7].uv, ElementsAre(1, 2, 3, 4, 5, 7));

    pObject->RemoveFaces({5, 0, 5, 0xFFFFFFFF, 12});
    ASSERT_EQ(pObject->GetFaceCount(), 10u);
    ASSERT_EQ(pObject->vecTexCoords.size(), 10u);
    EXPECT_EQ(pObject->vecFaces[4].nRegion, 6);
    EXPECT_EQ(pObject->vecTexCoords[4].uv[5], 6);
    pObject->RebuildFromMesh();
    EXPECT_EQ(pObject->GetFaceCount(), 10u);
}

TEST(MeshUpkeep, ThinningKeepsTheShape)
{
    const auto pScan = MakeObject(Fixtures::JawScan(50000, false));
    pScan->CreateTextureCooridnates(pScan->GetFaceCount());
    for (uint32_t f = 0; f < pScan->GetFaceCount(); ++f) {
        pScan->vecFaces[f].nSpare = f;
        pScan->vecTexCoords[f].uv[0] = static_cast<float>(f);
    }
    const Fixtures::SurfaceFacts before = Fixtures::Examine(GetSurface(*pScan));
    pScan->OptimizeTriangles(0.2f, 10, nullptr);
    const Fixtures::SurfaceFacts after = Fixtures::Examine(GetSurface(*pScan));
    EXPECT_LT(after.nFaces, before.nFaces / 2);
    EXPECT_TRUE(after.IsManifold()) << after;
    EXPECT_EQ(after.nBorderEdges, before.nBorderEdges);
    EXPECT_NEAR(after.fArea, before.fArea, 0.01 * before.fArea);
    ASSERT_EQ(pScan->vecTexCoords.size(), pScan->GetFaceCount());
    for (uint32_t f = 0; f < pScan->GetFaceCount(); ++f)
        ASSERT_EQ(pScan->vecTexCoords[f].uv[0], static_cast<float>(pScan->vecFaces[f].nSpare));
    for (uint32_t v : pScan->vecFaces.back().nVertices)
        EXPECT_LT(v, pScan->GetVertexCount());
}

TEST(MeshUpkeep, OnlyFlatPlacesAreThinnedWithoutTolerance)
{
    // A closed box of 4 x 4 squares on each side, and the same as a ball.
    const auto pBox = Utils::MakeRef<GeometryObject>(nullptr);
    std::vector<Math::Point> corners;
    for (int side = 0; side < 6; ++side) {
        for (int i = 0; i < 16; ++i) {
            const auto place = [&](int x, int y) {
                const float p[] = {static_cast<float>(i % 4 + x), static_cast<float>(i / 4 + y),
                                   side < 3 ? 0.0f : 4.0f};
                return Math::Point(p[side % 3], p[(side + 1) % 3], p[(side + 2) % 3]);
            };
            const Math::Point square[] = {place(0, 0), place(1, 0), place(1, 1), place(0, 1)};
            for (int corner : {0, 1, 2, 2, 3, 0})
                corners.push_back(square[side < 3 ? corner : 3 - corner]);
        }
    }
    pBox->SetTriangles(corners);
    ASSERT_TRUE(Fixtures::Examine(GetSurface(*pBox)).IsSolid());
    const auto pBall = Utils::MakeRef<GeometryObject>(nullptr);
    for (Math::Point& corner : corners) {
        corner -= {2, 2, 2};
        corner.Normalize();
    }
    pBall->SetTriangles(corners);

    pBox->OptimizeTriangles(0, 0, nullptr);
    const Fixtures::SurfaceFacts box = Fixtures::Examine(GetSurface(*pBox));
    EXPECT_TRUE(box.IsSolid());
    EXPECT_LT(box.nFaces, 192);
    EXPECT_FLOAT_EQ(static_cast<float>(box.fVolume), -64);
    pBall->OptimizeTriangles(0, 0, nullptr);
    EXPECT_EQ(pBall->GetFaceCount(), 192u);
}

TEST(MeshUpkeep, APackedMeshIsReadWholeOrNotAtAll)
{
    const auto pack = [](std::initializer_list<uint32_t> values) {
        std::vector<unsigned char> bytes(4 * values.size());
        std::memcpy(bytes.data(), values.begin(), bytes.size());
        return bytes;
    };
    constexpr uint32_t One = 0x3F800000;
    const struct {
        const char* what;
        std::vector<unsigned char> bytes;
        bool bRead;
    } cases[] = {
        {"nothing", {}, false},
        {"no mesh", pack({0, 0}), true},
        {"a number too few", pack({0}), false},
        {"a triangle", pack({3, 0, 0, 0, One, 0, 0, 0, One, 0, 1, 0, 1, 2}), true},
        {"more than was said", pack({1, 0, 0, 0, 0, 5, 5}), true},
        {"a vertex that isn't there", pack({3, 0, 0, 0, One, 0, 0, 0, One, 0, 1, 0, 1, 3}), false},
        {"missing faces", pack({1, 0, 0, 0, 2, 0, 0, 0}), false},
        {"a count beyond 32 bits of bytes", pack({0x55555556, 0, 0, 0, 0, 0}), false},
    };
    for (const auto& c : cases) {
        const auto pObject = MakeObject(Fixtures::OpenCone());
        const uint32_t nBefore = pObject->GetFaceCount();
        EXPECT_EQ(pObject->LoadFromMeshBuffer(c.bytes.data(), static_cast<uint32_t>(c.bytes.size())), c.bRead)
            << c.what;
        EXPECT_EQ(pObject->GetFaceCount() == nBefore, !c.bRead) << c.what;
    }
}

TEST(MeshUpkeep, SeveralObjectsBecomeOneWhereTheyAre)
{
    const auto pFirst = MakeObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}));
    const auto pSecond = MakeObject(Fixtures::OpenCone());
    pSecond->parameters.matrix.Translate(100, 0, 0);
    pSecond->vecFaces[0].nRegion = 9;
    pFirst->CreateTextureCooridnates(12);

    // The first is one of its own sources.
    ASSERT_TRUE(pFirst->MergeObjects({pFirst, pSecond}));
    EXPECT_EQ(pFirst->GetFaceCount(), 12u + 24u);
    EXPECT_EQ(pFirst->vecFaces[12].nRegion, 9);
    EXPECT_TRUE(pFirst->vecTexCoords.empty());
    EXPECT_EQ(pFirst->boundBox.ptMax, Math::Point(105, 5, 10));
    EXPECT_EQ(Fixtures::Examine(GetSurface(*pFirst)).nParts, 2);
}

TEST(MeshUpkeep, APartBecomesAnObject)
{
    const auto pBoth =
        MakeObject(Fixtures::Join(Fixtures::Box({0, 0, 0}, {1, 1, 1}), Fixtures::Sphere({5, 5, 5}, 1, 100)));
    pBoth->typeCode = 0x12900;
    EXPECT_EQ(pBoth->GetOcclusionBox()->nId, 297u);
    EXPECT_EQ(pBoth->GetOcclusionBox()->ptMax, pBoth->boundBox.ptMax);
    const GeometryObjectRef pBox = pBoth->ExtractConnectedPart(3);
    ASSERT_TRUE(pBox);
    EXPECT_EQ(pBox->GetFaceCount(), 12u);
    EXPECT_EQ(pBox->boundBox.ptMax, Math::Point(1, 1, 1));
    EXPECT_FALSE(pBox->ExtractConnectedPart(3));
    EXPECT_FALSE(pBox->ExtractConnectedPart(12));
}

TEST(MeshUpkeep, TheOuterBorderIsTheLongest)
{
    std::vector<EdgeWithAdditionalFlags> border;
    const auto pBox = MakeObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}));
    EXPECT_FALSE(pBox->GetOuterBorder(border));

    // A cone with one hole on its side, beside a box without half a side.
    Fixtures::Surface open = Fixtures::Box({20, 0, 0}, {21, 1, 1});
    open.faces.pop_back();
    const auto pObject = MakeObject(Fixtures::Join(open, Fixtures::OpenCone()));
    ASSERT_TRUE(pObject->GetOuterBorder(border));
    ASSERT_EQ(border.size(), 24u);
    for (size_t i = 0; i < border.size(); ++i) {
        EXPECT_EQ(border[i].b, border[(i + 1) % 24].a);
        EXPECT_EQ(pObject->vecVertices[border[i].a].ptPosition.z, 0);
    }
}

TEST(MeshUpkeep, APlacementIsBakedIntoTheMesh)
{
    Geometry document(nullptr);
    document.parameters.documentMatrix.Translate(0, 0, 5);
    const auto pObject = MakeObject(Fixtures::Box({0, 0, 0}, {1, 2, 3}), &document);
    pObject->parameters.matrix.RotateX(30);
    Math::Matrix m;
    m.Translate(10, 0, 0);
    pObject->TransformMesh(m);
    EXPECT_EQ(pObject->boundBox.ptMax, Math::Point(11, 2, 3));
    Math::Matrix expected;
    expected.Translate(0, 0, -5);
    EXPECT_EQ(pObject->parameters.matrix, expected);
    EXPECT_FLOAT_EQ(pObject->GetFaceArea(0), 1);
}

TEST(MeshUpkeep, TheTeethOfAJawMoveOnceWithItsMeshes)
{
    Geometry document(nullptr);
    for (int code : {0x10000, 0x10700, 0x12900, 0}) {
        const auto pObject = MakeObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}));
        pObject->typeCode = code;
        document.AddObject(pObject);
    }
    for (uint32_t nTooth : {3, 20}) {
        auto pBracket = std::make_shared<Brackets::ToothBracket>();
        pBracket->data.referencePoints[0].ptPosition = {1, 0, 0};
        pBracket->data.referencePoints[1].ptPosition = {2, 0, 0};
        pBracket->data.referencePointsValid = true;
        document.GetBrackets().mapBrackets[nTooth] = pBracket;
    }
    Math::Matrix m;
    m.Translate(0, 0, 7);
    document.TransformMeshes(m, false, true, nullptr);
    EXPECT_EQ(document.GetBrackets().mapBrackets[20]->GetBracketPoint(2), Math::Point()) << "never picked";
    EXPECT_EQ(document.GetBrackets().mapBrackets[20]->GetReferencePoint(0), Math::Point(1, 0, 7));
    EXPECT_EQ(document.GetBrackets().mapBrackets[3]->GetReferencePoint(0), Math::Point(1, 0, 0));
    EXPECT_EQ(document.GetGeometryObjectOfType(0x10700)->boundBox.ptMax, Math::Point(1, 1, 8));
    EXPECT_EQ(document.GetGeometryObjectOfType(0)->boundBox.ptMax, Math::Point(1, 1, 1));
}

} // namespace Kiru::Geometry
