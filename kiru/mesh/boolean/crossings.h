#pragma once

#include "kiru/mesh/boolean/nearfaces.h"

#include <algorithm>
#include <span>

namespace Kiru::Mesh::Boolean
{

/// A place where an edge of one operand passes through a face of the other. Nothing else happens where two
/// surfaces cross, since no point lies exactly on a face.
struct Piercing {
    /// The ends of the edge in ascending order.
    uint32_t nLower;
    uint32_t nUpper;
    uint32_t nFace;
    /// 1 when the edge, seen from its lower end, passes into the other operand here, -1 when out of it.
    int nStep;
    /// Where on the edge, from 0 to 1.
    double dPosition;
};

/// Two faces cross along a line between two piercings. From start to end it has the inner part of the first
/// operand's face on one hand and the outer part on the other, always the same way round.
struct FaceCrossing {
    std::array<uint32_t, 2> nFaces;
    uint32_t nStart;
    uint32_t nEnd;
};

struct PiercedEdge {
    uint32_t nLower;
    uint32_t nUpper;
    /// Its piercings in order, from the lower end.
    uint32_t nFirst;
    uint32_t nEnd;
};

struct Crossings {
    std::vector<Piercing> piercings;
    /// The piercings' places on the surfaces as they were given.
    std::vector<Math::Point> points;
    std::vector<FaceCrossing> faceCrossings;
    std::vector<PiercedEdge> edges;
    /// Where those begin that have this lower end, for each vertex and one more.
    std::vector<uint32_t> firstEdges;

    /// Null for an edge that isn't pierced.
    const PiercedEdge* FindEdge(uint32_t a, uint32_t b) const
    {
        const auto [nLower, nUpper] = std::minmax(a, b);
        const std::span atLower(edges.data() + firstEdges[nLower], edges.data() + firstEdges[nLower + 1]);
        const auto edge = std::ranges::lower_bound(atLower, nUpper, {}, &PiercedEdge::nUpper);
        return edge != atLower.end() && edge->nUpper == nUpper ? &*edge : nullptr;
    }
};

/// Whether an edge passes through a face, given that its ends lie on different sides.
bool IsPierced(const WorkingMesh& mesh, uint32_t a, uint32_t b, const Corners& face);

/// Second stage: where the two surfaces cross, among the faces that are near each other.
Crossings FindCrossings(const WorkingMesh& mesh, const FaceLists& near);

/// The pairs of faces from two lists that cross.
std::vector<std::array<uint32_t, 2>> FindCrossingFaces(const WorkingMesh& mesh, const FaceLists& faces);

} // namespace Kiru::Mesh::Boolean
