#include "kiru/surface/vertexweights.h"

#include "kiru/math/transforms.h"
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

/// In millimetres. So near to a body, whose places lie apart, all is a part of it. With more around the
/// roots, gum would fold between them.
float GetSkin(const VertexWeights::ControlPoint& point)
{
    return point.bInMesh ? 1 : 0.5f;
}

/// Of what stands in the gum, or is a part of it.
float GetReach(const VertexWeights::ControlPoint& point)
{
    return point.nRadius / 2;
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

/// On which a control point takes along what is around it. In steps: what it took far at once would end up
/// behind what lies ahead of it.
class Way
{
public:
    Way(const Math::Point& from, const Math::Matrix& movement)
        : goal_(movement), movement_(movement), fLength_(from.Distance(from * movement))
    {
        if (fLength_ > Longest) {
            movement_ =
                Product(Math::Translation((from * movement - from) * (Longest / fLength_ - 1)), movement);
            fLength_ = from.Distance(from * movement_);
        }
    }
    /// Where the control point itself ends, however far that is.
    const Math::Matrix& GetGoal() const { return goal_; }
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
    /// From 0, where the middle of its neck tells enough, to 1 after the first step.
    float GetShareOfStep() const { return std::clamp(2 * fLength_ / Step - 1, 0.0f, 1.0f); }
    Math::Matrix GetStep(int nStep) const
    {
        return Product(GetPlace(nStep + 1), Math::Inverse(GetPlace(nStep)));
    }

private:
    /// In millimetres.
    static constexpr float Step = 2, Longest = 7.5f;

    Math::Matrix goal_, movement_;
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
        bool bWithin = false;
        for (const Math::Point& p : margin_) {
            const Math::Vector way = place - p;
            const float fUp = way.Dot(up_), fAway = way.Dot(way) - fUp * fUp;
            if (fAway < fNearest) {
                fNearest = fAway;
                fAbove = fUp;
                bWithin = (way - up_ * fUp).Dot(centre_ - p) > 0;
            }
        }
        if (bWithin)
            fNearest = 0;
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

/// No two teeth stand in one place. What passed for a crown, and a tooth has gone into, is gum.
bool HasGoneInto(const VertexWeights::ControlPoint& crown, const VertexWeights::ControlPoint& tooth,
                 const Math::Matrix& movement)
{
    // In millimetres. Planned teeth may overlap by less.
    constexpr float Deep = 1.5f;
    const auto getWay = [&](const Math::Point& middle) {
        double nearest = tooth.nRadius / 2;
        for (const Math::Point& p : crown.body) {
            const Math::Vector way = p - middle;
            nearest = std::min(nearest, (way - tooth.towardsCrown * way.Dot(tooth.towardsCrown)).Length());
        }
        return nearest;
    };
    return getWay(tooth.ptPosition) - getWay(tooth.ptPosition * movement) > Deep;
}

} // namespace

template <typename GetWay>
void VertexWeights::Weigh(const GetWay& getWay, std::vector<Entry>& entries) const
{
    // Between two teeth the nearer one has far more to say, so that the gum leaves neither of them. No other
    // has anything to say of a crown.
    constexpr float Least = 1e-6f, LeastOfCrown = 1e-10f;
    const size_t nFirst = entries.size();
    float fMost = 0, fSum = 0;
    for (uint32_t index = 0; index < points_.size(); ++index) {
        const float fAway = getWay(index);
        if (fAway < 1) {
            const float fLeast = points_[index].bInMesh ? LeastOfCrown : Least;
            entries.push_back({(1 - fAway) / std::max(fAway * fAway, fLeast), index});
            fMost = std::max(fMost, 1 - fAway);
            fSum += entries.back().nWeight;
        }
    }
    for (size_t i = nFirst; i < entries.size(); ++i)
        entries[i].nWeight *= fMost / fSum;
}

float VertexWeights::GetWayFromBody(uint32_t nControlPoint, const Math::Point& place) const
{
    const ControlPoint& point = points_[nControlPoint];
    const float fWay = fields_[nControlPoint].GetWay(place) - GetSkin(point);
    return std::max(fWay, 0.0f) / GetReach(point);
}

float VertexWeights::GetWayAtStart(uint32_t nControlPoint, const Math::Point& place, bool bByBodies) const
{
    const bool bByBody = points_[nControlPoint].bInMesh || (bByBodies && !fields_[nControlPoint].IsEmpty());
    return bByBody ? GetWayFromBody(nControlPoint, place) : GetWayFromNeck(place, points_[nControlPoint]);
}

void VertexWeights::Build(std::span<const Vertex> vertices,
                          const std::map<uint32_t, ControlPoint>& controlPoints)
{
    if (IsBuilt())
        return;
    for (const auto& [key, point] : controlPoints) {
        keys_.push_back(key);
        points_.push_back(point);
        fields_.emplace_back(point.body, GetReach(point) + GetSkin(point));
    }
    const auto tie = [&](bool bByBodies) {
        Ties ties;
        ties.starts.reserve(vertices.size() + 1);
        ties.starts.push_back(0);
        for (const Vertex& vertex : vertices) {
            Weigh([&](uint32_t index) { return GetWayAtStart(index, vertex.ptPosition, bByBodies); },
                  ties.entries);
            ties.starts.push_back(ties.entries.size());
        }
        return ties;
    };
    Utils::ForBlocks(2, 1, [&](size_t n, size_t) { (n == 0 ? ties_ : tiesOfBodies_) = tie(n > 0); });
}

bool VertexWeights::Apply(std::span<Vertex> vertices, const std::map<uint32_t, Math::Matrix>& movements) const
{
    if (!IsBuilt()) {
        for (Vertex& vertex : vertices)
            vertex.vDrawOffset = {};
        return true;
    }
    if (vertices.size() + 1 != ties_.starts.size()) {
        Utils::Log("VertexWeights::Apply weights of %zu vertices for %zu", ties_.starts.size() - 1,
                   vertices.size());
        return false;
    }

    std::vector<Way> ways;
    for (size_t i = 0; i < keys_.size(); ++i) {
        const auto found = movements.find(keys_[i]);
        ways.emplace_back(points_[i].ptPosition, found == movements.end() ? Math::Matrix() : found->second);
    }
    std::vector<uint8_t> isGum;
    for (size_t i = 0; i < points_.size(); ++i) {
        const auto hasEntered = [&](size_t nTooth) {
            return !points_[nTooth].bInMesh && !ways[nTooth].HasEnded(0) &&
                   HasGoneInto(points_[i], points_[nTooth], ways[nTooth].GetGoal());
        };
        isGum.push_back(points_[i].bInMesh && ways[i].HasEnded(0) &&
                        std::ranges::any_of(std::views::iota(size_t{0}, points_.size()), hasEntered));
    }
    // Along short ways the gum keeps its height.
    float fShare = 0, fByBodies = 0;
    for (const Way& way : ways) {
        fShare = std::max(fShare, way.GetShareOfFar());
        fByBodies = std::max(fByBodies, way.GetShareOfStep());
    }
    std::vector<Crown> crowns;
    for (size_t i = 0; fShare > 0 && i < ways.size(); ++i)
        crowns.emplace_back(points_[i], ways[i].GetGoal(), fShare);
    struct Step {
        /// Where they are before it.
        std::vector<ControlPoint> points;
        /// From there to where they began.
        std::vector<Shift> back;
        std::vector<Shift> shifts;
        std::vector<uint32_t> moving;
    };
    std::vector<Step> steps;
    do {
        const int nStep = static_cast<int>(steps.size());
        Step& step = steps.emplace_back();
        for (uint32_t i = 0; i < ways.size(); ++i) {
            const Math::Matrix place = ways[i].GetPlace(nStep);
            step.points.push_back({points_[i].ptPosition * place, points_[i].nRadius});
            step.back.emplace_back(Math::Inverse(place));
            step.shifts.emplace_back(ways[i].GetStep(nStep));
            if (!ways[i].HasEnded(nStep))
                step.moving.push_back(i);
        }
    } while (!steps.back().moving.empty());
    steps.resize(std::max<size_t>(steps.size() - 1, 1));

    Utils::ForBlocks(vertices.size(), 4096, [&](size_t nFirst, size_t nEnd) {
        std::vector<Entry> entries;
        const auto move = [&](const Step& step, const Math::Point& place) {
            const auto isNear = [&](uint32_t index) {
                const Math::Vector fromNeck = place - step.points[index].ptPosition;
                return fromNeck.Dot(fromNeck) < 4 * step.points[index].nRadius * step.points[index].nRadius;
            };
            if (std::ranges::none_of(step.moving, isNear))
                return Math::Vector();
            const auto getWay = [&](uint32_t index) {
                const ControlPoint& point = step.points[index];
                if (isGum[index] || !isNear(index))
                    return 1.0f;
                return fields_[index].IsEmpty() ? GetWayFromNeck(place, point)
                                                : GetWayFromBody(index, place + step.back[index].At(place));
            };
            entries.clear();
            Weigh(getWay, entries);
            Math::Vector way;
            for (const Entry& entry : entries)
                way += step.shifts[entry.nControlPoint].At(place) * entry.nWeight;
            return way;
        };
        for (size_t i = nFirst; i < nEnd; ++i) {
            const Math::Point& start = vertices[i].ptPosition;
            Math::Vector& offset = vertices[i].vDrawOffset;
            const auto begin = [&](const Ties& ties) {
                std::span<const Entry> tied(ties.entries.begin() + ties.starts[i],
                                            ties.entries.begin() + ties.starts[i + 1]);
                if (std::ranges::any_of(tied,
                                        [&](const Entry& entry) { return isGum[entry.nControlPoint]; })) {
                    entries.clear();
                    Weigh(
                        [&](uint32_t index) {
                            return isGum[index] ? 1 : GetWayAtStart(index, start, &ties == &tiesOfBodies_);
                        },
                        entries);
                    tied = entries;
                }
                Math::Vector way;
                for (const Entry& entry : tied)
                    way += steps.front().shifts[entry.nControlPoint].At(start) * entry.nWeight;
                return way;
            };
            offset = begin(ties_);
            if (fByBodies > 0)
                offset += (begin(tiesOfBodies_) - offset) * fByBodies;
            for (const Step& step : steps | std::views::drop(1))
                offset += move(step, start + offset);
            float fFree = crowns.empty() ? 0 : 1;
            for (uint32_t index = 0; index < points_.size(); ++index) {
                if (fFree > 0 && points_[index].bInMesh && !isGum[index])
                    fFree = std::min(fFree, GetWayFromBody(index, start));
            }
            for (const Crown& crown : crowns)
                offset += crown.GetWayDown(start, start + offset) * fFree;
        }
    });
    return true;
}

void VertexWeights::Clear()
{
    *this = VertexWeights();
}

} // namespace Kiru::Geometry
