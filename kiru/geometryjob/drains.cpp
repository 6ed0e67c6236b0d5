#include "kiru/geometryjob/drains.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/toolparameters.h"

#include <queue>

#include <algorithm>
#include <cmath>
#include <functional>
#include <limits>
#include <numbers>
#include <optional>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Column = SolidColumns::Column;
using Air = SolidColumns::Air;

/// How far a drain goes into the cavity.
constexpr float Entry = 0.3f;
/// Resin still flows through it, unless an even narrower one is asked for.
constexpr float LeastRadius = 1.5f;
/// Enough for air, which has to get in elsewhere when a cavity is long.
constexpr float LeastRadiusForAir = 1;
constexpr float RadiusStep = 0.25f;
/// Between two drains.
constexpr float LeastGap = 1;
/// So high is the cavity where it holds resin: little flows into a slit, or out of one.
constexpr float Room = 3;
/// Resin that has farther to flow stays in the model, as in the other leg of a horseshoe.
constexpr float LongestWay = 45;
/// The same with a single hole, through which air has to get in as well.
constexpr float LongestWayOfOne = 30;

/// Null when a drill would not find it first, or not before this height.
const Air* FindCavity(const Column& column, float fHighest)
{
    const auto air =
        std::ranges::find_if(column.air.subspan(1), [](const Air& a) { return a.fFrom < a.fTo; });
    return air != column.air.end() && air->nCavity >= 0 && air->fFrom < fHighest ? &*air : nullptr;
}

/// So high is that cavity there.
float GetRoom(const Column& column, int nCavity)
{
    float fRoom = 0;
    for (const Air& air : column.air)
        fRoom = air.nCavity == nCavity ? std::max(fRoom, air.fTo - air.fFrom) : fRoom;
    return fRoom;
}

bool IsOpenBelow(const Column& column, float fHeight)
{
    return std::ranges::any_of(column.air, [&](const Air& air) {
        return air.nCavity == SolidColumns::Outside && air.fFrom < std::min(air.fTo, fHeight);
    });
}

bool HasRecess(const Column& column)
{
    const Air& below = column.air.front();
    return below.nCavity == SolidColumns::Recess && below.fFrom < below.fTo;
}

/// How far it is within the cavity from each of its columns to the next of those drains, in millimetres. All
/// other columns are infinitely far.
std::vector<float> MeasureWays(const SolidColumns& columns, int nCavity, const std::vector<Point>& drains,
                               float fRadius)
{
    const int nRows = columns.GetRowCount();
    std::vector<float> ways(static_cast<size_t>(columns.GetColumnCount() * nRows),
                            std::numeric_limits<float>::infinity());
    std::priority_queue<std::pair<float, int>, std::vector<std::pair<float, int>>, std::greater<>> next;
    const auto reach = [&](int i, int j, float fWay) {
        // A wall may be thinner than the columns are apart.
        if (i < 0 || i >= columns.GetColumnCount() || j < 0 || j >= nRows)
            return;
        const int n = i * nRows + j;
        if (fWay < ways[n] && GetRoom(columns.GetColumn(i, j), nCavity) > 0) {
            ways[n] = fWay;
            next.emplace(fWay, n);
        }
    };
    for (int i = 0; i < columns.GetColumnCount(); ++i) {
        for (int j = 0; j < nRows; ++j) {
            const Column column = columns.GetColumn(i, j);
            if (std::ranges::any_of(drains, [&](const Point& drain) {
                    return std::hypot(drain.x - column.x, drain.y - column.y) <= fRadius;
                }))
                reach(i, j, 0);
        }
    }
    while (!next.empty()) {
        const auto [fWay, n] = next.top();
        next.pop();
        for (const int i : {-1, 0, 1}) {
            for (const int j : {-1, 0, 1})
                reach(n / nRows + i, n % nRows + j, fWay + SolidColumns::Spacing * std::hypot(i, j));
        }
    }
    return ways;
}

} // namespace

DrainFinder::DrainFinder(const GeometryObject& model)
    : columns_(model.vecVertices, model.vecFaces, model.IsLowerJawObject()), box_(model.boundBox)
{
    const auto hollow = FindWork<HollowWork>(model);
    fWall_ = hollow ? hollow->fWall : Tabs::GetHollowParameters()->fThickness;
}

DrainFinder::Drain DrainFinder::Examine(const Point& place, float fRadius, float fLongest) const
{
    const Drain asked = ExamineExactly(place, fRadius, fLongest);
    if (columns_.GetCavities().empty() || LeavesWalls(place, asked))
        return asked;
    for (float fNarrow = fRadius - RadiusStep; fNarrow > LeastRadiusForAir - RadiusStep;
         fNarrow -= RadiusStep) {
        const Drain drain = ExamineExactly(place, std::max(fNarrow, LeastRadiusForAir), fLongest);
        if (LeavesWalls(place, drain))
            return drain;
    }
    return asked;
}

