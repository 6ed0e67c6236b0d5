/*
 * Checks what FindOpenings reports for sheets with known openings: which holes are round, and
 * which edges lie on borders. The first test bends a sheet with a hole in its middle into shapes
 * found in a mouth and counts the round holes. The other two deal with borders that meet
 * themselves in a single vertex, where following the edges around is ambiguous.
 */
#include "kiru/surface/roundholes.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry
{
namespace
{

TEST(RoundHoles, OnlyWhatLeavesItsFillingIsRound)
{
    // Heights of a sheet around a hole.
    const struct {
        const char* title;
        float (*getHeight)(float x, float y);
        bool bRound;
        // Shapes that name no radius of their own get this one.
        float fRadius = 3;
    } cases[] = {
        {"a cusp", [](float x, float y) { return -(x * x + y * y) / 12; }, true},
        {"flat gum", [](float x, float) { return x / 4; }, false},
        {"where a molar bites", [](float x, float y) { return (x * x + y * y) / 12; }, true},
        {"a tooth's side, and gum that rises beside it",
         [](float x, float y) { return x < 0 ? -(x * x + y * y) / 6 : (x * x + y * y) / 6; }, true},
        {"between two teeth", [](float x, float y) { return x * x / 3 - y * y / 30; }, false},
        {"under a contact point", [](float x, float y) { return (x * x - y * y) / 3; }, false, 1.5f},
        {"the tip of a canine", [](float x, float y) { return -(x * x + y * y) / 3; }, true, 1.5f},
    };
    for (const auto& [title, getHeight, bRound, fRadius] : cases) {
        constexpr int Size = 24;
        // The grid scales with the hole: 24 steps of a sixth of the radius reach from -2 to 2
        // radii. For a radius of 3 that is from -6 to 6 in steps of 0.5.
        const float fStep = fRadius / 6;
        Fixtures::Surface sheet;
        for (int i = 0; i <= Size; ++i) {
            for (int j = 0; j <= Size; ++j) {
                const float x = fStep * static_cast<float>(i - Size / 2);
                const float y = fStep * static_cast<float>(j - Size / 2);
                sheet.points.emplace_back(x, y, getHeight(x, y));
                const int a = i * (Size + 1) + j, b = a + Size + 1;
                // A cell is left out when its middle lies within the radius. Its points are still
                // added, so that the numbers a and b hold for each cell.
                if (i < Size && j < Size && std::hypot(x + fStep / 2, y + fStep / 2) > fRadius) {
                    sheet.faces.push_back({a, a + 1, b});
                    sheet.faces.push_back({b, a + 1, b + 1});
                }
            }
        }
        const GeometryObjectRef pSheet = MakeObject(sheet);
        // The outer edge of the sheet is a closed border too, but must not count: the expected
        // number is 1 or 0, never 2.
        EXPECT_EQ(FindOpenings(pSheet->vecVertices, pSheet->vecFaces).roundHoles.size(), bRound ? 1u : 0u)
            << title;
    }
}

TEST(RoundHoles, ABorderIsWholeWhereItTouchesItself)
{
    // Of the middle vertex' neighbours, the differences of their numbers cancel each other out.
    const GeometryObjectRef pSheet = MakeObject(
        {{{0, 0, 0}, {40, 10, 0}, {40, -10, 0}, {-40, 10, 0}, {-40, -10, 0}}, {{0, 1, 2}, {3, 0, 4}}});
    // At vertex 0 the border goes on to 1 and 4 and comes in from 2 and 3; 1 - 2 and 4 - 3 add up
    // to 0. Both triangles must still give all their edges, 3 + 3, in however many loops.
    size_t nEdges = 0;
    for (const Mesh::BorderLoop& border : FindOpenings(pSheet->vecVertices, pSheet->vecFaces).borders)
        nEdges += border.size();
    EXPECT_EQ(nEdges, 6u);
}

TEST(RoundHoles, WhatHangsOnTheBorderIsNoHole)
{
    // A round piece that shares one vertex with a corner of a larger sheet.
    constexpr int Size = 20, Piece = 10;
    Fixtures::Surface scan;
    // The corner is passed by value because the call below hands in an element of scan.points,
    // which may move in memory as points are added.
    const auto addSheet = [&](int nSize, Math::Point corner, float fBend) {
        const int nFirst = static_cast<int>(scan.points.size());
        for (int i = 0; i <= nSize; ++i) {
            for (int j = 0; j <= nSize; ++j) {
                const int a = nFirst + i * (nSize + 1) + j, b = a + nSize + 1;
                // The bend is 0 at the corners of the sheet and highest in its middle: for the
                // piece 0.1 * (25 + 25) = 5.
                scan.points.push_back(
                    corner + Math::Vector(static_cast<float>(i), static_cast<float>(j),
                                          fBend * static_cast<float>(i * (nSize - i) + j * (nSize - j))));
                if (i < nSize && j < nSize) {
                    scan.faces.push_back({a, a + 1, b});
                    scan.faces.push_back({b, a + 1, b + 1});
                }
            }
        }
        return nFirst;
    };
    addSheet(Size, {}, 0);
    const int nPiece = addSheet(Piece, scan.points[Size], 0.1f);
    // The first vertex of the piece has the same place as vertex 20 of the large sheet. Replacing
    // its number joins the two there, and nowhere else.
    for (auto& face : scan.faces)
        std::ranges::replace(face, nPiece, Size);
    const GeometryObjectRef pScan = MakeObject(scan);
    EXPECT_TRUE(FindOpenings(pScan->vecVertices, pScan->vecFaces).roundHoles.empty());
}

} // namespace
} // namespace Kiru::Geometry
