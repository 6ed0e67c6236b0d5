#include "kiru/mesh/shaping/stretchpatch.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace Kiru::Mesh
{

namespace
{

constexpr int MostSweeps = 20;
/// Of a millimetre: what moves less has come to rest.
constexpr float Rest = 0.01f;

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

void StretchPatch(Mesh& mesh, int nFirstVertex)
{
    float farthest = Rest;
    for (int sweep = 0; sweep < MostSweeps && farthest >= Rest; ++sweep) {
        farthest = 0;
        for (int vertex = nFirstVertex; vertex < mesh.GetVertexCount(); ++vertex)
            farthest = std::max(farthest, RelaxVertex(mesh, vertex));
    }
}

} // namespace Kiru::Mesh
