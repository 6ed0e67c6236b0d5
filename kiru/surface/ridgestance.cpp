#include "kiru/surface/ridgestance.h"

#include "kiru/surface/archfront.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/jawstance.h"
#include "kiru/surface/linearequations.h"
#include "kiru/surface/ridge.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <numbers>
#include <numeric>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// Of a slice that begins in the middle: there is a gap, and what lies beyond it falls from there to the
/// cheek, as gum does where a tooth was cut out. A ridge beside a piece of the tongue rises first.
bool IsOpenAtCrest(std::vector<Point> slice)
{
    // In millimetres. No neck is narrower.
    constexpr double Narrowest = 3, BesideGap = 4;
    constexpr std::ptrdiff_t FewestBeside = 3;
    const auto getWay = [](const Point& p) { return std::hypot(p.x, p.y); };
    std::ranges::sort(slice, {}, getWay);
    for (std::ptrdiff_t i = FewestBeside; i + FewestBeside < std::ssize(slice); ++i) {
        const auto beyond = slice.begin() + i;
        if (getWay(*beyond) - getWay(*std::prev(beyond)) > Narrowest &&
            getWay(*std::ranges::max_element(beyond, slice.end(), {}, &Point::z)) - getWay(*beyond) <
                BesideGap)
            return true;
    }
    return false;
}

/// A jaw as one sees it from the other one, divided like a cake.
struct View {
    static constexpr size_t Slices = 36;

    /// How wide it is, and how long, the other way round for some.
    std::array<double, 2> sizes;
    /// The height of each slice, on the way to the viewer. Of most of its surface: cheek may stand far
    /// higher, and so do single teeth.
    std::array<Point, Slices> slices;
    /// Their highest places.
    std::vector<Point> tops;
    /// The height of the ridge, which is in most of them.
    double fRidge;
    /// All that lies in each of them, but not in their middle.
    std::array<std::vector<Point>, Slices> parts;

    View(std::span<const Point> surface, const Vector& x, const Vector& y, const Vector& z)
    {
        constexpr double AroundMiddle = 8, Usual = 0.6, Top = 0.95;
        std::vector<Point> places;
        std::array<std::pair<double, double>, 2> ends;
        ends.fill({DBL_MAX, -DBL_MAX});
        for (const Point& p : surface) {
            const Point& place = places.emplace_back(x.Dot(p), y.Dot(p), z.Dot(p));
            for (auto& [end, f] : {std::pair(&ends[0], place.x), std::pair(&ends[1], place.y)})
                *end = {std::min<double>(end->first, f), std::max<double>(end->second, f)};
        }
        for (size_t i = 0; i < sizes.size(); ++i)
            sizes[i] = ends[i].second - ends[i].first;
        const Vector middle((ends[0].first + ends[0].second) / 2, (ends[1].first + ends[1].second) / 2, 0);
        for (const Point& place : places) {
            const Point p = place - middle;
            if (std::hypot(p.x, p.y) > AroundMiddle)
                parts[FindSlice(p)].push_back(p);
        }
        std::array<double, Slices> heights;
        for (size_t i = 0; i < Slices; ++i) {
            std::vector<Point>& part = parts[i];
            slices[i] = {0, 0, -FLT_MAX};
            const auto getHigher = [&part](double fShare) {
                const auto first = part.begin() + static_cast<ptrdiff_t>(fShare * part.size());
                std::ranges::nth_element(part, first, {}, &Point::z);
                return std::span(first, part.end());
            };
            if (!part.empty()) {
                slices[i] = getHigher(Usual).front();
                const std::span<const Point> highest = getHigher(Top);
                tops.push_back(std::reduce(highest.begin(), highest.end()) /
                               static_cast<float>(highest.size()));
            }
            heights[i] = slices[i].z;
        }
        const auto ridge = heights.begin() + Slices * 3 / 4;
        std::ranges::nth_element(heights, ridge);
        fRidge = *ridge;
    }

    static size_t FindSlice(const Point& p)
    {
        const double fTurn = std::atan2(p.y, p.x) / (2 * std::numbers::pi) + 1;
        return static_cast<size_t>(fTurn * Slices) % Slices;
    }

    /// How the ridge rises along x and y.
    std::array<double, 2> GetSlopes() const
    {
        constexpr double BelowRidge = 5;
        std::array<std::array<double, 4>, 3> rows{};
        for (const Point& p : slices) {
            const std::array<double, 4> row{p.x, p.y, 1, p.z - fRidge};
            for (size_t i = 0; p.z > fRidge - BelowRidge && i < rows.size(); ++i) {
                for (size_t k = 0; k < row.size(); ++k)
                    rows[i][k] += row[i] * row[k];
            }
        }
        const auto plane = Solve(rows);
        return plane ? std::array{(*plane)[0], (*plane)[1]} : std::array<double, 2>{};
    }

