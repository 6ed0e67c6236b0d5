#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <set>

using namespace Kiru;

TEST(SegmentationTrial, GivesEachRegionItsColour)
{
    // Vertices lie 0.3 mm apart, the first two balls 0.9 mm, the third one 1.5 mm from them.
    const auto getColours = [](float fThreshold) {
        const auto pObject = MakeObject(Fixtures::Join(
            Fixtures::Join(Fixtures::Sphere({-3.9f, 0, 0}, 2, 1200), Fixtures::Sphere({1, 0, 0}, 2, 1200)),
            Fixtures::Sphere({6.5f, 0, 0}, 2, 1200)));
        pObject->SingleToothSegmentationTest(fThreshold);
        std::map<int, std::set<uint32_t>> colours;
        for (const Geometry::Vertex& vertex : pObject->vecVertices) {
            const float x = vertex.ptPosition.x;
            colours[x < -1.5f ? 0 : x < 3.8f ? 1 : 2].insert(vertex.colour.GetRGB());
        }
        return colours;
    };
    const std::set<uint32_t> white{0xFFFFFF};
    for (const auto& [nBall, colours] : getColours(-1))
        EXPECT_EQ(colours, white);
    auto colours = getColours(10);
    for (const auto& [nBall, found] : colours) {
        EXPECT_EQ(found.size(), 1u);
        EXPECT_NE(found, white);
    }
    EXPECT_EQ(colours[0], colours[1]);
    EXPECT_NE(colours[1], colours[2]);
    EXPECT_EQ(getColours(10), colours);
}

TEST(NeighbourhoodTrial, CutsOutWhatSurroundsTheBrackets)
{
    Geometry::Geometry document{nullptr};
    const auto pJaw = MakeObject(Fixtures::JawScan(20000, true), &document);
    pJaw->typeCode = 0;
    pJaw->parameters.matrix.Translate(0, 0, 3);
    document.AddObject(pJaw);
    const Math::Point centre = pJaw->vecVertices[pJaw->GetVertexCount() / 2].ptPosition;
    for (uint32_t nTooth : {0u, 15u}) {
        auto pBracket = document.GetBrackets().mapBrackets[nTooth] =
            std::make_shared<Brackets::ToothBracket>();
        for (auto& point : pBracket->data.toothMeasurementPoints)
            point.ptPosition = centre;
        pBracket->data.toothMeasurementPointsSet.fill(true);
        // A front tooth has its middle at the second point, a molar between the second and the third.
        pBracket->data.bracketPoints[1].ptPosition = centre;
        pBracket->data.bracketPoints[2].ptPosition = centre + Math::Vector(100, 0, 0);
    }
    pJaw->ExtractBracketNeighbourhoods();

    ASSERT_EQ(document.vObjects.size(), 17u);
    for (uint32_t n = 1; n <= 16; ++n) {
        const Geometry::GeometryObject* pPart = document.GetGeometryObjectOfType(256 * n);
        ASSERT_TRUE(pPart);
        EXPECT_EQ(pPart->parameters.name, std::to_wstring(n));
        EXPECT_EQ(pPart->parameters.matrix, pJaw->parameters.matrix);
        EXPECT_EQ(pPart->parameters.labelledPoints.size(), 1u);
        // The last one has no surface around it; the others follow the first.
        EXPECT_EQ(pPart->GetFaceCount() > 0, n < 16);
        for (const Geometry::Vertex& vertex : pPart->vecVertices)
            EXPECT_LT(vertex.ptPosition.Distance(centre), 14);
    }
    pJaw->ExtractNeighbourhood({0, 0, 0}, 1000, 5, L"all");
    EXPECT_EQ(document.GetGeometryObjectOfType(5)->GetFaceCount(), pJaw->GetFaceCount());
}
