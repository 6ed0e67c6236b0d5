#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <map>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Ties the vertices of a mesh to control points, so that the gingiva follows its teeth softly: moving the
/// control points moves the vertices around them, the less the farther away they are.
class VertexWeights
{
public:
    struct ControlPoint {
        Math::Point ptPosition;
        /// From here on a vertex isn't moved.
        float nRadius = 0;
        /// Of a tooth: where its crown leaves the gum, and which way it stands.
        std::vector<Math::Point> margin = {};
        Math::Vector towardsCrown = {};
    };

    bool IsBuilt() const { return !starts_.empty(); }
    /// Does nothing when the weights are built already.
    void Build(std::span<const Vertex> vertices, const std::map<uint32_t, ControlPoint>& controlPoints);
    /// Sets the draw offset of every vertex: none without weights, or where no control point has moved. Each
    /// takes what is around it along as if it were a part of it, and pushes on what it comes upon, down to
    /// the margin of a tooth. False, and no change, when the weights were built for another number of
    /// vertices.
    bool Apply(std::span<Vertex> vertices, const std::map<uint32_t, Math::Matrix>& movements) const;
    void Clear();

private:
    struct Entry {
        float nWeight;
        uint32_t nControlPoint; ///< index in keys_
    };

    /// Adds those of a place to entries.
    static void Weigh(const Math::Point& place, std::span<const ControlPoint> points,
                      std::vector<Entry>& entries);

    std::vector<uint32_t> keys_;
    std::vector<ControlPoint> points_;
    std::vector<Entry> entries_;
    /// Those of vertex i are the entries from starts_[i] up to starts_[i + 1].
    std::vector<size_t> starts_;
};

} // namespace Kiru::Geometry
