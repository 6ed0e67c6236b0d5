/*
 * Checks how the slices of a DICOM series are found, ordered and turned into one volume, or
 * refused. Tests describe a scan with CtScan, change single elements of its slices, write them to
 * a new folder and load it from one of its files. The loader and the volume belong to the fixture
 * and live through several loads of a test, so a volume left by one load can be compared after the
 * next. GetUnits reads the volume back, topmost layer first. The last two tests compare with
 * tables of sample data and are skipped without it.
 */
#include "kiru/layers/dicom/dicomloader.h"
#include "kiru/layers/dicom/layercontainerdicomloader.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/utils/paths.h"
#include "tests/support/fixtures/dicomfiles.h"
#include "tests/support/fixtures/surfaces.h"

#include <QCryptographicHash>
#include <QDir>
#include <QTemporaryDir>
#include <gtest/gtest.h>

#include <numeric>

using namespace Kiru;
using namespace Kiru::Fixtures;
using namespace Kiru::Layers;
using Math::VectorD;

namespace
{

// The volume stores units raised by 32768 so that they fit unsigned samples: 32768 stands for 0
// and 31768 for -1000.
std::vector<int> GetUnits(const LayerContainer& volume)
{
    std::vector<int> units;
    for (const auto& pLayer : volume.vLayers)
        for (const uint16_t nSample : pLayer->GetSamples())
            units.push_back(nSample - 32768);
    return units;
}

/// The lines of a table of the sample data, without the first.
std::vector<QStringList> ReadTable(const std::string& name)
{
    QFile file(QString::fromStdWString(FindSample("dicom/" + name)));
    std::vector<QStringList> lines;
    // A missing or unreadable file gives an empty table, which the callers take as the sign to
    // skip.
    if (file.exists() && file.open(QIODevice::ReadOnly))
        for (const QString& line : QString(file.readAll()).split('\n', Qt::SkipEmptyParts).mid(1))
            lines.push_back(line.split('\t'));
    return lines;
}

/// Sum and MD5.
std::string Digest(const std::vector<int>& values, int nBytes)
{
    int64_t nSum = 0;
    std::string bytes;
    for (const int& nValue : values) {
        nSum += nValue;
        // Takes the first nBytes bytes of the int as they lie in memory, which are its low ones on
        // a little-endian machine. Values must therefore fit that width for the sum and the hash
        // to speak of the same numbers.
        bytes.append(reinterpret_cast<const char*>(&nValue), nBytes);
    }
    return std::to_string(nSum) + " " +
           QCryptographicHash::hash(QByteArray::fromStdString(bytes), QCryptographicHash::Md5)
               .toHex()
               .toStdString();
}

class DicomSeries : public testing::Test
{
protected:
    std::wstring NewFolder()
    {
        // A new number for each load, so the loader, which looks at the other files of the folder
        // too, can't meet slices of an earlier load.
        const QString name = QString::number(++nFolders_);
        QDir(root_.path()).mkdir(name);
        return root_.filePath(name).toStdWString();
    }
    bool Load(const std::wstring& path, bool bOneFile = false)
    {
        // The path names a file and not a folder. Unless bOneFile is set, the rest of the series
        // is looked for around it.
        loader.wsPath = path;
        loader.bOneFile = bOneFile;
        return loader.Execute(volume);
    }
    bool LoadSets(const std::vector<DicomSet>& sets, const std::string& syntax = ExplicitSyntax)
    {
        const std::wstring folder = NewFolder();
        // The files are named by their index, and loading starts from the first. A test that
        // spoils sets[0] thus spoils the very file that was opened.
        for (size_t i = 0; i < sets.size(); ++i)
            WriteBytes(folder + L"/" + std::to_wstring(i), EncodeDicomFile(sets[i], syntax));
        return Load(folder + L"/0");
    }
    /// One pixel each, which tells the frame.
    static std::vector<DicomSet> GetColumn()
    {
        // The slices lie at z = -0.8, -0.4, 0, 0.4 and 0.8, so the pixels are 0 to 4 from below. A
        // sound volume reads 4, 3, 2, 1, 0.
        const CtScan scan{.nColumns = 1,
                          .nRows = 1,
                          .nFrames = 5,
                          .dFrameDistance = 0.4,
                          .density = [](const Math::PointD& p) { return int(std::lround(p.z / 0.4)) + 2; }};
        return {scan.GetSlice(0), scan.GetSlice(1), scan.GetSlice(2), scan.GetSlice(3), scan.GetSlice(4)};
    }

