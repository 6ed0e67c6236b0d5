#include "kiru/aligners/models/gumaround.h"

#include "kiru/aligners/models/stagerims.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/columngrid.h"
#include "kiru/surface/crowns.h"

#include <queue>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <functional>
#include <iterator>
#include <limits>
#include <optional>
#include <utility>

namespace Kiru::Aligners
{

using Geometry::GeometryObjectRef;
using Geometry::Vertex;
using Math::Point;
using Math::Vector;

namespace
{

constexpr float Nothing = -FLT_MAX;

/// The gum as it is seen from the other jaw, square by square.
class View
{
public:
    /// The teeth point upwards there. What lies below the floor goes anyway.
    View(const StagePart& gum, const Math::Matrix& toView, float fFloor);

    void AddTooth(const StagePart& tooth, const Math::Matrix& toView);
    bool HasTeeth() const { return !teeth_.empty(); }
    /// Finds what belongs to the teeth.
    void FindGum();
    /// For each square the height above which nothing of the gum stays.
    std::vector<float> FindRoof() const;
    bool CutsAnything(std::span<const float> roof) const;
    Geometry::MeshArrays MakeSolidAbove(std::span<const float> roof) const;

private:
    /// In millimetres.
    static constexpr float Square = 0.4f, HalfNeck = 1.6f;
    /// Corners stay as they are.
    static constexpr float Corner = 2 * Square;
    using Mask = std::vector<uint8_t>;

    struct Tooth {
        /// As seen from above.
        Point middle;
        float fTip;
        Mask squares;
    };

    size_t Find(int i, int j) const { return static_cast<size_t>(i) * grid_.nRows + j; }
    std::optional<size_t> Find(const Point& p) const
    {
        const auto i = static_cast<int>(std::lround((p.x - grid_.fLeft) / Square)),
                   j = static_cast<int>(std::lround((p.y - grid_.fFront) / Square));
        if (i < 0 || j < 0 || i >= grid_.nColumns || j >= grid_.nRows)
            return {};
        return Find(i, j);
    }
    Point GetMiddle(size_t n) const
    {
        return {grid_.GetX(static_cast<int>(n) / grid_.nRows), grid_.GetY(static_cast<int>(n) % grid_.nRows),
                0};
    }
    /// Calls visit with the number of each other square within reach, and the way there.
    template <typename Visitor>
    void VisitAround(size_t n, float fReach, const Visitor& visit) const
    {
        const int i = static_cast<int>(n) / grid_.nRows, j = static_cast<int>(n) % grid_.nRows,
                  nReach = static_cast<int>(fReach / Square);
        for (int x = std::max(0, i - nReach); x <= std::min(grid_.nColumns - 1, i + nReach); ++x) {
            for (int y = std::max(0, j - nReach); y <= std::min(grid_.nRows - 1, j + nReach); ++y) {
                const float fWay = Square * std::hypot(static_cast<float>(x - i), static_cast<float>(y - j));
                if (fWay > 0 && fWay <= fReach)
                    visit(Find(x, y), fWay);
            }
        }
    }
    /// The same for the eight around it.
    template <typename Visitor>
    void VisitNext(size_t n, const Visitor& visit) const
    {
        VisitAround(n, 1.5f * Square, visit);
    }

    const Tooth& FindNearestTooth(size_t n) const
    {
        const auto getAway = [p = GetMiddle(n)](const Tooth& tooth) { return tooth.middle.Distance(p); };
        return *std::ranges::min_element(teeth_, {}, getAway);
    }
    bool IsBehindFrontTeeth(size_t n) const
    {
        const Tooth& nearest = FindNearestTooth(n);
        const Vector way = GetMiddle(n) - nearest.middle;
        return GetMiddle(n).y < middle_.y && way.Dot(middle_ - nearest.middle) > 0;
    }
    Mask Grow(const Mask& mask, float fReach) const;
    /// Without what is narrower.
    Mask DropNarrow(const Mask& mask, float fHalfWidth) const;
    /// The squares that hang together.
    std::vector<std::vector<size_t>> FindParts(const Mask& mask) const;
    /// Between neighbours, along the arch, however far apart they stand.
    Mask FindCrest() const;
    /// The gum at the necks of the teeth. Cheek that touches one is higher.
    void AddNecks(Mask& starts) const;
    /// Those that nobody has cut out are as high as the others.
    void AddUncutTeeth(Mask& starts) const;
    /// Of what rises up to the end of the scan, the tooth that stands in it; nothing for a fold.
    std::vector<size_t> FindCrown(std::span<const size_t> part) const;
    /// Cheek and tongue lie beside a tooth, never before or behind it.
    void AddGumAlongArch();
    /// They have gum all around.
    void AddBumps();
    /// How high each square stands under this roof, with nothing narrow between it and the teeth.
    std::vector<float> FindHeld(std::span<const float> roof) const;
    void Smooth(std::vector<float>& roof, const Mask& isFixed) const;

