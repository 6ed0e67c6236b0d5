/*
 * Cuts upright sections across the jaw curve and draws them as tiles of one image. WalkSections
 * steps along the curve and hands out one frame per step, CreateCrossSections gives the frame its
 * place in the grid, and RenderObliqueSection resamples the volume through Sampler into a pooled
 * layer, which is then windowed into the tile. The tile is a single buffer used again for the next
 * section, so it is pasted before the walk goes on.
 */
#include "kiru/layers/layercontainer.h"
#include "kiru/layers/layerfilters.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <utility>

namespace Kiru::Layers
{

namespace
{

using Math::GetUnit;
using Math::Point;
using Math::Vector;

// In voxels. It bounds the number of samples averaged for a pixel, and so the time a thick slab
// takes.
constexpr float DeepestSlab = 20;
/// With a spacing or a curve from a damaged file there would be no end of them.
constexpr size_t MostSections = 100000;

/// Reads between the voxels.
class Sampler
{
public:
    // Keeps pointers to the samples of the slices, so the volume must outlive the sampler and keep
    // its slices meanwhile.
    explicit Sampler(const LayerContainer& volume) : slices_(volume.GetSliceSamples())
    {
        const std::array size = volume.GetSize();
        nWidth_ = size[0];
        // Read also takes the next voxel on each axis, so a position must stay below size - 1.
        // With 100 voxels the last usable index is 98, whose neighbour is 99.
        ptEnd_ =
            Point(static_cast<float>(size[0]), static_cast<float>(size[1]), static_cast<float>(size[2])) -
            Vector(1, 1, 1);
        ptMiddle = {static_cast<float>(size[0] / 2), static_cast<float>(size[1] / 2),
                    static_cast<float>(size[2] / 2)};
    }

    /// Of those of the samples that lie inside; 0 when none does.
    uint16_t GetMean(Point p, const Vector& vStep, int nSamples) const
    {
        // Samples outside are left out of the count instead of entering as 0, which would darken
        // the edges. Of three samples 100, 200 and one outside, the mean is 150 and not 100.
        double dSum = 0;
        int nInside = 0;
        for (int i = 0; i < nSamples; ++i, p += vStep) {
            if (p.x >= 1 && p.y >= 1 && p.z >= 1 && p.x < ptEnd_.x && p.y < ptEnd_.y && p.z < ptEnd_.z) {
                dSum += Read(p);
                ++nInside;
            }
        }
        return nInside == 0 ? 0 : static_cast<uint16_t>(dSum / nInside);
    }

    Point ptMiddle;

private:
    // Interpolates along x, then y, then z between eight voxels. It checks no bounds and relies on
    // the test in GetMean. At x = 2.25 between values 100 and 200 a row gives 125.
    float Read(const Point& p) const
    {
        const auto x = static_cast<int>(p.x);
        const auto y = static_cast<int>(p.y);
        const auto z = static_cast<int>(p.z);
        const Vector f = p - Point(static_cast<float>(x), static_cast<float>(y), static_cast<float>(z));
        const auto inRow = [&](const uint16_t* pVoxel) {
            return static_cast<float>(pVoxel[0]) + static_cast<float>(pVoxel[1] - pVoxel[0]) * f.x;
        };
        const auto inSlice = [&](const uint16_t* pSlice) {
            const uint16_t* pVoxel = pSlice + y * nWidth_ + x;
            const float fNear = inRow(pVoxel);
            return fNear + (inRow(pVoxel + nWidth_) - fNear) * f.y;
        };
        const float fUpper = inSlice(slices_[z]);
        return fUpper + (inSlice(slices_[z + 1]) - fUpper) * f.z;
    }

