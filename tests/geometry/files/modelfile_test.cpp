/*
 * The tests exercise the packing of triangle meshes into compressed sections and the saving and
 * loading of whole case files. The mesh tests work on byte strings in memory, some built field by
 * field so that layouts and false headers can be checked exactly. The file tests share a fixture
 * that writes either hand-made chunks or a saved document to a temporary folder, loads the result
 * into a second document and compares the two. They cover placement, names, colours, visibility,
 * older versions, unknown sections, damaged input and size limits.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/casearchive.h"
#include "kiru/geometry/files/meshsection.h"
#include "kiru/geometry/files/modelfile.h"
#include "kiru/geometry/scene/grid.h"
#include "kiru/history/historystack.h"
#include "kiru/images/casepictures.h"
#include "kiru/math/matrix.h"
#include "kiru/math/md5.h"
#include "kiru/utils/compression.h"

#include <QBuffer>
#include <QTemporaryDir>
#include <gtest/gtest.h>

#include <cstring>
#include <limits>

namespace Kiru::Geometry
{

namespace
{

Face MakeFace(uint32_t a, uint32_t b, uint32_t c, bool bSmooth)
{
    Face face;
    face.nVertices = {a, b, c};
    face.nSmooth = bSmooth;
    return face;
}

/// The compressed data of a mesh section whose header can be falsified.
struct Section {
    // In order: vertex count, face count, inflated size in bytes, compressed size in bytes.
    // Changing an entry leaves the data as it is, so a test can make the two disagree.
    uint32_t header[4];
    std::string data;

    Section(uint32_t nVertices, uint32_t nFaces, const std::string& inflated)
        : header{nVertices, nFaces, static_cast<uint32_t>(inflated.size()), 0}
    {
        auto nSize = static_cast<uint32_t>(inflated.size());
        // The buffer first gets room for the worst case. Compress then replaces header[3] with the
        // size really used, and the second resize cuts the data to it, so an unaltered section is
        // consistent.
        header[3] = nSize + Utils::GetCompressOverhead(nSize);
        data.resize(header[3]);
        Utils::Compress(reinterpret_cast<unsigned char*>(data.data()), &header[3],
                        reinterpret_cast<const unsigned char*>(inflated.data()), nSize);
        data.resize(header[3]);
    }
    std::string Get() const { return std::string(reinterpret_cast<const char*>(header), 16) + data; }
};

// Appends the raw bytes of each value with no padding, so the argument types fix the layout: 2u
// takes four bytes, uint8_t{2} one, 2.f four, and an array goes in whole. Changing a literal's
// type shifts everything behind it.
template <typename... Values>
std::string Bytes(Values... values)
{
    std::string bytes;
    (bytes.append(reinterpret_cast<const char*>(&values), sizeof values), ...);
    return bytes;
}

} // namespace

TEST(MeshSection, FormatOfFacesAndVertices)
{
    const std::vector<Vertex> vertices = {Vertex({1, 2, 3}), Vertex({4, 5, 6}), Vertex({7, 8, 9})};
    const std::vector<Face> faces = {MakeFace(0, 1, 2, true)};
    std::string payload;
    ASSERT_TRUE(WriteMeshSection({{{256 + 31, vertices, faces, nullptr}}}, payload));

    uint32_t header[4];
    std::memcpy(header, payload.data(), sizeof header);
    EXPECT_EQ(header[0], 3u);
    EXPECT_EQ(header[1], 1u);
    // One face takes 14 bytes (three 4-byte corners and two single bytes), and three vertices take
    // 12 bytes each, which makes 50.
    EXPECT_EQ(header[2], 14u + 36u);
    EXPECT_EQ(header[3] + 16, payload.size());
    std::string data(header[2], '\0');
    uint32_t nSize = header[2];
    ASSERT_TRUE(Utils::Uncompress(reinterpret_cast<unsigned char*>(data.data()), &nSize,
                                  reinterpret_cast<const unsigned char*>(payload.data()) + 16, header[3]));
    // A face is stored as third corner, flag byte, first corner, part byte, second corner, so
    // corners 0, 1, 2 become 2, 0, 1. Key 256 + 31 gives the low bits 1 of the flag byte and the
    // part byte 31; smoothness adds 0x80. A point (x, y, z) is stored as (z, y, -x), so (1, 2, 3)
    // becomes 3, 2, -1.
    EXPECT_EQ(data, Bytes(2u, uint8_t{0x81}, 0u, uint8_t{31}, 1u, 3.0f, 2.0f, -1.0f, 6.0f, 5.0f, -4.0f, 9.0f,
                          8.0f, -7.0f));
}

TEST(MeshSection, PartsComeBackApart)
{
    // The tooth shares two corners with the jaw, and one vertex belongs to no face.
    const std::string vertices =
        Bytes(0.f, 0.f, 0.f, 1.f, 0.f, 0.f, 2.f, 0.f, 0.f, 3.f, 0.f, 0.f, 4.f, 0.f, 0.f);
    // The low bits of the flag byte choose the upper part of the key: 1 with part 0 gives key 256,
    // and 2 with part 11 gives key 11.
    const std::string faces =
        Bytes(2u, uint8_t{1}, 0u, uint8_t{0}, 1u) + Bytes(4u, uint8_t{0x82}, 2u, uint8_t{11}, 1u);
    std::vector<MeshSectionPart> parts;
    ASSERT_TRUE(ReadMeshSection(Section(5, 2, faces + vertices).Get(), MeshSectionLayout::FacesFirst, parts));
    ASSERT_EQ(parts.size(), 2u);
    // Parts come back ordered by key, not by their place in the file: the face of key 256 was
    // written first.
    EXPECT_EQ(parts[0].nKey, 11u);
    EXPECT_EQ(parts[1].nKey, 256u);
    ASSERT_EQ(parts[0].vertices.size(), 3u);
    EXPECT_EQ(parts[0].vertices[2].ptPosition, Math::Point(0, 0, 4));
    // The stored face has the corners 2, 1, 4. Its part keeps only the vertices 1, 2 and 4,
    // renumbered 0, 1 and 2 in file order, so the face becomes 1, 0, 2 and file vertex 4 becomes
    // vertices[2].
    EXPECT_EQ(parts[0].faces[0].nVertices, (std::array<uint32_t, 3>{1, 0, 2}));
    EXPECT_TRUE(parts[0].faces[0].nSmooth && parts[0].faces[0].nFlags == FaceInVertexNormals);
    EXPECT_FALSE(parts[1].faces[0].nSmooth || parts[1].faces[0].nFlags);

    // The older files: vertices first, corners in order; the oldest know jaws only.
    const std::string triangle = Bytes(0.f, 0.f, 0.f, 1.f, 0.f, 0.f, 2.f, 0.f, 0.f);
    ASSERT_TRUE(ReadMeshSection(Section(3, 1, triangle + Bytes(2u, 1u, 0u, uint8_t{1}, uint8_t{31})).Get(),
                                MeshSectionLayout::VerticesFirst, parts));
    EXPECT_EQ(parts[0].nKey, 256u + 31u);
    EXPECT_EQ(parts[0].faces[0].nVertices, (std::array<uint32_t, 3>{2, 1, 0}));
    // Without the part byte a face is 13 bytes long, so the layout must be known from outside; the
    // flag byte 2 alone gives key 0.
    ASSERT_TRUE(ReadMeshSection(Section(3, 1, triangle + Bytes(2u, 1u, 0u, uint8_t{2})).Get(),
                                MeshSectionLayout::VerticesFirstWithoutPart, parts));
    EXPECT_EQ(parts[0].nKey, 0u);
}

// One infinite coordinate must not cost the whole mesh. After writing and reading back, the face
// using vertex 3 is gone, while the face 0, 1, 2 and its three vertices remain.
TEST(MeshSection, CornerInTheVoidTakesItsFacesOnly)
{
    constexpr float Infinity = std::numeric_limits<float>::infinity();
    const std::vector<Vertex> vertices = {Vertex({1, 2, 3}), Vertex({4, 5, 6}), Vertex({7, 8, 9}),
                                          Vertex({0, Infinity, 0})};
    const std::vector<Face> faces = {MakeFace(3, 1, 2, true), MakeFace(0, 1, 2, true)};
    std::string payload;
    ASSERT_TRUE(WriteMeshSection(std::vector<MeshSectionSource>{{0, vertices, faces, nullptr}}, payload));
    std::vector<MeshSectionPart> parts;
    ASSERT_TRUE(ReadMeshSection(payload, MeshSectionLayout::FacesFirst, parts));
    ASSERT_EQ(parts.size(), 1u);
    EXPECT_EQ(parts[0].faces.size(), 1u);
    EXPECT_EQ(parts[0].vertices.size(), 3u);
}

TEST(MeshSection, DamagedDataIsRefused)
{
    // The sound section holds 14 + 36 = 50 bytes and is read successfully first, so each refusal
    // below comes from the one thing that was changed.
    const std::string triangle = Bytes(0u, uint8_t{1}, 1u, uint8_t{0}, 2u) + std::string(36, '\0');
    const Section sound(3, 1, triangle);
    std::vector<MeshSectionPart> parts;
    ASSERT_TRUE(ReadMeshSection(sound.Get(), MeshSectionLayout::FacesFirst, parts));

    const auto with = [&](int nField, uint32_t nValue) {
        Section section = sound;
        section.header[nField] = nValue;
        return section.Get();
    };
    Section bomb = sound;
    // 300,000,000 vertices of 12 bytes are exactly 3,600,000,000 bytes, which still fits in 32
    // bits. The counts and the inflated size agree, so only a comparison with the short compressed
    // data can refuse this before memory is claimed.
    bomb.header[1] = 0;
    bomb.header[0] = 300'000'000;
    bomb.header[2] = 3'600'000'000;
    // 14 times this number of faces is 50 in 32 bits.
    Section wrapping = sound;
    wrapping.header[0] = 0;
    wrapping.header[1] = 1'840'700'273;
    // The product is cut to 32 bits here as well, so the size matches the face count for any
    // reader that multiplies in 32 bits. Only wider arithmetic shows the contradiction.
    wrapping.header[2] = wrapping.header[1] * 14;
    std::string changed = sound.Get();
    // Byte 20 lies behind the 16 header bytes, so the header stays correct and the damage is in
    // the compressed data alone.
    changed[20] = static_cast<char>(~changed[20]);
    const std::pair<const char*, std::string> cases[] = {
        {"nothing", ""},
        {"half a header", sound.Get().substr(0, 10)},
        {"cut off", sound.Get().substr(0, sound.Get().size() - 1)},
        {"more vertices than data", with(0, 4)},
        {"more faces than data", with(1, 2)},
        {"another size", with(2, 51)},
        {"longer than the chunk", with(3, 0xFFFFFFFF)},
        {"a size that nothing so short can have", bomb.Get()},
        {"a size that wraps", wrapping.Get()},
        {"changed bytes", changed},
        {"a vertex that isn't there", Section(2, 1, triangle.substr(0, 14 + 24)).Get()},
    };
    for (const auto& [what, payload] : cases)
        EXPECT_FALSE(ReadMeshSection(payload, MeshSectionLayout::FacesFirst, parts)) << what;
}

namespace
{

class ModelFileTest : public testing::Test
{
protected:
    // The history stack is shared by the whole process, so it is emptied after each test. A
    // destructor's body runs before the members are destroyed, so both documents still exist at
    // that moment.
    ~ModelFileTest() override { History::HistoryStack::Instance()->Clear(); }

    // Adds a single triangle whose vertices 0, 1 and 2 are the corner, the corner plus one in x
    // and the corner plus one in y. The local reference ends with the function, so the returned
    // pointer is good only while the document holds the object.
    static GeometryObject* Add(Geometry& document, int code, const Math::Point& corner)
    {
        const auto pObject = Utils::MakeRef<GeometryObject>(&document);
        pObject->SetType(code);
        for (const Math::Vector& offset : {Math::Vector(0, 0, 0), {1, 0, 0}, {0, 1, 0}})
            pObject->vecVertices.emplace_back(corner + offset);
        pObject->vecFaces = {MakeFace(0, 1, 2, true)};
        document.AddObject(pObject);
        return pObject;
    }

    // Writes a file by hand: three letters, one version byte, then the chunks in the given order.
    // Each call overwrites the same path, so a path from an earlier call then leads to the new
    // content. The file is closed on return, before the caller loads it. EXPECT is used because
    // ASSERT can't leave a function that returns a value.
    std::wstring Write(const std::vector<std::pair<uint32_t, std::string>>& chunks, uint8_t nVersion = 255)
    {
        QFile file(folder.filePath("123_A.qz7"));
        EXPECT_TRUE(file.open(QIODevice::WriteOnly));
        file.write("QZ7");
        file.write(reinterpret_cast<const char*>(&nVersion), 1);
        for (const auto& [nTag, payload] : chunks)
            EXPECT_TRUE(Utils::WriteChunk(file, nTag, payload));
        return file.fileName().toStdWString();
    }

    std::wstring Save(const Geometry& saved)
    {
        QFile file(folder.filePath("case.qz7"));
        EXPECT_TRUE(file.open(QIODevice::WriteOnly) && WriteModelFileHeader(file) &&
                    saved.SaveKIRUData(file, nullptr));
        return file.fileName().toStdWString();
    }

    // Applies the world matrix to the stored vertex, so two documents can be compared by where an
    // object stands, however its place is divided between vertices and matrix.
    static Math::Point GetPlace(const Geometry& document, uint32_t code, size_t nVertex = 0)
    {
        const GeometryObject* pObject = document.GetGeometryObjectOfType(code);
        Math::Matrix matrix;
        return pObject->vecVertices.at(nVertex).ptPosition * pObject->GetWorldMatrix(matrix);
    }

    QTemporaryDir folder;
    Geometry document{nullptr};
    Geometry reopened{nullptr};
};

TEST_F(ModelFileTest, ObjectsReopenInTheirPlacesAndColours)
{
    Add(document, 0, {0, 0, 0})->parameters.colour = {0.5f, 0.25f, 1, 0.5f};
    GeometryObject* pJaw = Add(document, 0x10000, {5, 5, 5});
    Add(document, 0x12000, {7, 0, 0});
    Add(document, -28160, {9, 0, 0});
    Add(document, 0x20001, {9, 0, 0});
    Add(document, 0x1D00, {9, 0, 0});
    document.CreateDefaultPositions();
    // Moved by hand since its positions were stored.
    pJaw->parameters.matrix.Translate(0, 3, 0);

    ASSERT_TRUE(reopened.LoadKIRUFile(Save(document), nullptr));
    // Of the six objects added, those with the codes 0, 0x10000 and 0x12000 come back.
    ASSERT_EQ(reopened.vObjects.size(), 3u);
    for (const uint32_t code : {0u, 0x10000u, 0x12000u})
        EXPECT_EQ(GetPlace(reopened, code), GetPlace(document, code)) << std::hex << code;
    EXPECT_EQ(reopened.names, document.names);
    EXPECT_EQ(reopened.currentPositionId, 2u);
    // Choosing position 1 in both documents changes the matrices, so this comes after the current
    // places have been compared. It shows that the stored positions survive too, not just the
    // current one.
    reopened.SelectPosition(1, nullptr);
    document.SelectPosition(1, nullptr);
    EXPECT_EQ(GetPlace(reopened, 0x10000), GetPlace(document, 0x10000));

    EXPECT_EQ(reopened.vObjects[0]->parameters.colour, (Colour{0.5f, 0.25f, 1, 0.5f}));
    EXPECT_EQ(reopened.vObjects[0]->parameters.name, L"Maxilla");
    EXPECT_EQ(reopened.vObjects[2]->parameters.name, L"Tooth: 32");
    EXPECT_TRUE(reopened.vObjects[2]->parameters.useMotionMatrix);
    EXPECT_TRUE(reopened.IsSegmentationFinished());
    EXPECT_EQ(reopened.GetSelectedObject(), reopened.vObjects[0].get());
}

TEST_F(ModelFileTest, ObjectsOfOnePartBecomeOneWhereTheyStand)
{
    Add(document, 0x700, {0, 0, 0})->parameters.matrix.Translate(1, 0, 0);
    Add(document, 0x701, {0, 0, 0})->parameters.matrix.RotateZ(90);
    Add(document, 0x20001, {0, 0, 0})->AssignName(L"Other");
    ASSERT_TRUE(reopened.LoadKIRUFile(Save(document), nullptr));
    ASSERT_EQ(reopened.vObjects.size(), 1u);
    // The merged object holds the first triangle as vertices 0 to 2 and the second as 3 to 5.
    // Vertex 1 is (1, 0, 0) moved by one to (2, 0, 0). Vertex 4 is (1, 0, 0) turned by 90 degrees
    // to (0, 1, 0), compared with a tolerance because of rounding. Each triangle must therefore be
    // moved by its own matrix before joining.
    EXPECT_EQ(GetPlace(reopened, 0x700, 1), Math::Point(2, 0, 0));
    EXPECT_LT(GetPlace(reopened, 0x700, 4).Distance({0, 1, 0}), 1e-5f);
}

TEST_F(ModelFileTest, DamagedFileLeavesTheDocumentAlone)
{
    Add(document, 0x10000, {0, 0, 0});
    const std::wstring path = Save(document);
    QFile file(QString::fromStdWString(path));
    // The file stays open during the whole test while the loader opens the same path itself.
    // Without Unbuffered, written bytes could wait in this object and the loader would see old
    // content.
    ASSERT_TRUE(file.open(QIODevice::ReadWrite | QIODevice::Unbuffered));
    const QByteArray whole = file.readAll();

    Add(reopened, 0xB00, {0, 0, 0});
    const auto load = [&](const QByteArray& data) {
        // In place: a file that is emptied and closed goes to the disk each time.
        file.seek(0);
        file.write(data);
        // Resizing after the write removes whatever a longer previous content left behind the new
        // data.
        file.resize(data.size());
        return reopened.LoadKIRUFile(path, nullptr);
    };
    int nRefused = 0;
    for (int nSize = 0; nSize < whole.size(); ++nSize) {
        // A cut between two chunks leaves a shorter but valid file. Loading it replaces the
        // content, so the document is given its single 0xB00 object again for the next refusal to
        // be checked against.
        if (load(whole.left(nSize))) {
            reopened.ClearContent();
            Add(reopened, 0xB00, {0, 0, 0});
            continue;
        }
        ++nRefused;
        ASSERT_EQ(reopened.vObjects.size(), 1u) << nSize;
        ASSERT_EQ(reopened.vObjects.front()->typeCode, 0xB00) << nSize;
    }
    EXPECT_GT(nRefused, whole.size() - 60) << "only between chunks is a cut no damage";
    for (int i = 0; i < whole.size(); ++i) {
        QByteArray changed = whole;
        changed[i] = static_cast<char>(~changed[i]);
        // The result is ignored because a flipped byte may still give a valid file, for instance
        // with another colour.
        load(changed); // must not read or write where it shouldn't
    }
    EXPECT_TRUE(load(whole));
}

TEST_F(ModelFileTest, HeaderDecides)
{
    EXPECT_TRUE(reopened.LoadKIRUFile(Write({}), nullptr));
    EXPECT_TRUE(reopened.vObjects.empty());
    // The bar code comes from the file name, 123_A.qz7, up to the underscore; the file itself
    // holds only its header.
    EXPECT_EQ(reopened.sBarCode, L"123");
    EXPECT_TRUE(reopened.LoadKIRUFile(Write({{4711, ""}, {4712, "unknown"}}), nullptr));
    // Both files have no chunks, so the version byte alone makes the difference between this one
    // and the first.
    EXPECT_FALSE(reopened.LoadKIRUFile(Write({}, 2), nullptr));
    EXPECT_FALSE(reopened.LoadKIRUFile(L"/nowhere/case.qz7", nullptr));
}

TEST_F(ModelFileTest, ACaseOpensWithItsJawsInViewAndItsClippedTeethHidden)
{
    Add(document, 0, {})->parameters.visible = false;
    Add(document, 0x10600, {});
    Add(document, 0x10700, {});
    ModelFile file;
    ASSERT_TRUE(file.Read(Save(document)));
    const auto written = std::ranges::find(file.GetChunks(), 6154u, &Utils::Chunk::nTag)->payload;
    // The chunk holds a count, then a code and a flag for each object. Object 0 is stored with
    // flag 0, yet it is visible after loading, while the second object stays hidden.
    EXPECT_EQ(std::string(written.begin(), written.end()), Bytes(3u, 0u, 0u, 0x10600u, 0u, 0x10700u, 1u));
    ASSERT_TRUE(reopened.LoadKIRUFile(Save(document), nullptr));
    EXPECT_TRUE(reopened.vObjects[0]->parameters.visible);
    EXPECT_FALSE(reopened.vObjects[1]->parameters.visible);
    // The count promises two entries but only one follows, so the load must fail.
    EXPECT_FALSE(reopened.LoadKIRUFile(Write({{6154, Bytes(2u, 0u, 1u)}}), nullptr));
}

TEST_F(ModelFileTest, OlderFilesNameColourAndHideTheirObjects)
{
    const std::string corners = Bytes(0.f, 0.f, 0.f, 1.f, 0.f, 0.f, 0.f, 1.f, 0.f);
    const std::string lowerTooth = Bytes(uint8_t{0x81}, uint8_t{31});
    const std::string mesh = Section(3, 1, corners + Bytes(0u, 1u, 2u) + lowerTooth).Get();
    // The literal is split because the b would otherwise be taken as another digit of the
    // hexadecimal escape. Three characters and 29 zeros fill a name field of 32 bytes.
    const std::string look = std::string("Z\xB9"
                                         "b")
                                 .append(29, '\0') +
                             Bytes(0.5f, 2.f, 0.f, 1.f);
    const std::string absent = Bytes(uint8_t{2}, uint8_t{11});
    ASSERT_TRUE(reopened.LoadKIRUFile(Write({{256, mesh},
                                             {801, absent + look + lowerTooth + look},
                                             {1400, lowerTooth + Bytes(1u)},
                                             {9998, Bytes(7u)}},
                                            4),
                                      nullptr));
    const GeometryObjectParameters& tooth = reopened.vObjects.at(0)->parameters;
    // Byte B9 becomes U+0105, as in Windows-1250, and the green value 2 below is limited to 1.
    EXPECT_EQ(tooth.name, L"Z\u0105b");
    EXPECT_EQ(tooth.colour, Colour(0.5f, 1, 0, 1));
    EXPECT_FALSE(tooth.visible);
    EXPECT_EQ(reopened.nModificationCounter, 7u);
    // Three bytes are too few for an entry of any of these sections, so they must be refused, not
    // read past their end.
    for (const uint32_t nTag : {801, 1400, 9998})
        EXPECT_FALSE(reopened.LoadKIRUFile(Write({{nTag, lowerTooth + "x"}}, 4), nullptr)) << nTag;
}

TEST_F(ModelFileTest, OlderFilesPlaceTheGridAndTheXRay)
{
    ASSERT_TRUE(reopened.LoadKIRUFile(
        Write({{5300, Bytes(0.f, 0.f, 0.f, 1.f, 2.f, 3.f)}, {2020, Bytes(1, 4.f, 5.f, 6.f)}}, 3), nullptr));
    // The last three floats are the position, with the first two turned: (1, 2, 3) becomes (-2, 1,
    // 3). The X-ray point below is taken over unturned.
    EXPECT_EQ(std::to_array(reopened.pGrid->fPosition), (std::array{-2.f, 1.f, 3.f}));
    EXPECT_EQ(reopened.pGrid->pOwner, &reopened);
    EXPECT_EQ(reopened.parameters.nXRayPicture, 1);
    EXPECT_EQ(reopened.parameters.ptXRay, Math::Point(4, 5, 6));
}

// A tag that came into use later means nothing in an older file, so its one-byte payload must not
// make the load fail; it is only noted as dropped. Read as in the newest version, 9728 and 77888
// would be too short here.
TEST_F(ModelFileTest, AVersionIsNotJudgedByTheSectionsOfLaterOnes)
{
    for (const auto& [nVersion, nTag] :
         {std::pair{1, 6020}, {1, 6054}, {1, 6100}, {1, 9991}, {3, 9728}, {4, 77888}, {4, 0x2000}}) {
        EXPECT_TRUE(reopened.LoadKIRUFile(Write({{nTag, "x"}}, nVersion), nullptr)) << nTag;
        EXPECT_TRUE(reopened.bSectionsDropped) << nTag;
    }
}

TEST_F(ModelFileTest, SectionsThatNobodyReadsAreCarriedOrNamed)
{
    ASSERT_TRUE(document.LoadKIRUFile(Write({{4711, "first"}, {666, Bytes(1u, 1u)}, {4711, ""}}), nullptr));
    ASSERT_TRUE(reopened.LoadKIRUFile(Save(document), nullptr));
    // Both 4711 sections survive loading and saving in their order, the repeated tag and the empty
    // payload included.
    EXPECT_EQ(reopened.vCarriedSections, (decltype(reopened.vCarriedSections){{4711, "first"}, {4711, ""}}));
    EXPECT_FALSE(reopened.bSectionsDropped);

    ASSERT_TRUE(reopened.LoadKIRUFile(Write({{4711, "old"}}, 3), nullptr));
    EXPECT_TRUE(reopened.vCarriedSections.empty());
    EXPECT_TRUE(reopened.bSectionsDropped);

    // A later program may say more of what this one knows.
    EXPECT_FALSE(document.GetArchive().bTailsSkipped);
    for (const auto& [nTag, payload] : {std::pair{99991, Bytes(1u)},
                                        {77888, Bytes(0u, 0u)},
                                        {9728, Bytes(1.f, 1.f, 1.f)},
                                        {6254, Bytes(0u)}}) {
        // A new document for each tag keeps a flag set by the previous round from hiding a
        // failure. The exact payload must leave bTailsSkipped unset, and four extra bytes must set
        // it without stopping the load.
        Geometry later(nullptr);
        ASSERT_TRUE(later.LoadKIRUFile(Write({{nTag, payload}}), nullptr)) << nTag;
        EXPECT_FALSE(later.GetArchive().bTailsSkipped) << nTag;
        ASSERT_TRUE(later.LoadKIRUFile(Write({{nTag, payload + "more"}}), nullptr)) << nTag;
        EXPECT_TRUE(later.GetArchive().bTailsSkipped) << nTag;
    }
}

TEST_F(ModelFileTest, TheOverlayIsReadInItsOlderFormsToo)
{
    document.GetPictures().overlay.nOpacity = 37;
    ModelFile file;
    ASSERT_TRUE(file.Read(Save(document)));
    const auto newest = std::ranges::find(file.GetChunks(), 0x2506u, &Utils::Chunk::nTag);
    ASSERT_NE(newest, file.GetChunks().end());
    // Each form has added a flag at the end.
    for (const auto& [nTag, nMissing] : {std::pair(0x2505u, 1), {0x2503u, 2}}) {
        // Older forms are made by cutting the newest payload: one byte less for 0x2505, two for
        // 0x2503.
        const std::string payload(newest->payload.begin(), newest->payload.end() - nMissing);
        ASSERT_TRUE(reopened.LoadKIRUFile(Write({{nTag, payload}}), nullptr));
        // The exchange sets the opacity to 0 after each check, so the second form can't pass on
        // the value left by the first.
        EXPECT_EQ(std::exchange(reopened.GetPictures().overlay.nOpacity, 0), 37) << nTag;
        EXPECT_TRUE(reopened.vCarriedSections.empty()) << nTag;
    }
}

TEST_F(ModelFileTest, RegionsThatAreLeftOutAreNotEvenRead)
{
    const std::wstring path = Write({{5200, "damaged"}}, 3);
    EXPECT_FALSE(reopened.LoadKIRUFile(path, nullptr));
    EXPECT_TRUE(reopened.LoadKIRUFile(path, nullptr, true));
}

TEST_F(ModelFileTest, NoFileAsksForMoreThanACaseHas)
{
    const std::string corners = Bytes(0.f, 0.f, 0.f, 1.f, 0.f, 0.f, 0.f, 1.f, 0.f);
    // Two million identical faces are 28 MB of zeros that compress to very little, so the limit
    // can't be judged from the size of the file.
    const std::string repeated(14 * 2'000'000, '\0');
    ModelFile file;
    EXPECT_FALSE(file.Read(Write({{90256, Section(3, 2'000'000, repeated + corners).Get()}})));
    EXPECT_NE(file.GetFailure().find(L"more triangles"), std::wstring::npos);

    std::string faces;
    for (int nPart = 0; nPart < 256; ++nPart)
        faces += Bytes(2u, uint8_t{2}, 0u, static_cast<uint8_t>(nPart), 1u);
    const std::pair<uint32_t, std::string> objects{90256, Section(3, 256, faces + corners).Get()};
    EXPECT_TRUE(reopened.LoadKIRUFile(Write({objects}), nullptr));
    // One section with 256 parts is accepted, but 196 copies make 196 * 256 = 50,176 objects.
    EXPECT_FALSE(reopened.LoadKIRUFile(Write(std::vector(196, objects)), nullptr)) << "50,000 objects";

    // Each round changes a single entry of a default matrix, either to an extreme value or, at
    // index 3, to 1. The untouched matrix is accepted at the end, so the refusals come from that
    // entry and not from the rest of the chunk.
    for (const auto& [nEntry, value] : {std::pair(12, 1e30), {0, 1e5}, {3, 1.0}, {15, 1e-30}}) {
        Math::Matrix wild;
        wild.m[nEntry] = value;
        EXPECT_FALSE(reopened.LoadKIRUFile(Write({objects, {848, Bytes(0u, 1u, 1u, wild.m)}}), nullptr))
            << nEntry;
    }
    EXPECT_TRUE(reopened.LoadKIRUFile(Write({objects, {848, Bytes(0u, 1u, 1u, Math::Matrix().m)}}), nullptr));
}

TEST_F(ModelFileTest, AFileCutJustBehindAChunkIsRefused)
{
    for (qint64 nLeft = 1; nLeft < 8; ++nLeft) {
        const std::wstring path = Write({{4711, "whole"}, {4712, "cut"}});
        // The header has 4 bytes and the first chunk 13, of which 5 are its payload and 8 its
        // head. One to seven bytes more leave a piece of the second chunk's head, which must not
        // be taken for the regular end of the file.
        ASSERT_TRUE(QFile::resize(QString::fromStdWString(path), 4 + 13 + nLeft));
        EXPECT_FALSE(reopened.LoadKIRUFile(path, nullptr)) << nLeft;
    }
}

TEST_F(ModelFileTest, SignedFileIsOriginal)
{
    const std::string hidden = Bytes(uint8_t{1}, uint8_t{0}, 1u);
    Math::MD5 digest;
    // The digest covers the tag, the payload size of 1 + 1 + 4 = 6 bytes and then the payload
    // field by field. The calls must keep this order, or the 16 bytes differ.
    digest.UpdateInt(1400);
    digest.UpdateInt(6);
    digest.UpdateByte(1);
    digest.UpdateByte(0);
    digest.UpdateInt(1);
    std::string signature(16, '\0');
    digest.Final(reinterpret_cast<uint8_t*>(signature.data()));

    ASSERT_TRUE(reopened.LoadKIRUFile(Write({{1400, hidden}, {10000, signature}}, 3), nullptr));
    EXPECT_TRUE(reopened.IsModelOriginal());
    signature[0] = static_cast<char>(~signature[0]);
    Geometry other(nullptr);
    // A wrong signature doesn't prevent loading; it only makes the model count as not original. A
    // fresh document is used so that the earlier result can't linger.
    ASSERT_TRUE(other.LoadKIRUFile(Write({{1400, hidden}, {10000, signature}}, 3), nullptr));
    EXPECT_FALSE(other.IsModelOriginal());
}

} // namespace

} // namespace Kiru::Geometry
