#include "kiru/mesh/shaping/smoothborderedges.h"

#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/shaping/areneighbours.h"
#include "kiru/mesh/shaping/updateborderedges.h"

#include <algorithm>
#include <deque>

namespace Kiru::Mesh
{

namespace
{

constexpr size_t LongestSmallHole = 50;

/// As CalculateNormals does, but only at the vertices of the loop.
void CalculateBorderNormals(Mesh& mesh, const BorderLoop& loop)
{
    for (const BorderEdge& edge : loop) {
        Vertex& vertex = mesh.GetVertex(edge.nFrom);
        Vector sum;
        for (const int face : vertex.setFaces) {
            mesh.CalculateFaceNormal(face);
            sum += mesh.GetFace(face).vNormal;
        }
        sum.Normalize();
        vertex.vNormal = sum;
    }
}

/// How far b lies inwards of the line from a to c, measured along the surface.
float GetNotchDepth(const Vertex& a, const Vertex& b, const Vertex& c)
{
    Vector inwards = (a.vNormal + b.vNormal + c.vNormal).Cross(c.ptPosition - a.ptPosition);
    inwards.Normalize();
    return inwards.Dot(b.ptPosition - a.ptPosition);
}

bool IsSharp(const Point& a, const Point& b, const Point& c)
{
    return a.Distance(c) <= 0.75f * (a.Distance(b) + b.Distance(c));
}

bool CloseNotch(Mesh& mesh, int a, int b, int c)
{
    if (AreNeighbours(mesh, a, c))
        return false;
    const int face = mesh.AddFace(a, c, b, true);
    mesh.CalculateFaceNormal(face);
    return face >= 0;
}

void SmoothLoop(Mesh& mesh, const BorderLoop& loop, bool bAlongSurface)
{
    std::deque<int> border;
    for (const BorderEdge& edge : loop)
        border.push_back(edge.nFrom);
    size_t nSteps = loop.size();
    // Rags cut a border into chains, and the ends of one may lie far apart.
    if (loop.back().nTo != loop.front().nFrom) {
        border.push_back(loop.back().nTo);
        --nSteps;
    }

    for (size_t step = 0; step < nSteps; ++step) {
        const int a = border[0], b = border[1], c = border[2];
        const Point& ptA = mesh.GetVertex(a).ptPosition;
        const Point& ptC = mesh.GetVertex(c).ptPosition;
        Point& ptB = mesh.GetVertex(b).ptPosition;
        const Point centre = (ptA + ptB + ptC) / 3.0f;
        const bool bNotch = GetNotchDepth(mesh.GetVertex(a), mesh.GetVertex(b), mesh.GetVertex(c)) > 0.01f;
        if (bNotch && IsSharp(ptA, ptB, ptC) && CloseNotch(mesh, a, b, c)) {
            // b has left the border. The queue keeps its length, which ends the walk after one round.
            border.erase(border.begin() + 1);
            border.push_back(border.back());
            continue;
        }
        Vector way = (centre - ptB) * (bNotch ? 1.0f : 0.2f);
        if (bAlongSurface) {
            const Vector& vNormal = mesh.GetVertex(b).vNormal;
            way -= vNormal * way.Dot(vNormal);
        }
        ptB = ptB + way;
        border.pop_front();
        border.push_back(a);
    }
}

} // namespace

void SmoothBorderEdges(Mesh& mesh, int nIterations, bool bAlongSurface)
{
    SmoothBorderEdges(mesh, mesh.GetBorderEdges(), nIterations, bAlongSurface);
}

void SmoothBorderEdges(Mesh& mesh, std::vector<BorderEdge> edges, int nIterations, bool bAlongSurface)
{
    int nKnownFaces = 0;
    for (int iteration = 0; iteration < nIterations; ++iteration) {
        if (iteration > 0)
            UpdateBorderEdges(mesh, edges, nKnownFaces);
        nKnownFaces = mesh.GetFaceCount();

        std::vector<BorderLoop> loops = GetBorderLoops(edges);
        std::erase_if(loops, [](const BorderLoop& loop) { return loop.size() <= LongestSmallHole; });
        // Until the last iteration nobody sees the others.
        if (iteration + 1 == nIterations) {
            mesh.CalculateNormals();
        } else {
            for (const BorderLoop& loop : loops)
                CalculateBorderNormals(mesh, loop);
        }
        for (const BorderLoop& loop : loops)
            SmoothLoop(mesh, loop, bAlongSurface);
    }
}

} // namespace Kiru::Mesh
