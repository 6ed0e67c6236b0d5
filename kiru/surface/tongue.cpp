#include "kiru/surface/tongue.h"

#include "kiru/math/middle.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/archhull.h"
#include "kiru/surface/columngrid.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/slopes.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <functional>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// In millimetres. The floor of the mouth has folds as well, but lower ones.
constexpr float LeastRise = 3;

/// The surface within the teeth as one sees it from the other jaw, in squares of a millimetre.
class Mouth
{
public:
    /// The tips are those that bite.
    Mouth(std::span<const Point> surface, std::span<const Cusp> tips, std::span<const Cusp> teeth,
          const Vector& toRoots);

    bool IsTongueAnywhere() const { return bAny_; }
    bool IsNearTongue(const Point& p) const
    {
        // In millimetres. Crowns are wider.
        constexpr int Near = 6;
        const auto nColumn = static_cast<int>(std::floor(u_.Dot(p) - grid_.fLeft)),
                   nRow = static_cast<int>(std::floor(v_.Dot(p) - grid_.fFront));
        bool bNear = false;
        grid_.VisitSquare(
            GetNumber(std::clamp(nColumn, 0, grid_.nColumns - 1), std::clamp(nRow, 0, grid_.nRows - 1)), Near,
            [&](size_t i, int, int) { bNear |= isTongue_[i] != 0; });
        return bNear;
    }
    /// The gum beside it looks to the middle.
    bool IsTongue(const Point& p, const Vector& outwards) const
    {
        // In millimetres. What lies deeper belongs to something else.
        constexpr float Thickness = 2;
        constexpr double MostInwards = 0.3;
        const size_t i = Find(p);
        if (i >= isTongue_.size() || !isTongue_[i] || GetHeight(p) < heights_[i] - Thickness)
            return false;
        const Way way = GetWayOutwards(i);
        return outwards.Dot(u_ * way.u + v_ * way.v) > -MostInwards * outwards.Length();
    }

private:
    static constexpr float Nothing = -FLT_MAX;

    float GetHeight(const Point& p) const { return -static_cast<float>(toRoots_.Dot(p)); }
    size_t GetNumber(int nColumn, int nRow) const
    {
        return nColumn < 0 || nRow < 0 || nColumn >= grid_.nColumns || nRow >= grid_.nRows
                   ? SIZE_MAX
                   : static_cast<size_t>(nColumn) * grid_.nRows + nRow;
    }
    int GetColumn(size_t nPlace) const { return static_cast<int>(nPlace) / grid_.nRows; }
    int GetRow(size_t nPlace) const { return static_cast<int>(nPlace) % grid_.nRows; }
    size_t Find(float u, float v) const
    {
        return GetNumber(static_cast<int>(std::floor(u - grid_.fLeft)),
                         static_cast<int>(std::floor(v - grid_.fFront)));
    }
    size_t Find(const Point& p) const
    {
        return Find(static_cast<float>(u_.Dot(p)), static_cast<float>(v_.Dot(p)));
    }
    struct Way {
        float u, v;
    };
    /// From the middle of the arch, which is open at the back.
    Way GetWayOutwards(size_t nPlace) const;
    /// The place so far along that way, or SIZE_MAX beyond the last one. Inwards it is less than 0.
    size_t FindOnWay(size_t nPlace, const Way& way, float fGone) const
    {
        return GetNumber(static_cast<int>(std::lround(static_cast<float>(GetColumn(nPlace)) + fGone * way.u)),
                         static_cast<int>(std::lround(static_cast<float>(GetRow(nPlace)) + fGone * way.v)));
    }
    /// How far the surface goes down on the way from here to the teeth, and then up again.
    float GetRise(size_t nPlace) const;
    /// As a tooth does within the arch, and tongue doesn't at its edge.
    bool FallsInwards(size_t nPlace) const;
    /// A tooth may stand within the arch.
    void DropTeeth(std::span<const Cusp> teeth);
    /// A few squares are rags.
    void DropSmall();
    /// Between the last teeth it may lie close to them, without a gap, and it goes on behind them.
    void ExtendBack(std::span<const float> surface);
    /// The floor of the mouth lies lower, however steep it is, in plaster too.
    bool StandsBetweenCrowns(float fBite) const;

    const Vector toRoots_, u_, v_;
    /// It reaches to the end of the scan.
    ColumnGrid grid_;
    int nRowsOfTeeth_ = 0;
    /// Nothing outside of the teeth.
    std::vector<float> heights_;
    std::vector<uint8_t> isTongue_;
    bool bAny_ = false;
};

