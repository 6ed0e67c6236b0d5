/*
 * Checks the readers of OBJ, STL, PLY and VRML on files written by the tests, and on sample files
 * where these are present. Open runs the importer chosen for the path and keeps either the first
 * object or the reason for refusing it. Describe turns both into text, so a test can hold corners
 * and error messages in the same kind of table. One surface must come out the same from every
 * format, files that leave room for doubt must be refused with the place of the trouble, and what
 * is left out beside a mesh must be told. Colours, normals and pictures have tests of their own.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/importers/importer.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/fixtures/meshformats.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"

#include <QDir>
#include <QImage>
#include <QTemporaryDir>
#include <gmock/gmock.h>

using namespace Kiru;
using Fixtures::MeshFormat;
using Geometry::Colour;
using Geometry::GeometryObjectRef;
using Math::Point;
using testing::HasSubstr;

namespace
{

const std::string ObjPoints = "v 0 0 0\nv 1 0 0\nv 0 1 0\n";
const std::string PlyPoints = "element vertex 3\nproperty float x\nproperty float y\nproperty float z\n";
const std::string PlyFace = "element face 1\nproperty list uchar int vertex_indices\n";
const std::string TextPly =
    "ply\nformat ascii 1.0\n" + PlyPoints + PlyFace + "end_header\n0 0 0\n1 0 0\n0 1 0\n";
const std::string Vrml2 = "#VRML V2.0 utf8\n";
// Position 33 is just behind the brace that opens the IndexedFaceSet. Tests insert further fields
// there.
const std::string VrmlShape = "Shape { geometry IndexedFaceSet { coord Coordinate { point [0 0 0, 1 0 0, 0 1 "
                              "0] } coordIndex [0 1 2] } }";
const std::string Vrml1 = "#VRML V1.0 ascii\n";
const std::string Vrml1Points = "Coordinate3 { point [0 0 0, 1 0 0, 0 1 0] } ";
const std::string Vrml1Face = " IndexedFaceSet { coordIndex [0, 1, 2, -1] } ";
// Given as an object holds it, with x mirrored: the corner at -1 is written to the file as 1, and
// so it is described as "1 0 0".
const Fixtures::Surface Triangle{{{0, 0, 0}, {-1, 0, 0}, {0, 1, 0}}, {{0, 1, 2}}};

class ImportersTest : public testing::Test
{
protected:
    ~ImportersTest() override { History::HistoryStack::Instance()->Clear(); }

    std::wstring Write(const std::wstring& name, std::string_view bytes) const
    {
        const std::wstring path = folder.path().toStdWString() + L'/' + name;
        EXPECT_TRUE(Fixtures::WriteFile(path, bytes));
        return path;
    }
    /// Null when the file is refused.
    GeometryObjectRef Open(const std::wstring& path)
    {
        std::wstring reason;
        settings.pFailure = &reason;
        std::vector<GeometryObjectRef> objects;
        Geometry::Importers::CreateImporter(path, nullptr, nullptr, settings)->Import(objects);
        // Kept beyond the call, so that Describe and the messages of the tests can say why a file
        // was refused. After a file that was read it holds no reason.
        failure = QString::fromStdWString(reason).toStdString();
        return objects.empty() ? nullptr : objects.front();
    }
    // The name is the same for each extension, so a file overwrites the one before it.
    GeometryObjectRef Read(const std::wstring& extension, std::string_view bytes)
    {
        return Open(Write(L"model" + extension, bytes));
    }

    /// The corners of all faces, back in the scanner's frame and rounded, as in "0 0 0, 1 0 0, 0 1 0"; or why
    /// not.
    std::string Describe(const GeometryObjectRef& pObject) const
    {
        // A refused file yields its reason in place of corners. A table row thus fails with a
        // readable text rather than on a null object.
        if (!pObject)
            return failure;
        QStringList corners;
        for (const Geometry::Face& face : pObject->vecFaces) {
            for (const uint32_t v : face.nVertices) {
                const Point& p = pObject->vecVertices[v].ptPosition;
                // Loading mirrors x, and the minus takes that back. Rounding to whole numbers
                // hides the small error of a quarter turn written as 1.5708.
                corners << QString("%1 %2 %3").arg(qRound(-p.x)).arg(qRound(p.y)).arg(qRound(p.z));
            }
        }
        return corners.join(", ").toStdString();
    }

    void WritePicture(const QString& name, const QColor& top, const QColor& bottom) const
    {
        // One pixel wide and two high, so a texture coordinate that is upside down shows up as the
        // wrong colour.
        QImage picture(1, 2, QImage::Format_RGB32);
        picture.setPixelColor(0, 0, top);
        picture.setPixelColor(0, 1, bottom);
        ASSERT_TRUE(picture.save(folder.filePath(name)));
    }

    void ExpectSameInEveryFormat(const Fixtures::Surface& jaw)
    {
        // Binary STL serves as the measure for the others. Points and faces are compared exactly
        // and in order, so each reader has to join corners and number them in the same way.
        const Fixtures::Surface expected = GetSurface(*Read(L".stl", Encode(jaw, MeshFormat::BinaryStl)));
        // Makes sure that the measure itself has lost no face.
        ASSERT_EQ(expected.faces.size(), jaw.faces.size());
        for (const MeshFormat format : Fixtures::MeshFormats) {
            const GeometryObjectRef pObject = Read(GetExtension(format), Encode(jaw, format));
            ASSERT_TRUE(pObject) << failure;
            const Fixtures::Surface read = GetSurface(*pObject);
            EXPECT_TRUE(read.points == expected.points && read.faces == expected.faces)
                << static_cast<int>(format);
        }
    }

    QTemporaryDir folder;
    Studies::ImportSettings settings;
    std::string failure;
};

// A file and what Describe should make of it. The text is compared whole where the file is read,
// and as a part of the message where it is refused.
struct Case {
    const char* what;
    const wchar_t* extension;
    // A string object, since binary files contain zero bytes that would end a plain literal.
    std::string bytes;
    const char* expected;
};

} // namespace

TEST_F(ImportersTest, OneJawIsTheSameInEveryFormat)
{
    // Large enough to be read in several blocks.
    ExpectSameInEveryFormat(Fixtures::JawModel(50000, true));
    // The second round also moves and turns the surface, so no format may skip these settings.
    settings.offset = {1, 2, 3};
    settings.reverseWinding = true;
    ExpectSameInEveryFormat(Fixtures::OpenCone());
}

TEST_F(ImportersTest, APatientsJawIsTheSameInEveryFormat)
{
    const std::wstring path = Fixtures::FindSample("jaws/p26_jaw_upper_small.stl");
    if (path.empty())
        GTEST_SKIP() << "no sample scans here";
    ExpectSameInEveryFormat(Fixtures::ReadStl(path));
}

// The transforms can be followed by hand. In the nested one, (1, 0, 0) is scaled to (2, 0, 0),
// turned to (0, 2, 0) and moved to (10, 2, 0). About the centre (1, 0, 0), the point (0, 1, 0)
// lies at (-1, 1, 0), its y is tripled, and it ends at (0, 3, 0). In version 1 the matrix acts
// before the scale: z becomes 3 and then 6, while the shift by 9 ends with its separator.
TEST_F(ImportersTest, WhatIsClearIsRead)
{
    // What most files below describe: a single triangle with its corners in the order of the file.
    const char* plain = "0 0 0, 1 0 0, 0 1 0";
    // Relative indices count back from the points read so far, so the later "v 7 7 7" doesn't
    // matter, and the backslash in the comment must not swallow the next line. In the binary file
    // the body starts right after the header's line end, so the line feed is the first x, 10, and
    // FF is -1 as a signed byte. The strip 0 1 2 3 gives the triangles 0 1 2 and 2 1 3. After the
    // -1 a new one starts with 2 1 0, and the repeated 0 yields only triangles without area, which
    // are dropped.
    const Case cases[] = {
        {"relative indices, comments, a sign", L".obj",
         "v 5 5 5\n# v 9 9 9 \\\nv 0 0 0\nv +1 0 0 # x\nv 0 1e0 0\nf -3 -2 -1 # 1\nv 7 7 7\n", plain},
        {"joined lines", L".obj", "v 0 \\\r\n0 0\r\nv 1 0 0\r\ng a \\\r\nv\r\nv 0 1 0\r\nf 1 2\\\r\n3\r\n",
         plain},
        {"old line ends and a byte order mark", L".OBJ", "\xEF\xBB\xBFv 0 0 0\rv 1 0 0\rv 0 1 0\rf 1 2 3",
         plain},
        {"faces before their points, lines, lost normals", L".obj",
         "f 1/7/7 2//x 3/\nl 1 2\nf 1 2\n" + ObjPoints, plain},
        {"a corner in the void takes its face only", L".obj",
         ObjPoints + "v 3e38 0 0\nv nan 0 0\nv 1e999 0 0\nf 1 2 4\nf 1 2 5\nf 6 1 2\nf 1 2 3", plain},
        {"capitals, one line", L".stl",
         " SOLID\nFACET NORMAL 1.#QNAN 0 0 OUTER LOOP VERTEX 0 0 0 VERTEX 1 0 0 VERTEX 0 1 0 ENDLOOP "
         "ENDFACET ENDSOLID",
         plain},
        {"binary behind the word solid", L".stl",
         Encode(Triangle, MeshFormat::BinaryStl).replace(0, 5, "solid"), plain},
        {"more on a line than the header says", L".ply", TextPly + "\n3 0 1 2 7 7", plain},
        {"faces first, other elements and types", L".ply",
         "ply\nformat ascii 1.0\nelement face 1\nproperty int flags\nproperty list uint8 uint16 "
         "vertex_index\nelement edge 1\nproperty list char int vertex_indices\n"
         "element vertex 3\nproperty double z\nproperty short y\nproperty float32 x\nend_header\n9 3 0 1 "
         "2\n2 8 9\n0 0 0\n0 0 1\n0 1 0",
         plain},
        {"a binary body that begins with a line feed", L".ply",
         "ply\r\nformat binary_big_endian 1.0\r\nelement vertex 3\r\nproperty uchar x\r\nproperty char "
         "y\r\nproperty uchar z\r\n"
         "element face 1\r\nproperty list uchar uchar vertex_indices\r\nend_header\r\n\n\xFF\1\1\2\1\1\1\2" +
             std::string("\3\0\1\2", 4),
         "10 -1 1, 1 2 1, 1 1 2"},
        {"strips, one begun anew and one with a joint", L".ply",
         "ply\nformat ascii 1.0\nelement vertex 4\nproperty float x\nproperty float y\nproperty float z\n"
         "element tristrips 1\nproperty list int int vertex_indices\nend_header\n"
         "0 0 0\n1 0 0\n0 1 0\n1 1 0\n10 0 1 2 3 -1 2 1 0 0 1",
         "0 0 0, 1 0 0, 0 1 0, 0 1 0, 1 0 0, 1 1 0, 0 1 0, 1 0 0, 0 0 0"},
        {"the inner transform acts first", L".wrl",
         Vrml2 +
             "Transform { translation 10 0 0 children Transform { rotation 0 0 1 1.5708 scale 2 3 1 children "
             "[" +
             VrmlShape + "] } }",
         "10 0 0, 10 2 0, 7 0 0"},
        {"about a centre, scaled along turned axes", L".wrl",
         Vrml2 + "Transform { center 1 0 0 scale 3 1 1 scaleOrientation 0 0 1 1.5708 children " + VrmlShape +
             "}",
         "0 0 0, 1 0 0, 0 3 0"},
        {"a mirror leaves the outside outside", L".wrl",
         Vrml2 + "Transform { scale 1 1 -1 children " + VrmlShape + "}", "0 1 0, 1 0 0, 0 0 0"},
        {"clockwise faces", L".wrl", Vrml2 + std::string(VrmlShape).insert(33, " ccw FALSE "),
         "0 1 0, 1 0 0, 0 0 0"},
        {"used again, and not shown where it is defined", L".wrl",
         Vrml2 + "Switch { choice DEF a " + VrmlShape + "} Transform { translation 0 0 5 children USE a }",
         "0 0 5, 1 0 5, 0 1 5"},
        {"prototypes, routes, scripts, coarser levels", L".wrl",
         Vrml2 + "PROTO P [ field SFFloat x 1 ] { " + VrmlShape +
             " } ROUTE a.b TO c.d DEF s Script { field SFNode me USE s url \"} \\\" # {\" } # }\n"
             "LOD { level [" +
             VrmlShape + VrmlShape + "] }",
         plain},
        {"a separator keeps its changes to itself, a group doesn't", L".wrl",
         Vrml1 + "Separator { Separator { Translation { translation 9 9 9 } } Group { " + Vrml1Points +
             "Scale { scaleFactor 2 2 2 } }"
             "MatrixTransform { matrix 1 0 0 0 0 1 0 0 0 0 1 0 0 0 3 1 } Cone { parts ( SIDES | BOTTOM ) }" +
             Vrml1Face + "}",
         "0 0 6, 2 0 6, 0 2 6"},
        {"shape hints", L".wrl", Vrml1 + "ShapeHints { vertexOrdering CLOCKWISE }" + Vrml1Points + Vrml1Face,
         "0 1 0, 1 0 0, 0 0 0"},
    };
    for (const auto& [what, extension, bytes, expected] : cases)
        EXPECT_EQ(Describe(Read(extension, bytes)), expected) << what;
}

TEST_F(ImportersTest, WhatIsNotClearIsRefusedWithItsPlace)
{
    const std::string binary = Encode(Triangle, MeshFormat::LittleEndianPly);
    // Cut before "endsolid" the file holds only whole facets, so the missing end is the one sign
    // that it is incomplete.
    const std::string text = Encode(Triangle, MeshFormat::TextStl);
    // Each group uses the one before it twice, so n60 stands for 2 to the power of 60 triangles in
    // a file of a few kilobytes. The reader has to stop by count before it lays them out.
    std::string bomb = Vrml2 + "DEF n0 " + VrmlShape;
    for (int i = 0; i < 60; ++i)
        bomb += QString("DEF n%1 Group { children [USE n%2 USE n%2] }").arg(i + 1).arg(i).toStdString();
    // Twenty triangles make a binary STL of 84 + 20 * 50 = 1084 bytes. The row whose end was never
    // written fills the last 584 with zeros, so the size is right and only the content shows the
    // loss. The one cut to 100 bytes has 16 left for a triangle that needs 50, and the message
    // points to the count at byte 80. 4000000000 vertices fit in 32 bits without a sign but not
    // with one.
    const Case cases[] = {
        {"an index too large", L".obj", ObjPoints + "\r\nf 1 2 4", "Line 5: A face names a vertex"},
        {"the index 0", L".obj", ObjPoints + "f 0 1 2", "Line 4: A face names a vertex"},
        {"a decimal comma", L".obj", "v 0,5 1 1", "Line 1: A number"},
        {"points only", L".obj", ObjPoints, "no triangles"},
        {"empty", L".obj", "", "no triangles"},
        {"all in the void", L".obj", "v 3e38 0 0\nf 1 1 1", "usable coordinates"},
        {"a corner at 3e38", L".stl",
         Encode({{{3e38f, 0, 0}, {1, 0, 0}, {0, 1, 0}}, {{0, 1, 2}}}, MeshFormat::BinaryStl),
         "usable coordinates"},
        {"cut in a facet", L".stl", "solid\nfacet normal 0 0 0\nouter loop\nvertex 0 0 0\n",
         "Line 5: The file ends too early"},
        {"cut between two facets", L".stl", text.substr(0, text.find("endsolid")), "The file ends too early"},
        {"cut among its faces", L".obj", ObjPoints + "v 1 1 0\nf 1 2 3\nf 1", "The file ends too early"},
        {"its end never written", L".stl",
         Encode({Triangle.points, std::vector(20, Triangle.faces[0])}, MeshFormat::BinaryStl)
             .replace(500, 584, 584, '\0'),
         "The file ends too early"},
        {"a stray word", L".stl", "solid\nfacet normal 0 0 0\nvortex 0 0 0", "Line 3: This doesn't belong"},
        {"binary and cut", L".stl", Encode(Triangle, MeshFormat::BinaryStl).substr(0, 100), "Byte 80"},
        {"another format", L".ply", ObjPoints, "Line 1: The file is not of the format"},
        {"an unknown type", L".ply", "ply\nformat ascii 1.0\nelement vertex 1\nproperty long x\n",
         "Line 4: The header"},
        {"a count of billions", L".ply", "ply\nformat ascii 1.0\nelement vertex 4000000000\n",
         "Line 3: The header promises more"},
        {"a count beyond the body", L".ply", binary.substr(0, binary.size() - 20),
         "Line 3: The header promises more"},
        {"cut in the last face", L".ply", binary.substr(0, binary.size() - 1),
         "Byte 214: The file ends too early"},
        {"a negative index", L".ply", TextPly + "3 0 1 -1", "Line 13: A face names a vertex"},
        {"a short line", L".ply", TextPly + "3 0 1\n2", "Line 13: A number"},
        {"no header", L".wrl", VrmlShape, "Line 1: The file is not of the format"},
        {"only other files", L".wrl", Vrml2 + "Inline { url [ \"jaw.wrl\" ] }", "jaw.wrl: The model"},
        {"only other files in version 1", L".wrl", Vrml1 + "WWWInline { name \"jaw.wrl\" }",
         "jaw.wrl: The model"},
        {"only bodies", L".wrl", Vrml2 + "Shape { geometry Box { size 1 1 1 } }", "only meshes are read"},
        {"cut", L".wrl", Vrml2 + "\n" + VrmlShape.substr(0, VrmlShape.size() - 1),
         "Line 3: The file ends too early"},
        {"faces without points", L".wrl", Vrml1 + "\n" + Vrml1Face, "Line 3: A face names a vertex"},
        {"nested without end", L".wrl",
         Vrml2 + QByteArray("Group { children ").repeated(100000).toStdString(), "nested too deeply"},
        {"doubled sixty times", L".wrl", bomb, "too many triangles"},
    };
    // A file that is read by mistake gives corners instead of a message, so it fails here as well.
    for (const auto& [what, extension, bytes, expected] : cases)
        EXPECT_THAT(Describe(Read(extension, bytes)), HasSubstr(expected)) << what;
}

TEST_F(ImportersTest, WhatIsLeftOutBesideAMeshIsTold)
{
    std::wstring remark;
    settings.pRemark = &remark;
    EXPECT_TRUE(Read(L".wrl", Vrml2 + VrmlShape));
    // A file that was read completely leaves the remark empty. Only the extrusion beside the mesh
    // is worth telling, and the mesh is still loaded.
    EXPECT_EQ(remark, L"");
    EXPECT_TRUE(Read(L".wrl", Vrml2 + VrmlShape + "Shape { geometry Extrusion { } }"));
    EXPECT_THAT(remark, HasSubstr(L"extrusions"));
}

TEST_F(ImportersTest, ASizeThatNoJawHasIsTold)
{
    Geometry::Geometry document(nullptr);
    std::wstring remark;
    settings.pRemark = &remark;
    const std::pair<const char*, const wchar_t*> cases[] = {
        {"0.06", L"This model is 0.06 mm long"}, {"60", L""}, {"60000", L"This model is 60,000 mm long"}};
    for (const auto& [length, expected] : cases) {
        // One string serves all rows, so what the last one told has to go first.
        remark.clear();
        const std::string l = length;
        const std::string jaw = "v 0 0 0\nv " + l + " 0 0\nv 0 " + l + " 0\nf 1 2 3";
        ASSERT_TRUE(document.LoadMaxilla(Write(L"jaw.obj", jaw), settings, nullptr));
        EXPECT_EQ(remark.substr(0, std::wcslen(expected)), expected) << length;
    }
}

TEST_F(ImportersTest, TeethThatWereScannedTwiceInOtherPlacesAreTold)
{
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth(6000).upper;
    Geometry::Geometry document(nullptr);
    std::wstring remark;
    settings.pRemark = &remark;
    // Copies that lie 0.05 apart pass for the same surface, while 0.3 in either direction has to
    // be told. The limit is somewhere in between.
    for (const auto& [fUp, bTold] : {std::pair(0.05f, false), {-0.3f, true}, {0.3f, true}}) {
        Fixtures::Surface second = jaw.surface;
        for (Point& p : second.points)
            p.z += fUp;
        remark.clear();
        // Both copies go into one file, as a jaw whose teeth appear twice.
        const std::string bytes = Encode(Join(jaw.surface, second), Fixtures::MeshFormat::BinaryStl);
        ASSERT_TRUE(document.LoadMaxilla(Write(L"jaw.stl", bytes), settings, nullptr));
        EXPECT_EQ(remark.starts_with(L"Teeth in this file were scanned twice"), bTold) << fUp;
    }
}

TEST_F(ImportersTest, APolygonWithABayIsNotCoveredOver)
{
    // A U whose first corner doesn't see the other arm.
    const GeometryObjectRef pObject = Read(
        L".obj", "v 0 3 0\nv 0 0 0\nv 3 0 0\nv 3 3 0\nv 2 3 0\nv 2 1 0\nv 1 1 0\nv 1 3 0\nf 1 2 3 4 5 6 7 8");
    ASSERT_TRUE(pObject);
    // The outline is 3 by 3 and the bay 1 by 2, so 9 - 2 = 7 remains. Triangles laid across the
    // bay or over one another would give more.
    EXPECT_NEAR(Fixtures::Examine(GetSurface(*pObject)).fArea, 7, 1e-5);
    // In the file the corners run counter-clockwise, seen from above. Their order is kept while x
    // is mirrored, which turns the normal to -z.
    for (const Geometry::Face& face : pObject->vecFaces)
        EXPECT_EQ(face.vNormal, Point(0, 0, -1)) << "all look into the solid";
}

TEST_F(ImportersTest, ColoursAndNormalsAreTaken)
{
    // The OBJ file names this library in small letters, so it has to be found regardless of case.
    // The wanted material comes second, so taking the first one would give blue.
    Write(L"My Colours.MTL", "newmtl other\nKd 0 0 1\nnewmtl red\nKd 1 0 0\n");
    // Every file gives its first corner red and the normal (0.6, 0, 0.8), each in its own way. One
    // states it as (3, 0, 4), which has to be brought to length 1. Another states (0, 0.6, 0.8)
    // and turns it by a quarter together with its shape.
    const Case cases[] = {
        {"of a material", L".obj",
         "mtllib my colours.mtl\n" + ObjPoints + "vn 0.6 0 0.8\nusemtl red\nf 1//1 2//1 3//1", ""},
        {"of a point", L".obj", "v 0 0 0 255 0 0\nv 1 0 0\nv 0 1 0\nvn 3 0 4\nf 1//-1 2 3", ""},
        {"of a face", L".ply",
         "ply\nformat ascii 1.0\n" + PlyPoints + "property float nx\nproperty float ny\nproperty float nz\n" +
             PlyFace +
             "property uchar red\nproperty uchar green\nproperty uchar blue\nend_header\n0 0 0 .6 0 .8\n1 0 "
             "0 0 0 1\n0 1 0 0 0 1\n3 0 1 2 255 0 0",
         ""},
        {"by indices, the normal turned with its shape", L".wrl",
         Vrml2 + "Transform { rotation 0 0 1 -1.570796 children " +
             std::string(VrmlShape).insert(33, " color Color { color [0 0 1, 1 0 0] } colorIndex [1 0 0] "
                                               "normal Normal { vector 0 .6 .8 } normalPerVertex FALSE ") +
             "}",
         ""},
        {"by bindings", L".wrl",
         Vrml1 +
             "Material { diffuseColor [0 0 1, 1 0 0] } MaterialBinding { value PER_FACE_INDEXED } Normal { "
             "vector .6 0 .8 }" +
             Vrml1Points + "IndexedFaceSet { coordIndex [0 1 2] materialIndex 1 }",
         ""},
    };
    for (const Case& file : cases) {
        const GeometryObjectRef pObject = Read(file.extension, file.bytes);
        ASSERT_TRUE(pObject) << file.what << failure;
        EXPECT_EQ(pObject->vecVertices[0].colour, Colour(1, 0, 0, 1)) << file.what;
        // Mirroring makes the normal (-0.6, 0, 0.8). It is then turned to look into the solid like
        // the faces, which gives (0.6, 0, -0.8).
        EXPECT_TRUE(pObject->vecVertices[0].vNormal.IsNear({0.6f, 0, -0.8f}, 1e-4)) << file.what;
    }
    // Treated the same way, this normal would end as (0, 0, 1), against the (0, 0, -1) of its
    // face. The face decides.
    EXPECT_EQ(Read(L".obj", ObjPoints + "vn 0 0 -1\nf 1//1 2//1 3//1")->vecVertices[0].vNormal,
              Point(0, 0, -1))
        << "one that contradicts its face would leave it dark";
}

TEST_F(ImportersTest, PicturesAreLookedForBesideTheFileOnly)
{
    WritePicture("skin.png", Qt::green, Qt::red);
    // Two corners use the texture coordinate (0, 0) and the third (0, 1), so both pixels of the
    // picture are needed.
    const std::string obj = "mtllib ../m.mtl\nusemtl a\n" + ObjPoints + "vt 0 0\nvt 0 1\nf 1/1 2/1 3/2";
    const std::string absolute = folder.filePath("skin.png").toStdString();
    QDir(folder.path()).mkdir("other");
    // Both names lead to a picture that exists, one through the parent folder and one by its full
    // path, so an empty texture shows that they weren't followed. The library is written to both
    // folders, so the result doesn't hang on which copy is read.
    for (const std::string& name : {std::string("../skin.png"), absolute}) {
        Write(L"m.mtl", "newmtl a\nmap_Kd " + name);
        Write(L"other/m.mtl", "newmtl a\nmap_Kd " + name);
        EXPECT_TRUE(Open(Write(L"other/model.obj", obj))->imgTexture.isNull()) << name;
    }
    // The options before the name are passed over, and of the path only the last part counts. It
    // is matched regardless of case with the picture beside the file.
    Write(L"m.mtl", "newmtl a\nmap_Kd -s 1 1 1 C:\\Scans\\Skin.PNG");
    const GeometryObjectRef pObject = Read(L".obj", obj);
    ASSERT_EQ(pObject->vecTexCoords.size(), 1u);
    // v is counted from the other end: (0, 0) becomes (0, 1), the red bottom pixel, and (0, 1)
    // becomes (0, 0), the green top one.
    EXPECT_THAT(pObject->vecTexCoords[0].uv, testing::ElementsAre(0, 1, 0, 1, 0, 0));
    EXPECT_EQ(pObject->vecVertices[0].colour, Colour(1, 0, 0, 1));
    EXPECT_EQ(pObject->vecVertices[2].colour, Colour(0, 1, 0, 1));

    Geometry::Geometry document(nullptr);
    // The same file loaded as a jaw gives up its colour and its texture coordinates.
    ASSERT_TRUE(document.LoadMaxilla(Write(L"jaw.obj", obj), {}, nullptr));
    EXPECT_EQ(document.vObjects[0]->parameters.colour, Colour()) << "a jaw is ivory";
    EXPECT_TRUE(document.vObjects[0]->vecTexCoords.empty());
    History::HistoryStack::Instance()->Clear();
}

TEST_F(ImportersTest, FilesOfOtherPrograms)
{
    // The samples needn't be present. One known file stands for the whole folder, and without it
    // the test is skipped.
    if (Fixtures::FindSample("mesh/README.md").empty())
        GTEST_SKIP() << "no sample meshes here";
    const std::pair<const char*, uint32_t> counts[] = {
        {"obj/cube_usemtl/cube_usemtl.obj", 12},  {"obj/fuze/fuze.obj", 1000},
        {"obj/line_continuation.obj", 944},       {"obj/missing_mtl.obj", 12},
        {"obj/negative_indices.obj", 12},         {"obj/polygons.obj", 1252},
        {"obj/spider/spider.obj", 1368},          {"obj/utf16be.obj", 12},
        {"ply/ascii_header_lies.ply", 1000},      {"ply/binary_le_crlf_header.ply", 12},
        {"ply/binary_le_nonmanifold.ply", 43368}, {"stl/ascii_spider_degenerate.stl", 1368},
        {"stl/ascii_two_solids.stl", 32},         {"stl/binary_holes.stl", 1146},
        {"stl/binary_nonmanifold.stl", 2000},     {"stl/binary_solid_header.stl", 1252},
        {"wrl/v2_motion_capture.wrl", 2000},      {"wrl/v2_wuson.wrl", 3732}};
    const auto open = [&](const std::string& name) { return Open(Fixtures::FindSample("mesh/" + name)); };
    for (const auto& [name, nFaces] : counts) {
        const GeometryObjectRef pObject = open(name);
        // A refused file counts as 0 faces, so the row fails with the reason in its message, and
        // the other files are still tried.
        EXPECT_EQ(pObject ? pObject->GetFaceCount() : 0, nFaces) << name << ' ' << failure;
    }
    EXPECT_FALSE(open("obj/fuze/fuze.obj")->imgTexture.isNull());
    EXPECT_THAT(Describe(open("obj/bad_indices.obj")), HasSubstr("Line 23: A face names a vertex"));
    EXPECT_THAT(Describe(open("ply/binary_le_points_only.ply")), HasSubstr("no triangles"));
    EXPECT_THAT(Describe(open("stl/ascii_no_facets.stl")), HasSubstr("no triangles"));
}
