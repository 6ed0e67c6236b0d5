#include "kiru/surface/ridge.h"

#include "kiru/surface/crowns.h"
#include "kiru/utils/parallel.h"

#include <queue>

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <functional>
#include <numbers>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// A scan as one sees it from the other jaw, in squares of a millimetre.
class View
{
public:
    static constexpr int Directions = 8;

    View(const SurfaceSamples& samples, const Vector& toRoots)
        : toRoots_(toRoots), u_(Math::GetUnit(Vector(0, 1, 0).Cross(toRoots))), v_(toRoots.Cross(u_))
    {
        constexpr float Largest = 1000;
        float uMax = -FLT_MAX, vMax = -FLT_MAX;
        for (const Point& p : samples.places) {
            const auto u = static_cast<float>(u_.Dot(p)), v = static_cast<float>(v_.Dot(p));
            left_ = std::min(left_, u);
            low_ = std::min(low_, v);
            uMax = std::max(uMax, u);
            vMax = std::max(vMax, v);
        }
        if (samples.places.empty())
            return;
        nColumns_ = static_cast<int>(std::min(uMax - left_, Largest)) + 1 + 2 * Margin;
        nRows_ = static_cast<int>(std::min(vMax - low_, Largest)) + 1 + 2 * Margin;
        heights_.assign(static_cast<size_t>(nColumns_) * nRows_, Nothing);
        for (const Point& p : samples.places) {
            float& fHeight = heights_[Find(p)];
            fHeight = std::max(fHeight, GetHeight(p));
        }
        bWholeArch_ = HasBothSides();
        if (bWholeArch_)
            FindWaysOut();
    }

    size_t GetCount() const { return heights_.size(); }
    size_t Find(const Point& p) const
    {
        const int i = static_cast<int>(u_.Dot(p) - left_), j = static_cast<int>(v_.Dot(p) - low_);
        return static_cast<size_t>(std::clamp(j, 0, nRows_ - 1 - 2 * Margin) + Margin) * nColumns_ +
               std::clamp(i, 0, nColumns_ - 1 - 2 * Margin) + Margin;
    }
    size_t GetNeighbour(size_t nPlace, int nDirection, int nSteps = 1) const
    {
        static constexpr std::array<std::array<int, 2>, Directions> Ways{
            {{1, 0}, {1, 1}, {0, 1}, {-1, 1}, {-1, 0}, {-1, -1}, {0, -1}, {1, -1}}};
        const auto [i, j] = Ways[nDirection];
        return nPlace + static_cast<ptrdiff_t>(nSteps) * (j * nColumns_ + i);
    }
    /// As far as it has a place around all that is seen.
    void VisitNear(size_t nPlace, int nFarthest, const auto& visit) const
    {
        for (int j = -nFarthest; j <= nFarthest; ++j) {
            for (int i = -nFarthest; i <= nFarthest; ++i) {
                if (i * i + j * j <= nFarthest * nFarthest)
                    visit(nPlace + static_cast<ptrdiff_t>(j) * nColumns_ + i);
            }
        }
    }
    bool IsSeen(size_t nPlace) const { return heights_[nPlace] != Nothing; }
    /// Behind the teeth, the way to the inside tells nothing. What lies farther back than the last of these
    /// places, and farther aside, is outside as well, unless something rises there.
    void VisitBehind(const auto& isOutside, const auto& visit) const
    {
        const int nMiddle = nColumns_ / 2;
        for (const int nSide : {-1, 1}) {
            int nRow = nRows_ - 1, nAside = nMiddle;
            while (nAside == nMiddle && --nRow > nRows_ / 2) {
                nAside = 1;
                while (nAside < nMiddle && !isOutside(GetPlace(nRow, nMiddle + nSide * nAside)))
                    ++nAside;
            }
            for (int j = nRow + 1; j < nRows_ - Margin; ++j) {
                for (int i = nAside; i < nMiddle - Margin; ++i) {
                    if (const size_t nPlace = GetPlace(j, nMiddle + nSide * i);
                        IsSeen(nPlace) && IsLow(nPlace))
                        visit(nPlace);
                }
            }
        }
    }
    /// How far it lies below what is seen there.
    float GetDepth(const Point& p, size_t nPlace) const { return heights_[nPlace] - GetHeight(p); }
    /// How far the jaw goes down from a place, up to where it goes up again.
    float GetDrop(size_t nPlace, int nDirection, float fFarthest) const
    {
        constexpr float Up = 1, Diagonal = 1.41f;
        const int nSteps = static_cast<int>(nDirection % 2 == 0 ? fFarthest : fFarthest / Diagonal);
        float fLowest = heights_[nPlace];
        for (int n = 1; n <= nSteps; ++n) {
            const float fHeight = heights_[GetNeighbour(nPlace, nDirection, n)];
            if (fHeight > heights_[nPlace] + Up)
                break;
            if (fHeight != Nothing)
                fLowest = std::min(fLowest, fHeight);
        }
        return heights_[nPlace] - fLowest;
    }
    /// To the inside of the arch, which is open at the back.
    int GetInwards(size_t nPlace) const
    {
        const int nAside = nColumns_ / 2 - static_cast<int>(nPlace) % nColumns_;
        const int nBehind = std::max(0, nRows_ / 2 - static_cast<int>(nPlace) / nColumns_);
        const float fEighths = std::atan2(static_cast<float>(nBehind), static_cast<float>(nAside)) *
                               (Directions / 2) / std::numbers::pi_v<float>;
        return static_cast<int>(std::lround(fEighths));
    }
    /// From here the jaw goes down to the inside, without coming up again, and outwards it hardly goes up.
    /// Cheek does, even where it leans.
    bool IsCrest(size_t nPlace) const
    {
        // In millimetres, and in squares of one.
        constexpr float Step = 1.5f, Slope = 0.5f;
        constexpr int Inwards = 15, Outwards = 5;
        const int nInwards = GetInwards(nPlace), nOutwards = (nInwards + Directions / 2) % Directions;
        float fLowest = heights_[nPlace];
        for (int n = 1; n <= Inwards; ++n) {
            const float fHeight = heights_[GetNeighbour(nPlace, nInwards, n)];
            if (fHeight > fLowest + Step)
                return false;
            if (fHeight != Nothing)
                fLowest = std::min(fLowest, fHeight);
        }
        for (int n = 1; n <= Outwards; ++n) {
            if (heights_[GetNeighbour(nPlace, nOutwards, n)] > heights_[nPlace] + Step + Slope * n)
                return false;
        }
        return heights_[nPlace] > fLowest + Step;
    }

