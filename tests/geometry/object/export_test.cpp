/*
 * Exports objects to binary STL in a temporary folder and reads the files back byte by byte. The
 * tests cover the coordinates and normals written, the progress reported, failures that must leave
 * an old file as it was, and running the export through a host. Listing the folder shows that no
 * other file is left behind.
 */
#include "kiru/utils/progress.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/objects.h"
#include "tests/support/system.h"

#include <QDir>
#include <QTemporaryDir>
#include <gmock/gmock.h>

#include <cstring>

using namespace Kiru;
using testing::ElementsAre;

namespace
{

class ProgressValues : public Utils::Progress
{
public:
    void SetRange(int nMinimum, int nMaximum) override
    {
        range = {nMinimum, nMaximum};
        Progress::SetRange(nMinimum, nMaximum);
    }
    // Only records; the tests compare the whole sequence, repeated values included.
    void SetValue(int nValue) override { values.push_back(nValue); }

    std::pair<int, int> range;
    std::vector<int> values;
};

class ExportToSTL : public testing::Test
{
protected:
    std::wstring GetPath(const char* name) const { return folder.filePath(name).toStdWString(); }
    QByteArray Read(const char* name) const { return Fixtures::ReadFile(folder.filePath(name)); }
    QStringList GetFiles() const { return QDir(folder.path()).entryList(QDir::Files); }

    QTemporaryDir folder;
};

} // namespace

TEST_F(ExportToSTL, WritesTheScannersFrame)
{
    const Fixtures::Surface sphere = Fixtures::Sphere({10, 20, 30}, 5, 2500);
    const auto pObject = MakeObject(sphere);
    // The place in the case doesn't matter.
    pObject->parameters.matrix.Translate(100, 0, 0);
    ASSERT_TRUE(pObject->ExportToSTL(GetPath("model.stl")));
    EXPECT_EQ(GetFiles(), QStringList("model.stl"));

    const QByteArray bytes = Read("model.stl");
    // Binary STL has an 80-byte header and a 4-byte count, then 50 bytes a face: twelve floats and
    // two more bytes.
    ASSERT_EQ(bytes.size(), 84 + 50 * static_cast<int>(pObject->GetFaceCount()));
    for (uint32_t f = 0; f < pObject->GetFaceCount(); f += 100) {
        float v[12];
        // Copied out because records aren't aligned for floats: face 100 starts at byte 84 + 5000
        // = 5084, but an odd face such as 1 at 134.
        std::memcpy(v, bytes.data() + 84 + 50 * f, sizeof v);
        for (int i = 0; i < 3; ++i) {
            const Math::Point& p = pObject->vecVertices[pObject->vecFaces[f].nVertices[i]].ptPosition;
            // x changes its sign in the file, so the sphere's centre is at x = -10 there.
            EXPECT_EQ(Math::Point(v[3 + 3 * i], v[4 + 3 * i], v[5 + 3 * i]), Math::Point(-p.x, p.y, p.z));
        }
        // Normals look outwards there, as the order of the corners says.
        const Math::Vector outwards = Math::Point(v[3], v[4], v[5]) - Math::Point(-10, 20, 30);
        // The vector from the centre is about 5 long, so a unit normal reaches 4.5 only within a
        // cosine of 0.9.
        EXPECT_GT(Math::Vector(v[0], v[1], v[2]).Dot(outwards), 4.5f);
    }
}

TEST_F(ExportToSTL, CountsThousandsOfFaces)
{
    auto pObject = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
    pObject->CreateVertices(1);
    pObject->CreateFaces(2500);
    pObject->wsExportPath = GetPath("no extension");
    ProgressValues progress;
    // The cast reaches the overload that takes a progress; its path comes from wsExportPath, and
    // no extension is added to it.
    ASSERT_TRUE(static_cast<Geometry::Renderable&>(*pObject).ExportToSTL(&progress));
    // 2500 faces hold two whole thousands, hence a range that ends at 2.
    EXPECT_EQ(progress.range, std::make_pair(0, 2));
    EXPECT_THAT(progress.values, ElementsAre(0, 0, 1, 2, 2));
    EXPECT_EQ(Read("no extension").size(), 84 + 50 * 2500);

    pObject->CreateFaces(0);
    ASSERT_TRUE(pObject->ExportToSTL(GetPath("empty.stl")));
    // Without faces there is just the header and a count of zero.
    EXPECT_EQ(Read("empty.stl"), QByteArray(84, 0));
}

TEST_F(ExportToSTL, AFailureLeavesTheOldFile)
{
    const auto pObject = MakeObject(Fixtures::Sphere({0, 0, 0}, 5, 5000));
    EXPECT_FALSE(pObject->ExportToSTL(GetPath("missing/model.stl")));

    // A folder of this name can't be replaced.
    QDir(folder.path()).mkdir("folder.stl");
    // The file list below leaves folders out, so it is empty only if no partly written file
    // remains.
    EXPECT_FALSE(pObject->ExportToSTL(GetPath("folder.stl")));
    EXPECT_TRUE(GetFiles().isEmpty());

    // A full disk.
    ASSERT_TRUE(Fixtures::WriteFile(GetPath("model.stl"), "old"));
    {
        // The model has to need more than the 100000 given here: 1999 faces take 84 + 50 * 1999 =
        // 100034 bytes. The block ends the shortage before the old file is read.
        const Fixtures::FullDisk disk(100000);
        EXPECT_FALSE(pObject->ExportToSTL(GetPath("model.stl")));
    }
    EXPECT_EQ(Read("model.stl"), "old");
    EXPECT_EQ(GetFiles(), QStringList("model.stl"));
}

TEST_F(ExportToSTL, RunsAsAJobWhereThereIsAHost)
{
    class Host : public Utils::Progress
    {
    public:
        void Run(const std::wstring& description) override
        {
            text = description;
            // Hands over to the base, so the job is carried out and not only announced.
            Progress::Run(description);
        }
        void SetRange(int, int) override {}
        void SetValue(int) override {}
        std::wstring text;
    } host;
    // Made after the host and so destroyed before it, since the object is given a pointer to it.
    const auto pObject = MakeObject(Fixtures::OpenCone());
    pObject->SetJobRunner(&host, L"Saving...");
    EXPECT_TRUE(pObject->ExportToSTL(GetPath("model.stl")));
    EXPECT_EQ(host.text, L"Saving...");
    // The result of the job has to come back to the caller, failures included.
    EXPECT_FALSE(pObject->ExportToSTL(GetPath("missing/model.stl")));
}
