#include "kiru/mesh/shaping/stretchpatch.h"

#include "kiru/mesh/shaping/areneighbours.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace Kiru::Mesh
{

namespace
{

constexpr int MostRounds = 10;
constexpr int MostSweeps = 20;
/// Of a millimetre: what moves less has come to rest.
constexpr float Rest = 0.01f;

float GetDoubleArea(const Point& a, const Point& b, const Point& c)
{
    const Vector cross = (b - a).Cross(c - a);
    return std::sqrt(cross.Dot(cross));
}

int GetThirdCorner(const Face& face, int a, int b)
{
    const auto& corners = face.nVertices;
    return corners[0] != a && corners[0] != b   ? corners[0]
           : corners[1] != a && corners[1] != b ? corners[1]
                                                : corners[2];
}

void SetCorners(Mesh& mesh, int face, const std::array<int, 3>& corners)
{
    for (const int v : mesh.GetFace(face).nVertices)
        mesh.GetVertex(v).setFaces.erase(face);
    for (const int v : corners)
        mesh.GetVertex(v).setFaces.insert(face);
    mesh.GetFace(face).nVertices = corners;
}

/// Lets the two faces at an edge share the other diagonal, where that makes the patch smaller.
bool TurnEdge(Mesh& mesh, int face, int other, int a, int b)
{
    const int c = GetThirdCorner(mesh.GetFace(face), a, b);
    const int d = GetThirdCorner(mesh.GetFace(other), a, b);
    const Point ptA = mesh.GetVertexPosition(a), ptB = mesh.GetVertexPosition(b);
    const Point ptC = mesh.GetVertexPosition(c), ptD = mesh.GetVertexPosition(d);
    const float area = GetDoubleArea(ptA, ptB, ptC) + GetDoubleArea(ptA, ptB, ptD);
    const float turned = GetDoubleArea(ptA, ptD, ptC) + GetDoubleArea(ptB, ptC, ptD);
    if (!(turned < 0.99f * area) || c == d || AreNeighbours(mesh, c, d))
        return false;
    SetCorners(mesh, face, {a, d, c});
    SetCorners(mesh, other, {b, c, d});
    return true;
}

bool TurnEdges(Mesh& mesh, int nFirstFace)
{
    bool bTurned = false;
    for (int face = nFirstFace; face < mesh.GetFaceCount(); ++face) {
        for (int i = 0; i < 3; ++i) {
            const int a = mesh.GetFace(face).nVertices[i], b = mesh.GetFace(face).nVertices[(i + 1) % 3];
            // Once for each edge, and so that the many faces of a new vertex needn't be searched.
            if (a < b)
                continue;
            const int other = mesh.FindFaceByEdge(b, a);
            if (other >= nFirstFace && TurnEdge(mesh, face, other, a, b))
                bTurned = true;
        }
    }
    return bTurned;
}

/// Moves a vertex to where its neighbours pull it, and tells how far. The weights are mean value coordinates:
/// among neighbours on a plane it is at rest wherever it is.
float RelaxVertex(Mesh& mesh, int vertex)
{
    const Point p = mesh.GetVertexPosition(vertex);
    Vector pull;
    float sum = 0;
    for (const int face : mesh.GetVertex(vertex).setFaces) {
        const auto& corners = mesh.GetFace(face).nVertices;
        const int at = corners[0] == vertex ? 0 : corners[1] == vertex ? 1 : 2;
        const Vector toA = mesh.GetVertexPosition(corners[(at + 1) % 3]) - p;
        const Vector toB = mesh.GetVertexPosition(corners[(at + 2) % 3]) - p;
        const Vector cross = toA.Cross(toB);
        const float lengthA = std::sqrt(toA.Dot(toA)), lengthB = std::sqrt(toB.Dot(toB));
        const float halfTangent = std::sqrt(cross.Dot(cross)) / (lengthA * lengthB + toA.Dot(toB));
        const float weightA = halfTangent / lengthA, weightB = halfTangent / lengthB;
        pull += toA * weightA + toB * weightB;
        sum += weightA + weightB;
    }
    pull = pull / sum;
    const float distance = std::sqrt(pull.Dot(pull));
    // Not a number where the vertex lies on an edge around it.
    if (!(distance < std::numeric_limits<float>::max()))
        return 0;
    mesh.GetVertex(vertex).ptPosition = p + pull;
    return distance;
}

} // namespace

void StretchPatch(Mesh& mesh, int nFirstVertex, int nFirstFace)
{
    for (int round = 0; round < MostRounds; ++round) {
        float farthest = Rest;
        for (int sweep = 0; sweep < MostSweeps && farthest >= Rest; ++sweep) {
            farthest = 0;
            for (int vertex = nFirstVertex; vertex < mesh.GetVertexCount(); ++vertex)
                farthest = std::max(farthest, RelaxVertex(mesh, vertex));
        }
        if (!TurnEdges(mesh, nFirstFace))
            break;
    }
}

} // namespace Kiru::Mesh
