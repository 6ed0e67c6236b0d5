#include "kiru/surface/columngrid.h"

#include <gtest/gtest.h>

namespace Kiru::Geometry
{
namespace
{

TEST(ColumnGrid, ALineWithinAnUprightFaceCrossesItNowhere)
{
    // It would have no height there, and who looks for its cell would leave the grid.
    EXPECT_TRUE(FindCrossing({0, 0, 0}, {2, 1, 5}, {0, 3, 0}, 0.5, 1));
    EXPECT_FALSE(FindCrossing({1, 0, 0}, {1, 1, 5}, {1, 3, 0}, 1, 1));
}

TEST(ColumnGrid, ALineThroughAnEdgeOrACornerGoesThroughOneFace)
{
    // A sheet of many triangles, with all their corners on lines, cut either way across.
    constexpr int Side = 6;
    using Math::Point;
    std::vector<std::array<Point, 3>> sheet;
    for (int x = 0; x < Side; ++x) {
        for (int y = 0; y < Side; ++y) {
            const auto fX = static_cast<float>(x), fY = static_cast<float>(y);
            const Point corners[] = {{fX, fY, 0}, {fX, fY + 1, 1}, {fX + 1, fY + 1, 2}, {fX + 1, fY, 3}};
            const int nFirst = (x * y) % 2;
            for (const int n : {1, 2})
                sheet.push_back({corners[nFirst], corners[nFirst + n], corners[(nFirst + n + 1) % 4]});
        }
    }
    for (int x = 1; x < Side; ++x) {
        for (int y = 1; y < Side; ++y) {
            for (const double fAside : {0.0, 0.5}) {
                const auto nMet = std::ranges::count_if(sheet, [&](const auto& c) {
                    return FindCrossing(c[0], c[1], c[2], x + fAside, y).has_value();
                });
                EXPECT_EQ(nMet, 1) << x + fAside << ' ' << y;
            }
        }
    }
}

} // namespace
} // namespace Kiru::Geometry
