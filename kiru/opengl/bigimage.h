#pragma once

#include "kiru/math/points.h"

#include <array>
#include <cstdint>
#include <vector>

class QImage;
class QSize;

namespace Kiru::OpenGL
{

/// A picture in the scene, larger than a texture may be: a grid of textures of 256 x 256 pixels, four pixels
/// to a unit, drawn in the current colour. Drawing it switches lighting off and face culling on.
class BigImage
{
public:
    static constexpr float PixelsPerUnit = 4;

    BigImage() = default;
    virtual ~BigImage();
    BigImage(const BigImage&) = delete;
    BigImage& operator=(const BigImage&) = delete;

    /// False, and no change, for a null image or when memory is short.
    bool SetImage(const QImage& image);

    /// Facing the front, turned in its plane by degrees.
    virtual void Draw(float x, float y, float z, float angle, bool bSmooth);
    virtual void Draw(float x, float y, float z, float angleX, float angleY, float angleZ, bool bSmooth);
    /// Facing the side, as a lateral X-ray does. The corners are known afterwards.
    void DrawHorizontal(float x, float y, float angle, bool bSmooth);
    /// Top left, top right, bottom left, bottom right, in the plane in which DrawHorizontal drew the picture.
    const std::array<Math::Point, 4>& GetCorners() const { return corners_; }
    /// In the same order, where DrawHorizontal puts a picture of this size in the world.
    static std::array<Math::Point, 4> GetHorizontalCorners(const QSize& size, float x, float y, float angle);

private:
    template <typename PlaceCorner>
    void DrawTiles(bool bSmooth, PlaceCorner placeCorner) const;

    int nColumns_ = 0;
    int nRows_ = 0;
    int nWidth_ = 0;
    int nHeight_ = 0;
    /// Row after row.
    std::vector<uint32_t> textures_;
    std::array<Math::Point, 4> corners_;
};

} // namespace Kiru::OpenGL
