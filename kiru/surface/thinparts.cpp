/*
 * Finds the largest thin piece of a closed surface by filling its inside into cells, a bit for
 * each, so that 64 cells are worked on at once. FindThinPart shrinks a copy of the filled cells
 * until thin parts vanish, grows back what is left and takes it away from the original, together
 * with all that is near scanned places. A search through neighbouring cells then splits the rest
 * into pieces and keeps the one of most volume. The grids are all made from the same box, so the
 * same word means the same cells in each.
 */
#include "kiru/surface/thinparts.h"

#include "kiru/surface/columngrid.h"

#include <algorithm>
#include <array>
#include <bit>
#include <cmath>
#include <cstdint>
#include <functional>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

/// In millimetres, of a cell. What is thinner than three of them is thin.
constexpr float CellSize = 0.4f;
/// So that nothing reaches the edge.
constexpr int Margin = 5;

/// Cells of space, a bit for each, and a row of words for each upright line.
class Cells
{
public:
    // Each size is calculated from members declared before it, so their order matters. A box 30.1
    // high gives 75 + 12 = 87 cells and two words for each upright line. The fractions shift the
    // lines off the box's own coordinates.
    explicit Cells(const Math::BoundingBox& box)
        : fLow_(box.ptMin.z - Margin * CellSize), grid_{box.ptMin.x - (Margin + 0.437f) * CellSize,
                                                        box.ptMin.y - (Margin + 0.441f) * CellSize, CellSize,
                                                        Count(box.ptMax.x - box.ptMin.x),
                                                        Count(box.ptMax.y - box.ptMin.y)},
          nHeight_(Count(box.ptMax.z - box.ptMin.z)), nWords_((static_cast<size_t>(nHeight_) + 63) / 64),
          words_(static_cast<size_t>(grid_.nColumns) * grid_.nRows * nWords_)
    {
    }

    const ColumnGrid& GetGrid() const { return grid_; }
    /// The lowest cell whose middle isn't below it.
    int GetLevel(float z) const { return static_cast<int>(std::ceil((z - fLow_) / CellSize)); }

    void Add(int i, int j, int k) { GetWord(i, j, k) |= GetBit(k); }
    /// Whether it was there.
    bool Remove(int i, int j, int k)
    {
        uint64_t& word = GetWord(i, j, k);
        const bool bWas = word & GetBit(k);
        word &= ~GetBit(k);
        return bWas;
    }
    void Remove(const Cells& others)
    {
        for (size_t w = 0; w < words_.size(); ++w)
            words_[w] &= ~others.words_[w];
    }
    void Add(const Math::Point& place)
    {
        const auto i = static_cast<int>(std::lround((place.x - grid_.fLeft) / CellSize)),
                   j = static_cast<int>(std::lround((place.y - grid_.fFront) / CellSize)),
                   k = static_cast<int>(std::lround((place.z - fLow_) / CellSize));
        // Unlike the other access to cells this one checks the range, as scanned places may lie
        // outside of the box.
        if (i >= 0 && j >= 0 && k >= 0 && i < grid_.nColumns && j < grid_.nRows && k < nHeight_)
            Add(i, j, k);
    }
    Math::Point GetMiddle(int i, int j, int k) const
    {
        return {grid_.GetX(i), grid_.GetY(j), fLow_ + static_cast<float>(k) * CellSize};
    }

    /// By a cell to all sides.
    void Grow() { Combine(std::bit_or<uint64_t>()); }
    // A cell stays only if it and its 18 neighbours in Combine are all set.
    void Shrink() { Combine(std::bit_and<uint64_t>()); }

    template <typename Visitor>
    void Visit(const Visitor& visit) const
    {
        for (size_t w = 0; w < words_.size(); ++w) {
            // Each round takes away the lowest bit that is set, so empty cells cost nothing.
            for (uint64_t rest = words_[w]; rest != 0; rest &= rest - 1) {
                const auto nColumn = static_cast<int>(w / nWords_);
                visit(nColumn / grid_.nRows, nColumn % grid_.nRows,
                      static_cast<int>(w % nWords_) * 64 + std::countr_zero(rest));
            }
        }
    }

private:
    // The margin on both sides, and two more for the part that is cut off and the shift of the
    // lines.
    static int Count(float fLength) { return static_cast<int>(fLength / CellSize) + 2 * Margin + 2; }
    static uint64_t GetBit(int k) { return uint64_t{1} << (k % 64); }
    uint64_t& GetWord(int i, int j, int k)
    {
        return words_[(static_cast<size_t>(i) * grid_.nRows + j) * nWords_ + k / 64];
    }

