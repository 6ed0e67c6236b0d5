/*
 * Checks how slices of 16-bit samples become pictures, filtered layers, cross-sections and OpenGL
 * textures, using volumes small enough to work out by hand. MakeLayer and Fill put known samples
 * into a Layer or a LayerContainer, the code under test converts them, and GetSamples or
 * GetChannel flattens the result for comparison with a literal list. Positions need care: the
 * model frame runs against the volume in x and z, so a point at (3, 2, 1.2) of the volume is (-3,
 * 2, -1.2) of the model. Tests that need OpenGL create the GLCanvas before the volume, so that the
 * context outlives the volume's textures.
 */
#include "kiru/layers/layercontainer.h"
#include "kiru/layers/layerfilters.h"
#include "tests/support/glcanvas.h"

#include <QImage>
#include <gtest/gtest.h>

using namespace Kiru;
using namespace Kiru::Layers;
using Math::Point;
using Math::Vector;

namespace
{

using Samples = std::vector<uint16_t>;

Layer MakeLayer(uint32_t nWidth, const Samples& samples)
{
    Layer layer;
    // The height follows from the number of samples, which should be a multiple of nWidth because
    // the division drops a remainder.
    layer.Resize(nWidth, static_cast<uint32_t>(samples.size()) / nWidth, 16);
    LayerFilterDICOMBuffer filter;
    filter.SetBuffer(samples);
    // ASSERT_TRUE cannot be used in a function that returns a value, so a failure is only recorded
    // and the layer is still returned.
    EXPECT_TRUE(filter.Apply(layer));
    return layer;
}

Samples GetSamples(const Layer& layer)
{
    return {layer.GetSamples().begin(), layer.GetSamples().end()};
}

/// One byte of each pixel.
std::vector<int> GetChannel(const LayerImage& image, int nByte = 0)
{
    std::vector<int> values;
    // Column i of row 0 runs on into the later rows, which holds only while the rows lie one after
    // another without padding.
    for (size_t i = 0; i < size_t{image.nWidth} * image.nHeight; ++i)
        values.push_back(image.GetPixel(i, 0)[nByte]);
    return values;
}

// Appends the slices in order of z, so value(x, y, z) ends up in layer z only if the volume was
// empty before.
template <typename Value>
void Fill(LayerContainer& volume, int nWidth, int nHeight, int nSlices, Value value)
{
    for (int z = 0; z < nSlices; ++z) {
        Layer& layer = *volume.AddLayer();
        layer.Resize(nWidth, nHeight, 16);
        for (int y = 0; y < nHeight; ++y)
            for (int x = 0; x < nWidth; ++x)
                layer.GetRow(y)[x] = static_cast<uint16_t>(value(x, y, z));
    }
}

// Spells the position in the sample while x and y stay below 10: (2, 1, 1) gives 112. A wrong axis
// or index can then be read from a failed comparison.
int Digits(int x, int y, int z)
{
    return x + 10 * y + 100 * z;
}

/// In the model frame; the arch is level.
void SetCurve(LayerContainer& volume, std::initializer_list<Point> points)
{
    for (const Point& point : points)
        volume.curve.AddPoint(point);
    volume.curve.GetJaw().frameVectors = {{{1, 0, 0}, {0, 1, 0}}};
}

// Samples the sections at 0.25 mm a pixel. The outcome of the call is not passed on, so callers
// judge by the number of sections: refused settings leave the list empty.
std::vector<CrossSectionFrame> GetSections(const LayerContainer& volume, LayerImage* pImage = nullptr,
                                           uint8_t nSharpen = 0)
{
    std::vector<CrossSectionFrame> sections;
    volume.CreateCrossSections(pImage, 0.25f, {}, sections, nSharpen, false);
    return sections;
}

} // namespace

