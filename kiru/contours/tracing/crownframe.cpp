#include "kiru/contours/tracing/crownframe.h"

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
    for (uint32_t f : jaw.FindFacesNear({p, Around}))
        sum += GetAreaNormal(jaw.GetTriangle(f));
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
}

double CrownFrame::GetExtraWeight(const PointD& p) const
{
    constexpr double Margin = 1, LargestMargin = 0.4, InCore = 1;
    constexpr double LeastReach = 4, Room = 2, ForEachMillimetreOutside = 0.2;
    const std::array<double, 2> ways{vDepth_.Dot(p - ptCentre_), vWidth_.Dot(p - ptCentre_)};
    const std::array<double, 2> reaches{depths_[ways[0] > 0], widths_[ways[1] > 0]};
    std::array<double, 2> shares{1, 1}, outside{};
    for (size_t i = 0; i < 2; ++i) {
        if (reaches[i] > 0)
            shares[i] = ways[i] / (reaches[i] - std::min(Margin, LargestMargin * reaches[i]));
        outside[i] = std::max(0.0, std::abs(ways[i]) - std::max(reaches[i], LeastReach) - Room);
    }
    return std::hypot(shares[0], shares[1]) < 1
               ? InCore
               : ForEachMillimetreOutside * std::hypot(outside[0], outside[1]);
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
