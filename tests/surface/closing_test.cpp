/*
 * Adds a flat post to one jaw, over or under the last tooth of the other, and expects FindObstacle
 * to report it just when it reaches past that tooth's tip. The tips are found beforehand on the
 * bare jaws, so the post isn't among them. Model joins surface, post and tips and raises them
 * together, which lets the same cases run in the bite and with the jaws 15 apart.
 */
#include "kiru/surface/closing.h"
#include "kiru/surface/crowns.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/fixtures/teeth.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <optional>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{
namespace
{

/// In the bite or above it, with what stands beside its teeth.
struct Model {
    Model(Fixtures::Surface surface, std::vector<Cusp> cusps, const std::optional<Math::Point>& post,
          float fUp)
        : tips(std::move(cusps))
    {
        // As wide as gum behind a last tooth.
        constexpr float Half = 2.5f;
        // Index of the first corner of the post, so it is taken before the corners are added. They
        // go round the square, and both triangles share the diagonal from n to n + 2.
        const int n = static_cast<int>(surface.points.size());
        if (post) {
            for (const auto& [x, y] : {std::pair(-Half, -Half), {-Half, Half}, {Half, Half}, {Half, -Half}})
                surface.points.push_back(*post + Math::Vector(x, y, 0));
            surface.faces.insert(surface.faces.end(), {{n, n + 1, n + 2}, {n, n + 2, n + 3}});
        }
        mesh = Fixtures::ToArrays(surface);
        for (Vertex& vertex : mesh.vertices)
            vertex.ptPosition.z += fUp;
        // The tips are places of their own and have to rise with the mesh.
        for (Cusp& tip : tips)
            tip.place.z += fUp;
    }
    ClosingModel Get() const { return {mesh.vertices, mesh.faces, tips}; }

    std::vector<Cusp> tips;
    MeshArrays mesh;
};

std::vector<Cusp> FindTips(const Fixtures::Surface& surface, bool bUpper)
{
    const MeshArrays mesh = Fixtures::ToArrays(surface);
    return FindTipsOfTeeth(mesh.vertices, mesh.faces, FindRelief(mesh.vertices, mesh.faces),
                           {0, 0, bUpper ? 1.0f : -1.0f});
}

TEST(Closing, OnlyWhatKeepsTheTeethApartIsFound)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    const std::vector<Cusp> upper = FindTips(teeth.upper.surface, true),
                            lower = FindTips(teeth.lower.surface, false);
    // The last tip is dereferenced below, which needs at least one in each jaw.
    ASSERT_FALSE(upper.empty());
    ASSERT_FALSE(lower.empty());
    const auto getLast = [](const std::vector<Cusp>& tips) {
        return std::ranges::max_element(tips, {}, [](const Cusp& cusp) { return cusp.place.y; })->place;
    };
    for (const float fApart : {0.0f, 15.0f}) {
        for (const bool bUpper : {false, true}) {
            std::vector<float> apart;
            for (const float fHeight : {-2.0f, 5.0f, 8.0f}) {
                // It meets the last tooth of the other jaw.
                const Math::Point post =
                    getLast(bUpper ? lower : upper) + Math::Vector(0, 0, bUpper ? -fHeight : fHeight);
                // The post is placed as in the bite and rises with its jaw. At height -2 it stops
                // 2 short of the tip and is no obstacle; at 5 and 8 it reaches past it.
                const Model above(teeth.upper.surface, upper, bUpper ? std::optional(post) : std::nullopt,
                                  fApart),
                    below(teeth.lower.surface, lower, bUpper ? std::nullopt : std::optional(post), 0);
                const auto obstacle = FindObstacle(above.Get(), below.Get());
                ASSERT_EQ(obstacle.has_value(), fHeight > 0) << fApart << " " << bUpper << " " << fHeight;
                if (obstacle) {
                    apart.push_back(obstacle->fApart);
                    EXPECT_EQ(obstacle->bUpper, bUpper);
                }
            }
            // The assertion above leaves exactly two values here, for 5 and 8. A post 3 longer
            // must hold the jaws 3 further apart.
            EXPECT_NEAR(apart[1] - apart[0], 3, 0.01);
        }
    }
}

} // namespace
} // namespace Kiru::Geometry
