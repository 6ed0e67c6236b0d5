/*
 * Holds the samples of one slice, keeps their lowest and highest value, and recycles slices
 * through a pool. The range is a stored result: writing samples doesn't change it, so UpdateMinMax
 * or Refresh has to follow. A layer with a container answers with the container's range instead of
 * its own.
 */
#include "kiru/layers/layer.h"

#include "kiru/layers/layercontainer.h"

#include <algorithm>
#include <new>

namespace Kiru::Layers
{

namespace
{

std::vector<std::unique_ptr<Layer>>& GetSpareLayers()
{
    static std::vector<std::unique_ptr<Layer>> layers;
    return layers;
}

} // namespace

bool Layer::Resize(uint32_t nNewWidth, uint32_t nNewHeight, uint32_t nNewBits)
{
    if (nNewWidth != nWidth || nNewHeight != nHeight) {
        // Multiplied as size_t, since 70000 by 70000 would overflow 32 bits before the limit is
        // tested.
        const size_t nCount = size_t{nNewWidth} * nNewHeight;
        uint16_t* pNew = nCount <= UINT32_MAX ? new (std::nothrow) uint16_t[nCount] : nullptr;
        if (!pNew)
            return false;
        // Replaced only once the new memory is there, so that a failure leaves samples and sizes
        // matching.
        pSamples.reset(pNew);
        nWidth = nNewWidth;
        nHeight = nNewHeight;
    }
    nBits = nNewBits;
    std::ranges::fill(GetSamples(), uint16_t{0});
    return true;
}

bool Layer::CheckBitDepth(int nBitsStored, uint32_t& nDepth)
{
    if (nBitsStored < 8 || nBitsStored > 16)
        return false;
    nDepth = static_cast<uint32_t>(nBitsStored);
    return true;
}

bool Layer::HasSizeOf(const Layer& other) const
{
    return nWidth == other.nWidth && nHeight == other.nHeight && nBits == other.nBits;
}

bool Layer::GetValue(uint32_t x, uint32_t y, uint16_t& nValue) const
{
    // Outside the slice, nValue keeps what the caller put in it.
    if (x >= nWidth || y >= nHeight)
        return false;
    nValue = GetRow(y)[x];
    return true;
}

uint16_t Layer::GetMinValue() const
{
    return pContainer ? pContainer->GetMinValue() : nMin;
}

uint16_t Layer::GetMaxValue() const
{
    return pContainer ? pContainer->GetMaxValue() : nMax;
}

void Layer::UpdateMinMax()
{
    // Without samples these starting values remain, the lowest above the highest. They then change
    // nothing when the container merges the ranges of its slices.
    uint16_t nLowest = 65535;
    uint16_t nHighest = 0;
    const uint16_t* pAll = pSamples.get();
    const size_t nCount = GetSamples().size();
#pragma omp simd reduction(min : nLowest) reduction(max : nHighest)
    for (size_t i = 0; i < nCount; ++i) {
        nLowest = pAll[i] < nLowest ? pAll[i] : nLowest;
        nHighest = pAll[i] > nHighest ? pAll[i] : nHighest;
    }
    nMin = nLowest;
    nMax = nHighest;
}

void Layer::Refresh(bool bUpdateMinMax)
{
    if (bUpdateMinMax)
        UpdateMinMax();
}

void LayerMask::Clear()
{
    // Covers the additional byte that GetByteCount always adds: a mask of 8 by 8 needs a buffer of
    // 9 bytes.
    std::fill_n(pBits, GetByteCount(), uint8_t{0});
}

std::unique_ptr<Layer> LayerPool::Acquire(uint32_t nWidth, uint32_t nHeight, uint32_t nBits)
{
    auto& spare = GetSpareLayers();
    const auto found = std::ranges::find_if(spare, [&](const auto& pLayer) {
        return pLayer->nWidth == nWidth && pLayer->nHeight == nHeight && pLayer->nBits == nBits;
    });
    // A spare slice comes back with old samples and an old range, while a new one is all 0.
    // Callers therefore have to fill every sample themselves.
    if (found != spare.end()) {
        auto pLayer = std::move(*found);
        spare.erase(found);
        return pLayer;
    }
    auto pLayer = std::make_unique<Layer>();
    return pLayer->Resize(nWidth, nHeight, nBits) ? std::move(pLayer) : nullptr;
}

void LayerPool::Release(std::unique_ptr<Layer> pLayer)
{
    if (!pLayer)
        return;
    // A spare slice may outlive its volume, so it must not keep a pointer to it.
    pLayer->SetContainer(nullptr);
    GetSpareLayers().push_back(std::move(pLayer));
}

} // namespace Kiru::Layers
