#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <limits>
#include <numbers>

using namespace Kiru;

namespace
{

Geometry::GeometryObjectRef MakeTube(const std::vector<Math::Point>& points, float fRadius)
{
    auto pTube = Utils::MakeRef<Geometry::GeometryObject>(nullptr, true);
    pTube->parameters.specialPoints = points;
    pTube->parameters.specialPointSize = fRadius;
    pTube->CreateTube();
    return pTube;
}

} // namespace

TEST(Tube, IsASolidAlongItsPoints)
{
    const struct {
        const char* what;
        std::vector<Math::Point> points;
        float fRadius;
        uint32_t nRings;
        float fLength;
    } cases[] = {
        {"straight", {{0, 0, 0}, {3, 0, 0}}, 1.5f, 2, 3},
        {"shorter than its radius", {{0, 0, 0}, {1, 0, 0}}, 1.5f, 2, 1},
        {"straight down", {{1, 1, 9}, {1, 1, -1}}, 1, 10, 10},
        {"straight over three points", {{0, 0, 0}, {0, 4, 0}, {0, 9, 0}}, 1, 9, 9},
        {"a point picked twice", {{0, 0, 0}, {0, 0, 0}, {8, 0, 0}, {8, 0, 0}}, 1, 8, 8},
        {"bent", {{0, 0, 0}, {10, 0, 0}, {10, 10, 0}, {10, 10, 10}}, 0.5f, 60, 31},
    };
    for (const auto& c : cases) {
        const auto pTube = MakeTube(c.points, c.fRadius);
        EXPECT_EQ(pTube->GetVertexCount(), 18 * c.nRings + 2) << c.what;
        const Fixtures::SurfaceFacts facts = Fixtures::Examine(GetSurface(*pTube));
        EXPECT_EQ(facts.nFaces, static_cast<int>(36 * c.nRings)) << c.what;
        EXPECT_TRUE(facts.IsSolid()) << c.what << ": " << facts;
        // A little less than a cylinder, for its eighteen flat sides.
        const double fVolume = std::numbers::pi * c.fRadius * c.fRadius * c.fLength;
        EXPECT_NEAR(-facts.fVolume / fVolume, 0.98, 0.04) << c.what;
    }
}

TEST(Tube, HasNoMeshWithoutALengthAndARadius)
{
    const std::vector<Math::Point> line = {{0, 0, 0}, {10, 0, 0}};
    EXPECT_EQ(MakeTube({}, 1)->GetFaceCount(), 0u);
    EXPECT_EQ(MakeTube({{1, 2, 3}}, 1)->GetVertexCount(), 0u);
    EXPECT_EQ(MakeTube({{1, 2, 3}, {1, 2, 3}}, 1)->GetFaceCount(), 0u);
    for (const float fRadius : {0.0f, -1.0f, 1e-30f, std::numeric_limits<float>::quiet_NaN()})
        EXPECT_EQ(MakeTube(line, fRadius)->GetFaceCount(), 0u) << fRadius;

    const auto pScan = MakeObject(Fixtures::OpenCone());
    const uint32_t nFaces = pScan->GetFaceCount();
    pScan->parameters.specialPoints = line;
    pScan->CreateTube();
    EXPECT_EQ(pScan->GetFaceCount(), nFaces);
}

TEST(Tube, FollowsUndo)
{
    History::HistoryStack& history = *History::HistoryStack::Instance();
    history.Clear();
    const auto pTube = MakeTube({{0, 0, 0}, {10, 0, 0}}, 1);
    pTube->RecordState(nullptr);
    pTube->parameters.specialPoints.push_back({10, 20, 0});
    pTube->CreateTube();
    EXPECT_GT(pTube->boundBox.ptMax.y, 15);
    history.Undo();
    EXPECT_LT(pTube->boundBox.ptMax.y, 2);
    history.Redo();
    EXPECT_GT(pTube->boundBox.ptMax.y, 15);
    history.Clear();
}
