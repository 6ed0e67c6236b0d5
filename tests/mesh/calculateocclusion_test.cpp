/*
 * Checks the gap that CalculateOcclusionOnGroup returns between upper and lower meshes and the
 * colours it leaves on their vertices. The parameterised tests run on flat squares, whose gaps are
 * plain differences in z, with and without an OpenGL canvas. The last test compares the two ways
 * of making height maps directly, on jaws, and checks that drawing leaves the caller's OpenGL
 * state alone.
 */
#include "kiru/mesh/calculateocclusion.h"
#include "kiru/mesh/heightmaps.h"
#include "tests/support/fixtures/surfaces.h"
#include "tests/support/glcanvas.h"

#include <GL/gl.h>
#include <gtest/gtest.h>

#include <memory>

namespace Kiru::Mesh
{

namespace
{

Mesh MakeSquare(float low, float high, float z)
{
    return Fixtures::ToMesh(
        {{{low, low, z}, {high, low, z}, {high, high, z}, {low, high, z}}, {{0, 1, 2}, {0, 2, 3}}});
}

/// Runs once on the graphics card, once without one.
class CalculateOcclusion : public testing::TestWithParam<bool>
{
protected:
    CalculateOcclusion()
    {
        if (GetParam())
            canvas = std::make_unique<GLCanvas>();
    }

    // Stays empty in the run without OpenGL. Otherwise it must live as long as the test, which
    // draws with its context.
    std::unique_ptr<GLCanvas> canvas;
};

INSTANTIATE_TEST_SUITE_P(, CalculateOcclusion, testing::Bool(),
                         [](const auto& run) { return run.param ? "WithOpenGL" : "WithoutOpenGL"; });

} // namespace

TEST_P(CalculateOcclusion, ColoursVerticesByTheirGap)
{
    // Makes sure that the run takes the way its name says; otherwise both runs could test the same
    // one.
    ASSERT_EQ(CanDrawHeightMaps(), GetParam());
    const struct {
        float fGap;
        int nRed, nGreen, nBlue;
    } cases[] = {{-0.1f, 0, 0, 255},    {0.0f, 32, 32, 32},   {0.1f, 32, 32, 32},   {0.25f, 233, 68, 9},
                 {0.5f, 247, 163, 0},   {0.75f, 255, 234, 0}, {0.9f, 255, 255, 73}, {1.0f, 255, 255, 178},
                 {1.5f, 255, 255, 255}, {50, 255, 255, 255}};
    for (const auto& c : cases) {
        // The upper square lies wholly within the lower one in x and y, so its corners all have a
        // surface below them. New meshes for each case keep colours from carrying over.
        Mesh upper = MakeSquare(0, 10, c.fGap);
        Mesh lower = MakeSquare(-5, 15, 0);
        EXPECT_FLOAT_EQ(CalculateOcclusionOnGroup({upper}, {lower}), c.fGap);
        Geometry::Colour expected;
        expected.SetRGB(c.nRed, c.nGreen, c.nBlue);
        for (int v = 0; v < 4; ++v) {
            EXPECT_EQ(upper.GetVertex(v).colour, expected) << c.fGap;
            // Its corners have nothing above them.
            EXPECT_EQ(lower.GetVertex(v).colour, Geometry::Colour()) << c.fGap;
        }
    }
}

TEST_P(CalculateOcclusion, TakesTheNearestSurfacesOfAGroup)
{
    Mesh high = MakeSquare(-10, 10, 5);
    Mesh low = MakeSquare(-10, 10, 3);
    Mesh jaw = MakeSquare(-5, 5, 1);
    Mesh floor = MakeSquare(-20, 20, -1);
    // Far out, without a face: it has no place in the maps.
    jaw.AddVertex(1000, 0, 0);
    // The nearest pair is z = 3 above z = 1, a gap of 2; the outer pair, 5 above -1, would give 6.
    EXPECT_FLOAT_EQ(CalculateOcclusionOnGroup({high, low}, {floor, jaw}), 2);
    // Without a surface on both sides there is no gap to measure.
    EXPECT_FLOAT_EQ(CalculateOcclusionOnGroup({low}, {}), HeightMaps::Nothing);
    EXPECT_FLOAT_EQ(CalculateOcclusionOnGroup({}, {}), HeightMaps::Nothing);
}

TEST(HeightMaps, AreTheSameWithAndWithoutOpenGL)
{
    const GLCanvas canvas;
    HeightMapInput input;
    for (bool upper : {false, true}) {
        const Fixtures::Surface jaw = Fixtures::JawScan(20000, upper);
        for (const auto& face : jaw.faces) {
            for (int v : face)
                (upper ? input.vecUpper : input.vecLower).push_back(jaw.points[v]);
        }
    }
    input.vScale = {1 / 50.0f, 1 / 50.0f, 1 / 50.0f};
    // Neither setting is the default of OpenGL, so the checks at the end notice if drawing resets
    // the state instead of restoring it.
    glDepthFunc(GL_LEQUAL);
    glEnable(GL_CULL_FACE);

    HeightMaps drawn;
    HeightMaps computed;
    ASSERT_TRUE(DrawHeightMaps(input, drawn));
    ComputeHeightMaps(input, computed);
    for (auto map : {&HeightMaps::vecUpper, &HeightMaps::vecLower}) {
        int covered = 0;
        int different = 0;
        // Reads both maps at the same index, so they must have the same size.
        for (size_t i = 0; i < (drawn.*map).size(); ++i) {
            covered += std::abs((computed.*map)[i]) < HeightMaps::Nothing;
            different += std::abs((drawn.*map)[i] - (computed.*map)[i]) > 0.01f;
        }
        // Keeps the comparison from passing on nearly empty maps. Of the covered places, fewer
        // than one in a hundred may differ by more than 0.01.
        EXPECT_GT(covered, 50000);
        EXPECT_LT(different, covered / 100);
    }

    GLint depthFunction = 0;
    glGetIntegerv(GL_DEPTH_FUNC, &depthFunction);
    EXPECT_EQ(depthFunction, GL_LEQUAL);
    EXPECT_TRUE(glIsEnabled(GL_CULL_FACE));
    GLint viewport[4];
    glGetIntegerv(GL_VIEWPORT, viewport);
    EXPECT_EQ(viewport[2], canvas.width());
}

} // namespace Kiru::Mesh
