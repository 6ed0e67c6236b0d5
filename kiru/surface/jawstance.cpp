#include "kiru/surface/jawstance.h"

#include "kiru/surface/crowns.h"
#include "kiru/surface/linearequations.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <numbers>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

using Math::Vector;

constexpr double Pi = std::numbers::pi;

struct Place {
    double x;
    double y;
};

/// How well the row of teeth is a parabola that opens to the back, when that lies at this angle from y: the
/// mean distance of the cusps. Nothing where it isn't as wide as a jaw.
double MeasureArch(std::span<const Place> cusps, double fAngle)
{
    // As it rises from the front teeth, in 1/mm.
    constexpr double Widest = 0.005, Narrowest = 0.15;
    const double c = std::cos(fAngle), s = std::sin(fAngle);
    std::array<std::array<double, 4>, 3> rows{};
    for (const Place& p : cusps) {
        const double u = c * p.x + s * p.y, v = c * p.y - s * p.x;
        const std::array row{u * u, u, 1.0, v};
        for (size_t i = 0; i < rows.size(); ++i) {
            for (size_t k = 0; k < row.size(); ++k)
                rows[i][k] += row[i] * row[k];
        }
    }
    const auto arch = Solve(rows);
    if (!arch || !((*arch)[0] > Widest && (*arch)[0] < Narrowest))
        return DBL_MAX;
    double fSum = 0;
    for (const Place& p : cusps) {
        const double u = c * p.x + s * p.y, v = c * p.y - s * p.x;
        const double fOff = v - ((*arch)[0] * u * u + (*arch)[1] * u + (*arch)[2]);
        const double fSlope = 2 * (*arch)[0] * u + (*arch)[1];
        fSum += fOff * fOff / (1 + fSlope * fSlope);
    }
    return std::sqrt(fSum / static_cast<double>(cusps.size()));
}

/// In radians.
struct Back {
    /// From y.
    double fAngle;
    double fUncertainty;
};

/// Where the back lies. Nothing where another place is nearly as good.
std::optional<Back> FindBack(std::span<const Place> cusps)
{
    constexpr int Steps = 72;
    constexpr double Elsewhere = Pi / 4, FarWorse = 1.4, AsGood = 1.1;
    std::array<double, Steps> misfits;
    int nBest = 0;
    for (int i = 0; i < Steps; ++i) {
        misfits[i] = MeasureArch(cusps, 2 * Pi * i / Steps);
        nBest = misfits[i] < misfits[nBest] ? i : nBest;
    }
    for (int i = 0; i < Steps; ++i) {
        if (std::abs(std::remainder(2 * Pi * (i - nBest) / Steps, 2 * Pi)) > Elsewhere &&
            misfits[i] <= FarWorse * misfits[nBest])
            return {};
    }
    const auto nAsGood =
        std::ranges::count_if(misfits, [&](double fMisfit) { return fMisfit <= AsGood * misfits[nBest]; });
    return Back{2 * Pi * nBest / Steps, Pi * static_cast<double>(nAsGood) / Steps};
}

/// The biting plane.
struct Plane {
    /// How it rises along x and y.
    Place slopes;
    /// In millimetres, the mean distance of the cusps from a line through the row.
    double fWidth;
};

/// Nothing for a straight row.
std::optional<Plane> FindPlane(std::span<const Cusp> cusps)
{
    std::array<std::array<double, 4>, 3> rows{};
    for (const Cusp& cusp : cusps) {
        const std::array<double, 4> row{cusp.place.x, cusp.place.y, 1, cusp.place.z};
        for (size_t i = 0; i < rows.size(); ++i) {
            for (size_t k = 0; k < row.size(); ++k)
                rows[i][k] += row[i] * row[k];
        }
    }
    const double n = rows[2][2];
    if (!(n > 0))
        return {};
    const double x = rows[0][2] / n, y = rows[1][2] / n;
    const double xx = rows[0][0] / n - x * x, xy = rows[0][1] / n - x * y, yy = rows[1][1] / n - y * y;
    const double fNarrow = (xx + yy) / 2 - std::hypot((xx - yy) / 2, xy);
    const auto plane = Solve(rows);
    if (!plane || !(fNarrow > 0))
        return {};
    return Plane{{(*plane)[0], (*plane)[1]}, std::sqrt(fNarrow)};
}

