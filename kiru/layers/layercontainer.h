#pragma once

#include "kiru/history/historyupdatecounter.h"
#include "kiru/layers/layer.h"
#include "kiru/layers/layercontainerobserver.h"
#include "kiru/layers/layerimage.h"
#include "kiru/layers/panoramiccurve.h"
#include "kiru/layers/volumespace.h"
#include "kiru/math/planes.h"
#include "kiru/utils/progress.h"

#include <string>

namespace Kiru::Layers
{

/// How a cross-section is cut. Any other number is taken for AcrossZ.
enum CrossAxis : uint32_t {
    /// A slice.
    AcrossZ = 0,
    /// Seen from the front: the same row of all slices.
    AcrossY = 1,
    /// Seen from the side: the same column of all slices.
    AcrossX = 2,
};

/// Both ends belong to it.
struct SampleWindow {
    uint16_t nLow = 0;
    uint16_t nHigh = 4095;
};

/// Of the sections across the arch. Millimetres and degrees.
struct SectionSettings {
    float fSpacing = 1;
    /// Only kept for the file, as is the last.
    uint32_t nSecondValue = 0;
    float fSlabThickness = 0;
    /// Of the square that shows where the current section is.
    float fSize = 20;
    /// The current section, and the first that is rendered.
    uint32_t nFirstIndex = 0;
    float fAngle = 0;
    /// Of the tiles.
    uint32_t nColumns = 1;
    uint32_t nRows = 1;
    uint32_t nNinthValue = 0;
    /// 0 along the curve; any other at the current implant.
    uint32_t nMode = 0;
};

/// All that belongs to one volume, and goes with it.
struct VolumeContent {
    std::vector<std::unique_ptr<Layer>> vLayers;
    /// Only text: they are never opened again.
    std::vector<std::wstring> vSourceFiles;
    uint16_t nMinValue = 0;
    uint16_t nMaxValue = 0;
    Math::Vector vVoxelSize{0.3f, 0.3f, 0.4f};
    /// For sections.
    SampleWindow imageWindow;
    /// For textures and picks.
    SampleWindow volumeWindow;
    /// Of the upper jaw, of the lower jaw, and a free one.
    std::array<VolumeFrame, 3> frames;
    PanoramicCurve curve;
    SectionSettings sectionSettings;
    std::string sFirstName;
    std::string sLastName;
    std::string sBirthDate;
    std::string sStudyTime;
    std::string sStudyDate;
    std::string sDose;
};

/// The cone-beam CT of a study; see volumespace.h for its axes. Its job makes the textures.
class LayerContainer : public Utils::ThreadJob,
                       public LayerMaskContainerObserver,
                       public History::HistoryUpdateCounter,
                       public VolumeContent
{
public:
    static constexpr size_t FreeFrame = 2;
    /// As both ends of a window: none is given.
    static constexpr uint16_t NoWindow = 65535;

    LayerContainer() = default;
    ~LayerContainer() override;
    LayerContainer(const LayerContainer&) = delete;
    LayerContainer& operator=(const LayerContainer&) = delete;

    // layercontainer.cpp
    /// Without samples.
    Layer* AddLayer();
    void AddSourceFile(const std::wstring& path) { vSourceFiles.push_back(path); }
    /// And the source files.
    void ClearLayers();
    /// In place of its own; the other is left empty. Nobody is told.
    void TakeVolume(LayerContainer& other);
    void SetVoxelSize(float x, float y, float z) { vVoxelSize = {x, y, z}; }
    void SetFirstName(const std::string& text) { sFirstName = text; }
    void SetLastName(const std::string& text) { sLastName = text; }
    void SetBirthDate(const std::string& text) { sBirthDate = text; }
    /// After the slices are filled. A window that isn't given is the range of the data or that of the
    /// settings.
    void UpdateValueRange(uint16_t nImageLow, uint16_t nImageHigh, uint16_t nVolumeLow, uint16_t nVolumeHigh,
                          bool bUseDataRange);

    Layer* GetLayer(int nIndex) const;
    bool IsEmpty() const { return vLayers.empty(); }
    /// All slices are of one size and depth.
    bool IsNormalized() const;
    /// In voxels; zeros unless it is normalized.
    std::array<uint32_t, 3> GetSize() const;
    std::vector<uint16_t*> GetSliceSamples() const;
    uint16_t GetMinValue() const { return nMinValue; }
    uint16_t GetMaxValue() const { return nMaxValue; }
    /// Between the columns of a cross-section, between its rows, and from one to the next.
    void GetVoxelSizeForAxis(uint32_t nAxis, float& a, float& b, float& c) const;
    /// To divide by: a side that the files don't give counts as 1.
    Math::Vector GetUsableVoxelSize() const;

    void AddObserver(LayerContainerObserver* pObserver);
    void MaskTransformChanged() override { Relay(&LayerContainerObserver::TransformChanged); }
    void MaskChanged() override { Relay(&LayerContainerObserver::Changed); }
    void MaskAppearanceChanged() override { Relay(&LayerContainerObserver::AppearanceChanged); }
    void MaskRedraw() override { Relay(&LayerContainerObserver::Redraw); }

    // layercontainer_crosslayers.cpp: false unless the volume is normalized. A maximum size that isn't 0 is
    // rounded up to a power of two, as the sides then are.
    static void RoundUpToPowerOfTwo(uint32_t& n) { LayerImage::RoundUpToPowerOfTwo(n); }
    bool GetCrossLayerSize(uint32_t nAxis, uint32_t& nWidth, uint32_t& nHeight, uint32_t& nBits,
                           uint32_t& nCount, bool bPowerOfTwo, uint32_t nMaximumSize) const;
    /// An exact copy, into a slice that has its size.
    bool GetNormalizedCrossLayer(uint32_t nAxis, uint32_t nIndex, Layer& out) const;
    /// Resampled; the last row and column stay 0. Across z, the fraction leads on to the next slice.
    bool CreateCrossLayer(uint32_t nAxis, uint32_t nIndex, Layer& out, bool bPowerOfTwo,
                          uint32_t nMaximumSize, double dFraction) const;

    // layercontainer_sections.cpp: in the space of the volume
    /// Along the curve of the current jaw. With an image only those that fill it, as tiles, from the first
    /// index on.
    void CreateCrossSections(LayerImage* pImage, float fPixelSize, const Math::Point& ptOffset,
                             std::vector<CrossSectionFrame>& sections, uint8_t nSharpenFactor,
                             bool bFreeFrame) const;
    /// Each pixel is the mean along the slab vector. The steps are millimetres, the offset is pixels.
    void RenderObliqueSection(LayerImage& tile, const CrossSectionFrame& frame, const Math::Vector& vSlab,
                              float fColumnStep, float fRowStep, uint8_t nSharpenFactor) const;

    // layercontainer_picking.cpp
    /// The nearest voxel within the volume window that isn't clipped away. The matrix leads from the model
    /// frame, in which the result lies, to the device coordinates of x and y.
    bool PickVolumePoint(const Math::Matrix& view, float x, float y, Math::VolumePoint& out) const;

    // layercontainer_draw.cpp: needs the GL context
    /// Logs what the driver offers, once.
    static void OGLInit();
    /// In the model frame. What lies behind the normal is neither drawn nor picked.
    void SetClipPlane(bool bEnable, const Math::Point& point, const Math::Vector& vNormal);
    void OGLDrawFramePlanes(bool bOfJaw) const;
    /// Of triangles in the space of the volume, as far as they lie in it. Leaves lighting and culling off.
    void OGLDrawSectionOutline(std::vector<Math::Triangle> triangles) const;
    /// A square of the section size, in the space of the volume.
    void OGLDrawSectionSquare(const Math::Point& ptCentre, const Math::Vector& a,
                              const Math::Vector& b) const;
    static std::vector<Math::Triangle> ClipTriangles(std::span<const Math::Triangle> triangles,
                                                     const Math::Plane& plane);

    // layercontainer_textures.cpp: needs the GL context
    void DoThreadJob() override { Run(); }
    /// Makes the textures, smaller and smaller while the driver refuses them.
    void Run();
    /// One for each cross-section along the texture axis.
    bool CreateTextures();

    uint32_t nTextureAxis = AcrossZ;
    std::vector<uint32_t> vTextureNames;
    uint32_t nTextureWidth = 256;
    uint32_t nTextureHeight = 256;
    uint32_t nTextureDepth = 256;
    bool bTexturesDone = false;
    Utils::Progress* pProgress = nullptr;

private:
    void Relay(void (LayerContainerObserver::*notification)());
    void DeleteTextures();

    std::vector<LayerContainerObserver*> vObservers_;
    bool bClipped_ = false;
    Math::Plane clipPlane_;
};

} // namespace Kiru::Layers
