/*
 * Turns gum and teeth into a map of heights, seen from above the crowns, and judges in it what is
 * tooth, gum or end of the scan. The constructor lays a grid over the gum and keeps the highest
 * point of each square; the masks and the other heights share its index. The teeth that were cut
 * out have to be added next, because the search for uncut ones measures against the nearest of
 * them. AddUncutTeeth compares crowns found in the mesh with those found in the map, and puts
 * those it accepts into the same list of teeth.
 */
#include "kiru/aligners/models/gumview.h"

#include "kiru/aligners/models/stagerims.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/surface/lastlook.h"
#include "kiru/text/text3d.h"

#include <array>
#include <functional>
#include <iterator>
#include <limits>
#include <numbers>
#include <numeric>
#include <utility>

namespace Kiru::Aligners
{

using Geometry::Vertex;
using Math::Point;
using Math::Vector;

namespace
{

// Keeps nothing but the positions, in their order, because the faces of the part are used with
// these vertices.
std::vector<Vertex> Place(const StagePart& part, const Math::Matrix& toView)
{
    std::vector<Vertex> vertices;
    for (const Point& p : PlaceVertices(*part.pMesh, Math::Product(toView, part.place)))
        vertices.emplace_back(p);
    return vertices;
}

} // namespace

GumView::GumView(const StagePart& gum, const Math::Matrix& toView, float fFloor)
    : gum_(gum), gumToView_(Math::Product(toView, gum.place)), fFloor_(fFloor)
{
    constexpr float Margin = 5;
    const std::vector<Vertex> vertices = Place(gum, toView);
    // The box starts at a vertex, so that the origin doesn't get into it. The gum must therefore
    // have at least one.
    box_.Set(vertices.front().ptPosition);
    for (const Vertex& vertex : vertices)
        box_.Extend(vertex.ptPosition);
    const Vector size = box_.ptMax - box_.ptMin;
    // The margin leaves room for teeth that stand out over the gum and for masks that grow past
    // it. A gum 60 wide gets 70 / Square + 1 columns.
    grid_ = {box_.ptMin.x - Margin, box_.ptMin.y - Margin, Square,
             static_cast<int>((size.x + 2 * Margin) / Square) + 1,
             static_cast<int>((size.y + 2 * Margin) / Square) + 1};
    heights_.assign(static_cast<size_t>(grid_.nColumns) * grid_.nRows, Nothing);
    tops_ = uncutTips_ = heights_;
    onTeeth_.resize(heights_.size());
    atPlasterEdge_ = atEnd_ = onUncut_ = uncut_ = mayBeMolar_ = onSocket_ = onLabel_ = rooted_ = onTeeth_;
    std::vector<Geometry::Face> scanned, drawn;
    for (const Geometry::Face& face : gum.pMesh->vecFaces)
        (face.nFlags & Geometry::FaceInVertexNormals ? scanned : drawn).push_back(face);
    // The scanned faces go first, so that a drawn one marks the end of the scan just where it
    // rises above them: over a scan at 8, one at 9 does and one at 6 doesn't. If no face is
    // scanned, the flag tells nothing and no square is marked here.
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
        // These points are in the frame of the gum's mesh, hence the way through gumToView_. Those
        // outside the grid are passed over.
        for (const Point& p : base->plasterEdge) {
            if (const std::optional<size_t> square = Find(p * gumToView_))
                atPlasterEdge_[*square] = true;
        }
        atPlasterEdge_ = Grow(atPlasterEdge_, Geometry::BesideWall);
    }
}

