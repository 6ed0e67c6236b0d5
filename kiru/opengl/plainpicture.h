#pragma once

class QImage;

/// Pictures for drivers that know no more than OpenGL 1.1 has.
namespace Kiru::OpenGL
{

/// Over all that the current view shows, pixel by pixel.
void DrawOverView(const QImage& picture);

/// The picture, smaller where the driver wouldn't take it as a texture.
QImage FitTexture(const QImage& picture);

} // namespace Kiru::OpenGL