    /// On the way from here to the inside of the arch the surface goes down, and then up by more than a
    /// tooth. The socket of a removed die is no valley: the jaw is all around it.
    bool IsBeyondValley(size_t nPlace) const
    {
        // In millimetres.
        constexpr float LeastDrop = 5;
        float fLowest = heights_[nPlace];
        return FindInwards(nPlace, [&](size_t i, float) {
            if (fLowest < heights_[nPlace] - LeastDrop && heights_[i] > fLowest + LongestCrown)
                return true;
            // Between the middles of large triangles nothing is seen.
            for (const size_t k : {i, i - 1, i + 1, i - nColumns_, i + nColumns_}) {
                if (heights_[k] != Nothing && !IsEnclosed(k))
                    fLowest = std::min(fLowest, heights_[k]);
            }
            return false;
        });
    }
    /// To the inside the jaw rises by more than a tooth, but begins farther away than gum reaches.
    bool IsOutside(size_t nPlace) const
    {
        if (bWholeArch_ && IsEnclosed(nPlace))
            return false;
        float fHighest = heights_[nPlace], fFoot = 0;
        return FindInwards(nPlace, [&](size_t i, float fGone) {
            fHighest = std::max(fHighest, heights_[i]);
            if (fHighest < heights_[nPlace] + Uneven)
                fFoot = fGone;
            return fFoot > WidestGum && fHighest > heights_[nPlace] + LongestCrown;
        });
    }

private:
    /// Around all that is seen, as far as anybody looks.
    static constexpr int Margin = 15;
    static constexpr float Nothing = -FLT_MAX;
    /// In millimetres, as a table or the rim of an impression may be.
    static constexpr float Uneven = 5;
    /// In squares, beyond the foot of the jaw.
    static constexpr int WidestGum = 4;

