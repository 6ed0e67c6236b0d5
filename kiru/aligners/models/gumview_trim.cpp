/*
 * Trims the gum of a jaw model on a grid of squares seen from above, and builds the solid that
 * fills the space over the cut. FillSockets has to run before FindRoof, as it raises heights_,
 * from which the roof is computed. FindRoof measures ways across the grid, makes of them depths
 * within the trimming line, an outline and height limits, and joins these into two heights per
 * square. CutsAnything, FindTeethBelowGum and MakeSolidAbove then read that Roof and must get it
 * from the same view, since both are indexed by the same square numbers.
 */
#include "kiru/aligners/models/gumaround.h"
#include "kiru/aligners/models/gumview.h"
#include "kiru/surface/baremesh.h"
#include "kiru/surface/boxcolumns.h"

#include <queue>

#include <array>
#include <iterator>
#include <limits>
#include <map>
#include <numeric>
#include <set>
#include <tuple>
#include <utility>

namespace Kiru::Aligners
{

using Geometry::Vertex;
using Math::Point;
using Math::Vector;

// Averages a square with those within 2.3 squares of it: 20 in the middle of the grid, fewer at
// its rim, so they are counted. The sums read ways and not smoothed, or squares done earlier would
// weigh on later ones. Squares that were not reached hold FLT_MAX, and a sum of several becomes
// infinite; FindRoof clamps the heights it derives from that.
std::vector<float> GumView::Smooth(std::span<const float> ways) const
{
    std::vector<float> smoothed(ways.begin(), ways.end());
    for (size_t n = 0; n < ways.size(); ++n) {
        float fSum = ways[n];
        int nCount = 1;
        VisitAround(n, 2.3f * Square, [&](size_t m, float) {
            fSum += ways[m];
            ++nCount;
        });
        smoothed[n] = fSum / static_cast<float>(nCount);
    }
    return smoothed;
}

// Dijkstra's search, from all marked squares at once. Lengths must not be negative, or going to
// and fro would shorten a way without end. A length of FLT_MAX bars a step, because the sum is
// then no less than the FLT_MAX of a square not yet reached. From an empty mask, all ways stay
// FLT_MAX.
template <typename Length>
std::vector<float> GumView::Measure(const Mask& from, const Length& getLength) const
{
    // With fewer neighbours, a circle would have corners.
    constexpr float Neighbours = 2.3f * Square;
    using Visit = std::pair<float, size_t>;
    std::priority_queue<Visit, std::vector<Visit>, std::greater<>> visits;
    std::vector<float> ways(from.size(), FLT_MAX);
    const auto reach = [&](size_t n, float fWay) {
        if (fWay < ways[n])
            visits.emplace(ways[n] = fWay, n);
    };
    for (size_t n = 0; n < from.size(); ++n) {
        if (from[n])
            reach(n, 0);
    }
    while (!visits.empty()) {
        const auto [fWay, n] = visits.top();
        visits.pop();
        // A square is queued again when a shorter way to it turns up. Its older entries stay in
        // the queue and are passed over here.
        if (fWay > ways[n])
            continue;
        VisitAround(n, Neighbours, [&, nFrom = n, fSoFar = fWay](size_t m, float fStep) {
            reach(m, fSoFar + getLength(nFrom, m, fStep));
        });
    }
    return ways;
}

std::vector<float> GumView::FindDepths(const Mask& rows) const
{
    // In millimetres. The line passes over bays that are narrower, and there is room for a label.
    constexpr float Farthest = 4, HalfBay = 5, FarthestBehind = 10, AroundLabel = 2;
    // The floor of the mouth and the fold before the cheek lie level at the foot of the gum.
    constexpr float Foot = 3, Level = 1, FarthestOnFoot = 1.3f;
    const auto getWay = [](size_t, size_t, float fWay) { return fWay; };
    // Ways are stretched or shortened so that one limit serves for all: 10 mm behind the front
    // teeth count as 4, and so do 1.3 mm on the level foot. Behind the front teeth this is decided
    // first, so a level foot there doesn't shorten the reach.
    const std::vector<float> ways = Measure(rows, [&](size_t from, size_t to, float fWay) {
        if (IsBehindFrontTeeth(from))
            return fWay * Farthest / FarthestBehind;
        // Both ends must be low, and the step less steep than 45 degrees. A steep flank of the gum
        // thus counts at its plain length, even near the floor.
        const bool bOnFoot = std::max(heights_[from], heights_[to]) < fFloor_ + Foot &&
                             std::abs(heights_[from] - heights_[to]) < Level * fWay;
        return bOnFoot ? fWay * Farthest / FarthestOnFoot : fWay;
    });
    const std::vector<float> fromLabel = Measure(onLabel_, getWay);
    Mask isWithin(ways.size()), isBeyond(ways.size());
    for (size_t n = 0; n < ways.size(); ++n)
        isWithin[n] = ways[n] <= Farthest || fromLabel[n] <= AroundLabel;
    std::ranges::transform(Measure(isWithin, getWay), isBeyond.begin(),
                           [](float fWay) { return fWay > HalfBay; });
    // Measured from outside inwards, so that the 5 mm of the widening can be taken off again. If
    // nothing is beyond, the depths stay huge and the line cuts nothing.
    std::vector<float> depths = Measure(isBeyond, getWay);
    for (float& fDepth : depths)
        fDepth -= HalfBay;
    // FindRoof multiplies the depths by a steep slope, which would magnify the steps of the
    // squares.
    return Smooth(depths);
}

// Spreads from the teeth over gum above the floor. Going up counts with its height, going down
// doesn't: a step of 0.4 mm that rises by 2 mm counts as 2.04 and is out of reach, while one that
// falls by 2 mm counts as 0.4. So the search runs down into a groove but hardly up its far side.
GumView::Mask GumView::FindGumAtTeeth() const
{
    // In millimetres. Beyond a groove, cheek or tongue may lie against a tooth. It holds thin gum as well.
    constexpr float Reach = 2;
    const std::vector<float> ways = Measure(onTeeth_, [this](size_t from, size_t to, float fWay) {
        if (heights_[to] <= fFloor_)
            return FLT_MAX;
        // On a tooth, heights_ is that of the gum and not of the crown, so a step from there
        // counts without its rise.
        return onTeeth_[from] ? fWay : std::hypot(fWay, std::max(0.0f, heights_[to] - heights_[from]));
    });
    Mask atTeeth(ways.size());
    for (size_t n = 0; n < ways.size(); ++n)
        atTeeth[n] = ways[n] < Reach;
    return atTeeth;
}

// Narrows what may stay by HalfNeck and widens it again, so that necks thinner than about 4.8 mm
// vanish and what hung on them becomes a part of its own. Teeth and the gum close to them are
// added whatever comes out. At last thin gum along the outline is taken back in, where it is
// narrow.
GumView::Mask GumView::FindOutline(const Mask& rows, std::span<const float> depths, const Mask& atTeeth) const
{
    // In millimetres. The squares would take something off each corner.
    constexpr float HalfNeck = 2.4f, Corner = Square;
    Mask isOutside(depths.size());
    for (size_t n = 0; n < depths.size(); ++n)
        isOutside[n] = !onTeeth_[n] && (!HasGum(n) || depths[n] <= 0);
    Mask inside = Grow(isOutside, HalfNeck);
    std::ranges::transform(inside, inside.begin(), std::logical_not());
    // After the narrowing, a part that holds neither a piece of the row nor of the label is an
    // island and is dropped. This must come before the widening, which could join it to the rest
    // again.
    for (const std::vector<size_t>& part : FindParts(inside)) {
        const bool bHolds = std::ranges::any_of(part, [&](size_t n) { return rows[n] || onLabel_[n]; });
        for (const size_t n : part)
            inside[n] = bHolds;
    }
    inside = Grow(inside, HalfNeck + Corner);
    // The widening reaches a square farther than the narrowing did, so it has to be held back from
    // what was outside from the start.
    for (size_t n = 0; n < depths.size(); ++n)
        inside[n] = onTeeth_[n] || atTeeth[n] || (inside[n] && !isOutside[n]);
    // Steep gum ends in a skin as well, but in a narrow one.
    constexpr float HalfSkin = 0.8f;
    // The same trick for the skin: the mask first holds all that is not thin gum, is grown, turned
    // over and grown back. What is left are the thin places wider than about 1.6 mm, and these
    // don't return to the outline.
    Mask wide(depths.size());
    for (size_t n = 0; n < depths.size(); ++n)
        wide[n] = HasGum(n) || onTeeth_[n] || heights_[n] <= fFloor_;
    wide = Grow(wide, HalfSkin);
    std::ranges::transform(wide, wide.begin(), std::logical_not());
    wide = Grow(wide, HalfSkin + Corner);
    const Mask besideIt = Grow(inside, 2 * HalfSkin);
    for (size_t n = 0; n < depths.size(); ++n)
        inside[n] |= besideIt[n] && !wide[n] && !HasGum(n) && heights_[n] > fFloor_ && depths[n] > 0;
    return inside;
}

// Sets limits at the margins, the crest, the label and the uncut teeth, and passes them on from
// square to square over the rest of the outline. Needs at least one tooth, as FindNearestTooth
// indexes teeth_ without a check.
std::vector<float> GumView::FindLimits(const Mask& crest, const Mask& outline) const
{
    // In millimetres. The margin itself is round.
    constexpr float Rise = 0.5f, Fall = 1, AtMargin = 1.1f, AtHighMargin = 0.3f;
    std::vector<float> limits(crest.size(), Nothing);
    const auto reach = [&](size_t n, float fHeight) {
        if (outline[n] && !rooted_[n])
            limits[n] = std::max(limits[n], fHeight);
    };
    for (size_t n = 0; n < crest.size(); ++n) {
        if (rooted_[n])
            VisitNext(n, [&](size_t m, float) {
                // The limit follows the tip of the tooth, but within 0.3 to 1.1 mm above the
                // margin. With a margin at 5, a tip at 9 gives 6.1, one at 5.2 gives 5.7, and one
                // at 4 gives 5.3.
                reach(m, std::min(heights_[n] + AtMargin,
                                  std::max(heights_[n] + AtHighMargin, FindNearestTooth(n).fTip + Uneven)));
            });
        else if ((crest[n] && !onTeeth_[n]) || onLabel_[n])
            reach(n, heights_[n] + Uneven);
        else if (uncut_[n])
            reach(n, std::min(heights_[n], uncutTips_[n]) + Uneven);
    }
    Mask from(crest.size());
    std::ranges::transform(limits, from.begin(), [](float fLimit) { return fLimit != Nothing; });
    // Rooted squares are barred, so that limits pass around a tooth and not through it.
    const std::vector<float> ways = Measure(
        from, [&](size_t, size_t to, float fWay) { return outline[to] && !rooted_[to] ? fWay : FLT_MAX; });
    std::vector<size_t> order;
    for (size_t n = 0; n < ways.size(); ++n) {
        if (ways[n] != FLT_MAX)
            order.push_back(n);
    }
    // With the nearest squares first, a limit has got all its contributions before it is passed
    // on, since it goes to squares with a longer way alone.
    std::ranges::sort(order, {}, [&ways](size_t n) { return ways[n]; });
    for (const size_t n : order) {
        // Where the gum dips, the limit dips with it: what goes on is no more than 0.5 mm above
        // the gum here, and cannot leap over a hollow at its old height.
        const float fHeight = std::min(limits[n], heights_[n] + Uneven);
        // From a high tooth to a low one it sinks, but for what may be a tooth itself.
        const float fTip = FindNearestTooth(n).fTip, fFall = HasPlaceForTooth(n) ? 0 : Fall;
        VisitNext(n, [&](size_t m, float fStep) {
            // The limit tends towards the tip of the nearest tooth, but slowly. From 6, over a
            // step of 0.4 mm, a tip at 9 gives 6.2 and a tip at 3 gives 5.6, or 6 where a tooth
            // may stand.
            if (ways[m] > ways[n])
                reach(m, std::clamp(fTip, fHeight - fFall * fStep, fHeight + Rise * fStep));
        });
    }
    return limits;
}

// Looks for low places twice: first along the row, where they may be open to the side, then for
// closed holes anywhere. Raises heights_ to the top of the plugs, so that later steps see them as
// gum. Without a floor there is no measure of low, and nothing is filled.
std::vector<Geometry::MeshArrays> GumView::FillSockets()
{
    // In millimetres. Between teeth that touch each other, there is none.
    constexpr float LeftAboveFloor = 3, BelowSocket = 0.5f, ToTooth = 2;
    // In square millimetres: of three molars in a row, while a palate is larger. Where more than two are
    // missing, the way between the others is a guess.
    constexpr float Largest = 250, LargestInRow = 90;
    std::vector<Geometry::MeshArrays> plugs;
    if (fFloor_ == Nothing)
        return plugs;
    const float fTop = fFloor_ + LeftAboveFloor;
    Mask isLow(heights_.size());
    for (size_t n = 0; n < isLow.size(); ++n)
        isLow[n] = std::max(heights_[n], tops_[n]) < fTop;
    const auto isWithin = [](const std::vector<size_t>& part, float fArea) {
        return static_cast<float>(part.size()) * Square * Square < fArea;
    };
    const auto fill = [&](const std::vector<size_t>& part) {
        for (const size_t n : part) {
            onSocket_[n] = true;
            // Keeps the second search from finding the same squares again.
            isLow[n] = false;
        }
    };
    // Where its outer wall is lost as well, the row goes on over it.
    const Mask way = FindCrest(0), crest = FindCrest(HalfRidge), atTeeth = Grow(onTeeth_, ToTooth);
    Mask isLowInRow = isLow;
    std::ranges::transform(isLow, crest, isLowInRow.begin(), std::bit_and());
    for (const std::vector<size_t>& part : FindParts(isLowInRow)) {
        if (isWithin(part, LargestInRow) &&
            std::ranges::any_of(part, [&](size_t n) { return way[n] && !atTeeth[n] && !HasGum(n); }))
            fill(part);
    }
    // A hollow that has enough gum all over its ground is no hole in the model and stays as it is.
    for (const std::vector<size_t>& part : FindParts(isLow)) {
        // The first is all that lies around the jaw.
        if (part.front() != 0 && isWithin(part, Largest) &&
            !std::ranges::all_of(part, [this](size_t n) { return HasGum(n); }))
            fill(part);
    }
    // Sought afresh, because places from the two searches may touch and then need one plug in
    // common.
    for (const std::vector<size_t>& part : FindParts(onSocket_)) {
        float fBottom = fFloor_;
        for (const size_t n : part)
            fBottom = std::min(fBottom, std::exchange(heights_[n], fTop));
        // Where there was no gum at all, fBottom is Nothing, and the lowest point of the box takes
        // its place. The plug goes half a millimetre deeper, so that it overlaps the gum instead
        // of merely touching it.
        plugs.push_back(MakePlug(part, std::max(fBottom, box_.ptMin.z) - BelowSocket, fTop));
    }
    return plugs;
}

// Works in units of squares, moved by one so that no index is negative. Square 3 takes the columns
// 3 and 4, which reach from 3 to 5, and less one that is from the middle of square 2 to that of
// square 4.
Geometry::MeshArrays GumView::MakePlug(std::span<const size_t> part, float fBottom, float fTop) const
{
    // Between the middles of the squares, and beyond the outermost ones. In each column from the first to the
    // last, so that no two places of it touch by an edge only.
    std::map<int, std::pair<int, int>> columns;
    for (const size_t n : part) {
        const int i = static_cast<int>(n) / grid_.nRows, j = static_cast<int>(n) % grid_.nRows;
        for (const int k : {i, i + 1}) {
            auto& [jFirst, jEnd] = columns.try_emplace(k, j, j + 2).first->second;
            jFirst = std::min(jFirst, j);
            jEnd = std::max(jEnd, j + 2);
        }
    }
    Geometry::BoxColumns boxes(grid_.nRows + 1, grid_.nColumns + 1);
    for (const auto& [i, rows] : columns) {
        for (int j = rows.first; j < rows.second; ++j)
            boxes[static_cast<size_t>(j) * boxes.nColumns + i] = {0, 1};
    }
    Geometry::MeshArrays plug = boxes.MakeSurface().ToArrays();
    for (Vertex& vertex : plug.vertices) {
        const auto& [x, y, z] = vertex.ptPosition;
        // The boxes run from 0 to 1 in height, so z tells no more than which end a vertex belongs
        // to.
        vertex.ptPosition = {grid_.fLeft + (x - 1) * Square, grid_.fFront + (y - 1) * Square,
                             z > 0 ? fTop : fBottom};
    }
    return plug;
}

// The sides rise steeply from whatever goes and from the trimming line, the tops follow the
// limits, and the lower of the two is the cut. Needs at least one tooth, as FindLimits does.
GumView::Roof GumView::FindRoof() const
{
    // In millimetres, but for the slope.
    constexpr float Slope = 8, WithinTooth = 0.2f;
    const float fLow = box_.ptMin.z - 1;
    const Mask crest = FindCrest(HalfRidge), atTeeth = FindGumAtTeeth();
    Mask kept = uncut_, rows = crest;
    for (size_t n = 0; n < rows.size(); ++n)
        rows[n] |= uncut_[n] | onTeeth_[n];
    const std::vector<float> depths = FindDepths(rows),
                             limits = FindLimits(crest, FindOutline(rows, depths, atTeeth));
    const auto stays = [&](size_t n) { return onTeeth_[n] || limits[n] != Nothing; };
    Mask goes(rows.size());
    // What lies beyond the line is left out here, since its depth already brings the sides down in
    // the loop below.
    for (size_t n = 0; n < rows.size(); ++n)
        goes[n] = heights_[n] > fFloor_ && depths[n] > 0 && !stays(n);
    // Its sides lie between the squares.
    goes = Grow(goes, 4 * Square);
    for (size_t n = 0; n < rows.size(); ++n)
        goes[n] &= !stays(n);
    // For now the sides hold ways in millimetres; the loop below turns them into heights. At a
    // slope of 8, a square 0.5 mm from what goes gets a side 4 mm above the floor.
    Roof roof{Smooth(Measure(goes, [](size_t, size_t, float fWay) { return fWay; })), limits};
    const float fHigh = box_.ptMax.z + 1;
    // The side of a crown is as steep as the cut.
    const Mask besideUncut = Grow(onUncut_, 1.5f * Square);
    for (size_t n = 0; n < rows.size(); ++n) {
        roof.sides[n] =
            besideUncut[n] ? fHigh : std::max(fFloor_, fLow) + Slope * std::min(roof.sides[n], depths[n]);
        // Steep gum lies between the squares as well.
        float& fTop = roof.tops[n];
        // Takes the highest limit around, read from limits and not from the tops, or it would
        // creep on from square to square. If there is none nearby, the top is set out of the way
        // and the sides alone decide.
        VisitAround(n, (stays(n) ? 1.5f : 2.3f) * Square,
                    [&](size_t m, float) { fTop = std::max(fTop, limits[m]); });
        fTop = fTop == Nothing ? fHigh : fTop;
        // Cheek may lie on a tooth.
        if (onTeeth_[n])
            roof.sides[n] = fTop = std::min(fTop, tops_[n] - WithinTooth);
        // Also catches the huge or infinite heights that come from ways without an end.
        for (float* pHeight : {&roof.sides[n], &fTop})
            *pHeight = std::clamp(*pHeight, fLow, fHigh);
        // The walls of the solid begin there.
        const int i = static_cast<int>(n) / grid_.nRows, j = static_cast<int>(n) % grid_.nRows;
        // As both heights are the same on the rim, MakeSolidAbove puts no extra points there, and
        // its walls meet the roof corner to corner.
        if (std::min(i, j) == 0 || i == grid_.nColumns - 1 || j == grid_.nRows - 1)
            roof.sides[n] = fTop = fLow;
    }
    for (size_t n = 0; n < rows.size(); ++n)
        kept[n] |= crest[n] | onLabel_[n];
    // Comes last, as it compares what is left under the finished roof.
    LowerFins(roof, kept);
    return roof;
}

// Takes the lowest height among the squares around, then the highest of these: a ridge narrower
// than three squares does not survive that. One square of 6 between gum of 3 is lowered to 3.5,
// while a plateau three squares wide keeps its height. The roof is lowered here, never raised.
void GumView::LowerFins(Roof& roof, const Mask& kept) const
{
    // In millimetres.
    constexpr float HalfFin = 1.5f * Square, Least = 0.5f;
    const float fLow = std::max(fFloor_, box_.ptMin.z);
    std::vector<float> left(heights_.size());
    for (size_t n = 0; n < left.size(); ++n)
        left[n] = std::max(fLow, onTeeth_[n] ? tops_[n] : std::min(heights_[n], roof.Get(n)));
    std::vector<float> lowest = left;
    for (size_t n = 0; n < left.size(); ++n)
        VisitAround(n, HalfFin, [&](size_t m, float) { lowest[n] = std::min(lowest[n], left[m]); });
    for (size_t n = 0; n < left.size(); ++n) {
        if (onTeeth_[n] || kept[n] || left[n] < lowest[n] + Least)
            continue;
        float fBeside = lowest[n];
        VisitAround(n, HalfFin, [&](size_t m, float) { fBeside = std::max(fBeside, lowest[m]); });
        if (left[n] > fBeside + Least)
            roof.tops[n] = fBeside + Least;
    }
}

bool GumView::CutsAnything(const Roof& roof) const
{
    // In millimetres, and squares.
    constexpr float Least = 0.3f;
    constexpr int Enough = 12;
    int nCut = 0;
    for (size_t n = 0; n < heights_.size(); ++n)
        nCut += heights_[n] > roof.Get(n) + Least;
    return nCut > Enough;
}

// Assigns the gum that stays to the nearest known tooth. For one that was cut out, the area higher
// than 1.5 mm above its tip is summed, for an uncut one the volume above its seen tip, so the two
// limits have different units. At least one tooth must have been cut out, as uncut ones are
// reported by the number of the nearest of those.
void GumView::FindTeethBelowGum(const Roof& roof, TeethAtGum& teeth) const
{
    // In square millimetres, and cubic ones: what is seen of a tooth tells its height well.
    constexpr float Least = 2, LeastAboveSeen = 1.5f;
    std::vector<Tooth> cutOut, known;
    const auto isCutOut = [](const Tooth& tooth) { return tooth.nFdiNumber % 10 <= LastPlace; };
    std::ranges::copy_if(teeth_, std::back_inserter(cutOut), isCutOut);
    std::ranges::copy_if(teeth_, std::back_inserter(known),
                         [&](const Tooth& tooth) { return isCutOut(tooth) || tooth.seenTip; });
    std::vector<float> above(known.size());
    for (size_t n = 0; n < heights_.size(); ++n) {
        if (onTeeth_[n] || !HasGum(n))
            continue;
        const size_t nTooth = FindNearest(known, n);
        const Tooth& tooth = known[nTooth];
        const float fAbove = std::min(heights_[n], roof.Get(n)) - tooth.seenTip.value_or(tooth.fTip + Higher);
        if (fAbove > 0)
            above[nTooth] += Square * Square * (tooth.seenTip ? fAbove : 1);
    }
    for (size_t i = 0; i < known.size(); ++i) {
        const Tooth& tooth = known[i];
        if (!tooth.seenTip && (above[i] > Least || tooth.bHasSpike))
            teeth.below.push_back(tooth.nFdiNumber);
        else if (tooth.seenTip && above[i] > LeastAboveSeen)
            teeth.besideUncut.push_back(cutOut[FindNearest(cutOut, *Find(tooth.middle))].nFdiNumber);
    }
}

// Looks at the seventh tooth of a quadrant alone, such as 37, behind which an eighth may stand.
// The set sorts the numbers and drops the repeats, as many squares may name the same tooth.
std::vector<uint32_t> GumView::FindTeethBeforeDoubt() const
{
    std::set<uint32_t> numbers;
    for (size_t n = 0; n < heights_.size(); ++n) {
        // Next in the row, it is taken for a tooth.
        const Tooth& last = FindNearestTooth(n);
        if (mayBeMolar_[n] && last.nFdiNumber % 10 == LastPlace - 1 &&
            heights_[n] > last.fTip - LowBehindTooth)
            numbers.insert(last.nFdiNumber);
    }
    return {numbers.begin(), numbers.end()};
}

// The vertices of the roof come first, numbered as Find does, then those of the lid in the same
// order, so that the one above n is n + nSquares. Points on edges are added after both and don't
// disturb this.
Geometry::MeshArrays GumView::MakeSolidAbove(const Roof& roof) const
{
    const float fTop = box_.ptMax.z + 3;
    const auto nSquares = static_cast<uint32_t>(heights_.size());
    Geometry::MeshArrays solid;
    for (const bool bTop : {false, true}) {
        for (int i = 0; i < grid_.nColumns; ++i) {
            for (int j = 0; j < grid_.nRows; ++j)
                solid.vertices.emplace_back(
                    Point(grid_.GetX(i), grid_.GetY(j), bTop ? fTop : roof.Get(Find(i, j))));
        }
    }
    const auto addFace = [&solid](size_t a, size_t b, size_t c) {
        solid.faces.emplace_back().nVertices = {static_cast<uint32_t>(a), static_cast<uint32_t>(b),
                                                static_cast<uint32_t>(c)};
    };
    const auto add = [&addFace](size_t a, size_t b, size_t c, size_t d) {
        addFace(a, b, c);
        addFace(a, c, d);
    };
    // Keyed by both ends in either order, so that the two triangles at an edge share one point.
    // With a point for each, the solid would have slits.
    std::map<std::pair<size_t, size_t>, size_t> edges;
    const auto isSide = [&roof](size_t n) { return roof.sides[n] < roof.tops[n]; };
    // Where the two heights are the same on the way from one square to the next.
    const auto addAtEdge = [&](size_t a, size_t b) {
        constexpr float Nearest = 0.1f;
        const auto [edge, bNew] = edges.try_emplace(std::minmax(a, b), solid.vertices.size());
        if (bNew) {
            // If the top is 2 above the side at a and 1 below it at b, they cross at two thirds of
            // the way. The two ends always differ in sign or one is 0, so the divisor isn't 0. The
            // clamp keeps the point off the corners, where triangles would shrink to nothing.
            const float fFrom = roof.tops[a] - roof.sides[a], fTo = roof.tops[b] - roof.sides[b],
                        fWay = std::clamp(fFrom / (fFrom - fTo), Nearest, 1 - Nearest);
            Point p = solid.vertices[a].ptPosition +
                      (solid.vertices[b].ptPosition - solid.vertices[a].ptPosition) * fWay;
            p.z = std::min(std::lerp(roof.sides[a], roof.sides[b], fWay),
                           std::lerp(roof.tops[a], roof.tops[b], fWay));
            solid.vertices.emplace_back(p);
        }
        return edge->second;
    };
    // Splits a triangle where side and top meet, so that the edge of the cut runs straight across
    // it and not in teeth along the squares. The corners are only turned in a circle, which keeps
    // the winding. If all three are of one kind, a single face is enough.
    const auto addRoof = [&](size_t a, size_t b, size_t c) {
        // The one that differs comes first.
        if (isSide(a) == isSide(b))
            std::tie(a, b, c) = std::tuple(c, a, b);
        else if (isSide(a) == isSide(c))
            std::tie(a, b, c) = std::tuple(b, c, a);
        if (isSide(a) == isSide(b) || isSide(a) == isSide(c)) {
            addFace(a, b, c);
            return;
        }
        const size_t ab = addAtEdge(a, b), ac = addAtEdge(a, c);
        addFace(a, ab, ac);
        add(ab, b, c, ac);
    };
    const int nLastColumn = grid_.nColumns - 1, nLastRow = grid_.nRows - 1;
    for (int i = 0; i < nLastColumn; ++i) {
        for (int j = 0; j < nLastRow; ++j) {
            const size_t a = Find(i, j), b = Find(i + 1, j), c = Find(i + 1, j + 1), d = Find(i, j + 1);
            addRoof(a, b, c);
            addRoof(a, c, d);
            // The lid runs round the other way than the roof, and the walls fit both, so that
            // neighbouring faces walk their common edge in opposite directions. A change to one of
            // these orders has to be made in all.
            add(a + nSquares, d + nSquares, c + nSquares, b + nSquares);
        }
    }
    const auto addSide = [&](size_t a, size_t b) { add(b, a, a + nSquares, b + nSquares); };
    for (int i = 0; i < nLastColumn; ++i) {
        addSide(Find(i, 0), Find(i + 1, 0));
        addSide(Find(i + 1, nLastRow), Find(i, nLastRow));
    }
    for (int j = 0; j < nLastRow; ++j) {
        addSide(Find(0, j + 1), Find(0, j));
        addSide(Find(nLastColumn, j), Find(nLastColumn, j + 1));
    }
    return solid;
}

} // namespace Kiru::Aligners
