#pragma once

#include "kiru/contours/workmesh.h"

namespace Kiru::Contours
{

/// Removes faces until every edge has one or two opposed ones and every point one fan of them.
void MakeManifold(WorkMesh& mesh);
/// Keeps the largest part, and those with at least this many points or this share of its points.
void RemoveSmallParts(WorkMesh& mesh, size_t nEnough = SIZE_MAX, double fShare = 2);
/// With faces between the points of the ring.
void FillRing(WorkMesh& mesh, const Ring& ring);
/// Leaves one closed part, if it can.
bool CloseMesh(WorkMesh& mesh);
/// Negative for a solid.
double GetVolume(const WorkMesh& mesh);

} // namespace Kiru::Contours
