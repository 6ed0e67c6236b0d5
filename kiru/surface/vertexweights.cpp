#include "kiru/surface/vertexweights.h"

#include "kiru/utils/log.h"

namespace Kiru::Geometry
{

void VertexWeights::Build(std::span<const Vertex> vertices,
                          const std::map<uint32_t, ControlPoint>& controlPoints)
{
    if (IsBuilt())
        return;
    for (const auto& [key, point] : controlPoints)
        keys_.push_back(key);
    starts_.reserve(vertices.size() + 1);
    starts_.push_back(0);
    for (const Vertex& vertex : vertices) {
        uint32_t index = 0;
        for (const auto& [key, point] : controlPoints) {
            const float distance = vertex.ptPosition.Distance(point.ptPosition);
            if (point.nRadius > distance)
                entries_.push_back({static_cast<float>(1.0 - double(distance) / point.nRadius), index});
            ++index;
        }
        starts_.push_back(entries_.size());
    }
}

bool VertexWeights::Apply(std::span<Vertex> vertices,
                          const std::map<uint32_t, Math::Vector>& displacements) const
{
    if (!IsBuilt()) {
        for (Vertex& vertex : vertices)
            vertex.vDrawOffset = {};
        return true;
    }
    if (vertices.size() + 1 != starts_.size()) {
        Utils::Log("VertexWeights::Apply weights of %zu vertices for %zu", starts_.size() - 1,
                   vertices.size());
        return false;
    }

    std::vector<Math::Vector> byControlPoint;
    byControlPoint.reserve(keys_.size());
    for (const uint32_t key : keys_) {
        const auto found = displacements.find(key);
        byControlPoint.push_back(found == displacements.end() ? Math::Vector() : found->second);
    }
    for (size_t i = 0; i < vertices.size(); ++i) {
        Math::Vector offset;
        for (size_t k = starts_[i]; k < starts_[i + 1]; ++k)
            offset += byControlPoint[entries_[k].nControlPoint] * entries_[k].nWeight;
        vertices[i].vDrawOffset = offset;
    }
    return true;
}

void VertexWeights::Clear()
{
    *this = VertexWeights();
}

} // namespace Kiru::Geometry
