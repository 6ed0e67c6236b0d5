#include "kiru/surface/addform.h"

#include "kiru/mesh/shaping/intraoralextrude.h"
#include "kiru/surface/borderpatch.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshbox.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/opposingjaw.h"
#include "kiru/utils/reservefresh.h"

#include <algorithm>
#include <cfloat>
#include <limits>

namespace Kiru::Geometry
{

namespace
{

/// All faces but those at the border became a fan around one point, so that only this border is open.
BorderPatch TakeBorder(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    std::vector<bool> onBorder(vertices.size());
    EdgeTable(faces, static_cast<uint32_t>(vertices.size()))
        .VisitEdges(IsBorder, [&](uint32_t low, uint32_t high, std::span<const FaceSide>) {
            onBorder[low] = onBorder[high] = true;
        });
    BorderPatch patch(vertices, faces, onBorder);
    // The size of the whole scan counts.
    const Math::BoundingBox box = GetBox(vertices);
    patch.mesh.AddVertex(box.ptMin);
    patch.mesh.AddVertex(box.ptMax);
    const int middle = patch.mesh.AddVertex(box.GetCenter());
    for (const Mesh::BorderEdge& edge : patch.mesh.GetBorderEdges()) {
        if (!onBorder[patch.vertices[edge.nFrom]])
            patch.mesh.AddFace(edge.nTo, edge.nFrom, middle, false);
    }
    return patch;
}

/// The walls are as smooth as those of a usual scan, however fine the triangles at the border are.
int GetSmoothingPasses(const Mesh::Mesh& mesh)
{
    constexpr double UsualPasses = 25, MostPasses = 250;
    // In millimetres.
    constexpr double UsualEdge = 0.5;
    const std::vector<Mesh::BorderEdge> border = mesh.GetBorderEdges();
    double fLength = 0;
    for (const Mesh::BorderEdge& edge : border)
        fLength += mesh.GetVertexPosition(edge.nFrom).Distance(mesh.GetVertexPosition(edge.nTo));
    const double fFineness = UsualEdge * static_cast<double>(border.size()) / std::max(fLength, DBL_MIN);
    return static_cast<int>(std::clamp(UsualPasses * fFineness * fFineness, UsualPasses, MostPasses));
}

} // namespace

bool AddForm(std::vector<Vertex>& vertices, std::vector<Face>& faces, bool bUpper,
             std::span<const Math::Point, 3> points, const OpposingJaw* pOther, bool bPart)
{
    constexpr int Steps = 20;
    // In millimetres, behind the border of the scan.
    constexpr float Height = 15;
    // The backs of whole jaws end flush with each other, by the planes. That of a part ends behind its scan.
    const float fBack = bPart ? 4 : Steps;
    if (faces.empty())
        return false;
    RemoveUnusedVertices(vertices, faces);
    BorderPatch patch = TakeBorder(vertices, faces);
    Mesh::Mesh& mesh = patch.mesh;
    const int nVertices = mesh.GetVertexCount(), nFaces = mesh.GetFaceCount();
    if (!Mesh::IntraoralExtrude(mesh, bUpper, points[1], points[0], points[2], Steps, true, Height, true,
                                true, GetSmoothingPasses(mesh), std::numeric_limits<float>::lowest(),
                                fBack / Steps))
        return false;

    Utils::ReserveFresh(vertices, vertices.size() + mesh.GetVertexCount());
    Utils::ReserveFresh(faces, faces.size() + mesh.GetFaceCount());
    for (Face& face : faces) {
        face.nSmooth = 1;
        face.nFlags |= FaceInVertexNormals;
    }
    patch.vertices.resize(mesh.GetVertexCount());
    for (int v = nVertices; v < mesh.GetVertexCount(); ++v) {
        if (!mesh.IsVertexValid(v))
            continue;
        patch.vertices[v] = static_cast<uint32_t>(vertices.size());
        const Math::Point place = mesh.GetVertexPosition(v);
        vertices.emplace_back(pOther ? pOther->KeepClear(place) : place).colour = mesh.GetVertex(v).colour;
    }
    for (int f = nFaces; f < mesh.GetFaceCount(); ++f) {
        if (!mesh.IsFaceValid(f))
            continue;
        Face& face = faces.emplace_back();
        std::ranges::transform(mesh.GetFace(f).nVertices, face.nVertices.begin(),
                               [&](int v) { return patch.vertices[v]; });
        const bool bFlat = mesh.GetFace(f).bSurface;
        face.nSmooth = !bFlat;
        face.nFlags = (bFlat ? 0 : FaceInVertexNormals) | (mesh.GetFace(f).bSelected ? FaceSelected : 0);
    }
    return true;
}

} // namespace Kiru::Geometry
