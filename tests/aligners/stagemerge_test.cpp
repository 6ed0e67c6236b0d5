#include "kiru/aligners/models/lowgum.h"
#include "kiru/aligners/models/stagemerge.h"
#include "kiru/surface/solidcells.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

using namespace Kiru;
using namespace Kiru::Aligners;
using Geometry::SolidCells;

namespace
{

StagePart Ball(const Math::Point& centre, float fRadius, const Math::Point& moved = {})
{
    StagePart part;
    part.pMesh = MakeObject(Fixtures::Sphere(centre, fRadius, static_cast<int>(fRadius * fRadius * 800)));
    part.place.Translate(moved.x, moved.y, moved.z);
    return part;
}

/// With what is known of its parts, only those faces are joined that come near another part: the same model
/// comes of it.
TEST(StageMerge, WhatPartsHaveApartStaysAsItIs)
{
    StageRecipe recipe;
    recipe.teeth = {Ball({0, 0, 0}, 4, {0, 0, -1}), Ball({7, 0, 0}, 4), Ball({14, 0, 0}, 4, {0.5f, 1, 0})};
    recipe.recesses = {Ball({7, -4, -1}, 1)};
    recipe.gingiva = {Ball({7, 0, 9}, 9)};
    // Takes the ends of the teeth.
    recipe.cut.emplace().SetFromPointAndNormal({0, 0, 2.5f}, {0, 0, 1});
    const auto merge = [&recipe](bool bKnown) {
        for (auto* pParts : {&recipe.teeth, &recipe.recesses, &recipe.gingiva}) {
            for (StagePart& part : *pParts) {
                const Geometry::GeometryObject& mesh = *part.pMesh;
                part.pCells =
                    bKnown ? std::make_shared<SolidCells>(mesh.vecVertices, mesh.vecFaces) : nullptr;
            }
        }
        QString failure;
        const Geometry::GeometryObjectRef pModel = MergeStage(recipe, failure);
        EXPECT_EQ(failure, "");
        return pModel ? Examine(GetSurface(*pModel)) : Fixtures::SurfaceFacts();
    };
    for (const bool bHiddenTooth : {false, true}) {
        if (bHiddenTooth)
            recipe.teeth.push_back(Ball({7, 0, 9}, 1));
        const Fixtures::SurfaceFacts expected = merge(false), facts = merge(true);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        EXPECT_EQ(facts.nFaces, expected.nFaces);
        EXPECT_EQ(facts.nParts, expected.nParts);
        EXPECT_NEAR(facts.fVolume, expected.fVolume, 0.001);
    }
}

TEST(LowGum, WhatRisesBehindTheTeethUpToTheWallIsPressedFlatAndAllElseStays)
{
    // Its tip is 4 mm high, that of the gum 12.
    const std::vector<StagePart> teeth{Ball({0, 0, 0}, 4)};
    const StagePart gum = Ball({0, 0, 0}, 9, {0, 12, 3});
    for (const bool bWall : {false, true}) {
        for (Geometry::Face& face : gum.pMesh->vecFaces) {
            const bool bBehind = bWall && gum.pMesh->vecVertices[face.nVertices[0]].ptPosition.y > 3;
            face.nFlags = bBehind ? 0 : Geometry::FaceInVertexNormals;
        }
        const Geometry::GeometryObjectRef pLowered = LowerGum(gum, teeth, {0, 0, -1});
        EXPECT_TRUE(Examine(GetSurface(*pLowered)).IsSolid());
        ASSERT_EQ(pLowered->vecVertices.size(), gum.pMesh->vecVertices.size());
        for (size_t v = 0; v < pLowered->vecVertices.size(); ++v) {
            const Math::Point &before = gum.pMesh->vecVertices[v].ptPosition,
                              &after = pLowered->vecVertices[v].ptPosition;
            EXPECT_TRUE(before == after || (bWall && before.z + 3 > 6 && after.z + 3 < 9));
            EXPECT_TRUE(!bWall || after.z + 3 < 9);
        }
    }
}

TEST(SolidCells, TellOfPlacesBesideTheSurface)
{
    const Geometry::GeometryObjectRef pBall = Ball({1, 2, 3}, 4).pMesh;
    const SolidCells cells(pBall->vecVertices, pBall->vecFaces);
    for (float f = 0; f < 8; f += 0.05f) {
        const uint8_t nFound = cells.Find({1 + f, 2, 3});
        if (std::abs(f - 4) < SolidCells::Size) {
            EXPECT_EQ(nFound, SolidCells::Uncertain) << f;
        } else if (std::abs(f - 4) > 3 * SolidCells::Size) {
            EXPECT_EQ(nFound, f < 4) << f;
        }
    }
}

TEST(SolidCells, AreUncertainAllOverLongAndNarrowFaces)
{
    constexpr int Steps = 200;
    const std::vector<Geometry::Vertex> vertices{Geometry::Vertex({0, 0, 0}), Geometry::Vertex({20, 9, 5}),
                                                 Geometry::Vertex({20.3f, 9.2f, 4.9f}),
                                                 Geometry::Vertex({3, 8, 1})};
    std::vector<Geometry::Face> faces(4);
    faces[0].nVertices = {0, 1, 2};
    faces[1].nVertices = {1, 0, 3};
    faces[2].nVertices = {2, 1, 3};
    faces[3].nVertices = {0, 2, 3};
    const SolidCells cells(vertices, faces);
    int nCertain = 0;
    for (const Geometry::Face& face : faces) {
        const auto& [a, b, c] = face.nVertices;
        const Math::Point& p = vertices[a].ptPosition;
        const Math::Vector toB = vertices[b].ptPosition - p, toC = vertices[c].ptPosition - p;
        for (int i = 0; i <= Steps; ++i) {
            for (int j = 0; i + j <= Steps; ++j)
                nCertain += cells.Find(p + toB * (float(i) / Steps) + toC * (float(j) / Steps)) !=
                            SolidCells::Uncertain;
        }
    }
    EXPECT_EQ(nCertain, 0);
}

} // namespace