    /// Whether the function says so for a place on the way from here to the inside of the arch, and how far
    /// that is.
    bool FindInwards(size_t nPlace, const auto& isThere) const
    {
        if (!bWholeArch_)
            return false;
        constexpr float Farthest = 30;
        const auto nColumn = static_cast<int>(nPlace) % nColumns_,
                   nRow = static_cast<int>(nPlace) / nColumns_;
        const auto fAside = static_cast<float>(nColumns_ / 2 - nColumn),
                   fBehind = static_cast<float>(std::max(0, nRows_ / 2 - nRow));
        const float fWay = std::hypot(fAside, fBehind);
        for (float fGone = 1; fGone <= std::min(fWay, Farthest); ++fGone) {
            if (isThere(nPlace + std::lround(fGone * fAside / fWay) +
                            std::lround(fGone * fBehind / fWay) * nColumns_,
                        fGone))
                return true;
        }
        return false;
    }

    /// How high one has to climb from each place to leave the scan.
    void FindWaysOut()
    {
        struct Visit {
            float fHeight;
            size_t nPlace;
            bool operator>(const Visit& other) const { return fHeight > other.fHeight; }
        };
        std::priority_queue<Visit, std::vector<Visit>, std::greater<>> visits;
        waysOut_.assign(heights_.size(), FLT_MAX);
        const auto reach = [&](size_t nPlace, float fHeight) {
            if (fHeight < waysOut_[nPlace])
                visits.push({waysOut_[nPlace] = fHeight, nPlace});
        };
        reach(0, Nothing);
        while (!visits.empty()) {
            const auto [fHeight, nPlace] = visits.top();
            visits.pop();
            if (fHeight > waysOut_[nPlace])
                continue;
            const int nColumn = static_cast<int>(nPlace) % nColumns_,
                      nRow = static_cast<int>(nPlace) / nColumns_;
            for (int j = std::max(0, nRow - 1); j <= std::min(nRows_ - 1, nRow + 1); ++j) {
                for (int i = std::max(0, nColumn - 1); i <= std::min(nColumns_ - 1, nColumn + 1); ++i)
                    reach(GetPlace(j, i), std::max(fHeight, heights_[GetPlace(j, i)]));
            }
        }
    }
    bool IsEnclosed(size_t nPlace) const
    {
        // In millimetres. No fold between jaw and cheek is closed at its ends.
        constexpr float LeastDepth = 5;
        return waysOut_[nPlace] > heights_[nPlace] + LeastDepth;
    }

    size_t GetPlace(int nRow, int nColumn) const { return static_cast<size_t>(nRow) * nColumns_ + nColumn; }
    bool IsLow(size_t nPlace) const
    {
        bool bLow = true;
        VisitNear(nPlace, WidestGum, [&](size_t i) { bLow &= heights_[i] < heights_[nPlace] + Uneven; });
        return bLow;
    }

    float GetHeight(const Point& p) const { return -static_cast<float>(toRoots_.Dot(p)); }
    /// Else the middle of the view isn't that of the arch.
    bool HasBothSides() const
    {
        // In squares, and as many of them.
        constexpr int LeastWidth = 46, LeastDepth = 38, LeastOfSide = 50;
        const int nSeen = nColumns_ - 2 * Margin;
        std::array<int, 3> thirds{};
        for (int j = nRows_ / 2; j < nRows_ - Margin; ++j) {
            for (int i = 0; i < nSeen; ++i)
                thirds[3 * i / nSeen] += IsSeen(static_cast<size_t>(j) * nColumns_ + Margin + i);
        }
        return nSeen > LeastWidth && nRows_ - 2 * Margin > LeastDepth &&
               std::min(thirds.front(), thirds.back()) > LeastOfSide;
    }

    const Vector toRoots_, u_, v_;
    float left_ = FLT_MAX, low_ = FLT_MAX;
    int nColumns_ = 0, nRows_ = 0;
    std::vector<float> heights_, waysOut_;
    bool bWholeArch_ = false;
};

/// What a square of the view shows.
struct Top {
    Rise rise = Rise::None;
    /// What lies deeper there belongs to something else.
    float fHeight = 0;
};

Top FindTop(const View& view, size_t nPlace)
{
    // In millimetres.
    constexpr float BesidePost = 6, LeastPost = 3, Crest = 2, Wall = 5;
    if (view.IsBeyondValley(nPlace))
        return {Rise::Beyond, Wall};
    if (view.IsOutside(nPlace))
        return {Rise::Outside, Wall};
    float fAround = FLT_MAX;
    for (int i = 0; i < View::Directions; ++i)
        fAround = std::min(fAround, view.GetDrop(nPlace, i, BesidePost));
    if (fAround > LeastPost)
        return {Rise::Post, fAround};
    return view.IsCrest(nPlace) ? Top{Rise::Ridge, Crest} : Top();
}

