#pragma once

#include "kiru/contours/workmesh.h"
#include "kiru/utils/disjointsets.h"

#include <vector>

namespace Kiru::Contours
{

/// Removes faces until every edge has one or two opposed ones and every point one fan of them.
void MakeManifold(WorkMesh& mesh);
/// Which points hang together, and for the first of each part how many it has.
struct MeshParts {
    explicit MeshParts(const WorkMesh& mesh);

    Utils::DisjointSets points;
    std::vector<uint32_t> sizes;
};
/// Keeps the largest part, and those with at least this many points.
void RemoveSmallParts(WorkMesh& mesh, size_t nEnough = SIZE_MAX);
/// With faces between the points of the ring.
void FillRing(WorkMesh& mesh, const Ring& ring);
/// Leaves one closed part, if it can.
bool CloseMesh(WorkMesh& mesh);
/// Negative for a solid.
double GetVolume(const WorkMesh& mesh);

} // namespace Kiru::Contours