    /// Where the ridge is open, there is only what lies deeper.
    std::vector<Point> GetCrest() const
    {
        constexpr double BelowRidge = 2.5;
        std::vector<Point> crest;
        std::ranges::copy_if(tops, std::back_inserter(crest),
                             [this](const Point& p) { return p.z > fRidge - BelowRidge; });
        return crest;
    }
};

double MeasureWidth(std::span<const Point> surface, const Vector& way)
{
    const auto [low, high] = std::ranges::minmax(surface, {}, [&way](const Point& p) { return way.Dot(p); });
    return way.Dot(high - low);
}

/// Half a jaw is narrower from some side, and most of one from left to right.
bool IsWhole(std::span<const Point> surface, const JawStance& stance)
{
    // In millimetres.
    constexpr double Narrowest = 46, LeastAcross = 57;
    constexpr int Ways = 18;
    const Vector toFront = Math::GetUnit(stance.toFront), across = stance.toCusps.Cross(toFront);
    if (MeasureWidth(surface, across) < LeastAcross)
        return false;
    for (int i = 0; i < Ways; ++i) {
        const auto fTurn = std::numbers::pi_v<float> * static_cast<float>(i) / Ways;
        if (MeasureWidth(surface, toFront * std::cos(fTurn) + across * std::sin(fTurn)) < Narrowest)
            return false;
    }
    return true;
}

/// As a scanner in the mouth would have seen it: without the walls of plaster.
SurfaceSamples GetSamplesOfMouth(const Relief& relief)
{
    if (!relief.block)
        return relief.samples;
    SurfaceSamples kept;
    for (size_t i = 0; i < relief.bends.size(); ++i) {
        if (relief.bends[i].bInWall)
            continue;
        kept.places.push_back(relief.samples.places[i]);
        kept.normals.push_back(relief.samples.normals[i]);
        kept.areas.push_back(relief.samples.areas[i]);
    }
    return kept;
}

std::optional<RidgeStance> MakeRidge(const SurfaceSamples& samples)
{
    constexpr float LeastOpening = 0.25f;
    const Vector opening = std::accumulate(samples.normals.begin(), samples.normals.end(), Vector());
    if (!(opening.Length() > LeastOpening * std::reduce(samples.areas.begin(), samples.areas.end())))
        return {};
    // In degrees.
    constexpr float OfRidge = 6, OfFront = 12;
    JawStance stance{Math::GetUnit(opening), OfRidge, {}, OfFront};
    stance.bOfRidge = true;
    constexpr int Passes = 4;
    for (int nPass = 0;; ++nPass) {
        const Vector& z = stance.toCusps;
        const Vector x = Math::GetUnit(z.Cross(std::abs(z.x) < 0.7f ? Vector(1, 0, 0) : Vector(0, 1, 0)));
        const Vector y = z.Cross(x);
        const View view(samples.places, x, y, z);
        if (nPass + 1 < Passes) {
            const auto [fAlongX, fAlongY] = view.GetSlopes();
            stance.toCusps =
                Math::GetUnit(z - x * static_cast<float>(fAlongX) - y * static_cast<float>(fAlongY));
            continue;
        }
        // In millimetres: a quadrant is narrower, and so are closed teeth that are seen from the cheek.
        constexpr double Narrowest = 40;
        if (std::ranges::min(view.sizes) < Narrowest)
            return {};
        // Plaster in the place of the tongue leaves some doubt.
        constexpr float Certain = 0.5f;
        const auto [front, fMisfit] = FindFrontOfRidge(view.GetCrest());
        stance.toFront = (x * front.x + y * front.y) * (1 / std::max<float>(Certain, front.Length()));
        // A few are where a scan has holes.
        constexpr double LeastOpen = 0.2;
        return RidgeStance{stance, fMisfit, IsWhole(samples.places, stance),
                           static_cast<double>(std::ranges::count_if(view.parts, IsOpenAtCrest)) >
                               LeastOpen * static_cast<double>(view.tops.size())};
    }
}

/// In square millimetres.
float MeasureCrest(const SurfaceSamples& samples, const Vector& toRoots)
{
    const std::vector<Rise> rises = FindRises(samples, toRoots, {});
    float fCrest = 0;
    for (size_t i = 0; i < rises.size(); ++i)
        fCrest += rises[i] == Rise::Ridge || rises[i] == Rise::Post ? samples.areas[i] : 0;
    return fCrest;
}

