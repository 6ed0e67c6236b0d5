/*
 * Resolves the places where a closed mesh runs through itself, by uniting it with itself and
 * mending what is left. Faces marked beforehand through nSpare are handed to the union as spared,
 * the others count as walls. Sides that have swapped are parted first, then spikes are cut off and
 * their gaps filled in a few rounds, and at last the result of the union is taken over. All this
 * happens on a copy, so the caller's mesh changes only on success.
 */
#include "kiru/surface/repair/unfoldsolid.h"

#include "kiru/mesh/boolean/selfcrossings.h"
#include "kiru/mesh/boolean/selfunion.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/partsides.h"

#include <algorithm>
#include <iterator>
#include <span>

namespace Kiru::Geometry
{

namespace
{

/// The places, corners and marks alone.
struct FlatMesh {
    FlatMesh(std::span<const Vertex> vertices, std::span<const Face> faces)
        : points(vertices.size()), corners(faces.size()), spared(faces.size())
    {
        std::ranges::transform(vertices, points.begin(), &Vertex::ptPosition);
        std::ranges::transform(faces, corners.begin(), &Face::nVertices);
        std::ranges::transform(faces, spared.begin(), [](const Face& face) { return face.nSpare != 0; });
    }
    operator Mesh::BooleanOperand() const { return {points, corners}; }

    std::vector<Math::Point> points;
    std::vector<std::array<uint32_t, 3>> corners;
    std::vector<uint8_t> spared;
};

/// What fills the gap of one spike can be another's way.
constexpr int MostRounds = 3;

struct Solid {
    std::vector<Vertex> vertices;
    std::vector<Face> faces;
    std::vector<FaceTexCoords> texCoords;
};

/// With the faces of walls that have a corner of theirs, but for those that are larger than any spike: where
/// the side of a base was, the filling would leave a dent.
void CutOffSpikes(Solid& solid, std::span<const uint32_t> spikes)
{
    const auto getArea = [&](const Face& face) { return GetOutwards(solid.vertices, face).Length(); };
    std::vector<uint8_t> touched(solid.vertices.size()), removed(solid.faces.size());
    double fLargest = 0;
    for (const uint32_t f : spikes) {
        removed[f] = true;
        fLargest = std::max(fLargest, getArea(solid.faces[f]));
        for (const uint32_t v : solid.faces[f].nVertices)
            touched[v] = true;
    }
    size_t nKept = 0;
    for (size_t f = 0; f < solid.faces.size(); ++f) {
        const Face& face = solid.faces[f];
        // Only unmarked faces go for touching a spike; a marked one goes only if it is listed
        // itself. With a largest spike of area 2, a wall face of 1.5 beside it is removed and one
        // of 3 stays.
        const bool bBeside = face.nSpare == 0 &&
                             std::ranges::any_of(face.nVertices, [&](uint32_t v) { return touched[v] != 0; });
        if (removed[f] || (bBeside && getArea(face) <= fLargest))
            continue;
        // Moving faces down in place is sound because nKept never passes f. The texture
        // coordinates must move in step, as they are matched to faces by index alone.
        solid.faces[nKept] = solid.faces[f];
        if (!solid.texCoords.empty())
            solid.texCoords[nKept] = solid.texCoords[f];
        ++nKept;
    }
    solid.faces.resize(nKept);
    if (!solid.texCoords.empty())
        solid.texCoords.resize(nKept);
}

void TakeOver(const Mesh::SelfUnion& united, Solid& solid)
{
    // Kept faces hold on to their old corner numbers, so the points of the union have to begin
    // with the vertices of this solid, in the same order.
    solid.vertices.resize(united.points.size());
    for (size_t v = 0; v < united.points.size(); ++v)
        solid.vertices[v].ptPosition = united.points[v];
    std::vector<Face> faces;
    std::vector<FaceTexCoords> texCoords;
    const auto add = [&](size_t f) {
        faces.push_back(solid.faces[f]);
        if (!solid.texCoords.empty())
            texCoords.push_back(solid.texCoords[f]);
    };
    for (size_t f = 0; f < solid.faces.size(); ++f) {
        if (united.kept[f])
            add(f);
    }
    for (const Mesh::Boolean::ResultFace& face : united.faces) {
        // The parent is an index into the old faces, which is why those are replaced only after
        // this loop. A new face inherits the mark and texture coordinates of its parent and then
        // gets its own corners.
        add(face.nParent);
        faces.back().nVertices = face.corners;
    }
    solid.faces = std::move(faces);
    solid.texCoords = std::move(texCoords);
    RemoveUnusedVertices(solid.vertices, solid.faces);
}

} // namespace

// Has to run on the faces of the scan alone and before UnfoldSolid, which tells them from walls by
// this mark.
void MarkScan(std::span<Face> faces)
{
    for (Face& face : faces)
        face.nSpare = 1;
}

std::vector<uint32_t> FindFolds(const std::vector<Vertex>& vertices, const std::vector<Face>& faces)
{
    const FlatMesh mesh(vertices, faces);
    return Mesh::FindSelfCrossings(mesh, Mesh::FaceBoxes(mesh));
}

bool UnfoldSolid(std::vector<Vertex>& vertices, std::vector<Face>& faces,
                 std::vector<FaceTexCoords>* pTexCoords)
{
    Mesh::SelfUnion united;
    const auto unite = [&united](const std::vector<Vertex>& ofVertices, const std::vector<Face>& ofFaces) {
        united = {};
        const FlatMesh mesh(ofVertices, ofFaces);
        return Mesh::ComputeSelfUnion(mesh, mesh.spared, united);
    };
    if (!unite(vertices, faces))
        return false;
    Solid solid{vertices, faces, pTexCoords ? *pTexCoords : std::vector<FaceTexCoords>()};
    if (!united.swapped.empty()) {
        // The next union overwrites united, so the earlier one is set aside. If the parted solid
        // can't be united, it comes back, and united again describes the solid it was computed
        // from.
        Mesh::SelfUnion before = std::move(united);
        Solid parted = solid;
        for (const std::vector<uint32_t>& place : before.swapped)
            PartSides(parted.vertices, parted.faces, place);
        if (unite(parted.vertices, parted.faces))
            solid = std::move(parted);
        else
            united = std::move(before);
    }
    for (int round = 0; round < MostRounds && !united.spikes.empty(); ++round) {
        Solid without = solid;
        CutOffSpikes(without, united.spikes);
        // On leaving here, solid and united are still those of the round before and belong
        // together, which TakeOver relies on.
        if (MendSolid(without.vertices, without.faces, true, &without.texCoords) == SolidState::Broken)
            break;
        unite(without.vertices, without.faces);
        solid = std::move(without);
    }
    if (!united.kept.empty())
        TakeOver(united, solid);
    // The caller's vectors haven't been touched yet, so a failure here leaves them as they were
    // given.
    if (MendSolid(solid.vertices, solid.faces, true, &solid.texCoords) == SolidState::Broken)
        return false;
    vertices = std::move(solid.vertices);
    faces = std::move(solid.faces);
    if (pTexCoords)
        *pTexCoords = std::move(solid.texCoords);
    return true;
}

} // namespace Kiru::Geometry
