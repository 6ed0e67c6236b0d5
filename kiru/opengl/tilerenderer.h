#pragma once

#include <cstdint>

namespace Kiru::OpenGL
{

/// Draws a picture larger than the view: tile by tile, row after row from the top, each the size of the view.
/// Between Begin and the NextTile that returns false, a view that sets its projection through Frustum or
/// Ortho shows the part that belongs to the current tile. One picture at a time, on the GUI thread.
class TileRenderer
{
public:
    /// 0 when a size is not positive.
    static uint32_t GetTileCount(int width, int height, int tileWidth, int tileHeight);

    /// False, and nothing begun, when a size is not positive.
    static bool Begin(int width, int height, int tileWidth, int tileHeight);
    static bool NextTile();
    static bool IsActive() { return bActive_; }
    static uint32_t GetTileTotal() { return nColumns_ * nRows_; }

    /// Where the current tile begins in the whole picture, in pixels from its top left corner.
    static uint32_t GetTileOffsetX() { return nColumn_ * nTileWidth_; }
    static uint32_t GetTileOffsetY() { return nRow_ * nTileHeight_; }

    /// As glFrustum and glOrtho, for the whole picture.
    static void Frustum(double left, double right, double bottom, double top, double nearPlane,
                        double farPlane);
    static void Ortho(double left, double right, double bottom, double top, double nearPlane,
                      double farPlane);

private:
    static void NarrowToTile(double& left, double& right, double& bottom, double& top);

    static inline bool bActive_ = false;
    static inline uint32_t nColumn_ = 0;
    static inline uint32_t nRow_ = 0;
    static inline uint32_t nColumns_ = 0;
    static inline uint32_t nRows_ = 0;
    static inline int nWidth_ = 0;
    static inline int nHeight_ = 0;
    static inline int nTileWidth_ = 0;
    static inline int nTileHeight_ = 0;
};

} // namespace Kiru::OpenGL
