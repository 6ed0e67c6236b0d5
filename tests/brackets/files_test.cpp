/*
 * Saves a case to bytes in memory, opens them in a second document and compares the two, section
 * by section and as a whole. The helpers take a file apart into tagged sections and put it
 * together again, so a test can read one payload or replace it with a damaged one. Other tests
 * check the byte layout, the older section tags and the XML report. The second document keeps its
 * content between loads, which shows whether a failed one has touched it.
 */
#include "kiru/brackets/motion.h"
#include "kiru/geometry/files/modelfile.h"
#include "tests/brackets/bracketcase.h"

#include <QBuffer>
#include <QDomDocument>
#include <QFile>
#include <QLocale>
#include <QTemporaryDir>

#include <cstring>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Math::Point;

namespace
{

class BracketFiles : public BracketCase
{
protected:
    static QByteArray Save(const Geometry::Geometry& saved)
    {
        QBuffer file;
        EXPECT_TRUE(file.open(QIODevice::WriteOnly) && Geometry::WriteModelFileHeader(file) &&
                    saved.SaveKIRUData(file, nullptr));
        return file.data();
    }
    bool Load(const QByteArray& bytes)
    {
        // The file is still open when it is loaded by name, so the flush is what makes the bytes
        // visible to the reader.
        QFile file(folder.filePath("case.qz7"));
        EXPECT_TRUE(file.open(QIODevice::WriteOnly) && file.write(bytes) == bytes.size() && file.flush());
        return reopened.LoadKIRUFile(file.fileName().toStdWString(), nullptr);
    }
    /// The file with another payload for this section, or the payload that it has.
    static QByteArray Exchange(const QByteArray& bytes, uint32_t nTag, const QByteArray* pPayload)
    {
        std::vector<Utils::Chunk> chunks;
        // The first 4 bytes are the file header and no section. The chunks only point into the
        // given bytes, which therefore have to outlive them.
        EXPECT_TRUE(Utils::SplitChunks(
            std::span(bytes.constData(), static_cast<size_t>(bytes.size())).subspan(4), chunks));
        QBuffer file;
        file.open(QIODevice::WriteOnly);
        Geometry::WriteModelFileHeader(file);
        for (Utils::Chunk& chunk : chunks) {
            // Without a payload the section's own bytes are copied out and the rebuilding stops
            // here. A tag that does not occur ends in the whole file being returned.
            if (chunk.nTag == nTag && !pPayload)
                return {chunk.payload.data(), static_cast<int>(chunk.payload.size())};
            if (chunk.nTag == nTag)
                chunk.payload = {pPayload->constData(), static_cast<size_t>(pPayload->size())};
            Utils::WriteChunk(file, chunk.nTag, chunk.payload);
        }
        return file.data();
    }
    static QByteArray GetSection(const QByteArray& bytes, uint32_t nTag)
    {
        return Exchange(bytes, nTag, nullptr);
    }
    template <typename T>
    static T GetAt(const QByteArray& bytes, int nOffset)
    {
        // Copied rather than cast, because the fields are packed: an offset such as 25 * 90 + 60 =
        // 2310 is not a multiple of 4.
        T value;
        std::memcpy(&value, bytes.constData() + nOffset, sizeof value);
        return value;
    }

