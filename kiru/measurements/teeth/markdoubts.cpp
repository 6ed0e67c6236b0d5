#include "kiru/measurements/teeth/markdoubts.h"

#include "kiru/math/boundingbox.h"
#include "kiru/math/middle.h"
#include "kiru/measurements/teeth/archline.h"
#include "kiru/measurements/teeth/phantomtable.h"
#include "kiru/measurements/teeth/toothgrooves.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <map>

namespace Kiru::Measurements
{

namespace
{

using Math::Point;
using Math::Vector;

/// In millimetres, by kind.
constexpr float UpperWidths[] = {8.8f, 7.2f, 8.1f, 7.5f, 7.0f, 10.3f, 9.6f, 8.8f};
constexpr float LowerWidths[] = {5.7f, 6.4f, 7.2f, 7.5f, 7.6f, 11.3f, 10.4f, 9.5f};

float GetUsualWidth(uint32_t nTooth)
{
    return (nTooth < 16 ? UpperWidths : LowerWidths)[nTooth % 8];
}

bool IsRight(uint32_t nTooth)
{
    return nTooth < 8 || nTooth >= 24;
}

/// From the patient's right to the left.
int GetPlace(uint32_t nTooth)
{
    const int nKind = static_cast<int>(nTooth % 8);
    return IsRight(nTooth) ? 7 - nKind : 8 + nKind;
}

/// In an average mouth.
Point GetUsualPlace(uint32_t nTooth)
{
    const PhantomPoints& tooth = *GetPhantomPoints(nTooth);
    return (tooth.width[0] + tooth.width[1]) / 2;
}

float GetLevelDistance(const Point& a, const Point& b)
{
    return std::hypot(b.x - a.x, b.y - a.y);
}

/// Level, from the middle of one to that of the other.
Vector GetWay(const MarkedTooth& a, const MarkedTooth& b)
{
    const Vector way = b.GetMiddle() - a.GetMiddle();
    return {way.x, way.y, 0};
}

void AddForBoth(MarkDoubt::Kind kind, const MarkedTooth& a, const MarkedTooth& b,
                std::vector<MarkDoubt>& doubts)
{
    doubts.push_back({kind, a.nTooth, b.nTooth});
    doubts.push_back({kind, b.nTooth, a.nTooth});
}

/// An end of one width lies on the other tooth. Where crowded teeth cover each other, they stand one behind
/// the other.
bool DoWidthsOverlap(const MarkedTooth& a, const MarkedTooth& b)
{
    // In millimetres. Ends that belong together are hardly ever marked so far apart.
    constexpr double Along = 0.9, Across = 0.95;
    const auto getEndTowards = [](const MarkedTooth& tooth, const MarkedTooth& other) {
        return *std::ranges::min_element(tooth.width, {},
                                         [&](const Point& end) { return end.Distance(other.GetMiddle()); });
    };
    const Point endOfA = getEndTowards(a, b), endOfB = getEndTowards(b, a);
    const Vector way(endOfA.x - endOfB.x, endOfA.y - endOfB.y, 0);
    const auto getDepth = [](const Vector& level, const MarkedTooth& tooth, const Point& end) {
        const Vector inwards = tooth.GetMiddle() - end;
        return level.Dot(GetUnit(Vector(inwards.x, inwards.y, 0)));
    };
    const double fInB = getDepth(way, b, endOfB);
    return std::min<double>(fInB, getDepth(-way, a, endOfA)) > Along &&
           way.LengthSquared() - fInB * fInB < Across * Across;
}

void ComparePlaces(const MarkedTooth& a, const MarkedTooth& b, std::vector<MarkDoubt>& doubts)
{
    const Vector way = GetWay(a, b);
    const Vector usualWay = GetUsualPlace(b.nTooth) - GetUsualPlace(a.nTooth);
    if (way.Length() < (a.GetWidth() + b.GetWidth()) / 4)
        AddForBoth(MarkDoubt::SharedCrown, a, b, doubts);
    else if (way.Dot(usualWay) < 0)
        AddForBoth(MarkDoubt::WrongOrder, a, b, doubts);
    else if (DoWidthsOverlap(a, b))
        AddForBoth(MarkDoubt::SharedCrown, a, b, doubts);
}

/// The jaw goes on beside the marked width, as high as the middle of the crown, where no other tooth is
/// marked.
bool IsCrownUnmarkedBeside(const MarkedTooth& tooth, std::span<const MarkedTooth> teeth, float fUsualWidth,
                           const JawReach& isReached)
{
    constexpr float Beside = 0.2f, Radius = 0.5f;
    const Vector way = GetUnit(tooth.width[1] - tooth.width[0]) * (Beside * fUsualWidth);
    for (const Point& p : {tooth.width[0] - way, tooth.width[1] + way}) {
        if (std::ranges::none_of(teeth,
                                 [&](const MarkedTooth& other) {
                                     return other.nTooth != tooth.nTooth &&
                                            other.GetShareFromMiddle(p) < 0.5f &&
                                            other.GetMiddle().Distance(p) < other.GetWidth();
                                 }) &&
            isReached(p, Radius))
            return true;
    }
    return false;
}

void CompareWidths(std::span<const MarkedTooth> teeth, const JawReach& isReached,
                   std::vector<MarkDoubt>& doubts)
{
    constexpr float Wide = 1.3f, Narrow = 0.7f;
    // A molar at the end of the row is often half erupted or cut off by the scan.
    constexpr float NarrowLast = 0.53f, NarrowThirdMolar = 0.4f;
    // Some patients have one kind of tooth that is larger than others have it, and then on both sides.
    constexpr float Alike = 0.9f;
    const float fSize = GetSizeOfTeeth(teeth);
    for (const MarkedTooth& tooth : teeth) {
        const float fUsual = fSize * GetUsualWidth(tooth.nTooth);
        const bool bAlike = std::ranges::any_of(teeth, [&](const MarkedTooth& other) {
            return other.nTooth % 8 == tooth.nTooth % 8 && other.nTooth != tooth.nTooth &&
                   other.GetWidth() > Alike * tooth.GetWidth();
        });
        const bool bLast = tooth.nTooth == teeth.front().nTooth || tooth.nTooth == teeth.back().nTooth;
        const float fNarrow = !bLast || tooth.nTooth % 8 < 5 ? Narrow
                              : tooth.nTooth % 8 == 7        ? NarrowThirdMolar
                                                             : NarrowLast;
        if (tooth.GetWidth() > Wide * fUsual && !bAlike)
            doubts.push_back({MarkDoubt::TooWide, tooth.nTooth, tooth.nTooth});
        else if (tooth.GetWidth() < fNarrow * fUsual &&
                 IsCrownUnmarkedBeside(tooth, teeth, fUsual, isReached))
            doubts.push_back({MarkDoubt::TooNarrow, tooth.nTooth, tooth.nTooth});
    }
}

/// In millimetres, from the middle of the width to the other points of a tooth: those of large molars lie up
/// to 8 from it.
constexpr float FarthestFromMiddle = 9.5f;

bool LiesOnGum(const MarkedTooth& tooth, const Point& end)
{
    // In millimetres below the middle of the crown. Most teeth touch above it; canines are widest lower down.
    const float fLowest = tooth.nTooth % 8 == 2 ? 1.1f : 0.9f;
    const std::vector<Point>& points = tooth.anatomical;
    if (points.empty())
        return false;
    const float fUp = tooth.nTooth < 16 ? -1.0f : 1.0f;
    const float fMiddle =
        (points.front().z + points.back().z + points[1].z + points[points.size() - 2].z) / 4;
    return fUp * (fMiddle - end.z) > fLowest;
}

/// Of the usual width: a narrower gap is none.
constexpr float GapShare = 0.65f;

bool IsToothLeftOut(const MarkedTooth& a, const MarkedTooth& b)
{
    const double fGap = GetWay(a, b).Length() - (a.GetWidth() + b.GetWidth()) / 2;
    return GetPlace(b.nTooth) == GetPlace(a.nTooth) + 1 &&
           fGap > GapShare * std::min(GetUsualWidth(a.nTooth), GetUsualWidth(b.nTooth));
}

Point GetEndTowards(const MarkedTooth& tooth, const Vector& direction)
{
    return tooth.width[(tooth.width[1] - tooth.width[0]).Dot(direction) > 0 ? 1 : 0];
}

/// One tooth between these two has no marks, though its crown stands there.
bool IsToothPassedOver(const MarkedTooth& a, const MarkedTooth& b, const JawReach& isReached)
{
    if (GetPlace(b.nTooth) != GetPlace(a.nTooth) + 2 || a.anatomical.empty() || b.anatomical.empty())
        return false;
    const Vector way = GetWay(a, b);
    const Point from = GetEndTowards(a, way), to = GetEndTowards(b, -way);
    const Point middle = (from + to) / 2;
    const float fGap = std::hypot(to.x - from.x, to.y - from.y);
    if (fGap < GapShare * std::min(GetUsualWidth(a.nTooth), GetUsualWidth(b.nTooth)))
        return false;

    const float fUp = a.nTooth < 16 ? -1.0f : 1.0f;
    const auto getHeight = [fUp](const Point& p) { return fUp * p.z; };
    float fGum = 0, fEdge = 0;
    for (const MarkedTooth* pTooth : {&a, &b}) {
        const std::vector<Point>& points = pTooth->anatomical;
        fGum += (getHeight(points.front()) + getHeight(points.back())) / 4;
        fEdge += getHeight(std::ranges::max(points, {}, getHeight)) / 2;
    }
    // An empty gap is as low as the gum.
    const float fHalf = (fGum + fEdge) / 2;
    return isReached({middle.x, middle.y, fUp * fHalf}, fGap / 4);
}

/// Between the widths of two neighbours a crown goes on, where a gap would be as low as the gum.
bool IsCrownBetween(const MarkedTooth& a, const MarkedTooth& b, const JawReach& isReached)
{
    // In millimetres.
    constexpr float LeastGap = 2, AboveContact = 1;
    const Vector way = GetWay(a, b);
    const Point from = GetEndTowards(a, way), to = GetEndTowards(b, -way);
    const auto fGap = static_cast<float>((to - from).Dot(GetUnit(way)));
    if (GetPlace(b.nTooth) != GetPlace(a.nTooth) + 1 || fGap < LeastGap)
        return false;
    const Point middle = (from + to) / 2;
    const float z =
        a.nTooth < 16 ? std::max(from.z, to.z) - AboveContact : std::min(from.z, to.z) + AboveContact;
    return isReached({middle.x, middle.y, z}, fGap / 4);
}

/// The teeth of a jaw from the patient's right to the left, if it were an average one.
struct UsualRow {
    /// Between the incisors.
    Point front;
    std::array<Point, 16> places;
    /// Along the row, from the front to the middle of each tooth.
    std::array<float, 16> lengths;
};

/// Of the usual width.
float GetWidthOfArch(bool bUpper, const Math::BoundingBox& crowns)
{
    const uint32_t nSecondMolar = bUpper ? 6 : 22;
    return (crowns.ptMax.x - crowns.ptMin.x) / (2 * std::abs(GetPhantomPoints(nSecondMolar)->bracket[0].x));
}
/// A narrower scan is part of an arch.
constexpr float WholeArch = 0.7f;

/// With that tooth where it is marked, if part of an arch has one, else as wide as the crowns.
UsualRow GetUsualRow(bool bUpper, const MarkedTooth* pMarked, const Math::BoundingBox& crowns)
{
    // From the middle of the incisors to their lip side.
    constexpr float HalfDepth = 2.5f;
    const uint32_t nFirst = bUpper ? 0 : 16;
    const Point usualFront(0, GetUsualPlace(nFirst).y, 0);
    float fSize = GetWidthOfArch(bUpper, crowns);
    UsualRow row{{crowns.GetCenter().x, crowns.ptMin.y + HalfDepth, 0}, {}, {}};
    if (pMarked && fSize < WholeArch) {
        fSize = 1;
        row.front = pMarked->GetMiddle() - (GetUsualPlace(pMarked->nTooth) - usualFront);
    }
    fSize = std::clamp(fSize, 0.8f, 1.25f);
    for (uint32_t n = nFirst; n < nFirst + 16; ++n)
        row.places[GetPlace(n)] = row.front + (GetUsualPlace(n) - usualFront) * fSize;
    for (const bool bRight : {true, false}) {
        float fEnd = 0;
        for (uint32_t nKind = 0; nKind < 8; ++nKind) {
            const float fWidth = GetUsualWidth(nFirst + nKind);
            row.lengths[bRight ? 7 - nKind : 8 + nKind] = (fEnd + fWidth / 2) * (bRight ? -1.0f : 1.0f);
            fEnd += fWidth;
        }
    }
    return row;
}

} // namespace

float MarkedTooth::GetShareFromMiddle(const Point& p) const
{
    const Vector way = width[1] - width[0];
    const double fLength = way.LengthSquared();
    return fLength > 0 ? static_cast<float>(std::abs((p - GetMiddle()).Dot(way)) / fLength) : 0;
}

float GetSizeOfTeeth(std::span<const MarkedTooth> teeth)
{
    std::vector<float> sizes;
    for (const MarkedTooth& tooth : teeth)
        sizes.push_back(tooth.GetWidth() / GetUsualWidth(tooth.nTooth));
    // A few say more about themselves than about the others.
    return sizes.size() < 5 ? 1 : std::clamp(Math::TakeMiddle(sizes), 0.8f, 1.25f);
}

std::vector<MarkDoubt> FindMarkDoubts(std::span<const MarkedTooth> teeth, const Point& middleOfJaw,
                                      const JawReach& isReached)
{
    std::vector<MarkedTooth> inOrder(teeth.begin(), teeth.end());
    std::ranges::sort(inOrder, {}, [](const MarkedTooth& tooth) { return GetPlace(tooth.nTooth); });
    std::vector<MarkDoubt> doubts;
    for (size_t i = 0; i < inOrder.size(); ++i) {
        const MarkedTooth& tooth = inOrder[i];
        // Of half a jaw, too, the front teeth are on one side of its middle and the back teeth on the other.
        const float fToTheRight = tooth.GetMiddle().x - middleOfJaw.x;
        if (tooth.nTooth % 8 >= 4 && (fToTheRight > 0) != IsRight(tooth.nTooth))
            doubts.push_back({MarkDoubt::WrongSide, tooth.nTooth, tooth.nTooth});
        if (i > 0)
            ComparePlaces(inOrder[i - 1], tooth, doubts);
    }
    // Beside a tooth that is out of place there are gaps in any case.
    const auto isInPlace = [nMisplaced = doubts.size(), &doubts](const MarkedTooth& tooth) {
        return std::ranges::find(std::span(doubts).first(nMisplaced), tooth.nTooth, &MarkDoubt::nTooth) ==
               std::span(doubts).first(nMisplaced).end();
    };
    std::vector<uint32_t> wider;
    for (size_t i = 1; i < inOrder.size(); ++i) {
        const MarkedTooth &before = inOrder[i - 1], &tooth = inOrder[i];
        if (!isInPlace(before) || !isInPlace(tooth))
            continue;
        if (IsToothLeftOut(before, tooth) || IsToothPassedOver(before, tooth, isReached)) {
            AddForBoth(MarkDoubt::LeftOutTooth, before, tooth, doubts);
        } else if (IsCrownBetween(before, tooth, isReached)) {
            const auto getSize = [](const MarkedTooth& t) { return t.GetWidth() / GetUsualWidth(t.nTooth); };
            wider.push_back((getSize(before) < getSize(tooth) ? before : tooth).nTooth);
        }
    }
    CompareWidths(inOrder, isReached, doubts);
    for (const uint32_t nTooth : wider) {
        if (std::ranges::find(doubts, nTooth, &MarkDoubt::nTooth) == doubts.end())
            doubts.push_back({MarkDoubt::WiderThanMarked, nTooth, nTooth});
    }
    return doubts;
}

bool HasMisplacedPoint(const MarkedTooth& tooth, std::span<const MarkedTooth> teeth)
{
    // The gum line of a turned tooth reaches beyond its ends, and that of a half erupted one, too, as far as
    // the tooth would.
    constexpr float FarthestShare = 0.75f, LeastWidth = 0.8f;
    // How much nearer a neighbour's middle may be than its own.
    constexpr float NearerToNeighbour = 0.3f;
    // From the outer gum line to the inner one, in millimetres.
    constexpr float LeastDepth = 1.5f;
    // A half erupted molar in a tilted scan.
    constexpr float DeepestCusp = 0.5f;
    const std::vector<Point>& points = tooth.anatomical;
    if (points.empty())
        return false;
    const float fFarthest =
        FarthestShare * std::max(1.0f, LeastWidth * GetUsualWidth(tooth.nTooth) / tooth.GetWidth());
    for (const Point& p : points) {
        const float fShare = tooth.GetShareFromMiddle(p);
        if (fShare > fFarthest || GetLevelDistance(p, tooth.GetMiddle()) > FarthestFromMiddle ||
            std::ranges::any_of(teeth, [&](const MarkedTooth& other) {
                return std::abs(GetPlace(other.nTooth) - GetPlace(tooth.nTooth)) == 1 &&
                       other.GetShareFromMiddle(p) < fShare - NearerToNeighbour;
            }))
            return true;
    }
    const PhantomPoints& usual = *GetPhantomPoints(tooth.nTooth);
    const Vector across = usual.bracket[0] - usual.bracket[points.size() - 1];
    if ((points.front() - points.back()).Dot(GetUnit(Vector(across.x, across.y, 0))) < LeastDepth)
        return true;
    const auto isBelow = [&](const Point& edge, const Point& gum) {
        return (tooth.nTooth < 16 ? edge.z - gum.z : gum.z - edge.z) > DeepestCusp;
    };
    return isBelow(points[1], points.front()) || isBelow(points[points.size() - 2], points.back());
}

bool HasWidthOnGum(const MarkedTooth& tooth)
{
    return std::ranges::any_of(tooth.width, [&](const Point& end) { return LiesOnGum(tooth, end); });
}

bool LiesBeside(const MarkedTooth& tooth, const Point& end)
{
    // Of its width.
    constexpr float Farthest = 0.6f;
    return tooth.GetShareFromMiddle(end) > Farthest ||
           GetLevelDistance(end, tooth.GetMiddle()) > FarthestFromMiddle || LiesOnGum(tooth, end);
}

bool LiesBelow(const CrownPlaces& crowns, const Point& end, bool bUpper)
{
    // In millimetres. No fissure is so deep.
    constexpr float Deepest = 4;
    const auto nearest =
        std::ranges::min_element(crowns.places, {}, [&](const Point& p) { return p.Distance(end); });
    return nearest != crowns.places.end() && (bUpper ? end.z - nearest->z : nearest->z - end.z) > Deepest;
}

uint32_t FindToothInPlace(const MarkedTooth& tooth, const CrownPlaces& crowns)
{
    // Of the way to the next tooth. Further back, right ones are as far off.
    constexpr float Farthest = 0.8f;
    constexpr uint32_t LastFrontKind = 2;
    if (tooth.nTooth % 8 > LastFrontKind || crowns.places.empty())
        return tooth.nTooth;
    const uint32_t nFirst = tooth.nTooth < 16 ? 0 : 16;
    const UsualRow usual = GetUsualRow(nFirst == 0, &tooth, crowns.extent);
    const ArchLine line(usual.places, crowns.places);
    const float fLength = line.GetLength(tooth.GetMiddle()) - line.GetLength(usual.front);
    const float fUsual = usual.lengths[GetPlace(tooth.nTooth)];
    uint32_t nNearest = tooth.nTooth;
    float fLeast = FLT_MAX;
    for (uint32_t n = nFirst; n < nFirst + 16; ++n) {
        const float fWay = std::abs(fLength - usual.lengths[GetPlace(n)]);
        if (n != tooth.nTooth && fWay < fLeast) {
            fLeast = fWay;
            nNearest = n;
        }
    }
    return std::abs(fLength - fUsual) > Farthest * std::abs(usual.lengths[GetPlace(nNearest)] - fUsual)
               ? nNearest
               : tooth.nTooth;
}

void FindTeeth(bool bUpper, std::span<const GroovePlace> grooves, CrownPlaces& crowns)
{
    if (crowns.places.empty() || IsPartOfArch(bUpper, crowns))
        return;
    // In millimetres. Below the fissures, grooves lead between teeth.
    constexpr int Around = 3;
    constexpr float Highest = 3, Deepest = 8, FarthestAside = 7;
    const UsualRow usual = GetUsualRow(bUpper, nullptr, crowns.extent);
    const ArchLine line(usual.places, crowns.places);
    const float fFront = line.GetLength(usual.front), fUp = bUpper ? -1.0f : 1.0f;
    const auto getLength = [&](const Point& p) { return line.GetLength(p) - fFront; };
    std::map<int, float> edges;
    float fBegin = FLT_MAX, fEnd = -FLT_MAX;
    for (const Point& crown : crowns.places) {
        const float fLength = getLength(crown);
        fBegin = std::min(fBegin, fLength);
        fEnd = std::max(fEnd, fLength);
        for (int i = -Around; i <= Around; ++i) {
            float& fEdge =
                edges.try_emplace(static_cast<int>(std::lround(fLength)) + i, -FLT_MAX).first->second;
            fEdge = std::max(fEdge, fUp * crown.z);
        }
    }
    std::vector<Groove> between;
    for (const auto& [place, fDepth] : grooves) {
        const float fLength = getLength(place);
        const auto edge = edges.find(static_cast<int>(std::lround(fLength)));
        const float fBelow = edge == edges.end() ? 0 : edge->second - fUp * place.z;
        if (fBelow > Highest && fBelow < Deepest &&
            GetLevelDistance(line.GetPoint(fLength + fFront), place) < FarthestAside)
            between.push_back({fLength, fDepth});
    }
    const std::span<const float, 8> widths(bUpper ? UpperWidths : LowerWidths);
    crowns.teeth.emplace();
    std::ranges::transform(FindTeethBetweenGrooves(between, widths, fBegin, fEnd), crowns.teeth->begin(),
                           [&](float fLength) { return line.GetPoint(fFront + fLength); });
}

bool IsPartOfArch(bool bUpper, const CrownPlaces& crowns)
{
    return GetWidthOfArch(bUpper, crowns.extent) < WholeArch;
}

Point GetExpectedPlace(uint32_t nTooth, std::span<const MarkedTooth> teeth, const CrownPlaces& crowns)
{
    if (teeth.empty() && IsPartOfArch(nTooth < 16, crowns))
        return crowns.extent.GetCenter();
    const auto getWay = [nTooth](const MarkedTooth& tooth) {
        return std::abs(GetPlace(tooth.nTooth) - GetPlace(nTooth));
    };
    const auto nearest = std::ranges::min_element(teeth, {}, getWay);
    const MarkedTooth *pNearest = nearest == teeth.end() ? nullptr : &*nearest, *pBefore = nullptr,
                      *pAfter = nullptr;
    for (const MarkedTooth& tooth : teeth) {
        const MarkedTooth*& pNext = GetPlace(tooth.nTooth) < GetPlace(nTooth) ? pBefore : pAfter;
        if (!pNext || getWay(tooth) < getWay(*pNext))
            pNext = &tooth;
    }

    const UsualRow usual = GetUsualRow(nTooth < 16, pNearest, crowns.extent);
    const ArchLine line(usual.places, crowns.places);
    const float fFront = line.GetLength(usual.front);
    const auto getUsual = [&](uint32_t n) {
        return crowns.teeth ? line.GetLength((*crowns.teeth)[GetPlace(n)])
                            : fFront + usual.lengths[GetPlace(n)];
    };
    const auto getOffset = [&](const MarkedTooth& tooth) {
        return line.GetLength(tooth.GetMiddle()) - getUsual(tooth.nTooth);
    };
    float fLength = getUsual(nTooth);
    if (pBefore && pAfter)
        fLength += std::lerp(getOffset(*pBefore), getOffset(*pAfter),
                             (getUsual(nTooth) - getUsual(pBefore->nTooth)) /
                                 (getUsual(pAfter->nTooth) - getUsual(pBefore->nTooth)));
    else if (pNearest)
        // The farther away, the more the usual place counts.
        fLength += getOffset(*pNearest) / static_cast<float>(getWay(*pNearest));
    if (!crowns.places.empty()) {
        // There is no tooth beyond the last crown. In millimetres, a half erupted one may have cusps in front
        // only.
        constexpr float HalfOfLast = 3;
        const auto getLength = [&](const Point& p) { return line.GetLength(p); };
        const auto [first, last] = std::ranges::minmax(crowns.places, {}, getLength);
        fLength = std::clamp(fLength, getLength(first) - HalfOfLast, getLength(last) + HalfOfLast);
    }
    const Point place = line.GetPoint(fLength);
    return {place.x, place.y,
            pNearest      ? pNearest->GetMiddle().z
            : nTooth < 16 ? crowns.extent.ptMin.z
                          : crowns.extent.ptMax.z};
}

} // namespace Kiru::Measurements
