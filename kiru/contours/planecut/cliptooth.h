#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/contours/workmesh.h"

namespace Kiru::Contours
{

/// That of the faces of a clipped tooth in the work mesh of its jaw.
constexpr uint8_t GetToothValue(uint32_t nTooth)
{
    return static_cast<uint8_t>(nTooth + 11);
}

/// The faces around a tooth, generously.
std::vector<uint32_t> FindToothArea(const WorkMesh& jaw, const OutlinedTooth& tooth);
/// As seen from the tip of the axis. The first point stays the first.
void SetContourClockWise(Chain& contour, const VectorD& axis);

/// Cuts the jaw along the tooth's contour and gives the smaller side the tooth's value. The contour is turned
/// clockwise, bound to the faces of the mesh and loses the points that lie on none. False when the cut can't
/// be made or parts nothing off; the teeth clipped before keep their faces.
bool ClipTooth(WorkMesh& jaw, OutlinedTooth& tooth);

} // namespace Kiru::Contours