Mouth::Mouth(std::span<const Point> surface, std::span<const Cusp> tips, std::span<const Cusp> teeth,
             const Vector& toRoots)
    : toRoots_(toRoots), u_(Math::GetUnit(Vector(0, 1, 0).Cross(toRoots))), v_(toRoots.Cross(u_))
{
    float uMin = FLT_MAX, vMin = FLT_MAX, uMax = -FLT_MAX, vMax = -FLT_MAX, vEnd = -FLT_MAX;
    for (const Cusp& tip : tips) {
        const auto u = static_cast<float>(u_.Dot(tip.place)), v = static_cast<float>(v_.Dot(tip.place));
        uMin = std::min(uMin, u);
        vMin = std::min(vMin, v);
        uMax = std::max(uMax, u);
        vMax = std::max(vMax, v);
    }
    for (const Point& p : surface)
        vEnd = std::max(vEnd, static_cast<float>(v_.Dot(p)));
    // In millimetres.
    constexpr float Narrowest = 25, Widest = 200;
    if (!(uMax - uMin > Narrowest && uMax - uMin < Widest && vMax - vMin < Widest))
        return;
    nRowsOfTeeth_ = static_cast<int>(vMax - vMin) + 1;
    grid_ = {uMin, vMin, 1, static_cast<int>(uMax - uMin) + 1,
             std::max(nRowsOfTeeth_, static_cast<int>(std::min(vEnd - vMin, Widest)) + 1)};
    heights_.assign(static_cast<size_t>(grid_.nColumns) * grid_.nRows, Nothing);
    for (const Point& p : surface) {
        if (const size_t i = Find(p); i < heights_.size())
            heights_[i] = std::max(heights_[i], GetHeight(p));
    }
    const std::vector<float> all = heights_;
    const ArchHull hull(tips, toRoots);
    for (size_t i = 0; i < heights_.size(); ++i) {
        if (!hull.Contains(u_ * (grid_.GetX(GetColumn(i)) + 0.5f) + v_ * (grid_.GetY(GetRow(i)) + 0.5f)))
            heights_[i] = Nothing;
    }
    isTongue_.resize(heights_.size());
    for (size_t i = 0; i < heights_.size(); ++i)
        isTongue_[i] = heights_[i] != Nothing && GetRise(i) > LeastRise;
    DropTeeth(teeth);
    DropSmall();
    std::vector<float> bite(tips.size());
    std::ranges::transform(tips, bite.begin(), [&](const Cusp& tip) { return GetHeight(tip.place); });
    bAny_ = StandsBetweenCrowns(Math::TakeMiddle(bite));
    if (bAny_)
        ExtendBack(all);
}

Mouth::Way Mouth::GetWayOutwards(size_t nPlace) const
{
    constexpr float OffMiddle = 0.5f;
    const float fRight = static_cast<float>(GetColumn(nPlace)) - static_cast<float>(grid_.nColumns) / 2,
                fAside = std::abs(fRight) < OffMiddle ? OffMiddle : fRight,
                fAhead = std::min(0.0f,
                                  static_cast<float>(GetRow(nPlace)) - static_cast<float>(nRowsOfTeeth_) / 2),
                fLength = std::hypot(fAside, fAhead);
    return {fAside / fLength, fAhead / fLength};
}

float Mouth::GetRise(size_t nPlace) const
{
    const Way way = GetWayOutwards(nPlace);
    float fLowest = heights_[nPlace], fRise = 0;
    size_t i;
    for (float fGone = 1; (i = FindOnWay(nPlace, way, fGone)) < heights_.size(); ++fGone) {
        if (heights_[i] == Nothing)
            continue;
        fLowest = std::min(fLowest, heights_[i]);
        fRise = std::max(fRise, std::min(heights_[i], heights_[nPlace]) - fLowest);
    }
    return fRise;
}

bool Mouth::FallsInwards(size_t nPlace) const
{
    // In millimetres: the width of a tooth.
    constexpr float Reach = 10;
    const Way way = GetWayOutwards(nPlace);
    size_t i;
    for (float fGone = 1; fGone <= Reach && (i = FindOnWay(nPlace, way, -fGone)) < heights_.size(); ++fGone) {
        if (heights_[i] != Nothing && heights_[i] < heights_[nPlace] - LeastRise)
            return true;
    }
    return false;
}

void Mouth::DropTeeth(std::span<const Cusp> teeth)
{
    // In millimetres around a cusp, and how many others are there at least. Tongue has hardly any, unless it
    // is ragged.
    constexpr int AroundTip = 3, LeastTips = 5;
    // The edge of tongue may be as sharp.
    const auto isInside = [&](size_t i) {
        const int nColumn = GetColumn(i), nRow = GetRow(i);
        return nColumn > 0 && nColumn + 1 < grid_.nColumns && nRow > 0 && nRow + 1 < grid_.nRows &&
               isTongue_[i] && isTongue_[i - 1] && isTongue_[i + 1] && isTongue_[i - grid_.nRows] &&
               isTongue_[i + grid_.nRows];
    };
    std::vector<uint8_t> hasTip(isTongue_.size());
    for (const Cusp& cusp : teeth) {
        if (const size_t i = Find(cusp.place); i < hasTip.size() && isInside(i) && FallsInwards(i))
            hasTip[i] = true;
    }
    for (size_t i = 0; i < hasTip.size(); ++i) {
        if (!hasTip[i])
            continue;
        int nTips = 0;
        grid_.VisitSquare(i, AroundTip, [&](size_t k, int, int) { nTips += hasTip[k]; });
        if (nTips >= LeastTips)
            grid_.VisitSquare(i, AroundTip, [&](size_t k, int, int) { isTongue_[k] = false; });
    }
}