/// Nobody needs the bit of ridge behind the last tooth. Where a longer one is cut, its end goes first.
void DropBesideTeeth(const View& view, std::span<const size_t> teeth, std::vector<Top>& tops)
{
    constexpr int BehindTooth = 12;
    for (const size_t nTooth : teeth) {
        view.VisitNear(nTooth, BehindTooth, [&](size_t i) {
            if (tops[i].rise == Rise::Ridge)
                tops[i] = {};
        });
    }
}

/// A flap at the border may look like a post, and a fold of gum like a ridge.
void DropSmall(const View& view, std::vector<Top>& tops)
{
    // In square millimetres.
    constexpr size_t SmallestPost = 8, SmallestRidge = 80, SmallestOutside = 20;
    std::vector<uint8_t> isTaken(tops.size());
    std::vector<size_t> part;
    for (size_t nFirst = 0; nFirst < tops.size(); ++nFirst) {
        const Rise rise = tops[nFirst].rise;
        part.clear();
        const auto take = [&](size_t i) {
            if (tops[i].rise == rise && !isTaken[i]) {
                isTaken[i] = true;
                part.push_back(i);
            }
        };
        if (rise != Rise::None)
            take(nFirst);
        for (size_t k = 0; k < part.size(); ++k) {
            for (int i = 0; i < View::Directions; ++i)
                take(view.GetNeighbour(part[k], i));
        }
        const size_t nSmallest = rise == Rise::Post      ? SmallestPost
                                 : rise == Rise::Ridge   ? SmallestRidge
                                 : rise == Rise::Outside ? SmallestOutside
                                                         : 0;
        if (part.size() < nSmallest) {
            for (const size_t i : part)
                tops[i] = {};
        }
    }
}

} // namespace

std::vector<Rise> FindRises(const SurfaceSamples& samples, const Vector& toRoots,
                            std::span<const uint8_t> isKnown)
{
    const View view(samples, toRoots);
    std::vector<Top> tops(view.GetCount());
    Utils::ForBlocks(tops.size(), 256, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i) {
            if (view.IsSeen(i))
                tops[i] = FindTop(view, i);
        }
    });
    std::vector<size_t> teeth;
    for (size_t i = 0; i < isKnown.size(); ++i) {
        if (isKnown[i])
            teeth.push_back(view.Find(samples.places[i]));
    }
    std::ranges::sort(teeth);
    teeth.erase(std::ranges::unique(teeth).begin(), teeth.end());
    for (const size_t i : teeth) {
        if (!IsForeign(tops[i].rise))
            tops[i] = {};
    }
    // A saddle counts as a whole, however little of it is left behind the teeth.
    DropSmall(view, tops);
    view.VisitBehind([&](size_t i) { return tops[i].rise == Rise::Outside; },
                     [&](size_t i) {
                         tops[i] = {Rise::Outside, FLT_MAX};
                     });
    DropBesideTeeth(view, teeth, tops);
    // In millimetres. Between the middles of large triangles there are squares that show what lies below, but
    // no palate falls off as steeply as that. Beside a tooth, gum may.
    constexpr float Steepest = 2.5f, SteepestBeside = 7;
    constexpr int Beside = 2;
    const auto isCovered = [&](const Point& p) {
        const size_t nPlace = view.Find(p);
        bool bCovered = view.GetDepth(p, nPlace) > Steepest;
        view.VisitNear(nPlace, Beside, [&](size_t i) {
            bCovered |= view.GetDepth(p, i) > SteepestBeside && !std::ranges::binary_search(teeth, i);
        });
        return bCovered;
    };
    std::vector<Rise> rises(samples.places.size());
    std::ranges::transform(samples.places, rises.begin(), [&](const Point& p) {
        const size_t nPlace = view.Find(p);
        return view.GetDepth(p, nPlace) < tops[nPlace].fHeight ? tops[nPlace].rise
               : isCovered(p)                                  ? Rise::Covered
                                                               : Rise::None;
    });
    return rises;
}

} // namespace Kiru::Geometry
