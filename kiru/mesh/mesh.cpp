/*
 * Keeps a triangle mesh in a table of vertices and one of faces, whose indices hold until Compact.
 * Each vertex lists the live faces at it, and searches by edge read these lists, so adding and
 * removing faces has to keep both sides in step. A grid leads from a position to its vertex and
 * makes equal points one. Removal only flags; a stale grid entry goes when a lookup meets it.
 * Compact drops what is flagged, renumbers the rest and builds lists and grid anew.
 */
#include "kiru/mesh/mesh.h"

#include "kiru/mesh/vertexrings.h"

#include <algorithm>
#include <bit>
#include <cmath>

namespace Kiru::Mesh
{

namespace
{

// The direction counts: a face with corners 4, 7, 9 holds 7 to 9 and 9 to 4, but not 9 to 7.
bool HoldsEdge(const Face& face, int from, int to)
{
    const auto& [a, b, c] = face.nVertices;
    return (a == from && b == to) || (b == from && c == to) || (c == from && a == to);
}

/// Zero where there is no direction: v is zero or not a number.
Vector GetDirection(const Vector& v)
{
    const float length = std::sqrt(v.Dot(v));
    return length > 0 ? v / length : Vector();
}

Vector GetFaceNormal(const Point& a, const Point& b, const Point& c)
{
    // In double, so that the smallest faces still have a normal.
    const Math::VectorD ab = Math::PointD(b) - Math::PointD(a);
    const Math::VectorD normal = ab.Cross(Math::PointD(c) - Math::PointD(a));
    const double length = normal.Length();
    if (!(length > 0))
        return {};
    return {static_cast<float>(normal.x / length), static_cast<float>(normal.y / length),
            static_cast<float>(normal.z / length)};
}

/// The index of the point that came last with each hash.
class RecentPoints
{
public:
    int Find(const Point& p) const
    {
        // Different points can share a slot, so the whole point is compared. A slot never written
        // gives -1, whatever point it holds.
        const Entry& entry = vecEntries[Hash(p)];
        return entry.p.x == p.x && entry.p.y == p.y && entry.p.z == p.z ? entry.nIndex : -1;
    }
    void Remember(const Point& p, int nIndex) { vecEntries[Hash(p)] = {p, nIndex}; }

private:
    static constexpr int Bits = 12;

    struct Entry {
        Point p;
        int nIndex = -1;
    };

    static size_t Hash(const Point& p)
    {
        // The upper 12 bits of the sum make a slot from 0 to 4095. 0 and -0 differ in their bits
        // and may miss each other, which only costs a look into the grid.
        return (std::bit_cast<uint32_t>(p.x) * 0x9E3779B97F4A7C15u +
                std::bit_cast<uint32_t>(p.y) * 0xC2B2AE3D27D4EB4Fu +
                std::bit_cast<uint32_t>(p.z) * 0x165667B19E3779F9u) >>
               (64 - Bits);
    }