/// Of a jaw that stands upright.
bool HasCrest(const RidgeStance& ridge, const SurfaceSamples& samples, bool bUpper)
{
    // Large triangles may hide some of it. It has more than twice as many square millimetres.
    constexpr float LeastCrest = 350;
    // A face or a bowl may have a crest, but no front.
    return ridge.stance.IsFrontCertain() && MeasureCrest(samples, GetWayToRoots(bUpper)) > LeastCrest;
}

/// The ridge of a toothless jaw, seen from within: nothing rises but on the other side.
bool IsGroove(SurfaceSamples samples, const Vector& toRoots)
{
    constexpr float MostBeside = 100, LeastCrest = 350;
    if (MeasureCrest(samples, toRoots) > MostBeside)
        return false;
    for (Vector& normal : samples.normals)
        normal = -normal;
    return MeasureCrest(samples, -toRoots) > LeastCrest;
}

/// What looks to the other jaw.
SurfaceSamples GetSamplesSeen(const SurfaceSamples& samples, const Vector& toCusps)
{
    SurfaceSamples seen;
    for (size_t i = 0; i < samples.places.size(); ++i) {
        if (!(toCusps.Dot(samples.normals[i]) > 0))
            continue;
        seen.places.push_back(samples.places[i]);
        seen.normals.push_back(samples.normals[i]);
        seen.areas.push_back(samples.areas[i]);
    }
    return seen;
}

const std::optional<RidgeStance>& FindRidge(const Relief& relief)
{
    return relief.ridge.Get([&] { return MakeRidge(GetSamplesOfMouth(relief)); });
}

} // namespace

std::optional<JawStance> FindStanceOfRidge(const Relief& relief)
{
    const std::optional<RidgeStance>& ridge = FindRidge(relief);
    return ridge ? std::optional(ridge->stance) : std::nullopt;
}

std::optional<JawStance> FindStanceOfRidge(const Relief& relief, bool bUpper)
{
    std::optional<JawStance> stance = FindStanceOfRidge(relief);
    if (stance && !bUpper) {
        constexpr float Rise = 0.1f;
        stance->toCusps = Math::GetUnit(stance->toCusps - stance->toFront * Rise);
        stance->toFront -= stance->toCusps * stance->toCusps.Dot(stance->toFront);
    }
    return stance;
}

bool HasWholeRidge(const Relief& relief)
{
    const std::optional<RidgeStance>& ridge = FindRidge(relief);
    return ridge && ridge->bWhole;
}

bool HasTeethCutOut(const Relief& relief)
{
    // In plaster, the sockets of removed dies look the same.
    const std::optional<RidgeStance>& ridge = FindRidge(relief);
    return relief.ShowsEndOfGum() && ridge && ridge->bOpenAtCrest;
}

bool IsAsSmallAsDie(const Relief& relief)
{
    // In millimetres. Only its root may be longer.
    constexpr float WidestDie = 16;
    const Vector size = relief.box.ptMax - relief.box.ptMin;
    std::array sizes{size.x, size.y, size.z};
    std::ranges::sort(sizes);
    return sizes[1] < WidestDie;
}

bool IsClosedWithoutRidge(const Relief& relief, bool bUpper)
{
    // Only a program for jaws draws a base with a ledge.
    if (!relief.bClosed || relief.toBase != Vector() || FindRidge(relief))
        return false;
    const SurfaceSamples seen = GetSamplesSeen(relief.samples, {0, 0, bUpper ? -1.0f : 1.0f});
    if (const std::optional<RidgeStance> ridge = MakeRidge(seen))
        return !HasCrest(*ridge, seen, bUpper);
    // A part of a jaw has something sharp, or walls.
    return !relief.HasWalls() && std::ranges::none_of(relief.cusps, &Cusp::bCertain);
}

bool HasRidge(const Relief& relief, bool bUpper)
{
    // Cheek beside a ridge may hide that it fits on an arch. The groove of an impression fits as well.
    constexpr double WorstFit = 4;
    const std::optional<RidgeStance>& ridge = FindRidge(relief);
    if (!ridge)
        return false;
    const SurfaceSamples mouth = GetSamplesOfMouth(relief);
    return ridge->fMisfit < WorstFit ? !IsGroove(mouth, -ridge->stance.toCusps)
                                     : HasCrest(*ridge, mouth, bUpper);
}

} // namespace Kiru::Geometry
