#pragma once

#include "kiru/math/matrix.h"

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Aligners
{

/// Where the gum ends on a tooth, by its marks. What lies below is no scan but a stump on which the tooth
/// stands.
class GumLine
{
public:
    explicit GumLine(const Geometry::GeometryObject& tooth);

    /// For a place on the tooth's mesh. The gum between two teeth is the same for both: what one of them has
    /// free there by its marks, which tell little of it for a tilted or a half-erupted tooth, the other one
    /// has as well.
    bool Covers(const Math::Point& p, const GumLine& neighbour) const
    {
        return IsAbove(p) && neighbour.IsAbove(p * toJaw_ * neighbour.fromJaw_);
    }

private:
    bool IsAbove(const Math::Point& p) const { return towardsCrown_.Dot(Math::PointD(p)) < fHeight_; }

    /// Where the tooth was scanned.
    Math::Matrix toJaw_;
    Math::Matrix fromJaw_;
    /// None for a tooth without marks.
    Math::VectorD towardsCrown_;
    double fHeight_ = 0;
};

} // namespace Kiru::Aligners