/// Their surface in square millimetres.
float MeasureCusps(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    float fArea = 0;
    for (const Cusp& cusp : FindRelief(vertices, faces).cusps)
        fArea += cusp.bCertain ? cusp.outwards.Length() : 0;
    return fArea;
}

} // namespace

std::optional<JawStance> FindStance(std::span<const Cusp> found)
{
    // Sloping sides of teeth and false cusps lie on all sides; what is sharp looks to the other jaw.
    constexpr float LeastCommon = 0.2f;
    // In square millimetres. A single canine has more.
    constexpr float LeastOfTeeth = 30;
    std::vector<Cusp> cusps(found.begin(), found.end());
    Vector sum;
    float fArea = 0;
    for (const Cusp& cusp : cusps) {
        sum += cusp.bCertain ? cusp.outwards : Vector();
        fArea += cusp.bCertain ? cusp.outwards.Length() : 0;
    }
    if (!(sum.Length() > LeastCommon * fArea) || fArea < LeastOfTeeth)
        return {};
    const Vector up = Math::GetUnit(sum);
    const Vector x = Math::GetUnit(up.Cross(std::abs(up.x) < 0.7f ? Vector(1, 0, 0) : Vector(0, 1, 0)));
    const Vector y = up.Cross(x);
    for (Cusp& cusp : cusps)
        cusp.place = {x.Dot(cusp.place), y.Dot(cusp.place), up.Dot(cusp.place)};
    std::vector<Cusp> biting = FindBitingCusps(cusps, {0, 0, -1});
    std::erase_if(biting, [](const Cusp& cusp) { return !cusp.bCertain; });
    std::vector<Place> row;
    for (const Cusp& cusp : biting)
        row.push_back({cusp.place.x, cusp.place.y});
    // Worn or tilted teeth turn their surfaces away from the plane that their tips lie in. The narrower the
    // row is, the less its plane says.
    constexpr double OfPlane = 5, OfNarrowPlane = 80, OfSurfaces = 35;
    const std::optional<Plane> plane = FindPlane(biting);
    if (!plane || OfNarrowPlane / plane->fWidth > OfSurfaces)
        return JawStance{up, OfSurfaces, {}};
    JawStance stance{
        Math::GetUnit(up - x * static_cast<float>(plane->slopes.x) - y * static_cast<float>(plane->slopes.y)),
        static_cast<float>(std::max(OfPlane, OfNarrowPlane / plane->fWidth)),
        {}};
    // It may belong to any part of an arch.
    constexpr double LeastWidth = 8;
    if (plane->fWidth < LeastWidth)
        return stance;
    if (const std::optional<Back> back = FindBack(row)) {
        const Vector front =
            x * static_cast<float>(std::sin(back->fAngle)) - y * static_cast<float>(std::cos(back->fAngle));
        stance.fFrontUncertainty = static_cast<float>(back->fUncertainty * 180 / Pi);
        stance.toFront = Math::GetUnit(front - stance.toCusps * stance.toCusps.Dot(front));
    }
    return stance;
}

bool IsInsideOut(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // Seen from the wrong side, a jaw has less than half as many.
    constexpr float FarMore = 1.5f;
    std::vector<Face> turned(faces.begin(), faces.end());
    for (Face& face : turned)
        std::swap(face.nVertices[1], face.nVertices[2]);
    return MeasureCusps(vertices, turned) > FarMore * MeasureCusps(vertices, faces);
}

} // namespace Kiru::Geometry
