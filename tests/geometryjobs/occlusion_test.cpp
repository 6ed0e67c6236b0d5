/*
 * Checks the occlusion job on two balls and the distance search on random points. The job runs on
 * the fixture's document and leaves its results in the alpha of the vertex colours, where
 * GetDistance reads them. The search is compared with a plain loop over the pairs of vertices. In
 * both cases the reach is 1.5, and NoOcclusion is the result where nothing counts within it.
 */
#include "kiru/geometry/occlusiondistances.h"
#include "kiru/geometryjob/occlusionjob.h"
#include "tests/geometryjobs/jobfixture.h"

#include <algorithm>
#include <random>

namespace Kiru::Geometry
{
namespace
{

/// Two balls, one above the other, that come as near as their poles.
struct OcclusionTest : JobTest {
    GeometryObject* pAbove = AddObject(Fixtures::Sphere({0, 0, 5}, 5, 5000), Upper);
    GeometryObject* pBelow = AddObject(Fixtures::Sphere({0, 0, -5}, 5, 5000), Lower);

    // Looks the vertex up by its own z, before the object's matrix, so a pole keeps its z (0 or
    // -10 here) wherever the object stands. The z must be that of an existing vertex.
    static float GetDistance(const GeometryObject& object, float z)
    {
        const auto found =
            std::find_if(object.vecVertices.begin(), object.vecVertices.end(),
                         [&](auto& vertex) { return std::abs(vertex.ptPosition.z - z) < 1e-4f; });
        return found->colour.a;
    }
};

TEST_F(OcclusionTest, MeasuresWhereTheObjectsStand)
{
    // 0.5 and 1.4 lie within the reach and 1.6 beyond it. The last pass also shows that a new run
    // replaces the distances of the run before.
    for (const float gap : {0.5f, 1.4f, 1.6f}) {
        pAbove->parameters.matrix.SetIdentity();
        pAbove->parameters.matrix.Translate(20, 0, gap);
        pBelow->parameters.matrix.SetIdentity();
        // Both balls shift by 20 in x, so the gap alone separates their poles.
        pBelow->parameters.matrix.Translate(20, 0, 0);
        OcclusionJob(&document).Run(&progress, L"");
        EXPECT_NEAR(GetDistance(*pAbove, 0), gap < 1.5f ? gap : NoOcclusion, 1e-4f);
        EXPECT_NEAR(GetDistance(*pBelow, 0), gap < 1.5f ? gap : NoOcclusion, 1e-4f);
        EXPECT_EQ(GetDistance(*pBelow, -10), NoOcclusion);
    }
    // The job leaves no undo step behind.
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
}

TEST_F(OcclusionTest, IsNegativeWhereObjectsPenetrateEachOther)
{
    pAbove->parameters.matrix.Translate(0, 0, -0.3f);
    OcclusionJob(&document).Run(nullptr, L"");
    // The upper pole is 0.3 inside the lower ball. A range is checked because a vertex farther off
    // than the opposite pole may give a lower value.
    EXPECT_LE(GetDistance(*pAbove, 0), -0.3f);
    EXPECT_GT(GetDistance(*pAbove, 0), -0.5f);

    document.RemoveObject(pBelow);
    OcclusionJob(&document).Run(nullptr, L"");
    EXPECT_EQ(GetDistance(*pAbove, 0), NoOcclusion);
}

TEST(OcclusionDistances, MissNoVertexWithinReach)
{
    // The fixed seed makes a failure repeatable. With 400 points in a cube of side 8, about 11
    // points of each other model lie within 1.5 of a vertex well inside it.
    std::mt19937 random(7);
    std::uniform_real_distribution<float> place(-4, 4);
    std::vector<OcclusionModel> models(3);
    for (OcclusionModel& model : models) {
        for (int i = 0; i < 400; ++i) {
            model.points.emplace_back(place(random), place(random), place(random));
            model.normals.emplace_back(place(random), place(random), place(random));
            model.normals.back().Normalize();
        }
    }
    // Three special cases: points of two models that coincide, a point very far from the rest, and
    // a coordinate that isn't a number.
    models[0].points[0] = models[1].points[0];
    models[1].points[1] = {1e7f, 0, -1e7f};
    models[2].points[2].x = std::numeric_limits<float>::quiet_NaN();

    const auto distances = FindOcclusionDistances(models);
    for (size_t m = 0; m < models.size(); ++m) {
        for (size_t v = 0; v < models[m].points.size(); ++v) {
            float smallest = NoOcclusion;
            for (size_t other = 0; other < models.size(); ++other) {
                for (size_t w = 0; other != m && w < models[other].points.size(); ++w) {
                    Math::Vector way = models[other].points[w] - models[m].points[v];
                    // The length has to be taken before Normalize changes the vector.
                    const auto length = static_cast<float>(way.Length());
                    way.Normalize();
                    // Both directions have unit length, so 0.7 is a cosine, an angle of about 46
                    // degrees.
                    const bool bOwn = way.Dot(models[m].normals[v]) > 0.7f;
                    const bool bOther = -way.Dot(models[other].normals[w]) > 0.7f;
                    // A pair counts when both normals pass the angle test or both fail it, and
                    // passing gives the negative sign. The minimum is of signed values, so -0.9
                    // wins over 0.4. A NaN length fails the comparison, which leaves that point
                    // out.
                    if (length < 1.5f && bOwn == bOther)
                        smallest = std::min(smallest, bOwn ? -length : length);
                }
            }
            ASSERT_NEAR(distances[m][v], smallest, 1e-5f) << m << ' ' << v;
        }
    }
}

} // namespace
} // namespace Kiru::Geometry