    LayerContainerDICOMLoader loader;
    LayerContainer volume;

private:
    QTemporaryDir root_;
    int nFolders_ = 0;
};

/// The 48 ways to scan 6 x 5 x 4 voxels of 1 x 1.5 x 2 mm.
std::vector<CtScan> GetAllOrientations()
{
    const VectorD axes[] = {{1, 0, 0}, {0, 1, 0}, {0, 0, 1}};
    const int counts[] = {6, 5, 4};
    const double sides[] = {1, 1.5, 2};
    std::vector<CtScan> scans;
    // Must start out sorted, or next_permutation would end before it had gone through all 6
    // orders. With 8 choices of signs each, that makes 48.
    std::array order{0, 1, 2};
    do {
        const auto [a, b, c] = order;
        // The three bits turn the row, the column and the travel direction around. Counts and
        // sides go with the axis and not with its role, so the scanned body stays the same.
        for (int nSigns = 0; nSigns < 8; ++nSigns)
            scans.push_back({axes[a] * (nSigns & 1 ? -1 : 1), axes[b] * (nSigns & 2 ? -1 : 1),
                             axes[c] * (nSigns & 4 ? -1 : 1), counts[a], counts[b], counts[c], sides[a],
                             sides[b], sides[c]});
    } while (std::next_permutation(order.begin(), order.end()));
    return scans;
}

} // namespace

TEST_F(DicomSeries, All48OrientationsGiveOneVolume)
{
    // Each voxel holds its own index: x to the left, y to the back, z down.
    std::vector<int> expected(6 * 5 * 4);
    // The 120 voxels are numbered from -60 to 59, so that negative values are part of the check
    // too.
    std::iota(expected.begin(), expected.end(), -60);
    int nScan = 0;
    for (CtScan scan : GetAllOrientations()) {
        SCOPED_TRACE(++nScan);
        // Goes through the three encodings in turn, so each is met by 16 of the 48 scans.
        scan.syntax = std::array{ImplicitSyntax, ExplicitSyntax, LosslessSyntax}[nScan % 3];
        scan.density = [](const Math::PointD& p) {
            // Voxel centres fall half way between whole numbers, and cutting off the fraction
            // gives the index: x = -2.5 gives 0.5 and so 0, y = 3 gives 4.5 and so 4, z = 3 gives
            // 0.5 and so 0, the top.
            return int(p.x + 3) + 6 * int(p.y / 1.5 + 2.5) + 30 * int(2 - p.z / 2) - 60;
        };
        // The same scan is loaded once as a single file with all frames and once as slices
        // starting from the second file. Both must give the same volume.
        for (const bool bOneFile : {false, true}) {
            ASSERT_TRUE(bOneFile ? LoadSets({scan.GetMultiFrame(nScan % 2)}, scan.syntax)
                                 : Load(scan.WriteSlices(NewFolder())[1]));
            EXPECT_EQ(volume.GetSize(), (std::array{6u, 5u, 4u}));
            EXPECT_EQ(volume.vVoxelSize, Math::Vector(1, 1.5f, 2));
            EXPECT_EQ(GetUnits(volume), expected) << bOneFile;
            EXPECT_FALSE(loader.outcome.bOrderGuessed);
        }
    }
}

TEST_F(DicomSeries, AMarkAtTheRightFrontTopIsPickedThereHoweverTilted)
{
    // From the front: model x and z across the screen, y into it.
    Math::Matrix view;
    view.Scale(0.02f, 0.02f, 0.02f);
    view.RotateX(90);
    for (CtScan scan : GetAllOrientations()) {
        scan.density = [](const Math::PointD& p) {
            // The mark fills one corner: x and y below zero are the patient's right and front, z
            // above zero the top. The rest is as thin as air.
            return p.x < -1.2 && p.y < -1.2 && p.z > 1.2 ? 2000 : -1000;
        };
        // Tilts of 0.1 and 10 degrees to both sides. The axes must still be matched to the nearest
        // directions of the body, and no row, column or stack may come out mirrored.
        for (const float fTilt : {0.0f, 0.1f, -0.1f, 10.0f, -10.0f}) {
            Math::Matrix tilt;
            tilt.RotateX(fTilt);
            tilt.RotateY(-fTilt);
            CtScan tilted = scan;
            for (VectorD* pAxis : {&tilted.vRow, &tilted.vColumn, &tilted.vTravel})
                *pAxis = *pAxis * tilt;
            ASSERT_TRUE(fTilt < 0 ? LoadSets({tilted.GetMultiFrame(false)})
                                  : Load(tilted.WriteSlices(NewFolder())[0]));
            volume.UpdateValueRange(65535, 65535, 65535, 65535, false);

            int nHits = 0;
            // A grid of 6 x 4 rays through the volume. Most may miss the small mark, so a miss is
            // passed over.
            for (float x = -2.5f; x < 3; ++x) {
                for (float z = -3; z < 4; z += 2) {
                    const Math::Point screen = Math::Point(x, 0, z) * view;
                    Math::VolumePoint picked;
                    if (!volume.PickVolumePoint(view, screen.x, screen.y, picked))
                        continue;
                    ++nHits;
                    const Math::Point& p = picked.ptPosition;
                    // Model x runs against the patient's: the right side, below zero in the scan,
                    // is above zero here. Front and top keep their signs.
                    ASSERT_TRUE(p.x > 0 && p.y < 0 && p.z > 0) << fTilt;
                }
            }
            // Without a single hit the loop above would have checked nothing.
            ASSERT_GT(nHits, 0);
        }
    }
}

