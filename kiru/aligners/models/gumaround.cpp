#include "kiru/aligners/models/gumaround.h"

#include "kiru/aligners/models/stagerims.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/columngrid.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/lastlook.h"
#include "kiru/text/text3d.h"

#include <queue>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <functional>
#include <iterator>
#include <limits>
#include <map>
#include <numbers>
#include <numeric>
#include <optional>
#include <tuple>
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
/// Of a tooth, in its quadrant.
constexpr int FirstMolar = 6, LastPlace = 8;

/// The gum as it is seen from the other jaw, square by square.
class View
{
public:
    /// The teeth point upwards there. What lies below the floor goes anyway.
    View(const StagePart& gum, const Math::Matrix& toView, float fFloor);

    void AddTooth(const StagePart& tooth, const Math::Matrix& toView);
    bool HasTeeth() const { return !teeth_.empty(); }
    /// Those that nobody has cut out, once all others are there. Returns what is certain of their crowns,
    /// numbered from here on.
    std::vector<Geometry::ScanPlace> AddUncutTeeth(size_t nFirst);
    /// All that is seen of them from above, also where they are worn, numbered from 1 on.
    std::vector<Geometry::ScanPlace> FindUncutTops() const;
    /// Where the user has put it, it needs ground.
    void AddLabel(const Geometry::Text3D& label, const Math::Matrix& toView);
    /// A fresh one may reach down to the floor, and leave a hole in the model. In the view it is filled, and
    /// what does so in the gum is returned.
    std::vector<Geometry::MeshArrays> FillSockets();
    /// For each square two heights above which nothing of the gum stays: the sides of the cut are steep, and
    /// meet what lies between them in an edge.
    struct Roof {
        std::vector<float> sides, tops;
        float Get(size_t n) const { return std::min(sides[n], tops[n]); }
    };
    Roof FindRoof() const;
    bool CutsAnything(const Roof& roof) const;
    /// The numbers of those that were cut out, beside which something stays that is higher than they are.
    std::vector<uint32_t> FindTeethBelowGum(const Roof& roof) const;
    Geometry::MeshArrays MakeSolidAbove(const Roof& roof) const;

private:
    /// In millimetres.
    static constexpr float Square = 0.4f, HalfRidge = 2.5f;
    /// Molars rise one above the other by nature, but not by more, and neither does one cusp above the next.
    static constexpr float Higher = 1.5f;
    using Mask = std::vector<uint8_t>;

    struct Tooth {
        /// As seen from above.
        Point middle{};
        float fTip = 0;
        uint32_t nFdiNumber = 0;
        /// As if it were round.
        float fHalfLength = 0;
        /// Something that is no cusp was cut out with it, such as a thin piece of cheek.
        bool bHasSpike = false;
    };

