/*
 * Projects a volume across X twice, as a mean and as a maximum, and turns each projection into an
 * 8-bit grey picture. MakeVolumePictures runs the filters and hands each result to Resample, which
 * asks GetTaps once for the columns and once for the rows and blends the four samples around every
 * pixel. IsGenerated later recognises such pictures by their flag or by their two texts.
 */
#include "kiru/images/volumepictures.h"

#include "kiru/images/internalimage.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/layers/layerfilters.h"
#include "kiru/opengl/bigimage.h"

#include <algorithm>

namespace Kiru::Images
{

namespace
{

// IsGenerated compares both texts with those of loaded pictures, so changing either one makes
// pictures in saved models unrecognised.
const wchar_t* const GeneratedName = L"Generated cephalometry picture";
const wchar_t* const GeneratedDescription = L"Generated";

/// Two metres.
constexpr double LongestSide = 8192;

/// Which samples a column or a row of the picture lies between.
struct Tap {
    bool bInside;
    size_t nFirst;
    size_t nSecond;
    float fFraction;
};

// Needs at least one sample, or the clamp below gets an upper bound under zero. With 4 samples of
// 2 pixels each in a picture of 10 pixels, pixel 0 lies at place -0.25 and is outside, while pixel
// 2 lies at 0.75, which is a quarter of the way from sample 0 to sample 1.
std::vector<Tap> GetTaps(uint32_t nSamples, double dSpacing)
{
    // The scene centres a picture by whole millimetres, so both halves are made whole.
    constexpr double Grain = 2 * OpenGL::BigImage::PixelsPerUnit;
    const double dPixelsPerSample = dSpacing * OpenGL::BigImage::PixelsPerUnit;
    // The 1e-3 keeps a rounding error just above a whole grain from adding another grain.
    const double dPixels =
        std::clamp(std::ceil(nSamples * dPixelsPerSample / Grain - 1e-3) * Grain, Grain, LongestSide);
    std::vector<Tap> taps;
    for (int i = 0; i < static_cast<int>(dPixels); ++i) {
        const double dPlace = (i + 0.5 - dPixels / 2) / dPixelsPerSample + nSamples / 2.0;
        const double dSample = std::clamp(dPlace - 0.5, 0.0, nSamples - 1.0);
        const auto nFirst = static_cast<size_t>(dSample);
        taps.push_back({dPlace >= 0 && dPlace <= nSamples, nFirst, std::min<size_t>(nFirst + 1, nSamples - 1),
                        static_cast<float>(dSample - static_cast<double>(nFirst))});
    }
    return taps;
}

QImage Resample(const Layers::Layer& projection, const Math::Vector& vVoxel)
{
    std::vector<Tap> columns = GetTaps(projection.nWidth, vVoxel.y);
    // Column 0 is the face, but the scene puts the left edge of a picture at the back.
    std::ranges::reverse(columns);
    const std::vector<Tap> rows = GetTaps(projection.nHeight, vVoxel.z);
    QImage image(static_cast<int>(columns.size()), static_cast<int>(rows.size()), QImage::Format_Grayscale8);
    // At least 1, so a projection of one single value divides by 1 and comes out black. With a
    // range from 100 to 610 the scale is 0.5, and 201 becomes 50.5, rounded to 51.
    const float fScale = 255.0f / static_cast<float>(std::max(projection.nMax - projection.nMin, 1));
    for (int y = 0; y < image.height(); ++y) {
        const Tap& row = rows[y];
        uchar* pPixel = image.scanLine(y);
        for (const Tap& column : columns) {
            const auto inRow = [&](size_t nRow) {
                const uint16_t* pRow = projection.GetRow(nRow);
                return std::lerp(float(pRow[column.nFirst]), float(pRow[column.nSecond]), column.fFraction);
            };
            const float fValue = std::lerp(inRow(row.nFirst), inRow(row.nSecond), row.fFraction);
            *pPixel++ = row.bInside && column.bInside
                            ? static_cast<uchar>((fValue - projection.nMin) * fScale + 0.5f)
                            : 0;
        }
    }
    return image;
}

} // namespace

std::vector<std::shared_ptr<InternalImage>> MakeVolumePictures(const Layers::LayerContainer& volume)
{
    Layers::LayerFilterMIPAverage average;
    Layers::LayerFilterMIPMax maximum;
    std::vector<std::shared_ptr<InternalImage>> pictures;
    for (Layers::LayerFilterMIP* pFilter : std::array<Layers::LayerFilterMIP*, 2>{&average, &maximum}) {
        Layers::Layer projection;
        pFilter->SetSource(&volume, Layers::AcrossX);
        // A failed or empty projection is left out, so the result may hold fewer than two
        // pictures.
        if (!pFilter->Apply(projection) || projection.GetSamples().empty())
            continue;
        // Resample reads nMin and nMax, so they have to be current before it runs.
        projection.UpdateMinMax();
        auto pPicture = std::make_shared<InternalImage>();
        if (!pPicture->LoadFromFile(Resample(projection, volume.GetUsableVoxelSize()), GeneratedName,
                                    GeneratedDescription, false, true))
            continue;
        pPicture->SetCephalometryPicture(true);
        pPicture->bExtraFlag = true;
        pictures.push_back(std::move(pPicture));
    }
    return pictures;
}

bool IsGenerated(const InternalImage& picture)
{
    return picture.bExtraFlag ||
           (picture.strName == GeneratedName && picture.strDescription == GeneratedDescription);
}

} // namespace Kiru::Images
