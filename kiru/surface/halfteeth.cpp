#include "kiru/surface/halfteeth.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/jawstance.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// The row of teeth, seen from the other jaw.
class Arch
{
public:
    Arch(std::span<const Cusp> cusps, const JawStance& stance)
        : cusps_(cusps), toRoots_(-stance.toCusps), toBack_(-Math::GetUnit(stance.toFront)),
          toSide_(toBack_.Cross(toRoots_))
    {
        double fLeast = DBL_MAX, fMost = -DBL_MAX;
        for (const Cusp& cusp : cusps) {
            fFront_ = std::min<double>(fFront_, toBack_.Dot(cusp.place));
            fLeast = std::min<double>(fLeast, toSide_.Dot(cusp.place));
            fMost = std::max<double>(fMost, toSide_.Dot(cusp.place));
        }
        fMiddle_ = (fLeast + fMost) / 2;
        for (const Cusp& cusp : cusps) {
            double& fEnd = ends_[GetSide(cusp.place)];
            fEnd = std::max<double>(fEnd, toBack_.Dot(cusp.place));
        }
    }

    size_t GetSide(const Point& place) const { return toSide_.Dot(place) > fMiddle_; }
    /// From the middle of its front.
    double GetDistance(const Point& place) const
    {
        return std::hypot(toBack_.Dot(place) - fFront_, toSide_.Dot(place) - fMiddle_);
    }
    /// As a row of teeth ends. Cheek that hangs beside it ends to the side.
    bool IsOnwards(const Vector& way) const
    {
        constexpr double Onwards = 0.5;
        return toBack_.Dot(way) > Onwards * way.Length();
    }
    /// No other tooth of that side is behind it.
    bool IsAtEnd(const Point& place) const
    {
        constexpr double LongestTooth = 8;
        return toBack_.Dot(place) > ends_[GetSide(place)] - LongestTooth;
    }
    bool EndsBefore(const Point& place) const
    {
        constexpr double Beside = 1;
        return toBack_.Dot(place) > ends_[GetSide(place)] - Beside;
    }
    /// The other half of the arch has teeth farther back than that.
    bool GoesOnOpposite(const Point& place) const
    {
        constexpr double Beyond = 2;
        return toBack_.Dot(place) + Beyond < ends_[1 - GetSide(place)];
    }
    /// No farther down than a crown goes.
    bool IsBesideCrown(const Point& place) const
    {
        constexpr double Beside = 10, Height = 7;
        const double fDepth = GetDepth(place, Beside);
        return fDepth > -DBL_MAX && fDepth < Height;
    }
    /// Below the highest cusp that is so near, seen from the other jaw; the least number for none.
    double GetDepth(const Point& place, double fBeside) const
    {
        double fDepth = -DBL_MAX;
        for (const Cusp& cusp : cusps_) {
            const Vector way = place - cusp.place;
            const double fBelow = toRoots_.Dot(way);
            if (fBelow > fDepth && way.Dot(way) - fBelow * fBelow < fBeside * fBeside)
                fDepth = fBelow;
        }
        return fDepth;
    }

private:
    const std::span<const Cusp> cusps_;
    const Vector toRoots_;
    const Vector toBack_;
    const Vector toSide_;
    double fFront_ = DBL_MAX;
    double fMiddle_ = 0;
    std::array<double, 2> ends_{-DBL_MAX, -DBL_MAX};
};

/// How much the surface around a place bends, one way or the other.
float GetRoughness(const Relief& relief, const Mesh::VertexCells& samples, const Point& place)
{
    constexpr float Around = 1.8f;
    float fArea = 0, fSharpness = 0;
    samples.VisitWithin(place, Around, [&](uint32_t i, const Vector&) {
        fArea += relief.samples.areas[i];
        fSharpness += relief.samples.areas[i] * std::abs(relief.bends[i].fSharpness);
    });
    return fArea > 0 ? fSharpness / fArea : 0;
}

/// In square millimetres, how much of the surface around a place looks this way.
float GetAreaFacing(const Relief& relief, const Mesh::VertexCells& samples, const Point& place,
                    const Vector& way)
{
    constexpr float Around = 4, Facing = 0.5f;
    float fArea = 0;
    samples.VisitWithin(place, Around, [&](uint32_t i, const Vector&) {
        const float fOwn = relief.samples.areas[i];
        fArea += relief.samples.normals[i].Dot(way) > Facing * fOwn ? fOwn : 0;
    });
    return fArea;
}

} // namespace

