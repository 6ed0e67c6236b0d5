#pragma once

#include "kiru/contours/workmesh.h"

#include <functional>

namespace Kiru::Contours
{

/// Some of its faces pass through others. Rounds its points as they will be stored.
bool HasCrossings(WorkMesh& mesh);
/// The faces of a closed mesh that go through each other are smoothed out or, where that doesn't help, cut
/// out and their hole filled; of two such faces one has to be among the suspects. False when some are left,
/// or the mesh is no longer closed. Fixed points keep their places and their faces.
bool RemoveCrossings(
    WorkMesh& mesh, std::vector<uint32_t> suspects, bool bSmoothFacesOnly = false,
    const std::function<bool(uint32_t)>& isFixed = [](uint32_t) { return false; });

/// Where a point of the solid would have to go to leave the other one.
struct Intrusion {
    uint32_t nPoint;
    VectorD vWayOut;
};

/// Of the points that lie deeper than this in the other solid.
std::vector<Intrusion> FindIntrusions(const WorkMesh& solid, const WorkMesh& other, double fDepth);

} // namespace Kiru::Contours
