/*
 * Finds the bounding box of a face, of a run of vertices, or of the corners that a list of faces
 * uses. The last one works in blocks, each of which fills a slot of its own, so that no lock is
 * needed, and joins the slots at the end.
 */
#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/meshrecords.h"
#include "kiru/utils/parallel.h"

#include <span>
#include <vector>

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
    constexpr size_t BlockSize = 16384;
    // Rounded up, so that a last block that isn't full has a slot too: 16385 faces take 2.
    std::vector<Math::BoundingBox> boxes((faces.size() + BlockSize - 1) / BlockSize);
    Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
        // Every block begins with the first face of all, which can't widen the result, as it
        // belongs to it anyway.
        Math::BoundingBox box = GetBox(vertices, faces[0]);
        for (const Face& face : faces.subspan(begin, end - begin)) {
            for (const uint32_t v : face.nVertices)
                box.Extend(vertices[v].ptPosition);
        }
        boxes[begin / BlockSize] = box;
    });
    for (const Math::BoundingBox& box : boxes)
        boxes[0].Extend(box);
    return boxes[0];
}

} // namespace Kiru::Geometry
