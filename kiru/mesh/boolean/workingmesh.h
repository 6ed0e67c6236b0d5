#pragma once

#include "kiru/mesh/boolean/gridplane.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/utils/workarray.h"

#include <algorithm>

namespace Kiru::Mesh::Boolean
{

using Corners = std::array<uint32_t, 3>;

struct GridBox {
    GridPoint lower{INT32_MAX, INT32_MAX, INT32_MAX};
    GridPoint upper{INT32_MIN, INT32_MIN, INT32_MIN};

    void Extend(const GridBox& b)
    {
        lower = {std::min(lower.x, b.lower.x), std::min(lower.y, b.lower.y), std::min(lower.z, b.lower.z)};
        upper = {std::max(upper.x, b.upper.x), std::max(upper.y, b.upper.y), std::max(upper.z, b.upper.z)};
    }
    void Extend(const GridPoint& p) { Extend({p, p}); }
    void Expand(int32_t nSteps)
    {
        lower = {lower.x - nSteps, lower.y - nSteps, lower.z - nSteps};
        upper = {upper.x + nSteps, upper.y + nSteps, upper.z + nSteps};
    }
    GridBox Common(const GridBox& b) const
    {
        return {{std::max(lower.x, b.lower.x), std::max(lower.y, b.lower.y), std::max(lower.z, b.lower.z)},
                {std::min(upper.x, b.upper.x), std::min(upper.y, b.upper.y), std::min(upper.z, b.upper.z)}};
    }
    bool IsEmpty() const { return lower.x > upper.x || lower.y > upper.y || lower.z > upper.z; }
    bool Meets(const GridBox& b) const
    {
        // Without branches, as nobody can foretell them: most of the search is spent here.
        return (lower.x <= b.upper.x) & (b.lower.x <= upper.x) & (lower.y <= b.upper.y) &
               (b.lower.y <= upper.y) & (lower.z <= b.upper.z) & (b.lower.z <= upper.z);
    }
};

/// Where an operand lies in the arrays of the working mesh.
struct BooleanOperandData {
    uint32_t nFirstVertex = 0;
    uint32_t nVertexEnd = 0;
    uint32_t nFirstFace = 0;
    /// From here on the faces only bridge open borders: they take part, but never reach the result.
    uint32_t nBridgeFace = 0;
    uint32_t nFaceEnd = 0;
    bool bInsideOut = false;
    GridBox box;
    /// As in BooleanOperand.
    std::function<std::optional<int>(const Math::Point&)> findDepth;
};

/// Both operands in one list of vertices and faces. Every face side has its counterpart: each edge is run
/// through as often in one direction as in the other. All that follows rests on this alone.
struct WorkingMesh {
    Utils::WorkArray<Math::Point> positions;
    /// The positions on which sides are tested. Near the second operand those of the first are shifted a
    /// little along their normals, outwards for a union, else inwards, so that flush and touching faces
    /// clearly cross or clearly don't.
    Utils::WorkArray<GridPoint> grid;
    /// A face with two equal corners stays in its place and is skipped.
    Utils::WorkArray<Corners> faces;
    double dStepsPerUnit = 1;
    /// How far the first operand is shifted, in steps of the grid.
    int32_t nShift = 0;
    std::array<BooleanOperandData, 2> operands;

    int GetVertexOperand(uint32_t v) const { return v >= operands[1].nFirstVertex; }
    int GetFaceOperand(uint32_t f) const { return f >= operands[1].nFirstFace; }
    bool IsPartial() const { return operands[0].findDepth || operands[1].findDepth; }
    bool IsBridge(uint32_t f) const { return f >= operands[GetFaceOperand(f)].nBridgeFace; }
    /// The number of a face among all that were given.
    uint32_t GetGivenFace(uint32_t f) const
    {
        return GetFaceOperand(f) == 0 ? f : f - operands[1].nFirstFace + operands[0].nBridgeFace;
    }
    GridPlane GetPlane(const Corners& c) const { return {grid.data(), c[0], c[1], c[2]}; }
    GridBox GetBox(const Corners& c) const
    {
        GridBox box{grid[c[0]], grid[c[0]]};
        box.Extend(grid[c[1]]);
        box.Extend(grid[c[2]]);
        return box;
    }
};

inline bool IsDegenerate(const Corners& c)
{
    return c[0] == c[1] || c[1] == c[2] || c[2] == c[0];
}

/// Some faces of each operand.
using FaceLists = std::array<std::vector<uint32_t>, 2>;

/// First stage, without the shift. False, with the reason in the log, when a face has a corner that doesn't
/// exist.
bool PrepareWorkingMesh(const BooleanOperand& first, const BooleanOperand& second, double dTolerance,
                        WorkingMesh& mesh);

/// Shifts the corners of these faces of the first operand.
void ShiftFirstOperand(WorkingMesh& mesh, std::span<const uint32_t> faces, bool bOutwards);
/// Turns the shift round, or back again.
void ReverseShift(WorkingMesh& mesh);

} // namespace Kiru::Mesh::Boolean