// Walks each column from the back to the front and counts gum that runs out in a straight line as
// the end of the scan, even if its faces are flagged as scanned.
void GumView::AddStraightGum()
{
    // In squares, and millimetres.
    constexpr int Step = 3, Shortest = 3, Corner = 2;
    constexpr float LeastAboveFloor = 1.5f, Straight = 0.15f;
    for (int i = 0; i < grid_.nColumns; ++i) {
        int jBack = grid_.nRows - 1;
        while (jBack > 0 && heights_[Find(i, jBack)] == Nothing)
            --jBack;
        const int jLast = jBack - Corner;
        // The test for straightness reads three heights that span 2 * Step rows, so as many have
        // to lie in front of jLast. Gum that is hardly above the floor is left out.
        if (jLast < 2 * Step || heights_[Find(i, jLast)] < fFloor_ + LeastAboveFloor)
            continue;
        const auto isStraight = [&](int j) {
            // A slope is straight too: heights of 10, 10.5 and 11 give 0. With 10, 10.1 and 10.4
            // the bend is 0.2, and the run ends.
            const float fBend =
                heights_[Find(i, j)] - 2 * heights_[Find(i, j + Step)] + heights_[Find(i, j + 2 * Step)];
            return std::abs(fBend) < Straight;
        };
        int j = jLast - 2 * Step;
        while (j >= 0 && isStraight(j))
            --j;
        // With jBack at 100, jLast is 98 and the walk starts at 92. If 92, 91 and 90 are straight
        // and 89 isn't, the run is just long enough, and rows 92 to 100 are marked.
        if (jLast - 2 * Step - j < Shortest)
            continue;
        for (j += Step; j <= jBack; ++j)
            atEnd_[Find(i, j)] = true;
    }
}

// Compares the tooth with the gum square by square, so the gum must be in the map already. The
// squares where the tooth is on top give its middle, size and tip.
void GumView::AddTooth(const StagePart& tooth, const Math::Matrix& toView)
{
    // In millimetres. What lies right beside gum that is as high is gum that was cut out with the tooth.
    constexpr float Beside = 3 * Square, Level = 0.5f;
    std::vector<float> tops(heights_.size(), Nothing), bottoms(heights_.size(), FLT_MAX);
    grid_.VisitCrossings(Place(tooth, toView), tooth.pMesh->vecFaces, [&](int i, int j, float z, bool) {
        const size_t n = Find(i, j);
        tops[n] = std::max(tops[n], z);
        bottoms[n] = std::min(bottoms[n], z);
    });
    Tooth added{.nFdiNumber = tooth.nFdiNumber};
    std::vector<float> heights, ofCrown;
    int nSquares = 0;
    for (size_t n = 0; n < tops.size(); ++n) {
        if (tops[n] != Nothing)
            heights.push_back(tops[n]);
        // Gum lies above a root.
        if (tops[n] <= heights_[n])
            continue;
        onTeeth_[n] = true;
        // Rooted means that the tooth also reaches below the surface of the gum in this square.
        rooted_[n] |= bottoms[n] < heights_[n];
        tops_[n] = std::max(tops_[n], tops[n]);
        added.middle += GetMiddle(n);
        ++nSquares;
        bool bIsGum = false;
        // For a square of the tooth at 6, open gum close by at 5.6 makes it gum, and gum at 5.4
        // doesn't. Such squares still count for the middle and the size, but not for the tip.
        VisitAround(n, Beside, [&](size_t m, float) {
            bIsGum |= tops[m] <= heights_[m] && heights_[m] > tops[n] - Level;
        });
        if (!bIsGum)
            ofCrown.push_back(tops[n]);
    }
    // A tooth that nowhere rises above the gum isn't added at all. This also keeps the division
    // below from zero and FindTip from an empty list.
    if (nSquares == 0)
        return;
    added.middle *= 1 / static_cast<float>(nSquares);
    // The radius of a circle of the same area: 78.5 square millimetres give about 5.
    added.fHalfLength = Square * std::sqrt(static_cast<float>(nSquares) / std::numbers::pi_v<float>);
    added.fTip = FindTip(ofCrown.empty() ? heights : ofCrown);
    added.bHasSpike = std::ranges::max(heights) > std::min(FindTip(heights), added.fTip + Higher);
    Add(added);
}