    void Add(const Tooth& tooth);
    /// Where a tooth ends that has these heights, in any order.
    static float FindTip(std::vector<float> heights);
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
        grid_.VisitAround(n, fReach, [&](size_t m, float fWay) {
            if (m != n)
                visit(m, fWay);
        });
    }
    /// The same for the eight around it.
    template <typename Visitor>
    void VisitNext(size_t n, const Visitor& visit) const
    {
        VisitAround(n, 1.5f * Square, visit);
    }

    /// A thin skin of it above the floor breaks off.
    bool HasGum(size_t n) const
    {
        constexpr float Thinnest = 1.5f;
        return heights_[n] > fFloor_ + Thinnest;
    }
    size_t FindNearest(const std::vector<Tooth>& teeth, size_t n) const
    {
        const auto getAway = [p = GetMiddle(n)](const Tooth& tooth) { return tooth.middle.Distance(p); };
        return static_cast<size_t>(std::ranges::min_element(teeth, {}, getAway) - teeth.begin());
    }
    const Tooth& FindNearestTooth(size_t n) const { return teeth_[FindNearest(teeth_, n)]; }
    bool IsBehindFrontTeeth(size_t n) const
    {
        const Tooth& nearest = FindNearestTooth(n);
        const Vector way = GetMiddle(n) - nearest.middle;
        return GetMiddle(n).y < middle_.y && way.Dot(middle_ - nearest.middle) > 0;
    }
    Mask Grow(const Mask& mask, float fReach) const;
    /// Upright, and a square wider than the part.
    Geometry::MeshArrays MakePlug(std::span<const size_t> part, float fBottom, float fTop) const;
    /// The squares that hang together.
    std::vector<std::vector<size_t>> FindParts(const Mask& mask) const;
    /// The way from one side of the arch to the other leads through the front, however near the last molars
    /// are to each other.
    bool CanBeNeighbours(const Tooth& a, const Tooth& b) const;
    /// Along an arc.
    std::vector<size_t> GetWay(const Tooth& from, const Tooth& to, float fRadius) const;
    /// Where many teeth are missing, the arc that runs highest.
    std::vector<size_t> FindWayOnRidge(const Tooth& from, const Tooth& to) const;
    /// Between neighbours, along the arch, however far apart they stand, and where a socket was filled.
    Mask FindCrest(float fHalfWidth) const;
    /// A base draws the gum out to its back, as straight as no gum is.
    void AddStraightGum();
    /// Whether a tooth that nobody has cut out may stand there: not beside one whose neighbours were cut out
    /// as well.
    bool HasPlaceForTooth(size_t n) const;
    /// A last molar may lie half in the gum there, where the scan ends: nothing tells them apart. So all
    /// stays that a molar may take up. Some gum more does no harm to a foil, but half a tooth does. The uncut
    /// teeth are those that are certain.
    bool IsBehindLastTooth(size_t n, std::span<const Tooth> uncut) const;
    /// The edge of plaster passes for them.
    std::vector<Geometry::Cusp> DropPlasterEdge(std::span<const Geometry::Cusp> cusps,
                                                const Math::Matrix& toView) const;
    /// Beside the teeth that were cut out, as the last look finds them in the whole scan: for each square how
    /// much of them is there.
    std::vector<float> FindCrownsInScan() const;
    /// The same in the gum. It has sharp rims where teeth were, so that pads and cheek beside them pass for
    /// crowns as well.
    std::vector<Geometry::ScanPlace> FindCrowns() const;
    /// The shortest ways to each square. getLength is told from where to where a step leads, and how long it
    /// is, and returns as how much it counts.
    template <typename Length>
    std::vector<float> Measure(const Mask& from, const Length& getLength) const;
    /// Without the steps of the squares.
    std::vector<float> Smooth(std::span<const float> ways) const;
    /// How far each square lies within the line around the rows along which a technician trims a model.
    std::vector<float> FindDepths(const Mask& rows) const;
    /// Close to a tooth all gum stays.
    Mask FindGumAtTeeth() const;
    /// What stays, without what hangs on the rest by a thread.
    Mask FindOutline(const Mask& rows, std::span<const float> depths, const Mask& atTeeth) const;
    /// How high the gum may be: on its way from the margins of the teeth it hardly rises, and not above them.
    /// Nothing for what doesn't stay.
    std::vector<float> FindLimits(const Mask& crest, const Mask& outline) const;
    /// Takes off what would stand out of the gum thinner than a millimetre, but for what is kept: a foil
    /// tears there. Where a fold crosses the outline, only its edge is left.
    void LowerFins(Roof& roof, const Mask& kept) const;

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
    /// Where a tooth is seen, and where it goes through the gum.
    Mask onTeeth_, rooted_;
    Mask onLabel_;
    /// That was filled.
    Mask onSocket_;
    /// On a tooth that nobody has cut out: its crown, and all that it may take up.
    Mask onUncut_, uncut_;
    std::vector<float> uncutTips_;
    /// The scan has ended there, and a wall begins.
    Mask atEnd_;
    /// Beside the walls that plaster had before it got this base.
    Mask atPlasterEdge_;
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
    tops_ = uncutTips_ = heights_;
    onTeeth_.resize(heights_.size());
    atPlasterEdge_ = atEnd_ = onUncut_ = uncut_ = onSocket_ = onLabel_ = rooted_ = onTeeth_;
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
    AddStraightGum();
    if (const auto base = Geometry::FindWork<Geometry::BaseWork>(*gum.pMesh)) {
        for (const Point& p : base->plasterEdge) {
            if (const std::optional<size_t> square = Find(p * gumToView_))
                atPlasterEdge_[*square] = true;
        }
        atPlasterEdge_ = Grow(atPlasterEdge_, Geometry::BesideWall);
    }
}

void View::AddStraightGum()
{
    // In squares, and millimetres.
    constexpr int Step = 3, Shortest = 3, Corner = 2;
    constexpr float LeastAboveFloor = 1.5f, Straight = 0.15f;
    for (int i = 0; i < grid_.nColumns; ++i) {
        int jBack = grid_.nRows - 1;
        while (jBack > 0 && heights_[Find(i, jBack)] == Nothing)
            --jBack;
        const int jLast = jBack - Corner;
        if (jLast < 2 * Step || heights_[Find(i, jLast)] < fFloor_ + LeastAboveFloor)
            continue;
        const auto isStraight = [&](int j) {
            const float fBend =
                heights_[Find(i, j)] - 2 * heights_[Find(i, j + Step)] + heights_[Find(i, j + 2 * Step)];
            return std::abs(fBend) < Straight;
        };
        int j = jLast - 2 * Step;
        while (j >= 0 && isStraight(j))
            --j;
        if (jLast - 2 * Step - j < Shortest)
            continue;
        for (j += Step; j <= jBack; ++j)
            atEnd_[Find(i, j)] = true;
    }
}

void View::AddTooth(const StagePart& tooth, const Math::Matrix& toView)
{
    std::vector<float> tops(heights_.size(), Nothing), bottoms(heights_.size(), FLT_MAX);
    grid_.VisitCrossings(Place(tooth, toView), tooth.pMesh->vecFaces, [&](int i, int j, float z, bool) {
        const size_t n = Find(i, j);
        tops[n] = std::max(tops[n], z);
        bottoms[n] = std::min(bottoms[n], z);
    });
    Tooth added{.nFdiNumber = tooth.nFdiNumber};
    std::vector<float> heights;
    int nSquares = 0;
    for (size_t n = 0; n < tops.size(); ++n) {
        if (tops[n] != Nothing)
            heights.push_back(tops[n]);
        // Gum lies above a root.
        if (tops[n] <= heights_[n])
            continue;
        onTeeth_[n] = true;
        rooted_[n] |= bottoms[n] < heights_[n];
        tops_[n] = std::max(tops_[n], tops[n]);
        added.middle += GetMiddle(n);
        ++nSquares;
    }
    if (nSquares == 0)
        return;
    added.middle *= 1 / static_cast<float>(nSquares);
    added.fHalfLength = Square * std::sqrt(static_cast<float>(nSquares) / std::numbers::pi_v<float>);
    added.fTip = FindTip(heights);
    added.bHasSpike = std::ranges::max(heights) > added.fTip;
    Add(added);
}

