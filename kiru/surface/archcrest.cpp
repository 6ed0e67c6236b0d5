/*
 * Tells from heights and directions whether places of a jaw lie on the crest of its front teeth.
 * The constructor splits cusps and surface into a level way from the middle of the arch and a
 * height, and sorts the surface into sectors by direction. The questions then see their own place
 * in the same way: FindCut asks Holds about the border, and both Holds and GoesOnBelow search the
 * nearby sectors through AnyAround.
 */
#include "kiru/surface/archcrest.h"

#include "kiru/math/boundingbox.h"
#include "kiru/surface/crowns.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <numbers>

namespace Kiru::Geometry
{

using Math::Point;
using Math::Vector;

ArchCrest::ArchCrest(std::span<const Point> surface, std::span<const Cusp> cusps, const Vector& toRoots,
                     const Point& front)
    : toRoots_(toRoots)
{
    // The middle of the box is not the mean, so many cusps on one side don't pull it over. See
    // needs middle_, so it is set before the first sight is taken.
    Math::BoundingBox arch;
    for (const Cusp& cusp : cusps)
        &cusp == cusps.data() ? arch.Set(cusp.place) : arch.Extend(cusp.place);
    middle_ = arch.GetCenter();
    toFront_ = Math::GetUnit(See(front).way);
    for (const Cusp& cusp : cusps)
        cusps_.push_back(See(cusp.place));
    for (const Point& place : surface) {
        const Sight sight = See(place);
        surface_[GetSector(sight.way)].push_back(sight);
    }
}

std::optional<Point> ArchCrest::FindCut(std::span<const Point> border) const
{
    // In millimetres.
    constexpr float LongestRag = 9;
    // Here fArea carries the length of the border edge from a place to the next, so the limit is
    // in millimetres. The last place is followed by the first.
    std::vector<ScanPlace> onCrest;
    for (size_t i = 0; i < border.size(); ++i) {
        const Point& next = border[(i + 1) % border.size()];
        if (Holds(border[i]))
            onCrest.push_back({border[i], static_cast<float>(border[i].Distance(next))});
    }
    const ScanPlace worst = FindWorst(onCrest);
    return worst.fArea > LongestRag ? std::optional(worst.place) : std::nullopt;
}

bool ArchCrest::GoesOnBelow(const Point& place, const Vector& outwards) const
{
    // In millimetres.
    constexpr float Below = 2, Nearest = 0.5f, Farthest = 15;
    const Sight own = See(place);
    if (!IsOutwards(own, outwards))
        return false;
    const Vector out = Math::GetUnit(own.way);
    return AnyAround(out, [&](const Sight& other) {
        const double fOut = (other.way - own.way).Dot(out);
        return other.fHeight < own.fHeight - Below && fOut > Nearest && fOut < Farthest;
    });
}

bool ArchCrest::RisesToTeeth(const Point& place) const
{
    // In millimetres: around the place, to the next teeth, and down from their tips. Ridges lie deeper.
    constexpr float Here = 4, Farthest = 16, Deepest = 3.75f;
    const Sight own = See(place);
    // With no cusp in reach this stays so low that surface within 4 mm suffices. With tips at 6,
    // the surface has to be above 2.25.
    float fTips = -FLT_MAX;
    for (const Sight& cusp : cusps_) {
        if (cusp.way.Distance(own.way) < Farthest)
            fTips = std::max(fTips, cusp.fHeight);
    }
    // All sectors are searched, since near the middle 4 mm can span more than the three of
    // AnyAround.
    return std::ranges::any_of(surface_, [&](const std::vector<Sight>& sector) {
        return std::ranges::any_of(sector, [&](const Sight& other) {
            return other.fHeight > fTips - Deepest && other.way.Distance(own.way) < Here;
        });
    });
}

bool ArchCrest::IsOutwards(const Sight& sight, const Vector& outwards)
{
    constexpr double LeastOutwards = 0.3;
    return outwards.Dot(Math::GetUnit(sight.way)) >= LeastOutwards;
}

ArchCrest::Sight ArchCrest::See(const Point& place) const
{
    // The way is level only if toRoots_ has unit length. With (0, 0, -1), a place at (3, 4, 5)
    // from the middle has height 5 and way (3, 4, 0).
    const Vector way = place - middle_;
    const auto fHeight = static_cast<float>(-toRoots_.Dot(way));
    return {way + toRoots_ * fHeight, fHeight};
}

size_t ArchCrest::GetSector(const Vector& way)
{
    // Sectors are 2 degrees wide: way (0, 1) gives 0.75 and so sector 135. A full turn of 1 would
    // give 180, and is held at 179.
    const double fTurn = std::atan2(way.y, way.x) / (2 * std::numbers::pi) + 0.5;
    return std::min(static_cast<size_t>(fTurn * Sectors), Sectors - 1);
}

bool ArchCrest::AnyAround(const Vector& way, const auto& test) const
{
    const size_t nSector = GetSector(way);
    // Sectors is added before 1 is taken off, so the unsigned number can't fall below zero: sector
    // 0 looks at 179, 0 and 1.
    return std::ranges::any_of(std::array{nSector + Sectors - 1, nSector, nSector + 1},
                               [&](size_t n) { return std::ranges::any_of(surface_[n % Sectors], test); });
}

bool ArchCrest::Holds(const Point& place) const
{
    // The cosine between the front and the way to the last front tooth.
    constexpr double LastFrontTooth = 0.4;
    // In millimetres: half a tooth, to the next one beside a gap, across the row, and down from the tips.
    constexpr float Beside = 3, Farthest = 30, Within = 6, Across = 15, Deepest = 3, Uneven = 1;
    const Sight own = See(place);
    const Vector out = Math::GetUnit(own.way), along = toRoots_.Cross(out);
    if (out.Dot(toFront_) < LastFrontTooth)
        return false;
    float fLeft = -FLT_MAX, fRight = -FLT_MAX;
    for (const Sight& cusp : cusps_) {
        const Vector way = cusp.way - own.way;
        const double fAside = way.Dot(along), fOut = way.Dot(out);
        if (std::abs(fOut) > Across || std::abs(fAside) > Farthest)
            continue;
        if (std::abs(fAside) > Beside)
            (fAside > 0 ? fLeft : fRight) = std::max(fAside > 0 ? fLeft : fRight, cusp.fHeight);
        else if (fOut < -Within)
            return false; // The teeth are behind it, as they are behind a lip.
    }
    // Teeth must stand on both sides, and the lower side decides: with tips at 8 and 6, heights
    // from 3 up pass.
    const float fTips = std::min(fLeft, fRight);
    if (fTips == -FLT_MAX || own.fHeight < fTips - Deepest)
        return false;
    return !AnyAround(own.way, [&](const Sight& other) {
        return other.fHeight > own.fHeight + Uneven && std::abs((other.way - own.way).Dot(out)) < Across;
    });
}

} // namespace Kiru::Geometry
