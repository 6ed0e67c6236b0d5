#include "kiru/surface/ridgestance.h"

#include "kiru/surface/linearequations.h"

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

/// A jaw as one sees it from the other one, divided like a cake.
struct View {
    static constexpr size_t Slices = 36;

    /// How wide it is, and how long, the other way round for some.
    std::array<double, 2> sizes;
    /// The height of each slice, on the way to the viewer. Of most of its surface: cheek may stand far
    /// higher, and so do single teeth.
    std::array<Point, Slices> slices;
    /// That of the ridge, which is in most of them.
    double fRidge;

    View(const SurfaceSamples& samples, const Vector& x, const Vector& y, const Vector& z)
    {
        constexpr double AroundMiddle = 8, Usual = 0.6;
        std::vector<Point> places;
        std::array<std::pair<double, double>, 2> ends;
        ends.fill({DBL_MAX, -DBL_MAX});
        for (const Point& p : samples.places) {
            const Point& place = places.emplace_back(x.Dot(p), y.Dot(p), z.Dot(p));
            for (auto& [end, f] : {std::pair(&ends[0], place.x), std::pair(&ends[1], place.y)})
                *end = {std::min<double>(end->first, f), std::max<double>(end->second, f)};
        }
        for (size_t i = 0; i < sizes.size(); ++i)
            sizes[i] = ends[i].second - ends[i].first;
        const Vector middle((ends[0].first + ends[0].second) / 2, (ends[1].first + ends[1].second) / 2, 0);
        std::array<std::vector<Point>, Slices> parts;
        for (const Point& place : places) {
            const Point p = place - middle;
            if (std::hypot(p.x, p.y) > AroundMiddle)
                parts[FindSlice(p)].push_back(p);
        }
        std::array<double, Slices> heights;
        for (size_t i = 0; i < Slices; ++i) {
            slices[i] = {0, 0, -FLT_MAX};
            if (!parts[i].empty()) {
                const auto usual = parts[i].begin() + static_cast<ptrdiff_t>(Usual * parts[i].size());
                std::ranges::nth_element(parts[i], usual, {}, &Point::z);
                slices[i] = *usual;
            }
            heights[i] = slices[i].z;
        }
        const auto ridge = heights.begin() + Slices * 3 / 4;
        std::ranges::nth_element(heights, ridge);
        fRidge = *ridge;
    }

    static double GetAngle(size_t nSlice) { return (nSlice + 0.5) * 2 * std::numbers::pi / Slices; }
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

    /// Away from where there is no ridge, the longer the more of it is lacking there.
    std::array<double, 2> GetWayToFront() const
    {
        constexpr double Deep = 10;
        std::array<double, 2> way{};
        for (size_t i = 0; i < Slices; ++i) {
            const double fShare = std::clamp(1 + (slices[i].z - fRidge) / Deep, 0.0, 1.0) / Slices;
            way[0] += fShare * std::cos(GetAngle(i));
            way[1] += fShare * std::sin(GetAngle(i));
        }
        return way;
    }
};

} // namespace

std::optional<JawStance> FindStanceOfRidge(const SurfaceSamples& samples)
{
    constexpr float LeastOpening = 0.25f;
    const Vector opening = std::accumulate(samples.normals.begin(), samples.normals.end(), Vector());
    if (!(opening.Length() > LeastOpening * std::reduce(samples.areas.begin(), samples.areas.end())))
        return {};
    // In degrees. Ridges are lost unevenly.
    constexpr float OfRidge = 30, OfFront = 35;
    JawStance stance{Math::GetUnit(opening), OfRidge, {}, OfFront};
    constexpr int Passes = 4;
    for (int nPass = 0;; ++nPass) {
        const Vector& z = stance.toCusps;
        const Vector x = Math::GetUnit(z.Cross(std::abs(z.x) < 0.7f ? Vector(1, 0, 0) : Vector(0, 1, 0)));
        const Vector y = z.Cross(x);
        const View view(samples, x, y, z);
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
        // A shallow palate is hardly lower than the ridge.
        constexpr float Certain = 0.05f;
        const auto [fX, fY] = view.GetWayToFront();
        stance.toFront = (x * static_cast<float>(fX) + y * static_cast<float>(fY)) * (1 / Certain);
        stance.toFront = stance.toFront * (1 / std::max(1.0f, static_cast<float>(stance.toFront.Length())));
        return stance;
    }
}

} // namespace Kiru::Geometry