float View::FindTip(std::vector<float> heights)
{
    // In square millimetres.
    constexpr float Cusps = 2;
    std::ranges::sort(heights, std::greater());
    const size_t nInCusps = std::min(static_cast<size_t>(Cusps / (Square * Square)), heights.size() - 1);
    return *std::ranges::lower_bound(heights, heights[nInCusps] + Higher, std::greater());
}

void View::Add(const Tooth& tooth)
{
    teeth_.push_back(tooth);
    middle_ += (tooth.middle - middle_) / static_cast<float>(teeth_.size());
}

void View::AddLabel(const Geometry::Text3D& label, const Math::Matrix& toView)
{
    // As it will lie on the stage model.
    const GeometryObjectRef pLetters = label.CreateSolidFor(Geometry::GeometryObject(nullptr), {});
    for (size_t v = 0; pLetters && v < pLetters->vecVertices.size(); ++v) {
        if (const std::optional<size_t> square = Find(pLetters->vecVertices[v].ptPosition * toView))
            onLabel_[*square] = true;
    }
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

bool View::CanBeNeighbours(const Tooth& a, const Tooth& b) const
{
    const auto isFirstOfSide = [this](const Tooth& tooth) {
        return std::ranges::none_of(teeth_, [&tooth](const Tooth& other) {
            return other.nFdiNumber / 10 == tooth.nFdiNumber / 10 && other.nFdiNumber < tooth.nFdiNumber;
        });
    };
    return a.nFdiNumber / 10 == b.nFdiNumber / 10 || (isFirstOfSide(a) && isFirstOfSide(b));
}

std::vector<size_t> View::GetWay(const Tooth& from, const Tooth& to, float fRadius) const
{
    std::vector<size_t> squares;
    const Vector way = to.middle - from.middle;
    const Vector outwards = Math::GetUnit(from.middle + way / 2 - middle_);
    const float fLength = from.middle.Distance(to.middle);
    for (float f = 0; f < fLength; f += Square) {
        const Point p = from.middle + way * (f / fLength) + outwards * (f * (fLength - f) / (2 * fRadius));
        if (const std::optional<size_t> square = Find(p))
            squares.push_back(*square);
    }
    return squares;
}

std::vector<size_t> View::FindWayOnRidge(const Tooth& from, const Tooth& to) const
{
    // In millimetres. Over a short way it makes no difference.
    constexpr float RadiusOfArch = 22, Short = 25, Others[] = {18, 30, 45, 90, 1000};
    std::vector<size_t> best = GetWay(from, to, RadiusOfArch);
    if (from.middle.Distance(to.middle) < Short)
        return best;
    const auto getHeight = [this](const std::vector<size_t>& way) {
        float fSum = 0;
        for (const size_t n : way)
            fSum += std::max(heights_[n], box_.ptMin.z);
        return fSum / static_cast<float>(std::max<size_t>(way.size(), 1));
    };
    for (const float fRadius : Others) {
        if (std::vector<size_t> way = GetWay(from, to, fRadius); getHeight(way) > getHeight(best))
            best = std::move(way);
    }
    return best;
}

View::Mask View::FindCrest(float fHalfWidth) const
{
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
                if (const float fWay = pTooth->middle.Distance((*other)->middle);
                    fWay < fShortest && CanBeNeighbours(*pTooth, **other)) {
                    fShortest = fWay;
                    pFrom = pTooth;
                    next = other;
                }
            }
        }
        if (pFrom) {
            for (const size_t n : FindWayOnRidge(*pFrom, **next))
                crest[n] = true;
        }
        joined.push_back(*next);
        left.erase(next);
    }
    crest = Grow(crest, fHalfWidth);
    std::ranges::transform(crest, onSocket_, crest.begin(), std::bit_or());
    return crest;
}

std::vector<Geometry::Cusp> View::DropPlasterEdge(std::span<const Geometry::Cusp> cusps,
                                                  const Math::Matrix& toView) const
{
    std::vector<Geometry::Cusp> kept;
    std::ranges::copy_if(cusps, std::back_inserter(kept), [&](const Geometry::Cusp& cusp) {
        const std::optional<size_t> square = Find(cusp.place * toView);
        return !square || !atPlasterEdge_[*square];
    });
    return kept;
}

std::vector<float> View::FindCrownsInScan() const
{
    // In millimetres. The gum line is known no better, and the edge between gum and a wall is as sharp as a
    // crown.
    constexpr float AtTooth = 1.2f, AtEnd = 2;
    Geometry::MeshArrays scan;
    for (size_t n = 0; n < heights_.size(); ++n) {
        Point p = GetMiddle(n);
        p.z = std::max({heights_[n], tops_[n], box_.ptMin.z});
        scan.vertices.emplace_back(p);
    }
    const Mask atEnd = Grow(atEnd_, AtEnd);
    const auto isScanned = [&](size_t n) { return onTeeth_[n] || (HasGum(n) && !atEnd[n]); };
    for (int i = 0; i + 1 < grid_.nColumns; ++i) {
        for (int j = 0; j + 1 < grid_.nRows; ++j) {
            const std::array corners{Find(i, j), Find(i, j + 1), Find(i + 1, j + 1), Find(i + 1, j)};
            if (!std::ranges::all_of(corners, isScanned))
                continue;
            for (const size_t k : {1, 2})
                scan.faces.emplace_back().nVertices = {static_cast<uint32_t>(corners[0]),
                                                       static_cast<uint32_t>(corners[k]),
                                                       static_cast<uint32_t>(corners[k + 1])};
        }
    }
    const Mask atTeeth = Grow(onTeeth_, AtTooth);
    std::vector<float> crowns(heights_.size());
    Geometry::Relief relief = Geometry::FindRelief(scan.vertices, scan.faces);
    relief.cusps = DropPlasterEdge(relief.cusps, {});
    for (const Geometry::ScanPlace& crown : RecordScan(relief, {0, 0, -1}).crowns) {
        if (const std::optional<size_t> square = Find(crown.place); square && !atTeeth[*square])
            crowns[*square] += crown.fArea;
    }
    return crowns;
}

