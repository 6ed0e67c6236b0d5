/*
 * Maps a jaw in square millimetres, seen from its cusps, and marks where the surface runs on too
 * far outside the teeth. The constructor does all the work in a fixed order: FindArch judges the
 * arch by its biting cusps, the map gets its heights, FindWay measures from each covered square
 * towards the nearest tip, and MarkBeyond joins long ways into parts and keeps the large ones.
 * IsBeyond then looks a place up. An arch that isn't whole leaves the map empty and nothing
 * marked.
 */
#include "kiru/surface/gumreach.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/crowns.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cfloat>
#include <cmath>

namespace Kiru::Geometry
{

using Math::Point;
using Math::Vector;

namespace
{

constexpr float Nothing = -FLT_MAX;

} // namespace

// v_ is made from u_, so their order in the class counts. For toRoots (0, 0, 1) u_ is (1, 0, 0),
// for (0, 0, -1) it is (-1, 0, 0), and v_ is (0, 1, 0) both times: the back stays at +v.
GumReach::GumReach(std::span<const Point> surface, std::span<const Cusp> cusps, std::span<const Cusp> ridge,
                   const Vector& toRoots)
    : toRoots_(toRoots), u_(Math::GetUnit(Vector(0, 1, 0).Cross(toRoots))), v_(toRoots.Cross(u_))
{
    // In millimetres.
    constexpr float Largest = 1000;
    Arch arch = FindArch(cusps);
    if (!arch.bWhole)
        return;
    // Added only after FindArch, so that the ridge can't shift the middle or make an arch whole.
    std::ranges::copy(Flatten(ridge), std::back_inserter(arch.tips));
    float uMax = -FLT_MAX, vMax = -FLT_MAX;
    left_ = low_ = FLT_MAX;
    for (const Point& p : surface) {
        const auto u = static_cast<float>(u_.Dot(p)), v = static_cast<float>(v_.Dot(p));
        left_ = std::min(left_, u);
        low_ = std::min(low_, v);
        uMax = std::max(uMax, u);
        vMax = std::max(vMax, v);
    }
    // An extent of 62.4 makes 63 columns. What lies beyond the largest extent falls into the last
    // one, as Find clamps it.
    nColumns_ = static_cast<int>(std::min(uMax - left_, Largest)) + 1;
    nRows_ = static_cast<int>(std::min(vMax - low_, Largest)) + 1;
    heights_.assign(static_cast<size_t>(nColumns_) * nRows_, Nothing);
    for (const Point& p : surface) {
        float& fHeight = heights_[Find(p)];
        fHeight = std::max(fHeight, -static_cast<float>(toRoots_.Dot(p)));
    }
    const Mesh::VertexCells tips(arch.tips);
    std::vector<Way> ways(heights_.size());
    // Heights are finished by now and each step writes its own way alone, so the blocks don't
    // depend on each other.
    Utils::ForBlocks(ways.size(), 256, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i) {
            if (heights_[i] != Nothing)
                ways[i] = FindWay(i, arch, tips);
        }
    });
    MarkBeyond(ways);
}

std::vector<Point> GumReach::Flatten(std::span<const Cusp> cusps) const
{
    std::vector<Point> places;
    for (const Cusp& cusp : cusps)
        places.emplace_back(static_cast<float>(u_.Dot(cusp.place)), static_cast<float>(v_.Dot(cusp.place)),
                            0);
    return places;
}

GumReach::Arch GumReach::FindArch(std::span<const Cusp> cusps) const
{
    constexpr float LeastWidth = 30, LeastDepth = 20, MostLacking = 14;
    Arch arch;
    arch.tips = Flatten(cusps);
    if (arch.tips.empty())
        return arch;
    const auto [left, right] = std::ranges::minmax(arch.tips, {}, &Point::x);
    const auto [front, back] = std::ranges::minmax(arch.tips, {}, &Point::y);
    arch.middle = Point((left.x + right.x) / 2, (front.y + back.y) / 2, 0);
    // Else its middle isn't between its sides, or a ridge without teeth is one of them.
    const auto getEnd = [&](float fSide) {
        // Stays so low if no tip is more than 15 mm to this side, and then fails the comparison
        // with the middle.
        float yEnd = -FLT_MAX;
        for (const Point& p : arch.tips)
            yEnd = fSide * (p.x - arch.middle.x) > LeastWidth / 2 ? std::max(yEnd, p.y) : yEnd;
        return yEnd;
    };
    const auto [nearer, farther] = std::minmax({getEnd(-1), getEnd(1)});
    // With tips from y = 0 to 45 the middle is at 22.5. Sides that end at 45 and 33 differ by 12
    // and pass; 45 and 30 don't.
    arch.bWhole = back.y - front.y > LeastDepth && nearer > arch.middle.y && farther - nearer < MostLacking;
    return arch;
}

