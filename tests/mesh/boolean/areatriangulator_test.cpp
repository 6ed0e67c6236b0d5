/*
 * Fills areas bounded by one or more loops with triangles and checks the outcome by area and by
 * sides. The area is summed with and without its sign, and the sides of all triangles together
 * must give back the loops. MakeComb and CountTo build the largest case; the others are written
 * out in the table.
 */
#include "kiru/mesh/boolean/areatriangulator.h"

#include <gtest/gtest.h>

#include <cmath>
#include <map>

namespace Kiru::Mesh::Boolean
{
namespace
{

using Points = std::vector<Point2D>;
using Loops = std::vector<PolygonLoop>;

/// A ring of teeth, long and narrow.
Points MakeComb(int nTeeth)
{
    // Runs to the right along the top and back underneath, so clockwise, with a negative area. The
    // spike from i + 0.9 to i + 1 is 0.1 wide at its foot, 0.02 at its tip and 10 high, which
    // makes 0.6 beside the 1 of the bar below.
    Points comb;
    for (int i = 0; i < nTeeth; ++i) {
        comb.push_back({i + 0.0, 0});
        comb.push_back({i + 0.9, 0});
        comb.push_back({i + 0.95, 10});
        comb.push_back({i + 0.97, 10});
    }
    comb.push_back({nTeeth + 0.0, 0});
    comb.push_back({nTeeth + 0.0, -1});
    comb.push_back({0, -1});
    return comb;
}

PolygonLoop CountTo(size_t nCount)
{
    PolygonLoop loop;
    for (uint32_t i = 0; i < nCount; ++i)
        loop.push_back(i);
    return loop;
}

TEST(AreaTriangulator, FillsEachAreaOnce)
{
    const Points nested{{0, 0}, {9, 0}, {9, 9}, {0, 9}, {1, 1}, {1, 8},
                        {8, 8}, {8, 1}, {3, 3}, {6, 3}, {6, 6}, {3, 6}};
    const Points comb = MakeComb(100);
    const struct {
        const char* name;
        Points points;
        Loops loops;
        double area;
    } cases[] = {
        {"hole with an island", nested, {{0, 1, 2, 3}, {4, 5, 6, 7}, {8, 9, 10, 11}}, 81 - 49 + 9},
        {"all of it clockwise", nested, {{3, 2, 1, 0}, {7, 6, 5, 4}, {11, 10, 9, 8}}, -(81 - 49 + 9)},
        {"two holes in a row",
         {{0, 0}, {9, 0}, {9, 9}, {0, 9}, {1, 4}, {2, 5}, {3, 4}, {5, 4}, {6, 5}, {7, 4}},
         {{0, 1, 2, 3}, {4, 5, 6}, {7, 8, 9}},
         81 - 2},
        {"corners on a side", {{0, 0}, {1, 0}, {2, 0}, {3, 0}, {3, 3}}, {{0, 1, 2, 3, 4}}, 4.5},
        {"spike without width", {{0, 0}, {5, 0}, {2, 0}, {2, 2}, {0, 2}}, {{0, 1, 2, 3, 4}}, 4},
        {"comb", comb, {CountTo(comb.size())}, -100 * (1 + 10 * 0.06)},
    };
    for (const auto& [name, points, given, area] : cases) {
        SCOPED_TRACE(name);
        AreaTriangulator triangulator;
        triangulator.points = points;
        Loops loops = given;
        triangulator.Triangulate2D(loops);

        double sum = 0, covered = 0;
        std::map<std::pair<uint32_t, uint32_t>, int> sides;
        for (const Triangle& t : triangulator.triangles) {
            const double size = GetArea(points[t[0]], points[t[1]], points[t[2]]) / 2;
            sum += size;
            // Triangles turned the wrong way could cancel out in the signed sum; the sum of the
            // sizes would then exceed the area.
            covered += std::abs(size);
            for (int k = 0; k < 3; ++k) {
                // A side between two triangles is passed once each way and comes to 0. What
                // remains is the border, which the loops below take away again.
                ++sides[{t[k], t[(k + 1) % 3]}];
                --sides[{t[(k + 1) % 3], t[k]}];
            }
        }
        EXPECT_NEAR(sum, area, 1e-9);
        EXPECT_NEAR(covered, std::abs(area), 1e-9);
        for (const PolygonLoop& loop : given) {
            for (size_t i = 0; i < loop.size(); ++i)
                --sides[{loop[i], loop[(i + 1) % loop.size()]}],
                    ++sides[{loop[(i + 1) % loop.size()], loop[i]}];
        }
        for (const auto& [side, count] : sides)
            EXPECT_EQ(count, 0) << side.first << " to " << side.second;
    }
}

} // namespace
} // namespace Kiru::Mesh::Boolean
