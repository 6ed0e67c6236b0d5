#pragma once

#include "kiru/mesh/boolean/classification.h"

namespace Kiru::Mesh::Boolean
{

/// Which parts of the two surfaces bound the result. Where depths go beyond 0 and 1, the copies of a face
/// that are kept can be several, or reversed when negative: only so does the result stay closed where an
/// operand overlaps itself.
class Selection
{
public:
    explicit Selection(uint32_t nOperation) : nOperation_(nOperation) {}

    /// What a subtraction keeps of the second operand lies inside the first and is turned inside out. An
    /// unknown operation keeps what each operand has inside the other.
    bool KeepsInside(int nOperand) const
    {
        return nOperation_ != Union && (nOperand == 1 || !IsSubtraction());
    }
    bool IsReversed(int nOperand) const { return nOperand == 1 && IsSubtraction(); }
    int CountCopies(int nOperand, int32_t nDepth) const
    {
        if (nDepth == Depths::Unreached)
            return nOperation_ == Union || (nOperation_ == Subtract && nOperand == 0);
        return KeepsInside(nOperand) ? nDepth : 1 - nDepth;
    }

private:
    bool IsSubtraction() const { return nOperation_ == Subtract || nOperation_ == SubtractConnected; }

    uint32_t nOperation_;
};

struct ResultFace {
    /// Vertices of the working mesh; the piercings are numbered after them.
    Corners corners;
    /// The face of the working mesh that this one is or was cut from.
    uint32_t nParent;
};

/// The faces of the result at the curve where the operands crossed.
struct CurveFaces {
    std::vector<ResultFace> faces;
    /// The first ones were cut, the others are whole faces that share a vertex with them.
    size_t nCut = 0;
};

/// The uncrossed faces that belong to the result, in parts. Those at the curve are added to curve instead.
std::vector<std::vector<ResultFace>> SelectWholeFaces(const WorkingMesh& mesh, const Crossings& crossings,
                                                      const Depths& depths, const Selection& selection,
                                                      CurveFaces& curve);

/// Numbers the vertices that are used and drops the others.
void BuildResult(const WorkingMesh& mesh, const Crossings& crossings,
                 const std::vector<std::vector<ResultFace>>& faces, BooleanResult& result);

} // namespace Kiru::Mesh::Boolean
