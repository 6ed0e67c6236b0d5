#include "kiru/mesh/shaping/fillloopbyears.h"

namespace Kiru::Mesh
{

namespace
{

/// Whether the hole's corner at b opens towards c, seen from the face that holds the border edge a, b.
bool IsConvex(const Mesh& mesh, int a, int b, int c)
{
    const int face = mesh.FindFaceByEdge(a, b);
    if (face < 0)
        return false;
    const Point origin = mesh.GetVertexPosition(a);
    Vector intoHole = (mesh.GetVertexPosition(b) - origin).Cross(mesh.GetFace(face).vNormal);
    intoHole.Normalize();
    return intoHole.Dot(mesh.GetVertexPosition(c) - origin) > 0.001f;
}

} // namespace

bool FillLoopByEars(Mesh& mesh, std::vector<int>& loop, float fFactor)
{
    if (loop.size() < 3)
        return true;
    float length = 0;
    for (size_t i = 0; i + 1 < loop.size(); ++i)
        length += mesh.GetVertexDistance(loop[i], loop[i + 1]);
    const float limit = length / static_cast<float>(loop.size()) * fFactor;

    // A flat hole never needs so many. Where the ring crosses itself, it could grow without end.
    size_t nSpareVertices = loop.size() * loop.size();
    size_t nMisses = 0;
    for (size_t i = 0; loop.size() > 2 && nMisses <= 4 * loop.size(); i = (i + 1) % loop.size()) {
        const size_t corner = (i + 1) % loop.size();
        const int a = loop[i];
        const int b = loop[corner];
        const int c = loop[(i + 2) % loop.size()];
        if (!IsConvex(mesh, a, b, c)) {
            ++nMisses;
            continue;
        }
        nMisses = 0;
        const int nFirstNewFace = mesh.GetFaceCount();
        if (mesh.GetVertexDistance(a, c) > limit && nSpareVertices > 0) {
            --nSpareVertices;
            const Point middle = (mesh.GetVertexPosition(a) + mesh.GetVertexPosition(c)) * 0.5f;
            const int added = mesh.AddVertex(middle + (middle - mesh.GetVertexPosition(b)) * 0.2f);
            mesh.AddQuad(a, added, c, b, false);
            loop[corner] = added;
        } else {
            mesh.AddFace(a, c, b, false);
            loop.erase(loop.begin() + static_cast<std::ptrdiff_t>(corner));
        }
        // The next corners are judged by these faces.
        for (int face = nFirstNewFace; face < mesh.GetFaceCount(); ++face)
            mesh.CalculateFaceNormal(face);
    }
    return true;
}

} // namespace Kiru::Mesh
