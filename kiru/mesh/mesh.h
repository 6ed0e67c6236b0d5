#pragma once

#include "kiru/math/colour.h"
#include "kiru/math/matrix.h"
#include "kiru/math/points.h"
#include "kiru/mesh/faceset.h"
#include "kiru/mesh/pointgrid.h"

#include <array>
#include <cstdint>
#include <limits>
#include <span>
#include <string>
#include <unordered_set>
#include <utility>
#include <vector>

namespace Kiru::Mesh
{

using Point = Math::GenericPoint<3, float>;
using Vector = Math::GenericVector<3, float>;

struct Vertex {
    Point ptPosition;
    /// Meaningful after CalculateNormals, or where a caller has set it.
    Vector vNormal;
    Geometry::Colour colour;
    /// Read by the change report only; not a number until a caller sets it.
    Point ptOrigin{std::numeric_limits<float>::quiet_NaN(), std::numeric_limits<float>::quiet_NaN(),
                   std::numeric_limits<float>::quiet_NaN()};
    /// The live faces at this vertex.
    FaceSet setFaces;
    bool bDeleted = false;
    /// For callers; the mesh object keeps the concavity here.
    float fWeight = 1.0f;
    /// For algorithms.
    int nMark = 0;
};

struct Face {
    std::array<int, 3> nVertices{-1, -1, -1};
    Vector vNormal;
    /// 0 for the faces of a scan, which are drawn smooth; what the algorithms add is drawn flat.
    uint8_t bSurface = 1;
    /// Marked by the selection brush.
    uint8_t bSelected = 0;
    uint8_t bDeleted = 0;
    /// For callers: the face that it was made from. The mesh object brings back by it what else it knows of a
    /// face.
    int nSource = -1;
};

/// A directed edge, as the corners of nFace run; nOpposite holds the reverse edge, -1 where there is none.
struct BorderEdge {
    int nFrom = -1;
    int nTo = -1;
    int nFace = -1;
    int nOpposite = -1;

    friend bool operator==(const BorderEdge&, const BorderEdge&) = default;
};

/// The triangle mesh with topology on which every mesh algorithm works. Points within 1e-6 on each axis are
/// one vertex; removal only flags, until Compact renumbers. Used by one thread at a time.
class Mesh
{
public:
    void Clear();
    void Reserve(size_t nVertices, size_t nFaces);

    /// The vertex at this place, an existing one where there is one. A moved vertex is still found at its old
    /// place until the next Compact.
    int AddVertex(float x, float y, float z);
    int AddVertex(const Point& p);
    /// A new vertex takes normal, colour and mark of v.
    int AddVertex(const Vertex& v);
    /// One after the other, as AddVertex adds them, but several times as fast.
    std::vector<int> AddVertices(std::span<const Point> points);
    /// -1, -2, -3 for the first invalid corner, -4 for equal ones.
    int AddFace(int a, int b, int c, bool bSurface);
    /// Two faces along the shorter diagonal.
    bool AddQuad(int a, int b, int c, int d, bool bSurface);

    bool RemoveFace(int f);
    /// All valid ones of them, in one pass.
    void RemoveFaces(std::span<const int> faces);
    /// With its faces.
    bool RemoveVertex(int v);
    void RemoveUnusedVertices();
    void Compact();

    bool IsVertexValid(int v) const { return v >= 0 && v < GetVertexCount() && !vecVertices[v].bDeleted; }
    bool IsFaceValid(int f) const { return f >= 0 && f < GetFaceCount() && !vecFaces[f].bDeleted; }
    Vertex& GetVertex(int v) { return vecVertices[v]; }
    const Vertex& GetVertex(int v) const { return vecVertices[v]; }
    Face& GetFace(int f) { return vecFaces[f]; }
    const Face& GetFace(int f) const { return vecFaces[f]; }
    Point GetVertexPosition(int v) const { return vecVertices[v].ptPosition; }
    /// The sizes of the tables, deleted records included.
    int GetVertexCount() const { return static_cast<int>(vecVertices.size()); }
    int GetFaceCount() const { return static_cast<int>(vecFaces.size()); }
    int GetLiveVertexCount() const { return nVertexCount; }
    int GetLiveFaceCount() const { return nFaceCount; }
    std::vector<int> GetValidVertices() const;
    std::vector<int> GetValidFaces() const;
    float GetVertexDistance(int i, int j) const;

    /// A face without area gets the normal 0 and doesn't count for its vertices.
    void CalculateNormals();
    void CalculateFaceNormal(int f);
    /// Positions only. A 4x4 matrix in OpenGL's order.
    void Transform(const float m[16]);

    /// The face that holds the directed edge, or -1. Across the edge a, b of a face lies FindFaceByEdge(b,
    /// a).
    int FindFaceByEdge(int from, int to) const;
    bool IsBorderEdge(int a, int b) const;
    bool IsBorderVertex(int v) const;
    std::vector<int> GetFaceNeighbours(int f) const;
    std::vector<int> GetVertexNeighbours(int v) const;
    std::vector<BorderEdge> GetBorderEdges() const;
    std::vector<BorderEdge> GetEdges() const;
    int FindNearestVertex(const Point& p) const;
    int FindNearestVertex(float x, float y, float z) const;

    /// One line for each vertex: its index, whether it was moved, deleted or added, its origin and its
    /// position. To be asked before Compact renumbers them.
    std::string GetChangesCsv() const;

private:
    int FindOrAddVertex(const Point& p, bool& bNew);

    PointGrid mapPoints;
    int nVertexCount = 0;
    int nFaceCount = 0;
    std::vector<Vertex> vecVertices;
    std::vector<Face> vecFaces;
};

/// Three numbers with six decimals, as the report has them.
std::string PointToString(const Point& p);

using Bounds = std::pair<Point, Point>;

/// Minimum and maximum; (1e6, 1e6, 1e6) and (-1e6, -1e6, -1e6) for nothing.
Bounds GetMeshBounds(const Mesh& mesh);
Bounds GetVerticesBounds(const Mesh& mesh, std::span<const int> vertices);
/// The vertex, not its place in the list; -1 for an empty list.
int FindNearestVertexInList(const Mesh& mesh, const Point& p, std::span<const int> vertices);
/// Everything within the given number of edges around v, v included.
void CollectVertexRing(const Mesh& mesh, int v, int depth, std::unordered_set<int>& ring);
/// The seeds and all that hangs together with them.
std::unordered_set<int> GetConnectedVertices(const Mesh& mesh, std::span<const int> seeds);

} // namespace Kiru::Mesh