std::vector<HalfTooth> FindHalfTeeth(std::span<const Vertex> vertices,
                                     std::span<const Mesh::BorderLoop> borders, const Relief& relief,
                                     const JawStance& stance, bool bUpper)
{
    // In millimetres.
    constexpr float WidthOfTooth = 8;
    // From the front of the arch to the middles of the sixth tooth and the seventh. Upper front teeth are
    // wider.
    constexpr double SixthTooth = 37;
    const double fSeventhTooth = bUpper ? 57 : 53;
    // Half an arch has its other end this side of that.
    constexpr double Nearest = 28;
    // In millimetres of the border, by their roughness. What the scan has of the tooth's back counts against
    // it.
    constexpr double MostOfWhole = 1.95, CertainlyHalf = 2.3, ForBack = 0.014;
    // A part of an arch may end wherever it likes, and where the front teeth are lost nobody can count the
    // others.
    constexpr float WithFrontTeeth = 0.95f;
    const bool bCounted = stance.IsOfWholeArch() && stance.toFront.Length() >= WithFrontTeeth;
    const std::vector<Cusp> cusps = FindBitingCusps(relief.cusps, -stance.toCusps);
    const Arch arch(cusps, stance);
    const Mesh::VertexCells samples(relief.samples.places, WidthOfTooth / 2);
    std::vector<Point> places;
    std::vector<Vector> onwards;
    for (const Mesh::BorderLoop& border : borders) {
        for (const Mesh::BorderEdge& edge : border) {
            const Point& from = vertices[edge.nFrom].ptPosition;
            const Vector side = vertices[edge.nTo].ptPosition - from,
                         inwards = vertices[edge.nOpposite].ptPosition - from;
            const Point middle = from + side / 2;
            if (!arch.IsAtEnd(middle) || !arch.IsBesideCrown(middle))
                continue;
            const Vector out = Math::GetUnit(side.Cross(side.Cross(inwards)));
            places.push_back(middle);
            onwards.push_back((out - stance.toCusps * stance.toCusps.Dot(out)) *
                              (static_cast<float>(side.Length()) * GetRoughness(relief, samples, middle)));
        }
    }
    const Mesh::VertexCells cells(places, WidthOfTooth);
    // What runs along a tooth on both sides cancels itself out, as the sides of notches and seams do.
    std::array<std::array<std::pair<Vector, Point>, 2>, 2> most{};
    for (const Point& place : places) {
        if (arch.GetDistance(place) < Nearest)
            continue;
        Vector sum;
        cells.VisitWithin(place, WidthOfTooth, [&](uint32_t i, const Vector&) { sum += onwards[i]; });
        if (auto& worst = most[arch.GetSide(place)][arch.IsOnwards(sum)]; sum.Length() > worst.first.Length())
            worst = {sum, place};
    }
    std::vector<HalfTooth> found;
    for (const size_t nSide : {0, 1}) {
        for (const bool bOnwards : {true, false}) {
            const auto& [sum, place] = most[nSide][bOnwards];
            const double fHalf =
                sum.Length() - ForBack * GetAreaFacing(relief, samples, place, Math::GetUnit(sum));
            const double fAway = arch.GetDistance(place);
            if (fHalf > MostOfWhole) {
                const bool bCertain = fHalf > CertainlyHalf || arch.GoesOnOpposite(place);
                found.push_back(
                    {place, bOnwards && bCounted && bCertain && fAway > SixthTooth && fAway < fSeventhTooth});
                break;
            }
        }
    }
    return found;
}

bool IsBehindRow(const RoundHole& hole, std::span<const Vertex> vertices, std::span<const Cusp> cusps,
                 std::span<const Cusp> crowns, const JawStance& stance)
{
    // In millimetres. Where a tooth bites, no pit lies so far below its cusps.
    constexpr double OnTooth = 5, DeepestPit = 2.5;
    // Of a low tooth, the back looks aside, and gum lies behind that.
    constexpr double Behind = 0.6, LeastUpwards = 0.78, MostOnCrown = 0.3;
    constexpr float OnCrown = 0.7f;
    const Arch arch(cusps, stance);
    if (!arch.EndsBefore(hole.middle))
        return false;
    if (arch.GetDepth(hole.middle, OnTooth) > DeepestPit)
        return true;
    std::vector<Point> behind;
    for (const uint32_t v : hole.rim) {
        const Point& place = vertices[v].ptPosition;
        if (stance.toFront.Dot(place - hole.middle) < -Behind)
            behind.push_back(place);
    }
    const auto nOnCrown = std::ranges::count(FindPlacesNear(behind, crowns, OnCrown), true);
    return stance.toCusps.Dot(hole.outwards) < LeastUpwards &&
           static_cast<double>(nOnCrown) < MostOnCrown * static_cast<double>(behind.size());
}

} // namespace Kiru::Geometry
