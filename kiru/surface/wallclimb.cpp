/*
 * Walks up the walls of a model, from one section to the next lower index, to tell walls that stop
 * at an edge from a surface that bends away. ClimbToEdge is the walk itself: FindNext gives it the
 * closest place one section higher, and it appends what it passes to a list. Climb returns that
 * list for one start, shortened by KeepStraight if no edge was met. FindFoot walks from every
 * fifth place of a section and rates the section by the share that reaches an edge.
 */
#include "kiru/surface/wallclimb.h"

#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <numeric>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// In spacings, from where a wall would go on.
constexpr float Far = 2, Farthest = 3;

/// Gum that was trimmed with the wall has no edge, but bends.
void KeepStraight(std::vector<WallPlace>& way)
{
    // In millimetres. The walls that a hand trims are as uneven.
    constexpr double Bent = 0.6;
    // Each chord from the first place is held against all places before its end. The first chord
    // with one more than Bent beside it cuts the way there, and the farthest place goes too. The
    // start lies on every chord, so it stays.
    for (size_t i = 2; i < way.size(); ++i) {
        const Vector along = Math::GetUnit(way[i].place - way[0].place);
        const auto getBend = [&](const WallPlace& wall) {
            return along.Cross(wall.place - way[0].place).Length();
        };
        const auto knee =
            std::max_element(way.begin(), way.begin() + static_cast<std::ptrdiff_t>(i),
                             [&](const WallPlace& a, const WallPlace& b) { return getBend(a) < getBend(b); });
        if (getBend(*knee) > Bent) {
            way.erase(knee, way.end());
            return;
        }
    }
}

} // namespace

WallClimb::WallClimb(std::vector<std::vector<WallPlace>> sections, const Vector& toFloor, float fSpacing)
    : sections_(std::move(sections)), toFloor_(toFloor), fSpacing_(fSpacing)
{
    std::vector<Point> places;
    for (const std::vector<WallPlace>& section : sections_) {
        places.clear();
        std::ranges::transform(section, std::back_inserter(places), &WallPlace::place);
        cells_.emplace_back(places, Farthest * fSpacing);
    }
}

std::optional<size_t> WallClimb::FindFoot(bool bSome) const
{
    // Of the outline. Where a program has cut the scan of a mouth straight, it is up to 0.3, but that begins
    // higher or stands on both sides of the arch.
    constexpr float Most = 0.4f, Some = 0.2f;
    // In sections. The edge of the floor may be rounded, and above a socle there are more walls.
    constexpr size_t AboveEnd = 2, HighestEdge = 18, CloseToEnd = 6, AboveStep = 2, LeastWall = 4,
                     EdgeOfStep = 6;
    std::optional<size_t> found;
    // The subtractions are clamped because the indices are unsigned. Of 40 sections at most 38
    // down to 21 are tried, or 38 down to 33 for bSome, as nTo itself is left out.
    size_t nFrom = sections_.size() - std::min(sections_.size(), AboveEnd),
           nHeight = bSome ? CloseToEnd : HighestEdge;
    while (const std::optional<Foot> foot =
               FindFoot(nFrom, nFrom - std::min(nFrom, nHeight), bSome ? Some : Most)) {
        found = foot->nSection;
        if (foot->nStep < LeastWall)
            break;
        // nStep is at most one more than the section where the search began, so taking off 2 still
        // leads upwards and the loop ends. After a step at 20, sections 18 to 13 are next, and a
        // foot found there replaces the lower one.
        nFrom = foot->nStep - AboveStep;
        nHeight = EdgeOfStep;
    }
    return found;
}

std::vector<WallPlace> WallClimb::Climb(size_t nSection, const WallPlace& from) const
{
    std::vector<WallPlace> way;
    if (!ClimbToEdge(nSection, from, way))
        KeepStraight(way);
    return way;
}

std::optional<WallClimb::Foot> WallClimb::FindFoot(size_t nFrom, size_t nTo, float fLeast) const
{
    constexpr float NearlyAll = 0.7f;
    constexpr size_t Tried = 5, AtOnce = 16;
    std::optional<Foot> foot;
    float fMost = fLeast;
    for (size_t nLeft = Tried; nFrom > nTo && nLeft > 0; --nFrom) {
        // How high each goes up to an edge, counted from 1.
        std::vector<size_t> edges((sections_[nFrom].size() + Few - 1) / Few);
        Utils::ForBlocks(edges.size(), AtOnce, [&](size_t begin, size_t end) {
            for (size_t i = begin; i < end; ++i) {
                std::vector<WallPlace> way;
                // The way includes its start: five places from section 20 end in section 16, which
                // is stored as 17. 0 stays for no edge.
                if (ClimbToEdge(nFrom, sections_[nFrom][i * Few], way))
                    edges[i] = nFrom + 2 - way.size();
            }
        });
        std::vector<size_t> ends(sections_.size());
        for (const size_t nEdge : edges) {
            if (nEdge > 0)
                ++ends[nEdge - 1];
        }
        const auto nToEdge = std::accumulate(ends.begin(), ends.end(), size_t{0});
        const float fShare =
            static_cast<float>(nToEdge) / static_cast<float>(std::max<size_t>(edges.size(), 1));
        // Sections count against Tried only from the first that passes, so at most four more get
        // the chance to beat it.
        nLeft -= foot || fShare > fMost;
        if (fShare <= fMost)
            continue;
        fMost = fShare;
        foot = Foot{nFrom, 0};
        for (size_t i = 1; i + 1 < ends.size(); ++i) {
            // The last match stays, which is the one closest to the floor.
            if (static_cast<float>(ends[i - 1] + ends[i] + ends[i + 1]) >
                NearlyAll * static_cast<float>(nToEdge))
                foot->nStep = i;
        }
    }
    return foot;
}

bool WallClimb::ClimbToEdge(size_t nSection, const WallPlace& from, std::vector<WallPlace>& way) const
{
    // The cosines; 22 and 30 degrees.
    constexpr float MostLean = 0.38f, Turned = 0.5f;
    if (std::abs(toFloor_.Dot(from.outwards)) > MostLean)
        return false;
    way.push_back(from);
    while (nSection-- > 0) {
        const WallPlace& last = way.back();
        const Vector up = Math::GetUnit(last.outwards * toFloor_.Dot(last.outwards) - toFloor_);
        // Scaled to rise by exactly one spacing, however the wall leans. The limit on the normals
        // keeps the divisor well away from 0.
        const Vector step = up * (fSpacing_ / static_cast<float>(-toFloor_.Dot(up)));
        const auto [fAway, pNext] = FindNext(nSection, last.place + step);
        // Without a place fAway is FLT_MAX, so pNext isn't read when it is null. A miss of over
        // two spacings is an edge; anything less is one only if the surface is also gone a section
        // higher.
        if (fAway > fSpacing_ || std::abs(toFloor_.Dot(pNext->outwards)) > Turned)
            return fAway > Far * fSpacing_ ||
                   (nSection > 0 && FindNext(nSection - 1, last.place + step * 2).fAway > Far * fSpacing_);
        way.push_back(*pNext);
    }
    return false;
}

WallClimb::Next WallClimb::FindNext(size_t nSection, const Point& p) const
{
    Next next{FLT_MAX, nullptr};
    cells_[nSection].VisitWithin(p, Farthest * fSpacing_, [&](uint32_t i, const Vector& way) {
        const auto fAway = static_cast<float>(way.Length());
        if (fAway < next.fAway)
            next = {fAway, &sections_[nSection][i]};
    });
    return next;
}

} // namespace Kiru::Geometry
