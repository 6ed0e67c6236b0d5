#pragma once

#include "kiru/math/points.h"
#include "kiru/utils/workarray.h"

#include <array>
#include <cstdint>
#include <functional>
#include <optional>
#include <span>

namespace Kiru::Mesh
{

enum BooleanOperation : uint32_t {
    Union = 0,
    Subtract = 1,
    /// As Subtract, without the shells of the first operand that the second doesn't cut.
    SubtractConnected = 2,
};

/// A closed surface, its corners clockwise seen from outside. Open borders are bridged for the operation and
/// stay open in the result. Inside out, a surface stands for all that it doesn't enclose.
struct BooleanOperand {
    std::span<const Math::Point> points;
    std::span<const std::array<uint32_t, 3>> faces;
    /// Where only those faces of a solid are given that the other operand can meet: how deep a place lies in
    /// the whole, or nothing where that is hard to tell. The borders of what is given aren't bridged then.
    std::function<std::optional<int>(const Math::Point&)> findDepth = {};
};

struct BooleanResult {
    Utils::WorkArray<Math::Point> points;
    Utils::WorkArray<std::array<uint32_t, 3>> faces;
    /// The face that each face is or was cut from. Those of the second operand are numbered after the
    /// first's.
    Utils::WorkArray<uint32_t> parentFaces;
};

/// The union or difference of two solids. The result is as closed as the operands are, in every position that
/// they can have to each other: crossing, flush, touching, one inside the other or far apart. Shells that the
/// other operand doesn't meet are kept whole by a union, and by a subtraction those of the first operand.
///
/// Edges shorter than twice the tolerance are collapsed first. step is called nine times on the way. False,
/// with the reason in the log, for corners that don't exist, for a part of a solid of which nobody can tell
/// how deep it lies in another, and when memory runs out.
bool ComputeBoolean(const BooleanOperand& first, const BooleanOperand& second, uint32_t nOperation,
                    double dTolerance, BooleanResult& result, const std::function<void()>& step = {});

} // namespace Kiru::Mesh
