#pragma once

#include "kiru/mesh/boolean/selection.h"

namespace Kiru::Mesh
{

/// What bounds a solid whose surface passes through itself.
struct SelfUnion {
    /// Of the given faces, those that stay as they are.
    std::vector<uint8_t> kept;
    /// As they were given, and new ones after them.
    std::vector<Math::Point> points;
    /// Each with the face that it was cut from.
    std::vector<Boolean::ResultFace> faces;
    /// Of the given faces, those that come out of the solid through spared ones and leave a hole there.
    /// Without them there is none.
    std::vector<uint32_t> spikes;
    /// Of the given faces, those of each pocket that is turned inside out, when all are spared: both sides of
    /// something thin that have changed places there.
    std::vector<std::vector<uint32_t>> swapped;
};

/// Cuts a closed surface along the lines where it passes through itself, and keeps what has the solid on one
/// side and the outside on the other: neither what lies within the solid nor a pocket that is turned inside
/// out. No face need be spared, but each has its mark. False when nothing crosses, or when the surface isn't
/// closed.
bool ComputeSelfUnion(const BooleanOperand& solid, std::span<const uint8_t> spared, SelfUnion& result);

} // namespace Kiru::Mesh
