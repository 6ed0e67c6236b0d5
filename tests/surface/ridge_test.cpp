/*
 * Builds a toothless upper jaw from a height formula and checks which kind of Rise FindRises gives
 * to samples of its surface. The first run has no teeth marked; it is probed at named places
 * beside the right-hand ridge, and under a loose triangle that must count as covered. The second
 * run uses the same samples but marks those at the front as teeth, and looks at where the ridge
 * begins behind them.
 */
#include "kiru/surface/ridge.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry
{
namespace
{

/// Of a ridge, from the middle of the jaw.
constexpr float Aside = 18;

/// An upper jaw, seen from below: on each side of the palate a ridge without teeth, and cheek that comes up
/// behind it.
float GetHeight(float xOfJaw, float y)
{
    // From here on x is measured from the crest: 0 on it, -18 in the middle of the jaw, above 0
    // towards the cheek. The absolute value mirrors the two sides.
    const float x = std::abs(xOfJaw) - Aside;
    const auto getHill = [](float fAway, float fHeight, float fWidth) {
        return fHeight * std::exp(-fAway * fAway / (fWidth * fWidth));
    };
    const float fPost = std::hypot(x, y - 10) < 2.2f ? 9.0f : 0.0f;
    // The cheek starts 12 outside the crest and climbs by 1.5 per unit. At 17 it is 7.5 high,
    // nearly as much as the ridge with its 8, so height alone does not tell them apart.
    return getHill(x, 8, 5) + fPost + std::max(0.0f, x - 12) * 1.5f;
}

TEST(Ridge, FallsOffToTheInsideOrAllAround)
{
    constexpr float Step = 0.4f, Width = 2 * Aside, Length = 20;
    const auto nColumns = static_cast<int>(2 * Width / Step), nRows = static_cast<int>(2 * Length / Step);
    Fixtures::Surface scan;
    for (int j = 0; j <= nRows; ++j) {
        for (int i = 0; i <= nColumns; ++i) {
            const float x = -Width + Step * static_cast<float>(i), y = -Length + Step * static_cast<float>(j);
            // The height is negated so that the ridge hangs down; the direction {0, 0, 1} given to
            // FindRises points the opposite way.
            scan.points.emplace_back(x, y, -GetHeight(x, y));
            const int n = j * (nColumns + 1) + i;
            // Leaving out these faces puts a border 1 beside the crest, for the case at y = -17.
            // The points are added all the same, so that n stays valid for the whole grid.
            const bool bBeyondBorder = std::abs(x) > Aside + 1 && y < -15;
            if (i < nColumns && j < nRows && !bBeyondBorder)
                scan.faces.insert(scan.faces.end(),
                                  {{n, n + 1, n + nColumns + 2}, {n, n + nColumns + 2, n + nColumns + 1}});
        }
    }
    // As a cell in the base has it.
    constexpr float Below = 6;
    const auto nFirst = static_cast<int>(scan.points.size());
    scan.points.insert(scan.points.end(), {{-16, 4, Below}, {-10, 4, Below}, {-10, 9, Below}});
    scan.faces.push_back({nFirst, nFirst + 1, nFirst + 2});
    const GeometryObjectRef pScan = MakeObject(scan);
    const SurfaceSamples samples = TakeSurfaceSamples(pScan->vecVertices, pScan->vecFaces);
    const std::vector<Rise> rises =
        FindRises(samples, {0, 0, 1}, std::vector<uint8_t>(samples.places.size()));
    struct Case {
        const char* title;
        Math::Point place;
        Rise rise;
    };
    for (const auto& [title, place, rise] : {Case{"crest", {0, -5, 0}, Rise::Ridge},
                                             {"crest at the border", {0, -17, 0}, Rise::Ridge},
                                             {"its flank", {6, -5, 0}, Rise::None},
                                             {"palate", {-14, -5, 0}, Rise::None},
                                             {"cheek", {17, -5, 0}, Rise::None},
                                             {"post", {0, 10, 0}, Rise::Post},
                                             {"edge of the post", {1.5f, 11, 0}, Rise::Post}}) {
        // Places are relative to the crest of the right-hand ridge, hence the shift by Aside.
        // Their z is not used.
        const auto nearest = std::ranges::min_element(samples.places, {}, [&](const Math::Point& p) {
            return std::hypot(p.x - Aside - place.x, p.y - place.y);
        });
        EXPECT_EQ(rises[nearest - samples.places.begin()], rise) << title;
    }

    // The sheet itself lies at z = 0 or lower, so samples from 5 upwards belong to the loose
    // triangle.
    for (size_t i = 0; i < rises.size(); ++i)
        EXPECT_TRUE(rises[i] == Rise::Covered || samples.places[i].z < Below - 1);

    // With teeth up to here, the first 12 mm behind them don't count. What is left is short, but no fold.
    constexpr float LastTooth = -14, BehindTeeth = 12;
    std::vector<uint8_t> onTeeth;
    for (const Math::Point& p : samples.places)
        onTeeth.push_back(p.y < LastTooth);
    const std::vector<Rise> behind = FindRises(samples, {0, 0, 1}, onTeeth);
    // Starting from the far end makes the check fail if no ridge is found at all: 20 is nowhere
    // near the expected -14 + 12 = -2.
    float yFirst = Length;
    for (size_t i = 0; i < behind.size(); ++i)
        yFirst = behind[i] == Rise::Ridge ? std::min(yFirst, samples.places[i].y) : yFirst;
    EXPECT_NEAR(yFirst, LastTooth + BehindTeeth, 1);
}

} // namespace
} // namespace Kiru::Geometry