TEST_F(DicomSeries, ASlantedStackIsMeasuredAlongItsNormal)
{
    ASSERT_TRUE(Load(CtScan{.vTravel = {-0.6, 0, 0.8},
                            .nColumns = 2,
                            .nRows = 1,
                            .nFrames = 2,
                            .density = [](const Math::PointD& p) { return int(std::lround(p.x * 10)); }}
                         .WriteSlices(NewFolder())[0]));
    // Slices follow each other by 1 mm along the slanted travel, but their planes are 0.8 mm
    // apart, and that is the height of a voxel.
    EXPECT_NEAR(volume.vVoxelSize.z, 0.8, 1e-5);
    // The samples stay as they are and aren't shifted to make up for the slant. The upper slice is
    // moved by -0.3 in x, so its pixels at -0.5 and 0.5 hold -8 and 2, and the lower one holds -2
    // and 8.
    EXPECT_EQ(GetUnits(volume), (std::vector{-8, 2, -2, 8}));
}

TEST_F(DicomSeries, StrangersAndCopiesArePassedOver)
{
    std::vector<DicomSet> sets = GetColumn();
    // With the same number in each slice, the order can come from the positions alone.
    for (DicomSet& set : sets)
        set[0x00200013].bytes = "7";
    // Adds four files that must not end up in the stack: an exact copy, a slice that claims
    // another series, one of a different scan, and a data set without any elements.
    sets.push_back(sets[2]);
    sets.push_back(sets[3]);
    sets.back()[0x0020000E].bytes = "1.2.9";
    sets.push_back(CtScan().GetSlice(0));
    sets.push_back({});
    ASSERT_TRUE(LoadSets(sets));
    EXPECT_EQ(GetUnits(volume), (std::vector{4, 3, 2, 1, 0}));
    EXPECT_NEAR(volume.vVoxelSize.z, 0.4, 1e-6);
    EXPECT_EQ(loader.outcome.nFilesPassedOver, 4u);
    // The five slices used are listed, and the four passed over are not.
    EXPECT_EQ(volume.vSourceFiles.size(), 5u);
    EXPECT_EQ(volume.sStudyDate + " " + volume.sStudyTime + " " + volume.sBirthDate,
              "2024.01.31 10:15:30 1990.07.05");

    // The same folder again, but with one file asked for. A single slice has no neighbour to
    // measure the step from, so its height isn't the 0.4 of the stack.
    ASSERT_TRUE(Load(volume.vSourceFiles[1], true));
    EXPECT_EQ(GetUnits(volume), std::vector{1});
    EXPECT_EQ(volume.vVoxelSize.z, 0.77f);
}

TEST_F(DicomSeries, CoarselyWrittenPositionsAreStillEven)
{
    std::vector<DicomSet> sets = GetColumn();
    // Even steps of 0.25 written with one decimal: the differences are 0.2, 0.3, 0.2 and 0.3. The
    // step is the whole way divided by their number, 1.0 / 4.
    const char* positions[] = {"-0.5", "-0.3", "0", "0.2", "0.5"};
    for (size_t i = 0; i < sets.size(); ++i)
        sets[i][0x00200032].bytes = std::string("12.345\\7\\") + positions[i];
    ASSERT_TRUE(LoadSets(sets));
    EXPECT_NEAR(volume.vVoxelSize.z, 0.25, 1e-6);
    EXPECT_EQ(GetUnits(volume), (std::vector{4, 3, 2, 1, 0}));

    // Now the differences are 0.2, 0.5 and 0.3, and no rounding to one decimal explains that.
    sets.erase(sets.begin() + 2);
    EXPECT_FALSE(LoadSets(sets));
}

