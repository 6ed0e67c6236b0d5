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
    /// Through two points of the gum line, and somewhat behind them: above it lies the half of the tooth that
    /// a path from a to b goes round.
    PlaneD GetSidePlane(const PointD& a, const PointD& b) const;

private:
    PointD ptCentre_;
    VectorD vAxis_;
    VectorD vDepth_;
    VectorD vWidth_;
    /// From the centre to the marks against and along each direction.
    std::array<double, 2> depths_;
    std::array<double, 2> widths_{};
};

} // namespace Kiru::Contours
