/*
 * Checks how scan bodies are told from other things that stand out of a scan, and what that means
 * for closing the jaws. Add puts simple posts into a surface. The first test asks FindScanBody
 * about single posts of different shape. The second sets posts into a lower jaw so that they reach
 * up past the upper teeth, and expects bodies to be ignored by the height and obstacle searches
 * while a cheek still counts.
 */
#include "kiru/surface/closing.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/scanbody.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/fixtures/teeth.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <numbers>

namespace Kiru::Geometry
{
namespace
{

constexpr Math::Vector Down(0, 0, -1);

/// Its upper end is level, or as it leans.
struct Post {
    float fHalfWidth, fHalfDepth;
    /// Of its lower end.
    float fWider;
    float fLean;
    int nSides;
};

// Vertex n is the middle of the upper end; then each side adds an upper and a lower point. So a is
// an upper point, a + 1 the one below it, and b the next upper one, wrapping around at the last
// side. The foot stays open.
void Add(Fixtures::Surface& surface, const Post& post, const Math::Point& foot, float fHeight)
{
    Math::Matrix place;
    place.Translate(foot.x, foot.y, foot.z);
    place.RotateX(post.fLean);
    const int n = static_cast<int>(surface.points.size());
    surface.points.push_back(Math::Point(0, 0, fHeight) * place);
    for (int i = 0; i < post.nSides; ++i) {
        const float fAngle = 2 * std::numbers::pi_v<float> * static_cast<float>(i) / post.nSides;
        const float x = post.fHalfWidth * std::cos(fAngle), y = post.fHalfDepth * std::sin(fAngle);
        surface.points.push_back(Math::Point(x, y, fHeight) * place);
        // The factor applies to the lower end alone: the pad of gum widens from 2 above to 6 at
        // its foot.
        surface.points.push_back(Math::Point(post.fWider * x, post.fWider * y, 0) * place);
        const int a = n + 1 + 2 * i, b = n + 1 + 2 * ((i + 1) % post.nSides);
        surface.faces.insert(surface.faces.end(), {{n, b, a}, {a, b, b + 1}, {a, b + 1, a + 1}});
    }
}

TEST(ScanBody, IsRoundAndStraight)
{
    // Each of the rejected shapes differs in one respect: the fold is not round, the pad is not
    // straight, and the finger is too thick.
    const struct {
        const char* name;
        Post post;
        bool bIsOne;
    } cases[] = {
        {"upright", {2.1f, 2.1f, 1, 0, 32}, true},
        {"on an implant that leans", {2.1f, 2.1f, 1, 25, 32}, true},
        {"with edges", {2.5f, 2.5f, 1, 0, 4}, true},
        {"a fold of cheek", {5, 1.5f, 1, 0, 32}, false},
        {"a pad of gum", {2, 2, 3, 0, 32}, false},
        {"a finger", {7, 7, 1, 0, 32}, false},
    };
    for (const auto& [name, post, bIsOne] : cases) {
        Fixtures::Surface surface;
        Add(surface, post, {20, 10, 0}, 9);
        const MeshArrays mesh = Fixtures::ToArrays(surface);
        // On a leaning post the highest point lies on the rim of the upper end, not in its middle,
        // so the search has to cope with a start off the axis.
        const Math::Point top =
            *std::ranges::max_element(surface.points, {}, [](const Math::Point& p) { return p.z; });
        EXPECT_EQ(FindScanBody(mesh.vertices, mesh.faces, top, Down).has_value(), bIsOne) << name;
    }
}

TEST(ScanBody, WhatElseStandsOutIsStillFound)
{
    constexpr Post Body{2.1f, 2.1f, 1, 10, 32}, Cheek{5, 1, 1, 0, 32};
    const Fixtures::Surface lower = Fixtures::GeneratedTeeth().lower.surface,
                            upper = Fixtures::GeneratedTeeth().upper.surface;
    const auto findTips = [](const MeshArrays& mesh, const Math::Vector& toRoots) {
        return FindTipsOfTeeth(mesh.vertices, mesh.faces, FindRelief(mesh.vertices, mesh.faces), toRoots);
    };
    const MeshArrays teeth = Fixtures::ToArrays(lower), above = Fixtures::ToArrays(upper);
    // The roots of the upper teeth point up, hence the opposite direction for them.
    const std::vector<Cusp> tips = findTips(teeth, Down), tipsAbove = findTips(above, -Down);
    const Math::Point last =
        std::ranges::max_element(tipsAbove, {}, [](const Cusp& cusp) { return cusp.place.y; })->place;
    // The foot is 5 below the upper cusp with the largest y, so the post of 17 ends about 12 above
    // that cusp. The second post stands mirrored on the other side and ends about 8 above it.
    const Math::Point foot = last - Math::Vector(0, 0, 5), beside(-foot.x, foot.y, foot.z);
    for (const bool bCheek : {false, true}) {
        Fixtures::Surface surface = lower;
        Add(surface, Body, foot, 17);
        Add(surface, bCheek ? Cheek : Body, beside, 13);
        const MeshArrays mesh = Fixtures::ToArrays(surface);
        const float fHeight = GetHeightBesideScanBodies(mesh.vertices, mesh.faces, Down, last.z + 2);
        // With the cheek its own top is the answer, last.z + 8. With two bodies both are passed
        // over, and the height falls to that of what is left, 2.5 below the cusp.
        EXPECT_NEAR(fHeight, bCheek ? beside.z + 13 : last.z - 2.5f, 0.5f);
        // The lower tips come from the jaw without posts, while the mesh contains them.
        const auto obstacle =
            FindObstacle({above.vertices, above.faces, tipsAbove}, {mesh.vertices, mesh.faces, tips});
        EXPECT_EQ(obstacle.has_value(), bCheek);
    }
}

} // namespace
} // namespace Kiru::Geometry
