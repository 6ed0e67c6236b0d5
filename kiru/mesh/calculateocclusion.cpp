/*
 * Measures how far two jaws stand apart along z and paints the result on their vertices. Both
 * kinds of input are first gathered into the same flat arrays. The face corners of both jaws then
 * yield a height map for each, and the vertices of each jaw are looked up in the map of the other.
 * The gathered colours are pointers into the caller's vertices, so these must stay where they are
 * until the comparison is over.
 */
#include "kiru/mesh/calculateocclusion.h"

#include "kiru/mesh/heightmaps.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/trace.h"

#include <GL/gl.h>

#include <algorithm>
#include <atomic>
#include <cmath>
#include <limits>

namespace Kiru::Mesh
{

namespace
{

/// Room around the models, so that none of their corners lies at the border of the maps.
constexpr float Margin = 2.5f;
constexpr size_t BlockSize = 16384;

// The bounds rise, and the first one above the gap decides: 0.5 passes 0.4, stops at 0.6 and gets
// 247, 163, 0. A gap equal to a bound belongs to the next class. From 1.4 on the colour keeps its
// default.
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

/// A jaw as the height maps need it, and the colours that it gets.
struct Jaw {
    // Points, colours and isSeen run in step, one entry for each vertex, while corners has three
    // for each face and repeats shared positions.
    std::vector<Point> points;
    std::vector<Point> corners;
    std::vector<Geometry::Colour*> colours;
    /// For each point whether a face has it. Nobody sees the others.
    std::vector<uint8_t> isSeen;
};

Jaw Gather(const MeshGroup& group)
{
    Jaw jaw;
    for (Mesh& mesh : group) {
        // Indexed by the mesh's own numbers, deleted vertices included, because the faces refer to
        // these. The last loop skips the deleted ones just as the first does, which keeps
        // jaw.isSeen in step with jaw.points.
        std::vector<uint8_t> isSeen(mesh.GetVertexCount());
        for (int v = 0; v < mesh.GetVertexCount(); ++v) {
            Vertex& vertex = mesh.GetVertex(v);
            if (vertex.bDeleted)
                continue;
            jaw.points.push_back(vertex.ptPosition);
            jaw.colours.push_back(&vertex.colour);
        }
        jaw.corners.reserve(jaw.corners.size() + size_t{3} * mesh.GetLiveFaceCount());
        for (int f = 0; f < mesh.GetFaceCount(); ++f) {
            if (!mesh.IsFaceValid(f))
                continue;
            for (int v : mesh.GetFace(f).nVertices) {
                jaw.corners.push_back(mesh.GetVertexPosition(v));
                isSeen[v] = true;
            }
        }
        for (int v = 0; v < mesh.GetVertexCount(); ++v) {
            if (!mesh.GetVertex(v).bDeleted)
                jaw.isSeen.push_back(isSeen[v]);
        }
    }
    return jaw;
}

Jaw Gather(std::span<const PlacedSurface> surfaces)
{
    size_t nPoints = 0, nFaces = 0;
    for (const PlacedSurface& surface : surfaces) {
        nPoints += surface.vertices.size();
        nFaces += surface.faces.size();
    }
    Jaw jaw;
    jaw.points.reserve(nPoints);
    jaw.colours.reserve(nPoints);
    jaw.isSeen.resize(nPoints);
    jaw.corners.reserve(3 * nFaces);
    for (const PlacedSurface& surface : surfaces) {
        const size_t nFirstPoint = jaw.points.size(), nFirstCorner = jaw.corners.size();
        jaw.points.resize(nFirstPoint + surface.vertices.size());
        jaw.colours.resize(jaw.points.size());
        jaw.corners.resize(nFirstCorner + 3 * surface.faces.size());
        Utils::ForBlocks(surface.vertices.size(), BlockSize, [&](size_t begin, size_t end) {
            for (size_t v = begin; v < end; ++v) {
                jaw.points[nFirstPoint + v] = surface.vertices[v].ptPosition * surface.place;
                jaw.colours[nFirstPoint + v] = &surface.vertices[v].colour;
            }
        });
        // The corners are copies of the placed points, so the vertices of this surface have to be
        // done first.
        Utils::ForBlocks(surface.faces.size(), BlockSize, [&](size_t begin, size_t end) {
            for (size_t f = begin; f < end; ++f) {
                for (size_t i = 0; i < 3; ++i) {
                    const size_t v = nFirstPoint + surface.faces[f].nVertices[i];
                    jaw.corners[nFirstCorner + 3 * f + i] = jaw.points[v];
                    // Faces in different blocks can share a vertex, so several threads may set the
                    // same flag. They all store the same value, so their order doesn't matter.
                    std::atomic_ref(jaw.isSeen[v]).store(true, std::memory_order_relaxed);
                }
            }
        });
    }
    return jaw;
}

/// The smallest gap between the jaw and the other one's surface, which lies in the direction of the sign
/// along z.
float ColourVertices(const Jaw& jaw, const std::vector<float>& other, float sign, const Vector& scale)
{
    // Each block has its own entry, so threads don't compete for one. The extra entry keeps the
    // list from being empty, and a jaw without points yields HeightMaps::Nothing.
    std::vector<float> smallest(jaw.points.size() / BlockSize + 1, HeightMaps::Nothing);
    Utils::ForBlocks(jaw.points.size(), BlockSize, [&](size_t begin, size_t end) {
        float least = HeightMaps::Nothing;
        for (size_t v = begin; v < end; ++v) {
            const Point& p = jaw.points[v];
            constexpr float half = (HeightMaps::Size - 1) / 2.0f;
            const float column = std::round(scale.x * p.x * half + half);
            const float row = std::round(scale.y * p.y * half + half);
            // Stays for unseen points and for those off the map, which must be sorted out before
            // the cast, as a negative float has no size_t value. With sign -1, an upper vertex at
            // z 1.0 where the lower surface is at 1.3 gets -(1.3 - 1.0) = -0.3, a penetration.
            float gap = HeightMaps::Nothing;
            if (jaw.isSeen[v] && column >= 0 && column < HeightMaps::Size && row >= 0 &&
                row < HeightMaps::Size)
                gap =
                    sign *
                    (other[static_cast<size_t>(row) * HeightMaps::Size + static_cast<size_t>(column)] - p.z);
            least = std::min(least, gap);
            *jaw.colours[v] = GetGapColour(gap);
        }
        smallest[begin / BlockSize] = least;
    });
    return std::ranges::min(smallest);
}

float Compare(Jaw upper, Jaw lower)
{
    HeightMapInput input;
    input.vecUpper = std::move(upper.corners);
    input.vecLower = std::move(lower.corners);
    Vector extent;
    for (const std::vector<Point>* pCorners : {&input.vecUpper, &input.vecLower}) {
        for (const Point& p : *pCorners)
            extent = {std::max(extent.x, std::abs(p.x)), std::max(extent.y, std::abs(p.y)),
                      std::max(extent.z, std::abs(p.z))};
    }
    // Both jaws share one scale, since the points of one are looked up in the map of the other. An
    // extent of 37.5 gives 1 / 40, so the outermost corner lies at 0.9375, clear of the border at
    // 1.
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

} // namespace

float CalculateOcclusionOnGroup(const MeshGroup& upper, const MeshGroup& lower)
{
    for (const std::reference_wrapper<Mesh>& mesh : upper) {
        qCDebug(Utils::Trace).nospace() << "Get mesh (1) : " << &mesh;
        qCDebug(Utils::Trace).nospace() << "Get mesh (2) : " << &mesh.get();
    }
    return Compare(Gather(upper), Gather(lower));
}

float CalculateOcclusionOnSurfaces(std::span<const PlacedSurface> upper, std::span<const PlacedSurface> lower)
{
    return Compare(Gather(upper), Gather(lower));
}

} // namespace Kiru::Mesh