    std::vector<Entry> vecEntries = std::vector<Entry>(size_t(1) << Bits);
};

} // namespace

void Mesh::Clear()
{
    mapPoints.Clear();
    vecVertices.clear();
    vecFaces.clear();
    nVertexCount = 0;
    nFaceCount = 0;
}

void Mesh::Reserve(size_t nVertices, size_t nFaces)
{
    mapPoints.Reserve(nVertices);
    // Most algorithms add a little to a mesh, which mustn't move it as a whole. Unused room costs nothing.
    vecVertices.reserve(nVertices + nVertices / 4);
    vecFaces.reserve(nFaces + nFaces / 4);
}

int Mesh::FindOrAddVertex(const Point& p, bool& bNew)
{
    bNew = false;
    // Removed vertices stay in the grid until someone comes across them.
    int found;
    // A loop, since behind a flagged vertex another one may be found at the same place. It ends
    // only because Erase takes out what Find has found.
    while ((found = mapPoints.Find(p)) >= 0) {
        if (!vecVertices[found].bDeleted)
            return found;
        mapPoints.Erase(p);
    }
    bNew = true;
    const int index = GetVertexCount();
    vecVertices.emplace_back().ptPosition = p;
    mapPoints.Insert(p, index);
    ++nVertexCount;
    return index;
}

int Mesh::AddVertex(float x, float y, float z)
{
    return AddVertex(Point(x, y, z));
}

int Mesh::AddVertex(const Point& p)
{
    bool isNew;
    return FindOrAddVertex(p, isNew);
}

int Mesh::AddVertex(const Vertex& v)
{
    // v may lie in the table, which can move.
    const Vector normal = v.vNormal;
    const Geometry::Colour colour = v.colour;
    const int mark = v.nMark;
    bool isNew;
    const int index = FindOrAddVertex(v.ptPosition, isNew);
    if (isNew) {
        vecVertices[index].vNormal = normal;
        vecVertices[index].colour = colour;
        vecVertices[index].nMark = mark;
    }
    return index;
}

std::vector<int> Mesh::AddVertices(std::span<const Point> points)
{
    // Most points of a file were there a few triangles before. The rest cost a look into a table far larger
    // than the cache, so the memory for a batch of them is asked for before the first is needed.
    constexpr size_t Batch = 256;
    // Lives for this call only: no vertex is removed or renumbered meanwhile, so the indices it
    // remembers stay good.
    RecentPoints recent;
    std::vector<int> indices(points.size());
    for (size_t first = 0; first < points.size(); first += Batch) {
        const size_t last = std::min(first + Batch, points.size());
        for (size_t i = first; i < last; ++i) {
            if (recent.Find(points[i]) < 0)
                mapPoints.Prefetch(points[i]);
        }
        for (size_t i = first; i < last; ++i) {
            indices[i] = recent.Find(points[i]);
            if (indices[i] < 0) {
                indices[i] = AddVertex(points[i]);
                recent.Remember(points[i], indices[i]);
            }
        }
    }
    return indices;
}

// All checks come before the first change, so a refused face leaves the mesh as it was.
int Mesh::AddFace(int a, int b, int c, bool bSurface)
{
    if (!IsVertexValid(a))
        return -1;
    if (!IsVertexValid(b))
        return -2;
    if (!IsVertexValid(c))
        return -3;
    if (a == b || b == c || c == a)
        return -4;
    const int index = GetFaceCount();
    Face& face = vecFaces.emplace_back();
    face.nVertices = {a, b, c};
    face.bSurface = bSurface;
    for (int v : face.nVertices)
        vecVertices[v].setFaces.push_back(index);
    ++nFaceCount;
    return index;
}

// Both faces run round in the order a, b, c, d. With ac of length 1 and bd of length 2 the cut is
// along ac; equal lengths cut along bd. With c equal to d AddFace refuses one face and a single
// one is left.
bool Mesh::AddQuad(int a, int b, int c, int d, bool bSurface)
{
    if (!IsVertexValid(a) || !IsVertexValid(b) || !IsVertexValid(c) || !IsVertexValid(d))
        return false;
    if (GetVertexDistance(b, d) > GetVertexDistance(a, c)) {
        AddFace(a, b, c, bSurface);
        AddFace(c, d, a, bSurface);
    } else {
        AddFace(b, c, d, bSurface);
        AddFace(d, a, b, bSurface);
    }
    return true;
}

bool Mesh::RemoveFace(int f)
{
    if (!IsFaceValid(f))
        return false;
    for (int v : vecFaces[f].nVertices)
        vecVertices[v].setFaces.erase(f);
    vecFaces[f].bDeleted = 1;
    --nFaceCount;
    return true;
}

void Mesh::RemoveFaces(std::span<const int> faces)
{
    std::vector<int> removed;
    removed.reserve(faces.size());
    for (int f : faces) {
        if (IsFaceValid(f)) {
            // Flagged before any list is touched, so that one pass over a list drops all the faces
            // that go. An index given twice is no longer valid the second time and is counted
            // once.
            vecFaces[f].bDeleted = 1;
            removed.push_back(f);
        }
    }
    nFaceCount -= static_cast<int>(removed.size());
    for (int f : removed) {
        for (int v : vecFaces[f].nVertices)
            vecVertices[v].setFaces.erase_if([&](int other) { return vecFaces[other].bDeleted != 0; });
    }
}

bool Mesh::RemoveVertex(int v)
{
    if (!IsVertexValid(v))
        return false;
    // Taken out of the vertex first, since RemoveFace erases from the very list that this loop
    // would be reading.
    const FaceSet faces = std::move(vecVertices[v].setFaces);
    for (int f : faces)
        RemoveFace(f);
    vecVertices[v].bDeleted = true;
    --nVertexCount;
    return true;
}

void Mesh::RemoveUnusedVertices()
{
    for (Vertex& vertex : vecVertices) {
        if (!vertex.bDeleted && vertex.setFaces.empty()) {
            vertex.bDeleted = true;
            --nVertexCount;
        }
    }
}

// Live records slide down over the flagged ones in their old order: of the vertices 0 to 3 with 1
// deleted, newIndex becomes 0, -1, 1, 2. The face lists are emptied and filled again, as both
// kinds of index change. Indices that callers have kept may be void afterwards.
void Mesh::Compact()
{
    std::vector<int> newIndex(vecVertices.size(), -1);
    size_t vertices = 0;
    for (size_t v = 0; v < vecVertices.size(); ++v) {
        if (vecVertices[v].bDeleted)
            continue;
        newIndex[v] = static_cast<int>(vertices);
        // Avoids a move onto itself, which could empty the record.
        if (v != vertices)
            vecVertices[vertices] = std::move(vecVertices[v]);
        vecVertices[vertices++].setFaces.clear();
    }
    vecVertices.resize(vertices);

    size_t faces = 0;
    for (const Face& face : vecFaces) {
        if (face.bDeleted)
            continue;
        Face& kept = vecFaces[faces] = face;
        for (int& v : kept.nVertices) {
            // Not -1 as long as no live face has a deleted corner, which RemoveVertex sees to by
            // removing the faces first.
            v = newIndex[v];
            vecVertices[v].setFaces.push_back(static_cast<int>(faces));
        }
        ++faces;
    }
    vecFaces.resize(faces);

    constexpr size_t Ahead = 32;
    mapPoints.Clear();
    mapPoints.Reserve(vertices);
    for (size_t v = 0; v < vertices; ++v) {
        if (v + Ahead < vertices)
            mapPoints.Prefetch(vecVertices[v + Ahead].ptPosition);
        // Of vertices that have moved to one place the first gets it in the grid; the others stay
        // in the table, but AddVertex no longer gives them.
        if (mapPoints.Find(vecVertices[v].ptPosition) < 0)
            mapPoints.Insert(vecVertices[v].ptPosition, static_cast<int>(v));
    }
}

std::vector<int> Mesh::GetValidVertices() const
{
    std::vector<int> valid;
    valid.reserve(nVertexCount);
    for (int v = 0; v < GetVertexCount(); ++v) {
        if (!vecVertices[v].bDeleted)
            valid.push_back(v);
    }
    return valid;
}

std::vector<int> Mesh::GetValidFaces() const
{
    std::vector<int> valid;
    valid.reserve(nFaceCount);
    for (int f = 0; f < GetFaceCount(); ++f) {
        if (!vecFaces[f].bDeleted)
            valid.push_back(f);
    }
    return valid;
}

float Mesh::GetVertexDistance(int i, int j) const
{
    return vecVertices[i].ptPosition.Distance(vecVertices[j].ptPosition);
}

// The faces come first, as the vertices add up their normals. Each face with an area counts with
// length 1, however large it is, and where the sum is zero so is the vertex normal.
void Mesh::CalculateNormals()
{
    for (int f = 0; f < GetFaceCount(); ++f)
        CalculateFaceNormal(f);
    for (int v = 0; v < GetVertexCount(); ++v) {
        Vertex& vertex = vecVertices[v];
        if (vertex.bDeleted)
            continue;
        Vector sum;
        for (int f : vertex.setFaces)
            sum += vecFaces[f].vNormal;
        vertex.vNormal = GetDirection(sum);
    }
}

void Mesh::CalculateFaceNormal(int f)
{
    if (!IsFaceValid(f))
        return;
    const auto& [a, b, c] = vecFaces[f].nVertices;
    vecFaces[f].vNormal =
        GetFaceNormal(vecVertices[a].ptPosition, vecVertices[b].ptPosition, vecVertices[c].ptPosition);
}

// m[12] to m[14] hold the shift: the identity with m[12] = 5 takes (1, 2, 3) to (6, 2, 3). The
// division by w is left out where w is 1 but for rounding.
void Mesh::Transform(const float m[16])
{
    for (Vertex& vertex : vecVertices) {
        if (vertex.bDeleted)
            continue;
        const Point p = vertex.ptPosition;
        const float w = p.x * m[3] + p.y * m[7] + p.z * m[11] + m[15];
        Point moved(p.x * m[0] + p.y * m[4] + p.z * m[8] + m[12],
                    p.x * m[1] + p.y * m[5] + p.z * m[9] + m[13],
                    p.x * m[2] + p.y * m[6] + p.z * m[10] + m[14]);
        if (std::abs(w - 1.0f) > 0.0001f)
            moved = moved / w;
        vertex.ptPosition = moved;
    }
}

// Reads only the faces at from, as a face with this edge has to be in that list. Where several
// hold the edge, the first in the list is given.
int Mesh::FindFaceByEdge(int from, int to) const
{
    if (from == to || !IsVertexValid(from) || !IsVertexValid(to))
        return -1;
    for (int f : vecVertices[from].setFaces) {
        if (HoldsEdge(vecFaces[f], from, to))
            return f;
    }
    return -1;
}

// True for one direction at most: of an inner edge both directions are held, of a border edge only
// the one in which its face runs.
bool Mesh::IsBorderEdge(int a, int b) const
{
    return FindFaceByEdge(a, b) >= 0 && FindFaceByEdge(b, a) < 0;
}

// Looks only at the edge by which each face leaves v. Each face also has one that arrives, so
// unless a directed edge is held twice, a gap among those comes with a gap among the leaving ones.
// A vertex without faces is no border vertex.
bool Mesh::IsBorderVertex(int v) const
{
    if (!IsVertexValid(v))
        return false;
    const FaceSet& faces = vecVertices[v].setFaces;
    return std::any_of(faces.begin(), faces.end(), [&](int f) {
        const auto& corners = vecFaces[f].nVertices;
        const int at = corners[0] == v ? 0 : corners[1] == v ? 1 : 2;
        return FindFaceByEdge(corners[(at + 1) % 3], v) < 0;
    });
}

std::vector<int> Mesh::GetFaceNeighbours(int f) const
{
    std::vector<int> neighbours;
    if (!IsFaceValid(f))
        return neighbours;
    const auto& corners = vecFaces[f].nVertices;
    for (int i = 0; i < 3; ++i) {
        const int neighbour = FindFaceByEdge(corners[(i + 1) % 3], corners[i]);
        if (neighbour >= 0)
            neighbours.push_back(neighbour);
    }
    return neighbours;
}

std::vector<int> Mesh::GetVertexNeighbours(int v) const
{
    std::vector<int> neighbours;
    if (!IsVertexValid(v))
        return neighbours;
    neighbours.reserve(2 * vecVertices[v].setFaces.size());
    for (int f : vecVertices[v].setFaces) {
        for (int corner : vecFaces[f].nVertices) {
            if (corner != v)
                neighbours.push_back(corner);
        }
    }
    // Two faces at an edge both name its far end, so an inner vertex has collected each neighbour
    // twice.
    std::sort(neighbours.begin(), neighbours.end());
    neighbours.erase(std::unique(neighbours.begin(), neighbours.end()), neighbours.end());
    return neighbours;
}

std::vector<BorderEdge> Mesh::GetBorderEdges() const
{
    // Vertex by vertex: each face is read three times, which beats looking across each of its edges.
    std::vector<BorderEdge> edges;
    std::vector<int> before;
    for (int v = 0; v < GetVertexCount(); ++v) {
        const FaceSet& faces = vecVertices[v].setFaces;
        before.clear();
        // With the faces (0, 1, 2) and (0, 2, 3), vertex 0 has 2 and 3 before it and 1 and 2 after
        // it. No edge arrives from 1, so 0 to 1 is a border edge.
        for (int f : faces) {
            const auto& [a, b, c] = vecFaces[f].nVertices;
            before.push_back(a == v ? c : b == v ? a : b);
        }
        for (int f : faces) {
            const auto& [a, b, c] = vecFaces[f].nVertices;
            const int next = a == v ? b : b == v ? c : a;
            if (std::find(before.begin(), before.end(), next) == before.end())
                edges.push_back({v, next, f, -1});
        }
    }
    const auto getOrder = [&](const BorderEdge& edge) {
        const auto& corners = vecFaces[edge.nFace].nVertices;
        return std::pair(edge.nFace, edge.nFrom == corners[0] ? 0 : edge.nFrom == corners[1] ? 1 : 2);
    };
    std::sort(edges.begin(), edges.end(),
              [&](const BorderEdge& a, const BorderEdge& b) { return getOrder(a) < getOrder(b); });
    return edges;
}

std::vector<BorderEdge> Mesh::GetEdges() const
{
    const std::vector<int> faces = GetValidFaces();
    std::vector<BorderEdge> edges(3 * faces.size());
    for (size_t i = 0; i < edges.size(); ++i) {
        // Entry 7 is the second edge of the third live face: 7 / 3 is 2, 7 % 3 is 1. An edge
        // between two faces comes twice, once in each direction.
        const int face = faces[i / 3];
        const auto& corners = vecFaces[face].nVertices;
        const int from = corners[i % 3], to = corners[(i + 1) % 3];
        edges[i] = {from, to, face, FindFaceByEdge(to, from)};
    }
    return edges;
}

// Compares squares of distances, so the start value leaves out vertices about 1e6 or more away.
// Equal distances go to the lower index; -1 means that none was near enough.
int Mesh::FindNearestVertex(const Point& p) const
{
    int nearest = -1;
    float best = 1e12f;
    for (int v = 0; v < GetVertexCount(); ++v) {
        if (vecVertices[v].bDeleted)
            continue;
        const Vector offset = vecVertices[v].ptPosition - p;
        const float distance = offset.Dot(offset);
        if (distance < best) {
            best = distance;
            nearest = v;
        }
    }
    return nearest;
}

int Mesh::FindNearestVertex(float x, float y, float z) const
{
    return FindNearestVertex(Point(x, y, z));
}

Bounds GetMeshBounds(const Mesh& mesh)
{
    return GetVerticesBounds(mesh, mesh.GetValidVertices());
}

Bounds GetVerticesBounds(const Mesh& mesh, std::span<const int> vertices)
{
    // Starts inside out, so that the first point sets both ends, provided its coordinates lie
    // within 1e6 of zero. A coordinate that is not a number changes nothing.
    Point low(1e6f, 1e6f, 1e6f);
    Point high(-1e6f, -1e6f, -1e6f);
    for (int v : vertices) {
        const Point& p = mesh.GetVertex(v).ptPosition;
        low = {std::min(low.x, p.x), std::min(low.y, p.y), std::min(low.z, p.z)};
        high = {std::max(high.x, p.x), std::max(high.y, p.y), std::max(high.z, p.z)};
    }
    return {low, high};
}

int FindNearestVertexInList(const Mesh& mesh, const Point& p, std::span<const int> vertices)
{
    int nearest = -1;
    float best = 1e12f;
    for (int v : vertices) {
        const Vector offset = mesh.GetVertex(v).ptPosition - p;
        const float distance = offset.Dot(offset);
        if (distance < best) {
            best = distance;
            nearest = v;
        }
    }
    return nearest;
}

void CollectVertexRing(const Mesh& mesh, int v, int depth, std::unordered_set<int>& ring)
{
    // The ring may hold vertices of an earlier call, through which this one has to pass.
    ring.merge(GrowVertexRings(mesh, depth, std::span(&v, 1)));
}

std::unordered_set<int> GetConnectedVertices(const Mesh& mesh, std::span<const int> seeds)
{
    // The depth is no limit here, so the rings grow until nothing new is reached.
    return GrowVertexRings(mesh, std::numeric_limits<int>::max(), seeds);
}

} // namespace Kiru::Mesh