    const StagePart& gum_;
    const Math::Matrix gumToView_;
    const float fFloor_;
    Math::BoundingBox box_;
    Geometry::ColumnGrid grid_;
    /// Of the gum and of the teeth.
    std::vector<float> heights_, tops_;
    std::vector<Tooth> teeth_;
    /// Of the arch.
    Point middle_;
    Mask onTeeth_, isGum_;
    /// The scan has ended there, and a wall begins.
    Mask atEnd_;
};

std::vector<Vertex> Place(const StagePart& part, const Math::Matrix& toView)
{
    std::vector<Vertex> vertices;
    for (const Point& p : PlaceVertices(*part.pMesh, Math::Product(toView, part.place)))
        vertices.emplace_back(p);
    return vertices;
}

View::View(const StagePart& gum, const Math::Matrix& toView, float fFloor)
    : gum_(gum), gumToView_(Math::Product(toView, gum.place)), fFloor_(fFloor)
{
    constexpr float Margin = 5;
    const std::vector<Vertex> vertices = Place(gum, toView);
    box_.Set(vertices.front().ptPosition);
    for (const Vertex& vertex : vertices)
        box_.Extend(vertex.ptPosition);
    const Vector size = box_.ptMax - box_.ptMin;
    grid_ = {box_.ptMin.x - Margin, box_.ptMin.y - Margin, Square,
             static_cast<int>((size.x + 2 * Margin) / Square) + 1,
             static_cast<int>((size.y + 2 * Margin) / Square) + 1};
    heights_.assign(static_cast<size_t>(grid_.nColumns) * grid_.nRows, Nothing);
    tops_ = heights_;
    onTeeth_.resize(heights_.size());
    atEnd_ = isGum_ = onTeeth_;
    std::vector<Geometry::Face> scanned, drawn;
    for (const Geometry::Face& face : gum.pMesh->vecFaces)
        (face.nFlags & Geometry::FaceInVertexNormals ? scanned : drawn).push_back(face);
    for (const auto* pFaces : {&scanned, &drawn}) {
        grid_.VisitCrossings(vertices, *pFaces, [&](int i, int j, float z, bool) {
            const size_t n = Find(i, j);
            if (z > heights_[n])
                atEnd_[n] = pFaces == &drawn && !scanned.empty();
            heights_[n] = std::max(heights_[n], z);
        });
    }
}

void View::AddTooth(const StagePart& tooth, const Math::Matrix& toView)
{
    std::vector<float> tops(heights_.size(), Nothing);
    grid_.VisitCrossings(Place(tooth, toView), tooth.pMesh->vecFaces, [&](int i, int j, float z, bool) {
        float& fTop = tops[Find(i, j)];
        fTop = std::max(fTop, z);
    });
    Tooth added{{}, std::ranges::max(tops), Mask(tops.size())};
    int nSquares = 0;
    for (size_t n = 0; n < tops.size(); ++n) {
        // Gum lies above a root.
        if (tops[n] <= heights_[n])
            continue;
        added.squares[n] = onTeeth_[n] = true;
        tops_[n] = std::max(tops_[n], tops[n]);
        added.middle += GetMiddle(n);
        ++nSquares;
    }
    if (nSquares == 0)
        return;
    added.middle *= 1 / static_cast<float>(nSquares);
    teeth_.push_back(std::move(added));
}

View::Mask View::Grow(const Mask& mask, float fReach) const
{
    Mask grown = mask;
    for (size_t n = 0; n < mask.size(); ++n) {
        bool bAtEnd = false;
        if (mask[n])
            VisitNext(n, [&](size_t m, float) { bAtEnd |= !mask[m]; });
        if (bAtEnd)
            VisitAround(n, fReach, [&](size_t m, float) { grown[m] = true; });
    }
    return grown;
}

View::Mask View::DropNarrow(const Mask& mask, float fHalfWidth) const
{
    Mask others(mask.size()), left(mask.size());
    std::ranges::transform(mask, others.begin(), std::logical_not<uint8_t>());
    std::ranges::transform(Grow(others, fHalfWidth), left.begin(), std::logical_not<uint8_t>());
    left = Grow(left, fHalfWidth + Corner);
    for (size_t n = 0; n < left.size(); ++n)
        left[n] = left[n] && mask[n];
    return left;
}

std::vector<std::vector<size_t>> View::FindParts(const Mask& mask) const
{
    std::vector<std::vector<size_t>> parts;
    Mask isLeft = mask;
    for (size_t nFirst = 0; nFirst < mask.size(); ++nFirst) {
        if (!isLeft[nFirst])
            continue;
        std::vector<size_t>& part = parts.emplace_back(1, nFirst);
        isLeft[nFirst] = false;
        for (size_t k = 0; k < part.size(); ++k) {
            VisitNext(part[k], [&](size_t n, float) {
                if (std::exchange(isLeft[n], false))
                    part.push_back(n);
            });
        }
    }
    return parts;
}

View::Mask View::FindCrest() const
{
    // In millimetres.
    constexpr float HalfWidth = 2.5f, RadiusOfArch = 22;
    Mask crest(heights_.size());
    std::vector<const Tooth*> joined, left;
    for (const Tooth& tooth : teeth_)
        left.push_back(&tooth);
    while (!left.empty()) {
        float fShortest = FLT_MAX;
        const Tooth* pFrom = nullptr;
        auto next = left.begin();
        for (const Tooth* pTooth : joined) {
            for (auto other = left.begin(); other != left.end(); ++other) {
                if (const float fWay = pTooth->middle.Distance((*other)->middle); fWay < fShortest) {
                    fShortest = fWay;
                    pFrom = pTooth;
                    next = other;
                }
            }
        }
        if (pFrom) {
            const Vector way = (*next)->middle - pFrom->middle;
            const Vector outwards = Math::GetUnit(pFrom->middle + way / 2 - middle_);
            for (float f = 0; f < fShortest; f += Square) {
                const Point p = pFrom->middle + way * (f / fShortest) +
                                outwards * (f * (fShortest - f) / (2 * RadiusOfArch));
                if (const std::optional<size_t> square = Find(p))
                    crest[*square] = true;
            }
        }
        joined.push_back(*next);
        left.erase(next);
    }
    return Grow(crest, HalfWidth);
}

void View::AddUncutTeeth(Mask& starts) const
{
    // In millimetres.
    constexpr float BelowTip = 3, AboveTip = 2.5f, HalfWidth = 1.5f;
    Mask high(heights_.size());
    for (size_t n = 0; n < high.size(); ++n) {
        if (heights_[n] == Nothing || onTeeth_[n] || starts[n])
            continue;
        const float fAbove = heights_[n] - FindNearestTooth(n).fTip;
        high[n] = fAbove > -BelowTip && fAbove < AboveTip;
    }
    high = DropNarrow(high, HalfWidth);
    for (std::vector<size_t>& part : FindParts(high)) {
        bool bAtEnd = false;
        for (const size_t n : part)
            VisitNext(n, [&](size_t m, float) { bAtEnd |= atEnd_[m]; });
        if (bAtEnd)
            part = FindCrown(part);
        for (const size_t n : part)
            starts[n] = true;
    }
}

std::vector<size_t> View::FindCrown(std::span<const size_t> part) const
{
    // In millimetres. Where a fold ends it is as sharp as a cusp.
    constexpr float AtEnd = 4.1f * Square;
    constexpr int LeastCusps = 45;
    Mask isLeft(heights_.size()), crown(heights_.size());
    for (const size_t n : part)
        isLeft[n] = true;
    const Mask atEnd = Grow(atEnd_, AtEnd);
    int nCusps = 0;
    for (const Geometry::Cusp& cusp : gum_.pMesh->GetRelief().cusps) {
        const Point place = cusp.place * gumToView_;
        const Vector outwards = (cusp.place + cusp.outwards) * gumToView_ - place;
        const std::optional<size_t> square = Find(place);
        if (cusp.bCertain && square && isLeft[*square] && !atEnd[*square] &&
            outwards.z > 0.5 * outwards.Length()) {
            crown[*square] = true;
            ++nCusps;
        }
    }
    if (nCusps < LeastCusps)
        return {};
    crown = Grow(crown, Geometry::AroundCusp);
    std::vector<size_t> found;
    std::ranges::copy_if(part, std::back_inserter(found), [&crown](size_t n) { return crown[n] != 0; });
    return found;
}

void View::AddNecks(Mask& starts) const
{
    // In millimetres.
    constexpr float BesideTooth = 1.6f, Uneven = 2.5f;
    for (const Tooth& tooth : teeth_) {
        const Mask around = Grow(tooth.squares, BesideTooth);
        std::vector<size_t> beside;
        for (size_t n = 0; n < around.size(); ++n) {
            if (around[n] && !onTeeth_[n] && heights_[n] != Nothing)
                beside.push_back(n);
        }
        if (beside.empty())
            continue;
        const auto middle = beside.begin() + static_cast<ptrdiff_t>(beside.size() / 2);
        std::ranges::nth_element(beside, middle, {}, [this](size_t n) { return heights_[n]; });
        const float fHighest = heights_[*middle] + Uneven;
        for (const size_t n : beside)
            starts[n] |= heights_[n] < fHighest;
    }
}

void View::FindGum()
{
    // In millimetres. To rise is as bad as to go so much farther.
    constexpr float Farthest = 6, Behind = 0.45f, Rising = 3;
    for (const Tooth& tooth : teeth_)
        middle_ += tooth.middle / static_cast<float>(teeth_.size());
    Mask starts = FindCrest();
    AddNecks(starts);
    AddUncutTeeth(starts);
    using Visit = std::pair<float, size_t>;
    std::priority_queue<Visit, std::vector<Visit>, std::greater<>> visits;
    std::vector<float> ways(heights_.size(), FLT_MAX);
    const auto reach = [&](size_t n, float fWay) {
        if (heights_[n] != Nothing && fWay < std::min(ways[n], Farthest))
            visits.emplace(ways[n] = fWay, n);
    };
    for (size_t n = 0; n < starts.size(); ++n) {
        if (starts[n])
            reach(n, 0);
    }
    while (!visits.empty()) {
        const auto [fWay, n] = visits.top();
        visits.pop();
        if (fWay > ways[n])
            continue;
        // There is room for a label.
        const float fStepLength = IsBehindFrontTeeth(n) ? Behind : 1;
        VisitNext(n, [&, fSoFar = fWay, fHeight = heights_[n]](size_t m, float fStep) {
            reach(m, fSoFar + fStepLength * fStep + Rising * std::max(0.0f, heights_[m] - fHeight));
        });
    }

    for (size_t n = 0; n < ways.size(); ++n)
        isGum_[n] = onTeeth_[n] || ways[n] < Farthest;
    AddGumAlongArch();
    isGum_ = DropNarrow(isGum_, HalfNeck);
    AddBumps();
    for (size_t n = 0; n < isGum_.size(); ++n)
        isGum_[n] |= onTeeth_[n];
}

void View::AddGumAlongArch()
{
    // In millimetres. A foil ends there.
    constexpr float BesideTooth = 2;
    constexpr float CosineOfSide = 0.7f;
    for (const Tooth& tooth : teeth_) {
        const Tooth* pNext = nullptr;
        for (const Tooth& other : teeth_) {
            if (&other != &tooth &&
                (!pNext || other.middle.Distance(tooth.middle) < pNext->middle.Distance(tooth.middle)))
                pNext = &other;
        }
        if (!pNext)
            return;
        const Vector along = Math::GetUnit(tooth.middle - pNext->middle);
        const Mask around = Grow(tooth.squares, BesideTooth);
        for (size_t n = 0; n < around.size(); ++n) {
            if (!around[n] || heights_[n] == Nothing || heights_[n] > tooth.fTip)
                continue;
            const Vector way = GetMiddle(n) - tooth.middle;
            isGum_[n] |= way.Dot(along) > CosineOfSide * way.Length();
        }
    }
}

void View::AddBumps()
{
    // In squares. A palate is larger.
    constexpr size_t Largest = 400;
    Mask others(isGum_.size());
    std::ranges::transform(isGum_, others.begin(), std::logical_not<uint8_t>());
    for (const std::vector<size_t>& part : FindParts(others)) {
        for (size_t k = 0; k < part.size() && part.size() < Largest; ++k)
            isGum_[part[k]] = true;
    }
}

void View::Smooth(std::vector<float>& roof, const Mask& isFixed) const
{
    constexpr int Passes = 12;
    for (int nPass = 0; nPass < Passes; ++nPass) {
        const std::vector<float> before = roof;
        for (size_t n = 0; n < roof.size(); ++n) {
            if (isGum_[n] || isFixed[n] || before[n] == Nothing)
                continue;
            float fSum = before[n];
            int nCount = 1;
            VisitNext(n, [&](size_t m, float) {
                if (!isGum_[m] && before[m] != Nothing) {
                    fSum += before[m];
                    ++nCount;
                }
            });
            roof[n] = fSum / static_cast<float>(nCount);
        }
    }
}

std::vector<float> View::FindHeld(std::span<const float> roof) const
{
    std::vector<float> lowest(roof.size()), ways(roof.size(), Nothing), held(roof.size(), Nothing);
    const auto getTop = [&](size_t n) {
        const bool bStands = onTeeth_[n] || (isGum_[n] && heights_[n] > fFloor_);
        return bStands ? FLT_MAX : std::min(heights_[n], roof[n]);
    };
    std::priority_queue<std::pair<float, size_t>> visits;
    const auto reach = [&](size_t n, float fHeight) {
        if (fHeight > ways[n])
            visits.emplace(ways[n] = fHeight, n);
    };
    for (size_t n = 0; n < roof.size(); ++n) {
        lowest[n] = getTop(n);
        VisitAround(n, HalfNeck, [&](size_t m, float) { lowest[n] = std::min(lowest[n], getTop(m)); });
        if (lowest[n] == FLT_MAX)
            reach(n, FLT_MAX);
    }
    while (!visits.empty()) {
        const auto [fHeight, n] = visits.top();
        visits.pop();
        if (fHeight < ways[n])
            continue;
        held[n] = std::max(held[n], fHeight);
        VisitAround(n, HalfNeck + Corner,
                    [&, fHere = fHeight](size_t m, float) { held[m] = std::max(held[m], fHere); });
        VisitNext(n, [&, fFrom = fHeight](size_t m, float) { reach(m, std::min(fFrom, lowest[m])); });
    }
    return held;
}

std::vector<float> View::FindRoof() const
{
    // In millimetres, but for the slope.
    constexpr float Slope = 1.5f, AboveGum = 0.2f, WithinTooth = 0.2f;
    const float fLow = box_.ptMin.z - 1, fHigh = box_.ptMax.z + 1;
    std::vector<float> roof(heights_.size(), Nothing);
    std::priority_queue<std::pair<float, size_t>> visits;
    const auto reach = [&](size_t n, float fHeight) {
        if (!isGum_[n] && fHeight > std::max(roof[n], fLow))
            visits.emplace(roof[n] = fHeight, n);
    };
    Mask atBorder(roof.size());
    for (size_t n = 0; n < roof.size(); ++n) {
        if (!isGum_[n] || heights_[n] == Nothing)
            continue;
        // Steep gum is higher beside the middle of its square.
        float fHighest = heights_[n];
        VisitNext(n, [&](size_t m, float fWay) {
            if (isGum_[m]) {
                fHighest = std::max(fHighest, heights_[m]);
                return;
            }
            reach(m, heights_[n] - Slope * fWay);
            atBorder[m] = atBorder[n] = true;
        });
        roof[n] = atBorder[n] ? fHighest + AboveGum : fHigh;
    }
    while (!visits.empty()) {
        const auto [fHeight, n] = visits.top();
        visits.pop();
        if (fHeight == roof[n])
            VisitNext(n, [&, fFrom = fHeight](size_t m, float fWay) { reach(m, fFrom - Slope * fWay); });
    }
    Smooth(roof, atBorder);
    const std::vector<float> held = FindHeld(roof);
    for (size_t n = 0; n < roof.size(); ++n) {
        // Cheek may lie on a tooth.
        if (onTeeth_[n])
            roof[n] = tops_[n] - WithinTooth;
        else if (heights_[n] > held[n] + AboveGum)
            roof[n] = std::min(roof[n], held[n]);
        roof[n] = std::max(roof[n], fLow);
    }
    return roof;
}

bool View::CutsAnything(std::span<const float> roof) const
{
    // In millimetres, and squares.
    constexpr float Least = 0.3f;
    constexpr int Enough = 12;
    int nCut = 0;
    for (size_t n = 0; n < roof.size(); ++n)
        nCut += heights_[n] > roof[n] + Least;
    return nCut > Enough;
}

Geometry::MeshArrays View::MakeSolidAbove(std::span<const float> roof) const
{
    const float fTop = box_.ptMax.z + 3;
    const auto nSquares = static_cast<uint32_t>(roof.size());
    Geometry::MeshArrays solid;
    for (const bool bTop : {false, true}) {
        for (int i = 0; i < grid_.nColumns; ++i) {
            for (int j = 0; j < grid_.nRows; ++j)
                solid.vertices.emplace_back(
                    Point(grid_.GetX(i), grid_.GetY(j), bTop ? fTop : roof[Find(i, j)]));
        }
    }
    const auto add = [&](size_t a, size_t b, size_t c, size_t d) {
        for (const auto& [p, q, r] : {std::array{a, b, c}, {a, c, d}})
            solid.faces.emplace_back().nVertices = {static_cast<uint32_t>(p), static_cast<uint32_t>(q),
                                                    static_cast<uint32_t>(r)};
    };
    const int nLastColumn = grid_.nColumns - 1, nLastRow = grid_.nRows - 1;
    for (int i = 0; i < nLastColumn; ++i) {
        for (int j = 0; j < nLastRow; ++j) {
            const size_t a = Find(i, j), b = Find(i + 1, j), c = Find(i + 1, j + 1), d = Find(i, j + 1);
            add(a, b, c, d);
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

/// The teeth point upwards there.
Math::Matrix GetWayToView(const Vector& toRoots)
{
    const Vector up = Math::GetUnit(-toRoots), right = Math::GetUnit(Vector(0, 1, 0).Cross(up)),
                 back = up.Cross(right);
    Math::Matrix matrix;
    matrix.m = {right.x, back.x, up.x, 0, right.y, back.y, up.y, 0, right.z, back.z, up.z, 0, 0, 0, 0, 1};
    return matrix;
}

} // namespace

GeometryObjectRef CutGumAround(const StageRecipe& recipe, const Vector& toRoots)
{
    // In millimetres. What is larger is no jaw.
    constexpr float Largest = 300;
    const StagePart& gum = recipe.gingiva[0];
    const Math::BoundingBox box = gum.pMesh->CalculateTransformedBoundBox(gum.place);
    if (gum.pMesh->vecFaces.empty() || !((box.ptMax - box.ptMin).Length() < Largest))
        return gum.pMesh;
    const Math::Matrix toView = GetWayToView(toRoots);
    View view(gum, toView, recipe.cut ? (recipe.cut->ptOrigin * toView).z : Nothing);
    for (const StagePart& tooth : recipe.teeth) {
        if (!tooth.bAttachment)
            view.AddTooth(tooth, toView);
    }
    if (!view.HasTeeth())
        return gum.pMesh;
    view.FindGum();
    const std::vector<float> roof = view.FindRoof();
    if (!view.CutsAnything(roof))
        return gum.pMesh;

    const Geometry::MeshArrays above = view.MakeSolidAbove(roof);
    const Math::Matrix toGum = Math::Inverse(Math::Product(toView, gum.place));
    std::vector<Point> places, placesAbove;
    std::vector<std::array<uint32_t, 3>> faces, facesAbove;
    std::ranges::transform(gum.pMesh->vecVertices, std::back_inserter(places), &Vertex::ptPosition);
    for (const Vertex& vertex : above.vertices)
        placesAbove.push_back(vertex.ptPosition * toGum);
    std::ranges::transform(gum.pMesh->vecFaces, std::back_inserter(faces), &Geometry::Face::nVertices);
    std::ranges::transform(above.faces, std::back_inserter(facesAbove), &Geometry::Face::nVertices);
    Mesh::BooleanResult result;
    if (!Mesh::ComputeBoolean({places, faces}, {placesAbove, facesAbove}, Mesh::Subtract,
                              std::numeric_limits<float>::epsilon(), result) ||
        result.faces.empty())
        return gum.pMesh;
    const auto pCut = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
    pCut->AssignName(gum.pMesh->parameters.name);
    for (const Point& p : result.points)
        pCut->vecVertices.emplace_back(p);
    for (size_t f = 0; f < result.faces.size(); ++f) {
        Geometry::Face& face = pCut->vecFaces.emplace_back();
        face.nVertices = result.faces[f];
        const uint32_t nParent = result.parentFaces[f];
        if (nParent < faces.size())
            face.nFlags = face.nSmooth = gum.pMesh->vecFaces[nParent].nFlags & Geometry::FaceInVertexNormals;
    }
    return pCut;
}

} // namespace Kiru::Aligners