TEST(LayerImage, MapsTheWindowInEachFormat)
{
    // The samples lie below the window of 1000 to 2000, on its low end, in its middle and above
    // it. FromLayerWindow gives (1500 - 1000) * 255 / 1000 = 127.5, cut to 127, and keeps the
    // pixels opaque. FromLayer hides 900 with alpha 0, while 1000 is already inside and gets 1.
    const Layer layer = MakeLayer(4, {900, 1000, 1500, 2100});
    LayerImage colour(LayerImage::Colour);
    ASSERT_TRUE(colour.FromLayer(layer, false, 0, 1000, 2000, nullptr));
    EXPECT_EQ(GetChannel(colour, 3), (std::vector{0, 1, 255, 255}));
    ASSERT_TRUE(colour.FromLayerWindow(layer, 1000, 2000));
    EXPECT_EQ(GetChannel(colour), (std::vector{0, 0, 127, 255}));
    EXPECT_EQ(GetChannel(colour, 3), std::vector(4, 255));

    LayerImage grey(LayerImage::GreyAlpha);
    // A low end above the high end asks for the range of the layer itself, here 900 to 2100: 1000
    // becomes 100 * 255 / 1200 = 21.
    ASSERT_TRUE(grey.FromLayer(layer, false, 0, 65535, 0, nullptr));
    EXPECT_EQ(GetChannel(grey, 1), (std::vector{0, 21, 127, 255}));
    QImage picture(4, 1, QImage::Format_RGB32);
    ASSERT_TRUE(grey.ToQImage(picture));
    ASSERT_TRUE(colour.FromQImage(picture));
    EXPECT_EQ(GetChannel(colour, 2), GetChannel(grey));
    EXPECT_FALSE(colour.FromQImage(QImage(1, 1, QImage::Format_Mono)));

    LayerImage deep(LayerImage::Grey16);
    ASSERT_TRUE(deep.FromLayer(MakeLayer(2, {40000, 65535}), false, 0, 0, 65535, nullptr));
    // The window covers the full 16 bits, so the samples keep their values, and byte 1 is the high
    // half of each.
    EXPECT_EQ(GetChannel(deep, 1), (std::vector{40000 >> 8, 255}));
}

TEST(LayerImage, ThePaletteSpansTheVolumeAndIsNeverLeft)
{
    LayerContainer volume;
    // The empty slice pulls the low end of the volume's range down to 0, although slice 1, the one
    // that is drawn, has no sample below 10.
    Fill(volume, 4, 1, 2, [](int x, int, int z) { return z == 0 ? 0 : std::array{100, 60, 10, 100}[x]; });
    volume.UpdateValueRange(65535, 65535, 65535, 65535, true);
    LayerImage palette(LayerImage::Colour), image(LayerImage::Colour);
    // The palette has no pixels yet. The call still succeeds, but the image stays transparent.
    ASSERT_TRUE(image.FromLayer(*volume.GetLayer(1), false, 0, 20, 275, &palette));
    EXPECT_EQ(GetChannel(image, 3), std::vector(4, 0));
    palette.Resize(4, 1);
    for (int i = 0; i < 4; ++i)
        *palette.GetPixel(i, 0) = static_cast<uint8_t>(i + 1);
    ASSERT_TRUE(image.FromLayer(*volume.GetLayer(1), false, 0, 20, 275, &palette));
    EXPECT_EQ(GetChannel(image), (std::vector{4, 3, 0, 0}));
    // The window is 255 wide, so alpha is simply the distance from its low end: 60 - 20 = 40. The
    // 10 lies below the window and gets 0.
    EXPECT_EQ(GetChannel(image, 3), (std::vector{80, 40, 0, 0}));
}

TEST(LayerImage, ShrinksToAPowerOfTwoAndPastesClipped)
{
    LayerImage image(LayerImage::Grey);
    // Each side is treated on its own: 300 exceeds the limit of 256 and is halved to 150, while
    // 200 fits and is kept. The picture fills the corner of 150 x 200, and the rest of the 256 x
    // 256 stays 0.
    ASSERT_TRUE(image.FromLayer(MakeLayer(300, Samples(300 * 200, 9)), true, 256, 0, 9, nullptr));
    EXPECT_EQ(std::pair(image.nWidth, image.nHeight), std::pair(256u, 256u));
    EXPECT_EQ(*image.GetPixel(149, 199), 255);
    EXPECT_EQ(*image.GetPixel(150, 199) + *image.GetPixel(149, 200), 0);

    LayerImage tile(LayerImage::Colour), sheet(LayerImage::Colour);
    tile.FromLayerWindow(MakeLayer(2, {1, 2, 3, 4}), 0, 255);
    sheet.Resize(2, 2);
    // At (-1, -1) only the tile's last pixel, 4, lands on the sheet, and at (1, 1) only its first,
    // 1. The other places miss it altogether; the extreme ones would overflow an int if the tile's
    // size were added to them unchecked.
    for (const auto& [x, y] : {std::pair(-1, -1), {1, 1}, {2, 0}, {0, -2}, {INT_MAX, INT_MIN}})
        sheet.Paste(x, y, tile);
    EXPECT_EQ(GetChannel(sheet), (std::vector{4, 0, 0, 1}));
}

