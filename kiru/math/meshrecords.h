#pragma once

#include "kiru/math/colour.h"
#include "kiru/math/points.h"

#include <array>
#include <cstdint>
#include <vector>

namespace Kiru::Geometry
{

/// A vertex as it is drawn, picked and exported.
struct Vertex {
    Math::Point ptPosition;
    /// Added to the position in the drawing buffer only.
    Math::Vector vDrawOffset;
    Math::Vector vNormal;
    Colour colour;

    Vertex() = default;
    explicit Vertex(const Math::Point& position) : ptPosition(position) {}
};

enum FaceFlags : uint8_t {
    FaceInVertexNormals = 0x1, ///< contributes to the normals of its vertices
    FaceInRegion = 0x2,        ///< belongs to the region nRegion
    FaceSelected = 0x4,        ///< marked by the selection brush
};

struct Face {
    std::array<uint32_t, 3> nVertices{0, 0, 0};
    Math::Vector vNormal;
    uint32_t nSpare = 0;
    uint8_t nFlags = 0;
    uint8_t nRegion = 0;
    /// Non-zero: drawn with the normals of its vertices, else flat.
    uint8_t nSmooth = 0;
};

/// The (u, v) pairs of a face's corners.
struct FaceTexCoords {
    std::array<float, 6> uv{};
};

/// The records on which meshes are built, cut and merged, with what the algorithms note on them.
struct VertexWithAdditionalFlags {
    uint32_t nNewIndex = 0;
    bool bUsed = false;
    Vertex vertex;
};

/// The same for the algorithms that work in double.
struct PointWithFlags {
    uint32_t nNewIndex = 0;
    bool bUsed = false;
    Math::PointD ptPosition;
    Math::VectorD vDirection;

    PointWithFlags() = default;
    explicit PointWithFlags(const Math::PointD& position) : ptPosition(position) {}
};

struct FaceWithAdditionalFlags {
    Face face;
    bool bFlag = false;
    /// Selects the result that the face belongs to.
    uint32_t nValue = 0;
    bool bDeleted = false;
};

struct EdgeWithAdditionalFlags {
    uint32_t a;
    uint32_t b;
    int32_t nFirstFace = -1;
    int32_t nSecondFace = -1;
    uint32_t nFlagValue = 0;
    uint8_t nFlag = 0;

    EdgeWithAdditionalFlags(uint32_t nA, uint32_t nB) : a(nA), b(nB) {}
};

/// A mesh as an algorithm makes it, before an object takes it over.
struct MeshArrays {
    std::vector<Vertex> vertices;
    std::vector<Face> faces;
};

} // namespace Kiru::Geometry
