#pragma once

#include "kiru/math/points.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// The vertices of a model. Their normals point into it.
struct OcclusionModel {
    std::vector<Math::Point> points;
    std::vector<Math::Vector> normals;
};

/// What a vertex gets that has nothing of another model near it.
constexpr float NoOcclusion = 10;

/// For each vertex of each model the smallest distance to a vertex of another one that is less than 1.5 mm
/// away, negative where the two models penetrate each other. Vertices that look past each other don't count.
std::vector<std::vector<float>> FindOcclusionDistances(std::span<const OcclusionModel> models);

} // namespace Kiru::Geometry
