#include "kiru/surface/vertexweights.h"

#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cfloat>
#include <climits>
#include <ranges>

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

/// Of a control point, in steps: what it took far at once would end up behind what lies ahead of it.
class Way
{
public:
    Way(const Math::Point& from, const Math::Matrix& movement)
        : movement_(movement), fLength_(from.Distance(from * movement))
    {
    }
    bool HasEnded(int nStep) const
    {
        // A length that isn't a number ends at once.
        return !(static_cast<float>(nStep) * Step < fLength_);
    }
    /// From the start to where it is before this step.
    Math::Matrix GetPlace(int nStep) const
    {
        if (HasEnded(nStep))
            return nStep > 0 ? movement_ : Math::Matrix();
        const float fShare = static_cast<float>(nStep) * Step / fLength_;
        Math::Matrix place = movement_, start;
        place *= fShare;
        start *= 1 - fShare;
        return place += start;
    }
    /// From 0, where one step is enough, to 1.
    float GetShareOfFar() const { return std::clamp(fLength_ / Step - 1, 0.0f, 1.0f); }
    Math::Matrix GetStep(int nStep) const
    {
        return Product(GetPlace(nStep + 1), Math::Inverse(GetPlace(nStep)));
    }

private:
    /// In millimetres.
    static constexpr float Step = 2;

    Math::Matrix movement_;
    float fLength_;
};

/// Of a tooth. Gum that is pushed against it, or that it comes upon, may stand higher than its own, and would
/// cover it.
class Crown
{
public:
    Crown(const VertexWeights::ControlPoint& neck, const Math::Matrix& movement, float fShare)
        : movement_(movement), centre_(neck.ptPosition * movement), fRadius_(neck.nRadius), fShare_(fShare),
          up_((neck.ptPosition + neck.towardsCrown) * movement - centre_)
    {
        // In millimetres. More of them tell no more.
        constexpr float Apart = 0.5f;
        for (const Math::Point& p : neck.margin) {
            const Math::Point place = p * movement;
            if (!margin_.empty() && place.Distance(margin_.back()) < Apart)
                continue;
            margin_.push_back(place);
            fLowest_ = std::min(fLowest_, up_.Dot(place));
        }
    }
    /// Down to the margin, but no farther than the place has come along the tooth: its own gum stays.
    Math::Vector GetWayDown(const Math::Point& start, const Math::Point& place) const
    {
        // In millimetres. So far beside the margin gum may stand half as high above it.
        constexpr float Beside = 1, Least = 0.01f;
        if (up_.Dot(place) <= fLowest_ || place.Distance(centre_) > fRadius_)
            return {};
        const float fCame = place.Distance(start + movement_.At(start));
        if (fCame < Least)
            return {};
        float fNearest = FLT_MAX, fAbove = 0;
        for (const Math::Point& p : margin_) {
            const Math::Vector way = place - p;
            const float fUp = way.Dot(up_), fAway = way.Dot(way) - fUp * fUp;
            if (fAway < fNearest) {
                fNearest = fAway;
                fAbove = fUp;
            }
        }
        return up_ * (-fShare_ * std::clamp(fAbove - fNearest / (2 * Beside), 0.0f, fCame));
    }

private:
    Shift movement_;
    Math::Point centre_;
    float fRadius_;
    float fShare_;
    Math::Vector up_;
    std::vector<Math::Point> margin_;
    float fLowest_ = FLT_MAX;
};

} // namespace

void VertexWeights::Weigh(const Math::Point& place, std::span<const ControlPoint> points,
                          std::vector<Entry>& entries)
{
    // Between two teeth the nearer one has far more to say, so that the gum leaves neither of them.
    constexpr float Least = 1e-6f;
    const size_t nFirst = entries.size();
    float fMost = 0, fSum = 0;
    for (uint32_t index = 0; index < points.size(); ++index) {
        const float fAway = GetWayFromNeck(place, points[index]);
        if (fAway < 1) {
            entries.push_back({(1 - fAway) / std::max(fAway * fAway, Least), index});
            fMost = std::max(fMost, 1 - fAway);
            fSum += entries.back().nWeight;
        }
    }
    for (size_t i = nFirst; i < entries.size(); ++i)
        entries[i].nWeight *= fMost / fSum;
}

void VertexWeights::Build(std::span<const Vertex> vertices,
                          const std::map<uint32_t, ControlPoint>& controlPoints)
{
    if (IsBuilt())
        return;
    for (const auto& [key, point] : controlPoints) {
        keys_.push_back(key);
        points_.push_back(point);
    }
    starts_.reserve(vertices.size() + 1);
    starts_.push_back(0);
    for (const Vertex& vertex : vertices) {
        Weigh(vertex.ptPosition, points_, entries_);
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

    std::vector<Way> ways;
    for (size_t i = 0; i < keys_.size(); ++i) {
        const auto found = movements.find(keys_[i]);
        ways.emplace_back(points_[i].ptPosition, found == movements.end() ? Math::Matrix() : found->second);
    }
    // Along short ways the gum keeps its height.
    float fShare = 0;
    for (const Way& way : ways)
        fShare = std::max(fShare, way.GetShareOfFar());
    std::vector<Crown> crowns;
    for (size_t i = 0; fShare > 0 && i < ways.size(); ++i)
        crowns.emplace_back(points_[i], ways[i].GetPlace(INT_MAX), fShare);
    struct Step {
        /// Where they are before it, and those of them that haven't ended there.
        std::vector<ControlPoint> points, moving;
        std::vector<Shift> shifts;
    };
    std::vector<Step> steps;
    do {
        const int nStep = static_cast<int>(steps.size());
        Step& step = steps.emplace_back(points_);
        for (size_t i = 0; i < ways.size(); ++i) {
            step.points[i].ptPosition = points_[i].ptPosition * ways[i].GetPlace(nStep);
            step.shifts.emplace_back(ways[i].GetStep(nStep));
            if (!ways[i].HasEnded(nStep))
                step.moving.push_back(step.points[i]);
        }
    } while (!steps.back().moving.empty());

    Utils::ForBlocks(vertices.size(), 4096, [&](size_t begin, size_t end) {
        std::vector<Entry> entries;
        for (size_t i = begin; i < end; ++i) {
            const Math::Point& start = vertices[i].ptPosition;
            Math::Vector& offset = vertices[i].vDrawOffset;
            offset = {};
            for (size_t k = starts_[i]; k < starts_[i + 1]; ++k)
                offset += steps.front().shifts[entries_[k].nControlPoint].At(start) * entries_[k].nWeight;
            // Only few go farther.
            for (const Step& step : steps | std::views::drop(1)) {
                const Math::Point place = start + offset;
                if (std::ranges::none_of(step.moving, [&place](const ControlPoint& point) {
                        return place.Distance(point.ptPosition) < point.nRadius;
                    }))
                    continue;
                entries.clear();
                Weigh(place, step.points, entries);
                for (const Entry& entry : entries)
                    offset += step.shifts[entry.nControlPoint].At(place) * entry.nWeight;
            }
            for (const Crown& crown : crowns)
                offset += crown.GetWayDown(start, start + offset);
        }
    });
    return true;
}

void VertexWeights::Clear()
{
    *this = VertexWeights();
}

} // namespace Kiru::Geometry
