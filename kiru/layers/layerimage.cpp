/*
 * Holds 8-bit pixel buffers and fills them from slices, Qt images and other tiles. The conversions
 * from a slice first go through Resize, which also zeroes the pixels, so whatever they skip stays
 * black and transparent. FromLayer serves textures, with sides rounded to powers of two, thinning
 * and palettes; FromLayerWindow maps samples to pixels one to one; Paste puts finished tiles
 * together.
 */
#include "kiru/layers/layerimage.h"

#include "kiru/layers/layer.h"
#include "kiru/utils/log.h"

#include <QImage>

#include <algorithm>
#include <bit>
#include <cstring>
#include <new>

namespace Kiru::Layers
{

namespace
{

/// How many samples go to a pixel when a side is brought down to the maximum.
uint32_t Shrink(uint32_t& nSide, uint32_t nMaximum)
{
    // Thins out instead of averaging. A side of 1024 with a maximum of 256 becomes 256 with a step
    // of 4; FromLayer passes powers of two, so the division leaves no rest.
    const uint32_t nStep = nSide > nMaximum ? nSide / nMaximum : 1;
    nSide = std::min(nSide, nMaximum);
    return nStep;
}

int64_t GetRange(uint16_t nLow, uint16_t nHigh)
{
    // At least 1, because the callers divide by it.
    return std::max<int64_t>(static_cast<uint16_t>(nHigh - nLow), 1);
}

} // namespace

void LayerImage::Clear()
{
    std::fill(GetPixel(0, 0), GetPixel(0, nHeight), uint8_t{0});
}

bool LayerImage::Resize(uint32_t nNewWidth, uint32_t nNewHeight)
{
    // An unchanged size keeps the buffer and only clears it. Otherwise the new buffer is had
    // before the old one is let go, so a failure leaves the image as it was.
    if (nNewWidth != nWidth || nNewHeight != nHeight) {
        const size_t nCount = size_t{nNewWidth} * nNewHeight;
        uint8_t* pNew = nCount <= UINT32_MAX ? new (std::nothrow) uint8_t[nCount * GetPixelSize()] : nullptr;
        if (!pNew)
            return false;
        pData.reset(pNew);
        nWidth = nNewWidth;
        nHeight = nNewHeight;
    }
    Clear();
    return true;
}

bool LayerImage::FromQImage(const QImage& image)
{
    if (image.format() != QImage::Format_RGB32 && image.format() != QImage::Format_Indexed8) {
        Utils::Log("Unsupported image format (%d)", static_cast<int>(image.format()));
        return false;
    }
    const QImage pixels = image.convertToFormat(QImage::Format_RGB32);
    // Built aside and moved in at the end, so that a failure doesn't touch this image. The result
    // has the Colour format whatever it was before.
    LayerImage made(Colour);
    if (pixels.isNull() || !made.Resize(pixels.width(), pixels.height()))
        return false;
    for (int y = 0; y < pixels.height(); ++y)
        std::memcpy(made.GetPixel(0, y), pixels.constScanLine(y), made.nWidth * made.GetPixelSize());
    *this = std::move(made);
    return true;
}

bool LayerImage::ToQImage(QImage& image) const
{
    // The caller provides the image with its size and a 32-bit format; nothing is allocated here.
    if (image.size() != QSize(static_cast<int>(nWidth), static_cast<int>(nHeight)) ||
        (image.format() != QImage::Format_RGB32 && image.format() != QImage::Format_ARGB32))
        return false;
    for (uint32_t y = 0; y < nHeight; ++y) {
        uchar* pLine = image.scanLine(static_cast<int>(y));
        if (nFormat == Colour)
            std::memcpy(pLine, GetPixel(0, y), nWidth * GetPixelSize());
        for (size_t x = 0; nFormat == GreyAlpha && x < nWidth; ++x)
            std::memset(pLine + 4 * x, *GetPixel(x, y), 4);
    }
    return true;
}

bool LayerImage::FromLayer(const Layer& layer, bool bPowerOfTwo, uint32_t nMaximumSize, uint16_t nLow,
                           uint16_t nHigh, const LayerImage* pPalette)
{
    uint32_t nNewWidth = layer.nWidth;
    uint32_t nNewHeight = layer.nHeight;
    // A slice of 300 x 200 gets 512 x 256 pixels. With a maximum of 256 the width becomes 256 at a
    // step of 2, so the slice fills 150 columns and the others stay zero.
    if (bPowerOfTwo || nMaximumSize != 0) {
        RoundUpToPowerOfTwo(nNewWidth);
        RoundUpToPowerOfTwo(nNewHeight);
    }
    if (nMaximumSize != 0)
        RoundUpToPowerOfTwo(nMaximumSize);
    else
        nMaximumSize = UINT32_MAX;
    const size_t nColumnStep = Shrink(nNewWidth, nMaximumSize);
    const size_t nRowStep = Shrink(nNewHeight, nMaximumSize);
    if (!Resize(nNewWidth, nNewHeight))
        return false;

    // A low end of 65535 and a high end of 0 stand for the extremes of the slice itself.
    nLow = nLow == 65535 ? layer.GetMinValue() : nLow;
    nHigh = nHigh == 0 ? layer.GetMaxValue() : nHigh;
    const int64_t nRange = GetRange(nLow, nHigh);
    // Calls `write` for the pixels that have a sample behind them. nSpareColumns leaves that many
    // columns at the right of the slice undrawn.
    const auto convert = [&](size_t nSpareColumns, auto write) {
        for (size_t y = 0; y < nHeight && y * nRowStep < layer.nHeight; ++y)
            for (size_t x = 0; x < nWidth && x * nColumnStep + nSpareColumns < layer.nWidth; ++x)
                write(GetPixel(x, y), int64_t{layer.GetRow(y * nRowStep)[x * nColumnStep]});
    };
    const auto toByte = [&](int64_t s) { return static_cast<uint8_t>((s - nLow) * 255 / nRange); };

    if (pPalette) {
        if (nFormat != Colour || pPalette->nFormat != Colour)
            return false;
        const int64_t nEntries = pPalette->nHeight > 0 ? pPalette->nWidth : 0;
        // For a slice with a container the colours spread over its own extremes, while alpha still
        // follows the window.
        const uint16_t nFirst = layer.pContainer ? layer.GetMinValue() : nLow;
        const int64_t nSpan = layer.pContainer ? GetRange(nFirst, layer.GetMaxValue()) : nRange;
        convert(1, [&](uint8_t* pPixel, int64_t s) {
            // Samples on or beyond the ends of the window keep the zeros from Resize and so are
            // transparent.
            if (nEntries == 0 || s <= nLow || s >= nHigh)
                return;
            // A sample at the top of the span gives nEntries, one past the palette, and is brought
            // back to the last entry.
            const int64_t nEntry = std::clamp<int64_t>((s - nFirst) * nEntries / nSpan, 0, nEntries - 1);
            std::memcpy(pPixel, pPalette->GetPixel(nEntry, 0), 3);
            pPixel[3] = toByte(s);
        });
    } else if (nFormat == Colour) {
        // White from the middle of the window on.
        convert(0, [&](uint8_t* pPixel, int64_t s) {
            // With a window of 0 to 200, a sample of 50 gives 129, and 100 gives 256, which is cut
            // to 255.
            const int64_t nGrey = (s - nRange / 2 - nLow) * 511 / nRange + 256;
            std::memset(pPixel, static_cast<int>(std::clamp<int64_t>(nGrey, 0, 255)), 4);
        });
    } else if (nFormat == Grey16) {
        convert(0, [&](uint8_t* pPixel, int64_t s) {
            const auto nGrey = static_cast<uint16_t>((s - nLow) * 65535 / nRange);
            std::memcpy(pPixel, &nGrey, sizeof nGrey);
        });
    } else {
        convert(0, [&](uint8_t* pPixel, int64_t s) { std::memset(pPixel, toByte(s), GetPixelSize()); });
    }
    return true;
}

bool LayerImage::FromLayerWindow(const Layer& layer, uint16_t nLow, uint16_t nHigh)
{
    if (!Resize(layer.nWidth, layer.nHeight))
        return false;
    // Other formats are only resized and cleared.
    if (nFormat != Colour)
        return true;
    const int nRange = std::max(nHigh - nLow, 1);
    uint8_t* pPixel = pData.get();
    for (const uint16_t s : layer.GetSamples()) {
        // The ends are tested before scaling, so the product stays within a byte. With a window of
        // 100 to 300, a sample of 200 gives 127.
        std::memset(pPixel, s < nLow ? 0 : s > nHigh ? 255 : (s - nLow) * 255 / nRange, 3);
        pPixel[3] = 255;
        pPixel += 4;
    }
    return true;
}

void LayerImage::Paste(int x, int y, const LayerImage& tile)
{
    // Clips the tile to this image. A tile 10 wide at x = -3 is copied from its column 3 on, 7
    // pixels per row. The sums are made in 64 bits so that they can't overflow.
    const int64_t nLeft = std::max(x, 0);
    const int64_t nRight = std::min<int64_t>(int64_t{x} + tile.nWidth, nWidth);
    const int64_t nBottom = std::min<int64_t>(int64_t{y} + tile.nHeight, nHeight);
    // Without overlap the width would be negative and become a huge count in memcpy. Rows need no
    // such test, since their loop just doesn't run.
    if (nFormat != Colour || tile.nFormat != Colour || nLeft >= nRight)
        return;
    for (int64_t nRow = std::max(y, 0); nRow < nBottom; ++nRow)
        std::memcpy(GetPixel(nLeft, nRow), tile.GetPixel(nLeft - x, nRow - y), (nRight - nLeft) * 4);
}

void LayerImage::RoundUpToPowerOfTwo(uint32_t& n)
{
    // The clamp comes first and both its ends are powers of two, so the result stays within 8 to
    // 4096: 5 gives 8, 300 gives 512 and 5000 gives 4096.
    n = std::bit_ceil(std::clamp(n, 8u, 4096u));
}

} // namespace Kiru::Layers
