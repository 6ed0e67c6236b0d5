#pragma once

#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/mesh/boxhierarchy.h"
#include "kiru/utils/workarray.h"

namespace Kiru::Mesh
{

/// To find the faces of a surface by their place.
struct FaceBoxes {
    explicit FaceBoxes(const BooleanOperand& surface);

    Utils::WorkArray<Math::BoundingBox> boxes;
    BoxHierarchy hierarchy;
};

/// The faces that pass through others of the same surface, in ascending order.
std::vector<uint32_t> FindSelfCrossings(const BooleanOperand& surface, const FaceBoxes& boxes);

} // namespace Kiru::Mesh
