/*
 * Copies the faces that have a corner on the border into a small mesh and keeps lists that tie its
 * numbers to the scan's.
 */
#include "kiru/surface/borderpatch.h"

#include <algorithm>

namespace Kiru::Geometry
{

BorderPatch::BorderPatch(std::span<const Vertex> all, std::span<const Face> allFaces,
                         const std::vector<bool>& onBorder)
    : numbers(all.size(), -1)
{
    for (uint32_t f = 0; f < allFaces.size(); ++f) {
        const auto& corners = allFaces[f].nVertices;
        if (std::ranges::none_of(corners, [&](uint32_t v) { return onBorder[v]; }))
            continue;
        for (const uint32_t v : corners) {
            if (numbers[v] >= 0)
                continue;
            numbers[v] = mesh.AddVertex(all[v].ptPosition);
            // A lower number is that of a vertex already there, and listing it again would shift
            // those after it.
            if (numbers[v] == static_cast<int>(vertices.size()))
                vertices.push_back(v);
        }
        if (mesh.AddFace(numbers[corners[0]], numbers[corners[1]], numbers[corners[2]], false) >= 0)
            faces.push_back(f);
    }
}

} // namespace Kiru::Geometry
