#include "kiru/mesh/shaping/capborderloop.h"

#include <unordered_map>

namespace Kiru::Mesh
{

namespace
{

/// How far a ring lies from the one before, as parts of the way from the border to the centre.
struct Stage {
    float fHorizontal;
    float fVertical;
};

// First flat, then bending towards the centre.
constexpr Stage Stages[] = {{0.1f, 0.0f}, {0.15f, 0.3f}, {0.15f, 0.3f}, {0.3f, 0.25f}, {0.2f, 0.1f}};

/// The inward copies of the rings' vertices. A copy can fall on a vertex that is there already, one of the
/// border even, so what is known about a vertex is kept here and not in its record.
class InwardCopies
{
public:
    InwardCopies(Mesh& mesh, const Point& centre) : mesh_(mesh), ptCentre_(centre) {}

    int Get(int vertex, const Stage& stage)
    {
        const auto [entry, bNew] = mapVertices_.try_emplace(vertex);
        if (bNew)
            entry->second.vToCentre = ptCentre_ - mesh_.GetVertexPosition(vertex);
        if (entry->second.nCopy >= 0)
            return entry->second.nCopy;

        const Vector toCentre = entry->second.vToCentre;
        Vertex copy;
        copy.ptPosition = mesh_.GetVertexPosition(vertex) + Vector(stage.fHorizontal * toCentre.x,
                                                                   stage.fHorizontal * toCentre.y,
                                                                   stage.fVertical * toCentre.z);
        copy.vNormal = toCentre;
        const int index = mesh_.AddVertex(copy);
        entry->second.nCopy = index;
        mapVertices_.try_emplace(index, Known{toCentre});
        return index;
    }

private:
    struct Known {
        /// From the border vertex where the line of copies began: each stage goes a part of the whole way.
        Vector vToCentre;
        int nCopy = -1;
    };

    Mesh& mesh_;
    Point ptCentre_;
    std::unordered_map<int, Known> mapVertices_;
};

} // namespace

void CapBorderLoop(Mesh& mesh, BorderLoop& loop, const Point& centre)
{
    const int top = mesh.AddVertex(centre);
    InwardCopies copies(mesh, mesh.GetVertexPosition(top));

    for (const Stage& stage : Stages) {
        // Two edges make no ring: the cap would end in a flap without volume.
        if (loop.size() < 5)
            break;
        size_t nKept = 0;
        for (size_t i = 0; i < loop.size(); i += 2) {
            BorderEdge edge = loop[i];
            const int from = copies.Get(edge.nFrom, stage);
            if (i + 1 < loop.size()) {
                const BorderEdge& next = loop[i + 1];
                const int to = copies.Get(next.nTo, stage);
                mesh.AddFace(edge.nTo, edge.nFrom, from, false);
                mesh.AddFace(to, edge.nTo, from, false);
                mesh.AddFace(next.nTo, next.nFrom, to, false);
                edge.nTo = to;
            } else {
                const int to = copies.Get(edge.nTo, stage);
                mesh.AddFace(edge.nTo, edge.nFrom, to, false);
                mesh.AddFace(from, to, edge.nFrom, false);
                edge.nTo = to;
            }
            edge.nFrom = from;
            loop[nKept++] = edge;
        }
        loop.resize(nKept);
    }
    for (const BorderEdge& edge : loop)
        mesh.AddFace(edge.nTo, edge.nFrom, top, false);
}

} // namespace Kiru::Mesh
