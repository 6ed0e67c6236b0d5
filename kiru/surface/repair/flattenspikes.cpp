#include "kiru/surface/repair/flattenspikes.h"

#include <algorithm>
#include <vector>

namespace Kiru::Geometry
{

bool FlattenSpikes(std::span<Vertex> vertices, std::span<const Face> faces)
{
    // In millimetres, and in widths of the ring of neighbours. The sharpest corner of a scan or of a plaster
    // model is as high as its ring is wide.
    constexpr float LeastHeight = 1, LeastSlope = 2;
    // Of its height. A corner at the border has neighbours on one side only. A damaged corner of an STL file
    // belongs to one triangle alone, which becomes a needle.
    constexpr float MostOpen = 0.001f, WidestNeedle = 0.1f;
    struct Ring {
        Math::Vector sum;
        /// From the first neighbour to the last one; none where faces lie all around.
        Math::Vector gap;
        uint32_t nCorners = 0;
        float fWidth = 0;
    };
    std::vector<Ring> rings(vertices.size());
    const auto visitNeighbours = [&](const auto& visit) {
        for (const Face& face : faces) {
            for (size_t i = 0; i < 3; ++i) {
                for (const size_t k : {1, 2})
                    visit(face.nVertices[i], vertices[face.nVertices[(i + k) % 3]].ptPosition, k == 1);
            }
        }
    };
    visitNeighbours([&](uint32_t v, const Math::Point& neighbour, bool bNext) {
        const Math::Vector way = neighbour - vertices[v].ptPosition;
        rings[v].sum += way;
        rings[v].gap += bNext ? way : -way;
        ++rings[v].nCorners;
    });
    std::vector<uint32_t> high;
    for (uint32_t v = 0; v < rings.size(); ++v) {
        const double fHeight = rings[v].sum.Length() / std::max(rings[v].nCorners, 1u);
        const float fMostOpen = rings[v].nCorners == 2 ? WidestNeedle : MostOpen;
        if (fHeight > LeastHeight && rings[v].gap.Length() < fMostOpen * fHeight)
            high.push_back(v);
    }
    if (high.empty())
        return false;
    visitNeighbours([&](uint32_t v, const Math::Point& neighbour, bool) {
        Ring& ring = rings[v];
        const Math::Vector way = ring.sum / static_cast<float>(ring.nCorners);
        ring.fWidth =
            std::max(ring.fWidth, static_cast<float>((vertices[v].ptPosition + way).Distance(neighbour)));
    });
    bool bFlattened = false;
    for (const uint32_t v : high) {
        const Math::Vector way = rings[v].sum / static_cast<float>(rings[v].nCorners);
        if (way.Length() > LeastSlope * rings[v].fWidth) {
            vertices[v].ptPosition += way;
            bFlattened = true;
        }
    }
    return bFlattened;
}

} // namespace Kiru::Geometry
