#pragma once

#include <cstdint>
#include <memory>
#include <span>
#include <vector>

namespace Kiru::Layers
{

class LayerContainer;

/// A slice of 16-bit samples, of the volume or cut from it. Signed values are stored plus 32768.
class Layer
{
public:
    explicit Layer(const LayerContainer* pOwner = nullptr) : pContainer(pOwner) {}

    /// All samples become 0. False, and no change, when memory is short.
    bool Resize(uint32_t nNewWidth, uint32_t nNewHeight, uint32_t nNewBits);
    /// 8 to 16 are depths.
    static bool CheckBitDepth(int nBitsStored, uint32_t& nDepth);
    bool HasSizeOf(const Layer& other) const;

    bool GetValue(uint32_t x, uint32_t y, uint16_t& nValue) const;
    std::span<uint16_t> GetSamples() { return {pSamples.get(), size_t{nWidth} * nHeight}; }
    std::span<const uint16_t> GetSamples() const { return {pSamples.get(), size_t{nWidth} * nHeight}; }
    uint16_t* GetRow(size_t y) { return pSamples.get() + y * nWidth; }
    const uint16_t* GetRow(size_t y) const { return pSamples.get() + y * nWidth; }

    uint16_t GetLayerMin() const { return nMin; }
    uint16_t GetLayerMax() const { return nMax; }
    /// Of the whole volume where it has one, so that all its slices are shown alike.
    uint16_t GetMinValue() const;
    uint16_t GetMaxValue() const;
    void SetContainer(const LayerContainer* pOwner) { pContainer = pOwner; }
    void UpdateMinMax();
    void Refresh(bool bUpdateMinMax);

    /// Row after row.
    std::unique_ptr<uint16_t[]> pSamples;
    uint32_t nWidth = 0;
    uint32_t nHeight = 0;
    uint32_t nBits = 16;
    uint16_t nMin = 0;
    uint16_t nMax = 0;
    const LayerContainer* pContainer;
};

/// One bit for each sample of a slice, the lowest of a byte first. Its user brings the bytes.
struct LayerMask {
    uint8_t* pBits = nullptr;
    uint32_t nWidth = 0;
    uint32_t nHeight = 0;

    size_t GetByteCount() const { return size_t{nWidth} * nHeight / 8 + 1; }
    void Clear();
};

/// Spare slices, for the one thread that works on the volume.
class LayerPool
{
public:
    /// With the samples that it was released with; null when memory is short.
    static std::unique_ptr<Layer> Acquire(uint32_t nWidth, uint32_t nHeight, uint32_t nBits);
    static void Release(std::unique_ptr<Layer> pLayer);
};

} // namespace Kiru::Layers
