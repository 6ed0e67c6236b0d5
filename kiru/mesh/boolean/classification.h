#pragma once

#include "kiru/mesh/boolean/crossings.h"

namespace Kiru::Mesh::Boolean
{

/// How deep each vertex lies in the other operand: 0 outside, 1 inside, more where that operand overlaps
/// itself.
struct Depths {
    /// For the vertices of shells that don't meet the other operand.
    static constexpr int32_t Unreached = INT32_MIN;

    Utils::WorkArray<int32_t> atVertices;
    /// False when nobody could tell it of a part.
    bool bKnown = true;
};

/// Third stage: tells the inside of each operand from its outside, beginning at the crossings. The mesh is
/// left as it was.
Depths ClassifyVertices(WorkingMesh& mesh, const FaceLists& near, const Crossings& crossings);

} // namespace Kiru::Mesh::Boolean
