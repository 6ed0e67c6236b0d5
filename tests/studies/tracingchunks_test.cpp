/*
 * Builds study files in memory from numbered chunks, loads them, and checks what becomes of the
 * tracings drawn on X-ray pictures. The small payload builders give the older, shorter records,
 * and WholeTracing extends them to the newer form, so one set of bytes serves as input and as the
 * expected output. The tests load such a file, look at the tracing through its picture, save the
 * study and compare chunk payloads byte for byte. Damaged files and tracings whose picture is
 * absent come last.
 */
#include "kiru/cephalometry/casecephalometry.h"
#include "kiru/cephalometry/cephalometry.h"
#include "kiru/images/casepictures.h"
#include "tests/studies/studybytes.h"

namespace Kiru::Fixtures
{
namespace
{

using Chunks = std::vector<std::pair<uint32_t, Bytes>>;

Bytes Head(int nPicture, const std::wstring& name)
{
    return Bytes().I({nPicture}).Text(name).I({1});
}

Bytes OldLandmark()
{
    return Bytes().I({7}).Text(L"Sella").Text(L"S").I({1, 2, 3}).F({0, 4, 5}).B({1}).I({8, 9});
}

Bytes OldLine()
{
    return Bytes().I({3}).Text(L"Base").Text(L"SN").I({7, 8});
}

Bytes OldItem()
{
    return Bytes().I({4}).Text(L"Angle").Text(L"SNA").I({2}).F({82, 2}).I({7, 8, 9}).B({1});
}

Bytes OldContour()
{
    return Bytes().I({1, 0, 0}).F({0, 6, 7});
}

// The head has to come first, since a landmark without one makes the load fail. nPicture goes into
// both the head and the 0x2504 chunk, so the two agree on the picture.
Chunks WholeTracing(int nPicture)
{
    return {{0x1101, Head(nPicture, L"Own").B({1})},
            {0x1202, OldLandmark().I({4}).Text(L"middle").I({10, 20, 30}).F({45}).B({1})},
            {0x1301, OldLine().I({40, 50, 60, 2}).B({0, 1})},
            {0x1401, OldItem().I({11})},
            {0x1500, Bytes().Blob("bytes of an image")},
            {0x1551, OldContour().F({0, 1, 2}).Shift(3)},
            {0x1560, Bytes().B({1}).F({0, 1, 2}).B({0}).F({0, 3, 4}).Text(L"Line 9")},
            {0x2504, Bytes().I({1, nPicture}).Text(L"Class II")}};
}

class TracingChunks : public StudyFileTest
{
protected:
    /// With a picture for each of these numbers.
    static Bytes AddModel(Bytes file, std::initializer_list<int> numbers, const Chunks& chunks)
    {
        // The file is taken by value and returned, so calls can nest: the inner call's model comes
        // first and the outer call's model follows it.
        BeginModel(file, L"model");
        for (const int nNumber : numbers)
            file.Chunk(0x601, Bytes().Text(L"X-ray").Text(L"").I({nNumber}).Blob("picture"));
        for (const auto& [nId, payload] : chunks)
            file.Chunk(nId, payload);
        return file;
    }
    // The picture keeps ownership, and the result is null when it has no tracing. A wrong index
    // throws from at() instead of reading past the end.
    Cephalometry::Cephalometry* Tracing(uint32_t nModel, size_t nPicture) const
    {
        return Model(nModel).GetPictures().vImages.at(nPicture)->pCephalometry.get();
    }
};

TEST_F(TracingChunks, ATracingOfTheSecondModelComesBackOnItsPicture)
{
    // Pictures are found by their number, not their place: number 0 is the second picture of the
    // second model, so the tracing must appear at (1, 1).
    ASSERT_TRUE(Load(AddModel(AddModel(StudyHeader(), {5}, {}), {9, 0}, WholeTracing(0))));
    EXPECT_FALSE(Tracing(0, 0) || Tracing(1, 0));
    ASSERT_TRUE(Tracing(1, 1));
    const auto& tracing = *Tracing(1, 1);
    EXPECT_EQ(Model(1).GetCephalometry().GetCurrentXRayTracing(), &tracing);
    EXPECT_EQ(tracing.description, L"Class II");
    const auto& point = tracing.points.at(0);
    EXPECT_TRUE(point.bPlaced && point.nConstruction == 4 && point.nFirstRef == 8 && point.fAngle == 45);
    const auto& line = tracing.lines.at(0);
    EXPECT_TRUE(line.nKind == 2 && !line.bExtendFirst && line.bExtendSecond && line.colour[0] == 40);
    // The contour stores its point as 0, 6, 7 and is followed by a shift of 3, so the point is
    // read back as 3, 6, 7.
    EXPECT_EQ(tracing.softTissues.at(0).GetPoint(0), Math::Point(3, 6, 7));

    const std::string saved = Save();
    // Saving renumbers the pictures through all models: 5, 9 and 0 become 0, 1 and 2, so the
    // tracing loaded for picture 0 is written for picture 2.
    for (const auto& [nId, payload] : WholeTracing(2))
        EXPECT_TRUE(FindAll(saved, nId).back() == payload.data) << std::hex << nId;
    // The model without a tracing still gets a 0x2504 chunk holding a single 0, which is why the
    // loop above takes the last match.
    EXPECT_EQ(FindAll(saved, 0x2504).front(), Bytes().I({0}).data);
    EXPECT_EQ(study.GetSaveObstacle(Studies::FileFormat::StudyFile), L"");

    // The copy needs its own tracing, with pGeometry pointing at the model copied into; otherwise
    // it would go on working with the source model.
    Model(0).CopyFrom(Model(1));
    ASSERT_TRUE(Tracing(0, 1));
    EXPECT_NE(Tracing(0, 1), &tracing);
    EXPECT_EQ(Tracing(0, 1)->pGeometry, &Model(0));
    EXPECT_EQ(Tracing(0, 1)->points.size(), 1u);
}

TEST_F(TracingChunks, OldFormsGetTheDefaultsAndASecondHeadBeginsAnew)
{
    Chunks chunks = WholeTracing(0);
    // These shorter records follow a complete tracing of the same picture, so anything left over
    // from the first one would show up in the saved file.
    chunks.insert(chunks.end(), {{0x1100, Head(0, L"Old")},
                                 {0x1200, OldLandmark()},
                                 {0x1300, OldLine()},
                                 {0x1400, OldItem()},
                                 {0x1550, OldContour()}});
    ASSERT_TRUE(Load(AddModel(StudyHeader(), {-1}, chunks)));
    const std::string saved = Save();
    // Old records are saved under the newer numbers with the lacking fields filled in: a line, for
    // instance, gets colour 0, 0, 255, kind 0 and no extension at either end.
    const Chunks expected = {{0x1101, Head(0, L"Old").B({0})},
                             {0x1202, OldLandmark().I({0}).Text(L"").I({0, 255, 0}).F({0}).B({0})},
                             {0x1301, OldLine().I({0, 0, 255, 0}).B({0, 0})},
                             {0x1401, OldItem().I({0})},
                             {0x1551, OldContour().F({0, 0, 0}).Shift(0)}};
    // Comparing with a list of one payload also proves that the first tracing was replaced and not
    // kept beside the second.
    for (const auto& [nId, payload] : expected)
        EXPECT_TRUE(FindAll(saved, nId) == std::vector{payload.data}) << std::hex << nId;
    EXPECT_TRUE(FindAll(saved, 0x1560).empty());
}

TEST_F(TracingChunks, DamageIsRefusedAndATracingOfNoPictureIsNamed)
{
    // Each round starts from an intact set and shortens one chunk by a byte, so a refusal can be
    // put down to that chunk.
    for (size_t i = 0; i < WholeTracing(0).size(); ++i) {
        Chunks chunks = WholeTracing(0);
        chunks[i].second.data.pop_back();
        EXPECT_FALSE(Load(AddModel(StudyHeader(), {0}, chunks))) << std::hex << chunks[i].first;
    }
    EXPECT_FALSE(Load(AddModel(StudyHeader(), {0}, {{0x1200, OldLandmark()}})));
    // The contour announces 2147483647 in its first number and then ends, so the load must fail
    // rather than rely on that number.
    EXPECT_FALSE(Load(AddModel(StudyHeader(), {0}, {WholeTracing(0)[0], {0x1550, Bytes().I({0x7FFFFFFF})}})));

    // A tracing for picture 4, which the file lacks, does not stop the load, but the save obstacle
    // must then be a non-empty text.
    ASSERT_TRUE(Load(AddModel(StudyHeader(), {0}, WholeTracing(4))));
    EXPECT_FALSE(Tracing(0, 0));
    EXPECT_NE(study.GetSaveObstacle(Studies::FileFormat::StudyFile), L"");
}

} // namespace
} // namespace Kiru::Fixtures
