#include "kiru/contours/tracing/crownframe.h"

#include "kiru/math/convexhull.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Contours
{

namespace
{

/// The way out of the solid around a point.
VectorD GetOutwards(const JawSurface& jaw, const PointD& p)
{
    constexpr double Around = 2;
    VectorD sum;
    // Each counts the same: the large faces of a base pass for near, and would outweigh the whole crown.
    for (uint32_t f : jaw.FindFacesNear({p, Around}))
        sum -= jaw.GetNormal(f);
    return sum;
}

} // namespace

CrownFrame::CrownFrame(const JawSurface& jaw, const ToothPoints& tooth)
{
    const auto seed = [&tooth](size_t i) { return PointD((*tooth.measurement)[i].ptPosition); };
    const VectorD depth = seed(3) - seed(2);
    // The way from the gum line to the top says nothing on a tooth that is just coming through; there its
    // width and depth have to tell the axis.
    constexpr double HeightOfLowCrown = 3;
    VectorD up = Math::GetUnit(depth.Cross(seed(1) - seed(0)));
    if (up.Dot(GetOutwards(jaw, tooth.GetTop())) < 0)
        up = -up;
    vAxis_ = Math::GetUnit(tooth.GetTop() - tooth.GetFoot() + up * HeightOfLowCrown);
    vDepth_ = Math::GetUnit(depth - vAxis_ * vAxis_.Dot(depth));
    vWidth_ = vAxis_.Cross(vDepth_);

    const PointD foot = tooth.GetFoot();
    ptCentre_ = foot + vDepth_ * vDepth_.Dot((seed(0) + seed(1)) * 0.5 - foot);
    depths_ = {vDepth_.Dot(ptCentre_ - seed(2)), vDepth_.Dot(seed(3) - ptCentre_)};
    for (size_t i = 0; i < 2; ++i) {
        const double fWidth = vWidth_.Dot(seed(i) - ptCentre_);
        widths_[fWidth > 0] = std::max(widths_[fWidth > 0], std::abs(fWidth));
    }
    // In millimetres. A contour passes the marked cusps at least so far outside them.
    constexpr double BesideCusp = 0.6;
    for (size_t i = 1; i + 1 < tooth.bracket.size(); ++i) {
        const auto [fDepth, fWidth] = GetPlace(tooth.bracket[i]);
        const double fFactor = 1 + BesideCusp / std::max(std::hypot(fDepth, fWidth), BesideCusp);
        besideCusps_.push_back({fDepth * fFactor, fWidth * fFactor});
    }
    constexpr double NarrowestMolar = 8.5;
    if (tooth.bracket.size() == 4 && seed(0).Distance(seed(1)) > NarrowestMolar)
        fSquareness_ = 3.5;
}

double CrownFrame::GetExtraWeight(const PointD& p) const
{
    constexpr double Most = 4;
    constexpr double Margin = 1, LargestMargin = 0.4;
    // Along the arch the marks are the ends of the tooth: behind the last one a flap of gum begins.
    constexpr Place Room{2, 1.25};
    constexpr double LeastReach = 4, ForEachMillimetreOutside = 0.2;
    constexpr double NotchMargin = 0.8, ForEachMillimetreOfNotch = 4;
    const Place place = GetPlace(p);
    const Place reaches{depths_[place[0] > 0], widths_[place[1] > 0]};
    Place shares{1, 1}, outside{};
    for (size_t i = 0; i < 2; ++i) {
        if (reaches[i] > 0)
            shares[i] = place[i] / (reaches[i] - std::min(Margin, LargestMargin * reaches[i]));
        outside[i] = std::max(0.0, std::abs(place[i]) - std::max(reaches[i], LeastReach) - Room[i]);
    }
    if (std::abs(place[0]) < reaches[0] && std::abs(place[1]) < reaches[1]) {
        if (const double fNotch = GetDepthInHull(place) - NotchMargin; fNotch > 0)
            return std::min(ForEachMillimetreOfNotch * fNotch, Most);
    }
    const double fShare =
        std::pow(std::pow(std::abs(shares[0]), fSquareness_) + std::pow(std::abs(shares[1]), fSquareness_),
                 1 / fSquareness_);
    if (fShare < 1)
        return std::min((1 - fShare) * std::min(reaches[0], reaches[1]), Most);
    return ForEachMillimetreOutside * std::hypot(outside[0], outside[1]);
}

double CrownFrame::GetDepthInHull(const Place& place) const
{
    double fDepth = hull_.size() < 3 ? -1 : DBL_MAX;
    for (size_t i = 0; i < hull_.size(); ++i) {
        const Place &a = hull_[i], &b = hull_[(i + 1) % hull_.size()];
        fDepth = std::min(fDepth, Math::GetSide(a, b, place) / std::hypot(b[0] - a[0], b[1] - a[1]));
    }
    return fDepth;
}

bool CrownFrame::AddNotches(const Chain& contour)
{
    constexpr double Least = 0.5;
    const auto getWeight = [&] {
        double fSum = 0;
        for (const Math::GeometryObjectPoint& point : contour)
            fSum += GetExtraWeight(point.ptPosition);
        return fSum;
    };
    std::vector<Place> places = besideCusps_;
    for (const Math::GeometryObjectPoint& point : contour)
        places.push_back(GetPlace(point.ptPosition));
    const double fBefore = getWeight();
    hull_.clear();
    for (const uint32_t i : Math::FindConvexHull(places))
        hull_.push_back(places[i]);
    return getWeight() - fBefore > Least;
}

PlaneD CrownFrame::GetSidePlane(const PointD& a, const PointD& b) const
{
    // A tooth that the scan's border cuts off can be so thin that the way round its other side is as near.
    constexpr double Least = 0.5, Most = 1.5;
    const VectorD normal = MakePlane(a, b, a + vAxis_).vNormal;
    const double fOtherWidth = widths_[normal.Dot(vWidth_) < 0];
    return MakePlane(a - normal * std::clamp(fOtherWidth / 2, Least, Most), normal);
}

} // namespace Kiru::Contours
