/*
 * Smooths a copy of the positions and writes it to the mesh only after the last iteration, so
 * edges of the mesh that aren't in the path have no say.
 */
#include "kiru/mesh/shaping/smoothvertexpath.h"

namespace Kiru::Mesh
{

void SmoothVertexPath(Mesh& mesh, const std::vector<int>& path, int nIterations, float fFactor)
{
    if (path.size() < 3)
        return;
    std::vector<Point> points(path.size());
    for (size_t i = 0; i < path.size(); ++i)
        points[i] = mesh.GetVertexPosition(path[i]);

    for (int iteration = 0; iteration < nIterations; ++iteration) {
        // Holds the place the vertex before had at the start of this iteration; points[i - 1] is
        // already overwritten.
        Point previous = points[0];
        for (size_t i = 1; i + 1 < points.size(); ++i) {
            const Point current = points[i];
            const Point mean = (previous + current + points[i + 1]) / 3.0f;
            points[i] = (mean - current) * fFactor + current;
            previous = current;
        }
    }
    for (size_t i = 0; i < path.size(); ++i)
        mesh.GetVertex(path[i]).ptPosition = points[i];
}

} // namespace Kiru::Mesh
