#pragma once

#include "kiru/math/points.h"

#include <optional>
#include <vector>

namespace Kiru::Arches
{

/// A chain of straight pieces along which lengths are laid off.
class Polyline
{
public:
    explicit Polyline(std::vector<Math::Point> points);

    const std::vector<Math::Point>& GetPoints() const { return points_; }
    double GetLength() const { return distances_.empty() ? 0 : distances_.back(); }
    Polyline GetReversed() const { return Polyline({points_.rbegin(), points_.rend()}); }
    /// So far along it from its first point; nothing before that, nor at its last point or beyond.
    std::optional<Math::Point> GetPointAt(double distance) const;
    /// How far along it the foot of the point lies. Of the pieces that have a foot, the one that begins
    /// nearest to the point counts, and of equal ones the last.
    std::optional<double> FindFoot(const Math::Point& p) const;

private:
    std::vector<Math::Point> points_;
    std::vector<double> distances_;
};

} // namespace Kiru::Arches
