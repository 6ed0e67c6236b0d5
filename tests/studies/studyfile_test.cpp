#include "kiru/aligners/casealigners.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/scene/grid.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/studydata.h"
#include "tests/studies/studybytes.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/system.h"

#include <QBuffer>
#include <QDir>
#include <gmock/gmock.h>

#include <cstring>
#include <random>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Geometry::GeometryObject;
using Studies::FileFormat;
using Studies::Study;
using testing::ElementsAre;
using testing::HasSubstr;

namespace
{

/// The last chunk, which says how much lies before it.
constexpr uint32_t LengthId = 0x4d4c450a;

std::string GetObstacle(const Study& study, FileFormat format)
{
    return QString::fromStdWString(study.GetSaveObstacle(format)).toStdString();
}

/// Names the first chunk that differs, in place of megabytes.
void ExpectSameFile(const std::string& first, const std::string& second)
{
    const auto a = Split(first), b = Split(second);
    for (size_t i = 0; i < std::min(a.size(), b.size()); ++i)
        ASSERT_TRUE(a[i].nId == b[i].nId && a[i].payload == b[i].payload)
            << "chunk " << i << ": " << std::hex << a[i].nId << " and " << b[i].nId;
    EXPECT_TRUE(first == second);
}

bool HaveSameMesh(const GeometryObject& a, const GeometryObject& b)
{
    return std::ranges::equal(a.vecVertices, b.vecVertices,
                              [](const auto& p, const auto& q) {
                                  return std::memcmp(&p.ptPosition, &q.ptPosition, sizeof p.ptPosition) == 0;
                              }) &&
           std::ranges::equal(a.vecFaces, b.vecFaces,
                              [](const auto& f, const auto& g) { return f.nVertices == g.nVertices; });
}

class WholeStudyTest : public StudyFileTest
{
protected:
    void ExpectRoundTrip(Study& opened)
    {
        const std::string first = Save();
        ASSERT_TRUE(OpenStudy(opened, Path("saved.zev")));
        ASSERT_TRUE(SaveStudy(opened, Path("again.zev")));
        ExpectSameFile(first, Read(Path("again.zev")));

        ASSERT_EQ(opened.GetGeometryCount(), 2u);
        for (uint32_t nModel = 0; nModel < 2; ++nModel) {
            const Geometry::Geometry& read = *opened.GetGeometry(nModel);
            EXPECT_TRUE(read.IsModelOriginal());
            ASSERT_EQ(read.vObjects.size(), Model(nModel).vObjects.size());
            for (size_t i = 0; i < read.vObjects.size(); ++i)
                EXPECT_TRUE(HaveSameMesh(*read.vObjects[i], *Model(nModel).vObjects[i])) << i;
        }
        EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
        EXPECT_EQ(GetObstacle(opened, FileFormat::StudyFile), "");
    }
};

TEST_F(WholeStudyTest, GeneratedCaseComesBackByteForByte)
{
    MakeTeethStudy(study, GeneratedTeeth(6000), {.bBrackets = true});
    Study opened(false);
    ExpectRoundTrip(opened);

    Geometry::Geometry* pSetup = opened.GetSetupGeometry(false);
    ASSERT_EQ(pSetup, opened.GetCurrentGeometry());
    EXPECT_EQ(pSetup->GetAligners().mapLowerStageNames.at(10), L"Lower Aligner position - 10");
    const auto& moved = pSetup->GetGeometryObjectOfType(GetToothCode(21))->parameters;
    ASSERT_EQ(moved.stageMatrices.size(), 11u);
    EXPECT_NEAR(moved.stageMatrices.at(10).m[13], -2.6, 1e-4);
    EXPECT_FLOAT_EQ(moved.stageTranslations.at(4), 0.26f);
    EXPECT_EQ(moved.stageRotations.at(4), 0);
    EXPECT_NEAR(pSetup->GetGeometryObjectOfType(GetToothCode(12))->parameters.stageRotations.at(4), 0.7,
                0.06);

    GeometryObject* pRecess = pSetup->GetGeometryObjectOfType(GetAttachmentCode(23));
    GeometryObject* pCanine = pSetup->GetGeometryObjectOfType(GetToothCode(23));
    EXPECT_EQ(pRecess->parameters.attachmentType, 2u);
    EXPECT_EQ(pRecess->GetAttachmentOwner(), pCanine);
    EXPECT_THAT(pCanine->GetAttachments(), ElementsAre(pRecess));
    const Brackets::ToothBracket& bracket = *pSetup->GetBrackets().GetBracket(GetToothCode(23));
    EXPECT_TRUE(bracket.HasReferencePoints() && bracket.IsBracketPlaced() && bracket.IsAccepted());
    EXPECT_EQ(bracket.GetCatalogPointFrame(),
              Model(1).GetBrackets().GetBracket(GetToothCode(23))->GetCatalogPointFrame());
    // An upper tooth turns about a point above its crown.
    EXPECT_GT(pCanine->GetPivot().z, 12);
}

TEST_F(WholeStudyTest, RealCaseComesBackByteForByte)
{
    const Dentition teeth = RealTeeth();
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample data";
    MakeTeethStudy(study, teeth, {.form = TeethForm::SeparateTeethOpenGums, .bBrackets = true});
    Study opened(false);
    ExpectRoundTrip(opened);
    EXPECT_EQ(opened.GetCurrentGeometry()->vObjects.size(), 30u + 2 + 3);
    EXPECT_EQ(GetLabelledFaces(teeth.upper, 11).faces.size(), 8413u);
    EXPECT_GT(opened.GetCurrentGeometry()->GetGeometryObjectOfType(GetToothCode(11))->GetFaceCount(), 8413u);
}

/// One of each measurement, note, picture, entry of a tracing and contour, an implant, and a volume with its
/// curve.
Bytes& AddFurtherSubjects(Bytes& file)
{
    const std::pair<uint32_t, int> zeros[] = {
        {0x1750, 13}, {0x1700, 13}, {0x900, 13},  {0xa20, 51},  {0x603, 19},  {0x1101, 13}, {0x1560, 30},
        {0x1550, 4},  {0x1500, 4},  {0x1400, 37}, {0x1300, 20}, {0x1200, 45}, {0xc00, 4},   {0x510, 76},
        {0x410, 52},  {0x420, 73},  {0x430, 67},  {0x460, 73},  {0x470, 73},  {0x480, 82},  {0x490, 15},
        {0x4a0, 15},  {0x4b0, 31},  {0x620, 22},  {0x440, 56}};
    for (const auto& [nId, nLength] : zeros)
        file.Chunk(nId, Bytes().Zeros(nLength));
    const auto size = [](double dValue) {
        return std::string(reinterpret_cast<char*>(&dValue), sizeof dValue);
    };
    const Bytes body = Bytes().I({0, 1}).Zeros(8).I({2}).Raw(size(2) + size(1)).I({1}).Raw(size(3));
    file.Chunk(0xf01, Bytes().Text(L"").B({1}).I({0}).Shift(1).F({0, 0, 0}).Text(L"").I({1}).Raw(body.data));
    file.Chunk(0x100, Bytes().I({2, 2, 16}).Raw(Bytes().Packed(Bytes().Zeros(8)).data.substr(8)));
    return file.Chunk(0x1d10, Bytes().I({2}).F({9, 0, 0, -9, 0, 0, 1, 0, 0, 0, 1, 0}));
}

TEST_F(WholeStudyTest, WrittenFileHasTheOrderAndTheLengthsOfTheFormat)
{
    Bytes file = StudyHeader();
    BeginModel(file, L"").Chunk(0x311, TriangleRecord(0xB00)).Chunk(0x311, TriangleRecord(-28160));
    file.Chunk(0x1650, TriangleRecord(0)).Chunk(0x320, Bytes().B({1}).I({0}).Text(L""));
    file.Chunk(0x1021, Bytes().I({0}).Raw(BracketFields(0x1021).data));
    file.Chunk(0x610, Bytes().Text(L"").I({0}))
        .Chunk(0x1900, Bytes().Zeros(12))
        .Chunk(0x1000, Bytes().Zeros(144));
    file.Chunk(0x1d50, Bytes().Zeros(372))
        .Chunk(0x1c50, Bytes().Zeros(208))
        .Chunk(0x1b53, Bytes().Zeros(676));
    file.Chunk(0x1b30, Bytes().Zeros(20)).Chunk(0x1b70, {});
    ASSERT_TRUE(Load(AddFurtherSubjects(file)));
    study.GlueAttachmentsAfterOpen();
    const std::string saved = Save();
    EXPECT_EQ(saved.substr(0, 4), "KQZ\x06");

    // A length of -1 is zlib's. The implant has six layers of its own; the others are made from those.
    const std::pair<uint32_t, int> expected[] = {
        {0x100, -1},   {0x200, 12},
        {0x210, 8},    {0x1d00, 248 + 24},
        {0x203, 0},    {0x204, 0},
        {0x205, 0},    {0x209, 12},
        {0x1c10, 4},   {0x202, 4},
        {0x1872, 12},  {0x311, -1},
        {0x340, 134},  {0xe31, 6},
        {0x350, 8},    {0x311, -1},
        {0x340, 134},  {0x2200, 184},
        {0xe31, 6},    {0x350, 8},
        {0x324, 34},   {0x623, 50},
        {0x303, 216},  {0x4c0, 528},
        {0x1a00, 8},   {0x1b00, 24},
        {0x4d0, 12},   {0x511, 79},
        {0x410, 52},   {0x420, 73},
        {0x430, 67},   {0x460, 73},
        {0x470, 73},   {0x480, 82},
        {0x490, 15},   {0x4a0, 15},
        {0x4b0, 31},   {0xc00, 4},
        {0x440, 56},   {0x700, 0},
        {0x710, 0},    {0x720, 0},
        {0x800, 13},   {0x604, 31},
        {0x610, 8},    {0x900, 13},
        {0x1021, 543}, {0x1800, 12},
        {0x960, 4},    {0x630, 122},
        {0x640, 122},  {0xd00, 0},
        {0xd10, 0},    {0xd20, 0},
        {0xd30, 384},  {0xa00, 27},
        {0xa10, 4},    {0xa20, 51},
        {0xb00, 20},   {0xe00, 4},
        {0xe10, 4},    {0xf09, 187 + 6 * 61 + 5 + 24},
        {0x1000, 144}, {0x1011, 102},
        {0x1101, 13},  {0x1202, 70},
        {0x1301, 38},  {0x1401, 41},
        {0x1500, 4},   {0x1551, 144},
        {0x1560, 30},  {0x1600, 5},
        {0x1650, -1},  {0x1700, 13},
        {0x1750, 13},  {0x1850, 4},
        {0x1810, 2},   {0x1860, 50},
        {0x1900, 12},  {0x1b41, 32},
        {0x2100, 196}, {0x2000, 196},
        {0x2300, 24},  {0x2400, 4},
        {0x2450, 4},   {0x2500, 4},
        {0x2501, 12},  {0x2510, 4},
        {0x2506, 36},  {0x2504, 4},
        {0x2600, 12},  {0x1b70, 48},
        {0x1882, 92},  {0x1890, 4},
        {0x1b32, 24},  {0x1b53, 676},
        {0x1c51, 208}, {0x1d51, 376},
        {LengthId, 8},
    };
    const std::vector<SplitChunk> chunks = Split(saved);
    size_t i = 0;
    for (const auto& [nId, nLength] : expected) {
        // Opening makes further standard measurements.
        while (nId == 0x700 && std::set{0x440u, 0x450u, 0x1b20u}.contains(chunks.at(i).nId))
            ++i;
        ASSERT_EQ(chunks.at(i).nId, nId) << std::hex << chunks[i].nId << " in place of " << nId;
        EXPECT_TRUE(nLength < 0 || std::ssize(chunks[i].payload) == nLength)
            << std::hex << nId << " has " << std::dec << chunks[i].payload.size();
        ++i;
    }
    EXPECT_EQ(i, chunks.size());
}

std::string MakeJpeg(int nWidth, int nHeight)
{
    QImage picture(nWidth, nHeight, QImage::Format_RGB32);
    picture.fill(Qt::gray);
    picture.setPixel(3, 3, 0);
    QBuffer buffer;
    picture.save(&buffer, "JPG", 70);
    return buffer.data().toStdString();
}

/// Two models, with what a program that isn't ours may have left in them.
Bytes MakeForeignFile(const std::string& jpeg)
{
    Bytes file = StudyHeader().Chunk(0x7001, Bytes().Raw("of the study"));
    BeginModel(file, L"first").Chunk(0x311, TriangleRecord(0)).Chunk(0x1b12, Bytes().Raw("of the first"));
    BeginModel(file, L"second");
    Bytes pivots;
    int nPlace = 0;
    for (const int code : {0x11F00, 0xC00, 0x1000, 0xC00}) {
        const auto x = static_cast<float>(++nPlace);
        file.Chunk(0x311, TriangleRecord(code, x)).Chunk(0x340, Bytes().I({code}).B({1}).Shift(x).B({0}));
        file.Chunk(0x350, Bytes().I({code, 1, 7}).Shift(10 * x));
        pivots.B({1}).F({x, 1, 1, x, 2, 2});
    }
    file.Chunk(0x360, Bytes().I({0xC00, 1}).Packed(Bytes().F({0, 0, 1, 0, 0, 1})).Blob(jpeg));
    const Bytes picture = DatedPicture(jpeg);
    file.I({0x604, std::ssize(picture.data) + 4}).Raw(picture.data);
    file.Chunk(0x610, Bytes().Text(L"../../x").Blob("\xFF\xFE"));
    file.Chunk(0x1021, Bytes().I({5}).Raw(BracketFields(0x1021).data));
    file.Chunk(0x1d60, Bytes().I({5}).Raw(BracketFields(0x1021).data).I({3}).B({0, 1}).F({25, -5}));
    file.Chunk(0x1860, pivots).Chunk(0x1b13, PatientCard(0x1b13, L"Nowak"));
    file.Chunk(0x2300, Bytes().I({0, 0, 0, 2, 0xC00, 1, 0}).Shift(1).I({0xC00, 1, 0}).Shift(2));
    file.Chunk(0x2400, Bytes().I({2, 0xC00}).B({0}).I({0xC00}).B({1}));
    return file.Chunk(0x7002, Bytes().Raw("of the second")).Chunk(0x7001, {});
}

TEST_F(WholeStudyTest, WhatOthersHaveWrittenLastsThroughThreeSaves)
{
    const std::string jpeg = MakeJpeg(3000, 40);
    Bytes file = MakeForeignFile(jpeg);
    for (int nSave = 0; nSave < 3; ++nSave) {
        ASSERT_TRUE(Load(file));
        study.GlueAttachmentsAfterOpen();
        EXPECT_EQ(GetObstacle(study, FileFormat::StudyFile), "");
        const std::string before = std::exchange(file.data, Save());
        if (nSave > 0)
            ExpectSameFile(before, file.data);
    }

    ASSERT_EQ(Model(1).vObjects.size(), 4u);
    for (int i = 0; i < 4; ++i) {
        const GeometryObject& object = *Model(1).vObjects[i];
        const auto x = static_cast<float>(i + 1);
        EXPECT_EQ(object.vecVertices[0].ptPosition.x, x);
        EXPECT_EQ(object.parameters.secondMatrix.m[12], x);
        EXPECT_EQ(object.matrices.at(7).m[12], 10 * x);
        EXPECT_EQ(object.vecTexCoords.size(), i == 3 ? 1u : 0u);
        EXPECT_EQ(object.IsPhantom(), i == 3);
        if (object.typeCode == 0xC00) {
            EXPECT_EQ(object.parameters.pivotPoints[1], Math::Point(x, 2, 2));
            EXPECT_EQ(object.parameters.stageMatrices.at(0).m[12], x / 2);
        }
    }
    EXPECT_TRUE(FindAll(file.data, 0x360).at(0).ends_with(jpeg));
    EXPECT_THAT(FindAll(file.data, 0x604), ElementsAre(DatedPicture(jpeg).data));
    EXPECT_THAT(FindAll(file.data, 0x1b13), ElementsAre(PatientCard(0x1b13, L"Nowak").data));
    EXPECT_TRUE(FindAll(file.data, 0x1d60).at(0).ends_with(Bytes().I({3}).B({0, 1}).F({25, -5}).data));
    EXPECT_THAT(FindAll(file.data, 0x610), ElementsAre(Bytes().Text(L"../../x").Blob("\xFF\xFE").data));
    EXPECT_THAT(Model(1).GetArchive().vAttachedFiles.at(0).data, ElementsAre(0, 1));
    EXPECT_THAT(QDir(folder.path()).entryList(QDir::Files), ElementsAre("given.zev", "saved.zev"));
    EXPECT_FALSE(QFile::exists(folder.filePath("../../x")) || QFile::exists("../../x"));

    // Each stays with its owner, in its order.
    std::vector<uint32_t> ids;
    for (const SplitChunk& chunk : Split(file.data)) {
        if (chunk.nId / 0x1000 == 7 || chunk.nId == 0x1b12 || chunk.nId == 0x1872 || chunk.nId == 0x1b13)
            ids.push_back(chunk.nId);
    }
    EXPECT_THAT(ids, ElementsAre(0x7001, 0x1872, 0x1b13, 0x1b12, 0x1872, 0x7002, 0x7001));
    EXPECT_THAT(FindAll(file.data, 0x7001), ElementsAre("of the study", ""));
    for (const char* loss : {"attached files", "patient records", "does not know"})
        EXPECT_THAT(GetObstacle(study, FileFormat::ModelFile), HasSubstr(loss));
}

TEST_F(WholeStudyTest, WhatASaveWouldDropIsNamedFirst)
{
    const std::pair<Bytes, const char*> cases[] = {
        {Bytes().Chunk(0x311, TriangleRecord(0x1D03)), nullptr},
        {Bytes().Chunk(0x311, TriangleRecord(0x20001)).Chunk(0x2400, Bytes().I({1, 0x20001}).B({1})),
         "additional models"},
        {Bytes().Chunk(0x2501, Bytes().I({1, -28160, 1})), "belong to nothing"},
        {Bytes().Chunk(0x1021, Bytes().I({32}).Raw(BracketFields(0x1021).data)), "belong to nothing"},
        {Bytes().Chunk(0xe10, Bytes().I({1, 2})), "further fields"},
        {Bytes().Chunk(0xe10, Bytes().I({1})).Chunk(0x1870, Bytes().Text(L"")), "before the first model"},
    };
    for (const auto& [chunks, loss] : cases) {
        ASSERT_TRUE(Load(StudyHeader().Raw(chunks.data)));
        if (loss)
            EXPECT_THAT(GetObstacle(study, FileFormat::StudyFile), HasSubstr(loss));
        else
            EXPECT_EQ(GetObstacle(study, FileFormat::StudyFile), "");
        // No list names what was left out.
        ASSERT_TRUE(Load({Save()}));
        EXPECT_TRUE(Model().vObjects.empty());
        EXPECT_EQ(GetObstacle(study, FileFormat::StudyFile), "");
    }
}

TEST_F(WholeStudyTest, FileThatIsCutIsRefused)
{
    ASSERT_TRUE(Load(MakeForeignFile("no picture")));
    const std::string whole = Save();
    std::set<size_t> ends{4};
    for (const SplitChunk& chunk : Split(whole))
        ends.insert(*ends.rbegin() + 8 + chunk.payload.size());
    ASSERT_EQ(*ends.rbegin(), whole.size());

    const Geometry::Geometry* pOpen = study.GetCurrentGeometry();
    study.SetStudyFileToLoad(Path("saved.zev"), nullptr);
    for (size_t nSize = whole.size(); nSize-- > 0;) {
        if (ends.contains(nSize))
            continue;
        QFile::resize(folder.filePath("saved.zev"), static_cast<qint64>(nSize));
        ASSERT_FALSE(study.Load(nullptr, false, false)) << nSize;
        ASSERT_NE(study.GetLoadFailure(), L"") << nSize;
    }
    EXPECT_EQ(study.GetCurrentGeometry(), pOpen);

    // Nothing tells that the records before and behind the models are not all.
    const size_t nFirst = whole.find(Bytes().I({0x1d00}).data) + 8;
    const size_t nLast = whole.find(Bytes().I({0x1890, 4}).data);
    bool bOpened = false;
    for (const size_t nSize : ends) {
        if (nSize < nFirst || nSize > nLast)
            continue;
        bOpened = Load({whole.substr(0, nSize)});
        ASSERT_NE(bOpened ? study.GetLoadRemark() : study.GetLoadFailure(), L"") << nSize;
    }
    EXPECT_TRUE(bOpened) << "others may write no last section";
    ASSERT_TRUE(Load({whole}));
    EXPECT_EQ(study.GetLoadRemark(), L"");
}

TEST_F(WholeStudyTest, AnObjectThatIsMissingOrThereTwiceIsTold)
{
    ASSERT_TRUE(Load(MakeForeignFile("no picture")));
    EXPECT_EQ(study.GetLoadRemark(), L"");
    const std::vector<SplitChunk> chunks = Split(Save());
    // The second of the five, with all that belongs to it.
    const auto isRecord = [](const SplitChunk& chunk) { return chunk.nId == 0x311; };
    const auto first =
        std::find_if(std::find_if(chunks.begin(), chunks.end(), isRecord) + 1, chunks.end(), isRecord);
    const auto last = std::find_if(first + 1, chunks.end(), isRecord);
    ASSERT_NE(last, chunks.end());
    for (const int nTimes : {0, 1, 2}) {
        Bytes file = StudyHeader();
        for (auto chunk = chunks.begin(); chunk != chunks.end(); ++chunk) {
            for (int i = 0; chunk == first && i < nTimes; ++i)
                std::for_each(first, last, [&](const auto& c) { file.Chunk(c.nId, Bytes().Raw(c.payload)); });
            if (chunk < first || chunk >= last)
                file.Chunk(chunk->nId, Bytes().Raw(chunk->payload));
        }
        ASSERT_TRUE(Load(file));
        ASSERT_EQ(Model(1).vObjects.size(), 3u + nTimes);
        EXPECT_EQ(study.GetLoadRemark().empty(), nTimes == 1);
        // No object gets the pivots of its neighbour.
        const Math::Point& pivot = Model(1).vObjects.back()->parameters.pivotPoints[1];
        EXPECT_EQ(pivot, nTimes == 1 ? Math::Point(4, 2, 2) : Math::Point());
    }
}

TEST_F(WholeStudyTest, AnyRecordThatIsMissingIsTold)
{
    MakeTeethStudy(study, GeneratedTeeth(600), {.bBrackets = true});
    const std::vector<SplitChunk> chunks = Split(Save());
    const auto loadWithout = [&](size_t nMissing, const Bytes& behind = {}) {
        Bytes file = StudyHeader();
        for (size_t i = 0; i < chunks.size(); ++i)
            if (i != nMissing)
                file.Chunk(chunks[i].nId, Bytes().Raw(chunks[i].payload));
        return Load(file.Raw(behind.data));
    };
    ASSERT_TRUE(loadWithout(chunks.size()));
    EXPECT_EQ(study.GetLoadRemark(), L"");
    for (size_t i = 0; i + 1 < chunks.size(); ++i)
        EXPECT_TRUE(!loadWithout(i) || !study.GetLoadRemark().empty()) << std::hex << chunks[i].nId;
    // Another program that keeps what it doesn't know has its own records behind it.
    ASSERT_TRUE(loadWithout(0, Bytes().Chunk(0x1890, Bytes().Zeros(4))));
    EXPECT_EQ(study.GetLoadRemark(), L"");
    EXPECT_EQ(FindAll(Save(), LengthId).size(), 1u);
}

TEST_F(WholeStudyTest, DamagedFileOpensOrLeavesTheCase)
{
    Bytes file = MakeForeignFile("no picture");
    file.Chunk(0x311, TriangleRecord(-40960, 1, 0)).Chunk(0x320, Bytes().B({1}).I({0}).Text(L"group"));
    file.Chunk(0x1000, Bytes().Zeros(140).I({1, 1}).Zeros(76))
        .Chunk(0x1b32, Bytes().Zeros(20).I({1, 0, 0, 0}));
    ASSERT_TRUE(Load(AddFurtherSubjects(file)));
    study.GlueAttachmentsAfterOpen();
    const std::string whole = Save();

    // The card is a third of the file and all alike, so each chunk is hit equally often.
    std::vector<std::pair<size_t, size_t>> chunks;
    size_t nStart = 4;
    for (const SplitChunk& chunk : Split(whole)) {
        chunks.emplace_back(nStart, 8 + chunk.payload.size());
        nStart += chunks.back().second;
    }
    std::mt19937 random(5);
    int nOpened = 0;
    constexpr int Trials = 3000;
    for (int nTrial = 0; nTrial < Trials; ++nTrial) {
        std::string damaged = whole;
        for (int nHit = 0; nHit <= nTrial % 3; ++nHit) {
            const auto [nAt, nSize] = chunks[random() % chunks.size()];
            const uint32_t words[] = {0xFFFFFFFF, 0x7FFFFFFF, 0x80000000, 0x7FC00000, 0x01000000, 0, 1};
            const size_t nPlace = nAt + random() % (nSize - 3);
            if (random() % 2)
                std::memcpy(&damaged[nPlace], &words[random() % std::size(words)], 4);
            else
                damaged[nPlace] = static_cast<char>(random());
        }
        const Geometry::Geometry* pOpen = study.GetCurrentGeometry();
        if (!Load({damaged})) {
            ASSERT_EQ(study.GetCurrentGeometry(), pOpen);
            continue;
        }
        study.GlueAttachmentsAfterOpen();
        if (++nOpened % 20 == 0) {
            ASSERT_TRUE(Load({Save()})) << nTrial;
        }
    }
    EXPECT_GT(nOpened, Trials / 10);
    EXPECT_LT(nOpened, Trials * 9 / 10);
}

TEST_F(WholeStudyTest, FailedSaveLeavesTheOldFileAndTheCase)
{
    EXPECT_FALSE(study.SaveAsZEV());
    ASSERT_TRUE(Load(StudyHeader().Chunk(0x311, TriangleRecord(0)).Chunk(0xb00, Bytes().I({7}).Zeros(16))));
    Write("case.v2.zev", "old");
    study.SetModelFilePath(Path("own.qz7"), nullptr, true);
    study.SetZEVFilePath(Path("case.v2"), nullptr);

    {
        const FullDisk disk(500);
        EXPECT_FALSE(study.SaveAsZEV() || study.IsSaved());
    }
    EXPECT_EQ(Read(Path("case.v2.zev")), "old");
    EXPECT_THAT(QDir(folder.path()).entryList(QDir::Files), ElementsAre("case.v2.zev", "given.zev"));
    EXPECT_EQ(Model().nModificationCounter, 7u);
    EXPECT_FALSE(Model().IsModelOriginal());

    EXPECT_TRUE(study.SaveAsZEV() && study.IsSaved());
    EXPECT_EQ(Model().nModificationCounter, 0u);
    EXPECT_TRUE(Model().IsModelOriginal());
    EXPECT_EQ(study.GetModelFilePath(), Path("own.qz7"));
}

TEST_F(WholeStudyTest, FormatsAreToldByTheirFirstBytes)
{
    const Bytes chunks = Bytes().Chunk(0x311, TriangleRecord(0));
    EXPECT_TRUE(OpenStudy(study, Write("study.qz7", Bytes().Raw("KQZ").B({0xFF}).Raw(chunks.data).data)));
    study.SetModelFilePath(Path("model.qz7"), nullptr, true);
    ASSERT_TRUE(study.Save());
    EXPECT_TRUE(OpenStudy(study, Write("model.zev", Read(Path("model.qz7")))));
    EXPECT_EQ(Model().vObjects.size(), 1u);

    EXPECT_FALSE(OpenStudy(study, Write("other.zev", "KQY\x06" + chunks.data)));
    EXPECT_FALSE(OpenStudy(study, Path("missing.zev")));
    Bytes crowd = StudyHeader();
    for (int i = 0; i < 100; ++i)
        BeginModel(crowd, L"");
    EXPECT_TRUE(Load(crowd));
    EXPECT_FALSE(Load(BeginModel(crowd, L"")));
    EXPECT_TRUE(Load(StudyHeader()));
    EXPECT_EQ(study.GetGeometryCount(), 1u);
}

TEST_F(WholeStudyTest, ModelFileKeepsThePlanAndTheSetBrackets)
{
    MakeTeethStudy(study, GeneratedTeeth(6000));
    Geometry::Geometry& setup = Model(1);
    setup.parameters.fMaxStripping = 0.4f;
    setup.parameters.stripping.vStageDistances.emplace_back(3).mapDistances[{0xB00, 0xC00}] = -0.25f;
    setup.GetGeometryObjectOfType(GetToothCode(14))->SetPhantom(true);
    Brackets::BracketData& bracket = setup.GetBrackets().GetBracket(GetToothCode(36))->data;
    bracket.bracketSet = bracket.accepted = true;
    bracket.libraryId = 77;
    bracket.secondOffset = 0.5f;
    bracket.torquedPoints[3].ptPosition = {1, 2, 3};
    study.SetModelFilePath(Path("case.qz7"), nullptr, true);
    ASSERT_TRUE(study.Save());

    Study opened(false);
    ASSERT_TRUE(OpenStudy(opened, Path("case.qz7")));
    const Geometry::Geometry& read = *opened.GetGeometry(1);
    EXPECT_EQ(read.GetAligners().mapUpperStageNames, setup.GetAligners().mapUpperStageNames);
    EXPECT_EQ(read.GetGeometryObjectOfType(GetToothCode(21))->parameters.stageMatrices,
              setup.GetGeometryObjectOfType(GetToothCode(21))->parameters.stageMatrices);
    EXPECT_EQ(read.parameters.fMaxStripping, 0.4f);
    EXPECT_EQ((read.parameters.stripping.vStageDistances.at(0).mapDistances.at({0xB00, 0xC00})), -0.25f);
    EXPECT_TRUE(read.GetGeometryObjectOfType(GetToothCode(14))->IsPhantom());
    const Brackets::BracketData& kept = read.GetBrackets().GetBracket(GetToothCode(36))->data;
    EXPECT_TRUE(kept.accepted && kept.libraryId == 77 && kept.secondOffset == 0.5f);
    EXPECT_EQ(kept.torquedPoints[3].ptPosition, Math::Point(1, 2, 3));
}

TEST_F(WholeStudyTest, ModelFileLosesNothingUnnamed)
{
    MakeTeethStudy(study, GeneratedTeeth(6000), {.bBrackets = true});
    Geometry::Geometry& setup = Model(1);
    GeometryObject& tooth = *setup.GetGeometryObjectOfType(GetToothCode(21));
    tooth.parameters.secondMatrix.Scale(1.1f, 1, 1);
    tooth.parameters.secondMatrix.Translate(0, 0, 0.5f);
    tooth.parameters.locked = true;
    tooth.AssignName(L"own name");
    tooth.CreateTextureCooridnates(tooth.GetFaceCount());
    tooth.vecTexCoords[5].uv[3] = 0.25f;
    tooth.SetEncodedTexture(MakeJpeg(30, 20));
    tooth.tube = true;
    tooth.parameters.specialPoints = {{1, 2, 3}, {4, 5, 6}};
    tooth.vecFaces[7].nFlags |= Geometry::FaceInRegion;
    tooth.vecFaces[7].nRegion = 3;
    setup.AddGeometryGroup()->parameters.id = 4;
    tooth.parameters.groupId = 4;
    setup.parameters.fHingeAngle = 7;
    setup.parameters.documentMatrix.Translate(0, 3, 0);
    setup.pGrid->bSecondPlane = true;
    setup.sCaseText = L"second text";
    Bytes file{Save()};
    const Bytes picture = DatedPicture(MakeJpeg(30, 20));
    file.I({0x604, std::ssize(picture.data) + 4}).Raw(picture.data);
    ASSERT_TRUE(Load(AddFurtherSubjects(file)));
    study.GlueAttachmentsAfterOpen();
    // As a wafer's: shaded as round by its flags alone.
    for (Geometry::Face& face : Model(1).GetGeometryObjectOfType(GetToothCode(21))->vecFaces)
        face.nSmooth = 0;

    const std::string whole = Save();
    study.SetModelFilePath(Path("case.qz7"), nullptr, true);
    ASSERT_TRUE(study.Save());
    EXPECT_TRUE(
        GetObstacle(study, FileFormat::ModelFile)
            .ends_with("It would lose:\n- the CT volume\nKeep the files of the CT, so that you can add "
                       "it again in the first step."));
    Study opened(false);
    ASSERT_TRUE(OpenStudy(opened, Path("case.qz7")));
    ASSERT_TRUE(SaveStudy(opened, Path("again.zev")));

    const auto list = [](const std::string& bytes) {
        std::vector<std::pair<uint32_t, std::string>> chunks;
        for (SplitChunk& chunk : Split(bytes)) {
            // The volume; what follows the order of the objects; a contour without points; the length.
            if (!std::set{0x100u, 0x1d00u, 0xb00u, 0x1860u, 0x900u, LengthId}.contains(chunk.nId))
                chunks.emplace_back(chunk.nId, std::move(chunk.payload));
        }
        std::ranges::sort(chunks);
        return chunks;
    };
    // Opening makes further standard measurements and brackets.
    std::vector<std::pair<uint32_t, std::string>> lost;
    std::ranges::set_difference(list(whole), list(Read(Path("again.zev"))), std::back_inserter(lost));
    for (const auto& [nId, payload] : lost)
        ADD_FAILURE() << std::hex << nId << " with " << std::dec << payload.size() << " bytes";
    const auto getPivot = [](const Geometry::Geometry& document) {
        return document.GetGeometryObjectOfType(GetToothCode(21))->parameters.pivotPoints[1];
    };
    EXPECT_EQ(getPivot(*opened.GetGeometry(1)), getPivot(Model(1)));
    for (const auto& vertex : opened.GetGeometry(1)->GetGeometryObjectOfType(GetToothCode(21))->vecVertices)
        ASSERT_NE(vertex.vNormal, Math::Vector());
}

TEST_F(WholeStudyTest, AModelFileSaysWhatItLacks)
{
    ASSERT_TRUE(Load(StudyHeader().Chunk(0x311, TriangleRecord(0))));
    study.SetModelFilePath(Path("case.qz7"), nullptr, true);
    ASSERT_TRUE(study.Save());
    const std::string whole = Read(Path("case.qz7"));
    constexpr uint32_t Workflow = 666, Meshes = 90256;
    const auto loadWithout = [&](uint32_t nId) {
        Bytes file{whole.substr(0, 4)};
        for (const SplitChunk& chunk : Split(whole))
            if (chunk.nId != nId)
                file.Chunk(chunk.nId, Bytes().Raw(chunk.payload));
            else if (nId == Workflow)
                file.Chunk(nId, {});
        study.SetFileToLoad(Write("given.qz7", file.data), nullptr);
        return study.Load(nullptr, false, false);
    };
    ASSERT_TRUE(loadWithout(0));
    EXPECT_EQ(study.GetLoadRemark(), L"");
    EXPECT_TRUE(loadWithout(Meshes));
    EXPECT_THAT(study.GetLoadRemark(), HasSubstr(L"may be missing"));
    EXPECT_FALSE(loadWithout(Workflow));
    EXPECT_THAT(study.GetLoadFailure(), HasSubstr(L"Section 666"));
}

TEST_F(WholeStudyTest, AnAutosaveHasThePatientsRecordsAndAFileForProductionHasNone)
{
    ASSERT_TRUE(Load(MakeForeignFile(MakeJpeg(30, 40))));
    study.GetData().personalInformation.texts[0] = L"Nowak";
    const auto listRecords = [&] {
        std::vector<std::pair<uint32_t, std::string>> chunks;
        for (SplitChunk& chunk : Split(Save())) {
            if (std::set{0x610u, 0x1880u, 0x1882u, 0x1b12u, 0x1b13u, 0x1b70u, 0x1d60u, 0x7002u}.contains(
                    chunk.nId))
                chunks.emplace_back(chunk.nId, std::move(chunk.payload));
        }
        return chunks;
    };
    const auto before = listRecords();
    EXPECT_GT(before.size(), 5u);
    study.SetModelFilePath(Path("sent.qz7"), nullptr, true);
    ASSERT_TRUE(study.AutoSave() && study.SaveAsProduction());
    for (const bool bSent : {false, true}) {
        study.SetFileToLoad(bSent ? Path("sent.qz7") : Study::GetAutoSavePath(), nullptr);
        ASSERT_TRUE(study.Load(nullptr, false, false));
        EXPECT_EQ(listRecords() == before, !bSent);
        EXPECT_EQ(GetObstacle(study, FileFormat::ModelFile).find("patient records") == std::string::npos,
                  bSent);
    }
}

TEST_F(WholeStudyTest, SetUpModelIsACopyThatSharesNothing)
{
    EXPECT_EQ(study.GetSetupGeometry(true), nullptr);
    MakeTeethStudy(study, GeneratedTeeth(6000));
    study.RemoveGeometry(0);
    Model().bSetupModel = false;
    Model().AddGeometryGroup()->parameters.id = 4;
    Model().vObjects.back()->parameters.groupId = 4;
    EXPECT_EQ(study.GetSetupGeometry(false), nullptr);

    Geometry::Geometry* pSetup = study.GetSetupGeometry(true);
    ASSERT_EQ(pSetup, study.GetGeometry(1));
    EXPECT_EQ(study.GetSetupGeometry(true), pSetup);
    EXPECT_EQ(study.GetCurrentGeometryIndex(), 0u);
    // All that a file holds of the two is the same, but for the flag.
    const std::vector<SplitChunk> chunks = Split(Save());
    const auto isStart = [](const SplitChunk& chunk) { return chunk.nId == 0x1872; };
    const auto first = std::find_if(chunks.begin(), chunks.end(), isStart);
    const auto second = std::find_if(first + 1, chunks.end(), isStart);
    for (ptrdiff_t i = 1; i < second - first; ++i)
        EXPECT_TRUE(first[i].payload == second[i].payload) << std::hex << first[i].nId;

    study.RemoveGeometry(0);
    GeometryObject* pTooth = pSetup->GetGeometryObjectOfType(GetToothCode(11));
    GeometryObject* pBump = pSetup->GetGeometryObjectOfType(GetAttachmentCode(11));
    EXPECT_EQ(pBump->GetAttachmentOwner(), pTooth);
    EXPECT_THAT(pTooth->GetAttachments(), ElementsAre(pBump));
    EXPECT_TRUE(pTooth->owner == pSetup && pTooth->manager == pSetup && pSetup->vGroups[0]->owner == pSetup);
    EXPECT_EQ(pSetup->GetBrackets().GetToothBracket(0)->pOwner, pSetup);

    study.GetData().bZeroModel = true;
    EXPECT_EQ(study.GetSetupGeometry(false), nullptr);
    EXPECT_EQ(study.GetSetupGeometry(true), pSetup);
    study.GetData().bComparison = true;
    EXPECT_EQ(study.GetSetupGeometry(true), nullptr);
}

TEST_F(WholeStudyTest, AttachmentsGoWithTheirJaw)
{
    MakeTeethStudy(study, GeneratedTeeth(6000));
    for (const bool bUpper : {true, false}) {
        Model().RemoveJaw(bUpper);
        for (const GeometryObject* pObject : Model().vObjects)
            EXPECT_EQ(pObject->IsAttachment(), bUpper && pObject->typeCode == GetAttachmentCode(33));
    }
}

TEST_F(WholeStudyTest, ScanBecomesAFurtherModel)
{
    study.AddGeometry();
    study.SetMeshFileToAdd(Path("missing.stl"), {}, -1, nullptr);
    EXPECT_FALSE(study.Load(nullptr, false, false) || study.IsModified());
    EXPECT_EQ(study.GetGeometryCount(), 1u);

    WriteStl(OpenCone(), Path("cone.stl"));
    study.SetMeshFileToAdd(Path("cone.stl"), {}, 0x10000, nullptr);
    ASSERT_TRUE(study.Load(nullptr, false, false));
    EXPECT_EQ(study.GetCurrentGeometryIndex(), 1u);
    EXPECT_EQ(Model(1).vObjects.at(0)->typeCode, 0x10000);
    EXPECT_TRUE(study.IsModified());
    Save();
    EXPECT_FALSE(study.IsModified());
}

TEST_F(WholeStudyTest, PicturesAndNotesCanBeLeftOut)
{
    study.SetFileToLoad(Write("case.zev", MakeForeignFile("picture").data), nullptr);
    ASSERT_TRUE(study.Load(nullptr, false, true));
    const std::string saved = Save();
    EXPECT_TRUE(FindAll(saved, 0x604).empty());
    EXPECT_EQ(FindAll(saved, 0x7002).size(), 1u);
}

} // namespace
