#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/contours/tracing/jawsurface.h"

namespace Kiru::Contours
{

/// A marked crown, seen from the biting side.
class CrownFrame
{
public:
    CrownFrame(const JawSurface& jaw, const ToothPoints& tooth);

    /// What a millimetre there costs a path more than the surface says. Well within the line around the
    /// tooth's four outer marks are its fissures, and far outside there is only gum.
    double GetExtraWeight(const PointD& p) const;
    /// The outline of a tooth is round and goes round its marked cusps; where a contour turns in, it has left
    /// one out. From now on these places cost more too. False when there are none to speak of.
    bool AddNotches(const Chain& contour);
    /// Through two points of the gum line, and somewhat behind them: above it lies the half of the tooth that
    /// a path from a to b goes round.
    PlaneD GetSidePlane(const PointD& a, const PointD& b) const;

private:
    /// Along the depth and the width of the tooth.
    using Place = std::array<double, 2>;

    Place GetPlace(const PointD& p) const { return {vDepth_.Dot(p - ptCentre_), vWidth_.Dot(p - ptCentre_)}; }
    /// Negative outside, and without a hull.
    double GetDepthInHull(const Place& place) const;

    PointD ptCentre_;
    VectorD vAxis_;
    VectorD vDepth_;
    VectorD vWidth_;
    /// From the centre to the marks against and along each direction.
    std::array<double, 2> depths_;
    std::array<double, 2> widths_{};
    /// Of its outline: 2 for an ellipse, more for a molar, whose cusps stand in the corners.
    double fSquareness_ = 2;
    std::vector<Place> besideCusps_;
    /// Of a contour.
    std::vector<Place> hull_;
};

} // namespace Kiru::Contours