std::vector<Geometry::ScanPlace> View::FindCrowns() const
{
    // In millimetres.
    constexpr float ToTip = 1;
    const Math::Matrix toGum = Math::Inverse(gumToView_);
    const auto turn = [&toGum](const Vector& v) { return v * toGum - Point() * toGum; };
    const Geometry::Relief& relief = gum_.pMesh->GetRelief();
    Geometry::Relief whole;
    whole.samples = relief.samples;
    whole.bends = relief.bends;
    whole.box = relief.box;
    whole.cusps = DropPlasterEdge(relief.cusps, gumToView_);
    // The teeth that were cut out tell where the others bite.
    for (size_t n = 0; n < heights_.size(); ++n) {
        if (!onTeeth_[n] || tops_[n] < FindNearestTooth(n).fTip - ToTip)
            continue;
        Point tip = GetMiddle(n);
        tip.z = tops_[n];
        whole.cusps.push_back({tip * toGum, true, turn({0, 0, Square * Square})});
    }
    std::vector<Geometry::ScanPlace> crowns = RecordScan(whole, turn({0, 0, -1})).crowns;
    std::erase_if(crowns, [this](const Geometry::ScanPlace& crown) {
        const std::optional<size_t> square = Find(crown.place * gumToView_);
        return !square || onTeeth_[*square] || atEnd_[*square] || !HasPlaceForTooth(*square);
    });
    return crowns;
}

bool View::HasPlaceForTooth(size_t n) const
{
    const Tooth& tooth = FindNearestTooth(n);
    const uint32_t nNumber = tooth.nFdiNumber;
    const Tooth *pBefore = nullptr, *pBehind = nullptr;
    for (const Tooth& other : teeth_) {
        if (other.nFdiNumber / 10 != nNumber / 10)
            continue;
        if (other.nFdiNumber < nNumber && (!pBefore || other.nFdiNumber > pBefore->nFdiNumber))
            pBefore = &other;
        if (other.nFdiNumber > nNumber && (!pBehind || other.nFdiNumber < pBehind->nFdiNumber))
            pBehind = &other;
    }
    if (!pBefore && !pBehind)
        return true;
    const Vector alongRow =
        Math::GetUnit((pBehind ? pBehind : &tooth)->middle - (pBefore ? pBefore : &tooth)->middle);
    const float fBehind = (GetMiddle(n) - tooth.middle).Dot(alongRow);
    if (fBehind < 0)
        return !pBefore || pBefore->nFdiNumber + 1 < nNumber;
    if (pBehind)
        return pBehind->nFdiNumber > nNumber + 1;
    // Smaller teeth may be crowded, and stand beside each other.
    return nNumber % 10 < FirstMolar || (nNumber % 10 != LastPlace && fBehind > tooth.fHalfLength);
}

bool View::IsBehindLastTooth(size_t n, std::span<const Tooth> uncut) const
{
    // In millimetres. The rows part to the back.
    constexpr float Inwards = 4, Outwards = 8, Farthest = 16, ToEndOfMolar = 12, FirstMolarLength = 11;
    const Tooth& last = FindNearestTooth(n);
    const auto isFartherBack = [&](const Tooth& tooth) {
        return (tooth.middle.x > middle_.x) == (last.middle.x > middle_.x) && tooth.middle.y > last.middle.y;
    };
    // The first molar may be lost, and the second one stand behind its gap.
    const bool bMayHaveGap = last.nFdiNumber % 10 < FirstMolar && std::ranges::none_of(uncut, isFartherBack);
    const float fFarthest = bMayHaveGap ? Farthest + FirstMolarLength : Farthest;
    const Vector way = GetMiddle(n) - last.middle;
    const float fOutwards = last.middle.x > middle_.x ? way.x : -way.x;
    // A worn or short one shows no crown, but the next place in the row says that it is there.
    const bool bInRow = last.nFdiNumber % 10 < LastPlace - 1 && way.y < ToEndOfMolar;
    return !atEnd_[n] && HasGum(n) && last.nFdiNumber % 10 != LastPlace && way.y > std::abs(way.x) &&
           way.y < fFarthest && fOutwards > -Inwards && fOutwards < std::max(Outwards, way.y / 2) &&
           (bInRow || heights_[n] < last.fTip) && std::ranges::none_of(teeth_, isFartherBack);
}