GumReach::Way GumReach::FindWay(size_t nSquare, const Arch& arch, const Mesh::VertexCells& tips) const
{
    // In millimetres, and of cosines.
    constexpr float Farthest = 40, Uneven = 1, Outwards = 0.87f, HardlyOutwards = 0.5f;
    const float u = left_ + static_cast<float>(nSquare % nColumns_) + 0.5f,
                v = low_ + static_cast<float>(nSquare / nColumns_) + 0.5f;
    const Point& tip = arch.tips[tips.FindNearest({u, v, 0})];
    // From tips behind the middle this leads straight across the arch, from those before it also
    // towards the back.
    const Vector toTip(tip.x - u, tip.y - v, 0),
        inwards(arch.middle.x - tip.x, std::max(0.0f, arch.middle.y - tip.y), 0);
    const auto fToTip = static_cast<float>(toTip.Length());
    const double fCosine = toTip.Dot(inwards) / (fToTip * inwards.Length());
    // A square centred right on its tip gives 0 / 0, and the negated comparison turns that NaN
    // away, too.
    if (fToTip > Farthest || !(fCosine > HardlyOutwards))
        return {};
    Way way{0, fCosine > Outwards};
    float fLowest = heights_[nSquare];
    for (float f = 1; f <= fToTip; ++f) {
        const float fHeight = heights_[Find(u + toTip.x * f / fToTip, v + toTip.y * f / fToTip)];
        if (fHeight > heights_[nSquare] + Uneven)
            break;
        fLowest = fHeight == Nothing ? fLowest : std::min(fLowest, fHeight);
        // Across and down to the lowest square so far: 6 mm across and 8 mm down count as 10. A
        // rise at the first step leaves 0.
        way.fLength = std::hypot(f, heights_[nSquare] - fLowest);
    }
    return way;
}

void GumReach::MarkBeyond(std::span<const Way> ways)
{
    // In millimetres, and square ones.
    constexpr float Widest = 8, Left = 4;
    constexpr ptrdiff_t Least = 40;
    isBeyond_.resize(ways.size());
    std::vector<uint8_t> isTaken(ways.size());
    std::vector<size_t> part;
    for (size_t nFirst = 0; nFirst < ways.size(); ++nFirst) {
        part.clear();
        const auto take = [&](size_t i) {
            // Squares without surface have ways of length 0 and never get in, so each marked
            // square has a height.
            if (ways[i].fLength >= Left && !isTaken[i]) {
                isTaken[i] = true;
                part.push_back(i);
            }
        };
        take(nFirst);
        // By index, since take appends to the part while this walks through it.
        for (size_t k = 0; k < part.size(); ++k) {
            const auto nColumn = static_cast<int>(part[k] % nColumns_),
                       nRow = static_cast<int>(part[k] / nColumns_);
            for (int j = std::max(0, nRow - 1); j <= std::min(nRows_ - 1, nRow + 1); ++j) {
                for (int i = std::max(0, nColumn - 1); i <= std::min(nColumns_ - 1, nColumn + 1); ++i)
                    take(static_cast<size_t>(j) * nColumns_ + i);
            }
        }
        const auto isFar = [&](size_t i) { return ways[i].bBeside && ways[i].fLength >= Widest; };
        // It takes 40 squares that are far out right beside teeth to make a part count, but then
        // its nearer squares and those behind teeth are marked as well.
        if (std::ranges::count_if(part, isFar) < Least)
            continue;
        bAny_ = true;
        for (const size_t i : part)
            isBeyond_[i] = true;
    }
}

size_t GumReach::Find(float u, float v) const
{
    const int i = static_cast<int>(u - left_), j = static_cast<int>(v - low_);
    return static_cast<size_t>(std::clamp(j, 0, nRows_ - 1)) * nColumns_ + std::clamp(i, 0, nColumns_ - 1);
}

size_t GumReach::Find(const Point& p) const
{
    return Find(static_cast<float>(u_.Dot(p)), static_cast<float>(v_.Dot(p)));
}

bool GumReach::IsBeyond(const Point& p) const
{
    // In millimetres. What lies deeper there belongs to something else.
    constexpr float Wall = 5;
    // Has to come before Find, which can't clamp to a map without rows and columns.
    if (!bAny_)
        return false;
    const size_t i = Find(p);
    // Where the highest place of a square is at 12, those above 7 count.
    return isBeyond_[i] && -toRoots_.Dot(p) > heights_[i] - Wall;
}

} // namespace Kiru::Geometry
