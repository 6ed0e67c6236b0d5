#include "kiru/surface/addform.h"

#include "kiru/math/boundingbox.h"
#include "kiru/mesh/shaping/intraoralextrude.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// The faces at the border of a scan. All others became a fan around one point, so that only this border is
/// open.
struct BorderPatch {
    BorderPatch(std::span<const Vertex> vertices, std::span<const Face> faces)
    {
        std::vector<uint8_t> onBorder(vertices.size());
        EdgeTable(faces, static_cast<uint32_t>(vertices.size()))
            .VisitEdges([&](uint32_t low, uint32_t high, std::span<const FaceSide> sides) {
                if (sides.size() == 1)
                    onBorder[low] = onBorder[high] = true;
            });
        std::vector<int> ownNumbers(vertices.size(), -1);
        for (const Face& face : faces) {
            const auto& corners = face.nVertices;
            if (std::ranges::none_of(corners, [&](uint32_t v) { return onBorder[v] != 0; }))
                continue;
            for (const uint32_t v : corners) {
                if (ownNumbers[v] >= 0)
                    continue;
                ownNumbers[v] = mesh.AddVertex(vertices[v].ptPosition);
                if (ownNumbers[v] == static_cast<int>(numbers.size()))
                    numbers.push_back(v);
            }
            mesh.AddFace(ownNumbers[corners[0]], ownNumbers[corners[1]], ownNumbers[corners[2]], false);
        }

        Math::BoundingBox box;
        box.Set(vertices.front().ptPosition);
        for (const Vertex& vertex : vertices)
            box.Extend(vertex.ptPosition);
        // The size of the whole scan counts.
        mesh.AddVertex(box.ptMin);
        mesh.AddVertex(box.ptMax);
        const int middle = mesh.AddVertex(box.GetCenter());
        for (const Mesh::BorderEdge& edge : mesh.GetBorderEdges()) {
            if (!onBorder[numbers[edge.nFrom]])
                mesh.AddFace(edge.nTo, edge.nFrom, middle, false);
        }
    }

    Mesh::Mesh mesh;
    /// Of its vertices, in the scan.
    std::vector<uint32_t> numbers;
};

} // namespace

bool AddForm(std::vector<Vertex>& vertices, std::vector<Face>& faces, bool bUpper,
             std::span<const Math::Point, 3> points)
{
    constexpr int Steps = 20;
    constexpr int SmoothingPasses = 25;
    // In millimetres, behind the border of the scan.
    constexpr float Height = 15;
    if (faces.empty())
        return false;
    RemoveUnusedVertices(vertices, faces);
    BorderPatch patch(vertices, faces);
    Mesh::Mesh& mesh = patch.mesh;
    const int nVertices = mesh.GetVertexCount(), nFaces = mesh.GetFaceCount();
    if (!Mesh::IntraoralExtrude(mesh, bUpper, points[1], points[0], points[2], Steps, true, Height, true,
                                true, SmoothingPasses))
        return false;

    vertices.reserve(vertices.size() + mesh.GetVertexCount());
    faces.reserve(faces.size() + mesh.GetFaceCount());
    for (Face& face : faces) {
        face.nSmooth = 1;
        face.nFlags |= FaceInVertexNormals;
    }
    patch.numbers.resize(mesh.GetVertexCount());
    for (int v = nVertices; v < mesh.GetVertexCount(); ++v) {
        if (!mesh.IsVertexValid(v))
            continue;
        patch.numbers[v] = static_cast<uint32_t>(vertices.size());
        vertices.emplace_back(mesh.GetVertexPosition(v)).colour = mesh.GetVertex(v).colour;
    }
    for (int f = nFaces; f < mesh.GetFaceCount(); ++f) {
        if (!mesh.IsFaceValid(f))
            continue;
        Face& face = faces.emplace_back();
        std::ranges::transform(mesh.GetFace(f).nVertices, face.nVertices.begin(),
                               [&](int v) { return patch.numbers[v]; });
        const bool bFlat = mesh.GetFace(f).bSurface;
        face.nSmooth = !bFlat;
        face.nFlags = (bFlat ? 0 : FaceInVertexNormals) | (mesh.GetFace(f).bSelected ? FaceSelected : 0);
    }
    return true;
}

} // namespace Kiru::Geometry
