/*
 * Cuts a large picture into tiles and checks that they fit together. Begin selects the first tile,
 * Ortho and Frustum narrow the given volume to the current one, and NextTile moves on until it
 * returns false and ends the run. That is why the loops are do-while and the projection is set
 * again for each tile. The state is static, so a run has to reach its end before whole pictures
 * are drawn again.
 */
#include "kiru/opengl/tilerenderer.h"
#include "tests/support/glcanvas.h"

#include <gtest/gtest.h>

#include <vector>

using Kiru::OpenGL::TileRenderer;

TEST(TileRenderer, VisitsTheTilesRowByRow)
{
    // 1000 / 400 is rounded up to 3 columns, times 2 rows; 800 / 400 leaves no remainder.
    EXPECT_EQ(TileRenderer::GetTileCount(1000, 600, 400, 300), 6u);
    EXPECT_EQ(TileRenderer::GetTileCount(800, 600, 400, 300), 4u);

    ASSERT_TRUE(TileRenderer::Begin(1000, 600, 400, 300));
    std::vector<std::pair<uint32_t, uint32_t>> offsets;
    do
        offsets.emplace_back(TileRenderer::GetTileOffsetX(), TileRenderer::GetTileOffsetY());
    while (TileRenderer::NextTile());
    const decltype(offsets) expected = {{0, 0}, {400, 0}, {800, 0}, {0, 300}, {400, 300}, {800, 300}};
    EXPECT_EQ(offsets, expected);
    EXPECT_FALSE(TileRenderer::IsActive());
    EXPECT_FALSE(TileRenderer::NextTile());
}

TEST(TileRenderer, RefusesSizesWithoutPixels)
{
    for (const auto& [width, height, tile] : {std::array{100, 100, 0}, {0, 100, 10}, {100, -1, 10}}) {
        EXPECT_EQ(TileRenderer::GetTileCount(width, height, tile, 10), 0u);
        EXPECT_FALSE(TileRenderer::Begin(width, height, tile, 10));
        EXPECT_FALSE(TileRenderer::IsActive());
    }
}

TEST(TileRenderer, ThePartsMakeUpTheWhole)
{
    GLCanvas canvas(40, 30);
    // A small square at every place of the large picture: its colour says where it is.
    const auto draw = [](bool perspective) {
        glMatrixMode(GL_PROJECTION);
        glLoadIdentity();
        if (perspective)
            TileRenderer::Frustum(0, 10, 0, 7, 1, 3);
        else
            TileRenderer::Ortho(0, 10, 0, 7, 1, 3);
        glMatrixMode(GL_MODELVIEW);
        glLoadIdentity();
        // In perspective the squares lie just behind the near plane, where the volume's sides are
        // given, so they come out as large as in the parallel view.
        glTranslatef(0, 0, perspective ? -1.0001f : -2);
        glClear(GL_COLOR_BUFFER_BIT);
        for (int x = 0; x < 10; ++x) {
            for (int y = 0; y < 7; ++y) {
                glColor3ub(20 * x, 30 * y, 100);
                glRecti(x, y, x + 1, y + 1);
            }
        }
    };
    for (const bool perspective : {false, true}) {
        // Tiles of 40 x 30 make 3 x 3 for this picture, and the last column and row reach past its
        // edge, where black is expected.
        ASSERT_TRUE(TileRenderer::Begin(100, 70, canvas.width(), canvas.height()));
        do {
            draw(perspective);
            for (int x = 5; x < canvas.width(); x += 10) {
                for (int y = 5; y < canvas.height(); y += 10) {
                    const int column = (TileRenderer::GetTileOffsetX() + x) / 10;
                    // Offsets and pixels count rows from the top, squares from the bottom: offset
                    // 30 and y = 5 give 35 / 10 = 3, so row 3.
                    const int row = 6 - static_cast<int>(TileRenderer::GetTileOffsetY() + y) / 10;
                    const QColor expected =
                        column < 10 && row >= 0 ? QColor(20 * column, 30 * row, 100) : Qt::black;
                    ASSERT_EQ(canvas.GetPixel(x, y), expected) << column << ' ' << row;
                }
            }
        } while (TileRenderer::NextTile());
        draw(perspective);
        EXPECT_EQ(canvas.GetPixel(0, 29), QColor(0, 0, 100));
        EXPECT_EQ(canvas.GetPixel(39, 0), QColor(180, 180, 100)) << "the whole volume again";
    }
}
