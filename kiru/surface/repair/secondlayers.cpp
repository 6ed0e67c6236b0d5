#include "kiru/surface/repair/secondlayers.h"

#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/meshparts.h"

#include <algorithm>
#include <utility>

namespace Kiru::Geometry
{

bool DropSecondLayers(std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    // In millimetres. The walls of a hollow model are thicker.
    constexpr float Farthest = 0.3f;
    // Of the faces that are tried.
    constexpr double LeastShare = 0.9;
    constexpr size_t MostTried = 1000;
    // Of the area of the largest part. What is smaller harms nobody.
    constexpr double Crumb = 0.02;
    const std::vector<uint32_t> numbers = NumberParts(faces, static_cast<uint32_t>(vertices.size()));
    if (IsOnePart(numbers))
        return false;
    const std::vector<PartSize> sizes = MeasureParts(vertices, faces, numbers);
    const auto nLargest =
        static_cast<uint32_t>(std::ranges::max_element(sizes, {}, &PartSize::fArea) - sizes.begin());
    std::vector<std::vector<Face>> parts(sizes.size());
    for (size_t f = 0; f < faces.size(); ++f) {
        if (sizes[numbers[f]].fArea >= Crumb * sizes[nLargest].fArea)
            parts[numbers[f]].push_back(faces[f]);
    }
    const std::vector<Face> first = std::exchange(parts[nLargest], {});
    if (std::ranges::all_of(parts, &std::vector<Face>::empty))
        return false;
    const Mesh::SurfaceDistance surface(vertices, first);
    std::vector<bool> dropped(sizes.size());
    for (size_t nPart = 0; nPart < parts.size(); ++nPart) {
        const std::vector<Face>& part = parts[nPart];
        const size_t nStep = part.size() / MostTried + 1;
        size_t nTried = 0, nNear = 0;
        for (size_t f = 0; f < part.size(); f += nStep, ++nTried) {
            const auto& [a, b, c] = part[f].nVertices;
            const Math::Point middle =
                (vertices[a].ptPosition + vertices[b].ptPosition + vertices[c].ptPosition) / 3;
            nNear += surface.Find(middle, Farthest).nFace >= 0;
        }
        dropped[nPart] =
            !part.empty() && static_cast<double>(nNear) >= LeastShare * static_cast<double>(nTried);
    }
    if (std::ranges::count(dropped, true) == 0)
        return false;
    size_t nKept = 0;
    for (size_t f = 0; f < faces.size(); ++f) {
        if (!dropped[numbers[f]])
            faces[nKept++] = faces[f];
    }
    faces.resize(nKept);
    RemoveUnusedVertices(vertices, faces);
    return true;
}

} // namespace Kiru::Geometry
