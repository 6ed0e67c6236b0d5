/*
 * Loads one mesh in the format that the input picks and checks that it ends in objects or in a
 * reason. The seeds are a box in each of the fixtures' formats and handwritten texts for what a
 * box has no need of. TryInput writes model, materials and picture into one folder, under the
 * names by which the seeds refer to them.
 */
#include "kiru/geometry/files/importsettings.h"
#include "kiru/history/historystack.h"
#include "tests/fuzz/usedcase.h"
#include "tests/support/fixtures/meshformats.h"

#include <QImage>

// The first byte of an input chooses the format. What follows "@@" is a library of materials.
namespace Kiru::Fuzzing
{

std::vector<std::string> MakeSeeds()
{
    using Fixtures::MeshFormat;
    std::vector<std::string> seeds;
    // TryInput uses this byte as an index into MeshFormats, so a seed gets its own format only
    // while each entry stands at the index equal to its value.
    const auto add = [&](MeshFormat format, const std::string& bytes) {
        seeds.push_back(static_cast<char>(format) + bytes);
    };
    for (const MeshFormat format : Fixtures::MeshFormats)
        add(format, Encode(Fixtures::Box({0, 0, 0}, {1, 2, 3}), format));
    // With five vertices, -3 counts back to 5 - 3 + 1 = 3. The face 1 2 3 4 5 has a dent at its
    // last corner, (1, 1), so a plain fan from the first corner would leave its outline.
    add(MeshFormat::Obj,
        "mtllib m.mtl\nv 0 3 0 1 0 0\nv 0 0 0\nv 3 0 0\nv 3 3 0\nv 1 1 0\nvt 0.5 1\nvn 0 0 1\nusemtl a\n"
        "f 1/1/1 2//1 \\\n -3/1 4 5\n@@newmtl a\nKd 1 0 0\nmap_Kd -s 1 1 1 p.png\n");
    add(MeshFormat::TextPly, "ply\nformat ascii 1.0\ncomment TextureFile p.png\nelement vertex 3\nproperty "
                             "float x\nproperty double y\n"
                             "property short z\nproperty float nx\nproperty float ny\nproperty float "
                             "nz\nproperty float s\nproperty float t\nelement face 1\n"
                             "property list uchar int vertex_indices\nproperty list uchar float "
                             "texcoord\nproperty uchar red\nproperty uchar green\n"
                             "property uchar blue\nend_header\n0 0 0 0 0 1 0 0\n1 0 0 0 0 1 1 0\n0 1 0 0 0 1 "
                             "0 1\n3 0 1 2 6 0 0 1 0 0 1 9 9 9\n");
    add(MeshFormat::Vrml2, "#VRML V2.0 utf8\nPROTO P [] {} ROUTE a TO b Transform { translation 1 2 3 "
                           "rotation 0 1 0 2 scale 1 -1 2 center 1 1 1 "
                           "scaleOrientation 1 0 0 1 children [ DEF s Shape { appearance Appearance { "
                           "material Material { diffuseColor 1 0 0 } texture ImageTexture "
                           "{ url \"p.png\" } } geometry IndexedFaceSet { ccw FALSE coord Coordinate { point "
                           "[0 0 0, 1 0 0, 0 1 0] } coordIndex [0 1 2 -1] "
                           "normal Normal { vector 0 0 1 } normalPerVertex FALSE normalIndex 0 color Color { "
                           "color 1 1 0 } colorIndex [0 0 0] texCoord "
                           "TextureCoordinate { point [0 0, 1 1] } texCoordIndex [0 1 0] } } Switch { "
                           "whichChoice 0 choice LOD { level USE s } } ] }");
    // whichChild -3 stands for all children. The scale ends with its TransformSeparator, so of the
    // two transforms only the matrix, a shift by 3 along z, reaches the faces.
    add(MeshFormat::Vrml1, "#VRML V1.0 ascii\nSeparator { ShapeHints { vertexOrdering CLOCKWISE } "
                           "TransformSeparator { Scale { scaleFactor 1 2 3 } } "
                           "MatrixTransform { matrix 1 0 0 0 0 1 0 0 0 0 1 0 0 0 3 1 } Material { "
                           "diffuseColor 1 0 0 } MaterialBinding { value PER_FACE } Normal { vector "
                           "0 0 1 } NormalBinding { value OVERALL } Texture2 { filename p.png } "
                           "TextureCoordinate2 { point 0 1 } Coordinate3 { point [0 0 0, 1 0 0, "
                           "0 1 0] } Switch { whichChild -3 IndexedFaceSet { coordIndex [0 1 2] "
                           "materialIndex 0 textureCoordIndex [0 0 0] } } }");
    return seeds;
}

void TryInput(std::string_view input)
{
    [[maybe_unused]] static const bool bPicture = [] {
        QImage picture(3, 2, QImage::Format_RGB32);
        picture.fill(Qt::red);
        return picture.save(QString::fromStdWString(GetPath(L"p.png")));
    }();
    if (input.empty())
        return;
    const auto format =
        Fixtures::MeshFormats[static_cast<uint8_t>(input[0]) % std::size(Fixtures::MeshFormats)];
    // For "Xab@@cd" this is 3, so the model is "ab" and the library "cd". Without the mark it is
    // the whole size, and an empty library replaces the one of the input before.
    const size_t nMaterials = std::min(input.find("@@", 1), input.size());
    WriteInput(L"m.mtl", input.substr(std::min(nMaterials + 2, input.size())));
    const std::wstring path = WriteInput(L"model" + GetExtension(format), input.substr(1, nMaterials - 1));

    Geometry::Geometry document(nullptr);
    std::wstring reason;
    Studies::ImportSettings settings;
    settings.pFailure = &reason;
    const bool bLoaded = document.LoadMaxilla(path, settings, nullptr);
    // Success means no reason and at least one object, a refusal a reason and no objects.
    Require(bLoaded == reason.empty() && bLoaded != document.vObjects.empty(), "there is a jaw or a reason");
    Use(document);
    History::HistoryStack::Instance()->Clear();
}

} // namespace Kiru::Fuzzing