TEST(LayerFilter, RangesAndSharpening)
{
    const Layer source = MakeLayer(5, {50, 100, 250, 400, 500});
    Layer output = MakeLayer(5, Samples(5));
    LayerFilterRange range;
    EXPECT_FALSE(range.AddRange(5, 4));
    // The ranges are added in descending order and their ends are inclusive. Samples outside them
    // become 100, the lowest start, even 500, which lies above both.
    range.AddRange(300, 400);
    range.AddRange(100, 200);
    ASSERT_TRUE(range.Apply(source, output));
    EXPECT_EQ(GetSamples(output), (Samples{100, 100, 100, 400, 100}));
    // Clamping changes only what lies above the highest range: 500 now becomes 400, while 250 in
    // the gap still falls to 100.
    range.SetClamp(true);
    ASSERT_TRUE(range.Apply(source, output));
    EXPECT_EQ(GetSamples(output), (Samples{100, 100, 100, 400, 400}));
    uint8_t nBits = 255;
    LayerMask mask{&nBits, 5, 1};
    ASSERT_TRUE(range.ApplyToMask(source, mask));
    // Bits 1 and 3 stand for 100 and 400. The mask started with all bits set, so this also shows
    // that the three bits past the width are cleared.
    EXPECT_EQ(nBits, 0b01010);

    const Layer spot = MakeLayer(4, {0, 0, 0, 6, 0, 1000, 0, 0, 0, 0, 0, 0});
    // The output still measures 5 x 1 and the source 4 x 3; the filter refuses unequal sizes
    // instead of resizing the output.
    EXPECT_FALSE(range.Apply(spot, output));
    output.Resize(4, 3, 16);
    LayerFilterSharpen sharpen;
    // The peak of 1000 gains 1000, 1333, 2000, 4000 and 8000 as the factor rises. The zeros next
    // to it must stop at 0 rather than wrap round to large unsigned values, and the 6 on the
    // border passes unchanged.
    for (const auto& [nFactor, nPeak] : {std::pair(1, 2000), {2, 2333}, {3, 3000}, {4, 5000}, {5, 9000}}) {
        sharpen.SetFactor(nFactor);
        ASSERT_TRUE(sharpen.Apply(spot, output));
        EXPECT_EQ(GetSamples(output), (Samples{0, 0, 0, 6, 0, uint16_t(nPeak), 0, 0, 0, 0, 0, 0}));
    }
}

