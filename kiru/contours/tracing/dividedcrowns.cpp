#include "kiru/contours/tracing/dividedcrowns.h"

#include "kiru/contours/tracing/construction.h"
#include "kiru/surface/lastlook.h"

#include <algorithm>

namespace Kiru::Contours
{

namespace
{

/// The line around a tooth through its four outer marks: two on the gum, and the ends of its width.
class MarkedLine
{
public:
    explicit MarkedLine(const ToothPoints& tooth)
        : up_(Math::GetUnit(tooth.GetTop() - tooth.GetFoot())), gum_{PointD(tooth.bracket.front()),
                                                                     PointD(tooth.bracket.back())},
          width_{PointD((*tooth.measurement)[0].ptPosition), PointD((*tooth.measurement)[1].ptPosition)},
          centre_((gum_[0] + gum_[1] + width_[0] + width_[1]) * 0.25)
    {
    }

    /// Gum between two teeth rises as high as the ends of their widths.
    double GetHeightAbove(const PointD& p) const
    {
        const VectorD way = p - centre_;
        const double fAcross = GetShare(way, gum_), fAlong = GetShare(way, width_);
        const double fAll = fAcross * fAcross + fAlong * fAlong;
        if (fAll == 0)
            return up_.Dot(way);
        const auto getHeight = [&](const std::array<PointD, 2>& marks, double fShare) {
            return fShare * fShare * up_.Dot(marks[fShare < 0] - centre_);
        };
        return up_.Dot(way) - (getHeight(gum_, fAcross) + getHeight(width_, fAlong)) / fAll;
    }

private:
    /// 1 at the first mark and -1 at the second one.
    double GetShare(const VectorD& way, const std::array<PointD, 2>& marks) const
    {
        VectorD level = marks[0] - marks[1];
        level -= up_ * up_.Dot(level);
        return 2 * level.Dot(way) / std::max(level.LengthSquared(), 1e-9);
    }

    VectorD up_;
    std::array<PointD, 2> gum_;
    std::array<PointD, 2> width_;
    PointD centre_;
};

/// How much the edges along a line cost a path: little in a groove.
struct LineCost {
    double fSum = 0;
    double fLength = 0;

    void Add(const JawSurface& jaw, uint32_t f, size_t nSide)
    {
        const Corners& corners = jaw.GetCorners(f);
        const uint32_t a = corners[nSide], b = corners[(nSide + 1) % 3];
        const double fSide = jaw.GetPosition(a).Distance(jaw.GetPosition(b));
        fSum += fSide * (jaw.GetWeight(a) + jaw.GetWeight(b)) / 2;
        fLength += fSide;
    }
    double GetMean() const { return fLength > 0 ? fSum / fLength : 0; }
};

/// Of a jaw's faces.
enum Place : uint8_t { Elsewhere, LeftOut, Seen, InTooth };

/// Whether what hangs together with this face was crown. Who corrects a contour leaves gum out, which lies
/// below the marks or beyond a groove.
bool IsCrown(const JawSurface& jaw, const MarkedLine& line, std::vector<uint8_t>& places, uint32_t nFirst)
{
    // In millimetres.
    constexpr double AboveMarks = 0.25;
    constexpr double LessGroove = 0.15;
    Region part{nFirst};
    places[nFirst] = Seen;
    double fArea = 0;
    LineCost now, before;
    for (size_t i = 0; i < part.size(); ++i) {
        const uint32_t f = part[i];
        const Triangle triangle = jaw.GetTriangle(f);
        if (line.GetHeightAbove((triangle[0] + triangle[1] + triangle[2]) / 3.0) > AboveMarks)
            fArea += GetArea(triangle);
        for (size_t nSide = 0; nSide < 3; ++nSide) {
            const uint32_t g = jaw.GetFaceNeighbours(f)[nSide];
            if (g == NoIndex || places[g] == Seen)
                continue;
            if (places[g] == LeftOut) {
                places[g] = Seen;
                part.push_back(g);
            } else {
                (places[g] == InTooth ? now : before).Add(jaw, f, nSide);
            }
        }
    }
    return fArea > Geometry::MostCutOfTooth && now.GetMean() > before.GetMean() + LessGroove;
}

} // namespace

bool IsCrownDivided(const JawSurface& jaw, std::span<const OutlinedTooth> teeth,
                    std::span<const Region> regions, size_t nTooth)
{
    const ToothPoints& marks = teeth[nTooth].points;
    if (!marks.IsMarked())
        return false;
    std::vector<OutlinedTooth> traced(teeth.begin(), teeth.end());
    Chain& contour = traced[nTooth].contour;
    contour = TraceFromSeeds(jaw, marks);
    constexpr auto getPosition = &Math::GeometryObjectPoint::ptPosition;
    if (std::ranges::equal(contour, teeth[nTooth].contour, {}, getPosition, getPosition))
        return false;
    const Region proposed = SelectFacesAboveContour(jaw, traced, nTooth);
    std::vector<uint8_t> places(jaw.GetFaceCount(), Elsewhere);
    for (const uint32_t f : proposed)
        places[f] = LeftOut;
    for (const Region& region : regions) {
        for (const uint32_t f : region)
            places[f] = InTooth;
    }
    const MarkedLine line(marks);
    return std::ranges::any_of(
        proposed, [&](uint32_t f) { return places[f] == LeftOut && IsCrown(jaw, line, places, f); });
}

} // namespace Kiru::Contours
