/*
 * Checks that arch data read from chunks is written back byte for byte, that damaged payloads are
 * refused, and that older sections are turned into the model's frame. Payloads are spelled as raw
 * bytes, mostly with floats counting up from 1, so that a value read back tells its place in the
 * payload. The fixture hands a payload to a reader, which fills the arches of its document.
 */
#include "kiru/arches/archfiles.h"
#include "kiru/arches/casearches.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/grid.h"

#include <QBuffer>
#include <gtest/gtest.h>

namespace Kiru::Arches
{
namespace
{

using Math::Point;

// The type of an argument sets its size: a char adds one byte and 0u four, with no padding between
// them. Pass plain values, as a std::string would give the bytes of its object and not its text.
template <typename... T>
std::string Spell(const T&... values)
{
    std::string bytes;
    (bytes.append(reinterpret_cast<const char*>(&values), sizeof values), ...);
    return bytes;
}

std::string Count(int nValues)
{
    std::string bytes;
    for (int i = 1; i <= nValues; ++i)
        bytes += Spell(static_cast<float>(i));
    return bytes;
}

class ArchFilesTest : public testing::Test
{
protected:
    bool Read(uint32_t nId, Geometry::StudyChunkReader read, const std::string& payload)
    {
        Geometry::StudySection section(document);
        Geometry::StudyChunk chunk({nId, payload}, section);
        return read(chunk);
    }