TEST(Volume, CrossSectionsAndProjectionsAlongEachAxis)
{
    LayerContainer volume;
    Fill(volume, 3, 2, 2, Digits);
    volume.SetVoxelSize(0.25f, 0.3f, 0.4f);
    // Each case holds the plane at index 1, the maximum, the mean and the spacings of column, row
    // and section. Across Y, for example, rows follow z, so the row spacing is 0.4, and the first
    // mean is (0 + 10) / 2 = 5.
    const std::tuple<uint32_t, Samples, Samples, Samples, Vector> cases[] = {
        {AcrossZ,
         {100, 101, 102, 110, 111, 112},
         {100, 101, 102, 110, 111, 112},
         {50, 51, 52, 60, 61, 62},
         {0.25f, 0.3f, 0.4f}},
        {AcrossY,
         {10, 11, 12, 110, 111, 112},
         {10, 11, 12, 110, 111, 112},
         {5, 6, 7, 105, 106, 107},
         {0.25f, 0.4f, 0.3f}},
        {AcrossX, {1, 11, 101, 111}, {2, 12, 102, 112}, {1, 11, 101, 111}, {0.3f, 0.4f, 0.25f}},
    };
    for (const auto& [nAxis, second, highest, mean, spacings] : cases) {
        Layer layer;
        // A normalized plane needs a layer that already has its size. The empty one is refused,
        // and the same call succeeds further down because the projections have sized the layer by
        // then.
        EXPECT_FALSE(volume.GetNormalizedCrossLayer(nAxis, 1, layer));
        LayerFilterMIPMax maximum;
        maximum.SetSource(&volume, nAxis);
        ASSERT_TRUE(maximum.Apply(layer));
        EXPECT_EQ(GetSamples(layer), highest);
        EXPECT_EQ(Vector(maximum.fColumnSpacing, maximum.fRowSpacing, maximum.fSectionSpacing), spacings);
        LayerFilterMIPAverage average;
        average.SetSource(&volume, nAxis);
        ASSERT_TRUE(average.Apply(layer));
        EXPECT_EQ(GetSamples(layer), mean);
        ASSERT_TRUE(volume.GetNormalizedCrossLayer(nAxis, 1, layer));
        EXPECT_EQ(GetSamples(layer), second);
        // The longest axis has three samples, so index 3 is past the end of each.
        EXPECT_FALSE(volume.GetNormalizedCrossLayer(nAxis, 3, layer));

        // Planes of so few samples are stretched to 8 x 8 without a look beyond them.
        ASSERT_TRUE(volume.CreateCrossLayer(nAxis, 1, layer, true, 0, 0.5));
        EXPECT_EQ(layer.GetRow(0)[0], second.front());
        EXPECT_EQ(layer.GetRow(6)[6], second.back());
        EXPECT_EQ(layer.GetRow(7)[6] + layer.GetRow(6)[7], 0);
    }
    Layer layer;
    ASSERT_TRUE(volume.CreateCrossLayer(AcrossZ, 0, layer, true, 0, 0.25));
    // Column 4 of 8 lies at x = 4 * 3 / 8 = 1.5 and row 2 at y = 2 * 2 / 8 = 0.5, worth 5. A
    // quarter of the way to slice 1 adds 25, and the sum of 31.5 is cut to 31.
    EXPECT_EQ(layer.GetRow(2)[4], 1.5 + 5 + 25 - 0.5);

    volume.GetLayer(1)->nBits = 12;
    // Slice 0 still has 16 bits; one slice of another depth is enough for the cut to be refused.
    EXPECT_FALSE(volume.CreateCrossLayer(AcrossZ, 0, layer, true, 0, 0));
    EXPECT_FALSE(volume.GetLayer(2) || volume.GetLayer(-1));
}

TEST(Volume, WindowsAreGivenOrOfTheDataOrOfTheSettings)
{
    LayerContainer volume;
    Fill(volume, 2, 2, 2, [](int, int, int) { return 0; });
    const auto windows = [&] {
        return Samples{volume.imageWindow.nLow, volume.imageWindow.nHigh, volume.volumeWindow.nLow,
                       volume.volumeWindow.nHigh};
    };
    // 65535 stands for a limit that is not given. With none given, the last argument chooses
    // between the settings (false) and the range of the data (true).
    volume.UpdateValueRange(65535, 65535, 65535, 65535, false);
    EXPECT_EQ(windows(), (Samples{31744, 39768, 33468, 39768}));
    volume.UpdateValueRange(5, 65535, 65535, 65535, true);
    // One given limit is enough for the image window to be taken as passed. The volume window
    // comes from the data, and as every sample is 0 its high end is raised to 1, which keeps the
    // window from being empty.
    EXPECT_EQ(windows(), (Samples{5, 65535, 0, 1}));
}

