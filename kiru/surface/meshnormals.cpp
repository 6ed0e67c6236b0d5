#include "kiru/surface/meshnormals.h"

#include <cmath>
#include <limits>

namespace Kiru::Geometry
{

namespace
{

/// A length that is 0, infinite or not a number gives no direction.
Math::Vector GetDirection(const Math::Vector& v)
{
    const float length = std::sqrt(v.Dot(v));
    return length > 0 && length <= std::numeric_limits<float>::max() ? v * (1 / length) : Math::Vector();
}

} // namespace

void CalculateMeshNormals(std::span<Vertex> vertices, std::span<Face> faces)
{
    for (Vertex& vertex : vertices)
        vertex.vNormal = {};
    for (Face& face : faces) {
        const auto& [a, b, c] = face.nVertices;
        const Math::Point& corner = vertices[b].ptPosition;
        const Math::Vector normal = (vertices[c].ptPosition - corner).Cross(vertices[a].ptPosition - corner);
        face.vNormal = GetDirection(normal);
        if (!(face.nFlags & FaceInVertexNormals) || face.vNormal.Dot(face.vNormal) == 0)
            continue;
        for (uint32_t v : face.nVertices)
            vertices[v].vNormal += normal;
    }
    for (Vertex& vertex : vertices)
        vertex.vNormal = GetDirection(vertex.vNormal);
}

} // namespace Kiru::Geometry
