#include "kiru/surface/jawbite.h"

#include "kiru/math/matrix.h"
#include "kiru/surface/crowns.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <iterator>
#include <map>
#include <set>
#include <span>
#include <tuple>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

/// Where crowns come nearest to the other jaw.
struct Top {
    float fNear;
    Math::Point place;
    /// Out of the tooth, as long as the area of its surface here.
    Math::Vector outwards;
};
/// For each square millimetre that they cover.
using Place = std::pair<int, int>;
using Row = std::map<Place, Top>;

/// From where one looks at the rows: to the patient's right, to the back, and up.
struct View {
    Math::Vector right{1, 0, 0};
    Math::Vector back{0, 1, 0};
    Math::Vector up{0, 0, 1};
};

Row FindRow(const Relief& relief, bool bUpper, const View& view = {})
{
    const Math::Vector toRoots = bUpper ? view.up : -view.up;
    const std::vector<Math::Point>& places = relief.samples.places;
    const std::vector<uint8_t> isCrown =
        FindPlacesNear(places, FindBitingCusps(DropPosts(relief.cusps), toRoots), AroundCusp, toRoots);
    Row row;
    for (size_t i = 0; i < places.size(); ++i) {
        if (!isCrown[i])
            continue;
        const Math::Point& p = places[i];
        const Top top{static_cast<float>(-toRoots.Dot(p)), p, relief.samples.normals[i]};
        Top& nearest = row.try_emplace({static_cast<int>(std::floor(view.right.Dot(p))),
                                        static_cast<int>(std::floor(view.back.Dot(p)))},
                                       top)
                           .first->second;
        if (top.fNear > nearest.fNear)
            nearest = top;
    }
    return row;
}

std::vector<Place> GetPlaces(const Row& row)
{
    std::vector<Place> places;
    std::ranges::transform(row, std::back_inserter(places), &Row::value_type::first);
    return places;
}

/// How many places two rows have in common, wherever the second one is moved.
class CommonPlaces
{
public:
    CommonPlaces(std::span<const Place> first, std::span<const Place> second)
    {
        if (first.empty() || second.empty())
            return;
        const auto getReach = [&](auto coordinate) {
            const auto [a, b] = std::ranges::minmax(first, {}, coordinate);
            const auto [c, d] = std::ranges::minmax(second, {}, coordinate);
            return std::pair(a.*coordinate - d.*coordinate, b.*coordinate - c.*coordinate + 1);
        };
        std::tie(left_, right_) = getReach(&Place::first);
        std::tie(front_, back_) = getReach(&Place::second);
        counts_.resize(static_cast<size_t>(right_ - left_) * static_cast<size_t>(back_ - front_));
        for (const Place& a : first) {
            for (const Place& b : second)
                ++counts_[GetIndex(a.first - b.first, a.second - b.second)];
        }
    }

    int Get(int nRight, int nBack) const
    {
        const bool bFar = nRight < left_ || nRight >= right_ || nBack < front_ || nBack >= back_;
        return bFar ? 0 : counts_[GetIndex(nRight, nBack)];
    }
    int GetMost() const { return counts_.empty() ? 0 : std::ranges::max(counts_); }

private:
    size_t GetIndex(int nRight, int nBack) const
    {
        return static_cast<size_t>((nBack - front_) * (right_ - left_) + nRight - left_);
    }

    int left_ = 0, right_ = 0, front_ = 0, back_ = 0;
    std::vector<int> counts_;
};

/// How deep one goes into the other, square to the surfaces of both: beside each other, two slopes that touch
/// are at different heights.
double GetDepth(const Top& a, const Top& b)
{
    const Math::Vector way = a.place - b.place;
    return std::min(-Math::GetUnit(b.outwards).Dot(way), Math::GetUnit(a.outwards).Dot(way));
}

/// Where a jaw has lost teeth, its ridge stands in their place.
std::vector<Place> GetPlacesWithRidge(const Row& row, const Relief& relief, bool bUpper)
{
    std::vector<Place> places = GetPlaces(row);
    for (const ScanPlace& crest : GetScanRecord(relief, bUpper).ridge)
        places.emplace_back(static_cast<int>(std::floor(crest.place.x)),
                            static_cast<int>(std::floor(crest.place.y)));
    std::ranges::sort(places);
    places.erase(std::ranges::unique(places).begin(), places.end());
    return places;
}

