#include "kiru/surface/jawbite.h"

#include "kiru/math/matrix.h"
#include "kiru/surface/crowns.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <iterator>
#include <map>
#include <set>
#include <span>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

/// How near to the other jaw the crowns come, for each square millimetre that they cover.
using Place = std::pair<int, int>;
using Row = std::map<Place, float>;

Row FindRow(const Relief& relief, bool bUpper)
{
    const Math::Vector toRoots(0, 0, bUpper ? 1.0f : -1.0f);
    const std::vector<Math::Point>& places = relief.samples.places;
    const std::vector<uint8_t> isCrown =
        FindPlacesNear(places, FindBitingCusps(relief.cusps, toRoots), AroundCusp, toRoots);
    Row row;
    for (size_t i = 0; i < places.size(); ++i) {
        if (!isCrown[i])
            continue;
        const Math::Point& p = places[i];
        const auto fNear = static_cast<float>(-toRoots.Dot(p));
        float& fNearest =
            row.try_emplace({static_cast<int>(std::floor(p.x)), static_cast<int>(std::floor(p.y))}, fNear)
                .first->second;
        fNearest = std::max(fNearest, fNear);
    }
    return row;
}

/// Moved somewhere else, they would cover each other far better.
bool AreBeside(const Row& upper, const Row& lower)
{
    // In millimetres. No patient bites as far beside.
    constexpr double FarBeside = 11;
    // Only rows of about the same teeth tell where they belong.
    constexpr float LeastAlike = 0.5f, LeastHere = 0.7f;
    const auto getPlaces = [](const Row& row) {
        std::vector<Place> places;
        std::ranges::transform(row, std::back_inserter(places), &Row::value_type::first);
        return places;
    };
    const std::vector<Place> above = getPlaces(upper), below = getPlaces(lower);
    if (above.empty() || below.empty())
        return false;
    const auto getReach = [&](auto coordinate) {
        const auto [a, b] = std::ranges::minmax(above, {}, coordinate);
        const auto [c, d] = std::ranges::minmax(below, {}, coordinate);
        return std::pair(a.*coordinate - d.*coordinate, b.*coordinate - c.*coordinate);
    };
    const auto [left, right] = getReach(&Place::first);
    const auto [front, back] = getReach(&Place::second);
    // For each way from one to the other, how much they would cover.
    const int nWidth = right - left + 1;
    std::vector<int> covered(static_cast<size_t>(nWidth) * static_cast<size_t>(back - front + 1));
    for (const Place& a : above) {
        for (const Place& b : below)
            ++covered[static_cast<size_t>((a.second - b.second - front) * nWidth + a.first - b.first - left)];
    }
    const auto best = std::ranges::max_element(covered);
    const int nBest = static_cast<int>(best - covered.begin());
    const bool bMeet = left <= 0 && right >= 0 && front <= 0 && back >= 0;
    const int nHere = bMeet ? covered[static_cast<size_t>(-front * nWidth - left)] : 0;
    return std::hypot(nBest % nWidth + left, nBest / nWidth + front) > FarBeside &&
           static_cast<float>(*best) >
               LeastAlike * static_cast<float>(std::max(above.size(), below.size())) &&
           static_cast<float>(nHere) < LeastHere * static_cast<float>(*best);
}

/// Teeth meet on both sides, and a mouth opens alike on both. The gaps come with their places from left to
/// right.
bool IsOpenToOneSide(std::span<const std::pair<int, float>> gaps)
{
    // In millimetres, from the last teeth of one side to those of the other.
    constexpr double MostAside = 5;
    const auto n = static_cast<double>(gaps.size());
    double fPlaces = 0, fSquares = 0, fGaps = 0, fProducts = 0;
    for (const auto& [x, fGap] : gaps) {
        fPlaces += x;
        fSquares += x * x;
        fGaps += fGap;
        fProducts += x * fGap;
    }
    const double fSpread = n * fSquares - fPlaces * fPlaces;
    if (!(fSpread > 0))
        return false;
    const auto [left, right] = std::ranges::minmax(gaps);
    return std::abs(n * fProducts - fPlaces * fGaps) / fSpread * (right.first - left.first) > MostAside;
}

} // namespace

float FindTurnBetweenRows(const Relief& upper, const Relief& lower)
{
    constexpr int Farthest = 24, Step = 2, Widest = 100;
    const Row above = FindRow(upper, true), below = FindRow(lower, false);
    int nMost = 0, nBest = 0;
    for (int nTurn = -Farthest; nTurn <= Farthest; nTurn += Step) {
        Math::Matrix turn;
        turn.RotateZ(static_cast<float>(nTurn));
        // For each way from one to the other, how much they would cover.
        std::vector<int> covered(size_t{2 * Widest} * 2 * Widest);
        std::set<Place> turned;
        for (const auto& [place, fNear] : below) {
            const Math::Point p =
                Math::Point(static_cast<float>(place.first), static_cast<float>(place.second), 0) * turn;
            turned.emplace(static_cast<int>(std::floor(p.x)), static_cast<int>(std::floor(p.y)));
        }
        for (const auto& [a, fNear] : above) {
            for (const Place& b : turned) {
                const int x = a.first - b.first + Widest, y = a.second - b.second + Widest;
                if (x >= 0 && x < 2 * Widest && y >= 0 && y < 2 * Widest)
                    ++covered[static_cast<size_t>(y) * 2 * Widest + x];
            }
        }
        if (const int nCovered = std::ranges::max(covered); nCovered > nMost) {
            nMost = nCovered;
            nBest = nTurn;
        }
    }
    return static_cast<float>(nBest);
}

bool CanBeBite(const Relief& upper, const Relief& lower)
{
    // In millimetres, and square ones. Scanners let teeth that touch overlap a little.
    constexpr float Deep = 2, FarApart = 20;
    constexpr int MostInside = 50;
    const Row above = FindRow(upper, true), below = FindRow(lower, false);
    std::vector<std::pair<int, float>> gaps;
    for (const auto& [place, fDown] : above) {
        if (const auto other = below.find(place); other != below.end())
            gaps.emplace_back(place.first, -fDown - other->second);
    }
    const auto getGap = &std::pair<int, float>::second;
    return std::ranges::count_if(
               gaps, [](float fGap) { return fGap < -Deep; }, getGap) <= MostInside &&
           (gaps.empty() || std::ranges::min(gaps, {}, getGap).second < FarApart) && !IsOpenToOneSide(gaps) &&
           !AreBeside(above, below);
}

} // namespace Kiru::Geometry