// Finds the highest point that isn't a spike. It takes the height that the topmost 2 square
// millimetres reach down to, and returns the greatest one at most Higher above that. If this were
// 0.5, then 9, 6.2, 6 and so on down to 5.8 would give 6.2. The list must not be empty.
float GumView::FindTip(std::vector<float> heights)
{
    // In square millimetres.
    constexpr float Cusps = 2;
    std::ranges::sort(heights, std::greater());
    const size_t nInCusps = std::min(static_cast<size_t>(Cusps / (Square * Square)), heights.size() - 1);
    return *std::ranges::lower_bound(heights, heights[nInCusps] + Higher, std::greater());
}

void GumView::Add(const Tooth& tooth)
{
    teeth_.push_back(tooth);
    // A running mean, so the new tooth has to be in the list before the division: middles at 10
    // and 20 give 10, then 15.
    middle_ += (tooth.middle - middle_) / static_cast<float>(teeth_.size());
}

// Marks the squares that hold a vertex of the letters, not those between them. A label that yields
// no solid marks nothing.
void GumView::AddLabel(const Geometry::Text3D& label, const Math::Matrix& toView)
{
    // As it will lie on the stage model.
    const Geometry::GeometryObjectRef pLetters = label.CreateSolidFor(Geometry::GeometryObject(nullptr), {});
    for (size_t v = 0; pLetters && v < pLetters->vecVertices.size(); ++v) {
        if (const std::optional<size_t> square = Find(pLetters->vecVertices[v].ptPosition * toView))
            onLabel_[*square] = true;
    }
}

// Widens the mask by fReach. Only squares with an unset neighbour spread, since what an inner one
// could reach outside lies nearer to one of these.
GumView::Mask GumView::Grow(const Mask& mask, float fReach) const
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

// Splits the mask into connected parts. Each part is its own queue: squares are appended while the
// loop runs over it, hence the index instead of an iterator.
std::vector<std::vector<size_t>> GumView::FindParts(const Mask& mask) const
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

// The tens of the number are the side, the units count from the middle of the jaw. Across the
// middle, only the foremost tooth present on either side will do: with 11 and 12 missing, 13 can
// be next to 21, but 14 can't as long as 13 is there.
bool GumView::CanBeNeighbours(const Tooth& a, const Tooth& b) const
{
    const auto isFirstOfSide = [this](const Tooth& tooth) {
        return std::ranges::none_of(teeth_, [&tooth](const Tooth& other) {
            return other.nFdiNumber / 10 == tooth.nFdiNumber / 10 && other.nFdiNumber < tooth.nFdiNumber;
        });
    };
    return a.nFdiNumber / 10 == b.nFdiNumber / 10 || (isFirstOfSide(a) && isFirstOfSide(b));
}

// The squares along an arc that bulges away from the middle of all teeth. Over 20 millimetres with
// a radius of 22, it stands out by 10 * 10 / 44, about 2.3, halfway. Squares may repeat, and two
// teeth with the same middle give none.
std::vector<size_t> GumView::GetWay(const Tooth& from, const Tooth& to, float fRadius) const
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

