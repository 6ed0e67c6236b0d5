/*
 * Checks when ShareTriangles may conclude from equal triangles that two meshes have a common
 * origin. MakeSheet turns rows of points into a mesh for both tests. Regular plates and noisy
 * scans have many triangles that match without meaning anything, and these must not count. Meshes
 * whose triangles are distinctive must still be recognised when compared with their equal.
 */
#include "kiru/surface/sharedtriangles.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <cmath>
#include <random>

namespace Kiru::Geometry
{
namespace
{

/// Of points that lie row by row.
GeometryObjectRef MakeSheet(Fixtures::Surface sheet, int nColumns)
{
    // Each row has one point more than it has columns, and there is one row of points more than
    // rows of cells: 1661 points with 10 columns give 1661 / 11 - 1 = 150.
    const int nRows = static_cast<int>(sheet.points.size()) / (nColumns + 1) - 1;
    for (int i = 0; i < nRows; ++i) {
        for (int k = 0; k < nColumns; ++k) {
            const int a = i * (nColumns + 1) + k, b = a + nColumns + 1;
            sheet.faces.push_back({a, b, a + 1});
            sheet.faces.push_back({a + 1, b, b + 1});
        }
    }
    return MakeObject(sheet);
}

TEST(SharedTriangles, ThoseOfFlatPiecesTellNothing)
{
    // What a program has drawn in the same steps for both.
    const auto makePlate = [](int nColumns) {
        constexpr int Rows = 150;
        Fixtures::Surface plate;
        float y = 0;
        for (int i = 0; i <= Rows; ++i) {
            for (int k = 0; k <= nColumns; ++k)
                plate.points.emplace_back(static_cast<float>(k), y, 0.0f);
            // The steps grow from 0.5 by 0.02 each, so every row has triangles of its own shape.
            // Within a row they repeat once per column.
            y += 0.5f + 0.02f * static_cast<float>(i);
        }
        return MakeSheet(std::move(plate), nColumns);
    };
    const auto share = [](const GeometryObjectRef& pFirst, const GeometryObjectRef& pSecond) {
        return ShareTriangles(pFirst->vecVertices, pFirst->vecFaces, pSecond->vecVertices, pSecond->vecFaces);
    };
    // Both plates have the same shapes, but 10 and 12 times over in each row. With a single column
    // the repetition is gone, and the same steps do count.
    EXPECT_FALSE(share(makePlate(10), makePlate(12)));
    EXPECT_TRUE(share(makePlate(1), makePlate(1))) << "each is there only once";
}

TEST(SharedTriangles, ThoseOfFineScansOrRoundedPlacesAreAlikeByChance)
{
    struct Case {
        float fEdge, fUneven, fRounded;
    };
    for (const auto& [fEdge, fUneven, fRounded] : {Case{0.08f, 0.01f, 0}, Case{0.8f, 0.2f, 0.1f}}) {
        SCOPED_TRACE(fRounded);
        const auto makeScan = [&](uint32_t nSeed) {
            constexpr int Columns = 700, Rows = 500;
            // Fixed seeds make the scans the same in each run. The two differ in their noise
            // alone, as the grid beneath is the same.
            std::mt19937 random(nSeed);
            std::normal_distribution<float> uneven(0, fUneven);
            const auto place = [&](float f) {
                const float fPlace = f + uneven(random);
                // Rounding to steps of 0.1 turns 0.83 into 0.8, so that different noise often ends
                // in the same place. With 0 there is no rounding, which also avoids the division.
                return fRounded > 0 ? std::round(fPlace / fRounded) * fRounded : fPlace;
            };
            Fixtures::Surface scan;
            for (int i = 0; i <= Rows; ++i) {
                for (int k = 0; k <= Columns; ++k) {
                    const float x = place(fEdge * static_cast<float>(k)),
                                y = place(fEdge * static_cast<float>(i));
                    scan.points.emplace_back(x, y, place(0));
                }
            }
            return MakeSheet(std::move(scan), Columns);
        };
        const GeometryObjectRef pScan = makeScan(1), pOther = makeScan(2);
        const auto share = [&](const GeometryObject& other) {
            return ShareTriangles(pScan->vecVertices, pScan->vecFaces, other.vecVertices, other.vecFaces);
        };
        EXPECT_FALSE(share(*pOther));
        // A scan has to match itself, but with rounded places either answer is accepted.
        EXPECT_TRUE(share(*pScan) || fRounded > 0);
    }
}

} // namespace
} // namespace Kiru::Geometry
