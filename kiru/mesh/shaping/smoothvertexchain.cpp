/*
 * Relaxes the inner vertices of a chain towards the mean of their mesh neighbours, on and off the
 * chain, while both ends stay.
 */
#include "kiru/mesh/shaping/smoothvertexchain.h"

namespace Kiru::Mesh
{

void SmoothVertexChain(Mesh& mesh, const std::vector<int>& chain, int nIterations, float fFactor)
{
    if (chain.size() < 3 || nIterations < 1)
        return;
    std::vector<Point> points(chain.size());
    for (size_t i = 0; i < chain.size(); ++i)
        points[i] = mesh.GetVertexPosition(chain[i]);

    for (size_t i = 1; i + 1 < chain.size(); ++i) {
        const std::vector<int> neighbours = mesh.GetVertexNeighbours(chain[i]);
        Point sum;
        for (const int neighbour : neighbours)
            sum += mesh.GetVertexPosition(neighbour);
        for (int iteration = 0; iteration < nIterations; ++iteration) {
            const Point mean = (points[i] + sum) / static_cast<float>(neighbours.size() + 1);
            // The neighbours keep their old positions throughout, as the mesh is written only at
            // the end. With 4 neighbours and a factor of 0.5, each pass leaves 0.6 of the distance
            // to their mean.
            points[i] += (mean - points[i]) * fFactor;
        }
    }
    for (size_t i = 0; i < chain.size(); ++i)
        mesh.GetVertex(chain[i]).ptPosition = points[i];
}

} // namespace Kiru::Mesh
