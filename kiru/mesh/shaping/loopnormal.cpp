#include "kiru/mesh/shaping/loopnormal.h"

namespace Kiru::Mesh
{

Vector CalculateLoopNormal(const Mesh& mesh, const std::vector<int>& ring)
{
    if (ring.size() < 3)
        return {};
    // All corners count: on the ragged border of a scan three neighbours can look anywhere.
    const Math::PointD origin(mesh.GetVertexPosition(ring.front()));
    Math::VectorD area;
    Math::VectorD previous;
    double perimeter = 0;
    for (const int vertex : ring) {
        const Math::VectorD corner = Math::PointD(mesh.GetVertexPosition(vertex)) - origin;
        area += corner.Cross(previous);
        perimeter += corner.Distance(previous);
        previous = corner;
    }
    const double length = area.Length();
    if (!(length > 1e-9 * perimeter * perimeter))
        return {};
    area *= 1 / length;
    return {static_cast<float>(area.x), static_cast<float>(area.y), static_cast<float>(area.z)};
}

} // namespace Kiru::Mesh