DrainFinder::Drain DrainFinder::ExamineExactly(const Point& place, float fRadius, float fLongest) const
{
    const float from = columns_.GetHeight(place);
    Drain drain{fRadius, 0, SolidColumns::Outside, false};
    std::vector<int> openings(columns_.GetCavities().size());
    int all = 0;
    columns_.VisitAround(place.x, place.y, fRadius, [&](const Column& column) {
        ++all;
        if (const Air* pCavity = FindCavity(column, from + fLongest)) {
            drain.fDepth = std::max(drain.fDepth, pCavity->fFrom + Entry - from);
            ++openings[pCavity->nCavity];
        }
        return true;
    });
    const auto widest = std::ranges::max_element(openings);
    if (widest != openings.end() && *widest > 0) {
        drain.nCavity = static_cast<int>(widest - openings.begin());
        drain.fOpening = static_cast<float>(*widest) / static_cast<float>(all);
    } else
        drain.fDepth = fLongest;
    drain.fDepth = std::min(drain.fDepth, fLongest);
    columns_.VisitAround(place.x, place.y, fRadius, [&](const Column& column) {
        drain.bPierces = IsOpenBelow(column, from + drain.fDepth);
        return !drain.bPierces;
    });
    return drain;
}

bool DrainFinder::HasSlitsOnly(const std::vector<Point>& places, float fRadius, float fLongest) const
{
    constexpr float Slit = 0.25f, Well = 0.6f;
    const auto findOpenings = [&](const std::vector<Point>& drills) {
        std::vector<float> openings(columns_.GetCavities().size());
        for (const Point& place : drills) {
            const Drain drain = Examine(place, fRadius, fLongest);
            if (drain.nCavity >= 0)
                openings[drain.nCavity] = std::max(openings[drain.nCavity], drain.fOpening);
        }
        return openings;
    };
    // One that lies between the columns is none as well.
    const auto isSlit = [](float fOpening) { return fOpening < Slit; };
    const std::vector<float> openings = findOpenings(places);
    if (std::ranges::none_of(openings, isSlit))
        return false;
    std::vector<Point> better;
    FindPlaces(fRadius, fLongest, better);
    return !std::ranges::equal(openings, findOpenings(better), [&](float fOpening, float fBetter) {
        return !isSlit(fOpening) || fBetter < Well;
    });
}

bool DrainFinder::LeavesWalls(const Point& place, const Drain& drain) const
{
    const float top = columns_.GetHeight(place) + drain.fDepth;
    // The model ends before the first column that is free.
    const float wall = fWall_ + SolidColumns::Spacing / 2;
    bool bLeft = !drain.bPierces;
    columns_.VisitAround(place.x, place.y, drain.fRadius + wall, [&](const Column& column) {
        const float beside =
            std::max(0.0f, std::hypot(column.x - place.x, column.y - place.y) - drain.fRadius);
        const float above = std::sqrt(std::max(0.0f, wall * wall - beside * beside));
        bLeft = bLeft && !IsOpenBelow(column, top + above);
        return bLeft;
    });
    return bLeft;
}

/// Any cavity will do when none is asked for, and without one nothing has to be opened.
bool DrainFinder::IsSound(const Point& place, float fLongest, const Demand& demand, int nCavity) const
{
    const Drain drain = ExamineExactly(place, demand.fRadius, fLongest);
    if (!LeavesWalls(place, drain))
        return false;
    const float top = columns_.GetHeight(place) + drain.fDepth;
    int opening = 0, all = 0;
    columns_.VisitAround(place.x, place.y, drain.fRadius, [&](const Column& column) {
        const Air* pCavity = FindCavity(column, top);
        opening += pCavity && pCavity->fTo - pCavity->fFrom >= demand.fRoom &&
                   (nCavity == SolidColumns::Outside || pCavity->nCavity == nCavity);
        ++all;
        return true;
    });
    if (!columns_.GetCavities().empty() &&
        static_cast<float>(opening) < demand.fOpening * static_cast<float>(all))
        return false;
    bool bInRecess = false;
    columns_.VisitAround(place.x, place.y, drain.fRadius + fWall_, [&](const Column& column) {
        bInRecess = HasRecess(column);
        return !bInRecess;
    });
    return !bInRecess || demand.bInRecess;
}

