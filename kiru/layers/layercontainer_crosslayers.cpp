/*
 * Cuts the volume across one of its axes, either as an exact copy or resampled to another size.
 * Both ways take their sizes from GetCrossLayerSize and read voxels through GetCrossSample, so
 * these two must agree on which volume axis gives the columns and which the rows. The results are
 * tied to the volume, so that they are shown with its value range.
 */
#include "kiru/layers/layercontainer.h"
#include "kiru/utils/log.h"

#include <algorithm>

namespace Kiru::Layers
{

namespace
{

/// Column p and row q of a cross-section.
uint16_t GetCrossSample(const LayerContainer& volume, uint32_t nAxis, size_t nIndex, size_t p, size_t q)
{
    // Nothing is checked here: the callers keep all three indices within the sizes of
    // GetCrossLayerSize. Across x or y, each row of the section comes from another slice.
    return nAxis == AcrossY   ? volume.vLayers[q]->GetRow(nIndex)[p]
           : nAxis == AcrossX ? volume.vLayers[q]->GetRow(p)[nIndex]
                              : volume.vLayers[nIndex]->GetRow(q)[p];
}

/// The two samples around a place, and how far it is from the first to the second.
struct Between {
    size_t nFirst;
    size_t nSecond;
    double dFraction;

    // The place must not be negative, and the count not 0. Of 4 samples, 2.75 lies between 2 and 3
    // with the fraction 0.75, while 3.5 takes the last sample twice. The other two members are
    // computed from nFirst, so it has to stay declared before them.
    Between(double dPlace, size_t nCount)
        : nFirst(static_cast<size_t>(dPlace)), nSecond(std::min(nFirst + 1, nCount - 1)),
          dFraction(dPlace - static_cast<double>(nFirst))
    {
    }
};

double Blend(double a, double b, double dFraction)
{
    return a + (b - a) * dFraction;
}

} // namespace

bool LayerContainer::GetCrossLayerSize(uint32_t nAxis, uint32_t& nWidth, uint32_t& nHeight, uint32_t& nBits,
                                       uint32_t& nCount, bool bPowerOfTwo, uint32_t nMaximumSize) const
{
    if (!IsNormalized())
        return false;
    const auto [x, y, z] = GetSize();
    nWidth = nAxis == AcrossX ? y : x;
    nHeight = nAxis == AcrossX || nAxis == AcrossY ? z : y;
    nCount = nAxis == AcrossX ? x : nAxis == AcrossY ? y : z;
    // An empty volume passes as normalized, so it gets here with sizes of 0 and has no first slice
    // to ask.
    nBits = IsEmpty() ? 16 : vLayers[0]->nBits;
    if (bPowerOfTwo || nMaximumSize != 0) {
        RoundUpToPowerOfTwo(nWidth);
        RoundUpToPowerOfTwo(nHeight);
    }
    // The limit is rounded up as well, so the sides stay powers of two: 300 samples with a limit
    // of 200 become 512, then 256.
    if (nMaximumSize != 0) {
        RoundUpToPowerOfTwo(nMaximumSize);
        nWidth = std::min(nWidth, nMaximumSize);
        nHeight = std::min(nHeight, nMaximumSize);
    }
    return true;
}

bool LayerContainer::GetNormalizedCrossLayer(uint32_t nAxis, uint32_t nIndex, Layer& out) const
{
    uint32_t nWidth = 0, nHeight = 0, nBits = 0, nCount = 0;
    if (IsEmpty() || !GetCrossLayerSize(nAxis, nWidth, nHeight, nBits, nCount, false, 0))
        return false;
    // The slice isn't resized here, so one of another size would be written past its end or only
    // filled in part.
    if (nIndex >= nCount || out.nWidth != nWidth || out.nHeight != nHeight || out.nBits != nBits) {
        Utils::Log("LayerContainer::GetNormalizedCrossLayer Index out of range");
        return false;
    }
    for (size_t q = 0; q < nHeight; ++q)
        for (size_t p = 0; p < nWidth; ++p)
            out.GetRow(q)[p] = GetCrossSample(*this, nAxis, nIndex, p, q);
    // The slice's own range isn't updated; GetMinValue and GetMaxValue now ask the volume.
    out.SetContainer(this);
    return true;
}

bool LayerContainer::CreateCrossLayer(uint32_t nAxis, uint32_t nIndex, Layer& out, bool bPowerOfTwo,
                                      uint32_t nMaximumSize, double dFraction) const
{
    uint32_t nColumns = 0, nRows = 0, nBits = 0, nCount = 0;
    // Asks for the sizes of the source, without rounding or limit. They are needed beside those of
    // the result for the scale between the two.
    if (!GetCrossLayerSize(nAxis, nColumns, nRows, nBits, nCount, false, 0) || nColumns == 0 || nRows == 0 ||
        nCount == 0)
        return false;
    if (nIndex >= nCount) {
        Utils::Log("LayerContainer::CreateCrossLayer Index out of range");
        return false;
    }
    uint32_t nWidth = 0, nHeight = 0;
    GetCrossLayerSize(nAxis, nWidth, nHeight, nBits, nCount, bPowerOfTwo, nMaximumSize);
    if (!out.Resize(nWidth, nHeight, nBits)) {
        Utils::Log("LayerContainer::CreateCrossLayer memory error");
        return false;
    }

    // The last slice has no next one to lead on to, so the fraction is ignored there.
    const bool bWithNext = nAxis != AcrossX && nAxis != AcrossY && nIndex + 1 < nCount && dFraction > 0;
    for (uint32_t j = 0; j + 1 < nHeight; ++j) {
        // With 300 rows brought to 512, row 100 lies at 58.59, between rows 58 and 59. At equal
        // sizes the fractions are 0 and the samples are copied unchanged.
        const Between q(j * (static_cast<double>(nRows) / nHeight), nRows);
        for (uint32_t i = 0; i + 1 < nWidth; ++i) {
            const Between p(i * (static_cast<double>(nColumns) / nWidth), nColumns);
            const auto inRow = [&](size_t nPlane, size_t nRow) {
                return Blend(GetCrossSample(*this, nAxis, nPlane, p.nFirst, nRow),
                             GetCrossSample(*this, nAxis, nPlane, p.nSecond, nRow), p.dFraction);
            };
            // Blends along the row first and then between the two rows, so four samples make one
            // value.
            const auto inPlane = [&](size_t nPlane) {
                return Blend(inRow(nPlane, q.nFirst), inRow(nPlane, q.nSecond), q.dFraction);
            };
            const double dValue = inPlane(nIndex);
            // Blending never leaves the range of the samples, since the fractions stay from 0 to
            // 1, so the value fits 16 bits. The cast drops the decimals.
            out.GetRow(j)[i] = static_cast<uint16_t>(
                bWithNext ? Blend(dValue, inPlane(nIndex + 1), std::min(dFraction, 1.0)) : dValue);
        }
    }
    out.SetContainer(this);
    out.Refresh(true);
    return true;
}

} // namespace Kiru::Layers
