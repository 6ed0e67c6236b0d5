#pragma once

#include "kiru/math/meshrecords.h"

#include <span>

namespace Kiru::Geometry
{

/// Out of a surface whose faces run clockwise, as long as the area of this one.
inline Math::Vector GetOutwards(std::span<const Vertex> vertices, const Face& face)
{
    const auto& [a, b, c] = face.nVertices;
    const Math::Point& corner = vertices[a].ptPosition;
    return (vertices[c].ptPosition - corner).Cross(vertices[b].ptPosition - corner) * 0.5f;
}

/// Sets the normals of all faces, by the right hand, and those of all vertices: the mean of their faces, each
/// by its area, without those that don't want to be counted. What has no direction gets the normal 0.
void CalculateMeshNormals(std::span<Vertex> vertices, std::span<Face> faces);

} // namespace Kiru::Geometry
