/*
 * Checks how a scanned volume, with its windows, curves, section settings and texts, passes
 * through loading and saving of a study file. Slice packs samples with zlib and Settings gives a
 * run of bytes shared by the newer and the older curve chunk. One test saves and reloads a full
 * file, one feeds the older chunk forms, and the last tries damaged chunks against a volume that
 * is already open.
 */
#include "kiru/layers/layercontainer.h"
#include "kiru/studies/studydata.h"
#include "tests/studies/studybytes.h"

#include <zlib.h>

namespace Kiru::Fixtures
{
namespace
{

using VolumeChunks = StudyFileTest;

// The sizes and bit depth are written as given and not checked against the samples, so a test can
// make a header that contradicts its data. Samples take two bytes each even when nBits is 8.
Bytes Slice(int nWidth, int nHeight, int nBits, const std::vector<uint16_t>& samples)
{
    std::string packed(100, '\0');
    // Holds the room available on the way in and the packed length on the way out; the unused rest
    // of the buffer is cut off below.
    uLongf nSize = packed.size();
    compress(reinterpret_cast<Bytef*>(packed.data()), &nSize, reinterpret_cast<const Bytef*>(samples.data()),
             samples.size() * 2);
    return Bytes().I({nWidth, nHeight, nBits}).Raw(packed.substr(0, nSize));
}

Bytes Settings()
{
    return Bytes().F({2}).I({7}).F({3, 25}).I({4}).F({90}).I({2, 3, 9});
}

TEST_F(VolumeChunks, AVolumeComesBackWithItsWindowsCurvesAndTexts)
{
    // Windows are stored as 16-bit numbers with the low byte first: the closing bytes 0, 1 of
    // chunk 0x210 mean 0 + 1 * 256, the nHigh of 256 expected below. The file name in 0x1c10 has
    // to survive unchanged, with its dots, percent sign and non-ASCII letter.
    const std::pair<uint32_t, Bytes> chunks[] = {{0x200, Bytes().F({0.2f, 0.3f, 0.5f})},
                                                 {0x210, Bytes().B({10, 0, 20, 0, 30, 0, 0, 1})},
                                                 {0x1d00, Bytes()
                                                              .F({1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12})
                                                              .Raw(Settings().data)
                                                              .I({1})
                                                              .F({1, 0, 0, 0, 1, 0})
                                                              .I({2})
                                                              .F({30, 0, 0, -30, 0, 0})
                                                              .I({1})
                                                              .F({1, 2, 3, 0, 1, 0})
                                                              .I({18})
                                                              .F({4, 5})
                                                              .Zeros(32)
                                                              .F({0, 0, 0, 0, 0, 7})
                                                              .Zeros(72)},
                                                 {0x203, Bytes().Raw("Ada")},
                                                 {0x205, Bytes().Raw("1990.01.02")},
                                                 {0x209, Bytes().Blob("date").Blob("time").Blob("dose")},
                                                 {0x1c10, Bytes().I({1}).Text(L"../%s/ż.dcm")}};
    // Slices share one chunk number, and their order in the file makes the layer index: 5, 6, 7, 8
    // become layer 1.
    Bytes file = StudyHeader()
                     .Chunk(0x100, Slice(2, 2, 16, {1, 2, 3, 65535}))
                     .Chunk(0x100, Slice(2, 2, 16, {5, 6, 7, 8}));
    for (const auto& [nId, payload] : chunks)
        file.Chunk(nId, payload);
    file.Chunk(0x1890, Bytes().I({0}));
    ASSERT_TRUE(Load(file));

    const std::string saved = Save();
    for (const auto& [nId, payload] : chunks)
        EXPECT_TRUE(FindAll(saved, nId) == std::vector{payload.data}) << std::hex << nId;
    // The values are read from the reloaded copy, so the slices, which the loop above does not
    // compare, are shown to survive saving too. Row 1, column 1 of layer 0 is the fourth sample,
    // 65535, the largest that 16 bits hold.
    ASSERT_TRUE(Load(Bytes().Raw(saved)));
    const Layers::LayerContainer& volume = *study.GetData().pVolume;
    ASSERT_EQ(volume.GetSize(), (std::array<uint32_t, 3>{2, 2, 2}));
    EXPECT_EQ(volume.GetLayer(0)->GetRow(1)[1], 65535);
    EXPECT_EQ(volume.GetLayer(1)->GetRow(0)[1], 6);
    EXPECT_EQ(volume.volumeWindow.nHigh, 256);
    EXPECT_EQ(volume.sectionSettings.fAngle, 90);
    EXPECT_EQ(volume.frames[0].ptCentre.z, 7);
    EXPECT_EQ(volume.curve.jaws[0].vSlots.at(0).nTooth, 18u);
}

TEST_F(VolumeChunks, TheOldFormsGiveBothJawsTheirCurves)
{
    // The name in 0x204 ends at its zero byte, so the x after it is dropped, and 0x209 brings a
    // date without a time. The two points in 0x1c00 go to both jaws, and 0x1d10 then adds one to
    // the second jaw only, giving 2 and 3.
    ASSERT_TRUE(Load(
        StudyHeader()
            .Chunk(0x201, Bytes().B({10, 0, 20, 0}))
            .Chunk(0x204, Bytes().Raw("Love").B({0, 'x'}))
            .Chunk(0x209, Bytes().Blob("date"))
            .Chunk(0x1c00,
                   Bytes().Zeros(48).I({2}).F({30, 0, 0, -30, 0, 0, 1, 0, 0, 0, 1, 0}).Raw(Settings().data))
            .Chunk(0x1d10, Bytes().I({1}).F({-40, 9, 0}))));
    const Layers::LayerContainer& volume = *study.GetData().pVolume;
    EXPECT_EQ(volume.volumeWindow.nHigh, 20);
    // Joined, the three texts give Lovedate only if the name is cut at the zero byte and the time
    // stays empty.
    EXPECT_EQ(volume.sLastName + volume.sStudyDate + volume.sStudyTime, "Lovedate");
    EXPECT_EQ(volume.curve.jaws[0].vPoints.size(), 2u);
    EXPECT_EQ(volume.curve.jaws[1].vPoints.size(), 3u);
    EXPECT_EQ(volume.curve.jaws[1].frameVectors[1], Math::Vector(0, 1, 0));
    EXPECT_EQ(volume.sectionSettings.nRows, 3u);
    EXPECT_EQ(volume.curve.GetCurrentJaw(), 0u);
}

TEST_F(VolumeChunks, DamageLeavesTheOpenVolume)
{
    // A good volume has to be open first, as its single sample of 42 is the mark that later shows
    // whether a failed load touched it.
    ASSERT_TRUE(Load(StudyHeader().Chunk(0x100, Slice(1, 1, 8, {42}))));
    // The slices have bit depths of 7 and 17, one sample too few, one too many, and sides of
    // 65536, whose product is 2^32 and wraps to 0 in 32 bits. The others end early or announce far
    // more entries than follow.
    const std::pair<uint32_t, Bytes> damaged[] = {
        {0x100, Slice(1, 1, 7, {1})},          {0x100, Slice(1, 1, 17, {1})},
        {0x100, Slice(2, 1, 16, {1})},         {0x100, Slice(1, 1, 16, {1, 2})},
        {0x100, Slice(65536, 65536, 16, {1})}, {0x200, Bytes().F({1, 2})},
        {0x1c10, Bytes().I({0x7FFFFFFF})},     {0x1d10, Bytes().I({0xFFFFFFFF})}};
    for (const auto& [nId, payload] : damaged) {
        EXPECT_FALSE(Load(StudyHeader().Chunk(nId, payload))) << std::hex << nId;
        // Checked after every refusal, so a load may replace the open volume only once the whole
        // file has been accepted.
        EXPECT_EQ(study.GetData().pVolume->GetLayer(0)->GetRow(0)[0], 42);
    }
}

} // namespace
} // namespace Kiru::Fixtures
