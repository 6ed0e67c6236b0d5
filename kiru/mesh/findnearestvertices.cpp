/*
 * Finds the nearest vertex for each point, one by one over the mesh for a few points, and for
 * eight or more through cells that are built once from the valid vertices.
 */
#include "kiru/mesh/findnearestvertices.h"

#include "kiru/mesh/vertexcells.h"

namespace Kiru::Mesh
{

namespace
{

/// For fewer points, sorting the vertices into cells takes longer than it saves.
constexpr size_t WorthGrid = 8;

} // namespace

std::vector<int> FindNearestVertices(const Mesh& mesh, std::span<const Point> points)
{
    std::vector<int> nearest;
    nearest.reserve(points.size());
    if (points.size() < WorthGrid) {
        for (const Point& p : points)
            nearest.push_back(mesh.FindNearestVertex(p));
        return nearest;
    }
    const std::vector<int> vertices = mesh.GetValidVertices();
    std::vector<Point> places;
    places.reserve(vertices.size());
    for (const int v : vertices)
        places.push_back(mesh.GetVertex(v).ptPosition);
    const VertexCells cells(places);
    for (const Point& p : points) {
        const int nFound = cells.FindNearest(p);
        // VertexCells counts within places, so its answer is turned back into a vertex of the
        // mesh.
        nearest.push_back(nFound < 0 ? -1 : vertices[nFound]);
    }
    return nearest;
}

} // namespace Kiru::Mesh