TEST_F(DicomSeries, WithoutPositionsTheOrderIsGuessed)
{
    std::vector<DicomSet> sets = GetColumn();
    for (DicomSet& set : sets)
        set.erase(0x00200032);
    // Puts the files out of order, so a loader that went by file name would give another volume.
    // The numbers within the slices are the clue left.
    std::swap(sets[0], sets[3]);
    ASSERT_TRUE(LoadSets(sets));
    EXPECT_EQ(GetUnits(volume), (std::vector{4, 3, 2, 1, 0}));
    EXPECT_TRUE(loader.outcome.bOrderGuessed);
    // Two slices with the same number and no position leave no order to guess, so the series is
    // refused.
    sets[1][0x00200013] = sets[2][0x00200013];
    EXPECT_FALSE(LoadSets(sets));

    // Turning the column direction around also turns the normal of the slices. Without positions
    // the frames must keep their order in the file either way.
    for (const double dColumn : {1, -1}) {
        DicomSet set =
            CtScan{.vColumn = {0, dColumn, 0}, .nColumns = 1, .nRows = 1, .nFrames = 3}.GetMultiFrame(true);
        // This element holds what belongs to the single frames, their positions among it.
        set.erase(0x52009230);
        set[0x7FE00010] = DicomWords(std::vector<uint16_t>{1, 2, 3});
        ASSERT_TRUE(LoadSets({set}));
        EXPECT_EQ(GetUnits(volume), (std::vector{1, 2, 3}));
        EXPECT_TRUE(loader.outcome.bOrderGuessed);
    }
}

TEST_F(DicomSeries, MetalStaysMetal)
{
    // Sign, slope, intercept and units. A unit is sample * slope + intercept, held within -32768
    // and 32767. In the first case 60000 - 1000 = 59000 becomes 32767; cut to 16 bits it would be
    // -6536, and metal would look like air. If signed, 60000 is -5536, and times 2 that is -11072.
    // In the last case 2.5 - 31000 = -30997.5 is rounded to -30998.
    const std::tuple<int, const char*, const char*, std::vector<int>> cases[] = {
        {0, "1", "-1000", {-995, 29000, 32767}},
        {0, "0", "0", {5, 30000, 32767}},
        {1, "2", "0", {10, 32767, -11072}},
        {1, "0.5", "-31000", {-30998, -16000, -32768}},
    };
    for (const auto& [nSigned, slope, intercept, units] : cases) {
        DicomSet set = CtScan{.nColumns = 3, .nRows = 1}.GetSlice(0);
        set[0x00280103] = DicomNumber(nSigned);
        set[0x00281052] = {"DS", intercept};
        set[0x00281053] = {"DS", slope};
        set[0x7FE00010] = DicomWords(std::vector<uint16_t>{5, 30000, 60000});
        ASSERT_TRUE(LoadSets({set}));
        EXPECT_EQ(GetUnits(volume), units);
    }
}

