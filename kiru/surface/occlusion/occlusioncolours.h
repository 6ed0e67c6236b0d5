#pragma once

#include "kiru/math/meshrecords.h"

#include <array>
#include <cstdint>
#include <span>

namespace Kiru::Geometry
{

/// How much of an object comes how near to the other jaw. The first place is for what penetrates it, then one
/// for each 0.2 mm, the last for 1.4 mm and more.
struct OcclusionRecord {
    std::array<uint32_t, 9> nVertices{};
    /// Of faces, by the mean of their corners.
    std::array<float, 9> fAreas{};
};

/// Numbers of vertices from -0.5 to 1.5 mm, in steps of 0.01 mm.
using OcclusionHistogram = std::array<float, 200>;

/// Paints the vertices by the distances that the alpha of their colours holds, each of them less the offset:
/// blue below -0.2 mm, darkest in contact, then from red over yellow to white at 1.2 mm. They end up opaque.
/// Adds them to the histogram and the record, and returns a sum that is the lower the better the jaws meet.
double PaintOcclusion(std::span<Vertex> vertices, std::span<const Face> faces, float fOffset,
                      OcclusionHistogram& histogram, OcclusionRecord& record);

} // namespace Kiru::Geometry
