/*
 * Checks that FillContour covers a closed contour with triangles, for small awkward shapes, a
 * large jaw-like outline and a contour it has to refuse. Contours run clockwise, and each point
 * carries a vertex number by which the triangles refer to it. ExpectFilled does not compare with
 * fixed triangles, since many fillings are valid; it checks orientation, total area and matching
 * edges instead.
 */
#include "kiru/math/contourfilling.h"

#include <gtest/gtest.h>

#include <cmath>
#include <map>
#include <numbers>
#include <random>

using namespace Kiru::Math;

namespace
{

using Contour = std::vector<ContourPoint>;

// Adds up a fan of triangles from the first point. Turn is twice the signed area and negative for
// clockwise corners, hence the minus sign. Where the contour is not convex, the surplus parts
// cancel out. The square of side 9 gives 162 / 2 = 81.
double Area(const Contour& contour)
{
    double area = 0;
    for (size_t i = 2; i < contour.size(); ++i)
        area -= Turn(contour[0], contour[i - 1], contour[i]);
    return area / 2;
}

/// The triangles cover the contour once, and with the surface outside it they leave no edge open.
void ExpectFilled(const Contour& contour)
{
    std::vector<std::array<uint32_t, 3>> triangles;
    // On failure ASSERT_EQ leaves only this function, and the caller goes on with the next
    // contour.
    ASSERT_EQ(FillContour(contour, triangles), 0u);

    std::map<uint32_t, ContourPoint> points;
    std::map<std::pair<uint32_t, uint32_t>, int> edges;
    for (size_t i = 0; i < contour.size(); ++i) {
        points[contour[i].nVertex] = contour[i];
        // Enters each side backwards, as the surface outside would use it. A triangle that uses
        // the side forwards then balances it, and a bridge that is walked both ways balances
        // itself.
        ++edges[{contour[(i + 1) % contour.size()].nVertex, contour[i].nVertex}];
    }
    double area = 0;
    for (const auto& [a, b, c] : triangles) {
        const double turn = Turn(points[a], points[b], points[c]);
        // Triangles without area are allowed, because doubled corners and straight sides need them
        // to close their edges. The margin also admits slits that rounding has turned over.
        EXPECT_LT(turn, 1e-3) << a << ' ' << b << ' ' << c;
        area -= turn / 2;
        for (const auto& edge : {std::pair(a, b), std::pair(b, c), std::pair(c, a)})
            ++edges[edge];
    }
    EXPECT_NEAR(area, Area(contour), 1e-3);
    // Looking up a missing reverse edge inserts it with a count of 0. That is harmless while
    // iterating over a std::map, whose iterators stay valid, and the comparison fails as it
    // should.
    for (const auto& [edge, count] : edges)
        EXPECT_EQ(count, (edges[{edge.second, edge.first}])) << edge.first << ' ' << edge.second;
}

TEST(ContourFillingTest, FillsContours)
{
    const std::pair<const char*, Contour> cases[] = {
        {"square", {{0, 0, 0}, {0, 9, 1}, {9, 9, 2}, {9, 0, 3}}},
        {"points on straight sides",
         {{0, 0, 0}, {0, 3, 1}, {0, 6, 2}, {0, 9, 3}, {4, 9, 4}, {9, 9, 5}, {9, 5, 6}, {9, 0, 7}, {5, 0, 8}}},
        {"slender triangle", {{0, 0, 0}, {100, 1, 1}, {100, 0, 2}}},
        {"comb",
         {{0, 0, 0}, {0, 9, 1}, {1, 9, 2}, {2, 1, 3}, {3, 9, 4}, {4, 9, 5}, {5, 1, 6}, {6, 9, 7}, {7, 0, 8}}},
        {"corners doubled by a cut through vertices",
         {{0, 0, 0}, {0, 0, 1}, {0, 9, 2}, {0, 9, 3}, {0, 9, 4}, {9, 9, 5}, {9, 0, 6}, {9, 0, 7}}},
        {"nothing but one place", {{5, 5, 0}, {5, 5, 1}, {5, 5, 2}, {5, 5, 3}}},
        {"one line", {{0, 0, 0}, {5, 0, 1}, {9, 0, 2}}},
        {"a slit that rounding turned over", {{0, 0, 0}, {5, 1e-6, 1}, {9, 0, 2}, {4, 2e-6, 3}}},
        {"there and back", {{0, 0, 0}, {5, 0, 1}, {5, 0, 2}, {0, 0, 3}}},
        {"hole on a bridge",
         {{0, 0, 0},
          {3, 3, 4},
          {6, 3, 5},
          {6, 6, 6},
          {3, 6, 7},
          {3, 3, 4},
          {0, 0, 0},
          {0, 9, 1},
          {9, 9, 2},
          {9, 0, 3}}},
        {"two lobes that share a vertex",
         {{0, 0, 0}, {-3, -1, 1}, {-3, 9, 2}, {0, 0, 0}, {3, 9, 3}, {3, -1, 4}}},
        {"two lobes that meet in a place",
         {{0, 0, 0}, {-3, -1, 1}, {-3, 9, 2}, {0, 0, 5}, {3, 9, 3}, {3, -1, 4}}},
    };
    for (const auto& [what, contour] : cases) {
        SCOPED_TRACE(what);
        // Whichever corner comes first.
        for (size_t first = 0; first < contour.size(); ++first) {
            // The result must not depend on where the contour starts, so each shape is tried once
            // from every corner.
            Contour turned = contour;
            std::rotate(turned.begin(), turned.begin() + first, turned.end());
            ExpectFilled(turned);
        }
    }
}

TEST(ContourFillingTest, FillsTheCutOfAJaw)
{
    // A horseshoe with the rough outline of teeth, as fine as a scan.
    std::mt19937 random(7);
    std::uniform_real_distribution<double> roughness(-0.02, 0.02);
    Contour contour;
    constexpr int Steps = 10000;
    // Neighbouring points are only about 0.01 apart, less than the roughness, so the outline is
    // full of sharp notches. It cannot cross itself, since the angle always advances and the radii
    // stay near 20 to 21.5 and 30 to 31.5.
    const auto add = [&](double radius, int step) {
        const double angle = std::numbers::pi * step / Steps;
        const double r = radius + 1.5 * std::abs(std::sin(8 * angle)) + roughness(random);
        contour.push_back(
            {r * std::cos(angle), 1.3 * r * std::sin(angle), static_cast<uint32_t>(contour.size())});
    };
    // The outer arc runs from left to right over the top and the inner one back again, which makes
    // the contour clockwise. Together they have 20002 points.
    for (int step = Steps; step >= 0; --step)
        add(30, step);
    for (int step = 0; step <= Steps; ++step)
        add(20, step);
    ExpectFilled(contour);
}

TEST(ContourFillingTest, TellsWhatItCannotFill)
{
    std::vector<std::array<uint32_t, 3>> triangles;
    const Contour counterClockwise = {{0, 0, 0}, {9, 0, 1}, {9, 9, 2}, {0, 9, 3}};
    // The wrong direction is reported by a result other than 0, here 4 for a contour of four
    // points, and no triangles are handed out.
    EXPECT_EQ(FillContour(counterClockwise, triangles), 4u);
    EXPECT_TRUE(triangles.empty());
}

} // namespace
