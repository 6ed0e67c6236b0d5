/*
 * Cuts a clockwise contour into triangles by ear clipping. EarClipper keeps the remaining corners
 * in a ring of previous_ and next_, walks it, and cuts off the middle one of three neighbours when
 * their triangle is an ear. To see whether another corner lies in that triangle it asks
 * CornerGrid, which looks through the cells near it. Ring and grid must hold the same corners, so
 * both are changed together in EarClipper::Remove.
 */
#include "kiru/math/contourfilling.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Math
{

namespace
{

/// Points nearer than this, in millimetres, are one point: a cut through a vertex leaves several there, apart
/// only by rounding.
constexpr double SamePlace = 1e-5;
constexpr double CosineOfThreeDegrees = 0.9986295f;

// Each axis is compared on its own. Nearness does not carry over: a may be near b and b near c
// while a and c are apart.
bool IsSamePlace(const ContourPoint& a, const ContourPoint& b)
{
    return std::abs(a.x - b.x) < SamePlace && std::abs(a.y - b.y) < SamePlace;
}

bool HasNoHeight(const ContourPoint& a, const ContourPoint& b, const ContourPoint& c)
{
    const double longest = std::max({std::hypot(b.x - a.x, b.y - a.y), std::hypot(c.x - b.x, c.y - b.y),
                                     std::hypot(a.x - c.x, a.y - c.y)});
    // Turn is twice the area, so divided by the longest side it is the smallest height.
    // Multiplying instead avoids a division by zero when all three points coincide.
    return std::abs(Turn(a, b, c)) < SamePlace * longest;
}

/// Whether the directions to a and b lie within three degrees of one line.
bool IsFlatCorner(const ContourPoint& corner, const ContourPoint& a, const ContourPoint& b)
{
    const double ax = a.x - corner.x;
    const double ay = a.y - corner.y;
    const double bx = b.x - corner.x;
    const double by = b.y - corner.y;
    // The absolute value catches corners near 0 degrees as well as those near 180.
    return std::abs(ax * bx + ay * by) > CosineOfThreeDegrees * std::hypot(ax, ay) * std::hypot(bx, by);
}

/// The corners still in the contour, sorted into square cells, so that an ear is compared with its
/// surroundings only.
class CornerGrid
{
public:
    // Needs at least one point, and keeps a view of the points, which must outlive the grid.
    explicit CornerGrid(std::span<const ContourPoint> points)
        : points_(points), nextInCell_(points.size(), None)
    {
        double right = points[0].x;
        double top = points[0].y;
        left_ = right;
        bottom_ = top;
        for (const ContourPoint& p : points) {
            left_ = std::min(left_, p.x);
            right = std::max(right, p.x);
            bottom_ = std::min(bottom_, p.y);
            top = std::max(top, p.y);
        }
        const double width = right - left_;
        const double height = top - bottom_;
        const auto count = static_cast<double>(points.size());
        // Aims at about one corner per cell. The second term limits the cells along a long, thin
        // contour, and SamePlace keeps the size above zero. For 100 corners in 50 by 2 the terms
        // are 1 and 0.5, so the cell is 1 and there are 51 columns and 3 rows.
        cell_ = std::max({std::sqrt(width * height / count), std::max(width, height) / count, SamePlace});
        columns_ = IndexOf(width, points.size()) + 1;
        rows_ = IndexOf(height, points.size()) + 1;
        firstInCell_.assign(columns_ * rows_, None);
        for (uint32_t i = 0; i < points.size(); ++i) {
            // Each cell is a linked list through nextInCell_, and a new corner goes to its head.
            uint32_t& first = firstInCell_[CellOf(points[i])];
            nextInCell_[i] = first;
            first = i;
        }
    }

    void Remove(uint32_t corner)
    {
        // Following the links themselves treats the head of the list like the rest. The corner
        // must still be in the grid, or the walk would run past the end of its list.
        uint32_t* link = &firstInCell_[CellOf(points_[corner])];
        while (*link != corner)
            link = &nextInCell_[*link];
        *link = nextInCell_[corner];
    }

    /// Whether the test holds for any corner in the cells that the triangle touches.
    template <typename Test>
    bool AnyNear(const ContourPoint& a, const ContourPoint& b, const ContourPoint& c, Test&& test) const
    {
        const auto [lowest, highest] = std::minmax({a.y, b.y, c.y});
        // The margin of SamePlace also brings in cells whose corners lie just outside the triangle
        // by rounding.
        const size_t lastRow = IndexOf(highest - bottom_ + SamePlace, rows_ - 1);
        for (size_t row = IndexOf(lowest - bottom_ - SamePlace, rows_ - 1); row <= lastRow; ++row) {
            // The stretch of this row that the triangle covers.
            const double rowBottom = std::max(lowest, bottom_ + cell_ * row - SamePlace);
            const double rowTop = std::min(highest, bottom_ + cell_ * (row + 1) + SamePlace);
            double from = HUGE_VAL;
            double to = -HUGE_VAL;
            // Each edge is clipped to the row, and the clipped ends widen the stretch from from to
            // to. A slanting triangle thus skips the cells of its bounding box that it does not
            // touch.
            for (const auto& [p, q] : {std::pair(&a, &b), std::pair(&b, &c), std::pair(&c, &a)}) {
                const auto& [low, high] = p->y < q->y ? std::pair(p, q) : std::pair(q, p);
                if (high->y < rowBottom || low->y > rowTop)
                    continue;
                // A level edge has no slope to divide by; if it lies in the row, both its ends
                // count as they are.
                const double slope = high->y > low->y ? (high->x - low->x) / (high->y - low->y) : 0;
                const double x1 = low->y < rowBottom ? low->x + (rowBottom - low->y) * slope : low->x;
                const double x2 = high->y > rowTop ? low->x + (rowTop - low->y) * slope : high->x;
                from = std::min({from, x1, x2});
                to = std::max({to, x1, x2});
            }
            const size_t lastColumn = IndexOf(to - left_ + SamePlace, columns_ - 1);
            for (size_t column = IndexOf(from - left_ - SamePlace, columns_ - 1); column <= lastColumn;
                 ++column)
                for (uint32_t i = firstInCell_[row * columns_ + column]; i != None; i = nextInCell_[i])
                    if (test(i))
                        return true;
        }
        return false;
    }

private:
    static constexpr uint32_t None = UINT32_MAX;

    // Clamps to 0 and last. The comparison comes before the cast because casting a double too
    // large for size_t is undefined.
    size_t IndexOf(double distance, size_t last) const
    {
        const double index = distance / cell_;
        // Written so that what is not a number ends in a cell too.
        return !(index > 0) ? 0 : index < static_cast<double>(last) ? static_cast<size_t>(index) : last;
    }
    size_t CellOf(const ContourPoint& p) const
    {
        return IndexOf(p.y - bottom_, rows_ - 1) * columns_ + IndexOf(p.x - left_, columns_ - 1);
    }

    std::span<const ContourPoint> points_;
    std::vector<uint32_t> firstInCell_;
    std::vector<uint32_t> nextInCell_;
    double left_;
    double bottom_;
    double cell_;
    size_t columns_;
    size_t rows_;
};

class EarClipper
{
public:
    explicit EarClipper(std::span<const ContourPoint> points)
        : points_(points), grid_(points), previous_(points.size()), next_(points.size()),
          nLeft_(points.size())
    {
        for (uint32_t i = 0; i < points.size(); ++i) {
            next_[i] = i + 1 < points.size() ? i + 1 : 0;
            previous_[next_[i]] = i;
        }
    }

    // Appends to triangles and leaves what is already there. After a cut a stays where it is, so
    // the next try is a with its new neighbours; after a refusal the walk moves on by one corner.
    size_t Fill(std::vector<std::array<uint32_t, 3>>& triangles)
    {
        Ears accepted = Ears::WellShaped;
        size_t refused = 0;
        uint32_t a = 0;
        // Two corners are one edge there and back: nothing is open between them.
        while (nLeft_ > 2) {
            const uint32_t b = next_[a];
            const uint32_t c = next_[b];
            const uint32_t vertices[3] = {points_[a].nVertex, points_[b].nVertex, points_[c].nVertex};
            // The same vertex twice in a row is an edge without length, and dropping one loses
            // nothing.
            if (vertices[0] == vertices[1]) {
                Remove(b);
            } else if (vertices[0] == vertices[2]) {
                // From a to b and back to the same vertex is a spike without area. Both b and c
                // go, so that a leads straight on to what followed c.
                Remove(b);
                Remove(c);
            } else if (vertices[1] != vertices[2] && IsEar(a, b, c, accepted)) {
                triangles.push_back({vertices[0], vertices[1], vertices[2]});
                if (nLeft_ == 3)
                    return 0;
                Remove(b);
            } else {
                a = b;
                // As many refusals in a row as there are corners mean a whole round without an
                // ear. Then the next worse kind is let in, and it stays allowed for the rest of
                // the contour.
                if (++refused < nLeft_)
                    continue;
                if (accepted == Ears::WithoutHeightToo)
                    return nLeft_;
                accepted = accepted == Ears::WellShaped ? Ears::SlenderToo : Ears::WithoutHeightToo;
            }
            // Any removal changes the neighbours, so corners refused before deserve another try.
            refused = 0;
        }
        return 0;
    }

private:
    /// Worse ears wait until no better one is left.
    enum class Ears { WellShaped, SlenderToo, WithoutHeightToo };

    // The links of the removed corner itself stay as they were; nothing reaches it any more
    // through the ring or the grid.
    void Remove(uint32_t corner)
    {
        next_[previous_[corner]] = next_[corner];
        previous_[next_[corner]] = previous_[corner];
        grid_.Remove(corner);
        --nLeft_;
    }

    bool IsEar(uint32_t a, uint32_t b, uint32_t c, Ears accepted) const
    {
        const ContourPoint& pa = points_[a];
        const ContourPoint& pb = points_[b];
        const ContourPoint& pc = points_[c];
        // Such a triangle is practically without area and can cover no other corner, so the
        // remaining tests are skipped.
        if (IsSamePlace(pa, pb) || IsSamePlace(pb, pc) || IsSamePlace(pc, pa))
            return true;
        // Rounding decides how a triangle like this turns; without it the surface would keep a slit.
        if (accepted == Ears::WithoutHeightToo && HasNoHeight(pa, pb, pc))
            return true;
        // The contour runs clockwise, so a corner that bulges outwards turns right, below 0. The
        // negated form also refuses what is not a number.
        if (!(Turn(pa, pb, pc) < 0))
            return false;
        if (accepted == Ears::WellShaped &&
            (IsFlatCorner(pb, pa, pc) || IsFlatCorner(pc, pb, pa) || IsFlatCorner(pa, pc, pb)))
            return false;
        return !grid_.AnyNear(pa, pb, pc, [&](uint32_t i) {
            if (i == a || i == b || i == c)
                return false;
            const ContourPoint& p = points_[i];
            // Where the contour touches itself at an end of the cut, the other corner at that
            // place does not block the ear.
            if (IsSamePlace(p, pa) || IsSamePlace(p, pc))
                return false;
            // Where the contour comes back to the tip, it must not run through the ear.
            if (IsSamePlace(p, pb))
                return LeadsInto(pa, pb, pc, points_[previous_[i]]) ||
                       LeadsInto(pa, pb, pc, points_[next_[i]]);
            // With the signs of a clockwise triangle, 0 counts as inside, so a corner on an edge
            // blocks the ear too.
            return Turn(pa, pb, p) <= 0 && Turn(pb, pc, p) <= 0 && Turn(pc, pa, p) <= 0;
        });
    }

    /// Whether the way from the tip b to p begins inside the ear.
    static bool LeadsInto(const ContourPoint& a, const ContourPoint& b, const ContourPoint& c,
                          const ContourPoint& p)
    {
        // Strictly below 0, so a way that runs along an edge of the ear does not count as entering
        // it.
        return Turn(a, b, p) < 0 && Turn(b, c, p) < 0;
    }

    std::span<const ContourPoint> points_;
    CornerGrid grid_;
    std::vector<uint32_t> previous_;
    std::vector<uint32_t> next_;
    // How many corners are still in the ring and the grid.
    size_t nLeft_;
};

} // namespace

size_t FillContour(std::span<const ContourPoint> contour, std::vector<std::array<uint32_t, 3>>& triangles)
{
    // The check also keeps CornerGrid from reading the first point of an empty contour.
    return contour.size() < 3 ? 0 : EarClipper(contour).Fill(triangles);
}

} // namespace Kiru::Math
