/*
 * Computes the normals of faces, then those of vertices from them. The cross products are kept at
 * full length between the two passes, since that length is the weight of a face at its corners.
 */
#include "kiru/surface/meshnormals.h"

#include "kiru/utils/parallel.h"
#include "kiru/utils/workarray.h"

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
    // Not a number fails the first comparison, so it ends up as 0 as well.
    return length > 0 && length <= std::numeric_limits<float>::max() ? v * (1 / length) : Math::Vector();
}

} // namespace

void CalculateMeshNormals(std::span<Vertex> vertices, std::span<Face> faces)
{
    constexpr size_t BlockSize = 16384;
    Utils::WorkArray<Math::Vector> normals(faces.size());
    Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f) {
            const auto& [a, b, c] = faces[f].nVertices;
            const Math::Point& corner = vertices[b].ptPosition;
            // Twice the area long: corners (0,0,0), (1,0,0), (0,1,0) give (0,0,1) for an area of
            // 0.5.
            normals[f] = (vertices[c].ptPosition - corner).Cross(vertices[a].ptPosition - corner);
            faces[f].vNormal = GetDirection(normals[f]);
        }
    });
    for (Vertex& vertex : vertices)
        vertex.vNormal = {};
    // Not in blocks, as faces of different blocks may add to the same vertex.
    for (size_t f = 0; f < faces.size(); ++f) {
        const Face& face = faces[f];
        // A product that is infinite or not a number would spoil the sums of its three vertices.
        if (!(face.nFlags & FaceInVertexNormals) || face.vNormal.Dot(face.vNormal) == 0)
            continue;
        for (const uint32_t v : face.nVertices)
            vertices[v].vNormal += normals[f];
    }
    Utils::ForBlocks(vertices.size(), BlockSize, [&](size_t begin, size_t end) {
        for (Vertex& vertex : vertices.subspan(begin, end - begin))
            vertex.vNormal = GetDirection(vertex.vNormal);
    });
}

} // namespace Kiru::Geometry
