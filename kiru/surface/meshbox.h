#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/meshrecords.h"

#include <span>

namespace Kiru::Geometry
{

inline Math::BoundingBox GetBox(std::span<const Vertex> vertices, const Face& face)
{
    Math::BoundingBox box;
    box.Set(vertices[face.nVertices[0]].ptPosition);
    box.Extend(vertices[face.nVertices[1]].ptPosition);
    box.Extend(vertices[face.nVertices[2]].ptPosition);
    return box;
}

/// Of at least one vertex.
inline Math::BoundingBox GetBox(std::span<const Vertex> vertices)
{
    Math::BoundingBox box;
    box.Set(vertices[0].ptPosition);
    for (const Vertex& vertex : vertices)
        box.Extend(vertex.ptPosition);
    return box;
}

/// Of at least one face. Other vertices don't count.
inline Math::BoundingBox GetBox(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    Math::BoundingBox box = GetBox(vertices, faces[0]);
    for (const Face& face : faces) {
        for (const uint32_t v : face.nVertices)
            box.Extend(vertices[v].ptPosition);
    }
    return box;
}

} // namespace Kiru::Geometry