TEST_F(DicomSeries, ARefusedSeriesLeavesTheVolumeAndASoundOneReplacesAllOfIt)
{
    ASSERT_TRUE(LoadSets(GetColumn()));
    using Sets = std::vector<DicomSet>;
    using enum DicomFailure;
    // Each entry spoils a sound column in one way. A missing slice leaves a gap of 0.8, two
    // different slices in one place a step of 0, and 0.85 a last step of 0.45 after three of 0.4.
    // A direction or spacing that differs in a later slice counts as mixed, while one missing from
    // the opened file leaves no geometry at all. An empty pixel element is damage, and an absent
    // one means no pixels.
    const std::pair<std::function<void(Sets&)>, DicomFailure> cases[] = {
        {[](Sets& s) { s.erase(s.begin() + 2); }, UnevenSteps},
        {[](Sets& s) { s[2][0x00200032] = s[1][0x00200032]; }, UnevenSteps},
        {[](Sets& s) { s[4][0x00200032].bytes = "0\\0\\0.85"; }, UnevenSteps},
        {[](Sets& s) { s[3][0x00200037].bytes = "1\\0\\0\\0\\-1\\0"; }, MixedDirections},
        {[](Sets& s) { s[3][0x00280030].bytes = "2\\2"; }, MixedDirections},
        {[](Sets& s) { s[4][0x7FE00010].bytes = ""; }, Damaged},
        {[](Sets& s) { s[0].erase(0x00200037); }, NoGeometry},
        {[](Sets& s) { s[0].erase(0x00280030); }, NoGeometry},
        {[](Sets& s) { s[0].erase(0x7FE00010); }, NoPixels},
    };
    for (const auto& [spoil, failure] : cases) {
        // A new column each time, so the damage of one case doesn't add to that of the next.
        Sets sets = GetColumn();
        spoil(sets);
        EXPECT_FALSE(LoadSets(sets));
        EXPECT_EQ(loader.outcome.failure, failure);
        // The volume loaded before the loop must come through each refusal untouched.
        EXPECT_EQ(GetUnits(volume), (std::vector{4, 3, 2, 1, 0}));
    }

    const CtScan packed{.syntax = LosslessSyntax};
    Sets sets{packed.GetSlice(0), packed.GetSlice(1)};
    // The header of this slice is sound and its JPEG stream breaks off after 66 bytes, so the
    // fault comes to light when the pixels are decoded. Even then the volume must keep what it
    // had.
    sets[1][0x7FE00010] =
        DicomFragments({"", EncodeLosslessJpeg(std::vector<uint16_t>(16), 4).substr(0, 66)});
    EXPECT_FALSE(LoadSets(sets, LosslessSyntax));
    EXPECT_EQ(Utils::GetFileName(loader.outcome.wsFailedFile), L"1");
    EXPECT_EQ(volume.sFirstName, "Nowak^Anna");

    sets[0][0x00100010].bytes = "Jan,Lis,II";
    ASSERT_TRUE(LoadSets({sets[0]}, LosslessSyntax));
    // The name is split at the first comma, and a later one stays in the second part.
    EXPECT_EQ(volume.sFirstName + "|" + volume.sLastName, "Jan|Lis,II");
    // Layers point back to their container. After a load they must point to the volume that holds
    // them now.
    EXPECT_EQ(volume.GetLayer(0)->pContainer, &volume);
}

TEST_F(DicomSeries, FilesOfOtherProgramsGiveTheirValues)
{
    const std::vector<QStringList> lines = ReadTable("expected.tsv");
    if (lines.empty())
        GTEST_SKIP() << "no sample data";
    for (const QStringList& line : lines) {
        DicomLoader record;
        // Stands for a file that can't be read. The table has the same word in both columns for
        // such files, so refusals and digests are compared in one way.
        std::string digest = "refuse refuse";
        if (record.ReadDicomFilePrefix(FindSample("dicom/" + line[0].toStdString()), false)) {
            std::vector<int> values;
            for (const auto& frame : record.vFrames)
                for (const uint16_t nSample : frame)
                    values.push_back(record.GetStoredValue(nSample));
            // The sixth column has the bits of a stored sample behind its slash. A field that ends
            // in /16 gives 2 bytes per value, one in /8 gives 1.
            digest = Digest(values, line[5].section('/', 1).toInt() / 8);
        }
        EXPECT_EQ(digest, (line[7] + " " + line[8]).toStdString()) << line[0].toStdString();
    }
}

TEST_F(DicomSeries, SeriesOfOtherProgramsGiveTheirVolumes)
{
    const std::vector<QStringList> lines = ReadTable("volumes.tsv");
    if (lines.empty())
        GTEST_SKIP() << "no sample data";
    for (const QStringList& line : lines) {
        SCOPED_TRACE(line[0].toStdString());
        QString path = QString::fromStdWString(FindSample("dicom/" + line[0].toStdString()));
        // A slash at the end marks a folder with a series, which is loaded from its last file.
        // Anything else is a single file and loaded without its neighbours.
        const bool bFolder = line[0].endsWith('/');
        if (bFolder)
            path = QDir(path).entryInfoList(QDir::Files).last().filePath();
        // Refusal is an expected result as well. A refused line has no volume to compare, so the
        // loop goes on to the next one.
        ASSERT_EQ(Load(path.toStdWString(), !bFolder), line[7] != "refuse");
        if (line[7] == "refuse")
            continue;
        EXPECT_EQ(volume.GetSize(), (std::array{line[1].toUInt(), line[2].toUInt(), line[3].toUInt()}));
        EXPECT_TRUE(
            volume.vVoxelSize.IsNear({line[4].toFloat(), line[5].toFloat(), line[6].toFloat()}, 1e-4));
        // Units lie within 16 bits, so two bytes hold each of them in full.
        EXPECT_EQ(Digest(GetUnits(volume), 2), (line[7] + " " + line[8]).toStdString());
    }
}
