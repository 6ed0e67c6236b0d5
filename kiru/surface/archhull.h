#pragma once

#include "kiru/math/convexhull.h"
#include "kiru/math/points.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct Cusp;

/// The area within cusps, seen from above them. The direction leads from there to the roots.
class ArchHull
{
public:
    ArchHull(std::span<const Cusp> cusps, const Math::Vector& toRoots);

    bool Contains(const Math::Point& p) const;

private:
    Math::FlatPlace Project(const Math::Point& p) const { return {u_.Dot(p), v_.Dot(p)}; }

    const Math::Vector u_, v_;
    std::vector<Math::FlatPlace> corners_;
};

} // namespace Kiru::Geometry
