#pragma once

#include <cstdint>
#include <memory>

class QImage;

namespace Kiru::Layers
{

class Layer;

/// The pixels as which a slice becomes a texture, a picture or a tile.
class LayerImage
{
public:
    enum Format : uint32_t {
        /// Blue, green, red and alpha, as a 32-bit QImage has them.
        Colour = 0,
        Grey = 1,
        Grey16 = 2,
        GreyAlpha = 3,
    };

    explicit LayerImage(Format format) : nFormat(format) {}

    void Clear();
    /// All pixels become 0. False, and no change, when memory is short.
    bool Resize(uint32_t nNewWidth, uint32_t nNewHeight);
    uint8_t* GetPixel(size_t x, size_t y) const { return pData.get() + (y * nWidth + x) * GetPixelSize(); }
    size_t GetPixelSize() const { return nFormat == Colour ? 4 : nFormat == Grey ? 1 : 2; }

    /// Takes RGB32 and Indexed8, and becomes Colour.
    bool FromQImage(const QImage& image);
    /// The image must be of this size, and RGB32 or ARGB32.
    bool ToQImage(QImage& image) const;
    /// For a texture. A low of 65535 and a high of 0 mean the range of the volume. But for Colour, the
    /// samples must lie within the window. With a palette the colour comes from its first row, which spans
    /// the range of the volume, and the alpha from the window.
    bool FromLayer(const Layer& layer, bool bPowerOfTwo, uint32_t nMaximumSize, uint16_t nLow, uint16_t nHigh,
                   const LayerImage* pPalette);
    /// Opaque grey, from black at the low end to white at the high one. Only Colour is filled.
    bool FromLayerWindow(const Layer& layer, uint16_t nLow, uint16_t nHigh);
    /// Both must be Colour. What lies outside is left out.
    void Paste(int x, int y, const LayerImage& tile);

    /// From 8 to 4096.
    static void RoundUpToPowerOfTwo(uint32_t& n);

    std::unique_ptr<uint8_t[]> pData;
    uint32_t nWidth = 0;
    uint32_t nHeight = 0;
    Format nFormat;
};

} // namespace Kiru::Layers
