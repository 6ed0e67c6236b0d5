/*
 * Checks how the distances between objects are measured and how they become colours and
 * statistics. OcclusionJob leaves the distance of each vertex in the alpha of its colour;
 * StartOcclusionColorsUpdate then turns it into a colour, sets alpha to 1 and counts vertices and
 * areas. Distances can therefore only be read between these two calls. The search itself is
 * compared at the end with a plain one over all pairs of vertices.
 */
#include "kiru/geometryjob/occlusionjob.h"
#include "kiru/surface/occlusion/occlusiondistances.h"
#include "tests/geometryjob/jobfixture.h"

#include <algorithm>
#include <random>

namespace Kiru::Geometry
{
namespace
{

/// Two balls, one above the other, that come as near as their poles.
struct OcclusionTest : JobTest {
    // Both poles are at z 0 of the object's own coordinates, so the balls touch until a matrix
    // moves one of them.
    GeometryObject* pAbove = AddObject(Fixtures::Sphere({0, 0, 5}, 5, 5000), Upper);
    GeometryObject* pBelow = AddObject(Fixtures::Sphere({0, 0, -5}, 5, 5000), Lower);

    // The height is in the object's own coordinates, whatever its matrix, and must be that of an
    // existing vertex. The tests use the poles: 0 and 10 above, 0 and -10 below.
    static const Colour& GetColour(const GeometryObject& object, float z)
    {
        const auto found =
            std::find_if(object.vecVertices.begin(), object.vecVertices.end(),
                         [&](auto& vertex) { return std::abs(vertex.ptPosition.z - z) < 1e-4f; });
        return found->colour;
    }
    static float GetDistance(const GeometryObject& object, float z) { return GetColour(object, z).a; }
};

TEST_F(OcclusionTest, MeasuresWhereTheObjectsStand)
{
    // The reach is 1.5, so 1.4 is still measured and 1.6 is not. The balls themselves touch at 0
    // in each round; only the matrices make the gap.
    for (const float gap : {0.5f, 1.4f, 1.6f}) {
        pAbove->parameters.matrix.SetIdentity();
        pAbove->parameters.matrix.Translate(20, 0, gap);
        pBelow->parameters.matrix.SetIdentity();
        pBelow->parameters.matrix.Translate(20, 0, 0);
        OcclusionJob(&document).Run(&progress, L"");
        EXPECT_NEAR(GetDistance(*pAbove, 0), gap < 1.5f ? gap : NoOcclusion, 1e-4f);
        EXPECT_NEAR(GetDistance(*pBelow, 0), gap < 1.5f ? gap : NoOcclusion, 1e-4f);
        EXPECT_EQ(GetDistance(*pBelow, -10), NoOcclusion);
    }
    // Measuring is no change to the case that could be undone.
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
}

TEST_F(OcclusionTest, IsNegativeWhereObjectsPenetrateEachOther)
{
    pAbove->parameters.matrix.Translate(0, 0, -0.3f);
    OcclusionJob(&document).Run(nullptr, L"");
    // The lowest value wins, and vertices a little beside the other pole are farther away than the
    // pole itself. So the result may be somewhat below -0.3.
    EXPECT_LE(GetDistance(*pAbove, 0), -0.3f);
    EXPECT_GT(GetDistance(*pAbove, 0), -0.5f);

    document.RemoveObject(pBelow);
    // The old distance is still in the vertices and has to be overwritten, although there is
    // nothing left to measure against.
    OcclusionJob(&document).Run(nullptr, L"");
    EXPECT_EQ(GetDistance(*pAbove, 0), NoOcclusion);
}

TEST_F(OcclusionTest, ADistanceHasItsColourAndItsPlaceInTheStatistics)
{
    // A triangle of 2 mm² for each distance.
    GeometryObject* pPlate = AddObject({{{0, 0, 0}, {0, 2, 0}, {2, 0, 0}}, {{0, 1, 2}}}, Upper + 1);
    struct Case {
        float fDistance;
        Colour colour;
        int nPlace;
        // The bins are 0.01 wide and begin at -0.5, so 0.1 falls into 60 and 1.45 into 195, while
        // -0.2 and -0.1 end up one lower, in 29 and 39. Here -1 stands for no bin, as at both
        // ends, -0.5 and 1.5.
        int nHistogram;
    };
    const auto mix = [](float r, float g, float b) { return Colour(r / 255, g / 255, b / 255, 1); };
    // Blue fades from -0.2 to 0, and from 1.2 on all is white. Places in the record are 0 for
    // negative distances; the others fit steps of 0.2, so that 0.1 is in 1, 0.5 in 3 and 1.2 in 7.
    const Case cases[] = {
        {-0.6f, {0, 0, 1, 1}, 0, -1},
        {-0.5f, {0, 0, 1, 1}, 0, -1},
        {-0.2f, {0, 0, 1, 1}, 0, 29},
        {-0.1f, mix(0, 0, 153), 0, 39},
        {0, mix(0, 0, 51), 1, 50},
        {0.1f, mix(93.2f, 27.2f, 3.6f), 1, 60},
        {0.5f, mix(250.2f, 191.4f, 0), 3, 100},
        {1.19f, mix(255, 255, 239.6f), 6, 169},
        {1.2f, {}, 7, 170},
        {1.45f, {}, 8, 195},
        {1.5f, {}, 8, -1},
    };
    for (const Case& test : cases) {
        SCOPED_TRACE(test.fDistance);
        for (Vertex& vertex : pPlate->vecVertices)
            vertex.colour.a = test.fDistance;
        // Stands in for the job, which would overwrite the chosen distances. Only objects listed
        // here are coloured from their alpha.
        document.measuredObjects = {pPlate->typeCode};
        document.StartOcclusionColorsUpdate();

        const Colour& colour = pPlate->vecVertices[1].colour;
        EXPECT_NEAR(colour.r, test.colour.r, 1e-3);
        EXPECT_NEAR(colour.g, test.colour.g, 1e-3);
        EXPECT_NEAR(colour.b, test.colour.b, 1e-3);
        EXPECT_EQ(colour.a, 1);
        OcclusionRecord expected;
        // All three corners have the same distance, so the triangle goes undivided into one place,
        // with its whole area.
        expected.nVertices[test.nPlace] = 3;
        expected.fAreas[test.nPlace] = 2;
        EXPECT_EQ(pPlate->occlusionRecord.nVertices, expected.nVertices);
        EXPECT_EQ(pPlate->occlusionRecord.fAreas, expected.fAreas);
        OcclusionHistogram histogram{};
        if (test.nHistogram >= 0)
            histogram[test.nHistogram] = 3;
        // The whole histogram is compared, so the balls, which were not listed as measured, must
        // not be counted either.
        EXPECT_EQ(document.occlusionHistogram, histogram);
    }
}

TEST_F(OcclusionTest, WhatIsMeasuredIsColouredOnceAndAllElseIsWhite)
{
    GeometryObject* pComparison =
        AddObject(Fixtures::Box({50, 0, 0}, {51, 1, 1}), GeometryObjectTypes::GetFirstComparisonBegin());
    pAbove->parameters.matrix.Translate(0, 0, 0.1f);
    document.SetProgress(&progress);
    OcclusionJob(&document).Run(&progress, L"");
    document.StartOcclusionColorsUpdate();
    EXPECT_EQ(document.wsDescription, L"Calculating occlusion...");
    EXPECT_EQ(progress.GetValue(), 3);
    for (const GeometryObject* pObject : {pAbove, pBelow}) {
        EXPECT_TRUE(pObject->renderDirty);
        // At 0.1 blue is down to 3.6 of 255, far from the 1 it has in white.
        EXPECT_LT(GetColour(*pObject, 0).b, 0.1f);
        EXPECT_EQ(GetColour(*pObject, pObject == pAbove ? 10 : -10), Colour());
    }
    EXPECT_EQ(pComparison->vecVertices[0].colour, Colour());

    // Nothing was measured since.
    document.StartOcclusionColorsUpdate();
    EXPECT_EQ(GetColour(*pAbove, 0), Colour());
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
}

// The smallest distance becomes the offset and is taken off, which brings the jaws into contact.
// With a gap of 1.1 the poles are coloured as at 0; 0.02 is left as it is, and at 5 nothing is
// within reach.
TEST_F(OcclusionTest, JawsAreColouredAsIfTheyTouched)
{
    AddObject(Fixtures::Box({50, 0, 0}, {51, 1, 1}), GeometryObjectTypes::GetFirstComparisonBegin());
    document.bPreventInterference = true;
    for (const auto& [gap, offset] : {std::pair(1.1f, 1.1f), {0.02f, 0.0f}, {5.0f, 0.0f}}) {
        pAbove->parameters.matrix.SetIdentity();
        pAbove->parameters.matrix.Translate(0, 0, gap);
        OcclusionJob(&document).Run(nullptr, L"");
        document.StartOcclusionColorsUpdate();
        EXPECT_NEAR(document.fOcclusionOffset, offset, 1e-4f);
        EXPECT_EQ(GetColour(*pAbove, 0) == Colour(), gap == 5) << gap;
    }
    // They penetrate each other.
    pAbove->parameters.matrix.SetIdentity();
    pAbove->parameters.matrix.Translate(0, 0, -0.3f);
    OcclusionJob(&document).Run(nullptr, L"");
    document.StartOcclusionColorsUpdate();
    EXPECT_LE(document.fOcclusionOffset, -0.3f);
    // The first place holds negative distances. With an offset of at least the full depth taken
    // off, none may remain.
    EXPECT_EQ(pAbove->occlusionRecord.nVertices[0], 0u);
}

TEST(OcclusionDistances, MissNoVertexWithinReach)
{
    // A fixed seed, so that a failure can be repeated.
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
    // Cases that a search by regions could stumble over: two vertices in the same spot, whose
    // distance of 0 has no direction, one very far outside, and one that is not a number and so
    // can't be near anything.
    models[0].points[0] = models[1].points[0];
    models[1].points[1] = {1e7f, 0, -1e7f};
    models[2].points[2].x = std::numeric_limits<float>::quiet_NaN();

    const auto distances = FindOcclusionDistances(models);
    for (size_t m = 0; m < models.size(); ++m) {
        for (size_t v = 0; v < models[m].points.size(); ++v) {
            float smallest = NoOcclusion;
            for (size_t other = 0; other < models.size(); ++other) {
                // A model is never measured against itself.
                for (size_t w = 0; other != m && w < models[other].points.size(); ++w) {
                    Math::Vector way = models[other].points[w] - models[m].points[v];
                    const auto length = static_cast<float>(way.Length());
                    way.Normalize();
                    // The limit of 0.7 is an angle of about 45 degrees between the normal and the
                    // way to the other vertex. If both normals point towards each other's vertex,
                    // the length counts as negative; if neither does, as positive. A pair where
                    // only one does is left out.
                    const bool bOwn = way.Dot(models[m].normals[v]) > 0.7f;
                    const bool bOther = -way.Dot(models[other].normals[w]) > 0.7f;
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
