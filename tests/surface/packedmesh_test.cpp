/*
 * Packs a mesh as what differs from another one, and checks that it comes back unchanged and takes
 * no more room than its kind of change deserves. Each case alters a fresh copy of the same scan
 * and packs it against the unaltered scan, pModel. Then the two change places. GetBits makes plain
 * lists of numbers of the meshes, both for comparing them and for the limit of their size.
 */
#include "kiru/surface/packedmesh.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <bit>
#include <functional>
#include <random>

namespace Kiru::Geometry
{
namespace
{

/// Every bit that one can see; -0 isn't 0.
std::vector<uint32_t> GetBits(const WholeMesh& mesh)
{
    // Floats are stored as their bits, since NaN is unequal even to itself and would fail a
    // comparison after coming back intact.
    std::vector<uint32_t> bits;
    const auto add = [&bits](std::initializer_list<float> numbers) {
        for (const float f : numbers)
            bits.push_back(std::bit_cast<uint32_t>(f));
    };
    for (const Vertex& v : mesh.vertices) {
        for (const auto& p : {v.ptPosition, Math::Point() + v.vDrawOffset, Math::Point() + v.vNormal})
            add({p.x, p.y, p.z});
        add({v.colour.r, v.colour.g, v.colour.b, v.colour.a});
    }
    for (const Face& face : mesh.faces) {
        bits.insert(bits.end(), face.nVertices.begin(), face.nVertices.end());
        add({face.vNormal.x, face.vNormal.y, face.vNormal.z});
        bits.insert(bits.end(), {face.nSpare, face.nFlags, face.nRegion, face.nSmooth});
    }
    for (const FaceTexCoords& corners : mesh.texCoords) {
        for (const float f : corners.uv)
            add({f});
    }
    return bits;
}

WholeMesh GetMesh(const GeometryObject& object)
{
    return {{object.vecVertices, object.vecFaces}, object.vecTexCoords};
}

/// A patch of the scan goes, and the numbers of what is left move up.
GeometryObjectRef CutPatch(const GeometryObject& scan)
{
    std::vector<bool> cut(scan.GetFaceCount());
    const Math::Point centre = scan.vecVertices[scan.GetVertexCount() / 3].ptPosition;
    // Only the first corner of a face is measured, so the edge of the patch follows the triangles
    // instead of a circle.
    for (size_t f = 0; f < cut.size(); ++f)
        cut[f] = scan.vecVertices[scan.vecFaces[f].nVertices[0]].ptPosition.Distance(centre) < 5;
    return scan.CreateObjectFromFaceMask(cut, false);
}

TEST(PackedMesh, ComesBackBitForBit)
{
    const GeometryObjectRef pScan = MakeObject(Fixtures::JawScan(20'000, true));
    const auto pModel = std::make_shared<const WholeMesh>(GetMesh(*pScan));
    // The generator starts from the same seed at each call, so a failure can be repeated.
    const auto shuffle = [](auto& records) { std::ranges::shuffle(records, std::mt19937(1)); };
    struct Case {
        const char* name;
        std::function<void(GeometryObject&)> change;
        /// Of the size of the mesh.
        double fMost;
    };
    for (const auto& [name, change, fMost] : std::initializer_list<Case>{
             {"the same", [](GeometryObject&) {}, 0.001},
             {"a cut", [](GeometryObject& o) { o.CopyGeometry(CutPatch(o), 0); }, 0.02},
             {"a smooth cut",
              [](GeometryObject& o) {
                  o.CopyGeometry(CutPatch(o), 0);
                  o.SmoothBorder();
              },
              0.15},
             {"a mark on half of it",
              [](GeometryObject& o) {
                  for (uint32_t f = 0; f < o.GetFaceCount() / 2; ++f)
                      o.vecFaces[f].nFlags |= FaceSelected;
              },
              0.001},
             {"moved",
              [](GeometryObject& o) {
                  Math::Matrix way;
                  way.Translate(1, 0, 0);
                  o.TransformMesh(way);
              },
              0.001},
             {"turned inside out", [](GeometryObject& o) { o.FlipFaces(); }, 0.001},
             {"faces in another order", [&](GeometryObject& o) { shuffle(o.vecFaces); }, 1},
             {"two vertices at each place",
              [](GeometryObject& o) {
                  // Afterwards no face shares its second corner with another, and there are as
                  // many new vertices as faces. The vertex has to be appended first, as its number
                  // is the new count less one.
                  for (Face& face : o.vecFaces) {
                      o.vecVertices.push_back(o.vecVertices[face.nVertices[1]]);
                      face.nVertices[1] = o.GetVertexCount() - 1;
                  }
              },
              1},
             {"a picture on it",
              [](GeometryObject& o) {
                  o.vecTexCoords.resize(o.GetFaceCount());
                  o.vecTexCoords[7].uv[5] = 0.5f;
              },
              1},
             {"-0, and no number at all",
              [](GeometryObject& o) {
                  // NaN must come back as NaN. The two vertices after this one differ only in the
                  // sign of a zero, so a search for equal vertices that compares floats would take
                  // one for the other.
                  o.vecVertices[5].ptPosition = {-0.0f, NAN, 0};
                  o.vecVertices[6].ptPosition = {0.0f, 0, 0};
                  o.vecVertices[7].ptPosition = {-0.0f, 0, 0};
              },
              0.01},
             {"nothing left", [](GeometryObject& o) { o.vecFaces.clear(), o.vecVertices.clear(); }, 1}}) {
        SCOPED_TRACE(name);
        // The scan is built again because the change is made in place, and pScan is still needed
        // unaltered for the last check.
        const GeometryObjectRef pChanged = MakeObject(Fixtures::JawScan(20'000, true));
        change(*pChanged);
        const std::vector<uint32_t> before = GetBits(GetMesh(*pChanged));
        const PackedMesh packed(GetMesh(*pChanged), pModel);
        EXPECT_TRUE(GetBits(packed.Unpack()) == before);
        // Four bytes for each number, times the share that the case allows, and 100 bytes to
        // spare. For 330,000 numbers and a limit of 0.001 that is 1,320 + 100 = 1,420 bytes.
        EXPECT_LE(static_cast<double>(packed.GetSize()),
                  100 + 4.0 * fMost * static_cast<double>(before.size()));
        // The other way round, as redo needs it.
        const auto pOther = std::make_shared<const WholeMesh>(GetMesh(*pChanged));
        // After "nothing left" the mesh to pack against is empty, and the whole scan has to come
        // back even so.
        EXPECT_TRUE(GetBits(PackedMesh(GetMesh(*pScan), pOther).Unpack()) == GetBits(*pModel));
    }
}

} // namespace
} // namespace Kiru::Geometry
