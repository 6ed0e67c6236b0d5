/*
 * Tests the colouring of separation lines on a made-up gum and the closing of gaps in such lines.
 * MakeGum gives a square grid of vertices, numbered row by row, so the tests can name a vertex by
 * its row and column. The first test runs the command on a grooved gum and reads the result from
 * the vertex colours; the second hands sets of vertices straight to CloseLineGaps.
 */
#include "kiru/geometry/document/auxmagic.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/pointtopointmeasurement.h"
#include "kiru/mesh/separationlines.h"
#include "tests/support/fixtures/teeth.h"

#include <gtest/gtest.h>

#include <cmath>

using namespace Kiru;

namespace
{

// Odd, so that N * N / 2 = 1860 is the vertex in the very middle, at row 30 and column 30.
constexpr int N = 61;
constexpr float Spacing = 0.25f;

/// A flat gum of 15 mm around (20, 0, 0), with a round groove of this depth 4 mm from its middle.
Fixtures::Surface MakeGum(float fDepth)
{
    Fixtures::Surface gum;
    for (int row = 0; row < N; ++row) {
        for (int column = 0; column < N; ++column) {
            const float x = Spacing * (column - 30.0f), y = Spacing * (row - 30.0f);
            // The groove is deepest 4 mm from the middle and rises evenly to the flat at 3 and 5
            // mm.
            gum.points.emplace_back(20 + x, y, -fDepth * std::max(0.0f, 1 - std::abs(std::hypot(x, y) - 4)));
            const int v = row * N + column;
            if (row == 0 || column == 0)
                continue;
            gum.faces.push_back({v - N, v - N - 1, v});
            gum.faces.push_back({v, v - N - 1, v - 1});
        }
    }
    return gum;
}

TEST(AuxMagic, AGrooveBecomesALineAroundItsTooth)
{
    Geometry::Geometry document(nullptr);
    History::HistoryStack& history = *History::HistoryStack::Instance();
    Fixtures::AddSurface(document, MakeGum(1), 0x10000);
    document.GetMeasurements().GetDistance(16)->SetPoints({{18, 0, 0}, 0x10000, 0}, {{22, 0, 0}, 0x10000, 0});
    document.parameters.bObjectSelected = true;
    document.parameters.nSelectedObject = 0x10000;
    const auto getColour = [&](int v) { return document.vObjects[0]->vecVertices[v].colour.GetRGB(); };
    constexpr uint32_t White = 0xFFFFFF, Red = 0x0000FF;

    AuxMagic(document, Geometry::SeparationLinesSlot, "");
    const uint32_t nTooth = getColour(N * N / 2);
    EXPECT_NE(nTooth, White);
    EXPECT_EQ(getColour(0), White);
    int nRed = 0;
    for (const Geometry::Vertex& vertex : document.vObjects[0]->vecVertices) {
        if (vertex.colour.GetRGB() != Red)
            continue;
        ++nRed;
        EXPECT_NEAR(std::hypot(vertex.ptPosition.x - 20, vertex.ptPosition.y), 4, 0.8);
    }
    // A circle of radius 4 is about 25 mm long, some 100 steps of 0.25 mm, which sets the size of
    // this count.
    EXPECT_NEAR(nRed, 110, 30);

    // The colour runs out where the line is opened.
    AuxMagic(document, Geometry::SeparationLinesSlot, "-0.015 24 0 0");
    EXPECT_EQ(getColour(0), nTooth);
    history.Undo();
    EXPECT_EQ(getColour(0), White);
    history.Clear();
}

TEST(SeparationLines, EndsAreJoinedUpToTheWidestGap)
{
    const Mesh::Mesh mesh = Fixtures::ToMesh(MakeGum(0));
    for (const int nGap : {8, 9}) {
        Mesh::VertexSet lines;
        for (int i = 0; i < 10; ++i)
            lines.insert({5 * N + 20 - i, 5 * N + 20 + nGap + i});
        // A gap of 8 steps is 2 mm and is filled with the 7 vertices between, 20 + 7 = 27. One of
        // 9 steps is 2.25 mm and stays open.
        Mesh::CloseLineGaps(mesh, lines, 2);
        EXPECT_EQ(lines.size(), nGap * Spacing <= 2 ? 27u : 20u);
    }
}

} // namespace
