/*
 * Cuts a picture into square textures and draws them side by side as one flat picture. SetImage
 * uploads the tiles and keeps the size; the drawing methods set up a matrix and give DrawTiles a
 * function that turns a distance from the top left corner into a vertex of their own plane.
 * Creating, drawing and deleting textures needs a current OpenGL context, also in the destructor
 * of a filled picture. DrawHorizontal and GetHorizontalCorners share one placement matrix, so that
 * the computed corners match the drawn picture.
 */
#include "kiru/opengl/bigimage.h"

#include "kiru/math/matrix.h"
#include "kiru/opengl/glcontext.h"

#include <GL/gl.h>
#include <GL/glext.h>
#include <QImage>

namespace Kiru::OpenGL
{

namespace
{

constexpr int TileSize = 256;
constexpr float TileUnits = TileSize / BigImage::PixelsPerUnit;

// Rounds up, so that a partly filled tile counts: 256 pixels need one tile, 257 need (257 + 255) /
// 256 = 2.
int CountTiles(int size)
{
    return (size + TileSize - 1) / TileSize;
}

Math::Matrix GetHorizontalPlace(float x, float y, float angle)
{
    Math::Matrix place;
    place.RotateZ(90);
    place.Translate(-y, 0, x);
    place.RotateY(angle);
    return place;
}

/// From the middle of the picture to its edge, in whole units.
float GetHalf(int size)
{
    // Four pixels to a unit, then half of that, make the 8. The integer division drops the rest:
    // 300 pixels give 37, not 37.5.
    return static_cast<float>(size / 8);
}

std::array<Math::Point, 4> GetOwnCorners(int nWidth, int nHeight)
{
    const float left = GetHalf(nWidth);
    const float top = GetHalf(nHeight);
    // Measured from the left edge instead of mirrored, so that the rounding in GetHalf doesn't
    // change the width: 300 pixels run from 37 to -38, which is 75 units.
    const float right = left - static_cast<float>(nWidth) / BigImage::PixelsPerUnit;
    const float bottom = top - static_cast<float>(nHeight) / BigImage::PixelsPerUnit;
    return {{{left, 0, top}, {right, 0, top}, {left, 0, bottom}, {right, 0, bottom}}};
}

} // namespace

BigImage::~BigImage()
{
    if (!textures_.empty())
        glDeleteTextures(static_cast<GLsizei>(textures_.size()), textures_.data());
}

bool BigImage::SetImage(const QImage& image)
{
    const QImage pixels = image.convertToFormat(QImage::Format_RGBA8888);
    if (pixels.isNull())
        return false;

    nWidth_ = pixels.width();
    nHeight_ = pixels.height();
    nColumns_ = CountTiles(nWidth_);
    nRows_ = CountTiles(nHeight_);
    if (!textures_.empty())
        glDeleteTextures(static_cast<GLsizei>(textures_.size()), textures_.data());
    textures_.resize(static_cast<size_t>(nColumns_) * nRows_);
    glGenTextures(static_cast<GLsizei>(textures_.size()), textures_.data());

    // A picture of 300 x 200 pixels makes two columns and one row; the second tile holds 44
    // columns of it.
    for (size_t i = 0; i < textures_.size(); ++i) {
        const int column = static_cast<int>(i) % nColumns_;
        const int row = static_cast<int>(i) / nColumns_;
        // What lies outside the picture is copied as transparent black.
        const QImage tile = pixels.copy(column * TileSize, row * TileSize, TileSize, TileSize);
        glBindTexture(GL_TEXTURE_2D, textures_[i]);
        glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, TileSize, TileSize, 0, GL_RGBA, GL_UNSIGNED_BYTE,
                     tile.constBits());
    }
    return true;
}

// The angle turns about the x axis, which is perpendicular to the plane x = 0 in which the tiles
// are drawn.
void BigImage::Draw(float x, float y, float z, float angle, bool bSmooth)
{
    Draw(x, y, z, angle, 0, 0, bSmooth);
}

void BigImage::Draw(float x, float y, float z, float angleX, float angleY, float angleZ, bool bSmooth)
{
    // OpenGL applies the last call to a vertex first: the picture turns about its own middle, is
    // moved, and then the whole is turned by 90 degrees. Draw(1, 2, 3, ...) so puts the middle at
    // (-2, -3, 1).
    glPushMatrix();
    glRotatef(90, 0, 0, 1);
    glTranslatef(-z, y, x);
    glRotatef(angleY, 0, 1, 0);
    glRotatef(angleX, 1, 0, 0);
    glRotatef(angleZ, 0, 0, 1);
    const float left = -GetHalf(nWidth_);
    const float top = GetHalf(nHeight_);
    DrawTiles(bSmooth, [=](float across, float down) { glVertex3f(0, left + across, top - down); });
    glPopMatrix();
}

void BigImage::DrawHorizontal(float x, float y, float angle, bool bSmooth)
{
    glPushMatrix();
    glMultMatrixd(GetHorizontalPlace(x, y, angle).m.data());
    const float left = GetHalf(nWidth_);
    const float top = GetHalf(nHeight_);
    DrawTiles(bSmooth, [=](float across, float down) { glVertex3f(left - across, 0, top - down); });
    glPopMatrix();

    // These are the corners before the placement matrix, whereas GetHorizontalCorners returns them
    // after it.
    corners_ = GetOwnCorners(nWidth_, nHeight_);
}

std::array<Math::Point, 4> BigImage::GetHorizontalCorners(const QSize& size, float x, float y, float angle)
{
    std::array<Math::Point, 4> corners = GetOwnCorners(size.width(), size.height());
    for (Math::Point& corner : corners)
        corner = corner * GetHorizontalPlace(x, y, angle);
    return corners;
}

template <typename PlaceCorner>
void BigImage::DrawTiles(bool bSmooth, PlaceCorner placeCorner) const
{
    glDisable(GL_LIGHTING);
    glDisable(GL_CULL_FACE);
    glEnable(GL_TEXTURE_2D);
    glTexEnvi(GL_TEXTURE_ENV, GL_TEXTURE_ENV_MODE, GL_MODULATE);
    // Clamped to the edge of the texture, not to its border colour: neighbouring tiles show no seam. Where
    // there is only the latter, none is shown without smoothing.
    const bool bToEdge = GLContext::Instance()->IsTexture3DSupported();
    const GLint clamp = bToEdge ? GL_CLAMP_TO_EDGE : GL_CLAMP;
    // Must be set for minification too: the default filter there wants mipmaps, which SetImage
    // doesn't make, and the texture would count as incomplete.
    const GLint filter = bSmooth && bToEdge ? GL_LINEAR : GL_NEAREST;
    for (size_t i = 0; i < textures_.size(); ++i) {
        const float left = static_cast<float>(static_cast<int>(i) % nColumns_) * TileUnits;
        const float top = static_cast<float>(static_cast<int>(i) / nColumns_) * TileUnits;
        glBindTexture(GL_TEXTURE_2D, textures_[i]);
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, filter);
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, filter);
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, clamp);
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, clamp);
        glBegin(GL_TRIANGLE_STRIP);
        for (const auto& [s, t] : {std::pair(0.0f, 0.0f), {0.0f, 1.0f}, {1.0f, 0.0f}, {1.0f, 1.0f}}) {
            glTexCoord2f(s, t);
            placeCorner(left + s * TileUnits, top + t * TileUnits);
        }
        glEnd();
    }
    glDisable(GL_TEXTURE_2D);
    glEnable(GL_CULL_FACE);
}

} // namespace Kiru::OpenGL
