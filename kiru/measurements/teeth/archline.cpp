/*
 * Builds a line of short segments along an arch and converts between places and lengths on it. The
 * constructor divides the usual row of places into steps of about 2 mm and shifts these points
 * towards the crowns. GetPoint and GetLength then walk the segments from the first, measuring in x
 * and y alone; they need at least two points that differ.
 */
#include "kiru/measurements/teeth/archline.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Measurements
{

using Math::Point;
using Math::Vector;

namespace
{

/// In millimetres.
constexpr float Step = 2;

float GetWay(const Point& a, const Point& b)
{
    return std::hypot(b.x - a.x, b.y - a.y);
}

std::vector<Point> Divide(std::span<const Point> places)
{
    std::vector<Point> points;
    for (size_t i = 0; i + 1 < places.size(); ++i) {
        // Places 7 mm apart give 4 steps of 1.75 mm. At least one step keeps places that lie close
        // together.
        const auto nSteps =
            std::max(1, static_cast<int>(std::lround(GetWay(places[i], places[i + 1]) / Step)));
        // The end of a stretch is left to the next one, which begins with it; the very last place
        // is added after the loop.
        for (int n = 0; n < nSteps; ++n)
            points.push_back(places[i] + (places[i + 1] - places[i]) *
                                             (static_cast<float>(n) / static_cast<float>(nSteps)));
    }
    points.push_back(places.back());
    return points;
}

/// Each point moves as the crowns around it lie beside it.
void MoveToCrowns(std::vector<Point>& points, std::span<const Point> crowns)
{
    // Half a tooth.
    constexpr float Reach = 4;
    std::vector<Point> sums(points.size());
    std::vector<float> counts(points.size());
    for (const Point& crown : crowns) {
        const auto nearest = std::ranges::min_element(points, {}, [&](const Point& p) {
            return (p.x - crown.x) * (p.x - crown.x) + (p.y - crown.y) * (p.y - crown.y);
        });
        const auto i = static_cast<size_t>(nearest - points.begin());
        sums[i] += crown - *nearest;
        ++counts[i];
    }
    const std::vector<Point> from = points;
    for (size_t i = 0; i < points.size(); ++i) {
        Point sum;
        float fWeights = 0;
        for (size_t j = 0; j < points.size(); ++j) {
            // Two points away is 4 mm, so fFar is 1 and the weight 1/2; four points away the
            // weight is 1/17.
            const float fFar = Step * (static_cast<float>(i) - static_cast<float>(j)) / Reach;
            // Where there are no crowns, the next ones count, however far they are.
            const float fWeight = 1 / (1 + fFar * fFar * fFar * fFar);
            sum += sums[j] * fWeight;
            fWeights += counts[j] * fWeight;
        }
        // Without a single crown the weights are 0, and the point keeps its place.
        if (fWeights > 0)
            points[i] = from[i] + sum / fWeights;
        points[i].z = 0;
    }
}

} // namespace

ArchLine::ArchLine(std::span<const Point> usual, std::span<const Point> crowns) : points_(Divide(usual))
{
    MoveToCrowns(points_, crowns);
}

Point ArchLine::GetPoint(float fLength) const
{
    size_t i = 0;
    // Stops at the last segment at the latest, so a length beyond the end leads straight on from
    // there; a negative one leads back from the first.
    for (; i + 2 < points_.size(); ++i) {
        const float fStep = GetWay(points_[i], points_[i + 1]);
        if (fLength <= fStep)
            break;
        fLength -= fStep;
    }
    return points_[i] + (points_[i + 1] - points_[i]) * (fLength / GetWay(points_[i], points_[i + 1]));
}

float ArchLine::GetLength(const Point& p) const
{
    float fLength = 0, fBest = 0, fNearest = 1e9f;
    for (size_t i = 0; i + 1 < points_.size(); ++i) {
        const Vector way = points_[i + 1] - points_[i];
        const float fStep = GetWay(points_[i], points_[i + 1]);
        float fShare =
            static_cast<float>(Vector(p.x - points_[i].x, p.y - points_[i].y, 0).Dot(way)) / (fStep * fStep);
        // Only the outermost segments reach beyond their ends. With a first step of 2 mm, a place
        // 6 mm before the start has the share -3 and the length -6.
        fShare = std::clamp(fShare, i == 0 ? -100.0f : 0.0f, i + 2 == points_.size() ? 100.0f : 1.0f);
        if (const float fWay = GetWay(p, points_[i] + way * fShare); fWay < fNearest) {
            fNearest = fWay;
            fBest = fLength + fShare * fStep;
        }
        fLength += fStep;
    }
    return fBest;
}

} // namespace Kiru::Measurements