std::vector<Geometry::ScanPlace> View::AddUncutTeeth(size_t nFirst)
{
    // In millimetres. At the end of a scan, a crown isn't found up to its margin, and its side is hardly seen
    // from above. Farther from the tip, what is taken for one may be gum, and what begins much lower than the
    // teeth beside it a fold of the palate.
    constexpr float Around = 0.8f, ToMargin = 3, ToSide = 2.5f, FromTip = 5, Lowest = 7;
    // In square millimetres. Even of a last molar that is half in the gum, the scan shows more.
    constexpr float Smallest = 25;
    std::vector<Geometry::ScanPlace> crowns = FindCrowns();
    Mask onCrowns(heights_.size());
    for (const Geometry::ScanPlace& crown : crowns)
        onCrowns[*Find(crown.place * gumToView_)] = true;
    const std::vector<float> inScan = FindCrownsInScan();
    Mask isSeen(heights_.size());
    std::ranges::transform(inScan, isSeen.begin(), [](float fArea) { return fArea > 0; });
    isSeen = Grow(isSeen, ToSide);
    std::vector<uint16_t> numbers(heights_.size());
    std::vector<Tooth> added;
    for (const std::vector<size_t>& part : FindParts(Grow(onCrowns, Around))) {
        float fInScan = 0;
        for (const size_t n : part)
            fInScan += inScan[n];
        if (fInScan < Smallest)
            continue;
        // Behind those of its side. Gum beside it rises no higher than theirs.
        const Tooth& nearest = FindNearestTooth(part.front());
        Tooth tooth{{}, nearest.fTip, nearest.nFdiNumber / 10 * 10 + 9};
        float fTip = Nothing;
        for (const size_t n : part) {
            tooth.middle += GetMiddle(n) / static_cast<float>(part.size());
            fTip = std::max(fTip, heights_[n]);
        }
        for (const size_t n : part) {
            numbers[n] = static_cast<uint16_t>(nFirst + added.size());
            onUncut_[n] = isSeen[n];
            VisitAround(n, ToMargin, [&](size_t m, float) {
                uncut_[m] = true;
                uncutTips_[m] = std::max(uncutTips_[m], fTip);
            });
        }
        added.push_back(tooth);
    }
    for (size_t n = 0; n < heights_.size(); ++n) {
        if (IsBehindLastTooth(n, added)) {
            uncut_[n] = true;
            uncutTips_[n] = std::max(uncutTips_[n], heights_[n]);
        }
    }
    for (const Tooth& tooth : added)
        Add(tooth);
    std::erase_if(crowns, [&](Geometry::ScanPlace& crown) {
        const Point p = crown.place * gumToView_;
        const size_t n = *Find(p);
        crown.nTooth = numbers[n];
        return crown.nTooth == 0 || uncutTips_[n] < FindNearestTooth(n).fTip - Lowest ||
               p.z < uncutTips_[n] - FromTip;
    });
    return crowns;
}

std::vector<Geometry::ScanPlace> View::FindUncutTops() const
{
    // In millimetres, and square ones. Beside the next tooth, they aren't told from that.
    constexpr float Around = 0.8f, Smallest = 25, ToNextTooth = 1.6f, Steep = 2;
    const std::vector<float> inScan = FindCrownsInScan();
    Mask onCrowns(heights_.size());
    for (size_t n = 0; n < heights_.size(); ++n)
        onCrowns[n] = inScan[n] > 0 && !atEnd_[n] && HasPlaceForTooth(n);
    std::vector<Geometry::ScanPlace> places;
    uint16_t nTooth = 0;
    for (const std::vector<size_t>& part : FindParts(Grow(onCrowns, Around))) {
        float fArea = 0;
        for (const size_t n : part)
            fArea += inScan[n];
        if (fArea < Smallest)
            continue;
        ++nTooth;
        Mask isCrown(heights_.size());
        for (const size_t n : part) {
            if (!onCrowns[n])
                continue;
            isCrown[n] = true;
            VisitAround(n, ToNextTooth, [&](size_t m, float) {
                isCrown[m] |= !onTeeth_[m] && heights_[m] > heights_[n] - Steep;
            });
        }
        for (size_t n = 0; n < isCrown.size(); ++n) {
            if (!isCrown[n])
                continue;
            Geometry::ScanPlace& place = places.emplace_back(GetMiddle(n), inScan[n], nTooth);
            place.place.z = heights_[n];
        }
    }
    return places;
}

std::vector<float> View::Smooth(std::span<const float> ways) const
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

template <typename Length>
std::vector<float> View::Measure(const Mask& from, const Length& getLength) const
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
        if (fWay > ways[n])
            continue;
        VisitAround(n, Neighbours, [&, nFrom = n, fSoFar = fWay](size_t m, float fStep) {
            reach(m, fSoFar + getLength(nFrom, m, fStep));
        });
    }
    return ways;
}

