/*
 * Checks that measurements and painted regions come through the two formats they are stored in:
 * tagged sections of a QZ7 model file and numbered chunks of a study file. Payloads are put
 * together byte by byte, loaded, and mostly compared by the value that is measured, so that one
 * number proves the points, their order and the plane together. Each of the two fixtures holds a
 * set of intact payloads, which its reading test loads whole and its damage test shortens by a
 * byte.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/files/modelfile.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/studies/studybytes.h"
#include "tests/support/fixtures/teeth.h"

#include <QFile>

#include <limits>

namespace Kiru::Fixtures
{
namespace
{

using Math::Point;
using namespace Measurements;

// A text field of fixed width: missing characters are filled up with zero bytes, and longer text
// would be cut at nSize. The fields after it are found by position, so the width has to be exact.
std::string Padded(std::string text, size_t nSize)
{
    text.resize(nSize);
    return text;
}

class MeasurementSections : public StudyFileTest
{
protected:
    // Puts the signature and the version byte before the chunks and loads the result into
    // document. Each call writes over the same file, so cases in a loop don't see each other's
    // data.
    bool LoadModel(int nVersion, const Bytes& chunks)
    {
        const std::string file = Bytes().Raw("QZ7").B({nVersion}).Raw(chunks.data).data;
        return document.LoadKIRUFile(Write("case.qz7", file), nullptr);
    }

    /// Four triangles, of the upper and the lower jaw in turn.
    static Bytes OldMesh()
    {
        // All faces share the same three points, so only their place in the list and the jaw byte,
        // 2 for upper and 1 for lower, tell them apart. The counts, 3 points and 4 faces, stand
        // before the packed part.
        Bytes plain;
        plain.F({0, 0, 0, 1, 0, 0, 0, 1, 0});
        for (const int nJaw : {2, 1, 2, 1})
            plain.I({0, 1, 2}).B({nJaw, 0});
        return Bytes().I({3, 4}).Packed(plain);
    }

    // The beginning that sections 2410 to 2414 share. The three floats are the colour, which the
    // reading test expects back with an alpha of 1.
    static Bytes Head(const std::string& name)
    {
        return Bytes().Raw(Padded(name, 32)).F({1, 0.5f, 0}).B({1});
    }

    // One intact payload for each old tag. A record of a tooth takes 31 bytes: a flag and two
    // points of 15 bytes, each with three floats and three single bytes. Each payload ends with
    // its last field, so taking away one byte is enough to damage it.
    static std::vector<std::pair<uint32_t, Bytes>> OldSections()
    {
        // Three points at z = 1, so the distance from this plane is z - 1: 6 for "high" at z = 7
        // and 2 for "bite" at z = 3.
        const Bytes levelPlane = Bytes().F({0, 0, 1, 5, 0, 1, 0, 5, 1}).I({0});
        return {
            {2101, Bytes()
                       .B({1})
                       .F({0, 1, 0})
                       .B({1, 2, 0})
                       .F({0, 4, 4})
                       .B({1, 2, 0})
                       .B({0})
                       .F({1, 1, 1})
                       .B({1, 2, 0})
                       .F({2, 2, 2})
                       .B({1, 2, 0})},
            {2103, Bytes().B({1}).F({0, 1, 0}).B({1, 0x81, 31}).Zeros(15)},
            {2110, Bytes().B({1}).F({0, 0, 0}).B({1, 2, 0}).F({0, 0, 9}).B({1, 2, 0})},
            {2410, Head("far").F({0, 0, 0}).B({2, 0}).F({3, 4, 0}).B({1, 0}).I({0})},
            {2411, Head("high").F({1, 2, 7}).B({2, 0}).Raw(levelPlane.data)},
            {2412, Head("right").F({1, 0, 0}).B({2, 0}).F({0, 0, 0}).B({2, 0}).F({0, 0, 1}).B({1, 0}).I({0})},
            {2413, Head("bite").F({1, 2, 3}).B({2, 0}).Raw(levelPlane.data)},
            {2414, Head("jet").F({4, 2, 3}).B({2, 0}).F({1, 0, 0, 1, 1, 0, 1, 0, 1}).I({0})},
            {3101, Bytes().F({0, 1, 0}).B({2, 0}).F({0, 2, 0}).B({1, 0, 1}).Raw(Padded("guide", 32))},
            {2200, Bytes().F({0, 1, 0}).B({1, 2, 0}).Zeros(30).I({1}).Zeros(15).I({0})},
            {4001, Bytes().Zeros(5).B({1, 2, 3, 200, 5, 70, 7, 9, 10, 11, 12})},
            {5200, Bytes()
                       .F({1, 0, 0})
                       .Raw(Padded("caries", 511))
                       .I({3, 3})
                       .B({1, 0})
                       .I({1})
                       .B({2, 0})
                       .I({99})
                       .B({1, 0})},
        };
    }

    Geometry::Geometry document{nullptr};
    // Refers into document, which has to be declared before it, as members are built in the order
    // of their declaration.
    CaseMeasurements& measurements = document.GetMeasurements();
};

TEST_F(MeasurementSections, OldOnesAreRead)
{
    // The mesh goes in with the sections, since the region in 5200 names faces by their number and
    // jaw.
    Bytes file = Bytes().Chunk(256, OldMesh());
    for (const auto& [nTag, payload] : OldSections())
        file.Chunk(nTag, payload);
    ASSERT_TRUE(LoadModel(4, file));

    // Reading turns the coordinates by a quarter about z: (x, y, z) in the file becomes (-y, x,
    // z), so (0, 1, 0) is found at (-1, 0, 0). Lengths don't change, and (0, 1, 0) to (0, 4, 4) is
    // still 5.
    EXPECT_EQ(measurements.GetToothMeasurement(0)->data.points[0].point.ptPosition, Point(-1, 0, 0));
    EXPECT_FLOAT_EQ(measurements.GetToothMeasurement(0)->GetValue(), 5);
    // The second record does hold points, but its leading flag is 0, so none of them may be taken
    // over.
    const Measurement& missing = *measurements.GetToothMeasurement(1);
    EXPECT_TRUE(missing.IsDisabled() && missing.IsVisible() && missing.AreNoPointsSet());
    // The numbering runs on through the sections: 2101 begins at 0, 2103 at 54 and 2110 at 76. Jaw
    // 1 gives 0x10000 and tooth 31 gives 0x1F00; the top bit of 0x81 leaves no trace. The second
    // point is all zeros, so the measurement isn't complete.
    EXPECT_EQ(measurements.GetToothMeasurement(54)->data.points[0].point.nObjectId, 0x11F00u);
    EXPECT_FALSE(measurements.GetToothMeasurement(54)->IsComplete());
    EXPECT_FLOAT_EQ(measurements.GetToothMeasurement(76)->GetValue(), 9);

    // In the order of the sections. "far" is the 5 of (3, 4, 0), "right" has its arms along x and
    // z, and "jet" at x = 4 is 3 away from the plane x = 1.
    const std::pair<std::wstring, float> Free[] = {
        {L"far", 5}, {L"high", 6}, {L"right", 90}, {L"bite", 2}, {L"jet", 3}};
    ASSERT_EQ(measurements.vMeasurements.size(), std::size(Free));
    for (size_t i = 0; i < std::size(Free); ++i) {
        const Measurement& read = *measurements.vMeasurements[i];
        EXPECT_EQ(read.GetName(), Free[i].first);
        EXPECT_NEAR(read.GetValue(), Free[i].second, 1e-4);
        EXPECT_EQ(read.data.colour, Geometry::Colour(1, 0.5f, 0, 1));
        EXPECT_EQ(read.GetOwner(), &document);
    }
    EXPECT_EQ(measurements.vGuideLines.at(0)->GetName(), L"guide");
    EXPECT_EQ(measurements.vGuideLines[0]->data.points[1].point.nObjectId, 0x10000u);
    EXPECT_EQ(measurements.symetry.data.axisPoints.size(), 1u);
    EXPECT_EQ(measurements.symetry.data.upperPoints.size(), 1u);
    // Eleven bytes fill thirteen scores: 200 becomes -1, 70 gives both the 1 in the sixth place
    // and the 6 in the eighth, and the last score is -1.
    EXPECT_EQ(measurements.GetParIndex().scores,
              (PARIndexAnalyse::Scores{1, 2, 3, -1, 5, 1, 7, 6, 9, 10, 11, 12, -1}));

    // Only the file's last face is what its reference says.
    EXPECT_EQ(measurements.GetRegion(0)->data.text, L"caries");
    // The region names faces 3, 1 and 99. Face 3 is of jaw 1, as its entry says; the entry for
    // face 1 says jaw 2, which is wrong, and 99 is beyond the four faces. Faces are gathered
    // object by object, so the upper 0 and 2 come before the lower 1 and 3.
    std::vector<bool> painted;
    for (const auto& pObject : document.vObjects) {
        for (const Geometry::Face& face : pObject->vecFaces)
            painted.push_back(face.nFlags & Geometry::FaceInRegion);
    }
    EXPECT_EQ(painted, (std::vector{false, false, false, true}));
}

TEST_F(MeasurementSections, DamagedOnesLeaveTheCaseAsItWas)
{
    // This guide line marks the state before the load; if it is gone or doubled, a failed load has
    // changed the case.
    measurements.AddGuideLine({});
    std::vector<std::pair<uint32_t, Bytes>> damaged = OldSections();
    for (auto& [nTag, payload] : damaged)
        payload.data.pop_back();
    // Counts that their payloads can't hold. In 2200 the count follows three points of 15 bytes,
    // and in 5200 it follows three floats and the text, 12 + 511 bytes.
    damaged.push_back({2200, Bytes().Zeros(45).I({0x7FFFFFFF}).Zeros(19)});
    damaged.push_back({5200, Bytes().Zeros(523).I({0xFFFFFFFF}).Zeros(6)});
    // Whole records of 31 bytes, so only their number is wrong: a written section has 54.
    damaged.push_back({2101, Bytes().Zeros(31 * 5000)});
    // Exactly one record long, so the coordinate that is not a number is all that can make it
    // fail.
    damaged.push_back(
        {2101, Bytes().B({1}).F({0, std::numeric_limits<float>::quiet_NaN(), 0}).B({1, 2, 0}).Zeros(15)});
    for (const auto& [nTag, payload] : damaged) {
        // The mesh before the damaged section is intact, yet no object may appear: what was
        // already read must not reach the document when a later section fails.
        EXPECT_FALSE(LoadModel(4, Bytes().Chunk(256, OldMesh()).Chunk(nTag, payload))) << nTag;
        EXPECT_EQ(measurements.vGuideLines.size(), 1u);
        EXPECT_TRUE(document.vObjects.empty());
    }
}

TEST_F(MeasurementSections, ThereAreNoMoreThan255Regions)
{
    // A region without faces takes 527 bytes: 12 for three floats, 511 for the text and 4 for the
    // count. The one too many is left out without making the load fail.
    ASSERT_TRUE(LoadModel(3, Bytes().Chunk(5200, Bytes().Zeros(527 * 256))));
    EXPECT_EQ(measurements.mRegions.size(), 255u);
}

TEST_F(MeasurementSections, WrittenOnesKeepMissingTeethAndHiddenWidthsApart)
{
    AddTeeth(document, GeneratedTeeth(4000), TeethForm::SeparateTeethOpenGums);
    measurements.PrepareToothMarking();
    // From (1, 2, 3) to (4, 6, 3) is 5, and this value has to come back although the measurement
    // is hidden in the next step.
    measurements.GetDistance(30)->SetPoints({{1, 2, 3}, 0x10000, 7}, {{4, 6, 3}, 0x10000, 7});
    measurements.GetDistance(30)->SetVisibleNoHistory(false);
    measurements.GetToothMeasurement(52)->AddPoint({{1, 2, 3}, 0x10700, 0});
    measurements.CreateBracketWidthMeasurements();
    QFile file(folder.filePath("case.qz7"));
    // The chain of && also keeps the order: the file is opened, then the header is written, and
    // the data follows it.
    ASSERT_TRUE(file.open(QIODevice::WriteOnly) && Geometry::WriteModelFileHeader(file) &&
                document.SaveKIRUData(file, nullptr));
    file.close();

    const std::string bytes = Read(Path("case.qz7"));
    const std::string standard = FindAll(bytes, 92101).at(0);
    // 54 records of 31 bytes. The 22 records of 92103 bring the numbering to 76, where the 32
    // sections of heights begin; they end at 107.
    EXPECT_EQ(standard.size(), 1674u);
    // Writing undoes the turn made on reading, so (1, 2, 3) is stored as (2, -1, 3). The leading
    // flag is 1 although the measurement is hidden: 0 is what marks a disabled one.
    EXPECT_EQ(standard.substr(30 * 31, 31),
              Bytes().B({1}).F({2, -1, 3}).B({1, 1, 0}).F({6, -4, 3}).B({1, 1, 0}).data);
    EXPECT_EQ(FindAll(bytes, 92103).at(0).size(), 682u);
    const std::vector<std::string> heights = FindAll(bytes, 92105);
    ASSERT_EQ(heights.size(), 32u);
    EXPECT_EQ(heights[0].substr(0, 5), Bytes().I({76}).B({1}).data);
    EXPECT_EQ(heights[31], Bytes().I({107}).Zeros(31).data);

    // The setting is shared by the whole process and is put back right after the load. The load
    // between is checked by EXPECT, since a failing ASSERT would leave the test with the setting
    // still on.
    ApplicationSettings::GetInstance()->DoFrontMeasurement = true;
    Geometry::Geometry reopened(nullptr);
    EXPECT_TRUE(reopened.LoadKIRUFile(Path("case.qz7"), nullptr));
    ApplicationSettings::GetInstance()->DoFrontMeasurement = false;
    CaseMeasurements& read = reopened.GetMeasurements();
    EXPECT_TRUE(read.GetToothMeasurement(31)->IsDisabled());
    EXPECT_FLOAT_EQ(read.GetToothMeasurement(30)->GetValue(), 5);
    // The file has tooth 0 here, as in 0x10000. Loading adds 0x2F00, which is tooth 47.
    EXPECT_EQ(read.GetToothMeasurement(30)->data.points[1].point.nObjectId, 0x12F00u)
        << "it has its tooth now";
    // This one is complete with a single point and is no distance, so GetDistance gives null for
    // it.
    EXPECT_TRUE(read.GetToothMeasurement(52)->IsComplete() && !read.GetDistance(52));
    EXPECT_EQ(read.vMeasurements.at(0)->GetName(), L"11-41");
}

class MeasurementChunks : public StudyFileTest
{
protected:
    static Bytes Points(std::initializer_list<Point> places)
    {
        // Each point takes 21 bytes: three floats, two integers and a flag.
        Bytes bytes;
        for (const Point& p : places)
            bytes.F({p.x, p.y, p.z}).I({0xFFFFFFFF, 3}).B({1});
        return bytes;
    }
    /// Visible, available and red.
    static Bytes Record(const std::wstring& name, std::initializer_list<Point> places)
    {
        return Bytes().Text(name).Raw(Points(places).data).B({1, 0}).I({0xFF0000FF});
    }
    static std::string Plane(double a, double b, double c, double d)
    {
        // The size is passed along because the doubles contain zero bytes, at which a plain C
        // string would end.
        const double values[] = {a, b, c, d};
        return {reinterpret_cast<const char*>(values), sizeof values};
    }

    /// In the order in which they are written.
    static std::vector<std::pair<uint32_t, Bytes>> Chunks()
    {
        // Three chunks use these points and measure different things: 0x420 the right angle at the
        // middle point, 0x460 and 0x470 the 2 and the 5 that are y and z of the last point.
        const Bytes three = Record(L"three", {{1, 0, 0}, {0, 0, 0}, {0, 2, 5}});
        // Two legs of 3 and 4, which 0x490 adds up to 7, while 0x4a0 has the value 0.
        const Bytes chain = Bytes()
                                .Text(L"chain")
                                .I({3})
                                .Raw(Points({{0, 0, 0}, {3, 0, 0}, {3, 4, 0}}).data)
                                .B({1, 1})
                                .I({0})
                                .B({1});
        // In 0x430 and 0x480 an index stands before the four coefficients of a plane. The planes z
        // = 1 and y + z = 0 of 0x480 meet at 45 degrees, so this measurement has a value without
        // any points.
        return {
            {0x623, Bytes()
                        .B({7})
                        .I({0xFF00FF00})
                        .Text(L"body")
                        .B({1})
                        .F({0.5f, 0, 0})
                        .I({2020, 2, 3, 4, 5, 6})
                        .Text(L"title")},
            {0x511, Bytes()
                        .I({2})
                        .Text(L"level")
                        .Raw(Points({{0, 0, 1}, {0, 1, 1}, {1, 0, 1}}).data)
                        .B({1})
                        .I({0})
                        .B({0, 0, 1})},
            {0x410, Record(L"two", {{0, 0, 0}, {3, 4, 12}})},
            {0x420, three},
            {0x430, Bytes().I({0}).Raw(Record(L"one", {{1, 2, 7}}).data).Raw(Plane(0, 0, 1, -1))},
            {0x460, three},
            {0x470, three},
            {0x480, Bytes()
                        .Raw(Record(L"none", {}).data)
                        .I({0})
                        .Raw(Plane(0, 0, 1, -1))
                        .I({0xFFFFFFFF})
                        .Raw(Plane(0, 2, 2, 0))},
            {0x490, chain},
            {0x4a0, chain},
            {0x4b0, Record(L"one", {{1, 2, 3}})},
            {0xc00, Bytes().Text(L"macro").Chunk(0x420, three).F({1, 2, 3, 4, 5, 6, 0.5f}).B({0, 1})},
            {0x440, Bytes().I({50}).Raw(Record(L"", {{0, 0, 0}, {3, 4, 12}}).data)},
            {0x450, Bytes().I({52, 50}).Raw(Record(L"", {{4, -3, 0}}).data)},
            {0x1b20, Bytes().I({111}).Raw(three.data)},
            {0x700, Bytes().F({1, 2, 3}).I({0, 4})},
            {0x710, Bytes().F({4, 5, 6}).I({0, 4})},
            {0x720, Bytes().F({7, 8, 9}).I({0x10000, 4})},
            {0x800, Bytes().B({1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 255})},
            {0xa20, Bytes().Text(L"guide").Raw(Points({{0, 0, 0}, {1, 0, 0}}).data).B({1}).I({0})},
        };
    }

    bool LoadChunks(const std::vector<std::pair<uint32_t, Bytes>>& chunks)
    {
        Bytes file = StudyHeader();
        BeginModel(file, L"case");
        for (const auto& [nId, payload] : chunks)
            file.Chunk(nId, payload);
        return Load(file);
    }
};

TEST_F(MeasurementChunks, EachIsReadAndWrittenBackAsItWas)
{
    const auto chunks = Chunks();
    ASSERT_TRUE(LoadChunks(chunks));
    CaseMeasurements& read = Model().GetMeasurements();
    // One value for each chunk from 0x410 to 0x4b0, in that order. The first is the length of (3,
    // 4, 12), the third the distance of z = 7 from the plane z = 1.
    const float Values[] = {13, 90, 6, 2, 5, 45, 7, 0, 0};
    ASSERT_EQ(read.vMeasurements.size(), std::size(Values));
    for (size_t i = 0; i < std::size(Values); ++i)
        EXPECT_NEAR(read.vMeasurements[i]->GetValue(), Values[i], 1e-4) << i;
    // In space the points are 13 apart; without their height it is 5. The point (4, -3) of
    // measurement 52 lies square to that line, again at a distance of 5.
    EXPECT_NEAR(read.GetToothMeasurement(50)->GetValue(), 5, 1e-4) << "on the plane of the lower jaw";
    EXPECT_NEAR(read.GetToothMeasurement(52)->GetValue(), 5, 1e-4);
    EXPECT_EQ(read.macros.programs.at(0).steps.at(0).point2, Point(1, 2, 3));
    EXPECT_EQ(read.GetRegion(7)->data.text, L"body");

    // Moves on only when the next expected chunk is met. Others in between are passed over, but
    // one that is missing or out of order leaves nNext short of the count at the end.
    size_t nNext = 0;
    for (const SplitChunk& written : Split(Save())) {
        if (nNext == chunks.size() || written.nId != chunks[nNext].first)
            continue;
        // A plane of the case has its coefficients anew, in which 0 may have a sign.
        const bool bPlane = written.nId == 0x430 || written.nId == 0x480;
        const std::string& expected = chunks[nNext++].second.data;
        EXPECT_EQ(written.payload.size(), expected.size());
        EXPECT_EQ(written.payload.substr(0, bPlane ? 26 : expected.size()),
                  expected.substr(0, bPlane ? 26 : expected.size()))
            << std::hex << written.nId;
    }
    EXPECT_EQ(nNext, chunks.size());
}

TEST_F(MeasurementChunks, OldFormsAreRead)
{
    // Old names have a length of two bytes, here 3, and then one byte for each of these
    // characters.
    const Bytes name = Bytes().B({3, 0}).Raw("old");
    const auto old = [&](Bytes head, std::initializer_list<Point> places) {
        return head.Raw(name.data).Raw(Points(places).data).B({1}).I({0});
    };
    // The coefficients in 0x402 aren't of unit length: z = 9 gives (2 * 9 - 4) / 2 = 7. The count
    // of -5 in 0x490 is read as no points, and the seven bytes after it are the usual end of the
    // chunk.
    ASSERT_TRUE(LoadChunks({{0x500, old(Bytes().I({2}), {{0, 0, 1}, {0, 1, 1}, {1, 0, 1}})},
                            {0x510, Bytes().I({0}).Text(L"").Zeros(68)},
                            {0x400, old({}, {{0, 0, 0}, {3, 4, 0}})},
                            {0x401, old({}, {{1, 0, 0}, {0, 0, 0}, {1, 1, 0}})},
                            {0x402, old(Bytes().I({2}), {{0, 0, 9}}).Raw(Plane(0, 0, 2, -4))},
                            {0x490, Bytes().Text(L"old").I({-5}).Zeros(7)},
                            {0x620, Bytes().B({1}).I({0}).Text(L"body").B({2}).F({0, 0, 0})}}));
    const CaseMeasurements& read = Model().GetMeasurements();
    const float Values[] = {5, 45, 7, 0};
    for (size_t i = 0; i < std::size(Values); ++i) {
        EXPECT_NEAR(read.vMeasurements.at(i)->GetValue(), Values[i], 1e-4);
        EXPECT_EQ(read.vMeasurements[i]->GetName(), L"old");
    }
    // The plane of 0x510 counts too, although its three points are all zero.
    EXPECT_EQ(read.vCustomPlanes.size(), 2u);
    // The byte for visibility is 2 here, which doesn't count as visible. The old form has no date
    // either, so the region has to get one on loading.
    EXPECT_FALSE(read.GetRegion(1)->data.visible);
    EXPECT_GT(read.GetRegion(1)->data.created[0], 2020);
}

TEST_F(MeasurementChunks, DamagedOnesEndTheLoad)
{
    auto damaged = Chunks();
    for (auto& [nId, payload] : damaged)
        payload.data.pop_back();
    damaged.push_back({0x490, Bytes().Text(L"").I({0x7FFFFFFF}).Zeros(28)});
    // The 30 zeros are the seven floats and two bytes that end a macro, so the only thing wrong is
    // the kind of chunk inside it. The next one has an inner chunk that claims to be far longer
    // than its payload.
    damaged.push_back({0xc00, Bytes().Text(L"").Chunk(0x4b0, Record(L"", {{0, 0, 0}})).Zeros(30)});
    damaged.push_back({0xc00, Bytes().Text(L"").I({0x410, 0xFFFFFFF0}).Zeros(90)});
    // Each is loaded alone, so that one failure can't stand in for another.
    for (const auto& chunk : damaged)
        EXPECT_FALSE(LoadChunks({chunk})) << std::hex << chunk.first;
}

} // namespace
} // namespace Kiru::Fixtures