void Mouth::DropSmall()
{
    // In square millimetres.
    constexpr size_t Smallest = 12;
    std::vector<uint8_t> isTaken(isTongue_.size());
    std::vector<size_t> part;
    for (size_t nFirst = 0; nFirst < isTongue_.size(); ++nFirst) {
        part.clear();
        const auto take = [&](size_t i) {
            if (isTongue_[i] && !isTaken[i]) {
                isTaken[i] = true;
                part.push_back(i);
            }
        };
        take(nFirst);
        for (size_t k = 0; k < part.size(); ++k)
            grid_.VisitSquare(part[k], 1, [&](size_t i, int, int) { take(i); });
        if (part.size() < Smallest) {
            for (const size_t i : part)
                isTongue_[i] = false;
        }
    }
}

void Mouth::ExtendBack(std::span<const float> surface)
{
    // In millimetres, from one square to the next.
    constexpr float HighestStep = 1;
    for (size_t i = 1; i < isTongue_.size(); ++i) {
        if (GetRow(i) == 0 || isTongue_[i] || !isTongue_[i - 1] ||
            std::abs(surface[i] - surface[i - 1]) >= HighestStep)
            continue;
        heights_[i] = surface[i];
        isTongue_[i] = true;
    }
}

bool Mouth::StandsBetweenCrowns(float fBite) const
{
    // In millimetres: the height of a crown, and how far steep tongue stands above the gum beside it.
    constexpr float Crown = 6, Wall = 5;
    // In square millimetres. A shallow floor in plaster has less that isn't steep.
    constexpr int LeastSteep = 75, LeastArea = 220;
    int nSteep = 0, nArea = 0;
    for (size_t i = 0; i < isTongue_.size(); ++i) {
        const bool bHigh = isTongue_[i] && heights_[i] > fBite - Crown;
        nArea += bHigh;
        nSteep += bHigh && GetRise(i) > Wall;
    }
    return nSteep > LeastSteep || nArea > LeastArea;
}

} // namespace

std::vector<uint32_t> FindFacesOfTongue(std::span<const Vertex> vertices, std::span<const Face> faces,
                                        const Relief& relief)
{
    // Plaster has none, but the floor of its mouth may be as high.
    const std::optional<JawStance>& stance = FindStance(relief);
    if (!stance || !stance->IsOfWholeArch() || !relief.ShowsEndOfGum() || relief.WasOpened())
        return {};
    const Vector toRoots = FindWayToRoots(relief, false);
    const auto looksUp = [&](const Cusp& cusp) {
        return -toRoots.Dot(cusp.outwards) > 0.5 * cusp.outwards.Length();
    };
    // The side of cheek is as sharp, and would make the arch so wide that the molars before it stood within.
    std::vector<Cusp> tips = FindBitingCusps(relief.cusps, toRoots);
    std::erase_if(tips, std::not_fn(looksUp));
    // A tooth may stand so far out of the bite that none of its cusps is one of those.
    std::vector<Cusp> teeth;
    std::ranges::copy_if(relief.cusps, std::back_inserter(teeth),
                         [&](const Cusp& cusp) { return cusp.bCertain && looksUp(cusp); });
    const Mouth mouth(relief.samples.places, tips, teeth, toRoots);
    if (!mouth.IsTongueAnywhere())
        return {};
    std::vector<float> heights(vertices.size());
    std::vector<Point> places(vertices.size());
    for (size_t v = 0; v < vertices.size(); ++v) {
        places[v] = vertices[v].ptPosition;
        heights[v] = -static_cast<float>(toRoots.Dot(places[v]));
    }
    std::vector<Top> tops(vertices.size());
    for (const Face& face : faces) {
        if (!mouth.IsTongue(places[face.nVertices[0]], GetOutwards(vertices, face)))
            continue;
        for (const uint32_t v : face.nVertices)
            tops[v] = Top::EndOfScan;
    }
    const Mesh::VertexCells cells(places);
    // A worn or half-grown last tooth may have no certain cusp, and tongue may have grown to the gum behind
    // it.
    std::ranges::copy_if(relief.cusps, std::back_inserter(teeth),
                         [&](const Cusp& cusp) { return !cusp.bCertain && !mouth.IsNearTongue(cusp.place); });
    for (const Cusp& cusp : teeth) {
        if (const int nNearest = cells.FindNearest(cusp.place); nNearest >= 0 && tops[nNearest] == Top::None)
            tops[nNearest] = Top::Jaw;
    }
    Slopes slopes(heights, tops, EdgeTable(faces, static_cast<uint32_t>(vertices.size())));
    std::vector<uint32_t> found;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const uint32_t nHighest =
            *std::ranges::max_element(faces[f].nVertices, {}, [&](uint32_t v) { return heights[v]; });
        if (slopes.FindTop(nHighest) == Top::EndOfScan)
            found.push_back(f);
    }
    return found;
}

} // namespace Kiru::Geometry
