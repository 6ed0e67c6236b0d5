#include "kiru/surface/vertexweights.h"

#include "kiru/utils/log.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// From 0, where all goes with the control point as the gum does that a tooth stands in, to 1 at the radius.
float GetWayFromNeck(const Math::Point& place, const VertexWeights::ControlPoint& point)
{
    constexpr float Neck = 0.4f;
    if (!(point.nRadius > 0))
        return 1;
    return std::max(0.0f, (place.Distance(point.ptPosition) / point.nRadius - Neck) / (1 - Neck));
}

/// How far a movement takes a place.
struct Shift {
    Shift() = default;
    explicit Shift(const Math::Matrix& movement)
    {
        const auto getColumn = [&m = movement.m](size_t i) {
            return Math::Vector(static_cast<float>(m[i] - (i == 0)), static_cast<float>(m[i + 1] - (i == 4)),
                                static_cast<float>(m[i + 2] - (i == 8)));
        };
        x = getColumn(0);
        y = getColumn(4);
        z = getColumn(8);
        constant = getColumn(12);
    }
    Math::Vector At(const Math::Point& p) const { return x * p.x + y * p.y + z * p.z + constant; }

    Math::Vector x, y, z, constant;
};

} // namespace

void VertexWeights::Build(std::span<const Vertex> vertices,
                          const std::map<uint32_t, ControlPoint>& controlPoints)
{
    if (IsBuilt())
        return;
    // Between two teeth the nearer one has far more to say, so that the gum leaves neither of them.
    constexpr float Least = 1e-6f;
    for (const auto& [key, point] : controlPoints)
        keys_.push_back(key);
    starts_.reserve(vertices.size() + 1);
    starts_.push_back(0);
    for (const Vertex& vertex : vertices) {
        const size_t nFirst = entries_.size();
        uint32_t index = 0;
        float fMost = 0, fSum = 0;
        for (const auto& [key, point] : controlPoints) {
            const float fAway = GetWayFromNeck(vertex.ptPosition, point);
            if (fAway < 1) {
                entries_.push_back({(1 - fAway) / std::max(fAway * fAway, Least), index});
                fMost = std::max(fMost, 1 - fAway);
                fSum += entries_.back().nWeight;
            }
            ++index;
        }
        for (size_t i = nFirst; i < entries_.size(); ++i)
            entries_[i].nWeight *= fMost / fSum;
        starts_.push_back(entries_.size());
    }
}

bool VertexWeights::Apply(std::span<Vertex> vertices, const std::map<uint32_t, Math::Matrix>& movements) const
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

    std::vector<Shift> byControlPoint;
    byControlPoint.reserve(keys_.size());
    for (const uint32_t key : keys_) {
        const auto found = movements.find(key);
        byControlPoint.push_back(found == movements.end() ? Shift() : Shift(found->second));
    }
    for (size_t i = 0; i < vertices.size(); ++i) {
        Math::Vector offset;
        for (size_t k = starts_[i]; k < starts_[i + 1]; ++k)
            offset +=
                byControlPoint[entries_[k].nControlPoint].At(vertices[i].ptPosition) * entries_[k].nWeight;
        vertices[i].vDrawOffset = offset;
    }
    return true;
}

void VertexWeights::Clear()
{
    *this = VertexWeights();
}

} // namespace Kiru::Geometry
