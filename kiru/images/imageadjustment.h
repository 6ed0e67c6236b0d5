#pragma once

#include <QImage>

namespace Kiru::Images
{

/// The values are percent. All four channels are changed, alpha too; of an indexed image only the colours.
class ImageAdjustment
{
public:
    enum Mode { BrightnessMode = 0, ContrastMode = 1, GammaMode = 2 };

    /// 0 changes nothing.
    static QImage Brightness(const QImage& image, int nValue);
    /// 100 changes nothing.
    static QImage Contrast(const QImage& image, int nValue);
    static QImage Gamma(const QImage& image, int nValue);
    static QImage Apply(const QImage& image, int nValue, Mode mode);
};

} // namespace Kiru::Images
