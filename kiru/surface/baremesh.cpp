/*
 * Reduces mesh records to bare positions and corner indices and builds full records from these
 * again.
 */
#include "kiru/surface/baremesh.h"

namespace Kiru::Geometry
{

BareMesh::BareMesh(const MeshArrays& mesh)
{
    points.reserve(mesh.vertices.size());
    for (const Vertex& vertex : mesh.vertices)
        points.push_back(vertex.ptPosition);
    faces.reserve(mesh.faces.size());
    for (const Face& face : mesh.faces)
        faces.push_back(face.nVertices);
}

MeshArrays BareMesh::ToArrays() const
{
    MeshArrays mesh{std::vector<Vertex>(points.begin(), points.end()), std::vector<Face>(faces.size())};
    for (size_t f = 0; f < faces.size(); ++f) {
        mesh.faces[f].nVertices = faces[f];
        // The bare faces hold no flags of their own, so each one gets this flag alone.
        mesh.faces[f].nFlags = FaceInVertexNormals;
    }
    return mesh;
}

} // namespace Kiru::Geometry