    Geometry::Geometry document{nullptr};
    CaseArches& arches = document.GetArches();
};

TEST_F(ArchFilesTest, ChunksAreReadAndWrittenAsTheyAreSpelled)
{
    // 4 + 1 + 44 + 1 + 4 + 4 + 64 bytes make the 122 checked below.
    const std::string form = Spell(0u, '\1') + Count(11) + Spell('\1', 0.5f, 1u) + Count(16);
    const std::string curve = Spell(1u, Point(7, 8, 9)) + Count(48);
    const std::string points = Spell('\0', Point(1, 2, 3), '\3', Point(4, 5, 6));
    // Listed in the order of writing. 0xd10 is written even though it is empty, and the upper
    // curve, read from an empty payload, comes back as a count of 0 with 192 zero bytes.
    const std::pair<uint32_t, std::string> expected[] = {
        {0x630, form},   {0x640, form},      {0xd00, Count(6)}, {0xd10, ""},
        {0xd20, points}, {0xd30, Count(96)}, {0x2100, curve},   {0x2000, Spell(0u) + std::string(192, '\0')}};
    // The 5 that opens the lower form and the point filed under list 4 are not kept, as the
    // expected bytes show.
    ASSERT_TRUE(Read(0x630, LoadChunkMAXILLAARCH, form) &&
                Read(0x640, LoadChunkMANDIBLEARCH, Spell(5u) + form.substr(4)) &&
                Read(0xd00, LoadChunkFIORELLIARCH_CURVE, Count(6)) &&
                Read(0xd20, LoadChunkFIORELLIARCH_POINTS, points + Spell('\4', Point())) &&
                Read(0xd30, LoadChunkFIORELLIARCH_TOOTH_PARAMETERS, Count(96)) &&
                Read(0x2100, LoadArchCurve, curve) && Read(0x2000, LoadArchCurve, ""));
    EXPECT_EQ(form.size(), 122u);
    EXPECT_EQ(arches.archMaxilla.data.position, Point(6, 7, 8));
    EXPECT_EQ(arches.archMaxilla.GetParameter(8), 1);
    EXPECT_EQ(arches.archMandible.GetParameter(24), 9);
    // Each tooth has three values, with the gap second. Tooth 24 has index 8, so its third value
    // is 8 * 3 + 3 = 27.
    EXPECT_EQ(arches.lowerCurve.GetToothGap(16), 2);
    EXPECT_EQ(arches.lowerCurve.GetStripping2(24), 27);
    EXPECT_EQ(arches.fiorelliArch.GetToothGap(11), 26);

    Geometry::Geometry copy(nullptr);
    // Writing from a copy also shows that copying carries the arch data along.
    copy.CopyPartsFrom(document);
    QBuffer file;
    file.open(QIODevice::WriteOnly);
    ASSERT_TRUE(WriteArchChunks(file, copy) && WriteArchCurveChunks(file, copy));
    std::string whole;
    for (const auto& [nId, payload] : expected)
        whole += Spell(nId, static_cast<uint32_t>(payload.size())) + payload;
    EXPECT_TRUE(file.data().toStdString() == whole);

    // The model file keeps the curves.
    file.buffer().clear();
    // Clearing the bytes doesn't move the write position back to the start.
    file.seek(0);
    ASSERT_TRUE(document.SaveKIRUData(file, nullptr));
    EXPECT_TRUE(file.data().contains(QByteArray::fromStdString(Spell(0x2100u, 208u) + curve)));
    ASSERT_TRUE(copy.LoadKIRUSection(255, {0x2000, curve}));
    EXPECT_EQ(copy.GetArches().upperCurve.GetToothGap(8), 2);
}

TEST_F(ArchFilesTest, DamagedChunksAreRefused)
{
    // One byte short of a whole form.
    EXPECT_FALSE(Read(0x630, LoadChunkMAXILLAARCH, std::string(121, '\0')));
    EXPECT_FALSE(Read(0x2000, LoadArchCurve, Spell(0xFFFFFFFFu)));
    // 16 bytes are no whole number of 12-byte points, and the 12 bytes below fall short of a list
    // number with its point, which take 13.
    EXPECT_FALSE(Read(0xd00, LoadChunkFIORELLIARCH_CURVE, Count(4)));
    EXPECT_FALSE(Read(0xd20, LoadChunkFIORELLIARCH_POINTS, Count(3)));
    EXPECT_TRUE(arches.upperCurve.data.vControlPoints.empty());
}

TEST_F(ArchFilesTest, OldSectionsAreTurnedIntoTheModelFrame)
{
    const std::string form = Spell(0u, Point(1, 2, 3), Point(4, 5, 6), Point(0, 0, 90), 7.0f, 8.0f, 9.0f);
    const std::pair<uint32_t, std::string> sections[] = {{2301, form + form},
                                                         {5100, Count(32)},
                                                         {5000, Count(3)},
                                                         {5001, Count(6)},
                                                         {5002, Spell('\4', Point(), '\1', Point(1, 2, 3))},
                                                         {5300, Spell(Point(), Point(1, 2, 3))}};
    for (const auto& [nTag, payload] : sections) {
        Geometry::Geometry other(nullptr);
        // Tried on a document of its own, so that nothing from the shortened payload can reach the
        // checks below.
        EXPECT_FALSE(other.LoadKIRUSection(3, {nTag, std::span(payload).first(payload.size() - 1)})) << nTag;
        EXPECT_TRUE(document.LoadKIRUSection(4, {nTag, payload})) << nTag;
    }
    const ArchData& data = arches.archMandible.data;
    // Each kind of data is converted in its own way. From (1, 2, 3) an arch position becomes (-1,
    // -2, 3), a curve or tooth point (-2, -1, 3) and the grid position (-2, 1, 3); the arch's
    // scale swaps x and y.
    EXPECT_LT(data.position.Distance({-1, -2, 3}), 1e-4);
    EXPECT_NEAR(data.rotation.z, 90, 0.01);
    EXPECT_EQ(data.scale, Point(5, 4, 6));
    EXPECT_EQ(data.fMidlineShift, 9);
    // These values follow the tooth ids, id + 1, unlike the form chunk, where the first belongs to
    // tooth 8.
    EXPECT_EQ(arches.archMaxilla.GetParameter(0), 1);
    EXPECT_EQ(arches.archMandible.GetParameter(16), 17);
    EXPECT_EQ(arches.fiorelliArch.vUpperCurve, std::vector<Point>{Point(-2, -1, 3)});
    EXPECT_EQ(arches.fiorelliArch.toothPairs[1], std::vector<Point>{Point(-2, -1, 3)});
    const Geometry::Grid& grid = *document.pGrid;
    EXPECT_EQ(Point(grid.fPosition[0], grid.fPosition[1], grid.fPosition[2]), Point(-2, 1, 3));
    EXPECT_NEAR(grid.fRotation[2], 90, 0.01);
}

} // namespace
} // namespace Kiru::Arches