TEST(PanoramicCurve, SlotsTileAShortCurveAndStayCentredOnALongOne)
{
    PanoramicCurve curve;
    curve.AddPoint({});
    curve.UpdateScale();
    EXPECT_TRUE(curve.GetJaw().vSlots.empty());
    curve.AddPoint({});
    curve.AddPoint({100, 0, 0});
    EXPECT_NEAR(curve.GetLength(), 100, 1e-3);
    // Three stale slots must be replaced by a full set of 16, not added to.
    curve.GetJaw().vSlots.resize(3);
    curve.UpdateScale();
    const std::vector<ArchToothSlot>& toothSlots = curve.GetJaw().vSlots;
    ASSERT_EQ(toothSlots.size(), 16u);
    EXPECT_EQ(std::pair(toothSlots.front().nTooth, toothSlots.back().nTooth), std::pair(18u, 28u));
    // The row is symmetrical: the last slot is as far from the end, 100 - 96.30, as the first is
    // from the start.
    EXPECT_NEAR(toothSlots.front().ptPoint.x, 3.70, 0.01);
    EXPECT_NEAR(toothSlots.back().ptPoint.x, 96.30, 0.01);

    curve.AddPoint({200, 0, 0});
    curve.UpdateScale();
    EXPECT_NEAR(toothSlots[7].fPosition, 100 - 3.9, 0.01);
    // The point is moved behind the curve's back, so UpdateScale has to measure the length again.
    // The middle goes from 100 to 105, while slot 7 keeps its 3.9 mm from it.
    curve.GetJaw().vPoints.back().x = 210;
    curve.UpdateScale();
    EXPECT_NEAR(toothSlots[7].fPosition, 105 - 3.9, 0.01);
}

TEST(Sections, StandOnTheCurveEveryMillimetre)
{
    LayerContainer volume;
    // The doubled point has no direction of its own and must not disturb the sections. In the
    // volume the curve runs from x = -10 to 10.5, and the first section stands half a millimetre
    // in, at -9.5. The heights of 9 and 7 have no effect, as z comes from the frame's centre.
    SetCurve(volume, {{10, 3, 9}, {10, 3, 9}, {-10.5f, 3, 7}});
    volume.frames[0].ptCentre.z = 2;
    std::vector<CrossSectionFrame> sections = GetSections(volume);
    ASSERT_EQ(sections.size(), 20u);
    for (size_t i = 0; i < sections.size(); ++i) {
        EXPECT_TRUE(sections[i].ptCentre.IsNear({-9.5f + float(i), 3, 2}, 1e-3)) << i;
        EXPECT_TRUE(sections[i].vU.IsNear({0, -1, 0}, 1e-4) && sections[i].vV.IsNear({0, 0, 1}, 1e-4));
    }
    volume.sectionSettings.fAngle = 90;
    EXPECT_TRUE(GetSections(volume)[5].vU.IsNear({1, 0, 0}, 1e-3));
    volume.frames[0].vAngles.x = 90;
    EXPECT_TRUE(GetSections(volume)[5].vV.IsNear({0, -1, 0}, 1e-4));

    LayerImage image(LayerImage::Colour);
    image.Resize(40, 20);
    // Four tiles of 20 x 10 pixels are filled row by row, so section 2 opens the second row at (0,
    // 10). Starting at index 3 moves the first centre to -9.5 + 3 = -6.5.
    volume.sectionSettings = {.nFirstIndex = 3, .nColumns = 2, .nRows = 2};
    sections = GetSections(volume, &image);
    ASSERT_EQ(sections.size(), 4u);
    EXPECT_EQ(std::pair(sections[2].nTileX, sections[2].nTileY), std::pair(0u, 10u));
    EXPECT_NEAR(sections[0].ptCentre.x, -6.5, 0.05);
    // Settings that would divide by zero or never advance along the curve must yield no section.
    for (const SectionSettings& bad : {SectionSettings{.fSpacing = 0}, {.fSpacing = NAN}, {.nColumns = 0}}) {
        volume.sectionSettings = bad;
        EXPECT_TRUE(GetSections(volume, &image).empty());
    }
}