    std::vector<uint16_t*> slices_;
    size_t nWidth_ = 0;
    Point ptEnd_;
};

/// Calls back with every section of the curve, until it is told to stop.
void WalkSections(const VolumeContent& volume, const VolumeFrame& frame,
                  const std::function<bool(const CrossSectionFrame&)>& take)
{
    const PanoramicCurve::Jaw& jaw = volume.curve.GetJaw();
    const double dSpacing = volume.sectionSettings.fSpacing;
    Vector a = jaw.frameVectors[0];
    Vector b = jaw.frameVectors[1];
    Math::Matrix rotation;
    frame.GetMatrix(rotation, a, b);
    const Vector vUp = GetUnit(a.Cross(b));
    // Written as negations so that NaN is turned away as well.
    if (jaw.vPoints.size() < 2 || !(dSpacing > 0) || !(vUp.Length() > 0))
        return;

    // The curve is flattened along vUp so that spacing is measured within one plane, and vLift
    // then brings the centres to the height of the frame. With vUp = (0, 0, 1) and a frame centre
    // at z = 5, the point (10, 20, 7) is walked as (10, 20, 0) and gives a centre at z = 5.
    const Vector vLift = vUp * vUp.Dot(frame.ptCentre);
    std::vector<Point> points;
    for (const Point& point : jaw.vPoints)
        points.push_back(SwitchSpace(point) - vUp * vUp.Dot(SwitchSpace(point)));
    const float fAngle = volume.sectionSettings.fAngle * 3.1415f / 180;

    Point ptLast = points.front();
    double dWalked = 0;
    size_t nSections = 0;
    WalkSpline(points, [&](const Point& from, const Point& to) {
        const double dEnd = dWalked + Math::PointD(from).Distance(to);
        // Positions are multiples of the spacing, so rounding doesn't add up and the remainder of
        // one piece carries over to the next. With spacing 2 and a piece from 5 to 9, sections end
        // at 6 and 8, which is 1 and 3 past `from`.
        for (double dNext; (dNext = static_cast<double>(nSections + 1) * dSpacing) < dEnd;) {
            const Point point = from + GetUnit(to - from) * static_cast<float>(dNext - dWalked);
            const Vector vAcross = GetUnit(GetUnit(point - ptLast).Cross(vUp));
            CrossSectionFrame section;
            // Turns the section about vUp. At 0 degrees it stands square to the chord between the
            // last two positions, at 90 it runs along that chord.
            section.vU = vAcross * std::cos(fAngle) - vAcross.Cross(vUp) * std::sin(fAngle);
            section.vV = vUp;
            section.ptCentre = (point + ptLast) / 2 + vLift;
            ptLast = point;
            if (!take(section) || ++nSections == MostSections)
                return false;
        }
        dWalked = dEnd;
        return true;
    });
}

} // namespace

void LayerContainer::CreateCrossSections(LayerImage* pImage, float fPixelSize, const Point& ptOffset,
                                         std::vector<CrossSectionFrame>& sections, uint8_t nSharpenFactor,
                                         bool bFreeFrame) const
{
    sections.clear();
    const SectionSettings& settings = sectionSettings;
    LayerImage tile(LayerImage::Colour);
    // The zero tests must come before the divisions. These round down, so an image 1000 wide with
    // 3 columns gets tiles of 333 and keeps one column unused.
    if (pImage && (settings.nColumns == 0 || settings.nRows == 0 ||
                   !tile.Resize(pImage->nWidth / settings.nColumns, pImage->nHeight / settings.nRows)))
        return;

    uint32_t nSkipped = 0;
    WalkSections(
        *this, frames[bFreeFrame ? FreeFrame : curve.GetCurrentJaw()], [&](CrossSectionFrame section) {
            // Without an image the frames are only listed: nFirstIndex and the size of the grid
            // don't count then.
            if (pImage) {
                if (nSkipped++ < settings.nFirstIndex)
                    return true;
                // Tiles fill the grid row by row. With 4 columns, tile 6 goes to column 2 of row
                // 1.
                const auto nTile = static_cast<uint32_t>(sections.size());
                section.ptOffset = ptOffset;
                section.nTileX = tile.nWidth * (nTile % settings.nColumns);
                section.nTileY = tile.nHeight * (nTile / settings.nColumns);
                section.nTileWidth = tile.nWidth;
                section.nTileHeight = tile.nHeight;
                const Vector vSlab = GetUnit(section.vU.Cross(section.vV)) * settings.fSlabThickness;
                RenderObliqueSection(tile, section, vSlab, fPixelSize, fPixelSize, nSharpenFactor);
                pImage->Paste(static_cast<int>(section.nTileX), static_cast<int>(section.nTileY), tile);
            }
            sections.push_back(section);
            return !pImage || sections.size() < uint64_t{settings.nColumns} * settings.nRows;
        });
}

void LayerContainer::RenderObliqueSection(LayerImage& tile, const CrossSectionFrame& frame,
                                          const Vector& vSlab, float fColumnStep, float fRowStep,
                                          uint8_t nSharpenFactor) const
{
    std::unique_ptr<Layer> pSection = LayerPool::Acquire(tile.nWidth, tile.nHeight, 16);
    if (!pSection)
        return;
    const Vector vVoxel = GetUsableVoxelSize();
    const auto toVoxels = [&](const Vector& v) {
        return Vector(v.x / vVoxel.x, v.y / vVoxel.y, v.z / vVoxel.z);
    };
    const Sampler sampler(*this);
    const Vector du = toVoxels(frame.vU * fColumnStep);
    const Vector dv = toVoxels(frame.vV * fRowStep);
    const float fDepth = std::min(DeepestSlab, static_cast<float>(toVoxels(vSlab).Length()));
    // A slab thinner than one voxel, or of no thickness, still takes one sample. A slab 5 voxels
    // deep takes 5 samples at steps of 1.25, so that the first and the last span it.
    const int nSamples = std::max(static_cast<int>(fDepth), 1);
    const Vector vStep = toVoxels(vSlab) / static_cast<float>(std::max(nSamples - 1, 1));
    const Point ptOrigin = toVoxels(frame.ptCentre) + sampler.ptMiddle -
                           du * (static_cast<float>(tile.nWidth) / 2 + frame.ptOffset.x) -
                           dv * (static_cast<float>(tile.nHeight) / 2 + frame.ptOffset.y) -
                           vStep * (fDepth / 2);

    // Each pixel is computed from its own indices and the blocks write separate rows, so they need
    // no locking.
    Utils::ForBlocks(tile.nHeight, 4, [&](size_t nBegin, size_t nEnd) {
        for (size_t y = nBegin; y < nEnd; ++y)
            for (size_t x = 0; x < tile.nWidth; ++x)
                pSection->GetRow(y)[x] = sampler.GetMean(
                    ptOrigin + du * static_cast<float>(x) + dv * static_cast<float>(y), vStep, nSamples);
    });

    if (nSharpenFactor != 0) {
        std::unique_ptr<Layer> pSharp = LayerPool::Acquire(tile.nWidth, tile.nHeight, 16);
        if (!pSharp)
            return;
        // Values beyond the window are brought to its ends first, so that a far brighter neighbour
        // doesn't weigh more than the window can show. Sharpening needs a second layer because it
        // refuses to work in place; the exchange hands the old one back to the pool.
        LayerFilterRange range;
        range.AddRange(imageWindow.nLow, imageWindow.nHigh);
        range.SetClamp(true);
        range.Apply(*pSection, *pSection);
        LayerFilterSharpen sharpen;
        sharpen.SetFactor(nSharpenFactor);
        sharpen.Apply(*pSection, *pSharp);
        LayerPool::Release(std::exchange(pSection, std::move(pSharp)));
    }
    tile.FromLayerWindow(*pSection, imageWindow.nLow, imageWindow.nHigh);
    LayerPool::Release(std::move(pSection));
}

} // namespace Kiru::Layers
