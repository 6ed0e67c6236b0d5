/*
 * Checks chunk by chunk what a study file turns into when it is read, and what is written for it
 * afterwards. A test puts chunks behind StudyHeader, loads them into the fixture's single study
 * and inspects the model or the study data. Many then save, and either look for the same payloads
 * in the output or load that output again. Records under older ids have to fill the same fields as
 * current ones, with defaults where they carry less. The values in a record mostly differ from
 * each other, so that a field read from the wrong place is noticed.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/motion.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/scene/grid.h"
#include "kiru/geometry/scene/pictureplanes.h"
#include "kiru/studies/studydata.h"
#include "tests/studies/studybytes.h"

#include <gmock/gmock.h>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Geometry::GeometryObject;
using Math::Point;
using testing::ElementsAre;

namespace
{

// ExpectWrittenBack saves once and looks up each given chunk among all saved chunks of the same
// id. Order and additional chunks do not matter, but a payload has to match to the byte.
class StudyChunksTest : public StudyFileTest
{
protected:
    /// Each of these chunks is written again as it was.
    void ExpectWrittenBack(const Bytes& file)
    {
        const std::string saved = Save();
        for (const SplitChunk& chunk : Split(file.data))
            EXPECT_THAT(FindAll(saved, chunk.nId), testing::Contains(chunk.payload)) << std::hex << chunk.nId;
    }
};

/// A record from its matrix to its counts.
Bytes& AddPlace(Bytes& record)
{
    // The last words are no group (-1), one face and three vertices, so the mesh that follows must
    // hold just that.
    return record.Shift(4).F({7, 8, 9}).I({-1, 1, 3});
}

TEST_F(StudyChunksTest, ObjectRecordsOfAllYearsAreRead)
{
    const std::string corners = TriangleVertices(2).data;
    // The leading byte 2 has to be read as not visible, as checked below.
    const auto record = [](const Bytes& name, const Bytes& mesh) {
        return AddPlace(Bytes().B({2}).I({0x10000, 0x80336699}).Raw(name.data)).Packed(mesh).B({0});
    };
    const Bytes name = Bytes().Text(L"Ząb");
    // Here a face has one byte after its corners, the flags. The long form adds a second byte for
    // the region, and a short record reads as region 0.
    const Bytes shortFaces = Bytes().I({2, 0, 1}).B({4}).Raw(corners);
    const Bytes longFaces = Bytes().I({2, 0, 1}).B({4, 5}).Raw(corners);
    // bCurrent tells which ids give an object that has useMotionMatrix set and smooth faces. The
    // name under 0x300 has a 16-bit count of 5 and single bytes, where B9 is ą in Windows-1250; it
    // ends at the zero byte, so the x behind that is dropped. In 0x331 the corners come before the
    // faces. The tail of 0x312 makes the object a tube with one special point.
    const struct {
        uint32_t nId;
        Bytes payload;
        int nRegion;
        bool bCurrent;
    } cases[] = {
        {0x300, record(Bytes().B({5, 0, 'Z', 0xB9, 'b', 0, 'x'}), shortFaces), 0, false},
        {0x310, record(name, shortFaces), 0, true},
        {0x311, record(name, longFaces), 5, true},
        {0x312, record(name, longFaces).B({1}).F({2.5f}).I({1}).F({1, 2, 3}), 5, true},
        {0x331, record(name, Bytes().Raw(corners).I({2, 0, 1}).B({4, 5})), 5, false},
        {0x1650, record(name, longFaces), 5, true},
    };
    for (const auto& [nId, payload, nRegion, bCurrent] : cases) {
        SCOPED_TRACE(nId);
        ASSERT_TRUE(Load(StudyHeader().Chunk(nId, payload)));
        // The same record under 0x1650 goes to the reference objects instead of the ordinary ones.
        const GeometryObject& object = *(nId == 0x1650 ? Model().vRefObjects : Model().vObjects).at(0);
        const auto& p = object.parameters;
        EXPECT_EQ(object.typeCode, 0x10000);
        EXPECT_FALSE(p.visible);
        EXPECT_EQ(p.name, L"Ząb");
        EXPECT_EQ(p.colour.GetRGBA(), 0x80336699);
        EXPECT_EQ(p.matrix.m[12], 4);
        EXPECT_EQ(p.pivotPoints[0], Point(7, 8, 9));
        EXPECT_EQ(p.useMotionMatrix, bCurrent);
        const Geometry::Face& face = object.vecFaces.at(0);
        EXPECT_THAT(face.nVertices, ElementsAre(2, 0, 1));
        EXPECT_EQ(std::tuple(face.nFlags, face.nRegion, face.nSmooth), std::tuple(4, nRegion, bCurrent));
        EXPECT_EQ(object.vecVertices.at(2).ptPosition, Point(2, 0, 1));
        EXPECT_EQ(object.tube, nId == 0x312);
        EXPECT_EQ(p.specialPoints.size(), nId == 0x312 ? 1u : 0u);
        EXPECT_EQ(study.GetSaveObstacle(Studies::FileFormat::StudyFile), L"");
    }
}

TEST_F(StudyChunksTest, ChunksThatCannotBeRightFailTheLoad)
{
    const auto record = [](const Bytes& mesh) {
        return AddPlace(Bytes().B({1}).I({0, 0}).Text(L"")).Packed(mesh).B({0});
    };
    // The mesh has three vertices, so corner 2 is the last valid index and face(3) points past the
    // end.
    const auto face = [](int nCorner) { return Bytes().I({0, 1, nCorner}).B({1, 0}); };
    const float nan = std::numeric_limits<float>::quiet_NaN();
    // This is a record up to and including its group: the 16 zero bytes are the pivot and the
    // group. The cases that use it supply the counts and the stream themselves.
    const Bytes head = Bytes().B({1}).I({0, 0}).Text(L"").Shift(0).Zeros(16);
    // In the two cases with a bad stream the sizes do agree with the counts, so only the stream
    // can give them away: one face of 14 bytes and three vertices of 12 make 50, and 100,000,000
    // faces of 14 bytes make 1,400,000,000. The code 0x700 belongs to no object here. The last
    // card is 3785 bytes long, four short of the 3789 that PatientCard writes for empty texts.
    const std::pair<uint32_t, Bytes> cases[] = {
        {0x311, record(face(3).Raw(TriangleVertices(0).data))},
        {0x311, record(face(2).Raw(TriangleVertices(nan).data))},
        {0x311, record(face(2).Raw(TriangleVertices(2e6f).data))},
        {0x311, record(face(2).Raw(TriangleVertices(0).data).Zeros(1))},
        {0x311, Bytes(head).I({1, 3, 50}).Blob("no zlib stream").B({0})},
        {0x311, Bytes(head).I({100'000'000, 0, 1'400'000'000}).Blob("small").B({0})},
        {0x340, Bytes().I({0}).B({1}).Shift(nan)},
        {0x340, Bytes().I({0}).B({1}).Zeros(100)},
        {0x340, Bytes().I({0}).B({1}).Zeros(128)},
        {0x340, Bytes().I({0x700})},
        {0x350, Bytes().I({0, 0xFFFFFFFF})},
        {0x360, Bytes().I({0, 2}).Packed(Bytes().Zeros(48)).I({0})},
        {0xe20, Bytes().I({0}).B({1}).F({1}).I({2}).Zeros(12)},
        {0xe31, Bytes().I({0x700}).B({1, 1})},
        {0x303, Bytes().Shift(1e7).Zeros(88)},
        {0x303, Bytes().Shift(0).Zeros(60)},
        {0x4d0, Bytes().I({1, 0, 0})},
        {0xa10, Bytes().I({3, 'a'})},
        {0x1011, Bytes().Zeros(78)},
        {0x1800, Bytes().I({0})},
        {0x1900, Bytes().I({0, 0, 5})},
        {0x610, Bytes().I({0, -1})},
        {0x1d60, Bytes().I({5}).Raw(BracketFields(0x1021).data).Zeros(14)},
        {0x2300, Bytes().I({0, 0, 0x10000000, 0})},
        {0x2450, Bytes().I({1, 0x10000000, 0})},
        {0x1000, Bytes().Zeros(140).I({0xFFFFFFFF})},
        {0x1b10, Bytes().Zeros(3785)},
    };
    // This part loads by itself, as asserted next, so a failure in the loop comes from the chunk
    // that is added.
    const Bytes sound = StudyHeader().Chunk(0x311, record(face(2).Raw(TriangleVertices(0).data)));
    ASSERT_TRUE(Load(sound));
    // Chunk changes the object it is called on, so each case is appended to a fresh copy.
    for (size_t i = 0; i < std::size(cases); ++i)
        EXPECT_FALSE(Load(Bytes(sound).Chunk(cases[i].first, cases[i].second))) << i;
}

TEST_F(StudyChunksTest, ChunksBehindARecordFindTheirObject)
{
    Bytes file = StudyHeader().Chunk(0x311, TriangleRecord(0xB00)).Chunk(0x311, TriangleRecord(0x700));
    // Both objects first get the same long chunk: manipulator hidden, a shift of 3, locked. The
    // tooth later gets a 0x340 with nothing but its code, which puts these three back, while the
    // gum keeps them.
    for (const int code : {0xB00, 0x700})
        file.Chunk(0x340, Bytes().I({code}).B({0}).Shift(3).B({1}));
    // In 0xe31 the byte 2 counts as false and the 1 as true, so the gum ends up with only its
    // second flag.
    file.Chunk(0xe30, Bytes().I({0xB00}).B({0})).Chunk(0xe31, Bytes().I({0x700}).B({2, 1}));
    // Both matrices have the key 6, and the later one with the shift 2 wins.
    file.Chunk(0x350, Bytes().I({0xB00, 2, 6}).Shift(1).I({6}).Shift(2));
    // The code 0x700 now exists twice. The 0xe20 right behind the reference object belongs to that
    // one, so the gum of the same code must not become a tube.
    file.Chunk(0x1650, TriangleRecord(0x700))
        .Chunk(0xe20, Bytes().I({0x700}).B({1}).F({2}).I({1}).F({4, 5, 6}));
    file.Chunk(0x340, Bytes().I({0xB00})).Chunk(0x2400, Bytes().I({1, 0x700}).B({2}));
    ASSERT_TRUE(Load(file));

    const auto& tooth = Model().vObjects[0]->parameters;
    const auto& gum = Model().vObjects[1]->parameters;
    EXPECT_TRUE(tooth.manipulatorShown && tooth.secondMatrix.IsIdentity() && !tooth.locked);
    EXPECT_TRUE(!gum.manipulatorShown && gum.secondMatrix.m[12] == 3 && gum.locked && gum.phantom);
    EXPECT_TRUE(!tooth.firstStudyFlag && !tooth.secondStudyFlag && !gum.firstStudyFlag &&
                gum.secondStudyFlag);
    EXPECT_EQ(Model().vObjects[0]->matrices.at(6).m[12], 2);
    EXPECT_FALSE(Model().vObjects[1]->tube);
    EXPECT_EQ(Model().GetSelectedObject(), Model().vObjects[0]);

    // Saving folds the second matrix into the main one: the record had a shift of 0, so 5 is
    // expected there after reloading and the second matrix is the identity.
    Model().vRefObjects[0]->parameters.secondMatrix.Translate(5, 0, 0);
    // The braces make a Bytes out of the saved string, so the study's own output is loaded again.
    ASSERT_TRUE(Load({Save()}));
    const auto& kept = Model().vRefObjects.at(0)->parameters;
    EXPECT_THAT(kept.specialPoints, ElementsAre(Point(4, 5, 6)));
    EXPECT_TRUE(kept.matrix.m[12] == 5 && kept.secondMatrix.IsIdentity());
}

TEST_F(StudyChunksTest, PiecesOfASectionAreSavedAsTheWholeObject)
{
    ASSERT_TRUE(Load(StudyHeader().Chunk(0x311, TriangleRecord(0, 1)).Chunk(0x311, TriangleRecord(0, 2))));
    // The first object now counts as a piece of the second, which leaves the list but stays alive
    // through sectionOrigin. The save has to write that whole object, known by its x of 2, in
    // place of the piece with x of 1.
    Model().vObjects[0]->sectionOrigin = Model().vObjects[1];
    Model().vObjects.pop_back();
    ASSERT_TRUE(Load({Save()}));
    ASSERT_EQ(Model().vObjects.size(), 1u);
    EXPECT_EQ(Model().vObjects[0]->vecVertices[0].ptPosition.x, 2);
}

TEST_F(StudyChunksTest, TextureThatCameOtherwiseIsSavedAsJpeg)
{
    ASSERT_TRUE(Load(StudyHeader().Chunk(0x311, TriangleRecord(0))));
    GeometryObject& object = *Model().vObjects[0];
    object.vecTexCoords = {{{0, 0.5f, 1, 0, 0, 1}}};
    // The image is set directly, without an encoded form, so saving has to make the JPEG. QImage
    // leaves new pixels undefined, hence the fill.
    object.imgTexture = QImage(3840, 16, QImage::Format_RGBA8888);
    object.imgTexture.fill(Qt::red);
    ASSERT_TRUE(Load({Save()}));
    EXPECT_EQ(Model().vObjects[0]->vecTexCoords.at(0).uv[1], 0.5f);
    std::string jpeg;
    Model().vObjects[0]->GetEncodedTexture(jpeg);
    // The picture comes back at half size, 3840 by 16 as 1920 by 8, with its proportions kept.
    EXPECT_EQ(QImage::fromData(QByteArray::fromStdString(jpeg), "JPG").size(), QSize(1920, 8));
}

TEST_F(StudyChunksTest, GroupsOfAllYearsAreRead)
{
    // This is the part that all later forms share. The 0x301 record below is spelled out because
    // its name has a 16-bit count and single bytes.
    const auto group = [](int id) {
        return Bytes().B({0}).I({0xFF0000FF}).Text(L"G").F({1, 2, 3}).I({id}).B({1});
    };
    Bytes file = StudyHeader();
    file.Chunk(0x301, Bytes().B({0}).I({0xFF0000FF}).B({1, 0, 'G'}).F({1, 2, 3}).I({10}).B({1}));
    file.Chunk(0x320, group(11).B({1, 0})).Chunk(0x321, group(12).B({0})).Chunk(0x322, group(13).B({0, 1}));
    file.Chunk(0x323, group(14).B({0, 1}).I({10}));
    const Bytes current = group(15).B({0, 1}).I({14}).B({1, 0});
    ASSERT_TRUE(Load(file.Chunk(0x324, current)));
    ASSERT_EQ(Model().vGroups.size(), 6u);
    // The ids run from 10 to 15 in file order, so i tells which form a group came from.
    for (uint32_t i = 0; i < 6; ++i) {
        const auto& p = Model().vGroups[i]->parameters;
        EXPECT_TRUE(!p.visible && p.name == L"G" && p.id == 10 + i && p.useMotionMatrix) << i;
        EXPECT_TRUE(p.baseColour.GetRGB() == 0xFF && p.pivotPoints[0] == Point(1, 2, 3)) << i;
        // Group 0 has none of the later bytes and shows the defaults. Groups 1 and 5, for which i
        // % 4 is 1, end in the bytes 1 and 0 and are therefore locked with the manipulator hidden.
        // Only the last two forms name a parent, 10 and 14; the others have -1.
        EXPECT_EQ(std::tuple(p.storedFlagA, p.storedFlagB, p.locked, p.manipulatorShown, p.groupId),
                  std::tuple(i<2, i> 2, i % 4 == 1, i % 4 != 1,
                             i == 4   ? 10
                             : i == 5 ? 14
                                      : -1));
    }
    // Only the current form is looked for, since older records are not expected back under their
    // old ids.
    ExpectWrittenBack(StudyHeader().Chunk(0x324, current));
}

TEST_F(StudyChunksTest, GroupsInEachOtherComeApart)
{
    // The triangle belongs to group 2. Groups 1 and 2 contain each other, three groups name their
    // own id as the parent, and the id 2 occurs twice.
    Bytes file = StudyHeader().Chunk(0x311, TriangleRecord(0, 1, 2));
    for (const auto& [id, parent] : {std::pair{1, 2}, {2, 1}, {3, 3}, {-1, -1}, {2, 2}})
        file.Chunk(0x323, Bytes().B({1}).Zeros(20).I({id}).Zeros(3).I({parent}));
    ASSERT_TRUE(Load(file));
    // The walk starts at groups that are in no other group. Five groups and the triangle make 6,
    // so each item is reached exactly once; groups left in a ring would have no starting point and
    // be missing from the count.
    int nItems = 0;
    for (const auto& pGroup : Model().vGroups) {
        if (!pGroup->IsInGroup())
            pGroup->ForEach([&nItems](Geometry::Item3D*) { ++nItems; });
    }
    EXPECT_EQ(nItems, 6);
    EXPECT_EQ(Model().GetSelectedGroup(), Model().vGroups[0]);
}

TEST_F(StudyChunksTest, StateOfAModelIsReadAndWrittenBack)
{
    Bytes file = StudyHeader().Chunk(0x1872, Bytes().Text(L"name").Text(L"second").I({1}));
    // The floats count up from 1 to 19 so that the checks below can name the place of each. The
    // angle of the front X-ray, 18, stands before that point's z, which is 19.
    file.Chunk(0x303, Bytes()
                          .Shift(2)
                          .F({1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12})
                          .I({2, -1})
                          .F({13, 14, 15})
                          .I({-1})
                          .F({16, 17, 18, 19}));
    file.Chunk(0x4c0, Bytes().I({-1, 3, -1, -1}).Shift(1).Shift(2).Shift(3).Shift(4));
    // The words are two names, the initial position 1 and the current position 5; then each name
    // follows its id. The current name is therefore b.
    file.Chunk(0x4d0, Bytes().I({2, 1, 5, 1}).Text(L"a").I({5}).Text(L"b")).Chunk(0x960, Bytes().I({4}));
    file.Chunk(0xa00, Bytes().B({1, 0, 1}).F({1, 2, 3, 4, 5, 6})).Chunk(0xa10, Bytes().Text(L"note"));
    file.Chunk(0xe00, Bytes().Text(L"code"))
        .Chunk(0xe10, Bytes().I({9}))
        .Chunk(0x1600, Bytes().I({3}).B({1}));
    file.Chunk(0x1810, Bytes().B({0, 1})).Chunk(0x1850, Bytes().I({8})).Chunk(0x1a00, Bytes().I({5, 6}));
    // The given length 3 keeps the zero byte inside the string, and it has to survive being read
    // and written.
    file.Chunk(0x1b00, Bytes().Blob({"a\0b", 3}).I({0, 0, 0, 0}).Blob("f"));
    file.Chunk(0x1b41, Bytes().I({1, 2, 3, 4, 5, 6, 7, 8}))
        .Chunk(0x1900, Bytes().Text(L"a").Text(L"b").Blob("c"));
    file.Chunk(0x2600, Bytes().F({0.5f, 3, 0.1f}))
        .Chunk(0x2450, Bytes().I({1, 1, 4, 0xB00, 0xC00}).F({-0.5f}));
    file.Chunk(0x2500, Bytes().I({2, 0, 8, 0, 9}));
    // Each list starts with its count: one upper stage 0 named up, then one lower stage 3 named
    // low.
    file.Chunk(0x2300, Bytes().I({1, 0}).Text(L"up").I({1, 3}).Text(L"low").I({1, 4, 5, 0}));
    ASSERT_TRUE(Load(file));

    const Geometry::Geometry& model = Model();
    const Geometry::GeometryParameters& p = model.parameters;
    EXPECT_TRUE(model.sCaseName == L"name" && model.sCaseText == L"second" && model.bSetupModel);
    EXPECT_TRUE(model.sTextField == L"note" && model.sBarCode == L"code" && model.sCaseString6 == "f");
    EXPECT_THAT(
        (std::array{p.fHingeAngle, p.ptFirstCondyle.x, p.ptSecondCondyle.x, p.fAngleAboutSecondCondyle,
                    p.fAngleAboutFirstCondyle, p.fTiltOfFirstCondyle, p.fTiltOfSecondCondyle,
                    p.fShiftDistance, p.ptXRay.x, p.ptFrontXRay.x, p.fFrontXRayAngle, p.ptFrontXRay.z}),
        ElementsAre(1, 2, 5, 8, 9, 10, 11, 12, 13, 16, 18, 19));
    EXPECT_TRUE(p.documentMatrix.m[12] == 2 && p.nMovementMode == Geometry::TurnAboutFirstCondyle);
    EXPECT_TRUE(p.nPlanePictures[1] == 3 && model.GetPicturePlanes().placed[2].matrix.m[12] == 3);
    EXPECT_TRUE(model.initialPositionId == 1 && model.names.at(model.currentPositionId) == L"b");
    EXPECT_TRUE(model.pGrid->bThirdPlane && !model.pGrid->bSecondPlane && model.pGrid->fRotation[0] == 4);
    EXPECT_THAT((std::array{p.nSegmentationStage, model.nIpaValue, p.nSegmentationMode, model.GetConeSize()}),
                ElementsAre(4, 9, 3, 8));
    EXPECT_TRUE(p.bSegmentationFlag && p.bBracketFrame && !p.bCollisionCheckPending);
    EXPECT_TRUE(p.fMaxMovePerStep == 0.5f && p.fMaxRotationPerStep == 3);
    EXPECT_TRUE(p.stripping.vStageDistances.at(0).nRow == 4 &&
                p.stripping.vPositionDistances.at(1).nRow == 9);
    EXPECT_EQ(model.GetAligners().mapLowerStageNames.at(3), L"low");
    ExpectWrittenBack(file);
}

TEST_F(StudyChunksTest, ShorterFormsLeaveTheDefaults)
{
    const float infinite = std::numeric_limits<float>::infinity();
    // The comparison chunk stands before the first section here; the end of the test loads it
    // without any section.
    Bytes file = StudyHeader().Chunk(0x202, Bytes().I({1})).Chunk(0x1870, Bytes().Text(L"a"));
    // The infinite number is not taken over, and the hinge angle is 0 afterwards. The record stops
    // after seven floats, so the tilt keeps its default of 40.
    file.Chunk(0x302, Bytes().Shift(0).F({infinite, 2, 3, 4, 5, 6, 7}))
        .Chunk(0x4c0, Bytes().I({-1, -1, -1, -1}));
    file.Chunk(0x1b40, Bytes().I({1, 2, 3, 4, 5, 6}))
        .Chunk(0x2300, Bytes().I({7, 7}))
        .Chunk(0x2300, Bytes().Zeros(12));
    // A new section begins, so what follows goes to Model(1). This 0x302 is longer and ends with
    // the movement mode 3, which turns about the second condyle.
    file.Chunk(0x1871, Bytes().Text(L"b").Text(L"c")).Chunk(0x302, Bytes().Shift(0).Zeros(48).I({3}));
    // The byte 2 of 0x1600 counts as true, unlike the 2 in an object's visibility byte.
    file.Chunk(0x1b40, Bytes().I({1, 2, 3, 4, 5, 6, 7, 8})).Chunk(0x1600, Bytes().I({0}).B({2}));
    ASSERT_TRUE(Load(file));
    EXPECT_EQ(study.GetSaveObstacle(Studies::FileFormat::StudyFile), L"");
    EXPECT_TRUE(Model(0).parameters.fHingeAngle == 0 && Model(0).parameters.fTiltOfFirstCondyle == 40);
    EXPECT_TRUE(Model(0).GetPicturePlanes().placed[0].matrix.IsIdentity());
    // Six lengths were stored, and the two that are lacking read as 0.
    EXPECT_THAT(Model(0).GetArchive().beforeSetupLengths, ElementsAre(1, 2, 3, 4, 5, 6, 0, 0));
    EXPECT_EQ(Model(1).GetArchive().beforeSetupLengths[7], 8u);
    EXPECT_EQ(Model(1).parameters.nMovementMode, Geometry::TurnAboutSecondCondyle);
    EXPECT_TRUE(Model(1).sCaseText == L"c" && Model(1).parameters.bSegmentationFlag);

    // The comparison reaches the model only in a file without sections.
    EXPECT_TRUE(study.GetData().bComparison && !Model(0).bComparisonMode);
    ASSERT_TRUE(Load(StudyHeader().Chunk(0x202, Bytes().I({1}))));
    EXPECT_TRUE(Model().bComparisonMode);
    // Only 1 means comparison; with 2 both the study and the model have it off, although the load
    // before had set it.
    ASSERT_TRUE(Load(StudyHeader().Chunk(0x202, Bytes().I({2}))));
    EXPECT_FALSE(study.GetData().bComparison || Model().bComparisonMode);
}

TEST_F(StudyChunksTest, BracketsOfAllYearsAreRead)
{
    for (const uint32_t nId : {0x958, 0x959, 0x95a, 0x1020, 0x1021}) {
        SCOPED_TRACE(nId);
        Bytes file = StudyHeader();
        // Two slots are filled, and slot 13 comes first so that the reader cannot rely on
        // ascending order.
        for (const int nSlot : {13, 12})
            file.Chunk(nId, Bytes().I({nSlot}).Raw(BracketFields(nId).data));
        // The chunk adds two offsets to bracket 13, the third one before the second.
        ASSERT_TRUE(Load(file.Chunk(0x1800, Bytes().I({13}).F({0.5f, 0.25f}))));
        const Brackets::BracketData& d = Model().GetBrackets().GetToothBracket(13)->data;
        EXPECT_THAT((std::array{d.toothIndex, d.libraryId, d.bracketNumber, d.tork, d.storedNumber}),
                    ElementsAre(13, 21, 22, 2, 17));
        EXPECT_THAT((std::array{d.mesialDistalFraction, d.axisFraction, d.edgeArcLength, d.angulation,
                                d.archAngle, d.storedValue, d.thirdOffset, d.secondOffset}),
                    ElementsAre(0.25, 0.75, 4.5, 14, 15, 16, 0.5, 0.25));
        EXPECT_THAT((std::array{d.toothMeasurementPoints[3].ptPosition.x, d.archPoint.ptPosition.x,
                                d.cataloguePoints[1].ptPosition.x, d.axisPoints[1].ptPosition.x}),
                    ElementsAre(113, 120, 131, 151));
        EXPECT_TRUE(d.accepted && d.bracketSet && !d.placed && d.selected && d.axisReversed &&
                    d.spareFlag == 9);
        // The record spells A as its first text, yet the name stays empty for a bracket on a
        // tooth.
        EXPECT_TRUE(d.HasToothMeasurementPoints() && d.firstName.empty());

        // Works as 1 or 0 in the products below: before 0x959 the record lacks these fields, and
        // all four read as 0.
        const float after = nId >= 0x959;
        EXPECT_THAT((std::array{d.valueAroundSagittal, d.valueAroundAxial, d.offset,
                                d.torquedPoints[0].ptPosition.x}),
                    ElementsAre(11 * after, 12 * after, 13 * after, 100 * after));
        EXPECT_EQ(d.IsHandleShown(Brackets::VerticalHandle), nId >= 0x959);
        EXPECT_EQ(d.archSpacing, nId >= 0x95a ? 18 : -1);
        EXPECT_EQ(d.afterModeAngulation, nId >= 0x1020 ? 19 : 0);
        // The six points from 160 on exist only in 0x1021. For older ids the reference point comes
        // from elsewhere and bracket point 3 stays at 0.
        EXPECT_EQ(d.GetReferencePoint(1).x, nId == 0x1021 ? 161 : 142.5);
        EXPECT_EQ(d.GetBracketPoint(3).x, nId == 0x1021 ? 165 : 0);
        EXPECT_EQ(d.AreBracketPointsSet(true), nId == 0x1021);

        // Two brackets were read, but there is one motion, that of slot 13. It shares the
        // angulation 14 with the bracket, but neither its library id nor its acceptance.
        ASSERT_EQ(Model().GetBrackets().mapMotions.size(), 1u);
        const Brackets::BracketData& motion = Model().GetBrackets().GetMotion(13)->data;
        EXPECT_TRUE(motion.libraryId == 0 && !motion.accepted && motion.swingAngle == 30 &&
                    motion.angulation == 14);
        EXPECT_TRUE(FindAll(Save(), 0x1d60).empty());
    }
}

TEST_F(StudyChunksTest, AttachmentsHaveRecordsOfTheirOwn)
{
    // No object in the file has the code Missing. Its record comes first in the list, so it has to
    // be skipped by its full length for the two behind it to be read.
    constexpr int OnToothWithBracket = -28160, OnBareTooth = -30721, Missing = -33280;
    for (const uint32_t nId : {0x2502, 0x2510}) {
        // Each record under 0x2510 is one byte longer than under 0x2502; that byte is the lingual
        // override checked at the end.
        Bytes records = Bytes().I({3});
        for (const int code : {Missing, OnToothWithBracket, OnBareTooth})
            records.I({code}).Raw(BracketFields(0x1021, true, false).data).Raw(nId == 0x2510 ? "\1" : "");
        Bytes file = StudyHeader();
        for (const int code : {0xB00, OnToothWithBracket, OnBareTooth})
            file.Chunk(0x311, TriangleRecord(code));
        file.Chunk(0x1021, Bytes().I({0}).Raw(BracketFields(0x1021, false, true).data));
        ASSERT_TRUE(Load(file.Chunk(0x2501, Bytes().I({1, OnToothWithBracket, 3})).Chunk(nId, records)));

        auto& read = Model().GetBrackets().mapAttachments;
        ASSERT_EQ(read.size(), 2u);
        // The attachment's own record says accepted and not after mode. The bracket in slot 0 says
        // the opposite and prevails, while the attachment on the bare tooth keeps what its record
        // says.
        EXPECT_TRUE(!read[OnToothWithBracket]->IsAccepted() && read[OnToothWithBracket]->IsAfterMode());
        EXPECT_TRUE(!read[OnBareTooth]->IsAfterMode() && read[OnBareTooth]->GetLibraryId() == 21);
        // Gluing is a separate pass after the load, and what was read has to outlast it and
        // another save.
        study.GlueAttachmentsAfterOpen();
        ASSERT_TRUE(Load({Save()}));
        const Brackets::ToothBracket& again = *Model().GetBrackets().mapAttachments.at(OnToothWithBracket);
        EXPECT_TRUE(again.data.secondName == L"B" && again.bLingualOverride == (nId == 0x2510));
    }
}

TEST_F(StudyChunksTest, AttachmentsAreGluedOnce)
{
    constexpr int Placed = -28160, Unplaced = -28161, Orphan = -30720;
    // The long form has a code, three floats, a matrix with the shift 5, nine floats and an anchor
    // vertex. Unplaced gets the short form, which gives no place.
    const auto vectors = [](int code, int nAnchor) {
        return Bytes().I({code}).F({1, 2, 3}).Shift(5).F({4, 5, 6, 7, 8, 9, 10, 11, 12}).I({nAnchor});
    };
    Bytes file = StudyHeader();
    for (const int code : {Placed, Unplaced, Orphan, -1, 0, 0xB00})
        file.Chunk(0x311, TriangleRecord(code));
    // The anchor 1000 does not exist in a mesh of three vertices; the check below expects 0
    // instead.
    file.Chunk(0x2200, vectors(Placed, 1000)).Chunk(0x2200, Bytes().I({Unplaced, 0}));
    ASSERT_TRUE(Load(file.Chunk(0x2200, vectors(Orphan, 2))));
    study.GlueAttachmentsAfterOpen();
    const std::string once = Save();
    // The second pass finds everything glued already, so the two saved files must be equal to the
    // byte.
    study.GlueAttachmentsAfterOpen();
    EXPECT_TRUE(Save() == once);

    const auto& objects = Model().vObjects;
    // The tooth 0xB00 was added last and is objects[5]. It gets both attachments, in the order of
    // the file.
    EXPECT_THAT(objects[5]->GetAttachments(), ElementsAre(objects[0].get(), objects[1].get()));
    EXPECT_TRUE(objects[0]->parameters.localMatrix.m[12] == 5 &&
                objects[0]->framePoints[2] == Point(10, 11, 12));
    EXPECT_EQ(objects[0]->anchorVertex, 0u);
    // It went from the origin of its own frame to the tooth.
    EXPECT_EQ(objects[1]->anchorVertex, 1u);
    EXPECT_FALSE(objects[1]->parameters.localMatrix.IsIdentity());
    // Orphan has no tooth in this file and stays an ordinary object, but its chunk is written out
    // unchanged, as the next check shows.
    EXPECT_FALSE(objects[2]->IsAttachment() || objects[3]->IsAttachment());
    EXPECT_THAT(FindAll(once, 0x2200), testing::Contains(vectors(Orphan, 2).data));
    EXPECT_TRUE(Model().GetAligners().bStagesChanged);
}

/// Text n is the letter of its place, each word its number; flags are words that are 1.
Bytes Spell(std::string_view kinds)
{
    // The count is raised before use, so the first letter stands for 2: "td" gives the text 2 and
    // then 4 March 2012, as 3 % 28 + 1 is 4. Flags alternate, 1 at odd numbers and 0 at even ones.
    // A T is a block of 32 words that rise by 100.
    Bytes bytes;
    int n = 1;
    for (const char kind : kinds) {
        ++n;
        if (kind == 't')
            bytes.Text(std::to_wstring(n));
        else if (kind == 'd')
            bytes.I({n % 28 + 1, 3, 2012});
        else
            for (int i = 0; i < (kind == 'T' ? 32 : 1); ++i)
                bytes.I({kind == 'f' ? n % 2 : n + 100 * i});
    }
    return bytes;
}

// Shared by the older and newer forms, which only add letters behind it. Inserting a letter shifts
// all numbers after it, and with them the values expected in the tests.
const std::string FirstDoctorInterview = "tdvvtTvtvtvtvtvvtvvvvtvt";
const std::string DiagnosticFields =
    "dvvfvfvfvfvf" + std::string(38, 'v') + std::string(13, 'f') + "vvvvvfffffvfvvfffvffvvvvvvv";

TEST_F(StudyChunksTest, RecordsOfTheStudyAreReadAndWrittenBack)
{
    Bytes file = StudyHeader().Chunk(0x1890, Bytes().I({1}));
    file.Chunk(0x1011, Spell("vvvvvv").B({7, 1, 0, 1, 0, 1}).I({7}).Raw(Spell(std::string(17, 'v')).data));
    // Here the year comes first, followed by month, day and time, while the other dates are stored
    // as day, month, year.
    file.Chunk(0x1b70, Spell("tttttt").I({2012, 3, 4, 5, 6, 7}));
    // The three zeros are an empty date and have to stay one, both in the study and in the written
    // chunk.
    file.Chunk(0x1882, Spell("ttttttttttttd").I({1}).Blob("any bytes").I({0, 0, 0, 5, 6, 2014, 1}));
    // Taken as day, month and year, 31, 2 and 7 name no real day, and still the chunk has to come
    // back unchanged. Two questions with three texts each use up the six texts.
    file.Chunk(0x1b32, Bytes().Text(L"title").I({31, 2, 7, 1, 2}).Raw(Spell("tttttt").data));
    file.Chunk(0x1b53, Spell(FirstDoctorInterview + "tt" + "vtvtffTfffftd" + "TT"));
    file.Chunk(0x1c51, Spell("tdtvtTttvt")
                           .I({1})
                           .Raw(Spell("ttv").data)
                           .I({0})
                           .Text(L"x")
                           .I({2})
                           .Raw(Spell("ttvttvttvtt").data));
    file.Chunk(0x1d51, Spell("tt" + DiagnosticFields));
    ASSERT_TRUE(Load(file));

    const Studies::StudyData& data = study.GetData();
    EXPECT_TRUE(data.bZeroModel);
    EXPECT_TRUE(study.customViewSettings.nKinds[0] == 7 && study.customViewSettings.nIds[5] == 18);
    EXPECT_TRUE(data.information->date == QDate(2012, 3, 4) && data.information->time == QTime(5, 6, 7));
    // The file's order is not that of the fields: the text 9 goes to the sixth place, ahead of 7
    // and 8.
    EXPECT_THAT(data.personalInformation.texts,
                ElementsAre(L"2", L"3", L"4", L"5", L"6", L"9", L"7", L"8", L"10", L"11", L"12", L"13"));
    EXPECT_THAT(data.personalInformation.dates, ElementsAre(QDate(2012, 3, 15), QDate(), QDate(2014, 6, 5)));
    EXPECT_EQ(data.vInterviews.at(0).Questions.at(1).texts[2], L"7");
    EXPECT_EQ(data.vDoctorInterviews.at(0).vTexts.back(), L"39");
    EXPECT_EQ(data.vDoctorInterviewsWithLists.at(0).lists[2].at(1).Value, 7u);
    // Two texts and the 90 letters of DiagnosticFields make 92 letters, and the count starts at 2,
    // so the last value is 93.
    EXPECT_EQ(data.vDiagnostics.at(0).vValues.back(), 93u);
    EXPECT_EQ(study.GetSaveObstacle(Studies::FileFormat::StudyFile), L"");
    ExpectWrittenBack(file);
}

TEST_F(StudyChunksTest, OlderRecordsComeBackInTheCurrentForm)
{
    Bytes file =
        StudyHeader().Chunk(0x1010, Bytes().Zeros(30).I({0x105}).Raw(Spell(std::string(11, 'v')).data));
    file.Chunk(0x1880, Spell("tttttttttd").I({2}))
        .Chunk(0x1b30, Bytes().Text(L"").I({1, 2, 3, 1}).Raw(Spell("tt").data));
    file.Chunk(0x1b50, Spell(FirstDoctorInterview)).Chunk(0x1b51, Spell(FirstDoctorInterview + "tt"));
    // The counts -1 and 0x80000000 stand for lists without entries; the text x right behind them
    // is expected in its place.
    file.Chunk(0x1c50, Spell("tdtvtTttvt").I({-1, 0x80000000}).Text(L"x").I({0}).Raw(Spell("ttvtt").data));
    file.Chunk(0x1d50, Spell("t" + DiagnosticFields));
    ASSERT_TRUE(Load(file));
    EXPECT_EQ(study.GetSaveObstacle(Studies::FileFormat::StudyFile), L"");
    // The study is saved and read once more, so all checks below see the older records after their
    // conversion.
    ASSERT_TRUE(Load({Save()}));

    const Studies::StudyData& data = study.GetData();
    // Only the low byte of 0x105 is kept, which is 5. The last of the eleven words is 12.
    EXPECT_TRUE(study.customViewSettings.nFlags[0] == 5 && study.customViewSettings.nKinds[5] == 12);
    // This form has nine texts, and the three it lacks are empty in the middle, before 8, 9 and
    // 10.
    EXPECT_THAT(data.personalInformation.texts,
                ElementsAre(L"2", L"3", L"4", L"5", L"6", L"7", L"", L"", L"", L"8", L"9", L"10"));
    EXPECT_FALSE(data.personalInformation.Picture);
    // The last word of the old record, 2, is the distance in years between these two dates.
    EXPECT_EQ(data.personalInformation.dates[2], data.personalInformation.dates[1].addYears(2));
    EXPECT_THAT(data.vInterviews.at(0).Questions.at(0).texts, ElementsAre(L"2", L"3", L""));
    // The first form has only one date, and the second is set to five days from today. The margin
    // of one day allows for midnight passing during the test.
    EXPECT_NEAR(QDate::currentDate().daysTo(data.vDoctorInterviews.at(0).vDates[1]), 5, 1);
    EXPECT_EQ(data.vDoctorInterviews.at(1).vTexts[9], L"27");
    EXPECT_EQ(data.vDoctorInterviewsWithLists.at(0).texts[5], L"x");
    // One text fewer than in 0x1d51 stands ahead of the fields, so the text is empty and the last
    // value is 92 instead of 93.
    EXPECT_TRUE(data.vDiagnostics.at(0).vTexts[0].empty() && data.vDiagnostics[0].vValues.back() == 92);
    EXPECT_FALSE(data.information);
}

TEST_F(StudyChunksTest, PatientCardGoesToTheFirstModel)
{
    for (const uint32_t nId : {0x1b10, 0x1b11, 0x1b13}) {
        Bytes file = StudyHeader();
        // The card's chunk comes behind the section of b, but it has to end up in the first model.
        BeginModel(BeginModel(file, L"a"), L"b");
        Bytes card = PatientCard(nId, L"Nowak");
        // The last of the flags stands before twenty texts.
        card.data[card.data.size() - 81 - (nId == 0x1b13 ? 12 : 0)] = 1;
        ASSERT_TRUE(Load(file.Chunk(nId, card)));
        EXPECT_FALSE(Model(1).GetArchive().pPatientCard);
        const Studies::RusianData& read = *Model(0).GetArchive().pPatientCard;
        EXPECT_EQ(std::tuple(read.vTexts.size(), read.vValues.size(), read.vFlags.size()),
                  std::tuple(515u, 344u, 199u));
        EXPECT_TRUE(read.vTexts[0] == L"Nowak" && read.vFlags.back());
        EXPECT_EQ(read.vDates.back() == QDate(2004, 2, 29), nId == 0x1b13);
        // The size must be exact: a card that is one byte short is refused.
        card.data.pop_back();
        EXPECT_FALSE(Load(StudyHeader().Chunk(nId, card)));
    }
}

} // namespace
