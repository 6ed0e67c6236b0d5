#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/meshrecords.h"
#include "kiru/surface/bodyfield.h"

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
        /// All over what of it stands in the mesh, or, where it is a part of the mesh, all over its crown.
        std::vector<Math::Point> body = {};
        /// Then it stays as it is, whatever moves beside it.
        bool bInMesh = false;
    };

    bool IsBuilt() const { return !ties_.starts.empty(); }
    /// Does nothing when the weights are built already.
    void Build(std::span<const Vertex> vertices, const std::map<uint32_t, ControlPoint>& controlPoints);
    /// Sets the draw offset of every vertex: none without weights, or where no control point has moved. Each
    /// takes what is around it along as if it were a part of it, for 7.5 mm at most, and pushes on what it
    /// comes upon, down to the margin of a tooth, however far that goes. False, and no change, when the
    /// weights were built for another number of vertices.
    bool Apply(std::span<Vertex> vertices, const std::map<uint32_t, Math::Matrix>& movements) const;
    void Clear();

private:
    struct Entry {
        float nWeight;
        uint32_t nControlPoint; ///< index in keys_
    };

    /// What each vertex is tied to.
    struct Ties {
        std::vector<Entry> entries;
        /// Those of vertex i are the entries from starts[i] up to starts[i + 1].
        std::vector<size_t> starts;
    };

    /// Adds how much each control point has to say at a place, by the way that leads there from it.
    template <typename GetWay>
    void Weigh(const GetWay& getWay, std::vector<Entry>& entries) const;
    /// From 0 where a place is as much a part of a tooth as its neck, to 1 where it isn't moved. It is where
    /// it would be if the tooth had stayed.
    float GetWayFromBody(uint32_t nControlPoint, const Math::Point& place) const;
    /// The same by the neck, unless bodies count.
    float GetWayAtStart(uint32_t nControlPoint, const Math::Point& place, bool bByBodies) const;

    std::vector<uint32_t> keys_;
    std::vector<ControlPoint> points_;
    /// Around the body of each.
    std::vector<BodyField> fields_;
    /// By the necks alone, and by all that stands in the gum.
    Ties ties_, tiesOfBodies_;
};

} // namespace Kiru::Geometry
