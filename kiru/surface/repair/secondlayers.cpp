#include "kiru/surface/repair/secondlayers.h"

#include "kiru/math/boundingbox.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <iterator>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// In millimetres. The walls of a hollow model are thicker.
constexpr float Farthest = 0.5f;

/// Nobody can say which layer is right, so the outer one counts: what is made over a tooth that is a little
/// too large goes on, and over one that is too small it doesn't.
void MoveOutTo(std::span<const Face> layers, std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    // Of the cosine between both surfaces.
    constexpr float SameWay = 0.5f;
    CalculateMeshNormals(vertices, faces);
    const Mesh::SurfaceDistance surface(vertices, layers);
    std::vector<float> ways(vertices.size());
    constexpr size_t BlockSize = 4096;
    Utils::ForBlocks(vertices.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end; ++v) {
            const Math::Point& p = vertices[v].ptPosition;
            const int nFace = surface.Find(p, Farthest).nFace;
            if (nFace < 0)
                continue;
            const auto& [a, b, c] = layers[nFace].nVertices;
            const Math::Point& corner = vertices[a].ptPosition;
            const Math::Vector normal =
                GetUnit((vertices[b].ptPosition - corner).Cross(vertices[c].ptPosition - corner));
            if (const float fCosine = normal.Dot(vertices[v].vNormal); fCosine > SameWay)
                ways[v] = std::clamp(normal.Dot(corner - p) / fCosine, -Farthest, 0.0f);
        }
    });
    for (size_t v = 0; v < vertices.size(); ++v)
        vertices[v].ptPosition += vertices[v].vNormal * ways[v];
}

} // namespace

bool DropSecondLayers(std::vector<Vertex>& vertices, std::vector<Face>& faces,
                      std::vector<Math::Point>* pWrong)
{
    // In millimetres.
    constexpr float ThinnestPlanned = 0.2f;
    // Of the faces that are tried.
    constexpr double LeastShare = 0.9;
    constexpr size_t MostTried = 1000;
    const std::vector<uint32_t> numbers = NumberParts(faces, static_cast<uint32_t>(vertices.size()));
    if (IsOnePart(numbers))
        return false;
    const std::vector<PartSize> sizes = MeasureParts(vertices, faces, numbers);
    const auto nLargest =
        static_cast<uint32_t>(std::ranges::max_element(sizes, {}, &PartSize::fArea) - sizes.begin());
    std::vector<std::vector<Face>> parts(sizes.size());
    for (size_t f = 0; f < faces.size(); ++f)
        parts[numbers[f]].push_back(faces[f]);
    std::vector<Face> first = std::exchange(parts[nLargest], {}), near, layers;
    // The others are small, most often, and the search takes long to prepare.
    Math::BoundingBox others;
    others.Set(sizes[nLargest == 0 ? 1 : 0].corner);
    for (const std::vector<Face>& part : parts) {
        for (const Face& face : part) {
            for (const uint32_t v : face.nVertices)
                others.Extend(vertices[v].ptPosition);
        }
    }
    others.Inflate(Farthest);
    std::ranges::copy_if(first, std::back_inserter(near), [&](const Face& face) {
        const auto& [a, b, c] = face.nVertices;
        return others.IntersectsTriangleBounds(vertices[a].ptPosition, vertices[b].ptPosition,
                                               vertices[c].ptPosition);
    });
    const Mesh::SurfaceDistance surface(vertices, near);
    std::vector<uint8_t> isClosed;
    bool bChanged = false;
    for (size_t i = 0; i < parts.size(); ++i) {
        std::vector<Face>& part = parts[i];
        if (part.empty())
            continue;
        const size_t nStep = part.size() / MostTried + 1;
        size_t nTried = 0, nNear = 0;
        std::vector<Math::Point> wrong;
        for (size_t f = 0; f < part.size(); f += nStep, ++nTried) {
            const auto& [a, b, c] = part[f].nVertices;
            const Math::Point middle =
                (vertices[a].ptPosition + vertices[b].ptPosition + vertices[c].ptPosition) / 3;
            const auto [fDistance, nFace] = surface.Find(middle, Farthest);
            nNear += nFace >= 0;
            if (nFace >= 0 && fDistance > ScannerErrs)
                wrong.push_back(middle);
        }
        if (static_cast<double>(nNear) < LeastShare * static_cast<double>(nTried))
            continue;
        if (isClosed.empty())
            isClosed = FindClosedParts(faces, static_cast<uint32_t>(vertices.size()), numbers);
        // No scanner closes a crown, a veneer or a bracket: it was planned.
        if (isClosed[i] && sizes[i].fVolume > ThinnestPlanned / 2 * sizes[i].fArea)
            continue;
        bChanged = true;
        // A scrap that floats over a tooth shows nothing of it.
        const std::vector<Face> layer = std::exchange(part, {});
        if (sizes[i].fArea <= LargestCrumb)
            continue;
        std::ranges::copy(layer, std::back_inserter(layers));
        if (pWrong)
            std::ranges::copy(wrong, std::back_inserter(*pWrong));
    }
    if (!bChanged)
        return false;
    if (!layers.empty())
        MoveOutTo(layers, vertices, first);
    for (const std::vector<Face>& part : parts)
        first.insert(first.end(), part.begin(), part.end());
    faces = std::move(first);
    RemoveUnusedVertices(vertices, faces);
    return true;
}

} // namespace Kiru::Geometry