    /// Each with its neighbours, but for those at the corners: that is about as far to all sides.
    template <typename Operation>
    void Combine(const Operation& combine)
    {
        std::vector<uint64_t> upright(words_.size());
        for (size_t w = 0; w < words_.size(); ++w) {
            const bool bFirst = w % nWords_ == 0, bLast = (w + 1) % nWords_ == 0;
            // Bit 0 gets its lower neighbour from the top of the word before, and bit 63 its upper
            // one from the word after. At the ends of an upright line that word belongs to another
            // line, so 0 is taken instead.
            const uint64_t below = words_[w] << 1 | (bFirst ? 0 : words_[w - 1] >> 63),
                           above = words_[w] >> 1 | (bLast ? 0 : words_[w + 1] << 63);
            upright[w] = combine(words_[w], combine(below, above));
        }
        std::vector<uint64_t> all(words_.size());
        const size_t nRow = nWords_, nColumn = nWords_ * grid_.nRows;
        // Keeps all eight neighbouring lines within the array; what is left out at its ends
        // becomes empty. In row 0 the line before is the last row of another column, which the
        // margin keeps clear of the surface.
        for (size_t w = nColumn + nRow; w + nColumn + nRow < words_.size(); ++w) {
            const uint64_t beside = combine(combine(upright[w - nRow], upright[w + nRow]),
                                            combine(upright[w - nColumn], upright[w + nColumn]));
            // These come from words_ and not from upright, which leaves out the eight corners: 19
            // of 27 cells are combined.
            const uint64_t across = combine(combine(words_[w - nColumn - nRow], words_[w - nColumn + nRow]),
                                            combine(words_[w + nColumn - nRow], words_[w + nColumn + nRow]));
            all[w] = combine(upright[w], combine(beside, across));
        }
        words_ = std::move(all);
    }

    float fLow_;
    ColumnGrid grid_;
    int nHeight_;
    size_t nWords_;
    std::vector<uint64_t> words_;
};

} // namespace

ThinPart FindThinPart(std::span<const Vertex> vertices, std::span<const Face> faces,
                      const Math::BoundingBox& box, std::span<const Math::Point> scanned)
{
    // In millimetres. What is larger is no model of a jaw.
    constexpr float Largest = 300;
    const Math::Vector size = box.ptMax - box.ptMin;
    // Bounds the memory too: just below the limit a grid has about 760 by 760 lines of 12 words,
    // some 55 MB.
    if (!(std::max({size.x, size.y, size.z}) < Largest))
        return {};
    Cells thin(box), known(box);
    thin.GetGrid().VisitStretches(vertices, faces, [&](int i, int j, float from, float to, int) {
        for (int k = thin.GetLevel(from), nEnd = thin.GetLevel(to); k < nEnd; ++k)
            thin.Add(i, j, k);
    });
    Cells thick = thin;
    thick.Shrink();
    // Once to undo the shrinking and twice to reach beyond it. A plate of five cells shrinks to
    // three and grows to nine, so a fin on it counts only from 0.8 mm off its surface.
    for (int nStep = 0; nStep < 3; ++nStep)
        thick.Grow();
    thin.Remove(thick);
    for (const Math::Point& place : scanned)
        known.Add(place);
    known.Grow();
    known.Grow();
    thin.Remove(known);

    // What is thinner than a cell is met here and there, and hangs together all the same.
    Cells joined = thin, uncounted = thin;
    // Bridges gaps of up to two cells: cells 0 and 3 of a line meet through 1 and 2, while 0 and 4
    // stay apart. The added cells only connect; uncounted still holds the thin ones alone, for the
    // volume.
    joined.Grow();
    ThinPart largest;
    std::vector<std::array<int, 3>> cells, ofThin;
    thin.Visit([&](int i, int j, int k) {
        // Removing a cell marks it as taken, so a cell that is gone belongs to an earlier piece.
        if (!joined.Remove(i, j, k))
            return;
        ofThin.clear();
        cells.assign(1, {i, j, k});
        // By index, as the list grows during the loop; the cell is copied because growing may move
        // the list.
        for (size_t n = 0; n < cells.size(); ++n) {
            const auto [x, y, z] = cells[n];
            if (uncounted.Remove(x, y, z))
                ofThin.push_back(cells[n]);
            for (int nNext = 0; nNext < 27; ++nNext) {
                const std::array next{x + nNext / 9 - 1, y + nNext / 3 % 3 - 1, z + nNext % 3 - 1};
                // Remove doesn't check the range: the margin leaves room for the cell added by
                // growing and for this step beyond it.
                if (joined.Remove(next[0], next[1], next[2]))
                    cells.push_back(next);
            }
        }
        const double fVolume = static_cast<double>(ofThin.size()) * CellSize * CellSize * CellSize;
        if (fVolume > largest.fVolume) {
            // Halfway through the search is a cell of the piece itself, while the mean of a bent
            // piece could lie beside it.
            const auto [x, y, z] = ofThin[ofThin.size() / 2];
            largest = {fVolume, thin.GetMiddle(x, y, z)};
        }
    });
    return largest;
}

} // namespace Kiru::Geometry