std::vector<float> View::FindDepths(const Mask& rows) const
{
    // In millimetres. The line passes over bays that are narrower, and there is room for a label.
    constexpr float Farthest = 4, HalfBay = 5, FarthestBehind = 10, AroundLabel = 2;
    // The floor of the mouth and the fold before the cheek lie level at the foot of the gum.
    constexpr float Foot = 3, Level = 1, FarthestOnFoot = 1.3f;
    const auto getWay = [](size_t, size_t, float fWay) { return fWay; };
    const std::vector<float> ways = Measure(rows, [&](size_t from, size_t to, float fWay) {
        if (IsBehindFrontTeeth(from))
            return fWay * Farthest / FarthestBehind;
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
    std::vector<float> depths = Measure(isBeyond, getWay);
    for (float& fDepth : depths)
        fDepth -= HalfBay;
    return Smooth(depths);
}

View::Mask View::FindGumAtTeeth() const
{
    // In millimetres. Beyond a groove, cheek or tongue may lie against a tooth. It holds thin gum as well.
    constexpr float Reach = 2;
    const std::vector<float> ways = Measure(onTeeth_, [this](size_t from, size_t to, float fWay) {
        if (heights_[to] <= fFloor_)
            return FLT_MAX;
        return onTeeth_[from] ? fWay : std::hypot(fWay, std::max(0.0f, heights_[to] - heights_[from]));
    });
    Mask atTeeth(ways.size());
    for (size_t n = 0; n < ways.size(); ++n)
        atTeeth[n] = ways[n] < Reach;
    return atTeeth;
}

View::Mask View::FindOutline(const Mask& rows, std::span<const float> depths, const Mask& atTeeth) const
{
    // In millimetres. The squares would take something off each corner.
    constexpr float HalfNeck = 2.4f, Corner = Square;
    Mask isOutside(depths.size());
    for (size_t n = 0; n < depths.size(); ++n)
        isOutside[n] = !onTeeth_[n] && (!HasGum(n) || depths[n] <= 0);
    Mask inside = Grow(isOutside, HalfNeck);
    std::ranges::transform(inside, inside.begin(), std::logical_not());
    for (const std::vector<size_t>& part : FindParts(inside)) {
        const bool bHolds = std::ranges::any_of(part, [&](size_t n) { return rows[n] || onLabel_[n]; });
        for (const size_t n : part)
            inside[n] = bHolds;
    }
    inside = Grow(inside, HalfNeck + Corner);
    for (size_t n = 0; n < depths.size(); ++n)
        inside[n] = onTeeth_[n] || atTeeth[n] || (inside[n] && !isOutside[n]);
    // Steep gum ends in a skin as well, but in a narrow one.
    constexpr float HalfSkin = 0.8f;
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

std::vector<float> View::FindLimits(const Mask& crest, const Mask& outline) const
{
    // In millimetres. The margin itself is round.
    constexpr float Rise = 0.5f, Fall = 1, AtMargin = 1.1f, Uneven = 0.5f;
    std::vector<float> limits(crest.size(), Nothing);
    const auto reach = [&](size_t n, float fHeight) {
        if (outline[n] && !rooted_[n])
            limits[n] = std::max(limits[n], fHeight);
    };
    for (size_t n = 0; n < crest.size(); ++n) {
        if (rooted_[n])
            VisitNext(n, [&](size_t m, float) { reach(m, heights_[n] + AtMargin); });
        else if ((crest[n] && !onTeeth_[n]) || onLabel_[n])
            reach(n, heights_[n] + Uneven);
        else if (uncut_[n])
            reach(n, std::min(heights_[n], uncutTips_[n]) + Uneven);
    }
    Mask from(crest.size());
    std::ranges::transform(limits, from.begin(), [](float fLimit) { return fLimit != Nothing; });
    const std::vector<float> ways = Measure(
        from, [&](size_t, size_t to, float fWay) { return outline[to] && !rooted_[to] ? fWay : FLT_MAX; });
    std::vector<size_t> order;
    for (size_t n = 0; n < ways.size(); ++n) {
        if (ways[n] != FLT_MAX)
            order.push_back(n);
    }
    std::ranges::sort(order, {}, [&ways](size_t n) { return ways[n]; });
    for (const size_t n : order) {
        const float fHeight = std::min(limits[n], heights_[n] + Uneven);
        // From a high tooth to a low one it sinks, but for what may be a tooth itself.
        const float fTip = FindNearestTooth(n).fTip, fFall = HasPlaceForTooth(n) ? 0 : Fall;
        VisitNext(n, [&](size_t m, float fStep) {
            if (ways[m] > ways[n])
                reach(m, std::clamp(fTip, fHeight - fFall * fStep, fHeight + Rise * fStep));
        });
    }
    return limits;
}

std::vector<Geometry::MeshArrays> View::FillSockets()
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
    for (const std::vector<size_t>& part : FindParts(isLow)) {
        // The first is all that lies around the jaw.
        if (part.front() != 0 && isWithin(part, Largest) &&
            !std::ranges::all_of(part, [this](size_t n) { return HasGum(n); }))
            fill(part);
    }
    for (const std::vector<size_t>& part : FindParts(onSocket_)) {
        float fBottom = fFloor_;
        for (const size_t n : part)
            fBottom = std::min(fBottom, std::exchange(heights_[n], fTop));
        plugs.push_back(MakePlug(part, std::max(fBottom, box_.ptMin.z) - BelowSocket, fTop));
    }
    return plugs;
}

Geometry::MeshArrays View::MakePlug(std::span<const size_t> part, float fBottom, float fTop) const
{
    // In each column from its first square to its last, so that no two places of it touch by an edge only.
    std::map<int, std::pair<int, int>> columns;
    for (const size_t n : part) {
        const int i = static_cast<int>(n) / grid_.nRows, j = static_cast<int>(n) % grid_.nRows;
        for (const int k : {i - 1, i}) {
            auto& [jFirst, jEnd] = columns.try_emplace(k, j - 1, j + 1).first->second;
            jFirst = std::min(jFirst, j - 1);
            jEnd = std::max(jEnd, j + 1);
        }
    }
    const auto isFilled = [&columns](int i, int j) {
        const auto column = columns.find(i);
        return column != columns.end() && j >= column->second.first && j < column->second.second;
    };
    Geometry::MeshArrays plug;
    std::map<std::pair<int, int>, uint32_t> numbers;
    const auto getBottom = [&](int i, int j) {
        const auto [corner, bNew] = numbers.try_emplace({i, j}, static_cast<uint32_t>(plug.vertices.size()));
        if (bNew) {
            for (const float z : {fBottom, fTop})
                plug.vertices.emplace_back(Point(grid_.GetX(i), grid_.GetY(j), z));
        }
        return corner->second;
    };
    const auto add = [&plug](uint32_t a, uint32_t b, uint32_t c, uint32_t d) {
        plug.faces.emplace_back().nVertices = {a, b, c};
        plug.faces.emplace_back().nVertices = {a, c, d};
    };
    for (const auto& [i, rows] : columns) {
        for (int j = rows.first; j < rows.second; ++j) {
            const std::array corners{getBottom(i, j), getBottom(i + 1, j), getBottom(i + 1, j + 1),
                                     getBottom(i, j + 1)};
            const auto& [a, b, c, d] = corners;
            add(a, b, c, d);
            add(a + 1, d + 1, c + 1, b + 1);
            const std::array beside{isFilled(i, j - 1), isFilled(i + 1, j), isFilled(i, j + 1),
                                    isFilled(i - 1, j)};
            for (size_t k = 0; k < beside.size(); ++k) {
                const uint32_t nFrom = corners[k], nTo = corners[(k + 1) % corners.size()];
                if (!beside[k])
                    add(nTo, nFrom, nFrom + 1, nTo + 1);
            }
        }
    }
    return plug;
}

View::Roof View::FindRoof() const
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
    for (size_t n = 0; n < rows.size(); ++n)
        goes[n] = heights_[n] > fFloor_ && depths[n] > 0 && !stays(n);
    // Its sides lie between the squares.
    goes = Grow(goes, 4 * Square);
    for (size_t n = 0; n < rows.size(); ++n)
        goes[n] &= !stays(n);
    Roof roof{Smooth(Measure(goes, [](size_t, size_t, float fWay) { return fWay; })), limits};
    const float fHigh = box_.ptMax.z + 1;
    // The side of a crown is as steep as the cut.
    const Mask besideUncut = Grow(onUncut_, 1.5f * Square);
    for (size_t n = 0; n < rows.size(); ++n) {
        roof.sides[n] =
            besideUncut[n] ? fHigh : std::max(fFloor_, fLow) + Slope * std::min(roof.sides[n], depths[n]);
        // Steep gum lies between the squares as well.
        float& fTop = roof.tops[n];
        VisitAround(n, (stays(n) ? 1.5f : 2.3f) * Square,
                    [&](size_t m, float) { fTop = std::max(fTop, limits[m]); });
        fTop = fTop == Nothing ? fHigh : fTop;
        // Cheek may lie on a tooth.
        if (onTeeth_[n])
            roof.sides[n] = fTop = std::min(fTop, tops_[n] - WithinTooth);
        for (float* pHeight : {&roof.sides[n], &fTop})
            *pHeight = std::clamp(*pHeight, fLow, fHigh);
        // The walls of the solid begin there.
        const int i = static_cast<int>(n) / grid_.nRows, j = static_cast<int>(n) % grid_.nRows;
        if (std::min(i, j) == 0 || i == grid_.nColumns - 1 || j == grid_.nRows - 1)
            roof.sides[n] = fTop = fLow;
    }
    for (size_t n = 0; n < rows.size(); ++n)
        kept[n] |= crest[n] | onLabel_[n];
    LowerFins(roof, kept);
    return roof;
}

void View::LowerFins(Roof& roof, const Mask& kept) const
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

bool View::CutsAnything(const Roof& roof) const
{
    // In millimetres, and squares.
    constexpr float Least = 0.3f;
    constexpr int Enough = 12;
    int nCut = 0;
    for (size_t n = 0; n < heights_.size(); ++n)
        nCut += heights_[n] > roof.Get(n) + Least;
    return nCut > Enough;
}

std::vector<uint32_t> View::FindTeethBelowGum(const Roof& roof) const
{
    // In square millimetres.
    constexpr float Least = 2;
    std::vector<Tooth> cutOut;
    std::ranges::copy_if(teeth_, std::back_inserter(cutOut),
                         [](const Tooth& tooth) { return tooth.nFdiNumber % 10 <= LastPlace; });
    std::vector<float> areas(cutOut.size());
    for (size_t n = 0; n < heights_.size(); ++n) {
        const size_t nTooth = FindNearest(cutOut, n);
        if (!onTeeth_[n] && HasGum(n) && std::min(heights_[n], roof.Get(n)) > cutOut[nTooth].fTip + Higher)
            areas[nTooth] += Square * Square;
    }
    std::vector<uint32_t> numbers;
    for (size_t i = 0; i < cutOut.size(); ++i) {
        if (areas[i] > Least || cutOut[i].bHasSpike)
            numbers.push_back(cutOut[i].nFdiNumber);
    }
    return numbers;
}

Geometry::MeshArrays View::MakeSolidAbove(const Roof& roof) const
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
    std::map<std::pair<size_t, size_t>, size_t> edges;
    const auto isSide = [&roof](size_t n) { return roof.sides[n] < roof.tops[n]; };
    // Where the two heights are the same on the way from one square to the next.
    const auto addAtEdge = [&](size_t a, size_t b) {
        constexpr float Nearest = 0.1f;
        const auto [edge, bNew] = edges.try_emplace(std::minmax(a, b), solid.vertices.size());
        if (bNew) {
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

bool IsJaw(const StagePart& gum)
{
    // In millimetres.
    constexpr float Largest = 300;
    const Math::BoundingBox box = gum.pMesh->CalculateTransformedBoundBox(gum.place);
    return !gum.pMesh->vecFaces.empty() && (box.ptMax - box.ptMin).Length() < Largest;
}

/// The gum as it is when that fails.
GeometryObjectRef Combine(const GeometryObjectRef& pGum, const Geometry::MeshArrays& solid,
                          const Math::Matrix& toGum, Mesh::BooleanOperation operation)
{
    std::vector<Point> places, placesOfSolid;
    std::vector<std::array<uint32_t, 3>> faces, facesOfSolid;
    std::ranges::transform(pGum->vecVertices, std::back_inserter(places), &Vertex::ptPosition);
    for (const Vertex& vertex : solid.vertices)
        placesOfSolid.push_back(vertex.ptPosition * toGum);
    std::ranges::transform(pGum->vecFaces, std::back_inserter(faces), &Geometry::Face::nVertices);
    std::ranges::transform(solid.faces, std::back_inserter(facesOfSolid), &Geometry::Face::nVertices);
    Mesh::BooleanResult result;
    if (!Mesh::ComputeBoolean({places, faces}, {placesOfSolid, facesOfSolid}, operation,
                              std::numeric_limits<float>::epsilon(), result) ||
        result.faces.empty())
        return pGum;
    const auto pResult = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
    pResult->AssignName(pGum->parameters.name);
    for (const Point& p : result.points)
        pResult->vecVertices.emplace_back(p);
    for (size_t f = 0; f < result.faces.size(); ++f) {
        Geometry::Face& face = pResult->vecFaces.emplace_back();
        face.nVertices = result.faces[f];
        const uint32_t nParent = result.parentFaces[f];
        if (nParent < faces.size())
            face.nFlags = face.nSmooth = pGum->vecFaces[nParent].nFlags & Geometry::FaceInVertexNormals;
    }
    return pResult;
}

/// With the teeth that were cut out.
View MakeView(const StageRecipe& recipe, const Math::Matrix& toView)
{
    View view(recipe.gingiva[0], toView, recipe.cut ? (recipe.cut->ptOrigin * toView).z : Nothing);
    for (const StagePart& tooth : recipe.teeth) {
        if (!tooth.bAttachment)
            view.AddTooth(tooth, toView);
    }
    return view;
}

} // namespace

std::vector<Geometry::ScanPlace> FindUncutCrowns(const StageRecipe& recipe, const Vector& toRoots)
{
    if (!IsJaw(recipe.gingiva[0]))
        return {};
    View view = MakeView(recipe, GetWayToView(toRoots));
    return view.HasTeeth() ? view.AddUncutTeeth(recipe.teeth.size() + 1) : std::vector<Geometry::ScanPlace>();
}

std::vector<Geometry::ScanPlace> FindUncutTops(const StageRecipe& recipe, const Vector& toRoots)
{
    if (!IsJaw(recipe.gingiva[0]))
        return {};
    const Math::Matrix toView = GetWayToView(toRoots),
                       toGum = Math::Inverse(Math::Product(toView, recipe.gingiva[0].place));
    const View view = MakeView(recipe, toView);
    if (!view.HasTeeth())
        return {};
    std::vector<Geometry::ScanPlace> places = view.FindUncutTops();
    for (Geometry::ScanPlace& place : places)
        place.place = place.place * toGum;
    return places;
}

std::vector<uint32_t> FindTeethBelowGum(const StageRecipe& recipe, const Vector& toRoots)
{
    if (!IsJaw(recipe.gingiva[0]))
        return {};
    View view = MakeView(recipe, GetWayToView(toRoots));
    if (!view.HasTeeth())
        return {};
    view.AddUncutTeeth(recipe.teeth.size() + 1);
    view.FillSockets();
    return view.FindTeethBelowGum(view.FindRoof());
}

GeometryObjectRef CutGumAround(const StageRecipe& recipe, const Vector& toRoots,
                               std::vector<Geometry::ScanPlace>* pUncut)
{
    const StagePart& gum = recipe.gingiva[0];
    if (!IsJaw(gum))
        return gum.pMesh;
    const Math::Matrix toView = GetWayToView(toRoots);
    View view = MakeView(recipe, toView);
    if (!view.HasTeeth())
        return gum.pMesh;
    std::vector<Geometry::ScanPlace> uncut = view.AddUncutTeeth(recipe.teeth.size() + 1);
    if (pUncut)
        *pUncut = std::move(uncut);
    if (recipe.pLabel)
        view.AddLabel(*recipe.pLabel, toView);
    const Math::Matrix toGum = Math::Inverse(Math::Product(toView, gum.place));
    GeometryObjectRef pGum = gum.pMesh;
    for (const Geometry::MeshArrays& plug : view.FillSockets())
        pGum = Combine(pGum, plug, toGum, Mesh::Union);
    const View::Roof roof = view.FindRoof();
    if (!view.CutsAnything(roof))
        return pGum;
    return Combine(pGum, view.MakeSolidAbove(roof), toGum, Mesh::Subtract);
}

} // namespace Kiru::Aligners
