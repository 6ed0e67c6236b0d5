#pragma once

#include "kiru/mesh/mesh.h"

#include <array>
#include <span>

namespace Kiru::Mesh
{

/// What a base has to hold.
struct JawToHold {
    std::span<const Point> places;
    /// Where its back edge lies, and the ends of that.
    float yBack;
    float xLeft, xRight;
};

/// The smallest size, in steps of 0.1, at which the base outline that GenerateBase puts around the jaw stays
/// 1 mm clear of every vertex, and 0.5 more. The search ends above the largest one. 0 for a mesh without
/// border.
float EstimateBaseScale(const Mesh& mesh, bool bUpper, float fLargest = 50);
float EstimateBaseScale(const JawToHold& jaw, bool bUpper, float fLargest = 50);
/// Holds every jaw that there is.
constexpr float LargestBaseScale = 100;
/// The share of the usual depth at which an outline of this size still stays clear of the jaw in front.
/// Behind a jaw that ends early, the usual one would lie far before the teeth.
float EstimateBaseDepth(const Mesh& mesh, bool bUpper, float fScale);
float EstimateBaseDepth(const JawToHold& jaw, bool bUpper, float fScale);
/// Where x = 0 has to be for the lower jaw and the upper one, which get bases of one size: where it is,
/// unless the jaws lie so far to one side that bases around it would be much larger than they need. One of
/// them may be missing.
float FindBaseMiddle(const std::array<const Mesh*, 2>& jaws);
float FindBaseMiddle(const std::array<JawToHold, 2>& jaws);

} // namespace Kiru::Mesh
