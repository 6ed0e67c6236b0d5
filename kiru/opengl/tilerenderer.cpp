/*
 * Splits a large picture into tiles of the view's size and narrows the projection to the current
 * one. The state is static: Begin sets it to the top left tile, Frustum and Ortho read it and
 * NextTile advances it, so the first tile is drawn before the first NextTile. While no picture is
 * active, both projections pass their volume on unchanged.
 */
#include "kiru/opengl/tilerenderer.h"

#include <GL/gl.h>

#include <algorithm>

namespace Kiru::OpenGL
{

namespace
{

// Rounds up: 2500 pixels in tiles of 1000 give 2 and a remainder of 500, so 3 tiles.
uint32_t CountTiles(int size, int tileSize)
{
    return size / tileSize + (size % tileSize > 0 ? 1 : 0);
}

} // namespace

uint32_t TileRenderer::GetTileCount(int width, int height, int tileWidth, int tileHeight)
{
    if (std::min({width, height, tileWidth, tileHeight}) <= 0)
        return 0;
    return CountTiles(width, tileWidth) * CountTiles(height, tileHeight);
}

bool TileRenderer::Begin(int width, int height, int tileWidth, int tileHeight)
{
    if (GetTileCount(width, height, tileWidth, tileHeight) == 0)
        return false;
    bActive_ = true;
    nColumn_ = 0;
    nRow_ = 0;
    nColumns_ = CountTiles(width, tileWidth);
    nRows_ = CountTiles(height, tileHeight);
    nWidth_ = width;
    nHeight_ = height;
    nTileWidth_ = tileWidth;
    nTileHeight_ = tileHeight;
    return true;
}

bool TileRenderer::NextTile()
{
    if (!bActive_)
        return false;
    if (++nColumn_ == nColumns_) {
        nColumn_ = 0;
        bActive_ = ++nRow_ != nRows_;
    }
    return bActive_;
}

void TileRenderer::Frustum(double left, double right, double bottom, double top, double nearPlane,
                           double farPlane)
{
    NarrowToTile(left, right, bottom, top);
    glFrustum(left, right, bottom, top, nearPlane, farPlane);
}

void TileRenderer::Ortho(double left, double right, double bottom, double top, double nearPlane,
                         double farPlane)
{
    NarrowToTile(left, right, bottom, top);
    glOrtho(left, right, bottom, top, nearPlane, farPlane);
}

void TileRenderer::NarrowToTile(double& left, double& right, double& bottom, double& top)
{
    if (!bActive_)
        return;
    // A tile that reaches past the picture gets a volume that does so too: the scale stays the same.
    const double unitsPerColumn = (right - left) / nWidth_;
    const double unitsPerLine = (top - bottom) / nHeight_;
    // For a width of 2500, tiles of 1000 and a volume from 0 to 25, a column is 0.01 units wide,
    // and the third tile goes from 20 to 30. Rows count from the top, so top moves down first and
    // bottom follows from it.
    left += GetTileOffsetX() * unitsPerColumn;
    right = left + nTileWidth_ * unitsPerColumn;
    top -= GetTileOffsetY() * unitsPerLine;
    bottom = top - nTileHeight_ * unitsPerLine;
}

} // namespace Kiru::OpenGL