bool DrainFinder::FindPlaces(float fRadius, float fLongest, std::vector<Point>& places) const
{
    const Point &low = box_.ptMin, &high = box_.ptMax, centre = box_.GetCenter();
    const Point front(centre.x, low.y, 0);
    places.clear();
    std::vector<std::vector<Point>> drains(columns_.GetCavities().size());

    const auto isApart = [&](const Point& place, float fDistance) {
        return std::ranges::all_of(places, [&](const Point& other) {
            return std::hypot(place.x - other.x, place.y - other.y) > fDistance;
        });
    };
    const float fLeast = 2 * fRadius + LeastGap;
    // To the drains of the cavity that needs one more.
    std::vector<float> ways;
    const auto findNearest = [&](const Point& wanted, const Demand& demand,
                                 int nCavity) -> std::optional<Point> {
        if (isApart(wanted, fLeast) && IsSound(wanted, fLongest, demand, nCavity))
            return wanted;
        std::vector<std::pair<float, Point>> others;
        for (int i = 0; i < columns_.GetColumnCount(); ++i) {
            for (int j = 0; j < columns_.GetRowCount(); ++j) {
                const Column column = columns_.GetColumn(i, j);
                if (!ways.empty() && ways[i * columns_.GetRowCount() + j] < LongestWay / 2)
                    continue;
                if (columns_.GetCavities().empty() ||
                    FindCavity(column, columns_.GetHeight(wanted) + fLongest))
                    others.emplace_back(std::hypot(column.x - wanted.x, column.y - wanted.y),
                                        columns_.GetBasePoint(column.x, column.y));
            }
        }
        std::ranges::sort(others, {}, &std::pair<float, Point>::first);
        const auto found = std::ranges::find_if(others, [&](const auto& other) {
            return isApart(other.second, fLeast) && IsSound(other.second, fLongest, demand, nCavity);
        });
        // One that had to move right beside another helps nobody, unless its cavity has no other.
        const bool bNeeded = nCavity != SolidColumns::Outside || places.empty();
        return found == others.end() || !(bNeeded || isApart(found->second, 2 * fLeast))
                   ? std::optional<Point>()
                   : found->second;
    };
    const auto add = [&](const Point& wanted, const Demand& demand, int nCavity) {
        const std::optional<Point> place = findNearest(wanted, demand, nCavity);
        if (!place)
            return false;
        places.push_back(*place);
        if (const int cavity = Examine(*place, fRadius, fLongest).nCavity; cavity >= 0)
            drains[cavity].push_back(*place);
        return true;
    };

    const Demand usual{fRadius, 0.6f, Room};
    for (const auto& [from, fToFront] : {std::pair(Point(low.x, high.y, 0), 0.35f),
                                         {{high.x, high.y, 0}, 0.35f},
                                         {{centre.x, centre.y, 0}, 0.55f}}) {
        const Point wanted = from - (from - front) * fToFront;
        add(columns_.GetBasePoint(wanted.x, wanted.y), usual, SolidColumns::Outside);
    }
    const Point middle = columns_.GetBasePoint(centre.x, centre.y);
    // Better a narrow hole than a thin wall beside it, and better a slit of the cavity than none.
    const float fLeastRadius = std::min(fRadius, LeastRadius);
    std::vector<Demand> demands;
    for (const float fRoom : {Room, 0.0f}) {
        for (float fNarrow = fRadius; fNarrow > LeastRadius; fNarrow -= 2 * RadiusStep)
            demands.push_back({fNarrow, 0.6f, fRoom});
        demands.push_back({fLeastRadius, 0.6f, fRoom});
    }
    demands.push_back({fLeastRadius, 0.2f});
    demands.push_back({fLeastRadius, 0.2f, 0, true});
    const Demand forAir{std::min(fRadius, LeastRadiusForAir), 0.6f};
    // Where resin would stay in the cavity.
    const auto findUndrained = [&](int nCavity) -> std::optional<Point> {
        if (drains[nCavity].empty())
            return middle;
        ways = MeasureWays(columns_, nCavity, drains[nCavity], fRadius);
        std::optional<Point> farthest;
        float fWay = drains[nCavity].size() > 1 ? LongestWay : LongestWayOfOne;
        for (int i = 0; i < columns_.GetColumnCount(); ++i) {
            for (int j = 0; j < columns_.GetRowCount(); ++j) {
                const Column column = columns_.GetColumn(i, j);
                const float fOwn = ways[i * columns_.GetRowCount() + j];
                if (fOwn > fWay && GetRoom(column, nCavity) >= Room) {
                    fWay = fOwn;
                    farthest = columns_.GetBasePoint(column.x, column.y);
                }
            }
        }
        return farthest;
    };
    bool bAllDrained = true;
    for (int cavity = 0; cavity < static_cast<int>(drains.size()); ++cavity) {
        ways.clear();
        std::optional<Point> wanted = findUndrained(cavity);
        // A cavity no larger than the hole, as in the die of a tooth, saves nothing, and a label needs room.
        const float fArea = static_cast<float>(columns_.GetCavities()[cavity]) * SolidColumns::Spacing *
                            SolidColumns::Spacing;
        if (wanted && fArea < std::numbers::pi_v<float> * fRadius * fRadius) {
            bAllDrained = false;
            continue;
        }
        while (wanted &&
               (std::ranges::any_of(demands, [&](const Demand& d) { return add(*wanted, d, cavity); }) ||
                (!drains[cavity].empty() && add(*wanted, forAir, cavity))))
            wanted = findUndrained(cavity);
        bAllDrained &= !wanted;
    }
    return bAllDrained && (drains.empty() || !places.empty());
}

} // namespace Kiru::Geometry