    QTemporaryDir folder;
    Geometry::Geometry reopened{nullptr};
};

TEST_F(BracketFiles, AModelFileComesBackByteForByteAlsoWithAForeignLibrary)
{
    Bond();
    GetBracket(3).SetAccepted(true);
    GetBracket(4).data.libraryId = 17;
    GetBracket(9).data.bracketSet = false;
    GetBracket(9).data.axisReversed = true;
    GetBracket(10).data.bracketSet = false;
    GetBracket(10).ResetBracketPoints();
    brackets.vToothSetup[12] = {{1, 2, 3}, 4, {5, 6, 7}};
    const QByteArray first = Save(document);
    ASSERT_TRUE(Load(first));
    Brackets::CaseBrackets& read = reopened.GetBrackets();
    // Choosing the bracket of the unknown library must not alter it, or the second save would
    // differ from the first.
    read.SetCurrentBracket(4);
    EXPECT_FALSE(read.GetToothBracket(4)->BuildJigMesh({}));
    const QByteArray second = Save(reopened);
    // The sections are compared one by one first, so that a failure names its tag before the whole
    // file is compared.
    for (const uint32_t nTag : {96020u, 96022u, 12346u, 12888u})
        EXPECT_TRUE(GetSection(second, nTag) == GetSection(first, nTag)) << nTag;
    EXPECT_TRUE(second == first);

    EXPECT_EQ(read.GetToothBracket(4)->GetCatalogPointFrame(), GetBracket(4).GetCatalogPointFrame());
    EXPECT_EQ(read.GetToothBracket(9)->data.GetAxisDirection(), GetBracket(9).data.GetAxisDirection());
    EXPECT_EQ(read.GetToothBracket(20)->GetBracketObjectPoint(1).nObjectId, 0x10000u);
    EXPECT_FALSE(read.GetToothBracket(10)->HasReferencePoints());
    EXPECT_EQ(read.GetToothBracket(7)->data.toothIndex, 6u);
    EXPECT_EQ(read.mapMotions.size(), 4u);
    EXPECT_EQ(read.vToothSetup[12].ptSecond, Point(5, 6, 7));
    // The reopened document is destroyed before the base class clears the history, so steps taken
    // in it have to go now.
    history.Clear();
}

TEST_F(BracketFiles, SectionsHaveTheirLayoutAndOldOnesAreStretched)
{
    AddWedge(document, 25, 0, false);
    PutBrackets(document);
    const Brackets::BracketData& data = GetBracket(25).data;
    const QByteArray file = Save(document), records = GetSection(file, 96020),
                     positions = GetSection(file, 12346);
    ASSERT_EQ(records.size(), 32 * 325);
    ASSERT_EQ(positions.size(), 32 * 90);
    // Slots without a tooth are written as zeros, so all bytes before record 25 are zero.
    EXPECT_EQ(records.left(25 * 325).count('\0'), 25 * 325);
    // Files hold points turned by a quarter about z: (1, 2, 3) in the document is (2, -1, 3) in
    // the file.
    const auto turn = [](const Point& p) { return Point(p.y, -p.x, p.z); };
    const QByteArray record = records.mid(25 * 325);
    EXPECT_EQ(GetAt<Point>(record, 0), turn(data.GetToothMeasurementPoint(0)));
    EXPECT_EQ(record.mid(12, 3), QByteArray("\1\1\52"));
    EXPECT_EQ(GetAt<float>(record, 68), data.edgeArcLength);
    EXPECT_EQ(GetAt<Point>(record, 96 + 12), turn(data.cataloguePoints[1].ptPosition));
    EXPECT_EQ(GetAt<Point>(record, 192), turn(data.GetAxisPoint(0)));
    // A position record of 90 bytes is six entries of 15, and the first reference point is the
    // fifth entry.
    EXPECT_EQ(GetAt<Point>(positions, 25 * 90 + 4 * 15), turn(data.GetReferencePoint(0)));

    const auto load = [this](uint32_t nTag, const QByteArray& payload) {
        return reopened.LoadKIRUSection(3,
                                        {nTag, {payload.constData(), static_cast<size_t>(payload.size())}});
    };
    EXPECT_TRUE(load(6022, QByteArray(32, 1))) << "no brackets yet";
    // The same records are read under the older tag, and the axis comes out 22 long.
    ASSERT_TRUE(load(6020, records));
    EXPECT_NEAR(reopened.GetBrackets().GetToothBracket(25)->data.GetAxisDirection().Length(), 22, 1e-4);

    Geometry::GeometryObject* pTooth = AddWedge(reopened, 24, 0, false);
    const std::array<Point, 7> points{{{}, {}, {}, {1, 2, 3}}};
    // Two leading bytes are followed by seven points of three floats, 7 * 12 = 84 bytes.
    const QByteArray geometry = QByteArray("\1\51") + QByteArray(reinterpret_cast<const char*>(&points), 84);
    EXPECT_TRUE(load(770, geometry));
    // Reading undoes the quarter turn, so (1, 2, 3) from the file becomes (-2, 1, 3).
    EXPECT_EQ(pTooth->parameters.pivotPoints[0], Point(-2, 1, 3));
    // A payload that is one byte too long is refused.
    EXPECT_FALSE(load(770, geometry + "\1"));
}

TEST_F(BracketFiles, ADamagedSectionLeavesTheOpenCase)
{
    AddWedge(document, 0, 12, false);
    PutBrackets(document);
    const QByteArray file = Save(document);
    AddWedge(reopened, 17, 0, false);
    // Each row breaks one section by its length or by a value. At offset 68 of the first record
    // stands the edge distance, and the four bytes put there read as a float that is not a number.
    for (const auto& [nTag, payload] : {std::pair(96020u, GetSection(file, 96020).chopped(1)),
                                        {96020u, GetSection(file, 96020).replace(68, 4, "\xFF\xFF\xFF\x7F")},
                                        {96022u, QByteArray(31, 0)},
                                        {12346u, GetSection(file, 12346).chopped(90)},
                                        {12346u, GetSection(file, 12346).replace(0, 4, "\xFF\xFF\xFF\x7F")},
                                        {12888u, QByteArray("\xFF\xFF\xFF\x7F")}}) {
        EXPECT_FALSE(Load(Exchange(file, nTag, &payload))) << nTag;
        // The open case has its one tooth at slot 17 and the file has slot 0, so a partly loaded
        // file would show here. The count is asserted before the bracket is used.
        ASSERT_EQ(reopened.GetBrackets().mapBrackets.size(), 1u);
        EXPECT_TRUE(reopened.GetBrackets().GetToothBracket(17)->HasReferencePoints());
    }
}

TEST_F(BracketFiles, TheReportListsWhatHasALibraryWithItsDistanceAfterOpening)
{
    Bond();
    GetBracket(1).SetAngulation(GetTooth(1), 12.346f, false);
    GetBracket(2).data.libraryId = 17;
    GetBracket(3).ClearToothMeasurementFlags();
    ASSERT_TRUE(Load(Save(document)));
    reopened.sBarCode = L"A&B \"<\u017C>\"";

    const QString path = folder.filePath("report.xml");
    const QLocale usual;
    // The report writes decimals in the default locale, which makes 12.346 come out as 12,35. The
    // setting is global and is put back before any assertion can leave the test.
    QLocale::setDefault(QLocale::Polish);
    EXPECT_TRUE(reopened.GetBrackets().SaveBracketsXml(path.toStdWString()));
    QLocale::setDefault(usual);
    QFile file(path);
    ASSERT_TRUE(file.open(QIODevice::ReadOnly));
    const QByteArray text = file.readAll();
    EXPECT_EQ(
        text.split('\n').value(3).toStdString(),
        "\t<Bracket Tooth=\"12\" CatalogNumber=\"SS-12\" AdditionalInfo=\"Upper right lateral incisor\" "
        "LibraryName=\"Sample standard\" TorkName=\"Standard 8\" Angulation=\"12,35\" "
        "DistanseToEdge=\"4,00\"></Bracket>");
    QDomDocument xml;
    ASSERT_TRUE(xml.setContent(text));
    EXPECT_EQ(xml.documentElement().attribute("barcode").toStdWString(), reopened.sBarCode);
    // Of the 28 brackets only the one with the unknown library is left out; the one without
    // measurement flags is still listed.
    EXPECT_EQ(xml.documentElement().childNodes().size(), 27);

    EXPECT_FALSE(brackets.SaveBracketsXml(folder.filePath("missing/report.xml").toStdWString()));
}

} // namespace
