/*
 * Converts between lengths along a chain of points and places on it. The constructor sums up the
 * length to each point once. GetPointAt searches those sums for the piece that holds a length, and
 * FindFoot adds the way along a piece to the sum at its beginning.
 */
#include "kiru/arches/polyline.h"

#include <algorithm>
#include <limits>

namespace Kiru::Arches
{

// The size comes from points_, as the parameter has been moved from by then; points_ must
// therefore stay declared before distances_.
Polyline::Polyline(std::vector<Math::Point> points) : points_(std::move(points)), distances_(points_.size())
{
    for (size_t i = 1; i < points_.size(); ++i)
        distances_[i] = distances_[i - 1] + Math::PointD(points_[i]).Distance(points_[i - 1]);
}

std::optional<Math::Point> Polyline::GetPointAt(double distance) const
{
    if (!(distance >= 0 && distance < GetLength()))
        return std::nullopt;
    // The first point strictly beyond the distance, so pieces without length are skipped. With
    // sums 0, 3 and 7, a distance of 5 gives index 2 and lies 2 beyond point 1.
    const auto nEnd =
        static_cast<size_t>(std::ranges::upper_bound(distances_, distance) - distances_.begin());
    const Math::Point& from = points_[nEnd - 1];
    return from + GetUnit(points_[nEnd] - from) * static_cast<float>(distance - distances_[nEnd - 1]);
}

std::optional<double> Polyline::FindFoot(const Math::Point& p) const
{
    // A point of the line itself may have been rounded a little off both pieces at a corner.
    constexpr double Slack = 1e-5;
    std::optional<double> foot;
    float nearest = std::numeric_limits<float>::max();
    for (size_t i = 0; i + 1 < points_.size(); ++i) {
        const double length = distances_[i + 1] - distances_[i];
        const double along = (p - points_[i]).Dot(GetUnit(points_[i + 1] - points_[i]));
        if (length > 0 && along >= -Slack && along <= length + Slack && p.Distance(points_[i]) <= nearest) {
            nearest = p.Distance(points_[i]);
            foot = distances_[i] + std::clamp(along, 0.0, length);
        }
    }
    return foot;
}

} // namespace Kiru::Arches
