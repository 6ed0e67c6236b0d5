/*
 * Changes an image by percent values through a table of 256 results, so the formula is worked out
 * once per byte value and not once per pixel. Brightness, Contrast and Gamma return the image as
 * it is at their neutral value and otherwise go through Apply. Apply works on a copy, so the
 * caller's image keeps its pixels.
 */
#include "kiru/images/imageadjustment.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <span>

namespace Kiru::Images
{

namespace
{

// The two integer formulas drop fractions before clamping: brightness 10 adds 2550 / 100 = 25, and
// contrast 200 takes 200 to 127 + 146 = 273, thus 255. Gamma 0 has an infinite exponent, which
// leaves 255 and turns everything below it to 0.
int Adjust(int i, int64_t nValue, ImageAdjustment::Mode mode)
{
    double dResult = 0;
    if (mode == ImageAdjustment::BrightnessMode)
        dResult = static_cast<double>(i + nValue * 255 / 100);
    else if (mode == ImageAdjustment::ContrastMode)
        dResult = static_cast<double>(127 + (i - 127) * nValue / 100);
    else
        dResult = 255 * std::pow(i / 255.0, nValue == 0 ? HUGE_VAL : 100 / static_cast<double>(nValue));
    return static_cast<int>(std::clamp(dResult, 0.0, 255.0));
}

} // namespace

QImage ImageAdjustment::Brightness(const QImage& image, int nValue)
{
    return nValue == 0 ? image : Apply(image, nValue, BrightnessMode);
}

QImage ImageAdjustment::Contrast(const QImage& image, int nValue)
{
    return nValue == 100 ? image : Apply(image, nValue, ContrastMode);
}

QImage ImageAdjustment::Gamma(const QImage& image, int nValue)
{
    return nValue == 100 ? image : Apply(image, nValue, GammaMode);
}

QImage ImageAdjustment::Apply(const QImage& image, int nValue, Mode mode)
{
    std::array<uchar, 256> table{};
    for (int i = 0; i < 256; ++i)
        table[i] = static_cast<uchar>(Adjust(i, nValue, mode));

    if (image.colorCount() > 0) {
        QVector<QRgb> colours = image.colorTable();
        for (QRgb& colour : colours)
            colour = qRgb(table[qRed(colour)], table[qGreen(colour)], table[qBlue(colour)]);
        QImage adjusted = image;
        adjusted.setColorTable(colours);
        return adjusted;
    }
    QImage adjusted = image.convertToFormat(QImage::Format_ARGB32);
    // ARGB32 has four bytes per pixel and no padding between rows, so every byte here is a
    // channel.
    uchar* pBytes = adjusted.bits();
    for (uchar& nChannel : std::span(pBytes, static_cast<size_t>(adjusted.sizeInBytes())))
        nChannel = table[nChannel];
    return adjusted;
}

} // namespace Kiru::Images