/// They belong where they cover each other best, by so much more than in any bite.
bool AreBeside(const CommonPlaces& common, int nMore)
{
    // In millimetres. Lower teeth bite a little behind the upper ones, and no patient's are farther off. Who
    // waits for surgery may have one jaw far before the other, but hardly aside as well.
    constexpr int Usual = -3, FarAlong = 10, FarAside = 6, FarthestAlong = 15, SameMiddle = 3;
    int nInBite = 0;
    for (int nAside = -FarAside; nAside <= FarAside; ++nAside) {
        const int nFar = std::abs(nAside) > SameMiddle ? FarAlong : FarthestAlong;
        for (int nAlong = -nFar; nAlong <= nFar; ++nAlong)
            nInBite = std::max(nInBite, common.Get(nAside, Usual + nAlong));
    }
    return common.GetMost() > nInBite + nMore;
}

} // namespace

float FindTurnBetweenRows(const Relief& upper, const Relief& lower)
{
    constexpr int Farthest = 24, Step = 2;
    const std::vector<Place> above = GetPlaces(FindRow(upper, true)),
                             below = GetPlaces(FindRow(lower, false));
    int nMost = 0, nBest = 0;
    for (int nTurn = -Farthest; nTurn <= Farthest; nTurn += Step) {
        Math::Matrix turn;
        turn.RotateZ(static_cast<float>(nTurn));
        // Several may come to lie in one.
        std::set<Place> turned;
        for (const auto& [x, y] : below) {
            const Math::Point p = Math::Point(static_cast<float>(x), static_cast<float>(y), 0) * turn;
            turned.emplace(static_cast<int>(std::floor(p.x)), static_cast<int>(std::floor(p.y)));
        }
        const int nCovered = CommonPlaces(above, std::vector(turned.begin(), turned.end())).GetMost();
        if (nCovered > nMost) {
            nMost = nCovered;
            nBest = nTurn;
        }
    }
    return static_cast<float>(nBest);
}

bool DoTeethMeet(const Relief& upper, const Relief& lower)
{
    // Jaws that were scanned one by one may lie in one another, and look the same way.
    constexpr double FaceToFace = -0.9;
    const std::optional<JawStance>&stance = FindStance(upper), &other = FindStance(lower);
    if (!stance || !stance->IsFrontCertain() || !other || stance->toCusps.Dot(other->toCusps) > FaceToFace)
        return false;
    View view;
    view.up = -stance->toCusps;
    view.back = -Math::GetUnit(stance->toFront);
    view.right = view.back.Cross(view.up);
    // In millimetres. Scanners let teeth that touch overlap a little.
    constexpr float Touching = 0.7f, Deep = 0.5f;
    constexpr int MoreTouching = 5;
    const Row above = FindRow(upper, true, view), below = FindRow(lower, false, view);
    int nTouching = 0, nInside = 0;
    for (const auto& [place, top] : above) {
        const auto opposite = below.find(place);
        if (opposite == below.end())
            continue;
        const float fInside = top.fNear + opposite->second.fNear;
        nTouching += std::abs(fInside) < Touching;
        nInside += fInside > Deep && GetDepth(top, opposite->second) > Deep;
    }
    return nTouching > 0 && nTouching >= MoreTouching * nInside;
}

bool CanBeBite(const Relief& upper, const Relief& lower, bool bAnyGap)
{
    // In millimetres, and square ones. Scanners let teeth that touch overlap a little.
    constexpr float Deep = 0.7f, FarApart = 20;
    constexpr int MostInside = 8;
    const Row above = FindRow(upper, true), below = FindRow(lower, false);
    std::optional<float> nearest;
    int nInside = 0;
    for (const auto& [place, top] : above) {
        const auto other = below.find(place);
        if (other == below.end())
            continue;
        const float fGap = -top.fNear - other->second.fNear;
        nearest = std::min(fGap, nearest.value_or(fGap));
        nInside += fGap < -Deep && GetDepth(top, other->second) > Deep;
    }
    if (nInside > MostInside || (!bAnyGap && nearest.value_or(0) >= FarApart))
        return false;
    // In square millimetres. Whole arches tell where they belong. A few teeth fit as well in several places,
    // and what is less than a tooth doesn't tell one from another.
    constexpr int OfArches = 350, Clearly = 10, Tooth = 50;
    const CommonPlaces ofTeeth(GetPlaces(above), GetPlaces(below));
    return ofTeeth.GetMost() > OfArches
               ? !AreBeside(ofTeeth, Clearly)
               : !AreBeside({GetPlacesWithRidge(above, upper, true), GetPlacesWithRidge(below, lower, false)},
                            Tooth);
}

} // namespace Kiru::Geometry