// Over a long gap the ridge may run flatter or rounder than the usual arch, so the arc with the
// highest gum on average wins. At equal height the usual one stays.
std::vector<size_t> GumView::FindWayOnRidge(const Tooth& from, const Tooth& to) const
{
    // In millimetres. Over a short way it makes no difference.
    constexpr float RadiusOfArch = 22, Short = 25, Others[] = {18, 30, 45, 90, 1000};
    std::vector<size_t> best = GetWay(from, to, RadiusOfArch);
    if (from.middle.Distance(to.middle) < Short)
        return best;
    const auto getHeight = [this](const std::vector<size_t>& way) {
        float fSum = 0;
        // Squares without gum count as the lowest point of the gum, so that a hole lowers the mean
        // without swamping it.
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

// Joins the teeth into rows as a shortest spanning tree: in each round the tooth nearest to those
// already joined comes in, with the way between them.
GumView::Mask GumView::FindCrest(float fHalfWidth) const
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
        // The first tooth has nothing to be joined to, and neither has one without a possible
        // neighbour. They come in without a way, so the loop still ends.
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

// Leaves out cusps that stem from the edge of the plaster rather than from a tooth. Those outside
// the grid can't be judged and are kept.
std::vector<Geometry::Cusp> GumView::DropPlasterEdge(std::span<const Geometry::Cusp> cusps,
                                                     const Math::Matrix& toView) const
{
    std::vector<Geometry::Cusp> kept;
    std::ranges::copy_if(cusps, std::back_inserter(kept), [&](const Geometry::Cusp& cusp) {
        const std::optional<size_t> square = Find(cusp.place * toView);
        return !square || !atPlasterEdge_[*square];
    });
    return kept;
}

// Looks for crowns in the surface that the map itself forms, with the teeth standing in it, and
// returns their area for each square. Squares on or close to teeth that were cut out stay at 0.
std::vector<float> GumView::FindCrownsInScan() const
{
    // In millimetres. The gum line is known no better.
    constexpr float AtTooth = 1.2f;
    Geometry::MeshArrays scan;
    for (size_t n = 0; n < heights_.size(); ++n) {
        Point p = GetMiddle(n);
        // Every square gets a vertex, so that its index serves for both. Where there is nothing,
        // the height has to be a usable number all the same.
        p.z = std::max({heights_[n], tops_[n], box_.ptMin.z});
        scan.vertices.emplace_back(p);
    }
    const Mask atEnd = Grow(atEnd_, BesideEnd);
    const auto isScanned = [&](size_t n) { return onTeeth_[n] || (HasGum(n) && !atEnd[n]); };
    for (int i = 0; i + 1 < grid_.nColumns; ++i) {
        for (int j = 0; j + 1 < grid_.nRows; ++j) {
            const std::array corners{Find(i, j), Find(i, j + 1), Find(i + 1, j + 1), Find(i + 1, j)};
            // One corner that wasn't scanned drops the whole square, so no face bridges the end of
            // the scan.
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
    // The surface is in the view already, so the cusps need no change of frame.
    relief.cusps = DropPlasterEdge(relief.cusps, {});
    for (const Geometry::ScanPlace& crown : RecordScan(relief, {0, 0, -1}).crowns) {
        if (const std::optional<size_t> square = Find(crown.place); square && !atTeeth[*square])
            crowns[*square] += crown.fArea;
    }
    return crowns;
}

// Looks for crowns in the mesh of the gum itself, in its own frame. What it returns lies inside
// the grid, so callers may look up the squares without a check.
std::vector<Geometry::ScanPlace> GumView::FindCrowns() const
{
    // In millimetres.
    constexpr float ToTip = 1;
    const Math::Matrix toGum = Math::Inverse(gumToView_);
    // A direction must not be shifted: if toGum moves by 5 along z, (0, 0, -1) becomes 4, and
    // taking off the moved origin gives -1 again.
    const auto turn = [&toGum](const Vector& v) { return v * toGum - Point() * toGum; };
    const Geometry::Relief& relief = gum_.pMesh->GetRelief();
    Geometry::Relief whole;
    // The relief belongs to the mesh and can't be changed, so its parts are copied and the cusps
    // filtered on the way.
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
        // Each square near the tip of a tooth stands in for a cusp that faces up, with the area of
        // the square as its length.
        whole.cusps.push_back({tip * toGum, true, turn({0, 0, Square * Square})});
    }
    std::vector<Geometry::ScanPlace> crowns = RecordScan(whole, turn({0, 0, -1})).crowns;
    std::erase_if(crowns, [this](const Geometry::ScanPlace& crown) {
        const std::optional<size_t> square = Find(crown.place * gumToView_);
        return !square || onTeeth_[*square] || atEnd_[*square] || !HasPlaceForTooth(*square);
    });
    return crowns;
}

// Tells from the numbers whether a tooth is missing where the square lies, next to the nearest one
// that was cut out.
bool GumView::HasPlaceForTooth(size_t n) const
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
    // From the tooth before to the one behind. Where one of them is missing, the nearest tooth
    // takes its place, and since not both are, the direction has a length.
    const Vector alongRow =
        Math::GetUnit((pBehind ? pBehind : &tooth)->middle - (pBefore ? pBefore : &tooth)->middle);
    const float fBehind = (GetMiddle(n) - tooth.middle).Dot(alongRow);
    // Ahead of 16 there is a place if the one before is 14, as 15 is free, but none if it is 15.
    if (fBehind < 0)
        return !pBefore || pBefore->nFdiNumber + 1 < nNumber;
    // Likewise, behind 16 there is a place if the next is 18, but none if it is 17.
    if (pBehind)
        return pBehind->nFdiNumber > nNumber + 1;
    // Smaller teeth may be crowded, and stand beside each other.
    return nNumber % 10 < FirstMolar || (nNumber % 10 != LastPlace && fBehind > tooth.fHalfLength);
}

// Tells whether gum behind the last tooth of a side may hide another one. The uncut teeth are
// handed in because they aren't in the list yet when AddUncutTeeth asks.
bool GumView::IsBehindLastTooth(size_t n, std::span<const Tooth> uncut) const
{
    // In millimetres. The rows part to the back.
    constexpr float Inwards = 4, Outwards = 8, Farthest = 16, FirstMolarLength = 11;
    const Tooth& last = FindNearestTooth(n);
    const auto isFartherBack = [&](const Tooth& tooth) {
        return (tooth.middle.x > middle_.x) == (last.middle.x > middle_.x) && tooth.middle.y > last.middle.y;
    };
    // The first molar may be lost, and the second one stand behind its gap.
    const bool bMayHaveGap = last.nFdiNumber % 10 < FirstMolar && std::ranges::none_of(uncut, isFartherBack);
    // Behind a last tooth ahead of the molars, the reach grows from 16 to 27, unless an uncut
    // tooth was already found farther back.
    const float fFarthest = bMayHaveGap ? Farthest + FirstMolarLength : Farthest;
    const Vector way = GetMiddle(n) - last.middle;
    // Mirrored for one side, so that outwards is positive on both. The bound widens to the back:
    // at 20 behind the tooth it is 10 instead of 8.
    const float fOutwards = last.middle.x > middle_.x ? way.x : -way.x;
    return !atEnd_[n] && HasGum(n) && last.nFdiNumber % 10 != LastPlace && way.y > std::abs(way.x) &&
           way.y < fFarthest && fOutwards > -Inwards && fOutwards < std::max(Outwards, way.y / 2) &&
           std::ranges::none_of(teeth_, isFartherBack);
}

// Has no lower bound of its own: AddUncutTeeth asks it about squares that have passed
// IsBehindLastTooth.
bool GumView::IsNextInRow(size_t n) const
{
    // In millimetres.
    constexpr float ToEndOfMolar = 12;
    const Tooth& last = FindNearestTooth(n);
    return last.nFdiNumber % 10 < LastPlace - 1 && GetMiddle(n).y - last.middle.y < ToEndOfMolar;
}

// The tip of an uncut tooth as far as the scan shows it, or nothing if too little is seen or the
// height is doubtful.
std::optional<float> GumView::FindSeenTip(std::span<const size_t> part, std::span<const float> inScan) const
{
    // In millimetres. What is higher farther from the next tooth, or much higher than that, may be gum or
    // cheek.
    constexpr float LastCusps = 9, Highest = 4;
    // In square millimetres.
    constexpr float Least = 50;
    float fArea = 0, fNext = Nothing;
    std::vector<float> heights;
    for (const size_t n : part) {
        const Tooth& next = FindNearestTooth(n);
        fArea += inScan[n];
        if (inScan[n] == 0 || next.middle.Distance(GetMiddle(n)) > next.fHalfLength + LastCusps)
            continue;
        heights.push_back(heights_[n]);
        fNext = std::max(fNext, next.fTip);
    }
    if (fArea < Least || heights.empty())
        return {};
    const float fTip = FindTip(std::move(heights));
    // Next to a tip at 6, one at 9.9 is believed and one at 10 isn't.
    return fTip < fNext + Highest ? std::optional(fTip) : std::nullopt;
}

// Sorts the crowns into teeth the scan confirms, which are numbered from nFirst on, and doubtful
// ones, which are judged once all the others are known. Marks both in the map, and returns the
// places that are certain.
std::vector<Geometry::ScanPlace> GumView::AddUncutTeeth(size_t nFirst)
{
    // In millimetres. At the end of a scan, a crown isn't found up to its margin, and its side is hardly seen
    // from above. Farther from the tip, what is taken for one may be gum, and what begins much lower than the
    // teeth beside it a fold of the palate.
    constexpr float Around = 0.8f, ToMargin = 3, ToSide = 2.5f, FromTip = 5, Lowest = 7;
    // In square millimetres. Even of a last molar that is half in the gum, the scan shows more. What passes
    // for so much of one in the gum alone may be one. It is rather one if so much of that lies away from the
    // end of the scan, or less where the scan shows a little of it.
    constexpr float Smallest = 25, Doubtful = 95, Unseen = 90, Little = 10, Seen = 60;
    std::vector<Geometry::ScanPlace> crowns = FindCrowns();
    Mask onCrowns(heights_.size());
    std::vector<float> inGum(heights_.size());
    for (const Geometry::ScanPlace& crown : crowns) {
        const size_t n = *Find(crown.place * gumToView_);
        onCrowns[n] = true;
        inGum[n] += crown.fArea;
    }
    const std::vector<float> inScan = FindCrownsInScan();
    Mask isSeen(heights_.size());
    std::ranges::transform(inScan, isSeen.begin(), [](float fArea) { return fArea > 0; });
    isSeen = Grow(isSeen, ToSide);
    std::vector<uint16_t> numbers(heights_.size());
    std::vector<Tooth> added;
    std::vector<std::vector<size_t>> doubtful;
    // Growing first closes small gaps, so that the cusps of one crown come out as one part.
    for (const std::vector<size_t>& part : FindParts(Grow(onCrowns, Around))) {
        float fInScan = 0;
        for (const size_t n : part)
            fInScan += inScan[n];
        // The area has to show in the map as well as in the mesh. Otherwise the part waits for the
        // second loop.
        if (fInScan < Smallest) {
            doubtful.push_back(part);
            continue;
        }
        // Behind those of its side. Gum beside it rises no higher than theirs.
        const Tooth& nearest = FindNearestTooth(part.front());
        // The units of 9 put it behind every real number of its side: beside 16 it becomes 19. So
        // it doesn't pass for the foremost tooth while another of its side is there.
        Tooth tooth{.fTip = nearest.fTip,
                    .nFdiNumber = nearest.nFdiNumber / 10 * 10 + 9,
                    .seenTip = FindSeenTip(part, inScan)};
        float fTip = Nothing;
        for (const size_t n : part) {
            tooth.middle += GetMiddle(n) / static_cast<float>(part.size());
            fTip = std::max(fTip, heights_[n]);
        }
        for (const size_t n : part) {
            numbers[n] = static_cast<uint16_t>(nFirst + added.size());
            onUncut_[n] = isSeen[n];
            // The margin around the crown also carries its highest point, so that squares on its
            // side are measured against its tip.
            VisitAround(n, ToMargin, [&](size_t m, float) {
                uncut_[m] = true;
                uncutTips_[m] = std::max(uncutTips_[m], fTip);
            });
        }
        added.push_back(tooth);
    }
    const Mask atEnd = Grow(atEnd_, BesideEnd);
    std::vector<float> highest(heights_.size(), Nothing);
    for (std::vector<size_t>& part : doubtful) {
        // This needs the complete list of added teeth, which is why it can't happen in the loop
        // above. A part that loses all its squares has no area and drops out below.
        std::erase_if(part, [&](size_t n) { return !IsBehindLastTooth(n, added); });
        float fInGum = 0, fInScan = 0, fAwayFromEnd = 0;
        for (const size_t n : part) {
            fInGum += inGum[n];
            fInScan += inScan[n];
            fAwayFromEnd += atEnd[n] ? 0 : inGum[n];
        }
        // An area of 100 in the gum passes. If 70 of it lies away from the end, it is rather a
        // tooth when the scan shows 12, as 70 is above 60, but not when it shows 5, as 70 is below
        // 90.
        if (fInGum < Doubtful)
            continue;
        // One that begins next in the row goes on to its end.
        const bool bRather =
            fAwayFromEnd > (fInScan > Little ? Seen : Unseen) ||
            2 * std::ranges::count_if(part, [&](size_t n) { return IsNextInRow(n); }) > std::ssize(part);
        for (const size_t n : part) {
            mayBeMolar_[n] = true;
            // Gum that is hardly higher than the tooth hinders no foil.
            highest[n] = bRather ? heights_[n] : FindNearestTooth(n).fTip + Uneven;
        }
    }
    for (size_t n = 0; n < heights_.size(); ++n) {
        if (!IsBehindLastTooth(n, added))
            continue;
        const bool bLow = heights_[n] < FindNearestTooth(n).fTip;
        // Low gum, or gum where the next tooth of the row would stand, counts with its own height.
        // Elsewhere only the doubtful parts have one, and the rest stays unmarked.
        const float fHighest = bLow || IsNextInRow(n) ? heights_[n] : highest[n];
        uncut_[n] |= fHighest != Nothing;
        uncutTips_[n] = std::max(uncutTips_[n], fHighest);
    }
    // Not earlier, because the steps above have to measure against the teeth that were cut out,
    // and each addition shifts the middle of the jaw.
    for (const Tooth& tooth : added)
        Add(tooth);
    std::erase_if(crowns, [&](Geometry::ScanPlace& crown) {
        const Point p = crown.place * gumToView_;
        const size_t n = *Find(p);
        crown.nTooth = numbers[n];
        // Number 0 belongs to parts that stayed doubtful. For a tooth with its tip at 6, places
        // below 1 are dropped, and all of them if the tooth beside it has its tip above 13.
        return crown.nTooth == 0 || uncutTips_[n] < FindNearestTooth(n).fTip - Lowest ||
               p.z < uncutTips_[n] - FromTip;
    });
    return crowns;
}

// Works from the map alone and changes nothing in it. The places are in the view, and the caller
// brings them into the frame of the gum.
std::vector<Geometry::ScanPlace> GumView::FindUncutTops() const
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
        // Anew for each tooth, so that a square between two of them can belong to both.
        Mask isCrown(heights_.size());
        for (const size_t n : part) {
            // The squares that growing added just connect the part. They aren't crown by
            // themselves.
            if (!onCrowns[n])
                continue;
            isCrown[n] = true;
            // Takes in worn surfaces, where no crown was found: beside a square at 6, one at 4.5
            // joins and one at 4 doesn't.
            VisitAround(n, ToNextTooth, [&](size_t m, float) {
                isCrown[m] |= !onTeeth_[m] && heights_[m] > heights_[n] - Steep;
            });
        }
        for (size_t n = 0; n < isCrown.size(); ++n) {
            if (!isCrown[n])
                continue;
            // Squares that joined from beside the crown may have an area of 0 here.
            Geometry::ScanPlace& place = places.emplace_back(GetMiddle(n), inScan[n], nTooth);
            place.place.z = heights_[n];
        }
    }
    return places;
}

} // namespace Kiru::Aligners