TEST(Sections, ThroughABallShowADiscOfItsSize)
{
    // Voxels of 0.5 x 0.4 x 0.6 mm; the ball is at (-3, 2, -1.2) of the model.
    LayerContainer volume;
    Fill(volume, 48, 48, 32, [](int x, int y, int z) {
        return Point(float(x - 24) * 0.5f, float(y - 24) * 0.4f, float(z - 16) * 0.6f).IsNear({3, 2, 1.2f}, 5)
                   ? 4000
                   : 0;
    });
    volume.SetVoxelSize(0.5f, 0.4f, 0.6f);
    volume.frames[0].ptCentre.z = 1.2f;
    // Slanted, and 5.5 mm long up to the middle of the ball.
    SetCurve(volume, {{0.3f, -2.4f, 0}, {-6.3f, 6.4f, 0}});
    LayerImage image(LayerImage::Colour);
    image.Resize(64, 64);
    for (const auto& [fSlab, nSharpen] : {std::pair(0.0f, 0), {2.0f, 0}, {-2.0f, 0}, {0.0f, 3}}) {
        volume.sectionSettings = {.fSlabThickness = fSlab, .nFirstIndex = 5};
        ASSERT_EQ(GetSections(volume, &image, nSharpen).size(), 1u);
        // Starts as a null rectangle and grows into the bounding box of the bright pixels. The
        // ball's diameter of 10 mm should span 40 of them, whatever the slab or sharpening.
        QRect disc;
        for (int y = 0; y < 64; ++y)
            for (int x = 0; x < 64; ++x)
                if (*image.GetPixel(x, y) > 124)
                    disc |= QRect(x, y, 1, 1);
        EXPECT_NEAR(disc.width() * 0.25, 10, 0.5) << fSlab;
        EXPECT_NEAR(disc.height() * 0.25, 10, 0.6) << fSlab;
        EXPECT_LE((disc.center() - QPoint(32, 32)).manhattanLength(), 1) << fSlab;
    }
}

TEST(Volume, APickPassesAirAndWhatIsClippedAway)
{
    GLCanvas canvas;
    LayerContainer volume;
    Math::Matrix view;
    view.Scale(0.1f, 0.1f, -0.1f);
    Math::VolumePoint picked;
    EXPECT_FALSE(volume.PickVolumePoint(view, 0, 0, picked));
    // From the top: air, metal beyond the window, bone, air, bone.
    Fill(volume, 2, 2, 6,
         [](int x, int, int z) { return x == 0 ? std::array{0, 900, 500, 0, 600, 0}[z] : 0; });
    volume.SetVoxelSize(1, 1, 1);
    volume.volumeWindow = {400, 800};
    // Undoing the scale of 0.1 puts the pick at 0.5 in the model, which is column 0 because x is
    // reversed. Slice 2 of 6 has its middle at z = 3 - 2.5 = 0.5. The pick at -0.05 meets the
    // empty column, and the one at 0.15 misses the box.
    ASSERT_TRUE(volume.PickVolumePoint(view, 0.05f, 0.05f, picked));
    EXPECT_TRUE(picked.ptPosition.IsNear({0.5f, 0.5f, 0.5f}, 1e-4));
    EXPECT_EQ(picked.nValue, 500u);
    EXPECT_FALSE(volume.PickVolumePoint(view, -0.05f, 0.05f, picked));
    EXPECT_FALSE(volume.PickVolumePoint(view, 0.15f, 0.05f, picked));
    // The plane through the origin takes away the half with positive z, and with it the bone of
    // 500; the next one is at z = 3 - 4.5 = -1.5.
    volume.SetClipPlane(true, {}, {0, 0, -1});
    ASSERT_TRUE(volume.PickVolumePoint(view, 0.05f, 0.05f, picked));
    EXPECT_EQ(picked.nValue, 600u);
}

TEST(Volume, FramePlanesAreOutlinedWithinItsBox)
{
    GLCanvas canvas;
    LayerContainer volume;
    Fill(volume, 60, 40, 10, Digits);
    volume.SetVoxelSize(1, 1, 1);
    // At y = 100 the centre is far outside the box, which reaches only to 20, so the plane across
    // y must not show.
    volume.frames[LayerContainer::FreeFrame].ptCentre = {10, 100, 0};
    glViewport(0, 0, 100, 100);
    glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
    // One pixel covers one unit, and the half-unit shift puts whole coordinates on pixel centres:
    // column 40 is x = -10, where the frame's x of 10 appears in the model. The box spans columns
    // 20 to 80 and rows 30 to 70.
    glOrtho(-50.5, 49.5, -49.5, 50.5, -50, 50);
    volume.OGLDrawFramePlanes(false);
    // From above, the red plane is a line and the yellow one a rectangle without a diagonal.
    EXPECT_EQ(canvas.GetPixel(40, 50), QColor(Qt::red));
    EXPECT_EQ(canvas.GetPixel(80, 50), QColor(Qt::yellow));
    EXPECT_EQ(canvas.GetPixel(60, 30), QColor(Qt::yellow));
    for (int x = 43; x < 78; ++x)
        EXPECT_EQ(canvas.GetPixel(x, 40), QColor(Qt::black)) << x;
    EXPECT_EQ(canvas.GetPixel(40, 20), QColor(Qt::black));
}

