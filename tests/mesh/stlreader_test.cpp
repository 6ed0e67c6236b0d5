/*
 * Checks the reading of binary STL files, first with small files built byte by byte, then with
 * whole surfaces that go to disk and come back. ReadBytes writes its bytes to a temporary file and
 * leaves the corners it gets in the fixture, where the test looks at them. Corners are expected
 * with x negated, the step from the frame of the file to that of the model.
 */
#include "kiru/mesh/stlreader.h"
#include "tests/support/fixtures/surfaces.h"

#include <QFile>
#include <QTemporaryDir>
#include <gtest/gtest.h>

namespace Kiru::Mesh
{
namespace
{

class StlReader : public testing::Test
{
protected:
    StlResult ReadBytes(const QByteArray& bytes)
    {
        // WriteOnly empties the file, so a short case keeps no bytes of a longer one, and close
        // writes out the data before the reader opens it.
        QFile file(folder.filePath("case.stl"));
        EXPECT_TRUE(file.open(QIODevice::WriteOnly) && file.write(bytes) == bytes.size());
        file.close();
        return ReadStl(file.fileName().toStdWString(), corners);
    }

    QTemporaryDir folder;
    std::vector<Point> corners;
};

// A record is 50 bytes: twelve floats, the normal first, then two attribute bytes that must be
// skipped. count is written as given and need not match records.
QByteArray MakeStl(uint32_t count, int records)
{
    // A header like this one is also how the text form begins.
    QByteArray bytes = QByteArray("solid of some program").leftJustified(80, ' ');
    bytes.append(reinterpret_cast<const char*>(&count), 4);
    const float values[12] = {0, 0, 1, 1, 2, 3, 4, 5, 6, 7, 8, 9};
    for (int i = 0; i < records; ++i)
        bytes.append(reinterpret_cast<const char*>(values), sizeof values).append(2, '\xFF');
    return bytes;
}

TEST_F(StlReader, NegatesXAndKeepsTheOrder)
{
    ASSERT_EQ(ReadBytes(MakeStl(1, 1)), StlResult::Read);
    EXPECT_EQ(corners, (std::vector<Point>{{-1, 2, 3}, {-4, 5, 6}, {-7, 8, 9}}));
    // More than are read at once.
    ASSERT_EQ(ReadBytes(MakeStl(10000, 10000)), StlResult::Read);
    EXPECT_EQ(corners.size(), 30000u);
    EXPECT_EQ(corners.back(), Point(-7, 8, 9));
}

TEST_F(StlReader, RefusesWhatDoesNotFit)
{
    // The size has to be 84 + 50 * count: MakeStl(2, 1) has 134 bytes instead of 184. One spare
    // byte is too many, and a count of 0 is refused although its size fits.
    const QByteArray cases[] = {"", "solid text\nendsolid", MakeStl(0, 0), MakeStl(2, 1), MakeStl(1, 2),
                                MakeStl(1, 1) + '\0',
                                // 50 times this count is 50 in 32 bits.
                                MakeStl(0x80000001u, 1)};
    for (const QByteArray& bytes : cases) {
        EXPECT_EQ(ReadBytes(bytes), StlResult::NotValid) << bytes.size();
        EXPECT_TRUE(corners.empty());
    }
    EXPECT_EQ(ReadStl(L"/no/such/file.stl", corners), StlResult::CannotOpen);
}

/// A solid that winds counter-clockwise in its file is clockwise in the model frame.
TEST_F(StlReader, BringsSolidsIntoTheModelFrame)
{
    const std::wstring path = folder.filePath("solid.stl").toStdWString();
    const Fixtures::Surface model = Fixtures::JawModel(5000, false);
    ASSERT_TRUE(Fixtures::WriteStl(model, path));
    const Fixtures::SurfaceFacts facts = Fixtures::Examine(Fixtures::ReadStl(path));
    EXPECT_TRUE(facts.IsSolid()) << facts;
    // The volume is signed, so a reversed winding would show here too.
    EXPECT_NEAR(facts.fVolume, Fixtures::Examine(model).fVolume, 1);
}

TEST_F(StlReader, ReadsSampleScans)
{
    const std::wstring path = Fixtures::FindSample("jaws/p26_jaw_lower_small.stl");
    if (path.empty())
        GTEST_SKIP() << "No sample data here";
    const Fixtures::SurfaceFacts facts = Fixtures::Examine(Fixtures::ReadStl(path));
    EXPECT_TRUE(facts.IsManifold()) << facts;
    EXPECT_EQ(facts.nFaces, 24791);
    EXPECT_LT(facts.fVolume, 0);
}

} // namespace
} // namespace Kiru::Mesh
