#include "kiru/mesh/calculateocclusion.h"

#include "kiru/mesh/heightmaps.h"
#include "kiru/utils/trace.h"

#include <GL/gl.h>

#include <algorithm>
#include <cmath>

namespace Kiru::Mesh
{

namespace
{

/// Room around the models, so that none of their corners lies at the border of the maps.
constexpr float Margin = 2.5f;

Geometry::Colour GetGapColour(float gap)
{
    static constexpr struct {
        float fBelow;
        uint8_t nRed, nGreen, nBlue;
    } classes[] = {{0.0f, 0, 0, 255},   {0.2f, 32, 32, 32},   {0.4f, 233, 68, 9},   {0.6f, 247, 163, 0},
                   {0.8f, 255, 234, 0}, {1.0f, 255, 255, 73}, {1.4f, 255, 255, 178}};
    Geometry::Colour colour;
    for (const auto& c : classes) {
        if (gap < c.fBelow) {
            colour.SetRGB(c.nRed, c.nGreen, c.nBlue);
            break;
        }
    }
    return colour;
}

std::vector<Point> GetCorners(const MeshGroup& group, Vector& extent)
{
    size_t faces = 0;
    for (const Mesh& mesh : group)
        faces += mesh.GetLiveFaceCount();
    std::vector<Point> corners;
    corners.reserve(3 * faces);
    for (const Mesh& mesh : group) {
        for (int f = 0; f < mesh.GetFaceCount(); ++f) {
            if (!mesh.IsFaceValid(f))
                continue;
            for (int v : mesh.GetFace(f).nVertices) {
                const Point p = corners.emplace_back(mesh.GetVertexPosition(v));
                extent = {std::max(extent.x, std::abs(p.x)), std::max(extent.y, std::abs(p.y)),
                          std::max(extent.z, std::abs(p.z))};
            }
        }
    }
    return corners;
}

/// The smallest gap between the group and the other jaw's surface, which lies in the direction of the sign
/// along z.
float ColourVertices(const MeshGroup& group, const std::vector<float>& other, float sign, const Vector& scale)
{
    float smallest = HeightMaps::Nothing;
    for (Mesh& mesh : group) {
        for (int v = 0; v < mesh.GetVertexCount(); ++v) {
            Vertex& vertex = mesh.GetVertex(v);
            if (vertex.bDeleted)
                continue;
            const Point& p = vertex.ptPosition;
            constexpr float half = (HeightMaps::Size - 1) / 2.0f;
            const float column = std::round(scale.x * p.x * half + half);
            const float row = std::round(scale.y * p.y * half + half);
            float gap = HeightMaps::Nothing;
            // A vertex without faces can lie outside.
            if (column >= 0 && column < HeightMaps::Size && row >= 0 && row < HeightMaps::Size)
                gap =
                    sign *
                    (other[static_cast<size_t>(row) * HeightMaps::Size + static_cast<size_t>(column)] - p.z);
            smallest = std::min(smallest, gap);
            vertex.colour = GetGapColour(gap);
        }
    }
    return smallest;
}

} // namespace

float CalculateOcclusionOnGroup(const MeshGroup& upper, const MeshGroup& lower)
{
    for (const std::reference_wrapper<Mesh>& mesh : upper) {
        qCDebug(Utils::Trace).nospace() << "Get mesh (1) : " << &mesh;
        qCDebug(Utils::Trace).nospace() << "Get mesh (2) : " << &mesh.get();
    }
    HeightMapInput input;
    Vector extent;
    input.vecUpper = GetCorners(upper, extent);
    input.vecLower = GetCorners(lower, extent);
    input.vScale = {1 / (extent.x + Margin), 1 / (extent.y + Margin), 1 / (extent.z + Margin)};
    if (CanDrawHeightMaps())
        qCDebug(Utils::Trace) << "OpenGL version:" << reinterpret_cast<const char*>(glGetString(GL_VERSION));
    HeightMaps maps;
    if (!FindHeightMaps(input, maps))
        return std::numeric_limits<float>::quiet_NaN();
    const float result = std::min(ColourVertices(upper, maps.vecLower, -1, input.vScale),
                                  ColourVertices(lower, maps.vecUpper, 1, input.vScale));
    qCDebug(Utils::Trace, "Coloring complete");
    return result;
}

} // namespace Kiru::Mesh
