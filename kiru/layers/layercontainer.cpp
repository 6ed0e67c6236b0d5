/*
 * Keeps the slices of a volume with what belongs to them, and answers for their common size, value
 * range and voxel size. Slices are added and filled first; UpdateValueRange then derives the range
 * and the two windows from them. Each slice points back to its container, so that link has to be
 * renewed whenever slices change hands.
 */
#include "kiru/layers/layercontainer.h"

#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <utility>

namespace Kiru::Layers
{

LayerContainer::~LayerContainer()
{
    DeleteTextures();
}

Layer* LayerContainer::AddLayer()
{
    // The vector holds pointers, so the returned layer stays where it is while more are added.
    return vLayers.emplace_back(std::make_unique<Layer>(this)).get();
}

void LayerContainer::ClearLayers()
{
    vLayers.clear();
    vSourceFiles.clear();
}

void LayerContainer::TakeVolume(LayerContainer& other)
{
    // Only the VolumeContent part moves. Observers, texture names and the clip plane stay with
    // their own containers, and the other one gets default content.
    static_cast<VolumeContent&>(*this) = std::exchange<VolumeContent>(other, {});
    for (const auto& pLayer : vLayers)
        pLayer->SetContainer(this);
}

void LayerContainer::UpdateValueRange(uint16_t nImageLow, uint16_t nImageHigh, uint16_t nVolumeLow,
                                      uint16_t nVolumeHigh, bool bUseDataRange)
{
    Utils::ForBlocks(vLayers.size(), 1, [this](size_t z, size_t) { vLayers[z]->UpdateMinMax(); });
    // Starts the wrong way round, so that the first slice with samples sets both ends.
    nMinValue = 65535;
    nMaxValue = 0;
    for (const auto& pLayer : vLayers) {
        nMinValue = std::min(nMinValue, pLayer->GetLayerMin());
        nMaxValue = std::max(nMaxValue, pLayer->GetLayerMax());
    }
    // Keeps the range from having no width: 5 to 5 becomes 4 to 5, and 0 to 0 becomes 0 to 1.
    if (nMinValue == nMaxValue)
        nMinValue > 0 ? --nMinValue : ++nMaxValue;

    const auto choose = [&](uint16_t nLow, uint16_t nHigh, int64_t nStart, int64_t nEnd) -> SampleWindow {
        // One given end is enough for the window to count as given.
        if (nLow != NoWindow || nHigh != NoWindow)
            return {nLow, nHigh};
        if (bUseDataRange)
            return {nMinValue, nMaxValue};
        // The settings hold signed values, the samples are stored plus 32768: -1000 becomes 31768.
        return {static_cast<uint16_t>(nStart + 32768), static_cast<uint16_t>(nEnd + 32768)};
    };
    const ApplicationSettings& settings = *ApplicationSettings::GetInstance();
    imageWindow = choose(nImageLow, nImageHigh, settings.imageRangeStart, settings.imageRangeEnd);
    volumeWindow = choose(nVolumeLow, nVolumeHigh, settings.volumeRangeStart, settings.volumeRangeEnd);
    const std::array size = GetSize();
    Utils::Log("Study sizes: %ux%ux%u", size[0], size[1], size[2]);
}

Layer* LayerContainer::GetLayer(int nIndex) const
{
    // A negative index turns into a huge unsigned one, so this one comparison refuses it too.
    return static_cast<size_t>(nIndex) < vLayers.size() ? vLayers[nIndex].get() : nullptr;
}

bool LayerContainer::IsNormalized() const
{
    // With no slices the test never reaches vLayers[0] and is true, which is why GetSize asks
    // IsEmpty as well.
    if (std::ranges::all_of(vLayers, [this](const auto& pLayer) { return pLayer->HasSizeOf(*vLayers[0]); }))
        return true;
    Utils::Log("LayerContainer::IsNormalized One of the layer is not normalized!");
    return false;
}

std::array<uint32_t, 3> LayerContainer::GetSize() const
{
    if (IsEmpty() || !IsNormalized())
        return {};
    return {vLayers[0]->nWidth, vLayers[0]->nHeight, static_cast<uint32_t>(vLayers.size())};
}

std::vector<uint16_t*> LayerContainer::GetSliceSamples() const
{
    std::vector<uint16_t*> slices;
    for (const auto& pLayer : vLayers)
        slices.push_back(pLayer->pSamples.get());
    return slices;
}

void LayerContainer::GetVoxelSizeForAxis(uint32_t nAxis, float& a, float& b, float& c) const
{
    const auto [x, y, z] = vVoxelSize;
    // With voxels of 0.3 by 0.3 by 0.4, a section across y has columns 0.3 apart and rows 0.4
    // apart.
    a = nAxis == AcrossX ? y : x;
    b = nAxis == AcrossX || nAxis == AcrossY ? z : y;
    c = nAxis == AcrossX ? x : nAxis == AcrossY ? y : z;
}

Math::Vector LayerContainer::GetUsableVoxelSize() const
{
    const auto usable = [](float fSide) { return fSide > 1e-6f ? fSide : 1.0f; };
    return {usable(vVoxelSize.x), usable(vVoxelSize.y), usable(vVoxelSize.z)};
}

void LayerContainer::AddObserver(LayerContainerObserver* pObserver)
{
    // The observer isn't owned, and one that is added twice is told twice.
    if (pObserver)
        vObservers_.push_back(pObserver);
}

void LayerContainer::Relay(void (LayerContainerObserver::*notification)())
{
    // What arrives during an update is dropped here, not kept for later.
    if (IsUpdating())
        return;
    for (LayerContainerObserver* pObserver : vObservers_)
        (pObserver->*notification)();
}

} // namespace Kiru::Layers
