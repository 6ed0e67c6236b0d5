#pragma once

#include "kiru/math/points.h"
#include "kiru/mesh/vertexcells.h"

#include <array>
#include <cstdint>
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

/// Which pairs of vertices count.
struct OcclusionRule {
    /// Farther away nothing does.
    float fReach = 1.5f;
    /// How far a normal has to turn towards the other vertex: that is then on the wrong side.
    float fFacingCosine = 0.7f;
};

/// The vertices of a model in the order of their cells.
class OcclusionGrid
{
public:
    OcclusionGrid(const OcclusionModel& model, const OcclusionRule& rule);

    /// The numbers in the model, as the vertices stand here. What isn't finite isn't here.
    const std::vector<uint32_t>& GetOrder() const { return cells_.GetOrder(); }
    /// The smallest distance that counts from a vertex of another model, or NoOcclusion.
    float Measure(const Math::Point& p, const Math::Vector& normal) const;
    /// Looks at the cells only: it may say yes to one that is a little farther away.
    bool MayHaveVertexWithin(const Math::Point& p, float fDistance) const;

private:
    float MeasureRange(uint32_t begin, uint32_t end, const Math::Point& p, const Math::Vector& normal) const;

    OcclusionRule rule_;
    Mesh::VertexCells cells_;
    /// Positions and normals, each coordinate by itself.
    std::array<std::vector<float>, 6> values_;
};

/// For each vertex of each model the smallest distance to a vertex of another one that is less than 1.5 mm
/// away, negative where the two models penetrate each other. Vertices that look past each other don't count.
std::vector<std::vector<float>> FindOcclusionDistances(std::span<const OcclusionModel> models);

} // namespace Kiru::Geometry