TEST(Volume, TexturesHaveNamesOfTheirOwn)
{
    GLCanvas canvas;
    // Binding creates texture 100 without glGenTextures, so the volume has to obtain unused names
    // instead of numbering its own.
    glBindTexture(GL_TEXTURE_2D, 100);
    std::vector<uint32_t> names;
    {
        LayerContainer volume;
        Fill(volume, 12, 5, 3, [](int x, int, int) { return x < 6 ? 0 : 1000; });
        volume.UpdateValueRange(0, 1, 500, 1500, false);
        volume.Run();
        names = volume.vTextureNames;
        ASSERT_EQ(names.size(), 3u);
        EXPECT_TRUE(volume.bTexturesDone);
        EXPECT_EQ((std::array{volume.nTextureWidth, volume.nTextureHeight, volume.nTextureDepth}),
                  (std::array{16u, 8u, 8u}));
        uint32_t pixels[8][16] = {};
        glBindTexture(GL_TEXTURE_2D, names[2]);
        glGetTexImage(GL_TEXTURE_2D, 0, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
        EXPECT_EQ(pixels[3][2], 0u);
        // Bone is white with an alpha of (1000 - 500) * 255 / 1000 = 127, or 0x7F in the top byte.
        // Air lies below the window and is entirely 0.
        EXPECT_EQ(pixels[3][12], 0x7FFFFFFFu);
    }
    // The end of the inner scope destroyed the volume, which must delete its own textures and
    // leave number 100 alone.
    EXPECT_FALSE(glIsTexture(names[0]));
    EXPECT_TRUE(glIsTexture(100));
}

TEST(Volume, TexturesThatTheDriverRefusesAreMadeSmallerUntilThatIsUseless)
{
    /// Leaves the error behind that a driver without memory would.
    struct Driver : Utils::Progress {
        // Run calls this for each attempt once the width is chosen, which makes it the place to
        // record the width and to raise a GL error that Run will find.
        void SetRange(int, int) override
        {
            vAsked.push_back(volume.nTextureWidth);
            if (volume.nTextureWidth > nLargest)
                glEnable(GL_NONE);
        }
        void SetValue(int) override {}
        LayerContainer volume;
        uint32_t nLargest = 128;
        std::vector<uint32_t> vAsked;
    };
    GLCanvas canvas;
    Driver driver;
    LayerContainer& volume = driver.volume;
    Fill(volume, 300, 5, 2, [](int x, int, int) { return x; });
    volume.pProgress = &driver;
    volume.Run();
    // 300 is rounded up to 512 and halved until the driver accepts 128. The exchange also empties
    // the list for the second run.
    EXPECT_EQ(std::exchange(driver.vAsked, {}), (std::vector{512u, 256u, 128u}));
    ASSERT_EQ(volume.vTextureNames.size(), 2u);
    GLint nWidth = 0;
    glBindTexture(GL_TEXTURE_2D, volume.vTextureNames[1]);
    glGetTexLevelParameteriv(GL_TEXTURE_2D, 0, GL_TEXTURE_WIDTH, &nWidth);
    EXPECT_EQ(nWidth, 128);

    // With every size refused, Run starts from the 128 it had reached, tries 64 and gives up. It
    // still counts as done, so that the attempt is not repeated, and holds no textures.
    driver.nLargest = 0;
    volume.bTexturesDone = false;
    volume.Run();
    EXPECT_EQ(driver.vAsked, (std::vector{128u, 64u}));
    EXPECT_TRUE(volume.bTexturesDone && volume.vTextureNames.empty());
}
