/*
 * Takes a polygon loop apart into triangles, one corner per cut. Clip links the corners into a
 * ring, puts those that turn inwards into a grid and offers all of them in a heap ordered by
 * quality. Each cut takes the best corner whose triangle is clear of the grid's corners and whose
 * new side isn't there yet, then relinks its neighbours and offers them anew. A blocked ear waits
 * in a list of its blocker until that one is cut or stops turning inwards. When the heap runs dry
 * a scan picks the corner instead, so the loop shrinks on every pass.
 */
#include "kiru/mesh/boolean/earclipper.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace Kiru::Mesh::Boolean
{

namespace
{

double GetDistanceSquared(const Point2D& a, const Point2D& b)
{
    return (b.x - a.x) * (b.x - a.x) + (b.y - a.y) * (b.y - a.y);
}

} // namespace

void EarClipper::Clip(const std::vector<Point2D>& points, const PolygonLoop& loop,
                      std::vector<Triangle>& triangles)
{
    if (loop.size() == 3)
        triangles.push_back({loop[0], loop[1], loop[2]});
    if (loop.size() < 4)
        return;
    pPoints_ = &points;
    pLoop_ = &loop;
    pTriangles_ = &triangles;
    nLeft_ = static_cast<uint32_t>(loop.size());

    previous_.resize(nLeft_);
    next_.resize(nLeft_);
    for (uint32_t i = 0; i < nLeft_; ++i) {
        previous_[i] = i == 0 ? nLeft_ - 1 : i - 1;
        next_[i] = i + 1 == nLeft_ ? 0 : i + 1;
    }
    // None marks a corner that has been cut; any other value tells which of its entries in the
    // heap is current.
    versions_.assign(nLeft_, 0);
    firstWaiting_.assign(nLeft_, None);
    waiting_.clear();
    FillGrid();

    sides_.clear();
    repeated_.assign(nLeft_, 0);
    PolygonLoop sorted(loop);
    std::sort(sorted.begin(), sorted.end());
    std::vector<uint32_t> twice;
    for (uint32_t i = 1; i < nLeft_; ++i) {
        if (sorted[i] == sorted[i - 1])
            twice.push_back(sorted[i]);
    }
    if (!twice.empty()) {
        for (uint32_t i = 0; i < nLeft_; ++i)
            repeated_[i] = std::binary_search(twice.begin(), twice.end(), loop[i]);
        for (uint32_t i = 0; i < nLeft_; ++i)
            AddSide(i, next_[i]);
    }

    ears_.clear();
    for (uint32_t i = 0; i < nLeft_; ++i)
        ears_.push_back({GetQuality(i), i, 0});
    std::make_heap(ears_.begin(), ears_.end());
    while (nLeft_ > 3) {
        if (!CutBestEar())
            CutLeastBadCorner();
    }
    // The three corners left are linked to each other, so whichever comes first gives the last
    // triangle in loop order.
    const auto last = static_cast<uint32_t>(
        std::find_if(versions_.begin(), versions_.end(), [](uint32_t version) { return version != None; }) -
        versions_.begin());
    triangles.push_back({loop[previous_[last]], loop[last], loop[next_[last]]});
}

bool EarClipper::CutBestEar()
{
    while (!ears_.empty()) {
        std::pop_heap(ears_.begin(), ears_.end());
        const Ear ear = ears_.back();
        ears_.pop_back();
        // What can't become an ear until a neighbour goes is offered again then.
        if (versions_[ear.nCorner] != ear.nVersion || !(ear.dQuality > 0) || IsSideTaken(ear.nCorner))
            continue;
        const uint32_t blocker = FindBlocker(ear.nCorner);
        if (blocker == None) {
            Cut(ear.nCorner);
            return true;
        }
        // Testing this ear again is pointless while the blocker stands, so it is chained to it,
        // the newest entry first.
        waiting_.push_back({ear, firstWaiting_[blocker]});
        firstWaiting_[blocker] = static_cast<uint32_t>(waiting_.size() - 1);
    }
    return false;
}

void EarClipper::CutLeastBadCorner()
{
    uint32_t best = None;
    std::pair<bool, double> bestRank{false, -std::numeric_limits<double>::infinity()};
    for (uint32_t i = 0; i < versions_.size(); ++i) {
        if (versions_[i] == None)
            continue;
        // A free side counts before shape: a corner of quality -0.3 with a free side beats one of
        // 0.8 whose side is taken.
        const std::pair<bool, double> rank{!IsSideTaken(i), GetQuality(i)};
        if (best == None || rank > bestRank) {
            best = i;
            bestRank = rank;
        }
    }
    Cut(best);
}

void EarClipper::Cut(uint32_t i)
{
    const uint32_t a = previous_[i], b = next_[i];
    pTriangles_->push_back({(*pLoop_)[a], (*pLoop_)[i], (*pLoop_)[b]});
    AddSide(a, b);
    next_[a] = b;
    previous_[b] = a;
    versions_[i] = None;
    reflex_[i] = 0;
    --nLeft_;
    Release(i);
    for (const uint32_t neighbour : {a, b}) {
        // The turn is measured with the new links. A corner that no longer turns inwards can't
        // block, so the ears waiting for it return to the heap.
        if (reflex_[neighbour] && GetTurn(neighbour) > 0) {
            reflex_[neighbour] = 0;
            Release(neighbour);
        }
        Offer(neighbour);
    }
}

void EarClipper::Offer(uint32_t i)
{
    // The older entry stays in the heap: after version 1 is offered, CutBestEar skips version 0
    // when it comes up.
    ears_.push_back({GetQuality(i), i, ++versions_[i]});
    std::push_heap(ears_.begin(), ears_.end());
}

void EarClipper::Release(uint32_t nBlocker)
{
    for (uint32_t i = std::exchange(firstWaiting_[nBlocker], None); i != None; i = waiting_[i].nNext) {
        ears_.push_back(waiting_[i].ear);
        std::push_heap(ears_.begin(), ears_.end());
    }
}

void EarClipper::AddSide(uint32_t a, uint32_t b)
{
    // Two cuts can join the same two points only if one of these occurs twice in the loop, so
    // other sides needn't be kept.
    if (repeated_[a] | repeated_[b])
        sides_.insert(std::minmax((*pLoop_)[a], (*pLoop_)[b]));
}

bool EarClipper::IsSideTaken(uint32_t i) const
{
    const uint32_t a = previous_[i], b = next_[i];
    return (repeated_[a] | repeated_[b]) && sides_.contains(std::minmax((*pLoop_)[a], (*pLoop_)[b]));
}

/// The area against the longest side: 0 for a flat corner, negative for one that turns inwards.
double EarClipper::GetQuality(uint32_t i) const
{
    const Point2D &a = At(previous_[i]), &b = At(i), &c = At(next_[i]);
    const double longest =
        std::max({GetDistanceSquared(a, b), GetDistanceSquared(b, c), GetDistanceSquared(c, a)});
    // Dividing by a squared length makes size irrelevant: a right angle between sides of 1 gives 1
    // / 2 = 0.5, and so does one between sides of 10. Three equal points give 0 rather than a
    // division by zero.
    return longest > 0 ? GetArea(a, b, c) / longest : 0;
}

uint32_t EarClipper::GetCell(double coordinate, double lower, double cellsPerUnit) const
{
    // The highest coordinate would fall just outside: 8 cells over a width of 4 give 4 * 2 = 8,
    // which becomes cell 7.
    return std::min(static_cast<uint32_t>((coordinate - lower) * cellsPerUnit), nCells_ - 1);
}

void EarClipper::FillGrid()
{
    lower_ = At(0);
    Point2D upper = lower_;
    for (uint32_t i = 1; i < nLeft_; ++i) {
        lower_ = {std::min(lower_.x, At(i).x), std::min(lower_.y, At(i).y)};
        upper = {std::max(upper.x, At(i).x), std::max(upper.y, At(i).y)};
    }
    // From 64 corners on there are about two to a cell: 128 give sqrt(64) = 8 cells each way. An
    // extent of 0 gets scale 0 below, so everything falls into cell 0 there.
    nCells_ = nLeft_ < 64 ? 1 : static_cast<uint32_t>(std::sqrt(nLeft_ / 2.0));
    cellsPerUnit_ = {upper.x > lower_.x ? nCells_ / (upper.x - lower_.x) : 0,
                     upper.y > lower_.y ? nCells_ / (upper.y - lower_.y) : 0};
    firstInCell_.assign(size_t{nCells_} * nCells_, None);
    nextInCell_.resize(nLeft_);
    reflex_.resize(nLeft_);
    for (uint32_t i = 0; i < nLeft_; ++i) {
        reflex_[i] = GetTurn(i) <= 0;
        if (!reflex_[i])
            continue;
        const size_t cell = size_t{GetCell(At(i).y, lower_.y, cellsPerUnit_.y)} * nCells_ +
                            GetCell(At(i).x, lower_.x, cellsPerUnit_.x);
        nextInCell_[i] = std::exchange(firstInCell_[cell], i);
    }
}

uint32_t EarClipper::FindBlocker(uint32_t i) const
{
    const Point2D &a = At(previous_[i]), &b = At(i), &c = At(next_[i]);
    const uint32_t firstColumn = GetCell(std::min({a.x, b.x, c.x}), lower_.x, cellsPerUnit_.x);
    const uint32_t lastColumn = GetCell(std::max({a.x, b.x, c.x}), lower_.x, cellsPerUnit_.x);
    const uint32_t firstRow = GetCell(std::min({a.y, b.y, c.y}), lower_.y, cellsPerUnit_.y);
    const uint32_t lastRow = GetCell(std::max({a.y, b.y, c.y}), lower_.y, cellsPerUnit_.y);
    for (uint32_t row = firstRow; row <= lastRow; ++row) {
        for (uint32_t column = firstColumn; column <= lastColumn; ++column) {
            for (uint32_t k = firstInCell_[size_t{row} * nCells_ + column]; k != None; k = nextInCell_[k]) {
                // Corners are never unlinked from their cell; clearing this flag is what takes
                // them out.
                if (!reflex_[k])
                    continue;
                const Point2D& p = At(k);
                // Compared by place, so another corner on the same spot as one of the ear's own
                // doesn't block it, while one elsewhere on its border does.
                if (p != a && p != b && p != c && GetArea(a, b, p) >= 0 && GetArea(b, c, p) >= 0 &&
                    GetArea(c, a, p) >= 0)
                    return k;
            }
        }
    }
    return None;
}

} // namespace Kiru::Mesh::Boolean
